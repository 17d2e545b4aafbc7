import type { LightSpotReply } from '@/api/operations/shared';
import { lists } from '@/store/ui/userPage/slice';
import { releaseLists, reloadTab, takeLists } from '@/store/ui/userPage/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const pageOf = (id: number) => ({ spots: [{ model_type: 'spot', id } as LightSpotReply], meta: { next_page: 2 } });
const [A, B] = [
  { pageId: 'a', userId: 1 },
  { pageId: 'b', userId: 2 },
];

function start() {
  const { User } = fakeBackend({
    User: {
      fetchUserVisitedItems: pageOf,
      fetchMatchedVisitedItems: pageOf,
      fetchUserVisitedCount: (id) => ({ total_count: id, matched_count: id }),
    },
  });
  const { dispatch, getState } = testStore();
  return { User, dispatch, visited: () => getState().ui.userPage.visited };
}

it('keeps the late answers and the closing of one page away from the lists of the next', async () => {
  const { User, dispatch, visited } = start();
  const [items, matched] = [hold(User.fetchUserVisitedItems), hold(User.fetchMatchedVisitedItems)];
  const counts = hold(User.fetchUserVisitedCount);
  dispatch(takeLists(A, 'vrid=5'));
  const ofA = dispatch(reloadTab('visited'));
  await matched.fail();

  dispatch(takeLists(B));
  await dispatch(reloadTab('visited'));
  await items.answer(pageOf(1));
  await counts.answer({ total_count: 1, matched_count: 1 });
  dispatch(releaseLists(A.pageId));

  // A failure would make A's filter put its former lists back.
  expect(await ofA).toBe(true);
  expect(visited()).toMatchObject({
    recordIds: ['spot-2'],
    matchedRecordIds: ['spot-2'],
    totalCount: 2,
    regionId: undefined,
    loading: false,
  });
});

it('asks with the conditions of a link, and leaves only order and prefecture to the next page', async () => {
  const { User, dispatch, visited } = start();
  dispatch(takeLists(A, 'vdrid=26&vaids=3&vgmr=4&vorder=hrr'));
  dispatch(lists.visited.setFilterType('matched'));
  await dispatch(reloadTab('visited'));
  const request = { order_type: 'high_review_rating', area_ids: [3], genre_ids: [], gm_rating: 4 };
  expect(User.fetchMatchedVisitedItems.mock.calls).toEqual([[1, 1, request]]);

  dispatch(releaseLists(A.pageId));
  expect(visited()).toEqual({
    ...testStore().getState().ui.userPage.visited,
    defaultRegionId: 26,
    tempDefaultRegionId: 26,
    orderType: 'high_review_rating',
    tempOrderType: 'high_review_rating',
  });
});
