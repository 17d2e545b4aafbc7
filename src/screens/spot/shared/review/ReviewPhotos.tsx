/*
 * Shows a review's photos as a row of thumbnails that scrolls sideways and opens the tapped one in
 * a viewer. A single state, the address of the opened photo, drives the viewer: a tap sets it,
 * closing clears it. The thumbnails load a smaller rendition, while the viewer is given the
 * address as it came.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { SpotImageModal } from '@/components/pictures/SpotImageModal';
import { createStyle, useTheme } from '@/theme/theme';
import { resizeImagePath } from '@/utils/resizeImagePath';

/**
 * Photos beyond the sixth are not shown in the row, nor can they be opened from it.
 */
const MOST_PHOTOS = 6;

type Props = {
  spotId: number;
  /** Their addresses. */
  images: string[];
  /** The side of a thumbnail. */
  side: number;
  /** The rendition that the thumbnails are made of. */
  resizeTo?: number;
  /**
   * Called on each tap just before the viewer opens, which lets the owner log it.
   */
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The photos of a review in one row. Each opens on the whole screen. */
export const ReviewPhotos = ({ spotId, images, side, resizeTo = 100, onOpen, style }: Props) => {
  // Undefined means closed, so no separate flag can fall out of step with the address.
  const [opened, setOpened] = useState<string>();
  if (images.length === 0) return null;

  const open = (image: string) => {
    onOpen?.();
    setOpened(image);
  };

  return (
    <>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={style} contentContainerStyle={styles.row}>
        {images.slice(0, MOST_PHOTOS).map((image, index) => (
          <ReviewImageCard key={index} imageUrl={image} side={side} resizeTo={resizeTo} onPress={open} />
        ))}
      </ScrollView>
      <SpotImageModal visible={!!opened} spotId={spotId} url={opened} onClick={() => setOpened(undefined)} />
    </>
  );
};

type CardProps = Required<Pick<Props, 'side' | 'resizeTo'>> & { imageUrl: string; onPress: (imageUrl: string) => void };

/**
 * Passes back the address it was given and not the resized one, so the viewer does not enlarge a
 * thumbnail.
 */
const ReviewImageCard = ({ imageUrl, side, resizeTo, onPress }: CardProps) => {
  const { radius } = useTheme();
  return (
    <Touchable label={Translator.t('a11y.enlargePhoto')} onPress={() => onPress(imageUrl)}>
      <Picture
        decorative
        source={resizeImagePath(imageUrl, resizeTo)}
        style={{ width: side, height: side, borderRadius: radius.xsmall }}
      />
    </Touchable>
  );
};

/**
 * Depends on nothing from the theme, so it is made once for the module and not in a hook.
 */
const styles = createStyle({ row: { gap: 4 } });
