import { AppState } from 'react-native';

declare global {
  /** Comes with `patches/react-native-worklets`; a browser needs none. */
  var _resetTimezoneCache: (() => void) | undefined;
}

/**
 * Hermes asks for the time zone when it starts, and React Native never has it ask again: an app that stays in memory during a
 * flight would go on with the time at home. To be called before anything else listens for the return to the app.
 */
export const followTimeZone = () => void AppState.addEventListener('change', () => globalThis._resetTimezoneCache?.());
