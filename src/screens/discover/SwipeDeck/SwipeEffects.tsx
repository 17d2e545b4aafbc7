import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Picture } from '@/components/pictures/Picture';
import { ownLayer } from '@/platform/ownLayer';
import { X_WIDTH } from '@/screens/discover/SwipeDeck/cardPlace';

type Props = {
  /** The top card's way to the side. */
  transX: SharedValue<number>;
};

/** The heart and the cross that appear at the edge to which a card flies. */
export const SwipeEffects = ({ transX }: Props) => {
  const like = useEffectStyle(transX, 1);
  const nope = useEffectStyle(transX, -1);
  return (
    <>
      <Animated.View pointerEvents="none" style={[styles.effect, styles.like, like]}>
        <Picture decorative source={require('@/assets/images/swipe-effect-like.svg')} style={styles.picture} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[styles.effect, styles.nope, nope]}>
        <Picture decorative source={require('@/assets/images/swipe-effect-nope.svg')} style={styles.picture} />
      </Animated.View>
    </>
  );
};

/** It peaks half way and is gone when the card is; `side` is 1 for the right edge, -1 for the left one. */
const useEffectStyle = (transX: SharedValue<number>, side: 1 | -1) =>
  useAnimatedStyle(() => {
    const way = side * transX.get();
    const peak = (rest: number, top: number) =>
      interpolate(way, [0, X_WIDTH / 2, X_WIDTH], [rest, top, rest], Extrapolation.CLAMP);
    return { opacity: peak(0, 1), transform: [{ translateX: side * peak(40, -30) }, { scale: peak(0.7, 1) }] };
  });

const styles = StyleSheet.create({
  effect: { ...ownLayer, position: 'absolute', top: 190, width: 110, height: 110 },
  like: { right: 0 },
  nope: { left: 0 },
  picture: { width: '100%', height: '100%' },
});
