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

/** Also what has left the page, as long as something still refers to it. */
async function heldInMemory(devTools: CDPSession) {
  await devTools.send('HeapProfiler.collectGarbage');
  const { nodes } = await devTools.send('Memory.getDOMCounters');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return `${nodes} views, ${(usedSize / 2 ** 20).toFixed(1)} MB`;
}

function lateFrames({ frames }: Recording, spans: Span[]) {
  const durations = frames
    .filter(({ at }) => spans.some(({ from, to }) => at >= from && at < to))
    .map(({ duration }) => duration);
  const share = (100 * durations.filter((duration) => duration > LATE).length) / (durations.length || 1);
  return `${share.toFixed(1)} % of ${durations.length}, longest ${Math.max(0, ...durations).toFixed(0)} ms`;
}

function keyTimes({ keys }: Recording) {
  const sorted = [...keys].sort((a, b) => a - b);
  return sorted.length
    ? `median ${sorted[sorted.length >> 1]!.toFixed(0)} ms, slowest ${sorted.at(-1)!.toFixed(0)} ms`
    : '';
}

/** Performs the gesture on the slowed page, and gives its figures by their names. */
export async function measure(page: Page, gesture: Gesture, { isBare, rows }: { isBare: boolean; rows?: Locator }) {
  const devTools = await page.context().newCDPSession(page);
  const spans = { moving: [] as Span[], resting: [] as Span[] };
  const told: string[] = [];
  const during = async (list: Span[], action: () => Promise<unknown>) => {
    const from = Date.now();
    await action();
    list.push({ from, to: Date.now() });
  };

  // Until the screen has slid in and its pictures are there.
  await pause(1500);
  const mounted = rows ? [await rows.count()] : [];
  const heldBefore = await heldInMemory(devTools);
  await page.evaluate(startRecording);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await gesture.perform({
    page,
    devTools,
    isBare,
    move: (action) => during(spans.moving, action),
    async rest(milliseconds) {
      await during(spans.resting, () => pause(milliseconds));
      if (rows) mounted.push(await rows.count());
    },
    tell: (figure) => told.push(figure),
  });
  const recording = await page.evaluate<Recording>('recording');
  if (rows && !mounted.some(Boolean)) throw new Error(`No rows were found by ${rows}`);

  return {
    'late while moving': lateFrames(recording, spans.moving),
    'late at rest': lateFrames(recording, spans.resting),
    'a key takes': keyTimes(recording),
    'mounted rows': rows ? `${mounted[0]} → ${mounted.at(-1)}, at most ${Math.max(...mounted)}` : '',
    'in memory': `${heldBefore} → ${await heldInMemory(devTools)}`,
    besides: told.join(', '),
  };
}
