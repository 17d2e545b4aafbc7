/*
 * Drives the partner campaign pages, the bus timetables, a video and the railway's playlists in a
 * real browser, and checks what a member sees there. Expected titles, spots and stops come mostly
 * from the local data modules, so page and expectation change together when that data does. The
 * campaign test is driven by a table: it opens a campaign, follows one card of each listed kind
 * there and back, then returns to the list. Steps within a test build on the screen the previous
 * one left, so their order matters.
 */
import type { Locator, Page } from '@playwright/test';
import { planOperations } from '@/api/operations/plan';
import { BUS_STOPS, nearestStop } from '../local/data/busLine';
import { PartnerArea } from '../local/data/partnerAreas';
import { PARTNER_PLAYLISTS as lists, spotsOf } from '../local/data/partnerPlaylists';
import { expect, onScreen, openRoute, test } from './fixtures';

/**
 * Only visible matches count, because a screen that has been left can stay in the document under
 * the new one. Without the filter an index could land on a card of the covered screen.
 */
const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });
const goBack = (page: Page) => onScreen(page).button('戻る').first().click();

/** The card opens the screen with that title, and going back finds the card where it was. */
async function expectToOpen(page: Page, card: Locator, title: string) {
  // Scrolling comes before measuring. The click would otherwise scroll by itself, and the height
  // noted before it would be out of date.
  await card.scrollIntoViewIfNeeded();
  const { y } = (await card.boundingBox())!;
  // The handle holds on to this one node, while the locator is looked up anew at each use and
  // could find a card of the opened screen. It also demands that the same node is still there
  // after going back.
  const element = (await card.elementHandle())!;
  await card.click({ position: { x: 30, y: 30 } });
  await element.waitForElementState('hidden');
  await expect(onScreen(page).text(title)).toBeVisible();
  await page.goBack();
  // Less than 2 pixels of drift is allowed: a card left at 412 may come back at 413.5, but not at
  // 300. A card without a box counts as infinitely far away, so the poll goes on instead of
  // failing at once.
  await expect.poll(async () => Math.abs(((await element.boundingBox())?.y ?? Infinity) - y)).toBeLessThan(2);
}

async function expectOutside(page: Page, link: Locator, address: RegExp) {
  // The wait for the new tab starts together with the click. Started afterwards, it could miss a
  // tab that opens quickly.
  const [opened] = await Promise.all([page.context().waitForEvent('page'), link.click()]);
  await expect(opened).toHaveURL(address);
  await opened.close();
}

/**
 * The place counts from 0 among the visible cards with that test id, so 1 means the second.
 */
type Card = [testId: string, place: number, title: string];

/** By words of the campaign's card: one card of each kind on its page, and what that leads to. */
// prettier-ignore
const PAGES: Record<string, Card[]> = {
  ヴェローラ: [['plan-card', 1, 'のんびり島時間 2泊3日'], ['picture-tile', 1, lists.veloraFish.title.ja], ['row-card', 1, lists.trissel.title.ja], ['row-card', 3, lists.veloraBeaches.spots[1]!.name.ja]],
  シルナ市: [['picture-tile', 0, lists.silunaViews.title.ja], ['plan-tile', 0, 'はじめてのシルナ']],
  ゼンドラ: [['row-card', 2, lists.zendraFood.title.ja], ['plan-tile', 3, 'ひとりで気ままに']],
  メロヴァ市: [['row-card', 0, lists.merova.title.ja], ['plan-card', 1, '絶景と寺社さんぽ']],
  三番勝負: [['shop-card', 3, spotsOf(PartnerArea.tessaly, 'ramen')[1]!.name.ja], ['row-card', 0, lists.tessaly.title.ja]],
  Frulan: [['plan-card', 1, '白波岬日帰りプラン'], ['row-card', 1, lists.frulanFood.title.ja]],
  コルヴィス市: [['plan-card', 2, 'カフェとスイーツめぐり'], ['row-card', 0, lists.corvith.title.ja]],
  ドラヴェル市: [['plan-card', 4, 'はしご酒コース']],
  花火大会: [['row-card', 1, lists.hanabiWest.title.ja], ['plan-card', 0, '7月の花火スケジュール']],
};

