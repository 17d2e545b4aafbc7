/*
 * Serves a MapLibre style and the GeoJSON it refers to. `registerMap` adds one route for the style
 * and one for each entry of `SOURCES`; the style builds its source addresses from the same keys,
 * so the two cannot drift apart. A source is computed at its first request, from the tables of
 * stations, regions and spots or from the coast files, then rounded, turned into text and kept in
 * memory for later requests.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { StyleSpecification } from 'maplibre-gl';
import { feature } from 'topojson-client';
import { away, distance, type Point } from '../data/geo';
import { AREAS } from '../data/places';
import { randomFrom } from '../data/random';
import { REGIONS } from '../data/regions';
import { SPOTS } from '../data/spots';
import type { Text } from '../data/text';
import type { Router } from '../http';

/**
 * A map without a tile server: coasts from `world-atlas`, the stations of our own tables, and around each of them
 * streets as they might run. Enough to see where something is, not to find the way.
 */

type Place = [longitude: number, latitude: number];
/**
 * GeoJSON wants a ring closed: its last place repeats the first.
 */
type Ring = Place[];

/** A metre is fine enough, and a third of the text. */
const shortened = (_key: string, value: unknown) => (typeof value === 'number' ? Number(value.toFixed(5)) : value);

/**
 * GeoJSON puts longitude first; swapping the two would misplace everything.
 */
const position = ({ longitude, latitude }: Point): Place => [longitude, latitude];

const collection = (features: object[]) => ({ type: 'FeatureCollection', features });
const item = (type: string, coordinates: unknown, properties = {}) => ({
  type: 'Feature',
  properties,
  geometry: { type, coordinates },
});

function coasts(scale: '10m' | '50m'): Ring[] {
  const file = createRequire(import.meta.url).resolve(`world-atlas/land-${scale}.json`);
  const topology = JSON.parse(readFileSync(file, 'utf8'));
  const [land] = feature(topology, topology.objects.land).features;
  // Keeps each polygon's outer ring and drops its holes, so lakes count as land. `sea` needs this,
  // as it uses the rings as holes itself.
  return land!.geometry.coordinates.map(([outline]) => outline!);
}

/** Japan's islands and their neighbours need a finer coast than the rest of the world. */
const isNear = (ring: Ring) =>
  ring.every(([x, y]) => (x > 118 && x < 150 && y > 20 && y < 50) || (x > -161 && x < -154 && y > 18 && y < 23));

/** The world with the land cut out: drawn last, it hides what would run into the sea. */
function sea() {
  // Stops at 85 degrees because the Mercator projection cannot show the poles.
  const world: Ring = [[-180, -85], [180, -85], [180, 85], [-180, 85], [-180, -85]]; // prettier-ignore
  const land = [...coasts('10m').filter(isNear), ...coasts('50m').filter((ring) => !isNear(ring))];
  // In a polygon the first ring is the outline and the others are holes, so `world` has to come
  // first.
  return collection([item('Polygon', [world, ...land])]);
}

const STATIONS = AREAS.flatMap(({ stations }) => stations);

/** A net of streets, turned as the place would have it, in a circle around the station. */
const streets = () =>
  collection(
    STATIONS.flatMap((station) => {
      const random = randomFrom(station.id);
      const reach = random.whole(900, 1600);
      // Half a turn is enough, since a street looks the same from both ends.
      const turn = random.next() * Math.PI;
      return [turn, turn + Math.PI / 2].flatMap((angle) => {
        const lines: object[] = [];
        // `aside` stays within the circle, which keeps the root below from going negative. With a
        // reach of 1000 the first street lies at -940, where half the chord is √(1000² - 940²) ≈
        // 341; the random factor shortens that to between 239 and 341.
        for (let aside = -reach + 60; aside < reach; aside += random.whole(90, 190)) {
          const middle = away(station, aside, angle + Math.PI / 2);
          const half = Math.sqrt(reach ** 2 - aside ** 2) * (0.7 + 0.3 * random.next());
          const ends = [away(middle, half, angle), away(middle, -half, angle)];
          lines.push(item('LineString', ends.map(position), { isMain: random.chance(0.2) }));
        }
        return lines;
      });
    }),
  );

