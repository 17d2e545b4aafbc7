import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { Button } from '@/components/buttons/Button';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; onClose: () => void; onClickShowMore: () => void };

/** The editors have written to the user. */
export const SpNotificationModal = ({ visible, onClose, onClickShowMore }: Props) => {
  const styles = useStyles();
  return (
    <AnimatedModal visible={visible} swipe="down" onClose={onClose}>
      <View style={styles.card}>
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
      </View>
    </AnimatedModal>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  const cardWidth = width * 0.8;
  return createStyle({
    card: {
      alignItems: 'center',
      gap: 24,
      width: cardWidth,
      paddingBottom: 32,
      borderRadius: 16,
      backgroundColor: color.GREY_50,
    },
    picture: {
      width: cardWidth,
      height: (cardWidth * 157) / 311,
      borderTopLeftRadius: 16,
      borderTopRightRadius: 16,
    },
    title: { marginHorizontal: 16 },
    button: { width: cardWidth - 32 },
    buttonText: { fontSize: 16 },
  });
};
