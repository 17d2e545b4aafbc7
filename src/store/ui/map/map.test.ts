/*
 * Drives the map searches through a test store with a fake backend and fake timers. Markers come
 * in batches on a timer, so a test has to advance the clock after an answer before it can look at
 * them. Held answers put replies in a chosen order, to check that late ones don't undo newer
 * searches, marks or names. The statuses are read through the selectors, which lay the user's own
 * marks over the loaded ones.
 */
import { evaluateSpot, resetEvaluates } from '@/store/evaluates/thunks';
import { updateName } from '@/store/igspotForm/thunks';
import { likeIgSpot, nopeIgSpot } from '@/store/myspot/thunks';
import { selectMapItems, selectOwnStatuses } from '@/store/ui/map/selectors';
import { maps } from '@/store/ui/map/slice';
import { searchMarkersByBBox, searchMarkersById } from '@/store/ui/map/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';
import { AlertHelper } from '@/utils/AlertHelper';

// Android's rules are tested here: the journeys see only iOS's, which the browser shares.
jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), isIOS: false, isAndroid: true }));

/**
 * Ids run on from `from`, so `places(7, 1)` gives just `spot_7`. The latitude is a text and the
 * longitude a number, so both forms have to be read as positions.
 */
const places = (from: number, count: number) => ({
  items: Array.from({ length: count }, (_, index) => ({
    id: from + index,
    key: `spot_${from + index}`,
    type: 'standard' as const,
    latitude: '35.6',
    longitude: 139.7,
  })),
});

const banner = jest.fn();
// `mockClear` gives back the mock itself, so the calls of the test before are dropped as it is
// handed over.
beforeEach(() => {
  jest.useFakeTimers();
  AlertHelper.setAlert(banner.mockClear());
});
afterEach(() => jest.useRealTimers());

test('Android asks for 100 markers and adds them in batches', async () => {
  const backend = fakeBackend({ Map: { searchByRegion: () => places(1, 45) } });
  const store = testStore();
  const search = store.dispatch(searchMarkersByBBox.standard());
  const seen = [];
  // The waits add up to 0, 900, 1800 and 2700 ms. The 45 markers arrive as 20, 20 and 5, and
  // `loading` stays true until the last batch is in.
  for (const wait of [0, 900, 900, 900]) {
    await jest.advanceTimersByTimeAsync(wait);
    const { recordIds, loading, foundNothing } = store.getState().ui.map.standard;
    seen.push([recordIds.length, loading, foundNothing].join());
  }
  expect(seen).toEqual(['0,true,false', '20,true,false', '40,true,false', '45,false,false']);
  expect(await search).toBe(true);
  // No filter has been set, and the request then says `all`.
  expect(backend.Map.searchByRegion.mock.calls[0]![0]).toMatchObject({ filter_type: 'all', maxlength: 100 });
});

test('a late answer changes nothing, and a failure is told and keeps the markers', async () => {
  const backend = fakeBackend();
  const store = testStore();
  // The holds take the calls in order: the first search gets `late`, the second `newer` and the
  // third `failing`.
  const [late, newer, failing] = [1, 2, 3].map(() => hold(backend.Map.searchByRegion));
  store.dispatch(searchMarkersByBBox.standard());
  store.dispatch(searchMarkersByBBox.standard());
  // The first search has been overtaken, so its answer must neither add its three markers nor end
  // the loading of the second.
  await late!.answer(places(1, 3));
  expect(store.getState().ui.map.standard.loading).toBe(true);
  // The second item has no latitude and can't be placed, so it is left out and `spot_7` remains.
  await newer!.answer({ items: [...places(7, 1).items, { id: 8, key: 'spot_8', latitude: null }] });
  await jest.runAllTimersAsync();

  const failed = store.dispatch(searchMarkersByBBox.standard());
  await failing!.fail();
  expect(await failed).toBe(false);
  expect(store.getState().ui.map.standard).toMatchObject({ recordIds: ['spot_7'], loading: false });
  // One call in the whole test: neither the late answer nor the item without a position raises a
  // banner.
  expect(banner.mock.calls).toEqual([[expect.objectContaining({ type: 'error' })]]);
});

test('a list map that closes between two batches leaves nothing to the next one', async () => {
  fakeBackend({
    Map: { searchPlaylistSpotsByRegion: () => places(1, 45), searchPlaylistMarkers: () => places(90, 1) },
  });
  const store = testStore();
  store.dispatch(searchMarkersByBBox.playlist(1));
  // After 1000 ms a first batch is in and the rest of the 45 still waits for its timer.
  await jest.advanceTimersByTimeAsync(1000);
  store.dispatch(maps.playlist.actions.clear());
  await jest.advanceTimersByTimeAsync(1000);
  // The whole state is compared, so a batch that came after the clearing, or a `loading` left on,
  // would show.
  expect(store.getState().ui.map.playlist).toEqual(maps.playlist.initialState());

  store.dispatch(searchMarkersById(2));
  await jest.runAllTimersAsync();
  expect(store.getState().ui.map.playlist.recordIds).toEqual(['spot_90']);
});