test.describe('far from Japan', () => {
  // Honolulu is 19 hours behind Japan. Midnight on October 1 in Japan is still 5:00 on September
  // 30 there, so the period checked below would begin a day early if it were shown in the
  // browser's own time.
  test.use({ timezoneId: 'Pacific/Honolulu' });

  test('every campaign opens its page, and every kind of card what it shows', async ({ page, signedIn }) => {
    test.slow();
    const { text } = onScreen(page);
    await signedIn();
    await openRoute(page, 'app/search/campaigns');
    const campaigns = shown(page, 'campaign-card');
    await expect(campaigns).toHaveCount(12);
    await expect(campaigns.filter({ hasText: '終了しました' })).toHaveCount(4);
    // Taken before the first visit and compared after the last: opening campaigns and coming back
    // must change neither the cards' order nor their words.
    const order = await campaigns.allInnerTexts();
    await expectOutside(page, campaigns.first(), /selvaro-planner\/ja\/$/);

    for (const [words, cards] of Object.entries(PAGES)) {
      // The words must fit exactly one campaign, as a click on several matches is an error. This
      // holds for new keys in the table too.
      await campaigns.filter({ hasText: words }).click();
      for (const [testId, place, title] of cards) await expectToOpen(page, shown(page, testId).nth(place), title);
      if (words === 'ドラヴェル市') {
        await expect(text('期間 2024年10月1日~11月23日')).toBeVisible();
        await expectOutside(page, text('参加方法詳細・応募はこちら'), /stamp-rally-form\?entry\.1110752786=pv\d+$/);
      }
      await goBack(page);
    }
    await campaigns.filter({ hasText: 'ベルモア' }).click();
    await expect(shown(page, 'coupon-counter')).toBeVisible();
    await goBack(page);
    await campaigns.filter({ hasText: 'ダンミア' }).click();
    await expect(page.locator('iframe:visible').contentFrame().getByRole('heading')).toHaveText('ダンミークーポン');
    await goBack(page);
    await expect(campaigns).toHaveCount(12);
    expect(await campaigns.allInnerTexts()).toEqual(order);
  });
});

test('the island outlasts a failing backend, and its plan is copied at the second try', async ({
  page,
  signedIn,
  services,
}) => {
  const { button, text } = onScreen(page);
  await signedIn({ at: '/velora' });
  await expect(shown(page, 'plan-card')).toHaveCount(2);
  await goBack(page);

  // The faults come only after the first visit has shown that the page works. From here on the
  // failure notice and the save button must be there together.
  await services.fault({ kind: 'fail', path: '/velora/page_data' });
  await services.fault({ kind: 'fail', path: 'duplicate_by_ext_id', times: 1 });
  await openRoute(page, 'velora/main');
  await expect(text('読み込みに失敗しました')).toBeVisible();
  await button('保存').first().click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await button('保存').first().click();
  await expect(text('しおりをマイページに保存しました')).toBeVisible();

  // Asks the backend itself, not the screen: the refused first try and the second together leave
  // exactly one copy.
  const ask = services.as('demo@example.com');
  const { items } = await ask(planOperations.searchPlans, 1);
  expect(items.filter(({ title }) => title.includes('バスでめぐる島旅'))).toHaveLength(1);
});

