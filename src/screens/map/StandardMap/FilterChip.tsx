/*
 * Draws a small pill with a label, which shows that it is on through its colours, an emphasised
 * label and a tick badge at its corner. It holds no state: the parent passes checked and changes
 * it in onPress.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { CheckIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = { label: string; checked: boolean; onPress: () => void };

export const FilterChip = ({ label, checked, onPress }: Props) => (
  <Touchable selected={checked} hitSlop={4} style={[styles.chip, checked && styles.checked]} onPress={onPress}>
    <Text type={checked ? 'Sys/Caption-Emphasis' : 'Sys/Caption'} color={checked ? 'CORAL_700' : 'GREY_800'}>
      {label}
    </Text>
    {checked && (
      <View style={styles.badge}>
        <CheckIcon style={styles.check} />
      </View>
    )}
  </Touchable>
);

/**
 * A radius of 15 is half the minimum height of 30, which makes the ends round. The badge is
 * absolute and hangs 5 above and 4 beside the corner, so it takes no room from the label.
 */
const styles = StyleSheet.create({
  chip: {
    justifyContent: 'center',
    minHeight: 30,
    paddingHorizontal: 10,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: Color.GREY_300,
    backgroundColor: Color.GREY_100,
  },
  checked: { borderColor: Color.CORAL_400, backgroundColor: 'rgba(255, 126, 94, 0.12)' },
  badge: {
    position: 'absolute',
    top: -5,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 14,
    height: 14,
    borderRadius: 7,
    backgroundColor: Color.CORAL_400,
  },
  check: { width: 10, height: 10, color: Color.GREY_50 },
});
