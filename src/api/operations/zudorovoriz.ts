/*
 * Describes GET requests without parameters for plans, playlists and spots; the reply types check
 * nothing at run time.
 */
import { get } from '@/api/operation';
import type { PlanSummary } from '@/api/operations/plan';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { Items } from '@/api/operations/shared';

/** A popular spot of a partner's area. */
export interface TieUpPopularSpot {
  id: number;
  region_name: string;
  name: string;
  station_name?: string | null;
  hero_image: string;
  gm_rating?: number | null;
}

/**
 * Plans and playlists lack the `_v2` of their zendra counterparts, so swapping the name alone
 * doesn't give the other's paths.
 */
export const zudorovorizOperations = {
  fetchZudorovorizPlans: get<() => Items<PlanSummary>>('/api/private/zudorovoriz/plans'),
  fetchZudorovorizPlaylists: get<() => Items<PlaylistRecord>>('/api/private/zudorovoriz/playlists'),
  fetchZudorovorizSpots: get<() => Items<TieUpPopularSpot>>('/api/private/zudorovoriz/spots'),
};
