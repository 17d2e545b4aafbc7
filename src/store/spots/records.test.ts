import type { SpotReply } from '@/api/operations/spot';
import { UnusableReply } from '@/api/replies';
import { Translator } from '@/i18n/Translator';
import { convertSpot } from '@/store/spots/records';

const spot = { id: 1 } as SpotReply;
const hours = (...entries: [number, string, string][]) =>
  convertSpot({
    ...spot,
    opening_hours: entries.map(([week_day, start_time, end_time]) => ({ week_day, start_time, end_time })),
  }).openingHours.map(({ weekDay, text }) => `${weekDay} ${text}`);

test('opening hours read as people write them', () => {
  Translator.locale = 'en';
  expect(hours([1, '11:00', '14:00'], [1, '17:00', '22:00'], [2, '00:00', '24:00'], [3, '09:05', '18:00'])).toEqual([
    '1 11:00-14:00, 17:00-22:00',
    '2 Open 24 hours',
    '3 9:05-18:00',
  ]);
  expect(hours([0, '00:00', '23:59'], [1, '18:00', '24:00'], [0, '20:00', '21:00'])).toEqual([
    '0 0:00-23:59',
    '1 18:00-24:00',
    '0 20:00-21:00',
  ]);
});

test.each([
  [{ phones: null }, { phones: [] }],
  [{ phones: [null, '', '03-1234'] }, { phones: ['03-1234'] }],
  [
    { regular_holidays: null, nearest_stations: 'x' },
    { regularHolidays: [], nearestStations: [] },
  ],
  [
    { review_urls: null, instagram_image_ids: null },
    { reviewUrls: [], instagramImageIds: [] },
  ],
  [
    { name: null, region: null },
    { name: '', region: undefined },
  ],
  [
    { rating: '4.2', latitude: '35.5', longitude: '139' },
    { rating: 4.2, latitude: 35.5, longitude: 139 },
  ],
  [
    { rating: 'good', latitude: null, longitude: 139 },
    { rating: undefined, latitude: 0, longitude: 0 },
  ],
  [{ images: [null, {}, { url: 'a.jpg' }] }, { images: [{ heroImage: 'a.jpg' }] }],
  [{ opening_hours: [{ week_day: 1, start_time: null, end_time: null }] }, { openingHours: [] }],
])('a spot with %j can be shown', (odd, record) => {
  expect(convertSpot({ ...spot, ...odd } as SpotReply)).toMatchObject(record);
});

test.each([[null], ['<html>'], [{}], [[]]])('%j is no spot', (reply) => {
  expect(() => convertSpot(reply as SpotReply)).toThrow(UnusableReply);
});

test('what says nothing to people is left out', () => {
  const genre = (id: number) => ({ id, name: `${id}`, emoji: '☕' });
  const image = { url: 'a.jpg', is_main: true, display_order: 1 };
  const record = convertSpot({
    ...spot,
    rating: 0,
    genres: [genre(5), genre(100), genre(120)],
    images: [image, { ...image, owner_sns_url: '', ig_origin_url: 'https://example.com/p' }],
  });
  expect(record.rating).toBeUndefined();
  expect(record.genres.map(({ id }) => id)).toEqual([100, 120]);
  expect(record.images.map(({ creditUrl }) => creditUrl)).toEqual(['', 'https://example.com/p']);
});
