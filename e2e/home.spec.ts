/*
 * Follows a new user through the guides of the home screen, and a signed-in one through rating a
 * place. The first test uses plain `signIn`, because `signedIn` would close the guides that it is
 * about. `rateVisit` opens the rating sheet and returns once it can be saved, which also proves
 * that no guide lies over the cards.
 */
import type { Page } from '@playwright/test';
import { expect, onScreen, signIn, test } from './fixtures';

/** One press, however early. */
async function rateVisit(page: Page) {
  const { button } = onScreen(page);
  await button('行った').first().click();
  await expect(button('保存')).toBeVisible();
}

test('a newcomer is shown around once', async ({ page }) => {
  const { button } = onScreen(page);
  await signIn(page, 'new@example.com');
  await expect(page.getByRole('dialog', { name: '使い方' })).toBeVisible();
  for (const tip of ['次の 写真', '次のスポット', '下のボタンでも']) await page.getByText(tip).click();
  await expect(page.getByText('メッセージが届きました')).toBeVisible();
  await button('閉じる').click();

  // The quick guide's shortcut to the deck explains how to change what is in it.
  await button('直感でスワイプ').click();
  await expect(page.getByRole('tab', { selected: true })).toContainText('東京');
  await expect(page.getByText('スワイプ条件が')).toBeVisible();
  await button('閉じる').click();
  await expect(page.getByText('スワイプ条件が')).toBeHidden();

  await page.reload();
  await button('次回から表示しない').click();
  // The guide was turned off just before, so after this second reload the first press must reach
  // the card.
  await page.reload();
  await rateVisit(page);
});

test('a place on a card is rated in two taps, and its region gives a badge', async ({ page, services, signedIn }) => {
  const { button, text } = onScreen(page);
  await signedIn();
  // The browser's "back" closes the sheet, also before any other screen was open.
  await rateVisit(page);
  await page.goBack();
  await expect(button('保存')).toBeHidden();
  await rateVisit(page);
  const best = page.getByRole('radio', { name: '5 / 5' });
  await best.click();
  // The first attempt to save is refused. The sheet has to stay open with its five stars, so that
  // a second press is enough.
  await services.fault({ kind: 'fail', path: 'visit_evaluate', times: 1 });
  await button('保存').click();
  await expect(text('Told to fail')).toBeVisible();
  await expect(best).toBeChecked();
  await button('保存').click();
  await expect(page.getByText('バッジ')).toBeVisible();
  await expect(button('行った').first()).toHaveAttribute('aria-pressed', 'true');
  await button('マイページを見る').click();
  await expect(button('マイページ')).toHaveAttribute('aria-pressed', 'true');
});
