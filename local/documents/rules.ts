import { findDocument, Refusal } from './store';
import { type Fields, getField } from './values';

/**
 * Who may read and write what: a user's counters are their own, and a room with its messages belongs to its members.
 * `room` stands for the room itself while it is written.
 */
function isAllowed(user: string, path: string, room?: Fields): boolean {
  const [collection, id = ''] = path.split('/');
  if (collection === 'userNotifications') return id === user;
  if (collection !== 'directMessageRooms') return false;
  const fields = findDocument(`directMessageRooms/${id}`)?.fields ?? room;
  // A room that isn't there can be asked for.
  return !fields || getField(fields, `members.\`${user}\``)?.booleanValue === true;
}

export function checkAllowed(user: string | undefined, path: string, room?: Fields) {
  if (!user || !isAllowed(user, path, room)) {
    throw new Refusal('PERMISSION_DENIED', 7, 'Missing or insufficient permissions.');
  }
}
