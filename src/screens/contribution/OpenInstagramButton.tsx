import type { StyleProp, ViewStyle } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { InstagramIcon } from '@/components/icons';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';
import { INSTAGRAM } from '@/utils/urls';

type Props = { text?: string; onPress?: () => void; style?: StyleProp<ViewStyle> };

/** A pill that leads to Instagram: to its top page, unless told otherwise. */
export const OpenInstagramButton = ({ text, onPress, style }: Props) => (
  <BorderButton
    bold
    type="info"
    text={text ?? Translator.t('addIgspot.main.openInstagram')}
    icon={<InstagramIcon style={styles.icon} />}
    containerStyle={[styles.pill, style]}
    onClick={onPress ?? (() => openUrl(INSTAGRAM))}
  />
);

const styles = createStyle({
  pill: { gap: 6, borderRadius: 24 },
  icon: { width: 18, color: Color.CORAL_500 },
});
