import type { ReactElement } from 'react';
import { Platform } from 'react-native';

import { VIEWPORT_HEIGHT, VIEWPORT_WIDTH } from '@/utils/constants';
import type { Coordinates } from '@/utils/coordinates';

/** What a map view shows: its centre and how many degrees it spans. */
type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

/** West, south, east, north. */
export type Box = [number, number, number, number];

export type Size = { width: number; height: number };

const DEFAULT_SPAN = Platform.select({ ios: 0.04, default: 0.005 });

export const TOKYO_STATION: MapRegion = {
  latitude: 35.6816312,
  longitude: 139.7661892,
  latitudeDelta: DEFAULT_SPAN,
  longitudeDelta: DEFAULT_SPAN,
};

/** In degrees: what a map of spots shows at first. */
export const OPENING_SPAN = 0.014;

/** Bus stops are drawn above this zoom; further out they would cover the map. */
export const BUS_STOP_ZOOM = 14;

// Web Mercator: the world is a square of 256 units at zoom 0 and twice as wide at each further level.
const TILE = 256;
const LAST_LATITUDE = 85.05112878;

const worldSize = (zoom: number) => TILE * 2 ** zoom;

function project(longitude: number, latitude: number, zoom: number): [number, number] {
  const sine = Math.sin((Math.max(-LAST_LATITUDE, Math.min(LAST_LATITUDE, latitude)) * Math.PI) / 180);
  const x = longitude / 360 + 0.5;
  const y = 0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI);
  return [x * worldSize(zoom), y * worldSize(zoom)];
}

function unproject(x: number, y: number, zoom: number): [number, number] {
  const latitude = 2 * Math.atan(Math.exp((0.5 - y / worldSize(zoom)) * 2 * Math.PI)) - Math.PI / 2;
  return [(x / worldSize(zoom) - 0.5) * 360, (latitude * 180) / Math.PI];
}

/** The region and as much again around it, so that clusters at the edge are whole. */
export function calculateBBox(region?: MapRegion | null): Box {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? TOKYO_STATION;
  const span = longitudeDelta < 0 ? longitudeDelta + 360 : longitudeDelta;
  return [longitude - span, latitude - latitudeDelta, longitude + span, latitude + latitudeDelta];
}

/** Exactly what a view of this size shows around the region's centre. */
export function calculateBBoxEx(region: MapRegion | null | undefined, zoom: number, { width, height }: Size): Box {
  const { latitude, longitude } = region ?? TOKYO_STATION;
  const [x, y] = project(longitude, latitude, zoom);
  const left = Math.floor(x - width / 2);
  const top = Math.floor(y - height / 2);
  const [west, north] = unproject(left, top, zoom);
  const [east, south] = unproject(left + width, top + height, zoom);
  return [west, south, east, north];
}

/** Whether a view that showed `before` now shows as much around the place, give or take some points. */
export function isMovedTo({ latitude, longitude }: Coordinates, before: Box, now: Box): boolean {
  const [west, south, east, north] = now;
  const isNear = (a: number, b: number, span: number) => Math.abs(a - b) < span / 20;
  return (
    isNear((west + east) / 2, longitude, east - west) &&
    isNear((south + north) / 2, latitude, north - south) &&
    isNear(before[2] - before[0], east - west, east - west)
  );
}

/** The zoom at which the box fits the window; `fallback` for views as wide as a continent. */
export function returnMapZoom(region: MapRegion | null | undefined, box: Box, fallback: number): number {
  if (((region ?? TOKYO_STATION).longitudeDelta ?? DEFAULT_SPAN) >= 40) return fallback;
  const [left, bottom] = project(box[0], box[1], 0);
  const [right, top] = project(box[2], box[3], 0);
  return Math.log2(Math.min(VIEWPORT_WIDTH / (right - left), VIEWPORT_HEIGHT / (bottom - top)));
}

/** The zoom at which the region's span fills the view's width. A view without a size yet counts as one unit wide. */
export function returnMapZoomEx(region: MapRegion | null | undefined, { width }: Size): number {
  const span = (360 + ((region ?? TOKYO_STATION).longitudeDelta ?? DEFAULT_SPAN)) % 360 || 360;
  return Math.log2((360 * Math.max(width, 1)) / (TILE * span));
}

type MarkerProps = { coordinate: Coordinates; cluster?: boolean; selected?: boolean; children?: unknown };
export type MarkerChild = ReactElement<MarkerProps>;
export type MapChild = ReactElement<Partial<MarkerProps>> | null | undefined | false;

/** A marker as the clustering index takes it. A feature with `point_count` 0 is the map's child at `index`. */
export function markerToGeoJSONFeature(marker: MarkerChild, index: number) {
  const { children: _, ...props } = marker.props;
  const { longitude, latitude } = props.coordinate;
  return {
    type: 'Feature' as const,
    geometry: { coordinates: [longitude, latitude], type: 'Point' as const },
    properties: { point_count: 0, index, ...props },
  };
}

/** Whether a child of a map may go into a cluster. */
export const isMarker = (child: MapChild): child is MarkerChild =>
  !!child && !!child.props?.coordinate && child.props.cluster !== false;

/** A selected marker is drawn by itself, never in a cluster. */
export const isSelected = (child: MapChild) => (child ? child.props?.selected : undefined);
