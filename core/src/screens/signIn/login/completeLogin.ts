import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import {
  defaultDKLang,
  defaultFallbackLanguageCode,
  languageCodeListCountryWise,
} from '@/common/constants/languages';
import { NO_NUMBER } from '@/common/constants/markers';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { isStringNotEmpty } from '@/common/format/values';
import { changeLanguage, getLanguageCode } from '@/common/locales/language';
import {
  isBiometricEnabledForEnrollment,
  showEnrollmentScreenAfterSkip,
  unableBiometricServiceBasedonLocationFromConfig,
} from '@/common/remote/biometricGates';
import { ConfigManager } from '@/common/remote/ConfigManager';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch } from '@/common/store/stateAccess';
import { fetchConfigContentRequest } from '@/content/aemOffers';
import { fetchAllContentAgain } from '@/content/reload';
import type { SignedInAccount } from '@/gateway/graphql/documents/session';
import { enableLoginBellAnimation, updateCurrentFlow, updateUser } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { applyAccountCountry } from '@/screens/signIn/applyAccountCountry';
import { continueContractOrder, isOrderingContract } from '@/screens/signIn/contractOrder';
import { isEnrolledHere } from '@/screens/signIn/device/enrollment';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { startLocationAfterLogin } from '@/screens/signIn/locationAfterLogin';

/** Opens the page that comes after a sign-in. */
type NextPage = (navigation: Navigation) => void;

/** Keeps the customer's language where the account's country has it, else takes English. Denmark may insist on Danish. */
async function updateLanguageOnCountry(country: string) {
  const offered: readonly string[] =
    (languageCodeListCountryWise as Partial<Record<string, readonly string[]>>)[country] ?? [];
  const current = await getLanguageCode();
  const own = offered.includes(current) ? current : defaultFallbackLanguageCode;
  const language = ConfigManager.getInstance().isDanishVariantEnabled() ? defaultDKLang : own;
  await changeLanguage(language);
  await inKeyValueStore.write(STORAGE_KEYS.LANGUAGE_CODE, language);
}

/** Content is in the language and from the host of the country, so all of it is due again. */
async function changeContent(country: string) {
  await updateLanguageOnCountry(country);
  dispatch(fetchAllContentAgain());
  dispatch(fetchConfigContentRequest({ country: country.toLowerCase() }));
}

/** What the phone knows comes first: the settings may be on their way still, and most customers needn't wait for them. */
export async function isBiometricsOffered(country: string): Promise<boolean> {
  const isPossible = await SecureEnclaveService.isHardwareAttestationSupported().catch(() => false);
  return (
    isPossible &&
    !(await isEnrolledHere()) &&
    (await unableBiometricServiceBasedonLocationFromConfig(country)) &&
    isBiometricEnabledForEnrollment() &&
    (await showEnrollmentScreenAfterSkip())
  );
}

/** The tabs of a signed-in customer. */
export const openDashboard: NextPage = (navigation) => {
  startLocationAfterLogin();
  dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  moveTo(navigation, 'reset', ScreenMap.DashboardScreen);
};

async function navigateAsPerCurrentFlow(country: string): Promise<NextPage> {
  const isOffered = await isBiometricsOffered(country);
  await inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
  if (isOffered) return (navigation) => moveTo(navigation, 'navigate', ScreenMap.BiometricEnrollmentScreen);
  return isOrderingContract() ? continueContractOrder : openDashboard;
}

/**
 * Sets the app up for the customer who has signed in, and answers the way on: to their tabs, to the contract that they
 * were ordering, to the offer of biometrics, or to the check of a first number. Nothing when the account has a number
 * that can't be read.
 */
export async function updateLoginData(
  account: SignedInAccount,
  emailId: string,
): Promise<NextPage | undefined> {
  const { crmId, enrollmentStatus, jwtToken, msisdn } = account;
  const country = account.country || Config.countryCode || '';
  const phone = msisdn?.[0] ?? '';
  if (account.country) {
    applyAccountCountry(country);
    await inKeyValueStore.write(STORAGE_KEYS.COUNTRY_CODE, country);
  }
  // The way on doesn't wait for the content.
  changeContent(country);
  await SecureEnclaveService.storeJwtToken(crmId, jwtToken);
  await setUserEmailInStorage(emailId);

  const logs = LogsManager.getInstance();
  logs.logUserCRMID(crmId);
  logs.logUserProperties({ emailId, phone, crmId });

  if (msisdn && !isStringNotEmpty(phone)) return undefined;
  dispatch(
    updateUser({
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId,
      phone: phone || NO_NUMBER,
      crmId,
      msisdns: msisdn ?? [],
      enrollmentStatus,
    }),
  );
  if (!msisdn) {
    return (navigation) =>
      moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
        email: emailId,
        hideCountryLogout: false,
        currentCountry: country,
        defaultCountry: country,
        flow: LoginFlowIdentifier.LOGIN_WITHOUT_MSISDN,
      });
  }
  dispatch(enableLoginBellAnimation(true));
  return navigateAsPerCurrentFlow(country);
}
