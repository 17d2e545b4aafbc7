import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { selectionSlice, type SelectionState } from '@/store/savedSpots/selection';
import { ownLists } from '@/store/ui/mypilvo/ownLists';

const selection = selectionSlice('UI/mypilvo_folder/basic');

export const lists = ownLists('ui/mypilvoFolder', 'UI/MypilvoFolder');

export const actions = { ...selection.actions, setError: createAction<string>('UI/mypilvo_folder/basic/setError') };

const basic = createReducer<SelectionState & { error?: string }>(selection.initialState, (builder) =>
  selection.addCases(builder).addCase(actions.setError, (state, { payload }) => {
    state.error = payload;
  }),
);

/** One state serves whichever folder is open: its filters and its order go on to the next one. */
export const reducer = combineReducers({ basic, ...lists.reducers });
