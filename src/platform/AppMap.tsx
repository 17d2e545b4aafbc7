import type { ComponentType, Ref } from 'react';
import MapView, { Marker as MapMarker, Polyline as MapPolyline, PROVIDER_GOOGLE } from 'react-native-maps';

import type { AppMapProps, MarkerProps, PolylineProps } from '@/platform/AppMap.types';
import { appMapStyle } from '@/platform/appMapStyle';
import { setting } from '@/platform/config';
import { isIOS } from '@/platform/device';

// Only with the props that the browser's map knows too.
export const Marker = MapMarker as ComponentType<MarkerProps>;
export const Polyline = MapPolyline as ComponentType<PolylineProps>;

/** An iOS build without a key has no Google maps, and takes the system's own. */
const provider = isIOS && !setting('IOS_MAPS_API_KEY') ? undefined : PROVIDER_GOOGLE;

export const AppMap = ({ ref, style, onPress, onLongPress, onRegionChangeComplete, ...props }: AppMapProps) => (
  <MapView
    ref={ref as Ref<MapView>}
    provider={provider}
    customMapStyle={isIOS ? appMapStyle : undefined}
    style={[{ flex: 1 }, style]}
    rotateEnabled={false}
    toolbarEnabled={false}
    onPress={onPress && ((event) => onPress(event.nativeEvent.coordinate))}
    onLongPress={onLongPress && ((event) => onLongPress(event.nativeEvent.coordinate))}
    onRegionChangeComplete={onRegionChangeComplete && ((region) => onRegionChangeComplete(region))}
    {...props}
  />
);
