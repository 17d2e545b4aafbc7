/** @jest-environment ./local/testEnvironment.js */
import { planOperations as plans, type PlanScheduleUpdateParams } from '@/api/operations/plan';
import { startServices } from '../../testing';

let services: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => void (services = await startServices()), 30_000);
afterAll(() => services.stop());

const body = (fields?: Partial<PlanScheduleUpdateParams>): PlanScheduleUpdateParams => ({
  ...{ title: '散歩', memo: '', icon_type: 0, is_allday: false, date_manage_type: 2, images: [] },
  ...fields,
});

it('refuses a save for its first reason, and lets force override only a newer version', async () => {
  const owner = services.as('demo@example.com');
  const { id: planId } = (await owner(plans.createPlan, { title: '旅' })).item;
  const { item, plan } = await owner(plans.createSchedule, planId, body({ event_days: 2 }));
  const other = (await owner(plans.createSchedule, planId, body({ event_days: 4 }))).item!;
  expect(plan!.date_manage_type).toBe(2);
  const save = async (fields: Partial<PlanScheduleUpdateParams>, as = owner) => {
    const sent = body({ last_updated_at: item!.last_updated_at!, ...fields });
    return (await as(plans.updateSchedule, planId, item!.id, sent)).errors?.[0]?.code;
  };

  const moved = (await owner(plans.updatePlanDate, planId, { date: '2031-02-27' })).item;
  expect(moved).toMatchObject({ date_items: ['2031-02-27', '2031-03-01'], last_updated_at: plan!.last_updated_at });
  expect(await save({ force_update: true })).toBe('change_date_manage_type');
  expect(await save({ date_manage_type: 1 })).toBe('has_update');
  expect(await save({ date_manage_type: 1, force_update: true })).toBeUndefined();
  expect((await owner(plans.fetchPlanSchedule, planId, other.id)).item.event_date).toBe('2031-03-01');

  await owner(plans.deleteSchedule, planId, item!.id);
  expect(await save({ force_update: true })).toBe('removed_schedule');
  expect(await save({ force_update: true }, services.as('sora@example.com'))).toBe('plan_access_denied');

  // Without a dated item the plan may be dated anew.
  expect((await owner(plans.deleteSchedule, planId, other.id)).plan!.date_manage_type).toBe(0);
});

it('pages the members without the owner, whom nobody can remove', async () => {
  const owner = services.as('demo@example.com');
  const pages = await Promise.all([1, 2].map((page) => owner(plans.fetchPlanMembers, 6, page)));
  const ids = pages.flatMap(({ items }) => items.map(({ user_id }) => user_id));
  expect(new Set([1, ...ids]).size).toBe(25);
  expect(ids).toHaveLength(24);

  const member = services.as('hana@example.com');
  await expect(member(plans.removePlanMember, 1, { user_id: 1 })).rejects.toMatchObject({ status: 403 });
  await member(plans.removePlanMember, 1, { user_id: 2 });
  await expect(member(plans.fetchPlan, 1)).rejects.toMatchObject({ status: 403 });
});
