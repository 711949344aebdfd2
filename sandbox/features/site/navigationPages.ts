/*
 * Builds the navigation that the app loads as a page: tabs, header, shop and menu, plus the choice
 * of language. Country and kind of customer decide which entries exist, and `to` gives them a
 * common shape with a web address and a value for navigation in the app. `navigationFor` assembles
 * one complete set for everyone, and a second one for postpaid customers where the country has
 * contracts. Entries are made anew for each request, since labels and links depend on the page
 * context. In most lists a condition yields `false` or an empty list, which is dropped before the
 * answer is put together.
 */
import { type Country, languageOf } from '@sandbox/core/customers';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { IconName } from '../pictures/icons';
import { icon, whiteIcon } from '../pictures/pictures';
import { communityAddress } from '../support/web/communitySite';
import { link, linkValue, linkValueIn, type SiteLink } from './sitemap';

/**
 * Derived from `say`, so the labels here may take any form it accepts: a list by place or an
 * object by language. Both are used below.
 */
type Texts = Parameters<PageContext['say']>[0];

/** A tab, a menu entry or a header icon that leads to a page of the site. */
const to = (about: PageContext, target: SiteLink, image: IconName, label: Texts, more: ContentNode = {}) => ({
  label: about.say(label),
  icon: icon(image),
  url: link(about, target),
  appNavigationLink: linkValueIn(about, target),
  accessibilityId: target,
  ...more,
});

/**
 * Labels that are used in more than one place, or that stand in the tabs and header. Keyed by
 * language, they don't depend on order as the lists do.
 */
const words = {
  account: { en: 'My Tuvora', de: 'Mein Tuvora', nl: 'Mijn Tuvora', fr: 'Mon Tuvora', da: 'Mit Tuvora' },
  bills: { en: 'Bills', de: 'Rechnungen', nl: 'Facturen', fr: 'Factures', da: 'Regninger' },
  contracts: {
    en: 'Contracts',
    de: 'Tarife mit Vertrag',
    nl: 'Abonnementen',
    fr: 'Forfaits avec engagement',
    da: 'Abonnementer',
  },
  help: { en: 'Help', de: 'Hilfe', nl: 'Hulp', fr: 'Aide', da: 'Hjælp' },
  more: { en: 'More', de: 'Mehr', nl: 'Meer', fr: 'Plus', da: 'Mere' },
  plans: { en: 'Plans', de: 'Tarife', nl: 'Bundels', fr: 'Forfaits', da: 'Pakker' },
  profile: { en: 'Profile', de: 'Profil', nl: 'Profiel', fr: 'Profil', da: 'Profil' },
  rewards: { en: 'Rewards', de: 'Belohnungen', nl: 'Beloningen', fr: 'Récompenses', da: 'Belønninger' },
  roaming: { en: 'Roaming', de: 'Ausland', nl: 'Buitenland', fr: 'Étranger', da: 'Udland' },
  shop: { en: 'Shop', de: 'Shop', nl: 'Shop', fr: 'Boutique', da: 'Butik' },
  topUp: { en: 'Top up', de: 'Aufladen', nl: 'Opwaarderen', fr: 'Recharger', da: 'Tank op' },
  usage: { en: 'Usage', de: 'Verbrauch', nl: 'Verbruik', fr: 'Consommation', da: 'Forbrug' },
  addOns: { en: 'Add-ons', de: 'Extras', nl: 'Extra’s', fr: 'Options', da: 'Tilvalg' },
} as const satisfies Record<string, Texts>;