test('by bus: from a spot and from the list of stops to a timetable', async ({ page, signedIn }) => {
  const { button, field, text } = onScreen(page);
  // Looked up at each use, so this one constant serves both timetables and may be made before
  // either is open.
  const timetable = page.locator('iframe:visible').contentFrame();
  await signedIn({ at: '/silunaqorvankanko' });

  const card = shown(page, 'spot-tile').nth(3);
  // The words are read before the click covers the card. The slash and the line break around the
  // name keep a spot from matching when its name is only the end or the beginning of another.
  const words = await card.innerText();
  const spot = spotsOf(PartnerArea.siluna).find(({ name }) => words.includes(`/${name.ja}\n`))!;
  await card.click();
  await text('最寄りバス停時刻表').click();
  await expect(timetable.getByRole('heading')).toHaveText(nearestStop(spot)!.name.ja);

  await expect(text('元町入口は1・2番のりばを休止します')).toBeVisible();
  await expect(text('運賃は変わりません')).toBeHidden();
  await button('さらに表示').click();
  await expect(text('工事の終了は、このページでお知らせします')).toBeVisible();

  // The wheel over the timetable moves the page.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 150);
  await expect(text('年末年始の運行について')).not.toBeInViewport();

  const howTo = page.getByRole('img', { name: 'バス時刻表の使い方' });
  await button('使い方').click();
  // The whole picture has to be in view; by default a single visible pixel would do.
  await expect(howTo).toBeInViewport({ ratio: 1 });

  // The open page follows a link to another stop, here to one that doesn't exist.
  await openRoute(page, 'qorvan-bus', { id: 9999 });
  // Nothing may follow the brackets: a stop that isn't known has no name to show, and no timetable
  // either.
  await expect(text(/^【バス停】$/)).toBeVisible();
  await expect(button('さらに表示')).toBeVisible();
  await expect(page.locator('iframe:visible')).toHaveCount(0);

  await openRoute(page, 'zudorovoriz/stations');
  // Typed in katakana with a narrow 1, found in hiragana with a wide one. The list with one
  // pattern also demands that no other stop is left.
  await field('バス停名で検索').fill('サクラ台1');
  await expect(shown(page, 'bus-stop')).toHaveText([/さくら台１丁目/]);
  await button('時刻表').click();
  await expect(timetable.getByRole('heading')).toHaveText('さくら台１丁目');
  await goBack(page);

  const { latitude, longitude } = BUS_STOPS.find(({ name }) => name.ja === 'さくら台１丁目')!;
  const searchAroundStop = page.waitForRequest((request) => {
    // For other requests this destructures false, so the corner is undefined, the distance NaN and
    // the comparison false: they are passed over without an error. The right one has its
    // south-west corner within 0.01 degrees of the stop, about 1.1 km going north.
    const { sw } = request.url().includes('search_by_region') && request.postDataJSON();
    return Math.hypot(latitude - sw?.latitude, longitude - sw?.longitude) < 0.01;
  });
  await button('マップで見る').click();
  await searchAroundStop;
});

test('a video pauses under another screen and another tab, and waits there', async ({ page, signedIn }) => {
  const { button } = onScreen(page);
  await signedIn();
  await openRoute(page, 'frulan');
  const video = page.frameLocator('iframe');
  // The one that has ended has none.
  const state = () => video.locator('svg').evaluate((film) => film.getAnimations()[0]?.playState);

  await video.getByLabel('Play').click();
  expect(await state()).toBe('running');
  await shown(page, 'plan-card').first().click();
  await expect.poll(state).toBe('paused');
  await goBack(page);
  // The video has to offer Play again after the return, so it must have stayed paused instead of
  // going on by itself.
  await video.getByLabel('Play').click();
  expect(await state()).toBe('running');
  await button('ホーム').click();
  await expect.poll(state).toBe('paused');
});

test("the railway's playlists page in under a folding header, and keep their stations when saved", async ({
  page,
  signedIn,
}) => {
  await signedIn({ at: '/ruvan-matome' });
  const card = shown(page, 'playlist-card').first();
  // The icons are characters too, and the heart changes.
  const words = async () => (await card.innerText()).replace(/\p{Private_Use}/gu, '');
  const before = await words();
  await card.getByRole('button').last().click();
  await expect(onScreen(page).text('まとめマップをマイページに保存しました')).toBeVisible();
  expect(await words()).toBe(before);

  // Listening starts before the wheel turns, or a quick answer would be missed. The pointer is put
  // over the list because the wheel scrolls what lies under it.
  const secondPage = page.waitForResponse(/ruvan_playlists\?page=2/);
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 2600);
  await secondPage;
  await expect(page.getByTestId('folding-header')).toHaveCSS('height', '50px');
});
