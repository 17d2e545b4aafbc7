import { planOperations } from '@/api/operations/plan';
import type { Plan, Schedule } from '../../data/plans';
import { type Caller, found, group, pageOf } from '../handlers';
import { userOf } from '../state';
import { mapItems, planReply, scheduleReply } from './replies';
import {
  findSchedule,
  mayEdit,
  planState,
  planToEdit,
  planToRead,
  releasePhotos,
  schedulesOf,
  updateDating,
} from './state';

/** In ms. Who opened an item's editor longer ago is taken to have left it. */
const EDITING_TIME = 5 * 60_000;

const scheduleIn = (plan: Plan, id: number) => found(findSchedule(plan, id), 'Schedule');

function schedulePage(caller: Caller, schedules: Schedule[], page: number) {
  const { items, meta } = pageOf(schedules, page);
  return { items: items.map((schedule) => scheduleReply(caller, schedule)), meta };
}

export const schedules = group(planOperations, {
  fetchPlanSchedules: (caller, planId, page) => schedulePage(caller, schedulesOf(planToRead(caller, planId)), page),

  fetchPlanSchedulesByDate(caller, planId, { page, date_manage_type, date, days }) {
    const isOfDay = (one: Schedule) =>
      date_manage_type === 'date' ? one.event_date === date : one.event_days === days;
    return schedulePage(caller, schedulesOf(planToRead(caller, planId)).filter(isOfDay), page);
  },

  fetchPlanSchedule: (caller, planId, id) => ({
    item: scheduleReply(caller, scheduleIn(planToRead(caller, planId), id)),
  }),

  existsPlanSchedule: (caller, planId, id) => void scheduleIn(planToRead(caller, planId), id),

  /** The map's box is ignored: the app fits its map to the first answer, which therefore has to hold the whole trip. */
  searchPlanMapItemsByRegion: (caller, id) => ({
    items: schedulesOf(planToRead(caller, id)).flatMap((schedule) => mapItems(caller, schedule)),
  }),

  deleteSchedule(caller, planId, id) {
    const plan = planToEdit(caller, planId);
    const schedule = scheduleIn(plan, id);
    releasePhotos(schedule);
    planState.schedules = planState.schedules.filter((one) => one !== schedule);
    updateDating(plan);
    return { plan: planReply(caller, plan) };
  },

  checkPlanScheduleHasUpdate: (caller, planId, id, { last_updated_at }) => ({
    has_update: scheduleIn(planToEdit(caller, planId), id).last_updated_at !== last_updated_at,
  }),

  startEdittingPlanSchedule(caller, planId, id) {
    scheduleIn(planToEdit(caller, planId), id).editors[caller.user.id] = new Date().toISOString();
  },

  checkPlanScheduleEditScreenRecentlyVisitor(caller, planId, id) {
    const plan = planToEdit(caller, planId);
    const [latest] = Object.entries(scheduleIn(plan, id).editors)
      .map(([userId, at]) => ({ userId: Number(userId), at }))
      .filter(({ userId }) => userId !== caller.user.id && mayEdit(plan, userId))
      .filter(({ at }) => Date.now() - Date.parse(at) < EDITING_TIME)
      .sort((a, b) => b.at.localeCompare(a.at));
    return { visitor: latest ? { display_name: userOf(latest.userId).display_name, visited_at: latest.at } : null };
  },
});
