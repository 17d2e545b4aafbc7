/*
 * Drives a spot's memo, review, report and correction forms in a browser, and checks that typed
 * text outlives what goes wrong around it. The tests set a fault with `services.fault` before the
 * press that is to meet it, then look at what the page shows and, through `countRequests`, at how
 * many requests went out. Locators search anew at each use, so one constant serves for a form that
 * closes and opens again. The steps build on one another: the memo saved first is what a later
 * load must bring back.
 */
import { countRequests, expect, onScreen, openRoute, test } from './fixtures';
import { translateTexts } from './translation';

const BURGERS = '/spots/43jua8q1';

test('a memo survives a slow load, a failed load, a failed save and a double tap', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, field, text } = onScreen(page);
  const memo = field('自分用メモやURLを記入してみましょう');
  const saved = text('メモを保存しました');
  const saves = countRequests(page, 'POST', '/spots/memos');

  // Travellers have the page translated, and changed texts must show all the same.
  await page.addInitScript(translateTexts);
  await signedIn({ at: BURGERS });
  await button('メモを編集').click();
  await memo.fill('窓ぎわの席');
  await button('保存').click();
  await expect(saved).toBeVisible();
  await expect(page.getByText('窓ぎわの席')).toBeVisible();

  // An empty field in place of a memo that is still on its way would invite to replace it.
  await services.fault({ kind: 'fail', path: '/memo', method: 'GET', times: 2 });
  await page.goto(BURGERS);
  await button('メモを編集').click();
  await expect(page.getByText('うまく読み込めませんでした')).toBeVisible();
  // The delay leaves time to see the form while it loads: no field, and no way to save.
  // `toHaveValue` below then waits for the answer.
  await services.fault({ kind: 'delay', path: '/memo', method: 'GET', ms: 1000 });
  await button('再読み込み').click();
  await expect(memo).toBeHidden();
  await expect(button('保存')).toBeDisabled();
  await expect(memo).toHaveValue('窓ぎわの席');

  await memo.fill('窓ぎわの席、予約は電話で');
  await services.fault({ kind: 'fail', path: '/memos', method: 'POST', times: 1 });
  // The first save was counted too. From zero, the sum at the end covers just the refused save and
  // the double tap.
  saves.times = 0;
  await button('保存').click();
  await expect(text('Told to fail')).toBeVisible();
  await button('キャンセル').click();
  const question = page.getByRole('alertdialog');
  await expect(question).toContainText('編集内容が保存されていません');
  // Looked up inside the dialog, as the form has a button of the same name. This one declines to
  // leave, so the text must still be there.
  await question.getByRole('button', { name: 'キャンセル' }).click();
  await expect(memo).toHaveValue('窓ぎわの席、予約は電話で');

  await services.fault({ kind: 'delay', path: '/memos', method: 'POST', ms: 500 });
  await button('保存').dblclick();
  await expect(saved).toBeVisible();
  await expect(page.getByText('窓ぎわの席、予約は電話で')).toBeVisible();
  await expect(button('メモを編集')).toBeVisible();
  // One refused save and one for the double tap. A second request from the double tap would make
  // it 3.
  expect(saves.times).toBe(2);

  // "Cancel" asks whenever there is text, any other way out only about changes.
  await button('メモを編集').click();
  await button('キャンセル').click();
  await question.getByRole('button', { name: 'キャンセル' }).click();
  await page.goBack();
  await expect(button('メモを編集')).toBeVisible();
});

test('what is typed stays while another tab or a link opens the same form', async ({ page, signedIn }) => {
  const { button, field } = onScreen(page);
  const memo = page.getByRole('textbox', { name: '自分用メモやURLを記入してみましょう' });
  const question = page.getByRole('alertdialog').filter({ hasText: '編集内容が保存されていません' });
  await signedIn();
  await openRoute(page, 'spot/memo', { spotId: 5 }, 'app/search');
  await memo.fill('窓ぎわの席');
  await openRoute(page, 'spot/memo', { spotId: 6 }, 'app/map');
  await memo.fill('朝がおすすめ');
  await button('さがす').click();
  await expect(memo).toHaveValue('窓ぎわの席');
  await button('マップ').click();
  await expect(memo).toHaveValue('朝がおすすめ');
  // Saving spot 6 in one tab must neither close nor empty the form for spot 5 in the other.
  await button('保存').click();
  await button('さがす').click();
  await expect(memo).toHaveValue('窓ぎわの席');
  // A link can open a spot above a plan's item and its memo. The tab's second press would close them all.
  await openRoute(page, 'spot/main', { spotId: 7 }, 'app/search');
  await button('さがす').click();
  await question.getByRole('button', { name: 'キャンセル' }).click();
  await button('メモを編集').click();
  // Spot 7 starts with its own empty memo, not with the text typed for spot 5. Being empty, it
  // also closes without a question.
  await expect(memo).toHaveValue('');
  await button('キャンセル').click();
  await button('戻る').click();
  await expect(memo).toHaveValue('窓ぎわの席');

  // The first opens a sheet, the second the whole form.
  await openRoute(page, 'spot/review', { spotId: 5 });
  // Round one types "行ったの前", round two "「行った」に保存するの前", so text left over from the first can't pass
  // for the second's.
  for (const visited of ['行った', '「行った」に保存する']) {
    await field('感想').fill(`${visited}の前`);
    await openRoute(page, 'spot/main', { spotId: 12 }, 'common');
    await button(visited).click();
    await question.getByRole('button', { name: 'キャンセル' }).click();
    await button('戻る').click();
    await expect(field('感想')).toHaveValue(`${visited}の前`);
  }
});

test('a report or correction counts as sent only when it was', async ({ page, services, signedIn }) => {
  const { button, field, text } = onScreen(page);
  // What screen readers are told stays in the page a little longer.
  const refused = page.getByTestId('banner').filter({ hasText: 'Told to fail' });
  await signedIn({ at: BURGERS });

  const reportReview = async () => {
    await button('運営に報告する').first().click();
    await page.getByText('運営に報告する', { exact: true }).click();
    await page.getByText('名誉毀損').click();
  };
  const thanks = page.getByRole('alertdialog', { name: '運営に報告しました' });
  await services.fault({ kind: 'fail', path: '/reports', times: 1 });
  await reportReview();
  await expect(refused).toBeVisible();
  await expect(thanks).toBeHidden();
  // The same locator is awaited again for the correction, and a banner still standing from here
  // would satisfy it too early.
  await expect(refused).toBeHidden();
  await reportReview();
  await expect(thanks).toBeVisible();
  await button('OK').click();

  const corrections = countRequests(page, 'POST', '/fix_report');
  const words = field('例）1月に表参道に移転されたようです。');
  await page.getByRole('link', { name: '情報の修正を提案' }).click();
  await expect(button('送信')).toBeDisabled();
  await page.getByRole('checkbox', { name: '閉店または移転している' }).click();
  await words.fill('となりの駅へ移りました');
  await services.fault({ kind: 'fail', path: '/fix_report', times: 1 });
  await button('送信').click();
  await expect(refused).toBeVisible();
  await expect(words).toHaveValue('となりの駅へ移りました');

  await services.fault({ kind: 'delay', path: '/fix_report', ms: 500 });
  await button('送信').dblclick();
  await expect(text('送信しました。ご提案ありがとうございました。')).toBeVisible();
  await expect(button('メモを編集')).toBeVisible();
  // The refused sending makes one and the double tap one more, as the delay keeps the first tap's
  // request open while the second lands.
  expect(corrections.times).toBe(2);
});
