/*
 * Tests what a user changes about the account and the app: address and password, deletion,
 * language, swipe settings, profile and notices. The page is driven through controls, and the
 * results are then checked against the server, through services, or against what the device has
 * stored. Several tests let a step fail first and repeat it, to show that the input survives and
 * that nothing counts as saved too early. The order matters where a wait is involved: it is set up
 * before the press or reload that it listens for.
 */
import type { Page } from '@playwright/test';
import type { DiscoveryItem } from '@/api/operations/discovery';
import { userOperations } from '@/api/operations/user';
import { DEMO_PASSWORD } from '../local/identity/pools';
import { countRequests, expect, fingerOn, holdBack, onScreen, openRoute, signIn, test } from './fixtures';
import { cameraPhoto, servedPhoto } from './photos';
import { translateTexts } from './translation';

const controls = (page: Page) => ({
  ...onScreen(page),
  radio: (name: string) => page.getByRole('radio', { name, exact: true }),
  chip: (name: string | RegExp) => page.getByRole('checkbox', { name }),
  row: (name: RegExp) => page.getByRole('button', { name }),
  // Looks inside the dialog alone, since the page behind it may have a button of the same name,
  // such as ログアウト.
  answer: (name: string) => page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click(),
  async choosePhoto(button: string, buffer: Buffer) {
    // The wait comes before the press, or the chooser could open unnoticed. The photo is handed
    // over from memory as a PNG file.
    const chooser = page.waitForEvent('filechooser');
    await onScreen(page).button(button).click();
    await (await chooser).setFiles({ name: 'photo.png', mimeType: 'image/png', buffer });
  },
});

/** Digits in full width. */
const asJapaneseKeyboard = (text: string) =>
  text.replace(/\d/g, (digit) => String.fromCharCode(digit.charCodeAt(0) + 0xfee0));

/** Everything that the device has stored. */
const onDevice = (page: Page) => page.evaluate(() => JSON.stringify(localStorage));

test('a new address and password are the only ones that sign in', async ({ page, signedIn, services }) => {
  const { button, field, text, row, answer } = controls(page);
  await signedIn();
  await button('設定').click();
  await button('アカウント設定').click();
  await row(/demo@example.com/).click();

  await field('新しいメールアドレス').fill('hana@example.com');
  await button('変更する').click();
  await expect(text('このメールアドレスはすでに登録されています')).toBeVisible();
  await answer('OK');
  await field('新しいメールアドレス').fill('himari@example.com');
  await button('変更する').click();
  await field('確認コード').fill('abcdef');
  await button('送信').click();
  await expect(text('数値6桁で入力してください')).toBeVisible();
  // A new address that is not confirmed yet changes nothing: the old one still signs in.
  expect(await services.tokensOf('demo@example.com')).toBeTruthy();

  // The code is accepted and used up, and then the last step fails.
  await services.fault({ kind: 'refuse', operation: 'UpdateUserAttributes', name: 'InternalError', times: 1 });
  const { code } = await services.mail('himari@example.com');
  // The digits are entered in full width, as "１" for "1": 0x31 plus 0xfee0 is 0xff11. The form has
  // to accept them like plain ones.
  await field('確認コード').fill(asJapaneseKeyboard(code));
  await button('送信').click();
  await expect(text('エラーが発生しました')).toBeVisible();
  await answer('OK');
  // The code cannot be used a second time, so this press succeeds only if the app repeats just the
  // step that failed.
  await button('送信').click();
  await expect(text('メールアドレスを変更しました')).toBeVisible();
  await answer('OK');
  await expect(row(/himari@example.com/)).toBeVisible();

  await button('パスワード').click();
  await field('現在のパスワード').fill('wrong1');
  await field('新しいパスワード').fill('another1');
  await button('パスワードを変更').click();
  await expect(text('パスワードに誤りがあります')).toBeVisible();
  await field('現在のパスワード').fill(DEMO_PASSWORD);
  // A lost connection must be told as such and not as a wrong password. The fields keep their
  // content, so the next press needs no typing.
  await services.fault({ kind: 'drop', operation: 'ChangePassword' });
  await button('パスワードを変更').click();
  await expect(text('ネットワークエラーが発生しました')).toBeVisible();
  await services.endFaults();
  await button('パスワードを変更').click();
  await answer('OK');

  await openRoute(page, 'app/settings/main');
  await button('ログアウト').click();
  await answer('ログアウト');
  await expect(button('ログイン')).toBeVisible();
  // Two wrong pairs are tried before the right one: the old address with the new password, and the
  // new address with the old password, which tokensOf uses when none is given.
  await expect(services.tokensOf('demo@example.com', 'another1')).rejects.toThrow();
  await expect(services.tokensOf('himari@example.com')).rejects.toThrow();
  await signIn(page, 'himari@example.com', 'another1');
  await button('マイページ').click();
  await expect(text('ひまり')).toBeVisible();
});

