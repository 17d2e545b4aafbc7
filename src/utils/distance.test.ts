import { Translator } from '@/i18n/Translator';
import { calcDisplayDistance, calcDistance, calcHubeny, calcSteps, calcTransitTime } from '@/utils/distance';

test('distances are those on the earth, and longer on foot', () => {
  // A degree northwards and a degree eastwards, in Japan.
  expect(calcHubeny(35, 139, 36, 139)).toBeCloseTo(110_950, -2);
  expect(calcHubeny(35, 139, 35, 140)).toBeCloseTo(91_288, -2);
  expect(calcDistance(35, 139, 35, 140) / calcHubeny(35, 140, 35, 139)).toBeCloseTo(1.22);
});

test.each([
  [0, '0m'],
  [999.9, '990m'],
  [1000, '1km'],
  [9999, '9.9km'],
  [10_900, '10km'],
  [999_999, '999km'],
  [1_000_000, '1,000+km'],
  [NaN, '1,000+km'],
])('%d m read "%s"', (metres, text) => {
  Translator.locale = 'ja';
  expect(calcDisplayDistance(metres).join('')).toBe(text);
});

test('walks are told in started minutes and full fifties of steps', () => {
  expect([0, 80, 81].map(calcTransitTime)).toEqual([0, 1, 2]);
  expect([29, 30].map(calcSteps)).toEqual([0, 50]);
});
