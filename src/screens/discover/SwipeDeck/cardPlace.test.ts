import {
  bringBack,
  canBringBack,
  cardPlace,
  passTopCard,
  QUEUE1_SCALE,
  QUEUE2_SCALE,
  snapPoint,
} from '@/screens/discover/SwipeDeck/cardPlace';
import { cardGeometry } from '@/screens/discover/SwipeDeck/SwipeCardProvider';

const [xWidth, swippedTransY] = [420, 694];
const distances = { queue1TransY: 38, queue2TransY: 82, xWidth, swippedTransY };
const [sideways, upwards] = [
  [-xWidth, 0, xWidth],
  [-swippedTransY, 0],
];
const atRest = { transX: 0, transY: 0 };
const placeOf = (position: number, drag: Partial<typeof atRest> = {}) =>
  cardPlace(position, { ...atRest, ...drag }, distances);
const parked = { transX: 0, transY: -swippedTransY, scale: 1 };

test('cards at rest: passed, top, waiting', () => {
  expect([-2, -1, 0, 1, 2, 3].map((position) => placeOf(position))).toEqual([
    parked,
    parked,
    { transX: 0, transY: 0, scale: 1 },
    { transX: 0, transY: 38, scale: QUEUE1_SCALE },
    { transX: 0, transY: 82, scale: QUEUE2_SCALE },
    { transX: 0, transY: 82, scale: QUEUE2_SCALE },
  ]);
});

test('a full throw leaves every card where it rests one place further on, so counting on moves nothing', () => {
  for (const position of [-1, 1, 2, 3]) {
    for (const transX of [xWidth, -xWidth]) expect(placeOf(position, { transX })).toEqual(placeOf(position - 1));
  }
  for (const position of [-1, 0, 1, 2, 3]) {
    expect(placeOf(position, { transY: -swippedTransY })).toEqual(placeOf(position - 1));
    expect(placeOf(position, { transY: swippedTransY })).toEqual(placeOf(position + 1));
  }
});

test('half way: only the dragged card follows the finger, the waiting ones come half a place closer', () => {
  const half = { transX: xWidth / 2 };
  expect(placeOf(0, half)).toEqual({ transX: xWidth / 2, transY: 0, scale: 1 });
  expect(placeOf(1, half)).toEqual({ transX: 0, transY: 19, scale: (1 + QUEUE1_SCALE) / 2 });
  expect(placeOf(-1, half)).toEqual(parked);
  expect(placeOf(-1, { transY: 100 })).toEqual({ ...parked, transY: 100 - swippedTransY });
});

test.each([
  ['slow and short: back', 100, 0, sideways, 0],
  ['fast: away', 100, 2 * xWidth, sideways, xWidth],
  ['half way right: back', xWidth / 2, 0, sideways, 0],
  ['half way left: away', -xWidth / 2, 0, sideways, -xWidth],
  ['half way up: away', -swippedTransY / 2, 0, upwards, -swippedTransY],
])('release %s', (_, value, velocity, points, expected) => {
  expect(snapPoint(value, velocity, points)).toBe(expected);
});

test('two cards can be brought back, and passing them again does not move the deck on', () => {
  expect(canBringBack({ currentIndex: 0, topIndex: 0 })).toBe(false);
  const once = bringBack({ currentIndex: 3, topIndex: 3 });
  expect(canBringBack(once)).toBe(true);
  const twice = bringBack(once);
  expect(canBringBack(twice)).toBe(false);
  expect(passTopCard(twice)).toEqual(once);
  expect(passTopCard(passTopCard(passTopCard(twice)))).toEqual({ currentIndex: 4, topIndex: 4 });
});

test('the lower edges of the waiting cards show 10 points each', () => {
  const { cardHeight, queue1TransY, queue2TransY } = cardGeometry(700, { width: 390, height: 844 });
  expect(cardHeight).toBe(568);
  const lowerEdge = (scale: number, transY: number) => (cardHeight * (1 + scale)) / 2 + transY - cardHeight;
  expect(lowerEdge(QUEUE1_SCALE, queue1TransY)).toBeCloseTo(10);
  expect(lowerEdge(QUEUE2_SCALE, queue2TransY)).toBeCloseTo(20);
});
