import { useContext, useEffect, type RefObject } from 'react';
import type { TextInputInstance } from 'react-native';
import { ParentModal } from '@/components/overlays/useModalTurn';
import { isAndroid } from '@/platform/device';

/** In ms. Android opens the keyboard only for the window in front, and a modal's gets there after its content. */
const WINDOW_OPENS = 300;

/** The field's own `autoFocus`, and a later call of its `focus` where that would open no keyboard. */
export function useAutoFocus(field: RefObject<TextInputInstance | null>, autoFocus = false): boolean {
  const isLate = useContext(ParentModal) !== undefined && isAndroid;
  const focusesLate = autoFocus && isLate;
  useEffect(() => {
    if (!focusesLate) return;
    const timer = setTimeout(() => field.current?.focus(), WINDOW_OPENS);
    return () => clearTimeout(timer);
  }, [field, focusesLate]);
  return autoFocus && !isLate;
}
