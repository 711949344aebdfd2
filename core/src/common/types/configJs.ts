/**
 * The configuration that a country's content editors keep for the whole app: switches, limits, formats, links and
 * texts, in the customer's language. Readers get it as `ConfigJs`, where everything may be missing.
 *
 * Links are paths of the content host, icons and images too. HTML stands where the name of the field's type says
 * so; "{0}" and "{1}" are filled by the reader.
 */
export interface GlobalConfiguration {
  // Formats, limits and small values
  locale: string;
  dateFormats: { BASIC_FORMAT: string; UK_FULL_DATE_FORMAT: string };
  currencySymbol: string;
  /** Prices below 1 are shown in this unit: "50p". */
  currencyDenominationSymbol: string;
  currencyConversions: { euroToPlnRate: number };
  /** JSON: the path to report for a page path. */
  journeyPages: string;
  trimInputFieldSpaces: boolean;
  nameCharLimit: number;
  /** What may not stand in a nickname, as a regular expression. */
  nickNameRegex: string;
  validationConstants: { postpaidUserAgeLimit: number };
  /** Seconds. */
  initialOtpTimerCount: number;
  appDaysToKeepNotification: number;
  /** The balance below which a purchase brings a top-up along. */
  minimumTopupThreshold: number;
  appVersion: string;
  appLoaderText: string;

  // Switches and lists
  applicationConfigs: {
    reskinConfigs: { isEnabled: boolean; defaultButtonVariant: string; variant: string };
    isReskinEnabled: boolean;
    multiMsisdnsConfigs: { postpaid: { enabled: boolean } };
    purchaseEligibilityConfig: { enabled: boolean };
    showRoamingLabel: boolean;
    fromLabel: string;
    enableBrfModal: boolean;
    enableBlockedStatus: boolean;
    enableServiceExpiry: boolean;
    graceProductConfigs: { enabled: boolean; productIds: string[] };
    addProductFailureReasons: { isEnabled: boolean };
    enableRenewableBoltonPurchase: boolean;
    autoCapitalizeName: boolean;
    enableZandroPaymentCheck: boolean;
  };
  appFeatureFlags: {
    enableUtmParamsForLinks: boolean;
    trackingFromBackend: boolean;
    showAppHeaderFromAppNav: boolean;
    enablePaypalForPostpaid: boolean;
    enableMobileHeaderTextAdjustment: boolean;
    enablePostpaidCancellation: boolean;
  };
  eSimConfigs: { enabled: boolean; enabledFlows: string[] };
  isNickName: boolean;
  countriesTextView: boolean;
  hideBlikForRecurringItems: boolean;
  enablePushNotificationForNonLoggedIn: boolean;
  trustPilotRatingsEnabledCountries: string[];
  boltonConfigs: { boltonsPopupVariation: string };
  planOfferModalOptions: {
    promotionBanner: { variant: string };
    internationalCountriesModal: { title: string };
  };

  // Links and navigation
  /** Page path, all in one language, to what the app opens for it. */
  deepLinkAppNavigations: Record<string, string>;
  /** Help, messages, cart, and any others. */
  appHeader: {
    icon?: string;
    link?: string;
    appNavigationType?: string;
    iconAltText?: string;
    animationIcon?: string;
  }[];
  fmvnoSimOrderCta: {
    personalDetailsCtaLink: string;
    orderDetailsCtaLink: string;
    simMigratedCtaLink: string;
  };
  redirects: { flowType: { unlimitedOnDemand: { successPayment: string; failedPayment: string } } };
  linkToExistingCustomerBundle: string;
  planNotEligibleHelpButtonCta: string;
  planNotEligibleAppNavigationLink: string;

