/*
 * Turns the page context into the promotional parts of a dashboard: shortcut buttons, carousels,
 * banners, a reward tile and an overlay. Each exported function takes the context, resolves its
 * text lists to strings through `say` or `sayAll`, resolves destinations through `link` and often
 * `linkValue`, and hands the result to `component` under a fixed component name. `referTexts` is
 * the exception: it returns bare fields, which `textCarousel` embeds. The functions share only
 * constant tables, so they can be called in any order, but an edit to a `promotions` entry shows
 * up in several components at once.
 */
import type { Country } from '@sandbox/core/customers';
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import type { IconName } from '../pictures/icons';
import type { PictureName } from '../pictures/illustrations';
import { banner, icon, iconPicture, picture } from '../pictures/pictures';
import { link, linkValue, type SiteLink } from '../sitemap';

/**
 * Derived from the parameter of `say`, so the text tables below are checked against exactly what
 * the translator accepts. Two shapes occur here: five texts in the order English, German, Dutch,
 * French, Danish, and a shorter pair, which is English and Dutch wherever the two differ. The
 * position alone tells which language a text is in, so swapping two entries still compiles but
 * shows the wrong language.
 */
type Say = Parameters<PageContext['say']>[0];

/** An entry that opens a page of the app. */
const shortcuts = {
  topUp: ['topUp', 'topup', ['Top up', 'Aufladen', 'Opwaarderen', 'Recharger', 'Tank op']],
  dutchTopUp: ['dutchTopUp', 'topup', ['Top up', 'Opwaarderen']],
  data: ['addOns', 'data', ['More data', 'Mehr Daten', 'Meer data', 'Plus de data', 'Mere data']],
  abroad: ['roaming', 'roaming', ['Abroad', 'Ausland', 'Buitenland', 'Étranger', 'Udland']],
  numbers: ['manageSim', 'sim', ['My SIMs', 'Meine SIMs', 'Mijn sims', 'Mes SIM', 'Mine SIM']],
  bills: ['bills', 'bill', ['Bills', 'Rechnungen', 'Rekeningen', 'Factures', 'Regninger']],
  contract: ['contract', 'contract', ['Contract', 'Vertrag', 'Contract', 'Contrat', 'Aftale']],
} as const satisfies Record<string, readonly [SiteLink, IconName, Say]>;

/**
 * The order within a list is the order of the buttons. Because the type is a `Record` over
 * `Country`, a newly added country fails to compile until it gets a row here, and because
 * `shortcuts` is declared `as const`, a misspelt name fails too. Germany has bills and contract in
 * place of topping up and data. The Netherlands uses `dutchTopUp`, which has the same icon as
 * `topUp` but its own destination and only two texts.
 */
const quickActions: Record<Country, (keyof typeof shortcuts)[]> = {
  GB: ['topUp', 'data', 'abroad', 'numbers'],
  DE: ['bills', 'contract', 'abroad', 'numbers'],
  NL: ['dutchTopUp', 'data', 'abroad', 'numbers'],
  FR: ['topUp', 'data', 'abroad', 'numbers'],
  DK: ['topUp', 'data', 'abroad', 'numbers'],
};

/** What people open the app for, a tap away. */
export const quickMenu = (about: PageContext) =>
  component('quickaction', {
    cards: quickActions[about.country].map((name) => {
      // The tuple is read by position: destination, icon, label. For `data` in GB this gives
      // `addOns`, the `data` icon and the label list starting with "More data". The destination
      // then feeds both `link` and `linkValue`, so the two navigation fields of a card cannot
      // point to different pages.
      const [target, image, label] = shortcuts[name];
      return {
        cardImage: iconPicture(image),
        heading: about.say(label),
        cardCtaLink: link(about, target),
        appNavigationType: linkValue(target),
      };
    }),
  });

/**
 * The shape that every entry of `promotions` must satisfy. Texts are stored as untranslated lists,
 * because the table is built once when the module loads, before there is a page context to choose
 * a language with.
 */
