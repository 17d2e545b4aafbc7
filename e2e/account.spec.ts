import type { Page } from '@playwright/test';
import { countRequests, expect, onScreen, openRoute, signIn, test } from './fixtures';

const onDevice = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name) ?? '', key);
const storedNotices = async (page: Page) =>
  JSON.parse(JSON.parse(await onDevice(page, 'persist:root')).notices ?? '{}').allUserNotices?.length;

test('a renewal without network keeps the user signed in; a refused one leaves nothing of them', async ({
  page,
  signedIn,
  services,
}) => {
  const { button, text } = onScreen(page);
  await signedIn();
  await expect.poll(() => storedNotices(page)).toBeGreaterThan(0);

  let isReachable = false;
  await page.route('**/*', (route) => {
    if (!route.request().postData()?.includes('RefreshToken')) return route.fallback();
    if (!isReachable) return route.abort();
    return route.fulfill({ status: 400, headers: { 'x-amzn-errortype': 'NotAuthorizedException' }, json: {} });
  });
  await services.fault({ kind: 'expire' });
  await openRoute(page, 'spot/main', { spotId: 100 });
  await expect(text('データの取得に失敗しました')).toBeVisible({ timeout: 30_000 });
  expect(await storedNotices(page)).toBeGreaterThan(0);

  isReachable = true;
  await openRoute(page, 'spot/main', { spotId: 101 });
  await expect(button('ログイン')).toBeVisible();
  await expect.poll(() => storedNotices(page)).toBe(0);
});

async function pressLogOut(page: Page) {
  await openRoute(page, 'app/settings/main');
  await onScreen(page).button('ログアウト').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'ログアウト' }).click();
}

async function logOut(page: Page) {
  await pressLogOut(page);
  await expect(onScreen(page).button('ログイン')).toBeVisible();
}

const storedTokens = (page: Page) =>
  page.evaluate(() => Object.keys(localStorage).filter((key) => key.endsWith('Token')).length);

test('a slow identity service holds up no logout, and its late answers disturb nobody', async ({
  page,
  signedIn,
  services,
}) => {
  await signedIn();
  await services.fault({ kind: 'delay', path: '/identity', ms: 6000 });
  const lateAnswer = (operation: string) =>
    page.waitForRequest((request) => !!request.headers()['x-amz-target']?.endsWith(operation));
  const renewal = lateAnswer('GetTokensFromRefreshToken');
  await services.fault({ kind: 'expire' });
  await openRoute(page, 'spot/main', { spotId: 100 });
  await renewal;

  const revocation = lateAnswer('RevokeToken');
  await logOut(page);
  expect(await storedTokens(page)).toBe(0);

  await services.endFaults();
  await signIn(page, 'hana@example.com');
  const photo = onScreen(page).button('マイページ').locator('img');
  const hana = await photo.getAttribute('src');
  for (const request of [renewal, revocation]) expect(await (await request).response()).toBeTruthy();
  await page.reload();
  await expect(photo).toHaveAttribute('src', hana!);
});

test('a tab follows a logout and a sign-in in another, and does nothing in the name of the wrong one', async ({
  page,
  signedIn,
}) => {
  const { button, text } = onScreen(page);
  const photo = button('マイページ').locator('img');
  await page.addInitScript(`addEventListener('storage', (event) => this.isAsleep && event.stopImmediatePropagation())`);
  /** A start ends with these, for the cards and the chat. Before, a tab learns of another's logout though it sleeps. */
  const lastRequests = ['**/evaluate', '**/accounts:lookup*'];
  const untilStarted = () => Promise.all(lastRequests.map((one) => page.waitForResponse(one)));
  await Promise.all([untilStarted(), signedIn()]);
  const demo = await photo.getAttribute('src');
  const other = await page.context().newPage();
  await other.goto('/');

  // A tab that has slept may hear of the change only after the first press.
  await page.evaluate('isAsleep = true');
  await logOut(other);
  await signIn(other, 'hana@example.com');
  const hana = await onScreen(other).button('マイページ').locator('img').getAttribute('src');
  const deletions = countRequests(page, 'DELETE', '/delete_account');
  await openRoute(page, 'app/settings/account/delete-account/delete');
  const started = untilStarted();
  await button('アカウントを削除').click();
  await expect(text('別のタブのアカウントに切り替わりました')).toBeVisible();
  await expect(photo).toHaveAttribute('src', hana!);
  expect(deletions.times).toBe(0);
  await started;

  // The welcome screen would hide that somebody is still signed in.
  await logOut(other);
  await signIn(other);
  await pressLogOut(page);
  await expect(photo).toHaveAttribute('src', demo!);

  /** What was asked of one user must not be answered by the next. */
  const logOutDuringQuestion = async (row: string) => {
    const question = page.locator('[aria-modal=true]');
    await openRoute(page, 'app/settings/main');
    await button(row).click();
    // A sheet that is still fading in hears nothing, and behind another tab that takes a second or two.
    await question.getByRole('button', { name: 'キャンセル' }).click({ trial: true });
    await logOut(other);
    await expect(button('ログイン')).toBeVisible();
    await expect(question).toBeHidden();
  };
  await page.evaluate('isAsleep = false');
  await logOutDuringQuestion('「♡」「✕」の履歴をリセット');

  // Whoever only looks at the form in one tab stays signed in in the other.
  await page.evaluate('isAsleep = true');
  await signIn(other);
  await button('ログイン').click();
  await expect(onScreen(page).field('パスワード')).toBeVisible();
  await other.reload();
  await expect(onScreen(other).button('ホーム')).toBeVisible();

  await page.evaluate('isAsleep = false');
  await logOut(other);
  await signIn(other, 'hana@example.com');
  await expect(photo).toHaveAttribute('src', hana!);
  await logOutDuringQuestion('ログアウト');
});
