/** @jest-environment ./local/testEnvironment.js */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { DEMO_PASSWORD } from '../../../local/identity/pools';
import { startServices } from '../../../local/testing';

/**
 * Jest moves the mock below above the imports, and lets its factory use only outer variables whose
 * names begin with "mock".
 */
const mockSettings: Record<string, string> = {
  AWS_EMAIL_USER_POOL_ID: 'ap-northeast-1_email',
  AWS_EMAIL_USER_POOL_WEB_CLIENT_ID: 'emailclient',
  AWS_USER_POOL_ID: 'ap-northeast-1_social',
  AWS_USER_POOL_WEB_CLIENT_ID: 'socialclient',
};
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { settings: mockSettings } } },
}));

/**
 * Only the types are imported up here. The modules themselves are loaded in `beforeAll`, once the
 * services' address and the replaced `fetch` are in place.
 */
let services: Awaited<ReturnType<typeof startServices>>;
let account: typeof import('@/platform/identity/account');
let client: typeof import('@/platform/identity/client');
let changeIdentityConfig: typeof import('@/platform/identity/configuration').changeIdentityConfig;
let fetchIdToken: typeof import('@/platform/identity/tokens').fetchIdToken;

/**
 * Counts the tests' own requests too, such as those of `mailTo`, so it is set to 0 right before
 * what is to be counted.
 */
let requests = 0;

beforeAll(async () => {
  services = await startServices();
  // As on a phone, where Expo's `fetch` has errors of its own.
  const { fetch } = globalThis;
  // Has to be in place before the client is imported, which keeps the `fetch` that it finds and
  // sends everything through it. The plain `Error` shows that the client itself makes the
  // `TypeError` on which Amplify sends again.
  globalThis.fetch = (...request) => {
    requests += 1;
    return fetch(...request).catch((error) => Promise.reject(new Error(`fetch failed: ${error}`)));
  };
  mockSettings.LOCAL_SERVICES_URL = services.url;
  const configuration = await import('@/platform/identity/configuration');
  ({ changeIdentityConfig } = configuration);
  await configuration.authConfigure();
  client = await import('@/platform/identity/client');
  account = await import('@/platform/identity/account');
  ({ fetchIdToken } = await import('@/platform/identity/tokens'));
}, 60_000);
afterAll(() => services.stop());

async function mailTo(address: string) {
  const [mail] = await (await fetch(`${services.url}/dev/mails?to=${address}`)).json();
  return mail as { code: string; link: string };
}
/**
 * Gives undefined while nobody is signed in. A token's payload is base64url, of which `atob`
 * doesn't know "-" and "_".
 */
const claims = async () => {
  const token = await fetchIdToken();
  return token && JSON.parse(atob(token.split('.')[1]!.replace(/-/g, '+').replace(/_/g, '/')));
};

/** The answers to that operation's next requests never come, although they are handled. */
const lose = (operation: string, times = 1) => services.fault({ kind: 'lose', operation, times });

