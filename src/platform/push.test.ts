import { deleteToken, getToken } from '@react-native-firebase/messaging';
import { deletePushToken, getPushToken } from '@/platform/push';

jest.mock('@react-native-firebase/messaging', () => ({
  deleteToken: jest.fn(),
  getMessaging: () => ({}),
  getToken: jest.fn(),
}));

test('the next user’s token waits until the former user’s is gone, or until that has failed', async () => {
  let fail = (_: Error) => undefined as void;
  jest.mocked(deleteToken).mockReturnValue(new Promise((_, reject) => (fail = reject)));
  jest.mocked(getToken).mockResolvedValue('new');
  const deleted = deletePushToken();
  const token = getPushToken();
  await new Promise(setImmediate);
  expect(getToken).not.toHaveBeenCalled();
  fail(new Error('offline'));
  await expect(deleted).rejects.toThrow('offline');
  expect(await token).toBe('new');
});
