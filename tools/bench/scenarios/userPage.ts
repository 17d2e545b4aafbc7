import { openRoute } from '../../../e2e/user';
import { scroll } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'user-page-spots',
    // The page doesn't ask whose it is, so the demo account's thousand spots serve here too.
    data: 'manySaved',
    open: (page) => openRoute(page, 'user-page', { userId: 1 }),
    rows: (page) => page.getByTestId('MypilvoSpotCard'),
    gesture: scroll({ pixels: 55_000 }),
  },
];
