import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/components/buttons/Touchable';
import { CloseIcon } from '@/components/icons';
import { ImageView } from '@/components/pictures/ImageView';
import { PhotoCarousel } from '@/components/pictures/PhotoCarousel';
import { ZoomModal } from '@/components/pictures/ZoomModal';
import { Translator } from '@/i18n/Translator';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';

type Props = { visible: boolean; items: { url: string }[]; initialIndex: number; onPressClose: () => void };

/** Pictures on the whole screen. A finger turns the pages or closes them, unless it moves an enlarged picture. */
export const PlaylistImageModal = ({ visible, items, initialIndex, onPressClose }: Props) => {
  const { width, height } = useAppSize();
  const { top } = useSafeAreaInsets();
  return (
    <ZoomModal visible={visible} onClose={onPressClose}>
      {(zoom) => (
        <>
          <PhotoCarousel
            loop={false}
            data={items}
            defaultIndex={initialIndex}
            scrollEnabled={!zoom.isZoomed}
            // The picture and its neighbours: each is in memory in its full size.
            renderWindowSize={2}
            style={{ width, height }}
            onConfigurePanGesture={(gesture) => void gesture.activeOffsetX([-10, 10]).maxPointers(1)}
            renderItem={({ item }) => <ImageView image={item.url} {...zoom} />}
          />
          <Touchable
            label={Translator.t('general.btn.close')}
            hitSlop={8}
            style={[styles.close, { top: top + 27 }]}
            onPress={onPressClose}
          >
            <CloseIcon style={styles.icon} />
          </Touchable>
        </>
      )}
    </ZoomModal>
  );
};

const styles = StyleSheet.create({
  close: { position: 'absolute', left: 16, padding: 8, borderRadius: 25, backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  icon: { width: 16, color: Color.GREY_50 },
});
