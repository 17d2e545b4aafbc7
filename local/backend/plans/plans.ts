import { planOperations, type PlanSummary, type PlanUpdateParams } from '@/api/operations/plan';
import { PLAN_COVER_COUNT } from '../../data/masters';
import { Dating, Level, type Plan } from '../../data/plans';
import { keepUpload } from '../../pictures/uploads';
import { type Caller, group, pageOf, refuse } from '../handlers';
import { newId } from '../state';
import { planReply, planSummary } from './replies';
import {
  changePlan,
  denied,
  mayEdit,
  newExtId,
  nextStamp,
  ownPlan,
  planByLink,
  planState,
  planToEdit,
  planToRead,
  removePlan,
  schedulesOf,
} from './state';

const item = (caller: Caller, plan: Plan) => ({ item: planReply(caller, plan) });

/** Nothing where the body names no cover. */
function coverOf({ image_data, image_template_id: template }: PlanUpdateParams) {
  if (image_data) {
    return keepUpload(Buffer.from(image_data, 'base64')) ?? refuse(400, 'invalid_image', 'Not a picture');
  }
  if (template === undefined) return;
  const isKnown = Number.isInteger(template) && template >= 1 && template <= PLAN_COVER_COUNT;
  return isKnown ? `covers/${template}.svg` : refuse(400, 'invalid_image', 'No such cover');
}

function addPlan({ user }: Caller, content: Pick<Plan, 'title' | 'overview' | 'cover' | 'date_manage_type'>) {
  const plan: Plan = {
    ...content,
    id: newId(),
    ext_id: newExtId(),
    access_level: Level.members,
    members: [user.id],
    readers: [],
    pinnedBy: [],
    last_updated_at: nextStamp(),
  };
  planState.plans.push(plan);
  return plan;
}

/** The files of the photos are shared: none is ever changed or deleted. */
function duplicate(caller: Caller, original: Plan) {
  const { title, overview, cover, date_manage_type } = original;
  const copy = addPlan(caller, { title, overview, cover, date_manage_type });
  for (const schedule of schedulesOf(original)) {
    planState.schedules.push({
      ...structuredClone(schedule),
      id: newId(),
      plan_id: copy.id,
      images: schedule.images.map(({ path }) => ({ id: newId(), path })),
      editors: {},
    });
  }
  return item(caller, copy);
}

function setPinned(caller: Caller, id: number, isPinned: boolean) {
  const plan = planToEdit(caller, id);
  const others = plan.pinnedBy.filter((userId) => userId !== caller.user.id);
  plan.pinnedBy = isPinned ? [...others, caller.user.id] : others;
}

/** Pinned ones first, then the latest trip, then the newest plan. */
const inListOrder = (a: PlanSummary, b: PlanSummary) =>
  Number(b.is_pinned) - Number(a.is_pinned) || (b.start_date ?? '').localeCompare(a.start_date ?? '') || b.id - a.id;

export const plans = group(planOperations, {
  searchPlans(caller, page) {
    const own = planState.plans.filter((plan) => mayEdit(plan, caller.user.id));
    return pageOf(own.map((plan) => planSummary(caller, plan)).sort(inListOrder), page);
  },

  fetchPlan: (caller, id) => item(caller, planToRead(caller, id)),
  fetchPlanByExtId: (caller, extId) => item(caller, planByLink(caller, extId)),
  checkPlanPermission: (caller, id) => void planToEdit(caller, id),

  createPlan(caller, body) {
    const { title, overview = '' } = body;
    const cover = coverOf(body) ?? 'covers/1.svg';
    return item(caller, addPlan(caller, { title, overview, cover, date_manage_type: Dating.unselected }));
  },

  updatePlan(caller, id, body) {
    const plan = planToEdit(caller, id);
    const { title, overview = '' } = body;
    const cover = coverOf(body) ?? plan.cover;
    return item(caller, changePlan(plan, { title, overview, cover }));
  },

  checkPlanHasUpdate: (caller, id, { last_updated_at }) => ({
    has_update: planToEdit(caller, id).last_updated_at !== last_updated_at,
  }),

  deletePlan: (caller, id) => removePlan(ownPlan(caller, id)),

  duplicatePlan: (caller, id) => duplicate(caller, planToRead(caller, id)),
  duplicatePlanByExtId: (caller, extId) => duplicate(caller, planByLink(caller, extId)),

  joinPlanMember(caller, id) {
    const plan = planToRead(caller, id);
    if (!mayEdit(plan, caller.user.id)) {
      if (plan.access_level !== Level.everyone) denied();
      plan.members.push(caller.user.id);
    }
    return item(caller, plan);
  },

  pinnedPlan: (caller, id) => setPinned(caller, id, true),
  unpinnedPlan: (caller, id) => setPinned(caller, id, false),

  resetPlan: (caller, id) => item(caller, changePlan(ownPlan(caller, id), { ext_id: newExtId(), readers: [] })),

  updatePlanAccessLevel(caller, id, { access_level }) {
    if (!Object.values(Level).includes(access_level)) refuse(400, 'invalid_request', 'No such level');
    return item(caller, changePlan(ownPlan(caller, id), { access_level }));
  },
});
