import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { ArrowLeftIcon, ArrowRightIcon, CloseIcon, type IconProps } from '@/components/icons';
import { ImageView } from '@/components/pictures/ImageView';
import { ZoomModal, type Zoom } from '@/components/pictures/ZoomModal';
import { Translator, type MessageKey } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { createStyle } from '@/theme/theme';

type Props = {
  images: string[];
  /** The picture in view; without one the viewer is closed. */
  index?: number;
  onChangeIndex: (index: number) => void;
  onClose: () => void;
};

/** Pictures on the whole screen, one at a time. Arrows turn the pages, since a swipe moves the enlarged picture. */
export const SwipeableMultipleImagesModal = ({ images, index, onChangeIndex, onClose }: Props) => {
  const { top } = useSafeAreaInsets();
  const shown = index ?? 0;
  const turn = (by: number, { onZoom }: Zoom) => {
    onZoom(false);
    onChangeIndex(shown + by);
  };
  return (
    <ZoomModal visible={index !== undefined && index < images.length} closeOnBackdrop={false} onClose={onClose}>
      {(zoom) => (
        <>
          <ImageView key={shown} image={images[shown]} {...zoom} />
          <Disc Icon={CloseIcon} name="general.btn.close" place={{ top: top + 16, left: 16 }} onPress={onClose} />
          {shown > 0 && (
            <Disc Icon={ArrowLeftIcon} name="a11y.previousPhoto" place={styles.left} onPress={() => turn(-1, zoom)} />
          )}
          {shown < images.length - 1 && (
            <Disc Icon={ArrowRightIcon} name="a11y.nextPhoto" place={styles.right} onPress={() => turn(1, zoom)} />
          )}
        </>
      )}
    </ZoomModal>
  );
};

type DiscProps = { Icon: ComponentType<IconProps>; name: MessageKey; place: ViewStyle; onPress: () => void };

const Disc = ({ Icon, name, place, onPress }: DiscProps) => (
  <Touchable label={Translator.t(name)} style={[styles.disc, place]} onPress={onPress}>
    <Icon style={styles.icon} />
  </Touchable>
);

const styles = createStyle({
  disc: { position: 'absolute', padding: 10, borderRadius: 20, backgroundColor: 'rgba(255,255,255,0.5)' },
  icon: { color: Color.GREY_900 },
  left: { top: '50%', left: 8, marginTop: -20 },
  right: { top: '50%', right: 8, marginTop: -20 },
});
