/** Paths of the REST back end, below `Config.epcUrl`. */

export const ApiAggregatorUrls = {
  simswapePrfmRequest: '/api/v1/sim-swap/prfm-request',
  simswapeGetPrfmRequest: '/api/v1/sim-swap/get-prfm-request',
  payWithInvoiceUrl: '/payment/pay-with-invoice/submit',
  checkPayWithInvoiceUrl: '/payment/pay-with-invoice/validate',
  simSwapMsisdnValidateRequest: '/api/v1/user/verify/msisdn',
  simReplacementSubmitOrder: '/api/v1/sim-replacement/submit-order',
  requestDeviceAttestationChallenge: '/auth/register-device',
  verifyDeviceAttestation: '/auth/device-attestation/verify',
  getUserPaymentMethodsUrl: '/api/v1/user/payment-methods',
  getUserPostpaidStatus: '/user/contracts/pp-dunning-status',
  getActivityHistory: '/api/v1/user/activity-history',
  purchaseEligibilityUrl: '/api/v1/user/purchase-eligibility',
  getMultiRetentionDetailsUrl: '/user/contracts/retention-details',
  getUserCurrentPlanUrl: ({ msisdn }: { msisdn: string }) =>
    `/api/v1/user/current-plan?msisdn=${encodeURIComponent(msisdn)}`,
  getSaveJourneyUrl: '/api/v1/user/save-journey-data',
  checkDuplicatePurchase: '/api/v1/cart/duplicate-purchase',
} as const;

export const SUBMIT_FREE_ORDER_URL = '/api/v1/payment/submit-order';
export const SUBMIT_RENEWABLE_BOLTON_ORDER_URL = '/payment/boltons/recurring/submit';
export const CHANGE_SEPA_TO_SEPA_PAYMENT_URL = '/user/postpaid/payment-methods/update';
export const FETCH_PAYMENT_METHOD_UPDATE_URL = '/api/v1/shopper-redirect/pm-update';
export const FETCH_USAGE_HISTORY_SETTINGS_URL = '/api/v1/user/usage-history/settings';
export const FETCH_CONTRACT_INFORMATION_URL = '/user/contracts/ui-info';
export const VERIFY_CONTRACT_CANCELLATION_URL = '/api/v1/verify-contract-cancellation';
export const SCHEDULE_CONTRACT_CANCELLATION_URL = '/api/v1/schedule-contract-cancellation';
export const CONTRACT_END_CS_EMAIL_URL = '/api/v1/contract-end-cs-email';
export const CONTRACT_WITHDRAWAL_URL = '/api/v1/contract-withdrawal';
export const BLOCK_SIM_URL = '/api/v1/sim-replacement/update-claim-lost';
export const VERIFY_PURCHASE_SUBSCRIPTION_URL = '/api/v1/user/verify/purchase-subscription';
export const FETCH_INBOX_NOTIFICATIONS_URL = '/api/v1/notifications';
