/*
 * Runs the follow lists and their thunks against a fake backend and a real store, then checks the
 * state that results. Many cases turn on timing: `hold` keeps a reply back so that another action
 * can come in between. The rest check that a change to one person reaches each list and table that
 * knows of them.
 */
import { resetAllStates } from '@/store/requests';
import { actions } from '@/store/share/slice';
import {
  denyRequest,
  fetchFollowers,
  fetchFollowingUsers,
  fetchRequests,
  fetchUnfollowingUsers,
  removeFollower,
} from '@/store/share/thunks';
import { block, follow, unblock, unfollow } from '@/store/user/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

it('marks a count that has grown until the page of its user is opened', async () => {
  const { searchFollowingUsers } = fakeBackend().Follow;
  const store = testStore();
  const markedAt = async (like_count: number) => {
    searchFollowingUsers.mockReturnValueOnce({ users: [{ id: 7, like_count, visited_count: 0 }] });
    await store.dispatch(fetchFollowingUsers());
    return store.getState().share.countCache[7]?.isUpdatedLike;
  };

  // 5 is news because nothing was known before. 3 is less than 5, yet the mark stays, as nobody
  // has opened the page.
  expect([await markedAt(5), await markedAt(3)]).toEqual([true, true]);
  store.dispatch(actions.clearUpdated(7));
  // After clearing, 3 equals the last count and isn't news, 4 is more than 3 and is, and 0 removes
  // the mark.
  expect([await markedAt(3), await markedAt(4), await markedAt(0)]).toEqual([false, true, false]);
  expect(store.getState().share.countCache[7]?.isUpdatedVisited).toBe(false);
});

it('takes nothing from an overtaken first fetch, not even its end', async () => {
  const { searchFollowingUsers } = fakeBackend().Follow;
  const store = testStore();
  const [older, newer] = [hold(searchFollowingUsers), hold(searchFollowingUsers)];
  store.dispatch(fetchFollowingUsers(1, 'a'));
  store.dispatch(fetchFollowingUsers(1, 'ab'));

  // The older answer arrives while the newer request is still open, so neither its ids nor its
  // counts may be stored, and the first fetch isn't over yet.
  await older.answer({ users: [{ id: 1, like_count: 9 }] });
  expect(store.getState().share.followings).toMatchObject({ recordIds: [], doneFirstFetch: false });
  expect(store.getState().share.countCache).toEqual({});

  // The newest request ends the first fetch even when it fails; otherwise the list would go on
  // waiting.
  await newer.fail();
  expect(store.getState().share.followings).toMatchObject({ loading: false, doneFirstFetch: true });
});

// The reset comes while the request is under way. Its answer belongs to the state before and must
// leave the new one as it began.
it("doesn't end the next user's wait with the former one's fetch", async () => {
  const held = hold(fakeBackend().Follow.searchFollowingUsers);
  const store = testStore();
  store.dispatch(fetchFollowingUsers());
  store.dispatch(resetAllStates());
  await held.answer({ users: [{ id: 1 }] });
  expect(store.getState().share.followings).toMatchObject({ recordIds: [], doneFirstFetch: false });
});

// The last column is what the list holds at the end: removed followers disappear from it, while
// denied requests keep their place.
it.each([
  ['followers', fetchFollowers, removeFollower, [4, 5, 6, 7]],
  ['requests', fetchRequests, denyRequest, [1, 2, 3, 4, 5, 6, 7]],
] as const)('misses nobody between two pages of the %s after some have left', async (list, fetch, dismiss, listed) => {
  // Each person's `request_id` equals the `id`, so one series of numbers serves both dismissals.
  const users = [1, 2, 3, 4, 5, 6, 7].map((id) => ({ id, request_id: id }));
  // Two to a page: page 2 is `slice(2, 4)`, ids 3 and 4. Once three people have left, only 4 to 7
  // remain, and page 3 is `slice(4, 6)`, which is empty. Asking for page 3 alone would therefore
  // miss 5, 6 and 7.
  const pageOf = (page: number) => ({ users: users.slice(page * 2 - 2, page * 2) });
  // Ignores which id was dismissed; this works because the test dismisses 1, 2 and 3 in that
  // order.
  const dropFirst = () => void users.shift();
  fakeBackend({
    Follow: { searchFollowers: pageOf, fetchFollowRequests: pageOf, removeFollower: dropFirst, denyRequest: dropFirst },
  });
  const store = testStore();
  for (const page of [1, 2]) await store.dispatch(fetch(page));
  for (const id of [1, 2, 3]) await store.dispatch(dismiss(id));
  await store.dispatch(fetch(3));
  expect(store.getState().share[list].recordIds).toEqual(listed);
});

