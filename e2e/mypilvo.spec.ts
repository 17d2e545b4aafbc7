/*
 * Drives the signed-in user's own page in a real browser and checks its spots, folders, filters
 * and plans. `myPage` bundles the locators and gestures that the tests share, all bound to the
 * list in view, so the same calls serve a tab or an opened folder. The tests mostly act through
 * the interface, then compare the shown count, the order of the cards or the requests sent. Faults
 * and held requests are set up before the action they are to hit. The expected numbers rest on the
 * starting data and on the earlier steps of the same test.
 */
import type { Locator, Page } from '@playwright/test';
import { countRequests, expect, holdBack, onScreen, test } from './fixtures';

const FAILED = 'エラーが発生しました';
const SERVER_FAILED = 'Told to fail';
const IG_SPOT = '屋上のコーヒースタンド';

function myPage(page: Page) {
  const { button, ...rest } = onScreen(page);
  // The other tabs' pages stay in the document, inert.
  const shown = page.locator(
    ':not([inert]) > div > [data-testid^="mypilvo "], :not([inert]) > div > [data-testid^="folder "]',
  );
  // The texts and buttons below must match a single element, so whatever is hidden on the active
  // page is dropped too. Locators search afresh at every use, which lets the tests take them apart
  // once and keep them while tabs and folders change.
  const list = shown.filter({ visible: true });
  const cards = list.getByTestId('MypilvoSpotCard');
  // Without `exact`, a name matches as a substring: 'フィルタ' would also find 'フィルタ(1)'. The filter
  // test relies on this difference.
  const control = (name: string) => list.getByRole('button', { name, exact: true });
  return {
    ...rest,
    button,
    list,
    cards,
    control,
    card: (name: string) => cards.filter({ hasText: name }),
    expectCount: (count: number) => expect(list.getByText(/^\d+ spots$/)).toHaveText(`${count} spots`),
    // Waits for the tab to be marked as selected, so that what follows doesn't read the list of
    // the tab before.
    async showTab(name: string) {
      await page.getByRole('tab', { name }).click();
      await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
    },
    // A long press by mouse: the button stays down until the menu shows, instead of for a fixed
    // time, and is let go before an entry is chosen.
    async chooseInMenu(card: Locator, name: string) {
      await card.hover();
      await page.mouse.down();
      await expect(page.getByRole('menu')).toBeVisible();
      await page.mouse.up();
      await page.getByRole('menuitem', { name, exact: true }).click();
    },
  };
}

test('a liked spot goes into a folder, is visited from there, and all counts follow', async ({ page, signedIn }) => {
  const { button, text, field, cards, card, control, expectCount, showTab, chooseInMenu } = myPage(page);
  await signedIn();
  await button('マイページ').click();
  await expectCount(52);
  // The text is taken before pinning, since the position no longer points to this card once it has
  // moved to the front.
  const pinned = await cards.nth(4).innerText();
  await chooseInMenu(cards.nth(4), 'ピン留め');
  await expect(cards.first()).toHaveText(pinned);

  await button('ホーム').click();
  // Takes what follows the rating on the same or the next line: '4.2', a line break and 'Cafe'
  // give 'Cafe'.
  const [, name = ''] =
    /\d\.\d\s+(.+)/.exec(await page.getByRole('button', { name: '詳細' }).first().innerText()) ?? [];
  // Listening starts before the swipe, or a quick answer could be missed. The steps of the move
  // make it a drag with points in between, not one jump.
  const liked = page.waitForResponse('**/evaluates/evaluate');
  await page.mouse.move(60, 360);
  await page.mouse.down();
  await page.mouse.move(340, 360, { steps: 12 });
  await page.mouse.up();
  await liked;
  await button('マイページ').click();
  await expectCount(53);
  // Second, because the pinned card keeps the first place.
  await expect(cards.nth(1)).toContainText(name);

  await control('スポットを選択').click();
  await card(name).click();
  await button('フォルダに追加').click();
  await button('新しいフォルダを作成').click();
  const created = countRequests(page, 'POST', '/folders');
  await field('フォルダ名を入力').fill('今度の週末');
  // Holding the additions back keeps the saving under way, so that the double click and the press
  // on another folder both fall into it. `force` is needed there: an ordinary click would wait
  // until nothing covers the button.
  const additions = countRequests(page, 'POST', '/add_items');
  const release = await holdBack(page, '**/add_items');
  await button('保存').dblclick();
  await expect(button('保存')).toBeHidden();
  // A press on another folder meanwhile meets the overlay.
  await button('いつか行きたい').click({ force: true });
  release();
  await control('今度の週末').click();
  // Compared only once the new folder could be opened. The double click must have led to one
  // folder and one addition.
  expect([created.times, additions.times]).toEqual([1, 1]);
  await expectCount(1);

  await card(name).click();
  await expect(button('マップを見る')).toBeVisible();
  await button('行った').click();
  await button('保存').click();
  await button('閉じる').click();
  await button('戻る').click();
  await expectCount(0);
  await expect(text('さっそくスポットを追加しよう！')).toBeVisible();
  await showTab('行った');
  await expectCount(1);
  await expect(card(name)).toBeVisible();

  await button('戻る').click();
  // The like made 53 of 52. The visit moves the spot to the other tab, so this one is back at 52
  // and that one has one more.
  await expectCount(52);
  await expect(card(name)).toBeHidden();
  await showTab('行った');
  await expectCount(26);
  await expect(cards.first()).toContainText(name);
});

