import type { PlaylistPage, PlaylistRecord } from '@/api/operations/playlist';
import type { Paged } from '@/api/operations/shared';
import { keepLaterPins } from '@/store/playlists/pins';
import { playlistPageOf } from '@/store/playlists/records';

export type PlaylistsReply = Promise<{ data: PlaylistPage | Paged<PlaylistRecord> }>;

/** A page of playlists as `loadPage` takes it. What the user has saved or unsaved meanwhile stays so. */
export async function requestPlaylists(request: () => PlaylistsReply) {
  const withPins = keepLaterPins();
  const { data } = await request();
  const page = playlistPageOf('items' in data ? { playlists: data.items, meta: data.meta } : data);
  return { ...page, records: page.records.map(withPins) };
}
