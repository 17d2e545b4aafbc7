import type { Action } from '@reduxjs/toolkit';
import type { LightSpotReply } from '@/api/operations/shared';
import { Translator } from '@/i18n/Translator';
import { getCurrentPosition } from '@/platform/location';
import { resetEvaluates } from '@/store/evaluates/thunks';
import { convertLightSpots } from '@/store/savedSpots/records';
import { topScope } from '@/store/ui/mypilvo/selectors';
import { deleteItems } from '@/store/ui/mypilvo/thunks';
import { selectSpotSearchTitle } from '@/store/ui/search/selectors';
import { actions } from '@/store/ui/search/slice';
import { fetchItems, initOrderType, saveHistory } from '@/store/ui/search/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore, type TestStore } from '@/testing/testStore';

Translator.locale = 'ja';

const page = (ids: number[], next_page: number | null = null) => ({
  items: ids.map((id) => ({ id })),
  next_page,
  count: 9,
});
const idsOf = (store: TestStore) => store.getState().ui.search.items.map(({ id }) => id);
const station = actions.prepareStationSearch({ regionId: 1, stationId: 5, stationName: '渋谷' });
const area = (areaId: number, areaLabel: string) => actions.setArea({ areaId, areaLabel, defaultRegionId: 1 });

beforeEach(() => jest.mocked(getCurrentPosition).mockResolvedValue({ latitude: 35, longitude: 139 }));

it.each<[string, Action[], string, object]>([
  [
    'a station',
    [station, actions.setGoogleMapRating(4), actions.confirm()],
    '渋谷,4.0以上',
    { station_ids: [5], gm_rating: 4 },
  ],
  [
    'areas in place of it',
    [station, area(7, '港'), actions.confirm()],
    '港',
    { station_ids: undefined, area_ids: [7] },
  ],
  [
    'two of three areas, with one name twice',
    [area(7, '港'), area(8, '丘'), area(9, '港'), area(7, '港'), actions.confirm()],
    '丘,港',
    { area_ids: [8, 9] },
  ],
  [
    'a bus stop',
    [actions.prepareQorvanStationSearch({ regionId: 28, qorvanStationId: 3, stationName: '港前' })],
    '港前',
    { qorvan_station_id: 3, station_ids: undefined, region_id: undefined },
  ],
  ['a name', [station, actions.prepareNameSearch({ name: 'そば' })], 'そば', { name: 'そば', ignore_igspot: false }],
  [
    'what is popular',
    [actions.preparePopularSearch()],
    '人気のスポット',
    { order_type: 'popular', latitude: undefined },
  ],
  [
    'a shortcut after a station',
    [station, actions.setIsOpenNow(true), actions.prepareGenreSearch(), actions.setGenreIds([2])],
    'すべて',
    { station_ids: undefined, genre_ids: [2], is_open_now: true, latitude: 35 },
  ],
])('title and request agree on %s', async (_, steps, title, sent) => {
  const { searchSpots } = fakeBackend().Spot;
  const store = testStore(...steps);
  await store.dispatch(fetchItems(1));
  expect(selectSpotSearchTitle(store.getState())).toBe(title);
  expect(searchSpots.mock.lastCall?.[1]).toMatchObject(sent);
});

it.each<[string, Action[], number | undefined]>([
  [
    'of all Japan after one of a prefecture',
    [actions.prepareRegionSearch({ regionId: 26 }), actions.prepareGenreSearch()],
    undefined,
  ],
  ['of a prefecture', [actions.prepareRegionSearch({ regionId: 26 })], 26],
  ['at a station', [station], 1],
])('the history keeps the prefecture that was searched, for a search %s', (_, steps, regionId) => {
  const store = testStore(...steps, actions.setGoogleMapRating(4), actions.confirm());
  store.dispatch(saveHistory());
  expect(store.getState().searchHistories.histories[0]!.regionId).toBe(regionId);
});

