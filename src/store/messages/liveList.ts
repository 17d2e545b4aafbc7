import { MESSAGE_UNIT_LENGTH } from '@/store/entities/entitiesReducer';
import type { DmMessageRecord } from '@/store/messages/records';

export interface LiveList<Cursor> {
  /** Newest first. */
  messages: DmMessageRecord[];
  /** Where the next older page begins; none when there is no such page. */
  cursor?: Cursor;
  /** Up to this time of the server no message is missing between those of the list. None before its first result. */
  completeUntil?: number;
}

/** What the live query on a room's newest messages reports. */
interface LiveResult<Cursor> {
  /** Newest first. */
  messages: DmMessageRecord[];
  /** No longer in the result: deleted, refused, or pushed out by newer ones. Firestore doesn't say which. */
  removedIds: string[];
  /** The cursor at the result's last message. */
  cursor?: Cursor;
  /** It came from Firestore's cache: the server may know of more. */
  fromCache: boolean;
}

/** A pending message will be newer than any that the server has now. */
const timeOf = ({ confirmedAt }: DmMessageRecord) => confirmedAt ?? Number.MAX_VALUE;

/** The list after one more result. Records that haven't changed stay the same objects. */
export function followResult<Cursor>(list: LiveList<Cursor>, result: LiveResult<Cursor>): LiveList<Cursor> {
  const lastOfFull = result.messages[MESSAGE_UNIT_LENGTH - 1];
  // The first full result, or one after so many new messages that some may lie between it and the list.
  const startsAfresh = (lastOfFull?.confirmedAt ?? 0) > (list.completeUntil ?? 0);

  const reported = new Map(result.messages.map((message) => [message.id, message]));
  const stays = (message: DmMessageRecord) => {
    if (reported.has(message.id)) return true;
    if (startsAfresh) return false;
    return !result.removedIds.includes(message.id) || (!!lastOfFull && timeOf(message) <= timeOf(lastOfFull));
  };
  // A message keeps the time that it was first shown with, and takes its place by the server's.
  const confirmed = (message: DmMessageRecord) => {
    const { confirmedAt } = reported.get(message.id) ?? message;
    return confirmedAt === message.confirmedAt ? message : { ...message, confirmedAt };
  };
  const known = new Set(list.messages.map(({ id }) => id));
  const added = result.messages.filter(({ id }) => !known.has(id));
  const timesSeen = result.messages.map(({ confirmedAt = 0 }) => confirmedAt);

  return {
    messages: [...added, ...list.messages.filter(stays).map(confirmed)].sort((a, b) => timeOf(b) - timeOf(a)),
    cursor: startsAfresh ? result.cursor : list.cursor,
    completeUntil: result.fromCache ? list.completeUntil : Math.max(list.completeUntil ?? 0, ...timesSeen),
  };
}

/** What has been written since the list was complete, oldest first: no message that only loads, returns or fills a gap. */
export const writtenSince = ({ messages, completeUntil = Infinity }: LiveList<unknown>, after: DmMessageRecord[]) =>
  after
    .filter(({ id, confirmedAt = 0 }) => confirmedAt > completeUntil && !messages.some((known) => known.id === id))
    .reverse();

/**
 * The new messages, if they are all that has changed: the history then need not be stored again. `prependMessages` sorts
 * by the times shown, which differ from the server's order where a device's clock is wrong.
 */
export function addedInFront(before: DmMessageRecord[], after: DmMessageRecord[]) {
  const added = after.slice(0, after.length - before.length);
  const keepsAll = before.every((one, index) => one === after[added.length + index]);
  const isInOrder = after.slice(1, MESSAGE_UNIT_LENGTH).every((one, index) => one.createdAt <= after[index]!.createdAt);
  return keepsAll && isInOrder ? added : undefined;
}
