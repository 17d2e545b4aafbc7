import { AppState } from 'react-native';
import { onConnected } from '@/platform/network';

/** In ms. A phone that sleeps loses its connections unheard, and Firestore takes up to 45 s of silence for none. */
const SLEEP = 10_000;

/** Tells that the network is back, or the user after the phone may have slept: Firestore hears of neither there. */
export function onReturn(connectAnew: () => void) {
  onConnected(connectAnew);
  let leftAt = Infinity;
  AppState.addEventListener('change', (state) => {
    if (state === 'background') leftAt = Date.now();
    if (state !== 'active') return;
    if (Date.now() - leftAt > SLEEP) connectAnew();
    leftAt = Infinity;
  });
}
