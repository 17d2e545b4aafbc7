import { create } from '@/api/client';
import { mayHaveArrived } from '@/api/failure';
import type { PlanReply, PlanUpdateParams } from '@/api/operations/plan';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { fetchPlanPage, noteUnanswered } from '@/store/plan/mypilvo/thunks';
import { actions, PLAN_FORM, type PlanForm, type UnansweredPlan } from '@/store/plan/planForm/slice';
import type { PlanRecord } from '@/store/plan/records';
import { changePlan, findInPages, loadPlan, loadsOfPlan, outcomeOf, type Outcome } from '@/store/plan/requests';
import { beginRequest, changesEnd, joinRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';

const fill =
  (plan: PlanRecord): AppThunk<void> =>
  (dispatch) => {
    dispatch(actions.setTitle(plan.title));
    dispatch(actions.setOverview(plan.overview));
    dispatch(actions.setCoverImage(undefined));
    dispatch(actions.setOriginal(plan));
  };

/** Loads a plan into the form. A late reply still stores its plan, but leaves a form that has moved on alone. */
export const fetchPlanCover =
  (planId: number): AppThunk<Promise<Outcome>> =>
  (dispatch) =>
    outcomeOf(async () => {
      const isSameForm = beginRequest(PLAN_FORM);
      const plan = await dispatch(loadPlan(planId, actions.setRecords));
      if (isSameForm()) dispatch(fill(plan));
    });

const planUpdateParams = ({ title, overview, coverImage: cover }: PlanForm): PlanUpdateParams => ({
  title,
  overview,
  ...(cover?.type === 'manual' && { image_data: cover.data, image_type: cover.mime }),
  ...(cover?.type === 'template' && { image_template_id: cover.id }),
});

const templateOf = ({ coverImage }: PlanForm) => (coverImage?.type === 'template' ? coverImage.id : undefined);

const save =
  (send: () => Promise<{ data: { item: PlanReply } }>): AppThunk<Promise<PlanRecord>> =>
  async (dispatch) => {
    const isSameForm = joinRequests(PLAN_FORM);
    const plan = await dispatch(changePlan(async () => (await send()).data.item, actions.setRecords));
    if (isSameForm()) dispatch(actions.setTitle(plan.title));
    return plan;
  };

/** The plan that an unanswered try has made; nothing where none has arrived. Rejects if nobody can tell. */
const findMade = ({ texts, newestId }: UnansweredPlan) =>
  findInPages(fetchPlanPage, (plan) => {
    const isOurs = texts.some(({ title, overview }) => plan.title === title && plan.overview === overview);
    // Where the user's plans hadn't all been loaded, an older one may be above that id. One just made has no days yet.
    return isOurs && plan.id > newestId && !plan.startDate && !plan.startDays;
  });

/** Gives the new plan's id; nothing on failure. Where an earlier try has left a plan, this one changes that. */
export const createPlan = (): AppThunk<Promise<number | undefined>> => async (dispatch, getState) => {
  const { plan: state, entities } = getState();
  const form = state.planForm;
  const isSameForm = joinRequests(PLAN_FORM);
  logEvent('create_plan', {
    title: form.title,
    image_type: form.coverImage?.type,
    image_tmp_id: templateOf(form) ?? -1,
  });
  const body = planUpdateParams({ ...form, title: form.title || Translator.t('general.term.plan') });
  const known = Object.keys(entities.plans).map(Number);
  let tries = form.unanswered ?? { texts: [], newestId: Math.max(0, ...known) };
  try {
    const made = form.unanswered && (await findMade(form.unanswered));
    tries = { ...tries, texts: [...tries.texts, { title: body.title, overview: form.overview }] };
    const { Plan } = create();
    return (await dispatch(save(() => (made ? Plan.updatePlan(made.id, body) : Plan.createPlan(body))))).id;
  } catch (error) {
    if (isSameForm() && mayHaveArrived(error)) dispatch(actions.setUnanswered(tries));
    dispatch(noteUnanswered(error));
    return undefined;
  }
};

export const updatePlanCover =
  (planId: number): AppThunk<Promise<Outcome>> =>
  (dispatch, getState) => {
    const form = getState().plan.planForm;
    logEvent('update_plan', {
      plan_id: planId,
      title: form.title,
      image_type: form.coverImage?.type,
      image_tmp_id: templateOf(form),
    });
    return outcomeOf(async () => {
      const isSameForm = joinRequests(PLAN_FORM);
      const plan = await dispatch(save(() => create().Plan.updatePlan(planId, planUpdateParams(form))));
      if (isSameForm()) dispatch(fill(plan));
    });
  };

/** Whether another member has changed the plan since it filled the form. False where that can't be found out. */
export const checkPlanCoverHasUpdate =
  (planId: number): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    try {
      // A change of the user's own would pass for another member's until its answer has brought the new stamp.
      await changesEnd(loadsOfPlan(planId));
      const last_updated_at = getState().plan.planForm.original?.lastUpdatedAt;
      return !!(await create().Plan.checkPlanHasUpdate(planId, { last_updated_at })).data.has_update;
    } catch {
      return false;
    }
  };
