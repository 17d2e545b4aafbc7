/**
 * The SDK's browser build: that of Node speaks another protocol than the app.
 * @jest-environment ./local/testEnvironment.js
 * @jest-environment-options {"customExportConditions": ["require", "browser"]}
 */
import type { QuerySnapshot } from 'firebase/firestore';
import { roomIdOf } from '@/platform/documents/collections';
import { sleep } from '@/utils/sleep';
import { startServices } from '../../../local/testing';

const mockSettings: Record<string, string> = { FIREBASE_API_KEY: 'local', FIREBASE_PROJECT_ID: 'pilvo-local' };
jest.mock('expo-constants', () => ({
  __esModule: true,
  default: { expoConfig: { extra: { settings: mockSettings } } },
}));

let mockTellNetwork: (state: { isConnected: boolean }) => void;
jest.mock('expo-network', () => ({
  addNetworkStateListener: (listener: typeof mockTellNetwork) => (mockTellNetwork = listener),
}));

const authIdOf = (id: number) => `00000000-0000-4000-8000-00000000000${id}`;
const [DEMO, HANA, SORA] = [authIdOf(1), authIdOf(2), authIdOf(6)];

let services: Awaited<ReturnType<typeof startServices>>;
let sdk: import('@/platform/documents/firestore').FirestoreSdk;
let loadFirestore: typeof import('@/platform/documents/firestore').loadFirestore;
let listen: typeof import('@/platform/documents/firestore').listen;
let session: typeof import('@/platform/documents/session');
let collections: typeof import('@/platform/documents/collections').collections;

beforeAll(async () => {
  services = await startServices();
  mockSettings.LOCAL_SERVICES_URL = services.url;
  ({ listen, loadFirestore } = await import('@/platform/documents/firestore'));
  session = await import('@/platform/documents/session');
  ({ collections } = await import('@/platform/documents/collections'));
}, 60_000);
afterAll(() => services.stop());

async function post(path: string, headers: Record<string, string>, body?: object) {
  const reply = await fetch(services.url + path, { method: 'POST', headers, body: JSON.stringify(body) });
  return reply.json();
}

async function fetchToken(email: string): Promise<string> {
  const { AuthenticationResult: tokens } = await post(
    '/identity',
    { 'x-amz-target': 'Service.InitiateAuth' },
    {
      AuthFlow: 'USER_PASSWORD_AUTH',
      ClientId: 'emailclient',
      AuthParameters: { USERNAME: email, PASSWORD: 'outing2026' },
    },
  );
  const authorization = `Bearer ${tokens.IdToken}`;
  const { jwt_token } = await post('/ja/api/private/firebase/jwt_token', { authorization });
  return jwt_token;
}

async function signIn(email: string) {
  await session.ensureDocumentSession(() => fetchToken(email));
  sdk = await loadFirestore();
}

/** Collects what a live query tells, to be waited for. */
function results<T>(read: (result: QuerySnapshot) => T) {
  const told: T[] = [];
  let wake = () => {};
  return {
    tell(result: QuerySnapshot) {
      told.push(read(result));
      wake();
    },
    async next(): Promise<T> {
      while (told.length === 0) await new Promise<void>((resolve) => (wake = resolve));
      return told.shift()!;
    },
  };
}

const messageOf = (authId: string, time: unknown = sdk.serverTimestamp()) => ({
  authId,
  deleted: false,
  createdAt: time,
  updatedAt: time,
});
const deletion = () => ({ deleted: true, updatedAt: sdk.serverTimestamp() });

const unreadOf = (authId: string) => collections.userNotifications(authId).dmUnread();