interface Promotion {
  /**
   * Read only by `bannerCarousel`, which passes it to `banner` as the artwork of a card. The other
   * users of these entries name their picture themselves, so changing it here leaves them as they
   * are.
   */
  art: PictureName;
  /**
   * Also read only by `bannerCarousel`. `textCarousel`, `addOnBlocks` and `advert` borrow the
   * texts of an entry but spell out the destination again, so moving a promotion to another page
   * means changing those functions as well.
   */
  target: SiteLink;
  /**
   * In `bannerCarousel` this is passed to `banner` for the picture and also opens the alternative
   * text, so it has to make sense when read aloud directly before `text`.
   */
  title: Say;
  /**
   * Follows `title` after a single space in the alternative text, giving for instance "Bring a
   * friend £10 for you, half price for them." Amounts are written into each language's text, such
   * as £10, 10 € or 75 kr., so a changed reward must be edited in all five.
   */
  text: Say;
}

/**
 * The order of the keys matters: `Object.values` returns them as written, and `bannerCarousel`
 * numbers them from one, so travel gets `appSequence` 1, refer 2 and family 3. A new entry becomes
 * a carousel card without further code. The entries are reused elsewhere: travel in `addOnBlocks`,
 * refer in `textCarousel` and `referTexts`, family in `advert`. `as const satisfies` checks the
 * shape while keeping the exact keys, so those lookups are verified by the compiler.
 */
const promotions = {
  travel: {
    art: 'travel',
    target: 'roaming',
    title: [
      'Off somewhere?',
      'Geht’s in den Urlaub?',
      'Ga je op reis?',
      'Vous partez ?',
      'Skal du ud at rejse?',
    ],
    text: [
      'See what your plan does there.',
      'Sehen Sie, was Ihr Tarif dort kann.',
      'Kijk wat je bundel daar doet.',
      'Voyez ce que fait votre forfait là-bas.',
      'Se, hvad din pakke kan der.',
    ],
  },
  refer: {
    art: 'refer',
    target: 'referFriend',
    title: [
      'Bring a friend',
      'Freunde mitbringen',
      'Neem een vriend mee',
      'Parrainez un ami',
      'Tag en ven med',
    ],
    text: [
      '£10 for you, half price for them.',
      '10 € für Sie, halber Preis für Ihre Freunde.',
      '€ 10 voor jou, halve prijs voor je vriend.',
      '10 € pour vous, moitié prix pour lui.',
      '75 kr. til dig, halv pris til din ven.',
    ],
  },
  family: {
    art: 'family',
    target: 'manageSim',
    title: [
      'All of you in one app',
      'Alle in einer App',
      'Allemaal in één app',
      'Toute la famille ici',
      'Alle i én app',
    ],
    text: [
      'Add the numbers of your family.',
      'Fügen Sie die Nummern Ihrer Familie hinzu.',
      'Voeg de nummers van je gezin toe.',
      'Ajoutez les numéros de vos proches.',
      'Tilføj familiens numre.',
    ],
  },
} as const satisfies Record<string, Promotion>;

/** Cards to swipe through, for everybody. */
export const bannerCarousel = ({ say, ...about }: PageContext) =>
  component('brand-refresh/dashboard/bannercarousel', {
    title: say(['For you', 'Für Sie', 'Voor jou', 'Pour vous', 'Til dig']),
    banners: Object.values(promotions).map(({ art, target, title, text }, index) => ({
      bannerType: 'imageLink',
      mobile: {
        src: banner('card', art, say(title), say(text)),
        alt: `${say(title)} ${say(text)}`,
        link: link(about, target),
        appNavigationLink: linkValue(target),
        appSequence: index + 1,
      },
      // Hidden from nobody that exists: the app takes "everybody" only beside somebody left out.
      showUserType: [''],
      hideUserType: ['no_one'],
    })),
  });

