import type { SpotSearchItem } from '@/api/operations/spot';
import type { EntitiesState } from '@/store/entities/tables';
import { LikeType } from '@/store/enums';
import { markOf, type SpotEvaluation } from '@/store/evaluates/records';
import { resizeImagePath } from '@/utils/resizeImagePath';

export type SpotResultCardItem = ReturnType<typeof toCardItem>;

function evaluateTypeOf({ visited, like_type }: SpotSearchItem) {
  if (visited) return 'visited';
  if (like_type === LikeType.like) return 'like';
  return like_type === LikeType.bad ? 'nope' : undefined;
}

export const marksOf = (evaluation?: SpotEvaluation) => ({
  evaluateType: markOf(evaluation),
  reviewRate: evaluation?.reviewRate || undefined,
});

/** What `EvalCard` shows of a spot that was found. A name that the master data lacks is left out. */
export const toCardItem = (
  spot: SpotSearchItem,
  { regions, areas, stations }: Pick<EntitiesState, 'regions' | 'areas' | 'stations'>,
) => ({
  id: spot.id,
  name: spot.name,
  thumbnail: resizeImagePath(spot.hero_image, 400) ?? '',
  regionId: spot.region_id,
  regionName: regions[spot.region_id]?.name,
  stationName: stations[spot.station_id ?? 0]?.name,
  areaName: areas[spot.area_id ?? 0]?.name,
  latitude: spot.latitude,
  longitude: spot.longitude,
  gmRating: spot.gm_rating,
  evaluateType: evaluateTypeOf(spot),
  reviewRate: spot.review_rate || undefined,
});
