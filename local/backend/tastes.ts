/*
 * Makes up what each traveller has wanted, turned down and visited, and words it as evaluations. A
 * request runs from `tableEntriesOf` through `newEntries` and `tasteOf` to `newTaste`; the results
 * stay in `tastes` and `entries`, so later calls get the same objects and must not change them.
 * All of it rests on `first`, the demo account's spots and the moment they were noted.
 */
import { TRAVELLERS } from '../data/crowd';
import { DEMO_ID, type Person } from '../data/people';
import { randomFrom } from '../data/random';
import { REVIEWS, reviewsOf } from '../data/reviews';
import { EVERYDAY_SPOTS, type Spot, SPOTS } from '../data/spots';
import { section } from '../store';
import { found } from './handlers';
import { type Evaluation, newEvaluation, state } from './state';

/** What a traveller of the tables has swiped and where they have been. */
interface Taste {
  wanted: Spot[];
  noped: Spot[];
  visited: Spot[];
}

/** The demo account's spots at the first start. They are kept, so that nobody's taste follows its later swipes. */
const first = section('tastes', () => {
  const own = state.evaluations.filter(({ user_id }) => user_id === DEMO_ID);
  return {
    at: Date.now(),
    wanted: own.filter(({ like_type, visited }) => like_type === 1 && !visited).map(({ spot_id }) => spot_id),
    visited: own.filter(({ visited }) => visited).map(({ spot_id }) => spot_id),
  };
});

const demoWanted = SPOTS.filter(({ id }) => first.wanted.includes(id));
const demoVisited = SPOTS.filter(({ id }) => first.visited.includes(id));
/**
 * Spots that the demo account has turned down or never met stay in here; only wanted and visited
 * ones are out.
 */
const others = EVERYDAY_SPOTS.filter((spot) => !demoWanted.includes(spot) && !demoVisited.includes(spot));

/**
 * Draws from one generator in turn, so moving a call changes what the later ones get. With
 * `affinity` 0.5 and ten spots wanted by the demo account, five are asked for as common ones.
 */
function newTaste({ id, affinity, wishes }: Person): Taste {
  const random = randomFrom(id);
  const shareOf = (spots: Spot[]) => random.some(spots, Math.round(spots.length * affinity));
  const reviewed = REVIEWS.filter(({ person }) => person.id === id).map(({ spot }) => spot);
  const unknown = others.filter((spot) => !reviewed.includes(spot));
  // With `wishes` 10 this asks for 24 spots: the first ten are wanted, the next ten noped, the
  // last four visited.
  const seen = random.some(unknown, Math.floor(wishes * 2.4));
  const common = shareOf(demoWanted);
  const wanted = [...seen.slice(0, wishes), ...common];
  // What the demo account wants and this traveller doesn't share counts as noped. The set is
  // needed because a reviewed spot may also come from `demoVisited`.
  return {
    wanted: random.some(wanted, wanted.length),
    noped: [...seen.slice(wishes, 2 * wishes), ...demoWanted.filter((spot) => !common.includes(spot))],
    visited: [...new Set([...reviewed, ...seen.slice(2 * wishes), ...shareOf(demoVisited)])],
  };
}

const tastes: Record<number, Taste> = {};

export const tasteOf = (id: number) =>
  (tastes[id] ??= newTaste(
    found(
      TRAVELLERS.find((person) => person.id === id),
      'User',
    ),
  ));

const DAY = 86_400_000;

function newEntries(id: number) {
  const random = randomFrom(id);
  const { wanted, visited } = tasteOf(id);
  // A review in the tables decides the stars, so that list and review agree; only without one is a
  // rating drawn.
  const rateOf = (spot: Spot) => reviewsOf(spot.id).find(({ person }) => person.id === id)?.rate ?? random.whole(2, 5);
  // Dates count back from `first.at`, a day for each place in the list: index 0 is one day before,
  // index 2 three. `marks` come last, so they override the defaults of a new evaluation.
  const entry = (spot: Spot, index: number, marks: Partial<Evaluation>) => ({
    spot,
    evaluation: { ...newEvaluation(0, id, spot.id, new Date(first.at - (index + 1) * DAY)), ...marks },
  });
  return [
    ...wanted.map((spot, index) => entry(spot, index, { like_type: 1 })),
    ...visited.map((spot, index) => entry(spot, index, { visited: true, review_rate: rateOf(spot) })),
  ];
}

const entries: Record<number, ReturnType<typeof newEntries>> = {};

/** A traveller's taste as the evaluations that an account would have. Nothing for anybody else. */
export const tableEntriesOf = (id: number) =>
  TRAVELLERS.some((person) => person.id === id) ? (entries[id] ??= newEntries(id)) : [];
