import type * as phone from '@/platform/push';

export type { PushMessage } from '@/platform/push';

/** The browser gets no push messages, so it asks for nothing. */
export const requestPushPermission: typeof phone.requestPushPermission = async () => false;
export const getPushToken: typeof phone.getPushToken = async () => undefined;
export const deletePushToken: typeof phone.deletePushToken = async () => undefined;
export const subscribeToPushTopic: typeof phone.subscribeToPushTopic = async () => undefined;
export const getLaunchingMessage: typeof phone.getLaunchingMessage = async () => null;
export const onMessageOpened: typeof phone.onMessageOpened = () => () => undefined;
