/*
 * Checks that paged lists neither lose nor bring back entries when the server's list changes
 * between or during page loads. `changingBackend` plays a server with one numbered list behind
 * many endpoints, whose page and change answers can be held back. A `List` pairs a page thunk with
 * the selector of its state, so one test body runs over plans, members, followers, playlists and
 * spots. The tests load pages, make a change, load again and compare the numbers in the store with
 * those on the server.
 */
import type { AxiosResponse } from 'axios';
import { sendRemoval } from '@/api/removals';
import { updatePlanStartDate } from '@/store/plan/changeDateForm/thunks';
import { dropSchedule, fetchSchedules } from '@/store/plan/detail/thunks';
import { deletePlan, fetchMyPlans, reloadMyPlans, unpinnedPlan } from '@/store/plan/mypilvo/thunks';
import { deleteSchedule } from '@/store/plan/scheduleDetail/thunks';
import { refreshAfterSave } from '@/store/plan/scheduleForm/saving';
import { fetchMembers, removeMember } from '@/store/planMembers/thunks';
import { changePinned } from '@/store/playlist/thunks';
import { fetchPlaylists } from '@/store/playlists/thunks';
import type { RootState } from '@/store/rootReducer';
import { convertLightSpot } from '@/store/savedSpots/records';
import {
  fetchFollowers,
  fetchFollowingUsers,
  fetchUnfollowingUsers,
  reloadFriendLists,
  removeFollower,
  updatePinUser,
} from '@/store/share/thunks';
import type { AppThunk } from '@/store/store';
import { deleteItems, fetchItems, pinned } from '@/store/ui/mypilvo/thunks';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { follow } from '@/store/user/thunks';
import { fakeBackend, httpError } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const SIZE = 3;

/** A backend whose lists all hold these entries. Any change takes the first one out, moves it to the end or pins it. */
function changingBackend(kind: 'leaves' | 'moves' | 'stays' = 'leaves') {
  // With three to a page the pages are 1–3, 4–6 and 7–8. Once 1 has left they are 2–4, 5–7 and 8,
  // so merely asking for page 2 next would skip 4. That gap is what most tests here look for.
  let ids = [1, 2, 3, 4, 5, 6, 7, 8];
  let isChanged = false;
  let way = Promise.resolve();
  let changeWay = Promise.resolve();
  const change = async () => {
    // Changes of every kind, even a follow or an unpin, are sent through the app's own
    // `sendRemoval`, so the lists meet them as they would with real requests.
    const { data } = await sendRemoval({ url: '', options: {} }, async () => {
      isChanged = true;
      // The list changes before the answer is awaited, so a slow or failed answer still belongs to
      // a change that took place. "leaves" gives 2–8, "moves" gives 2–8 and then 1, and "stays"
      // keeps the order and only makes entry 1 pinned.
      if (kind !== 'stays') ids = [...ids.slice(1), ...(kind === 'moves' ? ids.slice(0, 1) : [])];
      await changeWay;
      // One answer serves all the changes, so it carries the fields of several kinds of reply at
      // once.
      return { data: { result: 0, plan: { id: 9 }, item: { id: 1 }, playlist: { id: 1 } } } as AxiosResponse;
    });
    return data;
  };
  /** One form serves all lists. It is made at once, and may be long on its way. */
  const pageOf = async (page: number) => {
    // Entries are cut out before `way` is awaited. A delayed page therefore shows the list as it
    // was when asked for, which is how a stale page comes about.
    const entries = ids.slice((page - 1) * SIZE, page * SIZE).map((id) => {
      return { id, user_id: id, model_type: 'spot', pinned: id === 1 && isChanged };
    });
    // With eight entries page 2 ends at 6, so 3 follows; page 3 would end at 9, so the answer is
    // null.
    const next_page = page * SIZE < ids.length ? page + 1 : null;
    await way;
    // The same entries appear under several names, and the next page both at the top and in
    // `meta`, because the endpoints differ in the shape of their replies.
    return { items: entries, users: entries, playlists: entries, next_page, meta: { next_page } };
  };
  const searchFollowers = jest.fn(pageOf);
  fakeBackend({
    Plan: {
      searchPlans: pageOf,
      fetchPlanSchedules: (_: number, page: number) => pageOf(page),
      fetchPlanMembers: (_: number, page: number) => pageOf(page),
      ...{ deletePlan: change, unpinnedPlan: change, updatePlanDate: change },
      ...{ deleteSchedule: change, removePlanMember: change },
    },
    Follow: {
      ...{ searchFollowers, searchFollowingUsers: pageOf, searchUnfollowingUsers: pageOf },
      ...{ follow: change, updatePin: change, removeFollower: change },
    },
    Playlist: { fetchMypilvoPlaylists: ({ page }: { page: number }) => pageOf(page), pinnedPlaylist: change },
    Spot: { fetchEvaluateLightSpots: pageOf },
    MySpot: { bulkDeleteEvaluates: change },
    Evaluate: { updateEvaluatePinned: change },
  } as never);
  return {
    searchFollowers,
    ids: () => ids,
    /** Pages asked for from now on arrive only after the function that this gives is called. */
    delayPages() {
      // A promise runs its executor at once, so `arrive` is set before it is returned. Requests
      // already made hold the former promise and aren't delayed.
      let arrive!: () => void;
      way = new Promise((resolve) => (arrive = resolve));
      return arrive;
    },
    /** The same for the answers to changes, which have happened by then. */
    delayAnswers() {
      let arrive!: () => void;
      let fail!: (error: Error) => void;
      // Changes made from now on wait for this promise. Resolving it lets the answer through;
      // rejecting it makes the request fail although the list has changed.
      changeWay = new Promise((resolve, reject) => ([arrive, fail] = [resolve, reject]));
      return { arrive, fail };
    },
  };
}

