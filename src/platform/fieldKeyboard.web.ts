import { useState, type KeyboardEvent } from 'react';
import type { TextInputInstance, TextInputProps } from 'react-native';

/** A browser tells nothing of its keyboard: the field's focus stands for it. */
export const useFieldKeyboard = () => {
  const [hasShownKeyboard, setFocused] = useState(false);
  const fieldProps: Pick<TextInputProps, 'onFocus' | 'onBlur'> = {
    onFocus: () => setFocused(true),
    onBlur: () => setFocused(false),
  };
  return { hasShownKeyboard, fieldProps };
};

/** The focus would move on "mousedown", and a button that shows only with it would be gone before its click. */
export const keepsFieldFocused: object = { onMouseDown: (event: MouseEvent) => event.preventDefault() };

/** Safari has `field-sizing` from version 26.2 on. Another text gets another `ref`, and so is measured anew. */
export const growsWithText = (_text: string) => ({
  ref: (field: TextInputInstance | null) => {
    const element = field as HTMLElement | null;
    if (!element) return;
    element.style.setProperty('field-sizing', 'content');
    if (element.style.getPropertyValue('field-sizing')) return;
    element.style.height = '0';
    element.style.height = `${element.scrollHeight}px`;
  },
});

/** Safari tells only by this key code that Enter has confirmed an input method's suggestion. */
const INPUT_METHOD = 229;

export const sendsOnEnter = (send?: () => void): object => ({
  onKeyPress(event: KeyboardEvent) {
    const { key, keyCode, shiftKey, isComposing } = event.nativeEvent;
    if (key !== 'Enter' || shiftKey || isComposing || keyCode === INPUT_METHOD) return;
    // A keyboard on the screen has no other way to a new line.
    if (matchMedia('(pointer: coarse)').matches) return;
    event.preventDefault();
    send?.();
  },
});