test('a counter is followed from sign-in to sign-out, also over an expired token', async () => {
  const { tell, next } = results(({ docs }) => docs.map((one) => one.get('count')));
  const stop = listen(
    ({ firestore, collection, limit, query, where }) =>
      query(collection(firestore, unreadOf(DEMO)), where('count', '>', 0), limit(100)),
    tell,
  );
  await signIn('demo@example.com');
  expect(await next()).toEqual([2]);

  const counter = sdk.doc(sdk.firestore, collections.userNotifications(DEMO).dmUnread(HANA));
  await sdk.setDoc(counter, { count: 5 }, { merge: true });
  expect(await next()).toEqual([5]);
  await sdk.setDoc(counter, { count: 0 }, { merge: true });
  expect(await next()).toEqual([]);

  await post('/dev/faults', {}, { kind: 'expire' });
  await services.restart();
  await sdk.setDoc(counter, { count: 1 });
  expect(await next()).toEqual([1]);
  stop();
  await session.signOutOfDocuments();
}, 60_000);

test('a chat: newest messages live, older ones by page, and nothing for others', async () => {
  await signIn('hana@example.com');
  const { firestore, collection, getDocs, limit, orderBy, query, startAfter, where } = sdk;
  const rooms = query(
    collection(firestore, collections.directMessageRooms()),
    where(new sdk.FieldPath('members', DEMO), '==', true),
    where(new sdk.FieldPath('members', HANA), '==', true),
  );
  const [room] = (await getDocs(rooms)).docs;
  const messages = collection(firestore, collections.directMessageRooms(room!.id).messages());
  const newest = query(messages, where('deleted', '==', false), orderBy('updatedAt', 'desc'), limit(2));

  const { tell, next } = results((result) => result.docs.map((one) => one.get('id')));
  const stop = listen(() => newest, tell);
  expect(await next()).toEqual(['demo-2-2', 'demo-2-1']);
  const sent = await sdk.addDoc(messages, { id: 'mine', ...messageOf(HANA) });
  expect(await next()).toEqual(['mine', 'demo-2-2']);
  const older = await getDocs(query(newest, startAfter(await sdk.getDoc(sent))));
  expect(older.docs.map((one) => one.get('id'))).toEqual(['demo-2-2', 'demo-2-1']);
  await sdk.updateDoc(sent, deletion());
  stop();

  await expect(getDocs(collection(firestore, unreadOf(DEMO)))).rejects.toMatchObject({ code: 'permission-denied' });
  await session.signOutOfDocuments();
  sdk = await loadFirestore();
  await expect(getDocs(collection(sdk.firestore, messages.path))).rejects.toMatchObject({ code: 'permission-denied' });
}, 60_000);

test('a sign-in that hangs holds up no other, and changes nothing when its answer comes late', async () => {
  const answers: ((token: string) => void)[] = [];
  const hang = () =>
    void session.ensureDocumentSession(() => new Promise((resolve) => answers.push(resolve))).catch(() => undefined);
  hang();
  await session.signOutOfDocuments();
  hang();
  await signIn('hana@example.com');
  const late = await fetchToken('demo@example.com');
  answers.forEach((answer) => answer(late));
  await sleep(500);
  const ownCounters = sdk.collection(sdk.firestore, unreadOf(HANA));
  await expect(sdk.getDocsFromServer(ownCounters)).resolves.toMatchObject({ empty: true });
  await session.signOutOfDocuments();
}, 60_000);

test('an unsent message does not outlive the sign-out', async () => {
  const path = `${collections.directMessageRooms(roomIdOf([DEMO, HANA])).messages()}/unsent`;
  await signIn('demo@example.com');
  await sdk.disableNetwork(sdk.firestore);
  sdk.setDoc(sdk.doc(sdk.firestore, path), messageOf(DEMO));
  await session.signOutOfDocuments();

  await signIn('demo@example.com');
  await sdk.enableNetwork(sdk.firestore);
  await sdk.waitForPendingWrites(sdk.firestore);
  expect((await sdk.getDocFromServer(sdk.doc(sdk.firestore, path))).exists()).toBe(false);
  await session.signOutOfDocuments();
}, 60_000);