test('ticks tell a spot from the Instagram spot of its number, and outlast a failure', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text, cards, card, control, expectCount } = myPage(page);
  const ticked = page.getByRole('checkbox', { checked: true });
  async function deleteTicked() {
    await button('削除').click();
    await button('スポットを削除').click();
  }
  await signedIn();
  await button('マイページ').click();

  await control('スポットを選択').click();
  // Eleven clicks, from 0 to 10: the last one goes over the limit and must leave the ten ticks as
  // they are.
  for (let index = 0; index <= 10; index++) await cards.nth(index).click();
  await expect(text('一度に選択可能なスポットは10件までです。')).toBeVisible();
  await button('OK').click();
  await expect(ticked).toHaveCount(10);
  await expect(button('ホーム')).toBeHidden();
  // Going back ends the ticking but stays on this page, and the next round starts without ticks.
  await page.goBack();
  await expect(button('ホーム')).toBeVisible();

  // The Instagram spot stands first, and has the number of the spot after it.
  await control('スポットを選択').click();
  await expect(ticked).toHaveCount(0);
  const twin = await cards.nth(1).innerText();
  await card(IG_SPOT).click();
  await card(twin).click();
  await expect(ticked).toHaveCount(2);
  // Were ticks kept by number alone, taking this one away would take the other's too.
  await card(twin).click();
  await services.fault({ kind: 'fail', path: 'bulk_delete', times: 1 });
  await deleteTicked();
  await expect(text(SERVER_FAILED)).toBeVisible();
  // The array demands exactly one ticked card, so the failed deletion has neither lost the tick
  // nor added one. That lets the second try go ahead without ticking again.
  await expect(ticked).toHaveText([new RegExp(IG_SPOT)]);
  await deleteTicked();
  await expectCount(51);
  await expect(cards.first()).toHaveText(twin);

  // From a folder a spot can leave alone, or be deleted everywhere.
  await control('いつか行きたい').click();
  await expectCount(30);
  // Each round removes one spot from the folder, 30 to 29 to 28, but only the second deletes it
  // everywhere. The whole list therefore goes from 51 to 50 below.
  for (const [choices, left] of [
    [['フォルダから削除'], 29],
    [['スポット自体を削除', 'スポットを削除'], 28],
  ] as const) {
    await control('スポットを選択').click();
    await cards.first().click();
    await button('削除').click();
    for (const choice of choices) await button(choice).click();
    await expectCount(left);
  }
  await control('スポットを選択').click();
  await page.goBack();
  await expectCount(50);
  await expect(cards.first()).toHaveText(twin);
  await expect(button('ホーム')).toBeVisible();
});

