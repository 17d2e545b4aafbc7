import { LOCAL_SERVICES_URL } from '@/platform/config';
import { loadFirebaseApp } from '@/platform/firebase';
import { inTime } from '@/utils/inTime';

let isSignedIn = false;
const watchers = new Set<(isSignedIn: boolean) => void>();

function setSignedIn(value: boolean) {
  isSignedIn = value;
  watchers.forEach((watcher) => watcher(value));
}

/** Tells now and at every change whether somebody is signed in to the document store. */
export function watchDocumentSession(watcher: (isSignedIn: boolean) => void): () => void {
  watchers.add(watcher);
  watcher(isSignedIn);
  return () => void watchers.delete(watcher);
}

/** Counts the sign-outs. */
let session = 0;

/** A Firebase app holds one user. Each session has its own, so that an answer from before a sign-out reaches nobody. */
export const loadSessionApp = () => loadFirebaseApp(`documents-${session}`);

async function signIn(fetchToken: () => Promise<string>) {
  const own = session;
  const [app, sdk] = await Promise.all([loadSessionApp(), import('firebase/auth')]);
  // The app signs in anew at each start.
  const auth = sdk.initializeAuth(app, { persistence: sdk.inMemoryPersistence });
  if (LOCAL_SERVICES_URL) sdk.connectAuthEmulator(auth, LOCAL_SERVICES_URL, { disableWarnings: true });
  // Of the attempts that get through only the first counts: another would restart every live query.
  sdk.beforeAuthStateChanged(auth, (user) => {
    if (user && auth.currentUser) throw new Error('The session is open already');
  });
  // Firebase has a limit of its own for each of its requests.
  await sdk.signInWithCustomToken(auth, await inTime(fetchToken()));
  if (own === session) setSignedIn(true);
}

/**
 * Signs in to the document store (chat, counters) with a token that the backend issues, unless that is done. Each call
 * tries for itself, as an earlier attempt may hang, and the first one that gets through counts for all.
 */
export async function ensureDocumentSession(fetchToken: () => Promise<string>): Promise<void> {
  if (isSignedIn) return;
  let stopWatching = () => {};
  const signedIn = new Promise<void>((resolve, reject) => {
    stopWatching = watchDocumentSession((value) => value && resolve());
    signIn(fetchToken).catch(reject);
  });
  await signedIn.finally(stopWatching);
}

/** What the user has written and not sent goes with the session. */
export async function signOutOfDocuments(): Promise<void> {
  const loading = Promise.all([loadSessionApp(), import('firebase/app')]);
  session += 1;
  setSignedIn(false);
  const [ended, { deleteApp }] = await loading;
  await deleteApp(ended);
}