test('an e-mail account, from sign-up to new address and new password, though each answer is lost once', async () => {
  const first = { username: 'ann@example.com', password: 'first1' };
  const options = { userAttributes: { locale: 'ja' } };
  await lose('SignUp');
  // The look for what it did fails too: "already registered" would be untrue.
  await services.fault({ kind: 'drop', operation: 'InitiateAuth', times: 3 });
  await expect(account.signUp({ ...first, options })).rejects.toMatchObject({ name: 'NetworkError' });
  await lose('RespondToAuthChallenge');
  // The account exists since the first call, whose answer was lost. What settles it is the look: a
  // sign-in with the same password that ends at CONFIRM_SIGN_UP shows that the account is this
  // user's own.
  await account.signUp({ ...first, options });
  await lose('SignUp');
  const others = { username: 'demo@example.com', password: DEMO_PASSWORD };
  // The password is right here too, but a confirmed account doesn't stop at CONFIRM_SIGN_UP, so
  // the refusal stands.
  await expect(account.signUp({ ...others, options })).rejects.toMatchObject({ name: 'UsernameExistsException' });
  await expect(account.signIn(first)).resolves.toMatchObject({ nextStep: { signInStep: 'CONFIRM_SIGN_UP' } });

  await fetch(services.url + (await mailTo(first.username)).link);
  // Three lost answers in a row make the sign-in fail, whereas the single one further down is made
  // up for.
  await lose('RespondToAuthChallenge', 3);
  await expect(account.signIn(first)).rejects.toMatchObject({ name: 'NetworkError' });
  // The service counts wrong passwords: one that is typed after a lost answer is sent once, too.
  requests = 0;
  await expect(account.signIn({ ...first, password: 'wrong1' })).rejects.toMatchObject({
    name: 'NotAuthorizedException',
  });
  // One InitiateAuth and one RespondToAuthChallenge. A third request would mean that the wrong
  // password was counted twice.
  expect(requests).toBe(2);
  await lose('RespondToAuthChallenge');
  await expect(account.signIn(first)).resolves.toMatchObject({ isSignedIn: true });
  expect(await claims()).toMatchObject({ aud: 'emailclient', email: first.username, locale: 'ja' });

  const email = 'anna@example.com';
  const change = (address: string) => account.updateUserAttributes({ userAttributes: { email: address } });
  await expect(change('demo@example.com')).rejects.toMatchObject({ name: 'AliasExistsException' });
  await change(email);
  const { code } = await mailTo(email);
  await lose('VerifyUserAttribute');
  // Surely not the mailed code: should that happen to be "000000", "1" is sent. The look at the
  // account doesn't find the new address verified, so the refusal is passed on although an answer
  // was lost.
  const wrong = account.confirmEmail({ email, code: code === '000000' ? '1' : '000000' });
  await expect(wrong).rejects.toMatchObject({ name: 'CodeMismatchException' });
  await lose('VerifyUserAttribute');
  // The network is gone for what is sent again and for the look at the account; then the user presses once more.
  await services.fault({ kind: 'drop', path: '/identity', times: 5 });
  await expect(account.confirmEmail({ email, code })).rejects.toMatchObject({ name: 'NetworkError' });
  // The request whose answer was lost has verified the address already, so the stored attributes
  // can confirm it whatever the service says to a code that comes again.
  await account.confirmEmail({ email, code });
  // The stored token still names the address from before the change. Only a renewed one has the
  // new claim.
  await fetchIdToken({ forceRefresh: true });
  expect(await claims()).toMatchObject({ email });

  await lose('ChangePassword');
  await account.updatePassword({ oldPassword: first.password, newPassword: 'second2' });
  await client.signOut();
  expect(await fetchIdToken()).toBeUndefined();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);

  await account.resetPassword({ username: email });
  const confirmationCode = (await mailTo(email)).code;
  await lose('ConfirmForgotPassword');
  await account.confirmResetPassword({ username: email, newPassword: 'third3', confirmationCode });
  // To learn whether the reset was done, the look tried to sign in with "third3". That must leave
  // nobody signed in.
  expect(await claims()).toBeUndefined();
  await account.signIn({ username: email, password: 'third3' });

  const tooMany = async () => {
    // Ends at the first refusal, so the exact limit doesn't matter as long as ten requests reach
    // it.
    for (let count = 0; count < 10; count++) await account.resetPassword({ username: email });
  };
  await expect(tooMany()).rejects.toMatchObject({ name: 'LimitExceededException' });
});

test('whoever is signed in stays so when the services start again', async () => {
  const before = await client.getCurrentUser();
  await services.restart();
  // Without force the stored token might do, and the restarted services wouldn't be asked whether
  // they still know the sign-in.
  await fetchIdToken({ forceRefresh: true });
  expect(await client.getCurrentUser()).toEqual(before);
  const keys = await AsyncStorage.getAllKeys();
  // Written out in full, because a sign-in stored under another key would no longer be found.
  expect(keys).toContain('@MemoryStorage:CognitoIdentityServiceProvider.emailclient.LastAuthUser');
});

