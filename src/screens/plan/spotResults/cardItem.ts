import type { SpotSearchItem } from '@/api/operations/spot';
import type { Coordinates } from '@/utils/coordinates';
import { calcDisplayDistance, calcDistance } from '@/utils/distance';
import { resizeImagePath } from '@/utils/resizeImagePath';

export type CardItem = ReturnType<typeof toCardItem>;

/** `place` is the line under the name. */
export const toCardItem = (spot: SpotSearchItem, pictureSize: number, place: string) => ({
  id: spot.id,
  title: spot.name,
  thumbnail: resizeImagePath(spot.hero_image, pictureSize) ?? '',
  gmRating: spot.gm_rating,
  place,
});

/** "850m". Nothing for the point itself, nor where either has no coordinates. */
export function distanceText({ latitude, longitude }: Partial<Coordinates>, spot: Coordinates) {
  if (!latitude || !longitude || (!spot.latitude && !spot.longitude)) return undefined;
  const metres = calcDistance(latitude, longitude, spot.latitude, spot.longitude);
  return metres ? calcDisplayDistance(metres).join('') : undefined;
}
