import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import type { Folder } from '@/api/operations/myPilvo';
import { selectionSlice, type SelectionState } from '@/store/savedSpots/selection';
import { ownLists } from '@/store/ui/mypilvo/ownLists';

interface BasicState extends SelectionState {
  /** The first few, for the strip. */
  folders: Folder[];
  showFolderModal: boolean;
  error?: string;
}

const selection = selectionSlice('UI/Mypilvo/basic');

export const lists = ownLists('ui/mypilvo', 'UI/Mypilvo');

export const actions = {
  ...selection.actions,
  setFolders: createAction<Folder[]>('UI/Mypilvo/basic/setFolders'),
  setShowFolderModal: createAction<boolean>('UI/Mypilvo/basic/setShowFolderModal'),
  setError: createAction<string>('UI/Mypilvo/basic/setError'),
};

const initialState = (): BasicState => ({ ...selection.initialState(), folders: [], showFolderModal: false });

const basic = createReducer(initialState, (builder) =>
  selection
    .addCases(builder)
    .addCase(actions.setFolders, (state, { payload }) => {
      state.folders = payload;
    })
    .addCase(actions.setShowFolderModal, (state, { payload }) => {
      state.showFolderModal = payload;
    })
    .addCase(actions.setError, (state, { payload }) => {
      state.error = payload;
    }),
);

export const reducer = combineReducers({ basic, ...lists.reducers });
