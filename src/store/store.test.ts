import AsyncStorage from '@react-native-async-storage/async-storage';
import type { store as Store, persistor as Persistor } from '@/store/store';

// A browser's storage does all that a phone's does, and more.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), hasTabs: true }));

const action = (type: string, payload?: unknown) => ({ type, payload });

/** The app as it starts from what the device holds: every module anew, only the storage stays. */
async function start() {
  jest.resetModules();
  jest.doMock('@react-native-async-storage/async-storage', () => ({ __esModule: true, default: AsyncStorage }));
  const { store, persistor } = require('@/store/store') as { store: typeof Store; persistor: typeof Persistor };
  await new Promise<void>((resolve) => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    check();
  });
  return { store, persistor };
}

const onDevice = async () => JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

// Each start waits up to five seconds for the device's storage: the clock stands still, so no test waits for that.
beforeEach(() => jest.useFakeTimers());
beforeEach(() => AsyncStorage.clear());

test('after a logout nothing of the former user is left, and the next user goes on with the device', async () => {
  const SECRET = 'what the first user wrote';
  const first = await start();
  const records = (table: string, record: object) => ({ entities: { [table]: { 1: record } }, result: [1] });
  for (const each of [
    action('appParams/setLocale', 'ko'),
    action('appParams/setShownAutoMatching'),
    action('regions/setRecords', records('regions', { id: 1, name: '東京' })),
    action('User/setMyUser', { id: 1, display_name: SECRET }),
    action('Evaluates/setRecords', records('evaluates', { spotId: 1, reviewText: SECRET })),
    action('IgEvaluates/setRecords', records('igEvaluates', { ig_spot_id: 1, reviewText: SECRET })),
    action('Plan/mypilvo/setRecords', records('plans', { id: 1, title: SECRET })),
    { ...action('SpotMemo/base/setMemo', SECRET), meta: { key: 'spot/memo' } },
    action('DirectMessageRooms/setDraft', { roomId: 'r', text: SECRET }),
    action('searchHistories/addHistory', { key: 1, freeText: SECRET }),
    action('notice/fetch_personal_notices', { notices: [{ id: 1, title: SECRET }], unread_count: 1 }),
    action('UserNotification/setUserNotification', { dmUnreadCount: 4 }),
    action('Discovery/Filter/currentRegion/setTempRegionId', 47),
    action('Discovery/basic/setTempSearchType', 'geometry'),
    action('Discovery/basic/confirm'),
  ]) {
    first.store.dispatch(each);
  }
  await first.persistor.flush();
  expect(await onDevice()).toContain(SECRET);

  const fresh = (await start()).store;
  expect(fresh.getState().discovery.basic.searchType).toBe('geometry');

  first.store.dispatch(action('USER_LOGOUT'));
  await first.persistor.flush();
  const state = first.store.getState();
  expect(JSON.stringify(state)).not.toContain(SECRET);
  expect(await onDevice()).not.toContain(SECRET);
  expect(state.entities.regions[1]?.name).toBe('東京');
  expect(state.regions.recordIds).toEqual([1]);

  const second = await start();
  const { appParam, discovery, notices, searchHistories } = second.store.getState();
  expect(appParam).toMatchObject({ locale: 'ko', shownAutoMatchingModal: true });
  expect(discovery.basic).toMatchObject({ searchType: 'recommend', tempSearchType: 'recommend' });
  expect(discovery.currentRegion.filter.tempRegionId).toBe(1);
  expect([notices.hasNewMessage, searchHistories.histories]).toEqual([false, []]);

  // A logout must not end the saving, neither of whole states nor of parts.
  second.store.dispatch(action('USER_LOGOUT'));
  second.store.dispatch(action('Discovery/geometry/filter/setDistance', 2));
  second.store.dispatch(action('Discovery/basic/setTempSearchType', 'current_region'));
  second.store.dispatch(action('searchHistories/addHistory', { key: 2, freeText: '海' }));
  await second.persistor.flush();
  const third = (await start()).store.getState();
  expect(third.discovery.geometry.filter.distanceType).toBe(2);
  expect(third.discovery.basic.tempSearchType).toBe('current_region');
  expect(third.searchHistories.histories).toMatchObject([{ freeText: '海' }]);
});

test('two tabs of a browser leave each other’s changes alone, and a logout in one takes what both have stored', async () => {
  let searches = 0;
  const search = (freeText: string) => action('searchHistories/addHistory', { key: ++searches, freeText });
  const change = async ({ store, persistor }: Awaited<ReturnType<typeof start>>, ...changes: object[]) => {
    for (const each of changes) store.dispatch(each as ReturnType<typeof action>);
    await persistor.flush();
  };
  const stored = async () => {
    const { appParam, searchHistories } = (await start()).store.getState();
    return { ...appParam, searches: searchHistories.histories.map(({ freeText }) => freeText) };
  };
  await change(await start(), action('appParams/setUserStateOwner', 'ann'), search('川'), search('海'));
  const [one, other] = [await start(), await start()];
  await change(one, action('appParams/setLocale', 'ko'), search('山'));
  await change(other, action('appParams/setShownAutoMatching'), search('海'));
  await change(other, action('searchHistories/removeHistory', 1));
  expect(await stored()).toMatchObject({ locale: 'ko', shownAutoMatchingModal: true, searches: ['海', '山'] });

  await change(one, action('USER_LOGOUT'), action('appParams/setUserStateOwner'));
  // It still shows the former user.
  await change(other, action('appParams/setSwipped'), search('谷'));
  expect(await stored()).toMatchObject({ locale: 'ko', swipped: true, searches: [] });
});

test.each([
  ['no JSON', '{"appParam":"{\\"loc'],
  ['another type', '"text"'],
  ['parts of other types', { appParam: 7, notices: [], searchHistories: { histories: {} } }],
  [
    'fields of other types',
    { appParam: { locale: null, loginHistories: 'today' }, notices: { personalNotices: null } },
  ],
  ['unknown values', { appParam: { locale: 'tlh', loginHistories: [7] }, notices: { personalNotices: [null, 'x'] } }],
  [
    'earlier searches that no list can show',
    { searchHistories: { histories: [{ freeText: {} }, { areaIds: 3 }, { genreIds: [{}] }] } },
  ],
  ['an older version', { appParam: { locale: 'en' }, user: { initialized: true } }],
])('the app starts with a stored record that holds %s', async (_, stored) => {
  const text =
    typeof stored === 'string'
      ? stored
      : JSON.stringify(Object.fromEntries(Object.entries(stored).map(([key, part]) => [key, JSON.stringify(part)])));
  await AsyncStorage.setItem('persist:root', text);
  await AsyncStorage.setItem('persist:geometry', JSON.stringify({ filter: '{"distanceType":9,"genreIds":null}' }));
  await AsyncStorage.setItem('persist:discvoery', JSON.stringify({ basic: '{"searchType":"trending"}' }));
  jest.spyOn(console, 'error').mockImplementation();

  const { store } = await start();
  const { initialState } = require('@/store/appParam/slice');
  const { appParam, discovery, notices, searchHistories, user } = store.getState();
  expect(appParam).toEqual({ ...initialState(), locale: expect.stringMatching(/^(ja|en)$/) });
  expect(discovery.basic.searchType).toBe('recommend');
  expect(notices.personalNotices).toEqual([]);
  expect(searchHistories.histories).toEqual([]);
  expect(user.initialized).toBe(false);
  expect(discovery.geometry.filter).toMatchObject({ genreIds: [], tempDistanceType: 5 });
});
