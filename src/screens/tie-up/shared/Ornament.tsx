import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Picture } from '@/components/pictures/Picture';
import { RowColumn } from '@/components/RowColumn';

/** Silhouettes, which take the colour that they are given. */
const shapes = {
  blossom: require('@/assets/images/ornaments/blossom.svg'),
  burst: require('@/assets/images/ornaments/burst.svg'),
  dot: require('@/assets/images/ornaments/dot.svg'),
  flame: require('@/assets/images/ornaments/flame.svg'),
  leaf: require('@/assets/images/ornaments/leaf.svg'),
  lineSymbol: require('@/assets/images/ornaments/line-symbol.svg'),
  shell: require('@/assets/images/ornaments/shell.svg'),
  sparkle: require('@/assets/images/ornaments/sparkle.svg'),
  wave: require('@/assets/images/ornaments/wave.svg'),
};

export type OrnamentProps = {
  /** A silhouette and its colour, or a picture with colours of its own. */
  of: readonly [shape: keyof typeof shapes, color: string] | { source: number };
  size: number;
  height?: number;
  mirrored?: boolean;
  /** Takes it out of the flow. What follows it in its section lies above it. */
  at?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
};

export const Ornament = ({ of, size, height = size, mirrored, at }: OrnamentProps) => (
  <View pointerEvents="none" style={[at && styles.placed, at, mirrored && styles.mirrored]}>
    <Picture
      decorative
      {...('source' in of ? of : { source: shapes[of[0]], tintColor: of[1] })}
      contentFit="contain"
      style={{ width: size, height }}
    />
  </View>
);

/** A heading between an ornament and its mirror image. */
export const Flanked = ({
  children,
  right,
  ...left
}: PropsWithChildren<OrnamentProps & { right?: OrnamentProps['of'] }>) => (
  <RowColumn style={styles.flanked}>
    <Ornament {...left} />
    {children}
    <Ornament {...left} of={right ?? left.of} mirrored />
  </RowColumn>
);

const styles = StyleSheet.create({
  placed: { position: 'absolute' },
  mirrored: { transform: [{ scaleX: -1 }] },
  flanked: { justifyContent: 'center', gap: 10 },
});
