import { createAction, createReducer, type Action } from '@reduxjs/toolkit';
import type { TableName } from '@/store/entities/tables';

/** Where the lists keep whom they show. */
export const people: TableName[] = [
  'followingResults',
  'unfollowingResults',
  'followerResults',
  'followRequests',
  'matchingUsers',
];

/** For an action that ends a follow: a page of any of these lists that is under way may know somebody from before it. */
export const asFollowChange = <Change extends Action>(action: Change) => ({ ...action, meta: { changed: people } });

/** The user has done something that brings others into that list, and changes who is in the others. */
export const followChanged = createAction('Share/followChanged', (payload: 'following' | 'follower') => ({
  payload,
  meta: { changed: people },
}));

/** Counts those changes, so that the list can load again after each. */
export const followChanges = createReducer({ following: 0, follower: 0 }, (builder) =>
  builder.addCase(followChanged, (counts, { payload }) => void (counts[payload] += 1)),
);