/** The older kind of carousel, with texts and buttons; one of its banners is the invitation to refer a friend. */
export const textCarousel = (about: PageContext) => {
  // `say` resolves one list, while `sayAll` takes an object of lists and its result is spread
  // under the same keys. `about` is kept whole because `link` and `referTexts` need the context
  // too.
  const { say, sayAll } = about;
  // Spread first into both banners, so a field of the same name written later in a banner would
  // win over it. The spread is shallow: both banners hold the same two arrays, and changing one in
  // place would change the other banner as well.
  const everybody = { showUserType: [''], hideUserType: ['no_one'] };
  // `referTexts` is a `const` declared further down. That works because it is looked up when this
  // function runs, but calling `textCarousel` while the module is still loading would throw. The
  // `appSequence` numbers are written by hand here, unlike in `bannerCarousel`, so inserting or
  // moving a banner means renumbering. The invitation takes its heading and subheading from
  // `promotions.refer`, the same entry that supplies the title and one subtitle in `rafProps`,
  // which keeps the wording of the two in step.
  return component('bannercarousel', {
    counterOptions: { enableFor: ['app'] },
    loopTime: 0,
    moveSpeed: 400,
    appNotificationDurationDays: 30,
    hideUserType: [],
    rafProps: referTexts(about),
    banners: [
      {
        ...everybody,
        bannerType: 'imageTextCta',
        bannerVariation: 'raf',
        appSequence: 1,
        heading: say(promotions.refer.title),
        subHeading: say(promotions.refer.text),
        ctaLabel: say(['Show me', 'So geht’s', 'Laat zien', 'Voir', 'Vis mig']),
        ctaLink: link(about, 'referFriend'),
        appNavigationLink: linkValue('referFriend'),
        shareIcon: iconPicture('community'),
        rightSideImage: picture('refer'),
        bannerBackgroundColor: '#e7ebff',
        titleColor: '#24243d',
        subTitleColor: '#24243d',
      },
      {
        ...everybody,
        bannerType: 'textCta',
        appSequence: 2,
        ...sayAll({
          heading: [
            'Data running low?',
            'Daten fast leer?',
            'Data bijna op?',
            'Bientôt à court de data ?',
            'Ved at løbe tør for data?',
          ],
          subHeading: [
            'Add some in seconds.',
            'In Sekunden nachgebucht.',
            'Koop in seconden bij.',
            'Ajoutez-en en quelques secondes.',
            'Køb mere på få sekunder.',
          ],
          ctaLabel: ['Add data', 'Daten buchen', 'Data kopen', 'Ajouter', 'Køb data'],
        }),
        ctaLink: link(about, 'addOns'),
        appNavigationLink: linkValue('addOns'),
        ctaIcon: iconPicture('data'),
        bannerBackgroundColor: '#e7f9ae',
        titleColor: '#24243d',
        subTitleColor: '#24243d',
      },
    ],
  });
};

/** Referring a friend: the invitation, and the link to hand on. */
export const referTexts = ({ sayAll, say }: PageContext) => ({
  ...sayAll({
    appRafTitle: promotions.refer.title,
    appRafRegisteredSubTitle: [
      'Hand on your link. When a friend joins, you both save.',
      'Geben Sie Ihren Link weiter. Kommt jemand dazu, sparen Sie beide.',
      'Deel je link. Doet een vriend mee, dan besparen jullie allebei.',
      'Partagez votre lien. Quand un ami nous rejoint, vous économisez tous les deux.',
      'Del dit link. Når en ven er med, sparer I begge.',
    ],
    appRafNonRegisteredSubTitle: promotions.refer.text,
    ctaLabel: ['Count me in', 'Mitmachen', 'Doe mee', 'Je participe', 'Jeg er med'],
    continueLabel: ['Count me in', 'Mitmachen', 'Doe mee', 'Je participe', 'Jeg er med'],
    copyCTALabel: ['Copy', 'Kopieren', 'Kopiëren', 'Copier', 'Kopiér'],
    copiedCTALabel: ['Copied', 'Kopiert', 'Gekopieerd', 'Copié', 'Kopieret'],
    emailLabel: ['E-mail', 'E-Mail', 'E-mail', 'E-mail', 'E-mail'],
    facebookLabel: ['Facebook', 'Facebook'],
    whatsappLabel: ['WhatsApp', 'WhatsApp'],
    shareLabel: ['Share', 'Teilen', 'Delen', 'Partager', 'Del'],
    emailShareMessage: [
      'mailto:?subject=Half price at Tuvora&body=Hi, with my link you pay half for the first three months: {0}',
      'mailto:?subject=Halber Preis bei Tuvora&body=Hallo, mit meinem Link zahlst du drei Monate nur die Hälfte: {0}',
      'mailto:?subject=Halve prijs bij Tuvora&body=Hoi, met mijn link betaal je drie maanden de helft: {0}',
      'mailto:?subject=Moitié prix chez Tuvora&body=Salut, avec mon lien tu paies moitié prix pendant trois mois : {0}',
      'mailto:?subject=Halv pris hos Tuvora&body=Hej, med mit link betaler du det halve i tre måneder: {0}',
    ],
  }),
  appRafNonRegisteredDescription: `<p>${say([
    'Your friend gets half price for three months, and you get a thank-you on your next bill or as credit.',
    'Ihre Freunde zahlen drei Monate die Hälfte, und Sie bekommen ein Dankeschön als Guthaben.',
    'Je vriend betaalt drie maanden de helft, en jij krijgt een bedankje als tegoed.',
    'Votre ami paie moitié prix pendant trois mois, et vous recevez un merci sous forme de crédit.',
    'Din ven betaler det halve i tre måneder, og du får en tak som saldo.',
  ])}</p>`,
  appRafRegisteredImage: picture('refer'),
  appRafNonRegisteredImage: picture('refer'),
  emailIcon: iconPicture('mail'),
  facebookIcon: iconPicture('community'),
  whatsappIcon: iconPicture('chat'),
});

