import { isDeepStrictEqual } from 'node:util';
import { roomIdOf } from '@/platform/documents/collections';
import { mayMessage } from '../backend/relations';
import { findUser } from '../backend/state';
import { findDocument, Refusal } from './store';
import type { Fields } from './values';

/** The authentication ids of a room's members. */
export const membersOf = (room: Fields | undefined) =>
  Object.entries(room?.members?.mapValue?.fields ?? {}).flatMap(([id, value]) => (value.booleanValue ? id : []));

/** Two may read what they wrote to each other even when they may no longer write. */
export function isOpen(roomPath: string): boolean {
  const members = membersOf(findDocument(roomPath)?.fields).map((id) => findUser(({ auth_id }) => auth_id === id));
  const [one, other] = members;
  return !!one && !!other && mayMessage(one, other);
}

/** A user's counters are their own, and a room with its messages belongs to its members. */
function mayRead(user: string, path: string): boolean {
  const [collection, id = '', below] = path.split('/');
  if (collection === 'userNotifications') return id === user;
  if (collection !== 'directMessageRooms') return false;
  const room = findDocument(`${collection}/${id}`);
  // Rooms can be looked for; each one that is found is checked in its turn.
  return room ? membersOf(room.fields).includes(user) : !below;
}

/** Under the pair's own id only, which therefore nobody else can take from them. */
function isNewRoomOf(user: string, id: string, room: Fields) {
  const members = membersOf(room);
  const named = Object.keys(room.members?.mapValue?.fields ?? {});
  return members.length === 2 && named.length === 2 && members.includes(user) && id === roomIdOf(members);
}

const isMarkedDeleted = (before: Fields, after: Fields) =>
  isDeepStrictEqual({ ...after, updatedAt: null }, { ...before, deleted: { booleanValue: true }, updatedAt: null });

/**
 * A room never changes. A message is written by its sender, who may later mark it deleted. Neither is ever removed. Its
 * times are the server's: one from the future would stay the newest for good.
 */
function mayWrite(user: string, path: string, time: string, after?: Fields): boolean {
  if (!mayRead(user, path)) return false;
  const [collection, id = '', below, , further] = path.split('/');
  if (collection === 'userNotifications') return true;
  if (!after) return false;
  const before = findDocument(path)?.fields;
  if (!below) return !before && isNewRoomOf(user, id, after);
  if (below !== 'messages' || further || after.authId?.stringValue !== user) return false;
  if (after.updatedAt?.timestampValue !== time) return false;
  if (before) return isMarkedDeleted(before, after);
  return after.createdAt?.timestampValue === time && isOpen(`${collection}/${id}`);
}

const refusal = () => new Refusal('PERMISSION_DENIED', 7, 'Missing or insufficient permissions.');

export function checkRead(user: string | undefined, path: string) {
  if (!user || !mayRead(user, path)) throw refusal();
}

/** `after` is the document as the write would leave it, and `time` that of the write. */
export function checkWrite(user: string | undefined, path: string, time: string, after?: Fields) {
  if (!user || !mayWrite(user, path, time, after)) throw refusal();
}
