import type {
  DocumentReference,
  DocumentSnapshot,
  FirestoreError,
  Query,
  QuerySnapshot,
  SnapshotListenOptions,
} from 'firebase/firestore';
import { LOCAL_SERVICES_URL } from '@/platform/config';
import { captureException } from '@/platform/crashReports';
import { isAndroid, isIOS } from '@/platform/device';
import { watchDocumentSession } from '@/platform/documents/session';
import { loadFirebaseApp } from '@/platform/firebase';
import { loadOnce } from '@/platform/loadOnce';
import { onConnected } from '@/platform/network';

const loadSdk = loadOnce(() => Promise.all([loadFirebaseApp(), import('firebase/firestore')]));

function openStore([app, sdk]: Awaited<ReturnType<typeof loadSdk>>) {
  const firestore = sdk.getFirestore(app);
  if (LOCAL_SERVICES_URL) {
    const { hostname, port } = new URL(LOCAL_SERVICES_URL);
    sdk.connectFirestoreEmulator(firestore, hostname, Number(port));
  }
  return { ...sdk, firestore };
}

export type FirestoreSdk = ReturnType<typeof openStore>;

let opened: FirestoreSdk | undefined;

/** Firestore's SDK, and as `firestore` the user's store. It is large, so it loads when first needed. */
export async function loadFirestore() {
  const loaded = await loadSdk();
  return (opened ??= openStore(loaded));
}

// Over a sign-out the SDK would keep the user's unsent messages, and send them at their next sign-in.
watchDocumentSession((isSignedIn) => {
  if (isSignedIn) return;
  opened?.terminate(opened.firestore).catch(captureException);
  opened = undefined;
});

let reconnecting: Promise<void> | undefined;

/** After a time without a network Firestore's next attempt to connect can be a minute away. This makes it now. */
const reconnect = (sdk: FirestoreSdk) =>
  (reconnecting ??= sdk
    .disableNetwork(sdk.firestore)
    .then(() => sdk.enableNetwork(sdk.firestore))
    .finally(() => (reconnecting = undefined)));

// In a browser Firestore hears the window's "online" event. On a phone nothing tells it that the network is back.
if (isIOS || isAndroid) onConnected(() => opened && reconnect(opened).catch(captureException));

/** For a read that only the server may answer: Firestore fails those at once while it believes itself offline. */
export async function readFromServer<Result>(sdk: FirestoreSdk, read: () => Promise<Result>) {
  try {
    return await read();
  } catch (error) {
    if ((error as FirestoreError).code !== 'unavailable') throw error;
    await reconnect(sdk);
    return read();
  }
}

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
