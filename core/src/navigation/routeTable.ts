import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { ErrorPayments } from '@/common/constants/payments';
import type { Dynamic } from '@/common/types/dynamic';
import type { RouteParams } from './moveTo';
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
 * the tabs.
 */
export type Place = 'C' | 'D' | 'H' | 'M' | 'S' | 'R';

export interface Route<Param = string> {
  places: string;
  options?: NativeStackNavigationOptions;
  /** Parameters that an open page takes as they come. When any other has changed, it starts anew. */
  updates?: Param[];
  /** For a screen that owes its caller an answer: gives it where the screen is left before its code has come. */
  onAbandoned?(props: Dynamic): void;
  /** What it begins with in place of the usual header. That stands there already while the page comes. */
  top?: 'logo' | 'nothing';
}

/** Lies over the page that opened it. */
const overlay: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  contentStyle: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
};

/** Takes the place of the page before it without moving in. */
const atOnce: NativeStackNavigationOptions = { animation: 'none' };

type ParamOf<Key> = Key extends keyof RouteParams ? keyof RouteParams[Key] : never;

export const routeTable: { [Key in keyof typeof ScreenMap]: Route<ParamOf<Key>> } = {
  IntroductionScreen: { places: 'CDHMSR', top: 'nothing' },
  WelcomeScreen: { places: 'R', top: 'nothing' },
  UserLogin: { places: 'R', top: 'logo' },
  RegisterScreen: { places: 'R', top: 'logo' },
  LoginScreen: { places: 'CDHMSR' },
  OrderDetailScreen: { places: 'CDHMS' },
  HomeScreen: { places: 'CDHS' },
  TopUpCreditScreen: { places: 'CDHMSR' },
  PaymentMethodScreen: { places: 'CDHMS' },
  SavedCardScreen: { places: 'CDHMS' },
  PaymentCardScreen: { places: 'CDHMSR' },
  PaymentConfirmationScreen: { places: 'CDHMSR' },
  AddOnScreen: { places: 'CDHMS' },
  PaymentWithPayPalScreen: { places: 'CDHMSR' },
  PaymentWithPayPalSuccessScreen: { places: 'CDHMSR' },
  PaymentRedirectScreen: { places: 'CDHMSR' },
  SimPortChoiceScreen: { places: 'CDHMSR' },
  SimPortKeepExistingSimChoiceScreen: { places: 'CDHMSR' },
  SimPortSimDetailsScreen: { places: 'CDHMSR' },
  SimPortFindAddressByPostScreen: { places: 'CDHMSR' },
  SimPortSelectedProductOverViewScreen: { places: 'CDHMSR' },
  PhoneNumberSelectionScreen: { places: 'CDHMSR' },
  PersonalDetailsScreen: { places: 'CDHMS' },
  PersonalDetailsScreenNL: { places: 'CDHMS', options: atOnce },
  ConfirmOrderScreenNL: { places: 'CDHMS' },
  AddressScreenNl: { places: 'CDHMSR' },
  EmptyBasketScreen: { places: 'CDHMS' },
  ResetPasswordScreen: { places: 'CDHMSR' },
  AddressVerificationScreen: { places: 'R' },
  ProductsScreen: { places: 'CDHMSR' },
  PostPaidScreen: { places: 'CDHMS' },
  PostPaidScreenNL: { places: 'CDHMS', options: atOnce },
  FreeSimDetailsScreen: { places: 'CDHMS' },
  FreeSimEmailVerification: { places: 'CDHMSR' },
  PostPaidPersonalDetailsScreen: { places: 'CDHMSR' },
  BillDetailsScreen: { places: 'CDHMSR' },
  PDFViewerScreen: { places: 'CDHMSR' },
  WebViewerScreen: { places: 'CDHMSR', onAbandoned: ({ route: { params } }) => params?.paymentCallback?.() },
  TermsPrivacyScreen: { places: 'CDHMSR' },
  IntermediateScreen: { places: 'CDHMSR' },
  DashboardScreen: { places: 'CDH' },
  ProductLandingScreen: { places: 'D', top: 'nothing' },
  RetentionPromoScreen: { places: 'D' },
  ActivePlansScreen: { places: 'CDHMSR' },
  WebViewScreen: { places: 'R' },
  ChangePlanPostpaidScreen: { places: 'CDHMSR' },
  UsageDetailsScreen: { places: 'CDHMSR' },
  UsageDetailsWithFilterScreen: { places: 'R' },
  UserPaymentMethodScreen: { places: 'CDHMSR' },
  AddNewPayPalScreen: { places: 'CDHMSR' },
  UserProfileScreen: { places: 'CDHMS' },
  DynamicFormScreen: { places: 'R' },
  CancelContractScreen: { places: 'DHM' },
  ChangePasswordScreen: { places: 'CDHMSR' },
  FilledPersonalDetailsScreen: { places: 'CDHMSR' },
  OrderHistoryScreen: { places: 'CDHMSR' },
  StatementsScreen: { places: 'CDHMSR' },
  VerifyPhone: { places: 'CHSR' },
  VerifyMobileConfirmationScreen: { places: 'CDHMSR', top: 'nothing' },
  CustomiseUiScreen: { places: 'CDHMSR' },
  CookiesUiScreen: { places: 'CDHMSR' },
  ManageYourSimScreen: { places: 'CDHMS', updates: ['pukMsisdn', 'pukCode'] },
  CreateNewPasswordScreen: { places: 'CDHMSR' },
  ContactUsScreen: { places: 'CDHMSR' },
  CallSupportScreen: { places: 'CDHMSR' },
  EmailSupportScreen: { places: 'CDHMSR' },
  termcondition: { places: 'CDHMSR' },
  Language: { places: 'CDHMS' },
  RegisterConfirmationScreen: { places: 'CDHMSR' },
  SimRegistrationGuideScreen: { places: 'CDHMSR' },
  changeOwnerScreen: { places: 'CDHMSR' },
  tuvoraConnected: { places: 'CDHMSR' },
  tuvoraConnectedDatails: { places: 'CDHMSR' },
  CallCountryScreen: { places: 'CDHMSR' },
  FloatingMenuScreen: { places: 'MS' },
  QuickFloatingMenuScreen: { places: 'CMS' },
  BestSimOnlyDealsDetail: { places: 'DSR' },
  NetworkChangeScreen: { places: 'R' },
  PaymentsScreen: {
    places: 'R',
    top: 'nothing',
    options: overlay,
    onAbandoned: ({ route: { params } }) =>
      params?.onError?.(ErrorPayments.Incomplete, '', undefined, ErrorPayments.Incomplete),
  },
  SimListScreen: { places: 'CDHMSR' },
  legalRegistrationPersonalDetails: { places: 'CDHM' },
  TopUpScreenNl: { places: 'CDHMSR' },
  TopupScreenDashBoard: { places: 'CDR' },
  RetentionContractSummaryScreen: { places: 'CDHMS' },
  RetentionOrderSubmittedScreen: { places: 'CDHMS' },
  DeleteYourAccount: { places: 'CDHMSR' },
  HelpScreen: { places: 'DHMR' },
  RewardsScreen: { places: 'R' },
  RoamingRateFinderScreen: { places: 'CDHMS' },
  RoamingRateFinderResultScreen: { places: 'CDHMS', updates: ['fromTravelComparisonScreen'] },
  BiometricEnrollmentScreen: { places: 'R', top: 'nothing' },
  ChangePlanPrepaidScreen: { places: 'CDM' },
  FeedbackScreen: { places: 'R', top: 'nothing' },
  NewsLetterScreen: { places: 'CDMS' },
  NotificationInboxScreen: { places: 'DR' },
  FmvnoLandingPage: { places: 'CDR' },
  FmvnoOrderDetailsPage: { places: 'CDR' },
  FmvnoContactInformationPage: { places: 'CDR' },
  FmvnoOrderConfirmationPage: { places: 'DR' },
  ReferAndEarnScreen: { places: 'CDMS' },
  OrderNewSim: { places: 'DS' },
  SimSwapScreen: { places: 'DM' },
  SimSwapVerifyEmail: { places: 'DM' },
  SimSwapShippingDetails: { places: 'DM' },
  SimSwapOrderConfirmation: { places: 'DM' },
  CommunityScreen: { places: 'CDMS' },
  ContractsInformation: { places: 'M' },
  ChangeBankPaymentVerification: { places: 'CDHMSR' },
  UKRewardsScreen: { places: 'DR' },
  EsimMigrationLandingPage: { places: 'DMS' },
  EsimMigrationCompatibility: { places: 'DMS' },
  EsimMigrationSimSelection: { places: 'DMS' },
  EsimMigrationOrderFailed: { places: 'DMS' },
  EsimMigrationVerifyNumber: { places: 'DMS' },
  EsimMigrationDate: { places: 'DMS' },
  EsimMigrationOrderSubmitted: { places: 'DMS' },
  OrderNewSimLandingPage: { places: 'DS' },
  TravelSimComparisonScreen: { places: 'R' },
  PortInLandingScreen: { places: 'CDMS' },
  PortInTemporaryNumberScreen: { places: 'DMS' },
  PortInVerifyNumberScreen: { places: 'DMS' },
  PortInVerifyPacScreen: { places: 'DMS' },
  PhonesScreen: { places: 'DHM' },
  SurveyScreen: { places: 'DSR' },
};
