import { phone } from '@test/device/_phone';
import { hasStartedLocationUpdatesAsync } from '@test/device/expo-location';
import { giveFault } from '@test/phone';
// biome-ignore lint/correctness/useReactNativePlatformComponents: the phone of the tests has Android.
import { type Permission, type PermissionStatus, PermissionsAndroid } from 'react-native';
import { Config } from '@/common/config/config';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { KeychainManager } from '@/common/storage/KeychainManager';
import { keyValueStore } from '@/platform/storage/keyValueStore';
import {
  isBiometricEnabledForEnrollment,
  showEnrollmentScreenAfterSkip,
  unableBiometricServiceBasedonLocationFromConfig,
} from './biometricGates';
import { ConfigManager, type RemoteConfigContent } from './ConfigManager';
import { getCaptchaKey, isESimEnabledForSimOnlyFlow, showFeatureForPlatform } from './contentGates';
import { startBackgroundServices, unableLocationServiceBasedonLocationFromConfig } from './locationGates';
import { shouldShowReviewPrompt, showReviewPrompt } from './reviewPrompt';
import { getSkipCountForVersion } from './updatePrompt';

const config = ConfigManager.getInstance();
const settled = () => new Promise((done) => setTimeout(done, 20));

type Settings = NonNullable<RemoteConfigContent['app-meta']>[string];
const withSettings = (settings: Settings | undefined) =>
  config.setContent(settings ? { 'app-meta': { [Config.ENV ?? '']: settings } } : {});

beforeEach(() => withConfigJs({}));

test('the settings arrive a moment after the first fetch; a failed one is told and changes nothing', async () => {
  expect([config.softVersion(), config.isConfigContentAvailable()]).toEqual([null, false]);
  await giveFault({ match: 'remote-config', kind: 'error', status: 500, times: 1 });
  await expect(config.initRemoteConfigs()).rejects.toThrow('500');
  await config.initRemoteConfigs();
  await settled();
  inCountry('DK');
  expect([config.softVersion(), config.isDanishVariantEnabled(), config.isClarityEnabled('GB')]).toEqual([
    '1.0.0',
    true,
    true,
  ]);
  expect(config.downloadLink()).toMatch(/\/store\/android$/);
  inCountry('GB');
  expect([config.isDanishVariantEnabled(), config.isClarityEnabled('DK')]).toEqual([undefined, false]);
});

test('biometric sign-in is offered by country, once both lists are there', async () => {
  withSettings({ biometricEnrollment: ['DE'], biometricLogin: [] });
  expect(isBiometricEnabledForEnrollment()).toBe(false);
  withSettings({ biometricEnrollment: ['DE'], biometricLogin: ['GB'] });
  expect(isBiometricEnabledForEnrollment()).toBe(true);
  const answers = ['DE', 'DK', null].map(unableBiometricServiceBasedonLocationFromConfig);
  expect(await Promise.all(answers)).toEqual([true, false, false]);
});

test('settings that are on their way are read again', async () => {
  jest.useFakeTimers();
  withSettings({});
  const answer = unableBiometricServiceBasedonLocationFromConfig('DK');
  withSettings({ biometricEnrollment: ['DK'] });
  await jest.advanceTimersByTimeAsync(3000);
  expect(await answer).toBe(true);
  jest.useRealTimers();
});

test('the offer to enrol stays away for some days after it was skipped', async () => {
  const skipped = (daysAgo: number) =>
    KeychainManager.getInstance().setItem(
      STORAGE_KEYS.LAST_BIOMETRIC_SKIPPED_TIMESTAMP,
      String(Date.now() - daysAgo * 86_400_000),
    );
  withSettings({ skipEnrollmentScreen: '7' });
  expect(await showEnrollmentScreenAfterSkip()).toBe(true);
  await skipped(6);
  expect(await showEnrollmentScreenAfterSkip()).toBe(false);
  await skipped(8);
  expect(await showEnrollmentScreenAfterSkip()).toBe(true);
});

