import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '@/utils/coordinates';

/** A centre with the spans, in degrees, that the map shows around it. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type EdgePadding = { top: number; right: number; bottom: number; left: number };

export type AppMapHandle = {
  /** A nudge is the app's own affair, and no use of the map. */
  animateToRegion: (region: Region, options?: { duration?: number; isNudge?: boolean }) => void;
  /** Moves the centre and leaves the zoom as it is. */
  animateCamera: (camera: { center: Coordinates }, options?: { duration?: number }) => void;
  fitToCoordinates: (points: Coordinates[], options?: { edgePadding?: EdgePadding; animated?: boolean }) => void;
  /** When it was last touched, or moved by one of the first two: the time as `Date.now` tells it. */
  usedAt: () => number;
  /** Whether it has come to rest elsewhere since it was first used. A mere tap leaves it where it opened. */
  wasMoved: () => boolean;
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
  onPress?: (at: Coordinates) => void;
  onLongPress?: (at: Coordinates) => void;
  onRegionChangeComplete?: (region: Region) => void;
};

export type MarkerProps = {
  coordinate: Coordinates;
  identifier?: string;
  zIndex?: number;
  onPress?: () => void;
  /** Whether the map draws the content anew at every change; phones keep a picture of it otherwise. */
  tracksViewChanges?: boolean;
  children?: ReactNode;
};

export type PolylineProps = { coordinates: Coordinates[]; strokeColor: string; strokeWidth?: number };
