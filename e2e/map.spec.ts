/*
 * Checks that markers, cards and requests of the map agree, on the map tab and for playlists, also
 * when scripts, style or pictures fail to load. `found` ties an action to the search that it sets
 * off and returns both the places found and the body sent, and `placesDrawn` is then compared with
 * those places. Drawing follows the answer with a delay, so the comparisons poll. Where a search
 * must not happen, `countRequests` is started just before the steps in question.
 */
import type { Page } from '@playwright/test';
import type { MapItemReply } from '@/api/operations/shared';
import { countRequests, expect, onScreen, openRoute, test } from './fixtures';

const SEARCH = '/search_by_region_v3';

const mapOf = (page: Page) => {
  // A map on a screen that isn't showing must not mix its markers with those of the one in use.
  const map = page.getByTestId('spot-map').filter({ visible: true });
  const cards = page.getByTestId('map-cards').filter({ visible: true }).getByRole('button');
  const markers = map.locator('.maplibregl-marker');

  /** The places that the next search finds, and what it asked for. */
  const found = async (action: () => Promise<unknown>, path = SEARCH) => {
    // The wait is set up before the action runs. It takes the first answer from this path, so a
    // search still under way from an earlier step has to be awaited beforehand.
    const [reply] = await Promise.all([page.waitForResponse((one) => one.url().endsWith(path)), action()]);
    return { items: (await reply.json()).items as MapItemReply[], asked: reply.request().postDataJSON() };
  };

  return {
    cards,
    markers,
    found,
    /** Single markers and the counts of the bubbles. */
    placesDrawn: () =>
      markers.evaluateAll((all) =>
        all.reduce((sum, one) => sum + Number(one.querySelector('[data-testid=map-bubble]')?.textContent ?? 1), 0),
      ),
    // Drags sideways from just inside the map's corner; a positive number moves the ground to the
    // right.
    async pan(by: number) {
      const { x, y } = (await map.boundingBox())!;
      await page.mouse.move(x + 10, y + 10);
      await page.mouse.down();
      await page.mouse.move(x + 10 + by, y + 10, { steps: 4 });
      await page.mouse.up();
    },
  };
};

test('the tab: markers, cards and filter tell of one search, also through a visit to a spot and a failure', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  const { button, text, field } = onScreen(page);
  const { cards, markers, found, placesDrawn, pan } = mapOf(page);

  const all = await found(() => button('マップ').click());
  expect(all.items.length).toBeGreaterThan(50);
  // Two kinds of place can share a number, here 5, and must both be kept.
  expect(all.items.map(({ key }) => key)).toEqual(expect.arrayContaining(['spot_5', 'igspot_5']));
  await expect.poll(placesDrawn).toBe(all.items.length);

  await button('フィルタ').click();
  await page.getByRole('checkbox', { name: /^\W*カフェ$/ }).click();
  await page.getByRole('radio', { name: '4.0以上' }).click();
  // Saving searches as well. Its answer is awaited here, so that the next line gets the one for
  // the move.
  await found(() => button('保存').click());
  const cafes = await found(() => pan(40));
  expect(cafes.asked).toMatchObject({ genre_ids: [101], gm_rating: 4 });
  await expect.poll(placesDrawn).toBe(cafes.items.length);
  // The cards must match the answer in number and in order.
  await expect(cards).toHaveText(cafes.items.map(({ name }) => new RegExp(name)));

  // The spot's page and the way back search for nothing: only the move after them does.
  const searches = countRequests(page, 'POST', SEARCH);
  const { name } = cafes.items[1]!;
  await markers.filter({ hasText: name }).getByRole('button').press('Enter');
  await expect(cards.nth(1)).toHaveAttribute('aria-pressed', 'true');
  const before = await markers.filter({ hasText: name }).boundingBox();
  await cards.nth(1).click();
  await expect(cards).toHaveCount(0);
  await button('戻る').click();
  await expect(cards.nth(1)).toHaveAttribute('aria-pressed', 'true');
  // The marker at the same point of the screen means that the map has come back with the same
  // centre and zoom.
  await expect.poll(() => markers.filter({ hasText: name }).boundingBox()).toEqual(before);
  const { items } = await found(() => pan(20));
  expect(searches.times).toBe(1);

  await page.route(`**${SEARCH}`, (route) => route.abort());
  await button('行きたい').click();
  await expect(page.getByTestId('banner')).toBeVisible();
  // A failed search leaves the places of the last good one in sight.
  await expect(cards).toHaveCount(items.length);
  await page.unroute(`**${SEARCH}`);
  // The filter chosen while the search failed is kept, and joins the rating set earlier.
  expect((await found(() => pan(40))).asked).toMatchObject({ filter_type: 'pilvo', gm_rating: 4 });

  await button('エリア、駅、スポット名').click();
  await field('エリア、駅、スポット名').fill('元町');
  const moved = await found(() => page.getByRole('button', { name: /^元町\s*兵庫/ }).click());
  // One decimal place means a western edge less than 0.05 degrees from 135.18.
  expect(moved.asked.sw.longitude).toBeCloseTo(135.18, 1);
  await expect(text('表示できるスポットがありません')).toBeVisible();

  // A turned phone is searched for what it shows now.
  const { ne, sw } = (await found(() => page.setViewportSize({ width: 844, height: 390 }))).asked;
  expect(ne.longitude - sw.longitude).toBeGreaterThan(ne.latitude - sw.latitude);
});

