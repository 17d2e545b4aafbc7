import { View, type StyleProp, type ViewStyle } from 'react-native';
import { CheckIcon } from '@/components/icons';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

export const CardCheckCircle = ({ checked, style }: { checked: boolean; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.circle, checked && styles.checked, style]}>{checked && <CheckIcon style={styles.mark} />}</View>
);

const styles = createStyle({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28,
    height: 28,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: Color.WHITE,
    backgroundColor: 'rgba(255,255,255, 0.5)',
  },
  checked: { backgroundColor: Color.CORAL_400 },
  mark: { color: Color.WHITE },
});