/** Each station with its two nearest neighbours on land. */
const railways = () =>
  collection(
    STATIONS.filter(({ hasTrains }) => hasTrains).flatMap((station) =>
      STATIONS.filter((other) => other.hasTrains && other !== station && distance(station, other) < 90_000)
        .sort((a, b) => distance(station, a) - distance(station, b))
        .slice(0, 2)
        .map((other) => item('LineString', [position(station), position(other)])),
    ),
  );

const GREEN = ['garden', 'mountain', 'shrine', 'temple', 'animal', 'castle'];

const parks = () =>
  collection(
    SPOTS.filter(({ genre }) => GREEN.includes(genre.motif)).map((spot) => {
      const random = randomFrom(spot.id);
      // Nine corners, 40 degrees apart and taken in order, so the uneven outline never crosses
      // itself.
      const corners = Array.from({ length: 9 }, (_, index) =>
        position(away(spot, random.whole(130, 260), (index * 2 * Math.PI) / 9)),
      );
      return item('Polygon', [[...corners, corners[0]!]]);
    }),
  );

/**
 * The name becomes the feature's properties, from which `label` reads `ja` and `en`.
 */
const names = (places: (Point & { name: Text })[]) =>
  collection(places.map((place) => item('Point', position(place), place.name)));

const SOURCES: Record<string, () => object> = {
  sea,
  streets,
  railways,
  parks,
  stations: () => names(STATIONS),
  regions: () => names(REGIONS),
};

const label = (source: string, size: number, zoom: { minzoom?: number; maxzoom?: number }) => ({
  ...zoom,
  id: source,
  source,
  type: 'symbol' as const,
  layout: { 'text-field': '{ja}\n{en}', 'text-size': size, 'text-font': ['sans-serif'] },
  paint: { 'text-color': '#2c52a2', 'text-halo-color': '#fff', 'text-halo-width': 1.4 },
});

/**
 * Layers paint in order: the sea must follow streets and railways, which ignore the coast, and
 * precede the labels.
 */
const style = (origin: string): StyleSpecification => ({
  version: 8,
  sources: Object.fromEntries(
    Object.keys(SOURCES).map((name) => [name, { type: 'geojson', data: `${origin}/map/${name}.json` }]),
  ),
  layers: [
    { id: 'land', type: 'background', paint: { 'background-color': '#eef3ee' } },
    { id: 'parks', source: 'parks', type: 'fill', paint: { 'fill-color': '#c6ebbd' } },
    {
      id: 'streets',
      source: 'streets',
      type: 'line',
      minzoom: 11,
      layout: { 'line-cap': 'round' },
      paint: {
        'line-color': '#fff',
        'line-width': ['interpolate', ['exponential', 1.6], ['zoom'], 11, 0.5, 17, ['case', ['get', 'isMain'], 22, 9]],
      },
    },
    {
      id: 'railways',
      source: 'railways',
      type: 'line',
      paint: { 'line-color': '#e1d8b9', 'line-width': ['interpolate', ['linear'], ['zoom'], 5, 0.6, 14, 4] },
    },
    { id: 'sea', source: 'sea', type: 'fill', paint: { 'fill-color': '#addbf1' } },
    label('stations', 12, { minzoom: 11 }),
    label('regions', 12, { minzoom: 4, maxzoom: 10 }),
  ],
});

export function registerMap(router: Router) {
  router.on('GET', '/map/style.json', ({ url }) => Response.json(style(new URL(url).origin)));

  const drawn: Record<string, string> = {};
  for (const [name, make] of Object.entries(SOURCES)) {
    router.on('GET', `/map/${name}.json`, () => {
      // Built once and kept until the process ends, so changed tables show only after a restart.
      // If `make` throws, nothing is stored and the next request tries again.
      drawn[name] ??= JSON.stringify(make(), shortened);
      return new Response(drawn[name], {
        headers: { 'content-type': 'application/json', 'cache-control': 'max-age=3600' },
      });
    });
  }
}
