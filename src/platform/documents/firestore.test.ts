import type { Query } from 'firebase/firestore';
import { type FirestoreSdk, readFromServer } from '@/platform/documents/firestore';

jest.mock('@/platform/documents/session', () => ({ loadSessionApp: jest.fn(), watchDocumentSession: jest.fn() }));
jest.mock('@/platform/network', () => ({ onConnected: jest.fn() }));

/** Firestore's own reads fail so: at once while it believes itself offline, and after ten seconds of silence. */
const failsAfter = (pause: number) => () =>
  new Promise((_, reject) => setTimeout(reject, pause, Object.assign(new Error(), { code: 'unavailable' })));

const stopListening = jest.fn();
const sdk = {
  getDocsFromServer: jest.fn(),
  onSnapshot: jest.fn(() => stopListening),
  disableNetwork: async () => {},
  enableNetwork: jest.fn(async () => {}),
};
const read = () => readFromServer(sdk as unknown as FirestoreSdk, {} as Query);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it('connects anew where Firestore believes itself offline, and fails at once if it is', async () => {
  sdk.getDocsFromServer.mockImplementation(failsAfter(100));
  const failure = expect(read()).rejects.toMatchObject({ code: 'unavailable' });
  await jest.advanceTimersByTimeAsync(200);
  await failure;
  expect(sdk.enableNetwork).toHaveBeenCalledTimes(1);
});

it('waits for a slow answer, though Firestore takes ten seconds of silence for being offline', async () => {
  sdk.getDocsFromServer.mockImplementation(failsAfter(10_000));
  const result = read();
  await jest.advanceTimersByTimeAsync(50_000);
  const [, , onResult] = sdk.onSnapshot.mock.lastCall as unknown as [object, object, (result: object) => void];
  onResult({ metadata: { fromCache: true } });
  onResult({ metadata: { fromCache: false } });
  await expect(result).resolves.toEqual({ metadata: { fromCache: false } });
  expect(stopListening).toHaveBeenCalled();
});

it('gives up on a silent server, and leaves no listener behind', async () => {
  sdk.getDocsFromServer.mockImplementation(failsAfter(10_000));
  const failure = expect(read()).rejects.toThrow('No answer came');
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
  await jest.advanceTimersByTimeAsync(60_000);
  expect(stopListening).toHaveBeenCalled();
});
