/*
 * Fetches creators and dispatches them as converted records, either page by page through
 * `loadPage` or one alone through `succeeds`.
 */
import { create } from '@/api/client';
import { itemsOf } from '@/api/replies';
import { convertInfluencer } from '@/store/influencers/records';
import { actions, influencerLists } from '@/store/influencers/slice';
import { loadPage } from '@/store/loadPage';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/**
 * The inner `page` hides the outer one on purpose: `loadPage` may also call the callback for
 * earlier pages.
 */
const pagesOf = (name: keyof typeof influencerLists, perPage?: number) => (page: number) =>
  loadPage(influencerLists[name], page, async (page) => {
    const { data } = await create().Influencer.fetchInfluencers(page, perPage);
    // Without `meta` or `next_page` the list ends here, as `loadPage` turns a missing value into
    // `hasNext: false`.
    return { records: itemsOf(data.items, convertInfluencer), nextPage: data.meta?.next_page };
  });

export const fetchInfluencers = { main: pagesOf('main', 10), list: pagesOf('list') };

export const fetchInfluencer =
  (userId: number): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    succeeds(async () => {
      const { data } = await create().Influencer.fetchInfluencer(userId);
      dispatch(actions.setRecords([convertInfluencer(data.data)]));
    });
