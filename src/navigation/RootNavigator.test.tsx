/*
 * Renders the root navigator with a fake backend and a test store, and checks which screen is on
 * top as links, push messages and the sign-in state change. `MockScreen` replaces the lazily
 * loaded screens: it prints its route name and parameters, and a press on it goes back. A test
 * usually calls `start` to sign in and mount the app, `open` to deliver a link, and `current` to
 * read the screen last reported. Timers are fake, so delays pass only when a helper advances the
 * clock.
 */
import { useRoute } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { addEventListener, getInitialURL } from 'expo-linking';
import { useEffect, useState } from 'react';
import { Alert, Text } from 'react-native';
import { Provider } from 'react-redux';
import { useAppNavigation } from '@/components/navigation/useAppNavigation';
import { useDiscardQuestion } from '@/components/page/useDiscardQuestion';
import { useVisitedBadge } from '@/components/visitedBadge/VisitedBadgeProvider';
import { RootNavigator } from '@/navigation/RootNavigator';
import { useAuth } from '@/platform/identity/AuthProvider';
import { onMessageOpened, type PushMessage } from '@/platform/push';
import { screenViewEvent } from '@/platform/screenViewEvent';
import { actions as navigation } from '@/store/navigation/slice';
import { actions as appParam } from '@/store/appParam/slice';
import { resetAllStates } from '@/store/requests';
import { actions as userActions, initialState as initialUser } from '@/store/user/slice';
import { actions as counters } from '@/store/userNotification/slice';
import { fakeBackend, hold, httpError } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

jest.useFakeTimers();

/**
 * The keys are the external ids found in links, the `id`s are those the app works with.
 * `is_member` decides whether a join link still has to join.
 */
const plans: Record<string, object> = {
  mine: { id: 7, is_member: true },
  other: { id: 8, is_member: false },
  closed: { id: 9, is_member: false },
};
/**
 * Errors are told in two ways: this one is expected to be shown as it is, while the 404 of
 * `refuse` turns into a "not found" text.
 */
const outage = httpError(500);
const refuse = () => Promise.reject(httpError(404));
/**
 * The key `gone` makes a look-up fail; any other key gives the fixed id.
 */
const idUnlessGone = (key: unknown, id: number) => (key === 'gone' ? refuse() : { id });
const startBackend = () =>
  fakeBackend({
    Spot: { fetchSpot: (key) => idUnlessGone(key, 12) },
    Playlist: { cnvPaylistExtIdToId: (key) => idUnlessGone(key, 34) },
    Plan: {
      // `broken` brings the outage, a key of `plans` its plan, and an unknown one such as `Abc1` a
      // 404.
      fetchPlanByExtId(key) {
        if (key === 'broken') throw outage;
        return plans[key] ? { item: plans[key] } : refuse();
      },
      // Joining plan 9 is refused, yet its link must still open the plan, with `joined` false.
      joinPlanMember: (id) => (id === 9 ? refuse() : { item: {} }),
    },
    User: { fetchUserInfo: (...args) => idUnlessGone(args[2], 56) },
  });

// By default no link launches the app. The listeners are merely recorded, so that `open` can call
// them.
jest.mock('expo-linking', () => ({
  getInitialURL: jest.fn(async () => null),
  getLinkingURL: () => null,
  addEventListener: jest.fn(() => ({ remove() {} })),
}));
jest.mock('@/platform/config', () => ({
  ...jest.requireActual('@/platform/config'),
  LOCAL_SERVICES_URL: undefined,
  PILVO_WEB_DOMAIN: 'pilvo.example',
  USER_IDS: { tobisuLife: 101 },
  // Links on this domain carry the real address in their `link` parameter.
  setting: (name: string) => (name === 'DYNAMIC_LINK_DOMAIN' ? 'link.pilvo.example' : undefined),
}));
// Listeners for opened messages are only recorded; the chat test calls them itself.
jest.mock('@/platform/push', () => ({
  getLaunchingMessage: async () => null,
  onMessageOpened: jest.fn(() => () => {}),
}));
jest.mock('@/platform/documents/firestore', () => ({ listen: () => () => {} }));
jest.mock('@/platform/screenViewEvent', () => ({ screenViewEvent: jest.fn() }));
jest.mock('@/platform/identity/AuthProvider', () => ({ useAuth: jest.fn(() => ({ authUser: null })) }));
// Every screen shows its name and parameters.
jest.mock('@/navigation/lazyScreen', () => ({ lazyScreen: () => MockScreen }));
/** One of the screens has changes that aren't saved. */
let form: { setSaving: (saving: boolean) => void; leave: (move?: () => void) => void; openPlans: () => unknown };
let badge: ReturnType<typeof useVisitedBadge>;
/**
 * The name has to begin with `mock`, in upper or lower case: `jest.mock` calls are hoisted above
 * the imports, and their factories may refer only to outer variables named that way.
 */
