import { noticeOperations } from '@/api/operations/notice';
import { NOTICES } from '../data/notices';
import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { type Caller, group } from './handlers';
import type { Account } from './state';

/** Ids of the notices that each account has read. */
const stored = section('notices', () => ({ read: {} as Record<number, number[]> }));

onAccountDeleted(({ id }) => delete stored.read[id]);

const noticesFor = (everyone: boolean) => NOTICES.filter(({ forEveryone }) => forEveryone === everyone);

const readBy = ({ id }: Account) => (stored.read[id] ??= []);

const unread = (user: Account, everyone: boolean) =>
  noticesFor(everyone).filter(({ id }) => !readBy(user).includes(id)).length;

const list = (everyone: boolean) => (caller: Caller) => ({
  unread_count: unread(caller.user, everyone),
  items: noticesFor(everyone).map(({ id, title, overview, message, daysAgo, picture, aspectRatio }) => ({
    id,
    title: caller.say(title),
    overview: caller.say(overview),
    message: caller.say(message).replaceAll('{site}', caller.site),
    date: new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '/'),
    image_url: caller.picture(picture ?? ''),
    aspect_ratio: aspectRatio,
    thumb_url: caller.picture(picture ?? ''),
    checked: readBy(caller.user).includes(id),
  })),
});

function read(user: Account, ids: number[]) {
  stored.read[user.id] = [...new Set([...readBy(user), ...ids])];
}

const readAll =
  (everyone: boolean) =>
  ({ user }: Caller) =>
    read(
      user,
      noticesFor(everyone).map(({ id }) => id),
    );

export const notices = group(noticeOperations, {
  fetchEveryoneNotices: list(true),
  fetchPersonalNotices: list(false),
  readAllEveryoneNotices: readAll(true),
  readAllPersonalNotices: readAll(false),
  readNotice({ user }, id) {
    read(user, [id]);
    return { everyone_unread_count: unread(user, true), personal_unread_count: unread(user, false) };
  },
});