// Result 0 means following at once, 1 a request that awaits an answer, and 2 neither. The thunk
// resolves to true for all three, so the flags alone tell them apart.
it.each([
  [0, { isFollowing: true, isRequesting: false }],
  [1, { isFollowing: false, isRequesting: true }],
  [2, { isFollowing: false, isRequesting: false }],
] as const)('shows what the backend made of a follow: result %d', async (result, flags) => {
  fakeBackend({ Follow: { searchFollowers: () => ({ users: [{ id: 7 }] }), follow: () => ({ result }) } });
  const store = testStore();
  await store.dispatch(fetchFollowers());
  expect(await store.dispatch(follow(7))).toBe(true);
  expect(store.getState().entities.followerResults[7]).toMatchObject(flags);
});

it('still knows of a request to follow after a page that left before it', async () => {
  const asked = () => ({ users: [{ id: 7, is_requesting: true }] });
  const { Follow } = fakeBackend({ Follow: { searchFollowers: asked, follow: () => ({ result: 1 }) } });
  const { dispatch, getState } = testStore();
  const page = hold(Follow.searchFollowers);
  void dispatch(fetchFollowers());
  await dispatch(follow(7));
  // This page was asked for before the follow and doesn't mention the request; it must not wipe
  // out the flag.
  await page.answer({ users: [{ id: 7 }] });
  expect(getState().entities.followerResults[7]?.isRequesting).toBe(true);
});

it.each([
  ['unfollowed', unfollow, [7]],
  ['blocked', block, []],
] as const)('knows of somebody who is %s in the neighbouring lists too', async (_, change, stillFollowers) => {
  const people = () => ({ users: [{ id: 7, is_following: true }] });
  fakeBackend({
    Follow: { searchFollowingUsers: people, searchFollowers: people, unfollow: () => ({}) },
    User: { blockUser: () => ({}) },
  });
  const { dispatch, getState } = testStore();
  await dispatch(fetchFollowingUsers());
  await dispatch(fetchFollowers());
  await dispatch(change(7));
  const { share, entities } = getState();
  // Either change empties the list of followed people, but only a block also takes the person out
  // of the followers.
  expect([share.followings.recordIds, share.followers.recordIds]).toEqual([[], stillFollowers]);
  // Holds for the blocked person too: the record is still in the table although the list no longer
  // names it.
  expect(entities.followerResults[7]?.isFollowing).toBe(false);
});

it.each([
  ['unfollowed', unfollow],
  ['no longer blocked', unblock],
])('loads the find list anew for somebody who is %s, unless it shows them already', async (_, change) => {
  fakeBackend({
    Follow: { searchUnfollowingUsers: () => ({ users: [{ id: 7 }] }), unfollow: () => ({}) },
    User: { unblockUser: () => ({}) },
  });
  const { dispatch, getState } = testStore();
  await dispatch(fetchUnfollowingUsers());
  // User 7 is already in the find list, so it needs no new load. User 8 is not, and only a new
  // load can bring them in.
  await dispatch(change(7));
  expect(getState().share.unfollowings.isOutdated).toBeFalsy();
  await dispatch(change(8));
  expect(getState().share.unfollowings.isOutdated).toBe(true);
});

it('no late answer to a follow undoes the block that came after it', async () => {
  const users = () => ({ users: [{ id: 7 }] });
  const { Follow } = fakeBackend({ Follow: { searchUnfollowingUsers: users }, User: { blockUser: () => ({}) } });
  const { dispatch, getState } = testStore();
  await dispatch(fetchUnfollowingUsers());
  const late = hold(Follow.follow);
  void dispatch(follow(7));
  expect(await dispatch(block(7))).toBe(true);
  // Result 0 would normally set `isFollowing`, but the block was made later and has to prevail.
  await late.answer({ result: 0 });
  expect(getState().entities.unfollowingResults[7]?.isFollowing).toBe(false);
});
