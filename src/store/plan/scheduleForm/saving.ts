import { create } from '@/api/client';
import { failureOf, mayHaveArrived } from '@/api/failure';
import type { PlanScheduleUpdateParams, ScheduleSaveError } from '@/api/operations/plan';
import { listOf } from '@/api/replies';
import { logEvent, type EventParams } from '@/platform/analytics';
import { actions as tabLists } from '@/store/plan/detail/slice';
import { fetchDateSchedules, fetchSchedules } from '@/store/plan/detail/thunks';
import { sortPlans } from '@/store/plan/mypilvo/thunks';
import { dateItemOfDate, dateItemOfDays, type DateManageType } from '@/store/plan/records';
import { changePlan } from '@/store/plan/requests';
import { actions as records } from '@/store/plan/scheduleDetail/actions';
import { loadsOfSchedule } from '@/store/plan/scheduleDetail/thunks';
import { planScheduleUpdateParams, type Purpose } from '@/store/plan/scheduleForm/params';
import { actions, SCHEDULE_FORM } from '@/store/plan/scheduleForm/slice';
import { findArrived, surplusImages, unansweredSave } from '@/store/plan/scheduleForm/unanswered';
import { convertPlanSchedule, type ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectPlan } from '@/store/plan/selectors';
import { asChange, joinRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/** The server's reasons for not storing an item, and "failed" for a request that brought no usable answer. */
export type ScheduleSaveErrorCode = ScheduleSaveError['code'] | 'failed';

export interface SaveError {
  code: ScheduleSaveErrorCode;
  /** How the plan dates its items now, with "change_date_manage_type". */
  nextDateManageType?: DateManageType;
}

type SaveResult = { schedule: ScheduleRecord; error?: undefined } | { schedule?: undefined; error: SaveError };

function logSave(params: EventParams, body: PlanScheduleUpdateParams) {
  const { title, event_date, event_days, start_time, end_time, icon_type, memo } = body;
  logEvent('save_schedule', {
    ...params,
    ...{ title, event_date, event_days, start_time, end_time, icon_type, memo },
    is_manual: !!body.man_latitude,
    place_id: body.placeable_id,
    place_type: body.placeable_type,
  });
}

function convertError({ code, next_date_manage_type: next }: ScheduleSaveError): SaveError {
  if (code !== 'change_date_manage_type') return { code };
  return { code, nextDateManageType: next === 0 ? 'unselected' : next === 1 ? 'date' : 'number_of_date' };
}

/** Where an earlier save got no answer but arrived, this one changes what that has left. */
const save =
  (purpose: Purpose, force = false): AppThunk<Promise<SaveResult>> =>
  async (dispatch, getState) => {
    const { plan: state, entities } = getState();
    const form = state.scheduleForm;
    const { planId, schedId, lastUpdatedAt = '' } = form;
    const isSameForm = joinRequests(SCHEDULE_FORM);
    const known = Object.keys(entities.schedules);
    const body = planScheduleUpdateParams(form, purpose, force);
    logSave({ type: purpose, plan_id: planId, ...(purpose === 'update' && { sched_id: schedId }) }, body);

    const { Plan } = create();
    let arrived: ScheduleRecord | undefined;
    let isSent = false;
    try {
      arrived = await findArrived(form, purpose);
      const images = [...body.images, ...surplusImages(form, arrived)];
      const update = { ...body, images, force_update: force, last_updated_at: arrived?.lastUpdatedAt ?? lastUpdatedAt };
      isSent = true;
      const { data } =
        purpose === 'create' && !arrived
          ? await Plan.createSchedule(planId, body)
          : await Plan.updateSchedule(planId, arrived?.id ?? schedId, update);
      const { item, plan, errors } = data;
      if (!item || !plan) {
        const [first] = listOf(errors);
        return { error: first ? convertError(first) : { code: 'failed' } };
      }
      const schedule = convertPlanSchedule(item);
      dispatch(asChange(loadsOfSchedule(schedule.id), records.setRecords([schedule])));
      await dispatch(changePlan(async () => plan, records.setPlanRecords));
      return { schedule };
    } catch (error) {
      if (isSent && isSameForm() && mayHaveArrived(error)) {
        dispatch(actions.setUnanswered(unansweredSave(form, purpose, known, arrived)));
      }
      return { error: { code: failureOf(error) === 'refused' ? 'plan_access_denied' : 'failed' } };
    }
  };

/** Stores the form as a new item, also where it was filled from one that another member has deleted since. */
export const createSchedule = () => save('create');

/** With `force` it overwrites what another member has saved since the form was filled. */
export const updateSchedule = (force: boolean) => save('update', force);

/** After a save: brings up to date the plan list, the tab of all days and the tabs of these versions of the item. */
export const refreshAfterSave =
  (planId: number, versions: ScheduleRecord[]): AppThunk<void> =>
  (dispatch, getState) => {
    const { locale } = getState().appParam;
    const kind = selectPlan(getState(), planId)?.dateManageType;
    const tabs = versions.flatMap(({ eventDate, eventDays }) => {
      if (kind === 'date' && eventDate) return dateItemOfDate(locale, eventDate);
      return kind === 'number_of_date' && eventDays ? dateItemOfDays(eventDays) : [];
    });
    dispatch(sortPlans());
    dispatch(tabLists.outdate());
    dispatch(fetchSchedules(planId, 1));
    for (const tab of new Map(tabs.map((one) => [one.tabKey, one])).values()) {
      dispatch(fetchDateSchedules(planId, 1, tab));
    }
  };
