/** @jest-environment ./local/testEnvironment.js */
import { ESearchFilterType, ESearchOrderType } from '@/api/enums';
import { followOperations } from '@/api/operations/follow';
import { mapOperations } from '@/api/operations/map';
import { matchingOperations } from '@/api/operations/matching';
import { spotOperations } from '@/api/operations/spot';
import { type ShareTypeValue, userOperations } from '@/api/operations/user';
import { backendForTests } from '../testing';

const [HANA, SORA] = [2, 3];
const ANY = { area_ids: [], genre_ids: [], order_type: ESearchOrderType.New };
const EVERYWHERE = {
  sw: { longitude: -180, latitude: 0 },
  ne: { longitude: 180, latitude: 60 },
  filter_type: ESearchFilterType.Visited,
};

const as = backendForTests();
const [hana, sora] = [as('hana@example.com'), as('sora@example.com')];
let sorasSpot: number;

beforeAll(async () => {
  sorasSpot = (await sora(userOperations.fetchUserVisitedItems, SORA, 1, ANY)).spots[0]!.id;
});

function shareWith(setting: ShareTypeValue) {
  const { updateUser } = userOperations;
  const fields = updateUser.parameters.map(({ name }) => ({ id: SORA, share_type: setting })[name]);
  return sora(updateUser, ...(fields as [number]));
}

/** What Hana gets of Sora's spots: one word, as long as all roads agree. */
async function hanaGets() {
  const roads = [
    hana(userOperations.fetchUserPilvoItems, SORA, 1, ANY).then(({ spots }) => spots.length),
    hana(userOperations.fetchUserVisitedItems, SORA, 1, ANY).then(({ spots }) => spots.length),
    hana(userOperations.fetchUserPilvoCount, SORA, ANY).then(({ total_count }) => total_count),
    hana(userOperations.fetchUserVisitedCount, SORA, ANY).then(({ total_count }) => total_count),
    hana(userOperations.fetchMatchedPilvoItems, SORA, 1, ANY).then(({ spots }) => spots.length),
    hana(userOperations.fetchMatchedVisitedItems, SORA, 1, ANY).then(({ spots }) => spots.length),
    hana(mapOperations.searchUserMap, SORA, EVERYWHERE).then(({ items }) => items.length),
    hana(mapOperations.searchUserMatchedMap, SORA, EVERYWHERE).then(({ items }) => items.length),
    hana(userOperations.fetchUserEvaluate, SORA, undefined, sorasSpot),
  ];
  const answers = roads.map((road) =>
    road.then(
      (some) => (some ? 'spots' : 'nothing'),
      ({ status }) => status,
    ),
  );
  return [...new Set(await Promise.all(answers))].join();
}

async function bySetting() {
  const got = [];
  for (const setting of [0, 1, 2, 3] as const) {
    await shareWith(setting);
    got.push(await hanaGets());
  }
  return got;
}

const rowOfSora = async () =>
  (await hana(followOperations.searchFollowingUsers, 1, { keyword: 'そら' })).users.find(({ id }) => id === SORA);

test('a rate of matching does not tell a stranger whether an account for friends only has saved a spot', async () => {
  const newcomer = as('new@example.com');
  const { spots } = await sora(userOperations.fetchUserPilvoItems, SORA, 1, ANY);
  await newcomer(spotOperations.evaluateSpot, {
    spot_id: spots[0]!.id,
    like_type: 1,
    force_update_display_order: true,
  });
  const match = () => newcomer(matchingOperations.fetchMatchingUsers, 1);
  expect(await match()).toEqual({ result: 'processing' });
  const matched = (await match()).items!.map(({ id }) => id);
  expect([matched.includes(HANA), matched.includes(SORA)]).toEqual([true, false]);
});

test('who gets the spots of an account that has not chosen, is public, for friends or private', async () => {
  expect(await hanaGets()).toBe('403');
  await hana(followOperations.follow, { user_id: SORA });
  expect(await bySetting()).toEqual(['403', 'spots', '403', '403']);

  await shareWith(2);
  await hana(followOperations.follow, { user_id: SORA });
  const { users } = await sora(followOperations.fetchFollowRequests, 1);
  await sora(followOperations.approveRequest, { request_id: users.find(({ id }) => id === HANA)!.request_id });
  expect(await rowOfSora()).toMatchObject({ like_count: 12, visited_count: 6 });
  await shareWith(0);
  expect(await rowOfSora()).toMatchObject({ like_count: 0, visited_count: 0, spot_hero_images: [] });
  expect(await bySetting()).toEqual(['nothing', 'spots', 'spots', '403']);

  await hana(userOperations.blockUser, SORA);
  await shareWith(1);
  expect(await hanaGets()).toBe('spots');
  await sora(userOperations.blockUser, HANA);
  expect(await bySetting()).toEqual(['nothing', 'nothing', 'nothing', 'nothing']);
});
