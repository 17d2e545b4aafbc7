import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { ownLayer } from '@/platform/ownLayer';
import { SpotCard } from '@/screens/discover/SpotCard/SpotCard';
import { cardPlace, SWIPPED_TRANS_Y, X_WIDTH } from '@/screens/discover/SwipeDeck/cardPlace';
import { useSwipeCard } from '@/screens/discover/SwipeDeck/SwipeCardProvider';
import type { DeckMotion } from '@/screens/discover/SwipeDeck/useDeckMotion';
import { useAppSize } from '@/theme/useAppSize';
import { VIEWPORT_HEIGHT } from '@/utils/constants';

type Props = {
  item: DiscoveryItem;
  /** The card's place in the deck's list. */
  index: number;
  isTop: boolean;
  motion: DeckMotion;
};

const LEAN = 10;

export const SwipeableCard = ({ item, index, isTop, motion }: Props) => {
  const { indexes, transX, transY, isDragged } = motion;
  const { width, height } = useAppSize();
  const { cardHeight, queue1TransY, queue2TransY } = useSwipeCard();
  const passedTransY = -(SWIPPED_TRANS_Y + Math.max(height - VIEWPORT_HEIGHT, 0));

  const placed = useAnimatedStyle(() => {
    const drag = { transX: transX.get(), transY: transY.get() };
    const place = cardPlace(index - indexes.get().topIndex, drag, { queue1TransY, queue2TransY, passedTransY });
    const lean = interpolate(place.transX, [-X_WIDTH, 0, X_WIDTH], [-LEAN, 0, LEAN], Extrapolation.CLAMP);
    return {
      transform: [
        { translateX: place.transX },
        { translateY: place.transY },
        { rotate: `${lean}deg` },
        { scale: place.scale },
      ],
    };
  });

  return (
    <Animated.View
      // Only the top card can be reached: the others are there for the eye.
      aria-hidden={!isTop}
      pointerEvents="box-none"
      style={[styles.container, { width: width - 16, height: cardHeight, zIndex: 100_000 - index }, placed]}
    >
      <SpotCard item={item} isTop={isTop} isDragged={isDragged} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ container: { ...ownLayer, position: 'absolute', left: 8 } });
