/*
 * Builds the German contract pages: choosing or changing a plan, entering personal details, moving
 * from prepaid to a contract, renewing, and the pages that close those journeys. Builders take a
 * PageContext, whose say and sayAll turn pairs of English and German text into finished wording,
 * and pass the result as props to component and page. Parts needed more than once, such as the
 * order words, the plan chooser and the renewal block, are functions that the pages combine. The
 * table at the end ties paths to builders, and nothing is stored between calls.
 */
import { ACTIVATION_FEE } from '@sandbox/core/catalogue';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { outcomeCard, steps } from '../journey';
import { icon } from '../pictures/pictures';
import { link, sitemap } from '../sitemap';
import { signerFields, signerMessages, transferFields, transferMessages } from './contractForm';

// Contracts of Germany: texts in English and German.

const fee = ACTIVATION_FEE.DE.toFixed(2);
/**
 * Shared by renewed, detailsMissing and tooYoung, so their buttons read alike. With `as const` it
 * stays a pair, English then German; without it the type would widen to string[], which no longer
 * promises both languages. The choice waits for a PageContext, because the language isn't known on
 * loading.
 */
const toDashboard = ['Go to My Tuvora', 'Zu Mein Tuvora'] as const;
/**
 * active counts from 0: signer passes 1 for You, preview passes 2 for Payment. A step added in
 * front would shift those numbers, so both callers would have to change with it.
 */
const contractSteps = (about: PageContext, active: number) =>
  steps(
    about,
    [
      ['Plan', 'Tarif'],
      ['You', 'Sie'],
      ['Payment', 'Zahlung'],
    ],
    active,
  );

/**
 * Spread into the props of configurator, signer and preview, so a change here shows in all three.
 * The fee is already text with two decimals: a fee of 10 would be '10.00', giving '€10.00' in
 * English and, once its single dot becomes a comma, '10,00 €' in German.
 */
const orderWords = ({ sayAll }: PageContext) =>
  sayAll({
    yourOrderLabel: ['Your order', 'Ihre Bestellung'],
    yourOrdersimPlanLabel: ['Plan', 'Tarif'],
    yourOrderContractdurationLabel: ['Contract', 'Laufzeit'],
    yourOrderOneMonthLabel: ['1 month', '1 Monat'],
    yourOrderTwentyFourMonthsLabel: ['24 months', '24 Monate'],
    yourOrderDataLabel: ['Data', 'Daten'],
    yourOrderInternationalMinLabel: ['Minutes abroad', 'Minuten ins Ausland'],
    yourOrderMinutesInGermany: ['Minutes in Germany', 'Minuten in Deutschland'],
    yourOrderMinutesInGermanyValue: ['Unlimited', 'Unbegrenzt'],
    yourOrderPerMonthOrderTotalLabel: ['Each month', 'Monatlich'],
    yourOrderPromotionFeeLabel: ['Discount', 'Rabatt'],
    yourOrderOneTimeActivationFeeLabel: ['Connection, once', 'Anschluss, einmalig'],
    yourOrderOneTimeActivationFeeValue: [`€${fee}`, `${fee.replace('.', ',')} €`],
  });

