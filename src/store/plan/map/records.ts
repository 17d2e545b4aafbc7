import type { ScheduleMapItemReply } from '@/api/operations/plan';
import { itemsOf, positionOf, recordOf, textOf, withId } from '@/api/replies';
import { getScheduleIconType, getSchedulePlaceType } from '@/store/plan/scheduleRecords';

/** The pin of a schedule item. */
export type ScheduleMapItem = ReturnType<typeof convertScheduleMapItem>;

export const convertScheduleMapItem = (item: ScheduleMapItemReply) => ({
  id: withId(item, 'sched_id').sched_id,
  planId: item.plan_id,
  heroImage: textOf(item.hero_image),
  title: textOf(item.title),
  // A pin without a position is passed over.
  ...recordOf(positionOf(item)),
  gmPlaceId: item.gm_place_id ?? undefined,
  type: getSchedulePlaceType(item.type),
  eventDate: item.event_date ?? undefined,
  eventDays: item.event_days ?? undefined,
  startTime: item.start_time ?? undefined,
  iconType: getScheduleIconType(item.icon_type),
});

export const convertScheduleMapItems = (items: ScheduleMapItemReply[]) => itemsOf(items, convertScheduleMapItem);
