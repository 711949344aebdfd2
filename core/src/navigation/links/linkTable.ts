import { APP_CONFIG } from '@/common/config/config';
import { GB, NL } from '@/common/constants/countries';
import { FREEBOLTON } from '@/common/constants/orderResults';
import { nlHelpUrl } from '@/common/constants/support';
import { AppNavigationType } from '@/common/enums/content';
import { PlanType } from '@/common/enums/plans';
import { liesInCommunity } from '@/common/links/community';
import { getCompleteUrl, removeBaseUrlIfExist } from '@/common/links/contentAddress';
import { isUrl } from '@/common/links/url';
import { i18n } from '@/common/locales/i18n';
import { checkIfTabExists } from '@/common/nav/appNavigation';
import { isBiometricEnabledForEnrollment } from '@/common/remote/biometricGates';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { Entry, RouteName } from '@/navigation/moveTo';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { selectHasSeveralContracts } from '@/state/contracts/usePostpaidMultiMsisdn';

/** What the entry of a link says beside its address. Some pages get the whole record as their parameters. */
export interface AemNavigationParams {
  /** The link value: it picks the page. */
  appNavigationLink?: string;
  /** The entries below one of the shop menu. */
  menuList?: Dynamic[] | null;
  /** Places whose content may be chosen for the customer. */
  targetMboxName?: string[];
  /** Full address for a web page inside the app, where it isn't the link's own. */
  completeUrl?: string;
  cantChangePlanMessage?: string;
  /* Set by deep links, whose page opens on what is there. */
  isPrepaidDeepLink?: boolean;
  isAddonDeepLink?: boolean;
  isPrepaid12DeepLink?: boolean;
  isPdpDeepLink?: boolean;
  isProductsDeepLink?: boolean;
  isUKRewardsDeepLink?: boolean;
  isPrepaid?: boolean;
  currentOfferId?: string;
  startJourneyTouchPoint?: string;
  relevantJourneyType?: string;
  /** The promotion that the press was reported with. */
  selectedPromotionLog?: object;
  floatingMenuType?: string;
  phonesLink?: string;
  currentSelectedMsisdn?: string;
  enableSimSwap?: boolean;
  isOrderFreeSimFlow?: boolean;
  params?: { fullUrl?: string };
  [more: string]: Dynamic;
}

/** A pressed link, with all that its step may depend on. */
export interface PressedLink {
  /** A path of the content or a full address. */
  offerUrl?: string;
  params: AemNavigationParams;
  country?: string;
  /** Asks for a new history, where the link value knows one. */
  reset: boolean;
  /** From a push message or a deep link. */
  isNotification: boolean;
  isStandaloneEntry: boolean;
  /** What analytics is told of the push message. */
  analyticsData?: object;
  isInboxNotification: boolean;
}

/** What the app does for a link. */
export type Step =
  | {
      go: 'navigate' | 'push';
      to: RouteName;
      params?: object;
      /** The tab of the plans page that opens: 0 for 30 days, 1 for 12 months. */
      planTab?: 0 | 1;
    }
  | { go: 'reset'; page: Entry }
  /** Goes home, and opens pages over that. */
  | { go: 'home'; over: Entry[] }
  | { go: 'back' }
  /** Opens a path of the content or an address outside the app, with the marks of a campaign if `isCounted`. */
  | { outside: string | undefined; isCounted?: boolean }
  | { afterMs: number; step: () => Step }
  | null;

type Rule = (link: PressedLink) => Step;

const navigate = (to: RouteName, params?: object): Step => ({ go: 'navigate', to, params });
const open = (isPushed: boolean | undefined, to: RouteName, params?: object): Step => ({
  go: isPushed ? 'push' : 'navigate',
  to,
  params,
});
const resetTo = (name: RouteName, params?: object): Step => ({ go: 'reset', page: { name, params } });
const home = (...over: Entry[]): Step => ({ go: 'home', over });

/* Rules that several link values share. */

const page =
  (to: RouteName, params?: object): Rule =>
  () =>
    navigate(to, params);
const pageWithUrl =
  (to: RouteName, more?: object): Rule =>
  ({ offerUrl }) =>
    navigate(to, { ...more, url: offerUrl });
const pageWithOfferUrl =
  (to: RouteName): Rule =>
  ({ offerUrl }) =>
    navigate(to, { offerUrl });
const pageWithRecord =
  (to: RouteName): Rule =>
  ({ params }) =>
    navigate(to, params);

const dashboard: Rule = () => home();
const onWebsite: Rule = ({ offerUrl }) => ({ outside: offerUrl });
const onWebsiteIfGiven: Rule = ({ offerUrl }) => (offerUrl ? { outside: offerUrl, isCounted: true } : null);

