/*
 * Turns a page's country and language into the general settings of the app: how money and days are
 * written, which functions are on, and where links lead. The table of country rules feeds
 * `formats` and `dateFormatOf`, while `switches` compares the country directly and `links` works
 * from the sitemap. The three builders don't call each other or share a top-level setting, and
 * each returns a new object checked against part of `GlobalConfiguration`.
 */
import { BRIDGE_ID } from '@sandbox/core/catalogue';
import type { Country } from '@sandbox/core/customers';
import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { whiteIcon } from '../pictures/pictures';
import { link, linkValue, linkValueIn, type SiteLink, sitemap } from '../site/sitemap';

/** What the countries do differently. */
const countryRules = {
  GB: { locale: 'en-GB', symbol: '£', minor: 'p', date: 'DD/MM/YYYY', names: 50, button: '#FF3182' },
  DE: { locale: 'de-DE', symbol: '€', minor: '', date: 'DD.MM.YYYY', names: 50, button: '#3D4998' },
  NL: { locale: 'nl-NL', symbol: '€', minor: '', date: 'DD-MM-YYYY', names: 50, button: '#FF3182' },
  FR: { locale: 'fr-FR', symbol: '€', minor: '', date: 'DD/MM/YYYY', names: 50, button: '#3D4998' },
  DK: { locale: 'da-DK', symbol: 'kr', minor: '', date: 'DD.MM.YYYY', names: 50, button: '#3D4998' },
} satisfies Record<Country, object>;

/** The same colour while a button can't be pressed. */
const disabledButton: Record<string, string> = { '#FF3182': '#F992BB', '#3D4998': '#989EC6' };

/** How the country writes a day, such as "DD/MM/YYYY". */
export const dateFormatOf = ({ country }: Pick<PageContext, 'country'>): string => countryRules[country].date;

/**
 * Money, dates and the button colour follow the country; the loader text follows the language. The
 * date pattern is the one `dateFormatOf` gives, so both change together in the table.
 */
export function formats({ country, language, say }: PageContext) {
  // The table must have a row for each `Country` or it won't compile, so this lookup needs no
  // fallback. For DK it gives `da-DK`, `kr`, an empty minor symbol, `DD.MM.YYYY`, 50 and
  // `#3D4998`.
  const { locale, symbol, minor, date, names, button } = countryRules[country];
  // English wins over the country's locale: a German page in English gets `en-GB` but keeps `€`
  // and `DD.MM.YYYY`. `nickNameRegex` describes what is not allowed, so a match means a bad
  // character: `Anna-2` matches at the hyphen, `Anna 2` not at all. A button colour needs its pale
  // partner in `disabledButton`, as `#FF3182` has `#F992BB`; without one the `??` falls back to
  // the full colour, and a disabled button would look like an active one.
  return {
    locale: language === 'en' ? 'en-GB' : locale,
    dateFormats: { BASIC_FORMAT: date, UK_FULL_DATE_FORMAT: date },
    currencySymbol: symbol,
    currencyDenominationSymbol: minor,
    currencyConversions: { euroToPlnRate: 4.26 },
    journeyPages: '{}',
    trimInputFieldSpaces: true,
    nameCharLimit: names,
    nickNameRegex: '[^a-zA-ZÀ-ÿ0-9 ]',
    validationConstants: { postpaidUserAgeLimit: 18 },
    initialOtpTimerCount: 30,
    appDaysToKeepNotification: 60,
    minimumTopupThreshold: 5,
    appVersion: 'Version',
    appLoaderText: say(['One moment…', 'Einen Moment …', 'Een moment…', 'Un instant…', 'Et øjeblik …']),
    ctaButtonColor: button,
    disabledCtaButtonColor: disabledButton[button] ?? button,
  } satisfies Partial<GlobalConfiguration>;
}

/**
 * Most values are the same everywhere. Where a country differs, the test stands beside the setting
 * or in `hasContracts`, so a new country silently gets the `false` or last branch of each.
 */
