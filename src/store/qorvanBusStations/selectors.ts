import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/store/rootReducer';

/** In the backend's order. */
export const selectQorvanStations = createSelector(
  (state: RootState) => state.qorvanBusStations.recordIds,
  (state: RootState) => state.entities.qorvanBusStations,
  (ids, stations) => ids.flatMap((id) => stations[id] ?? []),
);