test('on a phone a waiting write leaves when the network returns, and a steady one is left alone', async () => {
  await signIn('demo@example.com');
  // Stands for the pause between two attempts, which takes minutes without a network to grow long.
  await sdk.disableNetwork(sdk.firestore);
  const written = sdk.setDoc(sdk.doc(sdk.firestore, `${unreadOf(DEMO)}/${HANA}`), { count: 0 });
  mockTellNetwork({ isConnected: false });
  mockTellNetwork({ isConnected: true });
  await written;

  const disableNetwork = jest.spyOn(sdk, 'disableNetwork');
  mockTellNetwork({ isConnected: true });
  expect(disableNetwork).not.toHaveBeenCalled();
  await session.signOutOfDocuments();
});

test('nobody gets into a pair’s room, or writes as somebody else', async () => {
  const at = (path: string) => sdk.doc(sdk.firestore, path);
  const roomOf = (...members: string[]) => collections.directMessageRooms.$id(roomIdOf(members));
  const makeRoom = (path: string, ...members: string[]) =>
    sdk.setDoc(at(path), { members: Object.fromEntries(members.map((id) => [id, true])) });
  const write = (room: string, ...message: Parameters<typeof messageOf>) =>
    sdk.setDoc(at(`${room}/messages/new`), messageOf(...message));
  const pair = roomOf(DEMO, HANA);
  const hanasMessage = () => at(`${pair}/messages/demo-2-1`);

  async function allowedOf(email: string, attempts: Record<string, () => Promise<unknown>>) {
    await signIn(email);
    const allowed = [];
    for (const [name, attempt] of Object.entries(attempts)) {
      const code = await attempt().then(
        () => undefined,
        (error) => error.code,
      );
      if (code !== 'permission-denied') allowed.push(code ?? name);
    }
    await session.signOutOfDocuments();
    return allowed;
  }

  expect(
    await allowedOf('sora@example.com', {
      'read the room': () => sdk.getDocFromServer(at(pair)),
      'read its messages': () => sdk.getDocsFromServer(sdk.collection(sdk.firestore, `${pair}/messages`)),
      'write into it': () => write(pair, SORA),
      'join it': () => makeRoom(pair, SORA, DEMO),
      'reset a counter': () => sdk.setDoc(at(`${unreadOf(DEMO)}/${HANA}`), { count: 0 }),
      'make a room of three': () => makeRoom(roomOf(DEMO, HANA, SORA), DEMO, HANA, SORA),
      'make a room for others': () => makeRoom(roomOf(DEMO, 'x'), DEMO, 'x'),
      'take the id of another pair': () => makeRoom(roomOf(DEMO, 'x'), DEMO, SORA),
      'write without a room': () => write(roomOf(SORA, HANA), SORA),
      'make an own room': () => makeRoom(roomOf(SORA, HANA), SORA, HANA),
      'write to somebody who doesn’t follow back': () => write(roomOf(SORA, HANA), SORA),
    }),
  ).toEqual(['make an own room']);

  expect(
    await allowedOf('demo@example.com', {
      'write as the partner': () => write(pair, HANA),
      'delete the partner’s message': () => sdk.updateDoc(hanasMessage(), deletion()),
      'take it over': () => sdk.updateDoc(hanasMessage(), { authId: DEMO, ...deletion() }),
      'let a third in': () => sdk.updateDoc(at(pair), new sdk.FieldPath('members', SORA), true),
      'remove the room': () => sdk.deleteDoc(at(pair)),
      'date a message ahead': () => write(pair, DEMO, new Date('9999-01-01')),
      write: () => write(pair, DEMO),
      'rewrite it': () =>
        sdk.updateDoc(at(`${pair}/messages/new`), { text: 'other words', updatedAt: sdk.serverTimestamp() }),
      'delete it': () => sdk.updateDoc(at(`${pair}/messages/new`), deletion()),
    }),
  ).toEqual(['write', 'delete it']);
}, 60_000);
