import { act, fireEvent, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { SwipeCardProvider } from '@/screens/discover/SwipeDeck/SwipeCardProvider';
import { SwipeDeck } from '@/screens/discover/SwipeDeck/SwipeDeck';
import { actions as appTmpParam } from '@/store/appTmpParam/slice';
import { fakeBackend } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

jest.useFakeTimers();

/** The choices as the backend gets them, and how it answers the next one. */
const choices: string[] = [];
let nextAnswer: () => Promise<void>;
const choose = async (text: string) => {
  choices.push(text);
  await nextAnswer();
  return {};
};

const cards = (...ids: number[]) =>
  ids.map((id): DiscoveryItem => ({
    id,
    ext_id: `${id}`,
    name: `Spot ${id}`,
    images: [],
    genre_id: 1,
    region_id: 1,
    latitude: 35,
    longitude: 139,
  }));

const onEndReached = jest.fn();
const onChangeCurrentIndex = jest.fn();
const deckOf = (items: DiscoveryItem[]) => (
  <SwipeCardProvider swipeAreaHeight={700}>
    <SwipeDeck
      items={items}
      page={1}
      // A new function at each render, as the real parent's is.
      onEndReached={() => onEndReached()}
      onChangeCurrentIndex={onChangeCurrentIndex}
    />
  </SwipeCardProvider>
);

beforeEach(() => {
  fakeBackend({
    Spot: {
      fetchSpotEvaluate: () => ({}),
      evaluatedSpot: ({ spot_id }) => choose(`skip ${spot_id}`),
      evaluateSpot: ({ spot_id, like_type }) => choose(`${like_type === 1 ? 'like' : 'nope'} ${spot_id}`),
    },
  });
  choices.length = 0;
  nextAnswer = async () => {};
  jest.clearAllMocks();
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const topCard = () => screen.queryByLabelText(/^Spot/)?.props.accessibilityLabel;

const drag = (translationX: number, translationY: number) =>
  act(async () =>
    fireGestureHandler(getByGestureTestId('deck'), [
      { state: State.BEGAN, translationX: 0, translationY: 0 },
      { state: State.ACTIVE, translationX: translationX / 2, translationY: translationY / 2 },
      { translationX, translationY },
      { state: State.END, translationX, translationY, velocityX: 0, velocityY: 0 },
    ]),
  );
const swipe = async (translationX: number, translationY: number) => {
  await drag(translationX, translationY);
  await pass(800);
};
const press = (key: Parameters<typeof Translator.t>[0]) => fireEvent.press(screen.getByLabelText(Translator.t(key)));
const [RIGHT, LEFT, UP, DOWN] = [
  [700, 0],
  [-700, 0],
  [0, -900],
  [0, 900],
] as const;

test('each card that goes away is one choice, by finger or by button', async () => {
  renderScreen(deckOf(cards(1, 2, 3, 4, 5)));
  await swipe(...RIGHT);
  await swipe(...LEFT);
  await swipe(...UP);
  await swipe(...DOWN);
  press('general.term.wantToGo');
  press('a11y.nope');
  await drag(...RIGHT);
  await pass(700);
  await swipe(...DOWN);
  await swipe(...DOWN);
  await swipe(...DOWN);
  expect(topCard()).toBe('Spot 2');
  expect(choices).toEqual(['like 1', 'nope 2', 'skip 3', 'like 3']);
});

test('on a phone that has been folded, half of its small screen is enough to swipe', async () => {
  const unfolded = Dimensions.get('window');
  renderScreen(deckOf(cards(1, 2, 3)));
  await act(async () => Dimensions.set({ window: { ...unfolded, width: 300, height: 500 } }));
  await swipe(170, 0);
  await swipe(0, -180);
  await swipe(0, 180);
  expect(choices).toEqual(['like 1', 'skip 2']);
  expect(topCard()).toBe('Spot 2');
  await act(async () => Dimensions.set({ window: unfolded }));
});

test('a screen reader names each card that a choice brings to the top', async () => {
  renderScreen(deckOf(cards(1, 2, 3)));
  await swipe(...RIGHT);
  press('a11y.nope');
  await pass(800);
  await swipe(...DOWN);
  await pass(800);
  await swipe(...DOWN);
  await pass(800);
  const { calls } = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mock;
  expect(calls.map(([name]) => name)).toEqual(['Spot 2', 'Spot 3', 'Spot 2', 'Spot 1']);
});

test('choices on one spot reach the backend in their order', async () => {
  renderScreen(deckOf(cards(1, 2)));
  let answer = () => {};
  nextAnswer = () => new Promise((resolve) => (answer = resolve));
  await swipe(...RIGHT);
  await swipe(...DOWN);
  await swipe(...LEFT);
  expect(choices).toEqual(['like 1']);
  await act(async () => answer());
  expect(choices).toEqual(['like 1', 'nope 1']);
  await act(async () => answer());
});

test('a press on "visited" waits until the home screen has told its news, unless its card has gone', async () => {
  const store = testStore();
  renderScreen(deckOf(cards(1, 2)), { store });
  const opened = () => jest.mocked(logEvent).mock.calls.filter(([event]) => event === 'onclick_visited');
  press('general.term.visited');
  await swipe(...LEFT);
  press('general.term.visited');
  expect(opened()).toEqual([]);
  await act(async () => store.dispatch(appTmpParam.setIsReadyHalfModal(true)));
  expect(opened()).toEqual([['onclick_visited', { spot_id: 2, screen: 'app/home/main' }]]);
});

test('one banner tells of lost choices until one gets through', async () => {
  const show = jest.spyOn(AlertHelper, 'show');
  renderScreen(deckOf(cards(1, 2, 3, 4, 5)));
  const offline = async () => Promise.reject(new Error());
  nextAnswer = offline;
  await swipe(...RIGHT);
  await swipe(...RIGHT);
  expect(show).toHaveBeenCalledTimes(1);
  expect(topCard()).toBe('Spot 3');
  nextAnswer = async () => {};
  await swipe(...RIGHT);
  nextAnswer = offline;
  await swipe(...RIGHT);
  expect(show).toHaveBeenCalledTimes(2);
});

test('a card thrown while another list arrives still counts, and the new list begins at its first card', async () => {
  const { rerender } = renderScreen(deckOf(cards(1, 2, 3)));
  await swipe(...RIGHT);
  await drag(...RIGHT);
  rerender(deckOf(cards(7, 8, 9)));
  await pass(600);
  expect(choices).toEqual(['like 1', 'like 2']);
  expect(topCard()).toBe('Spot 7');
  expect(onChangeCurrentIndex).toHaveBeenLastCalledWith(0);
  await swipe(...RIGHT);
  expect(choices).toEqual(['like 1', 'like 2', 'like 7']);
});

test('a further page that arrives during a throw is the same list', async () => {
  const items = cards(1, 2, 3);
  const { rerender } = renderScreen(deckOf(items));
  await drag(...RIGHT);
  rerender(deckOf([...items, ...cards(4, 5)]));
  await pass(600);
  expect(topCard()).toBe('Spot 2');
});

test('the next page is asked for once fewer than six cards are left, and after a failure at the next swipe', async () => {
  const items = cards(1, 2, 3, 4, 5, 6, 7, 8, 9, 10);
  const { rerender } = renderScreen(deckOf(items));
  for (let card = 0; card < 4; card++) await swipe(...RIGHT);
  expect(onEndReached).not.toHaveBeenCalled();
  await swipe(...RIGHT);
  rerender(deckOf(items));
  expect(onEndReached).toHaveBeenCalledTimes(1);
  await swipe(...DOWN);
  expect(onEndReached).toHaveBeenCalledTimes(1);
  await swipe(...RIGHT);
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
