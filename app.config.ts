import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { settingNames } from './src/platform/settingNames';

const { env } = process;

/** Addresses on these open the app. */
const linkDomains = [env.PILVO_WEB_DOMAIN, env.PILVO_WEB_FORMER_DOMAIN, env.DYNAMIC_LINK_DOMAIN].filter(Boolean);

const positionUse = 'Your position is used to suggest places near you and to show distances.';

const config: ExpoConfig = {
  name: 'DidorEvaRN',
  slug: 'didorevarn',
  version: '1.0.0',
  scheme: 'didoreva',
  orientation: 'portrait',
  icon: './assets/icon.png',
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: env.IOS_BUNDLE_ID || 'com.example.pilvo',
    buildNumber: '1',
    associatedDomains: linkDomains.map((d) => `applinks:${d}`),
    googleServicesFile: env.GOOGLE_SERVICES_PLIST || undefined,
  },
  android: {
    package: env.ANDROID_APP_ID || 'com.example.pilvo',
    versionCode: 1,
    adaptiveIcon: { foregroundImage: './assets/icon-foreground.png', backgroundColor: '#FF789B' },
    googleServicesFile: env.GOOGLE_SERVICES_JSON || undefined,
    config: { googleMaps: { apiKey: env.ANDROID_MAPS_API_KEY } },
    intentFilters: linkDomains.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: [{ scheme: 'https', host }],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { favicon: './assets/icon.png', output: 'single' },
  plugins: [
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 200, resizeMode: 'contain', backgroundColor: '#FFFFFF' },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: positionUse,
        locationAlwaysAndWhenInUsePermission: positionUse,
        locationAlwaysPermission: positionUse,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Photos that you choose are added to your reviews, plans and messages.',
        cameraPermission: 'Photos that you take are added to your profile, reviews, plans and messages.',
        microphonePermission: false,
      },
    ],
    'expo-font',
    'expo-localization',
    '@react-native-firebase/app',
    '@react-native-firebase/messaging',
  ],
  experiments: { reactCompiler: true },
  extra: { settings: Object.fromEntries(settingNames.map((name) => [name, env[name]])) },
};

export default config;
