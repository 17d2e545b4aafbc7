import type { Locator } from '@playwright/test';
import { expect, onScreen, openRoute, test } from './fixtures';

const COLUMN = { left: 500, right: 940 };

test.use({ viewport: { width: 1440, height: 900 }, hasTouch: false });

/** Waits, since much of it slides in. */
const expectInColumn = (element: Locator) =>
  expect(async () => {
    const { x, width } = (await element.boundingBox())!;
    expect(x).toBeGreaterThanOrEqual(COLUMN.left);
    expect(x + width).toBeLessThanOrEqual(COLUMN.right);
  }).toPass({ timeout: 15_000 });

test('in a wide window deck, spot, picture viewer and sheet keep to the column', async ({ page, signedIn }) => {
  const { button, text } = onScreen(page);
  const unnamed = page.locator('img:not([alt]), [role=button][aria-selected]');
  await signedIn();
  await expect(page.locator('html')).toHaveAttribute('lang', 'ja');

  const topCard = page.getByRole('button', { name: '詳細', disabled: false });
  await expectInColumn(topCard);
  const thrown = await topCard.innerText();
  await topCard.hover();
  await page.mouse.down();
  // Frame by frame: a busy browser takes the moves of one frame for a single one, which throws no card.
  for (const x of [700, 800, 900, 1000, 1100]) {
    await page.mouse.move(x, 600);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  await page.mouse.up();
  await expect(topCard).not.toHaveText(thrown, { useInnerText: true });
  await expect(unnamed).toHaveCount(0);

  await page.goto('/spots/43jua8q1');
  const photo = button('写真を拡大').first();
  await photo.click();
  const viewer = page.getByRole('dialog');
  await expectInColumn(viewer.locator('img'));
  await viewer.getByRole('button', { name: '戻る' }).click();
  // The returning focus scrolls to the photo, and would do so in the middle of the next press.
  await expect(photo).toBeFocused();
  await expect(unnamed).toHaveCount(0);

  // Once the window has changed, the next photo fills the frame, and is the one that screen readers get.
  await page.setViewportSize({ width: 400, height: 900 });
  await button('次の写真').click();
  await expect.poll(async () => (await photo.boundingBox())?.x).toBe(0.3 * 400);
  await page.setViewportSize({ width: 1440, height: 900 });

  await button('運営に報告する').first().click();
  await expectInColumn(text('キャンセル'));
});

test('at a desk the Tab key keeps to the open tab, and Enter sends a message', async ({ page, signedIn }) => {
  const { button, field, text } = onScreen(page);
  await signedIn({ at: '/users/u31u79' });
  await expect(page.getByRole('heading', { name: 'ゆきの' })).toBeVisible();
  await button('ホーム').click();
  await button('ホーム').press('Shift+Tab');
  await expect(page.locator(':focus')).toHaveCount(1);
  await expect(page.locator('[aria-hidden=true] :focus')).toHaveCount(0);

  await page.getByRole('button', { name: '友だち' }).click();
  await button('メッセージ').click();
  const message = field('メッセージ');
  await message.fill('あした');
  await message.press('Shift+Enter');
  await page.keyboard.type('10:00');
  await expect(message).toHaveValue('あした\n10:00');
  await message.press('Enter');
  await expect(message).toHaveValue('');
  await expect(text(/あした\s10:00/)).toBeVisible();
});

test('at a desk keys press boxes and scroll what was just opened, and "back" returns the focus', async ({
  page,
  signedIn,
}) => {
  const { button, field, text } = onScreen(page);
  await signedIn();
  // Without a press of the pointer before, "back" must not leave the page.
  await button('行った').first().press('Enter');
  await expect(button('保存')).toBeVisible();
  await page.goBack();
  await expect(button('保存')).toBeHidden();
  await button('マイページ').click();
  const newFolder = button('フォルダを作成');
  await newFolder.press('Enter');
  await field('フォルダ名を入力').press('Escape');
  await expect(newFolder).toBeFocused();

  await button('スポットを選択').click();
  const box = page.getByRole('checkbox').first();
  await box.press(' ');
  await expect(box).toBeChecked();
  await page.goBack();

  await button('さがす').click();
  const playlist = page.getByRole('button', { name: /渋谷で過ごす休日/ });
  await playlist.press('Enter');
  const map = button('マップを拡大');
  await expect(map).toBeInViewport();
  // As long as what follows the map is loading, the page is too short to scroll it away.
  await expect(async () => {
    await page.keyboard.press('PageDown');
    await expect(map).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  await page.goBack();
  await expect(playlist).toBeFocused();

  // A chat begins at its end.
  await openRoute(page, 'direct-message/list');
  await text('さとし').click();
  const latest = text('予約できるか聞いてみるね');
  await page.setViewportSize({ width: 1440, height: 440 });
  await expect(latest).toBeInViewport();
  await page.keyboard.press('PageUp');
  await expect(latest).not.toBeInViewport();
});
