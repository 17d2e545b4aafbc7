/**
 * What storing a page of 30 records costs while a table holds 10,000, beside copying that table. Run it with
 * `npx tsx tools/bench/entities.ts`.
 */
import { entitiesReducer, initialState } from '@/store/entities/entitiesReducer';
import { normalise, type EntitiesState } from '@/store/entities/tables';

const ROUNDS = 200;

const spots = (from: number, count: number) =>
  // Ids with gaps, as the backend's are: a dense row of numbers would be copied like an array.
  Array.from({ length: count }, (_, i) => ({ id: (from + i) * 97, name: `spot ${from + i}` })) as never[];
const store = (state: EntitiesState, from: number, count: number) =>
  entitiesReducer(state, { type: 'spots/setRecords', payload: normalise('spots', spots(from, count)) });

const full = store(initialState(), 1, 10_000);

function median(run: (round: number) => unknown) {
  const times = Array.from({ length: ROUNDS }, (_, round) => {
    const start = performance.now();
    run(round);
    return performance.now() - start;
  });
  return times.sort((a, b) => a - b)[ROUNDS / 2]!;
}

const copying = median(() => ({ ...full.spots }));
const storing = median((round) => store(full, round * 30, 30));
// Slowed four times it must stay far below a frame of 16 ms.
console.log(
  `30 records into 10,000: ${storing.toFixed(2)} ms, ${Math.round((100 * storing) / copying)} % of a bare copy`,
);
