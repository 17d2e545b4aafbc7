import { createAction, createReducer } from '@reduxjs/toolkit';
import type { TableName } from '@/store/entities/tables';

const people: TableName[] = [
  'followingResults',
  'unfollowingResults',
  'followerResults',
  'followRequests',
  'matchingUsers',
];

/** The user has done something that changes who is in that list, and with it who is in the others. */
export const followChanged = createAction('Share/followChanged', (payload: 'following' | 'follower') => ({
  payload,
  meta: { changed: people },
}));

/** Counts those changes, so that the list can load again after each. */
export const followChanges = createReducer({ following: 0, follower: 0 }, (builder) =>
  builder.addCase(followChanged, (counts, { payload }) => void (counts[payload] += 1)),
);