  // Messages and labels
  tooManyRequestsErrorMessage: string;
  generalErrorMessages: { HAVE_PENDING_CONTRACT: string; SOMETHING_WENT_WRONG: string };
  planNotEligibleErrorTitle: string;
  planNotEligibleErrorMessage: string;
  planNotEligibleErrorLoggedInButtonText: string;
  alertMessageTitleExistingCustomer: string;
  alertMessageExistingCustomer: string;
  alertMessageCTALabelExistingCustomer: string;
  appMsisdnMaxLimitExceededAlert: Record<'title' | 'description' | 'cta', { text: string }>;
  appRewardMessages: Record<'alreadyClaimed' | 'claimed' | 'noActiveBundle', RewardMessage>;
  biometricErrors: { iOSNotUsable: string };
  legalRegistration: { legalRegistrationPopupHeading: string; legalRegistrationPopupDescription: Html };
  noInternet: {
    richTextTitle: Html;
    description: string;
    cta: string;
    logoImage: string;
    noInternetImage: string;
  };
  softUpdate: { title: string; leftIcon: string; rightIcon: string };
  appUpdateAlerts: {
    softUpdate: UpdateAlert & { skipCtaTitle: string; appUpdateReminderCount: number };
    hardUpdate: UpdateAlert;
  };
  verifyMobileNumberModal: { successMessages: { otpSentSuccessfullyMsg: string } };
  activateSimModal: { description: Html; frmFields: { ctaButtonLink: string } };
  attachSim: { simAttachInfo: Html };
  generalLabels: Record<
    | 'monthLabel'
    | 'monthsLabel'
    | 'dayLabel'
    | 'daysLabel'
    | 'minLabel'
    | 'smsLabel'
    | 'internationalMinsLabel'
    | 'unlimitedLabel'
    | 'clickHereLabel'
    | 'selectDateLabel'
    | 'confirmLabel'
    | 'cancelLabel',
    string
  >;
  unlimitedDataMinutesLabels: { data: { app: string }; minutes: { app: string } };
  /** "{0}" months at "{1}" off. */
  postpaidDynamicPromoLabels: Record<
    'retention' | 'postpaid',
    { partialPromo: string; freeMonthsPromo: string }
  >;
  postpaidRetentionDurations: { duration: number }[];
  fiveHundredMbBundle: {
    fiveHundredMbBundleId: string;
    fiveHundredMbPopupHeading: string;
    fiveHundredMbPopupInfo: string;
    fiveHundredMbPopupCloseLabel: string;
  };
  appFlowLabels: { simSwap: { esim: { title: string }; sim: { title: string } } };
  dashboardBiometricBanner: Record<
    | 'faceIDText'
    | 'touchIDText'
    | 'biometricText'
    | 'successIcon'
    | 'failureIcon'
    | 'faceIdIcon'
    | 'faceIdIconV2'
    | 'touchIdIcon'
    | 'touchIdIconV2'
    | 'faceIdEnrollmentIcon'
    | 'touchIdEnrollmentIcon',
    string
  >;
  passwordValidations: {
    /** `validation` is a regular expression that the password has to match. */
    rules: { key: string; validation: string; description: string }[];
    messages: { allValidationsFulfilled: string; passwordIsRequired: string; passwordsDoNotMatch: string };
  };
  logoutPopup: {
    enable: boolean;
    title: string;
    description: string;
    logoutLabel: string;
    stayLoginLabel: string;
  };
  rewardsredirector: { accessDenied: { title: string; description: string; ctaLabel: string } };
  ctaButtonColor: string;
  disabledCtaButtonColor: string;

  // A plan that waits behind the running one
  queuingPrepaidProducts: {
    isQueuingEnabled: boolean;
    heading: string;
    description: string;
    buttonLabel: string;
    contractSummaryPdfRootPath: string;
    marketingConsent: {
      contractSummaryTncCheckboxPrepaid: Html;
      contractSummaryAcceptedCheckbox: Html;
      contractSummaryDescription: Html;
      privacyPolicyDeclarationText: Html;
      tncPolicyHeading: string;
    };
    popupErrorMessages: Record<
      'CPA_NOT_ENABLED' | 'NOT_QUEUEABLE',
      { title: string; body: string; ctaLabel: string; ctaLink: string; appNavigationLink: string }
    >;
  };

  /** Beside these fields it has the two site keys, under the names that `GLOBAL_CONFIG_KEY_CONSTANTS` says. */
  captchaConfigs: {
    enableAppCaptcha: boolean;
    captchaIntegration: 'Google' | 'Cloudflare';
    enterpriseSupportedChannels: string[];
    [siteKey: string]: unknown;
  };

