import { byDistance, distance, type Point } from '../data/geo';
import { REGIONS } from '../data/regions';
import type { Spot } from '../data/spots';
import type { Text } from '../data/text';

/** The conditions that lists and searches share; what is missing or empty lets every spot through. */
interface SpotConditions {
  region_id?: number;
  area_ids?: number[];
  genre_ids?: number[];
  /** Lowest map-service rating. */
  gm_rating?: number;
}

export const allows = (ids: number[] | undefined, id: number) => !ids?.length || ids.includes(id);

export const fits =
  ({ region_id, area_ids, genre_ids, gm_rating = 0 }: SpotConditions) =>
  (spot: Spot): boolean =>
    allows(region_id ? [region_id] : [], spot.station.regionId) &&
    allows(area_ids, spot.area.id) &&
    allows(genre_ids, spot.genre.id) &&
    (spot.rating ?? 0) >= gm_rating;

/** Time and week day where the spots are, wherever this program runs. */
function nowInJapan() {
  const now = new Date(Date.now() + 9 * 3_600_000);
  return { day: now.getUTCDay(), time: now.toISOString().slice(11, 16) };
}

export function isOpenNow({ hours, closed }: Spot): boolean {
  const { day, time } = nowInJapan();
  return !closed && hours.some((span) => span.day === day && span.from <= time && time < span.to);
}

/** By id, in all languages, with a space before each. */
const regionNames = new Map(
  REGIONS.map(({ id, name, officialName }) => [id, ['', officialName, ...Object.values(name)].join(' ').toLowerCase()]),
);

/**
 * Free text, as people type it: each word has to stand somewhere in these names, in any language, or begin the region's.
 * Inside that 東京都 holds 京都.
 */
export function hasWords(words: string, names: Text[], regionId = 0) {
  const all = names.flatMap(Object.values).join(' ').toLowerCase();
  return words
    .toLowerCase()
    .split(/\s+/)
    .every((word) => all.includes(word) || regionNames.get(regionId)?.includes(` ${word}`));
}

export const mentions =
  (words: string) =>
  ({ name, area, station, genre }: Spot) =>
    hasWords(words, [name, area.name, station.name, genre.name, station.address], station.regionId);

const ORDERS = {
  new: (a: Spot, b: Spot) => b.age - a.age,
  popular: (a: Spot, b: Spot) => (b.rating ?? 0) - (a.rating ?? 0) || a.id - b.id,
};

/** Without a position "near" has no meaning, and the newest come first. */
export const inOrder = (order: 'new' | 'near' | 'popular', from?: Point) =>
  order === 'near' ? (from ? byDistance(from) : ORDERS.new) : ORDERS[order];

/** As far as the app promises around a station or a bus stop. */
export const isAround = (centre: Point, spot: Spot) => distance(centre, spot) <= 800;
