import { type BrowserContext, expect, test as base, type Page } from '@playwright/test';
import { launchServices, type Services } from '../local/launch';
import { type Start, startSignedIn } from './user';

export { expect };
export { countRequests, fingerOn, holdBack, onScreen, openRoute, signIn } from './user';

interface Fixtures {
  /** The journey's own, with fresh demo data. They serve the exported app too. */
  services: Services;
  /** Opens the app in `page`, signed in and with all guides closed. */
  signedIn: (start?: Start) => Promise<Page>;
  /** The same in a browser of its own, for the first user's friend unless told otherwise. */
  secondUser: (start?: Start) => Promise<Page>;
}

/** A screen may take a 501 for any failed request and go on. The journey fails for it, and names the operation. */
function watchForMissingHandlers(context: BrowserContext) {
  context.on('response', (response) => {
    if (response.status() !== 501) return;
    const operation = `${response.request().method()} ${new URL(response.url()).pathname}`;
    expect.soft(response.status(), `${operation} has no handler in local/backend`).not.toBe(501);
  });
}

/** Two things move in a way that Playwright's wait before a click doesn't see, and would swallow it now and then. */
const STEADY = `
  /* The action sheet ignores presses until it has faded in, and on a busy machine it can seem at rest before that. */
  [aria-modal] [style^="opacity: 0"][style*="translateY"] * { pointer-events: none !important }
  /* A banner would slide over the header's button between press and release. */
  :has(> [data-testid="banner"]) { animation-timing-function: step-start !important }
`;

/**
 * The app doesn't take a quick second tap for an answer to what the first has opened. Journeys click as quickly and mean it:
 * each click counts as a second later than it comes. Taps by touch keep their distance in time.
 */
function countClicksAsSlow() {
  let delay = 0;
  const slowDown = (event: MouseEvent) => {
    if ((event as PointerEvent).pointerType !== 'touch') delay += 1000;
    Object.defineProperty(event, 'timeStamp', { value: event.timeStamp + delay });
  };
  addEventListener('click', slowDown, true);
}

async function prepare(context: BrowserContext) {
  watchForMissingHandlers(context);
  await context.addInitScript(countClicksAsSlow);
  await context.addInitScript((text) => {
    const rules = new CSSStyleSheet();
    rules.replaceSync(text);
    document.adoptedStyleSheets.push(rules);
  }, STEADY);
  return context;
}

export const test = base.extend<Fixtures>({
  // eslint-disable-next-line no-empty-pattern -- the runner reads the pattern
  services: async ({}, provide) => {
    const services = await launchServices();
    await provide(services);
    await services.stop();
  },
  baseURL: ({ services }, provide) => provide(services.url),
  context: async ({ context }, provide) => provide(await prepare(context)),
  page: async ({ page }, provide) => {
    await provide(page);
    // A request that is still being intercepted would fail the journey when its page closes.
    await page.unrouteAll({ behavior: 'ignoreErrors' });
  },
  signedIn: ({ page, services }, provide) => provide((start) => startSignedIn(page, services, start)),
  secondUser: async ({ browser, services }, provide) => {
    // The runner gives it the window, the language and the address of the first.
    const context = await prepare(await browser.newContext());
    await provide(async (start) =>
      startSignedIn(await context.newPage(), services, { as: 'hana@example.com', ...start }),
    );
    await context.close();
  },
});
