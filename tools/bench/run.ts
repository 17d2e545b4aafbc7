/** Run by `tools/bench.mjs`, which builds the app and the bare pages first. */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { startSignedIn } from '../../e2e/user';
import { launchServices, type Services } from '../../local/launch';
import { type Figures, LATE, measure, SLOWED } from './measure';
import type { Scenario } from './scenario';
import { tableHead, tableRow } from './table';

async function allScenarios(): Promise<Scenario[]> {
  const folder = join(__dirname, 'scenarios');
  const areas = await Promise.all(readdirSync(folder).map((file) => import(join(folder, file))));
  return areas.flatMap(({ scenarios }) => scenarios);
}

async function openBarePage(page: Page, name: string) {
  const body = `
    <style>html, body, #root { display: flex; flex: 1; height: 100%; margin: 0; overflow: hidden }</style>
    <div id="root"></div>
    <script src="/barePages.js"></script>`;
  await page.route('**/bare', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.route('**/barePages.js', (route) => route.fulfill({ path: 'dist/barePages.js' }));
  await page.goto(`/bare#${name}`);
}

let photo: Buffer | undefined;

/**
 * The local services draw their photos as SVG, which a browser parses and paints on the page's own thread: two fifths of
 * a list's work. The real backend sends JPEG, and so one such takes the place of them all.
 */
async function servePhotosAsJpeg(page: Page) {
  photo ??= await page
    .goto('/pictures/spots/100/1.svg?d=390x390')
    .then(() => page.screenshot({ type: 'jpeg', clip: { x: 0, y: 0, width: 390, height: 390 } }));
  await page.route(/\/pictures\/(?!assets|uploads)/, (route) =>
    route.fulfill({ contentType: 'image/jpeg', body: photo }),
  );
}

const running = new Map<Scenario['data'], Services>();

/** A start takes seconds: scenarios with the same data share their services. */
async function servicesWith(data?: string) {
  const services = running.get(data) ?? (await launchServices({ data: data && join(__dirname, 'data', `${data}.ts`) }));
  running.set(data, services);
  return services;
}

/** One half of a scenario, in a browser window of its own. */
async function play(browser: Browser, { data, open, bare, gesture, rows }: Scenario, half: 'app' | 'bare') {
  const isApp = half === 'app';
  const services = await servicesWith(isApp ? data : undefined);
  const phone = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'ja-JP', timezoneId: 'Asia/Tokyo' };
  const page = await browser.newPage({ ...phone, baseURL: services.url });
  try {
    await servePhotosAsJpeg(page);
    const openScreen = isApp ? open : bare;
    if (openScreen) await openScreen(await startSignedIn(page, services), services);
    else await openBarePage(page, gesture.barePage);
    return await measure(page, gesture, { isBare: !openScreen, rows: isApp ? rows?.(page) : undefined });
  } finally {
    await page.close();
  }
}

async function main(words: string[]) {
  const all = await allScenarios();
  const chosen = all.filter(({ name }) => words.length === 0 || words.some((word) => name.startsWith(word)));
  if (chosen.length === 0) throw new Error(`No such scenario. There are: ${all.map(({ name }) => name).join(', ')}`);

  console.log(`The processor is slowed ${SLOWED} times; a frame of over ${LATE} ms is late.`);
  console.log(`"a / b" is the app beside its bare case, "a → b" before and after the gesture.\n\n${tableHead}`);
  const bareCases = new Map<string, Figures>();
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  for (const scenario of chosen) {
    try {
      const { kind } = scenario.gesture;
      const bare = bareCases.get(kind) ?? (await play(browser, scenario, 'bare'));
      bareCases.set(kind, bare);
      console.log(tableRow(scenario.name, await play(browser, scenario, 'app'), bare));
    } catch (problem) {
      console.error(`\n${scenario.name} failed:`, problem);
      process.exitCode = 1;
    }
  }
  await browser.close();
  for (const services of running.values()) await services.stop();
  console.log(`\nIt took ${Math.round(process.uptime())} s.`);
}

main(process.argv.slice(2));