it('shows neither spots nor playlists of a search that a new one has replaced', async () => {
  const backend = fakeBackend({ Spot: { searchSpots: () => page([1], 2) } });
  const store = testStore(actions.prepareRegionSearch({ regionId: 1 }));
  const playlists = hold(backend.Playlist.searchPlaylists);
  store.dispatch(fetchItems(1));
  await new Promise((resolve) => setTimeout(resolve));
  const spots = hold(backend.Spot.searchSpots);
  store.dispatch(fetchItems(2));

  store.dispatch(station);
  await playlists.answer({ playlists: [{ id: 3 }] });
  await spots.answer(page([2]));
  expect(store.getState().ui.search).toMatchObject({ items: [], playlists: [], loading: false, initialized: false });
});

it('lists a spot once, keeps the cards after a failed refresh, but not under another order', async () => {
  const { searchSpots } = fakeBackend().Spot;
  searchSpots.mockReturnValueOnce(page([1, 2], 2)).mockReturnValueOnce(page([2, 0, 3], 3));
  const store = testStore(station);
  await store.dispatch(fetchItems(1));
  await store.dispatch(fetchItems(2));
  expect(await store.dispatch(fetchItems(1))).toBe(false);
  expect(idsOf(store)).toEqual([1, 2, 3]);

  store.dispatch(actions.setOrderType({ orderType: 'popular' }));
  await store.dispatch(fetchItems(1));
  expect(store.getState().ui.search).toMatchObject({ items: [], hasNext: false });
});

it('asks for further pages from where the first was asked for, whatever has failed since', async () => {
  const { searchSpots } = fakeBackend({ Spot: { searchSpots: () => page([1], 2) } }).Spot;
  const store = testStore(station);
  await store.dispatch(fetchItems(1));
  jest.mocked(getCurrentPosition).mockResolvedValue({ latitude: 36, longitude: 139 });
  searchSpots.mockRejectedValueOnce(new Error('no network'));
  for (const number of [1, 2, 1, 2]) await store.dispatch(fetchItems(number));
  const asked = searchSpots.mock.calls.map(([number, { latitude }]) => `${number} from ${latitude}`);
  expect(asked).toEqual(['1 from 35', '1 from 36', '2 from 35', '1 from 36', '2 from 36']);
});

it('without a position sorts by date, and cannot search nearby', async () => {
  jest.mocked(getCurrentPosition).mockResolvedValue(null);
  const { searchSpots } = fakeBackend().Spot;
  const store = testStore(actions.prepareCurrentLocationSearch({ latitude: 35, longitude: 139 }));
  await store.dispatch(initOrderType());
  expect(await store.dispatch(fetchItems(1))).toBe('geo_error');
  expect(searchSpots).not.toHaveBeenCalled();
  expect(store.getState().ui.search).toMatchObject({ orderType: 'new', initialized: true, loading: false });
});

it('takes the marks off spots that are deleted from the lists or reset, also where their search is still under way', async () => {
  const found = (...marks: ('visited' | 'liked' | 'none')[]) => ({
    items: marks.map((mark, id) => ({
      id: id + 1,
      visited: mark === 'visited',
      like_type: mark === 'none' ? null : 1,
    })),
  });
  const { Spot } = fakeBackend({
    Spot: { searchSpots: () => found('visited', 'visited', 'liked') },
    MySpot: { bulkDeleteEvaluates: () => ({}) },
    User: { resetSpotEvaluates: () => ({}) },
  });
  const store = testStore(actions.preparePopularSearch());
  const marks = () =>
    store.getState().ui.search.items.map((item) => (item.visited ? 'visited' : item.like_type ? 'liked' : 'none'));
  await store.dispatch(fetchItems(1));
  const [deleted] = convertLightSpots([{ id: 1, model_type: 'spot' } as LightSpotReply]);
  await store.dispatch(deleteItems(topScope, [deleted!]));
  expect(marks()).toEqual(['none', 'visited', 'liked']);

  const late = hold(Spot.searchSpots);
  const loading = store.dispatch(fetchItems(1));
  await store.dispatch(resetEvaluates());
  expect(marks()).toEqual(['none', 'visited', 'none']);
  Spot.searchSpots.mockReturnValue(found('none', 'visited', 'none'));
  await late.answer(found('none', 'visited', 'liked'));
  await loading;
  expect(marks()).toEqual(['none', 'visited', 'none']);
});
