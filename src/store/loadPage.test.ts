/*
 * Checks which answers `loadPage` lets into a list when requests overlap, fail or are reset. Each
 * test builds a store with two lists, starts requests through `ask` and answers them by hand in
 * the order under test. What then counts is the list's state: its ids, its page and whether it is
 * still loading.
 */
import { configureStore, Tuple } from '@reduxjs/toolkit';
import type { InfluencerRecord } from '@/store/influencers/records';
import { loadPage } from '@/store/loadPage';
import { pagedList } from '@/store/paginatedList';
import { resetAllStates, sessionThunks } from '@/store/requests';

/**
 * Both lists use one table but differ in name. Requests are told apart by name, so those of one
 * list leave the other's alone.
 */
const list = pagedList('Influencers/main', 'influencers');
const other = pagedList('Influencers/list', 'influencers');

function setUp() {
  const store = configureStore({
    reducer: { list: list.reducer, other: other.reducer },
    // This replaces the toolkit's default middleware, so `sessionThunks` alone has to handle the
    // thunks.
    middleware: () => new Tuple(sessionThunks),
  });
  /** Asks for a page and gives what the test needs to answer when it likes. */
  const ask = (page: number, of = list) => {
    // The `!` holds because a promise runs its executor at once: both functions are set before
    // `ask` returns.
    let answer!: (ids: number[], nextPage?: number) => void;
    let fail!: (error: Error) => void;
    const reply = new Promise<{ records: InfluencerRecord[]; nextPage?: number }>((resolve, reject) => {
      answer = (ids, nextPage) => resolve({ records: ids.map((userId) => ({ userId }) as InfluencerRecord), nextPage });
      fail = reject;
    });
    // `fetchPage` ignores its page number and gives the same reply each time, so a test has to
    // answer only once.
    const result = store.dispatch(loadPage(of, page, () => reply) as never) as unknown as Promise<boolean>;
    return { result, answer, fail };
  };
  return { store, ask, shown: () => store.getState().list };
}

test('the newest request for a list wins, whatever the order of the answers', async () => {
  const { ask, shown } = setUp();
  const beforeLast = ask(1);
  // Page 1 is still under way, so `loadPage` returns true at once and never reads this reply.
  const laterPage = ask(2);
  const last = ask(1);

  beforeLast.answer([1, 2], 2);
  await beforeLast.result;
  // An overtaken request must not end the loading either, since the newest one is still open.
  expect(shown()).toMatchObject({ recordIds: [], loading: true });

  last.answer([7, 8], 2);
  await last.result;
  laterPage.answer([3], 3);
  await laterPage.result;
  expect(shown()).toEqual({ recordIds: [7, 8], loading: false, hasNext: true, page: 1 });

  const next = ask(2);
  // No `nextPage` means `hasNext: false`. Entry 8 is on both pages, yet the list keeps it once.
  next.answer([8, 9]);
  await next.result;
  expect(shown()).toEqual({ recordIds: [7, 8, 9], loading: false, hasNext: false, page: 2 });
});

test('lists don’t overtake each other, and a failure keeps what is there', async () => {
  const { ask, shown, store } = setUp();
  const [mine, others] = [ask(1), ask(1, other)];
  mine.answer([1], 2);
  others.answer([5]);
  expect(await Promise.all([mine.result, others.result])).toEqual([true, true]);
  const failing = ask(2);
  failing.fail(new Error('no network'));
  expect(await failing.result).toBe(false);
  // `page` and `hasNext` stay as page 1 left them, so page 2 can be asked for again.
  expect(shown()).toEqual({ recordIds: [1], loading: false, hasNext: true, page: 1, error: 'no network' });
  expect(store.getState().other.recordIds).toEqual([5]);
});

test.each([
  ['a logout', resetAllStates()],
  ['the list was cleared', list.actions.clearRecords()],
])('an answer that comes after %s is dropped', async (_, reset) => {
  const { ask, shown, store } = setUp();
  const request = ask(1);
  store.dispatch(reset);
  request.answer([1]);
  // Promise callbacks run before `setImmediate`, so an answer that was wrongly kept would show by
  // now.
  await new Promise(setImmediate);
  expect(shown().recordIds).toEqual([]);
});

test('a cleared list has stopped loading', () => {
  const { ask, shown, store } = setUp();
  // This request is never answered, so only the clearing can have ended the loading.
  ask(1);
  store.dispatch(list.actions.clearRecords());
  expect(shown().loading).toBe(false);
});

test('a later page that is asked for during a refresh leaves no gap', async () => {
  const { ask, shown } = setUp();
  // Page 4 is asked for while page 1 is open. If it were added, the list would jump from page 1 to
  // page 4.
  const [refresh, fourth] = [ask(1), ask(4)];
  refresh.answer([1], 2);
  fourth.answer([4], 5);
  await Promise.all([refresh.result, fourth.result]);
  expect(shown()).toEqual({ recordIds: [1], loading: false, hasNext: true, page: 1 });
});