test('a deleted account leaves the device, and the chosen language stays', async ({ page, signedIn, services }) => {
  const { button, text, radio, answer } = controls(page);
  // Read while the account still exists, because the stored data is searched for it after the
  // deletion.
  const { auth_id } = await services.as('demo@example.com')(userOperations.getUser, 'me');
  await signedIn();
  await openRoute(page, 'app/settings/language');
  await radio('English').click();
  await button('保存').click();
  // The restart loads the page again. Waiting for the load together with the press keeps the next
  // step from acting on the old page.
  await Promise.all([page.waitForEvent('load'), button('再起動する').click()]);
  await expect(button('Home')).toBeVisible();
  // A link that is opened later in this tab counts again.
  await expect.poll(() => onDevice(page)).toMatch(/revokeItalLink\W+false/);
  // Makes sure that the account's notices are stored on the device. Otherwise their absence at the
  // end would prove nothing.
  await expect.poll(() => onDevice(page)).toContain('Welcome to PILVO');

  await openRoute(page, 'app/settings/account/delete-account');
  await page.getByRole('textbox').fill('Moving abroad');
  await button('Next').click();
  await page.getByRole('button', { name: /^Continue/ }).click();
  const remove = page.getByRole('button', { name: /^Delete/ });
  await services.fault({ kind: 'fail', path: 'delete_account', times: 1 });
  await remove.click();
  await expect(text('Error occurred')).toBeVisible();

  const release = await holdBack(page, '**/delete_account');
  const request = page.waitForRequest('**/delete_account');
  await remove.click();
  expect((await request).postDataJSON()).toEqual({ comment: 'Moving abroad' });
  // Pressed while the deletion is under way. It can't be called back any more, so its outcome
  // still has to be told and the user signed out.
  await button('Cancel').click();
  release();
  await answer('OK');
  await expect(button('Home')).toBeHidden();
  await expect.poll(() => onDevice(page)).not.toMatch(new RegExp(`${auth_id}|Welcome to PILVO`));
  expect(await onDevice(page)).toMatch(/locale\W+en/);
});

