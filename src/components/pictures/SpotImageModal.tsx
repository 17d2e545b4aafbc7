import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ResumableZoom, type ResumableZoomRefType } from 'react-native-zoom-toolkit';
import { Touchable } from '@/components/buttons/Touchable';
import { AnimatedModal } from '@/components/overlays/AnimatedModal';
import { ArrowLeftIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/Text';
import { Translator } from '@/i18n/Translator';
import { IgUserNameButton } from '@/components/pictures/IgUserNameButton';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  url?: string;
  /** With an account name, and only on a spot's page, the picture's owner is named. */
  snsAccountName?: string;
  snsOwnerUrl?: string;
  spotId?: number;
  visible: boolean;
  hideRepublicationText?: boolean;
  /** Every way of closing asks for it; the viewer never closes itself. */
  onClick: () => void;
};

/** One picture on the whole screen. */
export const SpotImageModal = ({ url, spotId, snsAccountName, snsOwnerUrl, visible, onClick, ...props }: Props) => {
  const [heightToWidth, setHeightToWidth] = useState<number>();
  const zoom = useRef<ResumableZoomRefType>(null);
  const [isZoomed, setIsZoomed] = useState(false);
  const styles = useStyles(heightToWidth);
  return (
    <AnimatedModal
      visible={visible}
      place="full"
      backdropOpacity={1}
      // A finger moves the enlarged picture, and the whole one out of the way.
      swipe={isZoomed ? undefined : 'down'}
      onClose={onClick}
      onHidden={() => setIsZoomed(false)}
    >
      <View style={styles.page}>
        <ResumableZoom
          ref={zoom}
          panEnabled={isZoomed}
          onGestureEnd={() => setIsZoomed((zoom.current?.getState().scale ?? 1) > 1)}
        >
          <Picture
            decorative
            source={url}
            style={styles.picture}
            onLoad={({ source: { width, height } }) => setHeightToWidth(height / width)}
          />
        </ResumableZoom>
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
    </AnimatedModal>
  );
};

const useStyles = (heightToWidth?: number) => {
  const { color } = useTheme();
  const { width } = useAppSize();
  const { top, bottom } = useSafeAreaInsets();
  return createStyle({
    page: { flex: 1, marginTop: top, marginBottom: bottom },
    // A mouse would otherwise pick the picture up as a file.
    picture: { width, height: heightToWidth ? width * heightToWidth : 100, pointerEvents: 'none' },
    back: {
      position: 'absolute',
      top: 27,
      left: 16,
      padding: 12,
      borderRadius: 20,
      backgroundColor: 'rgba(255,255,255,0.5)',
    },
    arrow: { width: 16, height: 16, color: color.GREY_900 },
    owner: { position: 'absolute', right: 16, bottom: 35 },
    notice: { position: 'absolute', bottom: 8, width: '100%', paddingHorizontal: 8 },
  });
};