/** The tabs by their places. Behind the first five stand those that the app shows to some customers instead. */
function bottomNavigation(about: PageContext) {
  // Passes its own link value in `more`, which `to` spreads last, so it replaces the value that
  // `to` works out from the country. The fourth argument is for tabs whose value in the app
  // differs from that of their web page.
  const tab = (target: SiteLink, image: IconName, label: Texts, appNavigationLink = linkValue(target)) =>
    to(about, target, image, label, { appNavigationLink });
  // All five tabs are built and one is picked. As a full `Record`, it stops compiling when a
  // country is added without a tab of its own.
  const second: Record<Country, ReturnType<typeof tab>> = {
    GB: tab('rewards', 'gift', words.rewards, 'rewards'),
    DE: tab('prepaid', 'sim', words.plans),
    NL: tab('prepaid', 'sim', words.plans),
    FR: tab('topUp', 'topup', words.topUp),
    DK: tab('profile', 'account', words.profile),
  };
  const help = tab('help', 'help', words.help);
  // Only the countries that differ are listed; the others fall back to `help` in the list below.
  // The Danish tab keeps `feedback` as its value in the app, but its web address is replaced by
  // that of a survey, with the language in the query.
  const fourth: Partial<Record<Country, typeof help>> = {
    FR: tab('referFriend', 'community', ['Refer', 'Parrainer']),
    DK: {
      ...tab('help', 'feedback', ['Feedback'], 'feedback'),
      url: `${about.origin}/services/survey/app?language=${about.language}`,
    },
  };
  // Places matter here, so a tab can't be inserted or left out without shifting those behind it.
  // The first five are account, the country's own, shop, the fourth and more. Bills stand twice on
  // purpose of the value only: same page and icon, but one carries the default value and the other
  // `invoices`.
  return [
    tab('dashboard', 'home', words.account, 'roveriri'),
    second[about.country],
    // The app draws this one on a dark button.
    { ...tab('prepaid', 'shop', words.shop, 'shop'), icon: whiteIcon('shop') },
    fourth[about.country] ?? help,
    tab('help', 'more', words.more, 'more'),
    tab('usage', 'usage', words.usage),
    tab('bills', 'bill', words.bills),
    tab('bills', 'bill', words.bills, 'invoices'),
    tab('roaming', 'roaming', words.roaming),
    tab('managePlans', 'plan', words.plans, 'activePlans'),
  ];
}

/** Beside these the app's header has its own messages and basket. It reads `accessibilityId` out as the name. */
const headerNavigation = (about: PageContext) => [
  to(about, 'help', 'help', words.help, { icon: whiteIcon('help'), accessibilityId: about.say(words.help) }),
];

/** An entry that opens a menu of its own. A Dutch entry of the kind "prepaid" leads to the Dutch top-up page. */
function submenus(about: PageContext): ContentNode[] {
  // Puts the add-ons second in each submenu, after `first` and before `more`. Denmark gets
  // comparison, add-ons; the Netherlands get top-up, add-ons, explanation. The result is a list of
  // one, so that the caller can spread it just like the empty list of other countries.
  const entry = (label: Texts, first: ContentNode, ...more: ContentNode[]) => {
    const subNavigation = [first, to(about, 'addOns', 'addon', words.addOns), ...more];
    return [to(about, 'prepaid', 'wallet', label, { subNavigation })];
  };
  if (about.country === 'DK') {
    return entry(
      [
        'Plans and add-ons',
        'Tarife und Extras',
        'Bundels en extra’s',
        'Forfaits et options',
        'Pakker og tilvalg',
      ],
      to(about, 'productCards', 'plan', [
        'Compare everything',
        'Alles vergleichen',
        'Alles vergelijken',
        'Tout comparer',
        'Sammenlign det hele',
      ]),
    );
  }
  // Denmark has returned by now, so Great Britain, Germany and France leave here with nothing to
  // spread.
  if (about.country !== 'NL') return [];
  // Both Dutch pages carry `prepaid` as their value in the app, in place of the one that `to`
  // would derive from their own targets.
  return entry(
    [
      'Credit and add-ons',
      'Guthaben und Extras',
      'Tegoed en extra’s',
      'Crédit et options',
      'Taletid og tilvalg',
    ],
    to(
      about,
      'dutchTopUp',
      'topup',
      [
        'Credit and plans',
        'Guthaben und Pakete',
        'Tegoed en bundels',
        'Crédit et forfaits',
        'Taletid og pakker',
      ],
      { appNavigationLink: 'prepaid' },
    ),
    to(about, 'dutchPrepaid', 'info', ['Why prepaid?', 'Waarom prepaid?'], { appNavigationLink: 'prepaid' }),
  );
}

/**
 * Makes the possible entries first and then chooses among them, so the order on the screen is set
 * by the lists at the end and not by the order of these constants.
 */
