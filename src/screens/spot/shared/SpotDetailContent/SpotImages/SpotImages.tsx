import type { ReactElement } from 'react';
import { View } from 'react-native';
import { Slide } from '@/screens/spot/shared/SpotDetailContent/SpotImages/Slide';
import { Thumbnails } from '@/screens/spot/shared/SpotDetailContent/SpotImages/Thumbnails';
import { useInjection } from '@/screens/spot/shared/SpotDetailContent/SpotImages/useInjection';
import { PhotoCarousel } from '@/components/pictures/PhotoCarousel';
import { sidewaysOnly } from '@/components/pictures/sidewaysOnly';
import { SpotImageModal } from '@/components/pictures/SpotImageModal';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';

type Props = {
  /** Shown when there is no picture at all. */
  NoPhotos: ReactElement;
};

/** The spot's own pictures, then those of its visitors. */
export const SpotImages = ({ NoPhotos }: Props) => {
  const styles = useStyles();
  const { spotId, images, initialIndex, imageIndex, refCarousel, isOpenImage, onCloseImageModal, ...on } =
    useInjection();
  if (images.length === 0) return NoPhotos;
  const isStrip = images.length > 1;
  const image = images[imageIndex];
  return (
    <View>
      <View>
        <PhotoCarousel
          ref={refCarousel}
          loop
          data={images}
          defaultIndex={initialIndex}
          scrollEnabled={isStrip}
          // At first the photo and its neighbours. Once one is turned the others load as well: the next may follow at once.
          renderWindowSize={imageIndex === initialIndex ? 2 : images.length}
          style={styles.carousel}
          onProgressChange={on.onChangeProgress}
          onConfigurePanGesture={sidewaysOnly}
          renderItem={({ item, index }) => <Slide {...on} image={item} isCurrent={index === imageIndex} />}
        />
        {isStrip && (
          <Thumbnails
            images={images}
            imageIndex={imageIndex}
            onPress={on.onPressThumbnail}
            onPressShowMore={on.onPressShowMore}
          />
        )}
      </View>
      {isStrip && (
        <View style={styles.dots}>
          {images.map((_, position) => (
            <View key={position} style={[styles.dot, position === imageIndex && styles.currentDot]} />
          ))}
        </View>
      )}
      <SpotImageModal
        visible={isOpenImage}
        spotId={spotId}
        url={image?.heroImage}
        snsAccountName={image?.creditName}
        snsOwnerUrl={image?.creditUrl}
        onClick={onCloseImageModal}
      />
    </View>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  return createStyle({
    carousel: { width, height: width / 0.928 },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginTop: 8 },
    dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: color.GREY_300 },
    currentDot: { backgroundColor: color.GREY_700 },
  });
};
