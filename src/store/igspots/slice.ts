import type { Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

/** The slice has no state: the Instagram spots are in their entity table. */
export const reducer: Reducer<object> = (state = {}) => state;

export const actions = { setRecords: recordsAction('igspots/setRecords', 'igspots') };
