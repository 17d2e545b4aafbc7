/*
 * Edits plans and their items as one member, and as two at once, while the network loses or
 * refuses chosen requests. What the screen says is checked against what the backend holds, which
 * is read through the services as a named account. Faults and held requests are set just before
 * the step they are meant for, so moving a step can make another request take the fault. Members
 * share the Kyoto plan within a test, and each conflict grows out of the state the step before it
 * left.
 */
import type { Locator, Page } from '@playwright/test';
import { planOperations as plans } from '@/api/operations/plan';
import type { Services } from '../local/launch';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';

const KYOTO = 1;
/**
 * Four pictures, one more than an item takes, so the last one has to be refused.
 */
const PHOTOS = ['welcome', 'beginner', 'retry', 'maintenance'].map((name) => `src/assets/images/${name}.png`);
const ERROR = 'エラーが発生しました';

const asFriend = (services: Services) => services.as('hana@example.com');

/**
 * Returns every item with the title, not just the first, so that a double save shows as a second
 * entry and a save that must not happen as an empty list.
 */
async function itemsOf(services: Services, title: string, planId = KYOTO) {
  const { items } = await services.as('demo@example.com')(plans.fetchPlanSchedules, planId, 1);
  return items.filter((item) => item.title === title);
}

/** From the plan to the item's editor. */
async function edit(page: Page, title: string) {
  const { button, field } = onScreen(page);
  // Rows inside an inert part of the page are skipped, as they can be found but not used.
  await page.locator('[data-testid="schedule-row"]:not([inert] *)').getByText(title).click();
  // The plan has an edit button of its own. Waiting for the delete button makes sure the item's
  // page is open before the next click.
  await expect(button('削除')).toBeVisible();
  await button('編集').click();
  return field('タイトル');
}

/**
 * Leaves the mouse button down, so the caller can look at the page in mid-drag and must release
 * it. A hold before moving makes it a long press. On the minute wheel 36 pixels are one minute: 72
 * upwards turn 12:00 into 12:02.
 */
async function drag(page: Page, handle: Locator, by: { x?: number; y?: number }, holdFor = 0) {
  await handle.hover();
  const box = (await handle.boundingBox())!;
  await page.mouse.down();
  await page.waitForTimeout(holdFor);
  await page.mouse.move(box.x + box.width / 2 + (by.x ?? 0), box.y + box.height / 2 + (by.y ?? 0), { steps: 10 });
}

