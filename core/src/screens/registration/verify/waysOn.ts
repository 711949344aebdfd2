import { APP_CONFIG } from '@/common/config/config';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { dispatch } from '@/common/store/stateAccess';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { SecureEnclaveService } from '@/screens/signIn/device/SecureEnclaveService';
import { LogoutManager } from '@/screens/signIn/LogoutManager';
import { endLocationAfterLogout } from '@/screens/signIn/locationAfterLogin';
import { isBiometricsOffered, openDashboard } from '@/screens/signIn/login/completeLogin';
import type { VerifyPhoneRouteParams } from './verifyPhoneParams';

/** Leaves for the tabs without linking a number. */
export function toDashboardScreen(navigation: Navigation) {
  TemporaryMemory.getInstance().isNumberCheckPutOff = true;
  dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
  goHome(navigation);
}

export async function leaveSignedOut() {
  await LogoutManager.getInstance().clearAllStoragesForLogout();
  if (APP_CONFIG.forceLogin) moveTo(navigationRef, 'reset', ScreenMap.UserLogin);
  else goHome(navigationRef);
  void endLocationAfterLogout();
}

interface Link extends Pick<VerifyPhoneRouteParams, 'flow' | 'fromPostpaid'> {
  crmId?: string;
  country: string;
}

/** Once the account has the number: back to the order, to the offer of biometrics, or to the dashboard. */
export async function goOnWithNumber(navigation: Navigation, { flow, fromPostpaid, crmId, country }: Link) {
  TemporaryMemory.getInstance().isNumberCheckPutOff = false;
  if (fromPostpaid) {
    // The checkout lies only in the tabs, and this page may lie over them.
    moveTo(navigation, 'back');
    moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen);
    return;
  }
  const isFirstLink =
    flow === LoginFlowIdentifier.REGISTRATION || flow === LoginFlowIdentifier.LOGIN_WITHOUT_MSISDN;
  // An enrolment attests the device itself where this has failed.
  if (isFirstLink && crmId) await SecureEnclaveService.attestDevice(crmId).catch(() => undefined);
  if (isFirstLink && (await isBiometricsOffered(country).catch(() => false))) {
    moveTo(navigation, 'reset', ScreenMap.BiometricEnrollmentScreen);
  } else openDashboard(navigation);
}
