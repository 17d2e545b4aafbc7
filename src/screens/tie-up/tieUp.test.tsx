/*
 * Checks partner pages and a few helpers through what reaches the backend, the analytics and the
 * screen. The page tests first set their replies with `fakeBackend`, then render, because a page
 * may ask for its document as soon as it opens. After that they let pending work finish, act, and
 * compare the recorded calls. The last tests need no page and call the address builders and the
 * stop selector directly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { CorvithLpp } from '@/screens/tie-up/Corvith/CorvithLpp';
import { DravelCity } from '@/screens/tie-up/DravelCity/DravelCity';
import { Frulan } from '@/screens/tie-up/Frulan/Frulan';
import { selectQorvanStationGroups } from '@/screens/tie-up/QorvanBus/stationGroups';
import { Tessaly } from '@/screens/tie-up/Tessaly/Tessaly';
import { GoshuinMerova } from '@/screens/tie-up/TripIdeas/GoshuinMerova';
import { Hanabi } from '@/screens/tie-up/TripIdeas/Hanabi';
import { Velora } from '@/screens/tie-up/Velora/Velora';
import { actions as stations } from '@/store/qorvanBusStations/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';
import { stampRallyFormUrl, transitUrl } from '@/utils/urls';

/**
 * Waiting on an empty async `act` lets replies that are ready run on and React apply their
 * updates.
 */
const settle = () => act(async () => {});
// The mock is shared, so calls from one test would otherwise count in the next.
beforeEach(() => jest.mocked(logEvent).mockClear());

// The rows are reordered because the title fills `%s` and `%i` from the first two values; the
// component itself comes last.
it.each(
  [
    { Page: Velora, cards: 0 },
    { Page: GoshuinMerova, cards: 0 },
    { Page: Hanabi, cards: 0 },
    { Page: CorvithLpp, cards: 0 },
    { Page: DravelCity, cards: 0 },
    { Page: Frulan, cards: 5 },
    { Page: Tessaly, cards: 7 },
  ].map((row) => [row.Page.name, row.cards, row.Page] as const),
)('%s stands on an empty document, and the %i cards that are left do nothing', async (_, count, Page) => {
  const empty = () => ({});
  fakeBackend({
    Velora: { fetchVeloraPageData: empty },
    GoshuinMerova: { fetchGoshuinMerovaPageData: empty },
    Hanabi: { fetchHanabiPageData: empty },
    Corvith: { fetchCorvithPageData: empty },
    DravelCity: { fetchDravelCityPageData: empty },
    Frulan: { fetchFrulanPageData: empty },
    Tessaly: { fetchTessalyPageData: empty },
  });
  // The seven pages all start on this one route, so a route still named `frulan` after the presses
  // shows that nothing navigated.
  const { currentRoute } = renderScreen(<Page />, { route: 'frulan' });
  await settle();
  // Matches `plan-card` and `row-card`, but not `picture-tile`.
  const cards = screen.queryAllByTestId(/-card$/);
  expect(cards).toHaveLength(count);
  for (const card of cards) fireEvent.press(card);
  expect(logEvent).not.toHaveBeenCalled();
  expect(currentRoute().name).toBe('frulan');
});

it('copies one plan at a time, whichever card asks', async () => {
  const plans = [1, 2].map((id) => ({ id, ext_id: `plan${id}` }));
  const { Plan } = fakeBackend({ Hanabi: { fetchHanabiPageData: () => ({ plans }) } });
  // Keeps the first copy unfinished, so the press on the other card falls within it and has to be
  // dropped.
  const first = hold(Plan.duplicatePlanByExtId);
  renderScreen(<Hanabi />);
  const [one, other] = await screen.findAllByText('Save');
  fireEvent.press(one!);
  fireEvent.press(other!);
  await act(() => first.fail());
  await screen.findByText(Translator.t('alert.accurredError'));
  // The failure has freed the lock, so the card that was ignored before now copies. Three presses
  // thus give two calls, `plan1` and `plan2`, and two events.
  fireEvent.press(other!);
  await settle();
  expect(Plan.duplicatePlanByExtId.mock.calls).toEqual([['plan1'], ['plan2']]);
  expect(jest.mocked(logEvent).mock.calls).toEqual([1, 2].map((plan_id) => ['hanabi_save_plan', { plan_id }]));
});

it('logs a video each time it begins to play, however often the player repeats that', async () => {
  fakeBackend({ Corvith: { fetchCorvithPageData: () => ({ youtube_ids: ['sea'] }) } });
  renderScreen(<CorvithLpp />);
  await settle();
  // Of the states 1, 1, 3, 1, 2, 1 the first 1 counts, and so does the 1 after the 2; a repeat, or
  // a return from 3, doesn't. That makes two events. The last two messages, JSON without `info`
  // and text that isn't JSON, must neither throw nor log.
  for (const data of [
    ...[1, 1, 3, 1, 2, 1].map((playerState) => JSON.stringify({ info: { playerState } })),
    'null',
    '<',
  ]) {
    screen.UNSAFE_getByType(WebView).props.onMessage({ nativeEvent: { data } });
  }
  expect(jest.mocked(logEvent).mock.calls).toEqual(Array(2).fill(['corvith_play_youtube', { youtube_id: 'sea' }]));
});

it('encodes what it puts into outside addresses', () => {
  // Left bare, `&` would start a new parameter, `#` would end the query and `+` could be read as a
  // space.
  expect(stampRallyFormUrl('a&b #+')).toMatch(/\?entry\.1110752786=a%26b%20%23%2B$/);
  expect(transitUrl('A&B', '駅')).toMatch(
    /\/maps\/dir\/\?api=1&origin=A%26B&destination=%E9%A7%85&travelmode=transit$/,
  );
});

describe('the list of stops', () => {
  const names = ['さくら台', 'ポートヒル', 'ＩＣ前', 'City Hall (N.)'];
  // Ids run from 1 to 4 in the order of the names. Stop 99 has no record, and stop 1 comes twice
  // in the first route and once in the second.
  const state = testStore(
    stations.setRecords(names.map((name, index) => ({ id: index + 1, name }) as never)),
    stations.setRouteGroups([
      { routeName: '1', displayName: 'Loop', stationIds: [1, 2, 99, 3, 1] },
      { routeName: '2', displayName: 'Line', stationIds: [4, 1] },
    ]),
  ).getState();
  const found = (text: string) => selectQorvanStationGroups(state, text).flatMap(({ data }) => data);

  // An empty search keeps each route's order and skips 99. The others show that kana type, letter
  // case and character width don't matter, and that a dot is taken literally: as a pattern it
  // would match every name.
  it.each([
    ['', [1, 2, 3, 1, 4, 1]],
    ['サクラ', [1, 1, 1]],
    ['ぽーと', [2]],
    ['ic', [3]],
    ['ＣＩＴＹ　ｈ', [4]],
    ['.', [4]],
  ])('finds for "%s" the stops %j, each row with a key of its own', (text, ids) => {
    expect(found(text).map(({ id }) => id)).toEqual(ids);
    // Ids repeat, as stop 1 does three times, so they can't serve as keys; the set is as large as
    // the list only if no key occurs twice.
    expect(new Set(found(text).map(({ key }) => key)).size).toBe(ids.length);
  });
});