/** Round buttons to the add-ons, and the way to prices abroad. */
export const addOnBlocks = (about: PageContext) => {
  // Only `say` is taken out, since the helper below still has to pass the whole context to `link`.
  const { say } = about;
  // Builds one round button and closes over `about`, so the list below holds only what differs.
  // Icon and destination are separate arguments because they don't map one to one: the data and
  // calls buttons have different icons but both lead to `addOns`. The word `roaming` is valid as
  // an icon and as a destination, so the compiler would not notice those two being confused.
  const round = (image: IconName, iconBgColor: string, text: Say, target: SiteLink) => ({
    icon: iconPicture(image),
    iconBgColor,
    text: say(text),
    redirectionURL: link(about, target),
    appNavigationLink: linkValue(target),
  });
  // Two halves with different shapes: a list of buttons under `allowanceaddons`, and a single call
  // to action under `roamingaddons`. The second takes its title and subtitle from
  // `promotions.travel`, so rewording that carousel card rewords this block too. Its destination
  // is the same as that of the last round button.
  return component('dashboard/allowanceandroamingaddons', {
    appJsonId: 'roamingaddons',
    allowanceaddons: {
      titleIcon: iconPicture('addon'),
      title: say(['A little extra', 'Ein bisschen mehr', 'Net iets meer', 'Un petit plus', 'Lidt ekstra']),
      subTitle: say([
        'On top of your plan, whenever you like.',
        'Zusätzlich zu Ihrem Tarif, wann Sie möchten.',
        'Boven op je bundel, wanneer je wilt.',
        'En plus de votre forfait, quand vous voulez.',
        'Oven i din pakke, når du har lyst.',
      ]),
      allowances: [
        round('data', '#bfd3fc', ['Data', 'Daten', 'Data', 'Internet', 'Data'], 'addOns'),
        round('international', '#e7f9ae', ['Calls', 'Anrufe', 'Bellen', 'Appels', 'Opkald'], 'addOns'),
        round('roaming', '#ffcaf5', ['Travel', 'Reise', 'Reizen', 'Voyage', 'Rejse'], 'roaming'),
      ],
    },
    roamingaddons: {
      titleIcon: iconPicture('roaming'),
      title: say(promotions.travel.title),
      subTitle: say(promotions.travel.text),
      ctaLabel: say(['Check a country', 'Land prüfen', 'Bekijk een land', 'Choisir un pays', 'Tjek et land']),
      ctaLink: link(about, 'roaming'),
      appNavigationLink: linkValue('roaming'),
    },
  });
};

