import type { ViewStyle } from 'react-native';

/** For views that are moved often: phones don't draw them again for that anyway. */
export const ownLayer: ViewStyle = {};
