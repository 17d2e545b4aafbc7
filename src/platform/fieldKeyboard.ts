import type { TextInputProps } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';

/** For what shows beside a text field only while the user types. The field takes `fieldProps`. */
export const useFieldKeyboard = () => ({
  hasShownKeyboard: useKeyboardState(({ isVisible }) => isVisible),
  fieldProps: {} as Pick<TextInputProps, 'onFocus' | 'onBlur'>,
});

/** Props for a button beside a field: its press leaves the focus where it is, as on phones it does anyway. */
export const keepsFieldFocused: object = {};
