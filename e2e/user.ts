import { expect, type Page } from '@playwright/test';
import type { ScreenName, ScreenParams } from '@/navigation/routes/table';
import type { StackName } from '@/navigation/stacks';
import type { AppParamState } from '@/store/appParam/slice';
import { DEMO_PASSWORD, POOLS } from '../local/identity/pools';
import type { Services } from '../local/launch';

/** What a user looks for on the open screen. Those beneath it stay in the page, hidden. */
export const onScreen = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  field: (placeholder: string) => page.getByPlaceholder(placeholder).filter({ visible: true }),
  /** The first, as a banner's text is in the page once more for screen readers. */
  text: (text: string | RegExp) => page.getByText(text).filter({ visible: true }).first(),
});

/** From the welcome screen to the tabs by the form, on a device that has seen no guide yet. In Japanese. */
export async function signIn(page: Page, email = 'demo@example.com', password = DEMO_PASSWORD) {
  const { button, field } = onScreen(page);
  if (page.url() === 'about:blank') await page.goto('/');
  await button('ログイン').click();
  await field('メールアドレス').fill(email);
  await field('パスワード').fill(password);
  await button('ログイン').click();
  await expect(button('ホーム')).toBeVisible();
}

export interface Start {
  /** The account's e-mail address. */
  as?: string;
  /** The path that the app is opened with. */
  at?: string;
  /** What the device remembers otherwise than `SEASONED`, such as a guide that is still to be seen. */
  device?: Partial<AppParamState>;
}

/** A device on which every guide and question has been seen. */
const SEASONED: Partial<AppParamState> = {
  appReviewed: true,
  isCompleteAllowLocation: true,
  isShownTutorial: true,
  quickGuideEnabled: false,
  shownAutoMatchingModal: true,
  shownRegisterIgByMap: true,
  shownSwipeBackGuideModal: true,
};

/** Opens the app as it opens for somebody who signed in yesterday: the tokens are on the device already. */
export async function startSignedIn(page: Page, services: Services, start: Start = {}) {
  const { as = 'demo@example.com', at = '/', device } = start;
  const { IdToken, AccessToken, RefreshToken } = await services.tokensOf(as);
  const { sub } = JSON.parse(Buffer.from(IdToken.split('.')[1]!, 'base64url').toString());
  const client = `@MemoryStorage:CognitoIdentityServiceProvider.${POOLS.email.clientId}`;
  const stored = {
    [`${client}.LastAuthUser`]: sub,
    [`${client}.${sub}.idToken`]: IdToken,
    [`${client}.${sub}.accessToken`]: AccessToken,
    [`${client}.${sub}.refreshToken`]: RefreshToken,
    'persist:root': JSON.stringify({ appParam: JSON.stringify({ ...SEASONED, ...device }) }),
  };
  const localStorage = Object.entries(stored).map(([name, value]) => ({ name, value }));
  await page.context().setStorageState({ cookies: [], origins: [{ origin: services.url, localStorage }] });
  await page.goto(at);
  await routesAreReady(page);
  return page;
}

const routesAreReady = (page: Page) => page.waitForFunction(() => !!globalThis.openRoute);

type Opening<Name extends ScreenName> = undefined extends ScreenParams[Name]
  ? [params?: ScreenParams[Name], stack?: StackName]
  : [params: ScreenParams[Name], stack?: StackName];

/** Opens a screen by its route's name, without the taps that lead there: in that stack, or the first that holds it. */
export async function openRoute<Name extends ScreenName>(page: Page, name: Name, ...rest: Opening<Name>) {
  await routesAreReady(page);
  const [params, stack] = rest;
  await page.evaluate((to) => globalThis.openRoute?.(to.name, to.params, to.stack), {
    name,
    params: params as object | undefined,
    stack,
  });
}

/** A finger, where Playwright's own only taps: it comes down, moves, and is lifted. */
export async function fingerOn(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number, y?: number) =>
    devTools.send('Input.dispatchTouchEvent', { type, touchPoints: x && y ? [{ x, y }] : [] });
}

/** Counts the requests of one kind that the app sends from now on. */
export function countRequests(page: Page, method: string, pathEnd: string) {
  const sent = { times: 0 };
  page.on('request', (request) => {
    if (request.method() === method && new URL(request.url()).pathname.endsWith(pathEnd)) sent.times += 1;
  });
  return sent;
}

/** Keeps requests waiting until the function it gives is called. Unlike a delay, that holds on a busy machine too. */
export async function holdBack(page: Page, address: string | RegExp, options?: { times: number }) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route(address, (route) => released.then(() => route.fallback()), options);
  return release;
}
