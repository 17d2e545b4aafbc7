import type {
  DocumentReference,
  DocumentSnapshot,
  Query,
  QuerySnapshot,
  SnapshotListenOptions,
} from 'firebase/firestore';
import { LOCAL_SERVICES_URL } from '@/platform/config';
import { watchDocumentSession } from '@/platform/documents/session';
import { loadFirebaseApp } from '@/platform/firebase';
import { loadOnce } from '@/platform/loadOnce';

/** The document store's SDK, and as `firestore` the app's store. It is large, so it loads when first needed. */
export const loadFirestore = loadOnce(async () => {
  const [app, sdk] = await Promise.all([loadFirebaseApp(), import('firebase/firestore')]);
  const firestore = sdk.getFirestore(app);
  if (LOCAL_SERVICES_URL) {
    const { hostname, port } = new URL(LOCAL_SERVICES_URL);
    sdk.connectFirestoreEmulator(firestore, hostname, Number(port));
  }
  return { ...sdk, firestore };
});

export type FirestoreSdk = Awaited<ReturnType<typeof loadFirestore>>;

const RETRY_DELAY = 5000;

type Listen<Source, Snapshot> = [
  makeSource: (sdk: FirestoreSdk) => Source,
  onResult: (result: Snapshot) => void,
  options?: SnapshotListenOptions,
];

/**
 * Follows a query or one document until the function it returns is called, while somebody is signed in to the store.
 * The store never resumes one that has failed, so that one is started again after a wait.
 */
export function listen(...query: Listen<Query, QuerySnapshot>): () => void;
export function listen(...document: Listen<DocumentReference, DocumentSnapshot>): () => void;
export function listen(...[makeSource, onResult, options = {}]: Listen<unknown, never>) {
  let latest = 0;
  let retry: ReturnType<typeof setTimeout> | undefined;
  let end = () => {};

  function stop() {
    latest += 1;
    clearTimeout(retry);
    end();
  }

  async function start() {
    stop();
    const mine = latest;
    const startAgain = () => {
      if (mine === latest) retry = setTimeout(start, RETRY_DELAY);
    };
    try {
      const sdk = await loadFirestore();
      if (mine === latest) end = sdk.onSnapshot(makeSource(sdk) as Query, options, onResult as never, startAgain);
    } catch {
      startAgain();
    }
  }

  const stopWatching = watchDocumentSession((isSignedIn) => void (isSignedIn ? start() : stop()));
  return () => {
    stopWatching();
    stop();
  };
}
