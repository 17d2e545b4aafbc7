import { expect, test as base, type Page } from '@playwright/test';
import { launchServices } from '../local/launch';

export { expect };

interface Mail {
  purpose: 'signUp' | 'password' | 'email';
  code: string;
  link: string;
}

/** Trouble that the services can be told to make: see local/faults.ts. */
interface Fault {
  kind: 'drop' | 'delay' | 'fail' | 'expire';
  path?: string;
  method?: string;
  times?: number;
  ms?: number;
}

interface Services {
  url: string;
  /** The newest mail to an address. */
  mail: (to: string) => Promise<Mail>;
  /** Ends with the test. */
  fault: (fault: Fault) => Promise<void>;
}

/** Each worker has local services of its own, which serve the exported app too. */
export const test = base.extend<{ services: Services }, { address: string }>({
  address: [
    // eslint-disable-next-line no-empty-pattern -- the runner reads the pattern
    async ({}, provide) => {
      const running = await launchServices();
      await provide(running.url);
      await running.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ address }, provide) => provide(address),
  services: [
    async ({ address }, provide) => {
      await provide({
        url: address,
        mail: async (to) => (await fetch(`${address}/dev/mails?to=${to}`)).json().then((mails) => mails[0]),
        fault: async (fault) =>
          void (await fetch(`${address}/dev/faults`, { method: 'POST', body: JSON.stringify(fault) })),
      });
      await fetch(`${address}/dev/faults`, { method: 'DELETE' });
    },
    { auto: true },
  ],
});

/** What a user looks for on the open screen. Those beneath it stay in the page, hidden. */
export const onScreen = (page: Page) => ({
  button: (name: string) => page.getByRole('button', { name, exact: true }),
  field: (placeholder: string) => page.getByPlaceholder(placeholder).filter({ visible: true }),
});

/** From the welcome screen to the tabs, as somebody who has an account. In Japanese. */
export async function signIn(page: Page, email = 'demo@example.com', password = 'outing2026') {
  const { button, field } = onScreen(page);
  if (page.url() === 'about:blank') await page.goto('/');
  await button('ログイン').click();
  await field('メールアドレス').fill(email);
  await field('パスワード').fill(password);
  await button('ログイン').click();
  await expect(button('ホーム')).toBeVisible();
}
