import { create } from '@/api/client';
import { endedAccess } from '@/api/operation';
import { convertMembers } from '@/store/plan/records';
import { changePlan, loadPlanPage, outcomeOf, type Outcome } from '@/store/plan/requests';
import { actions, memberList } from '@/store/planMembers/slice';
import type { AppThunk } from '@/store/store';

export const fetchMembers = (planId: number, page: number) =>
  loadPlanPage(memberList, page, async (page) => {
    const { data } = await create().Plan.fetchPlanMembers(planId, page);
    return { records: convertMembers(planId, data.items), nextPage: data.meta?.next_page };
  });

/** With the user's own id it is the user who leaves. */
export const removeMember =
  (planId: number, userId: number): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) =>
    outcomeOf(async () => {
      const settings = userId === getState().user.user.id ? endedAccess : undefined;
      const { plan } = (await create().Plan.removePlanMember(planId, { user_id: userId }, settings)).data;
      if (plan) await dispatch(changePlan(async () => plan, actions.setPlanRecords));
      dispatch(memberList.actions.removeRecord(`${planId}-${userId}`));
    });
