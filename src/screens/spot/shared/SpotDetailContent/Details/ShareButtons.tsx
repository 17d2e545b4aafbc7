/*
 * Draws the two buttons by which a spot is passed on, one for sharing and one for sending a
 * message, both as thin wrappers that give the same BorderButton its text, icon and size and leave
 * the press to the caller.
 */
import type { ComponentProps } from 'react';
import { BorderButton } from '@/components/buttons/BorderButton';
import { DirectMessageIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

/**
 * The style type is taken from BorderButton itself, so it follows that component when its accepted
 * styles change.
 */
type Props = { onPress: () => void; style?: ComponentProps<typeof BorderButton>['containerStyle'] };

/**
 * The caller's style comes last in the array and therefore wins over the fixed width.
 */
export const SNSShareButton = ({ onPress, style }: Props) => (
  <BorderButton
    type="info"
    bold
    text={Translator.t('general.term.share')}
    icon={<Picture decorative source={require('@/assets/images/share-apps.png')} style={styles.apps} />}
    containerStyle={[styles.button, styles.share, style]}
    onClick={onPress}
  />
);

/**
 * Has no width of its own; the caller decides how far it stretches.
 */
export const SendDMButton = ({ onPress, style }: Props) => (
  <BorderButton
    type="info"
    bold
    text={Translator.t('spot.main.sendByMessage')}
    icon={<DirectMessageIcon style={styles.message} />}
    containerStyle={[styles.button, style]}
    onClick={onPress}
  />
);

/**
 * Built once when the module loads, outside any component, so the colours come from the Color
 * constant and not from the theme hook.
 */
const styles = createStyle({
  button: { minHeight: 44, gap: 6, backgroundColor: Color.WHITE },
  share: { width: 125, paddingHorizontal: 8 },
  apps: { width: 46, height: 18 },
  message: { width: 16, height: 16, color: Color.GREY_800 },
});
