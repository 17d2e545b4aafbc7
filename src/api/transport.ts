import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { appVersion, buildNumber, deviceModel, platformName } from '@/platform/device';
import { fetchIdToken, OtherUserError } from '@/platform/identity/tokens';
import { sleep } from '@/utils/sleep';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** How many times a failed request may be sent again, and how many times it has been. */
    retries?: number;
    retryCount?: number;
    /** From the operation's row: no resend follows a network error. An expired token's refusal is still followed by one. */
    isUnrepeatable?: boolean;
    /** From the operation's row too: see `sendRemoval`. */
    goneStatuses?: readonly number[];
    /** An earlier send of this request ended in a network error, which may have met only its answer. */
    mayHaveArrived?: boolean;
  }
}

const NETWORK_RESEND_DELAY = 1000;
const TOKEN_RESEND_DELAY = 1500;

/** Sends the requests of all groups but the folders'. */
export const ApiHttpClient = axios.create({
  retries: 3,
  retryCount: 0,
  headers: {
    appversion: `${platformName}-${appVersion}+${buildNumber}`,
    device: deviceModel,
  },
});

// A resend passes here again when it fails, and carries the raised count in its settings.
ApiHttpClient.interceptors.response.use(undefined, async (error: AxiosError<{ code?: string } | undefined>) => {
  const request = error.config;
  const { retries = 0, retryCount = 0 } = request ?? {};
  if (!request || retryCount >= retries) throw error;

  if (error.message === 'Network Error' && !request.isUnrepeatable) {
    request.retryCount = retryCount + 1;
    request.mayHaveArrived = true;
    await sleep(NETWORK_RESEND_DELAY);
  } else if (error.response?.data?.code === 'jwt_expired') {
    request.retryCount = retryCount + 1;
    await renewAuthorization(request);
    await sleep(TOKEN_RESEND_DELAY);
  } else {
    throw error;
  }
  return ApiHttpClient.request(request);
});

async function renewAuthorization({ headers }: InternalAxiosRequestConfig) {
  const authorization = headers.get('Authorization');
  if (!authorization) return;
  const insteadOf = String(authorization).replace(/^Bearer ?/, '');
  try {
    let token = await fetchIdToken({ insteadOf });
    // A phone whose clock is slow takes the refused token for a valid one.
    if (token === insteadOf) token = await fetchIdToken({ insteadOf, forceRefresh: true });
    if (token) headers.set('Authorization', `Bearer ${token}`);
  } catch {
    // The resend goes out with the old token.
  }
}

/**
 * The ID token, or an empty text while nobody is signed in. Fails, so that the request isn't sent, when it can't be renewed
 * without a network: the backend would tell whoever is signed in to sign in. And when another tab of the browser has
 * signed somebody else in.
 */
export async function getAccessToken(): Promise<string> {
  try {
    return (await fetchIdToken()) ?? '';
  } catch (error) {
    if (error instanceof OtherUserError) throw error;
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK);
  }
}

/** In ms. A renewal usually takes less. */
const LONGEST_RENEWAL = 1000;

/** The same for what is answered without a token too: one whose renewal fails or takes long is not waited for. */
export const getAccessTokenSoon = (): Promise<string> =>
  Promise.race([getAccessToken().catch(() => ''), sleep(LONGEST_RENEWAL).then(() => '')]);
