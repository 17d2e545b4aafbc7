import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

/** For a carousel on a page: the page scrolls under a finger that moves up or down, in the browser too. */
export function sidewaysOnly(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-5, 5]);
  gesture.config.touchAction = 'pan-y';
}
