import type { DiscoverySearchType } from '@/api/enums';
import { post, put } from '@/api/operation';
import type { TopLevelPaged } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** The conditions of one feed. The region is not among them: the backend takes the one on the user's record. */
export interface ResetDiscoverySwipeParams extends Partial<Coordinates> {
  search_type: DiscoverySearchType;
  /** Empty for every genre. */
  genre_ids: number[];
  /** Current region only: empty for the whole region. */
  area_ids?: number[];
  /** Geometry only, like the position: the radius in km. */
  distance?: number;
}

export interface SearchDiscoveryParams extends ResetDiscoverySwipeParams {
  /** Lowest map-service rating to show. */
  gm_rating?: number;
}

/** A card of the swipe deck. */
export interface DiscoveryItem extends Coordinates {
  id: number;
  /** The spot's key in web addresses. */
  ext_id: string;
  name: string;
  address?: string | null;
  images: DiscoveryImage[];
  genre_id: number;
  region_id: number;
  area_id?: number | null;
  station_id?: number | null;
  gm_rating?: number | null;
  price_day?: string | null;
  price_night?: string | null;
  /** May have several lines. */
  price_option?: string | null;
}

export interface DiscoveryImage {
  hero_image: string;
  credit_name?: string | null;
  credit_url?: string | null;
}

export const discoveryOperations = {
  resetDiscoverySwipe: put<(resetDiscoverySwipeParams: ResetDiscoverySwipeParams) => unknown>(
    '/api/private/discovery/reset_swipe',
    'body:resetDiscoverySwipeParams',
  ),
  searchDiscoverySpots: post<
    (page: number, searchDiscoveryParams: SearchDiscoveryParams) => TopLevelPaged<DiscoveryItem>
  >('/api/private/discovery/search_v4', 'page', 'body:searchDiscoveryParams'),
};
