import { del, get, post, put, unrepeatable } from '@/api/operation';
import type { FixReport, NamedPlace } from '@/api/operations/shared';
import type { Coordinates } from '@/utils/coordinates';

/** A spot that a user made from an Instagram post. */
export interface IgSpotRecord extends Coordinates {
  id: number;
  name: string;
  /** The signed-in user may change it. */
  editable: boolean;
  /** Embed markup of the post. */
  ig_html: string;
  ig_thumbnail_url: string;
  ig_author_name: string;
  ig_origin_url: string;
  gm_place_id?: string | null;
  gm_place_name?: string | null;
  gm_origin_url?: string | null;
  spot_genre_id: number | null;
  /** Its id is -1 when there is none. */
  prefecture: NamedPlace;
  station_name?: string | null;
}

export const igSpotOperations = {
  createIgSpotFixReport: unrepeatable(
    post<(id: number, createIgSpotFixReportRequest: FixReport) => unknown>(
      '/api/private/ig_spots/{id}/fix_report',
      'id',
      'body:createIgSpotFixReportRequest',
    ),
  ),
  deleteMypilvoFromIgSpot: del<(id: number) => unknown>('/api/private/ig_spots/{id}', 'id'),
  getIgSpot: get<(id: number) => IgSpotRecord>('/api/private/ig_spots/{id}', 'id'),
  importMypilvoFromIgSpot: put<(id: number) => unknown>('/api/private/ig_spots/{id}/import', 'id'),
  isRegisterdIgSpot: get<(id: number) => unknown>('/api/private/ig_spots/{id}/registered', 'id'),
};
