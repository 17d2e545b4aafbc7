import type { Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';
import { resetAction } from '@/store/requests';

/** The name under which `store/requests` knows the reads and changes of one Instagram spot's evaluation. */
export const igRequestsOf = (igspotId: number) => `igEvaluates/${igspotId}`;

/** The slice has no state: what the user thinks of Instagram spots is in the entity table `igEvaluates`. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = {
  setRecords: recordsAction('MySpot/setRecords', 'igEvaluates'),
  /** The user has no evaluation of that Instagram spot any more. */
  clearRecord: resetAction<number>('MySpot/clearRecord', igRequestsOf),
};
