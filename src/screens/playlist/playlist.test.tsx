import { act, fireEvent, screen } from '@testing-library/react-native';
import { logEvent } from '@/platform/analytics';
import { CreatorPlaylistsScreen } from '@/screens/playlist/CreatorPlaylists/CreatorPlaylistsScreen';
import { PlaylistShow } from '@/screens/playlist/PlaylistShow/PlaylistShow';
import { actions } from '@/store/playlist/slice';
import { changePinned, fetchPlaylist } from '@/store/playlist/thunks';
import { checkPlaylist } from '@/store/playlists/records';
import { runPlaylistSearch } from '@/store/playlists/searchResult/thunks';
import { setCreator } from '@/store/playlists/slice';
import { fakeBackend, hold } from '@/testing/fakeBackend';
import { renderScreen } from '@/testing/renderScreen';
import { testStore } from '@/testing/testStore';

const playlist = (id: number, fields = {}) => checkPlaylist({ id, title: `Playlist ${id}`, ...fields } as never);
const spotPage = (name: string) => ({
  items: [{ type: 'spot' as const, data: { id: 1, name, prefecture_name: '東京' } }],
});

it("shows nothing of the former playlist once the route names another, however late that one's answer", async () => {
  const { fetchPlaylistItems } = fakeBackend().Playlist;
  const former = hold(fetchPlaylistItems);
  const store = testStore(actions.setRecords([playlist(1), playlist(2)]));
  const { navigation } = renderScreen(<PlaylistShow />, { route: 'playlists/show', params: { playlistId: 1 }, store });
  await screen.findByText('Playlist 1');

  fetchPlaylistItems.mockReturnValue(spotPage('own'));
  await act(async () => navigation.setParams({ playlistId: 2 }));
  await former.answer(spotPage('former'));
  expect(screen.getByText('東京/own')).toBeTruthy();
  expect(screen.queryByText('東京/former')).toBeNull();
});

it('leads to a creator who has no accounts, and counts a press for the channel that its button names', async () => {
  const author = { id: 9, display_name: 'Aki', is_influencer: true, is_tobisu: true, is_pirel: true };
  fakeBackend({ Playlist: { fetchPlaylist: () => ({ playlist: playlist(1, { author }), item_count: 0 }) } });
  const { currentRoute } = renderScreen(<PlaylistShow />, { route: 'playlists/show', params: { playlistId: 1 } });

  fireEvent.press(await screen.findByText(/ピレル/));
  expect(logEvent).toHaveBeenCalledWith('show_other_videos', { target: 'pirel' });
  fireEvent.press(screen.getByText('Aki'));
  expect(currentRoute().params).toMatchObject({ screen: 'influencers/show', params: { userId: 9 } });
});

it('saves and opens further recommended playlists while one is still being saved', async () => {
  const author = { id: 9, display_name: 'Aki' };
  const { Playlist } = fakeBackend({
    Playlist: {
      fetchPlaylist: () => ({ playlist: playlist(1, { author }), item_count: 0 }),
      fetchPlaylistOtherRecommends: () => ({ playlists: [playlist(2), playlist(3)] }),
    },
  });
  const { currentRoute } = renderScreen(<PlaylistShow />, { route: 'playlists/show', params: { playlistId: 1 } });
  await screen.findByText('Playlist 3');
  const saves = [hold(Playlist.pinnedPlaylist), hold(Playlist.pinnedPlaylist)];
  for (const button of screen.getAllByLabelText('Save').slice(-2)) fireEvent.press(button);
  expect(Playlist.pinnedPlaylist).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByText('Playlist 3'));
  expect(currentRoute().params).toMatchObject({ playlistId: 3 });
  for (const save of saves) await act(() => save.fail());
});

it("loads a creator's playlists again when another page has taken the shared list", async () => {
  const { fetchInfluencerPlaylists } = fakeBackend().Influencer;
  fetchInfluencerPlaylists.mockImplementation((userId) => ({ items: [playlist(userId * 10)] }));
  const { store, navigation } = renderScreen(<CreatorPlaylistsScreen />, {
    route: 'influencers/show',
    params: { userId: 1 },
  });
  await screen.findByText('Playlist 10');

  await act(async () => navigation.navigate('playlists/show'));
  await act(async () => void store.dispatch(setCreator(2)));
  await act(async () => navigation.goBack());
  await screen.findByText('Playlist 10');
  expect(fetchInfluencerPlaylists).toHaveBeenCalledTimes(2);
});

it('keeps a playlist saved when its record or a search, asked for earlier, arrives later', async () => {
  const backend = fakeBackend({ Playlist: { pinnedPlaylist: (id, body) => ({ playlist: playlist(id, body) }) } });
  const record = hold(backend.Playlist.fetchPlaylist);
  const results = hold(backend.Playlist.searchPlaylists);
  const store = testStore();
  const search = store.dispatch(runPlaylistSearch(1));
  const count = store.dispatch(fetchPlaylist(1));
  const saved = playlist(1, { pinned: true });
  backend.Playlist.fetchPlaylist.mockReturnValue({ playlist: saved, item_count: 7 });
  backend.Playlist.searchPlaylists.mockReturnValue({ playlists: [saved] });
  await store.dispatch(changePinned(1, true));
  await record.answer({ playlist: playlist(1, { pinned: false }), item_count: 7 });
  await results.answer({ playlists: [playlist(1, { pinned: false })] });
  expect(await search).toBe(true);
  expect(await count).toBe(7);
  expect(store.getState().entities.playlists[1]?.pinned).toBe(true);
});
