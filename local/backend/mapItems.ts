import type { MapBox } from '@/api/operations/map';
import type { MapItemReply } from '@/api/operations/shared';
import { byDistance, type Point } from '../data/geo';
import type { IgSpot } from '../data/igSpots';
import type { Spot } from '../data/spots';
import type { Caller } from './handlers';
import { igEvaluationOf } from './igSpots';
import { spotPicture } from './spotRecords';
import { evaluationOf } from './state';

/** What somebody thinks of a place. */
type Marks = { like_type?: number | null; visited?: boolean; review_rate?: number | null };

type MapItem = MapItemReply & Point & { key: string };

/** What the markers of both kinds have. */
const marker = (
  kind: string,
  { id, latitude, longitude }: Spot | IgSpot,
  { like_type, visited, review_rate }: Marks = {},
) => ({
  id,
  key: `${kind}_${id}`,
  latitude,
  longitude,
  like_type,
  summary_status: visited ? 3 : like_type === 1 ? 2 : like_type === 2 ? 1 : 0,
  ev_review_rating: review_rate,
});

/** A spot as a marker, with the caller's own marks unless others are given. */
export const mapItem = (
  caller: Caller,
  spot: Spot,
  marks: Marks | undefined = evaluationOf(caller.user.id, spot.id),
): MapItem => ({
  ...marker('spot', spot, marks),
  type: 'standard',
  name: caller.say(spot.name),
  name_eng: spot.name.en,
  hero_image: spotPicture(caller, spot),
  // The map service knows some of the places in the partners' towns.
  gm_place_id: spot.area.isPartner && spot.id % 3 === 0 ? `place-${spot.extId}` : '',
  gm_rating: spot.rating,
  closed: spot.closed,
});

export const igMapItem = (
  caller: Caller,
  spot: IgSpot,
  marks: Marks | undefined = igEvaluationOf(caller.user.id, spot.id),
): MapItem => ({
  ...marker('igspot', spot, marks),
  type: 'instagram',
  name: spot.name,
  hero_image: caller.picture(spot.post.picture),
  gm_place_id: spot.gm_place_id,
  closed: false,
});

const eastOf = (from: number, to: number) => (((to - from) % 360) + 360) % 360;

/** A box may reach past 180°, written either way: 170 to 190, or 170 to -170. */
const widthOf = ({ sw, ne }: MapBox) => (ne.longitude - sw.longitude >= 360 ? 360 : eastOf(sw.longitude, ne.longitude));

export const inBox =
  (box: MapBox) =>
  ({ latitude, longitude }: Point) =>
    latitude >= box.sw.latitude && latitude <= box.ne.latitude && eastOf(box.sw.longitude, longitude) <= widthOf(box);

/** Those in the box, in their order; with a limit, those nearest to its middle. */
export function visible<Place extends Point>(places: Place[], box: MapBox & { maxlength?: number }): Place[] {
  const inside = places.filter(inBox(box));
  if (!box.maxlength) return inside;
  const middle = {
    latitude: (box.sw.latitude + box.ne.latitude) / 2,
    longitude: eastOf(-180, box.sw.longitude + widthOf(box) / 2) - 180,
  };
  const nearest = new Set(inside.toSorted(byDistance(middle)).slice(0, box.maxlength));
  return inside.filter((place) => nearest.has(place));
}
