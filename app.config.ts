import type { ExpoConfig } from 'expo/config';
import { readBuildValues } from './core/src/platform/buildValueList.ts';

const buildValues = readBuildValues(process.env);

const config: ExpoConfig = {
  name: 'Tuvora',
  slug: 'tuvora',
  scheme: 'tuvora',
  version: '1.0.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: buildValues.BUNDLE_ID_IOS, supportsTablet: false },
  android: { package: buildValues.BUNDLE_ID_ANDROID },
  web: { bundler: 'metro', output: 'single' },
  experiments: { reactCompiler: true },
  extra: { buildValues },
};

export default config;
