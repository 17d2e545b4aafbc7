import { create } from '@/api/client';
import { failureOf } from '@/api/failure';
import type { ScheduleImageParams } from '@/api/operations/plan';
import { findInPages } from '@/store/plan/requests';
import { planScheduleUpdateParams, type Purpose } from '@/store/plan/scheduleForm/params';
import { formOf, isLive, type ScheduleForm, type UnansweredSave } from '@/store/plan/scheduleForm/records';
import { convertPlanSchedule, convertPlanSchedules, type ScheduleRecord } from '@/store/plan/scheduleRecords';

/** What an item holds, told alike before and after it is stored. A new photo has no id yet, so photos only count. */
function contentOf(form: ScheduleForm) {
  const { start_time, end_time, ...body } = planScheduleUpdateParams({ ...form, isDeletePlace: false }, 'create');
  return JSON.stringify({
    ...body,
    price: form.price || 0,
    times: [start_time, end_time].map((time) => time?.padStart(5, '0')),
    images: form.images.filter(isLive).length,
  });
}

/** What the next save has to know of one that got no answer. `arrived` is the item if an earlier one has left it. */
export const unansweredSave = (
  form: ScheduleForm,
  purpose: Purpose,
  known: string[],
  arrived?: ScheduleRecord,
): UnansweredSave => {
  const earlier = form.unanswered?.purpose === purpose ? form.unanswered : undefined;
  return {
    purpose,
    schedId: purpose === 'update' ? form.schedId : (arrived?.id ?? earlier?.schedId),
    contents: [...(earlier?.contents ?? []), contentOf(form)],
    known: earlier?.known ?? known,
  };
};

/** The item as an unanswered save of this form has left it; nothing where none has arrived. Rejects if nobody can tell. */
export async function findArrived(form: ScheduleForm, purpose: Purpose): Promise<ScheduleRecord | undefined> {
  const { planId, unanswered } = form;
  if (unanswered?.purpose !== purpose) return;
  const { schedId, contents, known } = unanswered;
  const isOurs = (item: ScheduleRecord) => contents.includes(contentOf({ ...form, ...formOf(item) }));

  if (schedId) {
    try {
      const item = convertPlanSchedule((await create().Plan.fetchPlanSchedule(planId, schedId)).data.item);
      return isOurs(item) ? item : undefined;
    } catch (error) {
      if (failureOf(error) === 'refused') return;
      throw error;
    }
  }
  const fetchPage = async (page: number) => {
    const { data } = await create().Plan.fetchPlanSchedules(planId, page);
    return { records: convertPlanSchedules(data.items), nextPage: data.meta?.next_page };
  };
  return findInPages(fetchPage, (item) => !known.includes(String(item.id)) && isOurs(item));
}

/** The photos that the unanswered save has stored: the next one sends them again, so these have to go. */
export function surplusImages(form: ScheduleForm, arrived?: ScheduleRecord): ScheduleImageParams[] {
  const named = form.images.flatMap((image) => (image.isNew ? [] : image.id));
  const surplus = arrived?.images.filter(({ id }) => !named.includes(id)) ?? [];
  return surplus.map(({ id }) => ({ id, _delete: true, display_order: 0 }));
}
