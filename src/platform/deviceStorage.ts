import AsyncStorage from '@react-native-async-storage/async-storage';
import { Platform } from 'react-native';

/** What the device has refused to store, being full or a private window, and what it held instead at that time. */
const unwritten = new Map<string, { value: string; stored: string | null }>();

/** A browser that denies all access holds nothing. On a phone such a failure may leave something behind. */
const orNothing =
  <Nothing>(nothing: Nothing) =>
  (error: unknown) => {
    if (Platform.OS !== 'web') throw error;
    return nothing;
  };

const readStored = (key: string) => AsyncStorage.getItem(key).catch(orNothing(null));

/** What couldn't be written is kept for as long as the app runs. */
export const deviceStorage = {
  async getItem(key: string): Promise<string | null> {
    const stored = await readStored(key);
    const kept = unwritten.get(key);
    // Another tab of the browser may have stored or removed something since.
    return kept?.stored === stored ? kept.value : stored;
  },

  /** Tells whether the device has stored it. */
  async setItem(key: string, value: string): Promise<boolean> {
    try {
      await AsyncStorage.setItem(key, value);
      unwritten.delete(key);
      return true;
    } catch {
      unwritten.set(key, { value, stored: await readStored(key) });
      return false;
    }
  },

  async removeItem(key: string): Promise<void> {
    unwritten.delete(key);
    await AsyncStorage.removeItem(key).catch(orNothing(undefined));
  },

  async getAllKeys(): Promise<string[]> {
    const keys = await AsyncStorage.getAllKeys().catch(orNothing([]));
    return [...new Set([...keys, ...unwritten.keys()])];
  },
};
