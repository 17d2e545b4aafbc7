/** @jest-environment ./local/testEnvironment.js */
import { followOperations as follows } from '@/api/operations/follow';
import { matchingOperations } from '@/api/operations/matching';
import { spotOperations } from '@/api/operations/spot';
import { userOperations } from '@/api/operations/user';
import { startServices } from '../testing';

let services: Awaited<ReturnType<typeof startServices>>;

beforeAll(async () => {
  services = await startServices();
}, 30_000);
afterAll(() => services.stop());

it('matches by the spots that both have swiped, after one "processing" for new swipes', async () => {
  const [newcomer, hana] = [services.as('new@example.com'), services.as('hana@example.com')];
  const match = async () => {
    expect(await newcomer(matchingOperations.fetchMatchingUsers, 1)).toEqual({ result: 'processing' });
    const pages = await Promise.all([1, 2, 3].map((page) => newcomer(matchingOperations.fetchMatchingUsers, page)));
    return pages.flatMap(({ items = [] }) => items);
  };
  expect(await match()).toEqual([]);

  // Spot id, then each user's `like_type` (1 like, 2 nope).
  const swipes = [
    [100, 1, 1],
    [101, 1, 2],
    [102, 2, 1],
    [103, 2, 2],
  ] as const;
  for (const [spot_id, mine, hers] of swipes) {
    await newcomer(spotOperations.evaluateSpot, { spot_id, like_type: mine, force_update_display_order: true });
    await hana(spotOperations.evaluateSpot, { spot_id, like_type: hers, force_update_display_order: true });
  }
  const matches = await match();
  const ratios = matches.map(({ match_ratio }) => match_ratio);
  expect(matches.find(({ id }) => id === 2)?.match_ratio).toBe(0.25);
  expect(ratios).toEqual([...ratios].sort((a, b) => b - a));
  expect(Math.min(...ratios)).toBeGreaterThan(0.1);
}, 30_000);

it('keeps two users apart after a block, whoever of them looks or asks', async () => {
  const [demo, hana] = [services.as('demo@example.com'), services.as('hana@example.com')];
  await demo(userOperations.blockUser, 2);

  for (const search of [follows.searchFollowingUsers, follows.searchUnfollowingUsers, follows.searchFollowers]) {
    const operation = search as typeof follows.searchFollowers;
    expect((await demo(operation, 1, { keyword: 'はな' })).users.map(({ id }) => id)).not.toContain(2);
    expect((await hana(operation, 1, { keyword: 'ひまり' })).users).toEqual([]);
  }
  expect(await hana(follows.follow, { user_id: 1 })).toEqual({ result: 2 });
}, 30_000);
