import type { Page } from '@playwright/test';
import { onScreen, openRoute } from './user';

export interface Member {
  id: number;
  authId: string;
}

export const openRoom = (page: Page, ...members: Member[]) =>
  openRoute(page, 'direct-message/room', {
    members: Object.fromEntries(members.map(({ id, authId }) => [id, { userId: String(id), authId }])),
  });

/** The message screens, in Japanese. */
export function chatOn(page: Page) {
  const screen = onScreen(page);
  const input = screen.field('メッセージを入力');
  const bubbles = page.getByTestId('Bubble').filter({ visible: true });
  const rows = page.getByTestId('PartnerRow').filter({ visible: true });
  return {
    ...screen,
    page,
    input,
    /** Newest first. */
    bubbles,
    bubble: (text: string | RegExp) => bubbles.filter({ hasText: text }),
    rows,
    row: (name: string) => rows.filter({ has: page.getByText(name, { exact: true }) }),
    async say(...texts: string[]) {
      for (const text of texts) {
        await input.fill(text);
        await screen.button('送信').click();
      }
    },
    async attach(entry: string) {
      await screen.button('写真やスポットを送る').click();
      await screen.button(entry).click();
    },
  };
}
