import { planState } from '../../../local/backend/plans/state';
import { Level, planFrom, tourOf, type ItemDraft } from '../../../local/data/plans';
import { SPOTS } from '../../../local/data/spots';

let lastId = 9_000_000;

function add(id: number, items: ItemDraft[]) {
  const draft = { ext_id: `bench${id}`, access_level: Level.members, members: [1], cover: 1, title: '長い旅', items };
  const { plan, schedules } = planFrom({ ...draft, startsIn: 7 }, id, () => (lastId += 1));
  planState.plans.push(plan);
  planState.schedules.push(...schedules);
}

// 500 items, 300 of them on the first day.
add(
  901,
  tourOf(SPOTS.slice(0, 500), 20).map((item) => ({ ...item, day: Math.max(1, item.day! - 14) })),
);

// One place on the island, where its bus lines meet.
add(902, [
  { day: 1, title: '港', place: { type: 'manual', name: '港', address: '', latitude: 28.378, longitude: 129.495 } },
]);
