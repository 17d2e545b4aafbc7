import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { ownLayer } from '@/platform/ownLayer';
import { SpotCard } from '@/screens/discover/SpotCard/SpotCard';
import { cardPlace } from '@/screens/discover/SwipeDeck/cardPlace';
import { useSwipeCard } from '@/screens/discover/SwipeDeck/SwipeCardProvider';
import type { DeckMotion } from '@/screens/discover/SwipeDeck/useDeckMotion';
import { useAppSize } from '@/theme/useAppSize';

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
  const { width } = useAppSize();
  const geometry = useSwipeCard();

  const placed = useAnimatedStyle(() => {
    const drag = { transX: transX.get(), transY: transY.get() };
    const place = cardPlace(index - indexes.get().topIndex, drag, geometry);
    const { xWidth } = geometry;
    const lean = interpolate(place.transX, [-xWidth, 0, xWidth], [-LEAN, 0, LEAN], Extrapolation.CLAMP);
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
      style={[styles.container, { width: width - 16, height: geometry.cardHeight, zIndex: 100_000 - index }, placed]}
    >
      <SpotCard item={item} isTop={isTop} isDragged={isDragged} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({ container: { ...ownLayer, position: 'absolute', left: 8 } });