function MockScreen() {
  const { name, params } = useRoute();
  const visitedBadge = useVisitedBadge();
  const { goBack, navigate } = useAppNavigation();
  const [saving, setSaving] = useState(false);
  // Only `tessaly` plays the form with unsaved changes. On other screens the question is switched
  // off.
  const [leave] = useDiscardQuestion(name === 'tessaly', saving);
  // Passes the results of the hooks to `form` and `badge`, so that tests can use them from outside
  // the tree.
  useEffect(() => {
    const openPlans = () => navigate('app/mypilvo', { screen: 'app/mypilvo/main', params: {} });
    if (name === 'tessaly') form = { setSaving, leave, openPlans };
    badge = visitedBadge;
  }, [name, leave, navigate, visitedBadge]);
  // With parameters this gives, say, `plan/main {"planId":7}`. Without them `filter` drops the
  // undefined part, and the name stands alone with no space after it.
  return <Text onPress={goBack}>{[name, params && JSON.stringify(params)].filter(Boolean).join(' ')}</Text>;
}

/**
 * `auth_id` matches the user of `signIn`. With `registerd_property` false the app would show
 * `attrs/initialize` first, as the test of the late record does.
 */
const user = { ...initialUser().user, id: 1, auth_id: 'ann', registerd_property: true };

let store: TestStore;
let backend: ReturnType<typeof fakeBackend>;
/** What lies beneath a plan. */
const mypilvo = 'app/mypilvo/main {"initialTab":"plan"}';

/**
 * Rendering the same tree again with other flags keeps the navigation state, as a change of props
 * in the running app would.
 */
const app = (appLoading = false, isCovered = false) => (
  <Provider store={store}>
    <RootNavigator appLoading={appLoading} isCovered={isCovered} />
  </Provider>
);
/**
 * The async form also lets promises settle between timers, and `act` applies the resulting updates
 * before the test looks at the screen.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/**
 * Changing the mock doesn't notify React. In an app that is already mounted it takes effect with
 * the next render, hence the `rerender` calls after it.
 */
const signIn = () => jest.mocked(useAuth).mockReturnValue({ authUser: { userId: 'ann' } } as never);
/**
 * Separate from `signIn`, because the record may arrive later than the identity.
 */
const recordArrives = (record = user) => act(async () => void store.dispatch(userActions.setMyUser(record)));

beforeEach(() => {
  // A return value set by `signIn` would otherwise last into the next test.
  jest.mocked(useAuth).mockReturnValue({ authUser: null } as never);
  store = testStore();
  backend = startBackend();
  jest.spyOn(AlertHelper, 'showError').mockReset();
});

/**
 * Identity, location step and user record are all in place before the first render, so the app
 * gets past `loading` and begins on `app/home/main`.
 */
const start = async () => {
  signIn();
  store.dispatch(appParam.setIsCompleteAllowLocation(true));
  store.dispatch(userActions.setMyUser(user));
  render(app());
  await wait(100);
};
/**
 * The name in the last screen view, which is undefined as long as none was reported.
 */
const current = () => jest.mocked(screenViewEvent).mock.lastCall?.[0];
/**
 * Hands the address to the recorded listeners, then gives look-ups and navigation 1.5 seconds to
 * finish.
 */
const open = async (url: string) => {
  const listeners = jest.mocked(addEventListener).mock.calls.map(([, listener]) => listener);
  await act(async () => listeners.forEach((listener) => listener({ url })));
  await wait(1500);
};

test('a launching link waits for the sign-in, is followed once and leaves a way back', async () => {
  jest.mocked(getInitialURL).mockResolvedValue('https://pilvo.example/matome/AbC123?utm=x');
  const { rerender } = render(app());
  await wait(100);
  // Nobody is signed in yet, so the link has to wait behind the sign-in page.
  screen.getByText('auth/main');

  signIn();
  rerender(app());
  // The identity is known, but the record and the location step are still missing.
  screen.getByText('loading');
  act(() => void store.dispatch(appParam.setIsCompleteAllowLocation(true)));
  await recordArrives();
  await wait(100);
  expect(current()).toBe('playlists/show');
  fireEvent.press(screen.getByText('playlists/show {"playlistId":34}'));
  expect(current()).toBe('app/search/main');

  // The navigator goes away and comes back. Ending on home and not on the playlist proves that the
  // launching link isn't followed a second time.
  rerender(app(true));
  rerender(app());
  await wait(100);
  expect(current()).toBe('app/home/main');
});

