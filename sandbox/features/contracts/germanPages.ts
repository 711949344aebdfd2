/*
 * Supplies the pages for choosing, changing and renewing a German contract, as functions that turn
 * a page context into a page. Two builders carry most of the content: the configurator, which
 * stands on the change, preview and renewal pages, and the renewal block, which serves both the
 * offer to renew and the check before ordering. Short pages report how it went. The map at the end
 * ties paths to these functions, and the configurator spells out one of those paths itself, so the
 * two must stay in step. The renewal page is exported separately instead of being listed in the
 * map.
 */
import { ACTIVATION_FEE, FAVOURITE_RENEWAL } from '@sandbox/core/catalogue';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import type { Texts } from '@sandbox/core/texts';
import { icon } from '../pictures/pictures';
import { outcomeCard } from '../site/journey';
import { link, sitemap } from '../site/sitemap';
import { orderWords, preview, signer } from './germanOrderPages';

// Contracts of Germany: texts in English and German.

const toDashboard = ['Go to My Tuvora', 'Zu „Mein Tuvora“'] as const;

/**
 * Shared by the configurator and the renewal block, so both describe a plan alike. The braces are
 * ordinary characters here, not a template, and reach the component unfilled; the names inside
 * them must stay the same in both languages. With 200 for internationalMins, the English line
 * would begin “+ 200 international minutes”. Without “as const” the type would widen to an array
 * of strings and no longer say that there are exactly two.
 */
const planDetails = [
  '+ {internationalMins} international minutes<br>{nationalMins} calls and texts in Germany',
  '+ {internationalMins} Minuten ins Ausland<br>{nationalMins} telefonieren und simsen im Inland',
] as const;

/**
 * Used wherever plans are listed: the configurator names five products with a limit of 3, the
 * renewal block four with no limit. Both texts are handed over together, so the component has the
 * wording for either state.
 */
const expandButton = ({ sayAll }: PageContext) =>
  sayAll({ moreText: ['All plans', 'Alle Tarife'], lessText: ['Fewer plans', 'Weniger Tarife'] });

