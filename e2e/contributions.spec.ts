import type { Page } from '@playwright/test';
import { igSpotOperations } from '@/api/operations/igSpot';
import { mySpotOperations } from '@/api/operations/mySpot';
import { spotOperations } from '@/api/operations/spot';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';
import { cameraPhoto, servedPhoto } from './photos';

/** The demo account has liked the spot of this number, and made the Instagram spot of it. */
const TWIN = 5;

/** Recognised by its height. */
const photo = async (page: Page, height: number) => ({
  name: `${height}.jpg`,
  mimeType: 'image/jpeg',
  buffer: await cameraPhoto(page, 30, height),
});

async function addPhotos(page: Page, heights: number[]) {
  const photos = await Promise.all(heights.map((height) => photo(page, height)));
  const chooser = page.waitForEvent('filechooser');
  await onScreen(page).button('写真を追加').click();
  await (await chooser).setFiles(photos);
}

test('a review arrives whole and in order, until it is made private', async ({ page, services, signedIn }) => {
  const { button, field, text } = onScreen(page);
  const hana = services.as('hana@example.com');
  const reviewForHana = async () =>
    (await hana(spotOperations.getSpotReviews, TWIN, 1, 50)).items.find(({ user_id }) => user_id === 1);
  await signedIn();
  await openRoute(page, 'spot/review', { spotId: TWIN });
  await field('感想').fill('窓ぎわが特等席');
  await page.getByRole('checkbox', { name: '駅チカ' }).click();
  await page.getByRole('checkbox', { name: 'Wi-Fi有' }).click();

  await services.fault({ kind: 'fail', path: 'upload_evaluate_image', times: 1 });
  await addPhotos(page, [10, 20, 4000]);
  await expect(text('写真を追加できませんでした')).toBeVisible();
  await expect(button('写真を拡大')).toHaveCount(2);

  await button('写真を拡大').last().hover();
  const { x, y } = (await button('写真を拡大').first().boundingBox())!;
  await page.mouse.down();
  await expect(async () => {
    await page.waitForTimeout(600);
    await page.mouse.move(x + 30, y + 50, { steps: 10 });
    expect((await button('写真を拡大').first().boundingBox())!.x).toBeGreaterThan(x + 90);
  }).toPass();
  await page.mouse.up();

  const question = page.waitForEvent('dialog');
  await page.evaluate(() => void setTimeout(() => location.reload()));
  await (await question).dismiss();
  await button('キャンセル').click();
  await page.getByRole('alertdialog').getByRole('button', { name: 'キャンセル' }).click();
  await services.fault({ kind: 'fail', path: 'visit_evaluate', times: 1 });
  await button('保存').click();
  await expect(text('Told to fail')).toBeVisible();
  await button('保存').click();
  await expect(field('感想')).toBeHidden();

  const review = await reviewForHana();
  expect(review).toMatchObject({ review_text: '窓ぎわが特等席', review_wifi: true, review_near_the_station: true });
  const served = await Promise.all(review!.hero_images.map((address) => servedPhoto(page, address)));
  expect(served).toEqual([4000, 20].map((height) => ({ width: 30, height, hasExif: false })));

  await page.reload();
  await openRoute(page, 'spot/review', { spotId: TWIN });
  await expect(text(/最終更新日 \d{4}\/\d\d\/\d\d$/)).toBeVisible();
  await page.getByRole('radio', { name: '非公開' }).click();
  const release = await holdBack(page, '**/upload_evaluate_image');
  await addPhotos(page, [30]);
  await button('閉じる').click();
  await button('変更を破棄').click();

  await openRoute(page, 'igspot/review', { igspotId: TWIN });
  await expect(field('感想')).toHaveValue('');
  const uploaded = page.waitForResponse('**/upload_evaluate_image');
  release();
  await uploaded;
  await button('保存').click();
  await expect(text('「行った」に保存しました')).toBeVisible();
  const saved = await services.as('demo@example.com')(mySpotOperations.getEvaluate, TWIN);
  expect(saved).toMatchObject({ visited: true, publish: true, review_text: '', spot_evaluate_images: [] });

  await openRoute(page, 'spot/review', { spotId: TWIN });
  await page.getByRole('radio', { name: '非公開' }).click();
  await button('保存').click();
  await expect(text('「行った」を更新しました')).toBeVisible();
  expect(await reviewForHana()).toBeUndefined();
});

/** A browser without windows keeps every tab visible. */
const returnToApp = (page: Page) =>
  page.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }
  });

