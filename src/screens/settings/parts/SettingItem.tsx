import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowRightIcon, CheckIcon, type IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import type { MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';

/** A line of a list's table. */
export interface SettingMenuItem<Key extends string = string> {
  title: MessageKey;
  /** The route that it opens, or the name of what it does. */
  navigateKey: Key;
  Icon?: ComponentType<IconProps>;
  rightArrow?: boolean;
}

type Props = Pick<SettingMenuItem, 'Icon' | 'rightArrow'> & {
  title: string;
  titleType?: FontType;
  value?: string;
  /** Given for a row that is one of several choices. */
  checked?: boolean;
  onPress: () => void;
};

/** The row of every list of the settings. */
export const SettingItem = ({ Icon, title, titleType = 'Sys/Body3', value, checked, rightArrow, onPress }: Props) => (
  <Touchable
    role={checked === undefined ? 'button' : 'radio'}
    selected={checked}
    dim={0.6}
    style={rowStyles.row}
    onPress={onPress}
  >
    {Icon && <Icon style={rowStyles.icon} />}
    <Text type={titleType} color="GREY_900" style={!value && rowStyles.fill}>
      {title}
    </Text>
    {!!value && (
      <Text type="Sys/Body3" color="GREY_700" textAlign="right" numberOfLines={1} style={rowStyles.fill}>
        {value}
      </Text>
    )}
    {checked && <CheckIcon style={{ color: Color.CORAL_400 }} />}
    {rightArrow && <ArrowRightIcon style={{ color: Color.GREY_600 }} />}
  </Touchable>
);

export const rowStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 48, paddingHorizontal: 16 },
  icon: { color: Color.GREY_700 },
  fill: { flex: 1 },
});
