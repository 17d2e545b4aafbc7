import { onConnected } from '@/platform/network';
import { changeSignal } from '@/utils/changeSignal';

/** In ms. For those whose network never said that it was gone, as in a tunnel. */
const PAUSES = [10_000, 60_000];

const { tell, subscribe } = changeSignal();
onConnected(tell);

/**
 * For what couldn't be loaded: `load` runs whenever the network returns, and twice after a while, until the function that
 * this gives is called.
 */
export function tryAgain(load: () => void) {
  const unsubscribe = subscribe(load);
  const timers = PAUSES.map((pause) => setTimeout(load, pause));
  return () => {
    unsubscribe();
    timers.forEach((timer) => clearTimeout(timer));
  };
}
