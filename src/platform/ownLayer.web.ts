import type { ViewStyle } from 'react-native';

/** The browser draws such a view once and then only moves the picture. */
export const ownLayer = { willChange: 'transform' } as ViewStyle;
