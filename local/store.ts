import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Everything the local services remember between starts. `npm run reset` deletes it. */
const FILE = process.env.LOCAL_STATE ?? '.local/state.json';

/** Raise it when stored records change their shape. New sections and fields needn't. */
const SHAPES = 3;

/** A file of another version is set aside. Stored records name the demo data's by id, so that is part of the version. */
const VERSION = `${SHAPES}-${fingerprintOf(join(__dirname, 'data'))}`;

function fingerprintOf(folder: string) {
  const hash = createHash('sha256');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.ts'));
  for (const name of files.sort()) hash.update(readFileSync(join(folder, name)));
  return hash.digest('hex').slice(0, 12);
}

const sections: Record<string, object> = read();

function read() {
  if (!existsSync(FILE)) return {};
  try {
    const stored = JSON.parse(readFileSync(FILE, 'utf8'));
    if (stored.version === VERSION) return stored.sections;
  } catch {
    // A damaged file is set aside below, like one of another version.
  }
  renameSync(FILE, `${FILE}.old`);
  console.warn(`${FILE} can't be used by this version. It is now ${FILE}.old, and the services start anew.`);
  return {};
}

const claimed = new Set<string>();

/**
 * One area's part of the state: plain data in named fields. Change it in place; `saveAfter` writes it. `seed`
 * runs at every start and gives the fields that the stored section lacks, so it changes nothing outside itself.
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

const reads = new WeakSet<Request>();
/** In ms. What a read leaves behind, such as a count of views, is written with the next change or after this time. */
const READ_DELAY = 5000;
let timer: NodeJS.Timeout | undefined;

/** Spares this request the wait for the whole state to be compared with its file. */
export const onlyReads = (request: Request) => void reads.add(request);

/** To be called before the answer leaves, so that a change that was acknowledged outlasts a crash. */
export function saveAfter(request: Request) {
  if (!reads.has(request)) return save();
  timer ??= setTimeout(() => {
    timer = undefined;
    save();
  }, READ_DELAY);
}
