import { startOfToday } from 'date-fns/startOfToday';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** In ms. A timer for midnight alone would come late by as long as the device has slept. */
const LOOK_EVERY = 60_000;

function watchClock(look: () => void) {
  const timer = setInterval(look, LOOK_EVERY);
  const subscription = AppState.addEventListener('change', look);
  return () => {
    clearInterval(timer);
    subscription.remove();
  };
}

/**
 * The midnight, in ms, at which this day began here. It is another one in each time zone too. The compiler keeps a text
 * that was made of `new Date()`; made of this, it is written anew.
 */
export const useToday = (): number => useSyncExternalStore(watchClock, () => startOfToday().getTime());
