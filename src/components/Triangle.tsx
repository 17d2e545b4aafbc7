/*
 * Draws a triangle out of borders alone: around a box without size, the coloured border narrows to
 * a tip between two transparent ones.
 */
import { View } from 'react-native';

/**
 * The size is that of the finished triangle: 8 by 12 pointing left gives a right border of 8 and 6
 * above and below.
 */
type Props = { pointing: 'left' | 'down'; color: string; width: number; height: number };

/** The pointer of a speech bubble. */
export const Triangle = ({ pointing, color, width, height }: Props) => (
  <View
    style={[
      { width: 0, height: 0, borderColor: 'transparent' },
      pointing === 'left'
        ? {
            borderRightWidth: width,
            borderTopWidth: height / 2,
            borderBottomWidth: height / 2,
            borderRightColor: color,
          }
        : { borderTopWidth: height, borderLeftWidth: width / 2, borderRightWidth: width / 2, borderTopColor: color },
    ]}
  />
);
