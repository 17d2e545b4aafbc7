import { buildConditions } from '@/store/ui/userPage/buildConditions';

const none = { areaIds: [], genreIds: [] };

it.each([
  ['sdrid=13&saids=1,x,,3,3', { defaultRegionId: 13, areaIds: [1, 3, 3] }, {}],
  ['saids=1%2C2&vgids=%E0%A4%A,4', { areaIds: [1, 2] }, { genreIds: [4] }],
  ['srid=007&srid=2&vrid=12', { regionId: 7 }, { regionId: 12 }],
  ['srid=&sdrid=-1&vrid=1.0&vdrid=+1&sgids=1=2&vaids=9007199254740993', {}, {}],
  ['sgmr=4&vgmr=3.5&vorder=hrr', { googleMapRating: 4 }, { googleMapRating: 3.5, orderType: 'high_review_rating' }],
  ['sgmr=4.0&vgmr=3&vorder=HRR', {}, {}],
  ['sgids=3#&vorder=hrr', { genreIds: [3] }, {}],
])('reads %s', (query, pilvo, visited) => {
  expect(buildConditions(query)).toEqual({
    pilvo: { ...none, ...pilvo },
    visited: { ...none, orderType: 'new', ...visited },
  });
});
