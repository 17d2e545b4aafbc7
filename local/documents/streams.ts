/*
 * Implements the two kinds of stream that a channel can carry. The Write stream commits each batch
 * of writes and answers on the channel with the results or an error. The Listen stream keeps a set
 * of targets; for each it sends the current documents, then watches the store and sends only the
 * differences. The two meet in the store: a commit on one channel wakes the watchers of the
 * others. Both check the channel's user against the rules before anything is stored or shown.
 */
import { save } from '../store';
import type { Channel } from './channel';
import { collectionOf, type Query, runQuery } from './query';
import { checkRead, checkWrite } from './rules';
import { commit, type Document, findDocument, nextTime, Refusal, watchDocuments, type Write } from './store';
import { pathOf } from './values';

/** Takes the messages of one channel. */
export interface Stream {
  take(message: never): void;
  end(): void;
}

const token = (text: string) => Buffer.from(text).toString('base64');

function asError(problem: unknown) {
  // A Refusal is an expected answer and isn't logged. Anything else is logged and reaches the
  // client as INTERNAL with code 13.
  if (!(problem instanceof Refusal)) console.error(problem);
  const { status = 'INTERNAL', code = 13, message } = problem as Partial<Refusal>;
  return { status, code, message };
}

interface WriteMessage {
  streamToken?: string;
  writes?: Write[];
}

/** Firestore's Write stream: a handshake first, then one answer to each commit. */
export function openWriteStream(channel: Channel): Stream {
  let count = 0;
  return {
    take(message: WriteMessage) {
      // Counts each message, the handshake included, so every answer carries a new token: "1",
      // then "2", each in base64.
      const streamToken = token(String((count += 1)));
      // A message without a token is taken as the handshake: it is answered and its writes, if
      // any, are not looked at.
      if (!message.streamToken) return channel.send({ streamId: '1', streamToken });
      try {
        const done = commit(message.writes ?? [], (...write) => checkWrite(channel.user, ...write));
        // The acknowledgement leaves by the open stream, ahead of this request's own answer.
        save();
        channel.send({ streamToken, ...done });
      } catch (problem) {
        channel.send({ error: asError(problem) });
      }
    },
    end: () => undefined,
  };
}

interface Target {
  targetId: number;
  query?: Query;
  documents?: { documents: string[] };
  resumeToken?: string;
  readTime?: string;
}

interface ListenMessage {
  database: string;
  addTarget?: Target;
  removeTarget?: number;
}

/** Firestore's Listen stream: each live query or document is a "target" with a number that the client gives it. */
export function openListenStream(channel: Channel): Stream {
  // How to end the watching of each target, by its number. A target is entered only after its
  // first send succeeded.
  const stops = new Map<number, () => void>();

  function listen(database: string, { targetId, query, documents, ...before }: Target) {
    const targetIds = [targetId];
    const named = documents?.documents.map(pathOf) ?? [];
    // For a query this compares collections and not conditions, because a changed document that no
    // longer fits the filter must also trigger a new run.
    const isAsked = (path: string) =>
      query ? path.slice(0, path.lastIndexOf('/')) === collectionOf(query) : named.includes(path);
    const find = () =>
      query
        ? runQuery(query)
        : named.flatMap((path): [string, Document][] => {
            const document = findDocument(path);
            return document ? [[path, document]] : [];
          });

    /** What the client has, by the version of each document. */
    let known = new Map<string, string>();

    function send(isFirst: boolean) {
      const found = find();
      // Every document is checked before any is sent, so a single forbidden one ends the whole
      // target and nothing of this round leaks out. This also runs on each later change, when
      // permissions may differ.
      for (const [path] of found) checkRead(channel.user, path);
      const readTime = nextTime();
      const now = new Map(found.map(([path, { updateTime }]) => [path, updateTime]));
      // At first, named documents that don't exist must be reported as missing, while a query has
      // nothing to take back. Later, whatever the client had and the new result lacks is taken
      // back: as documentRemove if it still exists but no longer fits, as documentDelete if it is
      // gone.
      const gone = isFirst ? named : [...known.keys()];
      const resumeToken = token(readTime);
      channel.send(
        ...found
          .filter(([path, { updateTime }]) => known.get(path) !== updateTime)
          .map(([path, document]) => ({
            documentChange: { document: { name: `${database}/documents/${path}`, ...document }, targetIds },
          })),
        ...gone
          .filter((path) => !now.has(path))
          .map((path) => ({
            [findDocument(path) ? 'documentRemove' : 'documentDelete']: {
              document: `${database}/documents/${path}`,
              readTime,
              removedTargetIds: targetIds,
            },
          })),
        ...(isFirst ? [{ targetChange: { targetChangeType: 'CURRENT', targetIds, resumeToken, readTime } }] : []),
        // Without targets: everything sent so far is the state of this time.
        { targetChange: { resumeToken, readTime } },
      );
      // Replaced only after sending, since the differences above are taken against the previous
      // round.
      known = now;
    }

    function refuse(problem: unknown) {
      // Watching ends before the client is told, so later changes send nothing more for this
      // target.
      stop(targetId);
      channel.send({ targetChange: { targetChangeType: 'REMOVE', targetIds, cause: asError(problem) } });
    }

    channel.send({ targetChange: { targetChangeType: 'ADD', targetIds } });
    // No history is kept, so whoever comes back gets everything again.
    if (before.resumeToken || before.readTime) {
      channel.send({ targetChange: { targetChangeType: 'RESET', targetIds } });
    }
    try {
      // Named documents are checked here even if they don't exist, because `send` checks only
      // those it finds. For a query this covers the collection, and `send` covers its results.
      if (query) checkRead(channel.user, collectionOf(query));
      else for (const path of named) checkRead(channel.user, path);
      send(true);
    } catch (problem) {
      return refuse(problem);
    }
    // Nothing is awaited between the first send and this call, so no change can slip in between
    // them unnoticed.
    const stopWatching = watchDocuments((changed) => {
      if (!changed.some(isAsked)) return;
      try {
        send(false);
      } catch (problem) {
        refuse(problem);
      }
    });
    stops.set(targetId, stopWatching);
  }

  function stop(targetId: number) {
    stops.get(targetId)?.();
    stops.delete(targetId);
  }

  return {
    take({ database, addTarget, removeTarget }: ListenMessage) {
      if (addTarget) listen(database, addTarget);
      if (removeTarget) {
        stop(removeTarget);
        channel.send({ targetChange: { targetChangeType: 'REMOVE', targetIds: [removeTarget] } });
      }
    },
    // Without this, the store would go on calling watchers for a channel that has been closed.
    end: () => stops.forEach((end) => end()),
  };
}
