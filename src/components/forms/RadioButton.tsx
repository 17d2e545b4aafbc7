import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { RadioOffIcon, RadioOnIcon } from '@/components/icons';
import { Text } from '@/components/Text';
import { Color } from '@/theme/colors';

type Props = {
  checked: boolean;
  text: string;
  /** The ring's diameter. */
  size?: number;
  onClick: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A ring and its caption; the whole row takes the press. */
export const RadioButton = ({ checked, text, size = 30, onClick, style, textStyle }: Props) => {
  const Ring = checked ? RadioOnIcon : RadioOffIcon;
  return (
    <Touchable role="radio" selected={checked} style={[styles.row, style]} onPress={onClick}>
      <Ring style={{ width: size, color: checked ? Color.CORAL_400 : Color.GREY_500 }} />
      <Text type="Sys/Body3" color="GREY_900" style={[styles.text, textStyle]}>
        {text}
      </Text>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
