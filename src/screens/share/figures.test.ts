/*
 * Pins down the rounding of the two figures written on people's cards, the counts and the match
 * percentage.
 */
import { percentOf } from '@/screens/share/Matching/percentOf';
import { formatCount } from '@/screens/share/parts/formatCount';

it.each([
  [undefined, ''],
  [9999, '9999'],
  [10_000, '1万'],
  [12_500, '1.3万'],
  [14_500, '1.4万'],
  [99_950, '10万'],
  [9_990_000, '999万'],
  [9_990_001, '999万+'],
])('writes the count %p as %p', (count, text) => expect(formatCount(count)).toBe(text));

// 0.4901 is 49.01 percent and goes up to 50, while 0.49 stays at 49.
it.each([
  [0.07, 7],
  [0.49, 49],
  [0.4901, 50],
])('shows the match ratio %p as %p percent', (ratio, percent) => expect(percentOf(ratio)).toBe(percent));
