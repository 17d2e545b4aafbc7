import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Props = {
  fill: string;
  border: string;
  radius: number;
  /** The label lets the map shine through; its pointer, which lies over an outline, does not. */
  pointer: { fill: string; border: string };
  children: ReactNode;
};

/** A label in a row with a pointer below that ends at the marked place. */
export const MarkerBubble = ({ fill, border, radius, pointer, children }: Props) => (
  <View style={styles.marker}>
    <View style={[styles.label, { backgroundColor: fill, borderColor: border, borderRadius: radius }]}>{children}</View>
    <View style={styles.pointer}>
      <View style={[styles.triangle, { borderTopColor: pointer.border }]} />
      <View style={[styles.triangle, styles.inner, { borderTopColor: pointer.fill }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderWidth: 1,
  },
  pointer: { width: 12, height: 12, marginTop: -1 },
  triangle: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderTopWidth: 12,
    borderLeftWidth: 6,
    borderRightWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  inner: { left: 1, borderTopWidth: 10, borderLeftWidth: 5, borderRightWidth: 5 },
});
