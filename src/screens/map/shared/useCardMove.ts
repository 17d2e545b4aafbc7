import { useRef } from 'react';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import type { Coordinates } from '@/utils/coordinates';

/** In ms: long enough for the slowest phone, and for the search that follows on Android. */
const LONGEST_MOVE = 1500;

/** Takes a map to the place of a tapped card, and tells whether it may still be on its way. */
export function useCardMove(mapRef: MapRef) {
  const begunAt = useRef(-Infinity);
  return {
    moveTo({ latitude, longitude }: Coordinates) {
      begunAt.current = Date.now();
      mapRef.current?.animateCamera({ center: { latitude, longitude } });
    },
    isUnderWay: () => Date.now() - begunAt.current < LONGEST_MOVE,
  };
}
