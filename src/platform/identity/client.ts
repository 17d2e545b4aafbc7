import { type AuthUser, getCurrentUser, signInWithRedirect } from 'aws-amplify/auth';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import 'aws-amplify/auth/enable-oauth-listener';
import { Hub } from 'aws-amplify/utils';
import { Translator } from '@/i18n/Translator';
import { LOCAL_SERVICES_URL } from '@/platform/config';
import {
  authConfigure,
  CONFIGURATIONS,
  endSignIns,
  forgetSignIn,
  getIdentityConfigureType,
  untilNextSignIn,
} from '@/platform/identity/configuration';
import { watchAnswer } from '@/platform/identity/lostAnswers';
import { getShownUserId } from '@/platform/identity/tokens';
import { AlertHelper } from '@/utils/AlertHelper';
import { NO_ANSWER_AFTER } from '@/utils/inTime';

export { getCurrentUser } from 'aws-amplify/auth';

/** Tells of sign-ins, sign-outs and renewed tokens on its channel "auth". */
export { Hub };

/** What screens tell apart, by the names of Amplify's errors and our own. */
type IdentityErrorName =
  | 'AliasExistsException'
  | 'CodeMismatchException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'LimitExceededException'
  | 'NetworkError'
  | 'NotAuthorizedException'
  | 'SignInOvertakenError'
  | 'UserLambdaValidationException'
  | 'UserNotConfirmedException'
  | 'UserUnAuthenticatedException'
  | 'UsernameExistsException';

/** Why the client refused, for what was caught: `identityErrorName(error) === 'NotAuthorizedException'`. */
export const identityErrorName = (error: unknown) =>
  (error instanceof Error ? error.name : 'UnknownError') as IdentityErrorName | 'UnknownError';

/**
 * Who is signed in on this device. Amplify's `getCurrentUser` would first renew the tokens: that may take long, and without
 * a network it fails, which signs nobody out.
 */
export async function findSignedInUser(): Promise<AuthUser | null> {
  const tokens = await cognitoUserPoolsTokenProvider.authTokenStore.loadTokens().catch(() => null);
  const userId = tokens?.idToken?.payload.sub;
  return userId ? { userId, username: tokens.username } : getCurrentUser().catch(() => null);
}

/** Amplify writes "https://" before the hosted page's domain; that of the local services names plain http itself. */
const withoutForcedHttps = (address: string) => address.replace('https://http://', 'http://');

const { fetch: send } = globalThis;

/** Amplify sends again what failed with a `TypeError`, as in browsers. Expo's `fetch` fails with other errors. */
async function askIdentityService(...[address, options]: Parameters<typeof fetch>) {
  const signal = AbortSignal.timeout(NO_ANSWER_AFTER);
  try {
    return await send(address, { ...options, signal });
  } catch (error) {
    throw signal.aborted ? new Error('The identity service gave no answer') : new TypeError(String(error));
  }
}

/** These are answered with the tokens of whoever signs in, which Amplify puts in place of those that are there by then. */
const SIGN_INS = ['InitiateAuth', 'RespondToAuthChallenge', 'oauth2/token'];

globalThis.fetch = (input, options) => {
  const address = LOCAL_SERVICES_URL && typeof input === 'string' ? withoutForcedHttps(input) : input;
  const target = new Headers(options?.headers).get('X-Amz-Target');
  const operation = target ? target.split('.')[1] : /oauth2\/token$/.exec(String(address))?.[0];
  if (!operation) return send(address, options);
  const answer = watchAnswer(operation, options?.body, askIdentityService(address, options));
  return SIGN_INS.includes(operation) ? untilNextSignIn(answer) : answer;
};

/** Opens the provider's sign-in. On the local services this works in the browser only. */
export const signInWithProvider = (provider: 'Apple' | 'Google' | 'Facebook') =>
  signInWithRedirect({
    provider,
    options: LOCAL_SERVICES_URL
      ? { authSessionOpener: async (address) => globalThis.location.assign(withoutForcedHttps(address)) }
      : undefined,
  });

/**
 * Who is signed in by what the device has stored. Another tab may be storing or removing it right now: of what says who it
 * is, the refresh token is stored last, and without it nobody stays signed in.
 */
async function readStoredSignIn() {
  // Another tab may have used the other pool.
  await authConfigure();
  const tokens = await cognitoUserPoolsTokenProvider.authTokenStore.loadTokens();
  const userId = tokens?.idToken?.payload.sub;
  return userId && tokens.refreshToken
    ? { user: { userId, username: tokens.username }, refreshToken: tokens.refreshToken }
    : undefined;
}

/**
 * The tabs of a browser share the stored sign-in. Where another one has ended or replaced it, this one's session ends too,
 * its chat included, and whoever is signed in now is shown.
 */
export async function followStoredSignIn() {
  const stored = await readStoredSignIn();
  const shownUserId = getShownUserId();
  if (stored?.user.userId === shownUserId) return;
  // While this tab starts nobody is shown yet. A sign-out would drop what the device keeps of the user, who may be the same.
  if (shownUserId) Hub.dispatch('auth', { event: 'signedOut' });
  if (!stored) return;
  endSignIns();
  Hub.dispatch('auth', { event: 'signedIn', data: stored.user });
  if (shownUserId) AlertHelper.show('info', Translator.t('alert.accountChanged'));
}

/**
 * Signs out on this device at once, however long the service takes to hear of it: Amplify's own sign-out keeps the tokens
 * until it has. Somebody else whom another tab of the browser has signed in stays so, and is shown: the welcome screen
 * would hide that the next visitor finds them signed in.
 */
export async function signOut() {
  const stored = await readStoredSignIn();
  const shownUserId = getShownUserId();
  if (stored && shownUserId && stored.user.userId !== shownUserId) return followStoredSignIn();
  const { Cognito: pool } = CONFIGURATIONS[getIdentityConfigureType()].Auth;
  await forgetSignIn();
  Hub.dispatch('auth', { event: 'signedOut' });
  if (stored) revoke(pool, stored.refreshToken).catch(() => undefined);
}

type UserPool = (typeof CONFIGURATIONS)['email']['Auth']['Cognito'];

/** Ends a sign-in at the service. The device has forgotten it already, so nobody is told how that went. */
const revoke = ({ userPoolId, userPoolClientId, userPoolEndpoint }: UserPool, refreshToken: string) =>
  fetch(userPoolEndpoint ?? `https://cognito-idp.${userPoolId.split('_')[0]}.amazonaws.com/`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityProviderService.RevokeToken',
    },
    body: JSON.stringify({ ClientId: userPoolClientId, Token: refreshToken }),
    // The page may be closed right away.
    keepalive: true,
  });
