/*
 * Builds the texts and settings of the dashboard's cards for credit, bills, payment methods,
 * permission prompts, SIM registration and unpaid bills. The exported functions each take the page
 * context, turn lists of translations into one wording with say or sayAll, and hand the result to
 * component under the name of the block. A full list runs English, German, Dutch, French, Danish,
 * and a text in the wrong place would appear in the wrong language. Placeholders such as {0} leave
 * here unfilled. The functions share no state and don't call each other, so they can run in any
 * order.
 */
import type { PageContext } from '@sandbox/core/feature';
import { component } from '@sandbox/core/pages';
import { icon, picture } from '@sandbox/features/pictures/pictures';
import { link, linkValue } from '@sandbox/features/site/sitemap';
import { words } from '@sandbox/features/site/words';
import { showsNewestMessage } from './abovePlan';

/** Prepaid credit, and topping it up by itself. */
export const balanceCard = (about: PageContext) => {
  // Only say is needed, because nothing on this card links anywhere or differs by country; the
  // language alone changes it.
  const { say } = about;
  // Used twice, on the card and as the heading of the popup that explains credit, so that both
  // keep the same words.
  const title = say(['Your credit', 'Ihr Guthaben', 'Je tegoed', 'Votre crédit', 'Din saldo']);
  // The placeholders of activeDesc have fixed meanings: {0} is the level that sets off a top-up,
  // {1} the amount added and {2} the most in one month. With 5, 10 and 30 the English text reads
  // "Below 5 we add 10, at most 30 a month." A translation may move them, as the French one puts
  // {2} in brackets, but must not renumber them. The {0} of successOverlaySubTitle is unrelated:
  // it is the order number. The name of automatic top-up is written out twice, for autoTopupLabel
  // and autoTopupStatusLabel, so a change of wording belongs in both.
  return component('dashboard/mybalancecard', {
    title,
    titleIcon: icon('wallet'),
    description: say([
      'For calls, texts and data outside your plan',
      'Für alles, was nicht im Tarif steckt',
      'Voor alles buiten je bundel',
      'Pour tout ce qui est hors forfait',
      'Til alt uden for din pakke',
    ]),
    balanceInfoPopup: {
      heading: title,
      content: `<p>${say(['Credit pays for what your plan doesn’t cover, for example international calls. It lasts as long as you use your number.', 'Ihr Guthaben bezahlt, was der Tarif nicht abdeckt, zum Beispiel Anrufe ins Ausland. Es bleibt, solange Sie Ihre Nummer nutzen.', 'Met je tegoed betaal je wat niet in je bundel zit, zoals bellen naar het buitenland. Het blijft geldig zolang je je nummer gebruikt.', 'Le crédit sert à payer ce que le forfait ne couvre pas, comme les appels vers l’étranger. Il reste valable tant que vous utilisez votre numéro.', 'Saldoen betaler det, pakken ikke dækker, for eksempel opkald til udlandet. Den bliver, så længe du bruger nummeret.'])}</p>`,
      closeLabel: say(words.close),
    },
    topupLabel: say(words.topUp),
    autoTopupLabel: say([
      'Automatic top-up',
      'Automatisch aufladen',
      'Automatisch opwaarderen',
      'Recharge automatique',
      'Automatisk optankning',
    ]),
    activeLabel: say(['On', 'Ein', 'Aan', 'Activée', 'Til']),
    inactiveLabel: say(['Off', 'Aus', 'Uit', 'Désactivée', 'Fra']),
    activeDesc: say([
      'Below {0} we add {1}, at most {2} a month.',
      'Unter {0} laden wir {1} auf, höchstens {2} im Monat.',
      'Onder {0} waarderen we op met {1}, maximaal {2} per maand.',
      'Sous {0}, nous ajoutons {1} ({2} par mois au maximum).',
      'Under {0} tanker vi {1} op, højst {2} om måneden.',
    ]),
    inactiveDesc: say([
      'Never run dry. You set the amount and the limit.',
      'Nie mehr ohne Guthaben. Betrag und Grenze bestimmen Sie.',
      'Nooit meer zonder tegoed. Jij kiest het bedrag en de limiet.',
      'Jamais à sec. Vous fixez le montant et la limite.',
      'Løb aldrig tør. Du vælger beløb og grænse.',
    ]),
    editLabel: say(words.change),
    maxLines: 2,
    readMoreLabel: say(['More', 'Mehr', 'Meer', 'Plus', 'Mere']),
    readLessLabel: say(['Less', 'Weniger', 'Minder', 'Moins', 'Mindre']),
    topupSelectLabel: say([
      'Add each time',
      'Betrag je Aufladung',
      'Elke keer opwaarderen met',
      'Montant ajouté',
      'Tank op med',
    ]),
    limitSelectLabel: say([
      'At most each month',
      'Höchstens im Monat',
      'Maximaal per maand',
      'Maximum par mois',
      'Højst pr. måned',
    ]),
    autoTopupStatusLabel: say([
      'Automatic top-up',
      'Automatisch aufladen',
      'Automatisch opwaarderen',
      'Recharge automatique',
      'Automatisk optankning',
    ]),
    autoTopupButtonLabel: say(['On or off', 'Ein oder aus', 'Aan of uit', 'Activer ou non', 'Til eller fra']),
    saveAutoTopupButtonLabel: say(words.save),
    successOverlayTitle: say(words.done),
    successOverlaySubTitle: say([
      'Your order number is {0}.',
      'Ihre Bestellnummer ist {0}.',
      'Je bestelnummer is {0}.',
      'Votre numéro de commande est {0}.',
      'Dit ordrenummer er {0}.',
    ]),
    ctaCloseLabel: say(words.close),
  });
};

