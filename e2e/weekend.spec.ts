/*
 * Two browser tests walk the app by its visible labels, each as one long session in which later
 * steps rely on what earlier ones left behind. The first stays with one account: it likes spots
 * from the deck, the map and the search, then checks that the screens beneath kept their place and
 * took in the like. The second puts two accounts on one page in turn, while calls through
 * `services.as` act for an account without touching the screen.
 */
import type { Page } from '@playwright/test';
import { dmRoomOperations } from '@/api/operations/dmRoom';
import { followOperations } from '@/api/operations/follow';
import { userOperations } from '@/api/operations/user';
import { chatOn } from './chat';
import { expect, onScreen, signIn, test } from './fixtures';

// What is done in one area and must show in another, in one session and only by what a user can press.

test.use({ geolocation: { latitude: 35, longitude: 135.77 }, permissions: ['geolocation'], actionTimeout: 15_000 });

/**
 * The same words label a button and, once that is tapped, the field that takes the text, so one
 * constant finds both.
 */
const SEARCH_BOX = 'エリア、駅、スポット名';

/** A count may stand before the tab's name. */
const goTo = (page: Page, tab: string) =>
  page
    .getByRole('button', { name: new RegExp(`^(\\d+ )?${tab}$`) })
    .last()
    .tap();

/**
 * Needs a screen from which the tabs can be reached, and ends on the results of the tapped
 * suggestion. The second test also counts on the search term being left in the device's storage.
 */
async function searchArashiyama(page: Page) {
  const { button, field } = onScreen(page);
  await goTo(page, 'さがす');
  await button(SEARCH_BOX).tap();
  await field(SEARCH_BOX).fill('嵐山');
  await button('嵐山・嵯峨野 京都').tap();
}

