import { ESearchOrderWithRandomType } from '@/api/enums';
import { results } from '@/store/plan/searchNealySpot/slice';
import { loadResults } from '@/store/plan/spotResults/thunks';
import type { AppThunk } from '@/store/store';

/** Nearest to the point first, wherever the device is. */
export const search =
  (page: number, latitude: number, longitude: number): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const where = { order_type: ESearchOrderWithRandomType.Near, askedFrom: { latitude, longitude } };
    return dispatch(loadResults(results, getState().plan.searchNealySpot, page, async () => where));
  };