test('each of the four lists has a filter of its own', async ({ page, services, signedIn }) => {
  const { button, text, list, cards, control, expectCount, showTab } = myPage(page);
  // Needs a list without a filter: the count must be the whole one, and the exact name 'フィルタ'
  // isn't found once the button carries a number. A filter that leaked from another list would
  // fail here.
  async function filter(whole: number) {
    await expectCount(whole);
    await control('フィルタ').click();
    await text('4.0以上').click();
    await button('保存').click();
    await expect(control('フィルタ(1)')).toBeVisible();
    await expect(list.getByText(/^\d+ spots$/)).not.toHaveText(`${whole} spots`);
  }
  await signedIn();
  await button('マイページ').click();

  await expectCount(52);
  await services.fault({ kind: 'fail', path: 'evaluated_v8', times: 1 });
  // The answer is still held when 閉じる is pressed, so the failure comes afterwards and is told in
  // the banner. The call of `filter` below then shows that the failed filter hasn't stuck.
  const release = await holdBack(page, '**/evaluated_v8?*', { times: 1 });
  await control('フィルタ').click();
  await text('4.0以上').click();
  await button('保存').click();
  await button('閉じる').click();
  release();
  await page.getByTestId('banner').click();
  await expect(cards.first()).toContainText(IG_SPOT);

  await filter(52);
  await showTab('行った');
  await filter(25);
  await control('いつか行きたい').click();
  await filter(31);
  await showTab('行った');
  await filter(15);
});

test('failures are told, and a refresh during paging leaves no gap', async ({ page, services, signedIn }) => {
  const { button, text, field, list, cards, control, expectCount, chooseInMenu } = myPage(page);
  await signedIn();
  await services.fault({ kind: 'fail', path: 'evaluated_v8', times: 1 });
  const releasePage2 = await holdBack(page, '**/evaluated_v8?page=2');
  const pages: string[] = [];
  // Notes the page number of each list request in order. Other addresses yield nothing, as `exec`
  // gives null.
  page.on('request', (request) => pages.push(...(/evaluated_v8\?page=(\d)/.exec(request.url())?.slice(1) ?? [])));
  await button('マイページ').click();
  await expect(text(FAILED)).toBeVisible();
  await expect(text('見つけよう！')).toBeHidden();
  await control('再試行').click();

  // Waits for the cards first, because the wheel turns only once and must reach the end of the
  // full list.
  async function scrollToEnd(cardCount: number, nextPage: string) {
    await expect(cards).toHaveCount(cardCount);
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, 5000);
    await expect.poll(() => pages.at(-1)).toBe(nextPage);
  }
  await scrollToEnd(20, '2');
  await button('ひまり').click();
  await expect(button('プロフィールを編集')).toBeInViewport({ ratio: 1 });
  await expect(async () => {
    await page.mouse.move(4, 300);
    await page.mouse.down();
    await page.mouse.move(4, 500, { steps: 4 });
    await page.mouse.up();
    // The first three entries are the failed page 1, its retry and the held page 2. A '1' after
    // them is the refresh, and the pull is repeated until it comes.
    expect(pages.slice(3)).toContain('1');
  }).toPass();
  // This answer belongs to the list before the refresh. The count must still be 20 and page 2 must
  // be asked for again; 52 different texts at the end mean neither a gap nor a double.
  releasePage2();
  await expect(list.getByRole('progressbar')).toHaveCount(0);
  await scrollToEnd(20, '2');
  await scrollToEnd(40, '3');
  await expect(cards).toHaveCount(52);
  expect(new Set(await cards.allInnerTexts()).size).toBe(52);
  await button('ひまり').click();

  await services.fault({ kind: 'fail', path: '/evaluates/pinned' });
  await chooseInMenu(cards.nth(2), 'ピン留め');
  await text(SERVER_FAILED).click();
  await expect(cards.first()).toContainText(IG_SPOT);

  await control('フォルダ一覧').click();
  await button('とっておき').click();
  await expectCount(1);
  async function rename() {
    await button('フォルダのメニュー').click();
    await button('フォルダ名を変更').click();
    await field('フォルダ名を入力').fill('ひみつ');
    await button('保存').click();
    // Holds for both calls: the field closes even when the server refuses, and the old name stays
    // in the heading.
    await expect(field('フォルダ名を入力')).toBeHidden();
  }
  await services.fault({ kind: 'fail', path: '/folders/', method: 'PUT', times: 1 });
  await rename();
  await expect(text(SERVER_FAILED)).toBeVisible();
  await expect(page.getByRole('heading', { name: 'とっておき' })).toBeVisible();
  await rename();
  await button('戻る').click();
  await button('ひみつ').click();
  await button('フォルダのメニュー').click();
  await button('フォルダを削除').click();
  // The menu entry and the confirmation have the same name, so the question must be there before
  // the second click.
  await expect(text('このフォルダを削除しますか？')).toBeVisible();
  await button('フォルダを削除').click();
  await expect(button('ごほうびごはん')).toBeVisible();
  await expect(button('ひみつ')).toBeHidden();
});

