/*
 * Shows the island's spots with its bus lines and searches again whenever the map comes to rest. A
 * resting region becomes a visible box, the box a search, and the store's markers flow back into
 * the common places page. The first search needs both a region and a map size, which may arrive in
 * either order, so the hook at the end holds an early region until the size is known.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { RightCloseHeader } from '@/components/headers/RightCloseHeader';
import { regionAround } from '@/components/map/MapArea';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { Polyline } from '@/platform/AppMap';
import type { AppMapHandle, Region } from '@/platform/AppMap.types';
import { isAndroid } from '@/platform/device';
import { BusLegend } from '@/screens/campaign/maps/BusLegend';
import { BLUE_LINE, RED_LINE, route1, route2, route3 } from '@/screens/campaign/maps/busRoutes';
import { PlacesMapPage } from '@/screens/campaign/maps/PlacesMapPage';
import { useMapSearch } from '@/screens/campaign/maps/useMapSearch';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { useCardMove } from '@/screens/map/shared/useCardMove';
import { useOpenPlace } from '@/screens/map/shared/useOpenPlace';
import { useVisibleBox } from '@/screens/map/shared/useVisibleBox';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { actions } from '@/store/velora/slice';
import { searchMarkers } from '@/store/velora/thunks';
import type { Box } from '@/utils/mapGeometry';

const initialRegion = regionAround({ latitude: 28.326583379708886, longitude: 129.47053741819676 }, 0.6);

/**
 * Built once outside the component, so the map gets the same elements on each render. The keys are
 * needed because they are passed as an array.
 */
const LINES = [
  <Polyline key="route1" coordinates={route1} strokeColor={BLUE_LINE} strokeWidth={3} />,
  <Polyline key="route2" coordinates={route2} strokeColor={BLUE_LINE} strokeWidth={3} />,
  <Polyline key="route3" coordinates={route3} strokeColor={RED_LINE} strokeWidth={3} />,
];

/** The island's spots, and the bus lines that lead to them. */
export const VeloraMapPage = () => {
  const dispatch = useAppDispatch();
  const mapRef = useRef<AppMapHandle>(null);
  const { markers, selectedKey } = useAppSelector((state) => state.velora.map);
  const openPlace = useOpenPlace({ mapPressBehavior: 'back' });
  const { isAnswered, follow } = useMapSearch(markers.length > 0);
  // `isUnderWay` is asked when a search starts, not when the page renders, so it tells of the
  // movement that led to that search.
  const cardMove = useCardMove(mapRef);
  // After a card's tap it only adds cards, so that the tapped one stays under the finger for the second tap.
  const reports = useSearchAtRest(mapRef, (box) => follow(dispatch(searchMarkers(box, cardMove.isUnderWay()))));

  // The selection lives in the store and outlasts the page, so it is cleared on entry. Otherwise a
  // first tap on the spot selected last time would count as the second and open it.
  useEffect(() => void dispatch(actions.setSelectedKey(undefined)), [dispatch]);

  return (
    <PlacesMapPage
      header={
        <RightCloseHeader disableSafeTop color="oriental-blue" title={Translator.t('campaign.veloraMap.title')} />
      }
      mapRef={mapRef}
      moveTo={cardMove.moveTo}
      map={{ initialRegion, maxZoom: 14, lines: LINES, legend: <BusLegend />, ...reports }}
      places={markers}
      selectedKey={selectedKey}
      isAnswered={isAnswered}
      rating="gmRating"
      onSelect={(key) => dispatch(actions.setSelectedKey(key))}
      onOpenMarker={(place) => {
        // Only opening from a marker is logged here, not the tap that selects it.
        logEvent('velora_map_marker', { id: place.id });
        openPlace(place);
      }}
      onOpenCard={openPlace}
    />
  );
};

/** Searches what the map shows each time it comes to rest, and sees to it that there is a first time. */
function useSearchAtRest(mapRef: MapRef, search: (box: Box) => void) {
  const visibleBox = useVisibleBox(search);
  // These two are state because the effect below has to run when they change; the refs after them
  // are read only inside handlers and need no redraw.
  const [isReady, setReady] = useState(false);
  const [isLaidOut, setLaidOut] = useState(false);
  const hasSize = useRef(false);
  const earlyRegion = useRef<Region>(undefined);

  // Android reports no region until its map has moved.
  useEffect(() => {
    // A nudge before both the map is ready and its layout is known could be lost or come too early
    // to search.
    if (!isAndroid || !isReady || !isLaidOut) return;
    // 0.0001 degrees is about 11 metres, enough to count as a movement but hardly visible at this
    // scale.
    const nudged = { ...initialRegion, latitude: initialRegion.latitude + 0.0001 };
    mapRef.current?.animateToRegion(nudged, { isNudge: true });
  }, [isReady, isLaidOut, mapRef]);

  return {
    onMapReady: () => setReady(true),
    onRegionChangeComplete(region: Region) {
      // Without a size a region can't be turned into a box. Only the latest early one is kept,
      // since it replaces those before it.
      if (hasSize.current) visibleBox.onRegionChangeComplete(region);
      else earlyRegion.current = region;
    },
    onMapLayout(event: LayoutChangeEvent) {
      // Every layout is passed on, so the box also follows later changes of size. It must come
      // before the replay below, which relies on that size.
      visibleBox.onMapLayout(event);
      // A width of 0 is not yet a real layout. Once a size is known, the steps below must not run
      // again, or the old early region would be searched anew.
      if (hasSize.current || event.nativeEvent.layout.width === 0) return;
      hasSize.current = true;
      setLaidOut(true);
      if (earlyRegion.current) visibleBox.onRegionChangeComplete(earlyRegion.current);
    },
  };
}
