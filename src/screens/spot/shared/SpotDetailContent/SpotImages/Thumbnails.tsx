/*
 * Draws the strip of small pictures along the bottom of the large one, marking the current one.
 * The component keeps no state: the images, the current index and both callbacks come in as props,
 * and a tap goes back out as a position. A tile flagged isShowMore looks and acts differently: it
 * is blurred, darkened, topped with an icon, and calls onPressShowMore instead of onPress.
 */
import { View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Gradient } from '@/components/Gradient';
import { MultiplePicturesIcon } from '@/components/icons';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import type { Tile } from '@/screens/spot/shared/tiles';
import type { SpotImage } from '@/store/spots/records';
import { createStyle, useTheme } from '@/theme/theme';
import { useAppSize } from '@/theme/useAppSize';
import { resizeImagePath } from '@/utils/resizeImagePath';

type Props = {
  /**
   * The show-more tile that tilesOf appends is a copy of the picture before it, so two tiles can
   * share one address. That is why position, not the address, serves as the key.
   */
  images: Tile<SpotImage>[];
  imageIndex: number;
  /**
   * Gets the tile's index in images, the same count that imageIndex uses.
   */
  onPress: (position: number) => void;
  onPressShowMore: () => void;
};

/** All pictures at once, over the lower edge of the large one. */
export const Thumbnails = ({ images, imageIndex, onPress, onPressShowMore }: Props) => {
  const styles = useStyles();
  return (
    <Gradient colors={['rgba(255,255,255,0)', 'rgba(255,255,255,0.5)']} style={styles.strip}>
      {images.map(({ heroImage, isShowMore }, position) => (
        <Touchable
          dim={1}
          key={position}
          label={isShowMore ? Translator.t('spot.swipe.morePhoto') : `${position + 1} / ${images.length}`}
          selected={position === imageIndex}
          style={[styles.thumbnail, position === imageIndex && styles.current]}
          onPress={() => (isShowMore ? onPressShowMore() : onPress(position))}
        >
          <Picture
            decorative
            source={resizeImagePath(heroImage, 200)}
            contentFit="cover"
            blurRadius={isShowMore ? 5 : 0}
            style={styles.photo}
          />
          {isShowMore && (
            <View style={styles.more}>
              <MultiplePicturesIcon style={styles.moreIcon} />
            </View>
          )}
        </Touchable>
      ))}
    </Gradient>
  );
};

const useStyles = () => {
  const { color } = useTheme();
  const { width } = useAppSize();
  // Sized so that seven tiles, the most tilesOf gives, fit in one row. The tiles and the six gaps
  // of 6 take 27 less than the width: at 390 a tile is about 46.7, and the whole row 363.
  const thumbnailWidth = width / 7 - 9;
  return createStyle({
    strip: {
      position: 'absolute',
      bottom: 0,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      width: '100%',
      height: 72,
    },
    thumbnail: {
      width: thumbnailWidth,
      height: thumbnailWidth,
      borderRadius: 4,
      overflow: 'hidden',
      boxShadow: '0 1px 4px rgba(0,0,0,0.2)',
    },
    current: { height: thumbnailWidth + 8, borderWidth: 2, borderColor: color.GREY_50 },
    photo: { width: '100%', height: '100%' },
    more: {
      position: 'absolute',
      width: '100%',
      height: '100%',
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(0,0,0,0.5)',
    },
    moreIcon: { width: 20, height: 20, color: color.GREY_50 },
  });
};
