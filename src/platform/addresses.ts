import { addEventListener, getInitialURL } from 'expo-linking';

/** The address that started the app. */
export const getLaunchingAddress = (): Promise<string | null> => getInitialURL();

/** Forgets that address once it has been followed. Phones do so at the next start, Android by `withFreshIntent`. */
export const forgetLaunchingAddress = (): void => {};

/** Addresses that the system hands to the running app. */
export function onAddress(listener: (address: string) => void): () => void {
  const subscription = addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