/**
 * Returns the same block for every country; in this function only the title depends on the
 * country. The amounts and the date aren't here, just the words that go with them.
 */
export const nextBillCard = (about: PageContext) => {
  // The context is kept whole beside the two values taken from it, because link needs it to make
  // the address of the page with all bills.
  const { country, say } = about;
  // The Dutch title has two wordings, English and Dutch, because that branch is reached only when
  // the country is NL. The other list still needs its Dutch entry: without it, French and Danish
  // would move up from fourth and fifth place and no longer match the order used everywhere else.
  // With country FR and French as the language, for example, the title is "Prochaine facture"
  // under the heading "Votre facture".
  return component('dashboard/nextbill', {
    heading: say(['Your bill', 'Ihre Rechnung', 'Je factuur', 'Votre facture', 'Din regning']),
    // Dutch customers see the last one here.
    title:
      country === 'NL'
        ? say(['Last bill', 'Laatste factuur'])
        : say(['Next bill', 'Nächste Rechnung', 'Volgende factuur', 'Prochaine facture', 'Næste regning']),
    hideUserType: [],
    showLatestBill: false,
    durationLabel: say(['On', 'Am', 'Op', 'Le', 'Den']),
    totalEstimatedLabel: say(['so far', 'bisher', 'tot nu toe', 'à ce jour', 'indtil nu']),
    monthlyChargesLabel: say(['In all', 'Insgesamt', 'In totaal', 'En tout', 'I alt']),
    additionalChargesLabel: say([
      'Including one-off charges',
      'Davon einmalige Kosten',
      'Waarvan eenmalige kosten',
      'Dont frais ponctuels',
      'Heraf engangsbeløb',
    ]),
    payByLinkButton: {
      label: say(words.payNow),
      styleVariant: 'primary',
    },
    buttonLabel: say([
      'All bills',
      'Alle Rechnungen',
      'Alle facturen',
      'Toutes les factures',
      'Alle regninger',
    ]),
    buttonLink: link(about, 'bills'),
  });
};

