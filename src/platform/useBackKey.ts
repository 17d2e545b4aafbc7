import { useEffect, useEffectEvent } from 'react';
import { BackHandler, DeviceEventEmitter } from 'react-native';

export interface History {
  canGoBack: () => boolean;
  goBack: () => void;
  getCurrentRoute: () => { key: string } | undefined;
}

/** The navigator itself follows the phone's back key and gesture. */
export const useBackKey = (_history: History) => (): void => {};

/** For a modal that has no use for the key: Android tells only the modal, so `BackHandler` is told from here. */
export const passBackKeyOn = (): void => DeviceEventEmitter.emit('hardwareBackPress');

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
