/*
 * Checks how `fetchMatches` treats overlapping polls, late results and pages that shift after a
 * follow. Replies are held back or computed by a fake backend, and the tests then read the
 * matching slice together with the users' follow marks.
 */
import { clearStatus, fetchMatches } from '@/store/matching/thunks';
import { follow } from '@/store/user/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

/**
 * Each `hold` is set up before the first dispatch, so that the polls are all open together and can
 * be answered one by one.
 */
function polling(times: number) {
  const { fetchMatchingUsers } = fakeBackend({ Follow: { follow: () => ({ result: 0 }) } }).Matching;
  const store = testStore();
  const polls = Array.from({ length: times }, () => hold(fetchMatchingUsers));
  polls.forEach(() => store.dispatch(fetchMatches()));
  return { store, polls };
}

const result = { result: 'success' as const, items: [{ id: 7 }] };

it('hears the oldest poll, and after its result no other', async () => {
  const { store, polls } = polling(3);
  await polls[0]!.answer(result);
  // The mark is set between two results. If the second were stored, its freshly converted user
  // would have `isFollowing: false` again.
  await store.dispatch(follow(7));
  await polls[1]!.answer(result);
  // Were this reply heard, it would set the status back to "processing".
  await polls[2]!.answer({ result: 'processing' });

  expect(store.getState().matching).toMatchObject({ status: 'success', recordIds: [7], loading: false });
  expect(store.getState().entities.matchingUsers[7]?.isFollowing).toBe(true);
});

it('goes on waiting after a reply without a list, and after a result that comes too late', async () => {
  const { store, polls } = polling(2);
  // A success without `items` is no result, so the status must not change.
  await polls[0]!.answer({ result: 'success' });
  expect(store.getState().matching.status).toBe('processing');

  store.dispatch(clearStatus());
  await polls[1]!.answer(result);
  expect(store.getState().matching).toMatchObject({ status: 'processing', recordIds: [], loading: false });
});

it.each([
  ['drops', [2, 3, 4]],
  ['keeps', [1, 2, 3, 4]],
])('misses neither a match nor a mark on the next page if the backend %s a followed one', async (_, after) => {
  let ids = [1, 2, 3, 4];
  // Pages have two entries. Once 1 is dropped, page 2 holds only 4, and 3 has moved up to page 1,
  // so that page must be fetched again. If 1 is kept, the repeated page brings it unmarked, and
  // `fetchMatches` has to filter it out.
  const fetchMatchingUsers = (page: number) => ({
    ...result,
    items: ids.slice(page * 2 - 2, page * 2).map((id) => ({ id })),
  });
  fakeBackend({ Follow: { follow: () => ({ result: 0 }) }, Matching: { fetchMatchingUsers } });
  const store = testStore();
  await store.dispatch(fetchMatches(1));
  await store.dispatch(follow(1));
  ids = after;
  await store.dispatch(fetchMatches(2));

  expect(store.getState().matching.recordIds).toEqual([1, 2, 3, 4]);
  expect(store.getState().entities.matchingUsers[1]?.isFollowing).toBe(true);
});
