import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { dmRoomOperations } from '@/api/operations/dmRoom';
import { followOperations } from '@/api/operations/follow';
import { userOperations } from '@/api/operations/user';
import { DEMO, HANA } from '../local/data/conversations';
import { SPOTS } from '../local/data/spots';
import { DEMO_ACCOUNTS } from '../local/identity/accounts';
import { chatOn, type Member, openRoom } from './chat';
import { countRequests, expect, fingerOn, holdBack, openRoute, test } from './fixtures';

const SORA = { id: 3, authId: DEMO_ACCOUNTS[2]!.sub };
const NOT_SENT = 'メッセージの送信に失敗しました';
const FAILED = 'エラーが発生しました';

type Chat = ReturnType<typeof chatOn>;

const numbered = (word: string, count: number) => Array.from({ length: count }, (_, index) => `${word}${index + 1}番`);

/** Scrolls into the past until the first message shows, and gives the texts of all that it has passed. */
async function readBack({ page, bubbles, bubble }: Chat, first: string) {
  await page.mouse.move(195, 400);
  await expect(async () => {
    await page.mouse.wheel(0, -600);
    await expect(bubble(first)).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0], timeout: 60_000 });
  return (await bubbles.allInnerTexts()).map((text) => text.split('\n')[0]);
}

/** By Escape, as long as an input method suggests something: that closes nothing. */
async function dropSuggestion(page: Page) {
  const browser = await page.context().newCDPSession(page);
  const suggest = (text: string) =>
    browser.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  const escape = { key: 'Escape', code: 'Escape' };
  await suggest('いま');
  await browser.send('Input.dispatchKeyEvent', { type: 'rawKeyDown', ...escape, windowsVirtualKeyCode: 229 });
  await suggest('');
  await browser.send('Input.dispatchKeyEvent', { type: 'keyUp', ...escape });
}

test('two friends write, send a photo and spots, and take a message back', async ({
  signedIn,
  secondUser,
  services,
}) => {
  const [demo, hana] = [chatOn(await signedIn()), chatOn(await secondUser())];
  const friendsTab = demo.page.getByRole('button', { name: /友だち$/ });
  await friendsTab.click();
  await demo.button('メッセージ').click();
  await expect(demo.row('はな').getByTestId('unread')).toHaveText('2');
  await expect(friendsTab).toContainText('27');

  await openRoom(hana.page, HANA, DEMO);
  await hana.say(
    'おはよう',
    '今日は晴れ https://tenki.example',
    `10時でいい？ ${services.url}/spots/${SPOTS[0]!.extId}`,
  );
  await expect(demo.row('はな').getByTestId('unread')).toHaveText('5');
  await expect(demo.row('はな')).toContainText('10時でいい？');
  await expect(friendsTab).toContainText('30');

  await demo.row('はな').click();
  await services.fault({ kind: 'fail', path: '/spots/', times: 1 });
  await demo.page.getByRole('link', { name: services.url }).click();
  await expect(demo.text('Told to fail')).toBeVisible();
  await demo.page.getByRole('link', { name: services.url }).click();
  await expect(demo.page.getByRole('heading', { name: SPOTS[0]!.name.ja })).toBeVisible();
  // The map tab would close the chat.
  await demo.button('マップを見る').click();
  await demo.button('PILVOマップで見る').click();
  await demo.button('閉じる').click();
  await demo.button('戻る').click();
  await expect(demo.bubbles).toHaveCount(5);
  const chooser = hana.page.waitForEvent('filechooser');
  await hana.attach('写真を選ぶ');
  const png = { name: 'photo.png', mimeType: 'image/png', buffer: readFileSync('assets/icon.png') };
  await services.fault({ kind: 'fail', path: 'upload_image', times: 1 });
  await (await chooser).setFiles([png, png]);
  await expect(hana.text('1件の画像投稿に失敗しました')).toBeVisible();
  await hana.button('OK').click();
  await expect(demo.bubbles.first().locator('img')).toHaveJSProperty('naturalWidth', 512);

  // One of the own spots and one of the friend's.
  await demo.attach('スポットを共有する');
  const cards = demo.page.getByTestId('picker pilvo').getByTestId('MypilvoSpotCard');
  const tick = async (index: number) => {
    await cards.nth(index).click();
    return (await cards.nth(index).innerText()).split('/').at(-1)!;
  };
  const own = await tick(0);
  await demo.page.getByRole('button', { name: /^友だち [1-9]/ }).click();
  const hers = await tick(2);
  const notices = countRequests(demo.page, 'POST', '/notify_new_message_group');
  await demo.button('送信').dblclick();
  await expect(hana.bubbles.nth(0)).toContainText(hers);
  await expect(hana.bubbles.nth(1)).toContainText(own);
  await expect.poll(() => notices.times).toBe(1);

  // A long press ends with a click: by mouse on the link, which would open.
  await hana.page.getByRole('link', { name: 'https://tenki.example' }).click({ delay: 900 });
  await expect(hana.page.getByRole('menuitem', { name: '削除' })).toBeVisible();
  await hana.page.keyboard.press('Escape');
  await expect(hana.page.getByRole('menuitem', { name: '削除' })).toBeHidden();

  // By finger on what lies there by then: the ground behind the menu, which would fade out.
  const finger = await fingerOn(hana.page);
  const message = hana.text('今日は晴れ');
  await message.scrollIntoViewIfNeeded();
  const { x, y } = (await message.boundingBox())!;
  await finger('touchStart', x + 10, y + 10);
  await hana.page.waitForTimeout(900);
  await finger('touchEnd');
  await hana.page.waitForTimeout(500);
  await hana.page.getByRole('menuitem', { name: '削除' }).click();
  await expect(demo.bubble('今日は晴れ')).toBeHidden();
  expect(hana.page.context().pages()).toHaveLength(1);

  // All that came while the room was open counts as read.
  await demo.button('戻る').click();
  await expect(demo.row('はな')).toContainText('スポットを共有しました。');
  await expect(demo.row('はな').getByTestId('unread')).toBeHidden();
  await expect(friendsTab).toContainText('25');

  // What comes once it has been left without a network doesn't.
  await demo.row('はな').click();
  await expect(demo.bubbles).toHaveCount(7);
  await demo.page.context().setOffline(true);
  await demo.button('戻る').click();
  await hana.say('また明日');
  await expect(hana.bubble('また明日')).toBeVisible();
  await demo.page.context().setOffline(false);
  await expect(demo.row('はな').getByTestId('unread')).toHaveText('1');

  await services.restart('SIGKILL');
  await demo.page.reload();
  await openRoom(demo.page, DEMO, HANA);
  await expect(demo.bubbles).toHaveCount(8);
  await expect(demo.bubbles.nth(3).locator('img')).toHaveJSProperty('naturalWidth', 512);
});

