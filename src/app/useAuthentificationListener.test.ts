import { followIdentity } from '@/app/useAuthentificationListener';
import { signInToDocuments } from '@/platform/documents/session';
import { getCurrentUser, Hub } from '@/platform/identity/client';
import { deletePushToken } from '@/platform/push';
import { fetchMyUser } from '@/store/user/thunks';
import { fakeBackend } from '@/testing/fakeBackend';

jest.mock('@/platform/documents/session', () => ({ signInToDocuments: jest.fn(), signOutOfDocuments: async () => {} }));
jest.mock('@/platform/identity/client', () => ({
  getCurrentUser: jest.fn(),
  Hub: { listen: jest.fn() },
  identityErrorName: (error: Error) => error.name,
}));
jest.mock('@/platform/identity/watchIdentity', () => ({}));
jest.mock('@/platform/push', () => ({ deletePushToken: jest.fn(async () => undefined) }));
jest.mock('@/store/user/thunks', () => ({ fetchMyUser: jest.fn() }));

let statuses: string[];
let tell: (event: string, data?: object) => void;
const dispatch = ((result: unknown) => result) as Parameters<typeof followIdentity>[1];

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  fakeBackend({ Firebase: { createFirebaseJwt: () => ({ jwt_token: 'token' }) } });
  statuses = [];
  jest.mocked(Hub.listen).mockImplementation(((_: string, listener: (capsule: object) => void) => {
    tell = (event, data) => listener({ payload: { event, data } });
    return () => {};
  }) as typeof Hub.listen);
});

const follow = () => followIdentity((status) => statuses.push(status), dispatch);
const nobody = Object.assign(new Error(), { name: 'UserUnAuthenticatedException' });

it('restores a sign-in, and tries twice to load the user', async () => {
  jest.mocked(getCurrentUser).mockResolvedValue({ username: 'a', userId: 'a' });
  jest.mocked(fetchMyUser).mockReturnValue(Promise.resolve(false) as never);
  follow();
  await jest.advanceTimersByTimeAsync(1500);
  expect(statuses).toEqual(['fetching']);
  await jest.advanceTimersByTimeAsync(1000);
  expect(fetchMyUser).toHaveBeenCalledTimes(2);
  expect(statuses).toEqual(['fetching', 'completed']);
});

it('holds up the start for no longer than four seconds while the identity service is silent', async () => {
  jest.mocked(getCurrentUser).mockReturnValue(new Promise(() => undefined));
  follow();
  await jest.advanceTimersByTimeAsync(3999);
  expect(statuses).toEqual(['fetching']);
  await jest.advanceTimersByTimeAsync(1);
  expect(statuses).toEqual(['fetching', 'completed']);
});

it('stops what still runs for a user who signs out', async () => {
  jest.mocked(getCurrentUser).mockRejectedValue(nobody);
  jest.mocked(signInToDocuments).mockRejectedValue(new Error('no network'));
  follow();
  await jest.advanceTimersByTimeAsync(0);
  tell('signedIn', { username: 'a' });
  await jest.advanceTimersByTimeAsync(500);
  jest.mocked(deletePushToken).mockClear();
  tell('signedOut');
  expect(deletePushToken).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(signInToDocuments).toHaveBeenCalledTimes(1);
  expect(fetchMyUser).not.toHaveBeenCalled();
  expect(statuses.at(-1)).toBe('completed');
});
