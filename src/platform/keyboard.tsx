// The keyboard library, as far as the app uses it. A browser doesn't load it.
import { useKeyboardState } from 'react-native-keyboard-controller';

export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  KeyboardProvider,
} from 'react-native-keyboard-controller';

export const useIsKeyboardShown = () => useKeyboardState(({ isVisible }) => isVisible);
