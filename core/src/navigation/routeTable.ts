import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { ErrorPayments } from '@/common/constants/payments';
import type { Dynamic } from '@/common/types/dynamic';
import { Introduction } from '@/screens/signIn/Introduction';
import { Login } from '@/screens/signIn/Login';
import type { ScreenMap } from './routes';

/**
 * Where each screen can be opened. A letter stands for a navigator:
 *
 * - `C` the second tab, whose first page depends on the country and the customer
 * - `D` the first tab of a signed-in customer (dashboard)
 * - `H` the first tab of a guest (home)
 * - `M` the More tab
 * - `S` the shop tab
 * - `R` over the tabs
 *
 * A screen that asks for another gets it in its own navigator when that has it, so the tab bar stays; else over
 * the tabs. Each screen is loaded when it is first opened.
 */
export type Place = 'C' | 'D' | 'H' | 'M' | 'S' | 'R';

// biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own.
type Screen = ComponentType<any>;

export interface Route {
  places: string;
  load(): Promise<Screen>;
  options?: NativeStackNavigationOptions;
  /** For a screen that owes its caller an answer: gives it where the screen is left before its code has come. */
  onAbandoned?(props: Dynamic): void;
}

const route = (
  places: string,
  load: () => Promise<Screen>,
  options?: NativeStackNavigationOptions,
): Route => ({
  places,
  load,
  options,
});

/** Lies over the page that opened it. */
const overlay: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
};

