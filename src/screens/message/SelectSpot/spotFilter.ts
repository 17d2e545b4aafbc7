import { filterScreens } from '@/screens/search/shared/filterKit/filterKit';
import type { RootState } from '@/store/rootReducer';
import { lists } from '@/store/ui/dmUserPage/slice';
import { reloadLists } from '@/store/ui/dmUserPage/thunks';

const selectVisited = ({ ui }: RootState) => ui.dmUserPage.visited;

/** One condition narrows the user's list and the partner's alike. */
export const dmSpotFilter = filterScreens({
  routes: 'direct-message/select-spot',
  list: {
    pilvo: {
      select: ({ ui }) => ui.dmUserPage.pilvo,
      actions: lists.pilvo.own.actions,
      overview: 'pilvo',
      save: () => reloadLists('pilvo'),
    },
    visited: {
      select: selectVisited,
      actions: lists.visited.own.actions,
      overview: { select: selectVisited, setOrderType: lists.visited.own.actions.setOrderType },
      save: () => reloadLists('visited'),
    },
  },
});
