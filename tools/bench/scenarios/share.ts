import { openRoute } from '../../../e2e/user';
import { scroll } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'friends-following',
    data: 'manyFriends',
    open: (page) => openRoute(page, 'app/share/main'),
    gesture: scroll({ pixels: 170_000 }),
    rows: (page) => page.getByTestId('UserRow'),
  },
];
