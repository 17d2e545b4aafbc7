import { type RefObject, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Carousel, type CarouselProps, type CarouselRef } from 'react-native-reanimated-carousel';
import { useSidewaysWheel } from '@/platform/useSidewaysWheel';

type Props<Item> = CarouselProps<Item> & { ref?: RefObject<CarouselRef | null> };

/** The library's carousel, which otherwise turns only under a finger or a dragging mouse. */
export const PhotoCarousel = <Item,>({ ref, ...props }: Props<Item>) => {
  const frame = useRef<ViewInstance>(null);
  const ownRef = useRef<CarouselRef>(null);
  // The carousel itself fills the parent's: it gives out another handle whenever its size has changed.
  const carousel = ref ?? ownRef;
  useSidewaysWheel(frame, (step) => {
    if (props.scrollEnabled ?? true) carousel.current?.[step]();
  });
  return (
    <View ref={frame}>
      <Carousel ref={carousel} {...props} />
    </View>
  );
};
