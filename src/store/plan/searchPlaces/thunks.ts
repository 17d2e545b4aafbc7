import { create } from '@/api/client';
import { ESearchOrderType } from '@/api/enums';
import { withId } from '@/api/replies';
import { loadPage } from '@/store/loadPage';
import { convertItems } from '@/store/plan/searchPlaces/records';
import { actions, ownLists, PLACE_SEARCH, type OwnListName } from '@/store/plan/searchPlaces/slice';
import { loadNewest } from '@/store/requests';
import { fetchSavedPage } from '@/store/savedSpots/thunks';
import type { AppThunk } from '@/store/store';

/** False for a failure. It leaves no places: those of an earlier text would pass for its result. */
export const search =
  (keyword: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const find = async () => convertItems((await create().Plan.searchPlacesForPlan({ keyword })).data.items);
    const found = await dispatch(loadNewest(PLACE_SEARCH, async () => actions.setRecords(keyword ? await find() : [])));
    if (!found) dispatch(actions.setRecords([]));
    return found;
  };

const searchOwnItems = (list: OwnListName) => (page: number) =>
  loadPage(ownLists[list], page, (page) =>
    fetchSavedPage(page, { filter_type: list, order_type: ESearchOrderType.New }),
  );

export const searchPilvoItems = searchOwnItems('pilvo');
export const searchVisitedItems = searchOwnItems('visited');

/** The reply as it comes, nothing after a failure. */
const recordFrom = <T extends { id: number }>(request: Promise<{ data: T }>) =>
  request.then(({ data }) => withId(data)).catch(() => undefined);

/** These two store nothing: what they bring goes into the schedule form. */
export const fetchSpot = (id: number) => recordFrom(create().Spot.fetchSpot(String(id)));
export const fetchIgspot = (id: number) => recordFrom(create().IgSpot.getIgSpot(id));
