import { createSelector } from '@reduxjs/toolkit';
import { SpotType } from '@/api/enums';
import { SummaryStatusType } from '@/store/enums';
import { igMarkOf, markOf } from '@/store/evaluates/records';
import type { RootState } from '@/store/rootReducer';
import type { MapItem } from '@/store/ui/map/records';
import type { MapName } from '@/store/ui/map/slice';

const selectUnmarked = ({ ui }: RootState) => ui.map.unmarked;

/** In the order of the reply, without the Instagram spots that the user has given up since: the list lacks them too. */
export const selectMapItems = createSelector(
  (state: RootState, name: MapName) => state.ui.map[name].recordIds,
  (state: RootState) => state.entities.mapItems,
  (state: RootState, name: MapName) => (name === 'standard' || name === 'mypilvo' ? selectUnmarked(state) : undefined),
  (keys, items, unmarked) =>
    keys.flatMap((key) => {
      const item = items[key];
      const isGivenUp = unmarked?.[key] && item?.type === SpotType.Instagram && item.summaryStatus;
      return item && !isGivenUp ? item : [];
    }),
);

const statusOfMark = {
  visited: SummaryStatusType.visited,
  like: SummaryStatusType.like,
  nope: SummaryStatusType.skipped,
};

type Place = Pick<MapItem, 'id' | 'key' | 'type'>;

/** One for each place: its status by what the user has chosen since it was loaded, if that is known. */
export const selectOwnStatuses = createSelector(
  (_: RootState, places: readonly Place[]) => places,
  ({ entities }: RootState) => entities.evaluates,
  ({ entities }: RootState) => entities.igEvaluates,
  selectUnmarked,
  (places, evaluates, igEvaluates, unmarked) =>
    places.map(({ id, key, type }) => {
      const isStandard = type === SpotType.Standard;
      const mark = isStandard ? markOf(evaluates[id]) : igMarkOf(igEvaluates[id]);
      if (mark) return statusOfMark[mark];
      return unmarked[key] || (isStandard ? evaluates : igEvaluates)[id] ? SummaryStatusType.default : undefined;
    }),
);

/** Also one that the last search no longer found. */
export function selectSelectedMapItem({ ui, entities }: RootState, name: MapName) {
  const { selectedKey } = ui.map[name];
  return selectedKey ? entities.mapItems[selectedKey] : undefined;
}
