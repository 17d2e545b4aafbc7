import { createAction, type Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

/** The slice has no state: the evaluations are in their entity table. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = {
  setRecords: recordsAction('Evaluates/setRecords', 'evaluates'),
  /** The user has no evaluation of that spot any more. */
  clearRecord: createAction<number>('Evaluates/clearRecord'),
};
