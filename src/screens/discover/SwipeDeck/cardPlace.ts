import { interpolate } from 'react-native-reanimated';

export const QUEUE1_SCALE = 0.9;
export const QUEUE2_SCALE = 0.78;

/** What the finger, or a throw, has done to the deck so far. Only one of the two is ever set. */
interface Drag {
  /** How far the top card has moved sideways. */
  transX: number;
  /** Negative: how far the top card has moved up. Positive: how far the previous card has come back down. */
  transY: number;
}

export interface Distances {
  /** How far the waiting cards stick out below the top one. */
  queue1TransY: number;
  queue2TransY: number;
  /** How far a card flies to the side, and how far up it lies once it has been passed. */
  xWidth: number;
  swippedTransY: number;
}

/**
 * Where a card stands that is `position` places behind the top one; passed cards have negative positions.
 *
 * A full throw brings every card exactly where it rests one place further on. So the deck can count on and let go of
 * the drag in the same moment, and nothing moves.
 */
export function cardPlace(position: number, { transX, transY }: Drag, distances: Distances) {
  'worklet';
  const { queue1TransY, queue2TransY, xWidth, swippedTransY } = distances;
  if (position === 0 && transX !== 0) return { transX, transY: 0, scale: 1 };
  const passed = transX !== 0 ? Math.abs(transX) / xWidth : -transY / swippedTransY;
  const place = Math.min(Math.max(position - passed, -1), 2);
  return {
    transX: 0,
    transY: interpolate(place, [-1, 0, 1, 2], [-swippedTransY, 0, queue1TransY, queue2TransY]),
    scale: interpolate(place, [-1, 0, 1, 2], [1, 1, QUEUE1_SCALE, QUEUE2_SCALE]),
  };
}

/** The point nearest to where the card would be a fifth of a second later. Between two, the first one listed. */
export function snapPoint(value: number, velocity: number, points: number[]): number {
  'worklet';
  const projected = value + 0.2 * velocity;
  return points.reduce((best, point) => (Math.abs(projected - point) < Math.abs(projected - best) ? point : best));
}

/** `currentIndex` is the first card never passed; the top card lies before it while passed ones are shown again. */
export interface DeckIndexes {
  currentIndex: number;
  topIndex: number;
}

const MOST_BROUGHT_BACK = 2;

export function passTopCard({ currentIndex, topIndex }: DeckIndexes): DeckIndexes {
  'worklet';
  return { topIndex: topIndex + 1, currentIndex: Math.max(currentIndex, topIndex + 1) };
}

export function bringBack({ currentIndex, topIndex }: DeckIndexes): DeckIndexes {
  'worklet';
  return { currentIndex, topIndex: topIndex - 1 };
}

export function canBringBack({ currentIndex, topIndex }: DeckIndexes): boolean {
  'worklet';
  return topIndex > 0 && currentIndex - topIndex < MOST_BROUGHT_BACK;
}

/** The cards that are drawn: two passed ones, to be brought back, and four from the current one on. */
export const cardWindow = (currentIndex: number) => ({ from: Math.max(currentIndex - 2, 0), to: currentIndex + 4 });
