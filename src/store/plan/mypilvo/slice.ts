import { createAction, createReducer } from '@reduxjs/toolkit';
import { normalise, recordsAction, type RecordKey } from '@/store/entities/tables';
import type { PlanListRecord, PlanRecord } from '@/store/plan/records';

/** The plans that the user owns or has joined. */
interface MyPlansState {
  recordIds: RecordKey[];
  page: number;
  hasNext: boolean;
  loading: boolean;
  error?: string;
}

const initialState = (): MyPlansState => ({ recordIds: [], page: 1, hasNext: false, loading: false });

/** `entitiesReducer` merges listed plans field by field, so that a plan that was loaded in full keeps its tabs. */
const listAction = (type: string) =>
  createAction(type, (plans: PlanListRecord[]) => ({ payload: normalise('plans', plans as PlanRecord[]) }));

export const actions = {
  setRecords: listAction('Plan/mypilvo/setRecords'),
  addRecords: listAction('Plan/mypilvo/addRecords'),
  replaceRecord: recordsAction('Plan/mypilvo/replaceRecord', 'plans'),
  removeRecord: createAction<RecordKey>('Plan/mypilvo/removeRecords'),
  setRecordIds: createAction<RecordKey[]>('Plan/mypilvo/setRecordIds'),
  setQuery: createAction<Pick<MyPlansState, 'page' | 'hasNext'>>('Plan/mypilvo/setQuery'),
  setLoading: createAction<boolean>('Plan/mypilvo/setLoading'),
  setError: createAction<string>('Plan/mypilvo/setError'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => {
      state.recordIds = payload.result;
    })
    .addCase(actions.addRecords, (state, { payload }) => {
      const listed = new Set(state.recordIds.map(String));
      state.recordIds.push(...payload.result.filter((id) => !listed.has(String(id))));
    })
    .addCase(actions.removeRecord, (state, { payload }) => {
      state.recordIds = state.recordIds.filter((id) => String(id) !== String(payload));
    })
    .addCase(actions.setRecordIds, (state, { payload }) => {
      state.recordIds = payload;
    })
    .addCase(actions.setQuery, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(actions.setLoading, (state, { payload }) => {
      state.loading = payload;
    })
    .addCase(actions.setError, (state, { payload }) => {
      state.error = payload;
    }),
);
