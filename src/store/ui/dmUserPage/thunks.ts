/*
 * Loads the lists and counts of the picker's tabs for the user and the partner. Each load is a
 * thunk that resolves to whether it worked, and `together` runs several at once and joins their
 * results. The requests are built from the store's current state, so a partner has to be chosen
 * before the partner's side is loaded.
 */
import { ifRefused } from '@/api/failure';
import { loadPage } from '@/store/loadPage';
import { voidRequests } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import { fetchSavedCount, fetchSavedPage, loadCounts, savedListRequest } from '@/store/savedSpots/thunks';
import { fetchUserSpotCounts, fetchUserSpotPage, type UserList } from '@/store/savedSpots/userSpots';
import type { AppThunk } from '@/store/store';
import { lists, setPartner, type FilterType, type ListType } from '@/store/ui/dmUserPage/slice';

type Load = AppThunk<Promise<boolean>>;

/**
 * Of the two tabs, `visited` alone has an order to send along.
 */
const ownRequest = ({ ui: { dmUserPage } }: RootState, type: ListType) =>
  savedListRequest(type, dmUserPage[type], type === 'visited' ? dmUserPage.visited.orderType : undefined);

/**
 * The tab's whole state serves as the condition, so the partner's list is searched under the same
 * condition as the user's own.
 */
const partnerList = ({ ui: { dmUserPage } }: RootState, type: ListType): UserList => ({
  userId: dmUserPage.partnerId,
  type,
  condition: dmUserPage[type],
});

/**
 * The request is built inside the callback, so it takes the condition from the store when the page
 * is fetched, not when the thunk is made.
 */
export const fetchMyItems =
  (type: ListType, page: number): Load =>
  (dispatch, getState) =>
    dispatch(loadPage(lists[type].own, page, (page) => fetchSavedPage(page, ownRequest(getState(), type))));

const fetchMyCount =
  (type: ListType): Load =>
  (dispatch, getState) =>
    dispatch(
      loadCounts(lists[type].own, async () => ({ totalCount: await fetchSavedCount(ownRequest(getState(), type)) })),
    );

/** A partner who shares nothing has no spots to offer. That is no failure, and must not stand in the filter's way. */
export const fetchUserItems =
  (type: ListType, page: number): Load =>
  (dispatch, getState) =>
    dispatch(
      loadPage(lists[type].partner, page, (page) =>
        fetchUserSpotPage(partnerList(getState(), type), page).catch(ifRefused({ records: [] })),
      ),
    );

const fetchUserCount =
  (type: ListType): Load =>
  (dispatch, getState) =>
    dispatch(
      loadCounts(lists[type].partnerCount, async () => {
        // A refusal such as 403 counts as 0 and the load still succeeds; another failure such as
        // 500 passes through and makes it false.
        const counts = await fetchUserSpotCounts(partnerList(getState(), type)).catch(ifRefused({ totalCount: 0 }));
        return { userCount: counts.totalCount };
      }),
    );

/**
 * Starts the loads side by side. One that resolves to false doesn't stop the others, but makes the
 * joint result false.
 */
const together =
  (...loads: Load[]): Load =>
  async (dispatch) =>
    (await Promise.all(loads.map((load) => dispatch(load)))).every(Boolean);

/** The first page and the count. */
export const reloadOwner = (type: ListType, owner: FilterType) =>
  owner === 'myself'
    ? together(fetchMyItems(type, 1), fetchMyCount(type))
    : together(fetchUserItems(type, 1), fetchUserCount(type));

export const reloadLists = (type: ListType) => together(reloadOwner(type, 'myself'), reloadOwner(type, 'user'));

export const choosePartner =
  (userId: number): AppThunk<void> =>
  (dispatch, getState) => {
    // Choosing the same partner again must not empty lists that are already loaded.
    if (getState().ui.dmUserPage.partnerId === userId) return;
    // The requests are voided before the lists are emptied. Otherwise an answer for the former
    // partner could still fill the lists of the new one. The user's own requests don't depend on
    // the partner and go on.
    for (const { partner, partnerCount } of Object.values(lists)) {
      voidRequests(partner.name);
      voidRequests(partnerCount.countName);
    }
    dispatch(setPartner(userId));
  };
