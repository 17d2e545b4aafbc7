import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { designName, modelId } from 'expo-device';
import { Platform } from 'react-native';

/**
 * The browser is neither iOS nor Android and takes a rule's branch for "any other platform". Where a rule knows only
 * the two phones the browser follows Android's: write `isIOS ? … : …` there.
 */
export const isIOS = Platform.OS === 'ios';
export const isAndroid = Platform.OS === 'android';

export const platformName = isIOS ? 'ios' : 'android';

/** Phones hand links to the app when the user follows one. A browser lets any site send its visitors here. */
export const linksAreFollowedByHand = isIOS || isAndroid;

/** Where a newer version may wait. A browser always loads the newest. */
export const comesFromStore = isIOS || isAndroid;

/** A browser may run the app several times over, on one storage. */
export const hasTabs = !isIOS && !isAndroid;

/** A phone's web view tells which page it shows. A browser's frame leaves that to the page. */
export const seesPages = isIOS || isAndroid;

export const appVersion = nativeApplicationVersion ?? '';
export const buildNumber = nativeBuildVersion ?? '';

/** Names the hardware model, not the single device. */
export const deviceModel = modelId ?? designName ?? '';
