import { createSelector } from '@reduxjs/toolkit';
import { SpotType } from '@/api/enums';
import { SummaryStatusType } from '@/store/enums';
import { markOf } from '@/store/evaluates/records';
import type { RootState } from '@/store/rootReducer';
import type { MapName } from '@/store/ui/map/slice';

/** In the order of the reply. */
export const selectMapItems = createSelector(
  (state: RootState, name: MapName) => state.ui.map[name].recordIds,
  (state: RootState) => state.entities.mapItems,
  (keys, items) => keys.flatMap((key) => items[key] ?? []),
);

const statusOfMark = {
  visited: SummaryStatusType.visited,
  like: SummaryStatusType.like,
  nope: SummaryStatusType.skipped,
  none: SummaryStatusType.default,
};

/** One for each of `selectMapItems`, with what the user has chosen since the search. Another's map keeps its marks. */
export const selectMapStatuses = createSelector(
  selectMapItems,
  (state: RootState, name: MapName) => (name === 'userPage' ? undefined : state.entities.evaluates),
  (items, evaluates) =>
    items.map(({ id, type, summaryStatus }) => {
      const evaluation = type === SpotType.Standard ? evaluates?.[id] : undefined;
      return evaluation ? statusOfMark[markOf(evaluation) ?? 'none'] : summaryStatus;
    }),
);

/** Also one that the last search no longer found. */
export function selectSelectedMapItem({ ui, entities }: RootState, name: MapName) {
  const { selectedKey } = ui.map[name];
  return selectedKey ? entities.mapItems[selectedKey] : undefined;
}
