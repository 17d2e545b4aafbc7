import { useImperativeHandle, type PropsWithChildren, type Ref } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useBottomInset } from '@/components/page/useBottomInset';
import { isAndroid } from '@/platform/device';

/** What shows of the closed sheet. A page leaves this much room at its end. */
export const STRIP_HEIGHT = isAndroid ? 73 : 85;

/** A finger that hasn't moved for this long is at rest. */
const REST_MS = 200;

export interface SwipeablePanelHandle {
  open(): void;
}

/** A sheet over the bottom of its parent, as high as its content. Only a drag downwards closes it. */
export const SwipeablePanel = ({ ref, children }: PropsWithChildren<{ ref?: Ref<SwipeablePanelHandle> }>) => {
  const { drag, shift, onLayout, open } = useInjection();
  useImperativeHandle(ref, () => ({ open }));
  return (
    <View pointerEvents="box-none" style={styles.frame}>
      <GestureDetector gesture={drag}>
        <Animated.View style={shift} onLayout={onLayout}>
          {children}
        </Animated.View>
      </GestureDetector>
    </View>
  );
};

const useInjection = () => {
  // Out of sight until it has been measured.
  const translateY = useSharedValue(1000);
  const offset = useSharedValue(0);
  const layoutHeight = useSharedValue(0);
  const lastMove = useSharedValue({ by: 0, at: 0 });

  // An iPhone's strip has room for the home bar already.
  const inset = useBottomInset();
  const strip = STRIP_HEIGHT + (isAndroid ? inset : 0);

  const drag = usePanGesture({
    onBegin: () => offset.set(translateY.get()),
    onUpdate: ({ translationY, changeY }) => {
      if (changeY) lastMove.set({ by: changeY, at: now() });
      translateY.set(Math.max(offset.get() + translationY, 0));
    },
    onDeactivate: () => {
      // Not by `velocityY`: in the browser that is the last move's even after a rest, and 0 where moves come sparsely.
      const { by, at } = lastMove.get();
      const isGoingDown = by > 0 && now() - at < REST_MS;
      translateY.set(withTiming(isGoingDown ? layoutHeight.get() - strip : 0));
    },
  });

  return {
    drag,
    shift: useAnimatedStyle(() => ({ transform: [{ translateY: translateY.get() }] })),
    open: () => translateY.set(withTiming(0)),
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      // In a browser a screen under another one has no size: the sheet would come back wide open for a moment.
      if (layout.height === 0) return;
      layoutHeight.set(layout.height);
      translateY.set(layout.height - strip);
    },
  };
};

function now() {
  'worklet';
  return Date.now();
}

const styles = StyleSheet.create({
  // Cut off, or a browser would make the page longer by the part that hangs below.
  frame: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end', overflow: 'hidden' },
});
