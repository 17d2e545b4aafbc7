/*
 * Covers the spot search and the timeline of the search tab. A search goes from the box to a list
 * of results, which can be narrowed in a filter dialog, and allResults collects that list so that
 * two runs can be compared as a whole. Held and failing requests show that late or missing answers
 * neither mix with the current search nor pass for an empty one. The last test follows a change of
 * the main area from the timeline to the deck on the home tab.
 */
import type { Page } from '@playwright/test';
import { countRequests, expect, holdBack, onScreen, test } from './fixtures';

// The results state their distance from the user, so the position is fixed and the permission
// granted before a page opens.
test.use({ geolocation: { latitude: 35.659, longitude: 139.7 }, permissions: ['geolocation'] });

/**
 * Names both the button that leads to the search and the field found there.
 */
const BOX = 'エリア、駅、スポット名';
/** Of a list, and of a change that the server refuses. */
const FAILED = /エラーが発生しました|Told to fail/;

const onSearch = (page: Page) => ({
  ...onScreen(page),
  title: (name: string) => page.getByRole('heading', { name, exact: true }),
  radio: (name: string | RegExp) => page.getByRole('radio', { name }),
  chip: (name: string | RegExp) => page.getByRole('checkbox', { name }),
  results: page.getByTestId('spot-result').filter({ visible: true }),
});

async function openSearchBox(page: Page) {
  const { button } = onScreen(page);
  await button('さがす').click();
  await button(BOX).click();
}

/** Scrolls the results until as many different cards have passed as the curated switch tells, and gives their texts. */
async function allResults(page: Page) {
  const { results, radio } = onSearch(page);
  // The switch that is chosen carries the number of its results, so "すべて 42" gives 42. The other
  // one must show none, or the locator would find two.
  const chosen = radio(/^(厳選のみ|すべて) \d+$/);
  const count = Number(/\d+/.exec(await chosen.innerText()));
  const seen = new Set<string>();
  // Scrolls downwards from wherever the list stands, so the caller has to come with the list at
  // its top. The set lets a card that is still in view after 500 pixels count once.
  await page.mouse.move(195, 500);
  await expect(async () => {
    // Not their inner texts: that of a card which has just left the window loses its line breaks, and counts twice.
    for (const card of await results.allTextContents()) seen.add(card);
    await page.mouse.wheel(0, 500);
    expect(seen.size).toBe(count);
  }).toPass({ intervals: [200], timeout: 45_000 });
  // Sorted, so that results from different runs can be compared without regard to the order in
  // which they were met.
  return [...seen].sort();
}