test('a review is asked for by calendar days, and forgets the payment that it follows', async () => {
  const at = (day: number, hour: number, minute: number) => new Date(2025, 4, day, hour, minute);
  expect(shouldShowReviewPrompt(at(1, 23, 0), at(2, 0, 1), 1)).toBe(true);
  expect(shouldShowReviewPrompt(at(1, 0, 1), at(2, 23, 0), 2)).toBe(false);
  expect(shouldShowReviewPrompt(at(1, 0, 1), at(9, 0, 0), Number.NaN)).toBe(false);

  const actions = withConfigJs({});
  withSettings({ reviewPopupIntervalInDays: 30 });
  await showReviewPrompt();
  await showReviewPrompt();
  expect(phone.handedOver).toEqual([{ to: 'store review', what: null }]);
  expect(actions).toEqual([{ type: 'IS_PAYMENT_SUCCESS', payload: false }]);
});

test('updates that were put off are counted by version', async () => {
  const kept = JSON.stringify({ version: '1.0', count: 2 });
  await keyValueStore.setItem(STORAGE_KEYS.STORED_VERSION_COUNT, kept);
  expect([await getSkipCountForVersion('1.0'), await getSkipCountForVersion('1.1')]).toEqual([2, 0]);
  expect(await getSkipCountForVersion('1.0')).toBe(0);
});

test('the content picks the captcha and where features show', () => {
  expect(getCaptchaKey()).toBeUndefined();
  const keys = { captchaKey: 'classic', enterpriseCaptchaKey: 'enterprise' };
  withConfigJs({ captchaConfigs: keys });
  expect(getCaptchaKey()).toBe('classic');
  withConfigJs({
    captchaConfigs: { ...keys, enterpriseSupportedChannels: ['App'] },
    eSimConfigs: { enabled: true, enabledFlows: ['AppSimOnlyFlow'] },
  });
  expect([getCaptchaKey(), isESimEnabledForSimOnlyFlow()]).toEqual(['enterprise', true]);
  expect([['ios'], ['ios', 'android'], [], undefined].map(showFeatureForPlatform)).toEqual([
    false,
    true,
    false,
    false,
  ]);
});

test('the country of a phone is watched for customers who may have it, and who allow it', async () => {
  const flag = () => keyValueStore.getItem(STORAGE_KEYS.IS_LOCATION_SERVICE_ALLOWED);
  config.setContent({
    'app-meta': { [Config.ENV ?? '']: { locationService: [] } },
    whitelistLocationForUsers: ['emma@tuvora.example'],
  });
  await unableLocationServiceBasedonLocationFromConfig();
  expect(await flag()).toBe('false');
  await keyValueStore.setItem(STORAGE_KEYS.COUNTRY_CODE, 'GB');
  await KeychainManager.getInstance().setItem(STORAGE_KEYS.USER_EMAIL, 'emma@tuvora.example');
  await unableLocationServiceBasedonLocationFromConfig();
  expect(await flag()).toBe('true');

  // Emma signs out while a question about her still waits for the settings.
  jest.useFakeTimers();
  config.setContent({});
  const aboutEmma = unableLocationServiceBasedonLocationFromConfig();
  await jest.advanceTimersByTimeAsync(0);
  await KeychainManager.getInstance().removeItem(STORAGE_KEYS.USER_EMAIL);
  await unableLocationServiceBasedonLocationFromConfig();
  config.setContent({ whitelistLocationForUsers: ['emma@tuvora.example'] });
  await jest.advanceTimersByTimeAsync(6000);
  await aboutEmma;
  jest.useRealTimers();
  expect(await flag()).toBe('false');
});

test('the service that watches runs while position and messages are allowed', async () => {
  const isRunning = () => hasStartedLocationUpdatesAsync('BackgroundLocation');
  let granted: PermissionStatus = 'granted';
  const { ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
  type Answers = Awaited<ReturnType<typeof PermissionsAndroid.requestMultiple>>;
  // Android 12 asks nobody for the exact position alone.
  const answer = async (asked: Permission[]) =>
    ({ [ACCESS_FINE_LOCATION]: asked.includes(ACCESS_COARSE_LOCATION) ? granted : 'denied' }) as Answers;
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(answer);
  jest.useFakeTimers();
  startBackgroundServices();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await isRunning()).toBe(false);
  phone.granted.notifications = true;
  startBackgroundServices();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await isRunning()).toBe(true);
  granted = 'never_ask_again';
  startBackgroundServices();
  await jest.advanceTimersByTimeAsync(0);
  expect(await isRunning()).toBe(false);
  jest.useRealTimers();
});
