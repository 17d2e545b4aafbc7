import { setTimeout as sleep } from 'node:timers/promises';
import type { Router } from './http';
import { expireTokens } from './identity/tokens';

/**
 * Trouble on demand, for tests: `POST /dev/faults` with one of these as JSON adds it, `DELETE /dev/faults` ends all.
 * Without a path it meets every service.
 */
interface Fault {
  /**
   * - `drop`: the connection breaks, as when the device is offline
   * - `delay`: the answer comes `ms` later
   * - `fail`: status 500
   * - `expire`: all tokens given out so far are refused from now on (once; no path)
   */
  kind: 'drop' | 'delay' | 'fail' | 'expire';
  /** Met by paths that contain this text. */
  path?: string;
  method?: string;
  /** How many requests it meets; without it, all until it is ended. */
  times?: number;
  ms?: number;
}

let faults: Fault[] = [];

export function registerFaults(router: Router) {
  router.on('POST', '/dev/faults', async (request) => {
    const fault: Fault = await request.json();
    if (fault.kind === 'expire') expireTokens();
    else faults.push(fault);
    return Response.json(faults);
  });
  router.on('DELETE', '/dev/faults', () => {
    faults = [];
    return Response.json(faults);
  });
}

/** Lets the request meet its fault, if there is one. "drop" tells the server to break the connection. */
export async function meetFault({ method, url }: Request): Promise<Response | 'drop' | undefined> {
  const { pathname } = new URL(url);
  if (pathname.startsWith('/dev/')) return;
  const fault = faults.find(
    (one) => pathname.includes(one.path ?? '') && (one.method ?? method) === method && one.times !== 0,
  );
  if (!fault) return;
  if (fault.times) fault.times -= 1;
  if (fault.kind === 'drop') return 'drop';
  if (fault.kind === 'fail') return Response.json({ code: 500, message: 'Told to fail' }, { status: 500 });
  await sleep(fault.ms ?? 1000);
}
