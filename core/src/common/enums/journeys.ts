/** Where sign-in and registration lead on to. */
export const LoginFlowIdentifier = {
  ADD_ON: 'add_on_flow',
  TOP_UP: 'top_up_flow',
  SIM_ONLY: 'sim_only_flow',
  CURRENT_OFFERS: 'current_offers',
  ADD_TO_CART: 'add_to_cart_flow',
  FREE_SIM: 'free_sim_flow',
  DASHBOARD: 'dashboard',
  POSTPAID: 'postpaid',
  USER_PROFILE: 'user_profile',
  CHANGE_OWNER: 'change_owner',
  PREPAID: 'prepaid_flow',
  REGISTRATION: 'registration',
  LOGIN_WITHOUT_MSISDN: 'login_without_msisdn',
} as const;

export const ScreenIdentifierEnum = {
  ORDER_DETAILS: 'order-details',
  SHIPPING_DETAILS_FORM: 'shipping_details_screen',
  PERSONAL_DETAILS_FORM: 'personal_details_screen',
  FREE_SIM_DETAILS_FORM: 'freesim_details_screen',
  UK_FMVNO_FLOW: 'fmvno_personal_details_screen',
  SIM_SWAPE_FORM: 'sim_swape_form',
  LOGIN_FORM: 'UserLogin',
  TUVDETAILS: 'tuvoraConnectedDatails',
  legalRegistrationPersonalDetails: 'Legal Registration',
} as const;

export const SendOtpFlow = {
  STAND_ALONE_PORT_IN: 'standAlonePortIn',
} as const;

export const ESMigrationFlow = {
  fmvnoMigrationESim: 'fmvnoMigrationESim',
} as const;

export const ContractInfo = {
  flow: 'postpaidContractEndingDate',
  dateFormat: 'Do [of] MMMM YYYY',
} as const;

export const UsageHistorySettings = {
  FlowType: 'usage_history_settings',
  Off: 'OFF',
  Full: 'FULL',
  Shorten: 'SHORTEN',
} as const;

export const AppFlows = {
  APP_FMVNO_ESIM_REPLACEMENT: 'AppFmvnoESimReplacement',
} as const;

export const FeedbackChannel = {
  esimmigration: 'esimmigration',
  esimselection: 'esimselection',
} as const;

export const OtpInputLength = {
  five: 5,
  six: 6,
} as const;

export const BiometricChallengePurpose = {
  ENROLLMENT: 'enrollment',
  LOGIN: 'login',
} as const;

export const BiometericEnrollmentStatus = {
  ENROLLED: 'enrolled',
  NOT_ENROLLED: 'not_enrolled',
} as const;

/** Journeys that may end with a survey. */
export const SurveyFlow = {
  AppRoamingAddOn: 'AppRoamingAddOn',
  AppSimOnlyFlow: 'AppSimOnlyFlow',
  AppTopUp: 'AppTopUp',
  AppAddOns: 'AppAddOns',
  AppFreeSim: 'AppFreeSim',
  AppDashboard: 'AppDashboard',
  AppAutoRenewDisable: 'AppAutoRenewDisable',
  AppPortIn: 'AppPortIn',
  AppSimSwap: 'AppSimSwap',
  AppEsimMigration: 'AppEsimMigration',
  AppPaymentMethod: 'AppPaymentMethod',
  AppPaymentHistory: 'AppPaymentHistory',
  AppPersonalDetails: 'AppPersonalDetails',
  AppShopMenu: 'AppShopMenu',
  AppCartRemoveProduct: 'AppCartRemoveProduct',
  AppNewUsageHistory: 'AppNewUsageHistory',
} as const;

/** Where a purchase began. */
export const StartJourneyTouchPoint = {
  Dashboard: 'dashboard',
  ShopNow: 'shopnow',
} as const;

/** Entry points of purchases, as analytics calls them. */
export const JourneyName = {
  topup: 'topup',
  dashboardRoamingBanner: 'dashboard_roaming_banner',
  dashboardRoamingButton: 'dashboard_roaming_button',
  dashboardRoamingTile: 'dashboard_roaming_tile',
  shopNowRoaming: 'shopnow_roaming',
  dashboardAddSimBanner: 'dashboard_addsim_banner',
  shopNowAddSim: 'shopnow_addsim',
} as const;