test('each message arrives once, whatever the network does', async ({ signedIn, secondUser, services }) => {
  const [demo, hana] = [chatOn(await signedIn()), chatOn(await secondUser())];
  await openRoom(demo.page, DEMO, HANA);
  await openRoom(hana.page, HANA, DEMO);
  await expect(hana.bubbles).toHaveCount(2);
  await demo.say('出発');
  await expect(hana.bubble('出発')).toBeVisible();
  // A screen reader hears it as it comes, and finds it with its writer's name.
  await expect(hana.page.locator('[aria-live]')).toHaveText('出発');
  await expect(hana.bubble('出発')).toMatchAriaSnapshot('- text: /出発 ひまり \\d+:\\d+/');

  // The writes arrive and their answers don't. After the restart the app writes them again.
  const releaseAnswers = await holdBack(demo.page, /Write\/channel.*RID=rpc/);
  await services.fault({ kind: 'drop', path: '/Write/', method: 'GET' });
  await services.endFaults();
  await demo.say(...numbered('返事なし', 3));
  await expect(hana.bubble('返事なし')).toHaveCount(3);
  await services.restart();
  releaseAnswers();
  await demo.say('届いた？');
  await expect(hana.bubble('届いた？')).toBeVisible({ timeout: 60_000 });
  expect(await demo.text(NOT_SENT).count()).toBe(0);

  // Asked for at once, the notices would be given up before the messages are there.
  const notices = countRequests(demo.page, 'POST', '/notify_new_message_group');
  await demo.page.context().setOffline(true);
  await demo.say(...numbered('圏外', 3));
  await expect(demo.bubble('圏外')).toHaveCount(3);
  await hana.say(...numbered('圏内', 20));
  // Her writes may still be waiting out the restart. Stored after his, they would push his out of the newest 15.
  const latest = async () => (await services.as('demo@example.com')(dmRoomOperations.fetchRoomInfo, HANA.id)).item;
  await expect.poll(latest, { timeout: 60_000 }).toMatchObject({ latest_message: '圏内20番' });
  await demo.page.context().setOffline(false);
  await expect(hana.bubble('圏外')).toHaveCount(3);
  await expect.poll(() => notices.times).toBe(3);
  await expect(demo.bubble('圏内20番')).toBeVisible();

  const sent = ['出発', ...numbered('返事なし', 3), '届いた？', ...numbered('圏内', 20), ...numbered('圏外', 3)];
  for (const chat of [demo, hana]) {
    const texts = await readBack(chat, '週末、晴れたら');
    expect(texts.reverse().slice(2)).toEqual(sent);
  }
});

