/*
 * Shows a dialog with a picture, a title and two ways on: the button calls `onClickShowMore`, the
 * text below it `onClose`, which the dialog gets as well. No state is held here, so the owner must
 * turn `visible` off in answer to the callbacks.
 */
import { Touchable } from '@/components/buttons/Touchable';
import { Button } from '@/components/buttons/Button';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';

/**
 * `onClickShowMore` does not bring `onClose` with it: an owner that wants the dialog gone after
 * the button must see to that in its own handler.
 */
type Props = { visible: boolean; onClose: () => void; onClickShowMore: () => void };

/** The editors have written to the user. */
export const SpNotificationModal = ({ visible, onClose, onClickShowMore }: Props) => (
  <Dialog visible={visible} swipe="down" onClose={onClose} style={styles.card}>
    <Picture decorative source={require('@/assets/images/sp-notification.png')} style={styles.picture} />
    <Text type="Sys/Headline1" color="GREY_900" textAlign="center" style={styles.title}>
      {Translator.t('home.pilvoMsgModal.title')}
    </Text>
    <Button
      type="primary"
      text={Translator.t('home.pilvoMsgModal.viewContents')}
      containerStyle={styles.button}
      textStyle={styles.buttonText}
      onClick={onClickShowMore}
    />
    <Touchable hitSlop={10} onPress={onClose}>
      <Text type="Sys/Body3" color="GREY_800">
        {Translator.t('general.btn.close')}
      </Text>
    </Touchable>
  </Dialog>
);

/**
 * The picture's height follows from its width: at 311 wide it is 157 high.
 */
const styles = createStyle({
  card: { alignItems: 'center', gap: 24, paddingBottom: 32 },
  picture: { width: '100%', aspectRatio: 311 / 157 },
  title: { marginHorizontal: 16 },
  button: { alignSelf: 'stretch', marginHorizontal: 16 },
  buttonText: { fontSize: 16 },
});
