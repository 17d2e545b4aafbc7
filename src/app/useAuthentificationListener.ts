import { useEffect, useEffectEvent } from 'react';
import { closeActionSheet } from '@/platform/actionSheet';
import { closeQuestions } from '@/platform/alert';
import { logEvent, setUserId } from '@/platform/analytics';
import { addBreadcrumb, captureException, setCrashReportUser } from '@/platform/crashReports';
import { signOutOfDocuments } from '@/platform/documents/session';
import { getCurrentUser, Hub, identityErrorName } from '@/platform/identity/client';
import { getAuthClientKeyFromStorage, getIdentityConfigureType } from '@/platform/identity/configuration';
import { watchIdentity } from '@/platform/identity/watchIdentity';
import { deletePushToken } from '@/platform/push';
import { firebaseAuthenticate } from '@/store/messages/firebaseAuthenticate';
import type { AppDispatch } from '@/store/store';
import { claimUserState } from '@/store/user/claimUserState';
import { fetchMyUser } from '@/store/user/thunks';
import { inTime } from '@/utils/inTime';
import { sleep } from '@/utils/sleep';

export type AuthStatus = 'fetching' | 'completed';

const USER_ATTEMPTS = 2;
const USER_PAUSE = 1000;

/** Loads whoever is signed in: at the start, and after each sign-in. */
export const useAuthentificationListener = (onStatus: (status: AuthStatus) => void, dispatch: AppDispatch) => {
  const report = useEffectEvent(onStatus);
  useEffect(() => watchIdentity(), []);
  useEffect(() => followIdentity((status) => report(status), dispatch), [dispatch]);
};

/** Gives the function that stops listening. */
export function followIdentity(report: (status: AuthStatus) => void, dispatch: AppDispatch): () => void {
  let newest = 0;

  /** Loads another person. `isWanted` turns false once a later call has taken over, which then reports. */
  const begin = async (load: (isWanted: () => boolean) => Promise<unknown>) => {
    const own = ++newest;
    const isWanted = () => own === newest;
    report('fetching');
    // Whoever is still without their record then is offered to reload. One that comes later opens the app all the same.
    await inTime(load(isWanted)).catch(() => undefined);
    if (isWanted()) report('completed');
  };

  const loadUser = async (isWanted: () => boolean) => {
    for (let retries = 0; retries < USER_ATTEMPTS && isWanted(); retries++) {
      if (await dispatch(fetchMyUser())) return logEvent('fetch', { name: 'initial_user', status: 'success' });
      await sleep(USER_PAUSE);
      logEvent('fetch', { name: 'initial_user', status: 'failed', retries });
    }
  };

  /** At the start too: at the logout there may have been no network to end the push messages. */
  const forgetUser = () => {
    dispatch(claimUserState());
    deletePushToken().catch(() => undefined);
  };

  const restore = async (isWanted: () => boolean) => {
    try {
      const { username } = await getCurrentUser();
      if (!isWanted()) return;
      dispatch(claimUserState(username));
      logEvent('fetch', { name: 'cognito_user', status: 'success' });
      await loadUser(isWanted);
      // Not awaited: the app works without the chat and its unread counters.
      if (isWanted()) firebaseAuthenticate().catch(() => undefined);
    } catch (error) {
      if (isWanted() && identityErrorName(error) === 'UserUnAuthenticatedException') forgetUser();
      await reportNobody(error);
    }
  };

  const onSignedIn = (username: string) => {
    dispatch(claimUserState(username));
    addBreadcrumb({ category: 'Auth', message: 'Sign in user', level: 'info' });
    setUserId(username);
    setCrashReportUser(username);
    firebaseAuthenticate().catch(captureException);
    begin(loadUser);
  };

  const onSignedOut = () => {
    forgetUser();
    closeActionSheet();
    closeQuestions();
    addBreadcrumb({ category: 'Auth', message: 'Sign out', level: 'info' });
    setUserId('');
    setCrashReportUser(null);
    signOutOfDocuments().catch(() => undefined);
    begin(async () => {});
  };

  begin(restore);
  const stopListening = Hub.listen('auth', ({ payload }) => {
    if (payload.event === 'signedIn') onSignedIn(payload.data.username);
    if (payload.event === 'signedOut') onSignedOut();
    if (payload.event === 'tokenRefresh') logEvent('tokenRefresh', { status: 'success' });
    if (payload.event === 'tokenRefresh_failure') {
      logEvent('tokenRefresh', { status: 'failed' });
      if (payload.data?.error) captureException(payload.data.error);
    }
  });
  return () => {
    stopListening();
    newest++;
  };
}

async function reportNobody(reason: unknown) {
  const error = identityErrorName(reason);
  const details = { name: 'cognito_user', status: 'failed', error };
  if (error !== 'UserUnAuthenticatedException') {
    logEvent('fetch', details);
    captureException(reason);
    return;
  }
  const key = await getAuthClientKeyFromStorage().catch(() => null);
  logEvent('fetch', { ...details, storage_key: key ?? 'null', configure_type: getIdentityConfigureType() });
}
