/**
 * Japanese badge texts; the region's name replaces %{region} in gotBadge.
 */
export const visitedBadgeModal = {
  gotBadge: '%{region}バッジをGET！',
  viewMyPage: 'マイページを見る',
  yourVisitedListHasGrown: '「行った」リストに新しいスポットが増えました',
};
