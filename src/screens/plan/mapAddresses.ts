import { isAndroid, isIOS } from '@/platform/device';
import type { SchedulePlace, ScheduleRecord } from '@/store/plan/scheduleRecords';
import type { Coordinates } from '@/utils/coordinates';
import { canOpenUrl, MAP_APP } from '@/utils/openUrl';
import { MAP_SERVICE, pinUrl } from '@/utils/urls';

/** Addresses at the map services for a plan's places. Names are typed by members: none may end or add a parameter. */

const CLASSIC = 'https://maps.google.com/';

/** Each with its flag in the classic form of address. */
const FLAGS = { transit: 'r', walking: 'w', driving: 'd', bicycling: 'b' };
export type TravelMode = keyof typeof FLAGS;

const point = ({ latitude, longitude }: Coordinates) => `${latitude},${longitude}`;
const words = (...texts: string[]) => texts.join(' ');

const forApp = (text: string) => text.replace(/[&#+%]/g, encodeURIComponent).replaceAll(' ', '+');
const forWeb = (text: string) => encodeURI(text).replace(/[&#+]/g, encodeURIComponent);

/** How the map app is told of a place. */
function appText(place?: SchedulePlace) {
  if (!place) return '';
  const { type, regionName, name, address } = place;
  if (type === 'station') return forApp(words(regionName, name));
  if (!name && (type === 'igspot' || !address)) return point(place);
  const texts = { manual: [name, address], spot: [regionName, name, address], igspot: [regionName, name] }[type];
  return forApp(words(...texts).trim());
}

function webParameter(key: 'origin' | 'destination', place?: SchedulePlace) {
  if (!place) return `${key}=`;
  const { type, regionName, name, address, gmPlaceId } = place;
  if (type === 'manual') return `${key}=${name || address ? forWeb(words(name, address).trim()) : point(place)}`;
  const named = `${key}=${forWeb(words(regionName, name))}`;
  if (type !== 'spot') return named;
  return gmPlaceId ? `${named}&${key}_place_id=${encodeURIComponent(gmPlaceId)}` : `${key}=${point(place)}`;
}

/** The way from one place to the next, in the map app where the phone has it. No origin means the user's position. */
export async function buildUrl(mode: TravelMode, destination: SchedulePlace, origin?: SchedulePlace) {
  const ends = `saddr=${appText(origin)}&daddr=${appText(destination)}`;
  const inApp = isIOS ? `${MAP_APP}?${ends}&directionsmode=${mode}` : `${CLASSIC}?${ends}&dirflg=${FLAGS[mode]}`;
  if ((isIOS || isAndroid) && (await canOpenUrl(inApp))) return inApp;
  const query = ['api=1', webParameter('origin', origin), webParameter('destination', destination)];
  return `${MAP_SERVICE}/dir/?${query.join('&')}&travelmode=${mode}`;
}

/** Nothing for an item without a place. */
export function buildGoogleMapLinkBySchedule({ place }: Pick<ScheduleRecord, 'place'>) {
  if (!place) return undefined;
  const { type, name, latitude, longitude } = place;
  if (type === 'spot') return pinUrl(place, place.gmPlaceId);
  if (type === 'igspot') return pinUrl(place);
  const texts = (type === 'station' ? [place.regionName, name] : [name, place.address]).filter(Boolean);
  return texts.length > 0
    ? `${MAP_SERVICE}?ll=${point(place)}&q=${texts.map(encodeURIComponent).join('+')}`
    : `${MAP_SERVICE}/search/${latitude}+${longitude}+/@${point(place)},17z`;
}

export function appleMapLink(place: SchedulePlace) {
  const text = place.name || place.address;
  return `https://maps.apple.com/?ll=${point(place)}${text && `&q=${encodeURIComponent(text)}`}`;
}
