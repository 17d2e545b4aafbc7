import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/rootReducer';
import type { MapName } from '@/store/ui/map/slice';

/** In the order of the reply. */
export const selectMapItems = createSelector(
  (state: RootState, name: MapName) => state.ui.map[name].recordIds,
  (state: RootState) => state.entities.mapItems,
  (keys, items) => keys.flatMap((key) => items[key] ?? []),
);

/** Also one that the last search no longer found. */
export function selectSelectedMapItem({ ui, entities }: RootState, name: MapName) {
  const { selectedKey } = ui.map[name];
  return selectedKey ? entities.mapItems[selectedKey] : undefined;
}
