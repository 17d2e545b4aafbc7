import type { RootState } from '@/store/rootReducer';
import type { SpotMemoRecord } from '@/store/spotMemo/records';

export const selectSpotMemo = (state: RootState, spotId?: number): SpotMemoRecord | undefined =>
  spotId ? state.entities.spotMemos[spotId] : undefined;
