/*
 * Connects the filter screens to the two lists of the user page, giving each list its state, its
 * actions and what to do on saving. Saving reloads just the tab that was filtered, so the other
 * list keeps its entries.
 */
import { filterScreens } from '@/screens/search/shared/filterKit/filterKit';
import type { RootState } from '@/store/rootReducer';
import { lists } from '@/store/ui/userPage/slice';
import { reloadTab } from '@/store/ui/userPage/thunks';

const selectVisited = ({ ui }: RootState) => ui.userPage.visited;

export const userPageFilter = filterScreens({
  routes: 'user-page',
  list: {
    pilvo: {
      select: ({ ui }) => ui.userPage.pilvo,
      actions: lists.pilvo.all.actions,
      overview: 'pilvo',
      save: () => reloadTab('pilvo'),
    },
    visited: {
      select: selectVisited,
      actions: lists.visited.all.actions,
      overview: { select: selectVisited, setOrderType: lists.visited.all.actions.setOrderType },
      save: () => reloadTab('visited'),
    },
  },
});
