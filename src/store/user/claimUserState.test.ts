import { actions as searchHistories } from '@/store/searchHistories/slice';
import { claimUserState } from '@/store/user/claimUserState';
import { testStore } from '@/testing/testStore';

test.each([
  ['ann', 'ann', 1],
  ['ann', 'bob', 0],
  ['ann', undefined, 0],
  // An older version of the app noted no owner.
  [undefined, 'ann', 1],
])("of %s's searches, %s finds %i", (owner, next, left) => {
  const store = testStore();
  store.dispatch(claimUserState(owner));
  store.dispatch(searchHistories.addHistory({ freeText: '海' }));
  store.dispatch(claimUserState(next));
  expect(store.getState().searchHistories.histories).toHaveLength(left);
  expect(store.getState().appParam.userStateOwner).toBe(next);
});
