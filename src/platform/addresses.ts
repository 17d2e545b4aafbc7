import { addEventListener, getInitialURL, getLinkingURL } from 'expo-linking';
import { isIOS } from '@/platform/device';

/**
 * The address that started the app. On an iPhone also one that was tapped before the script could listen: React Native drops
 * it there, and only Expo's module still has it.
 */
export const getLaunchingAddress = async (): Promise<string | null> =>
  (isIOS ? getLinkingURL() : null) ?? getInitialURL();

/** Forgets that address once it has been followed. Phones do so at the next start, Android by `withFreshIntent`. */
export const forgetLaunchingAddress = (): void => {};

/** Addresses that the system hands to the running app. */
export function onAddress(listener: (address: string) => void): () => void {
  const subscription = addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
