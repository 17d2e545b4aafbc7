/*
 * Loads master data from the backend into the store. `load` makes a thunk for each list from a
 * converter and a request, and the thunk answers with true or false instead of throwing. All
 * thunks go through `outliveSession`. Currencies wrap theirs to show that they are loading, and
 * the server's settings are fetched without `load`, as they are no list.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { itemsOf, textOf } from '@/api/replies';
import {
  convertArea,
  convertAvatar,
  convertCurrency,
  convertGenre,
  convertPlanCoverImage,
  convertRegion,
  convertStation,
} from '@/store/masters/records';
import * as masters from '@/store/masters/slice';
import { newestRequest, outliveSession } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { logger } from '@/utils/logger';

/**
 * The part of a list that `load` uses. Both a `masterList` and a `pagedList` fit it.
 */
interface MasterList<Rec> {
  name: string;
  actions: {
    setRecords: (records: Rec[]) => PayloadAction<unknown>;
    setError: (message: string) => PayloadAction<string>;
  };
}

/** Each list is loaded whole. After a failure the former one stays, and the result says so. */
const load =
  <Rec, Reply>(
    list: MasterList<Rec>,
    convert: (reply: Reply) => Rec,
    request: () => Promise<Reply[]>,
    { keepsError = false } = {},
  ) =>
  () =>
    outliveSession<AppThunk<Promise<boolean>>>(async (dispatch) => {
      // Taken before the request goes out: a later load of the same list then makes this one
      // outdated, even if its answer comes first.
      const isCurrent = newestRequest(list.name);
      try {
        // The conversion is inside the `try` too, so a reply that can't be converted counts as a
        // failure.
        const records = itemsOf(await request(), convert);
        if (isCurrent()) dispatch(list.actions.setRecords(records));
        // True even for an overtaken load, which has not failed: the newer one fills the list.
        return true;
      } catch (error) {
        // An overtaken failure isn't stored, as its message would stand beside the newer load's
        // outcome. The result is false all the same.
        if (keepsError && error instanceof Error && isCurrent()) dispatch(list.actions.setError(error.message));
        return false;
      }
    });

/**
 * Makes the client at the time of the request, not when the module is loaded.
 */
const constants = () => create().Constant;

export const fetchRegions = load(
  masters.regions,
  convertRegion,
  async () => (await constants().fetchRegions()).data.regions,
  { keepsError: true },
);
export const fetchAreas = load(masters.areas, convertArea, async () => (await constants().getAreas()).data.areas, {
  keepsError: true,
});
export const fetchStations = load(
  masters.stations,
  convertStation,
  async () => (await constants().getStations()).data.stations,
  { keepsError: true },
);
/**
 * Without `keepsError` a failure shows only in the result, and the state has no message of it.
 */
export const fetchGenres = load(masters.genres, convertGenre, async () => (await constants().fetchGenres()).data.items);
export const fetchAvatars = load(
  masters.avatars,
  convertAvatar,
  async () => (await constants().fetchDefaultAvatars()).data.items,
);
export const fetchPlanCoverImages = load(
  masters.planCoverImages,
  convertPlanCoverImage,
  async () => (await constants().fetchPlanCoverImages()).data.items,
);

/**
 * Not exported, since it doesn't touch `loading`; callers use `fetchCurrencies`.
 */
const loadCurrencies = load(
  masters.currencies,
  convertCurrency,
  async () => (await constants().fetchCurrencies()).data.items,
  { keepsError: true },
);

export const fetchCurrencies = () =>
  outliveSession<AppThunk<Promise<boolean>>>(async (dispatch) => {
    const { setLoading } = masters.currencies.actions;
    dispatch(setLoading(true));
    // `load` catches a failed request and answers false, so the line that ends the loading is
    // reached after a failure too.
    const succeeded = await dispatch(loadCurrencies());
    dispatch(setLoading(false));
    return succeeded;
  });

export const fetchServerSetting = () =>
  outliveSession<AppThunk<Promise<boolean>>>(async (dispatch) => {
    try {
      const { data } = await constants().fetchSystemConfig();
      dispatch(masters.serverSetting.actions.setCloudFrontBaseUrl(textOf(data.cloudfront_base_url)));
      return true;
    } catch (error) {
      // This state has no field for an error, so the log is where the cause can be found.
      logger.error(error);
      return false;
    }
  });
