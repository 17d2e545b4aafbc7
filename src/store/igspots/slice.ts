import type { Reducer } from '@reduxjs/toolkit';
import { recordsAction } from '@/store/entities/tables';

/** Nothing of its own: the Instagram spots are in their table. */
const initialState = (): object => ({});
export const reducer: Reducer<object> = (state = initialState()) => state;

export const actions = { setRecords: recordsAction('igspots/setRecords', 'igspots') };
