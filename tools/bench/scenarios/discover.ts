import { countRequests, onScreen } from '../../../e2e/user';
import { type Gesture, swipe } from '../gestures';
import type { Scenario } from '../scenario';

const TIMES = 20;
const swipes = swipe({ times: TIMES });

/** Smooth frames mean nothing if the deck has let swipes pass. */
const throwCards: Gesture = {
  ...swipes,
  async perform(stage) {
    const sent = countRequests(stage.page, 'POST', '/evaluates/evaluate');
    await swipes.perform(stage);
    stage.tell(`${sent.times} of ${TIMES} cards passed`);
  },
};

export const scenarios: Scenario[] = [
  { name: 'deck', open: (page) => onScreen(page).button('行きたい').waitFor(), gesture: throwCards },
];
