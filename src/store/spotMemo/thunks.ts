import { create } from '@/api/client';
import { recordOf } from '@/api/replies';
import { asChange, joinRequests, sendInTurn } from '@/store/requests';
import { convertSpotMemo } from '@/store/spotMemo/records';
import { actions } from '@/store/spotMemo/slice';
import type { AppThunk } from '@/store/store';
import { orTell } from '@/store/tell';

const requestsOf = (spotId: number) => `spotMemo/${spotId}`;

/** True when there is a memo, null when the user has none, false when that could not be found out. */
export const getMemo =
  (spotId: number): AppThunk<Promise<boolean | null>> =>
  async (dispatch) => {
    const isCurrent = joinRequests(requestsOf(spotId));
    try {
      const data = recordOf((await create().Spot.fetchSpotMemo(spotId)).data);
      if (!data.memo) return null;
      // A memo that was saved meanwhile is newer than this one.
      if (isCurrent()) dispatch(actions.setRecords([convertSpotMemo(data.memo)]));
      return true;
    } catch {
      return false;
    }
  };

export const updateMemo = (spotId: number, memo: string) =>
  orTell(async (dispatch) => {
    const { data } = await sendInTurn(requestsOf(spotId), () =>
      create().Spot.updateSpotMemo({ spot_id: spotId, memo }),
    );
    dispatch(asChange(requestsOf(spotId), actions.setRecords([convertSpotMemo(data.item)])));
  });
