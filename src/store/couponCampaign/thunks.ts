/*
 * Loads what the screens of a coupon campaign show, and sends the use of a coupon. The thunks ask
 * the backend through `create()`, turn replies into records with the converters and put them in
 * the store. Shops and dishes go page by page through `loadPage`, while the counts and the map
 * pass a request name to `loadNewest` or `beginRequest`. The business time and the coupon form are
 * read from the state, so they have to be set before the request.
 */
import { create } from '@/api/client';
import { convertEach, itemsOf, numberOf, recordOf } from '@/api/replies';
import { whenFound } from '@/platform/location';
import { convertDish, convertHistory, convertItem, convertUses } from '@/store/couponCampaign/records';
import {
  condition,
  dishList,
  formActions,
  mapActions,
  searchActions,
  setDishShop,
  shops,
} from '@/store/couponCampaign/slice';
import { convertSpotEvaluate } from '@/store/evaluates/records';
import { actions as evaluates, requestsOf } from '@/store/evaluates/slice';
import { loadPage } from '@/store/loadPage';
import { asChange, beginRequest, loadNewest } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { convertItems } from '@/store/ui/map/records';

/** For the distances on the cards: they stay when the user can't be found once more. */
export const initLocation = (): AppThunk<Promise<void>> => async (dispatch) => {
  const position = await whenFound();
  if (position) dispatch(condition.actions.setCurrentLocation(position));
};

export const fetchCampaignInfo = (campaignId: number) =>
  loadNewest('CouponCampaign/info', async () => {
    // A count for which `numberOf` gives nothing is stored as 0, so both counts are set by each
    // reply.
    const info = recordOf((await create().Coupon.fetchCampaignInfo(campaignId)).data);
    return searchActions.setCount({
      couponCount: numberOf(info.total_count) ?? 0,
      couponUsedCount: numberOf(info.used_count) ?? 0,
    });
  });

export const search =
  (campaignId: number, page: number): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    dispatch(
      loadPage(shops, page, async (page) => {
        // Read inside the loader, so that a page is asked for under the business time held at that
        // moment. 'allday' sets both flags, 'day' only `is_day`, and a value that is none of the
        // three leaves both false.
        const time = getState().couponCampaign.condition.businessTime;
        const { data } = await create().Coupon.searchCampaignSpots(campaignId, {
          page,
          is_day: time === 'day' || time === 'allday',
          is_night: time === 'night' || time === 'allday',
        });
        return {
          records: itemsOf(data.items, convertItem),
          nextPage: data.meta?.next_page,
          also: [searchActions.setHistoryRecords(convertEach(data.items, convertHistory))],
        };
      }),
    );

export const fetchDishes =
  (campaignId: number, page: number, spotId: number): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const held = getState().couponCampaign.dishes;
    // The same shop under another campaign counts as a change too. This comes before `loadPage`,
    // so that the state already names the right shop when the dishes arrive.
    if (held.campaignId !== campaignId || held.spotId !== spotId) dispatch(setDishShop({ campaignId, spotId }));
    return dispatch(
      loadPage(dishList, page, async (page) => {
        const { data } = await create().Coupon.fetchCouponDishes(campaignId, page, spotId);
        return { records: itemsOf(data.items, convertDish), nextPage: data.meta?.next_page };
      }),
    );
  };

export const fetchMapItems =
  (campaignId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (getState().couponCampaign.map.campaignId !== campaignId) dispatch(mapActions.setCampaign(campaignId));
    // Taken before the first wait. The steps after it ask `isCurrent`, so that a reply overtaken
    // by a newer request changes neither the records nor the loading flag.
    const isCurrent = beginRequest('CouponCampaign/map');
    dispatch(mapActions.setLoading(true));
    try {
      const { data } = await create().Coupon.searchCampaignMapItems(campaignId);
      if (isCurrent()) dispatch(mapActions.setRecords(convertItems(data.items)));
      return true;
    } catch {
      // Only a failure of the newest request gives false. An overtaken one has nothing to report,
      // since the newer one gives its own result.
      return !isCurrent();
    } finally {
      // If an overtaken request cleared the flag, the map would look finished while the newer one
      // is still on its way.
      if (isCurrent()) dispatch(mapActions.setLoading(false));
    }
  };

/** True once the backend has accepted the use: the coupon is spent then, whatever else the reply holds or lacks. */
export const consume =
  (campaignId: number, spotId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { id1, id2, id3, id4 } = getState().couponCampaign.useCouponForm;
    // Empty fields drop out and the others move up: '12', '', '7', '' are sent as ['12', '7'].
    const use = { spot_id: spotId, ext_ids: [id1, id2, id3, id4].filter(Boolean) };
    // The `catch` covers the request alone, so a missing reply means that the call failed and
    // nothing gets stored.
    const reply = await create()
      .Coupon.consumeCoupon(campaignId, use)
      .catch(() => undefined);
    if (!reply) return false;

    const { histories, evaluate } = reply.data ?? {};
    // Set without looking at the reply, so the shop is marked as used even when no histories came
    // back.
    dispatch(formActions.setHistoryRecords([{ id: spotId, used: true }]));
    if (histories) dispatch(formActions.setAllHistoryRecords([convertUses(spotId, histories)]));
    if (evaluate?.id) {
      dispatch(asChange(requestsOf(spotId), evaluates.setRecords([convertSpotEvaluate(evaluate)])));
    }
    return true;
  };

/** Stores the user's uses at a shop and gives its coupon as the backend sent it; false after a failure. */
export const fetchCouponInfo =
  (campaignId: number, spotId: number): AppThunk<Promise<unknown>> =>
  async (dispatch) => {
    try {
      // Reading and converting stand inside the `try` as well: if one of them throws, the result
      // is false, as after a failed request.
      const { histories, coupon } = recordOf((await create().Coupon.fetchCouponInfo(campaignId, spotId)).data);
      dispatch(formActions.setAllHistoryRecords([convertUses(spotId, histories)]));
      return coupon;
    } catch {
      return false;
    }
  };
