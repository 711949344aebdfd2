import { GLOBAL_CONFIG_KEY_CONSTANTS } from '@/common/constants/appValues';
import { eSIM_FOR_SIMO_FLOW } from '@/common/constants/contentValues';
import { getConfigJs } from '@/common/store/configJs';
import { phoneOS } from '@/platform/device/os';

/* Switches that the country's content gives. */

/** The site key of the app's captcha. */
export function getCaptchaKey(): string | undefined {
  const { captchaConfigs } = getConfigJs();
  const isEnterprise = captchaConfigs?.enterpriseSupportedChannels?.includes('App');
  const { ENTERPRISE_APP_RECAPTCH_KEY, V2_APP_RECAPTCHA_KEY } = GLOBAL_CONFIG_KEY_CONSTANTS;
  return captchaConfigs?.[isEnterprise ? ENTERPRISE_APP_RECAPTCH_KEY : V2_APP_RECAPTCHA_KEY] as
    | string
    | undefined;
}

export const isAppTrackingEnabledFromBackend = (): boolean =>
  getConfigJs().appFeatureFlags?.trackingFromBackend ?? false;

export const isPurchaseEligibilityCheckEnabled = (): boolean =>
  getConfigJs().applicationConfigs?.purchaseEligibilityConfig?.enabled ?? false;

export function isESimEnabledForSimOnlyFlow(): boolean {
  const { eSimConfigs } = getConfigJs();
  return eSimConfigs?.enabled === true && (eSimConfigs.enabledFlows?.includes(eSIM_FOR_SIMO_FLOW) ?? false);
}

/** Whether a list of "ios" and "android" names this phone. */
export const showFeatureForPlatform = (platforms: readonly string[] | undefined = []): boolean =>
  Array.isArray(platforms) && platforms.includes(phoneOS);
