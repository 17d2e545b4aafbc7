import type { Page } from '@playwright/test';
import { chatOn } from '../../../e2e/chat';
import { openRoute } from '../../../e2e/user';
import { scroll, type } from '../gestures';
import type { Scenario } from '../scenario';

/** The conversation of 300 messages. */
async function open(page: Page) {
  const { row, bubbles } = chatOn(page);
  await openRoute(page, 'direct-message/list');
  await row('みお').click();
  await bubbles.first().waitFor();
}

const rows = (page: Page) => page.getByTestId('Bubble');

export const scenarios: Scenario[] = [
  { name: 'chat-history', open, gesture: scroll({ back: true, pixels: 60_000 }), rows },
  { name: 'chat-typing', open, gesture: type((page) => chatOn(page).input, 'See you at the station at ten'), rows },
];
