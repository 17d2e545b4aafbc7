import { existsSync, readFileSync, statSync } from 'node:fs';
import { extname, join, resolve, sep } from 'node:path';

const ROOT = resolve('dist/web');

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/** The exported web app (`dist/web/`). Paths that are no file are the app's own, so its page answers them. */
export function serveWebApp(request: Request): Response {
  const { pathname } = new URL(request.url);
  const asked = join(ROOT, decodeURIComponent(pathname));
  const isFile = asked.startsWith(ROOT + sep) && existsSync(asked) && statSync(asked).isFile();
  // Exported scripts carry a digest of their content in their names. The page in place of one would be kept as well.
  const isKept = pathname.startsWith('/_expo/');
  const wantsPage = request.method === 'GET' && request.headers.get('accept')?.includes('text/html');
  const isPage = wantsPage && !isKept && !extname(pathname);
  const file = isFile ? asked : join(ROOT, 'index.html');
  if (!(isFile || isPage) || !existsSync(file)) {
    return Response.json({ code: 404, message: `Nothing answers ${request.method} ${pathname}` }, { status: 404 });
  }
  const headers = {
    'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
    // Only a header can forbid other sites to frame the page.
    'content-security-policy': "frame-ancestors 'none'",
    'cache-control': isKept ? 'max-age=31536000, immutable' : 'no-cache',
  };
  return new Response(readFileSync(file), { headers });
}
