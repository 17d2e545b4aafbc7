import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

interface Options {
  /** On Android only: waits for the window's focus. */
  withFocus?: boolean;
  /** Leaves out what merely interrupts an iPhone's app: a question of the system, a call, the shade. */
  fromElsewhere?: boolean;
}

/** Calls back whenever the user returns to the app. */
export function useReturnToForeground(
  callback: () => void,
  { withFocus = false, fromElsewhere = false }: Options = {},
) {
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    let last = AppState.currentState;
    const listener = withFocus
      ? AppState.addEventListener('focus', () => onReturn())
      : AppState.addEventListener('change', (state) => {
          const wasAway = last === 'background' || (last === 'inactive' && !fromElsewhere);
          if (state === 'active' && wasAway) onReturn();
          last = state;
        });
    return () => listener.remove();
  }, [withFocus, fromElsewhere]);
}