test('a member adds an item through a failing network, and empties its fields again', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, field, text } = onScreen(page);
  await signedIn({ at: '/plans/kyoto2days' });
  await expect(button('スケジュールを追加')).toBeVisible();
  const place = { type: 'manual', isNew: true, name: '', address: '' } as const;
  const latLng = { latitude: 35.03, longitude: 135.77 };
  // The map's stylesheet is held back while the name is typed. The title must follow the name, key
  // by key, even if the map isn't ready.
  const releaseMap = await holdBack(page, '**/maplibre-gl.css');
  await openRoute(page, 'plan/schedule/edit', { type: 'new', planId: KYOTO, place: { ...place, latLng } });

  await field('スポット名').pressSequentially('鴨川');
  await expect(field('タイトル')).toHaveValue('鴨川');
  releaseMap();
  await button('終了時刻').click();
  await button('+ 3時間').click();
  await drag(page, page.getByRole('slider', { name: '分' }), { y: -72 });
  await page.mouse.up();
  await button('終了時刻 16:02').click();
  await field('URLや電話番号').fill('レジャーシートを持っていく');
  await page.getByRole('radio', { name: '自然' }).click();

  const chooser = page.waitForEvent('filechooser');
  await button('写真を追加').click();
  await (await chooser).setFiles(PHOTOS);
  await expect(text('画像は3枚までしか登録できません')).toBeVisible();
  await button('OK').click();
  // The three pictures within the limit are kept; the notice doesn't throw away the whole choice.
  await expect(button('写真を拡大')).toHaveCount(3);

  const price = page.getByRole('textbox', { name: '金額' });
  // Typed key by key, the leading zero and the letter are dropped and 12.5 remains. The wide
  // figures filled in next must be read as 1300.5, shown with a comma but stored as a plain
  // number.
  await price.pressSequentially('012.5x');
  await expect(price).toHaveValue('12.5');
  await price.fill('１，３００．５');
  await button('通貨を変更').click();
  await field('通貨名、国名').fill('usd');
  await expect(text('ほかの通貨')).toBeHidden();
  await text('米ドル(USD)').click();
  await expect(price).toHaveValue('1,300.5米ドル');

  // The first try arrives, though the app doesn't learn of it. The second changes what is there.
  await services.fault({ kind: 'lose', method: 'POST', path: '/schedules', times: 1 });
  await button('保存').dblclick();
  await expect(text(ERROR)).toBeVisible();
  // Only addresses with something after "schedules/" are held, so the second try has to be a
  // change to the item that the first one made. The user leaves while it is under way, and the
  // message must still come.
  const release = await holdBack(page, '**/plans_v2/1/schedules/*');
  await button('保存').dblclick();
  await page.goBack();
  release();
  await expect(text(/にスケジュールを作成しました/)).toBeVisible();
  // The lost answer and two double clicks must still add up to a single item.
  const [made, double] = await itemsOf(services, '鴨川');
  expect(double).toBeUndefined();
  expect(made).toMatchObject({ end_time: '16:02', price: 1300.5, currency_id: 67, icon_type: 6, place: latLng });
  // The second photo is deleted below and the other two change places, so these are the ones to
  // find again in reverse order.
  const [first, , third] = made!.images;

  await edit(page, '鴨川');
  await button('終了時刻 クリア').click();
  await text(/^クリア$/).click();
  await page.getByRole('alertdialog').getByText('クリア', { exact: true }).click();
  await button('写真を削除').nth(1).click();
  // Held for 800 ms first, so that the move takes the photo along. The other photo must have slid
  // to the left edge before the button is released, or the drop could come before the new order.
  await drag(page, button('写真を拡大').first(), { x: 130 }, 800);
  await expect.poll(async () => (await button('写真を拡大').last().boundingBox())!.x).toBeLessThan(60);
  await page.mouse.up();
  await button('クリア').last().click();
  await button('開始時刻 12:00').click();
  await drag(page, page.getByRole('slider', { name: '分' }), { y: -72 });
  await page.mouse.up();
  // The wheel still turns.
  await button('保存').click();
  await expect(text('スケジュールを更新しました')).toBeVisible();
  // Read as the friend, so the change is seen to reach another member. Emptied fields have to be
  // stored as null, not left at their old values.
  expect((await asFriend(services)(plans.fetchPlanSchedule, KYOTO, made!.id)).item).toMatchObject({
    start_time: '12:02',
    end_time: null,
    price: null,
    place: null,
    images: [third, first],
  });
});

