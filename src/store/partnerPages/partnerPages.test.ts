/*
 * Runs the thunks of partner pages and lists against a fake backend and a store of each test's
 * own, then looks at the state. Where the order of replies matters, `hold` keeps a request open
 * until the test answers it or lets it fail. The cases cover replacing, overtaking, logging out,
 * pinning and merging records.
 */
import { fetchLists } from '@/store/partnerLists/thunks';
import { fetchPage } from '@/store/partnerPages/thunks';
import { changePinned } from '@/store/playlist/thunks';
import { fetchPlaylists } from '@/store/playlists/thunks';
import { resetAllStates } from '@/store/requests';
import { searchMarkers } from '@/store/velora/thunks';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const plan = (id: number) => ({ id, ext_id: `plan${id}` });
const playlist = (fields = {}) => ({ id: 7, title: 'Along the line', pinned: false, ...fields }) as never;

it('replaces a document whole, keeps it through failures, and never leaves a list missing', async () => {
  const { dispatch, getState } = testStore();
  const ask = fakeBackend().Velora.fetchVeloraPageData;
  ask.mockReturnValueOnce({ plan1: plan(1), plan2: plan(2), matome_gourmet: [{ id: 3 }] });
  await dispatch(fetchPage.velora());
  const first = getState().velora.main;

  // The null serves just the first of the next two requests; the second gets the fake backend's
  // own answer. Both have to count as failures.
  ask.mockReturnValueOnce(null as never);
  expect([await dispatch(fetchPage.velora()), await dispatch(fetchPage.velora())]).toEqual([false, false]);
  // `toBe` compares identity: a failure may not even write an equal copy.
  expect(getState().velora.main).toBe(first);

  // One plan is null and the other is left out, and both must go. The absent list becomes `[]`,
  // and the null entry is dropped. `toEqual` passes over keys whose value is undefined, which is
  // how cleared references are stored.
  ask.mockReturnValueOnce({ plan1: null, matome_activity: [null, { id: 4 }] } as never);
  await dispatch(fetchPage.velora());
  expect(getState().velora.main).toEqual({ matomeGourmet: [], matomeActivity: [{ id: 4 }] });
});

it('lets the newest request write, and takes an overtaken one for no failure', async () => {
  const { dispatch, getState } = testStore();
  const ask = fakeBackend().Hanabi.fetchHanabiPageData;
  // The holds take the first two requests in turn, so the third, answered at once, is the newest.
  const [slow, failing] = [hold(ask), hold(ask)];
  const earlier = [dispatch(fetchPage.hanabi()), dispatch(fetchPage.hanabi())];
  ask.mockReturnValueOnce({ plans: [plan(2)] });
  await dispatch(fetchPage.hanabi());
  await slow.answer({ plans: [plan(1)] });
  await failing.fail();
  // One overtaken request succeeded and one failed, yet both report true: neither outcome matters
  // to the page any more.
  expect(await Promise.all(earlier)).toEqual([true, true]);
  expect(getState().hanabi.plans).toEqual([plan(2)]);
});

it("keeps the island's page at a logout, but neither its markers nor a list that arrives late", async () => {
  const { dispatch, getState } = testStore();
  const backend = fakeBackend({
    Velora: { fetchVeloraPageData: () => ({ plan1: plan(1) }) },
    Map: {
      searchByRegion: () => ({
        items: [{ id: 1, key: 'spot_1', type: 'standard', name: '', latitude: '28.4', longitude: 129 }],
      }),
    },
  });
  await dispatch(fetchPage.velora());
  await dispatch(searchMarkers([129, 28, 130, 29]));
  // The latitude came as the text '28.4' and is stored as a number.
  expect(getState().velora.map.markers).toMatchObject([{ latitude: 28.4 }]);
  const late = hold(backend.Zendra.fetchZendraPlaylists);
  void dispatch(fetchLists.zendra.fetchPlaylists());

  dispatch(resetAllStates());
  // The request began before the reset, so its answer may reach neither the list nor the table of
  // playlists.
  await late.answer({ items: [playlist({ pinned: true })] });
  expect(getState().velora).toMatchObject({ main: { plan1: plan(1) }, map: { markers: [] } });
  expect(getState().entities.playlists[7]).toBeUndefined();
});

it("doesn't let a list undo a pin that ended after it was asked for, nor a pin drop the station line", async () => {
  const { dispatch, getState } = testStore();
  const backend = fakeBackend({ Playlist: { pinnedPlaylist: () => ({ playlist: playlist({ pinned: true }) }) } });
  const stored = () => getState().entities.playlists[7];
  const pageOf = (fields = {}) => ({ playlists: [playlist({ ruvan_stations_text: '渋谷', ...fields })] });
  const [railway, partner] = [hold(backend.Playlist.fetchRuvanPlaylists), hold(backend.Zendra.fetchZendraPlaylists)];
  void dispatch(fetchPlaylists.ruvan(1));
  void dispatch(fetchLists.zendra.fetchPlaylists());
  // Both lists have been asked for by now, so these answers can serve just the requests that
  // follow.
  backend.Playlist.fetchRuvanPlaylists.mockReturnValue(pageOf({ pinned: true }));
  backend.Zendra.fetchZendraPlaylists.mockReturnValue({ items: [playlist({ pinned: true })] });
  await dispatch(changePinned(7, true));

  // The held reply still says unpinned, as it was asked for before the pin.
  await railway.answer(pageOf());
  expect(stored()?.pinned).toBe(true);
  await partner.answer({ items: [playlist()] });
  // The partner's reply has no station text. The one that the railway list stored must survive it.
  expect(stored()).toMatchObject({ pinned: true, ruvan_stations_text: '渋谷' });

  // Unpinned on another device: a list that is asked for now is right.
  backend.Playlist.fetchRuvanPlaylists.mockReturnValueOnce(pageOf());
  await dispatch(fetchPlaylists.ruvan(1));
  expect(stored()?.pinned).toBe(false);
});

it("leaves an open plan its days when a partner's list names it", async () => {
  const dateItems = [{ key: 'day 1' }];
  const { dispatch, getState } = testStore({
    type: 'loaded',
    payload: { entities: { plans: { 1: { id: 1, dateItems } } } },
  } as never);
  fakeBackend({
    Zudorovoriz: { fetchZudorovorizPlans: () => ({ items: [{ ...plan(1), title: 'Harbour' } as never] }) },
  });
  await dispatch(fetchLists.zudorovoriz.fetchPlans());
  // The title is from the list and the days are from before: a list's record is merged into the
  // stored plan.
  expect(getState().entities.plans[1]).toMatchObject({ title: 'Harbour', dateItems });
});
