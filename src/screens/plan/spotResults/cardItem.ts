import type { SpotSearchItem } from '@/api/operations/spot';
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
