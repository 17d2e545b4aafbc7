import { useEffect } from 'react';
import { Keyboard } from 'react-native';

const UNTOUCHABLE = { pointerEvents: 'none' } as const;

/**
 * The style of a form's fields while they are sent: no further press would save what is changed then, so they take no
 * touches, and the keyboard closes. The way out stays open beside them.
 */
export function useSentFields(sending: boolean) {
  useEffect(() => {
    if (sending) Keyboard.dismiss();
  }, [sending]);
  return sending && UNTOUCHABLE;
}
