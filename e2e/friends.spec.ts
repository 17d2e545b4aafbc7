/*
 * Plays the friends screens against a live backend, partly with two users in separate browsers.
 * `friendsOn` gathers the locators and gestures for one page, so that the same steps serve either
 * user. The tests arm a fault, or hold an answer back, before the press that sends the request,
 * and then check that lists, buttons and counts show what the server has accepted. Waits for a
 * request or response are likewise set up before the action that causes it, or a quick one would
 * be missed.
 */
import type { Locator, Page } from '@playwright/test';
import { userOperations } from '@/api/operations/user';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';

/** Of a list, and of a change that the server refuses. */
const FAILED = /エラーが発生しました|Told to fail/;

function friendsOn(page: Page) {
  // Matched by its end only, because the tab's text also holds the number of open requests.
  const bottomTab = page.getByRole('button', { name: /友だち$/ });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  /** The three lists lie side by side; on the other screens there is one. */
  const list = (name?: string) => (name ? page.getByTestId(`friends ${name}`) : page);
  // Without a name this takes in the visible cards of all lists, so one person can be found more
  // than once.
  const cards = (listName?: string) => list(listName).getByTestId('UserRow').filter({ visible: true });
  // The wheel scrolls whatever lies under the pointer, so the pointer has to be over the list
  // first.
  const overList = () => page.mouse.move(195, 400);

  return {
    ...onScreen(page),
    bottomTab,
    tab,
    cards,
    // The exact match keeps そら apart from そら豆.
    card: (name: string, listName?: string) => cards(listName).filter({ has: page.getByText(name, { exact: true }) }),
    search: onScreen(page).field('名前またはIDで検索'),
    requestBar: list('following').getByRole('button', { name: /フォローリクエストが届いています/ }),
    /** The entries of one action sheet after the other. */
    async choose(...entries: string[]) {
      for (const entry of entries) await page.getByText(entry, { exact: true }).click();
    },
    // Turns the wheel and looks for 300 ms, over and over for up to a minute, so that pages can
    // load on the way. A negative step scrolls up.
    async scrollTo(target: Locator, step: number) {
      await overList();
      await expect(async () => {
        await page.mouse.wheel(0, step);
        await expect(target).toBeInViewport({ timeout: 300 });
      }).toPass({ intervals: [0], timeout: 60_000 });
    },
    // Drags 200 pixels down near the left edge and returns once a first page has been answered.
    async pull() {
      const firstPage = page.waitForResponse(/page=1/);
      await page.mouse.move(8, 200);
      await page.mouse.down();
      await page.mouse.move(8, 400, { steps: 4 });
      await page.mouse.up();
      await firstPage;
    },
  };
}

/**
 * With a string, `exact` keeps フォロー from also matching フォロー中. A regular expression isn't affected
 * by it.
 */
const buttonOf = (card: Locator, name: string | RegExp) => card.getByRole('button', { name, exact: true });

test('a request to follow reaches the other side at once, and its answer comes back', async ({
  signedIn,
  secondUser,
}) => {
  const demo = friendsOn(await signedIn());
  const sora = friendsOn(await secondUser({ as: 'sora@example.com' }));
  await sora.bottomTab.click();
  await expect(sora.requestBar).toContainText('(2)');

  await demo.bottomTab.click();
  await demo.search.fill('そら');
  await demo.tab('見つける').click();
  await expect(demo.cards('find')).toHaveCount(2);
  await buttonOf(demo.card('そら', 'find'), 'フォロー').click();
  await expect(buttonOf(demo.card('そら', 'find'), 'リクエスト中')).toBeDisabled();
  // Nobody touches this second browser: the count has to go from 2 to 3 by itself.
  await expect(sora.requestBar).toContainText('(3)');
  await expect(sora.bottomTab).toContainText('3');

  await sora.requestBar.click();
  await buttonOf(sora.card('ひまり'), 'OK').click();
  await expect(sora.bottomTab).toContainText('2');
  await buttonOf(sora.card('ひまり'), 'フォロー').click();
  await expect(sora.card('ひまり')).toContainText('フォローしました');

  await demo.pull();
  await expect(demo.card('そら', 'find')).toBeHidden();
  await demo.tab('フォロー中').click();
  // The search text still applies on this tab, and the list hasn't yet heard of the approval. As
  // the lists lie side by side, the message must be wholly in view to count as this list's own.
  await expect(demo.text('一致する結果がありません')).toBeInViewport({ ratio: 1 });
  await demo.pull();
  await expect(demo.card('そら', 'following')).toBeVisible();
});