test('the tab opens on a given spot, and a long playlist on all of its spots', async ({ page, signedIn }) => {
  await signedIn();
  const { button } = onScreen(page);
  const { cards, markers, found, placesDrawn, pan } = mapOf(page);

  const item = { key: 'igspot_1', latitude: 35.0011, longitude: 135.7788 };
  // A search over a wider area may come first. Only one whose eastern edge lies west of 136 fits
  // the given spot at 135.7788.
  const asked = page.waitForRequest((one) => one.url().endsWith(SEARCH) && one.postDataJSON().ne.longitude < 136);
  await openRoute(page, 'app/map/main', { item, isPremium: true });
  expect((await asked).postDataJSON().filter_type).toBe('premium');

  // Without animation the fit ends at once, and must search all the same.
  await page.emulateMedia({ reducedMotion: 'reduce' });
  const path = '/search_playlist_by_region';
  const open = () => openRoute(page, 'playlist/map', { playlistId: 900001, searchType: 'display-range' });
  expect((await found(open, path)).items).toHaveLength(250);
  await page.emulateMedia({ reducedMotion: null });
  await expect.poll(placesDrawn).toBe(250);
  // All 250 places are on the map, but only part of their cards may be in the page at one time.
  expect(await cards.count()).toBeLessThan(50);

  // A tap on the largest bubble leads to all of its places.
  const bubbles = page.getByTestId('map-bubble').filter({ visible: true });
  const counts = (await bubbles.allTextContents()).map(Number);
  const most = Math.max(...counts);
  // The key goes to the bubble's parent, the element that takes the press. The closer view must
  // find at least the bubble's own places, but no longer the whole playlist.
  const { items } = await found(() => bubbles.nth(counts.indexOf(most)).locator('..').press('Enter'), path);
  expect(items.length).toBeGreaterThanOrEqual(most);
  expect(items.length).toBeLessThan(250);
  await button('閉じる').click();

  // This playlist comes whole from another path, so neither the drag nor the move to a card may
  // search by region.
  const searches = countRequests(page, 'POST', path);
  const small = await found(
    () => openRoute(page, 'playlist/map', { playlistId: 900002, searchType: 'batch' }),
    '/search_playlist',
  );
  await expect.poll(placesDrawn).toBe(small.items.length);
  await pan(100);
  // The first move has ended by the time that the second one brings its marker to the middle.
  await cards.first().click();
  await expect(async () => {
    const { x, width } = (await markers.filter({ hasText: small.items[0]!.name }).boundingBox())!;
    // The middle of the screen, to within half a pixel; it is tried again until the map has come
    // to rest.
    expect(x + width / 2).toBeCloseTo(195, 0);
  }).toPass();
  expect(searches.times).toBe(0);
});

