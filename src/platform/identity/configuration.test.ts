/*
 * Checks which user pool is chosen from the keys on the device, what becomes of keys with the
 * former prefix, and how switches between pools follow each other. The two pools are made up, and
 * the choice is read back from Amplify's real configuration. The storage is emptied before each
 * test, but the module's current mode lives on from one test to the next, so a test that starts
 * from a certain pool has to choose it first.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { Amplify } from 'aws-amplify';
import {
  authConfigure,
  changeIdentityConfig,
  getAuthClientKeyFromStorage,
  getIdentityConfigureType,
} from '@/platform/identity/configuration';

// The client ids matter, as they are part of the stored keys: one that contains "socialclient"
// selects the social pool.
jest.mock('@/platform/config', () => {
  const pool = (name: string) => ({
    Auth: { Cognito: { userPoolId: `x_${name}`, userPoolClientId: `${name}client` } },
  });
  return { COGNITO_ORIGIN_CONFIG: pool('email'), COGNITO_FEDERATED_CONFIG: pool('social') };
});

const lastUser = (client: string) => `CognitoIdentityServiceProvider.${client}.LastAuthUser`;
const configuredPool = () => Amplify.getConfig().Auth?.Cognito.userPoolId;

beforeEach(() => AsyncStorage.clear());

test.each([
  ['nothing stored', 'other', 'email', null],
  ['an e-mail sign-in', `@MemoryStorage:${lastUser('emailclient')}`, 'email', 'emailclient'],
  ['a social sign-in', `@MemoryStorage:${lastUser('socialclient')}`, 'sns', 'socialclient'],
  ['a social sign-in of an older version', `@StorageService:${lastUser('socialclient')}`, 'sns', 'socialclient'],
])('starts with the pool of %s', async (_, key, mode, client) => {
  await AsyncStorage.setItem(key, 'ann');
  await authConfigure();
  expect(getIdentityConfigureType()).toBe(mode);
  expect(configuredPool()).toBe(mode === 'sns' ? 'x_social' : 'x_email');
  expect(await getAuthClientKeyFromStorage()).toBe(client);
  // The former prefix is replaced by the present one, with the value kept. In the other rows the
  // key has no such prefix and must still be there as it was.
  expect(await AsyncStorage.getItem(key.replace('@StorageService', '@MemoryStorage'))).toBe('ann');
});

test('a former entry without a value goes, and chooses no pool', async () => {
  await AsyncStorage.setItem(`@StorageService:${lastUser('socialclient')}`, 'empty');
  // What the tests store in place of a device never gives or removes an empty text.
  jest.mocked(AsyncStorage.getItem).mockResolvedValueOnce('');
  // An empty value counts as dealt with, so the entry is removed without being copied. No key
  // names the social client after that, which leaves "email".
  await authConfigure();
  expect(getIdentityConfigureType()).toBe('email');
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});

test("a former version's sign-in that a phone fails to read once is not lost", async () => {
  await AsyncStorage.setItem(`@StorageService:${lastUser('emailclient')}`, 'ann');
  jest.mocked(AsyncStorage.getItem).mockRejectedValueOnce(new Error('The device is locked'));
  await authConfigure();
  // A failed read mustn't pass for an empty value, which would remove the entry. The first call
  // falls back to "email" and leaves the key for this one to rename.
  await authConfigure();
  expect(await AsyncStorage.getItem(`@MemoryStorage:${lastUser('emailclient')}`)).toBe('ann');
});

test('a switch forgets the stored sign-in, also to the same pool, and nothing else', async () => {
  await authConfigure();
  await AsyncStorage.multiSet([
    [`@MemoryStorage:${lastUser('emailclient')}`, 'ann'],
    ['CognitoIdentityServiceProvider.socialclient.oauthSignIn', 'true'],
    ['persist:root', '{}'],
  ]);
  // The mode is "email" already, so nothing is configured anew, but the removal runs all the same,
  // for prefixed and bare keys.
  await changeIdentityConfig('email');
  expect(await AsyncStorage.getAllKeys()).toEqual(['persist:root']);
});

test('of two switches at once the later one holds, however slow the first is', async () => {
  await authConfigure();
  await changeIdentityConfig('sns');
  const store = jest.mocked(AsyncStorage.getAllKeys);
  store.mockImplementationOnce(() => new Promise((resolve) => setTimeout(() => resolve([]), 30)));
  const opened = changeIdentityConfig('email');
  // Waits for the slow switch before it, so the pool goes from "sns" to "email" and back. By the
  // time this resolves no removal is pending that could take the key stored next.
  await changeIdentityConfig('sns');
  await AsyncStorage.setItem('@MemoryStorage:new', 'sign-in');
  await opened;
  expect(configuredPool()).toBe('x_social');
  expect(await AsyncStorage.getItem('@MemoryStorage:new')).toBe('sign-in');
});

test('a switch that fails does not hold up the next one', async () => {
  // Fails the removal, before the pool would be configured. The queue has to go on after a
  // rejected turn.
  jest.mocked(AsyncStorage.getAllKeys).mockRejectedValueOnce(new Error('disk full'));
  await expect(changeIdentityConfig('email')).rejects.toThrow('disk full');
  await changeIdentityConfig('sns');
  expect(configuredPool()).toBe('x_social');
});
