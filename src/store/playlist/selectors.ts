import type { PlaylistRecord } from '@/api/operations/playlist';
import type { RootState } from '@/store/rootReducer';

export const selectPlaylist = (state: RootState, id: number): PlaylistRecord | undefined =>
  state.entities.playlists[id];
