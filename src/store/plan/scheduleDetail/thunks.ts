import { create } from '@/api/client';
import { failureOf } from '@/api/failure';
import { PlanApiParamCreator } from '@/api/groups';
import { isUnanswered } from '@/api/removals';
import { recordOf, textOf } from '@/api/replies';
import { afterMoves } from '@/store/plan/detail/thunks';
import { changePlan, outcomeOf, type Outcome } from '@/store/plan/requests';
import { actions } from '@/store/plan/scheduleDetail/actions';
import { convertPlanSchedule } from '@/store/plan/scheduleRecords';
import { beginRequest } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { toDate } from '@/utils/dates';

/** The name of an item's loads: a save voids them. */
export const loadsOfSchedule = (schedId: number) => `schedules/${schedId}`;

export const fetchSchedule =
  (planId: number, schedId: number): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) =>
    outcomeOf(async () => {
      const isCurrent = beginRequest(loadsOfSchedule(schedId));
      const { data } = await create().Plan.fetchPlanSchedule(planId, schedId);
      if (!isCurrent()) return;
      const item = convertPlanSchedule(data.item);
      const also = afterMoves(getState(), [item]);
      for (const action of [actions.setRecords([item]), ...also]) dispatch(action);
    });

export const existsSchedule =
  (planId: number, schedId: number): AppThunk<Promise<Outcome>> =>
  () =>
    outcomeOf(() => create().Plan.existsPlanSchedule(planId, schedId));

/** Stores the plan as it is afterwards; the lists are the caller's. */
export const deleteSchedule =
  (planId: number, schedId: number): AppThunk<Promise<Outcome>> =>
  (dispatch) =>
    outcomeOf(async () => {
      const { plan } = (await create().Plan.deleteSchedule(planId, schedId)).data;
      if (plan) await dispatch(changePlan(async () => plan, actions.setPlanRecords));
    });

/** Whether the user has deleted the item, and only the answer was lost. For one that no longer exists. */
export const isDeletedByUser = async (planId: number, schedId: number) =>
  isUnanswered(await PlanApiParamCreator().deleteSchedule(planId, schedId));

/** Another member, who opened the item's editor a short while ago. */
export interface RecentEditor {
  displayName: string;
  visitedAt: Date;
}

export const checkRecentlyVisitor =
  (planId: number, schedId: number): AppThunk<Promise<[Outcome, RecentEditor?]>> =>
  async () => {
    try {
      const { data } = await create().Plan.checkPlanScheduleEditScreenRecentlyVisitor(planId, schedId);
      const { visitor } = recordOf(data);
      if (!visitor) return ['ok'];
      return ['ok', { displayName: textOf(visitor.display_name), visitedAt: toDate(visitor.visited_at) }];
    } catch (error) {
      return [failureOf(error)];
    }
  };
