import type { RootState } from '@/store/rootReducer';
import type { SpotMemoRecord } from '@/store/spotMemo/records';

export const selectSpotMemo = (state: RootState, spotId?: number): SpotMemoRecord | undefined =>
  spotId ? state.entities.spotMemos[spotId] : undefined;

/** The text on the memo screen with this route key. */
export const selectTypedMemo = ({ spotMemo }: RootState, key: string) => spotMemo.base.memo[key] ?? '';
