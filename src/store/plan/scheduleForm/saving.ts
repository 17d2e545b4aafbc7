import { create } from '@/api/client';
import { failureOf } from '@/api/failure';
import type {
  PlanScheduleUpdateParams,
  ScheduleImageParams,
  ScheduleSaveError,
  ScheduleSaveReply,
} from '@/api/operations/plan';
import { listOf } from '@/api/replies';
import { logEvent, type EventParams } from '@/platform/analytics';
import { ScheduleIconValue } from '@/store/enums';
import { actions as tabLists } from '@/store/plan/detail/slice';
import { fetchDateSchedules, fetchSchedules } from '@/store/plan/detail/thunks';
import { sortPlans } from '@/store/plan/mypilvo/thunks';
import { dateItemOfDate, dateItemOfDays, DateManageTypeValue, type DateManageType } from '@/store/plan/records';
import { changePlan } from '@/store/plan/requests';
import { actions as records } from '@/store/plan/scheduleDetail/actions';
import { loadsOfSchedule } from '@/store/plan/scheduleDetail/thunks';
import type { ScheduleForm, ScheduleFormImage } from '@/store/plan/scheduleForm/records';
import { convertPlanSchedule, type ScheduleRecord } from '@/store/plan/scheduleRecords';
import { selectPlan } from '@/store/plan/selectors';
import { asChange } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/** The server's reasons for not storing an item, and "failed" for a request that brought no usable answer. */
export type ScheduleSaveErrorCode = ScheduleSaveError['code'] | 'failed';

export interface SaveError {
  code: ScheduleSaveErrorCode;
  /** How the plan dates its items now, with "change_date_manage_type". */
  nextDateManageType?: DateManageType;
}

type SaveResult = { schedule: ScheduleRecord; error?: undefined } | { schedule?: undefined; error: SaveError };

const imageParams = (image: ScheduleFormImage): ScheduleImageParams =>
  image.isNew
    ? { image_data: image.base64, image_mime_type: image.mimeType, display_order: image.displayOrder }
    : { id: image.id, _delete: image.delete, display_order: image.displayOrder };

type Purpose = 'create' | 'update';

function placeParams({ place, isDeletePlace }: ScheduleForm, purpose: Purpose): Partial<PlanScheduleUpdateParams> {
  if (!place) return isDeletePlace ? { _delete_place: true } : {};
  if (place.type === 'manual') {
    const { name, address, latLng } = place;
    return { man_name: name, man_address: address, man_latitude: latLng.latitude, man_longitude: latLng.longitude };
  }
  // An update keeps the place that it doesn't name. A deleted item that is added anew has none to keep.
  return place.isNew || purpose === 'create' ? { placeable_id: place.id, placeable_type: place.type } : {};
}

const planScheduleUpdateParams = (form: ScheduleForm, purpose: Purpose): PlanScheduleUpdateParams => ({
  title: form.title,
  price: form.price,
  currency_id: form.currencyId,
  date_manage_type: DateManageTypeValue[form.dateManageType],
  event_date: form.dateManageType === 'date' ? form.eventDate : undefined,
  event_days: form.dateManageType === 'number_of_date' ? form.eventDays : undefined,
  is_allday: form.isAllDay,
  start_time: form.startTime,
  end_time: form.endTime,
  icon_type: ScheduleIconValue[form.iconType],
  memo: form.memo,
  images: form.images.map(imageParams),
  ...placeParams(form, purpose),
});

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

const save =
  (send: () => Promise<{ data: ScheduleSaveReply }>): AppThunk<Promise<SaveResult>> =>
  async (dispatch) => {
    try {
      const { item, plan, errors } = (await send()).data;
      if (!item || !plan) {
        const [first] = listOf(errors);
        return { error: first ? convertError(first) : { code: 'failed' } };
      }
      const schedule = convertPlanSchedule(item);
      dispatch(asChange(loadsOfSchedule(schedule.id), records.setRecords([schedule])));
      await dispatch(changePlan(async () => plan, records.setPlanRecords));
      return { schedule };
    } catch (error) {
      return { error: { code: failureOf(error) === 'refused' ? 'plan_access_denied' : 'failed' } };
    }
  };

/** Stores the form as a new item, also where it was filled from one that another member has deleted since. */
export const createSchedule = (): AppThunk<Promise<SaveResult>> => (dispatch, getState) => {
  const form = getState().plan.scheduleForm;
  const body = planScheduleUpdateParams(form, 'create');
  logSave({ type: 'create', plan_id: form.planId }, body);
  return dispatch(save(() => create().Plan.createSchedule(form.planId, body)));
};

/** With `force` it overwrites what another member has saved since the form was filled. */
export const updateSchedule =
  (force: boolean): AppThunk<Promise<SaveResult>> =>
  (dispatch, getState) => {
    const form = getState().plan.scheduleForm;
    const { planId, schedId, lastUpdatedAt = '' } = form;
    const body = { ...planScheduleUpdateParams(form, 'update'), force_update: force, last_updated_at: lastUpdatedAt };
    logSave({ type: 'update', plan_id: planId, sched_id: schedId }, body);
    return dispatch(save(() => create().Plan.updateSchedule(planId, schedId, body)));
  };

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
    dispatch(fetchSchedules(planId, 1));
    dispatch(tabLists.outdateOthers([{ isAll: true, tabKey: '' }, ...tabs]));
    for (const tab of new Map(tabs.map((one) => [one.tabKey, one])).values()) {
      dispatch(fetchDateSchedules(planId, 1, tab));
    }
  };
