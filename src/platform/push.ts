import {
  AuthorizationStatus,
  deleteToken,
  getInitialNotification,
  getMessaging,
  getToken,
  onNotificationOpenedApp,
  requestPermission,
  subscribeToTopic,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';
import { askPermission } from '@/platform/askPermission';
import { onConnected } from '@/platform/network';
import { inTurn } from '@/utils/inTurn';
import { loadOnce } from '@/utils/loadOnce';

export interface PushMessage {
  data?: Record<string, string | object> | null;
}

const POST_NOTIFICATIONS = 'android.permission.POST_NOTIFICATIONS';

/** Once in each run of the app: after a second "no" Android never asks again. */
const askOnAndroid = loadOnce(() => PermissionsAndroid.request(POST_NOTIFICATIONS));

/** From Android 13 on the user must be asked. React Native Firebase doesn't: there it always answers "authorized". */
async function isRefusedOnAndroid() {
  if (Platform.OS !== 'android' || Platform.Version < 33) return false;
  return !(await askPermission(() => PermissionsAndroid.check(POST_NOTIFICATIONS), askOnAndroid));
}

/** Asks the user, at the first call, and tells whether messages are welcome. */
export async function requestPushPermission(): Promise<boolean> {
  if (await isRefusedOnAndroid()) return false;
  const status = await requestPermission(getMessaging());
  return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
}

/** Whoever signs in next gets a token of their own, however slowly the former one goes. */
const whenReady = inTurn();

/** The device still has the token of somebody who has signed out. */
let isStale = false;

async function removeStaleToken() {
  if (!isStale) return;
  await deleteToken(getMessaging());
  isStale = false;
}

/** Names this device to those who send messages. On iOS it fails until Apple has registered the device. */
export const getPushToken = (): Promise<string | undefined> =>
  whenReady(async () => {
    await removeStaleToken();
    return getToken(getMessaging());
  });

/** Ends the messages to whoever was signed in. Where that fails, as it does offline, it is done at the next connection. */
export async function deletePushToken(): Promise<void> {
  try {
    await whenReady(() => {
      isStale = true;
      return removeStaleToken();
    });
  } catch (error) {
    const stop = onConnected(() => void whenReady(removeStaleToken).then(stop, () => undefined));
    throw error;
  }
}

export const subscribeToPushTopic = (topic: string): Promise<void> => subscribeToTopic(getMessaging(), topic);

/** The message whose tap started the app. */
export const getLaunchingMessage = (): Promise<PushMessage | null> => getInitialNotification(getMessaging());

/** Messages whose tap brings the running app to the front. */
export const onMessageOpened = (listener: (message: PushMessage) => void): (() => void) =>
  onNotificationOpenedApp(getMessaging(), listener);
