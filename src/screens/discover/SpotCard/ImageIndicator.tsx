/*
 * Draws a row of equally wide bars and whitens the one at `index`, which counts from 0. Touches
 * pass through to what lies beneath.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { createStyle } from '@/theme/theme';

type Props = { length: number; index: number; style?: StyleProp<ViewStyle> };

/** Which of the pictures is shown: a bar for each, side by side. */
export const ImageIndicator = ({ length, index, style }: Props) => {
  // With one picture or none there is nothing to tell apart, so no bar appears.
  if (length <= 1) return null;
  return (
    <View pointerEvents="none" style={[styles.container, style]}>
      {Array.from({ length }, (_, bar) => (
        <View key={bar} style={[styles.bar, bar === index && styles.current]} />
      ))}
    </View>
  );
};

const styles = createStyle({
  container: { flexDirection: 'row', gap: 3 },
  bar: { flex: 1, height: 3, borderRadius: 1.5, backgroundColor: 'rgba(0,0,0,0.3)' },
  current: { backgroundColor: '#ffffff' },
});
