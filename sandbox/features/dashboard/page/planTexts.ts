/*
 * Builds the one object of wording and settings that plan cards take, for the page context it is
 * given. The context enters planTexts, which has promoMonths prepare two promotion sentences, adds
 * its own labels, links and flags, and closes with what renewalTexts returns. Wording goes through
 * say as one list per text, in the order English, German, Dutch, French, Danish; a list in another
 * order would show people the wrong language. Marks such as {0} stay in the strings for whoever
 * shows them to fill, so their numbers matter as much as the words.
 */
import type { PageContext } from '@sandbox/core/feature';
import { link } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';
import { renewalTexts } from './renewalTexts';

/** Colours of an allowance's bar by what is left of it, in per cent. With more it has the look's own green. */
const progressBarColors = [
  { progressBarRange: [0, 20], progressBarColor: '#d3183c' },
  { progressBarRange: [21, 50], progressBarColor: '#ddb415' },
];

/**
 * The two sentences number their marks differently, so they can't be swapped. In both, {0} is what
 * the customer gets and {1} is for how long. In soon, {2} is the start; in soonNamed, {2} is the
 * name of the offer and the start moves to {3}. Filled with "half price", "3 months" and "May",
 * soon reads "From May you get half price for 3 months." The same three values in soonNamed would
 * put May where the name belongs and leave {3} without a value. A translation may move the marks
 * around in its sentence but must keep their numbers.
 */
const promoMonths = ({ say }: PageContext) => ({
  soon: say([
    'From {2} you get {0} for {1}.',
    'Ab {2} bekommen Sie {0} für {1}.',
    'Vanaf {2} krijg je {0} voor {1}.',
    'À partir du {2}, vous profitez de {0} pendant {1}.',
    'Fra {2} får du {0} i {1}.',
  ]),
  soonNamed: say([
    'From {3} you get {0} for {1} with {2}.',
    'Ab {3} bekommen Sie {0} für {1} mit {2}.',
    'Vanaf {3} krijg je {0} voor {1} met {2}.',
    'À partir du {3}, vous profitez de {0} pendant {1} avec {2}.',
    'Fra {3} får du {0} i {1} med {2}.',
  ]),
});

