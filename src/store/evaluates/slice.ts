import { createAction, type Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { resetAction } from '@/store/requests';

/** The name under which `store/requests` knows the reads and changes of one spot's evaluation. */
export const requestsOf = (spotId: number) => `evaluates/${spotId}`;

/** The slice has no state: the evaluations are in their entity table. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = {
  setRecords: recordsAction('Evaluates/setRecords', 'evaluates'),
  /** The user has no evaluation of that spot any more. */
  clearRecord: resetAction<number>('Evaluates/clearRecord', requestsOf),
  /** Every like and nope is taken back; visits and reviews stay. */
  clearLikes: createAction('Evaluates/clearLikes'),
};
