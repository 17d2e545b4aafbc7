/*
 * Draws the filled button, or its outlined form, with an optional spinner and icon before the
 * text. The styles are computed from the props at each render: one colour is derived from type and
 * state, then used either as the fill or for border and text.
 */
import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';
import type { FontType } from '@/theme/fonts';

type Props = {
  /** "primary" is coral; every other kind is black. */
  type?: 'primary' | 'info';
  /** White with a coloured border in place of a coloured fill. */
  border?: boolean;
  disabled?: boolean;
  text: string;
  fontSize?: FontType;
  icon?: ReactNode;
  /** A spinner stands before the text. */
  busy?: boolean;
  onClick?: () => void;
  testID?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * `busy` only adds the spinner. Presses still reach `onClick` unless `disabled` is set as well.
 */
export const Button = ({ fontSize = 'Sys/Headline3', ...props }: Props) => {
  const styles = buildStyles(props);
  return (
    <Touchable
      testID={props.testID}
      disabled={props.disabled}
      style={[styles.container, props.containerStyle]}
      onPress={() => props.onClick?.()}
    >
      {props.busy && <ActivityIndicator aria-hidden color={Color.GREY_50} style={styles.spinner} />}
      {props.icon}
      <Text type={fontSize} style={[styles.text, props.textStyle]}>
        {props.text}
      </Text>
    </Touchable>
  );
};

/**
 * Only the primary kind turns grey when disabled; the others stay black, and their disabled state
 * shows in the text of the filled form.
 */
const getColor = ({ type, disabled }: Pick<Props, 'type' | 'disabled'>) => {
  if (type !== 'primary') return '#000000';
  return disabled ? Color.GREY_200 : Color.CORAL_400;
};

/**
 * A disabled primary button is GREY_200 with GREY_500 text when filled. With `border` it is white,
 * and both border and text are GREY_200, since the outlined text follows the border's colour.
 */
const buildStyles = ({ type, disabled, border }: Pick<Props, 'type' | 'disabled' | 'border'>) => {
  const color = getColor({ type, disabled });
  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      minHeight: 40,
      paddingVertical: 4,
      paddingHorizontal: 16,
      borderRadius: 12,
      ...(border ? { backgroundColor: Color.WHITE, borderWidth: 1, borderColor: color } : { backgroundColor: color }),
    },
    spinner: { marginRight: 8 },
    text: { textAlign: 'center', color: border ? color : disabled ? Color.GREY_500 : Color.GREY_50 },
  });
};
