/** Names of the settings in the remote configuration. */

export const AppMeta = 'app-meta';
export const LocationService = 'locationService';
export const LocationServiceDistanceCheck = 'locationServiceDistanceCheck';
export const BiometricEnrollment = 'biometricEnrollment';
export const BiometricLogin = 'biometricLogin';
export const isLocationAccessInfoPopupAllowed = 'bgLocationInfoPopup';
export const isReviewPopupEnabled = 'isReviewPopupEnabled';
export const reviewPopupIntervalInDays = 'reviewPopupIntervalInDays';
export const ClarityConfig = 'clarity';
export const SkipEnrollmentScreen = 'skipEnrollmentScreen';
export const showDanishVariant = 'showDanishVariant';
export const VersionInfo1 = 'versions-info-1';
export const SoftVersion = 'softVersion';
export const HardVersion = 'hardVersion';
export const AppDownloadLinks = 'app-download-links';
export const WhitelistLocationForUsers = 'whitelistLocationForUsers';
