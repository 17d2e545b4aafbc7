import type {
  NearbySpot,
  OpeningHour,
  SpotGenre,
  SpotImageReply,
  SpotPhoto,
  SpotReply,
  SpotReviewItem,
} from '@/api/operations/spot';
import { convertEach, listOf, numberOf, positionOf, textOf, withId } from '@/api/replies';
import { Translator } from '@/i18n/Translator';

export type SpotRecord = ReturnType<typeof convertSpot>;
export type SpotImage = ReturnType<typeof convertImage>;

/** One line of opening hours. */
interface OpeningDay {
  /** 0 Sunday to 6 Saturday. */
  weekDay: number;
  text: string;
}

/** Genres with a lower id only sort spots in the backend, and mean nothing to users. */
const FIRST_SHOWN_GENRE = 100;

const convertImage = (image: SpotImageReply) => ({
  heroImage: withId(image, 'url').url,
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
    if (!entry.start_time && !entry.end_time) continue;
    const last = days.at(-1);
    if (last?.weekDay === entry.week_day) last.text += `, ${hoursText(entry)}`;
    else days.push({ weekDay: entry.week_day, text: hoursText(entry) });
  }
  return days;
}

const convertGenre = ({ id, name, emoji }: SpotGenre) => ({ id, name: textOf(name), emoji: textOf(emoji) });

/** Lines of text, without empty ones. */
const linesOf = (lines: string[]) => listOf(lines).map(textOf).filter(Boolean);

export const convertSpot = (spot: SpotReply) => ({
  id: withId(spot).id,
  /** The last segment of the spot's web address. */
  extId: spot.ext_id,
  closed: spot.closed,
  name: textOf(spot.name),
  nameEng: textOf(spot.name_eng),
  /** Both 0 for a spot without coordinates. */
  latitude: positionOf(spot)?.latitude ?? 0,
  longitude: positionOf(spot)?.longitude ?? 0,
  rating: numberOf(spot.rating) || undefined,
  address: textOf(spot.addr_full_name),
  genres: convertEach(spot.genres, convertGenre).filter(({ id }) => id >= FIRST_SHOWN_GENRE),
  region: spot.region ?? undefined,
  area: spot.area ?? undefined,
  station: spot.station ?? undefined,
  qorvanBusStation: spot.qorvan_bus_station ?? undefined,
  tags: linesOf(spot.tags),
  openingHours: convertOpeningHours(listOf(spot.opening_hours)),
  openingHourOption: textOf(spot.opening_hour_option) || undefined,
  /** Week days, 0 Sunday to 6 Saturday. */
  regularHolidays: listOf(spot.regular_holidays),
  regularHolidayOption: textOf(spot.regular_holiday_option) || undefined,
  priceDay: textOf(spot.price_day),
  priceNight: textOf(spot.price_night),
  priceOption: textOf(spot.price_option) || undefined,
  /** 1 to 4. */
  priceLv: spot.price_level,
  /** One line of text each. */
  nearestStations: linesOf(spot.nearest_stations),
  phones: linesOf(spot.phones),
  youtubeId: textOf(spot.youtube_id) || undefined,
  heroImage: textOf(spot.hero_image),
  images: convertEach(spot.images, convertImage),
  /** Ids of Instagram posts. */
  instagramImageIds: linesOf(spot.instagram_image_ids),
  igHashTag: spot.ig_hash_tag,
  /** Outside review pages. */
  reviewUrls: listOf(spot.review_urls).filter(({ name, url }) => name && url),
  gmPlaceId: spot.gm_place_id,
  /** The spot belongs to the anime tie-up. */
  isFrulan: spot.is_frulan,
});

// What only a spot's own pages show keeps the form in which it came.

export const checkNearbySpot = (spot: NearbySpot): NearbySpot => ({
  ...withId(spot),
  name: textOf(spot.name),
  gm_rating: numberOf(spot.gm_rating),
});

export const checkReview = (review: SpotReviewItem): SpotReviewItem => ({
  ...withId(review),
  display_name: textOf(review.display_name),
  review_rate: numberOf(review.review_rate) ?? 0,
  review_text: textOf(review.review_text),
  hero_images: linesOf(review.hero_images),
});

export const checkReviewPhoto = (photo: { hero_image: string }) => withId(photo, 'hero_image');

export const checkPhoto = (photo: SpotPhoto) => withId(photo, 'url');