test('two members edit one item, and neither overwrites the other unasked', async ({
  page,
  services,
  signedIn,
  secondUser,
}) => {
  const { button, text } = onScreen(page);
  await signedIn({ at: '/plans/kyoto2days' });
  const title = await edit(page, '紅葉のお寺へ');
  await button('開始時刻 10:00').click();
  await drag(page, page.getByRole('slider', { name: '分' }), { y: -72 });
  await page.mouse.up();
  // The wheel still turns.
  await button('閉じる').click();
  await button('キャンセル').click();
  await title.fill('紅葉と庭園');

  const friend = await secondUser({ at: '/plans/kyoto2days' });
  const theirs = onScreen(friend);
  const theirTitle = await edit(friend, '紅葉のお寺へ');
  await friend.getByRole('alertdialog').getByRole('button').first().click();
  await theirTitle.fill('朝のお寺');
  // A save whose answer was lost is no other member's.
  await services.fault({ kind: 'lose', method: 'PUT', path: '/schedules/', times: 1 });
  await button('保存').click();
  await expect(text(ERROR)).toBeVisible();
  // The repeated save must go straight through. The stored item is already newer than the one this
  // editor opened, but only through this member's own first try.
  await button('保存').click();
  await expect(text('スケジュールを更新しました')).toBeVisible();

  await theirs.button('保存').click();
  await expect(theirs.text('あなたの内容で上書き')).toBeVisible();
  // Nothing of the friend's version may be stored while the question is still open.
  expect(await itemsOf(services, '朝のお寺')).toEqual([]);
  await theirs.button('あなたの編集内容を破棄').click();
  await expect(theirs.text('紅葉と庭園')).toBeVisible();

  // The editor opens with what has been saved while its item's page was open.
  await button('編集').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();
  await title.fill('庭園だけ');
  await button('保存').click();
  await expect(text('庭園だけ')).toBeVisible();
  await theirs.button('編集').click();
  await friend.getByRole('alertdialog').getByRole('button').first().click();
  await expect(theirTitle).toHaveValue('庭園だけ');

  // Deleted under the open editor, it comes back with its place and its photos.
  await theirTitle.fill('やっぱりお寺');
  await button('編集').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();
  await button('スケジュールを削除').click();
  // The deletion arrives but its answer is lost. The user must still end up on the plan, not at an
  // error.
  await services.fault({ kind: 'lose', method: 'DELETE', times: 1 });
  await page.getByRole('dialog').getByText('スケジュールを削除', { exact: true }).click();
  await expect(button('スケジュールを追加')).toBeVisible();
  await theirs.button('保存').click();
  await theirs.button('新しいスケジュールとして追加').click();
  await expect(theirs.button('スケジュールを追加')).toBeVisible();
  const [again] = await itemsOf(services, 'やっぱりお寺');
  // Each empty object stands for a photo with any content, but the number has to be exactly three.
  expect(again).toMatchObject({ place: { type: 'spot', id: 2101 }, images: [{}, {}, {}] });

  await theirs.button('スケジュールを追加').click();
  await theirTitle.fill('間に合わなかった');
  // The owner removes the friend while a new item is being written. The save must then close both
  // the editor and the plan, and leave nothing behind.
  await services.as('demo@example.com')(plans.removePlanMember, KYOTO, { user_id: 2 });
  await theirs.button('保存').click();
  await expect(theirs.text('しおりにアクセスできません')).toBeVisible();
  await theirs.button('OK').click();
  await expect(theirTitle).toBeHidden();
  await expect(theirs.text('京都 1泊2日')).toBeHidden();
  expect(await itemsOf(services, '間に合わなかった')).toEqual([]);
});

test('a plan by day numbers gets dates while an item is open, and is then moved', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text } = onScreen(page);
  const FUKUOKA = 3;
  const otherDevice = services.as('demo@example.com');
  const { items } = await otherDevice(plans.fetchPlanSchedules, FUKUOKA, 1);
  await signedIn({ at: '/plans/fukuoka' });
  const title = await edit(page, items.find(({ event_days }) => event_days === 2)!.title);
  await title.fill('屋台');
  // The editor was opened on day 2 of a plan without dates. Once another device gives the plan
  // dates, that day number can't simply be saved, and the user has to enter a date.
  await otherDevice(plans.updatePlanDate, FUKUOKA, { date: '2031-05-03' });

  await button('保存').click();
  await expect(text(/「2日目」/)).toBeVisible();
  await button('OK').click();
  await button('日付を入力').click();
  await button('保存').click();
  await button('あなたの内容で上書き').click();
  await expect(text('スケジュールを更新しました')).toBeVisible();
  await button('戻る').click();

  await text('開始日を変更').click();
  // The item has made today the start.
  const day = new Date().getDate() < 16 ? '20' : '12';
  await text(new RegExp(`^${day}$`)).click();
  await services.fault({ kind: 'fail', path: '/update_date', times: 1 });
  await button('保存').click();
  await expect(text(ERROR)).toBeVisible();
  // Counting starts after the refused try, so the one request allowed is the double click's.
  const moves = countRequests(page, 'PUT', '/update_date');
  await button('保存').dblclick();
  await expect(text('開始日を変更しました')).toBeVisible();
  await expect(button('スケジュールを追加')).toBeVisible();
  expect(moves.times).toBe(1);
  // The item lies on the plan's first day, so it has to move along with the start.
  expect((await itemsOf(services, '屋台', FUKUOKA))[0]!.event_date).toMatch(new RegExp(`-${day}$`));
});

