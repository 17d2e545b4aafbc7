import type {
  DocumentReference,
  DocumentSnapshot,
  Firestore,
  FirestoreError,
  Query,
  QuerySnapshot,
  SnapshotListenOptions,
} from 'firebase/firestore';
import { LOCAL_SERVICES_URL } from '@/platform/config';
import { captureException } from '@/platform/crashReports';
import { onReturn } from '@/platform/documents/onReturn';
import { loadSessionApp, watchDocumentSession } from '@/platform/documents/session';
import { inTime } from '@/utils/inTime';

let opened: FirestoreSdk | undefined;
watchDocumentSession((isSignedIn) => {
  if (!isSignedIn) opened = undefined;
});

/** Firestore's SDK, and as `firestore` the user's store. It is large, so it loads when first needed. */
export async function loadFirestore() {
  const [app, sdk] = await Promise.all([loadSessionApp(), import('firebase/firestore')]);
  const firestore = sdk.getFirestore(app);
  if (LOCAL_SERVICES_URL) {
    const { hostname, port } = new URL(LOCAL_SERVICES_URL);
    sdk.connectFirestoreEmulator(firestore, hostname, Number(port));
  }
  return (opened = { ...sdk, firestore });
}

export type FirestoreSdk = typeof import('firebase/firestore') & { firestore: Firestore };

let reconnecting: Promise<void> | undefined;

/** After a time without a network Firestore's next attempt to connect can be a minute away. This makes it now. */
const reconnect = (sdk: FirestoreSdk) =>
  (reconnecting ??= sdk
    .disableNetwork(sdk.firestore)
    .then(() => sdk.enableNetwork(sdk.firestore))
    .finally(() => (reconnecting = undefined)));

onReturn(() => opened && reconnect(opened).catch(captureException));

type Snapshot = QuerySnapshot | DocumentSnapshot;

/** In ms, and a little less than the silence after which Firestore takes a new connection for none. */
const SILENCE = 9000;

/** For a read that only the server may answer. Firestore's own fail at once while it believes itself offline. */
export function readFromServer(sdk: FirestoreSdk, query: Query): Promise<QuerySnapshot>;
export function readFromServer(sdk: FirestoreSdk, document: DocumentReference): Promise<DocumentSnapshot>;
export async function readFromServer(sdk: FirestoreSdk, source: Query | DocumentReference): Promise<Snapshot> {
  const read = () => (source.type === 'document' ? sdk.getDocFromServer(source) : sdk.getDocsFromServer(source));
  const isOffline = (error: Partial<FirestoreError>) => error.code === 'unavailable';
  // After a silence too: where the server can't be reached a new connection fails soon, and the failure is told.
  const readAnew = async () => {
    await reconnect(sdk);
    const begun = Date.now();
    return read().catch((error) => {
      if (!isOffline(error) || Date.now() - begun < SILENCE) throw error;
      return waitForServer(sdk, source);
    });
  };
  return inTime<Snapshot>(
    read().catch((error) => {
      if (!isOffline(error)) throw error;
      return readAnew();
    }),
  );
}

/** A listener gets the answer however late it comes. */
function waitForServer(sdk: FirestoreSdk, source: Query | DocumentReference) {
  let stop = () => {};
  const answer = new Promise<Snapshot>((resolve, reject) => {
    const onResult = (result: Snapshot) => void (result.metadata.fromCache || resolve(result));
    stop = sdk.onSnapshot(source as Query, { includeMetadataChanges: true }, onResult, reject);
  });
  return inTime(answer).finally(() => stop());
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
