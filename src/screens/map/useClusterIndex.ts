import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import Supercluster from 'supercluster';
import { markerToGeoJSONFeature, type MarkerChild } from '@/utils/mapGeometry';

export type ClusterSettings = Record<'radius' | 'maxZoom' | 'minZoom' | 'extent' | 'nodeSize', number>;

const build = (markers: MarkerChild[], settings: ClusterSettings) => ({
  markers,
  settings,
  index: new Supercluster<{ index: number }>(settings).load(markers.map(markerToGeoJSONFeature)),
});

const samePlaces = (a: MarkerChild[], b: MarkerChild[]) =>
  a.length === b.length &&
  a.every(({ props: { coordinate } }, index) => {
    const { latitude, longitude } = b[index]!.props.coordinate;
    return coordinate.latitude === latitude && coordinate.longitude === longitude;
  });

/**
 * Groups the markers; a single one comes back with its `index` in the list. With thousands of them building takes
 * several frames, so a new list of the same places keeps what was built.
 */
export function useClusterIndex(markers: MarkerChild[], settings: ClusterSettings) {
  const [built, setBuilt] = useState(() => build(markers, settings));
  if (samePlaces(built.markers, markers) && shallowEqual(built.settings, settings)) return built.index;
  const rebuilt = build(markers, settings);
  setBuilt(rebuilt);
  return rebuilt.index;
}