test('deck, map, search results and lists keep their place, and show what was liked meanwhile', async ({
  page,
  signedIn,
}) => {
  const { button } = onScreen(page);
  // Expects an open spot that isn't liked yet, and returns to the screen it was opened from.
  // Waiting for the pressed state keeps "back" from being tapped before the like has shown.
  const like = async () => {
    await button('行きたい').tap();
    await expect(button('行きたい')).toHaveAttribute('aria-pressed', 'true');
    await button('戻る').tap();
  };

  // The wait starts before signing in, since a reply that came earlier would be missed.
  const feed = page.waitForResponse((reply) => !!reply.request().postData()?.includes('"recommend"'));
  await signedIn({ as: 'hana@example.com' });
  const [first, second] = (await (await feed).json()).items;
  await expect(button(first.name)).toBeVisible();
  await button('行きたい').tap();
  await expect(button(second.name)).toBeVisible();
  await button('設定').tap();
  await button('言語設定').tap();
  // Shows that the language screen now covers the settings, so the first "back" has something to
  // close.
  await expect(button('言語設定')).toBeHidden();
  await button('戻る').tap();
  await expect(button('言語設定')).toBeVisible();
  await button('戻る').tap();
  await expect(button(second.name)).toBeVisible();

  await goTo(page, 'マップ');
  const card = page.getByTestId('map-cards').getByRole('button', { name: '松籟寺' });
  const marker = page.locator('.maplibregl-marker', { hasText: '松籟寺' });
  await card.tap();
  await expect(card).toHaveAttribute('aria-pressed', 'true');
  await expect(marker).toHaveText(/^松籟寺/);
  // The first tap only selected the card; this one opens the spot, where `like` finds its button.
  await card.tap();
  await like();
  // The heart before the name is a character of the icon font.
  await expect(marker).toHaveText(/^.松籟寺/u);

  // The map lives on in its tab, and mustn't keep the position to itself.
  await searchArashiyama(page);
  const result = page.getByTestId('spot-result').filter({ hasText: 'こはる湖' });
  await expect(result).toContainText('km/');
  // An element that doesn't exist counts as hidden too, so the row itself is checked first. With
  // the mark absent here, its presence after `like` must come from that like.
  await expect(result.getByTestId('mark-like')).toBeHidden();
  await result.tap();
  await like();
  await expect(result.getByTestId('mark-like')).toBeVisible();

  // At a list's end, where one that shrank while it was covered could not keep its place.
  await goTo(page, 'マイページ');
  const oldest = page.getByRole('button', { name: /^愛知\// });
  // The spot liked in the search must have arrived, and the list is filled before it gets
  // scrolled.
  await expect(button('京都/こはる湖')).toBeVisible();
  await oldest.evaluate((cell) => cell.scrollIntoView({ block: 'start' }));
  // Proves that the list really scrolled; otherwise an unchanged place would say nothing.
  await expect(button('プロフィールを編集')).not.toBeInViewport();
  // The box is measured from the viewport, so any change of the scroll position shows in it.
  const place = await oldest.boundingBox();
  await oldest.tap();
  await expect(button('行きたい')).toHaveAttribute('aria-pressed', 'true');
  await button('戻る').tap();
  await expect.poll(() => oldest.boundingBox()).toEqual(place);
});

test('a newcomer makes a friend, who then signs in on the same device and finds only her own', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text, say, row, bubble } = chatOn(page);
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const hanaIn = (list: string) =>
    page
      .getByTestId(`friends ${list}`)
      .getByTestId('UserRow')
      .filter({ has: page.getByText('はな', { exact: true }) });
  // The whole storage as one string, so that a trace is found under whatever key it lies.
  const onDevice = () => page.evaluate(() => JSON.stringify(localStorage));

  const hana = services.as('hana@example.com');
  const newcomer = services.as('new@example.com');
  await newcomer(userOperations.initializeUser, {});
  await newcomer(userOperations.offSpNotification, 'me');
  // `auth_id` is kept for the end, where it must be gone from the device.
  const { id, auth_id } = await newcomer(userOperations.getUser, 'me');
  await signedIn({ as: 'new@example.com' });

  await goTo(page, '友だち');
  await page.getByRole('button', { name: /編集$/ }).tap();
  await page.getByRole('textbox', { name: 'ニックネーム' }).fill('ゆい');
  // With this choice Hana's follow below arrives as a request to approve.
  await page.getByRole('radio', { name: '友だちのみ' }).tap();
  await button('保存').tap();
  await hanaIn('find').getByRole('button', { name: 'フォロー', exact: true }).tap();
  await tab('フォロー中').tap();
  await expect(hanaIn('following')).toBeInViewport();

  await hana(followOperations.follow, { user_id: id });
  await page
    .getByTestId('friends following')
    .getByRole('button', { name: /フォローリクエストが届いています/ })
    .tap();
  await button('OK').tap();
  await expect(text('承認しました')).toBeVisible();
  await button('戻る').tap();
  await tab('フォロワー').tap();
  await hanaIn('follower').getByText('はな', { exact: true }).tap();
  await button('メッセージ').tap();
  await say('週末、嵐山に行かない？');
  // A message is shown before it has left the device.
  await expect
    .poll(async () => JSON.stringify(await hana(dmRoomOperations.fetchLatestDmRoomInfos, 1)))
    .toContain('週末、嵐山');
  await button('戻る').tap();

  await searchArashiyama(page);
  // The term must be on the device before signing out, or its absence afterwards would prove
  // nothing.
  await expect.poll(onDevice).toContain('嵐山');
  await goTo(page, 'ホーム');
  await button('設定').tap();
  await button('ログアウト').tap();
  await page.getByRole('alertdialog').getByRole('button', { name: 'ログアウト' }).tap();
  await expect.poll(onDevice).not.toMatch(new RegExp(`${auth_id}|嵐山`));

  await signIn(page, 'hana@example.com');
  await goTo(page, 'さがす');
  await button(SEARCH_BOX).tap();
  await expect(text('スポットを探す')).toBeVisible();
  await expect(text('嵐山・嵯峨野')).toBeHidden();
  await goTo(page, '友だち');
  await expect(button('はな 編集')).toBeVisible();
  await expect(page.getByTestId('friends following').getByText('ゆい', { exact: true })).toBeVisible();
  // The newcomer's list held Hana; a list left over from that session would still show her here.
  await expect(hanaIn('following')).toBeHidden();
  await page.getByRole('button', { name: /^メッセージ/ }).tap();
  await expect(row('はな')).toBeHidden();
  await row('ゆい').tap();
  await expect(bubble('週末、嵐山に行かない？')).toBeVisible();
});
