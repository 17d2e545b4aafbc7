import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  label: string;
  /** Left out for a chip that only leads somewhere. */
  checked?: boolean;
  /** "radio" where only one of its row can be checked. */
  role?: 'checkbox' | 'radio';
  leftIcon?: ReactNode;
  rightIcon?: ReactNode;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The pill of genres, ratings, areas, tags and shortcuts. */
export const Chip = ({ label, checked, role = 'checkbox', leftIcon, rightIcon, onPress, style }: Props) => (
  <Touchable
    role={checked === undefined ? 'button' : role}
    selected={checked}
    hitSlop={4}
    style={[styles.chip, checked && styles.checked, style]}
    onPress={onPress}
  >
    {leftIcon}
    <Text
      type={checked ? 'Sys/Caption-Emphasis' : 'Sys/Caption'}
      color={checked ? 'GREY_50' : 'GREY_800'}
      numberOfLines={1}
    >
      {label}
    </Text>
    {rightIcon}
  </Touchable>
);

type RowProps = { wrap?: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

/** Chips side by side; with `wrap` on as many lines as they need. */
export const ChipRow = ({ wrap, style, children }: RowProps) => (
  <View style={[styles.row, wrap && styles.wrap, style]}>{children}</View>
);

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    maxWidth: '100%',
    minHeight: 28,
    paddingHorizontal: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Color.GREY_400,
    backgroundColor: Color.GREY_50,
  },
  checked: { borderColor: Color.CORAL_400, backgroundColor: Color.CORAL_400 },
  row: { flexDirection: 'row', columnGap: 8, rowGap: 12 },
  wrap: { flexWrap: 'wrap' },
});
