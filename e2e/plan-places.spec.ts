/*
 * Looks for places on the way to a plan's item: in the app's search, on a map site in a frame and
 * around an item already there. Each way has to lead back to the editor with everything typed
 * before still in it. One test walks all the ways and compares the stored places, one delays and
 * fails the answers in between, and one scrolls through a long list of nearby spots. The first two
 * add to a plan without items, the last to the Kyoto plan.
 */
import type { Page } from '@playwright/test';
import { planOperations as plans } from '@/api/operations/plan';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';

test.use({ actionTimeout: 15_000 });

const ERROR = 'エラーが発生しました';
const MEMO = '予約は前日までに';
/** A plan without items. */
const EMPTY_PLAN = 4;

/**
 * Gathers the locators of the editor, the search and the map site. They are looked up only when
 * used, so a test can take them all before any of these screens is open.
 */
function placeScreens(page: Page) {
  const screen = onScreen(page);
  const search = screen.field('スポット名・駅名を入力');
  return {
    ...screen,
    search,
    title: screen.field('タイトル'),
    cards: page.getByTestId('spot-result'),
    side: (name: string) => page.getByRole('radio', { name }),
    site: page.frameLocator('iframe'),
    async openSearch(text = '') {
      await screen.text('全国・海外のスポット').click();
      await search.fill(text);
    },
    async openMapSite() {
      await screen.text('未掲載スポットを追加').click();
      await screen.button('OK').click();
    },
  };
}

test('every road to a place ends in the editor with all that was typed', async ({ page, services, signedIn }) => {
  test.slow();
  const { button, field, text, title, cards, site, openSearch, openMapSite } = placeScreens(page);
  // Returns the click instead of making it, so that the table below can hold it until its turn.
  const add = (name: string) => () => button(`${name}: 追加`).click();
  async function fromResults() {
    await button('渋谷: 周辺検索').click();
    await cards.getByText('ほしくずバーガー').click();
    await button('このスポットを追加').dblclick();
  }
  async function fromMapSite() {
    await openMapSite();
    // The ampersand must reach the map site as part of the words and not cut the query short.
    await site.getByRole('searchbox').fill('a & b');
    await site.getByRole('searchbox').press('Enter');
    await expect(text('ピンをタップして1つに絞り込もう！')).toBeVisible();
    await site.getByRole('link', { name: 'A & B' }).click();
    await button('この場所を登録する').dblclick();
  }
  // Only the given fields of the stored place are compared. An empty first entry means that
  // nothing is typed in the search.
  const roads: [typed: string, choose: () => Promise<void>, place: object][] = [
    ['渋谷', add('渋谷'), { type: 'station', id: 10 }],
    // The guide's place has the number of this spot.
    ['みちくさ', add('カフェ みちくさ'), { type: 'spot', id: 101 }],
    ['michikusa', add('みちくさ食堂'), { type: 'manual', name: 'みちくさ食堂' }],
    ['', add('屋上のコーヒースタンド'), { type: 'igspot', name: '屋上のコーヒースタンド' }],
    ['渋谷', fromResults, { type: 'spot', id: 100 }],
    ['', fromMapSite, { type: 'manual', name: 'A & B', latitude: 35.658034, longitude: 139.751599 }],
  ];

  await signedIn();
  for (const [index, [typed, choose, place]] of roads.entries()) {
    await openRoute(page, 'plan/schedule/edit', { type: 'new', planId: EMPTY_PLAN });
    // All the items end up in the same plan, so the number in the title, 0 to 5, tells them apart
    // when they are read back.
    await title.fill(`寄り道${index}`);
    await field('URLや電話番号').fill(MEMO);
    const chooser = page.waitForEvent('filechooser');
    await button('写真を追加').click();
    await (await chooser).setFiles('assets/icon.png');
    await expect(button('写真を拡大')).toBeVisible();

    await openSearch(typed);
    await choose();
    await button('保存').click();
    await expect(title).toBeHidden();
    const { items } = await services.as('demo@example.com')(plans.fetchPlanSchedules, EMPTY_PLAN, 1);
    const saved = items.find((item) => item.title === `寄り道${index}`);
    expect(saved).toMatchObject({ memo: MEMO, images: [{}], place });
  }
});

