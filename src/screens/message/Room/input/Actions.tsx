import { Touchable } from '@/components/buttons/Touchable';
import { PinIcon, SceneryIcon } from '@/components/icons';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Translator } from '@/i18n/Translator';
import { useActionSheet } from '@/platform/actionSheet';
import { logEvent } from '@/platform/analytics';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = { roomId: string; partnerId: number; onChoosePhotos: () => void };

/** Offers what can be sent besides text. */
export const Actions = ({ roomId, partnerId, onChoosePhotos }: Props) => {
  const navigation = useAppNavigation();
  const askForAction = useActionSheet();

  const choosePhotos = () => {
    logEvent('click_action', { type: 'alubum' });
    onChoosePhotos();
  };
  const shareSpots = () => {
    logEvent('click_action', { type: 'spot' });
    navigation.navigate('direct-message/select-spot/main', { roomId, userId: partnerId });
  };
  const onPress = () => {
    logEvent('click_action', { type: 'base' });
    askForAction([
      { text: Translator.t('share.dm.choosePhotos'), onPress: choosePhotos },
      { text: Translator.t('share.dm.shareSpots'), onPress: shareSpots },
    ]);
  };

  return (
    <Touchable label={Translator.t('a11y.attach')} hitSlop={8} style={styles.pill} onPress={onPress}>
      <SceneryIcon style={styles.icon} />
      <PinIcon style={styles.icon} />
    </Touchable>
  );
};

const styles = createStyle({
  pill: { flexDirection: 'row', gap: 4, padding: 8, borderRadius: 16, backgroundColor: Color.CORAL_400 },
  icon: { width: 16, color: Color.GREY_50 },
});
