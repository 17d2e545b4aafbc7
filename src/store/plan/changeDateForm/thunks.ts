import { create } from '@/api/client';
import { actions, DATE_FORM } from '@/store/plan/changeDateForm/slice';
import type { PlanRecord } from '@/store/plan/records';
import { changePlan, loadPlan, outcomeOf, type Outcome } from '@/store/plan/requests';
import { beginRequest } from '@/store/requests';
import type { AppThunk } from '@/store/store';
import { dateFormat, today } from '@/utils/dates';
import { sleep } from '@/utils/sleep';

/** Presets the form with the plan's start date, or today, unless the user has picked a day meanwhile. */
export const fetchPlanStartDate =
  (planId: number): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) =>
    outcomeOf(async () => {
      const isSameForm = beginRequest(DATE_FORM);
      const before = getState().plan.changeDateForm;
      const { startDate } = await dispatch(loadPlan(planId, actions.setRecords));
      if (!isSameForm() || getState().plan.changeDateForm !== before) return;
      dispatch(actions.setDate(dateFormat(getState().appParam.locale, startDate ?? today(), 'yyyy-mm-dd')));
    });

/** In ms. */
const WITHOUT_TABS = 300;

/** Every item has moved, so the plan is without tabs for a moment: its screen drops all lists and builds them anew. */
export const updatePlanStartDate =
  (planId: number, date: string): AppThunk<Promise<Outcome>> =>
  (dispatch) =>
    outcomeOf(async () => {
      const send = async () => (await create().Plan.updatePlanDate(planId, { date })).data.item;
      const withoutTabs = (plans: PlanRecord[]) => actions.setRecords(plans.map((one) => ({ ...one, dateItems: [] })));
      const plan = await dispatch(changePlan(send, withoutTabs));
      await sleep(WITHOUT_TABS);
      dispatch(actions.setRecords([plan]));
    });
