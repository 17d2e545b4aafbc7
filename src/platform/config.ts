import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { OutsideAddressName, SettingName } from '@/platform/settingNames';

/**
 * Everything that differs between builds. The values come from the environment of the build (`.env.example` lists
 * them); `app.config.ts` hands them over as text.
 */
const settings = (Constants.expoConfig?.extra?.settings ?? {}) as Partial<Record<SettingName, string>>;

/** In a browser the site that served the page. */
export const PAGE_ORIGIN = Platform.OS === 'web' ? globalThis.location.origin : undefined;

/**
 * Address of the local services when the build runs on them, else undefined. "page" means the address that served
 * the page, so that one exported bundle works on any port.
 */
export const LOCAL_SERVICES_URL =
  settings.LOCAL_SERVICES_URL === 'page' ? PAGE_ORIGIN : settings.LOCAL_SERVICES_URL || undefined;

/** A build value; "{local}" in it stands for the address of the local services. */
export function setting(name: SettingName): string | undefined {
  return settings[name]?.replace('{local}', LOCAL_SERVICES_URL ?? '');
}

/** For the values that the app can't start without: missing ones are an empty text, which equals nothing real. */
const text = (name: SettingName) => setting(name) ?? '';

export const outsideAddress = (name: OutsideAddressName) => text(`URL_${name}`);

export const API_BASE_URL = text(Platform.OS === 'android' ? 'ANDROID_API_BASE_URL' : 'IOS_API_BASE_URL');

/** "staging", "production"; anything else is development. */
export const ENVIRONMENT = setting('ENVIRONMENT');

export const AWS_REGION = setting('AWS_REGION');

/** A browser can't follow the app's own scheme, so there the hosted page leads back to the page that opened it. */
const signInRedirects = [PAGE_ORIGIN ? `${PAGE_ORIGIN}/` : 'didoreva://signin'];

function userPool(id: SettingName, client: SettingName, domain: SettingName) {
  return {
    Auth: {
      Cognito: {
        userPoolId: text(id),
        userPoolClientId: text(client),
        userPoolEndpoint: LOCAL_SERVICES_URL && `${LOCAL_SERVICES_URL}/identity`,
        loginWith: {
          oauth: {
            domain: text(domain),
            scopes: ['profile', 'openid'],
            redirectSignIn: signInRedirects,
            redirectSignOut: [] as string[],
            responseType: 'code' as const,
          },
        },
      },
    },
  };
}

/** Accounts with e-mail and password. */
export const COGNITO_ORIGIN_CONFIG = userPool(
  'AWS_EMAIL_USER_POOL_ID',
  'AWS_EMAIL_USER_POOL_WEB_CLIENT_ID',
  'AWS_EMAIL_OAUTH_DOMAIN',
);

/** Accounts of outside providers, signed in through the hosted page. */
export const COGNITO_FEDERATED_CONFIG = userPool('AWS_USER_POOL_ID', 'AWS_USER_POOL_WEB_CLIENT_ID', 'AWS_OAUTH_DOMAIN');

export const PILVO_WEB_DOMAIN = setting('PILVO_WEB_DOMAIN');

export const APP_CURRENT_VERSION = Constants.expoConfig?.version;

export const APP_INFO_IOS = {
  bundleId: setting('IOS_BUNDLE_ID'),
  appStoreId: setting('IOS_APP_STORE_ID'),
  minimumVersion: '1.0.0',
  customScheme: 'didoreva',
};

export const APP_INFO_ANDROID = { appId: setting('ANDROID_APP_ID') };

/** The account with which the stores review the app: it is never registered for push messages. */
export const GOOGLE_TEST_ACCOUNT_ID = 14281;

/** Creators with pages of their own. A missing id is NaN, which equals no user. */
export const USER_IDS = {
  tobisuLife: Number.parseInt(text('USER_ID_TOBISU_LIFE'), 10),
  mokuriVlog: Number.parseInt(text('USER_ID_MOKURI_VLOG'), 10),
  sovantiChannel: Number.parseInt(text('USER_ID_SOVANTI_CHANNEL'), 10),
  pirel: Number.parseInt(text('USER_ID_PIREL'), 10),
  quima: Number.parseInt(text('USER_ID_QUIMA'), 10),
};
