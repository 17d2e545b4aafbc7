import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
  getRootState: () => unknown;
}

/** The navigator itself follows the phone's back key and gesture. */
export const useBackKey = (_history: History) => (): void => {};

/** While `active` the back key does this in place of leaving the screen. */
export function useBackPress(active: boolean, onPress: () => void) {
  const press = useEffectEvent(onPress);
  useEffect(() => {
    if (!active) return;
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      press();
      return true;
    });
    return () => listener.remove();
  }, [active]);
}
