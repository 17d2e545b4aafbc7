/*
 * Searches the map for markers. Most searches send the two corners of the visible map with their
 * filters and get back `MapItemReply` entries; a playlist can also be fetched whole, without a
 * box. The search by name is the exception: it ignores the visible area and returns places of
 * another shape.
 */
import type { ESearchFilterType, SpotType } from '@/api/enums';
import { get, post } from '@/api/operation';
import type { Items, MapItemReply } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** The corners of the visible map. */
export interface MapBox {
  /**
   * South-west corner, so it holds the box's lowest latitude; `ne` holds the highest.
   */
  sw: Coordinates;
  ne: Coordinates;
}

export interface SearchByRegionRequest extends MapBox {
  /** "premium" is the curated picks. */
  filter_type: 'all' | 'premium' | 'pilvo' | 'visited';
  genre_ids?: number[];
  is_open_now?: boolean;
  gm_rating?: number;
  /** The most markers that an Android phone wants. */
  maxlength?: number;
}

export interface SearchUserMapRequest extends MapBox {
  /**
   * An enum here, but four literal strings in `SearchByRegionRequest`, so the two requests cannot
   * share a filter value unchecked.
   */
  filter_type: ESearchFilterType;
  maxlength?: number;
}

interface MypilvoSearchByRegionRequest extends SearchUserMapRequest {
  /**
   * Required here, though optional in `SearchByRegionRequest`: an array must be sent even when no
   * genre is chosen.
   */
  genre_ids: number[];
  region_id?: number;
  /** Only on a folder's map. */
  folder_id?: number;
}

export interface PlaceByName {
  id: number;
  /** The marker's key on the map. */
  key: string;
  type: SpotType;
  name: string;
  region_name: string;
  station_name?: string | null;
  /**
   * Number or text, like the longitude, so convert both before using them as `Coordinates`.
   */
  latitude: number | string;
  longitude: number | string;
}

export const mapOperations = {
  mypilvoSearchByRegion: post<(mypilvoSearchByRegionRequest: MypilvoSearchByRegionRequest) => Items<MapItemReply>>(
    '/api/private/maps/mypilvo/search_by_region_v2',
    'body:mypilvoSearchByRegionRequest',
  ),
  searchByName: get<(name: string) => Items<PlaceByName>>('/api/private/maps/search_by_name_v2', 'name'),
  searchByRegion: post<(searchByRegionRequest: SearchByRegionRequest) => Items<MapItemReply>>(
    '/api/private/maps/search_by_region_v3',
    'body:searchByRegionRequest',
  ),
  searchPlaylistMarkers: post<(searchPlaylistMarkersRequest: { playlist_id: number }) => Items<MapItemReply>>(
    '/api/private/maps/search_playlist',
    'body:searchPlaylistMarkersRequest',
  ),
  searchPlaylistSpotsByRegion: post<
    (searchPlaylistSpotsByRegionRequest: { playlist_id: number } & MapBox) => Items<MapItemReply>
  >('/api/private/maps/search_playlist_by_region', 'body:searchPlaylistSpotsByRegionRequest'),
  searchUserMap: post<(id: number, searchUserMapRequest: SearchUserMapRequest) => Items<MapItemReply>>(
    '/api/private/maps/users/{id}/search_by_region',
    'id',
    'body:searchUserMapRequest',
  ),
  /** Only what that user and the signed-in user have in common. */
  searchUserMatchedMap: post<(id: number, searchUserMapRequest: SearchUserMapRequest) => Items<MapItemReply>>(
    '/api/private/maps/users/{id}/search_matched',
    'id',
    'body:searchUserMapRequest',
  ),
};
