import type { Action } from '@reduxjs/toolkit';
import { actions } from '@/store/playlists/searchResult/slice';
import { runPlaylistSearch } from '@/store/playlists/searchResult/thunks';
import { fakeBackend } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

const shikoku = actions.prepareRegionGroupSearch({ regionGroup: 'shikoku', title: '' });

it.each<[string, Action[], object]>([
  [
    'genres keep a group',
    [shikoku, actions.setGenre(4), actions.confirm()],
    { region_ids: [36, 37, 38, 39], spot_genre_ids: [4] },
  ],
  [
    'a prefecture takes its place',
    [shikoku, actions.setRegion({ regionId: 1 }), actions.confirm()],
    { region_ids: [1] },
  ],
  [
    'a new search forgets it',
    [shikoku, actions.prepareTagSearch({ tagId: 2, tagName: '' })],
    { region_ids: [], tag_id: 2 },
  ],
])('%s', async (_, steps, sent) => {
  const { searchPlaylists } = fakeBackend().Playlist;
  await testStore(...steps).dispatch(runPlaylistSearch(1));
  expect(searchPlaylists.mock.lastCall?.[1]).toMatchObject(sent);
});
