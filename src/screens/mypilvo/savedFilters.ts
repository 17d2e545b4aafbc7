import type { Folder } from '@/api/operations/myPilvo';
import { filterScreens, type FilteredList } from '@/screens/search/shared/filterKit/filterKit';
import type { ListName } from '@/store/ui/mypilvo/ownLists';
import { folderScope, topScope, type Scope } from '@/store/ui/mypilvo/selectors';
import { reloadList } from '@/store/ui/mypilvo/thunks';

function listsOf({ lists, select }: Scope) {
  const { setOrderType, confirm } = lists.visitedPersistent;
  const list = (tab: ListName): FilteredList<{ type: ListName; folder?: Folder }> => ({
    select: (state) => select(state)[tab],
    actions: lists[tab].actions,
    overview: tab === 'pilvo' ? tab : { select: (state) => select(state).visitedPersistent, setOrderType, confirm },
    save: ({ folder }) => reloadList({ tab, folderId: folder?.id }),
    unawaited: [lists[tab].countName],
  });
  return { pilvo: list('pilvo'), visited: list('visited') };
}

export const mypilvoFilter = filterScreens({ routes: 'app/mypilvo', list: listsOf(topScope) });

export const folderFilter = filterScreens({ routes: 'app/mypilvo/folders/show', list: listsOf(folderScope) });
