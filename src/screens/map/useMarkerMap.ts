import { shallowEqual } from 'react-redux';
import { mapRules } from '@/platform/mapRules';
import { toMarkerItem } from '@/screens/map/shared/SpotMapMarker';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMapItems, selectMapStatuses, selectSelectedMapItem } from '@/store/ui/map/selectors';
import { type MapName, maps } from '@/store/ui/map/slice';
import type { Box } from '@/utils/mapGeometry';

/** What the tab and the list maps read from their state alike. `view` goes to `FeatureMapView`. */
export function useMarkerMap(name: MapName) {
  const dispatch = useAppDispatch();
  const { actions } = maps[name];
  const records = useAppSelector((state) => selectMapItems(state, name));
  // Compared one by one: a swipe on the deck seldom concerns the map that waits in its tab.
  const statuses = useAppSelector((state) => selectMapStatuses(state, name), shallowEqual);
  const selected = useAppSelector((state) => selectSelectedMapItem(state, name));
  const selectedKey = useAppSelector(({ ui }) => ui.map[name].selectedKey);
  // Where neither is shown, a move and its search needn't draw thousands of markers anew.
  const loading = useAppSelector(({ ui }) => mapRules.coversWhileLoading && ui.map[name].loading);
  const isRegionChange = useAppSelector(({ ui }) => !mapRules.searchesAfterMove && ui.map[name].isRegionChanged);
  const items = records.map((record, index) => toMarkerItem({ ...record, summaryStatus: statuses[index]! }));

  return {
    view: { items, selectedKey, loading, isRegionChange },
    selected,
    select: (key: string) => dispatch(actions.setSelectedKey(key)),
    storeBox(box: Box) {
      dispatch(actions.setBBox(box));
      dispatch(actions.setIsRegionChanged(true));
    },
  };
}