/** Choosing a contract, or changing it. */
const configurator = (about: PageContext) => {
  const { say, sayAll } = about;
  // Resolved once, because both halves of the consent text below carry the same address and both
  // are built before one of them is picked.
  const terms = link(about, 'terms');
  // Returns a component, not a page, so preview and renewalPage can set it among others. In
  // changePlanSubHeading {0} is the present plan and {1} the new one, in both languages. The value
  // of a duration is translated as well, '24 months' or '24 Monate', so it can't be compared as a
  // number or across languages. changePlanSuccessCta has to match the key of `changed` in
  // germanPages, with the language in front and .html behind; rename one and the other must
  // follow.
  return component('postpaid', {
    ...orderWords(about),
    ...sayAll({
      boltOnLabel: ['Extra minutes', 'Extra-Minuten'],
      currentPlanLabel: ['You have', 'Sie haben'],
      dataGBLabel: ['GB', 'GB'],
      monthDurationLabel: ['/ month', '/ Monat'],
      durationMinutesLabel: ['+ unlimited calls and texts', '+ unbegrenzt Anrufe und SMS'],
      durationLabel: ['For how long?', 'Wie lange?'],
      extraboltOnDescriptionLabel: [
        '24 months cost less, 1 month keeps you free.',
        '24 Monate sparen Geld, 1 Monat bleibt flexibel.',
      ],
      moreDetailsLabel: ['More', 'Mehr'],
      dataVolumeLabel: ['How much data?', 'Wie viele Daten?'],
      dataVolumeDescriptionLabel: ['You can change it every month.', 'Jeden Monat änderbar.'],
      dataVolumeRadioLabel: ['+ {0} minutes abroad', '+ {0} Minuten ins Ausland'],
      contractPeriodPopupHeading: ['For how long?', 'Wie lange?'],
      contractPeriodPopupInfo: [
        '<p>After that you can leave every month.</p>',
        '<p>Danach können Sie monatlich kündigen.</p>',
      ],
      dataVolumePopupHeading: ['How much data?', 'Wie viele Daten?'],
      dataVolumePopupInfo: [
        '<p>10 GB is enough for an hour of videos a day.</p>',
        '<p>10 GB reichen für eine Stunde Video am Tag.</p>',
      ],
      productInformationLabel: ['Product information', 'Produktinformationsblatt'],
      popupCloseLabel: ['Close', 'Schließen'],
      popupDownloadLabel: ['Download', 'Herunterladen'],
      switchCtaLabel: ['Change plan', 'Tarif wechseln'],
      orderNowLabel: ['Order', 'Bestellen'],
      totalPriceLabel: ['Each month', 'Monatlich'],
      changePlanHeading: ['Change your plan?', 'Tarif wechseln?'],
      changePlanSubHeading: [
        '<p>From {0} to {1}, on the first of next month.</p>',
        '<p>Von {0} zu {1}, zum nächsten Ersten.</p>',
      ],
      changePlanConfirmLabel: ['Yes, change it', 'Ja, wechseln'],
      changePlanCancelLabel: ['No', 'Nein'],
      changePlanCheckboxBottom: [
        `<p>I agree to the <a href="${terms}">terms</a>.</p>`,
        `<p>Ich stimme den <a href="${terms}">AGB</a> zu.</p>`,
      ],
      changePlanContractSummaryCheckbox: [
        '<p>I have read the <a href="about:///blank">contract summary</a>.</p>',
        '<p>Ich habe die <a href="about:///blank">Vertragszusammenfassung</a> gelesen.</p>',
      ],
    }),
    recommendedProducts: { list: ['122025', '122050', '121025', '121050'], limit: 4 },
    expandButton: sayAll({ moreText: ['All plans', 'Alle Tarife'], lessText: ['Fewer', 'Weniger'] }),
    durationRadioLabelList: [
      {
        label1: say(['24 months', '24 Monate']),
        label2: say(['24 months, the best price', '24 Monate, bester Preis']),
        value: say(['24 months', '24 Monate']),
      },
      {
        label1: say(['1 month', '1 Monat']),
        label2: say(['1 month, free to go', '1 Monat, ganz flexibel']),
        value: say(['1 month', '1 Monat']),
      },
    ],
    changePlanSuccessCta: `/${about.language}/roveriri/tarifwechsel-tuvora/gewechselt.html`,
  });
};

/**
 * The configurator's changePlanSuccessCta leads here. The placeholders are numbered, so the German
 * sentence can open with the date and still keep the old plan in {1} and the new one in {2}.
 */
const changed = (about: PageContext) =>
  page(about.say(['Thank you!', 'Vielen Dank!']), [
    outcomeCard(about, {
      title: ['Your new plan is on its way', 'Ihr neuer Tarif kommt'],
      text: ['{0} changes from {1} to {2} on the first.', 'Zum Ersten wechselt {0} von {1} zu {2}.'],
    }),
  ]);

/**
 * Fields and error messages are separate objects, so a new group of fields needs its messages
 * merged into validationMessages too. In a spread the later key wins: a name used by both signer
 * and transfer would take the transfer version.
 */
