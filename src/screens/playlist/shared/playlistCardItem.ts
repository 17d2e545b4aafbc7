import { createSelector } from '@reduxjs/toolkit';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { RecordKey } from '@/store/entities/tables';
import type { RootState } from '@/store/rootReducer';
import { resizeImagePath } from '@/utils/resizeImagePath';

export type PlaylistCardItem = ReturnType<typeof toPlaylistCardItem>;

export const toPlaylistCardItem = ({ author, ...playlist }: PlaylistRecord) => ({
  playlistId: playlist.id,
  title: playlist.title,
  thumbnail: resizeImagePath(playlist.hero_image, 400),
  authorId: author?.id,
  authorName: author?.display_name,
  authorThumbnail: resizeImagePath(author?.thumbnail, 100),
  isInfluencer: Boolean(author?.is_influencer),
  isPinned: Boolean(playlist.pinned),
  /** Only in the railway client's list. */
  stationLabel: playlist.ruvan_stations_text,
});

/** The cards of these playlists. An id without a record has none. */
export const selectPlaylists = createSelector(
  (state: RootState) => state.entities.playlists,
  (_: RootState, ids: readonly RecordKey[]) => ids,
  (playlists, ids) => ids.flatMap((id) => playlists[id] ?? []).map(toPlaylistCardItem),
);
