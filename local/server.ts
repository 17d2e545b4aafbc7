import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as sleep } from 'node:timers/promises';
import { registerBackend } from './backend/backend';
import { registerDocuments } from './documents/documents';
import { breakable, breakOff, registerFaults, takeFault } from './faults';
import { readRequest, Router, sendResponse } from './http';
import { registerIdentity } from './identity/identity';
import { registerSitePages } from './sitePages';
import { save, saveSoon } from './store';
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
registerSitePages(router);

/** Pages of other ports on this machine may call, such as the development server. */
function corsHeaders(request: Request): Record<string, string> {
  const origin = request.headers.get('origin') ?? '';
  if (!/^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/.test(origin)) return {};
  return {
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-methods': 'GET, POST, PUT, DELETE',
    'access-control-allow-headers': request.headers.get('access-control-request-headers') ?? '*',
    'access-control-max-age': '600',
    vary: 'origin',
  };
}

async function answer(request: Request): Promise<Response> {
  if (request.method === 'OPTIONS') return new Response(null, { status: 204 });
  try {
    const response = (await router.answer(request)) ?? serveWebApp(request);
    if (request.method !== 'GET') saveSoon();
    return response;
  } catch (problem) {
    if (problem instanceof Response) return problem;
    console.error(request.method, request.url, problem);
    return Response.json({ code: 500, message: String(problem) }, { status: 500 });
  }
}

const server = createServer(async (incoming, outgoing) => {
  const request = await readRequest(incoming, `http://${incoming.headers.host ?? '127.0.0.1'}`);
  const fault = takeFault(request);
  if (fault?.kind === 'drop') return breakOff(incoming.socket);
  if (fault?.kind === 'delay') await sleep(fault.ms ?? 1000);
  const response =
    fault?.kind === 'fail'
      ? Response.json({ code: 500, message: 'Told to fail' }, { status: 500 })
      : await answer(request);
  if (fault?.kind === 'lose') return breakOff(incoming.socket);
  for (const [name, value] of Object.entries(corsHeaders(request))) outgoing.setHeader(name, value);
  await breakable(incoming.socket, request, sendResponse(response, outgoing));
});

server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(
    error.code === 'EADDRINUSE'
      ? `Port ${PORT} is in use. Stop the program that uses it, or start with another one: PORT=9400.`
      : error,
  );
  process.exit(1);
});
server.listen(PORT, '127.0.0.1', () => {
  const { port } = server.address() as AddressInfo;
  console.log(`Local services on http://127.0.0.1:${port}`);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    save();
    process.exit(0);
  });
}
