import { View } from 'react-native';
import { BorderButton } from '@/components/buttons/BorderButton';
import { Dialog } from '@/components/overlays/Dialog';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; onClose: () => void };

/** Tells once that a swipe down brings the last card back. */
export const SwipeBackGuideModal = ({ visible, onClose }: Props) => {
  const styles = useStyles();
  return (
    <Dialog visible={visible} swipe="down" onClose={onClose} style={styles.card}>
      <Text type="Sys/Headline1" color="GREY_900" textAlign="center">
        {Translator.t('home.swipeBackDescription.wantToSwipeBack')}
      </Text>
      <View>
        <Text type="Sys/Body3" textAlign="center">
          {Translator.t('home.swipeBackDescription.swipeBack')}
        </Text>
        <Text type="Sys/Body3" textAlign="center">
          {Translator.t('home.swipeBackDescription.limit')}
        </Text>
      </View>
      <Picture decorative source={require('@/assets/images/swipe-back.svg')} style={styles.picture} />
      <BorderButton
        type="info"
        bold
        text="OK"
        containerStyle={styles.button}
        textStyle={styles.label}
        onClick={onClose}
      />
    </Dialog>
  );
};

const useStyles = () => {
  const { width } = useAppSize();
  return createStyle({
    card: { alignItems: 'center', gap: 16, padding: 24 },
    picture: { width: 157, height: 216 },
    button: { width: width * 0.4 },
    label: { fontSize: 16 },
  });
};
