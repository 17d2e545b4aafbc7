/*
 * Walks through the playlist screens: search and filters, the way from one playlist to the next
 * and back, saving and sending without a network, and content that comes from other sites. The
 * tests share the locators of onPlaylists and mostly start from the search tab through
 * openAllPlaylists. Planted faults and held requests create the moments in which a screen could
 * show something untrue, and request counters tell whether a double click was sent once. Screens
 * that lie beneath the current one stay in the page, so the locators for cards, spots and map look
 * at visible elements alone.
 */
import type { Page } from '@playwright/test';
import { playlistOperations } from '@/api/operations/playlist';
import { countRequests, expect, holdBack, onScreen, openRoute, test } from './fixtures';

/**
 * The same playlist whose request is held back in the navigation test and whose answer is altered
 * in the last one.
 */
const DAY_OFF = { playlistId: 900_002 };
const FAILED = 'エラーが発生しました';
/**
 * Told when a search succeeds and finds nothing. It must never stand in for FAILED, which is why
 * the two are checked against each other.
 */
const NO_MATCH = '条件に合致するまとめマップがありません';

function onPlaylists(page: Page) {
  const shown = (testId: string) => page.getByTestId(testId).filter({ visible: true });
  return {
    ...onScreen(page),
    // exact applies to names given as strings, which must then match in full. For a regular
    // expression it is ignored, and the pattern's own anchors decide.
    title: (name: string | RegExp) => page.getByRole('heading', { name, exact: true }),
    cards: shown('playlist-card'),
    spots: shown('playlist-spot'),
    map: shown('map-preview'),
    /** The playlist's own saved mark, which stands before those of its recommendations. */
    pin: page.getByRole('button', { name: '保存', exact: true }).first(),
  };
}

async function openAllPlaylists(page: Page) {
  const { button } = onScreen(page);
  await button('さがす').click();
  await button('まとめ').click();
}

test('playlists are searched by region and genre, and a failed search is no empty result', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, field, text, title, cards } = onPlaylists(page);
  const chip = (name: string | RegExp) => page.getByRole('checkbox', { name });
  await signedIn();
  await openAllPlaylists(page);
  await page.getByRole('button', { name: /関東$/ }).click();
  await expect(title('関東地方のまとめマップ')).toBeVisible();

  await button('フィルタ').click();
  await chip(/カフェ$/).click();
  await button('保存').click();
  await expect(title('関東地方,カフェ')).toBeVisible();
  await expect(cards.first()).toContainText('渋谷');

  await button('フィルタ(1)').click();
  // Clears the choice but closes the dialog without saving. The results stay, and the button still
  // counts one filter when it is pressed again.
  await button('クリア').click();
  await button('閉じる').click();
  await expect(cards.first()).toContainText('渋谷');

  await button('フィルタ(1)').click();
  await button('地域を選択').click();
  await page.getByRole('button', { name: /^近畿 三重/ }).click();
  await button('京都').click();
  await chip('京都全エリア').click();
  await button('保存').click();
  // The new area replaces 関東地方, while the genre saved before it is kept, as the region was chosen
  // without clearing.
  await expect(title('京都,カフェ')).toBeVisible();
  await expect(cards.filter({ hasText: '京都' }).first()).toBeVisible();
  await expect(cards.filter({ hasText: '渋谷' })).toHaveCount(0);

  await button('戻る').click();
  await button('まとめマップを検索').click();
  await field('まとめマップを検索').fill('鎌倉');
  // Has no limit of times, so the search goes on failing until endFaults, and the retry button is
  // then what brings the result, with the word that was typed before.
  await services.fault({ kind: 'fail', path: '/playlists_v2/search' });
  await field('まとめマップを検索').press('Enter');
  await expect(text(FAILED)).toBeVisible();
  await expect(text(NO_MATCH)).toBeHidden();
  await services.endFaults();
  await button('再試行').click();
  await expect(cards.first()).toContainText('鎌倉');

  await button('戻る').click();
  await field('まとめマップを検索').fill('どこにもない場所');
  await field('まとめマップを検索').press('Enter');
  await expect(text(NO_MATCH)).toBeVisible();
});

