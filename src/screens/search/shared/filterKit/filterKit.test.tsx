import { configureStore, createAction, createReducer, combineReducers } from '@reduxjs/toolkit';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Translator } from '@/i18n/Translator';
import { showAllowLocation } from '@/platform/location';
import { filterScreens, type FilteredList, type SaveResult } from '@/screens/search/shared/filterKit/filterKit';
import { filterCondition, orderReducer } from '@/store/filter/filterCondition';
import { convertGenre, convertRegion } from '@/store/masters/records';
import { genres, regions } from '@/store/masters/slice';
import { beginRequest } from '@/store/requests';
import { rootReducer, type RootState } from '@/store/rootReducer';
import { PREVIOUS, renderScreen } from '@/testing/renderScreen';
import type { TestStore } from '@/testing/testStore';

Translator.locale = 'ja';

// A flow of two lists: one with its order inside its condition, one with an order that has a state of its own.
const setCount = createAction<number>('trial/setCount');
const inner = filterCondition({ prefix: 'trial/inner', order: true, types: { clear: 'trial/inner/clearCondition' } });
const outer = filterCondition({ prefix: 'trial/outer' });
const order = filterCondition({ prefix: 'trial/order', order: true }).actions;

const counted = <S extends object>(condition: S) =>
  createReducer({ ...condition, loading: false, count: 10 }, (builder) =>
    builder.addCase(setCount, (state, { payload }) => ({ ...state, count: payload })),
  );
const trial = combineReducers({
  pilvo: inner.extend(counted(inner.initialState())),
  visited: outer.extend(counted(outer.initialState())),
  order: orderReducer(order),
});
type State = RootState & { trial: ReturnType<typeof trial> };
const trialOf = (state: RootState) => (state as State).trial;

const load = jest.fn<Promise<SaveResult>, [number]>();
let isCountCurrent: () => boolean;
const loading: Pick<FilteredList<{ userId: number }>, 'save' | 'unawaited'> = {
  unawaited: ['trial/count'],
  save:
    ({ userId }) =>
    (dispatch) => {
      isCountCurrent = beginRequest('trial/count');
      dispatch(setCount(3));
      return load(userId);
    },
};
const { Main, Area } = filterScreens({
  routes: 'user-page',
  withoutRating: true,
  list: {
    pilvo: {
      ...loading,
      select: (state) => trialOf(state).pilvo,
      actions: inner.actions,
      overview: { select: (state) => trialOf(state).pilvo, setOrderType: inner.actions.setOrderType },
    },
    visited: {
      ...loading,
      select: (state) => trialOf(state).visited,
      actions: outer.actions,
      overview: { select: (state) => trialOf(state).order, setOrderType: order.setOrderType, confirm: order.confirm },
    },
  },
});

function newStore() {
  const store = configureStore({
    reducer({ trial: own, ...app }: Partial<State> = {}, action): State {
      return { ...rootReducer(app as RootState, action), trial: trial(own, action) };
    },
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }),
  });
  const cafe = (id: number, name: string) => convertGenre({ id, name, emoji: '', category_id: 1 } as never);
  store.dispatch(genres.actions.setRecords([cafe(1, '喫茶'), cafe(2, '甘味')]));
  store.dispatch(regions.actions.setRecords([convertRegion({ id: 37, name: '香川' } as never)]));
  return store as unknown as TestStore;
}

function openFilter(type: 'pilvo' | 'visited') {
  const view = renderScreen(<Main />, {
    route: 'user-page/filter-main',
    params: { type, userId: 7 },
    store: newStore(),
  });
  return { ...view, state: () => trialOf(view.store.getState()) };
}
const press = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));

beforeEach(() => load.mockReset());

it('saves the list that the route names, once, and leaves all others alone', async () => {
  const { state, store, currentRoute } = openFilter('pilvo');
  const { search } = store.getState().ui;
  expect(screen.queryByText('4.0以上')).toBeNull();
  await press('喫茶');
  await press('甘味');
  expect(screen.queryByText('すべて選択')).toBeNull();
  await press(/☆5/);

  let answer!: (result: SaveResult) => void;
  load.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await press('保存');
  await press('保存');
  await act(async () => answer(true));
  expect(load.mock.calls).toEqual([[7]]);
  expect(currentRoute().name).toBe(PREVIOUS);
  expect(state()).toMatchObject({
    pilvo: { genreIds: [1, 2], orderType: 'high_review_rating' },
    visited: { genreIds: [] },
    order: { orderType: 'new' },
  });
  expect(store.getState().ui.search).toBe(search);
});

it.each([false, 'geo_error'] as const)('a Save that ends in %s puts all back but the edits', async (result) => {
  const { state, currentRoute } = openFilter('visited');
  await press('喫茶');
  await press(/☆5/);
  load.mockResolvedValue(result);
  await press('保存');

  expect(currentRoute().name).toBe('user-page/filter-main');
  expect(state()).toMatchObject({
    visited: { genreIds: [], tempGenreIds: [1], count: 10 },
    order: { orderType: 'new', tempOrderType: 'high_review_rating' },
  });
  expect(isCountCurrent()).toBe(false);
  if (result) expect(showAllowLocation).toHaveBeenCalled();
  else expect(screen.getByText('エラーが発生しました')).toBeTruthy();
});

it.each([
  [
    'returns to the filter after a choice',
    false,
    { name: 'user-page/filter-main', params: { type: 'visited', userId: 7 } },
  ],
  ['leaves a user who has gone back meanwhile where they are', true, { name: PREVIOUS }],
])('the area screen %s', async (_, goesBack, route) => {
  jest.useFakeTimers();
  const item = { id: 'shikoku', name: '四国', regionsText: '' };
  const params = { type: 'visited', userId: 7, item } as const;
  const { navigation, currentRoute } = renderScreen(<Area />, {
    route: 'user-page/filter-area',
    params,
    store: newStore(),
  });
  await press('香川');
  await press('香川全エリア');
  if (goesBack) act(() => navigation.goBack());
  await act(() => jest.advanceTimersByTimeAsync(500));
  expect(currentRoute()).toEqual(route);
  jest.useRealTimers();
});
