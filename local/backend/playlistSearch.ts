import { playlistOperations, type SearchPlaylistParams } from '@/api/operations/playlist';
import { type Playlist, PLAYLIST_TAGS, PLAYLISTS } from '../data/playlists';
import { type Caller, group, pageOf } from './handlers';
import { playlistPage } from './playlists';
import { tellStaff } from './reports';
import { hasWords } from './spotFilter';

/** An empty list of ids lets everything through. */
const overlaps = (wanted: number[] | undefined, ids: number[]) =>
  !wanted?.length || ids.some((id) => wanted.includes(id));

const fits =
  ({ region_ids, area_ids, station_ids, spot_genre_ids, tag_id, name = '' }: SearchPlaylistParams) =>
  ({ area, stations, spots, tagId, title }: Playlist) =>
    overlaps(region_ids, [area.regionId]) &&
    overlaps(area_ids, [area.id]) &&
    overlaps(
      station_ids,
      stations.map(({ id }) => id),
    ) &&
    overlaps(
      spot_genre_ids,
      spots.map(({ genre }) => genre.id),
    ) &&
    (!tag_id || tag_id === tagId) &&
    hasWords(name, [title, area.name, ...stations.map((station) => station.name)], area.regionId);

const newestFirst = (caller: Caller, wanted: SearchPlaylistParams, page: number, perPage?: number) =>
  playlistPage(caller, PLAYLISTS.filter(fits(wanted)), page, perPage);

export const playlistSearch = group(playlistOperations, {
  fetchHomePlaylists: (caller, page, _order, perPage) =>
    newestFirst(caller, { region_ids: [caller.user.current_region_id ?? 1] }, page, perPage),

  fetchPlaylistTags({ say }, page, perPage) {
    const { items, meta } = pageOf(PLAYLIST_TAGS, page, perPage);
    return { tags: items.map(({ id, name }) => ({ id, name: say(name) })), meta };
  },

  searchPlaylists: (caller, page, wanted) => newestFirst(caller, wanted, page),

  sendPlaylistIdea: ({ user }, idea) => tellStaff(user, idea),
});
