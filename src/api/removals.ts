import { isAxiosError, type AxiosResponse } from 'axios';
import { mayHaveArrived } from '@/api/failure';
import type { BuiltRequest } from '@/api/request';

/** What the user has removed without ever learning that it worked. */
let unanswered = new Set<string>();

const keyOf = ({ url, options: { method, data } }: BuiltRequest) => [method, url, data].join(' ');

export const isUnanswered = (removal: BuiltRequest) => unanswered.has(keyOf(removal));

/** For a logout. Removals still under way are forgotten with the rest. */
export const forgetRemovals = () => void (unanswered = new Set());

const underWay = new Set<Promise<unknown>>();

/** In ms: some requests never end. */
const LONGEST_WAIT = 3000;

/** Waits for the removals that are under way, and says whether there were any and all have ended. */
export async function removalsEnd(): Promise<boolean> {
  if (underWay.size === 0) return false;
  return new Promise((resolve) => {
    const timer = setTimeout(() => resolve(false), LONGEST_WAIT);
    void Promise.allSettled(underWay).then(() => {
      clearTimeout(timer);
      resolve(true);
    });
  });
}

/** Sends a removal. "Gone" means done where it has been sent before, be it by the client or by the user. */
export async function sendRemoval<Reply>(
  removal: BuiltRequest,
  send: () => Promise<AxiosResponse<Reply>>,
): Promise<AxiosResponse<Reply>> {
  const memory = unanswered;
  const key = keyOf(removal);
  const sending = send();
  underWay.add(sending);
  try {
    const reply = await sending;
    memory.delete(key);
    return reply;
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    const { response, config } = error;
    if (mayHaveArrived(error)) memory.add(key);
    const isGone = response && removal.options.goneStatuses?.includes(response.status);
    if (isGone && (memory.delete(key) || config?.mayHaveArrived)) return { ...response, data: {} as Reply };
    throw error;
  } finally {
    underWay.delete(sending);
  }
}
