import { createAppStore } from '@test/store';
import { waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { setAEMURL } from '@/common/config/countrySettings';
import type { Action, RootState } from '@/common/store/stateAccess';
import * as minor from '@/state/apiMinor';
import { fetchRecurringPromotionsDataRequest } from '@/state/apiOffers';
import * as purchase from '@/state/apiPurchase';
import * as user from '@/state/apiUser';
import type { RequestRecord } from '@/state/requests/requestRecords';

/*
 * Every request that the app can make, sent for a customer whom it suits. What it needs first goes before it. A new
 * request has to join the table before the types agree.
 */

/** Who sends it, and the requests in their order; the last one fills the record. */
type Case = [customer: keyof typeof numbers, ...Action[]];

const numbers = {
  emma: '447700900101',
  grace: '447700900103',
  jonas: '4915510010002',
  sanne: '31612345001',
  chloe: '33639980001',
  amelia: '447700900106',
} as const;

const of = (name: keyof typeof numbers) => ({ msisdn: numbers[name] });
const code = '123456';
const consent = {
  contactViaAfflicateMail: false,
  contactViaAfflicateSms: false,
  contactViaEmail: true,
  contactViaPhone: false,
  contactViaSms: true,
};

/** The code that went to the customer's e-mail address was right. */
const provedEmail = [
  user.sendOtpToEmailRequest({}),
  user.verifyEmailOTPRequest({ otpCode: code, captcha: '' }),
];

const apiUser: Record<keyof RootState['apiUser'], Case> = {
  login: ['emma', user.loginRequest({ email: 'emma@tuvora.example', password: 'Sandbox1!', captcha: '' })],
  optOutOfLocalAuthentication: ['emma', user.optOutOfLocalAuthenticationRequest()],
  userSession: ['emma', user.getUserSessionRequest()],
  logout: ['emma', user.logoutRequest()],
  guestLogin: ['emma', user.guestLoginRequest({ ...of('emma'), country: 'GB' })],
  CaptchaDetails: ['emma', user.captchaRequest()],
  emailValidation: ['emma', user.getEmailValidationRequest({ email: 'new@tuvora.example' })],
  resetPin: ['emma', user.getResetPinRequest(resetOf('emma'))],
  resetPassword: [
    'emma',
    user.getResetPinRequest(resetOf('emma')),
    user.resetPasswordRequest({ ...resetOf('emma'), resetPin: code, newPassword: 'Sandbox2!' }),
  ],
  changePassword: [
    'emma',
    user.changePasswordRequest({ oldPassword: 'Sandbox1!', newPassword: 'Sandbox2!' }),
  ],
  verifyOTP: [
    'emma',
    minor.sendSMSOTPRequest({ msisdn: '447700900199' }),
    user.verifyOTPRequest({ msisdn: '447700900199', otpCode: code }),
  ],
  verifyOTPGeneral: [
    'emma',
    minor.sendSMSOTPRequest(of('emma')),
    user.verifyOTPGeneralRequest({ ...of('emma'), otpCode: code }),
  ],
  verifyEmailOTP: ['emma', ...provedEmail],
  verifyPinForPuk: [
    'emma',
    minor.sendPinEmailForPukRequest({ ...of('emma'), captcha: '' }),
    user.verifyPinForPukRequest({ ...of('emma'), otpCode: code }),
  ],
  sendOtpToEmail: ['emma', user.sendOtpToEmailRequest({ flow: 'simSwap' })],

  userProfile: ['emma', user.getUserProfileRequest(of('emma'))],
  fullUserDetails: ['emma', user.getFullUserDetailsRequest()],
  marketPrederences: ['emma', user.updateMarketPreferencesRequest({ marketingPrefrences: consent })],
  changeName: ['emma', user.changeNameRequest({ customerName: { firstName: 'Em', lastName: 'Clarke' } })],
  changeEmail: [
    'emma',
    ...provedEmail,
    { type: 'CHANGE_EMAIL_REQUEST', payload: { newEmail: 'em@tuvora.example' } },
  ],
  isUserChangeEmailEligible: ['emma', user.isUserChangeEmailEligibleRequest()],
  createChangeEmail: [
    'emma',
    ...provedEmail,
    user.createUserChangeEmailRequest({ emailChangeRequestInput: { newEmail: 'em@tuvora.example' } }),
  ],
  updateAddress: [
    'emma',
    minor.sendSMSOTPRequest(of('emma')),
    user.verifyOTPGeneralRequest({ ...of('emma'), otpCode: code }),
    user.updateAddressRequest({ addresses: { city: 'Leeds' } }),
  ],
  findAddress: ['emma', user.findAddressRequest({ searchStrings: ['Baker Street'] })],
  splitAddress: ['emma', user.splitAddressRequest({ moniker: 'GB|1|12' })],

  dashboard: [
    'emma',
    user.getDashboardDataRequest({ isPrepaid: true, variables: { ...of('emma'), forceRefresh: false } }),
  ],
  dashboardOfOrder: [
    'emma',
    user.getDashboardOfOrderRequest({ isPrepaid: true, variables: { ...of('emma'), forceRefresh: false } }),
  ],
  activationStatus: ['emma', user.getActivationStatusRequest({ ...of('emma'), service: 'Mobile' })],
  multiMsisdnDetails: ['emma', user.getMultiMsisdnDetailsRequest()],
  nicknameData: ['emma', user.updateNicknameRequest({ ...of('emma'), nickname: 'Work' })],
  setMsisdnAsDefault: ['emma', user.setMsisdnAsDefaultRequest({ ...of('emma'), isDefault: true })],
  delinkMSISDN: ['emma', user.delinkMSISDNRequest(of('emma'))],
  valideMsisdnsForFmvno: ['amelia', user.validateMsisdnsForFmvnoMigrationRequest()],
  legalRegDetails: [
    'chloe',
    user.legalRegistrationRequest({
      ...of('chloe'),
      legalRegistrationInput: {
        addresses: [{ address2: '24', address1: 'Rue Mercière', postCode: '69002', city: 'Lyon' }],
        customer: {
          title: 'Ms',
          firstName: 'Chloé',
          lastName: 'Moreau',
          dateOfBirth: '1990-05-17T00:00:00.000Z',
          idType: 'Passport',
          idNumber: '12AB34567',
        },
        preferences: consent,
      },
    }),
  ],
  blockSim: ['emma', user.blockSimRequest(numbers.emma)],

  addOns: ['emma', user.getAddOnsRequest({ billingType: 'PREPAID' })],
  addOnsPostPaid: ['jonas', user.getAddOnsPostPaidRequest({ billingType: 'POSTPAID' })],
  allPostpayProductsWithPromotions: ['jonas', user.getAllPostpayProductsWithPromotionsRequest()],
  checkUserEligibility: ['emma', user.checkUserEligibilityRequest({ ...of('emma'), productId: '115003' })],
  checkPostPaidEligibility: ['jonas', user.checkPostPaidEligibilityRequest(of('jonas'))],
  purchaseEligibility: ['emma', user.getPurchaseEligibilityRequest(of('emma'))],
  verifyPurchaseSubscription: ['emma', user.verifyPurchaseSubscriptionRequest({ all: true })],
  changeExtraBoltonsStatus: [
    'sanne',
    user.changeExtraBoltonsStatusRequest({
      ...of('sanne'),
      contractId: 70001,
      statusId: 1,
      boltonOfferId: 136001,
    }),
  ],
  checkAutoRenewCardExpired: ['emma', user.checkAutoRenewCardExpiredRequest(of('emma'))],
  orderHistory: ['emma', user.getOrderHistoryRequest(of('emma'))],
  submitFreeOrder: ['emma', add('99999999', 'Free SIM'), user.submitFreeOrderRequest()],
  submitRenewableBoltonOrder: [
    'jonas',
    add('126300', 'Weltminuten'),
    user.submitRenewableBoltonOrderRequest(numbers.jonas),
  ],

  notificationMessages: ['emma', user.getNotificationInboxMessagesRequest()],
  inboxMessageNotifications: ['emma', user.fetchInboxMessageNotificationsRequest('')],
  updateNotificationMessages: [
    'emma',
    user.updateNotificationMessageStatusRequest({ id: 9000, isRead: true }),
  ],
  userNotificationToken: ['emma', user.updateUserNotificationTokenRequest({ token: 'push' })],
  faqUserFeedback: [
    'emma',
    user.faqUserFeedbackRequest({ feedbackDto: { page: 'help', isHelpful: true, channel: 'App' } }),
  ],
  redirectRewardsUrl: ['emma', user.fetchRewardsRedirectUrlRequest({ paymentCheckEnabled: true })],
  submitDynamicForm: [
    'emma',
    user.submitDynamicFormDataRequest({ url: `${Config.epcUrl}/forms/feedback`, data: new FormData() }),
  ],

  contractInformation: ['jonas', user.fetchContractInformationRequest(of('jonas'))],
  userCurrentPlan: ['jonas', user.getUserCurrentPlanRequest(of('jonas'))],
  userPostpaidStatus: ['jonas', user.getUserPostpaidStatusRequest()],
  getRententionDetails: ['jonas', user.getRententionDetailsRequest(of('jonas'))],
  getMultiRetentionDetails: ['jonas', user.getMultiRententionDetailsRequest()],
  verifyContractCancellation: [
    'jonas',
    user.verifyContractCancellationRequest({ ...of('jonas'), portout: false }),
  ],
  submitCancellation: [
    'jonas',
    user.submitCancellationRequest({ url: '/api/v1/schedule-contract-cancellation', body: of('jonas') }),
  ],
  usageHistorySettings: ['emma', user.getUsageHistorySettingsRequest()],
  updateUsageHistorySettings: [
    'emma',
    minor.sendSMSOTPRequest(of('emma')),
    user.verifyOTPGeneralRequest({ ...of('emma'), otpCode: code }),
    user.updateUsageHistorySettingsRequest({ setting: 'SHORTEN' }),
  ],
};

const newSim = { ...of('emma'), productId: 'ESIM', reason: 'LOST' };

const apiMinor: Record<keyof RootState['apiMinor'], Case> = {
  overallReviews: ['emma', minor.getOverallReviewsRequest()],
  trustedReviews: ['emma', minor.getTrustedReviewsRequest()],
  topupData: ['emma', minor.getTopUpDataRequest({ channelName: 'App', countryCode: 'GB' })],
  getPayAsYouGoOffers: ['sanne', minor.getPayAsGoOffersRequest()],
  getNlPrepaidOffers: ['sanne', minor.getPrepaidNlOffersRequest()],
  getCustomerRaf: ['emma', minor.getCustomerRafRequest({ crmId: 'crm-101' })],
  getCustomerRafDetails: ['emma', minor.getCustomerRafDetailsRequest({})],
  updateCustomerRaf: [
    'emma',
    minor.updateCustomerRafRequest({ crmId: 'crm-101', isFriendReferralUsed: true }),
  ],

  changePlanData: ['jonas', minor.getChangePlanDataRequest(of('jonas'))],
  autoPlan: ['emma', minor.setAutoPlanRequest({ ...of('emma'), planId: '110015', isAutoRenew: true })],
  callUpdateRecurring: [
    'emma',
    minor.callUpdateRecurringTopupRequest({ ...of('emma'), isActive: true, topupAmount: 10, cap: 30 }),
  ],
  smsOTP: ['emma', minor.sendSMSOTPRequest(of('emma'))],
  sendPinEmailPuk: ['emma', minor.sendPinEmailForPukRequest({ ...of('emma'), captcha: '' })],
  dunningState: ['sanne', minor.getNlDunningRequest(of('sanne'))],
  contractSummaryPdf: ['jonas', minor.getGenerateContractSummaryPdfRequest({ bundleId: 122025, addons: [] })],
  contractEndingDate: [
    'jonas',
    minor.sendSMSOTPRequest(of('jonas')),
    user.verifyOTPGeneralRequest({ ...of('jonas'), otpCode: code }),
    minor.getContractEndingDateRequest(of('jonas')),
  ],
  updateBannerClick: ['emma', minor.postUpdateBannerClickRequest({ ...of('emma'), rewardType: '1' })],
  activityHistory: ['emma', minor.getActivityHistoryRequest({ ...of('emma'), startDate: '2026-01-01' })],
  postNlAddressSearchResult: [
    'sanne',
    minor.postNlAddressSearchRequest({ postalCode: '3511AE', houseNumber: '101' }),
  ],

  submitPrfm: [
    'emma',
    minor.submitPrfmSimSwapeRequest({ customer: of('emma') } as Parameters<
      typeof minor.submitPrfmSimSwapeRequest
    >[0]),
  ],
  getPrfmRequest: ['emma', minor.getPrfmSimSwapeRequest()],
  submitMsisdnValidateSimSwapRequest: ['emma', minor.submitMsisdnValidateForSimSwapRequest(of('emma'))],
  simReplacementSubmittedOrder: ['emma', minor.simReplacementSubmittedOrderRequest(newSim)],
  getCurrentSimSwapRequest: ['emma', minor.getCurrentSimSwapRequestRequest()],
  addSimSwapProduct: [
    'emma',
    minor.addSimSwapProductRequest({
      variable: { productInput: { ...of('emma'), product: { sku: 'ESIM', name: 'SIM Replacement' } } },
      selectedSim: { ...of('emma'), selectedSimType: 'ESIM' },
    }),
  ],
  activateIdleSimReplacement: [
    'emma',
    minor.simReplacementSubmittedOrderRequest(newSim),
    minor.activateIdleSimReplacementRequest({
      ...of('emma'),
      pukCode: '12345678',
      iccId: '8944100000000001',
      orderType: 'ESIM',
      orderId: 'SIM1001',
    }),
  ],

  validateMsisdnForFmvnoMigrationEsim: [
    'amelia',
    minor.validateMsisdnForFmvnoMigrationEsimRequest({ isESimFlow: true }),
  ],
  createFmvnoPortIn: ['amelia', minor.createFmvnoPortInEsimMigrationRequest(of('amelia'))],
  validatePortIn: ['emma', minor.validatePortInRequest(of('emma'))],
  validatePortInPac: [
    'emma',
    minor.validatePortInPacRequest({
      msisdn: '447911123456',
      pacCode: 'ABC123456',
      portInDate: '2030-01-02',
    }),
  ],
  portIns: ['emma', minor.getPortInsRequest(of('emma'))],
  portInTempMsisdnCreation: [
    'emma',
    minor.sendSMSOTPRequest(of('emma')),
    user.verifyOTPGeneralRequest({ ...of('emma'), otpCode: code }),
    minor.portInTempMsisdnCreationRequest({
      PortInDataInput: {
        requestedMsisdn: '447911123456',
        requestedDate: '2030-01-02',
        pacCode: 'ABC123456',
        temporaryMsisdn: numbers.emma,
      },
    }),
  ],
};

const apiPurchase: Record<Exclude<keyof RootState['apiPurchase'], 'cart'>, Case> = {
  paymentMethods: ['emma', purchase.getPaymentMethodsRequest()],
  defaultPaymentMethod: [
    'emma',
    purchase.setPaymentMethodDefaultRequest({
      paymentDetail: {
        recurringReference: 'crm-101-card',
        cpaStatus: true,
        cpaType: 'partial',
        dateOfSignature: '2026-01-01T10:00:00.000Z',
        paymentMethod: { brand: 'visa', identifier: '1111' },
      },
    }),
  ],
  setPaymentMethod: [
    'emma',
    purchase.apiPurchaseActions.setPaymentMethodsRequest({ paymentMethod: { type: 'scheme', brand: 'mc' } }),
  ],
  deletePaymentMethod: [
    'emma',
    purchase.deletePaymentMethodRequest({ paymentDetailId: 'crm-101-card', keepInSaved: false }),
  ],
  changeDePaymentAccount: [
    'jonas',
    purchase.changeDePaymentAccountRequest({
      paymentDetails: { paymentMethod: { type: 'sepadirectdebit', iban: 'DE02120300000000202051' } },
    }),
  ],
  fetchPaymentMethodUpdate: [
    'sanne',
    purchase.fetchPaymentMethodUpdateRequest(
      '/api/v1/shopper-redirect/pm-update?orderRef=1&redirectResult=x',
    ),
  ],
  checkPayWithInvoice: ['jonas', purchase.checkPayWithInvoiceRequest(numbers.jonas)],
  payWithInvoice: ['jonas', add('126003', 'Einmalig 3 GB'), purchase.payWithInvoiceRequest(numbers.jonas)],
  requestSims: ['emma', purchase.getSimsRequest()],
  changePlan: [
    'jonas',
    purchase.changePlanRequest({ ...of('jonas'), existingPlan: 122025, newPlan: 122050 }),
  ],
  activateRetention: [
    'jonas',
    purchase.fetchActivateRetentionRequest({ contractId: 70002, offerId: '122050', addons: [] }),
  ],
  queuePlan: ['emma', purchase.setQueuePlanRequest({ ...of('emma'), planId: '110030' })],
  saveJourneyData: [
    'sanne',
    purchase.saveJourneyDataRequest({ ...of('sanne'), product: {} } as Parameters<
      typeof purchase.saveJourneyDataRequest
    >[0]),
  ],
  duplicatePurchase: ['emma', purchase.checkDuplicatePurchaseRequest({ ...of('emma'), timeWindowHours: 24 })],
};

const apiOffers: Record<keyof RootState['apiOffers'], Case> = {
  recurringPromotions: ['emma', fetchRecurringPromotionsDataRequest()],
};

function resetOf(name: keyof typeof numbers) {
  return {
    msisdn: numbers[name],
    email: `${name}@tuvora.example`,
    notificationType: 'EMAIL_ADDRESS',
    countrycode: 'GB',
    captcha: '',
  } as const;
}

function add(sku: string, name: string): Action {
  const plan = { id: sku, planName: name };
  return purchase.addToCartRequest({ variables: { productInput: { product: { sku, name } } }, plan });
}

describe.each(Object.entries({ apiUser, apiMinor, apiPurchase, apiOffers }))('%s', (slice, cases) => {
  it.each(Object.entries<Case>(cases))('%s is answered', async (key, [name, ...requests]) => {
    const address = 'http://localhost:4400/sandbox/sign-in';
    const signedIn = await fetch(address, { method: 'POST', body: JSON.stringify({ name }) });
    Config.countryCode = (await signedIn.json()).country;
    setAEMURL(Config.countryCode);
    const store = createAppStore();
    const records = () =>
      [slice, 'apiMinor', 'apiUser', 'apiPurchase'].flatMap((each) =>
        Object.values<RequestRecord>(store.getState()[each as 'apiUser']),
      );
    for (const request of requests) {
      store.dispatch(request);
      await waitFor(() => expect(records().map(({ status }) => status)).not.toContain('loading'));
    }
    const record = store.getState()[slice as 'apiUser'][key as 'login'];
    expect({ status: record.status, message: record.message, code: record.code }).toMatchObject({
      status: 'success',
    });
    expect(record.data).toBeDefined();
  });
});
