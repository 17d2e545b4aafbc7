import { nanoid } from '@reduxjs/toolkit';
import { actions } from '@/store/searchHistories/slice';
import type { AppThunk } from '@/store/store';

/** Brings stored entries into today's form: each is a record with a key of its own, by which it can be removed. */
export const initialize = (): AppThunk => (dispatch, getState) => {
  const stored = getState().searchHistories.histories.filter((entry) => entry && typeof entry === 'object');
  const keys = new Set(stored.map(({ key }) => key));
  if (keys.size === stored.length && !keys.has(undefined as never)) return;
  dispatch(actions.setHistories(stored.map((entry) => ({ ...entry, key: nanoid() }))));
};
