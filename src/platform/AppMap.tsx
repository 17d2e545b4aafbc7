import type { Ref } from 'react';
import MapView, { PROVIDER_GOOGLE } from 'react-native-maps';

import type { AppMapProps } from '@/platform/AppMap.types';
import { appMapStyle } from '@/platform/appMapStyle';
import { isIOS } from '@/platform/device';

export { Marker, Polyline } from 'react-native-maps';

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