test('a day begins while the app is open: messages are of yesterday, and no request for a review interrupts', async ({
  page,
  signedIn,
}) => {
  await page.clock.install();
  const { button, row, say, text } = chatOn(await signedIn({ device: { appReviewed: false, swipped: true } }));
  await openRoute(page, 'direct-message/list');
  await row('はな').click();
  await say('また明日');
  await button('戻る').click();
  await expect(row('はな')).toHaveText(/また明日.*\d:\d\d$/);
  await page.clock.fastForward('24:00:00');
  await expect(row('はな')).toHaveText(/また明日.*\d\/\d+$/);

  await row('はな').click();
  await say('おはよう');
  await button('戻る').click();
  await expect(row('はな')).toContainText('おはよう');
  await expect(text('応援レビュー')).toBeHidden();
});

test('a first chat: none without a network, and one for two who open it at once', async ({
  signedIn,
  secondUser,
  services,
}) => {
  const [asDemo, asSora] = [services.as('demo@example.com'), services.as('sora@example.com')];
  await asDemo(followOperations.follow, { user_id: SORA.id });
  const { users } = await asSora(followOperations.fetchFollowRequests, 1);
  await asSora(followOperations.approveRequest, { request_id: users.find(({ id }) => id === DEMO.id)!.request_id });
  await asSora(followOperations.follow, { user_id: DEMO.id });
  // The sign-in to the chat fails at the start, and is made up for.
  await services.fault({ kind: 'fail', path: 'jwt_token', times: 1 });
  const demo = chatOn(await signedIn());
  const sora = chatOn(await secondUser({ as: 'sora@example.com' }));
  await openRoom(demo.page, DEMO, HANA);
  await expect(demo.bubbles).toHaveCount(2);

  await services.fault({ kind: 'drop', path: 'firestore' });
  await demo.page.context().setOffline(true);
  await openRoom(demo.page, DEMO, SORA);
  await expect(demo.page.getByRole('alertdialog')).toContainText(FAILED, { timeout: 30_000 });
  await expect(demo.bubbles).toHaveCount(0);
  await demo.button('OK').click();
  await expect(demo.button('ホーム')).toBeVisible();
  await services.endFaults();
  await demo.page.context().setOffline(false);

  // Writes leave in their order: once this one has arrived, none from the time offline is left.
  await openRoom(demo.page, DEMO, HANA);
  await demo.say('戻りました');
  const ask = services.as('demo@example.com');
  const infoOf = async ({ id }: Member) => (await ask(dmRoomOperations.fetchRoomInfo, id)).item;
  await expect.poll(() => infoOf(HANA)).toMatchObject({ latest_message: '戻りました' });
  expect(await infoOf(SORA)).toMatchObject({ room_id: null });

  // Both have found no room before either can make one.
  // After a reload no write is under way but that of the room.
  await demo.page.reload();
  const writes = [demo, sora].map(({ page }) => page.waitForRequest(/Write\/channel/));
  const releases = await Promise.all([demo, sora].map(({ page }) => holdBack(page, /Write\/channel/)));
  await openRoom(demo.page, DEMO, SORA);
  await openRoom(sora.page, SORA, DEMO);
  await Promise.all(writes);
  for (const release of releases) release();
  await demo.say('はじめまして');
  await sora.say('よろしく');
  await expect(sora.bubble('はじめまして')).toBeVisible();
  await expect(demo.bubble('よろしく')).toBeVisible();

  // The room goes with an account, and a message into it is refused: it comes back to the field.
  await services.as('sora@example.com')(userOperations.deleteAccount, { comment: '' });
  await demo.say('まだいる？');
  await expect(demo.text(NOT_SENT)).toBeVisible();
  await expect(demo.input).toHaveValue('まだいる？');

  // From outside, no try makes a room for whoever is gone: the next one would pass for sent.
  await openRoute(demo.page, 'spot/main', { spotId: 5 });
  await demo.button('メッセージで送る').click();
  await demo.row('はな').click();
  await services.as('hana@example.com')(userOperations.deleteAccount, { comment: '' });
  async function sendInVain() {
    await expect(demo.text(NOT_SENT)).toBeHidden();
    await demo.button('個別に送信').click();
    await expect(demo.text(NOT_SENT)).toBeVisible();
  }
  await sendInVain();
  await sendInVain();
  await expect(demo.row('はな')).toBeChecked();
});

