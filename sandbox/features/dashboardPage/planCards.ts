/*
 * Builds the wording and settings for a dashboard's plan cards, the extras of a contract and the
 * contract card, in English, German, Dutch, French and Danish. Each exported function takes the
 * page context and passes its texts through say while it runs, so the result is fixed to that
 * context and a different one needs a new call. planTexts returns a plain object and merges in the
 * renewal texts, while the other two hand their settings to component under a path. Numbered slots
 * such as {0} stay unfilled in what is built here, so a slot's number is an agreement with
 * whatever fills it. The functions keep no state between calls and can run in any order.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon } from '../pictures/pictures';
import { link, linkValue } from '../sitemap';
import { renewalTexts } from './renewalTexts';

/** Colours of an allowance's bar by what is left of it, in per cent. */
const progressBarColors = [
  { progressBarRange: [0, 20], progressBarColor: '#d3183c' },
  { progressBarRange: [21, 50], progressBarColor: '#ddb415' },
  { progressBarRange: [51, 100], progressBarColor: '#06b474' },
];

/**
 * Both templates put the benefit in {0} and the duration in {1}, but the start date moves: it is
 * {2} in soon and {3} in soonNamed, where {2} holds the name after "with". Given "half price", "3
 * months" and "Friday", soon reads "From Friday you get half price for 3 months." The same three
 * values in soonNamed would put Friday after "with" and leave {3} without a value, so the two
 * can't be swapped without changing the arguments. All five languages of a template must keep the
 * same numbering, whatever their word order.
 */
const promoMonths = ({ say }: PageContext) => ({
  soon: say({
    en: 'From {2} you get {0} for {1}.',
    de: 'Ab {2} bekommen Sie {0} für {1}.',
    nl: 'Vanaf {2} krijg je {0} voor {1}.',
    fr: 'À partir du {2}, vous profitez de {0} pendant {1}.',
    da: 'Fra {2} får du {0} i {1}.',
  }),
  soonNamed: say({
    en: 'From {3} you get {0} for {1} with {2}.',
    de: 'Ab {3} bekommen Sie {0} für {1} mit {2}.',
    nl: 'Vanaf {3} krijg je {0} voor {1} met {2}.',
    fr: 'À partir du {3}, vous profitez de {0} pendant {1} avec {2}.',
    da: 'Fra {3} får du {0} i {1} med {2}.',
  }),
});

