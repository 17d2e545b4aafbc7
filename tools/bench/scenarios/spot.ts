import { onScreen, openRoute } from '../../../e2e/user';
import { scroll, type } from '../gestures';
import type { Scenario } from '../scenario';

export const scenarios: Scenario[] = [
  {
    name: 'spot-reviews',
    data: 'manyReviews',
    open: (page) => openRoute(page, 'spot/reviews', { spotId: 100 }),
    gesture: scroll(),
    rows: (page) => page.getByText('行った日'),
  },
  {
    name: 'spot-memo',
    open: (page) => openRoute(page, 'spot/memo', { spotId: 100 }),
    gesture: type((page) => onScreen(page).field('自分用メモ'), '窓ぎわの席を予約する。'.repeat(10)),
  },
];
