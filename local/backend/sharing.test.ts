/** @jest-environment ./local/testEnvironment.js */
import { ESearchOrderType } from '@/api/enums';
import { followOperations } from '@/api/operations/follow';
import { type ShareTypeValue, userOperations } from '@/api/operations/user';
import type { Services } from '../launch';
import { startServices } from '../testing';

const [HANA, SORA] = [2, 3];
const ANY = { area_ids: [], genre_ids: [], order_type: ESearchOrderType.New };

let services: Services;
let hana: ReturnType<Services['as']>;
let sora: ReturnType<Services['as']>;
let sorasSpot: number;

beforeAll(async () => {
  services = await startServices();
  hana = services.as('hana@example.com');
  sora = services.as('sora@example.com');
  sorasSpot = (await sora(userOperations.fetchUserVisitedItems, SORA, 1, ANY)).spots[0]!.id;
}, 30_000);
afterAll(() => services.stop());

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