/** Contracts are put together in a page of the country's own. */
const configurator = ({ country }: PressedLink) =>
  country === NL ? ScreenMap.PostPaidScreenNL : ScreenMap.PostPaidScreen;
const openConfigurator: Rule = (link) => navigate(configurator(link));

const offerPage = ({ offerUrl, params }: PressedLink, more?: object) => ({
  OfferUrl: offerUrl,
  ...more,
  targetMboxName: params.targetMboxName ?? [],
});

/** Whether a link leads away from the websites of the content. */
const isElsewhere = (link = '') => isUrl(removeBaseUrlIfExist(link));

const hasSubmenu = ({ params }: PressedLink) => (params.menuList?.length ?? 0) > 1;

/** Britain's plans stand on one page, in two tabs. */
const plansOf =
  (planTab: 0 | 1): Rule =>
  (link) => {
    if (link.country !== GB) return null;
    const { params, analyticsData, isInboxNotification } = link;
    const { floatingMenuType, isPrepaid12DeepLink } = params;
    const more = { planState: planTab, analyticsData, isInboxNotification, floatingMenuType };
    const isPushed = planTab === 1 && isPrepaid12DeepLink;
    return {
      go: isPushed ? 'push' : 'navigate',
      to: ScreenMap.ProductsScreen,
      params: offerPage(link, more),
      planTab,
    };
  };

/** The app's own offers are for one contract. Of several, a link from outside leaves open which to renew. */
const asksWhose = ({ params }: PressedLink) =>
  !params.selectedPromotionLog && !params.currentSelectedMsisdn && selectHasSeveralContracts(getState());

const newSim =
  (to: RouteName): Rule =>
  ({ offerUrl, params: { startJourneyTouchPoint, relevantJourneyType } }) =>
    navigate(to, { offerUrl, startJourneyTouchPoint, relevantJourneyType });