// Each row holds the path, the text of the screen it opens, and the text of the screen that going
// back leads to.
test.each([
  ['/spots/abc', 'spot/main {"spotId":12}', 'app/home/main'],
  ['/home/playlists/tobisu', 'influencers/show {"userId":101}', 'app/search/main'],
  ['/tobisu_life/introduction', 'tobisu_life/introduction', 'app/search/main'],
  ['/ruvan-matome', 'app/search/playlists/ruvan', 'app/search/main'],
  ['/silunaqorvankanko/12', 'qorvan-bus {"id":12}', 'app/home/main'],
  ['/silunaqorvankanko', 'zudorovoriz/main', 'app/search/main'],
  ['/users/zendra1', 'zendra/main', 'app/search/main'],
  ['/plans/mine', 'plan/main {"planId":7}', mypilvo],
  ['/plans/mine?utm_source=x', 'plan/main {"planId":7}', mypilvo],
  ['/spots/abc/#photos', 'spot/main {"spotId":12}', 'app/home/main'],
  ['/mylist/abc/#top', 'user-page {"userId":56,"initialTab":"pilvo"}', 'app/share/main'],
  ['/plans/mine/join', 'plan/main {"planId":7,"joined":false}', mypilvo],
  ['/plans/other/join', 'plan/main {"planId":8,"joined":true}', mypilvo],
  ['/plans/closed/join', 'plan/main {"planId":9,"joined":false}', mypilvo],
  [
    '/users/abc/map?tab=visited',
    'user-page {"userId":56,"searchParams":"tab=visited","initialTab":"visited"}',
    'app/share/main',
  ],
  ['/mylist/abc', 'user-page {"userId":56,"initialTab":"pilvo"}', 'app/share/main'],
  ['/?link=https://pilvo.example/home/igspots/9', 'igspot/main {"igspotId":9}', 'app/home/main'],
  ['/?link=https://pilvo.example/search/playlists/creator/3', 'influencers/show {"userId":3}', 'app/search/main'],
])('%s opens its screen with a way back', async (path, shown, beneath) => {
  await start();
  await open(`https://${path.startsWith('/?') ? 'link.' : ''}pilvo.example${path}`);
  expect(current()).toBe(shown.split(' ')[0]);
  fireEvent.press(screen.getByText(shown));
  expect(current()).toBe(beneath.split(' ')[0]);
  screen.getByText(beneath);
  // Only `/plans/other/join` and `/plans/closed/join` ask to join. For `mine` the user is a member
  // already, and a plain plan link never joins.
  expect(backend.Plan.joinPlanMember).toHaveBeenCalledTimes(/(other|closed).join/.test(path) ? 1 : 0);
});

test('a link waits for the first screen and until the offline page has gone; only the newest is followed', async () => {
  await open('https://pilvo.example/hanabi');
  await open('https://pilvo.example/velora');
  await start();
  // Both links came before the first screen; `hanabi` was replaced by the newer `velora`.
  expect(current()).toBe('velora/main');
  screen.rerender(app(false, true));
  // The app is covered now, so this link and the next one must wait. Once the cover is gone, only
  // the newer `zendra` opens.
  await open('https://link.pilvo.example/?link=https://pilvo.example/frulan');
  await open('https://pilvo.example/zendra');
  expect(current()).toBe('velora/main');
  screen.rerender(app());
  await wait(300);
  expect(current()).toBe('zendra/main');
});

test('a link whose look-up fails behind the offline page is followed once that has gone, but not after a newer one or a logout', async () => {
  await start();
  // Each row names what happens while the look-up is open, and the screen expected in the end.
  // With nothing in between, the plan is looked up again and opens.
  for (const [meanwhile, shown] of [
    ['', 'plan/main'],
    ['newer', 'hanabi/main'],
    ['logout', 'app/home/main'],
  ]) {
    // Keeps the request unanswered, so that the app can be covered before it fails.
    const lookUp = hold(backend.Plan.fetchPlanByExtId);
    await open('https://pilvo.example/plans/mine');
    screen.rerender(app(false, true));
    if (meanwhile === 'newer') await open('https://link.pilvo.example/?link=https://pilvo.example/hanabi');
    if (meanwhile === 'logout') act(() => void store.dispatch(resetAllStates()));
    await lookUp.fail();
    // The logout has emptied the store, and without a record the app would stay on `loading`.
    await recordArrives();
    screen.rerender(app());
    await wait(1500);
    expect(current()).toBe(shown);
  }
  // A failure behind the offline page must not raise an alert in any of the three cases.
  expect(AlertHelper.showError).not.toHaveBeenCalled();
});

