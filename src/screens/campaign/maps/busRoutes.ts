import { keltobusRoads } from '@/components/map/keltobusStations';
import type { Coordinates } from '@/utils/coordinates';

export const BLUE_LINE = '#1267FF';
export const RED_LINE = '#BD3C3C';

type Road = typeof keltobusRoads.trunk;

const rounded = (degrees: number) => Number(degrees.toFixed(5));

/** The road from way point to way point, with a point every `step` degrees. */
const pointsAlong = (road: Road, step: number): Coordinates[] =>
  road.flatMap(([latitude, longitude], index) => {
    const [toLatitude, toLongitude] = road[index + 1] ?? [latitude, longitude];
    const [north, east] = [toLatitude - latitude, toLongitude - longitude];
    const count = Math.max(1, Math.round(Math.hypot(north, east) / step));
    return Array.from({ length: count }, (_, point) => ({
      latitude: rounded(latitude + (north * point) / count),
      longitude: rounded(longitude + (east * point) / count),
    }));
  });

const { trunk, west, north } = keltobusRoads;

/** From the airport along the trunk road, up to where a branch leaves it. */
const trunkUpTo = ([fork]: Road) => trunk.slice(0, trunk.findIndex((point) => String(point) === String(fork)) + 1);

const STEP = 0.0001;

export const route1 = pointsAlong(trunk, STEP);
export const route2 = [...pointsAlong(trunkUpTo(west), STEP), ...pointsAlong(west, 0.0007)];
export const route3 = [...pointsAlong(trunkUpTo(north), 0.0004), ...pointsAlong(north, 0.000066)];
