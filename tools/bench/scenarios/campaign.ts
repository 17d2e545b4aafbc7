import { openRoute } from '../../../e2e/user';
import { scroll } from '../gestures';
import { panning } from '../maps';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'coupon-shops',
    async open(page) {
      const cards = page.getByTestId('coupon-shop');
      await openRoute(page, 'campaign/belmor2023');
      await page.mouse.move(195, 600);
      // All three pages first, then back to the top.
      for (const last of [19, 39]) {
        await cards.nth(last).waitFor();
        await page.mouse.wheel(0, 10_000);
      }
      await cards.nth(51).waitFor();
      await page.mouse.wheel(0, -10_000);
    },
    gesture: scroll(),
    rows: (page) => page.getByTestId('coupon-shop'),
  },
  { name: 'tower-district', open: (page) => openRoute(page, 'castry-tavrin/vantreljorve/main'), gesture: scroll() },
  {
    name: 'island-map',
    async open(page) {
      await openRoute(page, 'velora/map');
      await page.getByTestId('map-cards').getByRole('button').first().waitFor();
    },
    ...panning,
  },
];
