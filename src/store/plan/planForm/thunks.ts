import { create } from '@/api/client';
import { mayHaveArrived } from '@/api/failure';
import type { PlanReply, PlanUpdateParams } from '@/api/operations/plan';
import { Translator } from '@/i18n/Translator';
import { logEvent } from '@/platform/analytics';
import { fetchPlanPage, noteUnanswered } from '@/store/plan/mypilvo/thunks';
import { actions, PLAN_FORM, type PlanForm, type UnansweredPlan } from '@/store/plan/planForm/slice';
import type { PlanRecord } from '@/store/plan/records';
import {
  changePlan,
  findInPages,
  hasTextsOf,
  loadPlan,
  loadsOfPlan,
  outcomeOf,
  type Outcome,
} from '@/store/plan/requests';
import { beginRequest, changesEnd, joinRequests } from '@/store/requests';
import type { AppThunk } from '@/store/store';

const fill =
  (plan: PlanRecord): AppThunk<void> =>
  (dispatch) => {
    dispatch(actions.setTitle(plan.title));
    dispatch(actions.setOverview(plan.overview));
    dispatch(actions.setCoverImage(undefined));
    dispatch(actions.setOriginal(plan));
    dispatch(actions.setUnanswered(undefined));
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
  (
    form: PlanForm,
    isSameForm: () => boolean,
    send: (body: PlanUpdateParams) => Promise<{ data: { item: PlanReply } }>,
  ): AppThunk<Promise<PlanRecord>> =>
  async (dispatch, getState) => {
    const { title, overview } = form;
    const known = Object.keys(getState().entities.plans).map(Number);
    const { sent, newestId } = form.unanswered ?? { sent: [], newestId: Math.max(0, ...known) };
    try {
      const reply = async () => (await send(planUpdateParams(form))).data.item;
      const plan = await dispatch(changePlan(reply, actions.setRecords));
      if (isSameForm()) dispatch(actions.setTitle(plan.title));
      return plan;
    } catch (error) {
      if (isSameForm() && mayHaveArrived(error)) {
        dispatch(actions.setUnanswered({ sent: [...sent, { title, overview }], newestId }));
      }
      throw error;
    }
  };

/** The plan that an unanswered try has made; nothing where none has arrived. Rejects if nobody can tell. */
const findMade = ({ sent, newestId }: UnansweredPlan) =>
  findInPages(fetchPlanPage, (plan) => {
    const isOurs = sent.some((one) => hasTextsOf(plan, one));
    // Where the user's plans hadn't all been loaded, an older one may be above that id. One just made has no days yet.
    return isOurs && plan.id > newestId && !plan.startDate && !plan.startDays;
  });

/** Gives the new plan's id; nothing on failure. Where an earlier try has left a plan, this one changes that. */
export const createPlan = (): AppThunk<Promise<number | undefined>> => async (dispatch, getState) => {
  const form = getState().plan.planForm;
  const isSameForm = joinRequests(PLAN_FORM);
  logEvent('create_plan', {
    title: form.title,
    image_type: form.coverImage?.type,
    image_tmp_id: templateOf(form) ?? -1,
  });
  const named = { ...form, title: form.title || Translator.t('general.term.plan') };
  try {
    const made = form.unanswered && (await findMade(form.unanswered));
    const { Plan } = create();
    const send = (body: PlanUpdateParams) => (made ? Plan.updatePlan(made.id, body) : Plan.createPlan(body));
    return (await dispatch(save(named, isSameForm, send))).id;
  } catch (error) {
    dispatch(noteUnanswered(error));
    return undefined;
  }
};

export const updatePlanCover =
  (planId: number): AppThunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const form = getState().plan.planForm;
    logEvent('update_plan', {
      plan_id: planId,
      title: form.title,
      image_type: form.coverImage?.type,
      image_tmp_id: templateOf(form),
    });
    const isSameForm = joinRequests(PLAN_FORM);
    const outcome = await outcomeOf(async () => {
      const plan = await dispatch(save(form, isSameForm, (body) => create().Plan.updatePlan(planId, body)));
      if (isSameForm()) dispatch(fill(plan));
    });
    if (outcome === 'failed') void outcomeOf(() => dispatch(readAfterSave(planId, form, isSameForm)));
    return outcome;
  };

/** The save may have been done all the same: whoever closes the form now finds the plan as it is. */
const readAfterSave =
  (planId: number, sent: PlanForm, isSameForm: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const plan = await dispatch(loadPlan(planId, actions.setRecords));
    // Later a new cover may be another member's. So soon after the save it is its own.
    if (sent.coverImage && isSameForm() && hasTextsOf(plan, sent)) dispatch(actions.setOriginal(plan));
  };

/** Whether another member has changed the plan since it filled the form. False where that can't be found out. */
export const checkPlanCoverHasUpdate =
  (planId: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    try {
      // A change of the user's own would pass for another member's until its answer has brought the new stamp.
      await changesEnd(loadsOfPlan(planId));
      // Where none came, the plan itself brings it.
      if (getState().plan.planForm.unanswered) await outcomeOf(() => dispatch(loadPlan(planId, actions.setRecords)));
      const last_updated_at = getState().plan.planForm.original?.lastUpdatedAt;
      return !!(await create().Plan.checkPlanHasUpdate(planId, { last_updated_at })).data.has_update;
    } catch {
      return false;
    }
  };
