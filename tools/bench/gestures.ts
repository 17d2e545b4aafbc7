import type { CDPSession, Locator, Page } from '@playwright/test';

/** What a gesture works with. Only frames inside `move` and `rest` are counted. */
export interface Stage {
  page: Page;
  devTools: CDPSession;
  isBare: boolean;
  move(action: () => Promise<unknown>): Promise<void>;
  /** Nothing moves, and the app may catch up. The rows are counted at its end. */
  rest(milliseconds: number): Promise<void>;
  /** At the processor's full speed, for the long way between two stretches that are measured. */
  hurry(action: () => Promise<unknown>): Promise<void>;
  /** Adds a figure of the gesture's own to the line. */
  tell(figure: string): void;
}

export interface Gesture {
  /** Gestures of one kind are compared with the same run of their bare case. */
  kind: string;
  /** The page of `barePages.tsx` on which the same gesture costs what the libraries cost. */
  barePage: 'card' | 'list' | 'field';
  perform(stage: Stage): Promise<void>;
}

type Point = readonly [x: number, y: number];

export const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** The page draws these only once it has done what it is busy with. */
export const nextFrames = (page: Page) =>
  page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))');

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
  kind: 'swipe',
  barePage: 'card',
  async perform(stage) {
    for (let turn = 0; turn < (stage.isBare ? 6 : times); turn++) {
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
const STROKES = 3;

/** A list that stands still may be waiting for its next page: only after so many ms has it ended. */
const PATIENCE = 1500;

const scrolled = (page: Page) => page.evaluate<number>('recording.scrolled');

/** Says whether the list goes on. */
async function skipTo({ page, hurry }: Stage, pixels: number, way: number) {
  let passed = await scrolled(page);
  let movedAt = Date.now();
  const goesOn = () => Date.now() - movedAt < PATIENCE;
  while (passed < pixels && goesOn()) {
    await hurry(async () => {
      for (let turn = 0; turn < 5 && passed < pixels; turn++) {
        await page.mouse.wheel(0, way * STROKE);
        await nextFrames(page);
        const now = await scrolled(page);
        if (now > passed) movedAt = Date.now();
        passed = now;
      }
    });
  }
  return passed >= pixels;
}

/**
 * Down a list until it ends or `pixels` have passed; with `back` up, as into the past of a chat. The first strokes and
 * the last are measured: what grows with the list shows in those.
 */
export const scroll = ({ pixels = 30_000, back = false, y = 500 } = {}): Gesture => ({
  kind: 'scroll',
  barePage: 'list',
  async perform(stage) {
    const { page, devTools, isBare, move, rest, tell } = stage;
    const strokes = async (way: number) => {
      const stroke = { x: 195, y, yDistance: -way * STROKE, speed: 4000, gestureSourceType: 'mouse' } as const;
      for (let turn = 0; turn < STROKES; turn++) {
        await move(() => devTools.send('Input.synthesizeScrollGesture', stroke));
        await rest(200);
      }
    };
    const onward = back && !isBare ? -1 : 1;
    await strokes(onward);
    await page.mouse.move(195, y);
    const goesOn = isBare || (await skipTo(stage, pixels - STROKES * STROKE, onward));
    const reached = await scrolled(page);
    if (reached === 0) throw new Error('Nothing has scrolled');
    await strokes(goesOn ? onward : -onward);
    tell(goesOn ? `${Math.round(await scrolled(page))} px` : `${Math.round(reached)} px, to the end`);
  },
});

/** Key by key into a field. A long text is typed faster than anybody could, though never before a key is drawn. */
export const type = (field: (page: Page) => Locator, text: string): Gesture => ({
  kind: 'type',
  barePage: 'field',
  async perform({ page, isBare, move, rest }) {
    await (isBare ? page.getByRole('textbox') : field(page)).focus();
    const keys = isBare ? '駅の前で待ち合わせ。'.repeat(10) : text;
    await move(async () => {
      for (const key of keys) {
        await page.keyboard.type(key, { delay: keys.length < 50 ? 100 : 0 });
        await page.evaluate('new Promise((done) => requestAnimationFrame(() => setTimeout(done)))');
      }
    });
    // What waits for the end of the typing happens now.
    await rest(1000);
  },
});
