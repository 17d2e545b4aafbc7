import { create } from '@/api/client';
import type { NearbySpot } from '@/api/operations/spot';
import { itemsOf } from '@/api/replies';
import { checkNearbySpot, convertSpot, type SpotRecord } from '@/store/spots/records';
import { actions } from '@/store/spots/slice';
import type { AppThunk } from '@/store/store';
import { tellError } from '@/store/tell';
import { ReadableError } from '@/utils/AlertHelper';

/** By the numeric or the public id. Tells the user of a failure, and then gives nothing. */
export const fetchSpot =
  (id: number | string): AppThunk<Promise<SpotRecord | undefined>> =>
  async (dispatch) => {
    try {
      const { data } = await create().Spot.fetchSpot(String(id));
      if (!data) throw new ReadableError('データの取得に失敗しました');
      const spot = convertSpot(data);
      dispatch(actions.setRecords([spot]));
      return spot;
    } catch (error) {
      dispatch(tellError(error));
      return undefined;
    }
  };

/** The nearby spots are not stored: only the spot's own page shows them. */
export const fetchNealySpots =
  (id: number): AppThunk<Promise<NearbySpot[]>> =>
  async () => {
    try {
      const { data } = await create().Spot.fetchSpotNealySpots(id);
      return itemsOf(data.items, checkNearbySpot);
    } catch {
      return [];
    }
  };
