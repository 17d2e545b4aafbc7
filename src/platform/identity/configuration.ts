import { Amplify } from 'aws-amplify';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import { ConsoleLogger } from 'aws-amplify/utils';
import { Platform } from 'react-native';
import { COGNITO_FEDERATED_CONFIG, COGNITO_ORIGIN_CONFIG, LOCAL_SERVICES_URL } from '@/platform/config';
import { deviceStorage } from '@/platform/deviceStorage';
import { inTurn } from '@/utils/inTurn';
import { sleep } from '@/utils/sleep';

/** Which of the two user pools the identity client works with: that of e-mail or that of social accounts. */
type IdentityMode = 'email' | 'sns';

export const CONFIGURATIONS = { email: COGNITO_ORIGIN_CONFIG, sns: COGNITO_FEDERATED_CONFIG };

const SIGN_IN_PREFIX = '@MemoryStorage';
const FORMER_PREFIX = '@StorageService';
/** In the browser Amplify keeps the state of a hosted sign-in under keys without a prefix. */
const BARE_PREFIX = 'CognitoIdentityServiceProvider.';

/** Keeps the sign-in where phones have always kept it, in the browser too. */
cognitoUserPoolsTokenProvider.setKeyValueStorage({
  setItem: async (key, value) => void (await deviceStorage.setItem(`${SIGN_IN_PREFIX}:${key}`, value)),
  getItem: (key) => deviceStorage.getItem(`${SIGN_IN_PREFIX}:${key}`),
  removeItem: (key) => deviceStorage.removeItem(`${SIGN_IN_PREFIX}:${key}`),
  clear: removeStoredSignIn,
});

const { authTokenStore, tokenOrchestrator } = cognitoUserPoolsTokenProvider;
const renewAtOnce = tokenOrchestrator.getTokenRefresher();

/** In ms. Amplify's own tries are over in less than a second, and a phone that has just woken up may have no network yet. */
const NEXT_TRY = 2000;

const renew: typeof renewAtOnce = (request) =>
  renewAtOnce(request).catch(async (error: Error) => {
    if (error.name !== 'NetworkError') throw error;
    await sleep(NEXT_TRY);
    return renewAtOnce(request);
  });

/**
 * A slow renewal's answer may come after a sign-out, or after another sign-in. Amplify would store its tokens all the same,
 * or for its refusal drop those that are there now.
 */
tokenOrchestrator.setTokenRefresher(async (request) => {
  const renewal = renew(request);
  const renewed = await renewal.catch(() => undefined);
  const stored = (await authTokenStore.loadTokens())?.refreshToken;
  const isStillSignedIn = !!stored && [request.tokens.refreshToken, renewed?.refreshToken].includes(stored);
  if (!isStillSignedIn) throw new RenewalOvertakenError();
  return renewal;
});

class RenewalOvertakenError extends Error {
  override name = 'RenewalOvertakenError';
}

// Amplify would warn of a custom endpoint at every switch of pools.
if (LOCAL_SERVICES_URL) ConsoleLogger.LOG_LEVEL = 'ERROR';

let currentMode: IdentityMode = 'email';

export const getIdentityConfigureType = () => currentMode;

function configure(mode: IdentityMode) {
  const { Auth } = CONFIGURATIONS[mode];
  cognitoUserPoolsTokenProvider.setAuthConfig(Auth);
  Amplify.configure({ Auth }, { Auth: { tokenProvider: cognitoUserPoolsTokenProvider } });
  currentMode = mode;
}

/**
 * Chooses the pool that the stored sign-in belongs to: at the start, before anything asks who is signed in, and again
 * where another tab of the browser may have changed it.
 */
export async function authConfigure() {
  try {
    await renameFormerKeys();
    const keys = await deviceStorage.getAllKeys();
    const socialClient = COGNITO_FEDERATED_CONFIG.Auth.Cognito.userPoolClientId;
    configure(socialClient && keys.some((key) => key.includes(socialClient)) ? 'sns' : 'email');
  } catch {
    configure('email');
  }
}

async function renameFormerKeys() {
  for (const key of await deviceStorage.getAllKeys()) {
    if (!key.startsWith(FORMER_PREFIX)) continue;
    const value = await deviceStorage.getItem(key);
    const isKept = !value || (await deviceStorage.setItem(key.replace(FORMER_PREFIX, SIGN_IN_PREFIX), value));
    if (isKept) await deviceStorage.removeItem(key).catch(() => undefined);
  }
}

async function removeStoredSignIn() {
  for (const key of await deviceStorage.getAllKeys()) {
    if (key.startsWith(SIGN_IN_PREFIX) || key.startsWith(BARE_PREFIX)) await deviceStorage.removeItem(key);
  }
}

/** Tells when another tab of the browser has signed somebody in or out. Gives the function that ends it. */
export function onStoredElsewhere(listener: () => void): () => void {
  if (Platform.OS !== 'web') return () => {};
  const hear = ({ key }: StorageEvent) => {
    // Without a key the whole storage has been cleared.
    if (!key || (key.startsWith(SIGN_IN_PREFIX) && key.endsWith('.refreshToken'))) listener();
  };
  addEventListener('storage', hear);
  return () => removeEventListener('storage', hear);
}

/** By sign-in whose answer is still awaited. */
const underWay = new Set<(reason: Error) => void>();

/** For the answer to a sign-in: fails as soon as another one begins, and so comes too late for whoever is signed in then. */
export const untilNextSignIn = <Answer>(answer: Promise<Answer>) =>
  new Promise<Answer>((resolve, reject) => {
    underWay.add(reject);
    answer.then(resolve, reject);
  });

export function endSignIns() {
  underWay.forEach((fail) => fail(new SignInOvertakenError('Another sign-in has begun')));
  underWay.clear();
}

/** Amplify passes it on by this name. */
class SignInOvertakenError extends Error {
  override name = 'SignInOvertakenError';
}

const whenReady = inTurn();

/**
 * Forgets the stored sign-in and makes the client ready for a new one of this kind. Screens start a switch when they
 * open and another one at a press, so each waits for the one before it: the last one asked for holds.
 */
export const changeIdentityConfig = (mode: IdentityMode): Promise<void> => {
  endSignIns();
  return whenReady(async () => {
    await removeStoredSignIn();
    if (mode !== currentMode) configure(mode);
  });
};

/**
 * For a screen that opens, before anything is sent. In the browser another tab may be signed in, and stays so until then.
 */
export function prepareEmailSignIn() {
  if (Platform.OS !== 'web') changeIdentityConfig('email').catch(() => undefined);
}

export const forgetSignIn = (): Promise<void> => whenReady(removeStoredSignIn);

/** The client id of whoever signed in last here, for the report that nobody is signed in. */
export async function getAuthClientKeyFromStorage(): Promise<string | null> {
  const lastUserKey = /^@MemoryStorage:CognitoIdentityServiceProvider\.(.+)\.LastAuthUser$/;
  const keys = await deviceStorage.getAllKeys();
  return keys.map((key) => lastUserKey.exec(key)?.[1]).find(Boolean) ?? null;
}
