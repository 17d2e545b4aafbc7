import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import type { MapItemReply } from '@/api/operations/shared';
import { partnerPages } from '@/store/partnerPages/slice';
import { USER_LOGOUT } from '@/store/requests';
import type { Coordinates } from '@/utils/coordinates';

/** A marker as the server sends it, but with numbers for its position. */
export type MapSearchItem = Omit<MapItemReply, keyof Coordinates> & Coordinates;

export interface VeloraMapState {
  markers: MapSearchItem[];
  selectedKey?: string;
}

const initialState = (): VeloraMapState => ({ markers: [] });

export const actions = {
  setRecords: createAction<MapSearchItem[]>('velora/map/setRecords'),
  setSelectedKey: createAction<string | undefined>('velora/map/setSelectedKey'),
};

const map = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setRecords, (state, { payload }) => ({ ...state, markers: payload }))
    .addCase(actions.setSelectedKey, (state, { payload }) => ({ ...state, selectedKey: payload }))
    // The island's page is the same for everybody, but its markers show the user's own likes and visits.
    .addCase(USER_LOGOUT, initialState),
);

export const reducer = combineReducers({ main: partnerPages.velora.reducer, map });
