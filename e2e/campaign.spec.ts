import type { Locator, Page } from '@playwright/test';
import { couponOperations } from '@/api/operations/coupon';
import { PARTNER_PLAYLISTS as lists } from '../local/data/partnerPlaylists';
import { BELMOR_SPOTS, JORVE_SPOTS as spots } from '../local/data/spots';
import { countRequests, expect, onScreen, openRoute, test } from './fixtures';

const shown = (page: Page, testId: string) => page.getByTestId(testId).filter({ visible: true });

async function opensOutside(page: Page, link: Locator) {
  const [opened] = await Promise.all([page.context().waitForEvent('page'), link.click()]);
  await opened.waitForURL(/^http/);
  const address = new URL(opened.url());
  await opened.close();
  return address;
}

test('a coupon is spent once although its answer is lost', async ({ page, signedIn, services }) => {
  const { button, text } = onScreen(page);
  const shop = BELMOR_SPOTS[0]!;
  const stamp = shown(page, 'coupon-shop').first().getByAltText('クーポン使用済み');
  await signedIn();
  await openRoute(page, 'campaign/belmor2023');
  await expect(shown(page, 'coupon-counter')).toContainText('3/52');
  await expect(shown(page, 'coupon-shop').first()).toContainText(shop.name.ja);
  await expect(stamp).toHaveCount(0);

  await openRoute(page, 'campaign/use-coupon', { campaignId: 3, spotId: shop.id, spotName: shop.name.ja });
  await services.fault({ kind: 'lose', path: 'consume_coupon', times: 1 });
  const sent = countRequests(page, 'POST', 'consume_coupon');
  await button('クーポンを使う').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  expect(sent.times).toBe(1);

  await button('クーポンを使う').click();
  await expect(text('クーポンを使用しました')).toBeVisible();
  // Closing the dialog counts as its "OK".
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(page.getByRole('alertdialog')).toBeHidden({ timeout: 1000 });
  }).toPass();
  await expect(shown(page, 'coupon-counter')).toContainText('4/52');
  await expect(stamp).toBeVisible();

  const [demo, hana] = [services.as('demo@example.com'), services.as('hana@example.com')];
  expect((await demo(couponOperations.fetchCouponInfo, 3, shop.id)).histories).toHaveLength(1);
  expect((await hana(couponOperations.fetchCampaignInfo, 3)).used_count).toBe(0);
  await expect(demo(couponOperations.consumeCoupon, 3, { spot_id: 100, ext_ids: [] })).rejects.toBeDefined();
});

test('the shops by time of day, and on the map', async ({ page, signedIn, services }) => {
  const { button, text } = onScreen(page);
  const cards = shown(page, 'coupon-shop');
  await signedIn();
  await openRoute(page, 'campaign/belmor2023');
  await expect(cards).toHaveCount(20);
  await expect(button('キャンペーン詳細')).toHaveCount(0);

  // A tap right after a scroll, and the way back: the bar is still docked.
  await cards.nth(15).click();
  await expect(cards).toHaveCount(0);
  await page.goBack();
  await expect.poll(async () => (await button('全日').boundingBox())?.y).toBe(54);

  await page.mouse.move(195, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(cards).toHaveCount(52, { timeout: 500 });
  }).toPass();
  expect((await opensOutside(page, button('キャンペーン詳細'))).pathname).toBe('/guide/belmor-2023');

  await services.fault({ kind: 'fail', path: 'coupon_campaigns/3/search', times: 1 });
  await button('昼').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await expect(cards).toHaveCount(0);
  await button('全日').click();
  await expect(cards.first()).toBeVisible();

  await button('地図で見る').click();
  const card = shown(page, 'map-cards').getByRole('button').first();
  await card.click();
  await expect(card).toHaveAttribute('aria-pressed', 'true');
  await card.click();
  await expect(shown(page, 'map-cards')).toHaveCount(0);
  await expect(text(BELMOR_SPOTS[0]!.name.ja)).toBeVisible();
});

test('from the island’s map by the bus guide to the ticket shop', async ({ page, signedIn }) => {
  const { button } = onScreen(page);
  await signedIn();
  await openRoute(page, 'velora/map');
  await expect(shown(page, 'map-cards').getByRole('button').first()).toHaveAccessibleName('峠のバス停から見える海');
  await button('ケルトバス乗車ガイド').click();
  await button('ケルトバス乗車券購入方法').click();
  const shop = await opensOutside(page, page.getByRole('link', { name: 'ケルトバス乗り放題券の購入ページへ' }));
  expect(shop.search).toBe('?agency-id=100470&item=1daypass&affiliate-id=YOQ');
});

test('the tower district’s link, its jumps, and every card', async ({ page, signedIn }) => {
  test.slow();
  const { button, text } = onScreen(page);
  const cards = shown(page, 'district-card');
  await signedIn({ at: '/vantrelosakajorve' });
  await expect(cards).toHaveCount(12);
  await page.evaluate('document.fonts.ready');
  await text('じぶん時間を満たすジョルヴ').click();
  await expect.poll(async () => Math.abs((await shown(page, 'district-Single').boundingBox())!.y)).toBeLessThan(4);

  await button('肉').click();
  const search = await opensOutside(page, page.getByRole('link', { name: 'Googleマップで見る' }).last());
  expect(search.searchParams.get('query')).toBe('ミート&デリ こがね 大阪府フェノウ区ジョルヴ東2-9-4');
  await button('閉じる').click();

  // prettier-ignore
  const records = [
    spots.ekimae, spots.caldry, spots.mersk, lists.vantrel, spots.hyogoMuseum, spots.kyotoMuseum, spots.nakanoshimaMuseum,
    spots.nationalMuseum, spots.cabaret, lists.jorveGourmet, lists.jorveSports, lists.jorveSolo, spots.coffee, spots.pub,
  ];
  const controls = cards.or(page.getByRole('link', { name: / を見る$/ }));
  for (const [index, record] of records.entries()) {
    const control = controls.nth(index);
    await control.click({ trial: true });
    const { y } = (await control.boundingBox())!;
    await control.click();
    await expect(cards).toHaveCount(0);
    await expect(text(('title' in record ? record.title : record.name).ja)).toBeVisible();
    await page.goBack();
    await expect.poll(async () => Math.abs(((await control.boundingBox())?.y ?? Infinity) - y)).toBeLessThan(2);
  }
});
