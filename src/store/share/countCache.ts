/*
 * Remembers the last counts of each followed user and marks those that have grown. Each load of
 * records compares the new counts with the remembered ones and then replaces them; a mark lasts
 * until it is cleared or its count falls to 0.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { FollowingUser } from '@/store/share/records';

/** The counts of a followed user as they were last seen, and whether each has grown since their page was opened. */
interface CountCacheEntry {
  likeCount: number;
  visitedCount: number;
  isUpdatedLike: boolean;
  isUpdatedVisited: boolean;
}

export const actions = {
  setRecords: createAction<FollowingUser[]>('Share/countCache/setRecords'),
  clearUpdated: createAction<number>('Share/countCache/clearUpdated'),
};

/**
 * With no earlier count, any count above 0 is news. A marked 5 that drops to 3 stays marked.
 */
const isNews = (count: number, lastCount = 0, wasNews = false) => count > 0 && (count > lastCount || wasNews);

export const reducer = createReducer({} as Record<string, CountCacheEntry | undefined>, (builder) =>
  builder
    .addCase(actions.setRecords, (cache, { payload }) => {
      const entries = payload.map(({ id, likeCount = 0, visitedCount = 0 }) => {
        const last = cache[id];
        const isUpdatedLike = isNews(likeCount, last?.likeCount, last?.isUpdatedLike);
        const isUpdatedVisited = isNews(visitedCount, last?.visitedCount, last?.isUpdatedVisited);
        return [id, { likeCount, visitedCount, isUpdatedLike, isUpdatedVisited }];
      });
      // Merges, so users who are absent from this page keep their entries.
      Object.assign(cache, Object.fromEntries(entries));
    })
    .addCase(actions.clearUpdated, (cache, { payload: id }) => {
      const entry = cache[id];
      if (entry) Object.assign(entry, { isUpdatedLike: false, isUpdatedVisited: false });
    }),
);