/** Everything that plan cards say: allowances, renewal, changes and what was bought before. */
export function planTexts(about: PageContext) {
  // The country, not the language, decides three things below: the target of appNavigationCTALink,
  // whether extras get their own section (FR and DK), and the shape of autoRenewDesc. For GB that
  // last text skips say, is English whatever the language, and has three slots: 5, "days" and
  // "Friday" give "In 5 days, on Friday." Elsewhere the word for days is part of the text, so the
  // date is {1} instead of {2}, and 5 and "Friday" are enough. say is called on its own after this
  // line, so it must not rely on being called as a method of the context.
  const { country, say } = about;
  // One call serves five labels: soon goes to pendingRetentionLabel, and soonNamed to the other
  // four retention labels, so a change of wording in promoMonths reaches all of those at once. To
  // word one of them differently, give it its own say call. The whole context is passed on here,
  // as it is to renewalTexts at the end of the object. Those renewal texts are spread in last, so
  // a key there with the same name as one above replaces it; keep the spread at the end if that
  // precedence is to hold.
  const promo = promoMonths(about);
  // The slot numbers in the allowance texts follow meaning, not reading order: {0} is the total
  // and {1} the part left or spent. With 10 GB and 4 GB, leftOfLabel reads "4 GB left of 10 GB",
  // and usedOfLabel with 10 GB and 6 GB reads "6 GB of 10 GB spent". The same holds for
  // expiredPromotionLabel, where German and Dutch name the months {1} before the discount {0}.
  // Translators may move slots about but must not renumber them. discountedRenewMessage and its
  // Plural twin take the same two values, so whoever fills them has to pick by the number of
  // months.
  const minutes = say({ en: 'min', de: 'Min.', nl: 'min', fr: 'min', da: 'min' });
  // Shared by usedLabel and freeSmsLabel, so both change together. Further down,
  // progressBarColorsForOOB keeps the three ranges in order but reads the colours from the far
  // end: index 0 takes entry 3 - 1 - 0 = 2, so 0 to 20 becomes #06b474, 21 to 50 keeps #ddb415,
  // and 51 to 100 becomes #d3183c. It follows the base table by itself if a range is added. The
  // map makes new objects, whereas progressBarColors is handed out as the same array on each call,
  // so a consumer that changed it would change it for later calls too.
  const unlimited = say({ en: 'Unlimited', de: 'Unbegrenzt', nl: 'Onbeperkt', fr: 'Illimité', da: 'Fri' });
  return {
    title: say({ en: 'Your plan', de: 'Ihr Tarif', nl: 'Je bundel', fr: 'Votre forfait', da: 'Din pakke' }),
    buttonLabel: say({ en: 'Manage', de: 'Verwalten', nl: 'Beheren', fr: 'Gérer', da: 'Administrer' }),
    manageLabel: say({
      en: 'Change plan',
      de: 'Tarif wechseln',
      nl: 'Abonnement wijzigen',
      fr: 'Changer de forfait',
      da: 'Skift pakke',
    }),
    enablePostpaidContractOptions: true,
    changePlanButtonLable: say({
      en: 'Choose my next plan',
      de: 'Nächsten Tarif wählen',
      nl: 'Kies mijn volgende bundel',
      fr: 'Choisir mon prochain forfait',
      da: 'Vælg min næste pakke',
    }),
    appNavigationCTALink: link(about, country === 'GB' ? 'thirtyDayPlans' : 'prepaid'),
    appNavigationCTALable: 'products',
    showNonBundlesSeparately: country === 'FR' || country === 'DK',
    nonBundlesSectionTitle: say({ en: 'Extras', de: 'Extras', nl: 'Extra’s', fr: 'Options', da: 'Tilvalg' }),
    infoPopupCloseLabel: say({ en: 'Close', de: 'Schließen', nl: 'Sluiten', fr: 'Fermer', da: 'Luk' }),

    dataTabName: say({ en: 'Data', de: 'Daten', nl: 'Data', fr: 'Internet', da: 'Data' }),
    minTabName: say({ en: 'Calls', de: 'Anrufe', nl: 'Bellen', fr: 'Appels', da: 'Tale' }),
    smsTabName: say({ en: 'Texts', de: 'SMS', nl: 'Sms', fr: 'SMS', da: 'Sms' }),
    internationalMinTabName: say({
      en: 'Calls abroad',
      de: 'Anrufe ins Ausland',
      nl: 'Bellen naar het buitenland',
      fr: 'Appels vers l’étranger',
      da: 'Opkald til udlandet',
    }),
    internationalSmsTabName: say({
      en: 'Texts abroad',
      de: 'SMS ins Ausland',
      nl: 'Sms naar het buitenland',
      fr: 'SMS vers l’étranger',
      da: 'Sms til udlandet',
    }),
    flexiMinTabName: say({
      en: 'Calls or texts',
      de: 'Anrufe oder SMS',
      nl: 'Bellen of sms',
      fr: 'Appels ou SMS',
      da: 'Tale eller sms',
    }),
    flexiSmsTabName: say({
      en: 'Texts or calls',
      de: 'SMS oder Anrufe',
      nl: 'Sms of bellen',
      fr: 'SMS ou appels',
      da: 'Sms eller tale',
    }),
    roamingDataTabName: say({
      en: 'Data in Europe',
      de: 'Daten in Europa',
      nl: 'Data in Europa',
      fr: 'Internet en Europe',
      da: 'Data i Europa',
    }),
    indiaMinutesTabName: say({
      en: 'Calls to India',
      de: 'Anrufe nach Indien',
      nl: 'Bellen naar India',
      fr: 'Appels vers l’Inde',
      da: 'Opkald til Indien',
    }),
    roamingSmsTabName: say({
      en: 'Texts in Europe',
      de: 'SMS in Europa',
      nl: 'Sms in Europa',
      fr: 'SMS en Europe',
      da: 'Sms i Europa',
    }),
    roamingMinTabName: say({
      en: 'Calls in Europe',
      de: 'Anrufe in Europa',
      nl: 'Bellen in Europa',
      fr: 'Appels en Europe',
      da: 'Opkald i Europa',
    }),
    freeCreditTabName: say({ en: 'Credit', de: 'Guthaben', nl: 'Tegoed', fr: 'Crédit', da: 'Saldo' }),
    usageBundleTabName: say({
      en: 'Outside your plan',
      de: 'Außerhalb des Tarifs',
      nl: 'Buiten je bundel',
      fr: 'Hors forfait',
      da: 'Uden for pakken',
    }),
    smsLabel: say({
      en: 'Unlimited calls and texts',
      de: 'Unbegrenzt telefonieren und SMS schreiben',
      nl: 'Onbeperkt bellen en sms’en',
      fr: 'Appels et SMS illimités',
      da: 'Fri tale og sms',
    }),
    aioLabel: say({
      en: 'Unlimited calls abroad',
      de: 'Unbegrenzt ins Ausland telefonieren',
      nl: 'Onbeperkt bellen naar het buitenland',
      fr: 'Appels illimités vers l’étranger',
      da: 'Fri tale til udlandet',
    }),
    smsValue: say({ en: 'texts', de: 'SMS', nl: 'sms’jes', fr: 'SMS', da: 'sms’er' }),
    minutesValue: minutes,
    leftOfLabel: say({
      en: '{1} left of {0}',
      de: 'Noch {1} von {0}',
      nl: 'Nog {1} van {0}',
      fr: '{1} restants sur {0}',
      da: '{1} tilbage af {0}',
    }),
    usedOfLabel: say({
      en: '{1} of {0} spent',
      de: '{1} von {0} verbraucht',
      nl: '{1} van {0} gebruikt',
      fr: '{1} dépensés sur {0}',
      da: '{1} af {0} brugt',
    }),
    usedLabel: unlimited,
    freeSmsLabel: unlimited,
    progressBarColors,
    progressBarColorsForOOB: progressBarColors.map(({ progressBarRange }, index, all) => ({
      progressBarRange,
      progressBarColor: all[all.length - 1 - index]?.progressBarColor,
    })),
    unlimitedProgressBarColor: '#3a7afe',
    showUsageAnimation: true,
    esimConfigs: {
      roamingBlockingDisclaimer: say({
        en: 'Data abroad starts {0} days after you’ve activated your SIM.',
        de: 'Daten im Ausland gibt es {0} Tage nach der Aktivierung Ihrer SIM.',
        nl: 'Data in het buitenland werkt {0} dagen na activering van je simkaart.',
        fr: 'L’internet à l’étranger démarre {0} jours après l’activation de la SIM.',
        da: 'Data i udlandet virker {0} dage efter, at SIM-kortet er aktiveret.',
      }),
    },

    expiresLabel: say({
      en: 'Ends on',
      de: 'Endet am',
      nl: 'Loopt af op',
      fr: 'Se termine le',
      da: 'Slutter den',
    }),
    validLabel: say({
      en: 'Valid until',
      de: 'Gültig bis',
      nl: 'Geldig tot',
      fr: 'Valable jusqu’au',
      da: 'Gælder til',
    }),
    renewalLabel: say({
      en: 'Renews on',
      de: 'Verlängert sich am',
      nl: 'Wordt verlengd op',
      fr: 'Se renouvelle le',
      da: 'Fornyes den',
    }),
    expiredRenewalLabel: say({
      en: 'Ends on',
      de: 'Endet am',
      nl: 'Loopt af op',
      fr: 'Se termine le',
      da: 'Slutter den',
    }),
    autoRenewLabel: say({
      en: 'Renew automatically',
      de: 'Automatisch verlängern',
      nl: 'Automatisch verlengen',
      fr: 'Renouvellement automatique',
      da: 'Forny automatisk',
    }),
    autoRenewTurnOnLabel: say({
      en: 'Never run out: your plan starts anew when it ends.',
      de: 'Nie ohne Tarif: Er beginnt von vorn, wenn er endet.',
      nl: 'Nooit zonder: je bundel begint opnieuw als hij afloopt.',
      fr: 'Jamais à court : votre forfait repart à son terme.',
      da: 'Løb aldrig tør: Pakken starter forfra, når den slutter.',
    }),
    autoRenewDesc:
      country === 'GB'
        ? 'In {0} {1}, on {2}.'
        : say({
            en: 'In {0} days, on {1}.',
            de: 'In {0} Tagen, am {1}.',
            nl: 'Over {0} dagen, op {1}.',
            fr: 'Dans {0} jours, le {1}.',
            da: 'Om {0} dage, den {1}.',
          }),
    showAddonsCancelButton: true,
    renewableAddOnCancelLabel: say({ en: 'End it', de: 'Beenden', nl: 'Stoppen', fr: 'Arrêter', da: 'Stop' }),
    undoCancellationInfoText: `<p>${say({ en: 'This ends on {0}.', de: 'Das endet am {0}.', nl: 'Dit stopt op {0}.', fr: 'Cela se termine le {0}.', da: 'Det slutter den {0}.' })}</p>`,
    undoCancellationLabel: say({ en: 'Keep it', de: 'Behalten', nl: 'Houden', fr: 'Garder', da: 'Behold' }),

    queuedPlanMessage: `<p>${say({
      en: '{0} runs for {2} more days. Then <u>{1}</u> starts.',
      de: '{0} läuft noch {2} Tage. Dann beginnt <u>{1}</u>.',
      nl: '{0} loopt nog {2} dagen. Dan begint <u>{1}</u>.',
      fr: '{0} dure encore {2} jours. Puis <u>{1}</u> commence.',
      da: '{0} løber i {2} dage endnu. Så starter <u>{1}</u>.',
    })}</p>`,
    planChangeMessage: say({
      en: 'You’re moving from {0} to {1}.',
      de: 'Sie wechseln von {0} zu {1}.',
      nl: 'Je gaat van {0} naar {1}.',
      fr: 'Vous passez de {0} à {1}.',
      da: 'Du skifter fra {0} til {1}.',
    }),
    changePlanLabel: say({
      en: 'Your change is on its way',
      de: 'Ihr Wechsel ist unterwegs',
      nl: 'Je wijziging is onderweg',
      fr: 'Votre changement est en cours',
      da: 'Dit skift er på vej',
    }),
    cancelLabel: say({
      en: 'Take it back',
      de: 'Zurücknehmen',
      nl: 'Ongedaan maken',
      fr: 'Annuler',
      da: 'Fortryd',
    }),
    cancelChangePlanHeading: say({
      en: 'Stay with your plan?',
      de: 'Bei Ihrem Tarif bleiben?',
      nl: 'Bij je bundel blijven?',
      fr: 'Garder votre forfait ?',
      da: 'Behold din pakke?',
    }),
    cancelChangePlanSubHeading: say({
      en: 'We’ll stop the change to {0}.',
      de: 'Wir stoppen den Wechsel zu {0}.',
      nl: 'We stoppen de wijziging naar {0}.',
      fr: 'Nous arrêtons le passage à {0}.',
      da: 'Vi stopper skiftet til {0}.',
    }),
    cancelChangePlanConfirmLabel: say({
      en: 'Yes, stay',
      de: 'Ja, bleiben',
      nl: 'Ja, blijven',
      fr: 'Oui, garder',
      da: 'Ja, behold',
    }),
    cancelChangePlanCancelLabel: say({
      en: 'No, change',
      de: 'Nein, wechseln',
      nl: 'Nee, wijzigen',
      fr: 'Non, changer',
      da: 'Nej, skift',
    }),
    cancelChangePlanCheckboxTop: say({
      en: 'I agree to the terms.',
      de: 'Ich stimme den Bedingungen zu.',
      nl: 'Ik ga akkoord met de voorwaarden.',
      fr: 'J’accepte les conditions.',
      da: 'Jeg accepterer vilkårene.',
    }),
    cancelChangePlanCheckboxBottom: say({
      en: 'This contract is in my name.',
      de: 'Der Vertrag läuft auf meinen Namen.',
      nl: 'Dit contract staat op mijn naam.',
      fr: 'Ce contrat est à mon nom.',
      da: 'Aftalen står i mit navn.',
    }),
    cancelChangePlanCheckbox: `<p>${say({ en: 'This contract is in my name, and I agree to the terms.', de: 'Der Vertrag läuft auf meinen Namen, und ich stimme den Bedingungen zu.', nl: 'Dit contract staat op mijn naam en ik ga akkoord met de voorwaarden.', fr: 'Ce contrat est à mon nom et j’accepte les conditions.', da: 'Aftalen står i mit navn, og jeg accepterer vilkårene.' })}</p>`,
    cantChangePlanLastMonthMessage: say({
      en: 'Your renewal starts next month. Until then your plan stays as it is.',
      de: 'Nächsten Monat beginnt Ihre Verlängerung. Bis dahin bleibt Ihr Tarif, wie er ist.',
      nl: 'Volgende maand begint je verlenging. Tot dan blijft je abonnement zoals het is.',
      fr: 'Votre renouvellement commence le mois prochain. D’ici là, rien ne change.',
      da: 'Din fornyelse starter næste måned. Indtil da er alt, som det er.',
    }),
    cantChangePlanActivePromoMessage: say({
      en: 'While your discount runs, your plan can’t change.',
      de: 'Solange Ihr Rabatt läuft, können Sie den Tarif nicht wechseln.',
      nl: 'Zolang je korting loopt, kun je niet wijzigen.',
      fr: 'Pendant votre remise, le forfait ne peut pas changer.',
      da: 'Så længe din rabat løber, kan pakken ikke skiftes.',
    }),

    activeRetentionBanner: say({
      en: 'Thank you for staying: your discount is running.',
      de: 'Danke, dass Sie bleiben: Ihr Rabatt läuft.',
      nl: 'Fijn dat je blijft: je korting loopt.',
      fr: 'Merci de rester : votre remise est active.',
      da: 'Tak, fordi du bliver: Din rabat kører.',
    }),
    newPlanTitle: say({ en: 'Coming up', de: 'Demnächst', nl: 'Binnenkort', fr: 'Bientôt', da: 'På vej' }),
    pendingRetentionLabel: promo.soon,
    pendingRetentionMonthsOnlyLabel: promo.soonNamed,
    pendingRetentionWithPercentageLabel: promo.soonNamed,
    retentionPendingWithPercentageLabel: promo.soonNamed,
    pendingRetentionWithEuroCreditBonusLabel: promo.soonNamed,
    postpaidActivationBannerTitle: say({
      en: 'Your contract is being set up',
      de: 'Ihr Vertrag wird eingerichtet',
      nl: 'Je abonnement wordt klaargezet',
      fr: 'Votre forfait est en préparation',
      da: 'Dit abonnement gøres klar',
    }),
    postpaidActivationBannerMessage: say({
      en: 'It starts within a day. Your credit stays until then.',
      de: 'Er beginnt innerhalb eines Tages. Bis dahin bleibt Ihr Guthaben.',
      nl: 'Het begint binnen een dag. Tot dan houd je je tegoed.',
      fr: 'Il démarre d’ici un jour. Votre crédit reste jusque-là.',
      da: 'Det starter inden for et døgn. Din saldo bliver indtil da.',
    }),
    discountedRenewMessage: say({
      en: 'Your plan renews at {0} for {1} more month.',
      de: 'Ihr Tarif verlängert sich noch {1} Monat für {0}.',
      nl: 'Je bundel wordt nog {1} maand verlengd voor {0}.',
      fr: 'Votre forfait se renouvelle à {0} encore {1} mois.',
      da: 'Din pakke fornyes for {0} i {1} måned mere.',
    }),
    discountedRenewMessagePlural: say({
      en: 'Your plan renews at {0} for {1} more months.',
      de: 'Ihr Tarif verlängert sich noch {1} Monate für {0}.',
      nl: 'Je bundel wordt nog {1} maanden verlengd voor {0}.',
      fr: 'Votre forfait se renouvelle à {0} encore {1} mois.',
      da: 'Din pakke fornyes for {0} i {1} måneder mere.',
    }),
    promotionEndWarningMessage: say({
      en: 'Your discount ends this month.',
      de: 'Ihr Rabatt endet diesen Monat.',
      nl: 'Je korting stopt deze maand.',
      fr: 'Votre remise se termine ce mois-ci.',
      da: 'Din rabat slutter denne måned.',
    }),
    standardPriceRenewMessage: say({
      en: 'From {0} on it’s {1}.',
      de: 'Ab {0} kostet er {1}.',
      nl: 'Vanaf {0} kost hij {1}.',
      fr: 'À partir du {0}, il coûte {1}.',
      da: 'Fra {0} koster den {1}.',
    }),

    purchaseHistoryTitle: say({
      en: 'Buy it again',
      de: 'Noch einmal kaufen',
      nl: 'Koop opnieuw',
      fr: 'Acheter à nouveau',
      da: 'Køb igen',
    }),
    expiredPlanBuyLabel: say({
      en: 'Buy again',
      de: 'Noch einmal',
      nl: 'Opnieuw kopen',
      fr: 'Racheter',
      da: 'Køb igen',
    }),
    expiredPlanShowLabel: say({ en: 'Details', de: 'Details', nl: 'Details', fr: 'Détails', da: 'Detaljer' }),
    expiredTagLabel: say({ en: 'Ended', de: 'Abgelaufen', nl: 'Afgelopen', fr: 'Terminé', da: 'Udløbet' }),
    expiredPromotionLabel: say({
      en: 'Renew and keep {0} off for {1} months',
      de: 'Jetzt verlängern und {1} Monate {0} sparen',
      nl: 'Verleng en houd {1} maanden {0} korting',
      fr: 'Renouvelez et gardez {0} de remise {1} mois',
      da: 'Forny, og behold {0} rabat i {1} måneder',
    }),
    expiredPlanVariant: 'secondary',
    promotionBgColor: '#49255e',
    ...renewalTexts(about),
  };
}