test('the settings ask before overwriting, also on the way to a new item', async ({ page, services, signedIn }) => {
  const { button, field, text } = onScreen(page);
  const friend = asFriend(services);
  const storedTitle = async () => (await friend(plans.fetchPlan, KYOTO)).item.title;
  await signedIn({ at: '/plans/kyoto2days' });

  // An untouched form leaves the friend's title alone.
  await button('編集').click();
  await expect(field('しおりタイトル')).toHaveValue('京都 1泊2日');
  await friend(plans.updatePlan, KYOTO, { title: '秋の京都' });
  await button('スケジュールを追加').click();
  await field('タイトル（例').fill('錦市場');
  await button('保存').click();
  await expect(text('錦市場')).toBeAttached();
  await expect(button('保存')).toBeHidden();
  expect(await storedTitle()).toBe('秋の京都');

  await button('編集').click();
  await field('しおりタイトル').fill('冬の京都');
  await button('カバー画像を変更').click();
  await page.getByRole('radio', { name: 'カバー画像 3' }).click();
  await button('閉じる').click();
  // The refused save leaves the form with unsaved changes. The friend's new title then makes them
  // a conflict, which has to come up even when the user goes on to a new item.
  await services.fault({ kind: 'fail', method: 'PUT', path: '/plans_v2/1', times: 1 });
  await button('保存').click();
  await expect(text(ERROR)).toBeVisible();
  await friend(plans.updatePlan, KYOTO, { title: '春の京都' });
  await button('スケジュールを追加').click();
  await field('タイトル（例').fill('雪の金閣');
  await button('保存').click();
  await button('編集中に戻る').click();
  // Going back to the settings must not have stored the item yet. After the overwrite it is there
  // once, without being typed again.
  expect(await itemsOf(services, '雪の金閣')).toEqual([]);
  await button('保存').click();
  await button('あなたの編集内容で上書き').click();
  await expect(button('保存')).toBeHidden();
  expect(await itemsOf(services, '雪の金閣')).toHaveLength(1);
  expect((await friend(plans.fetchPlan, KYOTO)).item).toMatchObject({
    title: '冬の京都',
    hero_image: expect.stringContaining('covers/3'),
  });
});

test('the owner invites by link, sees to the members and takes the link back', async ({
  page,
  context,
  services,
  signedIn,
  secondUser,
}) => {
  const { button, text } = onScreen(page);
  // The test reads the copied link from the clipboard, which the browser allows only with this
  // permission.
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await signedIn({ at: '/plans/clubtrip' });
  await button('共有').click();
  await text('今のメンバー限定').click();
  await page.getByRole('radio', { name: 'リンクを知っている全員' }).click();
  await button('変更').click();
  await expect(text('しおりの編集権限を変更しました')).toBeVisible();
  await button('コピー').click();
  await expect(text('URLをコピーしました')).toBeVisible();
  const link = await page.evaluate(() => navigator.clipboard.readText());

  const guest = await secondUser({ at: link });
  const theirs = onScreen(guest);
  await guest.getByRole('button', { name: /^メンバー:/ }).click();
  await theirs.button('メンバーとして参加').click();
  await expect(theirs.text('メンバーとして参加しました')).toBeVisible();
  const rows = guest.getByTestId('member');
  await expect(rows.first()).toContainText('オーナー');
  // Who leaves the plan is not asked about its settings.
  await theirs.button('戻る').click();
  await theirs.button('編集').click();
  // A change left unsaved on purpose: leaving the plan must not stop to ask about it.
  await theirs.field('しおりタイトル').fill('わたしの旅');
  await theirs.button('メンバーを編集').click();
  await theirs.button('編集').click();
  // The newcomer is the last of the second page.
  const leave = guest.getByRole('button', { name: /^メンバーを削除: はな/ });
  // The list loads further members as it is scrolled, so one turn of the wheel may not reach the
  // end. The short timeout lets each round fail quickly and scroll again.
  await expect(async () => {
    await guest.mouse.move(200, 500);
    await guest.mouse.wheel(0, 2000);
    await expect(leave).toBeInViewport({ timeout: 500 });
  }).toPass();
  await services.fault({ kind: 'lose', path: '/remove_member', times: 1 });
  await leave.click();
  await theirs.text(/^しおりから離脱$/).click();
  await expect(theirs.text('しおりのメンバーから離脱しました')).toBeVisible();
  await expect(theirs.button('しおり作成')).toBeVisible();

  await button('しおりURLをリセット').click();
  await page.getByRole('alertdialog').getByRole('button').first().click();
  await expect(text('URLをリセットしました')).toBeVisible();
  // The old link has to vanish from the owner's screen and also stop working for whoever still has
  // it.
  await expect(text(link)).toBeHidden();
  await guest.goto(link);
  await expect(theirs.text('しおりが見つかりませんでした')).toBeVisible();
});
