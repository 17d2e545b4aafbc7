/*
 * Lets the user like or dismiss an official Instagram spot by its id, and reads how many such
 * spots each prefecture has.
 */
import { get, put } from '@/api/operation';
import type { IgSpotEvaluation } from '@/api/operations/shared';

export const generalOperations = {
  getOfficialIgSpotsCountByPrefecture: get<() => unknown>('/api/private/official_ig_spots/count_by_prefecture'),
  likeOfficialIgSpot: put<(id: number) => IgSpotEvaluation | null>('/api/private/official_ig_spots/{id}/like', 'id'),
  /** Nopes the spot. */
  nothingOfficialIgSpot: put<(id: number) => unknown>('/api/private/official_ig_spots/{id}/nothing', 'id'),
};
