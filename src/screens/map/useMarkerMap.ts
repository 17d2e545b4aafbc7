import { mapRules } from '@/platform/mapRules';
import { toMarkerItem } from '@/screens/map/shared/SpotMapMarker';
import { useOwnMarks } from '@/screens/map/shared/useOwnMarks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectMapItems, selectSelectedMapItem } from '@/store/ui/map/selectors';
import { type MapName, maps } from '@/store/ui/map/slice';
import type { Box } from '@/utils/mapGeometry';

/** What the tab and the list maps read from their state alike. `view` goes to `FeatureMapView`. */
export function useMarkerMap(name: MapName) {
  const dispatch = useAppDispatch();
  const { actions } = maps[name];
  const records = useAppSelector((state) => selectMapItems(state, name));
  const selected = useAppSelector((state) => selectSelectedMapItem(state, name));
  const selectedKey = useAppSelector(({ ui }) => ui.map[name].selectedKey);
  // Where neither is shown, a move and its search needn't draw thousands of markers anew.
  const loading = useAppSelector(({ ui }) => mapRules.coversWhileLoading && ui.map[name].loading);
  const isRegionChange = useAppSelector(({ ui }) => !mapRules.searchesAfterMove && ui.map[name].isRegionChanged);
  const found = records.map(toMarkerItem);
  const marked = useOwnMarks(found);

  return {
    view: { items: name === 'userPage' ? found : marked, selectedKey, loading, isRegionChange },
    selected,
    select: (key: string) => dispatch(actions.setSelectedKey(key)),
    storeBox(box: Box) {
      dispatch(actions.setBBox(box));
      dispatch(actions.setIsRegionChanged(true));
    },
  };
}