/** Every link value that the content may use, and what it does. */
export const linkTable = {
  // The shop
  prepaid: (link) => {
    const { isPrepaidDeepLink } = link.params;
    return hasSubmenu(link)
      ? open(isPrepaidDeepLink, ScreenMap.IntermediateScreen, link.params)
      : open(isPrepaidDeepLink, ScreenMap.ProductsScreen, offerPage(link));
  },
  prepaid30: plansOf(0),
  prepaid12: plansOf(1),
  bolton_on_demand: (link) =>
    navigate(ScreenMap.ProductsScreen, offerPage(link, { productType: FREEBOLTON })),
  products: (link) =>
    open(
      link.params.isProductsDeepLink,
      ScreenMap.ProductsScreen,
      offerPage(link, { isInboxNotification: link.isInboxNotification }),
    ),
  pdp: ({ offerUrl, params, isNotification, isStandaloneEntry, analyticsData, isInboxNotification }) =>
    open(params.isPdpDeepLink, ScreenMap.BestSimOnlyDealsDetail, {
      OfferUrl: offerUrl,
      // The page then loads its own content, as nothing of the shop is here yet.
      isNotification: isNotification || isStandaloneEntry,
      analyticsData,
      isInboxNotification,
    }),
  add_on: ({ offerUrl, params: { isAddonDeepLink, startJourneyTouchPoint } }) =>
    open(isAddonDeepLink, ScreenMap.AddOnScreen, { OfferUrl: offerUrl, startJourneyTouchPoint }),
  'datenvolumen-minuten-aufladen.html': (link) =>
    hasSubmenu(link) ? navigate(ScreenMap.IntermediateScreen, link.params) : navigate(ScreenMap.AddOnScreen),
  top_up: ({ offerUrl, params: { startJourneyTouchPoint } }) =>
    navigate(ScreenMap.TopUpCreditScreen, { url: offerUrl, startJourneyTouchPoint }),
  topup_nl: ({ country, offerUrl }) =>
    country === NL ? { go: 'push', to: ScreenMap.TopUpScreenNl, params: { url: offerUrl } } : null,
  'aanvullende-bundels': page(ScreenMap.TopUpScreenNl),
  roaming_add_ons: ({ offerUrl, params, analyticsData, isInboxNotification }) => {
    const { startJourneyTouchPoint, relevantJourneyType } = params;
    return navigate(ScreenMap.RoamingRateFinderScreen, {
      offerUrl,
      analyticsData,
      isInboxNotification,
      startJourneyTouchPoint,
      relevantJourneyType,
    });
  },
  phones_page: ({ offerUrl, params }) =>
    navigate(TabMapping.PhonesScreen, { url: params.phonesLink || offerUrl }),
  shop_menu: page(TabMapping.QuickToolScreen),
  quick_tool: ({ params, reset }) =>
    reset ? resetTo(TabMapping.QuickToolScreen, params) : navigate(TabMapping.QuickToolScreen, params),
  empty_basket: page(ScreenMap.EmptyBasketScreen),
  'order-details.html': ({ params, reset }) => {
    if (!reset) return navigate(ScreenMap.OrderDetailScreen, params);
    return { afterMs: 100, step: () => home({ name: ScreenMap.OrderDetailScreen, params }) };
  },

  // Contracts
  postpaid: (link) =>
    navigate(hasSubmenu(link) ? ScreenMap.IntermediateScreen : configurator(link), link.params),
  postpaid_configurator: openConfigurator,
  prepaidWithPromo: openConfigurator,
  'sim-only.html': (link) => {
    const { isPrepaid, currentOfferId } = link.params;
    if (!APP_CONFIG.countryWithPostpaid) {
      return navigate(ScreenMap.ProductsScreen, offerPage(link, { productType: PlanType.SIM_ONLY }));
    }
    return navigate(configurator(link), isPrepaid ? undefined : { offerId: currentOfferId });
  },
  change_plan: page(ScreenMap.PostPaidScreenNL, { offerId: '', isChangePlan: true }),
  contracts_information: page(ScreenMap.ContractsInformation),
  retention: (link) => {
    if (asksWhose(link)) {
      const renewalFlowItem = { url: link.offerUrl, appNavigationLink: 'retention' };
      const { isNotification, analyticsData } = link;
      return navigate(ScreenMap.SimListScreen, {
        isRenewalFlow: true,
        renewalFlowItem,
        isNotification,
        analyticsData,
      });
    }
    if (link.country !== NL) return navigate(ScreenMap.PostPaidScreen, { isRetentionConfigurator: true });
    const { offerUrl, params, isNotification, analyticsData, isInboxNotification } = link;
    return navigate(ScreenMap.PostPaidScreenNL, {
      isRetentionConfigurator: true,
      url: offerUrl,
      isNotification,
      analyticsData,
      isInboxNotification,
      selectedPromotionLog: params.selectedPromotionLog,
    });
  },
  'retention-configurator.html': (link) => {
    const url = link.params.params?.fullUrl;
    return navigate(
      configurator(link),
      link.country === NL ? { isRetentionConfigurator: true, url } : undefined,
    );
  },
  'retention-promo': page(ScreenMap.RetentionPromoScreen),
  retention_promo: page(ScreenMap.RetentionPromoScreen),

  // Numbers and SIMs
  manage_sim: page(ScreenMap.ManageYourSimScreen),
  manage_plans: ({ params }) =>
    navigate(ScreenMap.ActivePlansScreen, {
      productType: 'plans',
      cantChangePlanMessage: params.cantChangePlanMessage ?? '',
      hidenewSim: true,
    }),
  bundleAutoRenewal: page(ScreenMap.ActivePlansScreen, { productType: 0 }),
  usage: page(ScreenMap.UsageDetailsScreen),
  usageWithFilter: page(ScreenMap.UsageDetailsWithFilterScreen),
  order_new_sim: newSim(ScreenMap.OrderNewSim),
  'sim-type-selection': newSim(ScreenMap.OrderNewSimLandingPage),
  simswap: ({ offerUrl, params: { currentSelectedMsisdn, enableSimSwap } }) =>
    navigate(ScreenMap.SimSwapScreen, { offerUrl, currentSelectedMsisdn, enableSimSwap }),
  esimMigration: pageWithOfferUrl(ScreenMap.EsimMigrationLandingPage),
  portIn: pageWithOfferUrl(ScreenMap.PortInLandingScreen),
  register_sim: ({ country, offerUrl }) =>
    country === 'FR'
      ? navigate(ScreenMap.legalRegistrationPersonalDetails)
      : navigate(ScreenMap.SimRegistrationGuideScreen, { url: offerUrl }),
  change_ownership: page(ScreenMap.changeOwnerScreen),
  fmvno_migration_page: ({ offerUrl, isInboxNotification }) =>
    navigate(ScreenMap.FmvnoLandingPage, { offerUrl, isInboxNotification }),
  fmvno_order_details: pageWithOfferUrl(ScreenMap.FmvnoOrderDetailsPage),
  fmvno_personal_details: pageWithOfferUrl(ScreenMap.FmvnoContactInformationPage),

  // The account
  dashboard,
  roveriri: dashboard,
  register: dashboard,
  'login.html': page(ScreenMap.LoginScreen),
  biometric: () => (isBiometricEnabledForEnrollment() ? navigate(ScreenMap.BiometricEnrollmentScreen) : null),
  profile: page(ScreenMap.UserProfileScreen),
  language: pageWithRecord(ScreenMap.Language),
  saved_payments: page(ScreenMap.UserPaymentMethodScreen),
  payment_history: pageWithRecord(ScreenMap.OrderHistoryScreen),
  'payment-history': pageWithRecord(ScreenMap.OrderHistoryScreen),
  invoices: page(ScreenMap.BillDetailsScreen),
  'postpaid-bills': page(ScreenMap.BillDetailsScreen),
  'roveriri.html': page(ScreenMap.StatementsScreen),
  delete: page(ScreenMap.DeleteYourAccount),

  // Help and legal
  help: ({ offerUrl, reset }) => {
    const params = { backButton: true, offerUrl };
    return reset ? resetTo(TabMapping.HelpScreen, params) : navigate(ScreenMap.HelpScreen, params);
  },
  'kontakt-kundenservice.html': page(ScreenMap.ContactUsScreen),
  'anleitung.html': () => null,
  terms_and_conditions: pageWithUrl(ScreenMap.TermsPrivacyScreen, { item: 'Terms' }),
  'mentions-legales.html': pageWithUrl(ScreenMap.TermsPrivacyScreen, { item: 'Terms' }),
  'datenschutz.html': pageWithUrl(ScreenMap.TermsPrivacyScreen, { item: 'Privacy' }),
  privacy_policy: pageWithUrl(ScreenMap.TermsPrivacyScreen, { item: 'Privacy' }),

  // More from the brand
  rewards_page: ({ offerUrl, params, isNotification }) =>
    navigate(ScreenMap.UKRewardsScreen, {
      url: offerUrl,
      isNotification,
      isDeepLink: params.isUKRewardsDeepLink ?? false,
    }),
  refer_and_earn: ({ offerUrl, isNotification, isInboxNotification }) => ({
    // By then the tabs are there, also after a start by a link.
    afterMs: 1000,
    step: () =>
      navigate(
        checkIfTabExists(AppNavigationType.ReferAndEarn)
          ? TabMapping.REFERANDEARN
          : ScreenMap.ReferAndEarnScreen,
        { offerUrl, isNotification, isInboxNotification },
      ),
  }),
  'recommend-tuvora': page(ScreenMap.RewardsScreen, { backButton: true }),
  community: ({ offerUrl }) =>
    isElsewhere(offerUrl) && !liesInCommunity(offerUrl)
      ? { outside: offerUrl }
      : navigate(ScreenMap.CommunityScreen, { offerUrl }),
  news_letter: ({ offerUrl, isNotification, isInboxNotification }) =>
    navigate(ScreenMap.NewsLetterScreen, { offerUrl, isNotification, isInboxNotification }),
  blog: page(ScreenMap.tuvoraConnected),
  'tuv-connected': page(ScreenMap.tuvoraConnected),

  // Pages of the content, in the app and outside
  dynamicFormScreen: pageWithUrl(ScreenMap.DynamicFormScreen),
  webViewInApp: ({ offerUrl, params }) =>
    navigate(ScreenMap.WebViewScreen, {
      url: params.completeUrl || (offerUrl && getCompleteUrl(offerUrl)) || '',
    }),
  web_view: onWebsiteIfGiven,
  feedback: onWebsiteIfGiven,
  tuvora_benefits_club: ({ offerUrl }) => ({ outside: offerUrl, isCounted: true }),
  'tuvora-empfehlen.html': onWebsite,
  recommend_tuvora: onWebsite,
  rates: onWebsite,
  webview: onWebsite,
  free_sim: onWebsite,
  'rates.html': () => ({ outside: `${nlHelpUrl}${i18n.language}/tarieven` }),

  close: () => ({ go: 'back' }),
} satisfies Record<string, Rule>;

export type LinkValue = keyof typeof linkTable;

const isLinkValue = (value: unknown): value is LinkValue =>
  typeof value === 'string' && Object.hasOwn(linkTable, value);

/**
 * A link without a known value is a page of the shop, or lies outside the content. From a message it does nothing, as
 * it may be of any kind.
 */
const openAsOffer: Rule = (link) => {
  const { offerUrl, reset, isNotification } = link;
  if (isNotification) return null;
  if (isElsewhere(offerUrl)) return { outside: offerUrl, isCounted: true };
  const { isOrderFreeSimFlow } = link.params;
  const page = offerPage(link, isOrderFreeSimFlow ? { isOrderFreeSimFlow } : {});
  if (!reset) return { go: 'push', to: ScreenMap.ProductsScreen, params: page };
  return offerUrl ? home({ name: ScreenMap.ProductsScreen, params: { OfferUrl: offerUrl } }) : home();
};

export function stepFor(link: PressedLink): Step {
  const { appNavigationLink } = link.params;
  const rule: Rule = isLinkValue(appNavigationLink) ? linkTable[appNavigationLink] : openAsOffer;
  return rule(link);
}
