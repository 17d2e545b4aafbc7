/*
 * Holds the state and the handlers of a spot's picture pager and its full-screen view. The spot's
 * own pictures and those from reviews become one list of tiles, and imageIndex says which of them
 * is in front. Arrows and thumbnails do not set that index: they move the carousel through
 * refCarousel, and onChangeProgress derives the index from where the carousel reports to be.
 */
import { useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { logEvent } from '@/platform/analytics';
import { useSpotDetail } from '@/screens/spot/shared/SpotDetailContent/DetailProvider';
import { tilesOf } from '@/screens/spot/shared/tiles';
import { useAppSelector } from '@/store/hooks';
import type { SpotImage } from '@/store/spots/records';
import { selectSpot } from '@/store/spots/selectors';
import { openUrl } from '@/utils/openUrl';
import { sleep } from '@/utils/sleep';

/**
 * Gives a review's picture the shape of a spot's own, so that both fit in one list. The credit
 * fields stay empty, as a review's picture brings none.
 */
const reviewImage = ({ hero_image }: { hero_image: string }): SpotImage => ({
  heroImage: hero_image,
  isMain: false,
  displayOrder: 0,
  creditName: '',
  creditUrl: '',
});

export const useInjection = () => {
  const { name: screen } = useRoute();
  const navigation = useAppNavigation();
  const { spotId, imageInitialIndex, reviewImages } = useSpotDetail();
  const spot = useAppSelector((state) => selectSpot(state, spotId));
  const refCarousel = useRef<CarouselRef>(null);
  const [isOpenImage, setIsOpenImage] = useState(false);
  // A ref and not state: handlers read the new value at once, without waiting for a render, so a
  // second quick tap already finds the lock set.
  const isTurning = useRef(false);
  const images = tilesOf([...(spot?.images ?? []), ...reviewImages.map(reviewImage)]);
  // Keeps the requested index inside the list. With 5 images a request for 9 gives 4; with none,
  // the inner minimum is -1 and the outer maximum lifts it to 0.
  const initialIndex = Math.max(0, Math.min(imageInitialIndex, images.length - 1));
  const [imageIndex, setImageIndex] = useState(initialIndex);

  // A missing name or action spreads to nothing, so the event goes out without that key and not
  // with an undefined value.
  const log = (event: string, name?: string, action?: string) =>
    logEvent(event, { ...(name && { name }), ...(action && { action }), spot_id: spotId, screen });

  const turn = (event: string, step: 'prev' | 'next') => async () => {
    if (isTurning.current || images.length <= 1) return;
    isTurning.current = true;
    log(event);
    refCarousel.current?.[step]();
    // Taps are dropped while the picture moves: they would be meant for the one that is leaving.
    await sleep(700);
    isTurning.current = false;
  };

  return {
    spotId,
    images,
    initialIndex,
    imageIndex,
    refCarousel,
    isOpenImage,
    onPressLeft: turn('prev_image', 'prev'),
    onPressRight: turn('next_image', 'next'),
    onOpenImageModal() {
      // The lock of turn holds here too, so no picture opens during the 700 ms of a turn.
      if (isTurning.current) return;
      log('click_item', 'zoom_image', 'open');
      setIsOpenImage(true);
    },
    onCloseImageModal() {
      log('click_item', 'zoom_image', 'close');
      setIsOpenImage(false);
    },
    onPressCredit() {
      log('click_item', 'image_credit');
      openUrl(images[imageIndex]?.creditUrl);
    },
    onPressShowMore() {
      if (!spot) return;
      log('show_spot_images');
      navigation.navigate('spot/images', { spotId, spotName: spot.name });
    },
    onPressThumbnail(position: number) {
      log('click_item', 'sub_image');
      // A tap on the current thumbnail enlarges it; any other tap jumps there without animation
      // and so needs no turning lock.
      if (position === imageIndex) setIsOpenImage(true);
      else refCarousel.current?.scrollTo({ index: position, animated: false });
    },
    /** The pages of a loop go on beyond both ends of the list. */
    onChangeProgress(progress: number) {
      const { length } = images;
      // The second remainder brings negative pages back into range. With 5 images, progress -1
      // gives -1, then 4, the last picture; progress 5.2 rounds to 5 and gives 0, the first.
      setImageIndex(((Math.round(progress) % length) + length) % length);
    },
  };
};
