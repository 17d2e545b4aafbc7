/*
 * Shows a spot as a card whose pictures can be leafed through by pressing its sides, while the
 * middle and the footer open the spot. The hook below holds the picture index and builds the
 * handlers; the component lays out the layers and decides which of them can be pressed. Every
 * handler first asks whether the touch was a drag, then logs, then acts. The picture index goes
 * along to the spot screen.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Touchable } from '@/components/buttons/Touchable';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { Picture } from '@/components/pictures/Picture';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { ImageIndicator } from '@/screens/discover/SpotCard/ImageIndicator';
import { MorePhotos } from '@/screens/spot/shared/MorePhotos';
import { SpotCardFooter } from '@/screens/discover/SpotCard/SpotCardFooter';
import { PhotoCredit } from '@/screens/spot/shared/PhotoCredit';
import { tilesOf } from '@/screens/spot/shared/tiles';
import { getEvaluate } from '@/store/evaluates/thunks';
import { useAppDispatch } from '@/store/hooks';
import { createStyle, useTheme } from '@/theme/theme';
import { openUrl } from '@/utils/openUrl';

type Props = {
  item: DiscoveryItem;
  /** The other cards are only there to be seen. */
  isTop?: boolean;
  /** Whether the touch that ends now has moved the card: a browser takes that for a press too. */
  isDragged?: SharedValue<boolean>;
  style?: StyleProp<ViewStyle>;
};

export const SpotCard = ({ item, isTop = true, isDragged, style }: Props) => {
  const styles = useStyles();
  // The rest of what the hook returns, the handlers, is gathered in `on`.
  const { images, imageIndex, image, ...on } = useInjection(item, isDragged);
  // A credit needs an address to open, and the tile that leads to more photos shows none even if
  // its picture has one.
  const credit = image && !image.isShowMore && image.credit_url ? image.credit_name : undefined;
  // Later children lie over earlier ones, so the order matters: the touch areas cover the picture,
  // and the credit comes last. On the tile for more photos the middle area is left out, as it
  // would otherwise lie over that tile's button. The sides remain, so one can still leaf on.
  return (
    <View style={[styles.container, style]}>
      {image && (
        <Picture
          decorative
          source={image.hero_image}
          contentFit="cover"
          blurRadius={image.isShowMore ? 5 : 0}
          style={styles.photo}
        />
      )}
      <ImageIndicator length={images.length} index={imageIndex} style={styles.indicator} />
      {image?.isShowMore && <MorePhotos tabIndex={isTop ? 0 : -1} onPress={on.onPressShowMore} />}
      <SpotCardFooter item={item} disabled={!isTop} onPress={on.onPressDetail} />
      {isTop && !image?.isShowMore && (
        <Touchable label={item.name} style={[styles.area, styles.center]} onPress={on.onPressCenter} />
      )}
      {isTop && images.length > 1 && (
        <>
          <Touchable
            label={Translator.t('a11y.previousPhoto')}
            style={[styles.area, styles.left]}
            onPress={on.onPressLeft}
          />
          <Touchable
            label={Translator.t('a11y.nextPhoto')}
            style={[styles.area, styles.right]}
            onPress={on.onPressRight}
          />
        </>
      )}
      {credit && <PhotoCredit name={credit} disabled={!isTop} style={styles.credit} onPress={on.onPressCredit} />}
    </View>
  );
};

const useInjection = (item: DiscoveryItem, isDragged?: SharedValue<boolean>) => {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { name: screen } = useRoute();
  const [imageIndex, setImageIndex] = useState(0);
  // Indicator, index and wrap-around all count these tiles and not `item.images`, so they agree
  // even where the two lists differ in length.
  const images = tilesOf(item.images);
  // Undefined if there are no tiles, hence the checks before its use; the card then shows its
  // plain background.
  const image = images[imageIndex];
  const spot_id = item.id;

  useEffect(() => {
    // Fetched ahead, so that the buttons below the deck show the evaluation as soon as the card is on top.
    dispatch(getEvaluate(spot_id));
  }, [dispatch, spot_id]);

  // The drag flag is read when the press arrives, not at render, since a shared value changes
  // without rendering. Without `isDragged` every press counts.
  const press = (action: () => void) => () => {
    if (!isDragged?.get()) action();
  };

  const turn = (event: string, by: number) =>
    press(() => {
      logEvent(event, { spot_id, screen });
      // Adding the length keeps the sum from going below zero: with six tiles, back from 0 gives
      // (0 - 1 + 6) % 6 = 5, and on from 5 gives 12 - 6 - 6 = 0. The side areas exist only with
      // more than one tile, so the length is never 0 here.
      setImageIndex((imageIndex + by + images.length) % images.length);
    });

  // Middle and footer lead to the same place and differ only in the event that is logged.
  const openSpot = (event: string) =>
    press(() => {
      logEvent(event, { spot_id });
      navigation.navigate('spot/main', { spotId: spot_id, isFade: true, imageIndex });
    });

  return {
    images,
    imageIndex,
    image,
    onPressLeft: turn('prev_image', -1),
    onPressRight: turn('next_image', 1),
    onPressCenter: openSpot('click_swipe_center'),
    onPressDetail: openSpot('click_swipe_bottom'),
    onPressCredit: press(() => {
      logEvent('click_item', { name: 'credit', screen });
      openUrl(image?.credit_url);
    }),
    onPressShowMore: press(() => {
      logEvent('show_spot_images', { spot_id, screen });
      navigation.navigate('spot/images', { spotId: spot_id, spotName: item.name });
    }),
  };
};

const useStyles = () => {
  const { color, radius } = useTheme();
  // The side and middle areas share the width as 30, 40 and 30 percent. They begin 50 from the top
  // and end 110 from the bottom, which leaves room for indicator and credit above and the footer
  // below.
  return createStyle({
    container: { flex: 1, backgroundColor: color.GREY_200, borderRadius: radius.medium, overflow: 'hidden' },
    photo: { position: 'absolute', width: '100%', height: '100%' },
    indicator: { position: 'absolute', top: 8, left: 12, right: 12 },
    credit: { position: 'absolute', top: 18, right: 12 },
    area: { position: 'absolute', top: 50, bottom: 110 },
    left: { left: 0, width: '30%' },
    center: { left: '30%', width: '40%' },
    right: { right: 0, width: '30%' },
  });
};
