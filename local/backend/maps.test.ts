/** @jest-environment ./local/testEnvironment.js */
import { ESearchFilterType } from '@/api/enums';
import { mapOperations, type SearchByRegionRequest } from '@/api/operations/map';
import { backendForTests } from '../testing';

/**
 * Only the longitudes vary; the latitudes run from 0 to 60.
 */
const box = (west: number, east: number) => ({
  sw: { longitude: west, latitude: 0 },
  ne: { longitude: east, latitude: 60 },
});
const EVERYWHERE = box(-180, 180);

const as = backendForTests();
const demo = as('demo@example.com');

const search = async (wanted: Partial<SearchByRegionRequest>) =>
  (await demo(mapOperations.searchByRegion, { ...EVERYWHERE, filter_type: 'all', ...wanted })).items;

// From 100 east to 220 and to -140 are both 120 degrees, so the two boxes are the same. The box
// from -140 to 100 is the other 240 degrees, where nothing lies.
test('a box may reach past 180 degrees, and the tab shows no closed spot', async () => {
  const all = await search({});
  expect(await search(box(100, 220))).toEqual(all);
  expect(await search(box(100, -140))).toEqual(all);
  expect(await search(box(-140, 100))).toEqual([]);
  expect(all.filter(({ closed }) => closed)).toEqual([]);
  expect(await search({ maxlength: 100 })).toHaveLength(100);
});

test("a friend's map has the friend's marks, and the common one only what both have", async () => {
  const wanted = { ...EVERYWHERE, filter_type: ESearchFilterType.Visited };
  const hanas = await as('hana@example.com')(mapOperations.mypilvoSearchByRegion, {
    ...wanted,
    genre_ids: [],
  });
  const { items } = await demo(mapOperations.searchUserMap, 2, wanted);
  // Sets leave the order out of the comparison.
  expect(new Set(items)).toEqual(new Set(hanas.items));

  const own = await search({ filter_type: 'visited' });
  const common = await demo(mapOperations.searchUserMatchedMap, 2, wanted);
  // Two empty lists would pass the next check, so there must be something in common.
  expect(common.items).not.toEqual([]);
  // Whole items are compared with the caller's own, which shows that the common map has the
  // caller's marks and not the friend's.
  expect(common.items).toEqual(own.filter(({ key }) => items.some((one) => one.key === key)));
});
