import { createAction, type Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

/** The slice has no state: what the user thinks of Instagram spots is in the entity table `igEvaluates`. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = {
  setRecords: recordsAction('MySpot/setRecords', 'igEvaluates'),
  /** The user has no evaluation of that Instagram spot any more. */
  clearRecord: createAction<number>('MySpot/clearRecord'),
};
