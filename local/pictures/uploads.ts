import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Pictures that users send, beside the state file. */
const FOLDER = join(dirname(process.env.LOCAL_STATE ?? '.local/state.json'), 'uploads');

/** Only pictures are kept, so that nothing is ever served that could run. */
const TYPES: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
};

/** Gives the picture's path below "/pictures/", or nothing if it is none. */
export function keepUpload(content: Uint8Array, type: string): string | undefined {
  const extension = TYPES[type];
  if (!extension) return;
  const name = `${randomUUID()}.${extension}`;
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(join(FOLDER, name), content);
  return `uploads/${name}`;
}

export function readUpload(name: string): Response | undefined {
  const [, extension] = /^[\w-]+\.(\w+)$/.exec(name) ?? [];
  const type = Object.keys(TYPES).find((one) => TYPES[one] === extension);
  const file = join(FOLDER, name);
  if (!type || !existsSync(file)) return;
  return new Response(readFileSync(file), { headers: { 'content-type': type } });
}