test('a post becomes a spot of one’s own, which is changed and removed', async ({ page, services, signedIn }) => {
  const { button, text } = onScreen(page);
  const frame = page.locator('iframe:visible').contentFrame();
  const name = page.getByRole('textbox', { name: 'スポット名' });
  async function copyLinkOf(caption: string) {
    const opened = page.context().waitForEvent('page');
    await button('Instagramを開く').click();
    const site = await opened;
    await site.getByRole('article').filter({ hasText: caption }).getByRole('button').click();
    await expect(site.getByText('コピーしました')).toBeVisible();
    await site.close();
    await returnToApp(page);
  }
  async function pressAgainAfterFailure(press: () => Promise<void>, kind: 'fail' | 'lose' = 'fail') {
    await services.fault({ kind, path: '/my_spots', times: 1 });
    await press();
    const banner = text(kind === 'fail' ? 'Told to fail' : 'ネットワークエラー');
    // Closed, so that it can't pass for the next failure's.
    await banner.click();
    await expect(banner).toBeHidden();
    await press();
  }
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await signedIn();
  await button('マイページ').click();
  await openRoute(page, 'app/add-igspot/main');
  await copyLinkOf('非公開');
  await expect(text('読み込みエラー')).toBeVisible();
  await button('OK').click();
  await copyLinkOf('こもれび');
  await button('ほかの人の投稿').click();
  await frame.getByRole('link', { name: '喫茶 こもれび' }).click();
  await button('この場所を登録する').click();
  await expect(name).toHaveValue('喫茶 こもれび');
  await button('次へ').click();
  await page.getByRole('radio').first().click();
  await expect(text('手順⑤')).toBeVisible();
  await button('戻る').click();
  await button('スキップ').click();
  // The first try has made the spot, though its answer is lost: the second only changes it.
  const creation = page.waitForResponse((response) => /my_spots\/\d+$/.test(response.url()) && response.ok());
  const release = await holdBack(page, /my_spots\/\d+$/);
  await pressAgainAfterFailure(() => page.getByRole('radio', { name: '東京' }).click(), 'lose');
  await button('さがす').click();
  release();
  const { id, spot_genre_id } = await (await creation).json();
  expect(spot_genre_id).toBeNull();
  await expect(page.getByText('手順⑤')).toHaveCount(0);
  await button('マイページ').click();

  await text('喫茶 こもれび').click();
  await expect(frame.locator('iframe').contentFrame().getByAltText('投稿の写真')).toBeVisible();
  await expect(text(/^東京 \/ .+/)).toBeVisible();
  async function edit(entry: string) {
    await button('編集').click();
    await text(entry).click();
  }
  await edit('スポット名を変更');
  await name.fill('こもれび');
  await pressAgainAfterFailure(() => button('変更').click());
  await expect(text('スポット情報を変更しました')).toBeVisible();
  await edit('場所を変更');
  await frame.getByRole('link', { name: '鴨川の飛び石' }).click();
  await pressAgainAfterFailure(() => button('この場所に変更する').click());
  await expect(text('スポット情報を変更しました')).toBeVisible();
  await edit('ジャンルを変更');
  await pressAgainAfterFailure(() => page.getByRole('radio').first().click());
  await edit('都道府県を変更');
  await pressAgainAfterFailure(() => button('その他').click());
  await expect(button('編集')).toBeVisible();

  await services.restart();
  const hana = services.as('hana@example.com');
  await expect(hana(mySpotOperations.updateMySpot, id, { name: 'はなの店' })).rejects.toMatchObject({ status: 403 });
  expect(await hana(igSpotOperations.getIgSpot, id)).toMatchObject({
    name: 'こもれび',
    latitude: 35.029847,
    spot_genre_id: expect.any(Number),
    prefecture: { id: -1 },
  });

  await button('興味なし').click();
  await text(/^✕に変更する$/).click();
  await expect(text('52 spots')).toBeVisible();
});

test('a friend’s review of an Instagram spot shows if it is public', async ({ page, signedIn }) => {
  const { button, text } = onScreen(page);
  await signedIn();
  await openRoute(page, 'igspot/main', { igspotId: 203, displayUserId: 2 });
  await expect(text('レビュー文章はありません')).toBeVisible();
  await button('戻る').click();

  await openRoute(page, 'igspot/main', { igspotId: 202, displayUserId: 2 });
  await button('｢行きたい｣に保存').click();
  await expect(text('スポットが登録されました')).toBeVisible();
  await button('｢行きたい｣に保存').click();
  await expect(text('行きたいから除外しました')).toBeVisible();
  await expect(button('｢行きたい｣に保存')).toHaveAttribute('aria-pressed', 'false');
  await text('みたらし').click();
  await expect(text('訪れた日 2025/04/06')).toBeVisible();
});

test('both ideas outlast a cut connection, and are sent once', async ({ page, services, signedIn }) => {
  const { button, field, text } = onScreen(page);
  const sent = countRequests(page, 'POST', '/suggest_idea');
  async function sendTwice() {
    await services.fault({ kind: 'drop', path: '/suggest_idea', times: 1 });
    await button('送信').click();
    await expect(text('エラーが発生しました')).toBeVisible();
    const request = page.waitForRequest('**/suggest_idea');
    await button('送信').click();
    await button('閉じる').click();
    return (await request).postDataJSON();
  }
  await signedIn();
  await openRoute(page, 'app/settings/main');
  await text('掲載リクエスト').click();
  await field('表参道カフェ').fill('喫茶 こもれび');
  await expect(button('送信')).toBeDisabled();
  await page.getByRole('textbox', { name: 'GoogleマップのURL' }).fill('https://maps.example/1');
  await text('未設定').click();
  await page.getByRole('radio').first().click();
  expect(await sendTwice()).toEqual({
    spot_name: '喫茶 こもれび',
    googlemap_url: 'https://maps.example/1',
    genre_id: expect.any(Number),
  });
  await expect(button('送信')).toBeHidden();

  await openRoute(page, 'playlist-idea');
  await field('雨の日').fill('朝ごはんのお店');
  expect(await sendTwice()).toEqual({ idea: '朝ごはんのお店' });
  expect(sent.times).toBe(4);
});
