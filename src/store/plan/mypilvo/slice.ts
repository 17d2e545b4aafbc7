import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { pagedList, type PaginatedState } from '@/store/paginatedList';

/** The plans that the user owns or has joined. */
export const myPlans = pagedList('Plan/mypilvo', 'plans', { plainTypes: true, removal: 'removeRecords' });

interface MyPlansState extends PaginatedState {
  /** Copies without an answer so far: by the original's id or link, the newest plan that was known before. */
  unansweredCopies: Record<string, number | undefined>;
}

export const actions = {
  ...myPlans.actions,
  replaceRecord: recordsAction('Plan/mypilvo/replaceRecord', 'plans'),
  setUnansweredCopy: createAction<{ original: string | number; newestId?: number }>('Plan/mypilvo/setUnansweredCopy'),
};

const initialState = (): MyPlansState => ({ ...myPlans.initialState(), unansweredCopies: {} });

export const reducer = createReducer(initialState, (builder) =>
  myPlans.addCases(builder).addCase(actions.setUnansweredCopy, (state, { payload: { original, newestId } }) => {
    state.unansweredCopies[original] = newestId;
  }),
);
