import { LOCAL_SERVICES_URL } from '@/platform/config';
import { loadFirebaseApp } from '@/platform/firebase';

async function load() {
  const [app, sdk] = await Promise.all([loadFirebaseApp(), import('firebase/auth')]);
  // The app signs in anew at each start. What isn't kept can't outlive a sign-out either.
  const auth = sdk.initializeAuth(app, { persistence: sdk.inMemoryPersistence });
  if (LOCAL_SERVICES_URL) sdk.connectAuthEmulator(auth, LOCAL_SERVICES_URL, { disableWarnings: true });
  return { ...sdk, auth };
}

let loaded: ReturnType<typeof load> | undefined;

const loadOnce = () => {
  loaded ??= load().catch((error) => {
    loaded = undefined;
    throw error;
  });
  return loaded;
};

/** Signs in to the document store (chat, counters) with a token that the backend has issued. */
export async function signInToDocuments(token: string) {
  const { auth, signInWithCustomToken } = await loadOnce();
  await signInWithCustomToken(auth, token);
}

export async function signOutOfDocuments() {
  if (!loaded) return;
  const { auth } = await loaded;
  await auth.signOut();
}