/** Choosing a contract, or changing it. */
const configurator = (about: PageContext) => {
  // Both functions are needed because the choices of contract length form an array, whose entries
  // are put together with say one text at a time, while the flat labels go through sayAll.
  const { say, sayAll } = about;
  // One address for both language versions of the checkbox that confirms a change of plan.
  const terms = link(about, 'terms');
  // The value of each contract length is translated along with label1, so it reads “24 months” or
  // “24 Monate”; code that compares it has to expect both. In the question before a change, {0} is
  // the old plan and {1} the new one. The address in changePlanSuccessCta is put together by hand:
  // with the language “de” it is /de/, then the path under which the map below lists the thank-you
  // page, then .html. Renaming that path in one place alone would break the way there after a
  // change.
  return component('postpaid', {
    ...orderWords(about),
    ...sayAll({
      currentPlanLabel: ['Your plan', 'Ihr Tarif'],
      dataGBLabel: ['GB', 'GB'],
      monthDurationLabel: ['/ month', '/ Monat'],
      durationMinutesLabel: planDetails,
      durationLabel: ['For how long?', 'Wie lange?'],
      extraboltOnDescriptionLabel: [
        '24 months cost less, 1 month keeps you flexible.',
        'Mit 24 Monaten sparen Sie Geld, mit 1 Monat bleiben Sie flexibel.',
      ],
      moreDetailsLabel: ['Details', 'Details'],
      dataVolumeLabel: ['How much data?', 'Wie viele Daten?'],
      dataVolumeDescriptionLabel: ['You can change it every month.', 'Jeden Monat änderbar.'],
      dataVolumeRadioLabel: [
        '+ {internationalMins} international minutes',
        '+ {internationalMins} Minuten ins Ausland',
      ],
      contractPeriodPopupHeading: ['For how long?', 'Wie lange?'],
      contractPeriodPopupInfo: [
        '<p>A contract of 24 months costs less each month. After that you can leave in any month, as you can from the start with a contract of 1 month.</p>',
        '<p>Mit 24 Monaten Laufzeit zahlen Sie jeden Monat weniger. Danach können Sie monatlich kündigen – mit 1 Monat Laufzeit von Anfang an.</p>',
      ],
      dataVolumePopupHeading: ['How much data?', 'Wie viele Daten?'],
      dataVolumePopupInfo: [
        '<p>10 GB is enough for an hour of videos a day.</p>',
        '<p>10 GB reichen für eine Stunde Video am Tag.</p>',
      ],
      productInformationLabel: ['Product information', 'Produktinformation'],
      popupCloseLabel: ['Close', 'Schließen'],
      popupDownloadLabel: ['Download', 'Herunterladen'],
      switchCtaLabel: ['Change plan', 'Tarif wechseln'],
      orderNowLabel: ['Order', 'Bestellen'],
      totalPriceLabel: ['Each month', 'Monatlich'],
      changePlanHeading: ['Change your plan?', 'Tarif wechseln?'],
      changePlanSubHeading: [
        '<p>From {0} to {1}, on the first of next month. A discount on your plan now ends with it.</p>',
        '<p>Von {0} zu {1}, zum nächsten Ersten. Ein Rabatt auf Ihren jetzigen Tarif endet dann.</p>',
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
    recommendedProducts: { list: ['121010', '121025', '122010', '122025', '122050'], limit: 3 },
    expandButton: expandButton(about),
    durationRadioLabelList: [
      {
        label1: say(['24 months', '24 Monate']),
        label2: say([
          '24 months, the first 6 at half price from 25 GB',
          '24 Monate, ab 25 GB die ersten 6 zum halben Preis',
        ]),
        value: say(['24 months', '24 Monate']),
      },
      {
        label1: say(['1 month', '1 Monat']),
        label2: say(['1 month, leave when you like', '1 Monat, ganz flexibel']),
        value: say(['1 month', '1 Monat']),
      },
    ],
    changePlanSuccessCta: `/${about.language}/roveriri/tarifwechsel-tuvora/gewechselt.html`,
  });
};

/**
 * Here {0} is what changes, {1} the old plan and {2} the new one, one place further along than in
 * the configurator's question. The pairs go to outcomeCard untranslated, together with the
 * context, unlike the texts for component, which are resolved first.
 */
const changed = (about: PageContext) =>
  page(about.say(['Thank you!', 'Vielen Dank!']), [
    outcomeCard(about, {
      title: ['Your new plan is on its way', 'Ihr neuer Tarif kommt'],
      text: ['{0} changes from {1} to {2} on the first.', 'Zum Ersten wechselt {0} von {1} zu {2}.'],
    }),
  ]);

/** Staying for longer. */
const renewal = (about: PageContext, buttonLabel: Texts = ['Continue', 'Weiter']) => {
  // The label of the button is the only thing that differs between the two uses of this block. It
  // stays a pair until the sayAll in orderSummary resolves it, so a caller passes both languages
  // and not the result of say. The offer keeps “Continue”; the check before ordering passes a text
  // that says the click costs money.
  const { sayAll } = about;
  // The fee is given in whole cents here, not as the formatted text of the order pages. Rounding
  // is needed because 19.99 * 100 gives 1998.9999999999998 in floating point, which becomes 1999.
  // The keys of durationConfig, such as “24_months”, are the same in both languages, and only the
  // texts below them are translated. Named placeholders let the word order differ: 10 GB and 6
  // months read “10 GB more for 6 months” or “6 Monate 10 GB mehr”. The units begin with a space,
  // which keeps them off a number put directly in front.
  return component('retention', {
    ...sayAll({
      heading: ['Renew your contract', 'Vertrag verlängern'],
      contractHeading: ['Your new contract', 'Ihr neuer Vertrag'],
      contractSubHeading: ['It begins when the present one ends.', 'Er beginnt, wenn der jetzige endet.'],
      planHeading: ['How much data?', 'Wie viele Daten?'],
      planSubheading: [
        'Calls and texts in Germany are always included.',
        'Anrufe und SMS im Inland sind immer dabei.',
      ],
      monthLabel: ['/ month', '/ Monat'],
      yourOrderedMinutesValue: ['Unlimited', 'Unbegrenzt'],
      contractSummaryInfo: [
        '<p>We’ll e-mail you the summary, too.</p>',
        '<p>Wir schicken Ihnen die Zusammenfassung auch per E-Mail.</p>',
      ],
    }),
    hideMarketingConsentIfAlreadyGiven: true,
    currentPlanSection: sayAll({
      title: ['Your plan', 'Ihr Tarif'],
      unitsLabels: [' GB', ' GB'],
      validityLabel: ['/ month', '/ Monat'],
      planDetails,
    }),
    durationConfig: {
      '1_months': sayAll({
        label: ['1 month', '1 Monat'],
        description: ['You can leave when you like', 'Sie bleiben flexibel'],
      }),
      '24_months': sayAll({
        label: ['24 months', '24 Monate'],
        description: ['Half price for the first 6', 'Die ersten 6 zum halben Preis'],
      }),
    },
    popularPlan: FAVOURITE_RENEWAL,
    recommendedProducts: { list: ['121025', '121050', '122025', '122050'] },
    expandButton: expandButton(about),
    emptyOffersAlert: {
      ...sayAll({
        title: ['No offer for this number yet', 'Noch kein Angebot für diese Nummer'],
        description: [
          'You can renew a contract in its last three months. We’ll tell you when it’s time.',
          'Sie können einen Vertrag in den letzten drei Monaten verlängern. Wir melden uns, wenn es so weit ist.',
        ],
      }),
      ctas: { main: { label: about.say(['Ask us', 'Fragen Sie uns']), link: link(about, 'help') } },
    },
    contractStartDateSection: {
      icon: icon('calendar'),
      accordionOpenIcon: icon('chevronUp'),
      accordionCloseIcon: icon('chevronDown'),
      ...sayAll({
        text: ['Your new contract begins', 'Ihr neuer Vertrag beginnt'],
        datetext: ['on', 'am'],
      }),
    },
    orderSummary: {
      ...sayAll({
        title: ['Your order', 'Ihre Bestellung'],
        productInformationLabel: ['Product information', 'Produktinformation'],
        selectedPlanLabel: ['Your plan: {0}', 'Ihr Tarif: {0}'],
        monthsLabelDescription: ['(length of the contract)', '(Vertragslaufzeit)'],
        productDescription: ['Unlimited calls and texts', 'Unbegrenzt telefonieren und simsen'],
        initialDiscountHeaderLabel: ['First {0} months', 'Erste {0} Monate'],
        afterDiscountLabel: ['Regular price', 'Regulärer Preis'],
        totalLabel: ['Each month', 'Monatlich'],
        activationFeeLabel: ['Connection', 'Anschlusspreis'],
        discountLabel: ['Discount', 'Rabatt'],
        promoLabel: ['Sale', 'Aktion'],
        buttonLabel,
        pdfCloseLabel: ['Close', 'Schließen'],
        pdfDownloadLabel: ['Download', 'Herunterladen'],
        euroCreditBonusHeading: ['€{0} credit', '{0} € Guthaben'],
        euroCreditBonusLabel: ['Our thank-you', 'Unser Dankeschön'],
      }),
      recurringRewardPromotion: {
        badgeLabel: '+{nationalData}',
        limitedOffer: sayAll({
          label: ['{nationalData} GB more for {cycle} months', '{cycle} Monate {nationalData} GB mehr'],
          description: ['Our thank-you', 'Unser Dankeschön'],
        }),
      },
      activationFeeValue: Math.round(ACTIVATION_FEE.DE * 100),
      contractSummaryPdfRootPath: '/content/dam/tuvora/markets/de/legal-files/contract-summary',
      marketingConsent: sayAll({
        tncPolicyHeading: ['Almost there', 'Fast geschafft'],
        privacyPolicyDeclarationText: [
          `<p>Our <a href="${link(about, 'privacy')}">privacy notice</a> says what we do with your data.</p>`,
          `<p>Was wir mit Ihren Daten tun, steht in den <a href="${link(about, 'privacy')}">Datenschutzhinweisen</a>.</p>`,
        ],
        consentDeclarationTitle: ['News from us', 'Neues von uns'],
        consentDeclarationText: [
          '<p>May we tell you about offers?</p>',
          '<p>Dürfen wir Ihnen von Angeboten erzählen?</p>',
        ],
        consentToContactCheckbox: ['<p>Yes, by e-mail</p>', '<p>Ja, per E-Mail</p>'],
        consentToUserProfilesCheckbox: ['<p>Tailor them to me</p>', '<p>Auf mich abgestimmt</p>'],
        consentPartnerPromotionCheckbox: ['<p>Offers from partners, too</p>', '<p>Auch von Partnern</p>'],
        revokeConsentInFutureText: [
          '<p>You can change your mind in your profile.</p>',
          '<p>Im Profil können Sie es ändern.</p>',
        ],
        contractSummaryTncCheckboxPrepaid: [
          `<p>I agree to the <a href="${link(about, 'terms')}">terms</a>.</p>`,
          `<p>Ich stimme den <a href="${link(about, 'terms')}">AGB</a> zu.</p>`,
        ],
        contractSummaryAcceptedCheckbox: [
          '<p>I have read the <a href="about:blank">contract summary</a>.</p>',
          '<p>Ich habe die <a href="about:blank">Vertragszusammenfassung</a> gelesen.</p>',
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
 * Title, colours and the two promises are fixed; a caller chooses only the second line and the
 * kind of customer. The subTitle is a pair and is resolved here, whereas userType is an identifier
 * and passes through untranslated, wrapped in a list because showUserType takes one.
 */
const stayBanner = ({ say }: PageContext, userType: string, subTitle: Texts) =>
  component('informativebanner', {
    title: say(['Good to have you', 'Schön, dass Sie da sind']),
    subTitle: say(subTitle),
    appDescription: [
      { icon: icon('check'), text: say(['You keep your number and SIM', 'Nummer und SIM bleiben']) },
      { icon: icon('check'), text: say(['No connection fee', 'Kein Anschlusspreis']) },
    ],
    backgroundColor: '#ffcaf5',
    textColor: '#24243d',
    showUserType: [userType],
  });

/**
 * Both banners are always part of the page, each marked with one kind of customer, and this
 * function does not choose between them. The half price for 6 months is written out in these
 * banners, in the renewal block and in the configurator, so a new offer means changing the texts
 * in all three.
 */
export const renewalPage = (about: PageContext) =>
  page(about.say(['Stay with us', 'Bleiben Sie bei uns']), [
    stayBanner(about, 'postpaid_1month', [
      'Take 24 months, and pay half for 6',
      '24 Monate wählen, 6 Monate die Hälfte zahlen',
    ]),
    stayBanner(about, 'postpaid', ['Half price for 6 months', '6 Monate halber Preis']),
    renewal(about),
    configurator(about),
  ]);

/**
 * Every text here is a pair, the shared dashboard label included, so one sayAll can produce all
 * the properties of the component.
 */
const renewed = (about: PageContext) =>
  page(about.say(['Thank you!', 'Vielen Dank!']), [
    component(
      'confirmationmessage',
      about.sayAll({
        orderIdTitle: ['We’re glad you’re staying', 'Schön, dass Sie bleiben'],
        orderIdSubtitle: [
          'We’ve e-mailed you your new contract.',
          'Wir haben Ihnen den neuen Vertrag per E-Mail geschickt.',
        ],
        dashboardButtonLabel: toDashboard,
      }),
    ),
  ]);

/**
 * Uses the same component as the thanks for renewing, but fills title instead of orderIdTitle and
 * orderIdSubtitle.
 */
const detailsMissing = (about: PageContext) => {
  const title = about.say(['We need a little more', 'Uns fehlt noch etwas']);
  // Nothing is checked or kept here: the page only asks people to complete their profile and start
  // the order again, with a button to the dashboard as the way on.
  return page(title, [
    component('confirmationmessage', {
      title: about.say([
        'Please complete your profile, then order again.',
        'Bitte ergänzen Sie Ihr Profil und bestellen Sie noch einmal.',
      ]),
      dashboardButtonLabel: about.say(toDashboard),
    }),
  ]);
};

/**
 * This page only states the age limit; no age is worked out here. Its text points to prepaid plans
 * as the alternative, but the one button leads to the dashboard, as on the page for missing
 * details.
 */
const tooYoung = (about: PageContext) =>
  page(about.say(['Contracts are for over-18s', 'Verträge ab 18']), [
    component('failedlegalregistration', {
      errorLegalRegistrationMessage: about.say([
        'You have to be 18 for a contract. Our prepaid plans are just as good.',
        'Für einen Vertrag müssen Sie 18 sein. Unsere Prepaid-Tarife sind genauso gut.',
      ]),
      dashboardButtonLabel: about.say(toDashboard),
    }),
  ]);

/**
 * Paths are written without the language in front or .html behind, as the address in the
 * configurator shows. A function that needs nothing but the context is listed directly; preview
 * and renewal take a second argument, so they are wrapped in a function that supplies it.
 * NonNullable removes undefined from the type of the pages field, so that users of this map need
 * not check for it.
 */
export const germanPages: NonNullable<Feature['pages']> = {
  // The key is read from the sitemap when the module loads, so this page follows a change made
  // there, while the paths below are fixed texts. Should one of those ever equal it, the later
  // entry would silently replace this one.
  [sitemap.changeContract[0]]: (about) =>
    page(about.say(['Your contract', 'Ihr Vertrag']), [configurator(about)]),
  'roveriri/tarifwechsel-tuvora/gewechselt': changed,
  'roveriri/preview': (about) => preview(about, configurator(about)),
  'roveriri/postpaid-missing-details': detailsMissing,
  'roveriri/postpaid-age-validation': tooYoung,
  'cart/postpaid-details': signer,
  'retention/retention-preview': (about) =>
    page(about.say(['Your new contract', 'Ihr neuer Vertrag']), [
      renewal(about, ['Renew and pay', 'Zahlungspflichtig verlängern']),
    ]),
  'retention/order-submitted': renewed,
};
