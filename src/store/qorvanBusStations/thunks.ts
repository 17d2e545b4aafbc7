import type { Action } from '@reduxjs/toolkit';
import axios from 'axios';
import { create } from '@/api/client';
import { itemsOf } from '@/api/replies';
import { setting } from '@/platform/config';
import { convertAlerts, convertRouteGroup, convertStation, type AlertFeed } from '@/store/qorvanBusStations/records';
import { actions } from '@/store/qorvanBusStations/slice';
import { newestRequest, outliveSession, succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';

const load = (fetchAction: () => Promise<Action>) =>
  outliveSession<AppThunk<Promise<boolean>>>((dispatch) => succeeds(async () => dispatch(await fetchAction())));

export const fetchStations = () =>
  load(async () => {
    const { data } = await create().Constant.fetchQorvanBusStations();
    return actions.setRecords(itemsOf(data.items, convertStation));
  });

export const fetchRouteGroups = () =>
  load(async () => {
    const { data } = await create().Constant.fetchQorvanBusRouteGroups();
    return actions.setRouteGroups(itemsOf(data.items, convertRouteGroup));
  });

/** The operator's own service, not our backend. An alert that can't be had any more is not shown any more. */
export const fetchAlert = () =>
  outliveSession<AppThunk<Promise<void>>>(async (dispatch) => {
    const isCurrent = newestRequest('qorvanBusStations/alert');
    const alerts = await axios
      .get<AlertFeed>(`${setting('BUS_TIMETABLE_URL')}/alert`)
      .then(({ data }) => convertAlerts(data))
      .catch(() => []);
    if (isCurrent()) dispatch(actions.setDescriptions(alerts));
  });
