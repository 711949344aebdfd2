import type { ExpoConfig } from 'expo/config';
import { readBuildValues } from './core/src/platform/buildValueList.ts';
import { permissionTexts } from './core/src/platform/permissionTexts.ts';

const buildValues = readBuildValues(process.env);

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
    supportsTablet: false,
    infoPlist: { ...permissionTexts.en, CFBundleAllowMixedLocalizations: true },
    entitlements: { 'com.apple.developer.devicecheck.appattest-environment': 'production' },
  },
  locales: Object.fromEntries(
    Object.entries(permissionTexts).map(([language, texts]) => [language, { ios: texts }]),
  ),
  android: {
    package: buildValues.BUNDLE_ID_ANDROID,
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
        isIosBackgroundLocationEnabled: true,
        isAndroidBackgroundLocationEnabled: true,
        isAndroidForegroundServiceEnabled: true,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    ['expo-notifications', { color: brandBlue, enableBackgroundRemoteNotifications: true }],
    ['expo-image-picker', { cameraPermission: false, microphonePermission: false }],
    'expo-local-authentication',
    'expo-tracking-transparency',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { buildValues },
};

export default config;
