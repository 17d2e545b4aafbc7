import { useRef, type RefObject } from 'react';
import { View } from 'react-native';

import { MapButtons } from '@/components/map/MapButtons';
import { logEvent, type EventParams } from '@/platform/analytics';
import { AppMap } from '@/platform/AppMap';
import type { AppMapHandle, AppMapProps } from '@/platform/AppMap.types';
import { findUser, showAllowLocation } from '@/platform/location';
import type { Coordinates } from '@/utils/coordinates';

type Props = Omit<AppMapProps, 'ref'> & { mapRef?: RefObject<AppMapHandle | null>; onPressRoute: () => void };

/** A map that fills its place, with the round buttons for the user's position and for the way to what is selected. */
export const MapArea = ({ mapRef, onPressRoute, ...map }: Props) => {
  const ownRef = useRef<AppMapHandle>(null);
  const ref = mapRef ?? ownRef;
  return (
    <View style={{ flex: 1 }}>
      <AppMap ref={ref} showsUserLocation {...map} />
      <MapButtons hasSafeBottom onPressCurrentLocation={() => moveToCurrentLocation(ref)} onPressRoute={onPressRoute} />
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

export async function moveToCurrentLocation(map: RefObject<AppMapHandle | null>, logged?: EventParams) {
  logEvent('move_current_location', logged);
  const pressedAt = Date.now();
  // No map means that its screen has closed. Who has moved it or chosen a place meanwhile looks at something else.
  const isWanted = () => !!map.current && map.current.usedAt() <= pressedAt;
  const position = await findUser(isWanted);
  if (!isWanted()) return;
  if (position) map.current?.animateToRegion(regionAround(position, 0.01));
  else showAllowLocation();
}
