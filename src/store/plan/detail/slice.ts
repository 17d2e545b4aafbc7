import { combineReducers, createAction, createReducer } from '@reduxjs/toolkit';
import { normalise, recordsAction, type RecordKey } from '@/store/entities/tables';
import type { DateItem } from '@/store/plan/records';
import { withoutKey } from '@/store/paginatedList';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { removalAction } from '@/store/requests';

/** Which tab a list belongs to. */
export type TabKey = Pick<DateItem, 'isAll' | 'tabKey'>;

/** The items of one tab. */
export interface ScheduleList {
  recordIds: RecordKey[];
  page: number;
  hasNext: boolean;
  loading: boolean;
  /** It has never loaded, or items may have come or moved since. `usePaging` loads it once in view. */
  isOutdated?: boolean;
  /** It has loaded, and no item is known to have come since: without any it is an empty one. */
  hasLoaded?: boolean;
}

interface SchedulesState {
  /** Whose lists these are. Each bottom tab can have a plan open, but there is one set of lists. */
  planId?: number;
  allData: ScheduleList;
  /** By `tabKey`. */
  otherTabData: Record<string, ScheduleList>;
}

export const emptyList = (): ScheduleList => ({
  recordIds: [],
  page: 1,
  hasNext: false,
  loading: false,
  isOutdated: true,
});

const initialState = (): SchedulesState => ({ allData: emptyList(), otherTabData: {} });

/** The open plan itself is in the table of plans. */
export const basicActions = {
  setRecords: recordsAction('Plan/detail/basic/setRecords', 'plans'),
  clear: createAction('Plan/detail/basic/clear'),
};

type Query = Partial<Pick<ScheduleList, 'page' | 'hasNext' | 'isOutdated'>>;
/** A day tab's `tabKey`. */
type OfTab = { date: string };

const dateRecordsAction = (type: string) =>
  createAction(type, (records: ScheduleRecord[], date: string) => ({
    payload: { ...normalise('schedules', records), date },
  }));

export const actions = {
  clear: createAction('Plan/detail/schedules/clear'),
  setPlanId: createAction<number>('Plan/detail/schedules/setPlanId'),
  setRecords: recordsAction('Plan/detail/schedules/setRecords', 'schedules'),
  addRecords: recordsAction('Plan/detail/schedules/addRecords', 'schedules'),
  /** Out of every tab's list. */
  removeScheduleRecord: removalAction('Plan/detail/schedules/removeRecord', 'schedules'),
  setQuery: createAction<Query>('Plan/detail/schedules/setQuery'),
  setLoading: createAction<boolean>('Plan/detail/schedules/setLoading'),
  setDateRecords: dateRecordsAction('Plan/detail/schedules/setDateRecords'),
  addDateRecords: dateRecordsAction('Plan/detail/schedules/addDateRecords'),
  setDateQuery: createAction<OfTab & Query>('Plan/detail/schedules/setDateQuery'),
  setDateLoading: createAction<OfTab & { loading: boolean }>('Plan/detail/schedules/setDateLoading'),
  /** All tabs are to load anew, but for the one that has just done so. */
  outdate: createAction<TabKey | undefined>('Plan/detail/schedules/outdate'),
};

const UP_TO_DATE = { isOutdated: undefined, hasLoaded: true };
const OUTDATED = { isOutdated: true, hasLoaded: undefined };

const tab = (state: SchedulesState, { date }: OfTab) => (state.otherTabData[date] ??= emptyList());

function append(list: ScheduleList, ids: RecordKey[]) {
  list.recordIds = [...new Set([...list.recordIds, ...ids])];
}

const schedules = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.clear, initialState)
    .addCase(actions.setPlanId, (state, { payload }) => {
      state.planId = payload;
    })
    .addCase(actions.setRecords, (state, { payload }) => {
      Object.assign(state.allData, { recordIds: payload.result, ...UP_TO_DATE });
    })
    .addCase(actions.addRecords, (state, { payload }) => append(state.allData, payload.result))
    .addCase(actions.removeScheduleRecord, (state, { payload }) => {
      for (const list of [state.allData, ...Object.values(state.otherTabData)]) {
        list.recordIds = withoutKey(list.recordIds, payload);
      }
    })
    .addCase(actions.setQuery, (state, { payload }) => {
      Object.assign(state.allData, payload);
    })
    .addCase(actions.setLoading, (state, { payload }) => {
      state.allData.loading = payload;
    })
    .addCase(actions.setDateRecords, (state, { payload }) => {
      Object.assign(tab(state, payload), { recordIds: payload.result, ...UP_TO_DATE });
    })
    .addCase(actions.addDateRecords, (state, { payload }) => append(tab(state, payload), payload.result))
    .addCase(actions.setDateQuery, (state, { payload: { date, ...query } }) => {
      Object.assign(tab(state, { date }), query);
    })
    .addCase(actions.setDateLoading, (state, { payload }) => {
      tab(state, payload).loading = payload.loading;
    })
    .addCase(actions.outdate, (state, { payload: loaded }) => {
      if (!loaded?.isAll) Object.assign(state.allData, OUTDATED);
      for (const [date, list] of Object.entries(state.otherTabData)) {
        if (loaded?.isAll || loaded?.tabKey !== date) Object.assign(list, OUTDATED);
      }
    }),
);

export const reducer = combineReducers({ basic: (state: object = {}) => state, schedules });