test('a friend’s marks stay off the tab, which shows the same place', async () => {
  // Both replies have the key `spot_1` but different statuses. The friend's map is searched
  // second, so its status 3 would replace the tab's 1 if they shared one record.
  const marked = (summary_status: number) => () => ({ items: [{ ...places(1, 1).items[0]!, summary_status }] });
  fakeBackend({ Map: { searchByRegion: marked(1), searchUserMap: marked(3) } });
  const store = testStore();
  for (const name of ['standard', 'userPage'] as const) {
    store.dispatch(searchMarkersByBBox[name]());
    await jest.runAllTimersAsync();
  }
  expect(selectMapItems(store.getState(), 'standard')).toMatchObject([{ summaryStatus: 1 }]);
  expect(selectMapItems(store.getState(), 'userPage')).toMatchObject([{ summaryStatus: 3 }]);
});

test('markers follow the marks of both kinds, and an Instagram spot that is given up leaves the tab', async () => {
  // Spot 1 and Instagram spot 1 share an id on purpose: a mark on one must not touch the other.
  const marked = (type: 'spot' | 'igspot', id: number) => ({
    ...places(id, 1).items[0]!,
    key: `${type}_${id}`,
    type: type === 'spot' ? ('standard' as const) : ('instagram' as const),
    summary_status: 2,
  });
  fakeBackend({
    Map: { searchByRegion: () => ({ items: [marked('spot', 1), marked('igspot', 1), marked('igspot', 2)] }) },
    General: { nothingOfficialIgSpot: () => ({}), likeOfficialIgSpot: () => ({ ig_spot_id: 2, visited: true }) },
    Spot: { evaluateSpot: () => ({ id: 9, spot_id: 1, like_type: 2 }) },
  });
  const store = testStore();
  const search = async () => {
    store.dispatch(searchMarkersByBBox.standard());
    await jest.runAllTimersAsync();
  };
  const shown = () => {
    const items = selectMapItems(store.getState(), 'standard');
    // A status of the user's own goes before the loaded one, which counts where
    // `selectOwnStatuses` gives undefined.
    const statuses = selectOwnStatuses(store.getState(), items);
    return items.map(({ key, summaryStatus }, index) => `${key}: ${statuses[index] ?? summaryStatus}`);
  };
  await search();
  expect(shown()).toEqual(['spot_1: 2', 'igspot_1: 2', 'igspot_2: 2']);

  await store.dispatch(evaluateSpot(1, { like_type: 2 }));
  await store.dispatch(nopeIgSpot(1));
  // Taken out and put back.
  await store.dispatch(nopeIgSpot(2));
  // The reply says visited, so the marker that was taken out returns with status 3 instead of the
  // loaded 2.
  await store.dispatch(likeIgSpot(2));
  expect(shown()).toEqual(['spot_1: 1', 'igspot_2: 3']);

  // Saved again elsewhere.
  await search();
  // The reply is the same as at first. `igspot_1` is back because a search has brought it again,
  // while the user's own marks on the other two still go before the loaded 2.
  expect(shown()).toEqual(['spot_1: 1', 'igspot_1: 2', 'igspot_2: 3']);
});

test('a reset takes likes off the markers, a new name comes onto its own, and a search under way brings back neither', async () => {
  const place = (key: string, summary_status: number) => ({ ...places(1, 1).items[0]!, key, summary_status });
  const own = (name: string, like: number) => ({
    items: [
      { ...place('spot_1', like), name: 'Tower' },
      { ...place('spot_2', 3), id: 2, name: 'Visited' },
      { ...place('igspot_1', 2), type: 'instagram' as const, name },
    ],
  });
  const { Map } = fakeBackend({
    Map: { searchByRegion: () => own('Roof', 2), searchUserMap: () => ({ items: [place('spot_1', 2)] }) },
    MySpot: { updateMySpot: () => ({ id: 1, name: 'Roof terrace', latitude: 35.7, longitude: 139.7 }) },
    User: { resetSpotEvaluates: () => ({}) },
  });
  const store = testStore();
  for (const name of ['standard', 'userPage'] as const) store.dispatch(searchMarkersByBBox[name]());
  await jest.runAllTimersAsync();
  const shown = (name: 'standard' | 'userPage') =>
    selectMapItems(store.getState(), name).map((item) => [item.name, item.latitude, item.summaryStatus]);

  // This search begins before the reset and the renaming but is answered after them, with the old
  // name and the old like.
  const late = hold(Map.searchByRegion);
  store.dispatch(searchMarkersByBBox.standard());
  await store.dispatch(resetEvaluates());
  await store.dispatch(updateName(1, { name: 'Roof terrace' }));
  // The reset takes the 2 off the ordinary spot alone. The visited 3 stays, and so does the 2 of
  // the Instagram spot.
  const expected = [
    ['Tower', 35.6, 0],
    ['Visited', 35.6, 3],
    ['Roof terrace', 35.7, 2],
  ];
  expect(shown('standard')).toEqual(expected);
  // The friend's marker has the same key and the same 2, yet the user's reset leaves it alone. Its
  // name is empty because the reply has none.
  expect(shown('userPage')).toEqual([['', 35.6, 2]]);

  // Set after the hold, so it answers a search made from now on with what the backend would say
  // after both changes.
  Map.searchByRegion.mockReturnValue(own('Roof terrace', 0));
  await late.answer(own('Roof', 2));
  await jest.runAllTimersAsync();
  // The latitude is left out of the comparison: these replies give 35.6 for the renamed place,
  // where the renaming had brought 35.7.
  expect(shown('standard').map(([name, , status]) => [name, status])).toEqual(
    expected.map(([name, , status]) => [name, status]),
  );
});
