import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { stateAsText } from '../store';

/** Pictures that users send, beside the state file. */
const FOLDER = join(dirname(process.env.LOCAL_STATE ?? '.local/state.json'), 'uploads');

/** Only pictures are kept, so that nothing is ever served that could run. By their ending, how these files begin. */
const BEGINNINGS: Record<string, RegExp> = {
  jpg: /^\xff\xd8\xff/,
  png: /^\x89PNG\r\n/,
  webp: /^RIFF.{4}WEBP/s,
  gif: /^GIF8[79]a/,
  heic: /^.{4}ftyp(hei[cx]|mif1)/s,
};

/** Gives the picture's path below "/pictures/", or nothing if it is none, whatever its sender calls it. */
export function keepUpload(content: Buffer): string | undefined {
  const beginning = content.toString('latin1', 0, 12);
  const ending = Object.keys(BEGINNINGS).find((one) => BEGINNINGS[one]!.test(beginning));
  if (!ending) return;
  const name = `${randomUUID()}.${ending}`;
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
  const [, ending = ''] = /^[\w-]+\.(\w+)$/.exec(name) ?? [];
  const file = join(FOLDER, name);
  if (!(ending in BEGINNINGS) || !existsSync(file)) return;
  return new Response(readFileSync(file), { headers: { 'content-type': `image/${ending.replace('jpg', 'jpeg')}` } });
}
