import { expect, onScreen, signIn, test } from './fixtures';

test('a newcomer signs up, confirms the address and enters the app', async ({ page, services }) => {
  const { button, field } = onScreen(page);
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
  await button('ログイン').click();
  await expect(page.getByText('メールアドレスの検証が未完了です')).toBeVisible();
  await button('OK').click();

  const { link } = await services.mail('newcomer@example.com');
  await page.request.get(link);
  await button('ログイン').click();
  await expect(page.getByText('アカウント登録が完了しました')).toBeVisible();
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
  // The service is tried for some seconds first.
  await expect(page.getByText('ネットワーク接続がありません')).toBeVisible({ timeout: 30_000 });
  await page.getByRole('button', { name: '再試行' }).click();
  await expect(page.getByText('ネットワークに接続されていません')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await page.unroute(/\/(ja|gateway)\//);
  await page.evaluate(() => window.dispatchEvent(new Event('online')));
  await expect(page.getByRole('button', { name: '新規登録' })).toBeVisible();
});

test('an update can be put off, a required one cannot', async ({ page }) => {
  const update = page.getByText('最新バージョンのお知らせ');
  const answerWith = (status: number) =>
    page.route('**/android_update_check?*', (route) => route.fulfill({ json: { status } }));

  await answerWith(2);
  await page.goto('/');
  await expect(update).toBeVisible();
  await expect(page.getByRole('button', { name: '新規登録' })).toBeHidden();
  await page.getByRole('button', { name: 'あとで' }).click();
  await expect(page.getByRole('button', { name: '新規登録' })).toBeVisible();

  await answerWith(3);
  await page.reload();
  await expect(update).toBeVisible();
  await expect(page.getByRole('button')).toHaveText(['アップデート']);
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
  await button('ログインし直す').click();
  await signIn(page, 'hana@example.com');
});

test.describe('in English', () => {
  test.use({ locale: 'en-US' });

  test('the demo account signs in', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Log in' }).click();
    await page.getByPlaceholder('Email address').fill('demo@example.com');
    await page.getByPlaceholder('Password').fill('outing2026');
    await page.getByRole('button', { name: 'Log in' }).click();
    await expect(page.getByRole('button', { name: 'Home' })).toBeVisible();
  });
});
