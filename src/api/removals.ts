import { isAxiosError, type AxiosError, type AxiosResponse } from 'axios';
import { mayHaveArrived } from '@/api/failure';
import type { BuiltRequest } from '@/api/request';
import { sleep } from '@/utils/sleep';

/** In ms: some requests never end. A removal without an answer by then counts as lost until one comes. */
const LONGEST_WAIT = 3000;

/** What the user has removed without having learnt that it worked: the request while it is waited for, lost ones as null. */
let unanswered = new Map<string, Promise<AxiosResponse> | null>();

let lostCount = 0;

/** How often a removal has got no answer. It may have been done all the same, and the entry be gone from its lists. */
export const lostRemovals = () => lostCount;

const keyOf = ({ url, options: { method, data } }: BuiltRequest) => [method, url, data].join(' ');

export const isUnanswered = (removal: BuiltRequest) => unanswered.has(keyOf(removal));

/** For a logout. Removals still under way are forgotten with the rest. */
export const forgetRemovals = () => void (unanswered = new Map());

/** Waits for the removals that are under way, and says whether there were any. */
export async function removalsEnd(): Promise<boolean> {
  const underWay = [...unanswered.values()].filter((sending) => sending !== null);
  if (underWay.length === 0) return false;
  await Promise.race([Promise.allSettled(underWay), sleep(LONGEST_WAIT)]);
  return true;
}

/**
 * Sends a removal; who presses twice gets the same answer twice. "Gone" means done where an earlier send was lost, be it
 * the client's or the user's.
 */
export function sendRemoval<Reply>(
  removal: BuiltRequest,
  send: () => Promise<AxiosResponse<Reply>>,
): Promise<AxiosResponse<Reply>> {
  const memory = unanswered;
  const key = keyOf(removal);
  const underWay = memory.get(key);
  if (underWay) return underWay;

  const wasLost = memory.has(key);
  const lose = () => {
    memory.set(key, null);
    lostCount += 1;
  };
  const run = async () => {
    const timer = setTimeout(lose, LONGEST_WAIT);
    try {
      const reply = await send();
      memory.delete(key);
      return reply;
    } catch (error) {
      const { response, config }: Partial<AxiosError> = isAxiosError(error) ? error : {};
      const isGone = response && removal.options.goneStatuses?.includes(response.status);
      // A refusal for another reason says nothing of the earlier send.
      if (mayHaveArrived(error) || (wasLost && !isGone)) lose();
      else memory.delete(key);
      if (isGone && (wasLost || config?.mayHaveArrived)) return { ...response, data: {} as Reply };
      throw error;
    } finally {
      clearTimeout(timer);
    }
  };
  const sending = run();
  memory.set(key, sending);
  return sending;
}
