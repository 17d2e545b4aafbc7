import type { SpotSearchItem } from '@/api/operations/spot';
import { numberOf, textOf, withId } from '@/api/replies';

/** A spot that was found is stored as it comes, with the fields that a card computes with made safe. */
export const checkSearchItem = (item: SpotSearchItem): SpotSearchItem => ({
  ...withId(item),
  name: textOf(item.name),
  latitude: numberOf(item.latitude) ?? 0,
  longitude: numberOf(item.longitude) ?? 0,
  gm_rating: numberOf(item.gm_rating),
});
