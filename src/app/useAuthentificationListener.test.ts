import { followIdentity } from '@/app/useAuthentificationListener';
import { getCurrentUser, Hub } from '@/platform/identity/client';
import { deletePushToken } from '@/platform/push';
import { openDocuments } from '@/store/messages/documents';
import { fetchMyUser } from '@/store/user/thunks';
import { testStore } from '@/testing/testStore';

jest.mock('@/platform/documents/session', () => ({ signOutOfDocuments: async () => {} }));
jest.mock('@/platform/identity/client', () => ({
  getCurrentUser: jest.fn(),
  Hub: { listen: jest.fn() },
  identityErrorName: (error: Error) => error.name,
}));
jest.mock('@/platform/identity/watchIdentity', () => ({}));
jest.mock('@/platform/push', () => ({ deletePushToken: jest.fn(async () => undefined) }));
jest.mock('@/store/messages/documents', () => ({ openDocuments: jest.fn() }));
jest.mock('@/store/user/thunks', () => ({ fetchMyUser: jest.fn() }));

let statuses: string[];
let tell: (event: string, data?: object) => void;
const never = new Promise<never>(() => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.mocked(openDocuments).mockReturnValue(never);
  jest.mocked(fetchMyUser).mockReturnValue(async () => true);
  statuses = [];
  jest.mocked(Hub.listen).mockImplementation(((_: string, listener: (capsule: object) => void) => {
    tell = (event, data) => listener({ payload: { event, data } });
    return () => {};
  }) as typeof Hub.listen);
});

const follow = () => followIdentity((status) => statuses.push(status), testStore().dispatch);
const nobody = Object.assign(new Error(), { name: 'UserUnAuthenticatedException' });

it('restores a sign-in without waiting for the chat, and tries twice to load the user', async () => {
  jest.mocked(getCurrentUser).mockResolvedValue({ username: 'a', userId: 'a' });
  jest.mocked(fetchMyUser).mockReturnValue(async () => false);
  follow();
  await jest.advanceTimersByTimeAsync(1500);
  expect(statuses).toEqual(['fetching']);
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetchMyUser).toHaveBeenCalledTimes(2);
  expect(statuses).toEqual(['fetching', 'completed']);
});

it.each([
  ['the identity service', () => jest.mocked(getCurrentUser).mockReturnValue(never)],
  ['the backend', () => jest.mocked(fetchMyUser).mockReturnValue(() => never)],
])('calls nothing failed while %s may still answer', async (_, silence) => {
  jest.mocked(getCurrentUser).mockResolvedValue({ username: 'a', userId: 'a' });
  silence();
  follow();
  await jest.advanceTimersByTimeAsync(40_000);
  expect(statuses).toEqual(['fetching']);
  await jest.advanceTimersByTimeAsync(40_000);
  expect(statuses).toEqual(['fetching', 'completed']);
});

it('waits for the record of whoever signs in, and no longer for somebody before them', async () => {
  let answer = (_: boolean) => {};
  jest.mocked(getCurrentUser).mockResolvedValue({ username: 'a', userId: 'a' });
  jest.mocked(fetchMyUser).mockReturnValueOnce(() => new Promise((resolve) => setTimeout(resolve, 5000, true)));
  jest.mocked(fetchMyUser).mockReturnValue(() => new Promise((resolve) => (answer = resolve)));
  follow();
  await jest.advanceTimersByTimeAsync(0);
  tell('signedIn', { username: 'b' });
  await jest.advanceTimersByTimeAsync(20_000);
  expect(statuses).toEqual(['fetching', 'fetching']);
  answer(true);
  await jest.advanceTimersByTimeAsync(0);
  expect(statuses.at(-1)).toBe('completed');
});

it('opens the app to whoever signs in, and tries the chat again until they sign out', async () => {
  jest.mocked(getCurrentUser).mockRejectedValue(nobody);
  jest.mocked(openDocuments).mockRejectedValue(new Error('no network'));
  follow();
  await jest.advanceTimersByTimeAsync(0);
  tell('signedIn', { username: 'a' });
  await jest.advanceTimersByTimeAsync(0);
  expect(fetchMyUser).toHaveBeenCalledTimes(1);
  expect(statuses.at(-1)).toBe('completed');
  await jest.advanceTimersByTimeAsync(1500);
  expect(openDocuments).toHaveBeenCalledTimes(2);

  jest.mocked(deletePushToken).mockClear();
  tell('signedOut');
  expect(deletePushToken).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(openDocuments).toHaveBeenCalledTimes(2);
  expect(statuses.at(-1)).toBe('completed');
});