export const routeTable: Record<keyof typeof ScreenMap, Route> = {
  // A start begins here, and may lead to the login at once: their code comes with the app's.
  IntroductionScreen: route('CDHMSR', async () => Introduction),
  WelcomeScreen: route('R', () =>
    import('@/screens/signIn/WelcomeScreen').then((module) => module.WelcomeScreen),
  ),
  UserLogin: route('R', async () => Login),
  RegisterScreen: route('R', () =>
    import('@/screens/registration/Register').then((module) => module.Register),
  ),
  LoginScreen: route('CDHMSR', () =>
    import('@/screens/signIn/LoginScreen').then((module) => module.LoginScreen),
  ),
  OrderDetailScreen: route('CDHMS', () =>
    import('@/screens/checkout/OrderDetails').then((module) => module.OrderDetails),
  ),
  HomeScreen: route('CDHS', () => import('@/screens/shop/Home').then((module) => module.Home)),
  TopUpCreditScreen: route('CDHMSR', () =>
    import('@/screens/plans/topUp/TopUpCredit').then((module) => module.TopUpCredit),
  ),
  PaymentMethodScreen: route('CDHMS', () =>
    import('@/screens/payments/samples/PaymentMethod').then((module) => module.PaymentMethod),
  ),
  SavedCardScreen: route('CDHMS', () =>
    import('@/screens/payments/samples/SavedCard').then((module) => module.SavedCard),
  ),
  PaymentCardScreen: route('CDHMSR', () =>
    import('@/screens/payments/samples/PaymentWithCard').then((module) => module.PaymentWithCard),
  ),
  PaymentConfirmationScreen: route('CDHMSR', () =>
    import('@/screens/orders/Confirmation').then((module) => module.Confirmation),
  ),
  AddOnScreen: route('CDHMS', () => import('@/screens/shop/AddOn').then((module) => module.AddOn)),
  PaymentWithPayPalScreen: route('CDHMSR', () =>
    import('@/screens/payments/samples/payPalSteps').then((module) => module.PayWithPaypal),
  ),
  PaymentWithPayPalSuccessScreen: route('CDHMSR', () =>
    import('@/screens/payments/samples/payPalSteps').then((module) => module.PayWithPaypalSuccessful),
  ),
  PaymentRedirectScreen: route('CDHMSR', () =>
    import('@/screens/payments/samples/payPalSteps').then((module) => module.PaymentRedirectionNote),
  ),
  SimPortChoiceScreen: route('CDHMSR', () =>
    import('@/screens/orders/newSim/SimPortChoice').then((module) => module.SimPortChoice),
  ),
  SimPortKeepExistingSimChoiceScreen: route('CDHMSR', () =>
    import('@/screens/orders/newSim/SimPortKeepExistingSimChoice').then(
      (module) => module.SimPortKeepExistingSimChoice,
    ),
  ),
  SimPortSimDetailsScreen: route('CDHMSR', () =>
    import('@/screens/orders/portIn/SimPortInSimDetails').then((module) => module.SimPortInSimDetails),
  ),
  SimPortFindAddressByPostScreen: route('CDHMSR', () =>
    import('@/screens/orders/portIn/SimPortFindAddressByPost').then(
      (module) => module.SimPortFindAddressByPost,
    ),
  ),
  SimPortSelectedProductOverViewScreen: route('CDHMSR', () =>
    import('@/screens/orders/portIn/SimPortSelectedProductOverview').then(
      (module) => module.SimPortSelectedProductOverview,
    ),
  ),
  PhoneNumberSelectionScreen: route('CDHMSR', () =>
    import('@/screens/orders/newSim/NumberSelectionScreen').then((module) => module.NumberSelectionScreen),
  ),
  PersonalDetailsScreen: route('CDHMS', () =>
    import('@/screens/orders/newSim/PersonalDetails').then((module) => module.PersonalDetails),
  ),
  PersonalDetailsScreenNL: route(
    'CDHMS',
    () =>
      import('@/screens/configurators/PersonalDetailsScreenNL').then(
        (module) => module.PersonalDetailsScreenNL,
      ),
    { animation: 'none' },
  ),
  ConfirmOrderScreenNL: route('CDHMS', () =>
    import('@/screens/orders/dutchContract/ConfirmOrderScreen').then((module) => module.ConfirmOrderScreen),
  ),
  AddressScreenNl: route('CDHMSR', () =>
    import('@/screens/orders/dutchContract/AddressFormDetails').then((module) => module.AddressFormDetails),
  ),
  EmptyBasketScreen: route('CDHMS', () =>
    import('@/screens/orders/EmptyBasket').then((module) => module.EmptyBasket),
  ),
  ResetPasswordScreen: route('CDHMSR', () =>
    import('@/screens/registration/ResetPassword').then((module) => module.ResetPassword),
  ),
  AddressVerificationScreen: route('R', () =>
    import('@/screens/registration/AddressVerificationScreen').then(
      (module) => module.AddressVerificationScreen,
    ),
  ),
  ProductsScreen: route('CDHMSR', () =>
    import('@/screens/shop/ProductsPage').then((module) => module.ProductsPage),
  ),
  PostPaidScreen: route('CDHMS', () =>
    import('@/screens/configurators/PostPaidScreen').then((module) => module.PostPaidScreen),
  ),
  PostPaidScreenNL: route(
    'CDHMS',
    () => import('@/screens/configurators/PostPaidScreenNL').then((module) => module.PostPaidScreenNL),
    { animation: 'none' },
  ),
  FreeSimDetailsScreen: route('CDHMS', () =>
    import('@/screens/orders/newSim/FreeSimDetails').then((module) => module.FreeSimDetails),
  ),
  FreeSimEmailVerification: route('CDHMSR', () =>
    import('@/screens/orders/verifyEmail/FreeSimEmailVerification').then(
      (module) => module.FreeSimEmailVerification,
    ),
  ),
  PostPaidPersonalDetailsScreen: route('CDHMSR', () =>
    import('@/screens/configurators/PostPaidPersonalDetailsScreen').then(
      (module) => module.PostPaidPersonalDetailsScreen,
    ),
  ),
  BillDetailsScreen: route('CDHMSR', () =>
    import('@/screens/usage/bills/BillDetailsScreen').then((module) => module.BillDetailsScreen),
  ),
  PDFViewerScreen: route('CDHMSR', () =>
    import('@/components/documents/PDFViewerScreen').then((module) => module.PDFViewerScreen),
  ),
  WebViewerScreen: {
    ...route('CDHMSR', () =>
      import('@/screens/payments/WebViewerScreen').then((module) => module.WebViewerScreen),
    ),
    onAbandoned: ({ route: { params } }) => params?.paymentCallback?.(),
  },
  TermsPrivacyScreen: route('CDHMSR', () =>
    import('@/screens/profile/TermsPrivacyScreen').then((module) => module.TermsPrivacyScreen),
  ),
  IntermediateScreen: route('CDHMSR', () =>
    import('@/screens/shop/IntermediateScreen').then((module) => module.IntermediateScreen),
  ),
  DashboardScreen: route('CDH', () =>
    import('@/screens/dashboard/Dashboard').then((module) => module.Dashboard),
  ),
  ProductLandingScreen: route('D', () =>
    import('@/screens/shop/ProductLanding').then((module) => module.ProductLanding),
  ),
  RetentionPromoScreen: route('D', () =>
    import('@/screens/plans/promotion/RetentionPromoScreen').then((module) => module.RetentionPromoScreen),
  ),
  ActivePlansScreen: route('CDHMSR', () =>
    import('@/screens/plans/ActivePlanScreen').then((module) => module.ActivePlanScreen),
  ),
  WebViewScreen: route('R', () =>
    import('@/content/screens/WebViewScreen').then((module) => module.WebViewScreen),
  ),
  ChangePlanPostpaidScreen: route('CDHMSR', () =>
    import('@/screens/configurators/ChangePlanPostpaidScreen').then(
      (module) => module.ChangePlanPostpaidScreen,
    ),
  ),
  UsageDetailsScreen: route('CDHMSR', () =>
    import('@/screens/usage/details/UsageDetailsScreen').then((module) => module.UsageDetailsScreen),
  ),
  UsageDetailsWithFilterScreen: route('R', () =>
    import('@/screens/usage/details/UsageDetailsWithFilterScreen').then(
      (module) => module.UsageDetailsWithFilterScreen,
    ),
  ),
  UserPaymentMethodScreen: route('CDHMSR', () =>
    import('@/screens/payments/UserPaymentMethod').then((module) => module.UserPaymentMethod),
  ),
  AddNewPayPalScreen: route('CDHMSR', () =>
    import('@/screens/payments/samples/AddPayPal').then((module) => module.AddPayPal),
  ),
  UserProfileScreen: route('CDHMS', () =>
    import('@/screens/profile/UserProfileScreen').then((module) => module.UserProfileScreen),
  ),
  DynamicFormScreen: route('R', () =>
    import('@/content/screens/DynamicFormScreen').then((module) => module.DynamicFormScreen),
  ),
  CancelContractScreen: route('DHM', () =>
    import('@/screens/contracts/CancelContractScreen').then((module) => module.CancelContractScreen),
  ),
  ChangePasswordScreen: route('CDHMSR', () =>
    import('@/screens/registration/ChangePasswordScreen').then((module) => module.ChangePasswordScreen),
  ),
  FilledPersonalDetailsScreen: route('CDHMSR', () =>
    import('@/screens/configurators/FilledPersonalDetailsScreen').then(
      (module) => module.FilledPersonalDetailsScreen,
    ),
  ),
  OrderHistoryScreen: route('CDHMSR', () =>
    import('@/screens/usage/orders/OrderHistoryScreen').then((module) => module.OrderHistoryScreen),
  ),
  StatementsScreen: route('CDHMSR', () =>
    import('@/screens/usage/bills/StatementsScreen').then((module) => module.StatementsScreen),
  ),
  VerifyPhone: route('CHSR', () =>
    import('@/screens/registration/VerifyPhone').then((module) => module.VerifyPhone),
  ),
  VerifyMobileConfirmationScreen: route('CDHMSR', () =>
    import('@/screens/registration/VerifyMobileConfirmationScreen').then(
      (module) => module.VerifyMobileConfirmationScreen,
    ),
  ),
  CustomiseUiScreen: route('CDHMSR', () =>
    import('@/screens/profile/CustomiseUi').then((module) => module.CustomiseUi),
  ),
  CookiesUiScreen: route('CDHMSR', () =>
    import('@/screens/profile/CookiesUi').then((module) => module.CookiesUi),
  ),
  ManageYourSimScreen: route('CDHMS', () =>
    import('@/screens/sims/manage/ManageSim').then((module) => module.ManageSim),
  ),
  CreateNewPasswordScreen: route('CDHMSR', () =>
    import('@/screens/registration/CreateNewPasswordScreen').then((module) => module.CreateNewPasswordScreen),
  ),
  ContactUsScreen: route('CDHMSR', () =>
    import('@/screens/support/contact/ContactUsScreen').then((module) => module.ContactUsScreen),
  ),
  CallSupportScreen: route('CDHMSR', () =>
    import('@/screens/support/contact/CallSupportScreen').then((module) => module.CallSupportScreen),
  ),
  EmailSupportScreen: route('CDHMSR', () =>
    import('@/screens/support/contact/EmailSupportScreen').then((module) => module.EmailSupportScreen),
  ),
  termcondition: route('CDHMSR', () =>
    import('@/screens/profile/TermCondition').then((module) => module.TermCondition),
  ),
  Language: route('CDHMS', () => import('@/screens/profile/Language').then((module) => module.Language)),
  RegisterConfirmationScreen: route('CDHMSR', () =>
    import('@/screens/registration/RegisterConfirmationScreen').then(
      (module) => module.RegisterConfirmationScreen,
    ),
  ),
  SimRegistrationGuideScreen: route('CDHMSR', () =>
    import('@/screens/sims/registration/SimRegistrationGuideScreen').then(
      (module) => module.SimRegistrationGuideScreen,
    ),
  ),
  changeOwnerScreen: route('CDHMSR', () =>
    import('@/screens/support/help/changeOwnerScreen').then((module) => module.changeOwnerScreen),
  ),
  tuvoraConnected: route('CDHMSR', () =>
    import('@/screens/support/web/tuvoraConnected').then((module) => module.tuvoraConnected),
  ),
  tuvoraConnectedDatails: route('CDHMSR', () =>
    import('@/screens/support/web/tuvoraConnectedDetails').then((module) => module.tuvoraConnectedDetails),
  ),
  CallCountryScreen: route('CDHMSR', () =>
    import('@/screens/support/callRates/CallCountryScreen').then((module) => module.CallCountryScreen),
  ),
  FloatingMenuScreen: route('MS', () =>
    import('./menus/FloatingMenuScreen').then((module) => module.FloatingMenuScreen),
  ),
  QuickFloatingMenuScreen: route('CMS', () =>
    import('./menus/QuickFloatingMenuScreen').then((module) => module.QuickFloatingMenuScreen),
  ),
  BestSimOnlyDealsDetail: route('DSR', () =>
    import('@/screens/shop/BestSimOnlyDealsDetail').then((module) => module.BestSimOnlyDealsDetail),
  ),
  NetworkChangeScreen: route('R', () =>
    import('@/content/screens/NetworkChangeScreen').then((module) => module.NetworkChangeScreen),
  ),
  PaymentsScreen: {
    ...route(
      'R',
      () => import('@/screens/payments/PaymentsScreen').then((module) => module.PaymentsScreen),
      overlay,
    ),
    onAbandoned: ({ route: { params } }) =>
      params?.onError?.(ErrorPayments.Incomplete, '', undefined, ErrorPayments.Incomplete),
  },
  SimListScreen: route('CDHMSR', () =>
    import('@/screens/shop/SimListScreen').then((module) => module.SimListScreen),
  ),
  legalRegistrationPersonalDetails: route('CDHM', () =>
    import('@/screens/sims/registration/legalRegistrationPersonalDetails').then(
      (module) => module.legalRegistrationPersonalDetails,
    ),
  ),
  TopUpScreenNl: route('CDHMSR', () =>
    import('@/screens/plans/topUp/TopupScreenPlans').then((module) => module.TopupScreenPlans),
  ),
  TopupScreenDashBoard: route('CDR', () =>
    import('@/screens/plans/topUp/TopupScreenDashBoard').then((module) => module.TopupScreenDashBoard),
  ),
  RetentionContractSummaryScreen: route('CDHMS', () =>
    import('@/screens/configurators/RetentionContractSummaryScreen').then(
      (module) => module.RetentionContractSummaryScreen,
    ),
  ),
  RetentionOrderSubmittedScreen: route(
    'CDHMS',
    () =>
      import('@/screens/configurators/RetentionOrderSubmittedScreen').then(
        (module) => module.RetentionOrderSubmittedScreen,
      ),
    { gestureEnabled: false },
  ),
  DeleteYourAccount: route('CDHMSR', () =>
    import('@/screens/profile/DeleteYourAccount').then((module) => module.DeleteYourAccount),
  ),
  HelpScreen: route('DHMR', () => import('@/screens/support/help/Help').then((module) => module.Help)),
  RewardsScreen: route('R', () => import('@/screens/support/web/Rewards').then((module) => module.Rewards)),
  RoamingRateFinderScreen: route('CDHMS', () =>
    import('@/screens/roaming/RoamingRateFinderScreen').then((module) => module.RoamingRateFinderScreen),
  ),
  RoamingRateFinderResultScreen: route('CDHMS', () =>
    import('@/screens/roaming/RoamingRateFinderResultScreen').then(
      (module) => module.RoamingRateFinderResultScreen,
    ),
  ),
  BiometricEnrollmentScreen: route('R', () =>
    import('@/screens/registration/BiometricEnrollmentScreen').then(
      (module) => module.BiometricEnrollmentScreen,
    ),
  ),
  ChangePlanPrepaidScreen: route('CDM', () =>
    import('@/screens/shop/ChangePlanPrepaidScreen').then((module) => module.ChangePlanPrepaidScreen),
  ),
  FeedbackScreen: route('R', () =>
    import('@/screens/support/survey/FeedbackScreen').then((module) => module.FeedbackScreen),
  ),
  NewsLetterScreen: route('CDMS', () =>
    import('@/screens/support/help/NewsLetterScreen').then((module) => module.NewsLetterScreen),
  ),
  NotificationInboxScreen: route('DR', () =>
    import('@/screens/support/inbox/NotificationInboxScreen').then(
      (module) => module.NotificationInboxScreen,
    ),
  ),
  FmvnoLandingPage: route('CDR', () =>
    import('@/screens/sims/freeSim/FmvnoLandingPage').then((module) => module.FmvnoLandingPage),
  ),
  FmvnoOrderDetailsPage: route('CDR', () =>
    import('@/screens/sims/freeSim/FmvnoOrderDetailsPage').then((module) => module.FmvnoOrderDetailsPage),
  ),
  FmvnoContactInformationPage: route('CDR', () =>
    import('@/screens/sims/freeSim/FmvnoContactInformation').then((module) => module.FmvnoContactInformation),
  ),
  FmvnoOrderConfirmationPage: route('DR', () =>
    import('@/screens/sims/freeSim/FmvnoOrderConfirmationPage').then(
      (module) => module.FmvnoOrderConfirmationPage,
    ),
  ),
  ReferAndEarnScreen: route('CDMS', () =>
    import('@/screens/support/referral/ReferAndEarnScreen').then((module) => module.ReferAndEarnScreen),
  ),
  OrderNewSim: route('DS', () => import('@/screens/sims/OrderNewSim').then((module) => module.OrderNewSim)),
  SimSwapScreen: route('DM', () =>
    import('@/screens/simReplacement/swap/SimSwapScreen').then((module) => module.SimSwapScreen),
  ),
  SimSwapVerifyEmail: route('DM', () =>
    import('@/screens/simReplacement/swap/SimSwapVerifyEmail').then((module) => module.SimSwapVerifyEmail),
  ),
  SimSwapShippingDetails: route('DM', () =>
    import('@/screens/simReplacement/swap/SimSwapShippingDetails').then(
      (module) => module.SimSwapShippingDetails,
    ),
  ),
  SimSwapOrderConfirmation: route('DM', () =>
    import('@/screens/simReplacement/swap/SimSwapOrderConfirmation').then(
      (module) => module.SimSwapOrderConfirmation,
    ),
  ),
  CommunityScreen: route('CDMS', () =>
    import('@/screens/support/web/CommunityScreen').then((module) => module.CommunityScreen),
  ),
  ContractsInformation: route('M', () =>
    import('@/screens/contracts/ContractInfo').then((module) => module.ContractInfo),
  ),
  ChangeBankPaymentVerification: route('CDHMSR', () =>
    import('@/screens/payments/ChangeBankPaymentVerification').then(
      (module) => module.ChangeBankPaymentVerification,
    ),
  ),
  UKRewardsScreen: route('DR', () =>
    import('@/screens/support/web/UKRewardsScreen').then((module) => module.UKRewardsScreen),
  ),
  EsimMigrationLandingPage: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationLandingPage').then(
      (module) => module.EsimMigrationLandingPage,
    ),
  ),
  EsimMigrationCompatibility: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationCompatibility').then(
      (module) => module.EsimMigrationCompatibility,
    ),
  ),
  EsimMigrationSimSelection: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationSimSelection').then(
      (module) => module.EsimMigrationSimSelection,
    ),
  ),
  EsimMigrationOrderFailed: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationOrderFailed').then(
      (module) => module.EsimMigrationOrderFailed,
    ),
  ),
  EsimMigrationVerifyNumber: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationVerifyNumber').then(
      (module) => module.EsimMigrationVerifyNumber,
    ),
  ),
  EsimMigrationDate: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationDate').then((module) => module.EsimMigrationDate),
  ),
  EsimMigrationOrderSubmitted: route('DMS', () =>
    import('@/screens/simReplacement/esim/EsimMigrationOrderSubmitted').then(
      (module) => module.EsimMigrationOrderSubmitted,
    ),
  ),
  OrderNewSimLandingPage: route('D', () =>
    import('@/screens/simReplacement/swap/OrderNewSimLandingPage').then(
      (module) => module.OrderNewSimLandingPage,
    ),
  ),
  TravelSimComparisonScreen: route('R', () =>
    import('@/screens/roaming/TravelSimComparisonScreen').then((module) => module.TravelSimComparisonScreen),
  ),
  PortInLandingScreen: route('CDMS', () =>
    import('@/screens/simReplacement/portIn/PortInLandingScreen').then(
      (module) => module.PortInLandingScreen,
    ),
  ),
  PortInTemporaryNumberScreen: route('DMS', () =>
    import('@/screens/simReplacement/portIn/PortInTemporaryNumberScreen').then(
      (module) => module.PortInTemporaryNumberScreen,
    ),
  ),
  PortInVerifyNumberScreen: route('DMS', () =>
    import('@/screens/simReplacement/portIn/PortInVerifyNumberScreen').then(
      (module) => module.PortInVerifyNumberScreen,
    ),
  ),
  PortInVerifyPacScreen: route('DMS', () =>
    import('@/screens/simReplacement/portIn/PortInVerifyPacScreen').then(
      (module) => module.PortInVerifyPacScreen,
    ),
  ),
  PhonesScreen: route('DHM', () =>
    import('@/screens/shop/PhonesScreen').then((module) => module.PhonesScreen),
  ),
  SurveyScreen: route('DSR', () =>
    import('@/screens/support/survey/SurveyScreen').then((module) => module.SurveyScreen),
  ),
};
