import axios from 'axios';
import { create } from '@/api/client';
import { itemsOf } from '@/api/replies';
import { setting } from '@/platform/config';
import { convertAlerts, convertRouteGroup, convertStation, type AlertFeed } from '@/store/qorvanBusStations/records';
import { actions } from '@/store/qorvanBusStations/slice';
import { newestRequest, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

export const fetchStations = (): AppThunk<Promise<boolean>> => (dispatch) =>
  succeeds(async () => {
    const { data } = await create().Constant.fetchQorvanBusStations();
    dispatch(actions.setRecords(itemsOf(data.items, convertStation)));
  });

export const fetchRouteGroups = (): AppThunk<Promise<boolean>> => (dispatch) =>
  succeeds(async () => {
    const { data } = await create().Constant.fetchQorvanBusRouteGroups();
    dispatch(actions.setRouteGroups(itemsOf(data.items, convertRouteGroup)));
  });

/** The operator's own service, not our backend. An alert that can't be had any more is not shown any more. */
export const fetchAlert = (): AppThunk<Promise<void>> => async (dispatch) => {
  const isCurrent = newestRequest('qorvanBusStations/alert');
  const alerts = await axios
    .get<AlertFeed>(`${setting('BUS_TIMETABLE_URL')}/alert`)
    .then(({ data }) => convertAlerts(data))
    .catch(() => []);
  if (isCurrent()) dispatch(actions.setDescriptions(alerts));
};
