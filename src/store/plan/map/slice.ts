import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import { resetAction } from '@/store/requests';

interface PlanMapState {
  /** The pins of the latest answer. */
  recordIds: RecordKey[];
  selectedId?: number;
}

const initialState = (): PlanMapState => ({ recordIds: [] });

export const PINS = 'plan/map';

export const actions = {
  setRecords: recordsAction('Plan/map/setRecords', 'scheduleMapItems'),
  setSelectedId: createAction<number>('Plan/map/setSelectedId'),
  clear: resetAction('Plan/map/clear', PINS),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => {
      state.recordIds = payload.result;
    })
    .addCase(actions.setSelectedId, (state, { payload }) => {
      state.selectedId = payload;
    })
    .addCase(actions.clear, initialState),
);