/** Paying, when the account has no method for it yet, or its card has run out. */
export const paymentMethodCard = ({ say }: PageContext) => {
  // Gives the two sheets of this card one shape: the same picture, set for mobile only, and each
  // text wrapped in an object of its own. It takes finished strings, so say has to run before it.
  // All three parameters are strings, so the compiler won't notice if title, subtitle and button
  // label are swapped.
  const overlay = (title: string, subTitle: string, cta: string) => ({
    image: { mobile: picture('card') },
    title: { text: title },
    subTitle: { text: subTitle },
    cta: { text: cta },
  });
  // Subtitle of both sheets, the one for adding a method and the one for choosing the usual card.
  // It therefore speaks only of the renewal, which is the reason for either step; a sentence about
  // adding a card would be out of place on the second sheet.
  const why = say([
    'Then your plan renews automatically.',
    'Dann verlängert sich Ihr Tarif, ohne dass Sie daran denken müssen.',
    'Dan wordt je bundel verlengd zonder dat je eraan hoeft te denken.',
    'Votre forfait se renouvelle sans que vous ayez à y penser.',
    'Så fornyes din pakke, uden at du skal tænke på det.',
  ]);
  // Title of the first sheet. It speaks of a payment method in general, while the card itself
  // speaks of an expired card, so it also fits an account that never had one.
  const add = say([
    'Add a payment method',
    'Zahlungsart hinzufügen',
    'Betaalmethode toevoegen',
    'Ajouter un moyen de paiement',
    'Tilføj betalingsmåde',
  ]);
  // Title of the second sheet, for an account that has something to choose from; its button says
  // "Choose" instead of "Add".
  const choose = say([
    'Choose your usual card',
    'Wählen Sie Ihre Standardkarte',
    'Kies je vaste kaart',
    'Choisissez votre carte habituelle',
    'Vælg dit faste kort',
  ]);
  // Stands on the card's own button and on the button of the sheet for adding a method, so the
  // customer meets the same word twice on the way.
  const addLabel = say(['Add', 'Hinzufügen', 'Toevoegen', 'Ajouter', 'Tilføj']);
  // The description is wrapped in a paragraph tag here, while the heading, the button label and
  // the texts inside the sheets are plain strings. Keep that difference when changing a text.
  return component('updatepaymentmethod', {
    // The other variant would draw the sheet's picture at the size of an icon.
    variant: 'primary',
    heading: say([
      'Your card has expired',
      'Ihre Karte ist abgelaufen',
      'Je kaart is verlopen',
      'Votre carte a expiré',
      'Dit kort er udløbet',
    ]),
    description: `<p>${say(['Add another, so that your plan renews.', 'Mit einer neuen verlängert sich Ihr Tarif.', 'Met een nieuwe wordt je bundel verlengd.', 'Ajoutez-en une pour renouveler le forfait.', 'Tilføj et nyt, så din pakke fornyes.'])}</p>`,
    buttonLabel: addLabel,
    addPaymentMethodOverlay: overlay(add, why, addLabel),
    setDefaultPaymentOverlay: overlay(choose, why, say(['Choose', 'Wählen', 'Kiezen', 'Choisir', 'Vælg'])),
  });
};

