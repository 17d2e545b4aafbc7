import { resizeImagePath } from '@/utils/resizeImagePath';
import { PILVO_WEB, pilvoWebPath } from '@/utils/urls';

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
