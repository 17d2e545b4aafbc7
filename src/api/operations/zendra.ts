/*
 * Describes GET requests without parameters, so `buildRequest` takes a call's first argument as
 * axios settings. The spots share their record type with the zudorovoriz operations, and a change
 * to it reaches both.
 */
import { get } from '@/api/operation';
import type { PlanSummary } from '@/api/operations/plan';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { Items } from '@/api/operations/shared';
import type { TieUpPopularSpot } from '@/api/operations/zudorovoriz';

export const zendraOperations = {
  fetchZendraPlans: get<() => Items<PlanSummary>>('/api/private/zendra/plans_v2'),
  fetchZendraPlaylists: get<() => Items<PlaylistRecord>>('/api/private/zendra/playlists_v2'),
  fetchZendraSpots: get<() => Items<TieUpPopularSpot>>('/api/private/zendra/spots'),
  /** Addresses of two pictures. */
  fettchZendraPageData: get<() => { key_visual: string; campaign_image: string }>('/api/private/zendra/page_data'),
};
