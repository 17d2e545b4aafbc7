import type { PlaylistPage, PlaylistRecord } from '@/api/operations/playlist';
import { itemsOf, listOf, textOf, withId } from '@/api/replies';

/** A playlist is stored as it comes, but its texts and lists are never missing. Its `author` may be. */
export const checkPlaylist = (playlist: PlaylistRecord): PlaylistRecord => ({
  ...withId(playlist),
  title: textOf(playlist.title),
  overview: textOf(playlist.overview),
  area_ids: listOf(playlist.area_ids),
  playlist_images: listOf(playlist.playlist_images),
  youtube_videos: listOf(playlist.youtube_videos),
});

/** A reply as `loadPage` takes it. */
export const playlistPageOf = ({ playlists, meta }: PlaylistPage) => ({
  records: itemsOf(playlists, checkPlaylist),
  nextPage: meta?.next_page,
});
