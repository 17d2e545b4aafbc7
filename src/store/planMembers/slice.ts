import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { pagedList, type PaginatedState } from '@/store/paginatedList';
import { resetAction } from '@/store/requests';

/** The members of the plan whose member screen is open, without its owner. */
interface PlanMembersState extends PaginatedState {
  /** In "edit" the rows have their remove buttons. */
  mode: 'default' | 'edit';
}

export const memberList = pagedList('planMembers', 'planMembers', { plainTypes: true });

const initialState = (): PlanMembersState => ({ ...memberList.initialState(), mode: 'default' });

export const actions = {
  clear: resetAction('planMembers/clear', memberList.name),
  setMode: createAction<PlanMembersState['mode']>('planMembers/setMode'),
  setPlanRecords: recordsAction('planMembers/setPlanRecords', 'plans'),
};

export const reducer = createReducer(initialState, (builder) =>
  memberList
    .addCases(builder)
    .addCase(actions.clear, initialState)
    .addCase(actions.setMode, (state, { payload }) => {
      state.mode = payload;
    }),
);
