import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the user returns to the app. `withFocus`, on Android only, waits for its window's focus. */
export function useReturnToForeground(callback: () => void, { withFocus = false } = {}) {
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    let last = AppState.currentState;
    const listener = withFocus
      ? AppState.addEventListener('focus', () => onReturn())
      : AppState.addEventListener('change', (state) => {
          if (state === 'active' && (last === 'inactive' || last === 'background')) onReturn();
          last = state;
        });
    return () => listener.remove();
  }, [withFocus]);
}
