import { create } from '@/api/client';
import { sameSession, succeeds } from '@/store/requests';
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
    succeeds(async () => {
      const isSameSession = sameSession();
      const card = await fetchers[table](id);
      if (isSameSession()) dispatch(setRecords[table]([card]));
    });
