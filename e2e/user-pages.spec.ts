/*
 * Visits other people's pages in a browser and checks their lists, filters, spot selection,
 * blocking and follow requests. `userPage` supplies the locators and gestures, which act on
 * whichever list is in view, so the same constants serve after a change of tab or person. What the
 * other side does comes from a second signed-in page or, for Sora, from API calls without a
 * browser. Faults are set before the step that meets them, and waits for a response before the
 * step that sets it off. Several numbers, such as 50, 8 and 12 cards, depend on the local server's
 * data.
 */
import type { Page } from '@playwright/test';
import { followOperations } from '@/api/operations/follow';
import { userOperations } from '@/api/operations/user';
import { chatOn, openRoom } from './chat';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';
import { DEMO, HANA } from '../local/data/conversations';

const [SORA, MIO, YUKINO] = [3, 101, 106];
/** Of a list, and of a change that the server refuses. */
const FAILED = /エラーが発生しました|Told to fail/;

function userPage(page: Page) {
  const screen = onScreen(page);
  // The other tab's page stays in the document, inert.
  const list = page.locator(':not([inert]) > div > [data-testid^="user-page "]').filter({ visible: true });
  const cards = list.getByTestId('MypilvoSpotCard');
  const version = (name: string) => page.getByRole('button', { name: new RegExp(`^${name} \\d+$`) });
  // For "共通 50" the name is cut off and `parseInt` skips the space left before 50. It reads the
  // number once, so wait first if it is about to change.
  const countOf = async (name: string) => parseInt((await version(name).innerText()).replace(name, ''));
  return {
    ...screen,
    cards,
    version,
    countOf,
    async showTab(name: string) {
      await page.getByRole('tab', { name }).click();
      // Without this wait, the next step could still find the cards of the tab being left.
      await expect(page.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
    },
    async pull() {
      await page.mouse.move(195, 300);
      await page.mouse.down();
      await page.mouse.move(195, 500, { steps: 5 });
      await page.mouse.up();
    },
    /** Scrolls through a version short enough to be mounted whole: it must hold as many cards as its number says. */
    async readAll(name: string) {
      await version(name).click();
      await expect(version(name)).toHaveAttribute('aria-pressed', 'true');
      // The wheel turns whatever lies under the pointer, so the pointer has to be over the list
      // first.
      await page.mouse.move(195, 500);
      // More cards come as the list is scrolled, so each round scrolls, reads the number again and
      // compares. The short timeout lets a round that falls short give way to the next scroll.
      await expect(async () => {
        await page.mouse.wheel(0, 2000);
        await expect(cards).toHaveCount(await countOf(name), { timeout: 500 });
      }).toPass({ intervals: [100] });
      return cards.allInnerTexts();
    },
  };
}

test('a friend’s lists page in, narrow down and stay apart from those of another open page', async ({
  page,
  services,
  signedIn,
}) => {
  test.slow();
  const { button, text, cards, version, countOf, readAll, showTab } = userPage(page);
  await signedIn();
  await services.fault({ kind: 'fail', path: 'pilvo_v3', times: 1 });
  await openRoute(page, 'user-page', { userId: YUKINO }, 'app/share');
  await expect(text(FAILED)).toBeVisible();
  // A load that failed must not pass for a friend without any spots.
  await expect(text('友だちの「行きたい」はまだありません')).toBeHidden();
  await button('再試行').click();
  await expect(cards.first()).toContainText('高架下のお茶屋さん');
  await expect(version('共通')).toHaveText('共通 50');
  await readAll('共通');
  const ofYukino = await countOf('すべて');

  await openRoute(page, 'user-page', { userId: MIO, initialTab: 'visited' }, 'app/search');
  await expect(page.getByRole('heading', { name: 'みお' })).toBeVisible();
  await expect(cards.first()).toBeVisible();
  await button('フィルタ').click();
  await text('評価が高い順').click();
  await services.fault({ kind: 'fail', path: 'visited_count', times: 1 });
  await button('保存').click();
  await expect(text(FAILED)).toBeVisible();
  await button('保存').click();
  await expect(button('フィルタ(1)')).toBeVisible();
  // A card's text begins with its rating, and `parseFloat` stops where the number ends. It takes
  // one argument, so the index that `map` also passes does no harm.
  const stars = (await readAll('共通')).map(parseFloat);
  // `toSorted` returns a copy. Sorting in place would compare the list with itself and pass in any
  // order.
  expect(stars).toEqual(stars.toSorted((a, b) => b - a));

  // Mio's list is held on its way while Yukino's page comes to the front. Once let go, the late
  // answer must change neither the cards nor the number there.
  const release = await holdBack(page, `**/users/${MIO}/pilvo*`);
  await showTab('行きたい');
  await page.getByRole('button', { name: /友だち/ }).click();
  await expect(page.getByRole('heading', { name: 'ゆきの' })).toBeVisible();
  await expect(version('すべて')).toHaveText(`すべて ${ofYukino}`);
  const late = page.waitForResponse(`**/users/${MIO}/pilvo_v3*`);
  release();
  await late;
  await expect(cards.first()).toContainText('高架下のお茶屋さん');
  await expect(version('すべて')).toHaveText(`すべて ${ofYukino}`);

  // A filter that stayed open during a visit to the other page still saves for its own.
  await button('フィルタ').click();
  await expect(button('保存')).toBeVisible();
  await button('さがす').click();
  await expect(cards.first()).toBeVisible();
  // Coming back loads the list again. The rating is picked only after that answer, and the wait
  // starts before the press so that a quick answer isn't missed.
  const reloaded = page.waitForResponse(`**/users/${YUKINO}/pilvo_v3*`);
  await page.getByRole('button', { name: /友だち/ }).click();
  await reloaded;
  await page.getByRole('radio', { name: '4.0以上' }).click();
  await button('保存').click();
  await expect(button('フィルタ(1)')).toBeVisible();
  expect(await countOf('すべて')).toBeLessThan(ofYukino);
  await readAll('すべて');
});

test('a tab that is first shown under a folded header begins at its top', async ({ page, signedIn }) => {
  const { cards, showTab } = userPage(page);
  await signedIn();
  await openRoute(page, 'user-page', { userId: MIO }, 'app/share');
  await expect(cards.first()).toBeVisible();
  await page.mouse.move(195, 600);
  // Six turns of 100 pixels fold the header before the second tab is shown for the first time.
  for (let turn = 0; turn < 6; turn++) await page.mouse.wheel(0, 100);
  await showTab('行った');
  await expect(cards.first()).toBeVisible();
  // The browser would move on with each page that comes.
  await page.waitForTimeout(1000);
  await expect(cards.first()).toBeInViewport();
});

test('ticks from both tabs arrive in the open chat, and a block takes the lists away', async ({
  page,
  services,
  signedIn,
  secondUser,
}) => {
  test.slow();
  const { button, text, cards, version, showTab } = userPage(page);
  // Both sign in at the same time. Only the second user's page is kept, as the first is `page`
  // itself.
  const [, other] = await Promise.all([signedIn(), secondUser()]);
  await openRoom(other, HANA, DEMO);
  await openRoute(page, 'user-page', { userId: HANA.id }, 'app/share');

  await button('スポットを選択').click();
  await expect(button('ホーム')).toBeHidden();
  await button('戻る').click();
  await expect(button('ホーム')).toBeVisible();

  await openRoute(page, 'user-page', { userId: HANA.id }, 'app/share');
  await button('スポットを選択').click();
  await expect(button('メッセージで送る')).toBeDisabled();
  const names = [];
  for (const tab of ['行きたい', '行った']) {
    await showTab(tab);
    await cards.nth(2).click();
    // Keeps what follows the last slash: "a/b" gives "b", and a text without a slash stays whole,
    // so there is always a last part.
    names.push((await cards.nth(2).innerText()).split('/').at(-1)!);
  }
  await page.context().setOffline(true);
  await button('メッセージで送る').click();
  await expect(text('メッセージの送信に失敗しました')).toBeVisible();
  // The ticks must outlast the failed sending, as the next press sends them without choosing
  // again.
  await expect(cards.nth(2)).toBeChecked();
  await page.context().setOffline(false);
  // Counting starts after the attempt made offline, so that one can't add to the sum.
  const notices = countRequests(page, 'POST', 'notify_new_message_group');
  await button('メッセージで送る').click();
  // Exactly one bubble for each spot: the failed attempt must not turn up as a second copy.
  for (const name of names) await expect(chatOn(other).bubble(name)).toHaveCount(1);
  await expect(button('ホーム')).toBeVisible();
  // Two spots go out with a single notice. It is polled for, as the bubbles may arrive before it
  // is sent.
  await expect.poll(() => notices.times).toBe(1);

  await services.fault({ kind: 'fail', path: 'block', times: 1 });
  // The fault is used up in the first round, so the same presses succeed in the second. "ブロックする"
  // is pressed twice in a round: in the menu, then to confirm.
  for (const fails of [true, false]) {
    await button('はなのメニュー').click();
    await button('ブロックする').click();
    await expect(text('相手には通知されません')).toBeVisible();
    await button('ブロックする').click();
    if (fails) await expect(text(FAILED)).toBeVisible();
  }
  await expect(button('ブロックを解除')).toBeVisible();
  await expect(cards).toHaveCount(0);
  await openRoute(other, 'user-page', { userId: DEMO.id }, 'app/share');
  await expect(onScreen(other).text('友だちの「行きたい」はまだありません')).toBeVisible();

  await button('ブロックを解除').click();
  await expect(cards).toHaveCount(8);
  await expect(version('すべて')).toHaveText('すべて 8');
  // Lifting the block brings the lists back but not the follow. Messages stay shut until both
  // sides have followed again, which the steps below do one after the other.
  await expect(button('フォロー')).toBeVisible();
  await button('メッセージ').click();
  await expect(text('相互フォローの場合のみ')).toBeVisible();

  await button('閉じる').click();
  await button('フォロー').click();
  await expect(button('フォロー中')).toBeVisible();
  await onScreen(other).button('フォロー').click();
  await expect(onScreen(other).button('フォロー中')).toBeVisible();
  await button('メッセージ').click();
  await expect(chatOn(page).input).toBeVisible();
});

test('a friends-only page opens once the request is approved, and closes when its owner turns private', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, text, cards, pull } = userPage(page);
  const sora = services.as('sora@example.com');
  await signedIn();
  await openRoute(page, 'user-page', { userId: SORA }, 'app/share');
  await services.fault({ kind: 'fail', path: 'follows/follow', method: 'PUT', times: 1 });
  await button('フォローリクエストを送る').click();
  await expect(text(FAILED)).toBeVisible();
  await button('フォローリクエストを送る').click();
  await expect(text('フォローリクエスト中')).toBeVisible();

  const { users } = await sora(followOperations.fetchFollowRequests, 1);
  // A request is approved by its own id, not by the user's, so it is looked up through the person
  // who sent it.
  await sora(followOperations.approveRequest, { request_id: users.find(({ id }) => id === DEMO.id)!.request_id });
  // The approval happened outside this browser. Leaving the tab and returning makes the page ask
  // for the new state.
  await button('ホーム').click();
  await page.getByRole('button', { name: /友だち/ }).click();
  await expect(button('フォロー中')).toBeVisible();
  await page.goto('/users/u39uk?sdrid=999');
  await expect(cards).toHaveCount(12);
  await button('フィルタ').click();
  await expect(text(/東京.*全/)).toBeVisible();
  // Back in view, the page asks anew: Sora's change must not reach it before the pull.
  await Promise.all([page.waitForResponse('**/users/info*'), page.goBack()]);

  const { updateUser } = userOperations;
  // Arguments go by position, so they are built from the operation's parameter names: for `id`,
  // `x`, `share_type` this gives 3, undefined, 3. The two threes are unrelated, one being Sora's
  // id.
  await sora(updateUser, ...(updateUser.parameters.map(({ name }) => ({ id: SORA, share_type: 3 })[name]) as [number]));
  // The cards are still those loaded before the change, which shows that the pull is what closes
  // the page.
  await expect(cards.first()).toBeVisible();
  await pull();
  await expect(text('非公開のアカウントです')).toBeVisible();
  await expect(cards).toHaveCount(0);
  // `isVisible` looks once without waiting, which will do here, as the closed page has already
  // been shown: it counts as an answer, not as an error.
  expect(await text(FAILED).isVisible()).toBe(false);
});
