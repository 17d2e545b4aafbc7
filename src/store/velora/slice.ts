import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { partnerPages } from '@/store/partnerPages/slice';
import { USER_LOGOUT } from '@/store/requests';
import type { MapItem } from '@/store/ui/map/records';

interface VeloraMapState {
  markers: MapItem[];
  selectedKey?: string;
}

const initialState = (): VeloraMapState => ({ markers: [] });

export const actions = {
  setRecords: createAction<MapItem[]>('velora/map/setRecords'),
  addRecords: createAction<MapItem[]>('velora/map/addRecords'),
  setSelectedKey: createAction<string | undefined>('velora/map/setSelectedKey'),
};

const map = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => ({ ...state, markers: payload }))
    .addCase(actions.addRecords, (state, { payload }) => {
      const known = new Set(state.markers.map(({ key }) => key));
      state.markers.push(...payload.filter(({ key }) => !known.has(key)));
    })
    .addCase(actions.setSelectedKey, (state, { payload }) => ({ ...state, selectedKey: payload }))
    // The island's page is the same for everybody, but its markers show the user's own likes and visits.
    .addCase(USER_LOGOUT, initialState),
);

export const reducer = combineReducers({ main: partnerPages.velora.reducer, map });