// Restores the clock even after a failed test, since other tests here wait on a real
// `setImmediate`.
afterEach(() => jest.useRealTimers());

/**
 * `fetch` loads one page, and `select` finds the list's state, in which `isOutdated` may be
 * absent.
 */
type List = [
  fetch: (page: number) => AppThunk<Promise<unknown>>,
  select: (state: RootState) => { recordIds: unknown[]; isOutdated?: boolean },
];

const plans: List = [fetchMyPlans, ({ plan }) => plan.mypilvo];
const items: List = [(page) => fetchSchedules(9, page), ({ plan }) => plan.detail.schedules.allData];
const members: List = [(page) => fetchMembers(9, page), (state) => state.planMembers];
const find: List = [fetchUnfollowingUsers, ({ share }) => share.unfollowings];
const following: List = [fetchFollowingUsers, ({ share }) => share.followings];
const follower: List = [fetchFollowers, ({ share }) => share.followers];
const playlists: List = [(page) => fetchPlaylists.mypilvo(page), (state) => state.playlists.mypilvo];
const spots: List = [(page) => fetchItems({ tab: 'pilvo' }, page), ({ ui }) => ui.mypilvo.pilvo];

const firstSpot = convertLightSpot({ model_type: 'spot', id: 1 } as never);
/**
 * Two steps: the server deletes the item, then `dropSchedule` takes it out of the store's list.
 * Tests must await both before looking at the list.
 */
const dropItem = (): AppThunk<Promise<unknown>> => async (dispatch) => {
  await dispatch(deleteSchedule(9, 1));
  dispatch(dropSchedule(9, 1));
};

/**
 * Keys may be plain numbers or texts such as "spot-1"; the digits at the end give 1 either way, so
 * all lists compare alike.
 */
const numbersIn = ({ recordIds }: { recordIds: unknown[] }) => recordIds.map((key) => Number(/\d+$/.exec(String(key))));

it.each<[string, List, () => AppThunk<Promise<unknown>>, 'leaves' | 'moves']>([
  ['a plan is deleted', plans, () => deletePlan(1), 'leaves'],
  ['a plan is unpinned', plans, () => unpinnedPlan(1), 'moves'],
  ['a plan gets an earlier date', plans, () => updatePlanStartDate(1, '2024-05-01'), 'moves'],
  ["a plan's item is deleted", items, dropItem, 'leaves'],
  ["a plan's member is removed", members, () => removeMember(9, 1), 'leaves'],
  ['somebody is followed', find, () => follow(1), 'leaves'],
  ['somebody whom one follows is unpinned', following, () => updatePinUser(1, false), 'moves'],
  ['a playlist is given up', playlists, () => changePinned(1, false), 'leaves'],
  ['a saved spot is deleted', spots, () => deleteItems(topScope, [firstSpot]), 'leaves'],
])('misses nothing on the next page after %s', async (_, [fetch, select], change, kind) => {
  const { ids } = changingBackend(kind);
  const { dispatch, getState } = testStore();
  await dispatch(fetch(1));
  await dispatch(change());
  await dispatch(fetch(2));
  // After either kind of change the server's first six are 2–7, and all must be in the store.
  // Order and further entries are left open, so an entry that moved to the end may still be
  // present.
  expect(numbersIn(select(getState()))).toEqual(expect.arrayContaining(ids().slice(0, 2 * SIZE)));
});

it.each<[string, List, () => AppThunk<Promise<unknown>>]>([
  ['a deleted plan', plans, () => deletePlan(1)],
  ['a deleted item', items, dropItem],
  ['a removed follower', follower, () => removeFollower(1)],
  ['a deleted spot', spots, () => deleteItems(topScope, [firstSpot])],
])('%s does not return with a page that left before', async (_, [fetch, select], change) => {
  const { delayPages } = changingBackend();
  const { dispatch, getState } = testStore();
  const arrive = delayPages();
  const loading = dispatch(fetch(1));
  // The page asked for above was cut from the old list and holds 1, 2 and 3; the change completes
  // before it arrives.
  await dispatch(change());
  arrive();
  await loading;
  // An exact match: 1 must be left out of the late page, and 4, which moved up onto the first
  // page, must be there.
  expect(numbersIn(select(getState()))).toEqual([2, 3, 4]);
});

