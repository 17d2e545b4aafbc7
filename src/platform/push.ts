import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  isDeviceRegisteredForRemoteMessages,
  onNotificationOpenedApp,
  requestPermission,
  subscribeToTopic,
} from '@react-native-firebase/messaging';

export interface PushMessage {
  data?: Record<string, string | object>;
}

/** Asks the user, at the first call, and tells whether messages can arrive. */
export async function requestPushPermission(): Promise<boolean> {
  const messaging = getMessaging();
  const status = await requestPermission(messaging);
  const isAllowed = status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
  return isAllowed && isDeviceRegisteredForRemoteMessages(messaging);
}

/** Names this device to those who send messages. */
export const getPushToken = (): Promise<string | undefined> => getToken(getMessaging());

export const subscribeToPushTopic = (topic: string): Promise<void> => subscribeToTopic(getMessaging(), topic);

/** The message whose tap started the app. */
export const getLaunchingMessage = (): Promise<PushMessage | null> => getInitialNotification(getMessaging());

/** Messages whose tap brings the running app to the front. */
export const onMessageOpened = (listener: (message: PushMessage) => void): (() => void) =>
  onNotificationOpenedApp(getMessaging(), listener);
