import type { ComponentType } from 'react';
import { Touchable } from '@/components/buttons/Touchable';
import type { IconProps } from '@/components/icons';
import { Text } from '@/components/Text';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { text: MessageKey; Icon?: ComponentType<IconProps>; onPress: () => void };

/** The red text at the foot of a page, for what can't be undone. */
export const DangerButton = ({ text, Icon, onPress }: Props) => (
  <Touchable style={styles.button} onPress={() => onPress()}>
    {Icon && <Icon style={styles.icon} />}
    <Text type="Sys/Headline3" color="RED">
      {Translator.t(text)}
    </Text>
  </Touchable>
);

const styles = createStyle({
  button: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, padding: 12 },
  icon: { width: 18, height: 18, color: Color.RED },
});
