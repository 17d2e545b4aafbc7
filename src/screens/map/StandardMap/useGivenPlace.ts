import { useEffect, useEffectEvent, useState } from 'react';
import { regionAround } from '@/components/map/MapArea';
import { useAppRoute } from '@/components/navigation/useAppNavigation';
import { mapRules } from '@/platform/mapRules';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { useSearchAfterMove } from '@/screens/map/StandardMap/useSearchAfterMove';
import { MapFilterTypes } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { maps } from '@/store/ui/map/slice';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import type { Coordinates } from '@/utils/coordinates';

/** In degrees: a few streets around a spot. */
export const SPOT_SPAN = 0.003;

/** In ms. The tab slides in first. */
const MOVES_AFTER = 500;

const { actions } = maps.standard;

/** Follows the chip and the place that another screen opens the tab with. Tells whether there is such a place. */
export function useGivenPlace(mapRef: MapRef, isReady: boolean) {
  const dispatch = useAppDispatch();
  const { params } = useAppRoute<'app/map/main'>();
  const filterType = useAppSelector(({ ui }) => ui.map.standard.filterType);
  const { searchIn, searchUnlessMoved } = useSearchAfterMove();
  const [target, setTarget] = useState<Coordinates>();

  const takeOver = useEffectEvent(() => {
    const { item, isShowAll, isPremium } = params ?? {};
    const wanted = isShowAll ? undefined : isPremium ? MapFilterTypes.premium : filterType;
    if (wanted !== filterType) {
      dispatch(actions.setFilterType(wanted));
      // A map that is not ready has its first search still to come.
      if (!item && isReady) dispatch(searchMarkersByBBox.standard());
    }
    if (item?.key) dispatch(actions.setSelectedKey(item.key));
  });

  useEffect(() => {
    takeOver();
    const timer = setTimeout(() => setTarget(params?.item), MOVES_AFTER);
    return () => clearTimeout(timer);
  }, [params]);

  const move = useEffectEvent((place: Coordinates) => {
    setTarget(undefined);
    mapRef.current?.animateToRegion(regionAround(place, SPOT_SPAN));
    if (mapRules.timedSearches) searchIn(mapRules.timedSearches.afterGivenItem);
    else searchUnlessMoved();
  });

  // On a first visit the map may be drawn seconds later.
  useEffect(() => {
    if (target && isReady) move(target);
  }, [target, isReady]);

  return !!params?.item;
}
