import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { selectionSlice, type SelectionState } from '@/store/savedSpots/selection';
import { ownLists } from '@/store/ui/mypilvo/ownLists';

const selection = selectionSlice('UI/mypilvo_folder/basic');

export const lists = ownLists('ui/mypilvoFolder', 'UI/MypilvoFolder');

export const actions = {
  ...selection.actions,
  setError: createAction<string>('UI/mypilvo_folder/basic/setError'),
  notePin: createAction('UI/mypilvo_folder/basic/notePin'),
};

interface BasicState extends SelectionState {
  error?: string;
  /** How often entries have been pinned or unpinned in a folder: it moves them in the top screen's lists too. */
  pins: number;
}

const basic = createReducer<BasicState>(
  () => ({ ...selection.initialState(), pins: 0 }),
  (builder) =>
    selection
      .addCases(builder)
      .addCase(actions.setError, (state, { payload }) => {
        state.error = payload;
      })
      .addCase(actions.notePin, (state) => {
        state.pins += 1;
      }),
);

/** One state serves whichever folder is open: its filters and its order go on to the next one. */
export const reducer = combineReducers({ basic, ...lists.reducers });
