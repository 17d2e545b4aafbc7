import { useEffect, type Ref } from 'react';
import { useClickLog } from '@/components/navigation/useClickLog';
import type { MapRef } from '@/screens/map/shared/ClusteredMapView';
import { toThumbItem, type MapThumbItem } from '@/screens/map/shared/MapThumbCard';
import { MapThumbList, type MapThumbListHandle } from '@/screens/map/shared/MapThumbList';
import { useOpenPlace } from '@/screens/map/shared/useOpenPlace';
import { useTimers } from '@/screens/map/useTimers';
import { MapFilterTypes } from '@/store/enums';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMapItems } from '@/store/ui/map/selectors';
import { maps } from '@/store/ui/map/slice';

type Props = { ref: Ref<MapThumbListHandle>; mapRef: MapRef };

export const StandardMapThumbList = ({ ref, mapRef }: Props) => <MapThumbList ref={ref} {...useInjection(mapRef)} />;

/** In ms. */
const MOVES_AFTER = 100;
const MOVE_IS_OVER = 1000;

const { actions } = maps.standard;

const useInjection = (mapRef: MapRef) => {
  const dispatch = useAppDispatch();
  const logClick = useClickLog();
  const openPlace = useOpenPlace();
  const timers = useTimers<'move'>();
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
    timers.start('move', MOVES_AFTER, () => {
      mapRef.current?.animateCamera({ center: { latitude, longitude } });
      timers.start('move', MOVE_IS_OVER, () => dispatch(actions.setSearchEnabled(true)));
    });
  };

  const rating = isVisited ? 'reviewRating' : 'gmRating';
  const items = records.map((record) => ({ ...toThumbItem(record, rating), closed: undefined }));
  return { items, selectedKey, foundNothing, onPressItem };
};