test('the lists show only what the backend holds, however it fails or dawdles', async ({
  page,
  services,
  signedIn,
}) => {
  const { bottomTab, tab, card, cards, search, button, choose, text } = friendsOn(page);
  const banner = page.getByTestId('banner');
  const failsOnce = async (path: string, press: () => Promise<unknown>) => {
    // A banner left from an earlier failure would be taken for the new one.
    await expect(banner).toBeHidden();
    // Only one request fails, so the same press can succeed when it is repeated.
    await services.fault({ kind: 'fail', path, times: 1 });
    await press();
    await banner.click();
  };

  await signedIn();
  await failsOnce('search_followers', () => bottomTab.click());
  await tab('フォロワー').click();
  // A list that couldn't be loaded must not claim to be empty.
  await expect(page.getByText('フォロワーがここに表示されます。')).toBeHidden();
  await page.getByTestId('friends follower').getByRole('button').first().click();

  const bean = card('そら豆', 'follower');
  const menu = async (...entries: string[]) => {
    await buttonOf(bean, /メニュー/).click();
    await choose(...entries);
  };
  const block = async () => {
    await menu('ブロックする');
    // The menu entry and the confirmation have the same label. Without this wait the second click
    // could hit the menu again.
    await expect(text(/ブロックしますか/)).toBeVisible();
    await choose('ブロックする');
  };
  await failsOnce('follows/follow', () => buttonOf(bean, 'フォロー').click());
  await failsOnce('/report', () => menu('報告する', '名誉毀損'));
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await failsOnce('/block', block);
  // After the refused block the card must still be there with its button; only the accepted one
  // removes it.
  await expect(buttonOf(bean, 'フォロー')).toBeVisible();
  await block();
  await expect(bean).toBeHidden();

  // The answers to the first text come after those to the second, and must not show from then on.
  let release!: () => void;
  // The promise runs its callback at once, so `release` is set before anyone can call it, which
  // the compiler can't see.
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(/search_/, async (route) => {
    // Only searches for the first text wait here. Those for the second pass straight through and
    // so are answered first.
    if (route.request().postData()?.includes('"あお"')) await released;
    await route.continue();
  });
  const asked = page.waitForRequest((request) => !!request.postData()?.includes('"あお"'));
  await search.fill('あお');
  // The first search must have left before the text changes, or it might never be sent and there
  // would be no late answer to test.
  await asked;
  await search.fill('ゆき');
  // One person, once in each of two lists.
  await expect(cards()).toHaveText([/ゆきの/, /ゆきの/]);
  const answered = page.waitForResponse(/search_followers/);
  release();
  await answered;

  await tab('フォロー中').click();
  const yukino = card('ゆきの', 'following');
  const pin = async () => {
    await buttonOf(yukino, /メニュー/).click();
    await choose('ピン留め（上部に表示）');
  };
  await failsOnce('update_pin', pin);
  await expect(yukino.getByAltText('ピン留め中')).toBeHidden();
  await pin();
  await expect(yukino.getByAltText('ピン留め中')).toBeVisible();
  // By now a late answer has arrived. Had it been taken over, other names would stand here.
  await expect(cards()).toHaveText([/ゆきの/, /ゆきの/]);

  await search.click();
  await button('キャンセル').click();
  await expect(search).toHaveValue('');
  await expect(button('キャンセル')).toBeHidden();
  // An array asks for these texts in this order, with other cards allowed in between: the pinned
  // ゆきの stays ahead of はな.
  await expect(cards('following')).toContainText(['ゆきの', 'はな']);

  const unfollow = async () => {
    await buttonOf(yukino, /メニュー/).click();
    await choose('フォローを解除');
    await expect(text(/メッセージ機能はご利用できません/)).toBeVisible();
    await choose('フォローを解除');
  };
  await failsOnce('/unfollow', unfollow);
  await expect(yukino).toBeVisible();
  await unfollow();
  await expect(yukino).toBeHidden();
});

