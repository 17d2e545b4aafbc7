import type { GestureResponderEvent } from 'react-native';
import { refuseSecondTaps, somethingOpens } from '@/platform/secondTap';

const { onStartShouldSetResponderCapture: refuses } = refuseSecondTaps();

/** Each test begins long after the last tap of the one before. */
let start = 0;
beforeEach(() => void (start += 10_000));
const tap = (later: number, pageX = 100) =>
  refuses?.({ nativeEvent: { timestamp: start + later, pageX, pageY: 500 } } as GestureResponderEvent);

test.each([
  ['a second tap on what has just opened', 150, 110, true],
  ['a slow one', 450, 110, false],
  ['one on something else there', 150, 130, false],
])('%s', (_, later, pageX, isRefused) => {
  tap(0);
  somethingOpens();
  expect(tap(later, pageX)).toBe(isRefused);
});

test('the same button is pressed as quickly as one likes, and what has opened once somebody can have seen it', () => {
  const taps = (...times: number[]) => times.map((time) => tap(time));
  expect(taps(0, 100, 200)).toEqual([false, false, false]);
  somethingOpens();
  expect(taps(350, 500, 650, 800)).toEqual([true, true, false, false]);
});
