import type { Page } from '@playwright/test';
import { openRoute } from '../../e2e/user';
import { swipe } from './gestures';

export const cards = (page: Page) => page.getByTestId('map-cards').getByRole('button');

export async function openMap(page: Page) {
  await openRoute(page, 'app/map/main');
  await cards(page).first().waitFor();
}

/** Far out at sea: the bare case of a map, whose drawing alone is costly without a graphics processor. */
export async function openEmptyMap(page: Page) {
  await openMap(page);
  await openRoute(page, 'app/map/main', { item: { latitude: 30, longitude: 150 } });
  await cards(page).first().waitFor({ state: 'detached' });
}

export const panning = {
  gesture: { ...swipe({ times: 4 }), kind: 'pan' },
  bare: openEmptyMap,
  rows: (page: Page) => page.locator('.maplibregl-marker'),
};
