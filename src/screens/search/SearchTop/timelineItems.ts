import { createSelector } from '@reduxjs/toolkit';
import type { PlaylistRecord } from '@/api/operations/playlist';
import type { VisitedReviewRecord } from '@/store/home/records';
import type { RootState } from '@/store/rootReducer';
import { eachSlice } from '@/utils/lists';

/** The records themselves, so that a card is drawn again only when its own record changes. */
type TimelineItem = { type: 'playlist'; playlist: PlaylistRecord } | { type: 'review'; review: VisitedReviewRecord };

export const keyOf = (item: TimelineItem) =>
  item.type === 'playlist' ? `playlist-${item.playlist.id}` : `review-${item.review.evId}`;

/** Two playlists, two reviews, and so on: a row of two columns is of one kind. */
export const selectTimelineItems = createSelector(
  [
    (state: RootState) => state.home.playlists.recordIds,
    (state: RootState) => state.entities.playlists,
    (state: RootState) => state.home.reviews.recordIds,
    (state: RootState) => state.entities.visitedReviews,
  ],
  (playlistIds, playlistTable, reviewIds, reviewTable) => {
    const playlists = eachSlice(playlistIds.flatMap((id) => playlistTable[id] ?? []));
    const reviews = eachSlice(reviewIds.flatMap((id) => reviewTable[id] ?? []));
    return Array.from({ length: Math.max(playlists.length, reviews.length) }).flatMap((_, pair): TimelineItem[] => [
      ...(playlists[pair] ?? []).map((playlist) => ({ type: 'playlist' as const, playlist })),
      ...(reviews[pair] ?? []).map((review) => ({ type: 'review' as const, review })),
    ]);
  },
);