function shopNavigation(about: PageContext, hasContract: boolean) {
  const { country } = about;
  const thirtyDays = to(about, 'thirtyDayPlans', 'plan', {
    en: '30-day plans',
    de: 'Tarife für 30 Tage',
    nl: 'Bundels voor 30 dagen',
    fr: 'Forfaits 30 jours',
    da: 'Pakker i 30 dage',
  });
  const year = to(about, 'yearPlans', 'calendar', {
    en: '12-month plans',
    de: 'Tarife für 12 Monate',
    nl: 'Bundels voor 12 maanden',
    fr: 'Forfaits 12 mois',
    da: 'Pakker i 12 måneder',
  });
  const prepaid = to(about, 'prepaid', 'sim', {
    en: 'Prepaid plans',
    de: 'Prepaid-Tarife',
    nl: 'Prepaidbundels',
    fr: 'Forfaits prépayés',
    da: 'Taletidspakker',
  });
  const contracts = to(about, 'contracts', 'contract', words.contracts);
  // The Netherlands have a top-up page of their own; the label and icon stay the same.
  const topUp = to(about, country === 'NL' ? 'dutchTopUp' : 'topUp', 'topup', words.topUp);
  const addOns = to(about, 'addOns', 'addon', words.addOns);
  // A list of one or none, so that it can be spread into the result without a check.
  const freeAddOn = country === 'DE' ? [to(about, 'freeAddOn', 'gift', ['Free data', 'Gratis-Daten'])] : [];
  const roaming = to(about, 'roaming', 'roaming', {
    en: 'Going abroad',
    de: 'Ins Ausland',
    nl: 'Naar het buitenland',
    fr: 'Partir à l’étranger',
    da: 'Til udlandet',
  });
  const newSim = to(about, 'freeSim', 'esim', {
    en: 'Order a free SIM',
    de: 'Kostenlose SIM-Karte bestellen',
    nl: 'Gratis simkaart bestellen',
    fr: 'Commander une carte SIM gratuite',
    da: 'Bestil et gratis SIM-kort',
  });
  // What customers without a contract are offered first. Contracts appear for Germany and the
  // Netherlands only, the same two countries that get a postpaid navigation below.
  const plans: Record<Country, ContentNode[]> = {
    GB: [thirtyDays, year],
    DE: [contracts, prepaid],
    NL: [contracts, prepaid],
    FR: [prepaid],
    DK: [prepaid],
  };
  const extras =
    country === 'NL' ? [to(about, 'dutchExtras', 'plan', ['Contract extras', 'Bij je abonnement'])] : [];
  // With a contract, the prepaid plans, submenus and top-up fall away. In Germany that leaves
  // contracts, add-ons, free data, roaming and a new SIM. A Dutch customer without one sees
  // contracts, prepaid, the submenu, top-up, add-ons, roaming and a new SIM.
  const offers = hasContract
    ? [contracts, ...extras, addOns]
    : [...plans[country], ...submenus(about), topUp, addOns];
  // The defaults stand before the spread, so an entry from `submenus` keeps its own
  // `subNavigation` while the others get null. The other way round, null would wipe out the
  // submenus.
  return [...offers, ...freeAddOn, roaming, newSim].map((entry) => ({
    subNavigation: null,
    targetMboxName: [],
    ...entry,
  }));
}