test('only saved swipe settings come into force, and then everywhere', async ({ page, signedIn, services }) => {
  const { button, text, radio, chip, row, answer } = controls(page);
  // Waits for the next feed of the deck, known by its request body, and returns what was asked
  // along with the cards received. It must be called before the action that brings the feed about.
  const nextFeed = async () => {
    const response = await page.waitForResponse((one) => !!one.request().postData()?.includes('"current_region"'));
    return { asked: response.request().postDataJSON(), cards: (await response.json()).items as DiscoveryItem[] };
  };
  await signedIn();

  await openRoute(page, 'app/settings/swipe-setting');
  await chip(/ラーメン/).click();
  await button('戻る').click();
  await answer('変更を破棄');
  await expect(button('保存')).toBeHidden();
  await openRoute(page, 'app/settings/swipe-setting');
  await expect(chip('全ジャンル')).toBeChecked();
  await radio('東京').click();
  await chip(/寿司/).click();
  // Choices that are not saved yet are kept on the device as well. The reload comes after they
  // have been written, to show that they still don't come into force.
  await expect.poll(() => onDevice(page)).toMatch(/tempGenreIds\W+\d/);
  // Accepts the question that the browser asks before it leaves a page with unsaved choices.
  page.on('dialog', (question) => question.accept());
  await page.reload();

  await openRoute(page, 'app/settings/swipe-setting');
  await expect(radio('人気')).toBeChecked();
  await radio('東京').click();
  await expect(chip('全ジャンル')).toBeChecked();
  await button('東京').click();
  await radio('京都').click();
  await chip('祇園・東山').click();
  await chip(/喫茶店/).click();
  await radio('4.0以上').click();
  await services.fault({ kind: 'fail', method: 'PUT', path: '/users/me', times: 1 });
  await button('保存').click();
  await expect(text('Told to fail')).toBeVisible();
  // nextFeed stands first, so it is listening when the button is pressed. This second Save goes
  // through, as the fault was good for one request.
  const [saved] = await Promise.all([nextFeed(), button('保存').click()]);
  expect(saved.asked).toMatchObject({ area_ids: [21], genre_ids: [expect.any(Number)], gm_rating: 4 });
  // An empty feed would pass the loop below without a single comparison.
  expect(saved.cards).not.toHaveLength(0);
  for (const card of saved.cards) {
    expect(card).toMatchObject({ region_id: 26, area_id: 21, genre_id: saved.asked.genre_ids[0] });
    expect(card.gm_rating).toBeGreaterThanOrEqual(4);
  }
  await expect(button('保存')).toBeHidden();

  const [restarted] = await Promise.all([nextFeed(), page.reload()]);
  // After the restart the deck must ask with the same saved settings, area, genre and rating
  // included.
  expect(restarted.asked).toEqual(saved.asked);
  await expect(text(/京都/)).toBeVisible();
  await button('さがす').click();
  await expect(text(/^京都$/)).toBeVisible();
  await openRoute(page, 'profile/edit');
  await expect(row(/メインエリア\s*京都/)).toBeVisible();
});

test('a scroll that begins on the distance slider leaves it alone, and keys move it', async ({ page, signedIn }) => {
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 35.66, longitude: 139.7 });
  await signedIn();
  await openRoute(page, 'app/settings/swipe-setting');
  const { radio, text } = controls(page);
  await radio('近く').click();
  await expect(text('30km以内')).toBeVisible();

  const slider = page.getByRole('slider', { name: '現在地から' });
  const place = async () => (await slider.boundingBox())!;
  const { x, y } = await place();
  const finger = await fingerOn(page);
  await finger('touchStart', x + 100, y + 20);
  // The finger goes up 80 pixels in four moves, starting on the slider. The page has to scroll,
  // which is seen from the slider's higher position, and the distance has to stay at 30 km.
  for (const way of [20, 40, 60, 80]) await finger('touchMove', x + 100, y + 20 - way);
  await finger('touchEnd');
  await expect.poll(async () => (await place()).y).toBeLessThan(y);
  await expect(text('30km以内')).toBeVisible();
  // One key press is one step, here from 30 to 20 km.
  await slider.press('ArrowLeft');
  await expect(text('20km以内')).toBeVisible();
});

test('a profile is saved once, with its photo but not with the place where that was taken', async ({
  page,
  signedIn,
  services,
}) => {
  const { button, text, radio, row, answer, choosePhoto } = controls(page);
  await signedIn();
  await button('設定').click();
  await button('プロフィールを編集').click();

  await page.getByLabel('ニックネーム').fill('ひまり🌻');
  await button('保存').click();
  await expect(text('絵文字は使用できません')).toBeVisible();
  await page.getByLabel('ニックネーム').fill('ひまわり');
  await row(/年代/).click();
  await radio('20代').click();
  await radio('非公開').click();
  await button('写真を変更').click();
  // The photo comes with data of the kind a camera adds. The picture served in the end must have
  // the same 60 by 90 pixels but no Exif, where the place would be noted.
  await choosePhoto('ライブラリから選ぶ', await cameraPhoto(page, 60, 90));
  await expect(page.locator('img[src^="blob:"]')).toBeVisible();

  const saves = countRequests(page, 'PUT', '/users/me');
  await button('保存').dblclick();
  await answer('変更');
  await expect(text('プロフィールを更新しました')).toBeVisible();
  await expect(button('アカウント設定')).toBeVisible();
  expect(saves.times).toBe(1);

  // Looks at the profile through another account, so the values are those that others get.
  const seen = await services.as('hana@example.com')(userOperations.fetchUserInfo, 1);
  expect(seen).toMatchObject({ display_name: 'ひまわり', share_type: 3, is_following: false });
  expect(await servedPhoto(page, seen.user_thumbnail!)).toEqual({ width: 60, height: 90, hasExif: false });
});