test('a block ends a conversation for both, and nothing more arrives', async ({ signedIn, secondUser }) => {
  const [demo, hana] = [chatOn(await signedIn()), chatOn(await secondUser())];
  const friendsTab = demo.page.getByRole('button', { name: /友だち$/ });
  await friendsTab.click();
  await demo.button('メッセージ').click();
  await expect(demo.row('はな').getByTestId('unread')).toHaveText('2');
  await expect(friendsTab).toContainText('27');
  await openRoute(hana.page, 'user-page', { userId: DEMO.id });
  await hana.button('ひまりのメニュー').click();
  await hana.button('ブロックする').click();
  await expect(hana.text(/ブロックしますか/)).toBeVisible();
  await hana.button('ブロックする').click();
  await expect(hana.button('ブロックを解除')).toBeVisible();
  await expect(friendsTab).toContainText('25');

  // The list that is open still has her.
  await demo.row('はな').click();
  await expect(demo.bubbles).toHaveCount(2);
  await demo.say('どうしたの？');
  await expect(demo.text(NOT_SENT)).toBeVisible();
  await expect(demo.bubbles).toHaveCount(2);
  await demo.button('戻る').click();
  await expect(demo.row('はな')).toBeHidden();
  await expect(demo.rows.first()).toBeVisible();
});

test('spots go to three friends once each, though the second fails at first', async ({ signedIn, services }) => {
  const ask = services.as('demo@example.com');
  const roomless = (await ask(dmRoomOperations.searchDmRooms, { page: 2, user_name: '' })).items.at(-1)!;
  const partners = [
    { name: 'はな', ...HANA },
    { name: roomless.user_display_name, id: roomless.user_id, authId: roomless.user_auth_id },
    ...(await ask(dmRoomOperations.searchDmRooms, { page: 1, user_name: 'ゆきの' })).items.map((info) => ({
      name: info.user_display_name,
      id: info.user_id,
      authId: info.user_auth_id,
    })),
  ];
  const { page, button, field, text, row, rows, input, bubbles } = chatOn(await signedIn());
  await button('マイページ').click();
  await page.getByTestId('mypilvo pilvo').getByRole('button', { name: 'スポットを選択' }).click();
  const cards = page.getByTestId('mypilvo pilvo').getByTestId('MypilvoSpotCard');
  for (const index of [0, 1]) await cards.nth(index).click();

  // A list that failed to load is not one without friends.
  await services.fault({ kind: 'fail', path: 'dm_rooms/search', times: 1 });
  await button('メッセージで送る').click();
  await button('再試行').click();
  const search = field('名前またはIDで検索');
  // As the list becomes shorter it scrolls, which must not end the typing.
  await rows.last().scrollIntoViewIfNeeded();
  await search.fill('はな');
  await expect(rows).toHaveCount(1);
  await row('はな').hover();
  await expect(search).toBeFocused();
  for (const { name } of partners) {
    await search.fill(name);
    await expect(rows).toHaveCount(1);
    await row(name).click();
  }
  await input.fill('どっちにする？');
  await dropSuggestion(page);
  // As a push message does that is tapped meanwhile.
  await openRoute(page, 'app/map/main');
  await button('マイページ').click();

  // The device has a network, but the chat's server is out of reach: not even a known room is served.
  await services.fault({ kind: 'drop', path: 'firestore' });
  await button('個別に送信').click();
  await expect(text(NOT_SENT)).toBeVisible({ timeout: 30_000 });
  await search.fill('はな');
  await expect(row('はな')).toBeChecked();
  await expect(text(NOT_SENT)).toBeHidden();
  await services.endFaults();

  await services.fault({ kind: 'fail', path: 'users/info', times: 1 });
  await button('個別に送信').click();
  await expect(text(NOT_SENT)).toBeVisible();
  await expect(row('はな')).not.toBeChecked();
  await search.fill('ゆきの');
  await expect(row('ゆきの')).not.toBeChecked();
  await button('個別に送信').dblclick();
  await expect(text('メッセージを送信しました')).toBeVisible();
  await expect(page.getByTestId('SendDmModal')).toBeHidden();

  // Each room is opened over the one before it, which starts afresh.
  for (const [index, partner] of partners.entries()) {
    await openRoom(page, DEMO, partner);
    await expect(page.getByRole('heading', { name: partner.name })).toBeVisible();
    await expect(bubbles).toHaveCount([2, 0, 4][index]! + 3);
    await expect(bubbles.first()).toContainText('どっちにする？');
  }
});
