/*
 * Draws an outlined button with an optional icon before its text. The type picks a pair of colours
 * for border and text from a table, and the caller's styles are laid over the result.
 */
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { isAndroid } from '@/platform/device';
import { Color } from '@/theme/colors';

type Props = {
  /** "info" is grey, "primary" coral. Without a type the text is light, for a dark ground. */
  type?: 'info' | 'primary';
  bold?: boolean;
  disabled?: boolean;
  text: string;
  icon?: ReactNode;
  onClick?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * `other` is no value that a caller can pass as `type`; it is the row used when there is none.
 */
const colors = {
  info: { border: Color.GREY_400, text: Color.GREY_800 },
  primary: { border: Color.CORAL_400, text: Color.CORAL_400 },
  other: { border: Color.BLACK3, text: Color.BLACK6 },
};

/**
 * Later styles win, so `textStyle` can undo both the colour and `bold`. `disabled` goes only to
 * the pressable and leaves the colours as they are.
 */
export const BorderButton = ({ type, bold, disabled, text, icon, onClick, containerStyle, textStyle }: Props) => {
  const color = colors[type ?? 'other'];
  return (
    <Touchable
      disabled={disabled}
      style={[styles.container, { borderColor: color.border }, containerStyle]}
      onPress={() => onClick?.()}
    >
      {icon}
      <Text style={[styles.text, { color: color.text }, bold && styles.bold, textStyle]}>{text}</Text>
    </Touchable>
  );
};

/**
 * The height is a minimum, so enlarged or wrapped text makes the button taller and isn't cut off.
 */
const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: 5,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
  },
  text: { fontSize: isAndroid ? 12 : 14, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
