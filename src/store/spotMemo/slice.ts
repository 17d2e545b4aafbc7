import { combineReducers } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { fieldActions } from '@/store/fieldActions';

interface SpotMemoBaseState {
  /** The text on the memo screen; the saved memos are in their table. */
  memo: string;
}

const base = fieldActions((): SpotMemoBaseState => ({ memo: '' }), { setMemo: ['SpotMemo/base/setMemo', 'memo'] });

export const initialState = () => ({ base: { memo: '' } });
export const actions = { ...base.actions, setRecords: recordsAction('SpotMemo/base/setRecords', 'spotMemos') };
export const reducer = combineReducers({ base: base.reducer });
