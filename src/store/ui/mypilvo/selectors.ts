import { ESearchOrderType } from '@/api/enums';
import type { RootState } from '@/store/rootReducer';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import * as top from '@/store/ui/mypilvo/slice';
import * as folder from '@/store/ui/mypilvoFolder/slice';

/** One of the user's four lists: the two of the top screen have no folder. */
export interface ListId {
  tab: ListName;
  folderId?: number;
}

const scope = (key: 'mypilvo' | 'mypilvoFolder', { actions, lists }: typeof top | typeof folder) => ({
  lists,
  setError: actions.setError,
  select: (state: RootState) => state.ui[key],
  selection: { actions, select: (state: RootState) => state.ui[key].basic },
});

export const topScope = scope('mypilvo', top);
export const folderScope = scope('mypilvoFolder', folder);

/** What the top screen and the folder screen each have of their own. */
export type Scope = typeof topScope;

export const scopeOf = (folderId?: number) => (folderId === undefined ? topScope : folderScope);

export const selectList = (state: RootState, { tab, folderId }: ListId) => scopeOf(folderId).select(state)[tab];

export const selectOrder = (state: RootState, { tab, folderId }: ListId) =>
  tab === 'visited' ? scopeOf(folderId).select(state).visitedPersistent.orderType : ESearchOrderType.New;
