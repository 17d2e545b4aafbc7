/*
 * Drives the swipe deck by touch and by button, and compares what the user sees with what reaches
 * the backend. `watchFeed` sits between the app and the server: it shapes the pages of one feed
 * and keeps the names of its cards, so that a test can expect a card by its index. `finger`
 * supplies the gestures and keeps the stroke, the lift and the wait apart, for tests that act in
 * between. The feed has to be watched before `signedIn`, or its first page would pass without
 * being noted.
 */
import type { Page } from '@playwright/test';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { expect, fingerOn, onScreen, test } from './fixtures';

const WAYS = { right: [260, 0], left: [-260, 0], up: [0, -420], down: [0, 420] } as const;

/** A finger on the deck. It ends each move further than half way, so that the card flies at any speed. */
async function finger(page: Page) {
  const touch = await fingerOn(page);

  async function drag([dx, dy]: readonly [number, number], { pause = 8 } = {}) {
    // The stroke is centred on (195, 360): for `right` x runs from 65 to 325, for `up` y runs from
    // 570 to 150.
    const [x, y] = [195 - dx / 2, 360 - dy / 2];
    await touch('touchStart', x, y);
    // With the default pause the sixteen moves take at least 128 ms, with a pause of 30 at least
    // 480 ms. The finger is still down afterwards, until `lift`.
    for (let step = 1; step <= 16; step++) {
      await touch('touchMove', x + (dx * step) / 16, y + (dy * step) / 16);
      await page.waitForTimeout(pause);
    }
  }
  const lift = () => touch('touchEnd');
  /** Until the deck takes the next one. */
  const settle = () => page.waitForTimeout(700);
  return {
    drag,
    lift,
    settle,
    async swipe(way: keyof typeof WAYS, options?: { pause?: number }) {
      await drag(WAYS[way], options);
      await lift();
      await settle();
    },
  };
}

const FEED = '**/discovery/search_v4?page=*';

/** Shapes the pages of the feed on show, and tells its cards in their order. */
async function watchFeed(page: Page, cardsOf: (items: DiscoveryItem[], pageNumber: number) => DiscoveryItem[]) {
  const pages: number[] = [];
  const names: string[] = [];
  await page.route(FEED, async (route) => {
    const response = await route.fetch();
    // The feeds share one address, so the body tells which one is asked for. Other feeds and
    // failed answers pass unchanged and leave no names.
    const isShownFeed = route.request().postDataJSON().search_type === 'recommend';
    if (!isShownFeed || !response.ok()) return route.fulfill({ response });
    const number = Number(new URL(route.request().url()).searchParams.get('page'));
    const reply = await response.json();
    reply.items = cardsOf(reply.items, number);
    // Whatever the server holds, the feed ends after page 2.
    reply.next_page = number === 1 ? 2 : null;
    pages.push(number);
    names.push(...reply.items.map(({ name }: DiscoveryItem) => name));
    return route.fulfill({ response, json: reply });
  });
  // Both arrays go on growing after the return, so callers must read or empty these very arrays
  // and not copy them.
  return { pages, names };
}

const firstCard = (page: Page) => expect(onScreen(page).button('行きたい')).toBeVisible();

