import { createAction, type Reducer } from '@reduxjs/toolkit';
import type { IgSpotRecord } from '@/api/operations/igSpot';
import { recordsAction } from '@/store/entities/tables';

/** The slice has no state: the Instagram spots are in their entity table. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = {
  setRecords: recordsAction('igspots/setRecords', 'igspots'),
  /** The user has changed it. */
  updateRecord: createAction<IgSpotRecord>('igspots/updateRecord'),
};
