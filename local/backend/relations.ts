import { PEOPLE } from '../data/people';
import { randomFrom } from '../data/random';
import { mergeDocument } from '../documents/store';
import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { type Account, findUser, newId, state } from './state';

interface Link {
  from: number;
  to: number;
}

/** The first two demo accounts follow each other; the third knows neither. */
const FRIENDS = [1, 2];

/** Who follows, asks or blocks whom, by user ids. */
export const relations = section('relations', () => {
  const ids = state.users.map(({ id }) => id);
  const people = PEOPLE.map(({ id }) => id);
  return {
    follows: ids.flatMap((id): (Link & { pinned: boolean })[] => {
      const random = randomFrom(id + 500);
      const others = FRIENDS.includes(id) ? FRIENDS.filter((other) => other !== id) : [];
      return [
        ...[...others, ...random.some(people, 7)].map((to) => ({ from: id, to, pinned: false })),
        ...random.some(people, 5).map((from) => ({ from, to: id, pinned: false })),
      ];
    }),
    requests: ids.flatMap((to) =>
      randomFrom(to + 900)
        .some(people, 2)
        .map((from, index): Link & { id: number } => ({ id: to * 10 + index, from, to })),
    ),
    blocks: [] as Link[],
  };
});

export const has = (links: Link[], from: number, to: number) =>
  links.some((link) => link.from === from && link.to === to);

/** Removes the link, if there is one. */
export function cut(links: Link[], from: number, to: number) {
  const index = links.findIndex((link) => link.from === from && link.to === to);
  if (index >= 0) links.splice(index, 1);
}

export const relationTo = ({ id: me }: Account, id: number) => ({
  is_blocking: has(relations.blocks, me, id),
  is_requesting: has(relations.requests, me, id),
  is_following: has(relations.follows, me, id),
  is_follower: has(relations.follows, id, me),
});

/** The app's badge reads this count where the chats are. */
export function countRequests(id: number) {
  const user = findUser((one) => one.id === id);
  const count = relations.requests.filter(({ to }) => to === id).length;
  if (user) mergeDocument(`userNotifications/${user.auth_id}/followRequest/waiting`, { count });
}

for (const { id } of state.users) countRequests(id);

/** Whoever shares with followers only is asked first; whoever shares with nobody can't be followed. */
export function follow({ id: from }: Account, { id: to, share_type }: Account): 'follows' | 'asked' | 'denied' {
  if (has(relations.follows, from, to)) return 'follows';
  if (from === to || share_type === 3 || has(relations.blocks, to, from)) return 'denied';
  if (share_type === 2) {
    if (!has(relations.requests, from, to)) relations.requests.push({ id: newId(), from, to });
    countRequests(to);
    return 'asked';
  }
  relations.follows.push({ from, to, pinned: false });
  return 'follows';
}

/** A block ends what was between the two. */
export function block({ id: me }: Account, id: number) {
  for (const links of [relations.follows, relations.requests]) {
    cut(links, me, id);
    cut(links, id, me);
  }
  if (!has(relations.blocks, me, id)) relations.blocks.push({ from: me, to: id });
  countRequests(me);
}

onAccountDeleted(({ id }) => {
  const asked = relations.requests.filter(({ from }) => from === id);
  const others = ({ from, to }: Link) => from !== id && to !== id;
  relations.follows = relations.follows.filter(others);
  relations.requests = relations.requests.filter(others);
  relations.blocks = relations.blocks.filter(others);
  for (const { to } of asked) countRequests(to);
});
