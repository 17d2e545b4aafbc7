import type { Action } from '@reduxjs/toolkit';
import { create } from '@/api/client';
import { failureOf, type Failure } from '@/api/failure';
import type { PlanReply } from '@/api/operations/plan';
import { loadPage, type Page } from '@/store/loadPage';
import { actions as planForm, type PlanForm } from '@/store/plan/planForm/slice';
import { convertPlan, type PlanRecord } from '@/store/plan/records';
import { asChange, beginRequest, entriesChanged, fetchUnchanged } from '@/store/requests';
import type { AppThunk } from '@/store/store';

/** What the plan thunks answer. Only "refused" means that the plan or item is gone, or closed to the user. */
export type Outcome = 'ok' | Failure;

export async function outcomeOf(run: () => Promise<unknown>): Promise<Outcome> {
  try {
    await run();
    return 'ok';
  } catch (error) {
    return failureOf(error);
  }
}

/** `loadPage` for the lists of a plan, which tells the server's refusal from any other failure. */
export const loadPlanPage =
  <Item>(...[list, page, fetchPage, last]: Parameters<typeof loadPage<Item>>): AppThunk<Promise<Outcome>> =>
  async (dispatch) => {
    let failure: Failure = 'failed';
    const noteFailure = (error: unknown) => {
      failure = failureOf(error);
      throw error;
    };
    return (await dispatch(loadPage(list, page, (at) => fetchPage(at).catch(noteFailure), last))) ? 'ok' : failure;
  };

/** Looks through a list, page by page, for what a lost answer would have told of. */
export async function findInPages<Item>(
  fetchPage: (page: number) => Promise<Page<Item>>,
  isWanted: (item: Item) => boolean,
): Promise<Item | undefined> {
  let page: number | null | undefined = 1;
  while (page) {
    const { records, nextPage }: Page<Item> = await fetchPage(page);
    const found = records.find(isWanted);
    if (found) return found;
    page = nextPage;
  }
}

/** The action that takes plans into their table. */
type StoreAction = (plans: PlanRecord[]) => Action;

/** The name of a plan's loads. */
export const loadsOfPlan = (planId: number) => `plans/${planId}`;

type Texts = Pick<PlanForm, 'title' | 'overview'>;

export const hasTextsOf = (plan: Texts, { title, overview }: Texts) =>
  plan.title === title && plan.overview === overview;

/**
 * An open form of that plan goes on from this version, or a change of the user's own would pass for another member's; not
 * if the plan shows a title, overview or cover that another member may have saved.
 */
const stampForm =
  (plan: PlanRecord): AppThunk<void> =>
  (dispatch, getState) => {
    const { original, unanswered } = getState().plan.planForm;
    if (original?.id !== plan.id || original.heroImage !== plan.heroImage) return;
    const own = [original, ...(unanswered?.sent ?? [])];
    if (own.some((texts) => hasTextsOf(plan, texts))) dispatch(planForm.setOriginal(plan));
  };

/** Loads a plan in full and stores it, unless a newer load or a change has overtaken this one. Rejects on failure. */
export const loadPlan =
  (planId: number, store: StoreAction): AppThunk<Promise<PlanRecord>> =>
  async (dispatch, getState) => {
    const isCurrent = beginRequest(loadsOfPlan(planId));
    const { data } = await fetchUnchanged('plans', () => create().Plan.fetchPlan(planId), isCurrent);
    const plan = convertPlan(getState().appParam.locale, data.item);
    // An older plan is better than none: what overtook this load may fail, or bring no tabs.
    const isMissing = !getState().entities.plans[planId]?.dateItems.length;
    if (isCurrent() || isMissing) dispatch(store([plan]));
    if (isCurrent()) dispatch(stampForm(plan));
    return plan;
  };

/** Sends a change and stores the plan that comes back. Rejects on failure. */
export const changePlan =
  (send: () => Promise<PlanReply>, store: StoreAction): AppThunk<Promise<PlanRecord>> =>
  async (dispatch, getState) => {
    const reply = await send();
    const plan = convertPlan(getState().appParam.locale, reply);
    dispatch(asChange(loadsOfPlan(plan.id), store([plan])));
    // Its date decides on its place among the user's plans.
    dispatch(entriesChanged('plans'));
    dispatch(stampForm(plan));
    return plan;
  };