test('a newcomer fills in the profile step by step', async ({ page, signedIn, services }) => {
  const { button, field, text, choosePhoto } = controls(page);
  const newcomer = services.as('new@example.com');
  await newcomer(userOperations.initializeUser, {});
  await newcomer(userOperations.offSpNotification, 'me');
  await signedIn({ as: 'new@example.com' });
  await button('マイページ').click();
  await button('プロフィール設定へ').click();

  // Eleven characters are too many, and the way on stays closed until the name is shorter.
  await field('ニックネームを入力').fill('あ'.repeat(11));
  await expect(button('次へ')).toBeDisabled();
  await field('ニックネームを入力').fill('みなと');
  await button('次へ').click();
  await expect(text('みなとさん、こんにちは！')).toBeVisible();
  await page.getByRole('group', { name: '男性' }).getByRole('button', { name: '30代' }).click();

  // An empty canvas of 4000 by 3000 pixels serves as the large photo. Its data address consists of
  // a heading and the content, and the part after the comma is the file in base64.
  const large = await page.evaluate(() =>
    Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 }).toDataURL(),
  );
  await choosePhoto('写真をアップロード', Buffer.from(large.split(',')[1]!, 'base64'));
  await expect(page.locator('img[src^="blob:"]')).toBeVisible();
  await button('完了').click();
  await expect(page.getByRole('tab').first()).toBeVisible();
  await expect(button('完了')).toBeHidden();

  const stored = await newcomer(userOperations.getUser, 'me');
  expect(stored).toMatchObject({ display_name: 'みなと', sex: 1, segment: 3, is_profile_edited: true });
  // Loads the stored picture and decodes it in the browser. Both sides have been divided by four,
  // 4000 by 3000 to 1000 by 750, and the PNG has become a JPEG.
  const arrived = await page.evaluate(async (address) => {
    const file = await (await fetch(address)).blob();
    const { width, height } = await createImageBitmap(file);
    return [file.type, width, height];
  }, stored.image_uri);
  expect(arrived).toEqual(['image/jpeg', 1000, 750]);
});

test('notices lead where their links say, and reading them clears the badge', async ({ page, signedIn }) => {
  const { button, row } = controls(page);
  const badge = button('ホーム').getByTestId('NotificationBadge.BadgeIcon');
  // A notice that is read loses a part of its text, which a browser's translation has replaced.
  await page.addInitScript(translateTexts);
  await signedIn();
  await expect(badge).toBeAttached();
  await button('お知らせ').click();

  await row(/冬の夜景特集/).click();
  await page.getByRole('link').first().click();
  await expect(button('行きたい')).toBeVisible();
  await button('戻る').click();
  const playlist = page.getByRole('link').last();
  // The link's text is kept for the heading of the playlist, which opens in the search tab and not
  // among the notices.
  const title = await playlist.innerText();
  await playlist.click();
  await expect(button('さがす')).toHaveAttribute('aria-pressed', 'true');
  await expect(page.getByRole('heading', { name: title })).toBeVisible();
  await button('ホーム').click();
  await button('戻る').click();

  await row(/年末年始/).click();
  const [outside] = await Promise.all([page.context().waitForEvent('page'), page.getByRole('link').click()]);
  await expect(outside).toHaveURL(/outside\/blog\/new-year$/);
  await outside.close();
  await button('戻る').click();

  await expect(page.getByRole('tab', { name: 'みなさまへ(1)' })).toBeVisible();
  // Clears the notices of this tab alone. The other tab still has one unread, so the badge stays
  // until that has been opened too.
  await button('すべて既読にする').click();
  await expect(button('すべて既読にする')).toBeDisabled();
  await page.getByRole('tab', { name: 'あなたへ(1)' }).click();
  await expect(badge).toBeAttached();
  await row(/PILVOへようこそ/).click();
  await expect(badge).not.toBeAttached();
});
