import { resolve } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { readBuildValues, websitesOf } from './core/src/platform/buildValueList.ts';
import { permissionTexts } from './core/src/platform/device/permissionTexts.ts';
import { withAndroidDetails } from './plugins/withAndroidDetails.ts';

const buildValues = readBuildValues(process.env);
const websites = websitesOf(buildValues);

/** What the app asks `canOpenLink` about. Both systems answer no for a scheme that isn't declared. */
const askedSchemes = ['tel', 'telprompt', 'mailto', 'whatsapp', 'fb'];

/** Drawn by `scripts/draw.mjs`. */
const pictures = './core/src/assets/app';
const brandBlue = '#242EE0';

const config: ExpoConfig = {
  name: 'Tuvora',
  slug: 'tuvora',
  scheme: 'tuvora',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `${pictures}/icon.png`,
  platforms: ['ios', 'android', 'web'],
  ios: {
    bundleIdentifier: buildValues.BUNDLE_ID_IOS,
    buildNumber: buildValues.buildNumber,
    appleTeamId: buildValues.appleTeamId || undefined,
    supportsTablet: false,
    infoPlist: {
      ...permissionTexts.en,
      CFBundleAllowMixedLocalizations: true,
      LSApplicationQueriesSchemes: askedSchemes,
    },
    ...(websites.length && {
      associatedDomains: [...new Set(websites.map(({ host }) => `applinks:${host}`))],
    }),
    entitlements: { 'com.apple.developer.devicecheck.appattest-environment': 'production' },
  },
  locales: Object.fromEntries(
    Object.entries(permissionTexts).map(([language, texts]) => [language, { ios: texts }]),
  ),
  android: {
    package: buildValues.BUNDLE_ID_ANDROID,
    // The project may be made in another folder than it is configured in.
    googleServicesFile: buildValues.androidPushConfigFile && resolve(buildValues.androidPushConfigFile),
    versionCode: Number(buildValues.buildNumber),
    // What the app keeps belongs to this phone and its key store.
    allowBackup: false,
    // Libraries bring them along, and the app needs none of them.
    blockedPermissions: [
      'android.permission.CAMERA',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    // One each: within a filter, Android pairs every host with every path. Documents stay with the browser.
    intentFilters: websites.map(({ host, path }) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host, pathPattern: String.raw`${path}/.*\\.html` },
    })),
    adaptiveIcon: {
      foregroundImage: `${pictures}/iconFront.png`,
      monochromeImage: `${pictures}/iconOneColor.png`,
      backgroundColor: brandBlue,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: `${pictures}/favicon.png` },
  plugins: [
    ['expo-splash-screen', { image: `${pictures}/launch.png`, imageWidth: 120, backgroundColor: brandBlue }],
    [
      'expo-location',
      {
        isAndroidBackgroundLocationEnabled: true,
        isAndroidForegroundServiceEnabled: true,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: `${pictures}/notification.png`,
        color: brandBlue,
        // The one that `pushMessages.ts` creates.
        defaultChannel: buildValues.BUNDLE_ID_ANDROID,
        enableBackgroundRemoteNotifications: true,
      },
    ],
    // "false" for its permissions would also take their texts from iPhones, where web pages offer "Take Photo".
    'expo-image-picker',
    'expo-local-authentication',
    'expo-tracking-transparency',
    'expo-system-ui',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { buildValues },
};

export default withAndroidDetails(config, askedSchemes);
