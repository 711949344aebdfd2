import * as application from 'expo-application';
import Constants from 'expo-constants';
import { randomUUID } from 'expo-crypto';
import { brand, deviceName, modelId, modelName, osVersion, platformApiLevel } from 'expo-device';
import { Platform, StatusBar } from 'react-native';

/** Facts of the phone and of this package that don't change while the app runs. */
export const device = {
  /** Such as "iPhone17,1" or "Pixel 9". */
  model: modelId ?? modelName ?? 'unknown',
  /** What the phone calls itself in its settings. */
  name: deviceName ?? modelName ?? 'unknown',
  brand: brand ?? 'unknown',
  systemVersion: osVersion ?? '',
  /** What the app really runs on, for reports. */
  system: `${Platform.OS} ${osVersion ?? ''}`,
  /** Android's API level, 0 elsewhere. */
  apiLevel: platformApiLevel ?? 0,
  appVersion: application.nativeApplicationVersion ?? Constants.expoConfig?.version ?? '',
  /** The version with the build number behind it, such as "1.4.0.212". */
  readableVersion: [application.nativeApplicationVersion, application.nativeBuildVersion]
    .filter(Boolean)
    .join('.'),
  /** Bundle identifier or application id. */
  bundleId: application.applicationId ?? '',
  statusBarHeight: Constants.statusBarHeight,
  hasNotch: Constants.statusBarHeight > (Platform.OS === 'ios' ? 20 : (StatusBar.currentHeight ?? 24)),
};

/** The id that the system gives this maker's apps on this iPhone. */
export const iosDeviceId = async (): Promise<string> => (await application.getIosIdForVendorAsync()) ?? '';

/** Milliseconds since 1970; a new install has a new one. */
export const firstInstallTime = async (): Promise<number> =>
  (await application.getInstallationTimeAsync()).getTime();

/** What the phone's web views call themselves. */
export const userAgent = async (): Promise<string> => (await Constants.getWebViewUserAgentAsync()) ?? '';

/** A random UUID, version 4. */
export const randomId = (): string => randomUUID();