/** The tile that leads to the rewards. */
export const rewardTile = (about: PageContext) =>
  component('imagetextcta', {
    backgroundColor: '#ffcaf5',
    title: {
      icon: iconPicture('gift'),
      text: about.say([
        'Something for you',
        'Etwas für Sie',
        'Iets voor jou',
        'Un cadeau pour vous',
        'Noget til dig',
      ]),
      color: '#24243d',
    },
    subTitle: {
      text: about.say([
        'Thank you for being with us. Pick your reward.',
        'Danke, dass Sie bei uns sind. Wählen Sie Ihr Geschenk.',
        'Fijn dat je bij ons bent. Kies je beloning.',
        'Merci d’être avec nous. Choisissez votre récompense.',
        'Tak, fordi du er hos os. Vælg din belønning.',
      ]),
      color: '#24243d',
    },
    cta: {
      text: about.say(['Take a look', 'Ansehen', 'Bekijken', 'Découvrir', 'Se dem']),
      style: 'filled',
      bgColor: '#24243d',
      textColor: '#ffffff',
      appNavigationType: linkValue('rewards'),
      appLink: link(about, 'rewards'),
    },
    image: { mobile: picture('rewards'), clickable: true },
  });

/** A picture over the whole width that leads to the community. */
export const communityBanner = (about: PageContext) =>
  component('banners-teasers/imagebanner', {
    mobileImage: banner(
      'strip',
      'friends',
      about.say([
        'Ask the community',
        'Frag die Community',
        'Vraag de community',
        'La communauté',
        'Spørg fællesskabet',
      ]),
      about.say([
        'Someone knows.',
        'Jemand weiß es.',
        'Iemand weet het.',
        'Quelqu’un sait.',
        'Nogen ved det.',
      ]),
    ),
    link: link(about, 'community'),
    onClickAction: linkValue('community'),
    showUserType: ['prepaid', 'postpaid'],
    hideUserType: [],
  });

/** A contract for those who still pay in advance. */
export const contractBanner = (about: PageContext) => {
  // Resolved before the component is built because it is handed to `banner` as part of the
  // picture. The component gets no separate heading field, so this wording reaches it only through
  // `mobileImage`.
  const title = about.say([
    'More data for less',
    'Mehr Daten für weniger',
    'Meer data voor minder',
    'Plus pour moins',
    'Mere for mindre',
  ]);
  // The five texts are not literal translations. English, German and Dutch promise that the
  // contract can be ended monthly, while French and Danish speak only of no surprises. Don't align
  // them without checking that the promise holds in each country.
  const text = about.say([
    'With a contract that you can end every month.',
    'Mit einem Vertrag, der monatlich kündbar ist.',
    'Met een abonnement dat je elke maand kunt stoppen.',
    'Avec un forfait sans surprise.',
    'Med et abonnement uden overraskelser.',
  ]);
  // `dutchRenewalBanner` uses the same component name with another set of fields. This one relies
  // on the fixed picture and sets `dynamicPostpaidPromoBanner` to disabled, whereas the renewal
  // banner fills in a dynamic part. The `prepaid` entry in `showUserType` is what aims it at
  // people without a contract.
  return component('dashboardbanner', {
    mobileImage: banner('strip', 'plans', title, text),
    onClickRedirectUrl: link(about, 'contracts'),
    showUserType: ['prepaid'],
    hideUserType: [],
    dynamicPostpaidPromoBanner: { enable: false },
  });
};

/** For German contracts that end soon: one for each length that can be renewed. */
export const renewalBanner = ({ say }: PageContext, months: 1 | 24) =>
  component('retentionbanner', {
    showUserType: [`postpaid_retention_${months}_month${months === 1 ? '' : 's'}`, 'postpaid_retention'],
    userType: months === 1 ? 'postpaidOneMonth' : 'postpaidTwentyFourMonths',
    title: say([
      'Stay, and pay half',
      'Bleiben und halb so viel zahlen',
      'Blijf en betaal de helft',
      'Restez à moitié prix',
      'Bliv til halv pris',
    ]),
    appFreeGBTextList: [
      { text: say(['up to', 'bis zu', 'tot', 'jusqu’à', 'op til']) },
      { text: '50 %' },
      { text: say(['off', 'gespart', 'korting', 'de moins', 'rabat']) },
    ],
    description: say([
      'Renew your contract now: half price for the first six months.',
      'Verlängern Sie jetzt: sechs Monate lang zum halben Preis.',
      'Verleng nu: de eerste zes maanden voor de helft.',
      'Renouvelez maintenant : six mois à moitié prix.',
      'Forny nu: de første seks måneder til halv pris.',
    ]),
    ctaLabel: say([
      'See my offer',
      'Mein Angebot ansehen',
      'Bekijk mijn aanbod',
      'Voir mon offre',
      'Se mit tilbud',
    ]),
  });

