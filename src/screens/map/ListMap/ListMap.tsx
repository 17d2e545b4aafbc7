import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { moveToCurrentLocation } from '@/components/map/MapArea';
import type { MapMarkerItem } from '@/components/map/MapMarker';
import { Page } from '@/components/page/Page';
import type { AppMapHandle, Region } from '@/platform/AppMap.types';
import { mapRules } from '@/platform/mapRules';
import { EDGE_PADDING, type MapRef } from '@/screens/map/shared/ClusteredMapView';
import { FeatureMapHeader } from '@/screens/map/shared/FeatureMapHeader';
import { FeatureMapView } from '@/screens/map/shared/FeatureMapView';
import { toThumbItem, type MapThumbItem } from '@/screens/map/shared/MapThumbCard';
import { MapThumbList, type MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { openRouteTo } from '@/screens/map/shared/openRouteTo';
import { useCardMove } from '@/screens/map/shared/useCardMove';
import { useOpenPlace } from '@/screens/map/shared/useOpenPlace';
import { useVisibleBox } from '@/screens/map/shared/useVisibleBox';
import { useFirstSearch } from '@/screens/map/useFirstSearch';
import { useMarkerMap } from '@/screens/map/useMarkerMap';
import { useTimers } from '@/screens/map/useTimers';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMapItems } from '@/store/ui/map/selectors';
import { type MapName, maps } from '@/store/ui/map/slice';
import type { MarkerSearch } from '@/store/ui/map/thunks';
import type { Coordinates } from '@/utils/coordinates';

/** All that differs between the maps of lists. */
type ListMapProps = {
  name: MapName;
  title: string;
  initialRegion: Region;
  /** Which one the cards show. */
  rating: 'gmRating' | 'reviewRating';
  isShowOthersEv?: boolean;
  /** The whole list, to which the camera is fitted once. Without it the map begins by searching where it opens. */
  loadAll?: () => MarkerSearch;
  /** Of what is visible. Without it the map neither follows the moves nor groups its markers. */
  searchBox?: (adds?: boolean) => MarkerSearch;
};

export const ListMap = (props: ListMapProps) => {
  const mapRef = useRef<AppMapHandle>(null);
  const stripRef = useRef<MapThumbListHandle>(null);
  const { strip, map } = useInjection(props, mapRef, (key) => stripRef.current?.moveToItem(key));
  return (
    <Page safe="none" header={<FeatureMapHeader title={props.title} />} style={{ overflow: 'hidden' }}>
      <MapThumbList ref={stripRef} {...strip} />
      <FeatureMapView
        hasSafeBottom
        mapRef={mapRef}
        initialRegion={props.initialRegion}
        isShowOthersEv={props.isShowOthersEv}
        clusteringEnabled={mapRules.groupsMarkers && !!props.searchBox}
        {...map}
      />
    </Page>
  );
};

const useInjection = (props: ListMapProps, mapRef: MapRef, showCard: (key: string) => void) => {
  const { name, initialRegion, rating, loadAll, searchBox } = props;
  const dispatch = useAppDispatch();
  const openPlace = useOpenPlace({ mapPressBehavior: 'back' });
  const timers = useTimers<'search'>();
  const cardMove = useCardMove(mapRef);
  const { view, selected, select, storeBox } = useMarkerMap(name);
  const records = useAppSelector((state) => selectMapItems(state, name));
  const foundNothing = useAppSelector(({ ui }) => ui.map[name].foundNothing);
  const [isReady, setReady] = useState(false);

  useEffect(() => () => void dispatch(maps[name].actions.clear()), [dispatch, name]);

  // After a card's tap it only adds cards, so that the tapped one stays under the finger for the second tap.
  const search = () => searchBox && dispatch(searchBox(cardMove.isUnderWay()));
  const searchAfterMove = () => mapRules.searchesAfterMove && search();
  const hasBegun = useFirstFit({ mapRef, isReady, places: records, loadAll, searchAfterMove });
  const timed = loadAll ? undefined : mapRules.timedSearches;
  useFirstSearch(mapRef, timed?.firstOnList, isReady ? initialRegion : undefined, search);

  const moves = useVisibleBox((box) => {
    if (!searchBox) return;
    storeBox(box);
    if (hasBegun()) searchAfterMove();
  });

  const onPressMarker = (item: MapMarkerItem) => {
    if (item.key === view.selectedKey) return openPlace(item);
    select(item.key);
    showCard(item.key);
  };

  const onPressItem = (item: MapThumbItem) => {
    if (item.key === view.selectedKey) return openPlace(item);
    select(item.key);
    cardMove.moveTo(item);
    if (timed) timers.start('search', timed.afterListCard, search);
  };

  const cards = records.map((record) => toThumbItem(record, rating));
  return {
    strip: { items: cards, selectedKey: view.selectedKey, foundNothing, onPressItem },
    map: {
      ...view,
      ...moves,
      onPressMarker,
      onMapReady: () => setReady(true),
      onPressAndroidSearch: search,
      onPressCurrentLocation: () => moveToCurrentLocation(mapRef),
      onPressRoute: () => openRouteTo(selected),
    },
  };
};

type FirstFit = Pick<ListMapProps, 'loadAll'> & {
  mapRef: MapRef;
  isReady: boolean;
  places: Coordinates[];
  searchAfterMove: () => void;
};

/**
 * Loads the whole list, if there is one, and fits the camera to it, unless the user has moved it meanwhile. Tells when that
 * is over, whatever came of it.
 */
function useFirstFit({ mapRef, isReady, places, loadAll, searchAfterMove }: FirstFit) {
  const dispatch = useAppDispatch();
  const [isLoaded, setLoaded] = useState(false);
  // Not state: the fit's own move, which must search, can end before the next render.
  const isOver = useRef(!loadAll);

  const load = useEffectEvent(() => loadAll && dispatch(loadAll()).then(() => setLoaded(true)));
  useEffect(() => void load(), []);

  const begin = useEffectEvent(() => {
    isOver.current = true;
    if (mapRef.current?.wasMoved()) searchAfterMove();
    else if (places.length > 0) mapRef.current?.fitToCoordinates(places, { edgePadding: EDGE_PADDING });
  });
  useEffect(() => {
    if (isLoaded && isReady) begin();
  }, [isLoaded, isReady]);

  return () => isOver.current;
}
