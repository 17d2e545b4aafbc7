/*
 * Answers the app's calls about following: requests, following and unfollowing, pinning, and three
 * searches over users. The state is the shared `relations`, whose lists of follows and requests
 * the handlers change through helpers or in place. After a request is cut, `countRequests` runs
 * for the user it was sent to. Each search picks its own users and fields, then shares one step
 * that filters and pages. User replies start from `summary`, with the caller's relation spread
 * over it.
 */
import { EFollowResult } from '@/api/enums';
import { followOperations, type UserPage, type UserSummary } from '@/api/operations/follow';
import { CREATORS } from '../data/people';
import { type Caller, found, group, pageOf } from './handlers';
import { countRequests, cut, follow, has, relations, relationTo, strangersTo, unfollow } from './relations';
import { previewFor } from './sharing';
import { spotPicture } from './spotRecords';
import { type Account, allUsers, userOf } from './state';
import { listOf } from './userLists';

export const summary = ({ picture }: Caller, user: Account): UserSummary => ({
  id: user.id,
  external_id: user.external_id,
  display_name: user.display_name,
  user_thumbnail: picture(user.image_uri),
  share_type: user.share_type,
  is_ambassador: CREATORS.some(({ id }) => id === user.id),
});

/**
 * Entries without a spot drop out before the cut to four, so they do not use up a place.
 */
const spotPictures = (caller: Caller, owner: Account) =>
  previewFor(caller.user, owner, listOf(owner, 'pilvo'))
    .flatMap(({ spot }) => spot ?? [])
    .slice(0, 4)
    .map((spot) => spotPicture(caller, spot));

/** A page of the users whose name or public id holds the keyword. */
function search<T>(users: Account[], page: number, keyword: string, show: (user: Account) => T): UserPage<T> {
  // An empty keyword matches everybody, since every text includes the empty one. The name and the
  // id are joined by a space, so a keyword may also run from the end of one into the other.
  const wanted = keyword.trim().toLowerCase();
  const { items, meta } = pageOf(
    users.filter(({ display_name, external_id }) => `${display_name} ${external_id}`.toLowerCase().includes(wanted)),
    page,
  );
  // `show` runs on the page's users only, which spares the previews of all the others.
  return { users: items.map(show), ...meta };
}

/** Takes the request from the list. Only the user it was sent to can answer it. */
function answer({ user }: Caller, requestId: number) {
  // A request sent to somebody else ends in the same 404 as an unknown id.
  const request = found(
    relations.requests.find(({ id, to }) => id === requestId && to === user.id),
    'Request',
  );
  cut(relations.requests, request.from, request.to);
  countRequests(user.id);
  return request;
}

export const follows = group(followOperations, {
  approveRequest(caller, { request_id }) {
    const { from, to } = answer(caller, request_id);
    // A pair keeps a single link. If the sender follows already, that link stays as it is, with
    // its pin.
    if (!has(relations.follows, from, to)) relations.follows.push({ from, to, pinned: false });
  },

  // `void` drops the request that `answer` returns, so the reply has no body.
  denyRequest: (caller, { request_id }) => void answer(caller, request_id),

  fetchFollowRequests(caller, page) {
    // `filter` makes a new array, so `reverse` leaves the stored order alone. The last requests in
    // the list come first.
    const { items, meta } = pageOf(relations.requests.filter(({ to }) => to === caller.user.id).reverse(), page);
    return {
      ...meta,
      users: items.map(({ id, from }) => ({
        ...summary(caller, userOf(from)),
        ...relationTo(caller.user, from),
        request_id: id,
      })),
    };
  },

  follow: ({ user }, { user_id }) => ({
    result: { follows: EFollowResult.success, asked: EFollowResult.request, denied: EFollowResult.denied }[
      follow(user, userOf(user_id))
    ],
  }),

  // The arguments are turned round against `unfollow` below: here the other user is the one who
  // follows.
  removeFollower: ({ user }, { user_id }) => unfollow(user_id, user.id),

  searchFollowers(caller, page, { keyword }) {
    const { user } = caller;
    const followers = allUsers().filter(({ id }) => has(relations.follows, id, user.id));
    return search(followers, page, keyword, (one) => ({ ...summary(caller, one), ...relationTo(user, one.id) }));
  },

  searchFollowingUsers(caller, page, { keyword }) {
    const { user } = caller;
    const isPinned = ({ id }: Account) =>
      relations.follows.some(({ from, to, pinned }) => from === user.id && to === id && pinned);
    // Sorting comes before paging, so pinned users fill the first page. With b pinned and a not, 1
    // - 0 puts b first; equal ones keep the order of `allUsers`, as the sort is stable.
    const followed = allUsers()
      .filter(({ id }) => has(relations.follows, user.id, id))
      .sort((a, b) => Number(isPinned(b)) - Number(isPinned(a)));
    return search(followed, page, keyword, (one) => ({
      ...summary(caller, one),
      ...relationTo(user, one.id),
      pinned: isPinned(one),
      like_count: previewFor(user, one, listOf(one, 'pilvo')).length,
      visited_count: previewFor(user, one, listOf(one, 'visited')).length,
      spot_hero_images: spotPictures(caller, one),
    }));
  },

  searchUnfollowingUsers(caller, page, { keyword }) {
    const { user } = caller;
    return search(strangersTo(user), page, keyword, (one) => ({
      ...summary(caller, one),
      ...relationTo(user, one.id),
      spot_hero_images: spotPictures(caller, one),
      ig_account_name: one.ig_account_name,
      twitter_account_name: one.twitter_account_name,
      tiktok_account_name: one.tiktok_account_name,
    }));
  },

  unfollow({ user }, { user_id }) {
    unfollow(user.id, user_id);
    // A request that still waits goes too, or the other user could approve it after the caller has
    // backed out.
    cut(relations.requests, user.id, user_id);
    countRequests(user_id);
  },

  updatePin({ user }, { user_id, pinned }) {
    // `find` gives the stored link itself, so the assignment below changes the state.
    const link = relations.follows.find(({ from, to }) => from === user.id && to === user_id);
    found(link, 'Followed user').pinned = pinned;
  },
});
