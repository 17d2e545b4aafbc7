import type { ScheduleMapItemReply } from '@/api/operations/plan';
import { getScheduleIconType, getSchedulePlaceType } from '@/store/plan/scheduleRecords';

/** The pin of a schedule item. */
export type ScheduleMapItem = ReturnType<typeof convertScheduleMapItem>;

export const convertScheduleMapItem = (item: ScheduleMapItemReply) => ({
  id: item.sched_id,
  planId: item.plan_id,
  heroImage: item.hero_image ?? '',
  title: item.title ?? '',
  latitude: item.latitude,
  longitude: item.longitude,
  gmPlaceId: item.gm_place_id ?? undefined,
  type: getSchedulePlaceType(item.type),
  eventDate: item.event_date ?? undefined,
  eventDays: item.event_days ?? undefined,
  startTime: item.start_time ?? undefined,
  iconType: getScheduleIconType(item.icon_type),
});

/** A pin without a position would bring the whole map down. */
export const convertScheduleMapItems = (items: ScheduleMapItemReply[]) =>
  items
    .filter(({ latitude, longitude }) => Number.isFinite(latitude) && Number.isFinite(longitude))
    .map(convertScheduleMapItem);
