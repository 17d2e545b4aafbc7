import { Linking } from 'react-native';

/** Opens the app's page in the system's settings. */
export const openSettings = (): void => void Linking.openSettings();
