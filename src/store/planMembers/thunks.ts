import { create } from '@/api/client';
import { failureOf, type Failure } from '@/api/failure';
import { itemsOf } from '@/api/replies';
import { loadPage } from '@/store/loadPage';
import { convertPlanMember } from '@/store/plan/records';
import { changePlan, outcomeOf, type Outcome } from '@/store/plan/requests';
import { actions, memberList } from '@/store/planMembers/slice';
import type { AppThunk } from '@/store/store';

export const fetchMembers =
  (planId: number, page: number): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    let failure: Failure = 'failed';
    async function fetchPage() {
      try {
        const { data } = await create().Plan.fetchPlanMembers(planId, page);
        const records = itemsOf(data.items, (member) => convertPlanMember(planId, member));
        return { records, nextPage: data.meta?.next_page };
      } catch (error) {
        failure = failureOf(error);
        throw error;
      }
    }
    return (await dispatch(loadPage(memberList, page, fetchPage))) ? 'ok' : failure;
  };

/** With the user's own id it is the user who leaves. */
export const removeMember =
  (planId: number, userId: number): AppThunk<Promise<Outcome>> =>
  (dispatch) =>
    outcomeOf(async () => {
      const send = async () => (await create().Plan.removePlanMember(planId, { user_id: userId })).data.plan;
      await dispatch(changePlan(send, actions.setPlanRecords));
      dispatch(actions.removeRecord(`${planId}-${userId}`));
    });
