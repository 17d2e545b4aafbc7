import { useEffect, useEffectEvent, useRef } from 'react';
import type { Region } from '@/platform/AppMap.types';
import type { FirstSearch } from '@/platform/mapRules';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { useTimers } from '@/screens/map/useTimers';

/** In ms. The map tells what it shows only once it has come to rest, and the search needs to know. */
const NUDGE_TIME = 100;

/** Where no move starts the first search: once there are `steps` and a `region`, nudges the map there and searches. */
export function useFirstSearch(
  mapRef: MapRef,
  steps: FirstSearch | undefined,
  region: Region | undefined,
  search: () => void,
) {
  const timers = useTimers<'nudge' | 'search'>();
  const hasRun = useRef(false);

  const run = useEffectEvent(() => {
    if (!steps || !region || hasRun.current) return;
    hasRun.current = true;
    timers.start('nudge', steps.nudgeAfter, () => {
      const latitude = region.latitude + steps.nudge.latitude;
      const longitude = region.longitude + steps.nudge.longitude;
      mapRef.current?.animateToRegion({ ...region, latitude, longitude }, { isNudge: true, duration: NUDGE_TIME });
      timers.start('search', steps.searchAfter, search);
    });
  });
  useEffect(() => run(), [region]);
}
