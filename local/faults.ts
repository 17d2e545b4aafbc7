import type { Socket } from 'node:net';
import { badRequest, readJson, type Router } from './http';
import { expireTokens } from './identity/tokens';

const KINDS = ['drop', 'lose', 'delay', 'fail', 'refuse', 'expire'] as const;

/**
 * Trouble on demand, for tests: `POST /dev/faults` with one of these as JSON adds it, `DELETE /dev/faults` ends all.
 * Without a path it meets every service.
 */
export interface Fault {
  /**
   * - `drop`: the connection breaks, as when the device is offline; so do the streams that are open
   * - `lose`: the request is handled, and the connection breaks before its answer
   * - `delay`: the request is handled `ms` later
   * - `fail`: status 500
   * - `refuse`: the identity service's refusal, by the `name` and `message` of its error
   * - `expire`: all tokens given out so far are refused from now on (once; no path)
   */
  kind: (typeof KINDS)[number];
  /** Met by paths that contain this text. */
  path?: string;
  method?: string;
  /** An operation of the identity service, where all share one path: "ChangePassword". */
  operation?: string;
  /** How many requests it meets; without it, all until it is ended. */
  times?: number;
  ms?: number;
  name?: string;
  message?: string;
}

let faults: Fault[] = [];

/** Answers on their way, which for a live listener is as long as it listens. */
const streams = new Map<Socket, Request>();

export function registerFaults(router: Router) {
  router.on('POST', '/dev/faults', async (request) => {
    const fault = await readJson<Fault>(request);
    if (!KINDS.includes(fault.kind) || typeof (fault.path ?? '') !== 'string') {
      return badRequest(`A fault has a kind (${KINDS.join(', ')}) and may have a path`);
    }
    if (fault.kind === 'expire') expireTokens();
    else faults.push(fault);
    if (fault.kind === 'drop') for (const [socket, open] of streams) if (meets(fault, open)) socket.destroy();
    return Response.json(faults);
  });
  router.on('DELETE', '/dev/faults', () => {
    faults = [];
    return Response.json(faults);
  });
}

function meets({ path = '', method, operation, times }: Fault, request: Request) {
  const { pathname } = new URL(request.url);
  const isSpared = request.method === 'OPTIONS' || pathname.startsWith('/dev/');
  if (operation && !request.headers.get('x-amz-target')?.endsWith(`.${operation}`)) return false;
  return !isSpared && pathname.includes(path) && (method ?? request.method) === request.method && times !== 0;
}

/** The fault that this request meets, if there is one. */
export function takeFault(request: Request): Fault | undefined {
  const fault = faults.find((one) => meets(one, request));
  if (fault?.times) fault.times -= 1;
  return fault;
}

/** The answer that a fault gives in the services' place, if it gives one. */
export function answerOf({ kind, name, message }: Fault) {
  if (kind === 'fail') return Response.json({ code: 500, message: 'Told to fail' }, { status: 500 });
  if (kind === 'refuse') return Response.json({ __type: name, message }, { status: 400 });
}

/** Until `sending` ends, a `drop` that meets the request breaks its connection. */
export async function breakable(socket: Socket, request: Request, sending: Promise<void>) {
  streams.set(socket, request);
  await sending;
  if (streams.get(socket) === request) streams.delete(socket);
}

/** On a connection that just closes, a browser sends its request again unasked. After garbled bytes it doesn't. */
export const breakOff = (socket: Socket) => void socket.end('no answer\r\n\r\n');
