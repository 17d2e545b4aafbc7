/*
 * Feeds the strip of cards with the records found for the map, and handles presses on them. The
 * first press selects a card and moves the camera to it, a press on the selected card opens the
 * place. During that move searchEnabled in the store is off, which StandardMapContainer respects;
 * a timer turns it on again and searches if the user has meanwhile gone elsewhere.
 */
import { useEffect, type Ref } from 'react';
import { useStore } from 'react-redux';
import { useClickLog } from '@/components/navigation/useClickLog';
import { mapRules } from '@/platform/mapRules';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { toThumbItem, type MapThumbItem } from '@/screens/map/shared/MapThumbCard';
import { MapThumbList, type MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { useOpenPlace } from '@/screens/map/shared/useOpenPlace';
import { useTimers } from '@/screens/map/useTimers';
import { MapFilterTypes } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import { selectMapItems } from '@/store/ui/map/selectors';
import { maps } from '@/store/ui/map/slice';
import { searchMarkersByBBox } from '@/store/ui/map/thunks';
import { isMovedTo } from '@/utils/mapGeometry';

type Props = { ref: Ref<MapThumbListHandle>; mapRef: MapRef };

export const StandardMapThumbList = ({ ref, mapRef }: Props) => <MapThumbList ref={ref} {...useInjection(mapRef)} />;

/** In ms. */
const MOVES_AFTER = 100;
/**
 * Counted from the start of the camera move, so searching comes back 1100 ms after the press.
 */
const MOVE_IS_OVER = 1000;

const { actions } = maps.standard;

const useInjection = (mapRef: MapRef) => {
  const dispatch = useAppDispatch();
  const logClick = useClickLog();
  const openPlace = useOpenPlace();
  const timers = useTimers<'move'>();
  const store = useStore<RootState>();
  // Reads the store when called. The timers run long after the render, and a box taken from a
  // selector would be out of date by then.
  const storedBox = () => store.getState().ui.map.standard.bbox;
  const records = useAppSelector((state) => selectMapItems(state, 'standard'));
  const isVisited = useAppSelector(({ ui }) => ui.map.standard.filterType === MapFilterTypes.visited);
  const selectedKey = useAppSelector(({ ui }) => ui.map.standard.selectedKey);
  const foundNothing = useAppSelector(({ ui }) => ui.map.standard.foundNothing);

  // The timer that turns searching back on ends with the strip.
  useEffect(() => () => void dispatch(actions.setSearchEnabled(true)), [dispatch]);

  const onPressItem = (item: MapThumbItem) => {
    const { key, type, id, latitude, longitude } = item;
    logClick('thumbnail', { action: key === selectedKey ? 'navigate' : 'select', type, id });
    if (key === selectedKey) return openPlace(item);
    dispatch(actions.setSelectedKey(key));
    // This move starts no search: the cards stay under the finger.
    dispatch(actions.setSearchEnabled(false));
    const before = storedBox();
    // Both steps use the one timer name, so pressing another card within that time replaces
    // whatever is pending, and searching stays off until the last move is over.
    timers.start('move', MOVES_AFTER, () => {
      mapRef.current?.animateCamera({ center: { latitude, longitude } });
      // Three outcomes are told apart here. The same box object as before means no move was
      // reported, and a new box that fits a move to the card means all went as planned; neither
      // searches. A new box elsewhere means the user dragged the map while searching was off, so
      // that search is made up for now.
      timers.start('move', MOVE_IS_OVER, () => {
        dispatch(actions.setSearchEnabled(true));
        // The user has gone on from there meanwhile.
        const hasLeft = storedBox() !== before && !isMovedTo(item, before, storedBox());
        if (mapRules.searchesAfterMove && hasLeft) dispatch(searchMarkersByBBox.standard());
      });
    });
  };

  // Under the visited chip the cards take their rating from reviewRating, otherwise from gmRating.
  // closed is blanked on every card, whatever toThumbItem gives.
  const rating = isVisited ? 'reviewRating' : 'gmRating';
  const items = records.map((record) => ({ ...toThumbItem(record, rating), closed: undefined }));
  return { items, selectedKey, foundNothing, onPressItem };
};
