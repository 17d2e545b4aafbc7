import type { IgSpotRecord } from '@/api/operations/igSpot';
import type { RootState } from '@/store/rootReducer';

export const selectIgspot = (state: RootState, id?: number): IgSpotRecord | undefined =>
  id ? state.entities.igspots[id] : undefined;
