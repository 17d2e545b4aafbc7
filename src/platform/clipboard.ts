import { getStringAsync, setStringAsync } from 'expo-clipboard';

/** Says whether the text is on the clipboard. */
export const copyText = (text: string): Promise<boolean> => setStringAsync(text).catch(() => false);

/** Whether the user may have to press something before the app can read what is copied. */
export const readsOnPress: boolean = false;

/** Undefined where the user doesn't allow it. */
export const readCopiedText = (): Promise<string | undefined> => getStringAsync().catch(() => undefined);
