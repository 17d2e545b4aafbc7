import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** Everything the local services remember between starts. `npm run reset` deletes it. */
const FILE = process.env.LOCAL_STATE ?? '.local/state.json';

/** Raise it when stored records change their shape: an older file is then set aside. New sections and fields needn't. */
const VERSION = 2;

const sections: Record<string, object> = read();

function read() {
  if (!existsSync(FILE)) return {};
  try {
    const stored = JSON.parse(readFileSync(FILE, 'utf8'));
    if (stored.version === VERSION) return stored.sections;
  } catch {
    // Told below, like a file of another version.
  }
  renameSync(FILE, `${FILE}.old`);
  console.warn(`${FILE} can't be used by this version. It is now ${FILE}.old, and the services start anew.`);
  return {};
}

const claimed = new Set<string>();

/**
 * One area's part of the state: plain data in named fields. Change it in place; it is written before the request's
 * answer leaves. `seed` runs at every start and gives the fields that the stored section lacks, so it
 * changes nothing outside itself.
 */
export function section<T extends object>(name: string, seed: () => T): T {
  if (claimed.has(name)) throw new Error(`Two sections of the state are named "${name}"`);
  claimed.add(name);
  return (sections[name] = { ...seed(), ...sections[name] });
}

/** All that is remembered, as it is written. */
export const stateAsText = () => JSON.stringify({ version: VERSION, sections });

let written = '';

/** Writes the state if it has changed. */
export function save() {
  const text = stateAsText();
  if (text === written) return;
  mkdirSync(dirname(FILE), { recursive: true });
  // Written beside the old file and then moved over it, so that a crash leaves one of the two whole.
  writeFileSync(`${FILE}.new`, text);
  renameSync(`${FILE}.new`, FILE);
  written = text;
}
