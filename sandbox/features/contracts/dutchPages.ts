/*
 * Builds the Dutch contract pages: choosing a plan, changing it, giving an address, renewing, and
 * the thank-you pages at the end. Each page is a function of the page context that returns a tree
 * of components with the texts already in the right language; dutchPages ties these functions to
 * their paths. The pieces exported beside it, such as dutchSigner, dutchReview and stayLonger, are
 * meant to be placed by other modules. Text pairs are in the order English, Dutch. Marks such as
 * {0} are passed on unfilled, so they have to survive any change of wording.
 */
import { onSale } from '@sandbox/core/catalogue';
import type { ContentNode, Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { addressTexts } from '../checkout/addressTexts';
import { icon } from '../pictures/pictures';
import { steps } from '../site/journey';
import { link, sitemap } from '../site/sitemap';
import { signerFields, signerMessages, supportCard } from './contractForm';
import { STAYING_GIFT } from './contracts';

// Contracts of the Netherlands: texts in English and Dutch.

/** 0 who and where, 1 checking and paying. */
export const contractSteps = (about: PageContext, active: 0 | 1) =>
  steps(
    about,
    [
      ['Details', 'Gegevens'],
      ['Payment', 'Betalen'],
      ['Done', 'Klaar'],
    ],
    active,
  );

/**
 * The three lengths to choose from, in the order they are listed: 24 months, 12 months, 1 month.
 * The monthly entry is the one whose rententionDurations includes 1; the two longer ones list 24
 * and 12. The key is passed on in this spelling. "Half price for 6 months" is fixed text, not
 * worked out from the catalogue, and the banner in stayLonger repeats it, so a new price cut means
 * changing both by hand.
 */
const durations = ({ say }: PageContext) => [
  {
    id: '1',
    duration: 24,
    title: say(['2 years', '2 jaar']),
    description: say(['The lowest price', 'De laagste prijs']),
    promo: say(['Half price for 6 months', '6 maanden halve prijs']),
    popularPlan: '134016',
    rententionDurations: [24, 12],
  },
  {
    id: '2',
    duration: 12,
    title: say(['1 year', '1 jaar']),
    description: say(['A little more freedom', 'Iets meer vrijheid']),
    promo: '',
    popularPlan: '132016',
    rententionDurations: [24, 12],
  },
  {
    id: '3',
    duration: 1,
    title: say(['1 month', '1 maand']),
    description: say(['Stop whenever you like', 'Stop wanneer je wilt']),
    promo: '',
    popularPlan: '131016',
    rententionDurations: [24, 12, 1],
  },
];

/**
 * Shared by simOnly and stayLonger, so a change here shows both to new customers and to those who
 * renew. The numbers in the marks are positions, which lets the word order differ: with 6 and 50,
 * "{1}% off for {0} months" reads "50% off for 6 months", and the Dutch text puts the months
 * first. Prices and speeds in the explanations are fixed text and don't follow the catalogue.
 */
const configurator = (about: PageContext) => {
  // Wraps a text that say has already chosen. That is why the popup texts stand outside sayAll,
  // which takes the bare pairs.
  const info = (text: string) => `<p>${text}</p>`;
  const { say, sayAll } = about;
  // mostPopularBundleId is the same id as popularPlan of the 24-month entry in durations, so the
  // two should be changed together. In retentionMapping the keys are written as numbers, but
  // JavaScript stores them as strings: 134008 is found under '134008' and leads to '134016', which
  // has an entry of its own leading to '134032'.
  return component('nl/planconfigurator', {
    postpaidContracts: durations(about),
    mostPopularBundleId: '134016',
    showPromotionalData: true,
    retentionMapping: { 134008: '134016', 134016: '134032', 132008: '134016', 132016: '134032' },
    planBadge: '+{nationalData}',
    ...sayAll({
      mostPopularLabel: ['Most people’s choice', 'Meest gekozen'],
      bundleNotAvailableMessage: ['Not on a 2-year contract', 'Niet bij 2 jaar'],
      planOnlyPartialPromoLabel: ['{1}% off for {0} months', '{0} maanden {1}% korting'],
      planOnlyFreeMonthsPromoLabel: ['{0} months free', '{0} maanden gratis'],
      durationLabel: ['For how long?', 'Voor hoelang?'],
      durationSubText: ['The longer, the cheaper.', 'Hoe langer, hoe goedkoper.'],
      durationPopupHeading: ['For how long?', 'Voor hoelang?'],
      bundleLabel: ['How much data?', 'Hoeveel data?'],
      bundleSubText: ['You can change it every month.', 'Je kunt het elke maand wijzigen.'],
      bundlePopupHeading: ['How much data?', 'Hoeveel data?'],
      dataProtectionLabel: ['No surprises', 'Geen verrassingen'],
      dataCapSubText: [
        'With a data cap, data stops when it’s used up.',
        'Met een datalimiet stopt je data als je bundel op is.',
      ],
      dataProtectionText: ['Stop when my data is used up', 'Stop als mijn data op is'],
      dataProtectionPopupHeading: ['No surprises', 'Geen verrassingen'],
      callingAndtextingLabel: ['Calls and texts', 'Bellen en sms’en'],
      callingAndTextingSubText: [
        '150 minutes and 150 texts are included.',
        '150 minuten en 150 sms’jes zitten erin.',
      ],
      nationalUnlimitedPlanText: ['Unlimited', 'Onbeperkt'],
      callingtextingPopupHeading: ['Calls and texts', 'Bellen en sms’en'],
      speedLabel: ['Speed', 'Snelheid'],
      speedSubText: ['Films in the best quality', 'Films in de beste kwaliteit'],
      advancedSpeedTitle: ['Twice as fast', 'Twee keer zo snel'],
      speedPopupHeading: ['Speed', 'Snelheid'],
      internationalCallingLabel: ['International calls', 'Bellen naar het buitenland'],
      internationalCallingSubText: [
        'From the Netherlands to 40 countries',
        'Vanuit Nederland naar 40 landen',
      ],
      internationalUnlimitedPlanText: ['Unlimited', 'Onbeperkt'],
      internationalUnlimitedPlanDescription: ['To mobiles and landlines', 'Naar mobiel en vast'],
      internationalCallingPopupHeading: ['International calls', 'Bellen naar het buitenland'],
      sectionNotAvailableMessage: ['Extras come with plans of 8 GB and more.', 'Extra’s zijn er vanaf 8 GB.'],
      nationalUnlimitedPlanTextSummary: ['Unlimited calls and texts', 'Onbeperkt bellen en sms’en'],
      internationalUnlimitedPlanTextSummary: [
        'Unlimited international calls',
        'Onbeperkt naar het buitenland',
      ],
      dataProtectionTextSummary: ['Data cap', 'Datalimiet'],
      infoPopupCloseLabel: ['Close', 'Sluiten'],
    }),
    durationPopupInfo: info(
      say(['After that you can stop in any month.', 'Daarna kun je elke maand opzeggen.']),
    ),
    bundlePopupInfo: info(
      say(['8 GB is enough for an hour of videos a day.', 'Met 8 GB kijk je een uur video per dag.']),
    ),
    dataProtectionPopupInfo: info(
      say(['Without it, more data costs €0.05 per MB.', 'Zonder dit kost extra data €0,05 per MB.']),
    ),
    callingtextingPopupInfo: info(say(['Within the EU, too.', 'Ook binnen de EU.'])),
    speedPopupInfo: info(say(['Up to 300 instead of 150 Mbps.', 'Tot 300 in plaats van 150 Mbps.'])),
    internationalCallingPopupInfo: info(
      say(['All of the EU, Turkey, Morocco and the USA.', 'De hele EU, Turkije, Marokko en de VS.']),
    ),
  });
};

/** Prices and their sum, on every page of an order. */
const summary = (about: PageContext) =>
  component('nl/purchasesummary', {
    ...about.sayAll({
      headerLabel: ['Your order', 'Je bestelling'],
      title: ['Sim Only for {0}', 'Sim Only voor {0}'],
      editLabel: ['Change', 'Wijzigen'],
      promoLabel: ['Sale', 'Actie'],
      discountLabel: ['Discount', 'Korting'],
      buttonLabel: ['Order', 'Bestellen'],
      switchCtaLabel: ['Change plan', 'Bundel wijzigen'],
      businessSubscriptionLabel: ['For my company', 'Voor mijn bedrijf'],
      activationFeeLabel: ['One-off connection fee', 'Aansluitkosten, eenmalig'],
      stickyActivationFeeLabel: ['Connection', 'Aansluitkosten'],
      initialDiscountHeaderLabel: ['First {0} months', 'Eerste {0} maanden'],
      afterDiscountLabel: ['After {0} months', 'Na {0} maanden'],
      stickyTotalLabel: ['Each month', 'Per maand'],
      totalLabel: ['Each month', 'Per maand'],
      contractSummaryLabel: ['Contract summary', 'Contractsamenvatting'],
      pdfDownloadLabel: ['Download', 'Downloaden'],
      pdfCloseLabel: ['Close', 'Sluiten'],
      euroCreditBonusHeading: ['€{0} credit', '€{0} tegoed'],
      euroCreditBonusLabel: ['Our thank-you', 'Ons bedankje'],
      termsAndConditionsContent: [
        `<p>I agree to the <a href="${link(about, 'terms')}">terms</a>.</p>`,
        `<p>Ik ga akkoord met de <a href="${link(about, 'terms')}">voorwaarden</a>.</p>`,
      ],
    }),
    activationFeeValue: 2000,
    isActivationFeeDiscount: true,
    enableStickySummary: true,
    giftPromo: {
      enable: true,
      promoList: {
        [STAYING_GIFT]: {
          ...about.sayAll({
            label: ['Wireless earbuds', 'Draadloze oordopjes'],
            discountLabel: ['Gift', 'Cadeau'],
          }),
          price: { original: '4900', discounted: '0' },
          orderSubmittedLink: `/${about.language}/cart/retention-gift-submitted.html`,
        },
      },
    },
  });

/**
 * Three short promises, shown on the Sim Only page and not on the one for renewing. The 14 days to
 * change one's mind correspond to WITHDRAWAL_DAYS in cancellations.ts, which the withdrawal route
 * enforces; this text doesn't read that constant, so both have to change together.
 */
const promises = ({ say }: PageContext) =>
  component('icontextlist', {
    listData: [
      {
        id: '1',
        icon: icon('delivery'),
        text: `<p>${say(['At your door in two working days', 'In twee werkdagen in huis'])}</p>`,
      },
      { id: '2', icon: icon('phone'), text: `<p>${say(['Keep your number', 'Je houdt je nummer'])}</p>` },
      {
        id: '3',
        icon: icon('check'),
        text: `<p>${say(['14 days to change your mind', '14 dagen bedenktijd'])}</p>`,
      },
    ],
  });

/**
 * The components appear in the order of this list: first the choice, then the sum, then the
 * promises and the help. stayLonger uses the same configurator, summary and support card, but
 * opens with a banner and leaves the promises out.
 */
const simOnly = (about: PageContext) =>
  page('Sim Only', [configurator(about), summary(about), promises(about), supportCard(about)]);

/**
 * Changes the plan within a running contract, so it has its own component instead of the
 * configurator that the order pages share. Nothing is changed here: the function supplies the
 * question, the warning about discounts and both answers. In the question {0} is the present plan
 * and {1} the new one, which differs from the numbering in planChanged.
 */
const changePlan = (about: PageContext) => {
  const { say, sayAll } = about;
  // The text beside the checkbox is set after sayAll because it needs its paragraph tags around
  // the one chosen language. The order summary follows the configurator here too, with the same
  // texts as on the pages for a new contract.
  return page(say(['Change your plan', 'Bundel wijzigen']), [
    component('nl/changeplanconfigurator', {
      ...sayAll({
        unlimitedLabel: ['Unlimited calls and texts', 'Onbeperkt bellen en sms’en'],
        currentPlanLabel: ['You have', 'Je hebt nu'],
        monthlyContractLabel: ['Your new monthly plan', 'Je nieuwe maandbundel'],
        monthlyContractText: ['monthly', 'maandelijks'],
        yearlyContractLabel: ['Your new plan', 'Je nieuwe bundel'],
        monthsText: ['months', 'maanden'],
        monthText: ['a month', 'per maand'],
        changePlanWarningMessage: [
          'Your discount may change with your plan. Your next bill shows it.',
          'Je korting kan met je bundel veranderen. Je ziet het op je volgende factuur.',
        ],
        nationalLabel: ['At home', 'Nationaal'],
        internationalLabel: ['Abroad', 'Internationaal'],
        stickyTotalLabel: ['New price', 'Nieuwe prijs'],
        buttonLabel: ['Change', 'Wijzigen'],
        changePlanHeading: ['Change your plan?', 'Bundel wijzigen?'],
        changePlanSubHeading: [
          'From {0} to {1}, with your next bill.',
          'Van {0} naar {1}, vanaf je volgende factuur.',
        ],
        fiveHundredMbSubHeading: ['This plan comes without extras.', 'Deze bundel heeft geen extra’s.'],
        changePlanConfirmLabel: ['Yes, change it', 'Ja, wijzigen'],
        changePlanCancelLabel: ['No', 'Nee'],
      }),
      confirmChangePlanCheckbox: `<p>${say(['I agree to the terms.', 'Ik ga akkoord met de voorwaarden.'])}</p>`,
    }),
    summary(about),
  ]);
};

/** Staying for longer, with a thank-you. */
export const stayLonger = (about: PageContext) =>
  page(about.say(['Stay with us', 'Blijf bij ons']), [
    component('informativebanner', {
      ...about.sayAll({
        title: ['Good to have you', 'Fijn dat je er bent'],
        subTitle: ['Half price for 6 months', '6 maanden halve prijs'],
        description: ['When you renew for 2 years.', 'Als je voor 2 jaar verlengt.'],
      }),
      backgroundColor: '#ffcaf5',
      textColor: '#24243d',
    }),
    configurator(about),
    summary(about),
    supportCard(about),
  ]);

/** The Dutch form, beside the one that other countries take for a new SIM. */
export const dutchSigner = (about: PageContext): ContentNode[] => [
  component('nl/postpaidbuypersonaldetails', {
    showTitle: true,
    portingSectionHeading: about.say(['Your number', 'Je nummer']),
    frmFields: {
      ...signerFields(about),
      ...about.sayAll({
        companyNameLabel: ['Company', 'Bedrijf'],
        companyNamePlaceholder: ['Name of the company', 'Bedrijfsnaam'],
        companyNameNotification: ['This name appears on your bill.', 'Deze naam komt op je factuur.'],
        kvkNumberLabel: ['Chamber of commerce number', 'KVK-nummer'],
        kvkNumberPlaceholder: ['8 digits', '8 cijfers'],
        vatNumberLabel: ['VAT number', 'Btw-nummer'],
        vatNumberPlaceholder: ['NL…', 'NL…'],
        prepaidLoginLabel: ['Prepaid number', 'Prepaidnummer'],
        pre2PostDisclaimerTitle: ['Your prepaid number comes with you', 'Je prepaidnummer gaat mee'],
        pre2PostDisclaimerDescription: ['Use up your credit first.', 'Maak eerst je beltegoed op.'],
      }),
    },
    validationMessages: {
      ...signerMessages(about),
      ...about.sayAll({
        companyNameErrorRequired: ['Please enter the company’s name.', 'Vul de bedrijfsnaam in.'],
        companyNameErrorMinMax: ['This name is too short or too long.', 'Deze naam is te kort of te lang.'],
        companyNameErrorPattern: ['Please check the name.', 'Controleer de naam.'],
        kvkNumberErrorMax: ['This number is too long.', 'Dit nummer is te lang.'],
        kvkNumberErrorPattern: ['Use digits only.', 'Gebruik alleen cijfers.'],
        vatNumberErrorMax: ['This number is too long.', 'Dit nummer is te lang.'],
        vatNumberErrorPattern: ['Use letters and digits only.', 'Gebruik alleen letters en cijfers.'],
      }),
    },
  }),
  summary(about),
  supportCard(about),
];

/**
 * Belongs to the first step of an order, hence the 0 for contractSteps. The shared address texts
 * are spread first, so keyInAddress and continueButtonLabel win should addressTexts bring keys of
 * the same name. The heading is a component of its own, since it isn't among the texts given to
 * the address form.
 */
const address = (about: PageContext) =>
  page(about.say(['Your address', 'Je adres']), [
    contractSteps(about, 0),
    component('text', {
      text: `<h2>${about.say(['Where do you live?', 'Waar woon je?'])}</h2>`,
    }),
    component('nl/addressdetails', {
      ...addressTexts(about),
      keyInAddress: about.say([
        'Postcode and house number are enough.',
        'Postcode en huisnummer zijn genoeg.',
      ]),
      continueButtonLabel: about.say(['Continue', 'Verder']),
    }),
    summary(about),
    supportCard(about),
  ]);

/** The check before a contract is signed, and paid for the first time. */
export const dutchReview = (about: PageContext): ContentNode[] => [
  component(
    'nl/personaldetailssummary',
    about.sayAll({
      personalDetailsLabel: ['Your details', 'Jouw gegevens'],
      emailLabel: ['E-mail:', 'E-mail:'],
      nameLabel: ['Name:', 'Naam:'],
      mobileNumberLabel: ['Number:', 'Nummer:'],
      shippingAddressLabel: ['Address:', 'Adres:'],
      editLabel: ['Change', 'Wijzigen'],
    }),
  ),
  component('nl/paymentsummary', {
    ...about.sayAll({
      conditionsHeader: ['Almost there', 'Bijna klaar'],
      buttonLabel: ['Sign and pay', 'Afsluiten en betalen'],
      contractSummaryLabel: ['Contract summary', 'Contractsamenvatting'],
      pdfDownloadLabel: ['Download', 'Downloaden'],
      pdfCloseLabel: ['Close', 'Sluiten'],
    }),
    conditionsContent: `<p>${about.say(['Next, you confirm your account with your bank. From then on we take your monthly payment from it.', 'Je bevestigt nu je rekeningnummer bij je bank. Daarna schrijven we er elke maand je factuur van af.'])}</p>`,
    termsAndConditionsContent: `<p>${about.say(['I’ve read the contract summary and agree to the', 'Ik heb de contractsamenvatting gelezen en ga akkoord met de'])} <a href="${link(about, 'terms')}">${about.say(['terms', 'voorwaarden'])}</a>.</p>`,
  }),
  summary(about),
  supportCard(about),
];

/**
 * Takes the text that differs and returns a page builder, so the two thank-you pages for a
 * renewal, with and without a gift, share all the rest. It is called once per path when dutchPages
 * is built; the language is chosen later, when the page is asked for. The component and its keys
 * speak of failure and errors, but the texts put into them announce success: go by the texts. {0}
 * stands for the length in months, so a contract of 24 gives "Your 24-month contract is signed".
 */
const renewed = (text: readonly [string, string]) => (about: PageContext) =>
  page(about.say(['Thank you!', 'Dank je wel!']), [
    component('failedlegalregistration', {
      errorLegalRegistrationMessage: about.say([
        'Your {0}-month contract is signed',
        'Je nieuwe contract van {0} maanden is rond',
      ]),
      errorLegalRegistrationBody: about.say(text),
      dashboardButtonLabel: about.say(['Go to My Tuvora', 'Naar Mijn Tuvora']),
    }),
  ]);

/**
 * Ends the path that begins with changePlan. Here the old plan is {1} and the new one {2}, while
 * the question before it uses {0} and {1}, so a sentence can't be copied from one to the other
 * without renumbering its marks.
 */
const planChanged = (about: PageContext) =>
  page(about.say(['Thank you!', 'Dank je wel!']), [
    component('confirmationmessage', {
      ...about.sayAll({
        legalRegistrationSucess: ['Your new plan is on its way', 'Je nieuwe bundel komt eraan'],
        planChangeSubtitle: [
          'You change from {1} to {2} with your next bill.',
          'Je gaat van {1} naar {2} vanaf je volgende factuur.',
        ],
        dashboardButtonLabel: ['Go to My Tuvora', 'Naar Mijn Tuvora'],
      }),
    }),
  ]);

/**
 * Read from the catalogue once, when the module loads; firstCredit then builds a new list from it
 * on each call. Costs are in cents and are divided by 100 for the name: 1500 becomes "€15" if the
 * id starts with PAYG and "15" if it doesn't. An amount that isn't whole keeps its decimals
 * without padding, so 1250 would read "12.5".
 */
const credit = onSale({ country: 'NL', billing: 'PREPAID', type: 'PAY_AS_YOU_GO' });

/** The amounts of credit in the checkout. Those that go with a free SIM are named with their sign. */
export const firstCredit = () =>
  credit.map(({ id, cost }) => ({ offerId: id, name: `${id.startsWith('PAYG') ? '€' : ''}${cost / 100}` }));

/**
 * Maps paths to page builders; contractPages.ts spreads the map into its feature. The Sim Only
 * path comes from the sitemap, so links built from there follow a change, while the cart paths are
 * written out. One of them has a second place to keep in step: orderSubmittedLink in the order
 * summary leads to retention-gift-submitted.html under the same cart path, and renaming the key
 * alone would leave that link without its page. The gift entry there is keyed by STAYING_GIFT, the
 * id that retentionOf sends as uniquePromo.
 */
export const dutchPages: NonNullable<Feature['pages']> = {
  [sitemap.contracts[0]]: simOnly,
  'cart/change-plan': changePlan,
  'cart/change-plan/order-submitted': planChanged,
  'cart/address-details': address,
  'cart/retention-contract-summary': (about) =>
    page(about.say(['Your new contract', 'Je nieuwe contract']), [
      summary(about),
      component('text', {
        text: `<p>${about.say([
          'Your new contract begins when the present one ends. You keep your number and your SIM.',
          'Je nieuwe contract begint als het huidige afloopt. Je houdt je nummer en je simkaart.',
        ])}</p>`,
      }),
    ]),
  'cart/retention-order-submitted': renewed([
    'We’ve e-mailed you your new contract.',
    'Je nieuwe contract staat in je mailbox.',
  ]),
  'cart/retention-gift-submitted': renewed([
    'We’ve e-mailed you your new contract, and your earbuds are on their way.',
    'Je nieuwe contract staat in je mailbox en je oordopjes zijn onderweg.',
  ]),
};
