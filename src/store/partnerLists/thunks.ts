/*
 * Fetches the partners' lists and the Zendra page's images. Each thunk asks, converts the reply
 * and gives the finished action to `loadNewest`, under that action's type. So the playlists of one
 * partner compete neither with its plans nor with the other partner's playlists.
 */
import { create } from '@/api/client';
import type { PlanSummary } from '@/api/operations/plan';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { Items } from '@/api/operations/shared';
import type { TieUpPopularSpot } from '@/api/operations/zudorovoriz';
import { itemsOf, withId } from '@/api/replies';
import { partnerLists, zendraBasic, type ListPartner } from '@/store/partnerLists/slice';
import { pageFetch } from '@/store/partnerPages/thunks';
import { convertPlansForList } from '@/store/plan/records';
import { checkPlaylist } from '@/store/playlists/records';
import { fetchUnchanged, loadNewest } from '@/store/requests';

type Ask<T> = () => Promise<{ data: Items<T> }>;

function listFetches(
  partner: ListPartner,
  ask: { playlists: Ask<PlaylistRecord>; plans: Ask<PlanSummary>; spots: Ask<TieUpPopularSpot> },
) {
  const { setPlaylists, setPlans, setSpots } = partnerLists[partner].actions;
  return {
    fetchPlaylists: () =>
      loadNewest(setPlaylists.type, async () => {
        // A playlist carries its `pinned` flag into the shared table. With a plain
        // `ask.playlists()`, a reply from before a pin change would put the old flag back.
        const { data } = await fetchUnchanged('playlists', ask.playlists);
        return setPlaylists(itemsOf(data.items, checkPlaylist));
      }),
    fetchPlans: () =>
      loadNewest(setPlans.type, async () => setPlans(convertPlansForList((await ask.plans()).data.items))),
    fetchSpots: () =>
      loadNewest(setSpots.type, async () => setSpots(itemsOf((await ask.spots()).data.items, (spot) => withId(spot)))),
  };
}

export const fetchLists = {
  zudorovoriz: listFetches('zudorovoriz', {
    // The client is created inside the function, so at each request and not when the module loads.
    playlists: () => create().Zudorovoriz.fetchZudorovorizPlaylists(),
    plans: () => create().Zudorovoriz.fetchZudorovorizPlans(),
    spots: () => create().Zudorovoriz.fetchZudorovorizSpots(),
  }),
  zendra: listFetches('zendra', {
    playlists: () => create().Zendra.fetchZendraPlaylists(),
    plans: () => create().Zendra.fetchZendraPlans(),
    spots: () => create().Zendra.fetchZendraSpots(),
  }),
};

/**
 * Both fields are named even if the reply lacks them. The reducer merges, so a field left out
 * would keep the former image.
 */
export const fetchZendraData = pageFetch(
  zendraBasic,
  (api) => api.Zendra.fettchZendraPageData(),
  (reply) => ({ keyVisual: reply.key_visual ?? '', campaignCardImage: reply.campaign_image ?? '' }),
);
