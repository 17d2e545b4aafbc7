import {
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
  type LocationOptions,
} from 'expo-location';
import { Translator } from '@/i18n/Translator';
import { alert } from '@/platform/alert';
import { logEvent } from '@/platform/analytics';
import { isIOS } from '@/platform/device';
import { openSettings } from '@/platform/openSettings';
import type { Coordinates } from '@/utils/coordinates';
import { sleep } from '@/utils/sleep';

const TIME_LIMIT = 3000;
const LARGEST_AGE = 10_000;

/** expo-location hands these to the browser. Without `maximumAge` it takes the page's first position for ever. */
const FRESH: LocationOptions & { maximumAge: number } = { maximumAge: LARGEST_AGE };

/**
 * By the time it arrived, not by its own: a device at rest may give an old fix, and to a question that follows at once
 * Chrome then answers only when the device has moved.
 */
let latest: { coordinates: Coordinates; arrivedAt: number } | undefined;

/** Null when there is no permission or no fix within the time limit, in ms. */
export async function getCurrentPosition(timeLimit = TIME_LIMIT): Promise<Coordinates | null> {
  if (latest && Date.now() - latest.arrivedAt < LARGEST_AGE) return latest.coordinates;
  try {
    const find = async () =>
      (await getLastKnownPositionAsync({ maxAge: LARGEST_AGE })) ?? getCurrentPositionAsync(FRESH);
    const position = await Promise.race([find(), sleep(timeLimit)]);
    if (!position) return null;
    const { latitude, longitude } = position.coords;
    latest = { coordinates: { latitude, longitude }, arrivedAt: Date.now() };
    return latest.coordinates;
  } catch {
    return null;
  }
}

/** Whether the app may use the position. Asks nobody. */
export const hasLocationPermission = async () => (await getForegroundPermissionsAsync()).granted;

/** iPhones ask once, for every use; the user still chooses "while using the app" there. */
export const requestLocationPermission = async () => {
  await (isIOS ? requestBackgroundPermissionsAsync() : requestForegroundPermissionsAsync());
};

/** For a feature that needs the position and has none. */
export function showAllowLocation() {
  logEvent('gps_alert');
  alert(Translator.t('general.text.allowUseOfLocation'), Translator.t('general.text.findSpotNearYourCurrentLocation'), [
    { text: Translator.t('general.text.openSettings'), onPress: openSettings },
    { text: Translator.t('general.btn.cancel'), style: 'cancel' },
  ]);
}
