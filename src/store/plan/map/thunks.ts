import { create } from '@/api/client';
import { convertScheduleMapItems } from '@/store/plan/map/records';
import { actions, PINS } from '@/store/plan/map/slice';
import { beginRequest, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import type { Box } from '@/utils/mapGeometry';

/** Asks for the plan's pins inside the box. */
export const fetch =
  (planId: number, [west, south, east, north]: Box): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const isCurrent = beginRequest(PINS);
    const loaded = await succeeds(async () => {
      const { data } = await create().Plan.searchPlanMapItemsByRegion(planId, {
        sw: { latitude: south, longitude: west },
        ne: { latitude: north, longitude: east },
      });
      if (isCurrent()) dispatch(actions.setRecords(convertScheduleMapItems(data.items)));
    });
    return loaded || !isCurrent();
  };
