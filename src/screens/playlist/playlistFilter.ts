import { filterScreens } from '@/screens/search/shared/filterKit/filterKit';
import { selectPlaylistSearch } from '@/store/playlists/searchResult/selectors';
import { actions } from '@/store/playlists/searchResult/slice';
import { runPlaylistSearch } from '@/store/playlists/searchResult/thunks';

export const {
  Main: PlaylistGenreAreaFilter,
  RegionGroup: PlaylistSearchFilterRegionGroup,
  Area: PlaylistSearchFilterArea,
} = filterScreens({
  routes: 'app/search/playlists',
  withoutRating: true,
  list: { select: selectPlaylistSearch, actions, save: () => runPlaylistSearch(1) },
});
