/*
 * Fetches another user's saved or visited entries, a page or the counts at a time. The list's type
 * and the version pick the API method from one table, and the same filter goes into both kinds of
 * request, so that the counts fit the pages.
 */
import { create } from '@/api/client';
import { ESearchOrderType } from '@/api/enums';
import type { FetchUserPilvoCountRequest } from '@/api/operations/user';
import { numberOf, recordOf, UnusableReply } from '@/api/replies';
import type { OrderCondition, TempFilterCondition } from '@/store/filter/filterCondition';
import { convertLightSpots } from '@/store/savedSpots/records';

/** Another user's entries come in the same form as one's own. */
const convertLightSpotsForUser = convertLightSpots;

/** "Matched" are those of another user's spots that the signed-in user has too. */
const operations = {
  pilvo: { all: 'fetchUserPilvoItems', matched: 'fetchMatchedPilvoItems', count: 'fetchUserPilvoCount' },
  visited: { all: 'fetchUserVisitedItems', matched: 'fetchMatchedVisitedItems', count: 'fetchUserVisitedCount' },
} as const;

export interface UserList {
  userId: number;
  type: keyof typeof operations;
  condition: TempFilterCondition & Partial<OrderCondition>;
}

/**
 * Leaves the order out, since a count doesn't depend on it; the page request adds its own.
 */
const requestOf = ({ condition }: UserList): FetchUserPilvoCountRequest => ({
  region_id: condition.regionId,
  area_ids: condition.areaIds,
  genre_ids: condition.genreIds,
  gm_rating: condition.googleMapRating,
});

/** For `loadPage`, into the table `lightSpotsForUser`. */
export async function fetchUserSpotPage(list: UserList, page: number, version: 'all' | 'matched' = 'all') {
  const request = { order_type: list.condition.orderType ?? ESearchOrderType.New, ...requestOf(list) };
  // For example, type `visited` with version `matched` calls `fetchMatchedVisitedItems`.
  const { data } = await create().User[operations[list.type][version]](list.userId, page, request);
  return { records: convertLightSpotsForUser(data.spots), nextPage: recordOf(data.meta).next_page };
}

/** For `loadCounts`. */
export async function fetchUserSpotCounts(list: UserList) {
  const { data } = await create().User[operations[list.type].count](list.userId, requestOf(list));
  const totalCount = numberOf(data.total_count);
  // Without a total the reply is of no use, and the throw keeps it from passing for 0. A missing
  // matched count does become 0.
  if (totalCount === undefined) throw new UnusableReply('The reply holds no count');
  return { totalCount, matchedCount: numberOf(data.matched_count) ?? 0 };
}
