import type { CDPSession, Locator, Page } from '@playwright/test';
import { type Gesture, pause } from './gestures';

export const SLOWED = 4;
export const LATE = 20;

/** As text, since the compiler would add calls of its own helpers, which the page doesn't have. */
const startRecording = `{
  globalThis.recording = { frames: [], keys: [], scrolled: 0 };
  let last;
  requestAnimationFrame(function next(now) {
    if (last) recording.frames.push({ at: performance.timeOrigin + last, duration: now - last });
    last = now;
    requestAnimationFrame(next);
  });
  // From a key until the page has done all that it does about it before the next frame.
  addEventListener('beforeinput', ({ timeStamp }) => {
    requestAnimationFrame(() => setTimeout(() => recording.keys.push(performance.now() - timeStamp)));
  }, true);
  // A browser that may scroll without asking the page gives its frames less time: only with this do screens compare.
  addEventListener('wheel', () => {}, { passive: false });
  const offsets = new WeakMap();
  addEventListener('scroll', ({ target }) => {
    const offset = target.scrollTop ?? 0;
    recording.scrolled += Math.abs(offset - (offsets.get(target) ?? offset));
    offsets.set(target, offset);
  }, true);
}`;

interface Recording {
  frames: { at: number; duration: number }[];
  keys: number[];
}

type Span = { from: number; to: number };

/**
 * Also what has left the page, as long as something still refers to it. The browser's own count of nodes would take in
 * every shape of the local services' SVG pictures.
 */
async function heldInMemory(devTools: CDPSession) {
  const objectGroup = 'views';
  const { result } = await devTools.send('Runtime.evaluate', { expression: 'Element.prototype' });
  // It collects the garbage first.
  const { objects } = await devTools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId!, objectGroup });
  await devTools.send('Runtime.releaseObjectGroup', { objectGroup });
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return { views: Number(objects.description!.match(/\d+/)), megabytes: usedSize / 2 ** 20 };
}

const framesIn = ({ frames }: Recording, spans: Span[]) =>
  frames.filter(({ at }) => spans.some(({ from, to }) => at >= from && at < to)).map(({ duration }) => duration);

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1);
const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1];
const percentLate = (frames: number[]) => mean(frames.map((duration) => (duration > LATE ? 100 : 0)));

export type Figures = Awaited<ReturnType<typeof measure>>;

/** Performs the gesture on the slowed page, and gives its figures. Times are in ms. */
export async function measure(page: Page, gesture: Gesture, { isBare, rows }: { isBare: boolean; rows?: Locator }) {
  const devTools = await page.context().newCDPSession(page);
  const spans = { moving: [] as Span[], resting: [] as Span[] };
  const told: string[] = [];
  const during = async (list: Span[], action: () => Promise<unknown>) => {
    const from = Date.now();
    await action();
    list.push({ from, to: Date.now() });
  };

  const slowBy = (rate: number) => devTools.send('Emulation.setCPUThrottlingRate', { rate });
  const mounted: number[] = [];
  const countRows = async () => rows && mounted.push(await rows.count());

  // Until the screen has slid in and its pictures are there.
  await pause(1500);
  await countRows();
  const heldBefore = await heldInMemory(devTools);
  await page.evaluate(startRecording);
  await slowBy(SLOWED);
  await gesture.perform({
    page,
    devTools,
    isBare,
    move: (action) => during(spans.moving, action),
    async rest(milliseconds) {
      await during(spans.resting, () => pause(milliseconds));
      await countRows();
    },
    async hurry(action) {
      await slowBy(1);
      await action();
      await countRows();
      await slowBy(SLOWED);
    },
    tell: (figure) => told.push(figure),
  });
  await slowBy(1);
  const recording = await page.evaluate<Recording>('recording');
  if (rows && !mounted.some(Boolean)) throw new Error(`No rows were found by ${rows}`);

  const moving = framesIn(recording, spans.moving);
  return {
    frame: mean(moving),
    longestFrame: Math.max(...moving),
    lateMoving: percentLate(moving),
    lateAtRest: percentLate(framesIn(recording, spans.resting)),
    key: median(recording.keys),
    mounted,
    heldBefore,
    heldAfter: await heldInMemory(devTools),
    told,
  };
}