/** The extras of a contract, with a switch each. */
export function contractExtras({ say }: PageContext) {
  // Turns a type, a name and a description into one entry of the list. The name is used twice, on
  // the entry and as the title of its info window, so "Data cap" heads both and can't drift apart.
  // The type is a fixed key and stays outside say; translating it would give the same extra a
  // different key in each language. The description is set inside a paragraph as it stands, so it
  // has to be valid as HTML content. The window has a single button, Close, filed under cancel,
  // because it only informs and has nothing to confirm.
  const item = (type: string, name: string, description: string) => ({
    type,
    name,
    info: {
      enable: true,
      modal: {
        title: name,
        description: `<p>${description}</p>`,
        buttons: {
          cancel: { label: say({ en: 'Close', de: 'Schließen', nl: 'Sluiten', fr: 'Fermer', da: 'Luk' }) },
        },
      },
    },
  });
  // The variant is HIGHLIGHT unless a second argument is given: the small-plan and
  // running-discount notices explain a state and use the default, while generic, the text for a
  // failed attempt, passes WARNING. The default only steps in when the argument is left out or
  // undefined. Unlike item and ask, this helper adds no paragraph tags, so the description stays
  // plain text. Within this function the name hides the browser's global alert, so a call here
  // builds an object and opens nothing.
  const alert = (description: string, variant = 'HIGHLIGHT') => ({ title: '', description, variant });
  // Looked up once and used by both confirmation windows, where it labels the continue button.
  // Because the answer is a bare Yes, each title given to ask has to be a question that Yes
  // answers in favour of the switch, as "Switch it on?" and "Switch it off?" do. A title worded
  // the other way round, such as "Keep it?", would turn the meaning of the button over.
  const yes = say({ en: 'Yes', de: 'Ja', nl: 'Ja', fr: 'Oui', da: 'Ja' });
  // Labels the cancel button of both confirmation windows. Its sense depends on the question: No
  // to "Switch it on?" means the extra stays off, and No to "Switch it off?" means it stays on.
  // Either way it stands for leaving things as they are, which is why it sits under cancel in both
  // cases and not under a key of its own for each direction.
  const no = say({ en: 'No', de: 'Nein', nl: 'Nee', fr: 'Non', da: 'Nej' });
  // Builds a confirmation window from a question and an explanation, wrapping only the explanation
  // in a paragraph. Both parameters are strings, so the compiler won't notice if they are swapped;
  // the question comes first. The windows under success are written out by hand, since they report
  // a result and carry no buttons, and they add their own paragraph tags. The cancel window below
  // has a plain description without tags, so the two kinds of text should not be copied into each
  // other unchanged.
  const ask = (title: string, description: string) => ({
    title,
    description: `<p>${description}</p>`,
    buttons: { continue: { label: yes }, cancel: { label: no } },
  });
  // The four entries appear in the array in the order written. Names and figures in their texts
  // belong together: "Double speed" holds because 150 Mbps is twice 75, and the type of that entry
  // carries the 150 as well, so a new speed touches all three. The switch-off texts also agree
  // with one another: the question says the extra works until the end of the month, and the
  // success title says it ends this month. Changing that rule means changing both.
  // deactivationPeriod has one form for any count, so 5 gives "Ends in 5 days" and 1 would still
  // say "days".
  return component('brand-refresh/dashboard/postpaid-addons', {
    title: say({
      en: 'Extras for your contract',
      de: 'Extras zu Ihrem Vertrag',
      nl: 'Extra’s bij je abonnement',
      fr: 'Options de votre forfait',
      da: 'Tilvalg til dit abonnement',
    }),
    items: [
      item(
        'OOB_PROTECTION',
        say({
          en: 'Data cap',
          de: 'Datenlimit',
          nl: 'Datalimiet',
          fr: 'Blocage hors forfait',
          da: 'Dataloft',
        }),
        say({
          en: 'Data stops when your plan is used up, so your bill can’t surprise you.',
          de: 'Sind Ihre Daten verbraucht, ist Schluss. So überrascht Sie keine Rechnung.',
          nl: 'Is je data op, dan stopt het. Zo verrast je rekening je nooit.',
          fr: 'L’internet s’arrête quand le forfait est épuisé : pas de mauvaise surprise.',
          da: 'Data stopper, når pakken er brugt, så regningen aldrig overrasker.',
        }),
      ),
      item(
        'UNLIMITED_MINUTES_AND_TEXTS',
        say({
          en: 'Unlimited calls and texts',
          de: 'Unbegrenzt telefonieren und SMS',
          nl: 'Onbeperkt bellen en sms’en',
          fr: 'Appels et SMS illimités',
          da: 'Fri tale og sms',
        }),
        say({
          en: 'Call and text in your country as much as you like.',
          de: 'Telefonieren und schreiben Sie im Inland, so viel Sie möchten.',
          nl: 'Bel en sms binnen Nederland zoveel je wilt.',
          fr: 'Appelez et écrivez sans compter dans votre pays.',
          da: 'Ring og skriv i dit eget land, så meget du vil.',
        }),
      ),
      item(
        'INTERNET_SPEED150_MBPS',
        say({
          en: 'Double speed',
          de: 'Doppelte Geschwindigkeit',
          nl: 'Dubbele snelheid',
          fr: 'Vitesse doublée',
          da: 'Dobbelt fart',
        }),
        say({
          en: 'Up to 150 Mbps instead of 75.',
          de: 'Bis zu 150 Mbit/s statt 75.',
          nl: 'Tot 150 Mbps in plaats van 75.',
          fr: 'Jusqu’à 150 Mbit/s au lieu de 75.',
          da: 'Op til 150 Mbit/s i stedet for 75.',
        }),
      ),
      item(
        'INTERNATIONAL_MINUTES_AND_TEXTS',
        say({
          en: 'Calls abroad',
          de: 'Anrufe ins Ausland',
          nl: 'Bellen naar het buitenland',
          fr: 'Appels vers l’étranger',
          da: 'Opkald til udlandet',
        }),
        say({
          en: 'To landlines and mobiles in 40 countries.',
          de: 'Ins Festnetz und auf Handys in 40 Ländern.',
          nl: 'Naar vaste en mobiele nummers in 40 landen.',
          fr: 'Vers les fixes et mobiles de 40 pays.',
          da: 'Til fastnet og mobil i 40 lande.',
        }),
      ),
    ],
    icons: {
      info: {
        src: icon('info'),
        alt: say({
          en: 'More about this',
          de: 'Mehr dazu',
          nl: 'Meer hierover',
          fr: 'En savoir plus',
          da: 'Mere om det',
        }),
      },
    },
    labels: {
      deactivationPeriod: say({
        en: 'Ends in {0} days',
        de: 'Endet in {0} Tagen',
        nl: 'Stopt over {0} dagen',
        fr: 'Se termine dans {0} jours',
        da: 'Slutter om {0} dage',
      }),
      undoCancellation: say({ en: 'Keep it', de: 'Behalten', nl: 'Houden', fr: 'Garder', da: 'Behold' }),
    },
    alertMessage: {
      fiveHundredMbPlan: alert(
        say({
          en: 'Your small plan comes without extras.',
          de: 'Ihr kleiner Tarif kommt ohne Extras.',
          nl: 'Je kleine bundel heeft geen extra’s.',
          fr: 'Votre petit forfait n’a pas d’options.',
          da: 'Din lille pakke er uden tilvalg.',
        }),
      ),
      activeRetentionPromo: alert(
        say({
          en: 'While your discount runs, extras stay as they are.',
          de: 'Solange Ihr Rabatt läuft, bleiben die Extras, wie sie sind.',
          nl: 'Zolang je korting loopt, blijven je extra’s zoals ze zijn.',
          fr: 'Pendant votre remise, les options ne changent pas.',
          da: 'Så længe din rabat løber, kan tilvalg ikke ændres.',
        }),
      ),
      generic: alert(
        say({
          en: 'This didn’t work. Please try again later.',
          de: 'Das hat nicht geklappt. Bitte später noch einmal versuchen.',
          nl: 'Dat is niet gelukt. Probeer het later opnieuw.',
          fr: 'Cela n’a pas fonctionné. Réessayez plus tard.',
          da: 'Det lykkedes ikke. Prøv igen senere.',
        }),
        'WARNING',
      ),
    },
    modals: {
      confirmation: {
        toggleOn: ask(
          say({ en: 'Switch it on?', de: 'Einschalten?', nl: 'Aanzetten?', fr: 'Activer ?', da: 'Slå til?' }),
          say({
            en: 'You pay for it from your next bill on.',
            de: 'Sie zahlen es ab der nächsten Rechnung.',
            nl: 'Je betaalt het vanaf je volgende rekening.',
            fr: 'Vous la payez dès la prochaine facture.',
            da: 'Du betaler fra næste regning.',
          }),
        ),
        toggleOff: ask(
          say({
            en: 'Switch it off?',
            de: 'Ausschalten?',
            nl: 'Uitzetten?',
            fr: 'Désactiver ?',
            da: 'Slå fra?',
          }),
          say({
            en: 'It works until the end of the month.',
            de: 'Es gilt noch bis zum Monatsende.',
            nl: 'Het werkt nog tot het einde van de maand.',
            fr: 'Elle reste active jusqu’à la fin du mois.',
            da: 'Det virker måneden ud.',
          }),
        ),
      },
      success: {
        toggleOn: {
          title: say({
            en: 'It’s on',
            de: 'Eingeschaltet',
            nl: 'Het staat aan',
            fr: 'C’est activé',
            da: 'Det er slået til',
          }),
          description: `<p>${say({ en: 'Enjoy.', de: 'Viel Spaß damit.', nl: 'Veel plezier ermee.', fr: 'Profitez-en bien.', da: 'God fornøjelse.' })}</p>`,
        },
        toggleOff: {
          title: say({
            en: 'It ends this month',
            de: 'Es endet diesen Monat',
            nl: 'Het stopt deze maand',
            fr: 'Fin ce mois-ci',
            da: 'Det slutter denne måned',
          }),
          description: `<p>${say({ en: 'You can switch it on again at any time.', de: 'Sie können es jederzeit wieder einschalten.', nl: 'Je kunt het altijd weer aanzetten.', fr: 'Vous pouvez la réactiver à tout moment.', da: 'Du kan altid slå det til igen.' })}</p>`,
        },
      },
      cancel: {
        title: say({
          en: 'You’re keeping it',
          de: 'Sie behalten es',
          nl: 'Je houdt het',
          fr: 'Vous la gardez',
          da: 'Du beholder det',
        }),
        description: say({
          en: 'Nothing changes.',
          de: 'Alles bleibt, wie es ist.',
          nl: 'Er verandert niets.',
          fr: 'Rien ne change.',
          da: 'Intet ændres.',
        }),
      },
    },
  });
}

