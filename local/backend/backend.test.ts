/** @jest-environment ./local/testEnvironment.js */
import { readFileSync } from 'node:fs';
import { create } from '@/api/client';
import { DiscoverySearchType, ESearchFilterType, ESearchOrderType, VisitSpotEvaluateParamsTypeEnum } from '@/api/enums';
import * as config from '@/platform/config';
import { fetchIdToken } from '@/platform/identity/tokens';
import { startServices } from '../testing';

// The copy is a plain object, so `Object.assign` can change the address in it. Spreading drops the
// non-enumerable `__esModule`; without it, `import * as` would hand this test a copy of its own,
// and the client would keep the old address.
jest.mock('@/platform/config', () => ({ ...jest.requireActual('@/platform/config'), __esModule: true }));
jest.mock('@/platform/identity/tokens', () => ({ fetchIdToken: jest.fn() }));

let services: Awaited<ReturnType<typeof startServices>>;

// The address is known only once the services run, so it is set before the first request, which is
// the sign-in.
beforeAll(async () => {
  services = await startServices();
  Object.assign(config, { API_BASE_URL: services.url });
  await signIn('demo@example.com');
}, 30_000);
afterAll(() => services.stop());

/**
 * Switches the account for the requests that follow, until the next call: the client asks the
 * mocked `fetchIdToken` for its token. Tests start out as the demo user, so one that switches has
 * to switch back.
 */
async function signIn(email: string) {
  const response = await fetch(`${services.url}/identity`, {
    method: 'POST',
    headers: { 'X-Amz-Target': 'AWSCognitoIdentityProviderService.InitiateAuth' },
    body: JSON.stringify({
      AuthFlow: 'USER_PASSWORD_AUTH',
      ClientId: 'emailclient',
      AuthParameters: { USERNAME: email, PASSWORD: 'outing2026' },
    }),
  });
  const { AuthenticationResult } = await response.json();
  jest.mocked(fetchIdToken).mockResolvedValue(AuthenticationResult.IdToken);
}

const feed = { search_type: DiscoverySearchType.Recommend, genre_ids: [] };
const cards = async (page: number) => (await create().Discovery.searchDiscoverySpots(page, feed)).data.items;
const like = (spot_id: number) =>
  create().Spot.evaluateSpot({ spot_id, like_type: 1, force_update_display_order: true });
/**
 * Ids of the liked spots on the first page, newest first.
 */
const saved = async () => {
  const wanted = { filter_type: ESearchFilterType.Pilvo, order_type: ESearchOrderType.New };
  return (await create().Spot.fetchEvaluateLightSpots(1, wanted)).data.items.map(({ id }) => id);
};

it('keeps what was liked, out of the deck and through a restart, for this user alone', async () => {
  const [first, second] = (await cards(1)).map(({ id }) => id);
  await like(first!);
  await like(second!);
  // What is read from here on must have outlived the process. The address and the token from
  // before the restart have to go on working too.
  await services.restart();

  // The second card was liked last, so it leads.
  expect((await saved()).slice(0, 2)).toEqual([second, first]);
  expect((await cards(1)).map(({ id }) => id)).not.toContain(first);

  await signIn('hana@example.com');
  expect(await saved()).not.toContain(first);
  await signIn('demo@example.com');
});

it('goes on in the same order on the next page, however many cards were swiped', async () => {
  // Both pages are noted before anything is swiped, as the order to compare with.
  const before = [...(await cards(1)), ...(await cards(2))].map(({ id }) => id);
  const page1 = (await cards(1)).map(({ id }) => id);
  // Liked cards leave the deck. If page 2 were cut from what remains, it would begin five cards
  // too late, and those five would never be shown.
  for (const id of page1.slice(0, 5)) await like(id);
  expect([...page1, ...(await cards(2)).map(({ id }) => id)]).toEqual(before);
});

it('shows a published review with its photo to others, until it is withdrawn', async () => {
  const spot_id = 100;
  const form = new FormData();
  const picture = readFileSync('assets/icon.png');
  form.append('image', new Blob([picture]) as never, 'cup.png');
  const sent = await fetch(`${services.url}/api/private/spots/evaluates/upload_evaluate_image`, {
    method: 'POST',
    headers: { authorization: (await fetchIdToken())! },
    body: form,
  });
  // The upload yields only a temporary id; the review sent below ties the picture to itself by it.
  const { temp_img_id } = await sent.json();
  const flags = {
    review_slowly: true,
    review_near_the_station: false,
    review_photo: false,
    review_fashionable: false,
    review_wifi: false,
    review_low_cost: false,
  };
  const visit = {
    ...flags,
    type: VisitSpotEvaluateParamsTypeEnum.Spot,
    spot_id,
    review_rate: 5,
    review_text: 'おいしい',
  };
  const images = [{ temp_img_id, display_order: 1 }];
  const { data } = await create().Spot.visitEvaluateSpot({ ...visit, visited: true, publish: true, images });

  await signIn('hana@example.com');
  // A function, since it is asked twice and answers for whoever is signed in: first Hana, later
  // the author.
  const reviews = async () => (await create().Spot.getSpotReviews(spot_id, 1)).data.items;
  const review = (await reviews()).find(({ id }) => id === data.id);
  expect(review).toMatchObject({ review_text: 'おいしい', review_slowly: true });
  const photo = await fetch(review!.hero_images[0]!);
  // Compared byte by byte, so the picture must come back exactly as it was sent.
  expect(Buffer.from(await photo.arrayBuffer()).equals(picture)).toBe(true);
  expect((await create().Evaluate.fetchVisitedReviews(1)).data.items[0]).toMatchObject({ evaluate_id: data.id });

  await signIn('demo@example.com');
  // The same visit with `visited: false` is what withdraws the review.
  await create().Spot.visitEvaluateSpot({ ...visit, visited: false, images: [] });
  expect((await reviews()).map(({ id }) => id)).not.toContain(data.id);
});

it('says why it refuses', async () => {
  // A bare `fetch`, to reach a path made up for this test.
  const unknown = await fetch(`${services.url}/ja/api/private/teleport`);
  expect(unknown.status).toBe(501);
  expect(await unknown.json()).toEqual({ code: 'not_implemented', message: expect.stringContaining('/teleport') });
  // This leaves the file without a token, so a test added below must sign in first.
  jest.mocked(fetchIdToken).mockResolvedValue(undefined);
  await expect(create().User.getUser('me')).rejects.toMatchObject({ response: { status: 401 } });
});
