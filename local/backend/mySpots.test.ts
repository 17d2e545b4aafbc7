/** @jest-environment ./local/testEnvironment.js */
import { mySpotOperations } from '@/api/operations/mySpot';
import { spotOperations } from '@/api/operations/spot';
import { userOperations } from '@/api/operations/user';
import { PRIVATELY_REVIEWED_IG_SPOT, REVIEWED_IG_SPOT } from '../data/igSpots';
import type { Services } from '../launch';
import { startServices } from '../testing';

const HANA = 2;

/**
 * One set of services serves the whole file, so what one test stores is there for the next.
 */
let services: Services;
beforeAll(async () => {
  services = await startServices();
}, 30_000);
afterAll(() => services.stop());

it('keeps the words, checks and photos of a private review from others', async () => {
  const review = (id: number) => services.as('demo@example.com')(userOperations.fetchUserEvaluate, HANA, id);
  // The open review shows its check and one photo, whatever that photo holds. This proves that the
  // blanks below come from privacy and not from a reply that lacks these fields for everyone.
  expect(await review(REVIEWED_IG_SPOT.id)).toMatchObject({ review_slowly: true, spot_evaluate_images: [{}] });
  // The rating stays visible even for a private review.
  expect(await review(PRIVATELY_REVIEWED_IG_SPOT.id)).toMatchObject({
    review_rate: 3,
    review_text: '',
    review_slowly: false,
    spot_evaluate_images: [],
  });
});

it('refuses a review that names an unknown upload, and stores nothing of it', async () => {
  const demo = services.as('demo@example.com');
  const { id } = REVIEWED_IG_SPOT;
  const review = { type: 'IgSpot', spot_id: id, visited: true, images: [{ temp_img_id: -1, display_order: 1 }] };
  await expect(demo(spotOperations.visitEvaluateSpot, review as never)).rejects.toMatchObject({ status: 400 });
  // Null means that no evaluation exists, so the refusal must come before one is made.
  expect(await demo(mySpotOperations.getEvaluate, id)).toBeNull();
});
