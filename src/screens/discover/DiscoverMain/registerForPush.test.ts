import { getToken, subscribeToTopic } from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import { registerForPush } from '@/screens/discover/DiscoverMain/registerForPush';
import { fakeBackend } from '@/testing/fakeBackend';
import { testStore } from '@/testing/testStore';

jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { AUTHORIZED: 1, PROVISIONAL: 2 },
  getMessaging: () => ({}),
  requestPermission: async () => 1,
  // What the library keeps from before Apple's answer.
  isDeviceRegisteredForRemoteMessages: () => false,
  getToken: jest.fn(),
  subscribeToTopic: jest.fn(),
}));

test('an iPhone that Apple registers only after the first attempt gets its messages', async () => {
  jest.useFakeTimers();
  const backend = fakeBackend({ User: { registerDeviceToken: () => ({}) } });
  jest.mocked(getToken).mockRejectedValueOnce(new Error('unregistered')).mockResolvedValueOnce('token');

  const registering = testStore().dispatch(registerForPush());
  await jest.runAllTimersAsync();
  await registering;

  expect(backend.User.registerDeviceToken).toHaveBeenCalledWith('me', { device_token: 'token' });
  expect(subscribeToTopic).toHaveBeenCalledWith(expect.anything(), 'global');
});

test.each([true, false])('messages come to Android 13 only where the user allows them: %p', async (isAllowed) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(33);
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('denied');
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isAllowed);
  const backend = fakeBackend({ User: { registerDeviceToken: () => ({}) } });
  jest.mocked(getToken).mockResolvedValue('token');

  await testStore().dispatch(registerForPush());
  expect(backend.User.registerDeviceToken).toHaveBeenCalledTimes(isAllowed ? 1 : 0);
});
