import type { Page } from '@playwright/test';
import { expect, holdBack, onScreen, test } from './fixtures';

const spotPage = (page: Page) => ({
  ...onScreen(page),
  title: page.getByRole('heading').filter({ visible: true }).first(),
  nearby: page.getByRole('link', { name: /\d分/ }).first(),
});

test('from a card to its page, to a place nearby and back', async ({ page, services, signedIn }) => {
  const { button, field, title, text, nearby } = spotPage(page);
  await signedIn();

  // The page begins with what the card has told, and fills up as the answers come.
  const release = await holdBack(page, '**/private/spots/**');
  const card = page.getByRole('button', { name: '詳細' }).first();
  const [, name = ''] = /\d\.\d\s+(.+)/.exec(await card.innerText()) ?? [];
  await card.click();
  await expect(text(name)).toBeVisible();
  await expect(button('マップを見る')).toBeHidden();
  // A press meanwhile isn't lost.
  await button('行った').click();
  release();
  await button('キャンセル').click();
  await expect(button('マップを見る')).toBeVisible();
  await expect(title).toHaveText(name);

  // The first choice is sent again after a cut connection, and still comes before the second.
  const handled: unknown[] = [];
  page.on('response', (response) => {
    if (response.url().endsWith('/evaluates/evaluate')) handled.push(response.request().postDataJSON().like_type);
  });
  await services.fault({ kind: 'drop', path: '/evaluates/evaluate', times: 1 });
  await button('興味なし').click();
  await button('行きたい').click();
  // What was pressed shows at once.
  await expect(button('行きたい')).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => handled).toEqual([2, 1]);

  await button('メモを編集').click();
  await field('自分用メモやURLを記入してみましょう').fill('ここだけのメモ');
  await button('保存').click();
  await expect(text('ここだけのメモ')).toBeVisible();

  // Each place has its own reviews, memo and like.
  const reviews = text('「行った」レビュー').locator('xpath=..');
  const own = await reviews.innerText();
  await nearby.click();
  await expect(title).not.toHaveText(name);
  await expect(button('マップを見る')).toBeVisible();
  await expect(text('ここだけのメモ')).toBeHidden();
  await expect(button('行きたい')).toHaveAttribute('aria-pressed', 'false');
  await expect(reviews).toContainText('行った日');
  expect(await reviews.innerText()).not.toBe(own);
  await button('戻る').click();
  await expect(title).toHaveText(name);
  await expect(text('ここだけのメモ')).toBeVisible();
  expect(await reviews.innerText()).toBe(own);

  // A visit is rated in two taps and then stands at the top.
  await button('行った').click();
  await button('保存').click();
  await button('閉じる').click();
  await expect(button('編集する')).toBeInViewport();
  await expect(button('行った')).toHaveAttribute('aria-pressed', 'true');

  // The browser's own "back" closes the page, not the app.
  await page.goBack();
  await expect(card).toContainText(name);
});

test('a closed place: opened by its link, shared, and left while offline', async ({
  page,
  context,
  services,
  signedIn,
}) => {
  const { button, title, text, nearby } = spotPage(page);
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signedIn({ at: '/spots/78yhuwom' });

  await expect(title).toHaveText('【閉業】ゆきわりバーガー');
  await expect(text('このスポットは閉業しました')).toBeVisible();
  await expect(text('「行った」レビュー')).toBeVisible();
  await expect(text('「行った」に保存する')).toBeHidden();
  await expect(button('行きたい')).toBeVisible();

  await button('シェア').first().click();
  await expect(text('URLをコピーしました')).toBeVisible();
  const shared = await page.evaluate(() => navigator.clipboard.readText());
  expect(shared.split('\n')).toEqual([
    'ゆきわりバーガー',
    expect.stringMatching(/^[\d-]+$/),
    expect.stringMatching(/^東京都新宿区/),
    `${services.url}/spots/78yhuwom`,
  ]);

  await services.fault({ kind: 'drop', path: '/private/spots/' });
  await nearby.click();
  await expect(text('データの取得に失敗しました')).toBeVisible();
  await expect(button('マップを見る')).toBeHidden();
  await button('戻る').click();
  await expect(title).toHaveText('【閉業】ゆきわりバーガー');
  await expect(button('マップを見る')).toBeVisible();
});
