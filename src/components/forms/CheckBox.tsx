import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { CheckBoxIcon, EmptyCheckBoxIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  checked: boolean;
  text?: string;
  /** Gets the new value, which the parent keeps. */
  onClick?: (checked: boolean) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export const CheckBox = ({ checked, text, onClick, disabled, style, textStyle }: Props) => (
  <Touchable
    role="checkbox"
    selected={checked}
    disabled={disabled || !onClick}
    style={[styles.row, style]}
    onPress={() => onClick?.(!checked)}
  >
    {checked ? <CheckBoxIcon style={styles.checked} /> : <EmptyCheckBoxIcon style={styles.empty} />}
    {!!text && (
      <Text type="Sys/Caption" style={[styles.text, textStyle]}>
        {text}
      </Text>
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  checked: { width: 20, height: 20, color: Color.CORAL_400 },
  empty: { width: 20, height: 20, color: Color.GREY_500 },
  text: { flexShrink: 1, color: Color.GREY_900 },
});
