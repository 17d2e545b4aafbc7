import { Linking } from 'react-native';

/** Addresses come from records and messages too: only pages, mails and calls are opened. */
export function openUrl(address?: string | null, onFailure: (error: unknown) => void = () => {}) {
  if (address && /^(https?|mailto|tel):/i.test(address)) Linking.openURL(address).catch(onFailure);
}

/** iPhones tell whether an app is there only for the schemes that `app.config.ts` declares. */
export const MAP_APP = 'comgooglemaps://';

export const canOpenUrl = (address: string) => Linking.canOpenURL(address).catch(() => false);

/** For a map address that the app has built itself, never for one from outside: it may lead into the map app. */
export function openMapUrl(address: string) {
  if (address.startsWith(MAP_APP)) Linking.openURL(address).catch(() => {});
  else openUrl(address);
}
