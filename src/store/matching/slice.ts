/*
 * Extends the shared user list by a status that tells whether a matching result is there yet.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import type { EMatchingResult } from '@/api/enums';
import type { PaginatedState } from '@/store/paginatedList';
import { userList } from '@/store/share/userList';

interface MatchingState extends PaginatedState {
  /** "processing" until the backend has given a result. */
  status: EMatchingResult;
}

export const matches = userList('AutoMatching', 'matchingUsers');

/**
 * The action's type ends in `setRequestCount`, though it sets the status; look for that name in
 * action logs.
 */
export const actions = { ...matches.actions, setStatus: createAction<EMatchingResult>('AutoMatching/setRequestCount') };

const initialState = (): MatchingState => ({ ...matches.initialState(), status: 'processing' });

/**
 * `addCases` returns the builder, so the list's own cases and the status share one reducer.
 */
export const reducer = createReducer(initialState, (builder) =>
  matches.addCases(builder).addCase(actions.setStatus, (state, { payload }) => {
    state.status = payload;
  }),
);
