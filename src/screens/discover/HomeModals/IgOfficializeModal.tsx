import { Touchable } from '@/components/buttons/Touchable';
import { Button } from '@/components/buttons/Button';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; onClose: () => void; onClickShowMore: () => void };

/** A spot that the user saved from Instagram has become one of the app's own. */
export const IgOfficializeModal = ({ visible, onClose, onClickShowMore }: Props) => {
  const styles = useStyles();
  return (
    <Dialog visible={visible} swipe="down" onClose={onClose} style={styles.card}>
      <Text type="Sys/Caption-Emphasis" color="CORAL_400" textAlign="center">
        {Translator.t('officializeModal.congratulations')}
      </Text>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('officializeModal.adopted')}
      </Text>
      <Text type="Sys/Caption" color="GREY_900" textAlign="center">
        {Translator.t('officializeModal.byInstagram')}
      </Text>
      <Picture decorative source={require('@/assets/images/congratulation.png')} style={styles.picture} />
      <Button
        type="primary"
        text={Translator.t('officializeModal.readMore')}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
        onClick={onClickShowMore}
      />
      <Touchable hitSlop={10} onPress={onClose}>
        <Text type="Sys/Headline2(2nd)" color="GREY_900">
          {Translator.t('general.btn.close')}
        </Text>
      </Touchable>
    </Dialog>
  );
};

const useStyles = () => {
  const { width } = useAppSize();
  return createStyle({
    card: { alignItems: 'center', gap: 16, paddingVertical: 24, paddingHorizontal: 16, borderRadius: 14 },
    picture: { width: width * 0.65, height: 145, borderRadius: 16 },
    button: { minWidth: width * 0.4 },
    buttonText: { fontSize: 16 },
  });
};
