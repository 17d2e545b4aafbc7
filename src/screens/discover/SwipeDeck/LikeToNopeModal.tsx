import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';

type Props = { visible: boolean; onPressBack: () => void; onPressOK: () => void };

/** Tells that a swipe has turned a like into a nope, and offers to go back to that card. Nothing opens it so far. */
export const LikeToNopeModal = ({ visible, onPressBack, onPressOK }: Props) => {
  const styles = useStyles();
  return (
    <Dialog visible={visible} swipe="up" onClose={onPressOK} style={styles.card}>
      <Text style={styles.title}>{Translator.t('home.likeToNopeModal.likeToNope')}</Text>
      <Picture decorative source={require('@/assets/images/like-to-nope.svg')} style={styles.picture} />
      <View style={styles.buttons}>
        <BorderButton
          type="info"
          bold
          text={Translator.t('home.likeToNopeModal.preview')}
          containerStyle={styles.button}
          onClick={onPressBack}
        />
        <BorderButton type="info" bold text="OK" containerStyle={styles.button} onClick={onPressOK} />
      </View>
    </Dialog>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  return createStyle({
    card: { alignItems: 'center', gap: 16, width: 'auto', padding: 24 },
    title: { fontSize: 16, fontWeight: 'bold', color: color.GREY_900 },
    picture: { width: 185, height: 140 },
    buttons: { flexDirection: 'row', gap: 16 },
    button: { width: 120, paddingHorizontal: 8 },
  });
};
