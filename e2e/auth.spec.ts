import { expect, onScreen, signIn, test } from './fixtures';

test('a newcomer signs up, confirms the address and enters the app', async ({ page, services }) => {
  const { button, field, text } = onScreen(page);
  const email = field('メールアドレス');
  const password = field('パスワード');

  await page.goto('/');
  await button('新規登録').click();
  await button('メールアドレスで登録').click();

  // The button waits for a password that keeps both rules.
  await email.fill('demo@example.com');
  await password.fill('ABC123');
  await expect(button('メールアドレスで登録')).toBeDisabled();
  await password.fill('trip2027');
  await button('メールアドレスで登録').click();
  await expect(page.getByText('このメールアドレスはすでに登録されています')).toBeVisible();
  await button('OK').click();
  await expect(password).toHaveValue('trip2027');

  await email.fill('newcomer@example.com');
  await button('メールアドレスで登録').click();
  await expect(page.getByText('確認メールを送信しました')).toBeVisible();
  await button('ログインへ進む').click();

  await email.fill('newcomer@example.com');
  await password.fill('trip2027');
  // Without a network nobody has to check or type anything again.
  await services.fault({ kind: 'drop', operation: 'InitiateAuth', times: 3 });
  await button('ログイン').click();
  await expect(page.getByText('ネットワークエラーが発生しました')).toBeVisible();
  await button('OK').click();
  await button('ログイン').click();
  await expect(page.getByText('メールアドレスの検証が未完了です')).toBeVisible();
  await button('OK').click();

  const { link } = await services.mail('newcomer@example.com');
  await page.request.get(link);
  await button('ログイン').click();
  await expect(text('アカウント登録が完了しました')).toBeVisible();
  await expect(button('ホーム')).toBeVisible();

  await page.reload();
  await expect(button('ホーム')).toBeVisible();
});

test('a forgotten password is replaced by a code from the mail', async ({ page, services }) => {
  const { button, field } = onScreen(page);
  const email = field('メールアドレス');

  await page.goto('/');
  await button('ログイン').click();
  await email.fill('hana@example.com');
  await field('パスワード').fill('forgotten1');
  await button('ログイン').click();
  await expect(page.getByText('メールアドレスまたはパスワードが正しくありません')).toBeVisible();
  await button('OK').click();
  await expect(email).toHaveValue('hana@example.com');
  await expect(field('パスワード')).toHaveValue('');

  await page.getByRole('link', { name: 'こちら' }).click();
  await email.fill('hana@example.com');
  // The identity service stops counting after some tries.
  const isReset = (target?: string) => target?.endsWith('.ForgotPassword');
  await page.route('**/identity', (route) =>
    isReset(route.request().headers()['x-amz-target'])
      ? route.fulfill({ status: 400, json: { __type: 'LimitExceededException', message: 'Attempt limit exceeded' } })
      : route.continue(),
  );
  await button('送信').click();
  await expect(page.getByText('試行制限を超えました。')).toBeVisible();
  await button('OK').click();
  await page.unroute('**/identity');
  await button('送信').click();

  await field('新しいパスワード').fill('remember2');
  await field('確認コード').fill('00');
  await button('送信').click();
  await expect(page.getByText('確認コードが正しくありません')).toBeVisible();
  await button('OK').click();
  const { code } = await services.mail('hana@example.com');
  await field('確認コード').fill(code);
  await button('送信').click();
  await expect(page.getByText('パスワードを変更しました')).toBeVisible();
  await button('OK').click();

  await field('パスワード').fill('remember2');
  await button('ログイン').click();
  await expect(button('ホーム')).toBeVisible();
});

