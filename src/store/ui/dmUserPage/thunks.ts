import { failureOf } from '@/api/failure';
import { loadPage } from '@/store/loadPage';
import { voidRequests } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import { fetchSavedCount, fetchSavedPage, loadCounts, savedListRequest } from '@/store/savedSpots/thunks';
import { fetchUserSpotCounts, fetchUserSpotPage, type UserList } from '@/store/savedSpots/userSpots';
import type { AppThunk } from '@/store/store';
import { lists, setPartner, type ListType } from '@/store/ui/dmUserPage/slice';

type Load = AppThunk<Promise<boolean>>;

const ownRequest = ({ ui: { dmUserPage } }: RootState, type: ListType) =>
  savedListRequest(type, dmUserPage[type], type === 'visited' ? dmUserPage.visited.orderType : undefined);

const partnerList = ({ ui: { dmUserPage } }: RootState, type: ListType): UserList => ({
  userId: dmUserPage.partnerId,
  type,
  condition: dmUserPage[type],
});

/** A partner who shares nothing has no spots to offer. That is no failure, and must not stand in the filter's way. */
const ifRefused =
  <T>(nothing: T) =>
  (error: unknown) => {
    if (failureOf(error) !== 'refused') throw error;
    return nothing;
  };

export const fetchMyItems =
  (type: ListType, page: number): Load =>
  (dispatch, getState) =>
    dispatch(loadPage(lists[type].own, page, () => fetchSavedPage(page, ownRequest(getState(), type))));

export const fetchMyCount =
  (type: ListType): Load =>
  (dispatch, getState) =>
    dispatch(
      loadCounts(lists[type].own, async () => ({ totalCount: await fetchSavedCount(ownRequest(getState(), type)) })),
    );

export const fetchUserItems =
  (type: ListType, page: number): Load =>
  (dispatch, getState) =>
    dispatch(
      loadPage(lists[type].partner, page, () =>
        fetchUserSpotPage(partnerList(getState(), type), page).catch(ifRefused({ records: [] })),
      ),
    );

export const fetchUserCount =
  (type: ListType): Load =>
  (dispatch, getState) =>
    dispatch(
      loadCounts(lists[type].partnerCount, async () => {
        const counts = await fetchUserSpotCounts(partnerList(getState(), type)).catch(ifRefused({ totalCount: 0 }));
        return { userCount: counts.totalCount };
      }),
    );

/** The first pages and the counts of both owners. */
export const reloadLists =
  (type: ListType): Load =>
  async (dispatch) => {
    const loads = [fetchMyItems(type, 1), fetchMyCount(type), fetchUserItems(type, 1), fetchUserCount(type)];
    return (await Promise.all(loads.map((load) => dispatch(load)))).every(Boolean);
  };

export const choosePartner =
  (userId: number): AppThunk<void> =>
  (dispatch, getState) => {
    if (getState().ui.dmUserPage.partnerId === userId) return;
    for (const { partner, partnerCount } of Object.values(lists)) {
      voidRequests(partner.name);
      voidRequests(partnerCount.countName);
    }
    dispatch(setPartner(userId));
  };
