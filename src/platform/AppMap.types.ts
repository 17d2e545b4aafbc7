import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export type LatLng = { latitude: number; longitude: number };

/** A centre with the spans, in degrees, that the map shows around it. */
export type Region = LatLng & { latitudeDelta: number; longitudeDelta: number };

export type EdgePadding = { top: number; right: number; bottom: number; left: number };

export type AppMapHandle = {
  animateToRegion: (region: Region, duration?: number) => void;
  /** Moves the centre and leaves the zoom as it is. */
  animateCamera: (camera: { center: LatLng }, options?: { duration?: number }) => void;
  fitToCoordinates: (points: LatLng[], options?: { edgePadding?: EdgePadding; animated?: boolean }) => void;
};

export type AppMapProps = {
  ref?: Ref<AppMapHandle>;
  initialRegion?: Region;
  style?: StyleProp<ViewStyle>;
  showsUserLocation?: boolean;
  /** Markers and lines. */
  children?: ReactNode;
  onMapReady?: () => void;
  onLayout?: (event: LayoutChangeEvent) => void;
  onPress?: (at: LatLng) => void;
  onLongPress?: (at: LatLng) => void;
  onRegionChangeComplete?: (region: Region) => void;
};

export type MarkerProps = {
  coordinate: LatLng;
  identifier?: string;
  zIndex?: number;
  onPress?: () => void;
  /** Whether the map draws the content anew at every change; phones keep a picture of it otherwise. */
  tracksViewChanges?: boolean;
  children?: ReactNode;
};

export type PolylineProps = { coordinates: LatLng[]; strokeColor: string; strokeWidth?: number };
