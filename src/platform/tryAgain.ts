import { onConnected } from '@/platform/network';

/** In ms. For those whose network never said that it was gone, as in a tunnel. */
const PAUSES = [10_000, 60_000];

const waiting = new Set<() => void>();
onConnected(() => waiting.forEach((load) => load()));

/**
 * For what couldn't be loaded: `load` runs whenever the network returns, and twice after a while, until the function that
 * this gives is called.
 */
export function tryAgain(load: () => void) {
  waiting.add(load);
  const timers = PAUSES.map((pause) => setTimeout(load, pause));
  return () => {
    waiting.delete(load);
    timers.forEach((timer) => clearTimeout(timer));
  };
}