test('a search is narrowed, survives a failed Save, and is found again after a restart', async ({
  page,
  services,
  signedIn,
}) => {
  // It scrolls three lists to their end.
  test.slow();
  const { button, field, text, title, radio, chip, results } = onSearch(page);
  await signedIn();
  await openSearchBox(page);
  await field(BOX).fill('東京');
  await button('東京都 東京全エリア').click();
  await expect(results.first()).toContainText(/東京\/.*\dk?m\//s);
  const whole = await radio(/厳選のみ \d+/).innerText();

  // Makes the choices anew, lets the first Save fail, and leaves the dialog open with them still
  // set. As a press on the chip toggles it, the second run also shows that closing the dialog
  // dropped the choices of the first.
  const narrow = async () => {
    await button('フィルタ(1)').click();
    await chip(/カフェ$/).click();
    await radio('4.0以上').click();
    await services.fault({ kind: 'fail', path: '/search_v3', times: 1 });
    await button('保存').click();
    await expect(text(FAILED)).toBeVisible();
    await expect(chip(/カフェ$/)).toBeChecked();
  };
  await narrow();
  await expect(text(FAILED)).toBeHidden();
  await button('閉じる').click();
  await expect(title('東京')).toBeVisible();
  await expect(radio(whole)).toBeChecked();

  await narrow();
  await button('保存').click();
  await expect(title('東京,カフェ,4.0以上')).toBeVisible();
  // The area, the genre and the rating.
  await expect(button('フィルタ(3)')).toBeVisible();
  const found = await allResults(page);
  expect(found.length).toBeGreaterThan(0);

  // After the restart the search is picked from the box's list of earlier ones, and must bring the
  // same cards as before.
  await page.reload();
  await openSearchBox(page);
  await button('東京, カフェ, 4.0以上').click();
  await expect(results.first()).toContainText(/\dk?m\//);
  expect(await allResults(page)).toEqual(found);

  // Another prefecture's area, by way of the groups: its spots fill more than a page.
  await button('フィルタ(3)').click();
  await button('クリア').click();
  await button('地域を選択').click();
  await page.getByRole('button', { name: /^近畿 三重/ }).click();
  await button('京都').click();
  await chip('京都全エリア').click();
  await button('保存').click();
  await expect(title('京都')).toBeVisible();
  await expect(results.first()).toContainText('京都/');
  await radio('すべて').click();
  await expect(radio(/すべて \d+/)).toBeChecked();
  const all = await allResults(page);
  expect(all.length).toBeGreaterThan(20);

  // The list has drawn them all in a few cells by now. From the last card the keyboard leads back through every one.
  const passed: string[] = [];
  await results.last().focus();
  // Each round takes the text of the focused card and moves the focus one step back. The loop ends
  // when the focus lies on no card. A card that was skipped or visited twice would make this list
  // differ from the one gathered by scrolling.
  for (const card = results.and(page.locator(':focus')); await card.count(); await page.keyboard.press('Shift+Tab'))
    passed.push((await card.textContent())!);
  expect(passed.sort()).toEqual(all);
});

test('a slow search leaves no trace in the next, and a failed one is no empty result', async ({
  page,
  services,
  signedIn,
}) => {
  const { button, field, text, title, results } = onSearch(page);
  await signedIn();
  await openSearchBox(page);

  // Holds the first search alone, so that the second, for Sapporo, is answered before it.
  const release = await holdBack(page, /search_v3/, { times: 1 });
  const asked = page.waitForRequest(/search_v3/);
  await field(BOX).fill('京都府');
  await button('京都府 京都全エリア').click();
  const slow = await asked;
  await button('戻る').click();
  await field(BOX).fill('札幌');
  await field(BOX).press('Enter');
  await expect(results.first()).toContainText('北海道/');
  release();
  // Waits until the late answer has really come. Without this the checks below could pass before
  // it had any chance to do harm.
  await slow.response();
  await expect(title('札幌')).toBeVisible();
  await expect(results.filter({ hasText: '京都/' })).toHaveCount(0);

  await services.fault({ kind: 'fail', path: '/search_v3', times: 1 });
  await button('近い順').click();
  await page.getByRole('radio', { name: '人気順' }).click();
  await expect(text('エラーが発生しました')).toBeVisible();
  // The cards of the former order have to go too, as they would not be what the chosen order
  // promises.
  await expect(results).toHaveCount(0);
  await expect(text('スポットが見つかりませんでした')).toBeHidden();
  await button('再試行').click();
  await results.first().click();
  await expect(button('メモを編集')).toBeVisible();
});

test('the timeline pages, and follows the prefecture together with the deck', async ({ page, services, signedIn }) => {
  const { button, text, radio } = onSearch(page);
  const cards = page.getByTestId('timeline-card');
  const feedPages = countRequests(page, 'POST', '/home_playlists');
  await signedIn();
  await button('さがす').click();
  await expect(cards.filter({ hasText: '東京/' }).first()).toBeVisible();
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    // Scrolling stops at exactly three pages, which gives the later checks a known number: a
    // refused change of area must not ask for the timeline again.
    expect(feedPages.times).toBe(3);
  }).toPass({ intervals: [200] });

  await services.fault({ kind: 'fail', path: '/users/me', method: 'PUT', times: 1 });
  await button('メインエリア: 東京').click();
  await radio('京都').click();
  await expect(text(FAILED)).toBeVisible();
  expect(feedPages.times).toBe(3);

  // The deck's request is told from the others by its body. The wait starts before the change,
  // because the deck reloads while the search tab is still in view.
  const deckFeed = page.waitForResponse((response) => !!response.request().postData()?.includes('"current_region"'));
  await button('メインエリア: 東京').click();
  await radio('京都').click();
  await expect(button('メインエリア: 京都')).toBeVisible();
  await expect(cards.filter({ hasText: '京都/' }).first()).toBeVisible();
  await expect(cards.filter({ hasText: '東京/' })).toHaveCount(0);

  // The first card of the answer just received must be the one that the home tab shows.
  const [card] = (await (await deckFeed).json()).items;
  await button('ホーム').click();
  await page.getByRole('tab', { name: '京都' }).click();
  await expect(button(card.name)).toBeVisible();
});
