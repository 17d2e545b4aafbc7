import type { Locator, Page } from '@playwright/test';
import type { Services } from '../../local/launch';
import type { Gesture } from './gestures';

/** One row of `npm run bench`. Each file in `scenarios/` exports the `scenarios` of one area. */
export interface Scenario {
  /** What `npm run bench -- NAME` takes. */
  name: string;
  /** A module in `data/`. It runs inside the local services before they start, and adds to their tables or state. */
  data?: string;
  /** From the home screen of the demo account to where the gesture begins. */
  open: (page: Page, services: Services) => Promise<unknown>;
  gesture: Gesture;
  /** The rows, cards or markers to count while the gesture goes on. */
  rows?: (page: Page) => Locator;
  /** In place of the gesture's bare page: a screen of the app to compare with, on the demo data. */
  bare?: Scenario['open'];
}
