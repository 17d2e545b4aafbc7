/** @jest-environment ./local/testEnvironment.js */
import { readFileSync } from 'node:fs';
import { followOperations } from '@/api/operations/follow';
import { igSpotOperations } from '@/api/operations/igSpot';
import { planOperations } from '@/api/operations/plan';
import { spotOperations, type VisitSpotEvaluateParams } from '@/api/operations/spot';
import { userOperations } from '@/api/operations/user';
import { firstIgSpots } from '../data/igSpots';
import { DEMO_PASSWORD, POOLS } from '../identity/pools';
import type { Services } from '../launch';
import { startServices } from '../testing';

const HANA = 2;
const SPOT = 100;
/** The demo account's own plan, of which Hana is a member, and Hana's, of which it is one. */
const [KYOTO, BIRTHDAY] = [1, 9];
const PHOTO = readFileSync('assets/icon.png').toString('base64');

let services: Services;
beforeAll(async () => {
  services = await startServices();
}, 30_000);
afterAll(() => services.stop());

function updateProfile(email: string, change: Record<string, unknown>) {
  const { updateUser } = userOperations;
  const fields = updateUser.parameters.map(({ name }) => (name === 'id' ? 'me' : change[name]));
  return services.as(email)(updateUser, ...(fields as ['me']));
}

const identity = (operation: string, input: object) =>
  fetch(`${services.url}/identity`, {
    method: 'POST',
    headers: { 'x-amz-target': `AWSCognitoIdentityProviderService.${operation}` },
    body: JSON.stringify({ ClientId: POOLS.email.clientId, ...input }),
  });

test('a profile photo must be a picture, and a deleted one leaves no address', async () => {
  const script = { image_data: btoa('<script>alert(1)</script>'), image_type: 'image/png' };
  await expect(updateProfile('sora@example.com', script)).rejects.toMatchObject({ status: 400 });
  expect((await updateProfile('sora@example.com', { _remove_image: true })).image_uri).toBe('');
});

test('nothing of a deleted account stays, and its address is free', async () => {
  const demo = services.as('demo@example.com');
  const hana = services.as('hana@example.com');
  const { image_uri } = await updateProfile('hana@example.com', { image_data: PHOTO, image_type: 'image/png' });
  const othersPhoto = (await updateProfile('demo@example.com', { image_data: PHOTO })).image_uri;
  const review = { type: 'Spot', spot_id: SPOT, visited: true, review_rate: 5, review_text: '最高', publish: true };
  await hana(spotOperations.visitEvaluateSpot, { ...review, images: [] } as unknown as VisitSpotEvaluateParams);
  const igSpot = firstIgSpots(SPOT).find(({ user_id }) => user_id === HANA)!;

  const answers = (request: Promise<unknown>) => request.then(Boolean, ({ status }) => status !== 404 && status);
  const traces = async () => ({
    review: (await demo(spotOperations.getSpotReviews, SPOT, 1)).items.some(({ user_id }) => user_id === HANA),
    friend: (await demo(followOperations.searchFollowingUsers, 1, { keyword: 'はな' })).users.some(
      ({ id }) => id === HANA,
    ),
    member: (await demo(planOperations.fetchPlan, KYOTO)).item.members.some(({ user_id }) => user_id === HANA),
    plan: await answers(demo(planOperations.fetchPlan, BIRTHDAY)),
    igSpot: await answers(demo(igSpotOperations.getIgSpot, igSpot.id)),
    photo: (await fetch(image_uri)).ok,
  });
  const all = (found: boolean) => ({
    review: found,
    friend: found,
    member: found,
    plan: found,
    igSpot: found,
    photo: found,
  });

  expect(await traces()).toEqual(all(true));
  await hana(userOperations.deleteAccount, { comment: '' });
  expect(await traces()).toEqual(all(false));
  expect((await fetch(othersPhoto)).ok).toBe(true);
  await expect(demo(planOperations.fetchPlanSchedules, KYOTO, 1)).resolves.toBeTruthy();

  await expect(hana(userOperations.getUser, 'me')).rejects.toMatchObject({ status: 401 });
  await expect(services.tokensOf('hana@example.com')).rejects.toMatchObject({ status: 400 });
  await identity('SignUp', { Username: 'hana@example.com', Password: DEMO_PASSWORD });
  await fetch(services.url + (await services.mail('hana@example.com')).link);
  const newcomer = await services.as('hana@example.com')(userOperations.getUser, 'me');
  expect(newcomer.registerd_property).toBe(false);
});
