import Animated, {
  isSharedValue,
  useComposedEventHandler,
  useEvent,
  useHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { isWorkletFunction, scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

/**
 * What gesture handler uses of the animation libraries in a browser. It asks for them as a whole, which would bring all
 * their ready-made animations into the start.
 */
export const Reanimated = {
  default: Animated,
  isSharedValue,
  useComposedEventHandler,
  useEvent,
  useHandler,
  useSharedValue,
};

export const Worklets = { isWorkletFunction, scheduleOnRN, scheduleOnUI };
