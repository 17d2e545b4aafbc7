import type { PlaylistItemTypeEnum, SendSpotRequestRequestStatusEnum } from '@/api/enums';
import { get, post, put, unrepeatable } from '@/api/operation';
import type { Items, MapItemReply, PageMeta, SpotEvaluationReply } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** A curated list of spots, stored as it comes. */
export interface PlaylistRecord {
  id: number;
  /** The public id, last segment of the playlist's web address. */
  ext_id: string;
  title: string;
  /** May hold links, written [label](address). */
  overview: string;
  hero_image: string;
  /** The user has saved it. */
  pinned: boolean;
  area_ids: number[];
  center_latitude: number;
  center_longitude: number;
  playlist_images: { url: string }[];
  youtube_videos: { youtube_id: string }[];
  stations_text?: string | null;
  /** The railway client's stations, on the cards of its own page. */
  ruvan_stations_text?: string | null;
  author?: PlaylistAuthor | null;
}

export interface PlaylistAuthor {
  id: number;
  display_name: string;
  thumbnail: string;
  /** Has a creator page. */
  is_influencer: boolean;
  /** Carries the official badge. */
  is_ambassador: boolean;
  instagram_account_url?: string | null;
  twitter_account_url?: string | null;
  tiktok_account_url?: string | null;
  /** Four featured creators, whose video channel the playlist offers. */
  is_tobisu: boolean;
  is_mokuri_vlog: boolean;
  is_sovanti: boolean;
  is_pirel: boolean;
}

export interface PlaylistItem {
  type: PlaylistItemTypeEnum;
  data: PlaylistSpot;
}

export interface PlaylistSpot extends Coordinates {
  id: number;
  name: string;
  thumbnail?: string | null;
  station_name?: string | null;
  area_name?: string | null;
  prefecture_name: string;
  region_id?: number | null;
  gm_rating?: number | null;
  closed: boolean;
}

interface PlaylistItemPage {
  items: PlaylistItem[];
  /** The user's evaluations of these spots. */
  evaluates?: SpotEvaluationReply[] | null;
  meta: PageMeta;
}

export interface PlaylistPage {
  playlists: PlaylistRecord[];
  meta: PageMeta;
}

export interface PlaylistTag {
  id: number;
  name: string;
}

/** Everything may be left out; an empty search finds all. */
export interface SearchPlaylistParams {
  area_ids?: number[];
  /** One station or none. */
  station_ids?: number[];
  region_ids?: number[];
  spot_genre_ids?: number[];
  name?: string;
  tag_id?: number;
}

/** Asks for a spot to be added to a playlist, or to be put right in it. */
export interface SpotRequest {
  id: number;
  title: string;
  status: SendSpotRequestRequestStatusEnum;
  region_name: string;
  spot_name: string;
  reason: string;
  ig_url: string;
}

export const playlistOperations = {
  /** The id of the playlist with this public id. */
  cnvPaylistExtIdToId: get<(extId: string) => { id: number }>('/api/private/playlists_v2/cnv_id', 'ext_id'),
  fetchCreaterPlaylists: post<
    (page: number, fetchCreaterPlaylistsRequest: { user_id: number }, perPage?: number) => unknown
  >('/api/private/playlists_v2/creator_playlists', 'page', 'body:fetchCreaterPlaylistsRequest', 'per_page?'),
  fetchHomePlaylists: post<
    (page: number, fetchHomePlaylistsRequest: { order_type: 'new' }, perPage?: number) => PlaylistPage
  >('/api/private/playlists_v2/home_playlists', 'page', 'body:fetchHomePlaylistsRequest', 'per_page?'),
  fetchRuvanPlaylists: get<(page: number, perPage?: number) => PlaylistPage>(
    '/api/private/playlists_v2/ruvan_playlists',
    'page',
    'per_page?',
  ),
  /** The one list here whose page number travels in the body. */
  fetchMypilvoPlaylists: post<(fetchMypilvoPlaylistsRequest: { page: number }) => PlaylistPage>(
    '/api/private/playlists_v2/mypilvo',
    'body:fetchMypilvoPlaylistsRequest',
  ),
  fetchPlaylist: get<(id: number) => { playlist: PlaylistRecord; item_count: number }>(
    '/api/private/playlists_v2/{id}',
    'id',
  ),
  fetchPlaylistEasyMapItems: get<(id: number) => Items<MapItemReply>>(
    '/api/private/playlists_v2/{id}/easy_map_items',
    'id',
  ),
  fetchPlaylistItems: get<(id: number, page: number) => PlaylistItemPage>(
    '/api/private/playlists_v2/{id}/items',
    'id',
    'page',
  ),
  fetchPlaylistOtherRecommends: get<(id: number) => { playlists: PlaylistRecord[] }>(
    '/api/private/playlists_v2/{id}/other_recommends',
    'id',
  ),
  fetchPlaylistSpots: get<(id: number) => unknown>('/api/private/playlists_v2/{id}/spots', 'id'),
  fetchPlaylistTags: get<(page: number, perPage?: number) => { tags: PlaylistTag[]; meta: PageMeta }>(
    '/api/private/playlists_v2/tags',
    'page',
    'per_page?',
  ),
  /** The markup that embeds each short video. */
  fetchTiktokOembeds: get<(id: number) => Items<string>>('/api/private/playlists_v2/{id}/tiktok_videos', 'id'),
  pinnedPlaylist: put<(id: number, pinnedPrefectureRequest: { pinned: boolean }) => { playlist: PlaylistRecord }>(
    '/api/private/playlists_v2/{id}/pinned',
    'id',
    'body:pinnedPrefectureRequest',
  ),
  requestPlaylist: unrepeatable(
    post<(requestPlaylistParams: object) => unknown>(
      '/api/private/playlists_v2/request_playlist',
      'body:requestPlaylistParams',
    ),
  ),
  searchPlaylists: post<(page: number, searchPlaylistParams: SearchPlaylistParams) => PlaylistPage>(
    '/api/private/playlists_v2/search',
    'page',
    'body:searchPlaylistParams',
  ),
  sendPlaylistIdea: unrepeatable(
    post<(sendPlaylistIdeaRequest: { idea: string }) => unknown>(
      '/api/private/playlists_v2/suggest_idea',
      'body:sendPlaylistIdeaRequest',
    ),
  ),
  sendSpotRequest: unrepeatable(
    post<(sendSpotRequestRequest: SpotRequest) => unknown>(
      '/api/private/playlists_v2/request_spot',
      'body:sendSpotRequestRequest',
    ),
  ),
  viewedPlaylist: put<(id: number) => unknown>('/api/private/playlists_v2/{id}/viewed', 'id'),
};
