/*
 * Holds the date picked in the form that moves a plan to another start.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { resetAction } from '@/store/requests';

/** The chosen start date, "yyyy-mm-dd". */
const initialState = () => ({ date: '' });

export const DATE_FORM = 'plan/changeDateForm';

export const actions = {
  setRecords: recordsAction('Plan/changeDateForm/setRecords', 'plans'),
  setDate: createAction<string>('Plan/changeDateForm/setTitle'),
  clear: resetAction('Plan/changeDateForm/clear', DATE_FORM),
};

/**
 * `setDate` returns a new object even for the same day. `fetchPlanStartDate` compares by identity
 * to notice a pick.
 */
export const reducer = createReducer(initialState, (builder) =>
  builder.addCase(actions.setDate, (_, { payload }) => ({ date: payload })).addCase(actions.clear, initialState),
);