test('from playlist to playlist to creator and back, each screen keeps its own content and place', async ({
  page,
  services,
  signedIn,
}) => {
  // Each of its pages draws a map, which takes a machine without a graphics card its time.
  test.slow();
  const { button, text, title, cards, spots, map, pin } = onPlaylists(page);
  await signedIn();
  await openAllPlaylists(page);
  // Holds the playlist's own answer. The heading has to appear all the same, from what the card
  // already knew, before release lets the rest arrive.
  const release = await holdBack(page, /playlists_v2\/900002/);
  await cards.first().getByRole('button').first().click();
  await expect(title(/^渋谷で過ごす休日/)).toBeVisible();
  release();

  // The Instagram spot and the burger shop have the same number.
  await expect(map).toContainText('坂の途中のスタンド');
  await expect(map).toContainText('ほしくずバーガー');
  await map.hover();
  await page.mouse.wheel(0, 1500);
  await spots.filter({ hasText: 'ほしくずバーガー' }).click();
  await button('行きたい').click();
  await expect(button('行きたい')).toHaveAttribute('aria-pressed', 'true');
  await page.goBack();
  await expect(spots.filter({ hasText: '坂の途中のスタンド' })).toBeVisible();
  // The spot was marked on its own screen. Back in the list, the first marked entry has to be the
  // burger shop and not the other spot with its number.
  await expect(spots.filter({ has: page.getByTestId('mark-like') }).first()).toContainText('ほしくずバーガー');

  const recommended = cards.filter({ hasText: '渋谷・原宿・下北沢のおいしいごはん' });
  await recommended.getByRole('button', { name: '保存', exact: true }).click();
  await expect(text('まとめマップをマイページに保存しました')).toBeVisible();
  // Remembers where the card stood before three more screens are laid over this one. After as many
  // steps back its box must be equal to this one.
  const place = await recommended.boundingBox();
  await recommended.getByRole('button').first().click();
  await expect(pin).toHaveAttribute('aria-pressed', 'true');
  await button('みお').first().click();
  await expect(title('みお')).toBeVisible();
  const other = cards.nth(3).getByRole('button');
  // The label is read before the press, since it serves twice: as the heading of the next screen,
  // and to find the same card in the same position after going back.
  const otherTitle = (await other.getAttribute('aria-label'))!;
  await other.click();
  await expect(title(otherTitle)).toBeVisible();

  await button('戻る').click();
  await expect(other).toHaveAttribute('aria-label', otherTitle);
  await button('戻る').click();
  await expect(title(/おいしいごはん$/)).toBeInViewport();
  await button('戻る').click();
  await expect.poll(() => recommended.boundingBox()).toEqual(place);
  await expect(spots.filter({ hasText: '【閉業】' })).toBeInViewport();

  // Clears what the page held in memory, so the mark seen next has been kept elsewhere. Hana's
  // view of the same playlist shows that it belongs to one account.
  await page.reload();
  await openRoute(page, 'playlists/show', { playlistId: 12 });
  await expect(pin).toHaveAttribute('aria-pressed', 'true');
  const { playlist } = await services.as('hana@example.com')(playlistOperations.fetchPlaylist, 12);
  expect(playlist.pinned).toBe(false);
});