test('an answer stays with its request, and a failed one is taken back', async ({ page, services, signedIn }) => {
  const { card, cards, scrollTo, text } = friendsOn(page);
  await signedIn();
  await openRoute(page, 'app/share/follow-request');
  const lucas = card('Lucas');

  await services.fault({ kind: 'fail', path: 'deny_request', times: 1 });
  await buttonOf(lucas, 'NG').click();
  await expect(text(FAILED)).toBeVisible();
  // The refused NG must have given the buttons back, or this press would find nothing to answer.
  await buttonOf(lucas, 'OK').click();
  await expect(lucas).toContainText('承認しました');

  const secondPage = page.waitForResponse(/follow_requests\?page=2/);
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 5000);
  await secondPage;
  await page.mouse.wheel(0, 5000);
  // With Lucas scrolled away, no card now in sight may carry his answer, as could happen if it
  // belonged to a row and not to the request.
  await expect(cards().filter({ hasText: '承認しました' })).toHaveCount(0);
  await scrollTo(lucas, -1000);
  // On the way back he is the only one with an answer, and it is the accepted one, not the NG that
  // failed.
  await expect(cards().filter({ hasText: /承認しました|拒否しました/ })).toHaveText([/Lucas/]);
});

test('matching is heard through a slow backend, and stops with its screen', async ({ page, signedIn }) => {
  const { bottomTab, tab, card, search, button, text } = friendsOn(page);
  const polls = countRequests(page, 'GET', '/auto_matchings');
  await signedIn({ device: { shownAutoMatchingModal: false } });
  await bottomTab.click();
  await tab('見つける').click();
  const bar = page.getByRole('button', { name: /試してみる/ });
  await bar.click();
  // No answer comes until the third poll has left.
  const release = await holdBack(page, /auto_matchings\?page=1/);
  await button('はじめる').click();
  await expect.poll(() => polls.times).toBeGreaterThan(2);
  release();

  await expect(text('マッチング結果')).toBeVisible();
  await expect(card('haruka')).toContainText(/\d+%/);
  await buttonOf(card('haruka'), 'フォロー').click();
  await expect(buttonOf(card('haruka'), 'フォロー中')).toBeVisible();

  // The guide has been followed: the bar leads straight on, and to a new wait.
  await button('戻る').click();
  // The function that lets the answers go is dropped, so this search for a match stays open until
  // the user leaves.
  await holdBack(page, /auto_matchings/);
  await page.clock.install();
  await bar.click();
  await expect(text('好みが近い人を探しています')).toBeVisible();
  await button('戻る').click();
  await expect(bar).toBeVisible();
  polls.times = 0;
  // Runs the timers that fall due within four seconds without waiting that long. The count was set
  // to zero just before, so a poll still scheduled would show.
  await page.clock.runFor(4000);
  // A poll would have left before this search does.
  const searched = page.waitForResponse(/search_followers/);
  await search.fill('あ');
  await searched;
  expect(polls.times).toBe(0);
});

test('an invitation carries the whole ID, by the messenger or the clipboard', async ({ page, services, signedIn }) => {
  const { button, text } = friendsOn(page);
  // The name holds `&`, a space and `#`, which would break up an address if they weren't encoded.
  const me = await services.as('demo@example.com')(userOperations.updateUser, 'me', 'A&B #1');
  await signedIn();
  await openRoute(page, 'app/share/invitation');

  const opened = page.context().waitForEvent('page');
  await button('LINEで送る').first().click();
  const messenger = await opened;
  await messenger.waitForURL(/\/R\/msg\/text\//);
  // An unencoded `#` would move the rest, with the ID, out of `search` and into the hash, and this
  // would fail.
  expect(decodeURIComponent(new URL(messenger.url()).search)).toContain(`【A&B #1さんのID】\n${me.external_id}\n`);
  await messenger.close();

  // An empty list grants nothing, so the browser refuses the clipboard and the app has to say so.
  await page.context().grantPermissions([]);
  await button('IDをコピー').click();
  await expect(text(FAILED)).toBeVisible();
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await button('IDをコピー').click();
  await expect(text('IDをコピーしました')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(me.external_id);
});