test('a link that is still being looked up gives way to a newer one', async () => {
  await start();
  // Two older look-ups stay open, one to succeed late and one to fail late. Neither the late
  // success may navigate nor the late failure raise an alert.
  const slow = [hold(backend.Plan.fetchPlanByExtId), hold(backend.User.fetchUserInfo)];
  await open('https://pilvo.example/plans/mine');
  await open('https://pilvo.example/users/abc');
  await open('https://pilvo.example/hanabi');
  await slow[0]!.answer({ item: plans.mine });
  await slow[1]!.fail();
  await wait(1500);
  expect(current()).toBe('hanabi/main');
  expect(AlertHelper.showError).not.toHaveBeenCalled();
});

test('a link into a tab closes what lies over the tabs', async () => {
  await start();
  // This screen lies over the tabs, while the matome link below leads into the search tab.
  await open('https://pilvo.example/silunaqorvankanko/12');
  await open('https://pilvo.example/matome/abc');
  fireEvent.press(screen.getByText('playlists/show {"playlistId":34}'));
  expect(current()).toBe('app/search/main');
  // It must be closed altogether, not merely hidden beneath the tab.
  expect(screen.queryByText(/^qorvan-bus/)).toBeNull();
});

test('the tab bar counts what waits for the user, and steps aside while spots are selected', async () => {
  await start();
  await act(async () => void store.dispatch(counters.setUserNotification({ dmUnreadCount: 3, followRequestCount: 2 })));
  // The badge is a sum: 3 unread messages and 2 follow requests give 5.
  fireEvent.press(screen.getByText('5'));
  expect(current()).toBe('app/share/main');
  // With 150 the count is above 99, so the badge is capped at `99+`.
  await act(async () => void store.dispatch(counters.setUserNotification({ dmUnreadCount: 150 })));
  screen.getByText('99+');
  await act(async () => void store.dispatch(navigation.setHideTabBar(true)));
  expect(screen.queryByText('99+')).toBeNull();
});

// Each row holds an address and the error expected for it. The one with `next=/plans/other/join`
// makes sure that a path inside the query isn't followed.
test.each([
  ['https://pilvo.example/nowhere', 'ページが見つかりませんでした'],
  ['https://pilvo.example/x?next=/plans/other/join', 'ページが見つかりませんでした'],
  ['https://link.pilvo.example/?link=https://hanabi.example/', 'ページが見つかりませんでした'],
  ['https://pilvo.example/plans/broken', outage],
  ['https://pilvo.example/plans/Abc1', 'ページが見つかりませんでした'],
  ['https://pilvo.example/spots/gone', 'ページが見つかりませんでした'],
  ['https://pilvo.example/users/gone', 'ページが見つかりませんでした'],
  ['https://pilvo.example/plans/gone', 'しおりが見つかりませんでした'],
  ['https://link.pilvo.example/?link=https://pilvo.example/matome/gone', 'ページが見つかりませんでした'],
  // The app itself, and the way back from the sign-in page of another provider.
  ['https://pilvo.example/?code=1', undefined],
  ['didoreva://signin?code=1', undefined],
])('%s opens nothing and says so', async (address, message) => {
  const told = jest.spyOn(AlertHelper, 'showError');
  await start();
  await open(address);
  // Compares the complete list of calls: exactly one alert with the message, or none where the
  // message is undefined.
  expect(told.mock.calls).toEqual(message ? [[message]] : []);
  expect(current()).toBe('app/home/main');
});

