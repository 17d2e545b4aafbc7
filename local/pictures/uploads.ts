import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { stateAsText } from '../store';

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

/** How the files of each type begin. */
const BEGINNINGS: Record<string, RegExp> = {
  'image/jpeg': /^\xff\xd8\xff/,
  'image/png': /^\x89PNG\r\n/,
  'image/webp': /^RIFF.{4}WEBP/s,
  'image/gif': /^GIF8[79]a/,
  'image/heic': /^.{4}ftyp(hei[cx]|mif1)/s,
};

/** By the bytes, whatever their sender calls them. Empty for what is no picture. */
export const typeOfPicture = (content: Buffer) =>
  Object.keys(BEGINNINGS).find((type) => BEGINNINGS[type]!.test(content.toString('latin1', 0, 12))) ?? '';

/** Gives the picture's path below "/pictures/", or nothing if it is none. */
export function keepUpload(content: Uint8Array, type: string): string | undefined {
  const extension = TYPES[type];
  if (!extension) return;
  const name = `${randomUUID()}.${extension}`;
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(join(FOLDER, name), content);
  return `uploads/${name}`;
}

/** A file is kept as long as any record names it, such as somebody's copy of a plan. */
export function removeUnusedUploads() {
  const state = stateAsText();
  for (const name of existsSync(FOLDER) ? readdirSync(FOLDER) : []) {
    if (!state.includes(name)) rmSync(join(FOLDER, name));
  }
}

export function readUpload(name: string): Response | undefined {
  const [, extension] = /^[\w-]+\.(\w+)$/.exec(name) ?? [];
  const type = Object.keys(TYPES).find((one) => TYPES[one] === extension);
  const file = join(FOLDER, name);
  if (!type || !existsSync(file)) return;
  return new Response(readFileSync(file), { headers: { 'content-type': type } });
}
