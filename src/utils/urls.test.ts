import { resizeImagePath } from '@/utils/resizeImagePath';
import { appleMapsUrl, googleMapsUrl, googleSearchUrl, PILVO_WEB, pilvoWebPath } from '@/utils/urls';

test.each([
  ['', ''],
  ['/spots/abc?lang=en', '/spots/abc?lang=en'],
  ['?from=chat', '?from=chat'],
  ['.other.example/spots/abc', undefined],
  ['@other.example', undefined],
])("an address of the product's site ends there: %p", (rest, path) => {
  expect(pilvoWebPath(PILVO_WEB + rest)).toBe(path);
});

test('pictures are asked for at the size they are shown', () => {
  const picture = 'https://pictures.example/a.jpg';
  expect(resizeImagePath(picture, 100)).toBe(`${picture}?d=100x100`);
  expect(resizeImagePath(picture, 'ogp')).toBe(`${picture}?ogp=1`);
  expect(['', null, undefined].map((none) => resizeImagePath(none, 100))).toEqual(['', null, undefined]);
});

test('a name with signs of its own reaches the map services and the search whole', () => {
  const place = { name: 'A & B #1 + 茶', latitude: 35.5, longitude: 139.25 };
  const query = (address: string) => Object.fromEntries(new URL(address, PILVO_WEB).searchParams);
  expect(query(googleMapsUrl({ ...place, gmPlaceId: 'id' }))).toEqual({
    api: '1',
    query: place.name,
    query_place_id: 'id',
  });
  expect(query(googleMapsUrl({ ...place, gmPlaceId: '' }))).toEqual({ api: '1', destination: '35.5,139.25' });
  expect(query(googleMapsUrl({ ...place, latitude: 0, longitude: 0 }))).toEqual({ api: '1', query: place.name });
  expect(query(appleMapsUrl(place))).toEqual({ ll: '35.5,139.25', q: place.name });
  expect(query(googleSearchUrl(place.name))).toEqual({ q: 'A ＆ B #1 + 茶' });
});
