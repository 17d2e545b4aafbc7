import { onScreen, openRoute } from '../../../e2e/user';
import { scroll, type } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'search-results',
    async open(page) {
      await openRoute(page, 'app/search/result-list');
      await page.getByTestId('spot-result').first().waitFor();
      await page.getByRole('radio', { name: 'すべて' }).click();
      await page.getByRole('radio', { name: /すべて \d/ }).waitFor();
    },
    gesture: scroll({ pixels: 100_000 }),
    rows: (page) => page.getByTestId('spot-result'),
  },
  {
    name: 'search-timeline',
    async open(page) {
      await openRoute(page, 'app/search/main');
      await page.getByTestId('timeline-card').first().waitFor();
    },
    // Some 300 cards.
    gesture: scroll({ pixels: 40_000 }),
    rows: (page) => page.getByTestId('timeline-card'),
  },
  {
    name: 'search-suggestions',
    data: 'manyStations',
    open: (page) => openRoute(page, 'app/search/condition'),
    // The first keys match every station, each further one fewer.
    gesture: type((page) => onScreen(page).field('エリア、駅、スポット名'), '新しい駅1234'),
    rows: (page) => page.getByText('新しい駅'),
  },
];
