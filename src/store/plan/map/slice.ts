import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import { withoutKey } from '@/store/paginatedList';
import { actions as schedules } from '@/store/plan/detail/slice';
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
  setSelectedId: createAction<number | undefined>('Plan/map/setSelectedId'),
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
    // The next answer is no help if the user is back on the map before the deletion is done, or looks at another part of it.
    .addCase(schedules.removeScheduleRecord, (state, { payload }) => {
      state.recordIds = withoutKey(state.recordIds, payload);
      if (String(state.selectedId) === String(payload)) state.selectedId = undefined;
    })
    .addCase(actions.clear, initialState),
);