test('a tab that is still starting takes another one’s renewal for no sign-out', async () => {
  const { userId } = await client.getCurrentUser();
  // Like a page that has just been opened, this one shows nobody yet.
  client.Hub.dispatch('auth', { event: 'signedOut' });
  const told: unknown[] = [];
  const stop = client.Hub.listen('auth', ({ payload }) => told.push(payload));
  await client.followStoredSignIn();
  stop();
  // For arrays `toMatchObject` compares the length too, so a "signedOut" before this event would
  // fail the test.
  expect(told).toMatchObject([{ event: 'signedIn', data: { userId } }]);
});

test('a renewal outlasts a moment without a network, and is given up once without an answer', async () => {
  const operation = 'GetTokensFromRefreshToken';
  // Amplify tries three times in a round. The fourth drop therefore hits the second round, which
  // begins 2000 ms later and gets through at its next try.
  await services.fault({ kind: 'drop', operation, times: 4 });
  expect(await fetchIdToken({ forceRefresh: true })).toBeDefined();

  await services.fault({ kind: 'delay', operation, times: 1, ms: 60_000 });
  const soon = AbortSignal.timeout(100);
  // Puts a limit of 100 ms in place of the client's own for one request. The signal is made
  // beforehand, as the spy would answer that call as well.
  const limit = jest.spyOn(AbortSignal, 'timeout').mockReturnValueOnce(soon);
  await expect(fetchIdToken({ forceRefresh: true })).rejects.toThrow();
  // Each request asks for a limit of its own, so one call means one request: running out of time
  // gives a plain `Error`, after which neither Amplify nor `renew` tries again.
  expect(limit).toHaveBeenCalledTimes(1);
  expect(await fetchIdToken({ forceRefresh: true })).toBeDefined();
});

test('on a full device users sign in and stay so, until another tab of the browser signs them out', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValue(new Error('No room is left'));
  await services.fault({ kind: 'expire' });
  const renewed = await fetchIdToken({ forceRefresh: true });
  // The renewed token couldn't be written, so the same one can come back only if it is also held
  // outside the device's storage.
  expect(await fetchIdToken()).toBe(renewed);
  // Empties the storage behind the client's back, as another tab would. What is held in memory
  // mustn't outlive that.
  await AsyncStorage.clear();
  expect(await fetchIdToken()).toBeUndefined();

  await account.signIn({ username: 'anna@example.com', password: 'third3' });
  expect(await claims()).toMatchObject({ email: 'anna@example.com' });
  await client.signOut();
  expect(await fetchIdToken()).toBeUndefined();
});

// The client knows the first by the operation after the dot in its header, the second by the end
// of its path.
test.each([
  ['an e-mail sign-in', '/identity', { 'X-Amz-Target': 'Service.RespondToAuthChallenge' }],
  ['a provider’s sign-in', '/oauth2/token', {}],
])('the late answer to %s reaches nobody once another one has begun', async (_, path, headers) => {
  await services.fault({ kind: 'delay', path, times: 1, ms: 500 });
  const answer = fetch(services.url + path, { method: 'POST', headers, body: '{}' });
  // The switch fails the waiting answer at once, long before the 500 ms are over, and does so
  // although the pool stays the same. The expectation comes first so that the rejection is
  // handled.
  await Promise.all([expect(answer).rejects.toThrow('Another sign-in has begun'), changeIdentityConfig('email')]);
});

test('a sign-in that still waits when another one begins fails by a name of its own', async () => {
  await changeIdentityConfig('email');
  await services.fault({ kind: 'delay', operation: 'InitiateAuth', times: 1, ms: 500 });
  requests = 0;
  const late = account.signIn({ username: 'demo@example.com', password: DEMO_PASSWORD });
  const failure = expect(late).rejects.toMatchObject({ name: 'SignInOvertakenError' });
  // A switch ends only sign-ins whose request is already under way, so it has to wait until one
  // has been sent.
  while (requests === 0) await new Promise((resolve) => setTimeout(resolve, 10));
  await changeIdentityConfig('email');
  await failure;
});
