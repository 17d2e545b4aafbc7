import type { NativeScrollEvent } from 'react-native';

/** react-native-web reports once more after a scroll: all zeros, if another screen covers the list by then. */
export function isCovered({ layoutMeasurement }: NativeScrollEvent) {
  'worklet';
  return layoutMeasurement.height === 0;
}
