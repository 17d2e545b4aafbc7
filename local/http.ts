import type { IncomingMessage, ServerResponse } from 'node:http';
import { Readable } from 'node:stream';
import { pipeline } from 'node:stream/promises';
import type { ReadableStream } from 'node:stream/web';

/**
 * Answers one request, in the web's own `Request` and `Response`. `path` holds the values of the pattern's
 * placeholders. To give up from deep inside, throw a `Response`.
 */
type Handler = (request: Request, path: Record<string, string>) => Response | Promise<Response>;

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

/** Throws for what is no well-formed request, and for one that is cut off. */
export async function readRequest(incoming: IncomingMessage): Promise<Request> {
  const chunks: Buffer[] = [];
  for await (const chunk of incoming) chunks.push(chunk);
  const { method, url: target = '', headers } = incoming;
  if (!target.startsWith('/') || !/^[\w.:[\]-]+$/.test(headers.host ?? '')) throw new Error('No address');
  // Joined as text: taken for a relative address, "//other/" would name another host.
  const url = new URL(`http://${headers.host}${target}`);
  // Throws for a broken escape, which every reader of the path would stumble over.
  decodeURIComponent(url.pathname);
  return new Request(url, {
    method,
    headers: Object.entries(headers).map(([name, value]): [string, string] => [name, String(value)]),
    body: chunks.length > 0 ? Buffer.concat(chunks) : undefined,
  });
}

export const badRequest = (message: string) => Response.json({ code: 'invalid_request', message }, { status: 400 });

/** JSON from a request, which is an object or a list wherever these services take any. */
export function parseJson<T extends object>(text: string): T {
  try {
    const value = JSON.parse(text);
    if (typeof value === 'object' && value !== null) return value;
  } catch {
    // Broken JSON is refused below, like JSON that is no object.
  }
  throw badRequest('The body is no JSON object');
}

export const readJson = async <T extends object>(request: Request) => parseJson<T>(await request.text());

/** React Native's types know a form only as something to send. */
export async function readForm(request: Request) {
  const form = await request.formData().catch(() => Promise.reject(badRequest('The body is no form')));
  return form as unknown as { get(name: string): string | Blob | null };
}

/** This machine, under a name that no other site can have. */
export const isLoopback = (address: string) =>
  URL.canParse(address) && /^(localhost|127\.0\.0\.1|\[::1\])$/.test(new URL(address).hostname);

export async function sendResponse(response: Response, outgoing: ServerResponse) {
  outgoing.writeHead(response.status, Object.fromEntries(response.headers));
  if (!response.body) return void outgoing.end();
  // A long answer may reach its reader piece by piece, so its head leaves at once.
  outgoing.flushHeaders();
  await pipeline(Readable.fromWeb(response.body as ReadableStream), outgoing).catch(() => undefined); // fails when the client has hung up
}
