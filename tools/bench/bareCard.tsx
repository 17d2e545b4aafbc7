import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** One coloured card on an empty page: what the libraries cost without the app. */
const BareCard = ({ number, onSwipe }: { number: number; onSwipe: () => void }) => {
  const x = useSharedValue(0);
  const pan = Gesture.Pan()
    .onUpdate(({ translationX }) => x.set(translationX))
    .onEnd(({ translationX }) => {
      x.set(withTiming(Math.sign(translationX) * 420, { duration: 300 }, () => scheduleOnRN(onSwipe)));
    });
  const style = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }, { rotate: `${x.get() / 42}deg` }] }));
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.card, style]}>
        <Text role="heading">{number}</Text>
      </Animated.View>
    </GestureDetector>
  );
};

const Page = () => {
  const [number, setNumber] = useState(0);
  return (
    <GestureHandlerRootView style={styles.page}>
      <BareCard key={number} number={number} onSwipe={() => setNumber(number + 1)} />
    </GestureHandlerRootView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, padding: 8 },
  card: { height: 600, borderRadius: 16, backgroundColor: '#FF789B' },
});

registerRootComponent(Page);