test('a lost script is fetched again where it was needed; one that a new version has replaced loads the page anew', async ({
  page,
  signedIn,
}) => {
  await signedIn();
  const { button } = onScreen(page);
  // The title is set by hand and lasts only as long as this document, so it tells whether the page
  // has been loaded anew.
  await page.evaluate(() => (document.title = 'first page'));

  await page.route(/\/maplibre-gl-\w+\.js/, (route) => route.abort(), { times: 1 });
  await button('マップ').click();
  await button('再試行').click();
  await expect(mapOf(page).markers).not.toHaveCount(0);

  // The page that the server has now names other scripts.
  await page.route('/', async (route) => {
    // A real load gets the true page. Only the app's own look at `/` is told of another script
    // name.
    if (route.request().isNavigationRequest()) return route.fallback();
    const answer = await route.fetch();
    await route.fulfill({ response: answer, body: (await answer.text()).replace(/index-\w+/, 'index-next') });
  });
  await page.route(/\/Language-/, (route) => route.fulfill({ status: 404 }));
  await openRoute(page, 'app/settings/language');
  // The missing script alone must not reload the page; that waits for the user's press.
  await expect(page).toHaveTitle('first page');
  await expect(async () => {
    // A slow reload may have begun with the press before.
    if ((await page.title()) === 'first page') await button('再読み込み').click({ timeout: 1000 });
    await expect(page).not.toHaveTitle('first page', { timeout: 1000 });
  }).toPass();
  await expect(button('ホーム')).toBeVisible();
});

test('without its ground a map still shows the places; ground, credit and pictures follow once the network is back', async ({
  page,
  context,
  services,
  signedIn,
}) => {
  await signedIn();
  const { cards, markers } = mapOf(page);
  // Going offline and back makes the browser announce a connection, upon which the app should
  // fetch what it lacks.
  const reconnect = async () => {
    await context.setOffline(true);
    await context.setOffline(false);
  };
  const picture = cards.first().locator('img');
  // A picture that failed also counts as complete, but has no width. While it loads the result is
  // false, so the polls go on.
  const stateOf = (image: HTMLImageElement) => image.complete && (image.naturalWidth ? 'shown' : 'missing');

  const lost = /\/map\/style\.json|\/pictures\//;
  await page.route(lost, (route) => route.abort());
  await onScreen(page).button('マップ').click();
  await expect(markers).not.toHaveCount(0);
  await expect.poll(() => picture.evaluate(stateOf)).toBe('missing');

  await page.unroute(lost);
  await page.route('**/map/style.json', async (route) => {
    const style = await (await route.fetch()).json();
    style.sources.sea.attribution = '<a href="/outside/credit">© 地図の会</a>';
    await route.fulfill({ json: style });
  });
  // The style comes, and then a part of the ground is lost.
  await services.fault({ kind: 'drop', path: '/map/sea', times: 1 });
  // The first reconnection brings the style but loses the sea; the second must fetch the sea
  // again.
  await Promise.all([page.waitForEvent('requestfailed', (one) => one.url().endsWith('/map/sea.json')), reconnect()]);
  await Promise.all([page.waitForResponse('**/map/sea.json'), reconnect()]);
  await expect.poll(() => picture.evaluate(stateOf)).toBe('shown');
  // The credit has to open in a window of its own, so that the map and its markers stay.
  await Promise.all([page.waitForEvent('popup'), page.getByRole('link', { name: '© 地図の会' }).click()]);
  await expect(markers).not.toHaveCount(0);
});