test('a link that would close a form with changes waits for the answer, and the newest one counts', async () => {
  const asked = jest.spyOn(Alert, 'alert').mockReset();
  // Presses the button of the given style in the latest question. The buttons are the third
  // argument of `Alert.alert`, hence index 2.
  const answer = (style: string) =>
    act(async () => asked.mock.lastCall?.[2]?.find((button) => button.style === style)?.onPress?.());
  await start();
  await open('https://pilvo.example/vantrelosakajorve');
  await open('https://pilvo.example/tessaly1');
  // One page was opened before the form, the other would join a plan. Cancelling must leave the
  // form on top for both.
  for (const page of ['vantrelosakajorve', 'plans/other/join']) {
    await open(`https://pilvo.example/${page}`);
    await answer('cancel');
    await wait(1500);
    expect(current()).toBe('tessaly');
  }
  // Joining changes data on the server, so it must not happen before the user agrees to leave.
  expect(backend.Plan.joinPlanMember).not.toHaveBeenCalled();

  await open('https://pilvo.example/plans/other/join');
  // Arrives while the question about the plan link is still unanswered, and takes that link's
  // place.
  await open('https://pilvo.example/mylist/abc');
  // Two cancelled questions and one shared by the last two links make three; the newer link
  // doesn't ask again.
  expect(asked).toHaveBeenCalledTimes(3);
  await answer('destructive');
  await wait(1500);
  expect(current()).toBe('user-page');
  expect(backend.Plan.joinPlanMember).not.toHaveBeenCalled();
});

test('a form with changes leads into a tab after a question, a saved one at once', async () => {
  const asked = jest.spyOn(Alert, 'alert').mockReset();
  await start();
  await open('https://pilvo.example/tessaly1');
  // Plain navigation has to ask first. The question stays unanswered here, so the form remains on
  // top.
  act(() => void form.openPlans());
  expect(asked).toHaveBeenCalledTimes(1);
  expect(current()).toBe('tessaly');
  // `leave` runs the given move without a question, as after saving; the count below stays at 1.
  act(() => form.leave(form.openPlans));
  expect(current()).toBe('app/mypilvo/main');
  expect(asked).toHaveBeenCalledTimes(1);
});

test('a link waits for a form that is just being saved', async () => {
  const asked = jest.spyOn(Alert, 'alert').mockReset();
  await start();
  await open('https://pilvo.example/tessaly1');
  // While saving, the link is held back without a question, since the form is about to close by
  // itself.
  act(() => form.setSaving(true));
  await open('https://pilvo.example/mylist/abc');
  expect(current()).toBe('tessaly');
  // Called without a move, `leave` just closes the form, and the waiting link is followed.
  act(() => form.leave());
  await wait(300);
  expect(current()).toBe('user-page');
  expect(asked).not.toHaveBeenCalled();
});

test('a message about a chat opens its room, over the friends tab', async () => {
  await start();
  const deliver = (message: PushMessage) =>
    jest.mocked(onMessageOpened).mock.calls.forEach(([listener]) => listener(message));
  const data = { type: 'direct-message', sender_id: '2' };
  // Neither a message without data nor one without `sender_auth_id` may open a room, as its member
  // list needs the sender's auth id.
  await act(async () => deliver({ data: null }));
  await act(async () => deliver({ data }));
  await wait(300);
  expect(current()).toBe('app/home/main');
  await act(async () => deliver({ data: { ...data, sender_auth_id: 'bob' } }));
  await wait(300);
  // The room gets both the user and the sender, keyed by user id. `JSON.stringify` puts integer
  // keys in ascending order, so the text doesn't depend on who was added first.
  const members = { 1: { userId: '1', authId: 'ann' }, 2: { userId: '2', authId: 'bob' } };
  fireEvent.press(screen.getByText(`direct-message/room ${JSON.stringify({ members })}`));
  expect(current()).toBe('app/share/main');
});

test('a user whose record is late sees the reload screen after four seconds, and the app when it arrives', async () => {
  signIn();
  store.dispatch(appParam.setIsCompleteAllowLocation(true));
  render(app());
  // One millisecond short of the limit; 3999 + 1 makes the full four seconds.
  await wait(3999);
  screen.getByText('loading');
  await wait(1);
  screen.getByText('reload/main');
  // The reload screen gives way as soon as the record is there, without a press. This record still
  // lacks the registered attributes, so their page comes first.
  await recordArrives({ ...user, registerd_property: false });
  screen.getByText('attrs/initialize');
  await recordArrives();
  screen.getByText('app/home/main');
});

test("a logout closes the screens with the user's record, and what is open over them", async () => {
  await start();
  act(() => badge.openModal(14));
  jest.mocked(useAuth).mockReturnValue({ authUser: null } as never);
  screen.rerender(app());
  // The badge opened for region 14 must not outlive the signed-in screens.
  expect(badge.regionId).toBeUndefined();

  // The record is still in the store, so the tabs return at once. Only the reset below empties it
  // and leads back to `loading`.
  signIn();
  screen.rerender(app());
  screen.getByText('app/home/main');
  // They would load everything anew.
  act(() => void store.dispatch(resetAllStates()));
  screen.getByText('loading');
});
