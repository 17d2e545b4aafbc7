import { openRoute } from '../../../e2e/user';
import { scroll, type Gesture } from '../gestures';
import type { Scenario } from '../scenario';

/** Down and up again by as much as the header folds. */
const fold: Gesture = {
  kind: 'fold',
  barePage: 'list',
  async perform({ devTools, move, rest }) {
    for (let turn = 0; turn < 8; turn++) {
      const stroke = { x: 195, y: 500, yDistance: turn % 2 ? 64 : -64, speed: 200 };
      await move(() => devTools.send('Input.synthesizeScrollGesture', { ...stroke, gestureSourceType: 'mouse' }));
      await rest(100);
    }
  },
};

const savedSpots: Omit<Scenario, 'name' | 'gesture'> = {
  data: 'manySaved',
  open: (page) => openRoute(page, 'app/mypilvo/main'),
  rows: (page) => page.getByTestId('MypilvoSpotCard'),
};

export const scenarios: Scenario[] = [
  { name: 'mypilvo-header', gesture: fold, ...savedSpots },
  { name: 'mypilvo-spots', gesture: scroll({ pixels: 55_000 }), ...savedSpots },
];
