import type {
  PlanMemberSummary,
  PlanReply,
  PlanSummary,
  ScheduleMapItemReply,
  SchedulePlaceReply,
  ScheduleReply,
} from '@/api/operations/plan';
import { calcAdd } from '@/utils/numbers';
import { AREAS } from '../../data/places';
import type { Place, Plan, Schedule } from '../../data/plans';
import { REGIONS } from '../../data/regions';
import { findSpot } from '../../data/spots';
import { text } from '../../data/text';
import type { Caller } from '../handlers';
import { findIgSpot, igSpotReply } from '../igSpots';
import { regionName, spotPicture } from '../spotRecords';
import { userOf } from '../state';
import { mayEdit, membersOf, ownerOf, schedulesOf } from './state';

/** The forms in which replies show a plan and its items. Days, period and totals follow from the items. */

const distinct = <T>(values: (T | null)[]) => [...new Set(values)].filter((value) => value !== null);

export function memberReply({ picture }: Caller, plan: Plan, userId: number): PlanMemberSummary {
  const { image_uri, display_name } = userOf(userId);
  return { user_id: userId, hero_image: picture(image_uri), role: userId === ownerOf(plan) ? 1 : 2, display_name };
}

export function planSummary(caller: Caller, plan: Plan, schedules = schedulesOf(plan)): PlanSummary {
  const { id, ext_id, access_level, title, overview, date_manage_type, last_updated_at } = plan;
  const owner = memberReply(caller, plan, ownerOf(plan));
  const dates = distinct(schedules.map(({ event_date }) => event_date));
  return {
    id,
    ext_id,
    access_level,
    title,
    overview,
    date_manage_type,
    last_updated_at,
    user_id: owner.user_id,
    user_name: owner.display_name ?? '',
    user_image: owner.hero_image,
    start_date: dates[0] ?? null,
    end_date: dates.at(-1) ?? null,
    start_days: schedules[0]?.event_days ?? null,
    hero_image: caller.picture(plan.cover),
    members: membersOf(plan).map((userId) => memberReply(caller, plan, userId)),
    is_member: mayEdit(plan, caller.user.id),
    is_pinned: plan.pinnedBy.includes(caller.user.id),
  };
}

const BOOKING_SITES = [
  { name: text('やどさがし', 'Find a Stay'), page: 'hotel-booking' },
  { name: text('そらのきっぷ', 'Sky Tickets'), page: 'flight-booking' },
];

const bookingLinks = ({ say, site }: Caller) =>
  BOOKING_SITES.map(({ name, page }) => ({ name: say(name), url: `${site}/outside/${page}` }));

export function planReply(caller: Caller, plan: Plan): PlanReply {
  const schedules = schedulesOf(plan);
  const date_items = distinct(schedules.map(({ event_date }) => event_date));
  const days_items = distinct(schedules.map(({ event_days }) => event_days));
  const totals = new Map<number, number>();
  for (const { currency_id, price } of schedules) {
    if (price) totals.set(currency_id, calcAdd(totals.get(currency_id) ?? 0, price));
  }
  const staysOvernight = date_items.length + days_items.length > 1;
  return {
    ...planSummary(caller, plan, schedules),
    date_items,
    days_items,
    prices: [...totals].map(([currency_id, price]) => ({ currency_id, price })),
    links: staysOvernight ? bookingLinks(caller) : [],
  };
}

type PlaceFacts = Pick<SchedulePlaceReply, 'name' | 'latitude' | 'longitude'> & Partial<SchedulePlaceReply>;

/** What the place's own record says; nothing if there is none. */
function factsOf(caller: Caller, place: Place): PlaceFacts | undefined {
  const { say } = caller;
  switch (place.type) {
    case 'manual':
      return place;
    case 'spot': {
      const spot = findSpot(place.id);
      if (!spot) return;
      return {
        ext_id: spot.extId,
        name: say(spot.name),
        address: say(spot.address),
        station_name: spot.station.hasTrains ? say(spot.station.name) : '',
        region_name: regionName(caller, spot),
        latitude: spot.latitude,
        longitude: spot.longitude,
        hero_image: spotPicture(caller, spot),
        closed: spot.closed,
      };
    }
    case 'igspot': {
      const stored = findIgSpot(place.id);
      if (!stored) return;
      const spot = igSpotReply(caller, stored);
      return {
        name: spot.name,
        station_name: spot.station_name ?? '',
        region_name: spot.prefecture.name,
        latitude: spot.latitude,
        longitude: spot.longitude,
        gm_place_id: spot.gm_place_id,
        hero_image: spot.ig_thumbnail_url,
      };
    }
    case 'station': {
      const station = AREAS.flatMap(({ stations }) => stations).find(({ id }) => id === place.id);
      if (!station) return;
      return {
        name: say(text(`${station.name.ja}駅`, `${station.name.en} Station`)),
        region_name: say(REGIONS.find(({ id }) => id === station.regionId)!.name),
        latitude: station.latitude,
        longitude: station.longitude,
      };
    }
  }
}

export function placeReply(caller: Caller, place: Place | null): SchedulePlaceReply | null {
  const facts = place && factsOf(caller, place);
  if (!place || !facts) return null;
  return { id: 0, ext_id: '', address: '', station_name: '', region_name: '', closed: false, ...place, ...facts };
}

export function scheduleReply(caller: Caller, schedule: Schedule): ScheduleReply {
  const { plan_id: _plan, editors: _editors, place, ...record } = schedule;
  const images = schedule.images.map(({ id, path }) => ({ id, hero_image: caller.picture(path) }));
  return { ...record, place: placeReply(caller, place), images, hero_image: images[0]?.hero_image ?? '' };
}

/** None for an item without a place. */
export function mapItems(caller: Caller, schedule: Schedule): ScheduleMapItemReply[] {
  const { id, plan_id, title, event_date, event_days, start_time, icon_type } = schedule;
  const { place, hero_image } = scheduleReply(caller, schedule);
  if (!place) return [];
  const { type, latitude, longitude, gm_place_id } = place;
  return [
    {
      ...{ sched_id: id, plan_id, title, event_date, event_days, start_time, icon_type },
      ...{ type, latitude, longitude, gm_place_id },
      hero_image: hero_image || (place.hero_image ?? ''),
    },
  ];
}
