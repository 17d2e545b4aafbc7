import { section } from '../store';
import { firstDocuments } from './firstDocuments';
import { type Fields, getField, pathOf, setField, toFields } from './values';

export interface Document {
  fields: Fields;
  createTime: string;
  updateTime: string;
}

/** All documents by their path. */
const { documents } = section('documents', () => {
  const time = new Date().toISOString();
  const entries = Object.entries(firstDocuments()).map(([path, record]): [string, Document] => [
    path,
    { fields: toFields(record), createTime: time, updateTime: time },
  ]);
  return { documents: Object.fromEntries(entries) };
});

export const findDocument = (path: string): Document | undefined => documents[path];

/** The documents of one collection, not those below them. */
export const documentsIn = (collection: string) =>
  Object.entries(documents).filter(([path]) => path.slice(0, path.lastIndexOf('/')) === collection);

let lastTime = 0;

/** The time in microseconds, never the same twice: clients tell versions by it. */
export function nextTime(): string {
  lastTime = Math.max(lastTime + 1, Date.now() * 1000);
  const milliseconds = new Date(Math.floor(lastTime / 1000)).toISOString().slice(0, -1);
  return `${milliseconds}${String(lastTime % 1000).padStart(3, '0')}Z`;
}

const watchers = new Set<(paths: string[]) => void>();

/** Calls the watcher after each change, with the paths that changed. */
export function watchDocuments(watcher: (paths: string[]) => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

const tell = (paths: string[]) => queueMicrotask(() => watchers.forEach((watcher) => watcher(paths)));

/** For the other services: writes a document as plain data. Fields that it has and `record` doesn't stay. */
export function mergeDocument(path: string, record: object) {
  const time = nextTime();
  const before = documents[path];
  documents[path] = {
    fields: { ...before?.fields, ...toFields(record) },
    createTime: before?.createTime ?? time,
    updateTime: time,
  };
  tell([path]);
}

/** For the other services: removes a document and all below it. */
export function removeDocuments(path: string) {
  const gone = Object.keys(documents).filter((one) => `${one}/`.startsWith(`${path}/`));
  for (const one of gone) delete documents[one];
  tell(gone);
}

/** One change, as the client sends it. */
export interface Write {
  update?: { name: string; fields?: Fields };
  delete?: string;
  /** Only these fields change. */
  updateMask?: { fieldPaths?: string[] };
  updateTransforms?: { fieldPath: string; setToServerValue?: 'REQUEST_TIME' }[];
  currentDocument?: { exists?: boolean };
}

export class Refusal extends Error {
  constructor(
    readonly status: string,
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

/** Carries out all of the writes or, when one is refused, none. */
export function commit(writes: Write[], check: (path: string, time: string, after?: Fields) => void) {
  const time = nextTime();
  const changed: Record<string, Document | undefined> = {};
  const writeResults = writes.map((write) => {
    const path = pathOf(write.update?.name ?? write.delete ?? '');
    const before = path in changed ? changed[path] : documents[path];
    const mustExist = write.currentDocument?.exists;
    if (mustExist === true && !before) throw new Refusal('NOT_FOUND', 5, `No document to update: ${path}`);
    if (mustExist === false && before) throw new Refusal('ALREADY_EXISTS', 6, `Document already exists: ${path}`);
    if (!write.update) {
      check(path, time);
      changed[path] = undefined;
      return {};
    }

    const given = write.update.fields ?? {};
    const fields = structuredClone(write.updateMask ? (before?.fields ?? {}) : given);
    for (const field of write.updateMask?.fieldPaths ?? []) setField(fields, field, getField(given, field));
    const transformResults = (write.updateTransforms ?? []).map(({ fieldPath, setToServerValue }) => {
      if (!setToServerValue) throw new Refusal('UNIMPLEMENTED', 12, 'Of computed values only the server time is known');
      setField(fields, fieldPath, { timestampValue: time });
      return { timestampValue: time };
    });
    check(path, time, fields);
    changed[path] = { fields, createTime: before?.createTime ?? time, updateTime: time };
    return { updateTime: time, transformResults };
  });

  for (const [path, document] of Object.entries(changed)) {
    if (document) documents[path] = document;
    else delete documents[path];
  }
  tell(Object.keys(changed));
  return { writeResults, commitTime: time };
}