test('late and failed answers never close the editor or pass for a result', async ({ page, services, signedIn }) => {
  const { button, text, title, search, cards, side, site, openSearch, openMapSite } = placeScreens(page);
  await signedIn();
  await openRoute(page, 'plan/schedule/edit', { type: 'new', planId: EMPTY_PLAN });
  await title.fill('お茶');

  // Cancelled while the spot is fetched
  await openSearch('みちくさ');
  const fetched = countRequests(page, 'GET', '/spots/101');
  const release = await holdBack(page, '**/spots/101');
  await button('カフェ みちくさ: 追加').dblclick();
  await button('キャンセル').click();
  await expect(search).toBeHidden();
  // The wait is set up before the release, or the answer could slip by. Only once it has arrived
  // does going on show that a late spot can't disturb the cancelled search.
  const answered = page.waitForResponse('**/spots/101');
  release();
  await answered;
  expect(fetched.times).toBe(1);

  await openSearch('渋谷');
  await button('渋谷: 周辺検索').click();
  await expect(cards).toHaveCount(4);
  await services.fault({ kind: 'fail', path: '/search_v3', times: 1 });
  await side('すべて').click();
  await expect(text(ERROR)).toBeVisible();
  // After a failure the four old cards must not pass for the new result, nor may the page claim
  // that there are no spots.
  await expect(cards).toHaveCount(0);
  await expect(text('スポットが見つかりませんでした')).toBeHidden();
  await button('再試行').click();
  await expect(cards).toHaveCount(6);

  await button('フィルタ').click();
  await page.getByRole('checkbox', { name: /カレー/ }).click();
  await button('保存').click();
  await expect(text('渋谷,カレー（周辺800m目安）')).toBeVisible();
  // Clicking without an index also checks the filter, as it fails unless exactly one card is left.
  await cards.click();
  await services.fault({ kind: 'fail', path: '/spots/104', times: 1 });
  await button('このスポットを追加').click();
  await expect(text('スポット情報の取得に失敗しました')).toBeVisible();
  await expect(title).toHaveValue('お茶');

  // The map site: only its own frame is heard, and its pages are none of the browser's history
  await openSearch();
  await openMapSite();
  const register = button('この場所を登録する');
  await site.getByRole('link', { name: 'こもれび' }).click();
  await expect(register).toBeEnabled();
  await site.getByRole('searchbox').fill('谷根千');
  await site.getByRole('button', { name: '検索' }).click();
  await site.getByRole('link', { name: '谷根千' }).click();
  await expect(register).toBeDisabled();
  // The message comes from the app's own window, not from the map's frame, so it must not enable
  // the button. It is delivered after this code has run, so the listener added below it still
  // hears it. The 200 ms then give the app time to react.
  await page.evaluate((address) => {
    postMessage({ address }, '*');
    return new Promise((heard) => addEventListener('message', () => setTimeout(heard, 200)));
  }, `${services.url}/maps/place/Forged/@35.1,139.1,17z/data=!8m2!3d35.1!4d139.1`);
  await expect(register).toBeDisabled();
  // One step back must reach the search, though several pages were opened inside the frame.
  await page.goBack();
  await expect(search).toBeVisible();
});

test('a spot near an item becomes a new item, and the user is back on the first', async ({ page, signedIn }) => {
  const { button, text, title, cards, side } = placeScreens(page);
  await signedIn({ at: '/plans/kyoto2days' });
  await text('紅葉のお寺へ').click();
  await button('周辺スポット').click();
  await side('すべて').click();
  await expect(side('すべて')).toHaveText(/\d/);

  // Each card once, by where it stands in the list
  const seen = new Map<number, string>();
  await expect(async () => {
    const shown = await cards.evaluateAll((all) =>
      all.map((card) => {
        // Adds up the offsets through all the parents, which scrolling doesn't change, so a card
        // seen twice keeps its key. A card at top 640 and left 12 gets 640012: sorted by row, then
        // from left to right, as long as left stays under 1000.
        let at = 0;
        for (let box = card as HTMLElement | null; box; box = box.offsetParent as HTMLElement | null) {
          at += box.offsetTop * 1000 + box.offsetLeft;
        }
        return [at, (card as HTMLElement).innerText] as const;
      }),
    );
    for (const [at, lines] of shown) seen.set(at, lines);
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 500);
    // Fails on purpose until more than 50 cards have been seen, which makes the block scroll on
    // and collect again.
    expect(seen.size).toBeGreaterThan(50);
  }).toPass({ intervals: [200], timeout: 60_000 });
  const inOrder = [...seen].sort(([a], [b]) => a - b).map(([, lines]) => lines);
  expect(new Set(inOrder).size).toBe(inOrder.length);
  // "1.2km /" becomes 1200 and "350m /" stays 350. Each distance may be up to a tenth shorter than
  // the one before: 950 after 1000 passes, 890 does not.
  const metres = inOrder.map((lines) => {
    const [, number, kilo] = /([\d.]+)(k?)m \//.exec(lines)!;
    return Number(number) * (kilo ? 1000 : 1);
  });
  // The app and the backend each have their own formula for a distance.
  expect(metres.filter((distance, index) => distance < (metres[index - 1] ?? 0) * 0.9)).toEqual([]);

  await button('フィルタ').click();
  await page.getByRole('radio', { name: /3\.5/ }).click();
  await button('保存').click();
  await expect(button('フィルタ(1)')).toBeVisible();
  await expect(side('厳選のみ')).toBeInViewport();

  await cards.first().click();
  await button('このスポットで決定').dblclick();
  await title.fill('ついでに寄る');
  await button('保存').click();
  await expect(button('周辺スポット')).toBeVisible();
  await expect(cards).toHaveCount(0);
});