/** Contract card: how long it runs, and where to read it. */
export function contractCard(about: PageContext) {
  // The context is kept whole under its own name as well as unpacked, because link further down
  // needs all of it to build the button's target. contractExtras can unpack say straight in its
  // parameter list, since it builds no links. Adding a link there would mean taking the whole
  // context as here.
  const { say } = about;
  // The one slot, {0}, stands for the end of the contract, so "Friday" gives "Your contract runs
  // until Friday." The sentence is complete with its full stop, which lets the fixed sentence
  // after it stand alone. The card's dateFormat, in the notation common to date libraries, means a
  // day without a leading zero, the month's full name and a four-digit year. German, French and
  // Danish put an article before the slot, so a format that starts with a weekday or a month name
  // would read badly there.
  const runs = say({
    en: 'Your contract runs until {0}.',
    de: 'Ihr Vertrag läuft bis zum {0}.',
    nl: 'Je contract loopt tot {0}.',
    fr: 'Votre contrat court jusqu’au {0}.',
    da: 'Din aftale løber til {0}.',
  });
  // Has no slot, so it reads the same whatever the end date. The map below pairs it with runs for
  // each of the durations 1, 12 and 24; the entry for 12, for example, is duration 12 plus these
  // two strings. All three entries therefore say the same thing, and a separate text for one
  // duration needs a choice inside the map. A duration outside the list, such as 6, gets no entry,
  // so offering a new contract length means adding its number there.
  const then = say({
    en: 'After that you can end it every month.',
    de: 'Danach können Sie monatlich kündigen.',
    nl: 'Daarna kun je elke maand opzeggen.',
    fr: 'Ensuite, vous pouvez y mettre fin chaque mois.',
    da: 'Derefter kan du opsige hver måned.',
  });
  // The contract page is named twice, through link with the context for buttonLink and through
  // linkValue without it for appNavigationLink, so both keys must change together. Several texts
  // are deliberately open-ended: exceededLimitDesc stops at "Please try again in" and mobileLabel
  // at "We sent a code to", leaving room for a time and a number to follow.
  // ctaResendVerificationLabel ends in a space in all five languages, and trimming it would make
  // anything placed right after it run on. "6 digits" is only a placeholder text; nothing in this
  // card's settings enforces that length.
  return component('dashboard/contractInfo', {
    title: say({
      en: 'Your contract',
      de: 'Ihr Vertrag',
      nl: 'Je contract',
      fr: 'Votre contrat',
      da: 'Din aftale',
    }),
    contractInfoMessages: [1, 12, 24].map((duration) => ({
      duration,
      contractTerminationDateMessage: runs,
      contractTerminationStaticMessage: then,
    })),
    dateFormat: 'D MMMM YYYY',
    buttonText: say({
      en: 'Read my contract',
      de: 'Vertrag ansehen',
      nl: 'Bekijk mijn contract',
      fr: 'Lire mon contrat',
      da: 'Læs min aftale',
    }),
    buttonLink: link(about, 'contract'),
    appNavigationLink: linkValue('contract'),
    cancelContractLabel: say({
      en: 'End my contract',
      de: 'Vertrag kündigen',
      nl: 'Contract opzeggen',
      fr: 'Résilier mon contrat',
      da: 'Opsig min aftale',
    }),
    exceededLimitLabel: say({
      en: 'Too many tries',
      de: 'Zu viele Versuche',
      nl: 'Te veel pogingen',
      fr: 'Trop d’essais',
      da: 'For mange forsøg',
    }),
    exceededLimitDesc: say({
      en: 'Please try again in',
      de: 'Bitte versuchen Sie es wieder in',
      nl: 'Probeer het weer over',
      fr: 'Réessayez dans',
      da: 'Prøv igen om',
    }),
    verifyMobileNumberModal: {
      heading: say({
        en: 'Is it you?',
        de: 'Sind Sie es?',
        nl: 'Ben jij het?',
        fr: 'Est-ce bien vous ?',
        da: 'Er det dig?',
      }),
      frmFields: {
        mobileLabel: say({
          en: 'We sent a code to',
          de: 'Wir haben einen Code geschickt an',
          nl: 'We stuurden een code naar',
          fr: 'Nous avons envoyé un code au',
          da: 'Vi har sendt en kode til',
        }),
        verifyCodeLabel: say({ en: 'Code', de: 'Code', nl: 'Code', fr: 'Code', da: 'Kode' }),
        verifyCodePlaceholder: say({
          en: '6 digits',
          de: '6 Ziffern',
          nl: '6 cijfers',
          fr: '6 chiffres',
          da: '6 cifre',
        }),
        ctaResendVerificationLabel: say({
          en: 'Send it again ',
          de: 'Noch einmal senden ',
          nl: 'Stuur opnieuw ',
          fr: 'Renvoyer ',
          da: 'Send igen ',
        }),
        ctaContinueLabel: say({ en: 'Continue', de: 'Weiter', nl: 'Verder', fr: 'Continuer', da: 'Fortsæt' }),
      },
      closeContinueLabel: say({
        en: 'Not now',
        de: 'Jetzt nicht',
        nl: 'Nu niet',
        fr: 'Pas maintenant',
        da: 'Ikke nu',
      }),
      validationMessages: {
        verifyCodeRequiredMsg: say({
          en: 'Please enter the code.',
          de: 'Bitte geben Sie den Code ein.',
          nl: 'Vul de code in.',
          fr: 'Saisissez le code.',
          da: 'Indtast koden.',
        }),
        invalidCodeMsg: say({
          en: 'This code isn’t right.',
          de: 'Dieser Code stimmt nicht.',
          nl: 'Deze code klopt niet.',
          fr: 'Ce code n’est pas bon.',
          da: 'Koden er ikke rigtig.',
        }),
      },
    },
  });
}