const signer = (about: PageContext) =>
  page(about.say(['Your details', 'Ihre Daten']), [
    contractSteps(about, 1),
    component('postpaidpersonaldetails', {
      ...orderWords(about),
      heading: about.say(['Who is the contract for?', 'Für wen ist der Vertrag?']),
      portingSectionHeading: about.say(['Your number', 'Ihre Nummer']),
      termsAndConditionsLabel: `<p>${about.say([`I agree to the <a href="${link(about, 'terms')}">terms</a>.`, `Ich stimme den <a href="${link(about, 'terms')}">AGB</a> zu.`])}</p>`,
      frmFields: {
        ...signerFields(about),
        ...transferFields(about),
        ...about.sayAll({
          consentPreviewText: ['May we tell you about offers?', 'Dürfen wir Ihnen von Angeboten erzählen?'],
          consentDescription: ['No more than twice a month.', 'Höchstens zweimal im Monat.'],
          consentMarketingText: ['Yes, by e-mail', 'Ja, per E-Mail'],
        }),
      },
      validationMessages: { ...signerMessages(about), ...transferMessages(about) },
    }),
  ]);

/** From prepaid to a contract: everything is filled in already. */
const preview = (about: PageContext) => {
  // The preview and its contractSwitch popup each have a `heading`, so their texts go through
  // sayAll in separate groups. Put into one object, the later heading would replace the earlier
  // one.
  const { say, sayAll } = about;
  // The plan chooser stands above the summary, so the plan can still be changed on the last step.
  // The order words are handed over twice, once inside configurator and once to the preview, since
  // the two are separate components with their own props. couponCode holds labels only; no voucher
  // is checked here.
  return page(say(['Your order', 'Ihre Bestellung']), [
    contractSteps(about, 2),
    configurator(about),
    component('postpaidpersonaldetailspreview', {
      ...orderWords(about),
      ...sayAll({
        heading: ['Is this right?', 'Stimmt alles?'],
        fNameLabel: ['First name', 'Vorname'],
        lNameLabel: ['Last name', 'Nachname'],
        dobLabel: ['Date of birth', 'Geburtsdatum'],
        address: ['Address', 'Adresse'],
        addressHeading: ['Delivery address', 'Lieferadresse'],
        emailLabel: ['E-mail', 'E-Mail'],
        portingSectionHeading: ['Your number', 'Ihre Nummer'],
        customerSupportText: [
          'Something is missing. Please complete your profile first.',
          'Es fehlt noch etwas. Bitte ergänzen Sie zuerst Ihr Profil.',
        ],
        productAndServicePreviewText: [
          'May we tell you about offers?',
          'Dürfen wir Ihnen von Angeboten erzählen?',
        ],
        productAndServiceDescription: ['Yes, by e-mail', 'Ja, per E-Mail'],
        ctaContinueLabel: ['Order', 'Zahlungspflichtig bestellen'],
        contractSummaryTncCheckbox: [
          `<p>I agree to the <a href="${link(about, 'terms')}">terms</a>.</p>`,
          `<p>Ich stimme den <a href="${link(about, 'terms')}">AGB</a> zu.</p>`,
        ],
        contractSummaryAcceptedCheckbox: [
          '<p>I have read the <a href="about:///blank">contract summary</a>.</p>',
          '<p>Ich habe die <a href="about:///blank">Vertragszusammenfassung</a> gelesen.</p>',
        ],
        contractSummaryDescription: [
          '<p>We’ll also send it by e-mail.</p>',
          '<p>Wir schicken sie auch per E-Mail.</p>',
        ],
      }),
      contractSwitch: {
        enablePopup: true,
        logoPath: icon('alert'),
        ...sayAll({
          heading: ['Switch to a contract?', 'Zum Vertrag wechseln?'],
          description: [
            'You keep your number. Your prepaid plan ends when the contract begins.',
            'Ihre Nummer bleibt. Ihr Prepaid-Tarif endet, wenn der Vertrag beginnt.',
          ],
          primaryCtaClickLabel: ['Yes, switch', 'Ja, wechseln'],
          secondaryCtaClickLabel: ['Not now', 'Jetzt nicht'],
        }),
      },
      useExpandCollapseUI: true,
      showNewMarketingConsent: false,
      enableCouponCode: true,
      couponCode: sayAll({
        enterCouponCodeLabel: ['Voucher', 'Gutschein'],
        applyLabel: ['Use', 'Einlösen'],
        invalidMessage: ['This voucher isn’t valid.', 'Dieser Gutschein gilt nicht.'],
      }),
    }),
  ]);
};

