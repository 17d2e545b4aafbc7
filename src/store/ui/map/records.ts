/*
 * Turns the backend's map replies into the marker records that the maps show. Fields that are
 * missing or unknown get a fixed fallback, but a place without a position is refused, as it can't
 * be drawn.
 */
import { SpotType } from '@/api/enums';
import type { MapItemReply } from '@/api/operations/shared';
import { itemsOf, numberOf, positionOf, textOf, UnusableReply, withId } from '@/api/replies';
import { type LikeType, SummaryStatusType } from '@/store/enums';

/** The two kinds of places are numbered apart: only kind and id together tell one. */
export const placeKey = (id: number, isIgspot: boolean) => `${isIgspot ? 'igspot' : 'spot'}_${id}`;

/** One marker of any map of spots. */
export type MapItem = ReturnType<typeof convertItem>;

const statuses = Object.values(SummaryStatusType);

export function convertItem(reply: MapItemReply) {
  const item = withId(reply);
  const position = positionOf(item);
  // Thrown for one item, so `convertItems` leaves out that place and keeps the others of the
  // reply.
  if (!position) throw new UnusableReply('The place has no position');
  // Whatever is not `standard` counts as an Instagram spot. The key depends on this when the reply
  // has none: id 5 then becomes `igspot_5`.
  const type = item.type === 'standard' ? SpotType.Standard : SpotType.Instagram;
  return {
    id: item.id,
    key: item.key || placeKey(item.id, type === SpotType.Instagram),
    type,
    name: textOf(item.name),
    nameEng: textOf(item.name_eng),
    heroImage: textOf(item.hero_image),
    ...position,
    likeType: (item.like_type ?? undefined) as LikeType | undefined,
    summaryStatus: statuses.find((status) => status === item.summary_status) ?? SummaryStatusType.default,
    gmPlaceId: textOf(item.gm_place_id),
    gmRating: numberOf(item.gm_rating) || undefined,
    reviewRating: numberOf(item.ev_review_rating) || undefined,
    closed: !!item.closed,
  };
}

export const convertItems = (items: MapItemReply[]) => itemsOf(items, convertItem);
