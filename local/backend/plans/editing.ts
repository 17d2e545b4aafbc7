import {
  planOperations,
  type PlanScheduleUpdateParams as Body,
  type ScheduleImageParams,
  type ScheduleSaveError,
  type ScheduleSaveReply,
} from '@/api/operations/plan';
import { YEN } from '../../data/masters';
import { Dating, daysAfter, type Place, type Plan, type Schedule } from '../../data/plans';
import { keepUpload } from '../../pictures/uploads';
import { type Caller, group, pageOf, refuse } from '../handlers';
import { newId } from '../state';
import { memberReply, placeReply, planReply, scheduleReply } from './replies';
import {
  denied,
  findPlan,
  findSchedule,
  forget,
  mayEdit,
  membersOf,
  nextStamp,
  ownerOf,
  planState,
  planToEdit,
  planToRead,
  releasePhotos,
  schedulesOf,
  updateDating,
} from './state';

const invalid = (what: string) => refuse(400, 'invalid_request', `Not a valid ${what}`);

const dateOf = (date: string) => (Date.parse(date) && daysAfter(date, 0) === date ? date : invalid('date'));

const clockTime = (time?: string) => (time ? time.padStart(5, '0') : null);

/** The backend answers a refused save with status 200 and a list of errors. */
const refusal = (code: ScheduleSaveError['code'], more?: object): ScheduleSaveReply => ({
  errors: [{ code, ...more }],
});

function editablePlan({ user }: Caller, id: number) {
  const plan = findPlan(id);
  return plan && mayEdit(plan, user.id) ? plan : undefined;
}

function refusalOfDating({ date_manage_type: own }: Plan, { date_manage_type: sent }: Body) {
  if (own && sent && own !== sent) return refusal('change_date_manage_type', { next_date_manage_type: own });
}

function placeOf(caller: Caller, body: Body, present: Place | null): Place | null {
  const { placeable_type: type, placeable_id: id, man_latitude: latitude, man_longitude: longitude } = body;
  if (type && id) return placeReply(caller, { type, id }) ? { type, id } : invalid('place');
  if (latitude !== undefined && longitude !== undefined) {
    return { type: 'manual', name: body.man_name ?? '', address: body.man_address ?? '', latitude, longitude };
  }
  return body._delete_place ? null : present;
}

/** An item has just the photos that were sent. Sending one that another member has taken out brings it back. */
function photosOf(plan: Plan, sent: ScheduleImageParams[], present: Schedule['images']): Schedule['images'] {
  const known = [...present, ...planState.releasedPhotos.filter(({ plan_id }) => plan_id === plan.id)];
  return [...sent]
    .sort((a, b) => a.display_order - b.display_order)
    .flatMap((image) => {
      if ('id' in image) {
        const kept = known.find(({ id }) => id === image.id);
        return kept && !image._delete ? { id: kept.id, path: kept.path } : [];
      }
      const path = keepUpload(Buffer.from(image.image_data, 'base64')) ?? invalid('picture');
      return { id: newId(), path };
    });
}

/** What the body makes of an item. Price, times and day that it leaves out are cleared. */
const contentOf = (caller: Caller, plan: Plan, body: Body, present?: Schedule) => ({
  title: body.title ?? '',
  memo: body.memo ?? '',
  icon_type: body.icon_type ?? 0,
  is_allday: !!body.is_allday,
  event_date: body.date_manage_type === Dating.dates && body.event_date ? dateOf(body.event_date) : null,
  event_days: (body.date_manage_type === Dating.dayNumbers && body.event_days) || null,
  start_time: clockTime(body.start_time),
  end_time: clockTime(body.end_time),
  price: body.price ?? null,
  currency_id: body.currency_id ?? present?.currency_id ?? YEN,
  place: placeOf(caller, body, present?.place ?? null),
  images: photosOf(plan, body.images ?? [], present?.images ?? []),
  last_updated_at: nextStamp(present?.last_updated_at),
});

function saved(caller: Caller, plan: Plan, schedule: Schedule): ScheduleSaveReply {
  updateDating(plan);
  return { item: scheduleReply(caller, schedule), plan: planReply(caller, plan) };
}

const DAY = 86_400_000;

/** The item's day as a number, from its date or its day number. Only differences between two of them mean anything. */
const dayOf = ({ event_date, event_days }: Schedule) => (event_date ? Date.parse(event_date) / DAY : event_days);

export const planEditing = group(planOperations, {
  createSchedule(caller, planId, body) {
    const plan = editablePlan(caller, planId);
    if (!plan) return refusal('plan_access_denied');
    const refused = refusalOfDating(plan, body);
    if (refused) return refused;
    const schedule = { ...contentOf(caller, plan, body), id: newId(), plan_id: planId, editors: {} };
    planState.schedules.push(schedule);
    return saved(caller, plan, schedule);
  },

  updateSchedule(caller, planId, id, body) {
    const plan = editablePlan(caller, planId);
    if (!plan) return refusal('plan_access_denied');
    const schedule = findSchedule(plan, id);
    if (!schedule) return refusal('removed_schedule');
    const refused = refusalOfDating(plan, body);
    if (refused) return refused;
    if (body.last_updated_at !== schedule.last_updated_at && !body.force_update) return refusal('has_update');
    const content = contentOf(caller, plan, body, schedule);
    releasePhotos(schedule, content.images);
    return saved(caller, plan, Object.assign(schedule, content));
  },

  updatePlanDate(caller, id, { date }) {
    const plan = planToEdit(caller, id);
    const start = dateOf(date);
    const dated = schedulesOf(plan).filter((schedule) => dayOf(schedule) !== null);
    const firstDay = Math.min(...dated.map((schedule) => dayOf(schedule)!));
    for (const schedule of dated) {
      const event_date = daysAfter(start, dayOf(schedule)! - firstDay);
      if (event_date === schedule.event_date) continue;
      Object.assign(schedule, { event_date, event_days: null, last_updated_at: nextStamp(schedule.last_updated_at) });
    }
    updateDating(plan);
    return { item: planReply(caller, plan) };
  },

  /** Without the owner, whom the plan itself names. */
  fetchPlanMembers(caller, id, page) {
    const plan = planToRead(caller, id);
    const { items, meta } = pageOf(membersOf(plan).slice(1), page);
    return { items: items.map((userId) => ({ ...memberReply(caller, plan, userId), plan_id: id })), meta };
  },

  removePlanMember(caller, id, { user_id }) {
    const plan = planToEdit(caller, id);
    if (user_id === ownerOf(plan)) denied();
    forget(plan, user_id);
    return { plan: planReply(caller, plan) };
  },
});
