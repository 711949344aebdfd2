import { Config } from '@/common/config/config';
import type { Country } from '@/common/constants/countries';
import * as names from '@/common/constants/remoteConfigNames';
import { phoneOS } from '@/platform/device/os';
import { remoteConfig } from '@/platform/vendors/remoteConfig';

type CountryCode = string;

/** Switches of one environment. A list of countries says where a service runs. */
interface EnvironmentSettings {
  locationService?: CountryCode[];
  locationServiceDistanceCheck?: CountryCode[];
  biometricEnrollment?: CountryCode[];
  /** Offered everywhere unless the list is empty. */
  biometricLogin?: CountryCode[];
  clarity?: CountryCode[];
  bgLocationInfoPopup?: boolean;
  isReviewPopupEnabled?: boolean;
  reviewPopupIntervalInDays?: number;
  skipEnrollmentScreen?: number | string;
}

interface CountrySettings {
  showDanishVariant?: boolean;
}

interface VersionInfo {
  softVersion?: string;
  hardVersion?: string;
}

/** What the remote configuration holds, by environment and, deeper, by country. */
export interface RemoteConfigContent {
  'app-meta'?: Record<string, EnvironmentSettings & Partial<Record<Country, CountrySettings>>>;
  whitelistLocationForUsers?: string[];
  'versions-info-1'?: Record<string, Record<CountryCode, VersionInfo>>;
  'app-download-links'?: { ios?: string; android?: string };
}

const CONTENT = 'content';
const MAX_AGE_SECONDS = 3600;

/**
 * The switches that change without a new app. Until the first load has stored them every getter answers null; later
 * it answers nothing where a setting is missing.
 */
export class ConfigManager {
  private static instance: ConfigManager | undefined;
  private static content: RemoteConfigContent | undefined;

  static getInstance(): ConfigManager {
    ConfigManager.instance ??= new ConfigManager();
    return ConfigManager.instance;
  }

  /** Completes with the first fetch, and fails with it. The content is there a moment later. */
  async initRemoteConfigs(): Promise<void> {
    await remoteConfig.fetch(MAX_AGE_SECONDS);
    this.activate().catch(() => undefined);
  }

  private async activate() {
    remoteConfig.setDefaults({ tuvora_init: 'hello' });
    await remoteConfig.fetchAndActivate();
    this.setContent(JSON.parse(remoteConfig.getValue(CONTENT)));
  }

  setContent(content: RemoteConfigContent): void {
    ConfigManager.content = content;
  }

  private read<Value>(pick: (content: RemoteConfigContent) => Value): Value | null {
    return ConfigManager.content ? pick(ConfigManager.content) : null;
  }

  private setting<Name extends keyof EnvironmentSettings>(name: Name) {
    return this.read(
      (content) => content[names.AppMeta]?.[Config.ENV ?? '']?.[name] as EnvironmentSettings[Name],
    );
  }

  private version(name: keyof VersionInfo) {
    return this.read(
      (content) => content[names.VersionInfo1]?.[Config.ENV ?? '']?.[Config.countryCode ?? '']?.[name],
    );
  }

  allowedLocationService = () => this.setting(names.LocationService);
  allowedLocationServiceDistanceCheck = () => this.setting(names.LocationServiceDistanceCheck);
  allowedBiometricEnrollmentService = () => this.setting(names.BiometricEnrollment);
  allowedBiometricAuthenticationService = () => this.setting(names.BiometricLogin);
  whiteListedUsersLocationService = () => this.read((content) => content[names.WhitelistLocationForUsers]);
  isLocationAccessInfoPopupAllowed = () => this.setting(names.isLocationAccessInfoPopupAllowed);

  /** Below this version an update is offered. */
  softVersion = () => this.version(names.SoftVersion);
  /** Below this version an update is demanded. */
  hardVersion = () => this.version(names.HardVersion);
  /** The app's page in this phone's store. */
  downloadLink = () => this.read((content) => content[names.AppDownloadLinks]?.[phoneOS] ?? null);

  isReviewPopupEnabled = () => this.setting(names.isReviewPopupEnabled);
  reviewPopupIntervalInDays = () => this.setting(names.reviewPopupIntervalInDays);

  isClarityEnabled(country: string): boolean {
    const countries = this.setting(names.ClarityConfig);
    return Array.isArray(countries) && countries.includes(country);
  }

  isConfigContentAvailable = (): boolean => Boolean(ConfigManager.content?.[names.AppMeta]);

  getMaxNumberOfDaysForEnrollmentScreenSkip = (): number =>
    Number(this.setting(names.SkipEnrollmentScreen)) || 0;

  isDanishVariantEnabled = () =>
    this.read(
      (content) =>
        content[names.AppMeta]?.[Config.ENV ?? '']?.[Config.countryCode as Country]?.[
          names.showDanishVariant
        ],
    );
}
