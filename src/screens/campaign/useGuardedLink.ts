import { logEvent, type EventParams } from '@/platform/analytics';
import { openUrl } from '@/utils/openUrl';
import { sleep } from '@/utils/sleep';
import { useOneAtATime } from '@/utils/useOneAtATime';

/** Gives a function that logs an event and opens an outside page, and then does nothing for `rest` ms. */
export function useGuardedLink(rest = 1000) {
  const [oneAtATime] = useOneAtATime();
  return (address: string, event: string, params?: EventParams) =>
    oneAtATime(async () => {
      logEvent(event, params);
      openUrl(address);
      await sleep(rest);
    });
}