test('ticked spots are shared by their links, and a map shows the list that it was opened from', async ({
  page,
  signedIn,
}) => {
  const { button, text, cards, control, expectCount } = myPage(page);
  await signedIn();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('マイページ').click();

  await control('スポットを選択').click();
  await cards.nth(1).click();
  await cards.nth(0).click();
  await button('共有').click();
  await text('URLをコピーしました').click();
  // The second card was ticked first and its link stands first: the links follow the order of
  // ticking, not that of the list.
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/^\S+\/spots\/\w+\n\S+\/i-spots\/5$/);
  await control('キャンセル').click();

  async function openMap() {
    // Hands back the body of the search that the map sends, which tells what list it was opened
    // for. Waiting starts before the click, so the request can't slip by.
    const search = page.waitForRequest('**/maps/mypilvo/**');
    await control('マップ').click();
    const condition = (await search).postDataJSON();
    await button('閉じる').click();
    return condition;
  }
  await control('いつか行きたい').click();
  await expectCount(31);
  expect(await openMap()).toMatchObject({ filter_type: 'pilvo', folder_id: 1 });
  await button('戻る').click();
  await expectCount(52);
  // The key must be absent altogether: a folder left over from the map before would narrow this
  // one.
  expect(await openMap()).not.toHaveProperty('folder_id');
});

test('a plan is copied by its link, pinned and deleted', async ({ page, services, signedIn }) => {
  const { button, text, list, showTab, chooseInMenu } = myPage(page);
  const plans = list.getByRole('button');
  const copy = plans.filter({ hasText: '鎌倉さんぽ' });
  const copies = countRequests(page, 'PUT', '/duplicate_by_ext_id');
  await signedIn({ at: '/plans/kamakura/download_to_app' });
  const question = page.getByRole('alertdialog');
  await expect(question).toBeVisible();
  // Opening the link alone copies nothing; the request may go out only after the answer to the
  // question.
  expect(copies.times).toBe(0);
  await question.getByRole('button', { name: '複製' }).click();
  await expect(text('しおりをマイページに保存しました')).toBeVisible();
  await button('戻る').click();
  await expect(copy).toBeVisible();

  await services.fault({ kind: 'fail', path: '/pinned', times: 1 });
  await chooseInMenu(copy, 'ピン留め');
  await expect(text(FAILED)).toBeVisible();
  await expect(plans.first()).not.toContainText('鎌倉さんぽ');
  await chooseInMenu(copy, 'ピン留め');
  await expect(text('しおりをピン留めしました')).toBeVisible();
  await expect(plans.first()).toContainText('鎌倉さんぽ');

  await chooseInMenu(copy, '削除');
  // Set after the menu and before the confirmation, so it meets this one DELETE. The app must
  // still report the deletion and drop the plan.
  await services.fault({ kind: 'lose', method: 'DELETE', times: 1 });
  await button('しおりを削除').click();
  await expect(text('しおりを削除しました')).toBeVisible();
  await expect(copy).toBeHidden();
  await showTab('まとめ');
  await expect(list.getByTestId('playlist-card')).toHaveCount(5);
  expect(copies.times).toBe(1);
});
