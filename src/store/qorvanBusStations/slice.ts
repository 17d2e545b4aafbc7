import { createAction, createReducer } from '@reduxjs/toolkit';
import { recordsAction, type RecordKey } from '@/store/entities/tables';
import type { BusAlertDescription, QorvanBusRouteGroup } from '@/store/qorvanBusStations/records';

interface QorvanBusStationsState {
  routeGroups: QorvanBusRouteGroup[];
  recordIds: RecordKey[];
  /** Current service alerts. */
  descriptions: BusAlertDescription[];
}

const initialState = (): QorvanBusStationsState => ({ routeGroups: [], recordIds: [], descriptions: [] });

export const actions = {
  setRecords: recordsAction('qorvanBusStations/setRecords', 'qorvanBusStations'),
  setRouteGroups: createAction<QorvanBusRouteGroup[]>('qorvanBusStations/setRouteGroups'),
  setDescriptions: createAction<BusAlertDescription[]>('qorvanBusStations/setDescriptions'),
};

export const reducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => {
      state.recordIds = payload.result;
    })
    .addCase(actions.setRouteGroups, (state, { payload }) => {
      state.routeGroups = payload;
    })
    .addCase(actions.setDescriptions, (state, { payload }) => {
      state.descriptions = payload;
    }),
);
