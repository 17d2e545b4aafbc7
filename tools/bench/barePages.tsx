import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { GestureDetector, GestureHandlerRootView, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const Card = ({ number, onSwipe }: { number: number; onSwipe: () => void }) => {
  const x = useSharedValue(0);
  const pan = usePanGesture({
    onUpdate: ({ translationX }) => x.set(translationX),
    onDeactivate: ({ translationX }) => {
      x.set(withTiming(Math.sign(translationX) * 420, { duration: 300 }, () => scheduleOnRN(onSwipe)));
    },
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

const BareDeck = () => {
  const [number, setNumber] = useState(0);
  return <Card key={number} number={number} onSwipe={() => setNumber(number + 1)} />;
};

const ROWS = Array.from({ length: 5000 }, (_, index) => index);

const BareList = () => <FlashList data={ROWS} renderItem={({ item }) => <Text style={styles.row}>{item}</Text>} />;

const BareField = () => {
  const [text, setText] = useState('');
  return <TextInput multiline value={text} onChangeText={setText} style={styles.row} />;
};

const pages = { card: BareDeck, list: BareList, field: BareField };
const Chosen = pages[location.hash.slice(1) as keyof typeof pages];

/** One thing on an empty page: what the libraries cost without the app. */
const BarePage = () => (
  <GestureHandlerRootView style={styles.page}>
    <Chosen />
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({
  page: { flex: 1, padding: 8 },
  card: { height: 600, borderRadius: 16, backgroundColor: '#FF789B' },
  row: { height: 120, borderBottomWidth: 1 },
});

registerRootComponent(BarePage);
