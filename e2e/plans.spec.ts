/*
 * Drives the plan screens in a browser and checks the outcome both there and on the server. In
 * each test signedIn opens the app for one account, while services.as calls the API for an account
 * directly, often a friend's, so that data changes behind the page's back. Planted faults make
 * requests fail, wait or drop: one without times stays until endFaults, one with times: 1 is spent
 * on its first request. Counters and waits must start before the press that causes a request. Plan
 * 1 starts with ten items: five on its first day, four on the second, one on neither.
 */
import type { Page } from '@playwright/test';
import { planOperations as plans } from '@/api/operations/plan';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';

/** The rows of the tab in view: the others are in the page too, out of reach. */
const rows = (page: Page) => page.locator('[data-testid="schedule-row"]:not([inert] *)').filter({ visible: true });
/**
 * The title may be any part of a row's text, so it has to occur in one row alone: a click through
 * a locator that finds two rows fails.
 */
const row = (page: Page, title: string) => rows(page).filter({ hasText: title });
/**
 * Counts from zero over the tabs in view. Tab 0 lists the whole plan and the days follow it, so
 * the second day is tab 2. Once the first day has gone, the same day is tab 1.
 */
const tab = (page: Page, index: number) => page.getByRole('tab').filter({ visible: true }).nth(index);

/**
 * Pulls the list down to reload it. The 200 pixels are covered in five moves of 40, since a single
 * jump would give the page just one move event from which to recognise a drag.
 */
async function pullDown(page: Page) {
  await page.mouse.move(200, 420);
  await page.mouse.down();
  await page.mouse.move(200, 620, { steps: 5 });
  await page.mouse.up();
}

test('a stranger reads a plan by its link, copies it and changes the copy alone', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text } = onScreen(page);
  // Ends at two: one request for the press that is made to fail, and one for the whole double
  // click.
  const copies = countRequests(page, 'PUT', '/duplicate_by_ext_id');
  // The plan is closed to newcomers, so the link doesn't ask.
  await signedIn({ as: 'sora@example.com', at: '/plans/kyoto2days/join' });

  await expect(rows(page)).toHaveCount(10);
  await expect(button('スケジュールを追加')).toBeHidden();
  await row(page, '町家の宿').getByRole('button').first().click();
  await expect(text('$ 128.5 (米ドル)')).toBeVisible();
  await expect(page.getByRole('link', { name: '075-000-1234' })).toBeVisible();
  await expect(button('編集')).toBeHidden();
  await expect(button('削除')).toBeHidden();
  await button('周辺スポット').click();
  await expect(button('詳細を見る')).toBeVisible();
  await expect(button('このスポットで決定')).toBeHidden();
  await button('戻る').click();
  await button('戻る').click();

  await services.fault({ kind: 'fail', path: '/duplicate', times: 1 });
  await button('複製').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  // The answer takes a second, so the other click of the pair falls while the first copy is still
  // being made. That is the moment in which a second copy could arise.
  await services.fault({ kind: 'delay', path: '/duplicate', ms: 1000 });
  await button('複製').dblclick();
  await expect(text('しおりをマイページに保存しました')).toBeVisible();
  expect(copies.times).toBe(2);

  const sora = services.as('sora@example.com');
  const [copy] = (await sora(plans.searchPlans, 1)).items;
  await openRoute(page, 'plan/main', { planId: copy!.id }, 'app/mypilvo');
  await expect(button('スケジュールを追加')).toBeVisible();
  // The total is compared around a deletion: the temple visit costs ¥ 600, so 23,120 becomes
  // 22,520. Being attached is enough, as the sum may stand outside the part of the list in view.
  await expect(text('¥ 23,120')).toBeAttached();
  await row(page, '紅葉のお寺へ').getByRole('button').first().click();
  await expect(button('写真を拡大').nth(2)).toBeVisible();
  await expect(page.getByText('松籟寺', { exact: true }).nth(1)).toBeVisible();
  await button('削除').click();
  // Anchored at both ends, because the message that follows, スケジュールを削除しました, begins with the same
  // words.
  await text(/^スケジュールを削除$/).click();
  await expect(text('スケジュールを削除しました')).toBeVisible();
  await expect(rows(page)).toHaveCount(9);
  await expect(text('¥ 22,520')).toBeAttached();
  // Asks the server for the plan that was copied. Its ten items against the nine of the copy show
  // that the deletion touched the copy alone.
  expect((await sora(plans.fetchPlanSchedules, 1, 1)).items).toHaveLength(10);
});

