import type { ComponentType, Ref } from 'react';
import MapView, { Marker as MapMarker, Polyline as MapPolyline, PROVIDER_GOOGLE } from 'react-native-maps';

import type { AppMapProps, MarkerProps, PolylineProps } from '@/platform/AppMap.types';
import { appMapStyle } from '@/platform/appMapStyle';
import { isIOS } from '@/platform/device';

// Only with the props that the browser's map knows too.
export const Marker = MapMarker as ComponentType<MarkerProps>;
export const Polyline = MapPolyline as ComponentType<PolylineProps>;

export const AppMap = ({ ref, style, onPress, onLongPress, onRegionChangeComplete, ...props }: AppMapProps) => (
  <MapView
    ref={ref as Ref<MapView>}
    provider={PROVIDER_GOOGLE}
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
