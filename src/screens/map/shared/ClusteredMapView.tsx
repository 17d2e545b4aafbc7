import { Children, useRef, useState, type ReactNode, type RefObject } from 'react';
import { LayoutAnimation } from 'react-native';
import { useClickLog } from '@/components/navigation/useClickLog';
import { AppMap } from '@/platform/AppMap';
import type { AppMapHandle, AppMapProps, EdgePadding, Region } from '@/platform/AppMap.types';
import { mapRules, usesAppleMaps } from '@/platform/mapRules';
import { ClusteredMapMarker } from '@/screens/map/shared/ClusteredMapMarker';
import { useClusterIndex, type ClusterSettings } from '@/screens/map/useClusterIndex';
import { Color } from '@/theme/colors';
import { useAppSize } from '@/theme/useAppSize';
import type { Coordinates } from '@/utils/coordinates';
import {
  calculateBBox,
  isMarker,
  isSelected,
  returnMapZoom,
  type MapChild,
  type MarkerChild,
} from '@/utils/mapGeometry';

export type MapRef = RefObject<AppMapHandle | null>;

export const EDGE_PADDING: EdgePadding = { top: 50, right: 50, bottom: 50, left: 50 };

/** So many children, lines and bus stops included, are still drawn one by one. */
const MOST_UNGROUPED = 20;

type Props = Omit<AppMapProps, 'ref'> &
  Partial<ClusterSettings> & {
    mapRef?: MapRef;
    clusteringEnabled?: boolean;
    clusterColor?: string;
    /** What stays free around a bubble's places after a tap on it. */
    edgePadding?: EdgePadding;
    animationEnabled?: boolean;
    /** A tap on a bubble leaves the camera alone. */
    preserveClusterPressBehavior?: boolean;
    /** `isAtClosest`: the camera can't come any closer to them, so the tap has moved nothing. */
    onClusterPress?: (places: Coordinates[], isAtClosest: boolean) => void;
  };

/** A map that draws close markers as one bubble. A marker is a child with a `coordinate`; a selected one stays single. */
export const ClusteredMapView = ({
  mapRef,
  clusteringEnabled = mapRules.groupsMarkers,
  radius,
  maxZoom = 20,
  minZoom = 1,
  extent = 512,
  nodeSize = 64,
  clusterColor = Color.GREY_400,
  edgePadding = EDGE_PADDING,
  animationEnabled = true,
  preserveClusterPressBehavior,
  onClusterPress,
  onRegionChangeComplete,
  children,
  ...map
}: Props) => {
  const logClick = useClickLog();
  const { width } = useAppSize();
  const ownRef = useRef<AppMapHandle>(null);
  const ref = mapRef ?? ownRef;
  const [region, setRegion] = useState(map.initialRegion);

  const { markers, plain } = split(children, clusteringEnabled);
  const index = useClusterIndex(markers, { radius: radius ?? width * 0.06, maxZoom, minZoom, extent, nodeSize });

  const onPressBubble = (id: number) => {
    logClick('cluster_marker');
    const places = index.getLeaves(id, Infinity).map(({ properties }) => markers[properties.index]!.props.coordinate);
    if (!preserveClusterPressBehavior) ref.current?.fitToCoordinates(places, { edgePadding });
    onClusterPress?.(places, isAtClosest(region, places));
  };

  const onSettled = (settled: Region) => {
    // Google's maps show pictures of the markers, which would be taken while these still fade in.
    if (usesAppleMaps && animationEnabled && markers.length > 0)
      LayoutAnimation.configureNext(LayoutAnimation.Presets.spring);
    setRegion(settled);
    onRegionChangeComplete?.(settled);
  };

  const box = calculateBBox(region);
  const entries = index.getClusters(box, returnMapZoom(region, box, minZoom)).map(({ geometry, properties }) => {
    if (!('cluster' in properties)) return markers[properties.index];
    const [longitude = 0, latitude = 0] = geometry.coordinates;
    const count = properties.point_count;
    return (
      <ClusteredMapMarker
        // Not the bubble's id, which changes with every new index.
        key={`${count} at ${latitude},${longitude}`}
        {...{ latitude, longitude, count, clusterColor }}
        onPress={() => onPressBubble(properties.cluster_id)}
      />
    );
  });

  return (
    <AppMap ref={ref} {...map} onRegionChangeComplete={onSettled}>
      {/* One list, so that a marker keeps its element when it is selected. */}
      {[...entries, ...plain]}
    </AppMap>
  );
};

/** In degrees. No map that is fitted to a single point shows more, and places as close as that stay in one bubble. */
const CLOSEST_SPAN = 0.001;
const SAME_POINT = 0.00003;

const isAtClosest = (region: Region | undefined, places: Coordinates[]) =>
  !!region &&
  region.longitudeDelta < CLOSEST_SPAN &&
  places.every(
    ({ latitude, longitude }) =>
      Math.abs(latitude - region.latitude) < SAME_POINT && Math.abs(longitude - region.longitude) < SAME_POINT,
  );

/** The children that may go into bubbles, and those that are drawn as they are. */
function split(children: ReactNode, clusteringEnabled: boolean) {
  const all = Children.toArray(children) as MapChild[];
  if (!clusteringEnabled || all.length <= MOST_UNGROUPED) return { markers: [], plain: all };
  const isGrouped = (child: MapChild): child is MarkerChild => isMarker(child) && !isSelected(child);
  return { markers: all.filter(isGrouped), plain: all.filter((child) => !isGrouped(child)) };
}