/** The More menu by its headings. The app leaves out what a customer can't use. */
function menuCategories(about: PageContext, hasContract: boolean) {
  const { country, say } = about;
  // True for Great Britain, Germany and France.
  const hasReferrals = country !== 'NL' && country !== 'DK';
  const entry = (target: SiteLink, image: IconName, label: Texts, more?: ContentNode) =>
    to(about, target, image, label, more);

  // In this list and the three after it, an entry whose condition fails leaves `false` in its
  // place, which `category` takes out. The order of the lines is the order in the menu. Three
  // entries depend on `hasContract`, so they are missing from the navigation meant for everyone.
  const number = [
    entry('manageSim', 'sim', {
      en: 'My numbers and SIMs',
      de: 'Meine Nummern und SIM-Karten',
      nl: 'Mijn nummers en simkaarten',
      fr: 'Mes numéros et cartes SIM',
      da: 'Mine numre og SIM-kort',
    }),
    entry('managePlans', 'plan', {
      en: 'My plans',
      de: 'Meine Tarife',
      nl: 'Mijn bundels',
      fr: 'Mes forfaits',
      da: 'Mine pakker',
    }),
    entry(
      'prepaid',
      'swap',
      {
        en: 'Change my plan',
        de: 'Tarif wechseln',
        nl: 'Bundel wijzigen',
        fr: 'Changer de forfait',
        da: 'Skift pakke',
      },
      { appNavigationLink: 'products' },
    ),
    hasContract &&
      entry(
        'changeContract',
        'swap',
        {
          en: 'Change my contract',
          de: 'Vertrag wechseln',
          nl: 'Abonnement wijzigen',
          fr: 'Changer de forfait',
          da: 'Skift abonnement',
        },
        country === 'NL' ? { appNavigationLink: 'change_plan' } : {},
      ),
    hasContract &&
      entry('retention', 'refresh', {
        en: 'Renew my contract',
        de: 'Vertrag verlängern',
        nl: 'Abonnement verlengen',
        fr: 'Renouveler mon forfait',
        da: 'Forny mit abonnement',
      }),
    hasContract &&
      entry('contract', 'contract', {
        en: 'My contract',
        de: 'Mein Vertrag',
        nl: 'Mijn contract',
        fr: 'Mon contrat',
        da: 'Min aftale',
      }),
    entry('usage', 'usage', {
      en: 'Usage',
      de: 'Verbrauch',
      nl: 'Verbruik',
      fr: 'Consommation',
      da: 'Forbrug',
    }),
    entry('registerSim', 'document', {
      en: 'Register my SIM',
      de: 'SIM-Karte registrieren',
      nl: 'Simkaart registreren',
      fr: 'Enregistrer ma carte SIM',
      da: 'Registrer mit SIM-kort',
    }),
    entry('simSwap', 'refresh', {
      en: 'Replace my SIM',
      de: 'SIM-Karte ersetzen',
      nl: 'Simkaart vervangen',
      fr: 'Remplacer ma carte SIM',
      da: 'Erstat mit SIM-kort',
    }),
    country === 'GB' && entry('portIn', 'phone', ['Bring my old number']),
  ];
  // Bills are listed only with a contract, whereas orders and payments are there for all
  // customers.
  const account = [
    entry('profile', 'account', { en: 'Profile', de: 'Profil', nl: 'Profiel', fr: 'Profil', da: 'Profil' }),
    entry('paymentMethods', 'card', {
      en: 'Payment methods',
      de: 'Zahlungsarten',
      nl: 'Betaalmethoden',
      fr: 'Moyens de paiement',
      da: 'Betalingsmåder',
    }),
    entry('orderHistory', 'bill', {
      en: 'Orders and payments',
      de: 'Bestellungen und Zahlungen',
      nl: 'Bestellingen en betalingen',
      fr: 'Commandes et paiements',
      da: 'Ordrer og betalinger',
    }),
    hasContract &&
      entry('bills', 'document', {
        en: 'Bills',
        de: 'Rechnungen',
        nl: 'Facturen',
        fr: 'Factures',
        da: 'Regninger',
      }),
    entry('language', 'language', { en: 'Language', de: 'Sprache', nl: 'Taal', fr: 'Langue', da: 'Sprog' }),
  ];
  // The community entry swaps its web address for that of a separate site by passing `url`; its
  // value in the app is still the one made from the target.
  const brand = [
    country === 'GB' && entry('rewards', 'gift', words.rewards),
    hasReferrals &&
      entry('referFriend', 'community', {
        en: 'Refer a friend',
        de: 'Freunde werben',
        nl: 'Vrienden uitnodigen',
        fr: 'Parrainer un ami',
        da: 'Inviter en ven',
      }),
    country === 'GB' && entry('community', 'chat', ['Community'], { url: communityAddress(about) }),
    entry('newsletter', 'newsletter', {
      en: 'Newsletter',
      de: 'Newsletter',
      nl: 'Nieuwsbrief',
      fr: 'Newsletter',
      da: 'Nyhedsbrev',
    }),
    entry('brand', 'info', {
      en: 'About Tuvora',
      de: 'Über Tuvora',
      nl: 'Over Tuvora',
      fr: 'À propos de Tuvora',
      da: 'Om Tuvora',
    }),
  ];
  // The legal notice is for France alone, yet its label has all five languages, because the
  // language is chosen apart from the country.
  const help = [
    entry('help', 'help', { en: 'Help', de: 'Hilfe', nl: 'Hulp', fr: 'Aide', da: 'Hjælp' }),
    entry('contact', 'chat', {
      en: 'Contact us',
      de: 'Kontakt',
      nl: 'Contact',
      fr: 'Nous contacter',
      da: 'Kontakt os',
    }),
    entry('changeOwner', 'swap', {
      en: 'Hand over a number',
      de: 'Rufnummer übergeben',
      nl: 'Nummer overdragen',
      fr: 'Céder un numéro',
      da: 'Overdrag et nummer',
    }),
    entry('terms', 'document', {
      en: 'Terms and conditions',
      de: 'AGB',
      nl: 'Algemene voorwaarden',
      fr: 'Conditions générales',
      da: 'Vilkår',
    }),
    entry('privacy', 'lock', {
      en: 'Privacy',
      de: 'Datenschutz',
      nl: 'Privacy',
      fr: 'Confidentialité',
      da: 'Privatliv',
    }),
    country === 'FR' &&
      entry('legalNotice', 'info', [
        'Legal notice',
        'Impressum',
        'Colofon',
        'Mentions légales',
        'Juridisk info',
      ]),
  ];
  // Removes only `false`, the trace of a failed condition, so the app receives real entries and no
  // gaps.
  const category = (name: Texts, entries: (ContentNode | false)[]) => ({
    name: say(name),
    menuNavigation: entries.filter((each) => each !== false),
  });
  // The order of the headings, and also that of the flat menu, which is made by running these
  // categories together.
  return [
    category(
      { en: 'My number', de: 'Meine Nummer', nl: 'Mijn nummer', fr: 'Mon numéro', da: 'Mit nummer' },
      number,
    ),
    category(
      { en: 'My account', de: 'Mein Konto', nl: 'Mijn account', fr: 'Mon compte', da: 'Min konto' },
      account,
    ),
    category(
      { en: 'More from us', de: 'Mehr von uns', nl: 'Meer van ons', fr: 'Et encore', da: 'Mere fra os' },
      brand,
    ),
    category(
      {
        en: 'Help and legal',
        de: 'Hilfe und Rechtliches',
        nl: 'Hulp en voorwaarden',
        fr: 'Aide et mentions légales',
        da: 'Hjælp og vilkår',
      },
      help,
    ),
  ];
}

