/*
 * Describes the lists of fixed data that the backend serves under `/api/public/constants`, and the
 * shape of their entries. The operations take no arguments, so each reply is the whole list, with
 * no page to ask for.
 */
import { get } from '@/api/operation';
import type { Items } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

export interface CurrencyReply {
  id: number;
  iso_code: string;
  is_major: boolean;
  name: string;
  country_name: string;
  /**
   * May be null or missing, so test for both.
   */
  memo?: string | null;
  unit_symbol: string;
  unit_name: string;
  display_order: number;
}

export interface AvatarReply {
  id: number;
  image: string;
}

export interface GenreReply {
  category_id: number;
  id: number;
  name: string;
  emoji: string;
  display_order: number;
  is_cafe: boolean;
  is_food: boolean;
  is_tourism: boolean;
  /** The misspelling is the backend's. */
  is_alchol: boolean;
}

export interface QorvanBusRouteGroupReply {
  route_name: string;
  display_name: string;
  /**
   * Typed as plain numbers, whereas a station's own `id` may be a string. Convert before
   * comparing: `12 === '12'` is false.
   */
  station_ids: number[];
}

export interface QorvanBusStationReply {
  id: number | string;
  name: string;
  /**
   * May arrive as text, as may the longitude. Convert before any arithmetic: `'35.6' + 1` gives
   * `'35.61'`, not 36.6.
   */
  latitude: number | string;
  longitude: number | string;
  /** The stop's timetable page. */
  url?: string | null;
  has_spots: boolean;
  has_playlists: boolean;
}

export interface PlanCoverImageReply {
  id: number;
  hero_image: string;
}

export interface RegionReply extends Coordinates {
  id: number;
  name: string;
  official_name: string;
  emoji: string;
  has_playlists: boolean;
  thumb_img_uri: string;
  display_order: number;
  cities_name: string;
}

/** An area of a region, or a railway station. */
export interface RegionPartReply extends Coordinates {
  id: number;
  /**
   * The `id` of the `RegionReply` that this part belongs to.
   */
  region_id: number;
  name: string;
  has_spots: boolean;
  has_playlists: boolean;
}

/**
 * The envelopes differ: most lists come as `Items`, but regions, areas and stations stand under a
 * key of their own, and the system config is a bare object.
 */
export const constantOperations = {
  fetchCurrencies: get<() => Items<CurrencyReply>>('/api/public/constants/currencies'),
  fetchDefaultAvatars: get<() => Items<AvatarReply>>('/api/public/constants/default_avatars'),
  fetchGenres: get<() => Items<GenreReply>>('/api/public/constants/genres'),
  fetchQorvanBusRouteGroups: get<() => Items<QorvanBusRouteGroupReply>>(
    '/api/public/constants/qorvan_bus_route_groups',
  ),
  fetchQorvanBusStations: get<() => Items<QorvanBusStationReply>>('/api/public/constants/qorvan_bus_stations'),
  fetchPlanCoverImages: get<() => Items<PlanCoverImageReply>>('/api/public/constants/plan_cover_images'),
  fetchRegions: get<() => { regions: RegionReply[] }>('/api/public/constants/regions_v2'),
  fetchSystemConfig: get<() => { cloudfront_base_url: string }>('/api/public/constants/system_config'),
  getAreas: get<() => { areas: RegionPartReply[] }>('/api/public/constants/areas_v2'),
  getStations: get<() => { stations: RegionPartReply[] }>('/api/public/constants/stations_v2'),
};
