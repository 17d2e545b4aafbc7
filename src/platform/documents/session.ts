import { LOCAL_SERVICES_URL } from '@/platform/config';
import { loadFirebaseApp } from '@/platform/firebase';
import { inTurn } from '@/platform/inTurn';
import { loadOnce } from '@/platform/loadOnce';

const loadAuth = loadOnce(async () => {
  const [app, sdk] = await Promise.all([loadFirebaseApp(), import('firebase/auth')]);
  // The app signs in anew at each start. What isn't kept can't outlive a sign-out either.
  const auth = sdk.initializeAuth(app, { persistence: sdk.inMemoryPersistence });
  if (LOCAL_SERVICES_URL) sdk.connectAuthEmulator(auth, LOCAL_SERVICES_URL, { disableWarnings: true });
  return { ...sdk, auth };
});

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

/** A sign-in waits for a running sign-out and the other way round, so that in the end the last one asked for holds. */
const whenReady = inTurn();

async function signIn(token: string) {
  const { auth, signInWithCustomToken } = await loadAuth();
  await signInWithCustomToken(auth, token);
  setSignedIn(true);
}

/** Signs in to the document store (chat, counters) with a token that the backend has issued. */
export const signInToDocuments = (token: string) => whenReady(() => signIn(token));

/** The sign-in at the app's start may be late or may have failed: this waits for it, or makes up for it. */
export const ensureDocumentSession = (fetchToken: () => Promise<string>) =>
  whenReady(async () => {
    if (!isSignedIn) await signIn(await fetchToken());
  });

export const signOutOfDocuments = () =>
  whenReady(async () => {
    if (!isSignedIn) return;
    setSignedIn(false);
    const { auth } = await loadAuth();
    await auth.signOut();
  });