test('a visitor is asked by a link, joins an open plan and pins it', async ({ page, services, signedIn }) => {
  const { button, text } = onScreen(page);
  // Counting starts before the link is opened, so that a join sent without waiting for the
  // visitor's answer would spoil the zero below.
  const joins = countRequests(page, 'POST', '/join_member');
  await signedIn({ at: '/plans/kamakura/join' });
  await button('キャンセル').click();
  expect(joins.times).toBe(0);
  await button('参加').click();
  await expect(text('メンバーとして参加しました')).toBeVisible();
  await button('OK').click();
  await expect(button('スケジュールを追加')).toBeVisible();
  await expect(button('複製')).toBeHidden();

  await services.fault({ kind: 'fail', path: '/pinned', times: 1 });
  await button('ピン留め').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await expect(button('ピン留め')).toHaveAttribute('aria-pressed', 'false');
  await button('ピン留め').click();
  await expect(text('しおりをピン留めしました')).toBeVisible();
  await expect(button('ピン留め')).toHaveAttribute('aria-pressed', 'true');
});

test('the cover folds away and stays folded, and the map shows every place', async ({ page, signedIn }) => {
  const { button, text } = onScreen(page);
  const opacityOf = (id: string) => page.getByTestId(id).evaluate((view) => Number(getComputedStyle(view).opacity));
  await signedIn({ at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);

  await button('マップ').first().click();
  const pins = page.getByRole('button', { name: /^\d+日 \d\d:\d\d / });
  await expect(pins).toHaveCount(8);
  const cards = (await page.getByTestId('plan-cards').boundingBox())!;
  // Measured again and again until the map has come to rest. A pin must lie below the cards with
  // its centre between 0 and 390: at x = 40 it is 155 away from 195 and passes, at 400 it is 205
  // away and fails. With no pins the loop would pass, which the count of eight before it rules
  // out.
  await expect(async () => {
    for (const pin of await pins.all()) {
      const { x, y, width } = (await pin.boundingBox())!;
      expect(y).toBeGreaterThan(cards.y + cards.height);
      expect(Math.abs(x + width / 2 - 195)).toBeLessThan(195);
    }
  }).toPass();
  await button('紅葉のお寺へ').click();
  await text(/^予定を/).click();
  await expect(text('¥ 600 (日本円)')).toBeVisible();
  await button('削除').click();
  await text(/^スケジュールを削除$/).click();
  await expect(pins).toHaveCount(7);
  await button('閉じる').click();

  // The wheel scrolls whatever lies under the pointer, so that has to be over the list first. The
  // back button's opacity is polled until the scroll has taken effect; the title bar follows the
  // same scroll and can then be read once.
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 120);
  await expect.poll(() => opacityOf('plan-back')).toBeCloseTo(0.6);
  expect(await opacityOf('plan-title-bar')).toBeCloseTo(0.2);
  await page.mouse.wheel(0, 400);
  await expect.poll(() => opacityOf('plan-title-bar')).toBe(1);
  await tab(page, 2).click();
  await expect(rows(page)).toHaveCount(4);
  // Read once and not polled: a bar that faded out and came back on the change of tab would be
  // caught here.
  expect(await opacityOf('plan-title-bar')).toBe(1);
  await page.mouse.click(28, 24);
  await expect(page.getByTestId('plan-title-bar')).toHaveCount(0);
});

test('the plan says only true things while others change it and the network fails', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text } = onScreen(page);
  const demo = services.as('demo@example.com');
  const alert = page.getByRole('alertdialog');
  await signedIn({ as: 'hana@example.com', at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);

  // The second day has not been loaded yet, so its list fails. The page may say so, but must not
  // show the hint of an empty plan, which would claim that the day has no items.
  await services.fault({ kind: 'fail', path: '/plans_v2/' });
  await tab(page, 2).click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await expect(text('＋ をタップして')).toBeHidden();
  await tab(page, 0).click();
  await row(page, '京都駅に集合').getByRole('button').first().click();
  await services.endFaults();
  await services.fault({ kind: 'drop', path: '/exists' });
  // The earlier message has to go first, or the same words expected after the press would be found
  // in the old one.
  await expect(text('エラーが発生しました')).toBeHidden();
  await button('削除').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await expect(alert).toBeHidden();
  await services.endFaults();

  const { items } = await demo(plans.fetchPlanSchedules, 1, 1);
  // Demo begins to edit the very item that is open here, so Hana's own attempt has to be met with
  // the name of the member who holds it.
  await demo(plans.startEdittingPlanSchedule, 1, items[0]!.id);
  await button('編集').click();
  await expect(alert).toContainText('ひまりさん');
  await alert.getByRole('button', { name: '今はやめておく' }).click();

  // The first five items make up the whole first day, and the one open on the page is among them.
  // Its deletion is therefore answered with the news that it has gone already.
  for (const { id } of items.slice(0, 5)) await demo(plans.deleteSchedule, 1, id);
  await button('削除').click();
  await expect(alert).toContainText('削除されました');
  await alert.getByRole('button').click();

  // The first day has gone with its items.
  await expect(tab(page, 2)).toBeHidden();
  await expect(rows(page)).toHaveCount(5);
  await tab(page, 1).click();
  await expect(rows(page)).toHaveCount(4);
  await expect(text('合計 ¥ 5,300')).toBeAttached();

  // So does the day in view.
  for (const { id } of items.slice(5, 9)) await demo(plans.deleteSchedule, 1, id);
  await pullDown(page);
  await expect(rows(page)).toHaveText([/おみやげを買う/]);
  await expect(tab(page, 0)).toBeHidden();

  await demo(plans.deletePlan, 1);
  await pullDown(page);
  await expect(alert).toContainText('しおりにアクセスできません');
  await alert.getByRole('button').click();
  await expect(page.getByTestId('plan-title-bar')).toHaveCount(0);
});

