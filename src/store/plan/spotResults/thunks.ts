import { create } from '@/api/client';
import type { SearchSpotParams } from '@/api/operations/spot';
import { itemsOf, numberOf } from '@/api/replies';
import { pageableOf } from '@/store/foundSpots';
import { loadPage } from '@/store/loadPage';
import type { SpotResults, SpotResultsSlice } from '@/store/plan/spotResults/slice';
import type { AppThunk } from '@/store/store';
import { checkSearchItem } from '@/store/ui/search/records';
import type { Coordinates } from '@/utils/coordinates';

/** One page under the applied condition; `where` gives the rest of the request. Answers as `loadPage` does. */
export const loadResults =
  (
    { name, actions }: SpotResultsSlice,
    search: SpotResults,
    page: number,
    where: () => Promise<Pick<SearchSpotParams, 'order_type' | 'station_ids'> & { askedFrom?: Coordinates }>,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const loaded = await dispatch(
      loadPage(pageableOf(name, actions, search.count), page, async (page) => {
        const { askedFrom, ...order } = await where();
        const params = {
          region_id: search.regionId,
          area_ids: search.areaIds,
          genre_ids: search.genreIds,
          gm_rating: search.googleMapRating,
          is_premium: search.isPremium,
          ...order,
          ...askedFrom,
        };
        const { data } = await create().Spot.searchSpots(page, params);
        return {
          records: itemsOf(data.items, checkSearchItem),
          nextPage: data.next_page,
          count: numberOf(data.count),
          also: [actions.setAskedFrom(askedFrom)],
        };
      }),
    );
    if (!loaded && page === 1) dispatch(actions.dropOutdatedItems());
    return loaded;
  };