/** The same for the Netherlands, as a picture with the texts over it. */
export const dutchRenewalBanner = (about: PageContext) => {
  // Only `title` has placeholders, and `say` is given no values for them, so they are meant to be
  // filled in later. {0} is the number of months and {1} the percentage; the numbers allow each
  // language its own order. With 6 and 50, English reads "50% off" then "for 6 months", and Dutch
  // "6 maanden" then "50% korting". The doubled backslash yields a backslash followed by the
  // letter n, not a real line break. `defaultTitle` has no placeholders, so it can be used in a
  // finished picture.
  const texts = {
    defaultTitle: about.say(['Stay, and save', 'Blijf en bespaar']),
    title: about.say(['{1}% off\\nfor {0} months', '{0} maanden\\n{1}% korting']),
    subtitle: about.say(['Because you’re with us', 'Omdat je bij ons bent']),
  };
  // The same artwork is built twice. `mobileImage` carries the default title and subtitle within
  // the picture, while `bgImage` is made without the subtitle, because the words for the dynamic
  // banner travel beside it as the fields spread from `texts`. Keep that split, or the wording
  // would appear in the picture and again on top of it.
  return component('dashboardbanner', {
    mobileImage: banner('strip', 'city', texts.defaultTitle, texts.subtitle),
    onClickRedirectUrl: link(about, 'retention'),
    showUserType: ['postpaid_retention'],
    hideUserType: [],
    dynamicRetentionPromoBanner: { ...texts, bgImage: { mobile: banner('strip', 'city', '') } },
    promoBannersList: [],
  });
};

/** A card over the dashboard, once a month at most. */
export const advert = (about: PageContext) => {
  // Both platforms get the same card and differ only in `id`, so an edit here reaches both. Title
  // and text come from `promotions.family`, but picture and destination are named here and have to
  // be kept in line with that entry by hand.
  const variant = (id: string) => ({
    id,
    backgroundColor: '#e7ebff',
    image: { mobile: picture('family') },
    title: { text: about.say(promotions.family.title), color: '#24243d' },
    subTitle: { text: about.say(promotions.family.text), color: '#24243d' },
    cta: {
      text: about.say([
        'Add a number',
        'Nummer hinzufügen',
        'Nummer toevoegen',
        'Ajouter un numéro',
        'Tilføj et nummer',
      ]),
      link: link(about, 'manageSim'),
      appNavigationType: linkValue('manageSim'),
      bgColor: '#24243d',
      borderColor: '#24243d',
      textColor: '#ffffff',
    },
  });
  // `variant` runs once per platform, so each gets its own object, and one can be given different
  // fields without touching the other. The ids stay distinct, which lets the two cards be told
  // apart.
  return component('promooverlay', {
    displayFrequencyDays: 30,
    iOS: variant('family-ios'),
    android: variant('family-android'),
  });
};

/** Switched off while everything works. */
export const outageBanner = ({ say }: PageContext) =>
  component('banners-teasers/outagebanner', {
    isAppEnabled: false,
    backgroundColor: '#fadd64',
    app: {
      title: {
        text: say([
          'We’re on it',
          'Wir kümmern uns',
          'We werken eraan',
          'Nous nous en occupons',
          'Vi arbejder på det',
        ]),
        color: '#24243d',
        icon: icon('alert'),
      },
      description: {
        text: say([
          'Calls and data may fail for a while. We’re sorry.',
          'Anrufe und Daten können kurz ausfallen. Das tut uns leid.',
          'Bellen en data kunnen even haperen. Sorry daarvoor.',
          'Appels et internet peuvent être perturbés. Toutes nos excuses.',
          'Opkald og data kan drille lidt. Det beklager vi.',
        ]),
        color: '#24243d',
      },
    },
  });
