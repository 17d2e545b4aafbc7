import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

const looks = {
  outlined: { ground: Color.GREY_50, border: Color.GREY_400, ink: Color.GREY_800 },
  filled: { ground: Color.CORAL_400, border: Color.CORAL_400, ink: Color.GREY_50 },
  greyed: { ground: Color.GREY_200, border: Color.GREY_200, ink: Color.GREY_600 },
};

type Props = {
  Icon?: ComponentType<IconProps>;
  text: string;
  /** For screen readers, where many pills have the same text. */
  label?: string;
  look?: keyof typeof looks;
  style?: StyleProp<ViewStyle>;
  /** Without it the pill is only a picture of one. */
  onPress?: () => void;
};

/** The small buttons of a plan's pages. */
export const Pill = ({ Icon, text, label, look = 'outlined', style, onPress }: Props) => {
  const { ground, border, ink } = looks[look];
  return (
    <Touchable
      role={onPress ? 'button' : 'none'}
      label={label}
      hitSlop={{ top: 8, bottom: 8 }}
      style={[styles.pill, { backgroundColor: ground, borderColor: border }, style]}
      onPress={onPress}
    >
      {Icon && <Icon style={[styles.icon, { color: ink }]} />}
      <Text type="Sys/Caption2-Emphasis" numberOfLines={1} style={{ color: ink }}>
        {text}
      </Text>
    </Touchable>
  );
};

const styles = createStyle({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: 14,
    borderWidth: 1,
  },
  icon: { width: 16, height: 16 },
});
