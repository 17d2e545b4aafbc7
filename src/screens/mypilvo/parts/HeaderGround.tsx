import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '@/components/Gradient';
import { createStyle } from '@/theme/theme';

const COLORS = ['#F9E9E5', '#FCF3F0'] as const;

/** Fills its parent: the ground of the profile header and of the tab bar's corners. */
export const HeaderGround = () => <Gradient colors={COLORS} locations={[0.6, 1]} sideways style={styles.ground} />;

/** The same behind the status bar. */
export const StatusBarGround = () => (
  <View style={{ height: useSafeAreaInsets().top }}>
    <HeaderGround />
  </View>
);

const styles = createStyle({ ground: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
