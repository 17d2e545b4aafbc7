import { APP_CURRENT_VERSION } from '@/platform/config';

export const isIOS = false;
export const isAndroid = false;

export const platformName = 'android';

export const linksAreFollowedByHand = false;

export const comesFromStore = false;

export const hasTabs = true;

export const seesPages = false;

export const appVersion = APP_CURRENT_VERSION ?? '';
export const buildNumber = '1';

export const deviceModel = 'browser';
