import type { Action } from '@reduxjs/toolkit';
import { Translator } from '@/i18n/Translator';
import { getCurrentPosition, whenFound } from '@/platform/location';
import { actions as nearby } from '@/store/plan/searchNealySpot/slice';
import { search as searchNearby } from '@/store/plan/searchNealySpot/thunks';
import { selectItems } from '@/store/plan/searchPlaces/selectors';
import { actions as places } from '@/store/plan/searchPlaces/slice';
import { search as searchPlaces } from '@/store/plan/searchPlaces/thunks';
import { selectTitle } from '@/store/plan/searchSpot/selectors';
import { actions } from '@/store/plan/searchSpot/slice';
import { search, setCurrentPosition } from '@/store/plan/searchSpot/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

Translator.locale = 'ja';

const page = (...ids: number[]) => ({ items: ids.map((id) => ({ id })), next_page: 2, count: 9 });
const idsOf = ({ items }: { items: { id: number }[] }) => items.map(({ id }) => id);
const station = actions._prepareStationSearch({ regionId: 1, stationId: 5, stationName: '渋谷', orderType: 'near' });

beforeEach(() => jest.mocked(getCurrentPosition).mockResolvedValue({ latitude: 35, longitude: 139 }));

describe('places by name', () => {
  it('keeps the two kinds of one number apart, and passes over a kind that it does not know', async () => {
    const items = [1, 3, 2].map((type) => ({ type, id: 7, name: `kind ${type}`, address: null, hero_image: '' }));
    fakeBackend({ Plan: { searchPlacesForPlan: () => ({ items }) as never } });
    const store = testStore();
    await store.dispatch(searchPlaces('kind'));
    expect(selectItems(store.getState(), 'kind').flatMap(({ data }) => data)).toMatchObject([
      { type: 'spot', id: 7, name: 'kind 1', address: '', heroImage: undefined },
      { type: 'tabelog', id: 7, name: 'kind 2' },
    ]);
  });

  it('drops the answer for a text that has been typed over, and tells a failure', async () => {
    const backend = fakeBackend({ Plan: { searchPlacesForPlan: () => ({ items: [{ type: 1, id: 1 }] }) } });
    const store = testStore();
    const found = () => store.getState().plan.searchPlaces.search.recordIds;
    await store.dispatch(searchPlaces('a'));

    const late = hold(backend.Plan.searchPlacesForPlan);
    void store.dispatch(searchPlaces('ab'));
    store.dispatch(places.setSearchText('abc'));
    await late.answer({ items: [{ type: 1, id: 2 }] });
    expect(found()).toEqual(['pilvo-1']);

    const failing = hold(backend.Plan.searchPlacesForPlan);
    const result = store.dispatch(searchPlaces('abc'));
    await failing.fail();
    expect([await result, found()]).toEqual([false, []]);
  });
});

describe('spots around a station', () => {
  it.each<[string, Action[], object]>([
    ['渋谷', [], { station_ids: [5], order_type: 'near', latitude: 35, is_premium: true }],
    // The master data doesn't know the genre.
    ['渋谷（周辺800m目安）', [actions.setGenre(404), actions.confirm()], { station_ids: [5], genre_ids: [404] }],
    [
      '港',
      [actions.setArea({ areaId: 7, areaLabel: '港' }), actions.confirm()],
      { station_ids: undefined, area_ids: [7] },
    ],
    [
      'すべて',
      [actions.setRegion({ regionId: 1 }), actions.confirm(), actions.clear(), actions.confirm()],
      { station_ids: undefined, region_id: undefined },
    ],
  ])('is titled %s', async (title, steps, body) => {
    const backend = fakeBackend({ Spot: { searchSpots: () => page(1) } });
    const store = testStore(station, ...steps);
    await store.dispatch(search(1));
    expect(selectTitle(store.getState())).toBe(title);
    expect(backend.Spot.searchSpots).toHaveBeenCalledWith(1, expect.objectContaining(body));
  });

  it('measures from where the user was last found, but from nowhere that an earlier search knew', async () => {
    const { dispatch, getState } = testStore(station);
    jest.mocked(whenFound).mockResolvedValueOnce({ latitude: 35, longitude: 139 });
    await dispatch(setCurrentPosition());
    await dispatch(setCurrentPosition());
    expect(getState().plan.searchSpot).toMatchObject({ latitude: 35, longitude: 139 });
    dispatch(station);
    expect(getState().plan.searchSpot.latitude).toBeUndefined();
  });

  it('without a position keeps its list on a refresh, but searches a changed condition newest first', async () => {
    const backend = fakeBackend({ Spot: { searchSpots: (_, { is_premium }) => page(is_premium ? 1 : 2) } });
    const store = testStore(station);
    await store.dispatch(search(1));
    jest.mocked(getCurrentPosition).mockResolvedValue(null);

    expect(await store.dispatch(search(1))).toBe(false);
    expect(store.getState().plan.searchSpot).toMatchObject({ orderType: 'near', items: [{ id: 1 }], loading: false });

    store.dispatch(actions.setIsPremium(false));
    expect(await store.dispatch(search(1))).toBe(true);
    expect(store.getState().plan.searchSpot).toMatchObject({ orderType: 'new', items: [{ id: 2 }] });
    expect(backend.Spot.searchSpots).toHaveBeenLastCalledWith(1, expect.objectContaining({ order_type: 'new' }));
  });
});

describe('spots near an item', () => {
  it('shows what the last switch asked for, each spot once', async () => {
    const backend = fakeBackend({ Spot: { searchSpots: (number) => (number === 1 ? page(1, 2) : page(2, 3)) } });
    const store = testStore(nearby.setIsPremium(false));
    const all = hold(backend.Spot.searchSpots);
    void store.dispatch(searchNearby(1, 35, 135));
    store.dispatch(nearby.setIsPremium(true));
    await store.dispatch(searchNearby(1, 35, 135));
    await all.answer(page(8, 9));
    await store.dispatch(searchNearby(2, 35, 135));
    expect(idsOf(store.getState().plan.searchNealySpot)).toEqual([1, 2, 3]);
  });

  it('begins anew around another item with nothing of the last search but its rating', async () => {
    const backend = fakeBackend();
    const store = testStore(nearby.setGenre(3), nearby.setGoogleMapRating(4), nearby.confirm());
    const late = hold(backend.Spot.searchSpots);
    void store.dispatch(searchNearby(1, 35, 135));
    store.dispatch(nearby.prepareNealySpotSearch());
    await late.answer(page(1));
    const fresh = { items: [], loading: false, genreIds: [], googleMapRating: 4 };
    expect(store.getState().plan.searchNealySpot).toMatchObject(fresh);
  });
});
