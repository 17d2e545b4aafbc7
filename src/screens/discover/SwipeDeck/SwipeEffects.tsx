import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import { Picture } from '@/components/pictures/Picture';
import { ownLayer } from '@/platform/ownLayer';
import { useSwipeCard } from '@/screens/discover/SwipeDeck/SwipeCardProvider';

type Props = {
  /** How far the top card has moved sideways. */
  transX: SharedValue<number>;
};

/** The heart and the cross that appear at the edge to which a card flies. */
export const SwipeEffects = ({ transX }: Props) => {
  const like = useEffectStyle(transX, 1);
  const nope = useEffectStyle(transX, -1);
  return (
    <View pointerEvents="none" style={styles.clip}>
      <Animated.View style={[styles.effect, styles.like, like]}>
        <Picture decorative source={require('@/assets/images/swipe-effect-like.svg')} style={styles.picture} />
      </Animated.View>
      <Animated.View style={[styles.effect, styles.nope, nope]}>
        <Picture decorative source={require('@/assets/images/swipe-effect-nope.svg')} style={styles.picture} />
      </Animated.View>
    </View>
  );
};

/** It peaks half way and is gone when the card is; `side` is 1 for the right edge, -1 for the left one. */
const useEffectStyle = (transX: SharedValue<number>, side: 1 | -1) => {
  const { xWidth } = useSwipeCard();
  return useAnimatedStyle(() => {
    const way = side * transX.get();
    const peak = (rest: number, top: number) =>
      interpolate(way, [0, xWidth / 2, xWidth], [rest, top, rest], Extrapolation.CLAMP);
    return { opacity: peak(0, 1), transform: [{ translateX: side * peak(40, -30) }, { scale: peak(0.7, 1) }] };
  });
};

const styles = StyleSheet.create({
  // At rest both wait beyond the edge, to which a browser would scroll the whole app.
  clip: { position: 'absolute', top: 190, left: 0, right: 0, height: 110, overflow: 'hidden' },
  effect: { ...ownLayer, position: 'absolute', width: 110, height: 110 },
  like: { right: 0 },
  nope: { left: 0 },
  picture: { width: '100%', height: '100%' },
});
