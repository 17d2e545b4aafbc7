import type { Action } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { ESearchOrderType, type ESearchFilterType } from '@/api/enums';
import type { FetchEvaluateLightSpotsRequest } from '@/api/operations/spot';
import { numberOf, recordOf, UnusableReply } from '@/api/replies';
import { Translator } from '@/i18n/Translator';
import type { TempFilterCondition } from '@/store/filter/filterCondition';
import { actions as navigation } from '@/store/navigation/slice';
import { beginRequest } from '@/store/requests';
import type { RootState } from '@/store/rootReducer';
import { convertLightSpots, type LightSpot } from '@/store/savedSpots/records';
import { isAmong, type SelectionActions, type SelectionState } from '@/store/savedSpots/selection';
import type { AppThunk } from '@/store/store';
import { MyPilvoScreenMode } from '@/utils/constants';

/** What the requests for a page of the user's own list and for its count both send. */
export const savedListRequest = (
  filterType: ESearchFilterType,
  { regionId, genreIds, areaIds, googleMapRating }: TempFilterCondition,
  orderType: ESearchOrderType = ESearchOrderType.New,
): FetchEvaluateLightSpotsRequest => ({
  filter_type: filterType,
  order_type: orderType,
  region_id: regionId,
  spot_genre_ids: genreIds,
  area_ids: areaIds,
  gm_rating: googleMapRating,
});

/** For `loadPage`. */
export async function fetchSavedPage(page: number, request: FetchEvaluateLightSpotsRequest) {
  const { data } = await create().Spot.fetchEvaluateLightSpots(page, request);
  return { records: convertLightSpots(data.items), nextPage: recordOf(data.meta).next_page };
}

export async function fetchSavedCount(request: FetchEvaluateLightSpotsRequest) {
  const count = numberOf((await create().Spot.getEvaluateCount(request)).data.count);
  if (count === undefined) throw new UnusableReply('The reply holds no count');
  return count;
}

interface Countable<Counts> {
  countName: string;
  actions: { setCount: (counts: Counts) => Action; setError: (message: string) => Action };
}

/** As `loadPage`, for a list's counts: the newest request wins, and false tells of a failure. `loading` stays as it is. */
export const loadCounts =
  <Counts>(
    { countName, actions }: Countable<Counts>,
    fetchCounts: () => Promise<NoInfer<Counts>>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isCurrent = beginRequest(countName);
    try {
      const counts = await fetchCounts();
      if (isCurrent()) dispatch(actions.setCount(counts));
      return true;
    } catch (error) {
      if (!isCurrent()) return true;
      if (error instanceof Error) dispatch(actions.setError(error.message));
      return false;
    }
  };

/** One screen's `selectionSlice`, and where its state stands. */
export interface Selection {
  select: (state: RootState) => SelectionState;
  actions: SelectionActions;
}

const SELECTION_LIMIT = 10;

/** Ticks or unticks the item. For one too many it answers with the text that says so. */
export const checkItem =
  ({ select, actions }: Selection, item: LightSpot): AppThunk<string | undefined> =>
  (dispatch, getState) => {
    const { checkedItems } = select(getState());
    if (checkedItems.length >= SELECTION_LIMIT && !isAmong(checkedItems, item)) {
      return Translator.t('mypilvo.folders.selectedLimit', { number: SELECTION_LIMIT });
    }
    dispatch(actions.setCheckedItems(item));
  };

/** The selection's footer takes the place of the tab bar. */
export const beginSelection =
  ({ actions }: Selection): AppThunk<void> =>
  (dispatch) => {
    dispatch(actions.setScreenMode(MyPilvoScreenMode.editting));
    dispatch(navigation.setHideTabBar(true));
  };

export const endSelection =
  ({ actions }: Selection): AppThunk<void> =>
  (dispatch) => {
    dispatch(actions.unCheckItems());
    dispatch(actions.setScreenMode(MyPilvoScreenMode.default));
    dispatch(navigation.setHideTabBar(false));
  };

/** Ends it for items that have been sent or removed. What was ticked meanwhile stays, and waits for the next press. */
export const endSelectionOf =
  (selection: Selection, items: readonly LightSpot[]): AppThunk<void> =>
  (dispatch, getState) => {
    const { checkedItems, screenMode } = selection.select(getState());
    if (screenMode !== MyPilvoScreenMode.editting) return;
    if (checkedItems.every((item) => isAmong(items, item))) return dispatch(endSelection(selection));
    for (const item of items) if (isAmong(checkedItems, item)) dispatch(selection.actions.setCheckedItems(item));
  };
