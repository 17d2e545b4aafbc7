import type { SpotMemoReply } from '@/api/operations/spot';
import { textOf } from '@/api/replies';

/** The user's private note on a spot. */
export type SpotMemoRecord = ReturnType<typeof convertSpotMemo>;

export const convertSpotMemo = (memo: SpotMemoReply) => ({
  id: memo.id,
  memo: textOf(memo.memo),
  userId: memo.user_id,
  spotId: memo.spot_id,
});
