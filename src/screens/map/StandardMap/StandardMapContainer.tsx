/*
 * Supplies the tab's map with its opening region, markers, bus stops and handlers. First a region
 * is found and the map reports that it is ready; then either a place given by the route or the
 * first search takes over. From then on each reported box goes into the store, where the searches
 * and the card strip find it. A marker press selects a key in the store and scrolls the strip
 * through headerRef.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState, type RefObject } from 'react';
import { stopsAround } from '@/components/map/BusStopMapMarker';
import { keltobusStations } from '@/components/map/keltobusStations';
import { moveToCurrentLocation, regionAround } from '@/components/map/MapArea';
import type { MapMarkerItem } from '@/components/map/MapMarker';
import { useClickLog } from '@/components/navigation/useClickLog';
import type { Region } from '@/platform/AppMap.types';
import { getCurrentPosition } from '@/platform/location';
import { mapRules } from '@/platform/mapRules';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { FeatureMapView } from '@/screens/map/shared/FeatureMapView';
import type { MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { openRouteTo } from '@/screens/map/shared/openRouteTo';
import { useOpenPlace } from '@/screens/map/shared/useOpenPlace';
import { useVisibleBox } from '@/screens/map/shared/useVisibleBox';
import { useGivenPlace } from '@/screens/map/StandardMap/useGivenPlace';
import { useFirstSearch } from '@/screens/map/useFirstSearch';
import { useMarkerMap } from '@/screens/map/useMarkerMap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSelectedRegion } from '@/store/masters/selectors';
import { selectQorvanStations } from '@/store/qorvanBusStations/selectors';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import { BUS_STOP_ZOOM, OPENING_SPAN, TOKYO_STATION, type Box } from '@/utils/mapGeometry';

type Props = { mapRef: MapRef; headerRef: RefObject<MapThumbListHandle | null> };

export const StandardMapContainer = (props: Props) => (
  <FeatureMapView mapRef={props.mapRef} clusteringEnabled={mapRules.groupsMarkers} {...useInjection(props)} />
);

const useInjection = ({ mapRef, headerRef }: Props) => {
  const dispatch = useAppDispatch();
  const { name: screen } = useRoute();
  const logClick = useClickLog();
  const openPlace = useOpenPlace();
  const { view, selected, select, storeBox } = useMarkerMap('standard');
  const searchEnabled = useAppSelector(({ ui }) => ui.map.standard.searchEnabled);
  const qorvanBus = useAppSelector(({ ui }) => ui.map.standard.qorvanBus);
  const veloraBus = useAppSelector(({ ui }) => ui.map.standard.veloraBus);
  const qorvanStations = useAppSelector(selectQorvanStations);
  const initialRegion = useInitialRegion();
  // Set once by onMapReady and never reset. Both the move to a given place and the first search
  // wait for it.
  const [isReady, setReady] = useState(false);
  // What the map shows, while that is close enough for bus stops.
  const [closeBox, setCloseBox] = useState<Box>();

  const search = () => dispatch(searchMarkersByBBox.standard());

  const hasGivenPlace = useGivenPlace(mapRef, isReady);
  // Stays undefined until the map is ready and the region is known. With a given place it is
  // undefined too, because useGivenPlace times its own search and a first search of the opening
  // region would compete with it.
  const firstSearchAt = isReady && !hasGivenPlace ? initialRegion : undefined;
  useFirstSearch(mapRef, mapRules.timedSearches?.firstOnTab, firstSearchAt, search);

  // The box is stored before searching because the search is started without arguments and takes
  // its area from the store. searchEnabled is false while the strip moves the camera to a pressed
  // card, so that move leaves the markers and cards as they are.
  const moves = useVisibleBox((box, zoom) => {
    storeBox(box);
    // A zoom of exactly BUS_STOP_ZOOM is still too far out. Dropping the box then removes the
    // stops from the map.
    setCloseBox(zoom > BUS_STOP_ZOOM ? box : undefined);
    if (mapRules.searchesAfterMove && searchEnabled) search();
  });

  // The first tap selects the marker and shows its card; a tap on the marker already selected
  // opens the place. The comparison uses the key from this render, before select changes it.
  const onPressMarker = (item: MapMarkerItem) => {
    const isSecondTap = item.key === view.selectedKey;
    logClick('marker', { action: isSecondTap ? 'navigate' : 'select', type: item.type, id: item.id });
    if (isSecondTap) return openPlace(item);
    select(item.key);
    headerRef.current?.moveToItem(item.key);
  };

  // Stops are cut down to the close box, and are undefined when there is none or when their switch
  // is off.
  return {
    ...view,
    ...moves,
    initialRegion,
    qorvanBusStations: closeBox && qorvanBus ? stopsAround(qorvanStations, closeBox) : undefined,
    keltoBusStations: closeBox && veloraBus ? stopsAround(keltobusStations, closeBox) : undefined,
    onPressMarker,
    onMapReady: () => setReady(true),
    // Ignores the press while a search is loading, so that repeated presses don't pile up
    // requests.
    onPressAndroidSearch: () => !view.loading && search(),
    onPressCurrentLocation: () => moveToCurrentLocation(mapRef, { screen }),
    onPressRoute: () => openRouteTo(selected, { screen }),
  };
};

/** Where the user is, else their prefecture. */
function useInitialRegion() {
  const prefecture = useAppSelector((state) => selectSelectedRegion(state, state.user.user.current_region_id));
  // Without a prefecture for the user's region id, the fallback centre is Tokyo station.
  const { latitude, longitude } = prefecture ?? TOKYO_STATION;
  // Undefined until the position lookup has answered, even when it ends in the fallback.
  const [region, setRegion] = useState<Region>();

  useEffect(() => {
    // A lookup can't be called back, so its answer is ignored once the component is gone or the
    // prefecture has changed. Otherwise a slow, older lookup could overwrite the region of a newer
    // one.
    let isCurrent = true;
    void getCurrentPosition().then((position) => {
      const centre = position ?? { latitude, longitude };
      if (isCurrent) setRegion(regionAround(centre, OPENING_SPAN));
    });
    return () => void (isCurrent = false);
  }, [latitude, longitude]);
  return region;
}