/** Staying for longer. */
const renewal = (about: PageContext) => {
  const { sayAll } = about;
  // Shown on renewalPage and again under retention/retention-preview. A renewal has no connection
  // fee: activationFeeValue is the number 0, where the order words carry a text made from
  // ACTIVATION_FEE. planDetails is empty, so this content brings no figures of the present plan.
  // {0} in 'First {0} months' and 'After {0} months' means the same length, for example 6 for
  // both.
  return component('retention', {
    ...sayAll({
      heading: ['Stay with us', 'Bleiben Sie bei uns'],
      contractHeading: ['For how long?', 'Wie lange?'],
      contractSubHeading: ['24 months cost less.', '24 Monate sparen Geld.'],
      planHeading: ['How much data?', 'Wie viele Daten?'],
      planSubheading: ['More than before, for the same price.', 'Mehr als bisher zum gleichen Preis.'],
      monthLabel: ['/ month', '/ Monat'],
      yourOrderedMinutesValue: ['Unlimited', 'Unbegrenzt'],
      contractSummaryInfo: [
        '<p>The summary is in your e-mail, too.</p>',
        '<p>Die Zusammenfassung ist auch in Ihrer E-Mail.</p>',
      ],
    }),
    hideMarketingConsentIfAlreadyGiven: true,
    currentPlanSection: {
      ...sayAll({ title: ['You have', 'Sie haben'], validityLabel: ['until', 'bis'] }),
      planDetails: [],
      unitsLabels: { data: 'GB' },
    },
    contractStartDateSection: {
      icon: icon('calendar'),
      accordionOpenIcon: icon('more'),
      accordionCloseIcon: icon('more'),
      ...sayAll({
        text: ['Your new contract begins', 'Ihr neuer Vertrag beginnt'],
        datetext: ['when the old one ends.', 'wenn der alte endet.'],
      }),
    },
    orderSummary: {
      ...sayAll({
        title: ['Your order', 'Ihre Bestellung'],
        productInformationLabel: ['Product information', 'Produktinformationsblatt'],
        selectedPlanLabel: ['Plan', 'Tarif'],
        monthsLabelDescription: ['months', 'Monate'],
        productDescription: ['Unlimited calls and texts', 'Unbegrenzt Anrufe und SMS'],
        initialDiscountHeaderLabel: ['First {0} months', 'Erste {0} Monate'],
        afterDiscountLabel: ['After {0} months', 'Nach {0} Monaten'],
        totalLabel: ['Each month', 'Monatlich'],
        activationFeeLabel: ['Connection', 'Anschluss'],
        discountLabel: ['Discount', 'Rabatt'],
        promoLabel: ['Sale', 'Aktion'],
        buttonLabel: ['Continue', 'Weiter'],
        pdfCloseLabel: ['Close', 'Schließen'],
        pdfDownloadLabel: ['Download', 'Herunterladen'],
        euroCreditBonusHeading: ['{0} credit', '{0} Guthaben'],
        euroCreditBonusLabel: ['Our thank-you', 'Unser Dankeschön'],
      }),
      activationFeeValue: 0,
      contractSummaryPdfRootPath: '/content/dam/tuvora/markets/de/legal-files/contract-summary',
      marketingConsent: sayAll({
        tncPolicyHeading: ['Almost there', 'Fast geschafft'],
        privacyPolicyDeclarationText: [
          `<p><a href="${link(about, 'privacy')}">Privacy</a></p>`,
          `<p><a href="${link(about, 'privacy')}">Datenschutz</a></p>`,
        ],
        consentDeclarationTitle: ['News from us', 'Neues von uns'],
        consentDeclarationText: [
          '<p>May we tell you about offers?</p>',
          '<p>Dürfen wir Ihnen von Angeboten erzählen?</p>',
        ],
        consentToContactCheckbox: ['<p>Yes, by e-mail</p>', '<p>Ja, per E-Mail</p>'],
        consentToUserProfilesCheckbox: ['<p>Fit them to me</p>', '<p>Auf mich abgestimmt</p>'],
        consentPartnerPromotionCheckbox: ['<p>Those of partners, too</p>', '<p>Auch von Partnern</p>'],
        revokeConsentInFutureText: [
          '<p>You can change your mind in your profile.</p>',
          '<p>Im Profil können Sie es ändern.</p>',
        ],
        contractSummaryTncCheckboxPrepaid: [
          `<p>I agree to the <a href="${link(about, 'terms')}">terms</a>.</p>`,
          `<p>Ich stimme den <a href="${link(about, 'terms')}">AGB</a> zu.</p>`,
        ],
        contractSummaryAcceptedCheckbox: [
          '<p>I have read the <a href="about:///blank">contract summary</a>.</p>',
          '<p>Ich habe die <a href="about:///blank">Vertragszusammenfassung</a> gelesen.</p>',
        ],
        contractSummaryDescription: [
          '<p>We’ll also send it by e-mail.</p>',
          '<p>Wir schicken sie auch per E-Mail.</p>',
        ],
      }),
    },
  });
};

