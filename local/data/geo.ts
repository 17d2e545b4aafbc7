export interface Point {
  latitude: number;
  longitude: number;
}

const METRES_PER_DEGREE = 111_195;

/** Metres between two points; exact enough within one country. */
export function distance(from: Point, to: Point): number {
  const width = Math.cos(((from.latitude + to.latitude) / 2) * (Math.PI / 180));
  return METRES_PER_DEGREE * Math.hypot(to.latitude - from.latitude, (to.longitude - from.longitude) * width);
}

/** The point so many metres away, towards `angle` (radians, 0 is north). */
export function away(from: Point, metres: number, angle: number): Point {
  const width = Math.cos((from.latitude * Math.PI) / 180);
  return {
    latitude: round(from.latitude + (metres * Math.cos(angle)) / METRES_PER_DEGREE),
    longitude: round(from.longitude + (metres * Math.sin(angle)) / (METRES_PER_DEGREE * width)),
  };
}

const round = (degrees: number) => Math.round(degrees * 1e6) / 1e6;

/** Sorts the nearest first. */
export const byDistance =
  (from: Point) =>
  (a: Point, b: Point): number =>
    distance(from, a) - distance(from, b);
