import type { SchedulePlaceReply, ScheduleReply } from '@/api/operations/plan';
import { itemsOf, listOf, numberOf, textOf, withId } from '@/api/replies';
import { ScheduleIconValue, type ScheduleIconType } from '@/store/enums';

/** A point placed by hand, a spot, a spot taken from an Instagram post, a station. */
const SchedulePlaceTypeValue = {
  manual: 'manual',
  spot: 'spot',
  igspot: 'igspot',
  station: 'station',
} as const;
type SchedulePlaceType = keyof typeof SchedulePlaceTypeValue;

export const getSchedulePlaceType = (value?: string | null): SchedulePlaceType =>
  Object.values(SchedulePlaceTypeValue).find((type) => type === value) ?? 'manual';

export const getScheduleIconType = (value?: number | null) =>
  (Object.keys(ScheduleIconValue) as ScheduleIconType[]).find((key) => ScheduleIconValue[key] === value) ??
  'unselected';

export type ScheduleRecord = ReturnType<typeof convertPlanSchedule>;
export type SchedulePlace = ReturnType<typeof convertPlace>;
export type ScheduleImage = ScheduleRecord['images'][number];

/** "09:05:00" as "9:05". */
function clockTime(text?: string | null) {
  const [, hour, minutes] = /(\d{1,2}):(\d{1,2})/.exec(text ?? '') ?? [];
  return hour ? `${Number(hour)}:${minutes}` : undefined;
}

const convertPlace = (place: SchedulePlaceReply) => ({
  type: getSchedulePlaceType(place.type),
  /** Only newer versions of the app know its kind. It is shown like a manual place. */
  isUnknownType: !!place.type && !(place.type in SchedulePlaceTypeValue),
  extId: place.ext_id,
  /** The id of the spot, the Instagram spot or the station; a manual place has none. */
  id: place.id,
  name: textOf(place.name),
  address: textOf(place.address),
  stationName: textOf(place.station_name),
  regionName: textOf(place.region_name),
  latitude: numberOf(place.latitude) ?? 0,
  longitude: numberOf(place.longitude) ?? 0,
  gmPlaceId: textOf(place.gm_place_id),
  heroImage: textOf(place.hero_image),
  closed: !!place.closed,
});

export const convertPlanSchedule = (item: ScheduleReply) => ({
  id: withId(item).id,
  title: textOf(item.title),
  place: item.place ? convertPlace(item.place) : undefined,
  isAllDay: !!item.is_allday,
  eventDays: item.event_days ?? undefined,
  /** "yyyy-mm-dd" */
  eventDate: item.event_date ?? undefined,
  /** "H:mm" */
  startTime: clockTime(item.start_time),
  endTime: clockTime(item.end_time),
  memo: textOf(item.memo),
  heroImage: textOf(item.hero_image),
  images: listOf(item.images).map(({ id, hero_image }) => ({ id, heroImage: hero_image })),
  iconType: getScheduleIconType(item.icon_type),
  /** As sent: an icon that only newer versions of the app know is shown as none. */
  iconValue: item.icon_type,
  price: numberOf(item.price) || undefined,
  currencyId: item.currency_id,
  /** Goes back with an update, so that the server can tell that somebody else came first. */
  lastUpdatedAt: item.last_updated_at || '',
});

export const convertPlanSchedules = (items: ScheduleReply[]) => itemsOf(items, convertPlanSchedule);
