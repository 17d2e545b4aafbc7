import { Linking } from 'react-native';

/** Addresses come from records and messages too: only pages, mails and calls are opened. */
export function openUrl(address?: string | null, onFailure: (error: unknown) => void = () => {}) {
  if (address && /^(https?|mailto|tel):/i.test(address)) Linking.openURL(address).catch(onFailure);
}
