import type { Ref } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';
import { useIsKeyboardShown } from '@/platform/keyboard';

/** For what shows beside a text field only while the user types. The field takes `fieldProps`. */
export const useFieldKeyboard = () => ({
  hasShownKeyboard: useIsKeyboardShown(),
  fieldProps: {} as Pick<TextInputProps, 'onFocus' | 'onBlur'>,
});

/** Props for a button beside a field: its press leaves the focus where it is, as on phones it does anyway. */
export const keepsFieldFocused: object = {};

/** Props for a field of several lines: it is as high as its text, as on phones it is anyway. */
export const growsWithText = (_text: string): { ref?: Ref<TextInputInstance> } => ({});

/** Props for a chat's field: at a desk Enter sends. On phones it starts a new line. */
export const sendsOnEnter = (_send?: () => void): object => ({});
