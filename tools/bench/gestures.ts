import type { CDPSession, Locator, Page } from '@playwright/test';

/** What a gesture works with. Only frames inside `move` and `rest` are counted. */
export interface Stage {
  page: Page;
  devTools: CDPSession;
  isBare: boolean;
  move(action: () => Promise<unknown>): Promise<void>;
  /** Nothing moves, and the app may catch up. The rows are counted at its end. */
  rest(milliseconds: number): Promise<void>;
  /** Adds a figure of the gesture's own to the line. */
  tell(figure: string): void;
}

export interface Gesture {
  /** The page of `barePages.tsx` on which the same gesture costs what the libraries cost. */
  barePage: 'card' | 'list' | 'field';
  perform(stage: Stage): Promise<void>;
}

type Point = readonly [x: number, y: number];

export const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const STEPS = 16;

/** As fast as a quick user's finger. */
export async function drag({ devTools }: Stage, [x, y]: Point, [dx, dy]: Point) {
  for (let step = 0; step <= STEPS; step++) {
    const touchPoints = [{ x: x + (dx * step) / STEPS, y: y + (dy * step) / STEPS }];
    await devTools.send('Input.dispatchTouchEvent', { type: step ? 'touchMove' : 'touchStart', touchPoints });
    await pause(8);
  }
  await devTools.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

/** By turns to the right and to the left: throws the cards of a deck, or pans a map. */
export const swipe = ({ times = 20, y = 350 } = {}): Gesture => ({
  barePage: 'card',
  async perform(stage) {
    for (let turn = 0; turn < times; turn++) {
      const way = turn % 2 ? -1 : 1;
      await stage.move(async () => {
        await drag(stage, [195 - way * 130, y], [way * 260, 0]);
        // What was thrown flies on.
        await pause(300);
      });
      await stage.rest(350);
    }
  },
});

const STROKE = 2000;

/** Down a list until it ends or `pixels` have passed; with `back` up, as into the past of a chat. */
export const scroll = ({ pixels = 30_000, back = false, y = 500 } = {}): Gesture => ({
  barePage: 'list',
  async perform({ page, devTools, isBare, move, rest, tell }) {
    const stroke = { x: 195, y, yDistance: back && !isBare ? STROKE : -STROKE, speed: 4000 };
    let passed = 0;
    // A list that stands still may be waiting for its next page: only the third vain stroke is its end.
    for (let vain = 0; passed < pixels && vain < 3;) {
      await move(() => devTools.send('Input.synthesizeScrollGesture', { ...stroke, gestureSourceType: 'mouse' }));
      await rest(200);
      const now = await page.evaluate<number>('recording.scrolled');
      vain = now > passed ? 0 : vain + 1;
      passed = now;
    }
    if (passed === 0) throw new Error('Nothing has scrolled');
    tell(`${Math.round(passed)} px scrolled`);
  },
});

/** Key by key into a field. */
export const type = (field: (page: Page) => Locator, text: string): Gesture => ({
  barePage: 'field',
  async perform({ page, isBare, move, rest }) {
    await (isBare ? page.getByRole('textbox') : field(page)).focus();
    await move(() => page.keyboard.type(text, { delay: 100 }));
    // What waits for the end of the typing happens now.
    await rest(1000);
  },
});
