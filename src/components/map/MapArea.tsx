import { useRef, type RefObject } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CurrentLocationButton, RouteIconButton } from '@/components/map/MapButtons';
import { logEvent } from '@/platform/analytics';
import { AppMap } from '@/platform/AppMap';
import type { AppMapHandle, AppMapProps } from '@/platform/AppMap.types';
import { getCurrentPosition, showAllowLocation } from '@/platform/location';
import { createStyle } from '@/theme/theme';
import type { Coordinates } from '@/utils/coordinates';

type Props = Omit<AppMapProps, 'ref'> & { mapRef?: RefObject<AppMapHandle | null>; onPressRoute: () => void };

/** A map that fills its place, with the round buttons for the user's position and for the way to what is selected. */
export const MapArea = ({ mapRef, onPressRoute, ...map }: Props) => {
  const styles = useStyles();
  const ownRef = useRef<AppMapHandle>(null);
  const ref = mapRef ?? ownRef;
  return (
    <View style={styles.area}>
      <AppMap ref={ref} showsUserLocation {...map} />
      <CurrentLocationButton style={styles.location} onClick={() => moveToCurrentLocation(ref)} />
      <RouteIconButton style={styles.route} onClick={onPressRoute} />
    </View>
  );
};

/** What a map shows around a point; `span` is in degrees. */
export const regionAround = ({ latitude, longitude }: Coordinates, span = 0.07) => ({
  latitude,
  longitude,
  latitudeDelta: span,
  longitudeDelta: span,
});

export async function moveToCurrentLocation(map: RefObject<AppMapHandle | null>) {
  logEvent('move_current_location');
  const position = await getCurrentPosition(5000);
  // Without a map its screen has closed meanwhile.
  if (!map.current) return;
  if (position) map.current.animateToRegion(regionAround({ latitude: position.lat, longitude: position.lng }, 0.01));
  else showAllowLocation();
}

const useStyles = () => {
  const { bottom } = useSafeAreaInsets();
  return createStyle({
    area: { flex: 1 },
    location: { position: 'absolute', right: 20, bottom: 100 + bottom },
    route: { position: 'absolute', right: 20, bottom: 30 + bottom },
  });
};
