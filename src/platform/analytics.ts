import { getAnalytics, logEvent as log, setUserId as setId } from '@react-native-firebase/analytics';

export type EventParams = Record<string, string | number | boolean | null | undefined>;

/**
 * Nothing waits for analytics and none of its failures matters to the user. React Native Firebase throws at once for a
 * name that it reserves, such as "error" or "google_map".
 */
async function quietly(call: () => unknown) {
  try {
    await call();
  } catch {
    // The event is not counted.
  }
}

export const logEvent = (name: string, params?: EventParams): void =>
  void quietly(() => log(getAnalytics(), name, params));

export const logScreenView = (name: string) => logEvent('screen_view', { screen_name: name, screen_class: name });

export const setUserId = (id: string | null): void => void quietly(() => setId(getAnalytics(), id));
