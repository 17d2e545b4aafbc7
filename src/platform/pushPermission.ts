import { getMessaging, requestPermission } from '@react-native-firebase/messaging';

export const requestPushPermission = () => requestPermission(getMessaging());
