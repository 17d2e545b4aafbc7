import { onScreen, openRoute } from '../../../e2e/user';
import { scroll, type Gesture } from '../gestures';
import type { Scenario } from '../scenario';

/** Runs in the page: the ms from the next input until the first suggestion has been drawn. */
const TIME_TO_SUGGESTIONS = `window.suggested = new Promise((resolve) => addEventListener('input', ({ timeStamp }) => {
  const look = () => document.querySelector('[aria-label$="周辺検索"]')
    ? setTimeout(() => resolve(performance.now() - timeStamp))
    : requestAnimationFrame(look);
  requestAnimationFrame(look);
}, { once: true, capture: true })); undefined`;

/** One letter, which every one of the stations has. */
const oneLetter: Gesture = {
  kind: 'one letter',
  barePage: 'field',
  async perform({ page, isBare, move, rest, tell }) {
    await (isBare ? page.getByRole('textbox') : onScreen(page).field('スポット名・駅名を入力')).focus();
    await page.evaluate(TIME_TO_SUGGESTIONS);
    await move(async () => {
      await page.keyboard.type('駅');
      if (!isBare) tell(`${Math.round(await page.evaluate<number>('suggested'))} ms from key to suggestions`);
    });
    await rest(1000);
  },
};

export const scenarios: Scenario[] = [
  {
    name: 'place-suggestions',
    data: 'manyStations',
    async open(page) {
      await openRoute(page, 'plan/schedule/edit/search-spot', { planId: 1 });
      await page.getByTestId('place-row').first().waitFor();
    },
    gesture: oneLetter,
    rows: (page) => page.getByTestId('place-row'),
  },
  {
    name: 'place-results',
    data: 'manySpots',
    async open(page) {
      const base = { planId: 1, schedId: 1, latitude: 34.9858, longitude: 135.7588 };
      await openRoute(page, 'plan/schedule/edit/search-nealy-spot/search', base);
      await page.getByRole('radio', { name: 'すべて' }).click();
      await page.getByRole('radio', { name: /すべて \d/ }).waitFor();
    },
    // A thousand cards.
    gesture: scroll({ pixels: 95_000 }),
    rows: (page) => page.getByTestId('spot-result'),
  },
];
