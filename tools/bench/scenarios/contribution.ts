import { onScreen, openRoute } from '../../../e2e/user';
import { type } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'review',
    async open(page) {
      // The demo account's review with five photos
      await openRoute(page, 'spot/review', { spotId: 4 });
      await onScreen(page).field('感想').clear();
      await page.getByRole('button', { name: /年.+月.+日/, expanded: false }).click();
    },
    gesture: type((page) => onScreen(page).field('感想'), '窓ぎわの席が静かだ。'.repeat(50)),
  },
];
