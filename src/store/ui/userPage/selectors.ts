import type { RootState } from '@/store/rootReducer';
import type { Selection } from '@/store/savedSpots/thunks';
import { basic, type TabName } from '@/store/ui/userPage/slice';

export const selection: Selection = { select: ({ ui }) => ui.userPage.basic, actions: basic.actions };

export const selectHolder = ({ ui }: RootState) => ui.userPage.holder;

/** The first of the list on show. */
export function selectItem({ ui, entities }: RootState, tab: TabName) {
  const { filterType, recordIds, matchedRecordIds } = ui.userPage[tab];
  const [key = ''] = filterType === 'all' ? recordIds : matchedRecordIds;
  return entities.lightSpotsForUser[key];
}
