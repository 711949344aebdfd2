import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { isStringNotEmpty } from '@/common/format/values';
import {
  isBiometricEnabledForEnrollment,
  showEnrollmentScreenAfterSkip,
  unableBiometricServiceBasedonLocationFromConfig,
} from '@/common/remote/biometricGates';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { SignedInAccount } from '@/gateway/graphql/documents/session';
import { enableLoginBellAnimation, updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import {
  askForRunningContract,
  continueContractOrder,
  isOrderingContract,
} from '@/screens/signIn/contractOrder';
import { isEnrolledHere } from '@/screens/signIn/device/enrollment';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { startLocationAfterLogin } from '@/screens/signIn/locationAfterLogin';
import { clearAllTempUserDetails, customer } from '@/state/user/customer';
import { changeCountry } from '@/state/user/place';
import { askForFirstData } from '@/state/user/selectedNumber';
import { selectCustomer } from '@/state/user/useCustomer';

/** Opens the page that comes after a sign-in. */
type NextPage = (navigation: Navigation) => void;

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
  const { number } = selectCustomer(getState());
  if (number) askForFirstData(number);
  startLocationAfterLogin();
  dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  goHome(navigation);
};

async function navigateAsPerCurrentFlow(country: string): Promise<NextPage> {
  const isOffered = await isBiometricsOffered(country);
  const isOrdering = isOrderingContract();
  if (isOrdering) await askForRunningContract();
  await inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
  if (isOffered) return (navigation) => moveTo(navigation, 'navigate', ScreenMap.BiometricEnrollmentScreen);
  return isOrdering ? continueContractOrder : openDashboard;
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
  const { crmId, jwtToken, msisdn } = account;
  const country = account.country || Config.countryCode || '';
  const phone = msisdn?.[0] ?? '';
  if (country) await changeCountry(country, { isLogin: true });
  await SecureEnclaveService.storeJwtToken(crmId, jwtToken);
  await setUserEmailInStorage(emailId);

  const logs = LogsManager.getInstance();
  logs.logUserCRMID(crmId);
  logs.logUserProperties({ emailId, phone, crmId });

  if (msisdn && !isStringNotEmpty(phone)) return undefined;
  // Here no order goes on: what a guest has entered for one must not go with this account's payments.
  clearAllTempUserDetails();
  customer.signedIn({ ...account, email: emailId });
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
