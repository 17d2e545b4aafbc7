import { addDays } from 'date-fns/addDays';
import { create } from '@/api/client';
import type { DateItem, PlanRecord } from '@/store/plan/records';
import { formOf, NEW_SCHEDULE, type ScheduleForm, type ScheduleFormPlace } from '@/store/plan/scheduleForm/records';
import { actions } from '@/store/plan/scheduleForm/slice';
import type { ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectPlan, selectSchedule } from '@/store/plan/selectors';
import { succeeds } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { dateFormat, toDate, today } from '@/utils/dates';

/**
 * Gives the form a place, or none. A new item without a title is named after its place, and goes on following the name
 * of a manual place that is being typed.
 */
export const setPlace =
  (place?: ScheduleFormPlace): AppThunk<void> =>
  (dispatch, getState) => {
    const { schedId, title, place: before } = getState().plan.scheduleForm;
    dispatch(actions._setPlace(place));
    if (schedId !== NEW_SCHEDULE || !place) return;
    const isFollowing = place.type === 'manual' && before?.type === 'manual' && before.name === title;
    if (!title || isFollowing) dispatch(actions.forceSetScheduleTitle(place.name));
  };

/** The form loses its date or day number, and dates by the stored plan's way again. */
const resetDate =
  (planId: number): AppThunk<void> =>
  (dispatch, getState) => {
    const plan = selectPlan(getState(), planId);
    if (plan) dispatch(actions._resetDate({ dateManageType: plan.dateManageType }));
  };

export const clearDate = (): AppThunk<void> => (dispatch, getState) =>
  dispatch(resetDate(getState().plan.scheduleForm.planId));

/** Puts the item on the plan's first day; today where a plan by the calendar has none yet. */
export const presetDate = (): AppThunk<void> => (dispatch, getState) => {
  const plan = selectPlan(getState(), getState().plan.scheduleForm.planId);
  if (plan?.dateManageType === 'date') dispatch(actions.setEventDate(plan.startDate ?? today()));
  if (plan?.dateManageType === 'number_of_date') dispatch(actions.setEventDays(1));
};

/** What a new item is started from. */
interface ScheduleOrigin {
  /** The item whose day and start it takes. */
  baseSchedId?: number;
  place?: ScheduleFormPlace;
  /** The day tab that was open. */
  dateItem?: DateItem;
  /** The number of the trip's first day as the user saw it. */
  startDays?: number;
}

type Day = Pick<ScheduleForm, 'eventDate' | 'eventDays'>;

function firstDay({ dateManageType, startDate }: PlanRecord): Day {
  if (dateManageType === 'date') return { eventDate: startDate };
  return dateManageType === 'number_of_date' ? { eventDays: 1 } : {};
}

function dayOfOrigin(plan: PlanRecord, tab?: DateItem, base?: ScheduleRecord): Partial<ScheduleForm> {
  if (tab && !tab.isAll) return tab.type === 'date' ? { eventDate: tab.date } : { eventDays: tab.days };
  return base ? { startTime: base.startTime, eventDate: base.eventDate, eventDays: base.eventDays } : firstDay(plan);
}

/** Another member may have moved the trip since the day's tab or item was loaded. */
function dayByNow(plan: PlanRecord, day: Day, startDays = 1): Day {
  const { dateManageType, startDate, endDate } = plan;
  const { eventDate, eventDays } = day;
  if (dateManageType === 'number_of_date' && eventDate) return firstDay(plan);
  if (dateManageType !== 'date' || !startDate || !endDate) return day;
  if (eventDays) {
    const date = addDays(toDate(startDate), eventDays - startDays);
    return { eventDate: dateFormat('ja', date, 'yyyy-mm-dd') };
  }
  return eventDate && (eventDate < startDate || eventDate > endDate) ? firstDay(plan) : day;
}

/** False where the store lacks the plan. */
export const initForCreate =
  (planId: number, { baseSchedId, place, dateItem, startDays }: ScheduleOrigin = {}): AppThunk<boolean> =>
  (dispatch, getState) => {
    const plan = selectPlan(getState(), planId);
    if (!plan) return false;
    const { eventDate, eventDays, ...start } = dayOfOrigin(plan, dateItem, selectSchedule(getState(), baseSchedId));
    const day = dayByNow(plan, { eventDate, eventDays }, startDays);
    dispatch(actions.setFormState({ planId, dateManageType: plan.dateManageType, place, ...start, ...day }));
    return true;
  };

/** False where the store lacks the plan or the item. */
export const initScheduleForUpdate =
  (planId: number, schedId: number): AppThunk<boolean> =>
  (dispatch, getState) => {
    const plan = selectPlan(getState(), planId);
    const schedule = selectSchedule(getState(), schedId);
    if (!plan || !schedule) return false;
    dispatch(actions.setFormState({ ...formOf(schedule), planId, dateManageType: plan.dateManageType }));
    return true;
  };

/** So that other members are warned before they open the same item. */
export const startEditting =
  (planId: number, schedId: number): AppThunk<Promise<boolean>> =>
  () =>
    succeeds(() => create().Plan.startEdittingPlanSchedule(planId, schedId));

/** Whether the server has a newer version of the item than the store. False where that can't be found out. */
export const checkHasUpdate =
  (planId: number, schedId: number): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const schedule = selectSchedule(getState(), schedId);
    if (!schedule) return false;
    try {
      const stamp = { last_updated_at: schedule.lastUpdatedAt };
      return !!(await create().Plan.checkPlanScheduleHasUpdate(planId, schedId, stamp)).data.has_update;
    } catch {
      return false;
    }
  };
