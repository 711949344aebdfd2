/*
 * Builds the two pages on which a German contract is ordered: a form for a new customer, and a
 * check of the order for somebody whose details are known. Each builder takes the page context,
 * picks texts from pairs of English first and German second, and hands them to named components.
 * Both pages open with the same row of steps and spread the same order labels, which the
 * configurator in germanPages.ts uses as well. The connection fee comes from the catalogue and is
 * formatted once, so an amount of 19.9 would read 19,90€ in both languages.
 */
import { ACTIVATION_FEE } from '@sandbox/core/catalogue';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { addressTexts } from '../checkout/addressTexts';
import { icon } from '../pictures/pictures';
import { steps } from '../site/journey';
import { link } from '../site/sitemap';
import { signerFields, signerMessages, transferFields, transferMessages } from './contractForm';

// Ordering a German contract, once it is chosen: texts in English and German.

/** As the app writes German prices, in either language. */
const fee = `${ACTIVATION_FEE.DE.toFixed(2).replace('.', ',')}€`;

/**
 * Both pages below call this, so a change to the list or to the closing 1 reaches both of them. A
 * page that needs another value has to pass it in as a parameter.
 */
const contractSteps = (about: PageContext) =>
  steps(
    about,
    [
      ['Plan', 'Tarif'],
      ['Your details', 'Ihre Daten'],
      ['Payment', 'Zahlung'],
    ],
    1,
  );

/** What the lines of an order are called. */
export const orderWords = ({ sayAll }: PageContext) =>
  sayAll({
    yourOrderLabel: ['Your order', 'Ihre Bestellung'],
    yourOrdersimPlanLabel: ['Plan', 'Tarif'],
    yourOrderContractdurationLabel: ['Contract', 'Laufzeit'],
    yourOrderOneMonthLabel: ['1 month', '1 Monat'],
    yourOrderTwentyFourMonthsLabel: ['24 months', '24 Monate'],
    yourOrderDataLabel: ['Data', 'Daten'],
    yourOrderInternationalMinLabel: ['International minutes', 'Minuten ins Ausland'],
    yourOrderMinutesInGermany: ['Minutes in Germany', 'Minuten in Deutschland'],
    yourOrderMinutesInGermanyValue: ['Unlimited', 'Unbegrenzt'],
    yourOrderPerMonthOrderTotalLabel: ['Each month', 'Monatlich'],
    yourOrderPromotionFeeLabel: ['Each month, at first', 'Monatlich, zu Beginn'],
    yourOrderOneTimeActivationFeeLabel: ['One-off connection fee', 'Anschlusspreis, einmalig'],
    yourOrderOneTimeActivationFeeValue: [fee, fee],
  });

/** For somebody without a number of ours. */
export const signer = (about: PageContext) => {
  // Texts written here go through say for a single pair and sayAll for a record of pairs, which
  // comes back under the same keys. The helpers that bring their own texts get the whole context
  // instead.
  const { say, sayAll } = about;
  // Fetched once, ahead of the texts, because the English and the German version of a sentence
  // carry the same href. The result goes into the HTML as it is, between double quotes, so it must
  // not contain one.
  const [terms, privacy] = [link(about, 'terms'), link(about, 'privacy')];
  // Spreads apply in order, and on a shared key the later one wins: a text in the last sayAll
  // replaces one from orderWords or addressTexts. The address texts are spread twice because
  // frmFields is an object of its own and takes nothing over from the component around it. In
  // validationMessages, shippingRequiredMsg stands last and so wins over a message of that name
  // from the two spreads before it.
  return page(say(['Your details', 'Ihre Daten']), [
    contractSteps(about),
    component('postpaidpersonaldetails', {
      ...orderWords(about),
      ...addressTexts(about),
      ...sayAll({
        heading: ['Who is the contract for?', 'Für wen ist der Vertrag?'],
        portingSectionHeading: ['Your number', 'Ihre Nummer'],
        termsAndConditionsLabel: [
          `<p>By continuing you agree to our <a href="${terms}">terms</a>.</p>`,
          `<p>Mit „Weiter“ stimmen Sie unseren <a href="${terms}">AGB</a> zu.</p>`,
        ],
      }),
      frmFields: {
        ...addressTexts(about),
        ...signerFields(about),
        ...transferFields(about),
        ...sayAll({
          consentPreviewText: ['Yes, e-mail me about offers.', 'Ja, Angebote gern per E-Mail.'],
          consentDescription: ['<p>No more than twice a month.</p>', '<p>Höchstens zweimal im Monat.</p>'],
          consentMarketingText: [
            `<p>You can change your mind at any time. <a href="${privacy}">How we use your data</a></p>`,
            `<p>Sie können das jederzeit widerrufen. <a href="${privacy}">So nutzen wir Ihre Daten</a></p>`,
          ],
          currentProviderInfoDescription: [
            'Your SIM comes with a new number, which works until yours has moved.',
            'Bis Ihre Nummer umgezogen ist, hat die SIM eine vorläufige.',
          ],
          currentProviderUsageAcceptanceLabel: [
            'Move my number when my present contract ends.',
            'Meine Nummer soll erst zum Ende meines jetzigen Vertrags umziehen.',
          ],
        }),
      },
      validationMessages: {
        ...signerMessages(about),
        ...transferMessages(about),
        shippingRequiredMsg: say([
          'A part of this address is missing. Please complete it.',
          'Dieser Adresse fehlt ein Teil. Bitte ergänzen Sie ihn.',
        ]),
      },
    }),
  ]);
};

/**
 * Texts for the consents and contract checks of the preview page. Consent to offers is split into
 * contact, profiles and partners, each with its own checkbox text; agreeing to the terms and
 * having read the contract summary are two more. The renewal block in germanPages.ts words its
 * own, similar set, so a change that concerns both has to be made twice.
 */
