import type { Page } from '@playwright/test';
import { expect, onScreen, openRoute, test } from './fixtures';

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
