import { deleteToken, getToken } from '@react-native-firebase/messaging';
import { onConnected } from '@/platform/network';
import { deletePushToken, getPushToken } from '@/platform/push';

jest.mock('@react-native-firebase/messaging', () => ({
  deleteToken: jest.fn(async () => {}),
  getMessaging: () => ({}),
  getToken: jest.fn(async () => 'new'),
}));
jest.mock('@/platform/network', () => ({ onConnected: jest.fn(() => () => {}) }));

beforeEach(() => jest.clearAllMocks());

test('the next user’s token waits until the former user’s is gone, at the second attempt if need be', async () => {
  let fail = (_: Error) => undefined as void;
  jest.mocked(deleteToken).mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  const deleted = deletePushToken();
  const token = getPushToken();
  await new Promise(setImmediate);
  expect(getToken).not.toHaveBeenCalled();
  fail(new Error('offline'));
  await expect(deleted).rejects.toThrow('offline');
  expect(await token).toBe('new');
  expect(deleteToken).toHaveBeenCalledTimes(2);
});

test('a token that could not be deleted offline goes with the next connection, once', async () => {
  jest.mocked(deleteToken).mockRejectedValueOnce(new Error('offline'));
  await expect(deletePushToken()).rejects.toThrow('offline');
  const connect = jest.mocked(onConnected).mock.lastCall![0];
  connect();
  connect();
  await new Promise(setImmediate);
  expect(deleteToken).toHaveBeenCalledTimes(2);
});
