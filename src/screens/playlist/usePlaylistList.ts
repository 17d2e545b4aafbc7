import { usePaging } from '@/components/lists/usePaging';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchPlaylists } from '@/store/playlists/thunks';

/** One of the store's lists, as `PlaylistGrid` takes it. */
export function usePlaylistList(name: 'main' | 'influencerMain', onRefresh?: () => void) {
  const dispatch = useAppDispatch();
  const list = useAppSelector(({ playlists }) => playlists[name]);
  const paging = usePaging({ list, load: (page) => dispatch(fetchPlaylists[name](page)), onRefresh });
  return { paging, ids: list.recordIds };
}