test('an item that another member moves stands on its new day in every tab after a pull', async ({
  page,
  services,
  signedIn,
}) => {
  const demo = services.as('demo@example.com');
  await signedIn({ as: 'hana@example.com', at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);
  // Each tab is opened once so that it holds a list of its own before the change. The whole plan
  // comes last, because the pull is made there and has to bring the other two up to date.
  for (const [day, count] of [
    [1, 5],
    [2, 4],
    [0, 10],
  ] as const) {
    await tab(page, day).click();
    await expect(rows(page)).toHaveCount(count);
  }

  const [first, ...others] = (await demo(plans.fetchPlanSchedules, 1, 1)).items;
  // The target is the first date that differs from that of the first item, which is the second
  // day. The move turns five and four items into four and five.
  const event_date = others.find((one) => one.event_date !== first!.event_date)!.event_date!;
  const { title, icon_type, last_updated_at } = first!;
  const moved = { title, icon_type, memo: '', is_allday: false, images: [], date_manage_type: 1, event_date };
  await demo(plans.updateSchedule, 1, first!.id, {
    ...moved,
    last_updated_at: last_updated_at ?? '',
    force_update: true,
  });
  // A page that has only just slid in takes no drag.
  await page.waitForTimeout(300);
  await pullDown(page);
  await tab(page, 2).click();
  await expect(row(page, title)).toBeVisible();
  await expect(rows(page)).toHaveCount(5);
  await tab(page, 1).click();
  await expect(rows(page)).toHaveCount(4);
});

test('a plan that friends change shows one state of it whenever a tab comes into view', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text } = onScreen(page);
  const friend = services.as('hana@example.com');
  await signedIn({ at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);
  await tab(page, 2).click();
  await expect(rows(page)).toHaveCount(4);

  // The day in view has gone: its items would seem lost.
  await row(page, 'バス・地下鉄1日券').getByRole('button').first().click();
  await expect(button('編集')).toBeVisible();
  // The items move along with the plan's first date, so the day that was open no longer exists.
  // The page falls back to the whole plan, and the new first day still has its five items.
  await friend(plans.updatePlanDate, 1, { date: '2031-05-03' });
  await button('戻る').click();
  await expect(text('2031年5月3日〜5月4日')).toBeVisible();
  await expect(rows(page)).toHaveCount(10);
  await tab(page, 1).click();
  await expect(rows(page)).toHaveCount(5);

  const [first, second] = (await friend(plans.fetchPlanSchedules, 1, 1)).items;
  for (const { id } of [first!, second!]) await friend(plans.deleteSchedule, 1, id);
  const added = { title: '川床', memo: '', icon_type: 0, is_allday: false, images: [], price: 10_000, currency_id: 66 };
  await friend(plans.createSchedule, 1, { ...added, date_manage_type: 1, event_date: '2031-05-03' });
  await tab(page, 0).click();
  await expect(row(page, '川床')).toBeVisible();
  await expect(rows(page)).toHaveCount(9);
  await expect(text('¥ 18,350')).toBeAttached();

  // Without a network what has loaded can still be read: no list is asked for, whose failure would be told.
  await services.fault({ kind: 'fail', path: '/plans_v2/' });
  const lists = countRequests(page, 'POST', '/search_by_date');
  // The plan itself is asked for when a tab comes into view. Waiting for that failed answer makes
  // sure that the page has had its chance to react before the rows are counted.
  const attempt = page.waitForResponse(/\/plans_v2\/1$/);
  await tab(page, 1).click();
  await attempt;
  // On the server this day now has four items, five less two deleted and one added. Five is what
  // the tab had loaded earlier, and it stays readable.
  await expect(rows(page)).toHaveCount(5);
  expect(lists.times).toBe(0);
});

