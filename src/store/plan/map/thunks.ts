import { create } from '@/api/client';
import { convertScheduleMapItems } from '@/store/plan/map/records';
import { selectSelectedMapItem } from '@/store/plan/map/selectors';
import { actions, PINS } from '@/store/plan/map/slice';
import { beginRequest, fetchUnchanged, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import type { Coordinates } from '@/utils/coordinates';
import type { Box } from '@/utils/mapGeometry';

/** Asks for the plan's pins inside the box. */
export const fetch =
  (planId: number, [west, south, east, north]: Box): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isCurrent = beginRequest(PINS);
    const isInside = ({ latitude, longitude }: Coordinates) =>
      west <= longitude && longitude <= east && south <= latitude && latitude <= north;
    const loaded = await succeeds(async () => {
      const region = { sw: { latitude: south, longitude: west }, ne: { latitude: north, longitude: east } };
      const ask = () => create().Plan.searchPlanMapItemsByRegion(planId, region);
      const { data } = await fetchUnchanged('schedules', ask, isCurrent);
      if (!isCurrent()) return;
      const pins = convertScheduleMapItems(data.items);
      dispatch(actions.setRecords(pins));
      const selected = selectSelectedMapItem(getState());
      // It has been deleted or moved away: the route would lead to where it was.
      if (selected && isInside(selected) && !pins.some(({ id }) => id === selected.id)) {
        dispatch(actions.setSelectedId(undefined));
      }
    });
    return loaded || !isCurrent();
  };