/** Everything that plan cards say: allowances, renewal, changes and what was bought before. */
export function planTexts(about: PageContext) {
  // The country decides three things here that a translation can't. The link to the plans goes to
  // thirtyDayPlans for GB and to prepaid for the rest. Add-ons get a section of their own for FR
  // and DK only. And autoRenewDesc reads its date from {2} for GB but from {1} elsewhere, which is
  // why its GB sentence stands outside the list, while the list keeps an English entry with {1}.
  // Merging the two English sentences would take the date from the wrong place for one side. The
  // whole context is still needed below, as link, promoMonths and renewalTexts take it.
  const { country, say } = about;
  // Made once, then shared out: pendingRetentionLabel takes the sentence without a name, and the
  // other four keys about pending retention take the one with it, so a new wording reaches all
  // four together. The price texts further down have an order of their own. In the two
  // discountedRenewMessage keys, {0} is the price and {1} the months left, so "€10" and "3" give
  // "Your plan renews at €10 for 3 more months." In standardPriceRenewMessage, {0} is the date and
  // {1} the price. The singular has its own key because most languages here change the word for
  // month; French doesn't, so its two sentences are equal.
  const promo = promoMonths(about);
  // The unit for minutesValue, as smsValue is the one for texts. The German short form carries its
  // own point, so a sentence that ends with it needs no second one. The amounts come through
  // leftOfLabel and usedOfLabel, where {0} is the whole allowance and {1} a part of it. With 500
  // and 120 they read "120 left of 500" and "120 of 500 used": the same mark stands for the rest
  // in one and for what is gone in the other, so the value for {1} has to suit the label that is
  // shown.
  const minutes = say(['min', 'Min.', 'min', 'min', 'min']);
  // One word for two keys: usedLabel and freeSmsLabel both receive it, so a change here shows in
  // both places. Despite its name, usedLabel therefore says that there is no limit, not how much
  // was used. Danish says "Fri", in line with "Fri tale og sms" in smsLabel; the two should change
  // together. The longer phrases in smsLabel and aioLabel are written out in full and not put
  // together from this word, because its form and place in the sentence differ between languages,
  // as in "Appels et SMS illimités" beside "Illimité".
  const unlimited = say(['Unlimited', 'Unbegrenzt', 'Onbeperkt', 'Illimité', 'Fri']);
  // Three texts are wrapped in a paragraph as HTML: undoCancellationInfoText, queuedPlanMessage,
  // which also underlines the next plan, and cancelChangePlanCheckbox. The last joins what
  // cancelChangePlanCheckboxTop and cancelChangePlanCheckboxBottom say separately, so all three
  // must be edited together. The progressBarColors list is the same array on each call; changing
  // it in place would change it for later pages too. In it, 20 per cent left is still in the first
  // range, 21 is in the second, and 51 is in neither. The renewal texts are spread in last, so a
  // key added there under a name used above would replace the one above.
  return {
    title: say(['Your plan', 'Ihr Tarif', 'Je bundel', 'Votre forfait', 'Din pakke']),
    buttonLabel: say(['Manage', 'Verwalten', 'Beheren', 'Gérer', 'Administrer']),
    manageLabel: say([
      'Change plan',
      'Tarif wechseln',
      'Abonnement wijzigen',
      'Changer de forfait',
      'Skift pakke',
    ]),
    enablePostpaidContractOptions: true,
    changePlanButtonLable: say([
      'Choose my next plan',
      'Nächsten Tarif wählen',
      'Kies mijn volgende bundel',
      'Choisir mon prochain forfait',
      'Vælg min næste pakke',
    ]),
    appNavigationCTALink: link(about, country === 'GB' ? 'thirtyDayPlans' : 'prepaid'),
    appNavigationCTALable: 'products',
    showNonBundlesSeparately: country === 'FR' || country === 'DK',
    nonBundlesSectionTitle: say(['Add-ons', 'Extras', 'Extra’s', 'Options', 'Tilvalg']),
    infoPopupCloseLabel: say(words.close),

    dataTabName: say(words.data),
    minTabName: say(['Calls', 'Anrufe', 'Bellen', 'Appels', 'Tale']),
    smsTabName: say(words.texts),
    internationalMinTabName: say([
      'International calls',
      'Anrufe ins Ausland',
      'Bellen naar het buitenland',
      'Appels vers l’étranger',
      'Opkald til udlandet',
    ]),
    internationalSmsTabName: say([
      'International texts',
      'SMS ins Ausland',
      'Sms naar het buitenland',
      'SMS vers l’étranger',
      'Sms til udlandet',
    ]),
    flexiMinTabName: say([
      'Calls or texts',
      'Anrufe oder SMS',
      'Bellen of sms',
      'Appels ou SMS',
      'Tale eller sms',
    ]),
    flexiSmsTabName: say([
      'Texts or calls',
      'SMS oder Anrufe',
      'Sms of bellen',
      'SMS ou appels',
      'Sms eller tale',
    ]),
    roamingDataTabName: say([
      'Data abroad',
      'Daten im Ausland',
      'Data in het buitenland',
      'Internet à l’étranger',
      'Data i udlandet',
    ]),
    indiaMinutesTabName: say([
      'Calls to India',
      'Anrufe nach Indien',
      'Bellen naar India',
      'Appels vers l’Inde',
      'Opkald til Indien',
    ]),
    roamingSmsTabName: say([
      'Texts in Europe',
      'SMS in Europa',
      'Sms in Europa',
      'SMS en Europe',
      'Sms i Europa',
    ]),
    roamingMinTabName: say([
      'Calls in Europe',
      'Anrufe in Europa',
      'Bellen in Europa',
      'Appels en Europe',
      'Opkald i Europa',
    ]),
    freeCreditTabName: say(words.credit),
    usageBundleTabName: say([
      'Outside your plan',
      'Außerhalb des Tarifs',
      'Buiten je bundel',
      'Hors forfait',
      'Uden for pakken',
    ]),
    smsLabel: say([
      'Unlimited calls and texts',
      'Unbegrenzt telefonieren und simsen',
      'Onbeperkt bellen en sms’en',
      'Appels et SMS illimités',
      'Fri tale og sms',
    ]),
    aioLabel: say([
      'Unlimited international calls',
      'Unbegrenzt ins Ausland telefonieren',
      'Onbeperkt bellen naar het buitenland',
      'Appels illimités vers l’étranger',
      'Fri tale til udlandet',
    ]),
    smsValue: say(['texts', 'SMS', 'sms’jes', 'SMS', 'sms’er']),
    minutesValue: minutes,
    leftOfLabel: say([
      '{1} left of {0}',
      'Noch {1} von {0}',
      'Nog {1} van {0}',
      'Encore {1} sur {0}',
      '{1} tilbage af {0}',
    ]),
    usedOfLabel: say([
      '{1} of {0} used',
      '{1} von {0} verbraucht',
      '{1} van {0} gebruikt',
      'Dépensé : {1} sur {0}',
      '{1} af {0} brugt',
    ]),
    usedLabel: unlimited,
    freeSmsLabel: unlimited,
    progressBarColors,
    progressBarColorsForOOB: [],
    showUsageAnimation: true,
    esimConfigs: {
      roamingBlockingDisclaimer: say([
        'Days until your data works abroad: {0}',
        'Tage, bis Sie im Ausland surfen können: {0}',
        'Dagen tot data in het buitenland werkt: {0}',
        'Jours avant l’internet à l’étranger : {0}',
        'Dage, til dine data virker i udlandet: {0}',
      ]),
    },

    expiresLabel: say(['Ends on', 'Endet am', 'Loopt af op', 'Se termine le', 'Slutter den']),
    validLabel: say(['Valid until', 'Gültig bis', 'Geldig tot', 'Valable jusqu’au', 'Gælder til']),
    renewalLabel: say([
      'Renews on',
      'Verlängert sich am',
      'Wordt verlengd op',
      'Se renouvelle le',
      'Fornyes den',
    ]),
    expiredRenewalLabel: say(['Ends on', 'Endet am', 'Loopt af op', 'Se termine le', 'Slutter den']),
    autoRenewLabel: say([
      'Renew automatically',
      'Automatisch verlängern',
      'Automatisch verlengen',
      'Renouvellement automatique',
      'Forny automatisk',
    ]),
    autoRenewTurnOnLabel: say([
      'Never run out: switch this on, and your plan renews when it ends.',
      'Nie ohne Tarif: Einschalten, und er verlängert sich, wenn er endet.',
      'Nooit zonder: zet dit aan, dan wordt je bundel verlengd als hij afloopt.',
      'Jamais à court : activez cette option, et votre forfait se renouvelle à son terme.',
      'Løb aldrig tør: Slå det til, så fornyes pakken, når den slutter.',
    ]),
    // The date is the plan's last day. Some months end in a point, so it never ends the sentence.
    autoRenewDesc:
      country === 'GB'
        ? 'Runs until {2}, and then renews.'
        : say([
            'Runs until {1}, and then renews.',
            'Läuft bis {1} und verlängert sich dann.',
            'Loopt tot en met {1} en wordt dan verlengd.',
            'Court jusqu’au {1}, puis se renouvelle.',
            'Løber til {1} og fornyes så.',
          ]),
    showAddonsCancelButton: true,
    renewableAddOnCancelLabel: say(['End it', 'Beenden', 'Stoppen', 'Arrêter', 'Stop']),
    undoCancellationInfoText: `<p>${say(['This ends on {0}.', 'Das endet am {0}.', 'Dit stopt op {0}.', 'Cela se termine le {0}.', 'Det slutter den {0}.'])}</p>`,
    undoCancellationLabel: say(words.keep),

    queuedPlanMessage: `<p>${say(['When {0} ends, <u>{1}</u> starts.', 'Sobald {0} endet, beginnt <u>{1}</u>.', 'Zodra {0} afloopt, begint <u>{1}</u>.', 'Quand {0} se termine, <u>{1}</u> commence.', 'Når {0} slutter, starter <u>{1}</u>.'])}</p>`,
    planChangeMessage: say([
      'You’re moving from {0} to {1}.',
      'Sie wechseln von {0} zu {1}.',
      'Je gaat van {0} naar {1}.',
      'Vous passez de {0} à {1}.',
      'Du skifter fra {0} til {1}.',
    ]),
    changePlanLabel: say([
      'Your change is on its way',
      'Ihr Wechsel ist unterwegs',
      'Je wijziging is onderweg',
      'Votre changement est en cours',
      'Dit skift er på vej',
    ]),
    cancelLabel: say(['Undo it', 'Zurücknehmen', 'Ongedaan maken', 'Annuler', 'Fortryd']),
    cancelChangePlanHeading: say([
      'Stay with your plan?',
      'Bei Ihrem Tarif bleiben?',
      'Bij je bundel blijven?',
      'Garder votre forfait ?',
      'Behold din pakke?',
    ]),
    cancelChangePlanSubHeading: say([
      'We’ll stop the change to {0}.',
      'Wir stoppen den Wechsel zu {0}.',
      'We stoppen de wijziging naar {0}.',
      'Nous arrêtons le passage à {0}.',
      'Vi stopper skiftet til {0}.',
    ]),
    cancelChangePlanConfirmLabel: say([
      'Yes, stay',
      'Ja, bleiben',
      'Ja, blijven',
      'Oui, garder',
      'Ja, behold',
    ]),
    cancelChangePlanCancelLabel: say([
      'No, change',
      'Nein, wechseln',
      'Nee, wijzigen',
      'Non, changer',
      'Nej, skift',
    ]),
    cancelChangePlanCheckboxTop: say([
      'I agree to the terms.',
      'Ich stimme den Bedingungen zu.',
      'Ik ga akkoord met de voorwaarden.',
      'J’accepte les conditions.',
      'Jeg accepterer vilkårene.',
    ]),
    cancelChangePlanCheckboxBottom: say([
      'This contract is in my name.',
      'Der Vertrag läuft auf meinen Namen.',
      'Dit contract staat op mijn naam.',
      'Ce contrat est à mon nom.',
      'Aftalen står i mit navn.',
    ]),
    cancelChangePlanCheckbox: `<p>${say(['This contract is in my name, and I agree to the terms.', 'Der Vertrag läuft auf meinen Namen, und ich stimme den Bedingungen zu.', 'Dit contract staat op mijn naam en ik ga akkoord met de voorwaarden.', 'Ce contrat est à mon nom et j’accepte les conditions.', 'Aftalen står i mit navn, og jeg accepterer vilkårene.'])}</p>`,
    cantChangePlanLastMonthMessage: say([
      'Your renewal starts next month. Until then your plan stays as it is.',
      'Nächsten Monat beginnt Ihre Verlängerung. Bis dahin bleibt Ihr Tarif, wie er ist.',
      'Volgende maand begint je verlenging. Tot dan blijft je abonnement zoals het is.',
      'Votre renouvellement commence le mois prochain. D’ici là, rien ne change.',
      'Din fornyelse starter næste måned. Indtil da er alt, som det er.',
    ]),
    cantChangePlanActivePromoMessage: say([
      'While your discount runs, your plan can’t change.',
      'Solange Ihr Rabatt läuft, können Sie den Tarif nicht wechseln.',
      'Zolang je korting loopt, kun je niet wijzigen.',
      'Pendant votre remise, le forfait ne peut pas changer.',
      'Så længe din rabat løber, kan pakken ikke skiftes.',
    ]),

    activeRetentionBanner: say([
      'Thank you for staying: your discount is running.',
      'Danke, dass Sie bleiben: Ihr Rabatt läuft.',
      'Fijn dat je blijft: je korting loopt.',
      'Merci de votre fidélité : votre remise est active.',
      'Tak, fordi du bliver: Din rabat er aktiv.',
    ]),
    newPlanTitle: say(['Coming up', 'Demnächst', 'Binnenkort', 'Bientôt', 'På vej']),
    pendingRetentionLabel: promo.soon,
    pendingRetentionMonthsOnlyLabel: promo.soonNamed,
    pendingRetentionWithPercentageLabel: promo.soonNamed,
    retentionPendingWithPercentageLabel: promo.soonNamed,
    pendingRetentionWithEuroCreditBonusLabel: promo.soonNamed,
    postpaidActivationBannerTitle: say([
      'Your contract is being set up',
      'Ihr Vertrag wird eingerichtet',
      'Je abonnement wordt klaargezet',
      'Votre forfait est en préparation',
      'Dit abonnement gøres klar',
    ]),
    postpaidActivationBannerMessage: say([
      'It starts within a day. Your credit stays until then.',
      'Er beginnt innerhalb eines Tages. Bis dahin bleibt Ihr Guthaben.',
      'Het begint binnen een dag. Tot dan houd je je tegoed.',
      'Il démarre d’ici un jour. Votre crédit reste jusque-là.',
      'Det starter inden for et døgn. Din saldo bliver indtil da.',
    ]),
    discountedRenewMessage: say([
      'Your plan renews at {0} for {1} more month.',
      'Ihr Tarif verlängert sich noch {1} Monat für {0}.',
      'Je bundel wordt nog {1} maand verlengd voor {0}.',
      'Votre forfait se renouvelle à {0} pendant encore {1} mois.',
      'Din pakke fornyes for {0} i {1} måned mere.',
    ]),
    discountedRenewMessagePlural: say([
      'Your plan renews at {0} for {1} more months.',
      'Ihr Tarif verlängert sich noch {1} Monate für {0}.',
      'Je bundel wordt nog {1} maanden verlengd voor {0}.',
      'Votre forfait se renouvelle à {0} pendant encore {1} mois.',
      'Din pakke fornyes for {0} i {1} måneder mere.',
    ]),
    promotionEndWarningMessage: say([
      'Your discount ends this month.',
      'Ihr Rabatt endet diesen Monat.',
      'Je korting stopt deze maand.',
      'Votre remise se termine ce mois-ci.',
      'Din rabat slutter denne måned.',
    ]),
    standardPriceRenewMessage: say([
      'From {0} it’s {1}.',
      'Ab dem {0} kostet Ihr Tarif {1}.',
      'Vanaf {0} kost je bundel {1}.',
      'À partir du {0}, votre forfait coûte {1}.',
      'Fra den {0} koster din pakke {1}.',
    ]),

    purchaseHistoryTitle: say([
      'Buy it again',
      'Noch einmal kaufen',
      'Koop opnieuw',
      'Acheter à nouveau',
      'Køb igen',
    ]),
    expiredPlanBuyLabel: say(['Buy again', 'Noch einmal', 'Opnieuw kopen', 'Racheter', 'Køb igen']),
    expiredPlanShowLabel: say(words.details),
    expiredTagLabel: say(['Ended', 'Abgelaufen', 'Afgelopen', 'Terminé', 'Udløbet']),
    expiredPromotionLabel: say([
      'Renew and keep {0} off. Months left: {1}',
      'Jetzt verlängern und weiter {0} sparen. Verbleibende Monate: {1}',
      'Verleng en houd {0} korting. Resterende maanden: {1}',
      'Renouvelez et gardez {0} de remise pendant {1} mois',
      'Forny, og behold {0} rabat. Måneder tilbage: {1}',
    ]),
    expiredPlanVariant: 'secondary',
    promotionBgColor: '#49255e',
    ...renewalTexts(about),
  };
}
