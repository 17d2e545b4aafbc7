import type { PlaylistPage, PlaylistRecord } from '@/api/operations/playlist';
import type { Paged } from '@/api/operations/shared';
import { playlistPageOf } from '@/store/playlists/records';

export type PlaylistsReply = Promise<{ data: PlaylistPage | Paged<PlaylistRecord> }>;

/** A page of playlists as `loadPage` takes it. */
export async function requestPlaylists(request: PlaylistsReply) {
  const { data } = await request;
  return playlistPageOf('items' in data ? { playlists: data.items, meta: data.meta } : data);
}
