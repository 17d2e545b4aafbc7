import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowLeftIcon } from '@/components/icons';
import { ImageView } from '@/components/pictures/ImageView';
import { ZoomModal } from '@/components/pictures/ZoomModal';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { IgUserNameButton } from '@/components/pictures/IgUserNameButton';
import { createStyle, useTheme } from '@/theme/theme';

type Props = {
  /** An address, or a picture that ships with the app. */
  url?: string | number;
  /** With an account name, and only on a spot's page, the picture's owner is named. */
  snsAccountName?: string;
  snsOwnerUrl?: string;
  spotId?: number;
  visible: boolean;
  hideRepublicationText?: boolean;
  /** The way back is a white arrow on a faint disc. */
  faintBack?: boolean;
  /** Every way of closing asks for it; the viewer never closes itself. */
  onClick: () => void;
};

/** One picture on the whole screen. */
export const SpotImageModal = ({ url, spotId, snsAccountName, snsOwnerUrl, visible, onClick, ...props }: Props) => {
  const styles = useStyles(props.faintBack);
  return (
    <ZoomModal visible={visible} onClose={onClick}>
      {(zoom) => (
        <View style={styles.page}>
          <ImageView image={url} {...zoom} />
          <Touchable label={Translator.t('general.btn.goBack')} style={styles.back} onPress={onClick}>
            <ArrowLeftIcon style={styles.arrow} />
          </Touchable>
          {!!spotId && !!snsAccountName && (
            <IgUserNameButton
              spotId={spotId}
              snsAccountName={snsAccountName}
              snsOwnerUrl={snsOwnerUrl}
              style={styles.owner}
            />
          )}
          {!props.hideRepublicationText && (
            <Text type="Sf/ProText" color="GREY_50" textAlign="right" style={styles.notice}>
              No reproduction or republication without written permission.（無断転載禁止）
            </Text>
          )}
        </View>
      )}
    </ZoomModal>
  );
};

const useStyles = (faintBack = false) => {
  const { color } = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  return createStyle({
    page: { flex: 1, marginTop: top, marginBottom: bottom },
    back: {
      position: 'absolute',
      top: 27,
      left: 16,
      padding: 12,
      borderRadius: 20,
      backgroundColor: `rgba(255,255,255,${faintBack ? 0.2 : 0.5})`,
    },
    arrow: { width: 16, height: 16, color: faintBack ? color.GREY_50 : color.GREY_900 },
    owner: { position: 'absolute', right: 16, bottom: 35 },
    notice: { position: 'absolute', bottom: 8, width: '100%', paddingHorizontal: 8 },
  });
};
