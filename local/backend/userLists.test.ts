/** @jest-environment ./local/testEnvironment.js */
import { ESearchOrderType } from '@/api/enums';
import { evaluateOperations } from '@/api/operations/evaluate';
import { mySpotOperations } from '@/api/operations/mySpot';
import { userOperations } from '@/api/operations/user';
import { backendForTests } from '../testing';

const [DEMO, HANA, YUKINO, NOPED_SPOT] = [1, 2, 106, 10];
/**
 * No area and no genre; the tests spread this and change one condition at a time.
 */
const ANY = { area_ids: [], genre_ids: [], order_type: ESearchOrderType.New };
const { updateEvaluatePinned } = { ...evaluateOperations, ...mySpotOperations };

const as = backendForTests();
const demo = as('demo@example.com');

test('an Instagram spot stands in list and count, and is not in common for its number alone', async () => {
  // The page size of 500 has to hold the whole list, since its length is compared with the counts
  // below.
  const { spots: all } = await demo(userOperations.fetchUserPilvoItems, YUKINO, 1, ANY, 500);
  const { spots: matched } = await demo(userOperations.fetchMatchedPilvoItems, YUKINO, 1, ANY, 500);
  // Number 6 occurs twice in the list, as a spot of each kind. Matching by number alone would let
  // both into the common list.
  const kindsOfSix = (spots: typeof all) => spots.filter(({ id }) => id === 6).map(({ model_type }) => model_type);
  expect([kindsOfSix(all), kindsOfSix(matched)]).toEqual([['myspot', 'spot'], ['spot']]);
  expect(await demo(userOperations.fetchUserPilvoCount, YUKINO, ANY)).toEqual({
    total_count: all.length,
    matched_count: matched.length,
  });
});

test('cards carry the visits and ratings of the owner, highest first whatever the owner has pinned', async () => {
  const hana = as('hana@example.com');
  const byRating = { ...ANY, order_type: ESearchOrderType.HighReviewRating };
  const { spots: own } = await hana(userOperations.fetchUserVisitedItems, HANA, 1, byRating);
  // Sorted by rating, the last card is the lowest one. Pinning it would show at once if pins had a
  // say in the order others get.
  const { model_type, id } = own.at(-1)!;
  await hana(updateEvaluatePinned, { model_type, id, pinned: true });

  const { spots } = await demo(userOperations.fetchUserVisitedItems, HANA, 1, byRating);
  expect(spots).toEqual(own);
  // The sorted copy leaves `rates` as it came, so the comparison really tests the order of the
  // reply.
  const rates = spots.map(({ review_rate }) => review_rate!);
  expect(rates).toEqual(rates.toSorted((a, b) => b - a));
});

test('a traveller’s rating of one spot is that on their card', async () => {
  // The undefined argument is the Instagram id, so the lookup goes by the spot's own number.
  const { id, review_rate } = (await demo(userOperations.fetchUserVisitedItems, YUKINO, 1, ANY)).spots[0]!;
  expect(await demo(userOperations.fetchUserEvaluate, YUKINO, undefined, id)).toMatchObject({ review_rate });
});

test('a shared list tells neither of its owner’s folders nor of what they have turned down', async () => {
  const hana = as('hana@example.com');
  const inFolder = { ...ANY, folder_id: 7 };
  const count = (wanted: typeof ANY) => hana(userOperations.fetchUserPilvoCount, DEMO, wanted);
  // If the folder got through, it would narrow the first count and the two would differ.
  expect(await count(inFolder)).toEqual(await count(ANY));
  // The answer is null and not an error, so the reply doesn't give away that an evaluation exists.
  expect(await hana(userOperations.fetchUserEvaluate, DEMO, undefined, NOPED_SPOT)).toBeNull();
});

test('others learn neither gender, age nor home of an account', async () => {
  // Looks at the names of the fields, not their values: even an empty `current_region_id` would
  // fail.
  const fields = Object.keys(await demo(userOperations.fetchUserInfo, HANA));
  expect(fields.filter((field) => /sex|segment|region/.test(field))).toEqual([]);
});