  surveyConfigs: {
    enabled: boolean;
    /** `frequency` is in days; without it a survey is asked once. */
    enabledFlows: { flow: string; surveyURL: string; frequency?: number }[];
    title: string;
    description: string;
    continueCtaLabel: string;
    cancelCtaLabel: string;
    continueCtaBgColor: string;
    continueCtaLabelColor?: string;
    cancelCtaBgColor?: string;
    cancelCtaLabelColor?: string;
    confirmationTitle: string;
    confirmationDescription: string;
    confirmationIcon: string;
    confirmationCloseButtonLabel: string;
    confirmationCtaAppNavigationType: string;
    confirmationCloseButtonBackgroundColor: string;
    confirmationCloseButtonTextColor?: string;
  };

  modals: {
    purchaseEligibilityFlow: { blocked: ModalTexts };
    unlimitedOnDemandFlow: AddonModals;
    renewableAddonFlow: AddonModals & {
      cancelConfirmationModal: ModalTexts;
      undoCancellationConfirmationModal: ModalTexts;
    };
    genericFailureReasonsFlow: {
      postpaidAndTopupNotAllowed: ModalTexts;
      simswapFlowError: ModalTexts;
      esimswapFlowError: ModalTexts;
    };
    paymentMethodsFlow: { limitReachedModal: ModalTexts };
  };

  paymentMessages: {
    INCardError: string;
    adyenTranslations: { idealLabel: string };
    appPaymentButtonLabel: string;
    applePay: {
      description: string;
      isRecurringTopupEnable: boolean;
      label: string;
      managementURL: string;
      merchantID: string;
      recurringIntervalCount: number;
      recurringIntervalUnit: string;
    };
    card: string;
    creditCardName: string;
    defaultMessage: string;
    directDebitCheckboxText: string;
    emailRegexErrorButton: string;
    /** "{0}" is the account's e-mail address. */
    emailRegexErrorContent: string;
    emailRegexErrorHeader: string;
    errorMessage: string;
    giroPayNote: string;
    giroPayRedirectMessage: string;
    giropay: string;
    ideal: string;
    klarnaPayNowDisclaimer: string;
    paymentFail: {
      bankDecline: {
        header: string;
        subHeader: string;
        description: { text: string; icon?: string }[];
        ctaLabel: string;
      };
    };
    paymentFailButtonText: string;
    paymentFailHeader: string;
    paymentMethodAppSaveTitle: string;
    paymentMethodAppTitle: string;
    postpaidCreditCheckFail: string;
    saveCardErrorMessage: string;
    selectSavedCardDescription: string;
    selectSavedCardTitle: string;
    sepaName: string;
    sepadirectdebit: string;
  };

  /** Overdue bills. The primary texts hold while the customer may pay in the app, the secondary ones otherwise. */
  dunning: {
    enableRepayment: boolean;
    dunningPrimaryModalHeading: string;
    dunningPrimaryModalDescription: Html;
    dunningPrimaryCTALabel: string;
    dunningSecondaryModalHeading: string;
    dunningSecondaryModalDescription: Html;
    dunningSecondaryCTALabel: string;
    dunningSecondaryCTALink: string;
    dunningSecondaryCTAPhone: string;
    dunningPaymentFailedCTALink: string;
    dunningRepaymentSuccessText: string;
  };
}

type Html = string;

/** What became of a reward that the customer claimed. */
interface RewardMessage {
  title: string;
  description: string;
  cta: string;
  icon: string;
}

interface UpdateAlert {
  icon: string;
  title: string;
  description: string;
  ctaTitle: string;
}

interface ModalTexts {
  title: string;
  description: Html;
  image?: { src: string };
  buttons: {
    continue: { label: string; link?: string; appNavigationType?: string };
    cancel?: { label: string };
  };
}

type AddonModals = Record<
  | 'boltonLimitReachedModal'
  | 'invalidParentProductModal'
  | 'suspiciousActivitiesModal'
  | 'addonAlreadyInCartModal'
  | 'addonAlreadySubscribedModal',
  ModalTexts
>;

type Readable<Value> = Value extends (infer Item)[]
  ? Readable<Item>[]
  : string extends keyof Value
    ? Readonly<Value>
    : Value extends object
      ? { readonly [Key in keyof Value]?: Readable<Value[Key]> }
      : Value;

/** The configuration as its readers meet it: before it arrived, and where an editor left something out. */
export type ConfigJs = Readable<GlobalConfiguration>;
