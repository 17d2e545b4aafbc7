/** @jest-environment ./local/testEnvironment.js */
import { ESearchOrderType } from '@/api/enums';
import { evaluateOperations } from '@/api/operations/evaluate';
import { mySpotOperations } from '@/api/operations/mySpot';
import { userOperations } from '@/api/operations/user';
import type { Services } from '../launch';
import { startServices } from '../testing';

const [HANA, YUKINO] = [2, 106];
const ANY = { area_ids: [], genre_ids: [], order_type: ESearchOrderType.New };
const { updateEvaluatePinned } = { ...evaluateOperations, ...mySpotOperations };

let services: Services;
let demo: ReturnType<Services['as']>;

beforeAll(async () => {
  services = await startServices();
  demo = services.as('demo@example.com');
}, 30_000);
afterAll(() => services.stop());

test('an Instagram spot stands in list and count, and is not in common for its number alone', async () => {
  const { spots: all } = await demo(userOperations.fetchUserPilvoItems, YUKINO, 1, ANY, 500);
  const { spots: matched } = await demo(userOperations.fetchMatchedPilvoItems, YUKINO, 1, ANY, 500);
  const kindsOfSix = (spots: typeof all) => spots.filter(({ id }) => id === 6).map(({ model_type }) => model_type);
  expect([kindsOfSix(all), kindsOfSix(matched)]).toEqual([['myspot', 'spot'], ['spot']]);
  expect(await demo(userOperations.fetchUserPilvoCount, YUKINO, ANY)).toEqual({
    total_count: all.length,
    matched_count: matched.length,
  });
});

test('cards carry the visits and ratings of the owner, highest first whatever the owner has pinned', async () => {
  const hana = services.as('hana@example.com');
  const byRating = { ...ANY, order_type: ESearchOrderType.HighReviewRating };
  const { spots: own } = await hana(userOperations.fetchUserVisitedItems, HANA, 1, byRating);
  const { model_type, id } = own.at(-1)!;
  await hana(updateEvaluatePinned, { model_type, id, pinned: true });

  const { spots } = await demo(userOperations.fetchUserVisitedItems, HANA, 1, byRating);
  expect(spots).toEqual(own);
  const rates = spots.map(({ review_rate }) => review_rate!);
  expect(rates).toEqual(rates.toSorted((a, b) => b - a));
});

test('others learn neither gender, age nor home of an account', async () => {
  const fields = Object.keys(await demo(userOperations.fetchUserInfo, HANA));
  expect(fields.filter((field) => /sex|segment|region/.test(field))).toEqual([]);
});