test('without a network the app says so and goes on by itself', async ({ page }) => {
  await page.addInitScript(() => {
    const state = { online: false };
    Object.defineProperty(Navigator.prototype, 'onLine', { get: () => state.online });
    window.addEventListener('online', () => (state.online = true), { capture: true });
  });
  await page.route(/\/(ja|gateway)\//, (route) => route.abort());
  await page.goto('/');
  await expect(page.getByText('ネットワーク接続がありません')).toBeVisible();
  await page.getByRole('button', { name: '再試行' }).click();
  await expect(page.getByText('ネットワークに接続されていません')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.unroute(/\/(ja|gateway)\//);
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect(page.getByRole('button', { name: '新規登録' })).toBeVisible();
});

test('a user whose record does not arrive can load again, or sign in as somebody else', async ({ page, services }) => {
  const { button, field } = onScreen(page);
  await services.fault({ kind: 'fail', path: '/users/me', times: 3 });
  await page.goto('/');
  await button('ログイン').click();
  await field('メールアドレス').fill('demo@example.com');
  await field('パスワード').fill('outing2026');
  await button('ログイン').click();
  await button('再読み込み').click();
  await expect(page.getByText('読み込みに失敗しました')).toBeVisible();
  await button('OK').click();

  // An answer that comes after the change of account is the former user's.
  await services.fault({ kind: 'delay', path: '/users/me', times: 1, ms: 10_000 });
  const asked = page.waitForRequest(/\/users\/me$/);
  await button('再読み込み').click();
  const late = (await asked).response();
  await button('ログインし直す').click();
  await signIn(page, 'hana@example.com');
  const photo = button('マイページ').locator('img');
  const hana = await photo.getAttribute('src');
  expect((await late)?.ok()).toBe(true);
  await expect(photo).toHaveAttribute('src', hana!);

  // Nobody has to press once the network is back.
  await services.fault({ kind: 'fail', path: '/users/me', times: 2 });
  await page.reload();
  await expect(button('再読み込み')).toBeVisible();
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(photo).toHaveAttribute('src', hana!);
});

test('links open their page once, or say that there is none', async ({ page }) => {
  const { button } = onScreen(page);
  const opensIn = async (tab: string) => {
    await expect(button('戻る')).toBeVisible();
    await button('戻る').click();
    await expect(button('戻る')).toBeHidden();
    await expect(page.getByRole('button', { name: new RegExp(`${tab}$`) })).toHaveAttribute('aria-pressed', 'true');
  };

  // A friend's link, before there is an account to open it for.
  await page.goto('/plans/kamakura');
  await signIn(page);
  await opensIn('マイページ');
  await page.goto('/users/u28lp');
  await opensIn('友だち');
  await page.goto('/nowhere');
  await expect(onScreen(page).text('ページが見つかりませんでした')).toBeVisible();
  await expect(button('ホーム')).toHaveAttribute('aria-pressed', 'true');
});

const languages = {
  'ja-JP': {
    login: 'ログイン',
    email: 'メールアドレス',
    password: 'パスワード',
    closeGuide: '次回から表示しない',
    like: '行きたい',
    details: '詳細',
    home: 'ホーム',
  },
  'en-US': {
    login: 'Log in',
    email: 'Email address',
    password: 'Password',
    closeGuide: 'Do not show again',
    like: 'Want to go',
    details: 'Details',
    home: 'Home',
  },
};

for (const [locale, texts] of Object.entries(languages)) {
  test.describe(locale, () => {
    test.use({ locale });

    test('from the sign-in to a liked place, which is gone after a reload', async ({ page }) => {
      const { button, field } = onScreen(page);
      const card = page.getByRole('button', { name: texts.details }).first();
      await page.goto('/');
      await button(texts.login).click();
      await field(texts.email).fill('hana@example.com');
      await field(texts.password).fill('outing2026');
      await button(texts.login).click();
      await button(texts.closeGuide).click();

      const [, liked = ''] = /\d\.\d\s+(.+)/.exec(await card.innerText()) ?? [];
      const saved = page.waitForResponse('**/evaluates/evaluate');
      await button(texts.like).first().click();
      expect((await saved).request().postDataJSON()).toMatchObject({ like_type: 1 });
      await expect(card).not.toContainText(liked);

      await page.reload();
      await expect(card).toBeVisible();
      await expect(button(texts.home)).toBeVisible();
      await expect(page.getByText(liked)).toHaveCount(0);
    });
  });
}