it.each(['arrives late', 'is lost', 'never comes'] as const)(
  'misses nothing on the last page if the answer to a removal %s, for which no first page waits',
  async (fate) => {
    jest.useFakeTimers();
    const { delayAnswers, ids } = changingBackend();
    const { dispatch, getState } = testStore();
    for (const page of [1, 2]) await dispatch(fetchFollowers(page));
    const { arrive, fail } = delayAnswers();
    void dispatch(removeFollower(1));
    // Awaited while the removal's answer is still open. If a first page waited for it, the test
    // would hang here.
    await dispatch(fetchMyPlans(1));
    const loading = dispatch(fetchFollowers(3));
    // Advancing by 0 only lets pending promises run. For an answer that never comes, 3000 ms pass
    // on the false clock, within which the load has to stop waiting and go on.
    await jest.advanceTimersByTimeAsync(fate === 'never comes' ? 3000 : 0);
    if (fate === 'arrives late') arrive();
    // The answer fails, yet the follower is gone from the server's list, so the gap must be closed
    // in this case too.
    if (fate === 'is lost') fail(httpError(502));
    await loading;
    expect(getState().share.followers.recordIds).toEqual(expect.arrayContaining(ids()));
    // Time stands still, so this would not end if it waited for that answer again.
    await dispatch(fetchFollowers(3));
  },
);

// The held page was made before the change and says that entry 1 isn't pinned. It arrives after
// the pin has been stored and must not overwrite it.
it('a pinned spot stays pinned when a page arrives that left before', async () => {
  const { delayPages } = changingBackend('stays');
  const { dispatch, getState } = testStore();
  const arrive = delayPages();
  const loading = dispatch(fetchItems({ tab: 'pilvo' }, 1));
  await dispatch(pinned({ tab: 'pilvo' }, firstSpot, true));
  arrive();
  await loading;
  expect(getState().entities.lightSpots['spot-1']?.pinned).toBe(true);
});

it('makes up for many removals with few requests', async () => {
  const { searchFollowers, ids } = changingBackend();
  const { dispatch, getState } = testStore();
  for (const page of [1, 2]) await dispatch(fetchFollowers(page));
  for (const id of [1, 2, 3]) await dispatch(removeFollower(id));
  // Forgets the requests for the first two pages, so that only those made from here on count.
  searchFollowers.mockClear();
  await dispatch(fetchFollowers(3));
  // Without 1, 2 and 3 the server holds 4–8, which fill two pages. Two requests must do, where one
  // for each removal and one for the page itself would make four.
  expect(searchFollowers).toHaveBeenCalledTimes(2);
  expect(getState().share.followers.recordIds).toEqual(ids());
});

it.each<[string, List, () => AppThunk]>([
  ['joining a plan', plans, reloadMyPlans],
  ...[following, find, follower].map((list): [string, List, () => AppThunk] => ['blocking', list, reloadFriendLists]),
])('%s leaves a list as long as it was', async (_, [fetch, select], reload) => {
  const { ids } = changingBackend();
  const { dispatch, getState } = testStore();
  for (const page of [1, 2]) await dispatch(fetch(page));
  dispatch(reload());
  // `reload` gives no promise to wait for, so the test lets the pending promises run out before it
  // looks.
  await new Promise(setImmediate);
  // Both loaded pages must still be there, six entries with `page` at 2; a reload that fetched
  // just the first would leave three.
  expect(select(getState())).toMatchObject({ recordIds: ids().slice(0, 2 * SIZE), page: 2 });
});

it.each<[string, List, () => AppThunk]>([
  ['joining a plan', plans, reloadMyPlans],
  ["saving a plan's item", items, () => refreshAfterSave(9, [])],
  ['blocking somebody', follower, reloadFriendLists],
])('a list that fails to load after %s is due until it has loaded', async (_, [, select], reload) => {
  let isDown = true;
  const answer = () => (isDown ? Promise.reject(httpError(500)) : { items: [], users: [] });
  fakeBackend({ Plan: { searchPlans: answer, fetchPlanSchedules: answer }, Follow: { searchFollowers: answer } });
  const { dispatch, getState } = testStore();
  // The loop assigns the outer `isDown`, which `answer` reads at each request: the first round
  // fails with a 500, the second succeeds with empty lists.
  for (isDown of [true, false]) {
    dispatch(reload());
    await new Promise(setImmediate);
    // `isOutdated` may be undefined, so it is made a boolean first. It has to stay set after the
    // failure and go away after the success.
    expect(!!select(getState()).isOutdated).toBe(isDown);
  }
});