test('a plan stands where it was read after a friend has added a day, and the new tab begins at its top', async ({
  page,
  services,
  signedIn,
}) => {
  const { button } = onScreen(page);
  const friend = services.as('hana@example.com');
  const topOf = async (title: string) => (await row(page, title).boundingBox())!.y;
  await signedIn({ at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);
  await page.mouse.move(200, 600);
  await page.mouse.wheel(0, 700);
  await expect.poll(() => topOf('おそば')).toBeLessThan(700);
  const before = await topOf('おそば');

  const added = { title: '川床', memo: '', icon_type: 0, is_allday: false, images: [], date_manage_type: 1 };
  await friend(plans.createSchedule, 1, { ...added, event_date: '2031-05-09' });
  await button('ホーム').click();
  await button('マイページ').click();
  await expect(tab(page, 3)).toBeVisible();
  // Zero digits allow a difference of less than half a pixel, so the new day's tab must not have
  // shifted the list.
  expect(await topOf('おそば')).toBeCloseTo(before, 0);
  await tab(page, 3).click();
  await expect.poll(() => topOf('川床')).toBeLessThan(250);
});

test('two tabs each keep their own plan, and a long one pages to its end', async ({ page, services, signedIn }) => {
  const { button, text } = onScreen(page);
  await signedIn({ at: '/plans/kyoto2days' });
  await expect(rows(page)).toHaveCount(10);

  // Plan 5's items are held for a second and a half, long enough to change tabs. They then arrive
  // while plan 1 is in view, whose ten rows they must not replace.
  await services.fault({ kind: 'delay', path: '/plans_v2/5/schedules', ms: 1500, times: 1 });
  await openRoute(page, 'plan/main', { planId: 5 }, 'app/search');
  await expect(text('北海道ぐるり一周')).toBeVisible();
  const lateAnswer = page.waitForResponse(/\/5\/schedules/);
  await button('マイページ').click();
  await lateAnswer;
  await expect(rows(page)).toHaveCount(10);

  await button('さがす').click();
  await expect(rows(page).first()).toBeVisible();
  await expect(row(page, '京都駅に集合')).toHaveCount(0);
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    // The short timeout lets a round give up quickly and scroll on. The total stands at the end of
    // the list, so finding it means that the last page has been reached.
    await expect(text(/^合計 ¥/)).toBeAttached({ timeout: 500 });
  }).toPass();
});

test('a new plan is made once, with its photo, and back leads past the form', async ({ page, services, signedIn }) => {
  const { button, field, text } = onScreen(page);
  const creations = countRequests(page, 'POST', '/plans_v2');
  await signedIn();
  await openRoute(page, 'plan/cover/new');
  await field('しおりタイトル').fill('金沢');
  const chooser = page.waitForEvent('filechooser');
  await button('写真をアップロード').click();
  await (await chooser).setFiles('assets/icon.png');
  await expect(page.getByRole('radio', { checked: true })).toHaveCount(0);

  // The app keeps a number in the state of each history entry. Comparing it shows whether the page
  // stands on the same entry again after "back" was cancelled.
  const historyEntry = () => page.evaluate(() => history.state as number);
  const entry = await historyEntry();
  await page.goBack();
  await page.getByRole('alertdialog').getByRole('button', { name: 'キャンセル' }).click();
  // With one entry less each time, a later "back" would leave the page, and what was typed with it.
  await expect.poll(historyEntry).toBe(entry);
  await services.fault({ kind: 'fail', path: '/plans_v2', method: 'POST', times: 1 });
  await button('次へ').click();
  await expect(text('しおりの作成に失敗しました')).toBeVisible();
  await services.fault({ kind: 'delay', path: '/plans_v2', method: 'POST', ms: 500 });
  // Holds the code of the plan's page, so that the time between the creation and the new screen
  // lasts until release is called. The form has to be gone within it.
  const release = await holdBack(page, /PlanMain/);
  await button('次へ').dblclick();
  // The form goes before the plan's page has loaded: "back" would show it again, for a second plan.
  await expect(page.getByPlaceholder('しおりタイトル')).toHaveCount(0);
  release();

  await expect(text('＋ をタップして')).toBeVisible();
  await expect(text('金沢')).toBeVisible();
  await expect(page.locator('img[src*="/uploads/"]').filter({ visible: true })).toHaveCount(1);
  // The refused attempt and the double click, which together may send two requests and not three.
  expect(creations.times).toBe(2);
  await button('戻る').click();
  await expect(page.getByTestId('plan-title-bar')).toHaveCount(0);
  await expect(field('しおりタイトル')).toBeHidden();
});
