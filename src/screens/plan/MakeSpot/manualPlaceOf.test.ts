import { manualPlaceOf } from '@/screens/plan/MakeSpot/manualPlaceOf';
import { getSearchStatus, realAddress } from '@/screens/plan/shared/mapSite';

const JAPAN = 'https://www.google.co.jp/maps';
const placePage = (part: string, { site = JAPAN, data = '!8m2!3d35.5!4d139.25' } = {}) =>
  `${site}/place/${part}/@35.1,139.1,17z/data=${data}`;
const STAND_IN = 'http://127.0.0.1:9300/maps';
const POSTAL = encodeURI('〒110-0001+台東区谷中3+喫茶+こもれび');

test.each([
  [placePage('Tower'), 1],
  ['https://www.google.co.uk/maps/search/tea/@1.0,2.0,9z', 2],
  [realAddress(`${STAND_IN}/search/tea/`, STAND_IN), 2],
  [realAddress(`${STAND_IN}.example/search/tea/`, STAND_IN), 0],
  [JAPAN, 0],
  [placePage('Tower', { site: 'https://www.google.com/maps' }), 0],
  [placePage('Tower', { site: 'https://www.google.co.jp.example/maps' }), 0],
  [placePage('100%+Coffee'), 0],
])('%s is a page of kind %d', (address, kind) => {
  expect(getSearchStatus(address)).toBe(kind);
});

test.each([
  [placePage('Tokyo+Tower'), 'Tokyo Tower', ''],
  [placePage('A+%26+B,+Minato,+Tokyo'), 'A & B', ' Minato, Tokyo'],
  [placePage(POSTAL), '喫茶 こもれび', '台東区谷中3'],
  [placePage(POSTAL, { site: 'https://www.google.co.kr/maps' }), '〒110-0001 台東区谷中3 喫茶 こもれび', '台東区谷中3'],
  [placePage(encodeURI('〒110-0001+台東区谷中3')), '〒110-0001 台東区谷中3', '台東区谷中3'],
])('%s is named "%s"', (address, name, street) => {
  expect(manualPlaceOf(address)).toMatchObject({ name, address: street });
});

test('the place is where the last marker stands, and without one there is none', () => {
  const twice = placePage('Pier', { data: '!8m2!3d1.5!4d2.5!3m1!8m2!3d-33.75!4d-70.5' });
  expect(manualPlaceOf(twice)?.latLng).toEqual({ latitude: -33.75, longitude: -70.5 });
  expect(manualPlaceOf(placePage('Pier', { data: '!4m2' }))).toBeUndefined();
});
