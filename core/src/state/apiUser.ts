import { contracts } from './apiUser/contracts';
import { messages } from './apiUser/messages';
import { numbers } from './apiUser/numbers';
import { offers } from './apiUser/offers';
import { profile } from './apiUser/profile';
import { signIn } from './apiUser/signIn';
import { requestRecords } from './requests/requestRecords';

/** What the account holds, and everything that a signed-in customer asks of it. */
const slice = requestRecords(
  'apiUser',
  { ...signIn, ...profile, ...numbers, ...offers, ...messages, ...contracts },
  { clearedAtSignOut: true },
);

declare module '@/common/store/stateAccess' {
  interface RootState {
    apiUser: typeof slice.start;
  }
}

/** Where the PIN for a new password goes. */
export const RESET_VIA_MOBILE = 'MOBILE_NUMBER';
export const RESET_VIA_EMAIL = 'EMAIL_ADDRESS';

export const apiUserActionTypes = { ...slice.types, RESET_VIA_MOBILE, RESET_VIA_EMAIL };
export const { actions: apiUserActions, reducer: apiUserReducer, tasks: apiUserTasks } = slice;

export const {
  loginRequest,
  loginIdle,
  optOutOfLocalAuthenticationRequest,
  getUserSessionRequest,
  getUserSessionIdle,
  logoutRequest,
  guestLoginRequest,
  captchaRequest,
  getEmailValidationRequest,
  getResetPinRequest,
  resetPasswordRequest,
  changePasswordRequest,
  verifyOTPRequest,
  verifyOTPGeneralRequest,
  verifyEmailOTPRequest,
  verifyPinForPukRequest,
  sendOtpToEmailRequest,
  getUserProfileRequest,
  getFullUserDetailsRequest,
  updateMarketPreferencesRequest,
  changeNameRequest,
  isUserChangeEmailEligibleRequest,
  createUserChangeEmailRequest,
  updateAddressRequest,
  findAddressRequest,
  splitAddressRequest,
  getDashboardDataRequest,
  getDashboardOfOrderRequest,
  getActivationStatusRequest,
  getMultiMsisdnDetailsRequest,
  getMultiMsisdnDetailsIdle,
  updateNicknameRequest,
  setMsisdnAsDefaultRequest,
  delinkMSISDNRequest,
  validateMsisdnsForFmvnoMigrationRequest,
  legalRegistrationRequest,
  blockSimRequest,
  getAddOnsRequest,
  getAddOnsPostPaidRequest,
  getAllPostpayProductsWithPromotionsRequest,
  checkUserEligibilityRequest,
  checkPostPaidEligibilityRequest,
  checkPostPaidEligibilityIdle,
  getPurchaseEligibilityRequest,
  getPurchaseEligibilityIdle,
  verifyPurchaseSubscriptionRequest,
  changeExtraBoltonsStatusRequest,
  checkAutoRenewCardExpiredRequest,
  getOrderHistoryRequest,
  submitFreeOrderRequest,
  submitRenewableBoltonOrderRequest,
  getNotificationInboxMessagesRequest,
  fetchInboxMessageNotificationsRequest,
  updateNotificationMessageStatusRequest,
  updateNotificationMessageStatusIdle,
  updateUserNotificationTokenRequest,
  faqUserFeedbackRequest,
  fetchRewardsRedirectUrlRequest,
  submitDynamicFormDataRequest,
  fetchContractInformationRequest,
  getUserCurrentPlanRequest,
  getUserPostpaidStatusRequest,
  getRententionDetailsRequest,
  getMultiRententionDetailsRequest,
  verifyContractCancellationRequest,
  submitCancellationRequest,
  getUsageHistorySettingsRequest,
  updateUsageHistorySettingsRequest,
} = apiUserActions;