function marketingConsent(about: PageContext) {
  const { sayAll } = about;
  const [terms, privacy] = [link(about, 'terms'), link(about, 'privacy')];
  // The short labels under summaries need a second sayAll, as each call takes a flat record of
  // pairs. They are plain text, while the checkbox texts above them are HTML paragraphs.
  return {
    ...sayAll({
      emailHeading: ['News from us', 'Neues von uns'],
      privacyPolicyDeclarationText: [
        `<p>We treat your data as our <a href="${privacy}">privacy policy</a> says.</p>`,
        `<p>Für Ihre Daten gilt unsere <a href="${privacy}">Datenschutzerklärung</a>.</p>`,
      ],
      consentDeclarationText: [
        '<p>May we tell you about offers?</p>',
        '<p>Dürfen wir Ihnen Angebote schicken?</p>',
      ],
      consentToContactCheckbox: ['<p>Yes, by e-mail and text</p>', '<p>Ja, per E-Mail und SMS</p>'],
      consentToUserProfilesCheckbox: [
        '<p>Tailor them to how I use my plan</p>',
        '<p>Passend zu meiner Nutzung</p>',
      ],
      consentPartnerPromotionCheckbox: ['<p>Offers from partners, too</p>', '<p>Auch die von Partnern</p>'],
      revokeConsentInFutureText: [
        '<p>You can change your mind in your profile.</p>',
        '<p>Im Profil können Sie das jederzeit ändern.</p>',
      ],
      contractAutoActivationInfo: [
        '<p>Your contract starts automatically, on the SIM that you have.</p>',
        '<p>Ihr Vertrag startet von selbst, mit Ihrer jetzigen SIM.</p>',
      ],
      tncPolicyHeading: ['Your contract', 'Ihr Vertrag'],
      contractSummaryTncCheckbox: [
        `<p>I agree to the <a href="${terms}">terms</a>.</p>`,
        `<p>Ich stimme den <a href="${terms}">AGB</a> zu.</p>`,
      ],
      contractSummaryAcceptedCheckbox: [
        '<p>I have read the {<a href="about:///blank">contract summary</a>}.</p>',
        '<p>Ich habe die {<a href="about:///blank">Vertragszusammenfassung</a>} gelesen.</p>',
      ],
      contractSummaryDescription: [
        '<p>We’ll also send you both by e-mail.</p>',
        '<p>Wir schicken Ihnen beides auch per E-Mail.</p>',
      ],
    }),
    summaries: sayAll({
      marketing: ['Offers by e-mail and text', 'Angebote per E-Mail und SMS'],
      marketingProfile: ['Tailored to you', 'Passend zu Ihnen'],
      partner: ['Offers from partners', 'Angebote von Partnern'],
      generalSummary: ['Terms accepted', 'AGB akzeptiert'],
      contractSummary: ['Contract summary read', 'Vertragszusammenfassung gelesen'],
    }),
  };
}

/** From prepaid to a contract: everything is filled in already. The footer reads the fee in the configurator's block. */
export const preview = (about: PageContext, configurator: ContentNode) => {
  // The configurator arrives as a finished node because germanPages.ts, where it is built, already
  // imports this file; importing it back would tie the two modules in a circle. The caller should
  // build it from the same context, or the page could mix two languages.
  const { say, sayAll } = about;
  // Nesting keeps equal keys apart: contractSwitch has a heading of its own, and spread one level
  // up it would clash with “Your details”. The voucher and consent texts sit in their own objects,
  // too. The customerSupportText names what a contract needs: name, date of birth and full
  // address. Keep it in line with the page for missing details, which sends people to their
  // profile for the same reason.
  return page(say(['Your order', 'Ihre Bestellung']), [
    contractSteps(about),
    configurator,
    component('postpaidpersonaldetailspreview', {
      ...orderWords(about),
      ...sayAll({
        heading: ['Your details', 'Ihre Daten'],
        fNameLabel: ['First name', 'Vorname'],
        lNameLabel: ['Last name', 'Nachname'],
        dobLabel: ['Date of birth', 'Geburtsdatum'],
        address: ['Address', 'Adresse'],
        addressHeading: ['Where you live', 'Ihr Wohnort'],
        emailLabel: ['E-mail', 'E-Mail'],
        portingSectionHeading: ['Your number', 'Ihre Nummer'],
        customerSupportText: [
          'A contract needs your name, date of birth and full address. Please complete your profile.',
          'Ein Vertrag braucht Name, Geburtsdatum und die ganze Adresse. Bitte ergänzen Sie Ihr Profil.',
        ],
        productAndServicePreviewText: ['I agree to the terms.', 'Ich stimme den AGB zu.'],
        productAndServiceDescription: [
          '<p>Tuvora may write to me about my plan.</p>',
          '<p>Tuvora darf mir zu meinem Tarif schreiben.</p>',
        ],
        ctaContinueLabel: ['Order and pay', 'Zahlungspflichtig bestellen'],
      }),
      useExpandCollapseUI: true,
      showNewMarketingConsent: true,
      showNewContractSummary: true,
      enableAnimationforMandatoryCheckboxs: true,
      marketingConsent: marketingConsent(about),
      contractSummaryPdfRootPath: '/content/dam/tuvora/markets/de/legal-files/contract-summary',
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
      enableCouponCode: true,
      couponCode: sayAll({
        enterCouponCodeLabel: ['Voucher code', 'Gutscheincode'],
        applyLabel: ['Use', 'Einlösen'],
        invalidMessage: ['This voucher isn’t valid.', 'Dieser Gutschein gilt nicht.'],
      }),
    }),
  ]);
};
