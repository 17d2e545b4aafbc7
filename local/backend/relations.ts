import { TRAVELLERS } from '../data/crowd';
import { DEMO_ID, PEOPLE, type Tie } from '../data/people';
import { randomFrom } from '../data/random';
import { findDocument, mergeDocument } from '../documents/store';
import { section } from '../store';
import { onAccountDeleted } from './deletion';
import { type Account, allUsers, findUser, newId, state } from './state';

interface Link {
  from: number;
  to: number;
}

/** The demo account's ties stand in the tables; the other accounts know a few of the people. */
function tiedTo(accountId: number, tie: Tie): number[] {
  if (accountId === DEMO_ID) return TRAVELLERS.filter(({ ties }) => ties.includes(tie)).map(({ id }) => id);
  const known = randomFrom(accountId + 500).some(PEOPLE, 12);
  const some = {
    followed: known.slice(0, 7),
    follower: known.slice(5, 10),
    asks: known.slice(10),
    asked: [],
    blocked: [],
  };
  return some[tie].map(({ id }) => id);
}

const fromAccounts = (tie: Tie): Link[] =>
  state.users.flatMap(({ id }) => tiedTo(id, tie).map((to) => ({ from: id, to })));
const toAccounts = (tie: Tie): Link[] => fromAccounts(tie).map(({ from, to }) => ({ from: to, to: from }));

/** The first two accounts follow each other; the third knows neither. */
const FRIENDS: Link[] = [
  { from: 1, to: 2 },
  { from: 2, to: 1 },
];

/** Who follows, asks or blocks whom, by user ids. */
export const relations = section('relations', () => ({
  follows: [...FRIENDS, ...fromAccounts('followed'), ...toAccounts('follower')].map((link) => ({
    ...link,
    pinned: false,
  })),
  requests: [...toAccounts('asks'), ...fromAccounts('asked')].map((link, index) => ({ ...link, id: index + 1 })),
  blocks: fromAccounts('blocked'),
}));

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

/** The app's badge reads this count from the document store, not from the backend. */
export function countRequests(id: number) {
  const user = findUser((one) => one.id === id);
  const count = relations.requests.filter(({ to }) => to === id).length;
  if (user) mergeDocument(`userNotifications/${user.auth_id}/followRequest/waiting`, { count });
}

for (const { id } of state.users) countRequests(id);

/** Whoever shares with followers only is asked first; whoever shares with nobody can't be followed. */
export function follow({ id: from }: Account, { id: to, share_type }: Account): 'follows' | 'asked' | 'denied' {
  if (has(relations.follows, from, to)) return 'follows';
  if (from === to || share_type === 3 || has(relations.blocks, to, from) || has(relations.blocks, from, to))
    return 'denied';
  if (share_type === 2) {
    if (!has(relations.requests, from, to)) relations.requests.push({ id: newId(), from, to });
    countRequests(to);
    return 'asked';
  }
  relations.follows.push({ from, to, pinned: false });
  return 'follows';
}

/** Who may write to whom: those who follow each other, and staff. */
export const mayMessage = (one: Account, other: Account) =>
  one.pilvo_officer ||
  other.pilvo_officer ||
  (has(relations.follows, one.id, other.id) && has(relations.follows, other.id, one.id));

/** Where one user's device reads how many messages of another are unread. */
export const counterOf = (reader: string, writer: string) => `userNotifications/${reader}/dmUnread/${writer}`;

/** With the end of a conversation no list leads there any more, so nothing in it may stay unread. */
export function unfollow(from: number, to: number) {
  cut(relations.follows, from, to);
  const [one, other] = [from, to].map((id) => findUser((user) => user.id === id));
  if (!one || !other || mayMessage(one, other)) return;
  for (const [reader, writer] of [[one, other] as const, [other, one] as const]) {
    const counter = counterOf(reader.auth_id, writer.auth_id);
    if (findDocument(counter)) mergeDocument(counter, { count: 0 });
  }
}

/** A block ends what was between the two. */
export function block({ id: me }: Account, id: number) {
  unfollow(me, id);
  unfollow(id, me);
  cut(relations.requests, me, id);
  cut(relations.requests, id, me);
  if (!has(relations.blocks, me, id)) relations.blocks.push({ from: me, to: id });
  countRequests(me);
  countRequests(id);
}

/** For an account that turns private. */
export function dropFollowers({ id }: Account) {
  for (const { from } of relations.follows.filter(({ to }) => to === id)) unfollow(from, id);
  relations.requests = relations.requests.filter(({ to }) => to !== id);
  countRequests(id);
}

/** Whom the user could follow: nobody who is followed already, and nobody on either side of a block. */
export const strangersTo = ({ id: me }: Account) =>
  allUsers().filter(
    ({ id }) =>
      id !== me && !has(relations.follows, me, id) && !has(relations.blocks, me, id) && !has(relations.blocks, id, me),
  );

onAccountDeleted(({ id }) => {
  const asked = relations.requests.filter(({ from }) => from === id);
  const others = ({ from, to }: Link) => from !== id && to !== id;
  relations.follows = relations.follows.filter(others);
  relations.requests = relations.requests.filter(others);
  relations.blocks = relations.blocks.filter(others);
  for (const { to } of asked) countRequests(to);
});
