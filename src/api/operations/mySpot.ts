import { del, get, post, put, removes, unrepeatable } from '@/api/operation';
import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { IgSpotEvaluation, SavedItemIds } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

export interface MySpotCreateParams extends Partial<Coordinates> {
  name: string;
  ig_title: string;
  ig_author_id: string;
  ig_author_name: string;
  ig_author_url: string;
  ig_media_id: string;
  ig_html: string;
  ig_thumbnail_url: string;
  /** Who posted it: 0 not told, 1 the user, 2 someone else. */
  ig_posted_by: number;
  gm_place_name: string;
  gm_origin_url: string;
  ig_origin_url: string;
  spot_genre_id: number | null;
  region_id?: number;
}

/** One edit at a time. An empty body takes the prefecture away. */
export type MySpotUpdateParams =
  | { name: string }
  | { spot_genre_id: number | null }
  | { region_id?: number }
  | (Partial<Coordinates> & { gm_origin_url: string; gm_place_name: string });

/** The user's own spots. By the same ids the Instagram-spot paths read and like them. */
export const mySpotOperations = {
  bulkDeleteEvaluates: removes(
    post<(bulkDeleteEvaluatesRequest: SavedItemIds) => unknown>(
      '/api/private/my_spots/evaluates/bulk_delete',
      'body:bulkDeleteEvaluatesRequest',
    ),
  ),
  createMySpot: unrepeatable(
    post<(mySpotCreateParams: MySpotCreateParams) => unknown>('/api/private/my_spots', 'body:mySpotCreateParams'),
  ),
  deleteMySpot: del<(id: number) => unknown>('/api/private/my_spots/{id}', 'id'),
  getEvaluate: get<(mySpotId: number) => IgSpotEvaluation | null>('/api/private/my_spots/evaluates/show', 'my_spot_id'),
  getMySpot: get<(id: number) => unknown>('/api/private/my_spots/{id}', 'id'),
  updateMySpot: put<(id: number, mySpotUpdateParams: MySpotUpdateParams) => IgSpotRecord>(
    '/api/private/my_spots/{id}',
    'id',
    'body:mySpotUpdateParams',
  ),
};
