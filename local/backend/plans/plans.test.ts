/** @jest-environment ./local/testEnvironment.js */
import { planOperations as plans } from '@/api/operations/plan';
import { startServices } from '../../testing';

let services: Awaited<ReturnType<typeof startServices>>;
beforeAll(async () => void (services = await startServices()), 30_000);
afterAll(() => services.stop());

const refused = { status: 403 };

it('lets the link read and the level edit, and forgets the readers with the link', async () => {
  const owner = services.as('demo@example.com');
  const member = services.as('hana@example.com');
  const stranger = services.as('sora@example.com');

  await expect(stranger(plans.fetchPlan, 1)).rejects.toMatchObject(refused);
  await stranger(plans.fetchPlanByExtId, 'kyoto2days');
  expect((await stranger(plans.fetchPlanSchedules, 1, 1)).items).toHaveLength(10);
  await expect(stranger(plans.checkPlanPermission, 1)).rejects.toMatchObject(refused);
  await expect(stranger(plans.deleteSchedule, 1, 1)).rejects.toMatchObject(refused);
  await expect(stranger(plans.joinPlanMember, 1)).rejects.toMatchObject(refused);
  await expect(member(plans.deletePlan, 1)).rejects.toMatchObject(refused);

  await owner(plans.resetPlan, 1);
  await expect(stranger(plans.fetchPlan, 1)).rejects.toMatchObject(refused);
  await expect(stranger(plans.duplicatePlanByExtId, 'kyoto2days')).rejects.toMatchObject({ status: 404 });

  await owner(plans.updatePlanAccessLevel, 1, { access_level: 1 });
  await expect(member(plans.checkPlanPermission, 1)).rejects.toMatchObject(refused);
  expect((await member(plans.searchPlans, 1)).items.map(({ id }) => id)).not.toContain(1);
  await owner(plans.updatePlanAccessLevel, 1, { access_level: 2 });
  expect((await member(plans.fetchPlan, 1)).item.is_member).toBe(true);
});