/**
 * Not in germanPages, so it has no path until an importer gives it one. The banner spells out half
 * price for 6 months, while the offers take 50 percent and 6 months from STAYING in
 * sandbox/features/contracts.ts. Nothing links the two, so a change there has to be repeated in
 * this text by hand.
 */
export const renewalPage = (about: PageContext) =>
  page(about.say(['Stay with us', 'Bleiben Sie bei uns']), [
    component('informativebanner', {
      ...about.sayAll({
        title: ['Good to have you', 'Schön, dass Sie da sind'],
        subTitle: ['Half price for 6 months', '6 Monate halber Preis'],
        appDescription: ['<p>When you renew now.</p>', '<p>Wenn Sie jetzt verlängern.</p>'],
      }),
      backgroundColor: '#ffcaf5',
      textColor: '#24243d',
      showUserType: ['postpaid_1month'],
    }),
    renewal(about),
    configurator(about),
  ]);

const renewed = (about: PageContext) =>
  page(about.say(['Thank you!', 'Vielen Dank!']), [
    component(
      'confirmationmessage',
      about.sayAll({
        orderIdTitle: ['Good that you’re staying', 'Schön, dass Sie bleiben'],
        orderIdSubtitle: ['Your new contract is in your e-mail.', 'Ihr neuer Vertrag ist in Ihrer E-Mail.'],
        dashboardButtonLabel: toDashboard,
      }),
    ),
  ]);

const detailsMissing = (about: PageContext) => {
  // One string for three places: the page title, the component's title and orderIdTitle. As it is
  // already resolved and no longer a pair, it can't join a sayAll group, so the other texts are
  // resolved singly as well.
  const title = about.say(['We need a little more', 'Uns fehlt noch etwas']);
  return page(title, [
    component('confirmationmessage', {
      title,
      orderIdTitle: title,
      orderIdSubtitle: about.say([
        'Please complete your profile, then order again.',
        'Bitte ergänzen Sie Ihr Profil und bestellen Sie noch einmal.',
      ]),
      dashboardButtonLabel: about.say(toDashboard),
    }),
  ]);
};

/**
 * The age limit exists here only as words, in the title and in the message. Nothing on this page
 * checks a date of birth, so a new limit means editing both texts in both languages.
 */
const tooYoung = (about: PageContext) =>
  page(about.say(['Contracts from 18', 'Verträge ab 18']), [
    component('failedlegalregistration', {
      errorLegalRegistrationMessage: about.say([
        'You have to be 18 for a contract. Our prepaid plans are just as good.',
        'Für einen Vertrag müssen Sie 18 sein. Unsere Prepaid-Tarife sind genauso gut.',
      ]),
      dashboardButtonLabel: about.say(toDashboard),
    }),
  ]);

/**
 * Keys are paths without a leading slash, language or .html. Values are functions, so texts and
 * links are worked out only when a page is built, with that page's context. configurator and
 * renewal return components and are therefore wrapped in page here; the other builders return
 * whole pages and are listed directly.
 */
export const germanPages: NonNullable<Feature['pages']> = {
  [sitemap.changeContract[0]]: (about) =>
    page(about.say(['Your contract', 'Ihr Vertrag']), [configurator(about)]),
  'roveriri/tarifwechsel-tuvora/gewechselt': changed,
  'roveriri/preview': preview,
  'roveriri/postpaid-missing-details': detailsMissing,
  'roveriri/postpaid-age-validation': tooYoung,
  'cart/postpaid-details': signer,
  'retention/retention-preview': (about) =>
    page(about.say(['Your new contract', 'Ihr neuer Vertrag']), [renewal(about)]),
  'retention/order-submitted': renewed,
};