test('without a network nothing passes for saved or sent', async ({ page, services, signedIn }) => {
  const { button, field, text, title, pin } = onPlaylists(page);
  await signedIn();
  await openAllPlaylists(page);
  await button('中野さんぽ').click();
  await expect(title('こちらもおすすめ')).toBeVisible();

  await services.fault({ kind: 'drop', path: '/playlists_v2' });
  await pin.click();
  await expect(text(/ネットワーク/)).toBeVisible();
  // A banner that has slid out stays out. Back over the header for a last frame, it would take a press meant for that.
  const lastBottom = await page.getByTestId('banner').evaluate(
    (banner) =>
      new Promise((resolve) => {
        const onEnd = ({ animationName }: AnimationEvent) =>
          animationName === 'SlideOutUp' && resolve(banner.getBoundingClientRect().bottom);
        document.addEventListener('animationend', onEnd, { capture: true });
      }),
  );
  expect(lastBottom).toBeLessThan(0);
  await expect(pin).toHaveAttribute('aria-pressed', 'false');

  await button('スポットの追加・修正').click();
  await button('都道府県').click();
  await page.getByRole('radio', { name: '東京' }).click();
  // Until it is gone, the picker takes the focus back.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await field('追加したいスポットの名前').fill('角の喫茶店');
  await field('スポットの特徴を教えてください').fill('プリンが固い');
  // Switches the form from adding a spot to correcting one. The name typed under the first label
  // must be found later under the second, after a failed sending and a cancelled "back".
  await button('修正したい').click();
  await button('送信').click();
  await expect(text(/ネットワーク/)).toBeVisible();
  await page.goBack();
  await page.getByRole('alertdialog').getByRole('button', { name: 'キャンセル' }).click();
  await expect(field('修正したいスポットの名前')).toHaveValue('角の喫茶店');

  await services.endFaults();
  // Counted from here, so that the sending which was dropped earlier is left out. The request is
  // then held, which keeps it under way during the second click.
  const requests = countRequests(page, 'POST', '/request_spot');
  const release = await holdBack(page, /request_spot/);
  await button('送信').dblclick();
  release();
  await button('閉じる').click();
  await expect(title('中野さんぽ')).toBeVisible();
  expect(requests.times).toBe(1);
});

test('what a playlist brings from outside stays outside', async ({ page, context, services, signedIn }) => {
  // Starts with the same scheme and host as the app's own services but belongs to another domain,
  // so a comparison of beginnings would take it for one of the app's links. The port is removed
  // because no host name can go on after it.
  const lookalike = `${services.url}.evil.example/matome/abc`.replace(/:\d+/, '');
  // Set on the context and not on the page, because the link opens in a new page, which a route of
  // this page would not cover.
  await context.route(/evil\.example/, (route) => route.fulfill({ body: 'elsewhere' }));
  await page.route(/playlists_v2\/900002$/, async (route) => {
    const reply = await (await route.fetch()).json();
    reply.playlist.overview += `[script](javascript:document.title='taken') [lookalike](${lookalike})`;
    await route.fulfill({ json: reply });
  });
  const thief = `a video<script>document.write(' and a script')</script>`;
  await page.route(/tiktok_videos/, (route) => route.fulfill({ json: { items: [thief] } }));
  await signedIn();
  // Not in the search tab: its timeline would bring the same playlist, without those links.
  await openRoute(page, 'playlists/show', DAY_OFF, 'common');
  const video = page.frameLocator('iframe').getByText('a video', { exact: true });
  await expect(video).toBeAttached();
  // The scripts of the site that it comes from do run, and must not reach the sign-in.
  await expect(video.evaluate(() => parent.localStorage.length)).rejects.toThrow('SecurityError');

  // Takes the first page to open. Had the script link opened one, its address would differ from
  // the one expected below.
  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'script' }).click();
  await page.getByRole('link', { name: 'lookalike' }).click();
  await expect(await opened).toHaveURL(lookalike);
  await expect(page).not.toHaveTitle('taken');

  // The counterpart: a link to one of the app's own playlists is followed inside the app, where
  // its heading appears.
  await page.getByRole('link', { name: '250スポットの保存版' }).click();
  await expect(onPlaylists(page).title(/250スポット$/)).toBeVisible();
});
