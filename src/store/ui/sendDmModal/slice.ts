import { createAction, createReducer } from '@reduxjs/toolkit';
import { pagedList, type PaginatedState } from '@/store/paginatedList';
import { resetAction } from '@/store/requests';

interface SendDmModalState extends PaginatedState {
  searchText: string;
  message: string;
  /** User ids, in the order of ticking. They stay when a search no longer lists them. */
  selectedIds: string[];
}

const PREFIX = 'UI/SendDmModal';

export const partners = pagedList(PREFIX, 'dmRoomInfos', { plainTypes: true });

/** The name under which `store/requests` knows who is ticked. */
export const TICKS = `${PREFIX}/selectedIds`;

const untouched = () => ({ searchText: '', message: '', selectedIds: [] });

const initialState = (): SendDmModalState => ({ ...partners.initialState(), ...untouched() });

export const actions = {
  clear: resetAction(`${PREFIX}/clear`, TICKS),
  setSearchText: createAction<string>(`${PREFIX}/setSearchText`),
  setMessage: createAction<string>(`${PREFIX}/setMessage`),
  selectUser: createAction<string>(`${PREFIX}/selectUser`),
  deselectUser: createAction<string>(`${PREFIX}/deselectUser`),
};

export const reducer = createReducer(initialState, (builder) =>
  partners
    .addCases(builder)
    .addCase(actions.clear, (state) => ({ ...state, ...untouched() }))
    .addCase(actions.setSearchText, (state, { payload }) => {
      state.searchText = payload;
    })
    .addCase(actions.setMessage, (state, { payload }) => {
      state.message = payload;
    })
    .addCase(actions.selectUser, (state, { payload }) => {
      if (!state.selectedIds.includes(payload)) state.selectedIds.push(payload);
    })
    .addCase(actions.deselectUser, (state, { payload }) => {
      state.selectedIds = state.selectedIds.filter((id) => id !== payload);
    }),
);