export function switches({ country, say }: PageContext) {
  // True for DE and NL, and it moves three settings at once: postpaid numbers in
  // `multiMsisdnsConfigs`, `enableBlockedStatus` and `enableRenewableBoltonPurchase`. `payments`
  // writes out the same test for `enableRepayment`, so a change here doesn't reach it.
  const hasContracts = country === 'DE' || country === 'NL';
  // `graceProductConfigs` tests for GB twice so that the flag and the list agree: GB gets `true`
  // with `BRIDGE_ID`, the others `false` with an empty list. The ID is imported so that it stays
  // the one in the catalogue. FR alone gets `Cloudflare` for captchas and is the one country left
  // out of the Trustpilot list.
  return {
    applicationConfigs: {
      reskinConfigs: { isEnabled: true, defaultButtonVariant: 'primary', variant: 'default' },
      isReskinEnabled: true,
      multiMsisdnsConfigs: { postpaid: { enabled: hasContracts } },
      purchaseEligibilityConfig: { enabled: true },
      showRoamingLabel: true,
      fromLabel: say(['from', 'aus', 'vanuit', 'pays :', 'fra']),
      enableBrfModal: true,
      enableBlockedStatus: hasContracts,
      enableServiceExpiry: true,
      graceProductConfigs: { enabled: country === 'GB', productIds: country === 'GB' ? [BRIDGE_ID] : [] },
      addProductFailureReasons: { isEnabled: true },
      enableRenewableBoltonPurchase: hasContracts,
      autoCapitalizeName: true,
      enableZandroPaymentCheck: country === 'GB',
    },
    appFeatureFlags: {
      enableUtmParamsForLinks: true,
      trackingFromBackend: false,
      showAppHeaderFromAppNav: true,
      enablePaypalForPostpaid: true,
      enableMobileHeaderTextAdjustment: true,
      enablePostpaidCancellation: true,
    },
    eSimConfigs: { enabled: true, enabledFlows: ['AppSimOnlyFlow', 'AppFmvnoESimReplacement'] },
    isNickName: true,
    countriesTextView: false,
    hideBlikForRecurringItems: true,
    enablePushNotificationForNonLoggedIn: false,
    trustPilotRatingsEnabledCountries: ['GB', 'DE', 'NL', 'DK'],
    boltonConfigs: { boltonsPopupVariation: 'secondary' },
    captchaConfigs: {
      enableAppCaptcha: true,
      captchaIntegration: country === 'FR' ? 'Cloudflare' : 'Google',
      enterpriseSupportedChannels: ['App'],
      captchaKey: 'sandbox-captcha-site',
      enterpriseCaptchaKey: 'sandbox-enterprise-captcha-site',
    },
  } satisfies Partial<GlobalConfiguration>;
}

/** All its keys name one language: the app looks a page up in whatever language its address is. */
const deepLinksIn = (about: PageContext) =>
  Object.fromEntries(
    (Object.keys(sitemap) as SiteLink[]).map((page) => [
      link({ language: 'en' }, page),
      linkValueIn(about, page),
    ]),
  );

/**
 * `deepLinksIn` walks the whole sitemap, so a page added there gets its entry without a change
 * here. Should two pages share an English address, the later one would replace the earlier.
 */
export function links(page: PageContext) {
  // Paths written out by hand start with the page's language, such as
  // `/de/cart/free-add-on/added.html`, and must be kept in step with the site themselves, since
  // the sitemap doesn't supply them. In the header only the help icon carries a target; the bell
  // and the cart have just an icon.
  return {
    deepLinkAppNavigations: deepLinksIn(page),
    appHeader: [
      { icon: whiteIcon('help'), link: link(page, 'help'), appNavigationType: linkValue('help') },
      { icon: whiteIcon('bell') },
      { icon: whiteIcon('cart') },
    ],
    fmvnoSimOrderCta: {
      personalDetailsCtaLink: `/${page.language}/sim-migration/personal-details-page.html`,
      orderDetailsCtaLink: `/${page.language}/sim-migration/order-details-secure.html`,
      simMigratedCtaLink: `/${page.language}/sim-migration/already-migrated.html`,
    },
    redirects: {
      flowType: {
        unlimitedOnDemand: {
          successPayment: `/${page.language}/cart/free-add-on/added.html`,
          failedPayment: `/${page.language}/cart/free-add-on/not-added.html`,
        },
      },
    },
    linkToExistingCustomerBundle: link(page, 'prepaid'),
    planNotEligibleHelpButtonCta: link(page, 'help'),
    planNotEligibleAppNavigationLink: linkValue('dashboard'),
  } satisfies Partial<GlobalConfiguration>;
}
