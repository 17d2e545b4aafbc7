import { DEMO_ACCOUNTS } from '../identity/accounts';

/** After a fresh start the first demo account has two unread messages of the second one. */
export function firstDocuments(): Record<string, object> {
  const [reader, writer] = DEMO_ACCOUNTS.map(({ sub }) => sub) as [string, string];
  const roomId = 'demo-room';
  const hour = 3_600_000;
  const texts = ['週末、晴れたら鎌倉に行かない？', '海の見えるカフェを見つけたよ！'];
  const messages = texts.map((text, index) => {
    const time = new Date(Date.now() - (texts.length - index) * hour);
    const id = `demo-message-${index + 1}`;
    const record = { id, authId: writer, userId: '2', roomId, text, deleted: false, createdAt: time, updatedAt: time };
    return [`directMessageRooms/${roomId}/messages/${id}`, record];
  });
  const start = new Date(Date.now() - texts.length * hour);
  return {
    [`directMessageRooms/${roomId}`]: {
      members: { [reader]: true, [writer]: true },
      createdAt: start,
      updatedAt: start,
    },
    ...Object.fromEntries(messages),
    [`userNotifications/${reader}/dmUnread/${writer}`]: { count: texts.length },
  };
}
