// The keyboard library, as far as the app uses it. A browser doesn't load it.
import type { PropsWithChildren } from 'react';
import {
  KeyboardController,
  KeyboardProvider as Provider,
  useKeyboardHandler,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { useSharedValue } from 'react-native-reanimated';
import { sleep } from '@/utils/sleep';

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
} from 'react-native-keyboard-controller';

/** Before its version 1.23 an iPhone shows how the keyboard that it preloads at the start goes again. */
export const KeyboardProvider = ({ children }: PropsWithChildren) => <Provider preload={false}>{children}</Provider>;

/** In ms: by then it is gone. An end that the library has missed would never come. */
const CLOSING = 1000;

/** Ends once it is gone, and what lies above it back in its place. */
export const closeKeyboard = () => Promise.race([KeyboardController.dismiss(), sleep(CLOSING)]);

export const useIsKeyboardShown = () => useKeyboardState(({ isVisible }) => isVisible);

/** From 0 to 1 as the keyboard opens, in step with `KeyboardAvoidingView`. On iOS the library's own value jumps. */
export function useKeyboardProgress() {
  const progress = useSharedValue(KeyboardController.isVisible() ? 1 : 0);
  const follow = (event: { progress: number }) => {
    'worklet';
    progress.set(event.progress);
  };
  useKeyboardHandler({ onMove: follow, onInteractive: follow, onEnd: follow }, []);
  return progress;
}
