import { createAction, createReducer } from '@reduxjs/toolkit';

/** The user has done something elsewhere that changes who is in that list. */
export const followChanged = createAction<'following' | 'follower'>('Share/followChanged');

/** Counts those changes, so that the list can load again after each. */
export const followChanges = createReducer({ following: 0, follower: 0 }, (builder) =>
  builder.addCase(followChanged, (counts, { payload }) => void (counts[payload] += 1)),
);
