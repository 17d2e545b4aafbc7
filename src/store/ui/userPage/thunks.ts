import { loadPage } from '@/store/loadPage';
import { voidRequests } from '@/store/requests';
import { loadCounts } from '@/store/savedSpots/thunks';
import { fetchUserSpotCounts, fetchUserSpotPage, type UserList } from '@/store/savedSpots/userSpots';
import type { AppThunk } from '@/store/store';
import { buildConditions } from '@/store/ui/userPage/buildConditions';
import { selectHolder } from '@/store/ui/userPage/selectors';
import { lists, setHolder, type Holder, type TabName } from '@/store/ui/userPage/slice';

const handOver =
  (holder: Holder | null, searchParams?: string): AppThunk<void> =>
  (dispatch) => {
    const conditions = searchParams ? buildConditions(searchParams) : undefined;
    for (const tab of ['pilvo', 'visited'] as const) {
      const { all, matched, clear, initCondition } = lists[tab];
      [all.name, all.countName, matched.name].forEach(voidRequests);
      dispatch(clear());
      if (conditions) dispatch(initCondition(conditions[tab]));
    }
    dispatch(setHolder(holder));
  };

/** The lists start anew for this page, under the conditions of the link that led to it. */
export const takeLists = (holder: Holder, searchParams?: string) => handOver(holder, searchParams);

/** For a page that closes. Lists that another page has taken meanwhile stay as they are. */
export const releaseLists =
  (pageId: string): AppThunk<void> =>
  (dispatch, getState) => {
    if (selectHolder(getState())?.pageId === pageId) dispatch(handOver(null));
  };

type Load = AppThunk<Promise<boolean>>;

/** Makes the requests for the page that holds the lists. Once it has lost them, how they ended is of no concern. */
const forHolder =
  (tab: TabName, requests: (list: UserList) => Load): Load =>
  async (dispatch, getState) => {
    const { holder, [tab]: condition } = getState().ui.userPage;
    if (!holder) return true;
    const loaded = await dispatch(requests({ userId: holder.userId, type: tab, condition }));
    return loaded || selectHolder(getState()) !== holder;
  };

/** The first page comes with the tab's two counts: `loading` lasts until both have answered. */
export const fetchItems = (tab: TabName, page: number) =>
  forHolder(tab, (list) => async (dispatch) => {
    const { all } = lists[tab];
    const counted = page > 1 || dispatch(loadCounts(all, () => fetchUserSpotCounts(list)));
    const loaded = await dispatch(loadPage(all, page, (page) => fetchUserSpotPage(list, page).finally(() => counted)));
    return loaded && counted;
  });

export const fetchMatchedItems = (tab: TabName, page: number) =>
  forHolder(tab, (list) => loadPage(lists[tab].matched, page, (page) => fetchUserSpotPage(list, page, 'matched')));

/** Both versions and the counts. */
export const reloadTab = (tab: TabName) =>
  forHolder(tab, () => async (dispatch) => {
    const loaded = await Promise.all([dispatch(fetchItems(tab, 1)), dispatch(fetchMatchedItems(tab, 1))]);
    return loaded.every(Boolean);
  });
