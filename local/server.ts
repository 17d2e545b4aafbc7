import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { registerBackend } from './backend/backend';
import { registerBusOperator } from './busOperator';
import { registerDocuments } from './documents/documents';
import { answerOf, breakable, breakOff, registerFaults, takeFault } from './faults';
import { badRequest, isLoopback, readRequest, Router, sendResponse } from './http';
import { registerIdentity } from './identity/identity';
import { registerInstagramSite } from './instagramSite';
import { registerMapSite } from './mapSite';
import { registerSitePages } from './sitePages';
import { saveAfter } from './store';
import { registerVideoHost } from './videoHost';
import { serveWebApp } from './webApp';

/**
 * Everything the app talks to, on this machine alone: `npx tsx local/server.ts`. The services share one port, and the
 * exported web app is served from it too.
 */
const PORT = Number(process.env.PORT ?? 9300);

const router = new Router();
router.on('GET', '/dev/health', () => Response.json({ ok: true }));
registerFaults(router);
registerIdentity(router);
registerDocuments(router);
registerBackend(router);
registerBusOperator(router);
registerVideoHost(router);
registerSitePages(router);
registerMapSite(router);
registerInstagramSite(router);

/** Pages of other ports on this machine may call, such as the development server. */
function corsHeaders(request: Request): Record<string, string> {
  const origin = request.headers.get('origin') ?? '';
  if (!isLoopback(origin)) return {};
  return {
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE',
    'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '*',
    'access-control-max-age': '600',
    vary: 'origin',
  };
}

/** Any site can make a browser call here: from its own pages, or under its own name once that points at this machine. */
function isFromOutside({ url, headers }: Request) {
  const origin = headers.get('origin');
  const isControl = new URL(url).pathname.startsWith('/dev/');
  return !isLoopback(url) || (isControl && origin !== null && !isLoopback(origin));
}

const failure = (status: number, message: string) => Response.json({ code: status, message }, { status });

async function answer(request: Request): Promise<Response> {
  if (isFromOutside(request)) return failure(403, 'The local services serve this machine only');
  if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
  try {
    const response = await router.answer(request);
    if (!response) return serveWebApp(request);
    if (!response.headers.get('content-type')?.startsWith('image/')) saveAfter(request);
    return response;
  } catch (problem) {
    if (problem instanceof Response) return problem;
    console.error(request.method, request.url, problem);
    // Handlers trust the types of the app's table of operations, so a body of another shape makes them throw.
    const isMisshapen = problem instanceof TypeError && request.bodyUsed;
    return isMisshapen ? badRequest(`The body doesn't fit: ${problem.message}`) : failure(500, String(problem));
  }
}

async function serve(incoming: IncomingMessage, outgoing: ServerResponse) {
  const request = await readRequest(incoming).catch(() => undefined);
  if (!request) return sendResponse(badRequest('The request is malformed'), outgoing);
  const fault = takeFault(request);
  if (fault?.kind === 'drop') return breakOff(incoming.socket);
  if (fault?.kind === 'delay') await sleep(fault.ms ?? 1000);
  const response = (fault && answerOf(fault)) ?? (await answer(request));
  if (fault?.kind === 'lose') return breakOff(incoming.socket);
  for (const [name, value] of Object.entries(corsHeaders(request))) outgoing.setHeader(name, value);
  await breakable(incoming.socket, request, sendResponse(response, outgoing));
}

const server = createServer((incoming, outgoing) =>
  serve(incoming, outgoing).catch((problem) => {
    console.error(incoming.method, incoming.url, problem);
    outgoing.destroy();
  }),
);

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${PORT} is in use. Stop the program that uses it, or start with another one: PORT=9400.`
      : error,
  );
  process.exit(1);
});
// Only when started by `launch.ts`: the test's process has ended.
process.on('disconnect', () => process.exit());

server.listen(PORT, '127.0.0.1', () => {
  const { port } = server.address() as AddressInfo;
  console.log(`Local services on http://127.0.0.1:${port}`);
});
