import { Translator } from '@/i18n/Translator';
import type { Coordinates } from '@/utils/coordinates';

/** The earth as in GRS80, in metres. */
const EQUATOR_RADIUS = 6378137;
const ECCENTRICITY_SQUARED = 0.00669438002301188;
const MERIDIAN_CONSTANT = 6335439.32708317;

/** Ways on foot are longer than the straight line by about this much. */
const DETOUR = 1.22;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Straight distance in metres by Hubeny's formula. */
export function calcHubeny(lat1: number, lng1: number, lat2: number, lng2: number): number {
  const mean = radians((lat1 + lat2) / 2);
  const w = Math.sqrt(1 - ECCENTRICITY_SQUARED * Math.sin(mean) ** 2);
  const northwards = (MERIDIAN_CONSTANT / w ** 3) * radians(lat1 - lat2);
  const eastwards = (EQUATOR_RADIUS / w) * Math.cos(mean) * radians(lng1 - lng2);
  return Math.sqrt(northwards ** 2 + eastwards ** 2);
}

/** The distance that the app shows and counts minutes from. */
export const calcDistance = (lat1: number, lng1: number, lat2: number, lng2: number) =>
  calcHubeny(lat1, lng1, lat2, lng2) * DETOUR;

/** Minutes on foot. */
export const calcTransitTime = (metres: number) => Math.ceil(metres / 80);

/** The steps that a walk takes, rounded down to fifty. */
export const calcSteps = (metres: number) => Math.floor((metres * 1.67) / 50) * 50;

/** Number and unit, to be written side by side: "850" "m", "2.5" "km". */
export function calcDisplayDistance(metres: number): [string, string] {
  if (metres < 1000) return [String(Math.floor(metres / 10) * 10), Translator.t('general.distance.m')];
  const km = Translator.t('general.distance.km');
  if (metres < 10_000) return [String(Math.floor(metres / 100) / 10), km];
  if (metres < 1_000_000) return [String(Math.floor(metres / 1000)), km];
  return ['1,000+', km];
}

/** "850m". Nothing for the point itself, nor where either has no coordinates. */
export function getDisplayDistance(from: Partial<Coordinates> | null | undefined, to: Coordinates) {
  if (!from?.latitude || !from.longitude || (!to.latitude && !to.longitude)) return undefined;
  const metres = calcDistance(from.latitude, from.longitude, to.latitude, to.longitude);
  return metres ? calcDisplayDistance(metres).join('') : undefined;
}
