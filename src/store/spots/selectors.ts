import type { RootState } from '@/store/rootReducer';
import type { SpotRecord } from '@/store/spots/records';

export const selectSpot = (state: RootState, id?: number): SpotRecord | undefined =>
  id ? state.entities.spots[id] : undefined;
