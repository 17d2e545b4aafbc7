import { ESearchOrderType } from '@/api/enums';
import {
  type FetchUserPilvoCountRequest,
  type FetchUserPilvoItemsRequest,
  userOperations,
} from '@/api/operations/user';
import { type Caller, group, pageOf } from './handlers';
import { igEvaluationOf } from './igSpots';
import { entryReply, orderedEntries, type SavedEntry } from './savedLists';
import { sharedWith } from './sharing';
import { type Account, evaluationOf, userOf } from './state';
import { asOthersSee, evaluationReply } from './visits';

type ListType = 'pilvo' | 'visited' | 'all';
type Wanted = Partial<FetchUserPilvoItemsRequest>;

/**
 * A user's list as others see it. They get it only through `sharing.ts`. Pins and folders are the owner's alone, so the
 * conditions are taken one by one: a `folder_id` in the request must not get through.
 */
export function listOf(owner: Account, filter_type: ListType, wanted: Wanted = {}) {
  const { order_type = ESearchOrderType.New, genre_ids = [], region_id, area_ids, gm_rating } = wanted;
  return orderedEntries(owner, { filter_type, order_type, spot_genre_ids: genre_ids, region_id, area_ids, gm_rating });
}

export const sharedList = ({ user }: Caller, ownerId: number, type: ListType, wanted?: Wanted) =>
  sharedWith(user, ownerId, listOf(userOf(ownerId), type, wanted));

/** Whether the user has the same place, by kind and id, in the same list. */
export const isCommonWith = (user: Account) => (entry: SavedEntry) => {
  const own = entry.spot ? evaluationOf(user.id, entry.spot.id) : igEvaluationOf(user.id, entry.igSpot.id);
  return entry.evaluation.visited ? !!own?.visited : own?.like_type === 1 && !own.visited;
};

const spotList =
  (type: ListType, version: 'all' | 'matched') =>
  (caller: Caller, id: number, page: number, wanted: FetchUserPilvoItemsRequest, perPage?: number) => {
    const all = sharedList(caller, id, type, wanted);
    const { items, meta } = pageOf(version === 'all' ? all : all.filter(isCommonWith(caller.user)), page, perPage);
    return { spots: items.map((entry) => ({ ...entryReply(caller, entry), pinned: false })), meta };
  };

const spotCount = (type: ListType) => (caller: Caller, id: number, wanted: FetchUserPilvoCountRequest) => {
  const all = sharedList(caller, id, type, wanted);
  return { total_count: all.length, matched_count: all.filter(isCommonWith(caller.user)).length };
};

export const userLists = group(userOperations, {
  /** Only for a place in the user's lists: what they have turned down is nobody else's business. */
  fetchUserEvaluate(caller, userId, igSpotId, spotId) {
    const entry = sharedList(caller, userId, 'all').find(({ spot, igSpot }) =>
      spot ? spot.id === spotId : igSpot.id === igSpotId,
    );
    if (!entry) return null;
    return evaluationReply(caller, userId === caller.user.id ? entry.evaluation : asOthersSee(entry.evaluation));
  },

  fetchUserPilvoItems: spotList('pilvo', 'all'),
  fetchUserVisitedItems: spotList('visited', 'all'),
  fetchMatchedPilvoItems: spotList('pilvo', 'matched'),
  fetchMatchedVisitedItems: spotList('visited', 'matched'),
  fetchUserPilvoCount: spotCount('pilvo'),
  fetchUserVisitedCount: spotCount('visited'),
});