/** Tabs, shop and menu of one kind of customer. */
function navigationFor(about: PageContext, customers: 'all' | 'postpaid') {
  const { say } = about;
  const hasContract = customers === 'postpaid';
  // Built once and used twice below, as a flat list and under headings, so the two menus can't
  // drift apart.
  const categories = menuCategories(about, hasContract);
  const logout = say(['Log out', 'Abmelden', 'Uitloggen', 'Se déconnecter', 'Log ud']);
  // Logging out is an ordinary last entry in the flat list, but a label and a link of its own
  // beside the categories. Adding it to a category as well would show it twice in the flat list.
  return component('app/appnavigation', {
    // The empty text stands for everyone.
    showUserType: [customers === 'all' ? '' : customers],
    targetMboxName: [],
    bottomNavigation: bottomNavigation(about),
    headerNavigation: headerNavigation(about),
    shopNavigation: shopNavigation(about, hasContract),
    // The same entries in one list, for when the headings are switched off.
    menuNavigation: [
      ...categories.flatMap(({ menuNavigation }) => menuNavigation),
      {
        label: logout,
        icon: icon('logout'),
        url: '',
        appNavigationLink: 'logout',
        accessibilityId: 'logout',
      },
    ],
    menuNavigationCategory: {
      enable: true,
      categories,
      appVersionLabel: 'Version',
      logoutLabel: logout,
      logoutNavigationLink: 'logout',
    },
  });
}

/**
 * Each language is named in itself, so that someone who can't read the present one still finds
 * their own. The choice below puts the country's language and English into a `Set`, so a country
 * whose language is English gets one entry instead of two.
 */
const languageNames = {
  en: 'English',
  de: 'Deutsch',
  nl: 'Nederlands',
  fr: 'Français',
  da: 'Dansk',
} as const;

/** The languages of the country: its own, and English. */
const languageChoice = ({ country, language, say }: PageContext) =>
  component('header/languagenavigation', {
    items: [...new Set([languageOf[country], 'en'] as const)].map((offered) => ({
      title: languageNames[offered],
      url: link({ language: offered }, 'home'),
      active: offered === language,
    })),
    appLanguageInfo: {
      title: say(['Good to know', 'Gut zu wissen', 'Goed om te weten', 'Bon à savoir', 'Godt at vide']),
      description: say([
        'Bills and contracts stay in the language of your country.',
        'Rechnungen und Verträge bleiben in der Sprache Ihres Landes.',
        'Facturen en contracten blijven in de taal van je land.',
        'Les factures et contrats restent dans la langue de votre pays.',
        'Regninger og aftaler bliver på dit lands sprog.',
      ]),
    },
  });

/**
 * Everyone's navigation comes first, then the postpaid one for Germany and the Netherlands;
 * elsewhere `false` stands in its place. The country tested here has to fit `plans` in the shop,
 * where the same two offer contracts.
 */
export const navigationPages: Feature = {
  pages: {
    'mobile-app/app-navigation': (about) =>
      page('Navigation', [
        navigationFor(about, 'all'),
        (about.country === 'DE' || about.country === 'NL') && navigationFor(about, 'postpaid'),
        languageChoice(about),
      ]),
  },
};
