/*
 * Runs the partner's side of the picker against a fake backend that answers page and count
 * separately. `setUp` chooses partner 2 first, because the requests take the user from the store.
 * Answers are then held or made to fail, to see what reaches the list and what the load resolves
 * to.
 */
import type { LightSpotReply } from '@/api/operations/shared';
import { choosePartner, reloadOwner } from '@/store/ui/dmUserPage/thunks';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const page = (id: number) => ({ spots: [{ id, model_type: 'spot' } as LightSpotReply], meta: { next_page: 2 } });

function setUp() {
  const backend = fakeBackend({
    User: {
      fetchUserPilvoItems: () => page(7),
      fetchUserPilvoCount: () => ({ total_count: 21, matched_count: 0 }),
    },
  });
  const store = testStore();
  store.dispatch(choosePartner(2));
  return {
    backend,
    store,
    load: () => store.dispatch(reloadOwner('pilvo', 'user')),
    list: () => store.getState().ui.dmUserPage.pilvo,
  };
}

test('nothing of the former partner shows under another, not even an answer that comes late', async () => {
  const { backend, store, load, list } = setUp();
  await load();
  expect(list()).toMatchObject({ userRecordIds: ['spot-7'], userCount: 21 });

  // Holding both requests lets the partner change while they are under way. The answers differ
  // from the first ones, 8 for 7 and 22 for 21, so a leak would show in the list.
  const [items, count] = [hold(backend.User.fetchUserPilvoItems), hold(backend.User.fetchUserPilvoCount)];
  const late = load();
  store.dispatch(choosePartner(3));
  await items.answer(page(8));
  await count.answer({ total_count: 22, matched_count: 0 });
  await late;
  expect(list()).toMatchObject({ userRecordIds: [], userCount: 0, userHasNext: false, userLoading: false });
});

test.each([
  [403, true],
  [500, false],
])('a partner who shares nothing is no failure: after a %i the load says %s', async (status, isLoaded) => {
  const { backend, load } = setUp();
  // Page and count both have to fail with the status, since the load joins the results of the two.
  for (const operation of [backend.User.fetchUserPilvoItems, backend.User.fetchUserPilvoCount]) {
    operation.mockRejectedValue(httpError(status));
  }
  expect(await load()).toBe(isLoaded);
});
