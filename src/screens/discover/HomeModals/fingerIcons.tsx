/*
 * Builds the tutorial's hand icons from shared line paths. A factory takes the size, the place of
 * the fingertip and, for swipes, an arrow, and returns a component whose one prop is the stroke
 * colour.
 */
import Svg, { G, Path } from 'react-native-svg';

/** A hand with a stretched finger; its tip is at 0, 0. */
const hand =
  'M-5 30V0a5 5 0 0 1 10 0v18a4.500 4.500 0 0 1 9 1.500v1a4.500 4.500 0 0 1 8.500 1.500v1.500a4 4 0 0 1 7.500 2V38c0 7-3 10-5 14v5H0v-5C-5 47-11 40-14 33a4.500 4.500 0 0 1 7.500-5Z';
/**
 * Half a circle of radius 12 that passes over the fingertip, from its left to its right.
 */
const touch = 'M-12 2a12 12 0 1 1 24 0';
/**
 * Points up from 0, 0 and is 34 long; the other directions come from turning it.
 */
const arrow = 'M0 0V-34M-9-25 0-34 9-25';

type Drawing = {
  width: number;
  height: number;
  /** Where the finger touches, and the hand's turn. */
  tip: [x: number, y: number];
  turn?: number;
  /** Where the arrow begins, and its turn. */
  swipe?: [x: number, y: number, turn: number];
};

/**
 * SVG applies the transforms from right to left: the hand is scaled and turned around its tip
 * first, then moved, so the tip lands exactly on `tip`. The arrow isn't scaled.
 */
const icon = ({ width, height, tip: [x, y], turn = 0, swipe }: Drawing) =>
  function FingerIcon({ color = '#FFFFFF' }: { color?: string }) {
    return (
      <Svg
        aria-hidden
        width={width}
        height={height}
        fill="none"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <G transform={`translate(${x} ${y}) rotate(${turn}) scale(.72)`}>
          <Path d={hand} />
          {!swipe && <Path d={touch} />}
        </G>
        {swipe && <Path d={arrow} transform={`translate(${swipe[0]} ${swipe[1]}) rotate(${swipe[2]})`} />}
      </Svg>
    );
  };

export const FingerLeftIcon = icon({ width: 54, height: 54, tip: [17, 13], turn: -14 });
export const FingerRightIcon = icon({ width: 54, height: 54, tip: [17, 13], turn: -14 });
export const FingerSwipeUpIcon = icon({ width: 76, height: 110, tip: [32, 60], swipe: [32, 46, 0] });
/**
 * The turn of 180 sends the arrow from y 58 down to 58 + 34 = 92, just inside the height of 96.
 */
export const FingerSwipeDownIcon = icon({ width: 76, height: 96, tip: [32, 8], swipe: [32, 58, 180] });
export const FingerSwipeLeftIcon = icon({ width: 110, height: 64, tip: [62, 12], swipe: [46, 20, -90] });
export const FingerSwipeRightIcon = icon({ width: 110, height: 64, tip: [28, 12], swipe: [64, 20, 90] });
