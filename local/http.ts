import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream } from 'node:stream/web';

/**
 * Answers one request, in the web's own `Request` and `Response`. `path` holds the values of the pattern's
 * placeholders. To give up from deep inside, throw a `Response`.
 */
export type Handler = (request: Request, path: Record<string, string>) => Response | Promise<Response>;

interface Route {
  method: string;
  pattern: string;
  matcher: RegExp;
  handler: Handler;
}

/** Patterns are paths with `{name}` for one segment and `*` for the rest. The more exact pattern wins. */
export class Router {
  private routes: Route[] = [];

  on(method: string, pattern: string, handler: Handler) {
    const matcher = pattern
      .replace(/[.$+?()[\]\\^|]/g, '\\$&')
      .replaceAll('*', '.*')
      .replace(/\{(\w+)\}/g, '(?<$1>[^/]+)');
    this.routes.push({ method, pattern, matcher: new RegExp(`^${matcher}$`), handler });
    // "{" and "~" sort after all letters, so fixed segments come first and open ends last.
    const rank = (route: Route) => route.pattern.replaceAll('*', '~');
    this.routes.sort((a, b) => (rank(a) < rank(b) ? -1 : 1));
  }

  /** Answers the request if a route fits. */
  async answer(request: Request): Promise<Response | undefined> {
    const { pathname } = new URL(request.url);
    for (const { method, matcher, handler } of this.routes) {
      const match = method === request.method && matcher.exec(pathname);
      if (!match) continue;
      const values = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return handler(request, Object.fromEntries(values));
    }
  }
}

export async function readRequest(incoming: IncomingMessage, origin: string): Promise<Request> {
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk);
  const headers = Object.entries(incoming.headers).map(([name, value]) => [name, String(value)] as [string, string]);
  const body = chunks.length > 0 ? Buffer.concat(chunks) : undefined;
  return new Request(new URL(incoming.url ?? '/', origin), { method: incoming.method, headers, body });
}

export async function sendResponse(response: Response, outgoing: ServerResponse) {
  outgoing.writeHead(response.status, Object.fromEntries(response.headers));
  if (!response.body) return void outgoing.end();
  // A long answer may reach its reader piece by piece, so its head leaves at once.
  outgoing.flushHeaders();
  await pipeline(Readable.fromWeb(response.body as ReadableStream), outgoing).catch(() => undefined); // the reader has left
}
