/*
 * Turns the sample conversations into plain records keyed by document path: a room for each
 * conversation, its messages below that room, and one counter of unread messages.
 */
import { roomIdOf } from '@/platform/documents/collections';
import { type Conversation, conversations, DEMO, HANA } from '../data/conversations';

function documentsOf({ partner, lines }: Conversation): [string, object][] {
  const room = `directMessageRooms/${roomIdOf([DEMO.authId, partner.authId])}`;
  const stamped = (time: Date, fields: object) => ({ ...fields, createdAt: time, updatedAt: time });
  const messages = lines.map(({ isOwn, at, content }, index): [string, object] => {
    const { id: userId, authId } = isOwn ? DEMO : partner;
    // Numbered from 1 within each conversation, so the partner's id is what keeps messages of
    // different rooms apart.
    const id = `demo-${partner.id}-${index + 1}`;
    return [`${room}/messages/${id}`, stamped(at, { id, authId, userId: String(userId), deleted: false, ...content })];
  });
  // The room takes the time of its first message, so a conversation needs at least one line.
  return [[room, stamped(lines[0]!.at, { members: { [DEMO.authId]: true, [partner.authId]: true } })], ...messages];
}

/** The first demo account's conversations. It has yet to read the two messages of the second account. */
export const firstDocuments = (): Record<string, object> => ({
  ...Object.fromEntries(conversations().flatMap(documentsOf)),
  [`userNotifications/${DEMO.authId}/dmUnread/${HANA.authId}`]: { count: 2 },
});