/** Asking for messages and for the place, before the phone does. */
export const permissionTexts = (about: PageContext) => {
  // The context stays whole because showsNewestMessage needs it to decide whether the notification
  // banner is on.
  const { say, sayAll } = about;
  // Two prompts share this block: the first texts ask for notifications, and those starting with
  // backgroundLocation ask for the location. Their buttons have separate keys although the words
  // are the same. The first description is three reasons separated by line breaks, without markup,
  // so each translation has to keep its two breaks; the location text is one paragraph with a tag
  // instead. sayAll translates a whole object of lists at once, and its result is spread first, so
  // a later key of the same name would replace it.
  return component('app/appnotificationmessage', {
    ...sayAll({
      heading: [
        'Shall we tell you?',
        'Dürfen wir Bescheid sagen?',
        'Zullen we het je laten weten?',
        'On vous prévient ?',
        'Skal vi sige til?',
      ],
      description: [
        'When your data runs low\nWhen a bill is due\nWhen there’s a gift',
        'Wenn Ihre Daten knapp werden\nWenn eine Rechnung fällig ist\nWenn es ein Geschenk gibt',
        'Als je data bijna op is\nAls je factuur klaarstaat\nAls er een cadeautje is',
        'Quand vos données s’épuisent\nQuand une facture arrive\nQuand il y a un cadeau',
        'Når dine data er ved at slippe op\nNår en regning skal betales\nNår der er en gave',
      ],
      continueLabel: ['Good idea', 'Gute Idee', 'Goed idee', 'Bonne idée', 'God idé'],
      laterLabel: words.notNow,
    }),
    showNotificationBanner: showsNewestMessage(about),
    notificationDuration: 10,
    notificationIcon: icon('bell'),
    backgroundLocationIcon: icon('roaming'),
    backgroundLocationUsageTitle: say([
      'Going abroad?',
      'Auch im Ausland willkommen',
      'Ook welkom in het buitenland',
      'Bienvenue à l’étranger aussi',
      'Velkommen også i udlandet',
    ]),
    backgroundLocationUsageDescription: `<p>${say(['With your location we can tell you prices as soon as you arrive. We note the country, not the place.', 'Mit Ihrem Standort nennen wir Ihnen die Preise gleich bei der Ankunft. Wir merken uns das Land, nicht den Ort.', 'Met je locatie vertellen we je de prijzen zodra je aankomt. We onthouden het land, niet de plek.', 'Avec votre position, nous vous donnons les prix dès l’arrivée. Nous retenons le pays, pas le lieu.', 'Med din placering kan vi fortælle dig priserne, når du lander. Vi gemmer landet, ikke stedet.'])}</p>`,
    backgroundLocationContinueLabel: say(['Good idea', 'Gute Idee', 'Goed idee', 'Bonne idée', 'God idé']),
    backgroundLocationLaterLabel: say(words.notNow),
  });
};

/** French SIMs have to be registered within five days. */
export const registrationAlert = ({ say }: PageContext) =>
  component('dashboard/simregisteralert', {
    registerWarningMessage: say([
      'Days left to register your SIM: {0}',
      'Verbleibende Tage, um Ihre SIM zu registrieren: {0}',
      'Resterende dagen om je simkaart te registreren: {0}',
      'Jours restants pour enregistrer votre carte SIM : {0}',
      'Dage tilbage til at registrere dit SIM-kort: {0}',
    ]),
    suspendedWarningMessage: say([
      'Your SIM is paused until you register it.',
      'Ihre SIM pausiert, bis Sie sie registrieren.',
      'Je simkaart staat op pauze tot je hem registreert.',
      'Votre SIM est suspendue jusqu’à son enregistrement.',
      'Dit SIM-kort er på pause, til du registrerer det.',
    ]),
    overlayHeader: say([
      'Register your SIM',
      'SIM registrieren',
      'Registreer je simkaart',
      'Enregistrez votre SIM',
      'Registrer dit SIM-kort',
    ]),
    overlaySuccessLabel: say([
      'Register now',
      'Jetzt registrieren',
      'Nu registreren',
      'Enregistrer maintenant',
      'Registrer nu',
    ]),
    overlaySkipLabel: say(['Later', 'Später', 'Later', 'Plus tard', 'Senere']),
  });

/** Numbers whose bill is open; "{0}" lists them. */
export const openBillBanner = (about: PageContext) => {
  // Taken whole as well as for say, since the button's address is made by link from the context.
  const { say } = about;
  // The phone numbers take the place of {0}, with concatenationWord to join them: for two numbers
  // the English text would read "There’s an unpaid bill for A and B." The French sentence has its
  // article before the placeholder, so it relies on a number coming first. The button names its
  // target twice, once for link and once for linkValue, and both must stay the same page.
  return component('dashboard/dunningbanner', {
    description: `<p>${say(['There’s an unpaid bill for {0}.', 'Für {0} ist eine Rechnung offen.', 'Voor {0} staat een factuur open.', 'Une facture est à payer pour le {0}.', 'Der er en ubetalt regning for {0}.'])}</p>`,
    concatenationWord: say(['and', 'und', 'en', 'et', 'og']),
    actionCta: {
      label: say(['Sort it out', 'Jetzt klären', 'Regel het nu', 'Régler', 'Få det klaret']),
      link: link(about, 'orderHistory'),
      appNavigationLink: linkValue('orderHistory'),
    },
  });
};