test('what the backend records is what the user sees happen', async ({ page, signedIn }) => {
  const { button } = onScreen(page);
  const recorded: string[] = [];
  const idOf = new Map<number, string>();
  page.on('requestfinished', (request) => {
    if (request.method() !== 'POST') return;
    // A POST without a body gives null here, which can't be taken apart.
    const { spot_id, like_type } = request.postDataJSON() ?? {};
    // `/evaluated` doesn't end with `/evaluate`, so one request never leaves two entries.
    if (request.url().endsWith('/evaluate')) recorded.push(`${like_type === 1 ? 'like' : 'nope'} ${idOf.get(spot_id)}`);
    if (request.url().endsWith('/evaluated')) recorded.push(`seen ${idOf.get(spot_id)}`);
  });
  const { names } = await watchFeed(page, (items) => {
    for (const { id, name } of items) idOf.set(id, name);
    return items;
  });
  await signedIn({ device: { shownSwipeBackGuideModal: false } });
  await firstCard(page);
  const { drag, lift, settle, swipe } = await finger(page);
  const top = (index: number) => expect(button(names[index]!)).toBeVisible();

  await top(0);
  await swipe('right');
  await top(1);
  await swipe('left', { pause: 30 });
  // The guide, marked as not yet shown at sign-in, comes up with this first swipe to the left and
  // has to be closed before the next card can be used.
  await button('OK').click();
  await expect(button('OK')).toBeHidden();
  await top(2);
  await swipe('up');
  await top(3);
  // Swiping down brings back the card that went up, and it is then rated by button. That is why c
  // stands twice in the record, first as seen and then as liked.
  await swipe('down');
  await top(2);
  await button('行きたい').click();
  await settle();
  await top(3);

  // By finger and by button at once, and twice in a row: one card each.
  await drag(WAYS.right);
  await button('行きたい').click();
  await lift();
  await settle();
  await top(4);
  // The second click comes while the first card is leaving. It must not rate the card below, so
  // the record ends with a single `nope`.
  await button('興味なし').dblclick();
  await settle();
  await top(5);

  const [a, b, c, d, e] = names;
  await expect
    .poll(() => recorded)
    .toEqual([`seen ${a}`, `like ${a}`, `nope ${b}`, `seen ${c}`, `like ${c}`, `like ${d}`, `nope ${e}`]);

  // Emptied in place, because the route handler still pushes to this array. After the reload it
  // holds only what the backend offers anew, without the five rated cards.
  names.length = 0;
  await page.reload();
  await expect.poll(() => names.length).toBeGreaterThan(0);
  for (const name of [a, b, c, d, e]) expect(names).not.toContain(name);
});

test('pages follow each other, and each feed goes on where it was left', async ({ page, signedIn }) => {
  const { button } = onScreen(page);
  const { pages, names } = await watchFeed(page, (items, number) => (number === 1 ? items : items.slice(0, 2)));
  await signedIn();
  await firstCard(page);
  const { drag, lift, swipe, settle } = await finger(page);
  const top = (index: number) => expect(button(names[index]!)).toBeVisible();

  for (let card = 0; card < 4; card++) await swipe('right');
  // Twelve cards make up the whole feed, two of them from page 2, so page 1 has ten. With six left
  // nothing more is asked for; the fifth swipe leaves five and page 2 is fetched.
  expect(pages).toEqual([1]);
  await swipe('right');
  await expect.poll(() => pages).toEqual([1, 2]);
  await top(5);

  // The sixth card still flies when the user turns to another feed.
  await drag(WAYS.right);
  await lift();
  await page.getByRole('tab', { name: '東京' }).click();
  await expect(button(names[6]!)).toBeHidden();
  await page.getByRole('tab', { name: '人気' }).click();
  await top(6);

  for (let card = 6; card < 12; card++) {
    await top(card);
    await button('行きたい').click();
    await settle();
  }
  await expect(button('同じ条件でもう一度')).toBeVisible({ timeout: 1000 });
  // Who doesn't see it hears that the last press has brought no further card.
  await expect(page.locator('[aria-live]')).toContainText('すべてのスポット');
  expect(pages).toEqual([1, 2]);
  await button('同じ条件でもう一度').click();
  // Names of a new round would be added at the end, so index 0 still means the very first card.
  await top(0);
});

test('without a network the deck goes on, and says so', async ({ page, services, signedIn }) => {
  const { button, text } = onScreen(page);
  const { names } = await watchFeed(page, (items) => items.slice(0, 6));
  await signedIn();
  await firstCard(page);
  const { drag, lift, settle, swipe } = await finger(page);
  // Waits for handlers at work, since a `route.fetch` cut off by the fault would throw in them.
  // `names` stays as it is from here on.
  await page.unrouteAll({ behavior: 'wait' });
  let asked = 0;
  page.on('request', (request) => {
    if (request.url().includes('search_v4')) asked += 1;
  });

  await drag(WAYS.right);
  // The connection goes while the finger is still down, so the rating sent on release is already
  // lost.
  await services.fault({ kind: 'drop', path: '/api/' });
  await lift();
  await settle();
  await expect(text('ネットワークエラー')).toBeVisible();
  await expect(button(names[1]!)).toBeVisible();
  for (let card = 1; card < 6; card++) await swipe('right');

  // The last card is gone and the next page can't be had: it is the user who asks again.
  await expect(button('再読み込み')).toBeVisible();
  const before = asked;
  await page.waitForTimeout(3000);
  expect(asked).toBe(before);

  // Nothing has lifted the fault, so the other feed has to show its cards without the network.
  await page.getByRole('tab', { name: '東京' }).click();
  await expect(button('行きたい')).toBeVisible();
  await page.getByRole('tab', { name: '人気' }).click();
  await expect(button('再読み込み')).toBeVisible();
});
