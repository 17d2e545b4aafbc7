import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back whenever the user returns to the app. */
export function useReturnToForeground(callback: () => void) {
  const onReturn = useEffectEvent(callback);
  useEffect(() => {
    let last = AppState.currentState;
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active' && (last === 'inactive' || last === 'background')) onReturn();
      last = state;
    });
    return () => listener.remove();
  }, []);
}
