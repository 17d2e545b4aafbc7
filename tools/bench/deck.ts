import { chromium, type Page } from '@playwright/test';
import { signIn } from '../../e2e/fixtures';
import { launchServices } from '../../local/launch';

/** Run by `tools/bench.mjs`, which builds both pages first. */
const SWIPES = Number(process.argv[2] ?? 50);
const SLOWED = 4;
const LATE = 20;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** By turns to the right and to the left, each as fast as a quick user's and a moment after the last card is gone. */
async function swipeAll(page: Page, count: number) {
  const devTools = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 350 }] });
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  for (let swipe = 0; swipe < count; swipe++) {
    const direction = swipe % 2 ? -1 : 1;
    const from = 195 - direction * 130;
    await touch('touchStart', from);
    for (let step = 1; step <= 16; step++) {
      await touch('touchMove', from + direction * step * 16);
      await pause(8);
    }
    await touch('touchEnd');
    await pause(650);
  }
}

/** As text, since the compiler would add calls of its own helpers, which the page doesn't have. */
const recordFrames = `
  globalThis.frames = [];
  let last = performance.now();
  requestAnimationFrame(function next(now) {
    frames.push(now - last);
    last = now;
    requestAnimationFrame(next);
  });
`;

/** Also what has left the page, as long as something still refers to it. */
async function heldInMemory(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const { nodes } = await devTools.send('Memory.getDOMCounters');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return `${nodes} views, ${(usedSize / 2 ** 20).toFixed(1)} MB`;
}

async function measure(page: Page, name: string, passedCards: () => Promise<number>) {
  await swipeAll(page, 2);
  // The deck explains itself at the first card thrown to the left.
  const explanation = page.getByText('OK', { exact: true });
  if (await explanation.isVisible()) await explanation.click();
  await pause(1000);
  const heldBefore = await heldInMemory(page);
  const passedBefore = await passedCards();
  await page.evaluate(recordFrames);
  await swipeAll(page, SWIPES);
  const frames = await page.evaluate<number[]>('frames');
  const late = frames.filter((duration) => duration > LATE).length;
  console.log(
    [
      name.padEnd(10),
      `${((100 * late) / frames.length).toFixed(1)} % of ${frames.length} frames over ${LATE} ms`,
      `longest ${Math.max(...frames).toFixed(0)} ms`,
      `${(await passedCards()) - passedBefore} cards passed`,
      `in memory ${heldBefore} → ${await heldInMemory(page)}`,
    ].join(' · '),
  );
}

const bareCardPage = `
  <style>html, body, #root { display: flex; flex: 1; height: 100%; margin: 0; overflow: hidden }</style>
  <div id="root"></div>
  <script src="/bareCard.js"></script>
`;

async function measureBareCard(page: Page) {
  await page.route('**/bareCard', (route) => route.fulfill({ contentType: 'text/html', body: bareCardPage }));
  await page.route('**/bareCard.js', (route) => route.fulfill({ path: 'dist/bareCard.js' }));
  await page.goto('/bareCard');
  await measure(page, 'Bare card', async () => Number(await page.getByRole('heading').innerText()));
}

async function measureDeck(page: Page) {
  let sent = 0;
  page.on('request', (request) => {
    if (request.url().endsWith('/evaluates/evaluate')) sent += 1;
  });
  await signIn(page);
  await page.getByRole('button', { name: '閉じる' }).click();
  await pause(1000);
  await measure(page, 'Deck', async () => sent);
}

async function main() {
  console.log(`${SWIPES} swipes with the processor slowed ${SLOWED} times`);
  const services = await launchServices();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH || undefined });
  try {
    for (const measurePage of [measureBareCard, measureDeck]) {
      const page = await browser.newPage({
        viewport: { width: 390, height: 844 },
        hasTouch: true,
        locale: 'ja-JP',
        baseURL: services.url,
      });
      await measurePage(page);
      await page.close();
    }
  } finally {
    await browser.close();
    await services.stop();
  }
}

main();
