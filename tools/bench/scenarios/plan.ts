import { onScreen, openRoute } from '../../../e2e/user';
import { scroll } from '../gestures';
import { panning } from '../maps';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'plan',
    data: 'longPlans',
    async open(page) {
      await openRoute(page, 'plan/main', { planId: 901 });
      await page.getByTestId('schedule-row').first().waitFor();
    },
    gesture: scroll({ pixels: 36_000 }),
    rows: (page) => page.getByTestId('schedule-row'),
  },
  {
    name: 'plan-map',
    data: 'longPlans',
    async open(page) {
      await openRoute(page, 'plan/map', { planId: 902, isVelora: true });
      await onScreen(page).text('日 港').waitFor();
      // The map closes in on the one place, and then shows the stops.
      await page.locator('.maplibregl-marker').nth(1).waitFor({ state: 'attached' });
    },
    ...panning,
  },
];
