import { planOperations, type PlanReply } from '@/api/operations/plan';
import { section } from '../store';
import { type Caller, found, group, refuse } from './handlers';
import { findUser, newId } from './state';

interface Plan {
  id: number;
  ext_id: string;
  /** 1 the owner alone, 2 the present members, 3 everyone who knows the link. */
  access_level: number;
  title: string;
  overview: string;
  /** Number of a cover picture. */
  cover: number;
  /** The owner comes first. */
  members: number[];
  pinnedBy: number[];
  last_updated_at: string;
}

/** The first belongs to the demo account; the second is open to whoever follows its link. */
const FIRST: Pick<Plan, 'ext_id' | 'access_level' | 'title' | 'overview' | 'members'>[] = [
  { ext_id: 'kyoto2days', access_level: 2, title: '京都 1泊2日', overview: '紅葉と喫茶店めぐり', members: [1, 2] },
  { ext_id: 'kamakura', access_level: 3, title: '鎌倉さんぽ', overview: '晴れたら海まで歩く', members: [2] },
];

const { plans: all } = section('plans', () => ({
  plans: FIRST.map((plan, index): Plan => ({
    ...plan,
    id: index + 1,
    cover: index + 1,
    pinnedBy: [],
    last_updated_at: new Date().toISOString(),
  })),
}));

/** Members always, others as long as it is open to everyone. */
function planOf({ user }: Caller, fits: (plan: Plan) => boolean): Plan {
  const plan = found(all.find(fits), 'Plan');
  if (plan.access_level !== 3 && !plan.members.includes(user.id)) refuse(403, 'plan_access_denied', 'Not open to you');
  return plan;
}

function planReply({ user, picture }: Caller, plan: Plan): { item: PlanReply } {
  const { cover, pinnedBy, members, ...record } = plan;
  const people = members.map((id) => findUser((one) => one.id === id)).filter((one) => one !== undefined);
  const [owner] = people;
  return {
    item: {
      ...record,
      user_id: members[0]!,
      user_name: owner?.display_name ?? '',
      user_image: owner ? picture(owner.image_uri) : '',
      date_manage_type: 0,
      hero_image: picture(`covers/${cover}.svg`),
      members: people.map(({ id, image_uri, display_name }) => ({
        user_id: id,
        hero_image: picture(image_uri),
        role: id === members[0] ? 1 : 2,
        display_name,
      })),
      is_member: members.includes(user.id),
      is_pinned: pinnedBy.includes(user.id),
      links: [],
      date_items: [],
      days_items: [],
      prices: [],
    },
  };
}

export const plans = group(planOperations, {
  duplicatePlanByExtId(caller, extId) {
    const original = planOf(caller, ({ ext_id }) => ext_id === extId);
    const id = newId();
    const copy: Plan = {
      ...original,
      id,
      ext_id: (id * 2_654_435_761).toString(36),
      access_level: 1,
      members: [caller.user.id],
      pinnedBy: [],
      last_updated_at: new Date().toISOString(),
    };
    all.push(copy);
    return planReply(caller, copy);
  },

  fetchPlan: (caller, id) =>
    planReply(
      caller,
      planOf(caller, (plan) => plan.id === id),
    ),

  fetchPlanByExtId: (caller, extId) =>
    planReply(
      caller,
      planOf(caller, ({ ext_id }) => ext_id === extId),
    ),

  joinPlanMember(caller, id) {
    const plan = planOf(caller, (one) => one.id === id);
    if (!plan.members.includes(caller.user.id)) plan.members.push(caller.user.id);
    return planReply(caller, plan);
  },
});
