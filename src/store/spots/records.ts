import type { OpeningHour, SpotImageReply, SpotReply } from '@/api/operations/spot';
import { Translator } from '@/i18n/Translator';

export type SpotRecord = ReturnType<typeof convertSpot>;
export type SpotImage = ReturnType<typeof convertImage>;

/** One line of opening hours. */
export interface OpeningDay {
  /** 0 Sunday to 6 Saturday. */
  weekDay: number;
  text: string;
}

/** Genres below it sort spots in the backend and mean nothing to people. */
const FIRST_SHOWN_GENRE = 100;

const convertImage = (image: SpotImageReply) => ({
  heroImage: image.url,
  isMain: image.is_main,
  displayOrder: image.display_order,
  creditName: image.owner_sns_account_name || '',
  creditUrl: image.owner_sns_url || image.ig_origin_url || '',
});

/** "09:05" as "9:05"; what is no time stays as it came. */
const timeText = (time?: string | null) => {
  const [, hour, minutes] = /(\d{1,2}):(\d{1,2})/.exec(time ?? '') ?? [];
  return hour ? `${Number(hour)}:${minutes}` : (time ?? '');
};

const hoursText = ({ start_time, end_time }: OpeningHour) =>
  start_time === '00:00' && end_time === '24:00'
    ? Translator.t('general.text.open24Hours')
    : `${timeText(start_time)}-${timeText(end_time)}`;

/** The hours before and after a break follow each other in the reply: they share a line. */
function convertOpeningHours(hours: OpeningHour[]): OpeningDay[] {
  const days: OpeningDay[] = [];
  for (const entry of hours) {
    const last = days.at(-1);
    if (last?.weekDay === entry.week_day) last.text += `, ${hoursText(entry)}`;
    else days.push({ weekDay: entry.week_day, text: hoursText(entry) });
  }
  return days;
}

export const convertSpot = (spot: SpotReply) => ({
  id: spot.id,
  /** The last segment of the spot's web address. */
  extId: spot.ext_id,
  closed: spot.closed,
  name: spot.name,
  nameEng: spot.name_eng,
  latitude: spot.latitude,
  longitude: spot.longitude,
  rating: spot.rating || undefined,
  address: spot.addr_full_name,
  genres: spot.genres.filter(({ id }) => id >= FIRST_SHOWN_GENRE).map(({ id, name, emoji }) => ({ id, name, emoji })),
  region: spot.region,
  area: spot.area ?? undefined,
  station: spot.station ?? undefined,
  qorvanBusStation: spot.qorvan_bus_station ?? undefined,
  tags: spot.tags,
  openingHours: convertOpeningHours(spot.opening_hours),
  openingHourOption: spot.opening_hour_option || undefined,
  /** Week days, 0 Sunday to 6 Saturday. */
  regularHolidays: spot.regular_holidays,
  regularHolidayOption: spot.regular_holiday_option || undefined,
  priceDay: spot.price_day,
  priceNight: spot.price_night,
  priceOption: spot.price_option || undefined,
  /** 1 to 4. */
  priceLv: spot.price_level,
  /** One line of text each. */
  nearestStations: spot.nearest_stations,
  phones: spot.phones,
  youtubeId: spot.youtube_id || undefined,
  heroImage: spot.hero_image,
  images: spot.images.map(convertImage),
  /** Ids of Instagram posts. */
  instagramImageIds: spot.instagram_image_ids,
  igHashTag: spot.ig_hash_tag,
  /** Outside review pages. */
  reviewUrls: spot.review_urls,
  gmPlaceId: spot.gm_place_id,
  /** The spot belongs to the anime tie-up. */
  isFrulan: spot.is_frulan,
});
