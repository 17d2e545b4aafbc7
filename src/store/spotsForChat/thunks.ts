import { create } from '@/api/client';
import { succeeds } from '@/store/requests';
import { convertIgspotForChat, convertSpotForChat } from '@/store/spotsForChat/records';
import { setRecords, type CardTable } from '@/store/spotsForChat/slice';
import type { AppThunk } from '@/store/store';

const fetchers = {
  spotsForChat: async (id: number) => convertSpotForChat((await create().Spot.fetchSpotForChat(id)).data.spot),
  igspotsForChat: async (id: number) => convertIgspotForChat((await create().IgSpot.getIgSpot(id)).data),
};

export const fetchCard =
  (table: CardTable, id: number): AppThunk<Promise<boolean>> =>
  (dispatch) =>
    succeeds(async () => dispatch(setRecords[table]([await fetchers[table](id)])));
