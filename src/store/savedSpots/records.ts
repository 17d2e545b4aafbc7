import { LightSpotModelTypeEnum } from '@/api/enums';
import type { LightSpotReply, SavedItemIds } from '@/api/operations/shared';
import { itemsOf, numberOf, positionOf, textOf, withId } from '@/api/replies';
import { LikeType } from '@/store/enums';
import type { Coordinates } from '@/utils/coordinates';

/** One entry of a saved list: just enough for its card, a map and a link. A place may lack its coordinates. */
export interface LightSpot extends Partial<Coordinates> {
  /** A spot and an Instagram spot may have the same `id`: only this tells them apart. */
  key: string;
  id: number;
  /** Its key in web addresses. */
  extId: string;
  modelType: LightSpotModelTypeEnum;
  name: string;
  /** The user's own rating; 0 for none. */
  reviewRate: number;
  heroImage: string;
  regionName: string;
  status: 'visited' | 'like' | 'default';
  pinned: boolean;
}

export function convertLightSpot(reply: LightSpotReply): LightSpot {
  const { id, model_type: modelType } = withId(withId(reply), 'model_type');
  return {
    key: `${modelType}-${id}`,
    id,
    extId: textOf(reply.ext_id),
    modelType,
    ...positionOf(reply),
    name: textOf(reply.name),
    reviewRate: numberOf(reply.review_rate) ?? 0,
    heroImage: textOf(reply.hero_image),
    regionName: textOf(reply.region_name),
    status: reply.visited ? 'visited' : reply.like_type === LikeType.like ? 'like' : 'default',
    pinned: Boolean(reply.pinned),
  };
}

export const convertLightSpots = (replies?: LightSpotReply[] | null) => itemsOf(replies, convertLightSpot);

/** The ids of the spots, and those of the Instagram spots. */
export function convertIdToIds(items: readonly LightSpot[]): [spotIds: number[], igspotIds: number[]] {
  const idsOf = (kind: LightSpotModelTypeEnum) =>
    items.filter(({ modelType }) => modelType === kind).map(({ id }) => id);
  return [idsOf(LightSpotModelTypeEnum.Spot), idsOf(LightSpotModelTypeEnum.Myspot)];
}

/** The same as a request's body. */
export function savedItemIds(items: readonly LightSpot[]): SavedItemIds {
  const [spot_ids, igspot_ids] = convertIdToIds(items);
  return { spot_ids, igspot_ids };
}
