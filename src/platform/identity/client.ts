import { createAmplifyContext } from 'aws-amplify';
import { type AuthUser, getCurrentUser, signInWithRedirect, signOut as signOutOf } from 'aws-amplify/auth';
import { cognitoUserPoolsTokenProvider } from 'aws-amplify/auth/cognito';
import 'aws-amplify/auth/enable-oauth-listener';
import { LOCAL_SERVICES_URL } from '@/platform/config';
import { CONFIGURATIONS, forgetSignIn, getIdentityConfigureType } from '@/platform/identity/configuration';

export {
  confirmResetPassword,
  confirmUserAttribute,
  getCurrentUser,
  resetPassword,
  signIn,
  signUp,
  updatePassword,
  updateUserAttributes,
} from 'aws-amplify/auth';

/** Tells of sign-ins, sign-outs and renewed tokens on its channel "auth". */
export { Hub } from 'aws-amplify/utils';

/** Refusals that screens tell apart, by the names of Amplify's errors. */
type IdentityErrorName =
  | 'AliasExistsException'
  | 'CodeMismatchException'
  | 'InvalidParameterException'
  | 'InvalidPasswordException'
  | 'LimitExceededException'
  | 'NetworkError'
  | 'NotAuthorizedException'
  | 'UserLambdaValidationException'
  | 'UserNotConfirmedException'
  | 'UserUnAuthenticatedException'
  | 'UsernameExistsException';

/** Why the client refused, for what was caught: `identityErrorName(error) === 'NotAuthorizedException'`. */
export const identityErrorName = (error: unknown) =>
  (error instanceof Error ? error.name : 'UnknownError') as IdentityErrorName | 'UnknownError';

/**
 * Who is signed in on this device. Amplify's `getCurrentUser` fails where it can't renew the tokens for lack of network,
 * but that signs nobody out.
 */
export async function findSignedInUser(): Promise<AuthUser | null> {
  try {
    return await getCurrentUser();
  } catch (error) {
    if (identityErrorName(error) === 'UserUnAuthenticatedException') return null;
    const tokens = await cognitoUserPoolsTokenProvider.authTokenStore.loadTokens().catch(() => null);
    const userId = tokens?.idToken?.payload.sub;
    return userId ? { userId, username: tokens.username } : null;
  }
}

/** Amplify writes "https://" before the hosted page's domain; that of the local services names plain http itself. */
const withoutForcedHttps = (address: string) => address.replace('https://http://', 'http://');

if (LOCAL_SERVICES_URL) {
  const { fetch } = globalThis;
  globalThis.fetch = (address, options) =>
    fetch(typeof address === 'string' ? withoutForcedHttps(address) : address, options);
}

/** Opens the provider's sign-in. On the local services this works in the browser only. */
export const signInWithProvider = (provider: 'Apple' | 'Google' | 'Facebook') =>
  signInWithRedirect({
    provider,
    options: LOCAL_SERVICES_URL
      ? { authSessionOpener: async (address) => globalThis.location.assign(withoutForcedHttps(address)) }
      : undefined,
  });

/**
 * Signs out on this device. The hosted page has no address that would lead back from its own sign-out, and the client
 * refuses to forget a social sign-in without one, so it is told of the pool alone.
 */
export async function signOut() {
  const pool = { ...CONFIGURATIONS[getIdentityConfigureType()].Auth.Cognito, loginWith: undefined };
  const context = createAmplifyContext(
    { Auth: { Cognito: pool } },
    { Auth: { tokenProvider: cognitoUserPoolsTokenProvider } },
  );
  await signOutOf(context);
  // In the browser Amplify's sign-out leaves the keys of a hosted sign-in behind.
  await forgetSignIn();
}
