import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

interface SpotMemoBaseState {
  /**
   * The texts on the open memo screens, by the keys of their routes: each tab can have one. The saved memos are in their
   * table.
   */
  memo: Record<string, string>;
}

export const actions = {
  setMemo: createAction('SpotMemo/base/setMemo', (memo: string, key: string) => ({ payload: memo, meta: { key } })),
  setRecords: recordsAction('SpotMemo/base/setRecords', 'spotMemos'),
};

export const initialState = (): { base: SpotMemoBaseState } => ({ base: { memo: {} } });

const base = createReducer(
  () => initialState().base,
  (builder) =>
    builder.addCase(actions.setMemo, (state, { payload, meta }) => {
      if (payload) state.memo[meta.key] = payload;
      else delete state.memo[meta.key];
    }),
);

export const reducer = combineReducers({ base });
