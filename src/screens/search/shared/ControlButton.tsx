import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { shrinkToFit } from '@/platform/shrinkToFit';
import { Color } from '@/theme/colors';

type Props = TouchableProps & { Icon: ComponentType<IconProps>; text: string; active?: boolean };

/** A button of the bar above a result list: an icon and its label, coral while it narrows the list. */
export const ControlButton = ({ Icon, text, active, style, ...props }: Props) => (
  <Touchable style={[styles.button, style]} {...props}>
    <Icon style={{ color: active ? Color.CORAL_400 : Color.GREY_700 }} />
    <Text
      type={active ? 'Sys/Headline3' : 'Sys/Body3'}
      color={active ? 'CORAL_400' : 'GREY_800'}
      numberOfLines={1}
      {...shrinkToFit(text)}
    >
      {text}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 40 },
});
