/*
 * Builds the pages about paying that a customer sees: payment methods, bills, payment history,
 * usage, and the outcome pages after a bank account change or a repaid bill. Each builder takes a
 * page context, has its say and sayAll choose wordings from lists in five languages, and returns a
 * page made of components. The builders keep no state; they share only constant texts and a few
 * helpers. The exported feature at the end ties each builder to a path, and the addresses in the
 * redirects have to agree with those paths.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { dateFormatOf } from '../configuration/rules';
import { nextBillCard } from '../dashboard/page/cards';
import { usageCard } from '../dashboard/page/usageCard';
import { icon } from '../pictures/pictures';
import { outcomePage } from '../site/journey';
import { link, linkValue } from '../site/sitemap';
import { words } from '../site/words';

/**
 * The wordings stand in a fixed order: English, German, Dutch, French, Danish. The position is all
 * that tells the languages apart, so a text put in the wrong place is shown to the wrong readers.
 * This list is the page's title and its component's heading, and also the button on both outcome
 * pages that leads back here.
 */
const paymentMethodsTitle = [
  'Payment methods',
  'Zahlungsarten',
  'Betaalmethoden',
  'Moyens de paiement',
  'Betalingsmåder',
] as const;

/** Where changing the bank account ends. */
const results = ({ language }: PageContext) => {
  // Error and failure share this address, so the customer reads the same message whichever of the
  // two is reported. The path between the language and ".html" has to equal a key in paymentPages:
  // for language "de" it is /de/roveriri/payment-method/not-changed.html, served by the key
  // roveriri/payment-method/not-changed. Renaming the key alone would leave the redirect pointing
  // at nothing.
  const notChanged = `/${language}/roveriri/payment-method/not-changed.html`;
  // Both ways of changing the account hand over this same set: the modal on the payment methods
  // page and the iDEAL page. An address changed here therefore changes for both of them at once.
  return {
    success: `/${language}/roveriri/payment-method/changed.html`,
    error: notChanged,
    failure: notChanged,
  };
};

/**
 * Used three times: as the heading of the account block, as the title of the modal that it belongs
 * to, and as the title of the iDEAL page. Keeping one list makes the customer see the same words
 * through all steps of the change.
 */
const changeBank = [
  'Change bank account',
  'Bankkonto ändern',
  'Bankrekening wijzigen',
  'Changer de compte bancaire',
  'Skift bankkonto',
] as const;

/** The default method stays saved when it is taken off that role. */
const stopUsing = [
  'Stop using it',
  'Nicht mehr nutzen',
  'Niet meer gebruiken',
  'Ne plus utiliser',
  'Brug den ikke mere',
] as const;

/**
 * Closes the payment methods page with a way to reach support. The wordings go through sayAll and
 * are spread, so title and description end up beside the colours rather than in a group of their
 * own. The button names its target twice, as a link and as an appNavigationType, both made from
 * 'contact'; change the two together, or they lead to different places.
 */
const paymentHelp = (about: PageContext) =>
  component('disclaimer-cta', {
    ...about.sayAll({
      title: [
        'A payment didn’t work?',
        'Eine Zahlung hat nicht geklappt?',
        'Is een betaling mislukt?',
        'Un paiement n’a pas abouti ?',
        'Gik en betaling ikke igennem?',
      ],
      description: [
        'Tell us, and we’ll sort it out with you.',
        'Sagen Sie uns Bescheid, wir klären das mit Ihnen.',
        'Laat het ons weten, dan lossen we het samen op.',
        'Dites-le-nous, nous réglerons cela ensemble.',
        'Sig til, så løser vi det sammen.',
      ],
    }),
    titleColor: '#24243d',
    descriptionColor: '#24243d',
    button: {
      text: about.say(words.contactUs),
      link: link(about, 'contact'),
      appNavigationType: linkValue('contact'),
      textColor: '#24243d',
      bgColor: '#ffffff',
    },
  });

/**
 * Puts all states of the payment methods into one component: the method in use, the others saved,
 * none chosen, removing the default, and changing the bank account of a contract. The texts depend
 * on the language, but what is on offer depends on the country. In DE the two Klarna flags are
 * false and a contract can move to sepadirectdebit or paypal; in NL both flags are true and only
 * ideal is listed; any other country hides Klarna too but gets the same two methods as DE.
 */
const paymentMethods = (about: PageContext) => {
  // The two functions are taken off the context and called on their own, so they must work without
  // it as their "this". The whole context is still needed further down, for the redirects and the
  // help block.
  const { country, say, sayAll } = about;
  // Each nested group of texts has its own sayAll call, because the component expects the groups
  // at different depths. Values that are no wordings, such as flags, icons, method names and
  // redirects, stay outside those calls. The Klarna labels are sent in every country; only the
  // flags decide on hiding. The wording stopUsing serves both the action and the button that
  // confirms it, so that the question repeats what the customer has just pressed.
  return page(say(paymentMethodsTitle), [
    component('user/paymentmethod', {
      ...sayAll({
        paymentMethodsLabel: paymentMethodsTitle,
        defaultPaymentLabel: [
          'You pay with',
          'Sie zahlen mit',
          'Je betaalt met',
          'Vous payez avec',
          'Du betaler med',
        ],
        otherSavedPaymentMethodLabel: [
          'Also saved',
          'Ebenfalls gespeichert',
          'Ook bewaard',
          'Également enregistrés',
          'Også gemt',
        ],
        setDefaultLabel: [
          'Pay with this one',
          'Hiermit bezahlen',
          'Hiermee betalen',
          'Payer avec celui-ci',
          'Betal med denne',
        ],
        deleteLabel: ['Remove', 'Entfernen', 'Verwijderen', 'Supprimer', 'Fjern'],
        removeDefaultLabel: stopUsing,
        creditOrDeditCardLabel: [
          'Bank card',
          'Kreditkarte',
          'Betaalkaart',
          'Carte bancaire',
          'Betalingskort',
        ],
        defaultLabel: ['In use', 'Aktiv', 'In gebruik', 'Utilisé', 'I brug'],
        savedCreditOrDebitCardLabel: ['Card', 'Karte', 'Kaart', 'Carte', 'Kort'],
        applePayLabel: ['Apple Pay', 'Apple Pay'],
        expiryLabel: ['Valid until', 'Gültig bis', 'Geldig tot', 'Expire fin', 'Gyldig til'],
        expiredLabel: ['Expired', 'Abgelaufen', 'Verlopen', 'Expirée', 'Udløbet'],
        payWithPaypalLabel: ['PayPal', 'PayPal'],
        sofortLabel: ['Sofort', 'Sofort'],
        klarnaLabel: ['Klarna', 'Klarna'],
        sepaCardLabel: [
          'Direct debit',
          'Lastschrift',
          'Automatische incasso',
          'Prélèvement',
          'Betalingsservice',
        ],
        idealCardLabel: ['iDEAL | Wero', 'iDEAL | Wero'],
        howItWorksLabel: [
          'How it works',
          'So funktioniert es',
          'Zo werkt het',
          'Comment ça marche',
          'Sådan virker det',
        ],
        howItWorksDesc: [
          'Save a payment method once. From then on we use it for whatever is due, and you can change it here at any time.',
          'Speichern Sie einmal eine Zahlungsart. Danach nutzen wir sie für alles, was fällig wird. Hier können Sie sie jederzeit ändern.',
          'Bewaar één keer een betaalmethode. Daarna gaan je betalingen vanzelf. Wijzigen kan hier altijd.',
          'Enregistrez un moyen de paiement une fois. Il règle ensuite chaque échéance, et vous pouvez en changer ici à tout moment.',
          'Gem en betalingsmåde én gang. Så sker dine betalinger af sig selv, og du kan altid skifte den her.',
        ],
        preferredPaymentLabel: [
          'No payment method selected',
          'Keine Zahlungsart aktiv',
          'Geen betaalmethode gekozen',
          'Aucun moyen de paiement choisi',
          'Ingen betalingsmåde i brug',
        ],
        preferredPaymentDesc: [
          'Choose one below, so that you never run out.',
          'Wählen Sie unten eine, damit Ihr Guthaben nie ausgeht.',
          'Kies er hieronder een, zodat je nooit zonder zit.',
          'Choisissez-en un ci-dessous pour ne jamais être à court.',
          'Vælg en nedenfor, så du aldrig løber tør.',
        ],
      }),
      hideKlarnaPay: country !== 'DE',
      hideKlarnaPayNow: country !== 'DE',
      appVersion: 'new',
      defaultPaymentRemovalAlert: sayAll({
        title: [
          'Stop paying with it?',
          'Nicht mehr damit zahlen?',
          'Hier niet meer mee betalen?',
          'Ne plus payer de cette façon ?',
          'Vil du ikke længere betale på denne måde?',
        ],
        message: [
          'Your plan will no longer renew automatically.',
          'Ihr Tarif verlängert sich dann nicht mehr von selbst.',
          'Je bundel wordt dan niet meer vanzelf verlengd.',
          'Votre forfait ne se renouvellera plus automatiquement.',
          'Din pakke fornyes så ikke længere af sig selv.',
        ],
        confirmButtonText: stopUsing,
        cancelButtonText: ['Keep it', 'Behalten', 'Bewaren', 'Garder', 'Behold den'],
      }),
      changePostpaidPaymentMethodEnabled: country === 'NL' ? ['ideal'] : ['sepadirectdebit', 'paypal'],
      changeBankAccount: sayAll({
        title: changeBank,
        message: [
          'We take the payment for your bill from this account every month.',
          'Von diesem Konto buchen wir Ihre Rechnung monatlich ab.',
          'Van deze rekening schrijven we elke maand je factuur af.',
          'Nous prélevons votre facture sur ce compte chaque mois.',
          'Vi trækker din regning fra denne konto hver måned.',
        ],
        underVerificationMessage: [
          'We’re checking your new account. It takes up to two days.',
          'Wir prüfen Ihr neues Konto. Das dauert bis zu zwei Tage.',
          'We controleren je nieuwe rekening. Dat duurt hooguit twee dagen.',
          'Nous vérifions votre nouveau compte. Deux jours au plus.',
          'Vi tjekker din nye konto. Det tager op til to dage.',
        ],
      }),
      modals: {
        changeBankAccountModal: {
          ...sayAll({
            title: changeBank,
            description: [
              'Your next bill will then be paid from the new account.',
              'Ihre nächste Rechnung buchen wir dann vom neuen Konto ab.',
              'Je volgende factuur gaat dan van de nieuwe rekening af.',
              'Votre prochaine facture sera prélevée sur le nouveau compte.',
              'Din næste regning trækkes så fra den nye konto.',
            ],
          }),
          image: { src: icon('card') },
          button: { label: say(words.next) },
          cancelButton: { label: say(words.cancel) },
          checkbox: {
            text: say([
              'Tuvora may take payment for my bills from this account.',
              'Tuvora darf meine Rechnungen von diesem Konto abbuchen.',
              'Tuvora mag mijn facturen van deze rekening afschrijven.',
              'Tuvora peut prélever mes factures sur ce compte.',
              'Tuvora må trække mine regninger fra denne konto.',
            ]),
          },
          errorMessages: sayAll({
            sameIbanError: [
              'This account is already saved. You can choose it in the list.',
              'Dieses Konto ist schon gespeichert. Sie können es in der Liste auswählen.',
              'Deze rekening is al bewaard. Je kunt hem in de lijst kiezen.',
              'Ce compte est déjà enregistré. Vous pouvez le choisir dans la liste.',
              'Denne konto er allerede gemt. Du kan vælge den på listen.',
            ],
          }),
          redirects: results(about),
        },
      },
    }),
    paymentHelp(about),
  ]);
};

/** The payment of one cent that shows that an account is the customer's. */
const addIdeal = (about: PageContext) =>
  page(about.say(changeBank), [
    component('user/addidealpaymentmethod', {
      subTitle: about.say([
        'One cent, and we know it’s you',
        'Ein Cent, und wir wissen, dass Sie es sind',
        'Eén cent, en we weten dat jij het bent',
        'Un centime, et nous savons que c’est vous',
        'Én cent, så ved vi, det er dig',
      ]),
      description: `<p>${about.say([
        'Pay €0.01 with iDEAL | Wero from your new account. We pay it back at once.',
        'Zahlen Sie 0,01 € mit iDEAL | Wero vom neuen Konto. Wir zahlen ihn gleich zurück.',
        'Betaal €0,01 met iDEAL | Wero van je nieuwe rekening. Je krijgt het meteen terug.',
        'Payez 0,01 € avec iDEAL | Wero depuis le nouveau compte. Nous vous remboursons aussitôt.',
        'Betal 0,01 € med iDEAL | Wero fra din nye konto. Du får den straks igen.',
      ])}</p>`,
      redirects: results(about),
    }),
  ]);

/**
 * Gives the history component its labels only; no payments are looked up here. There are two texts
 * for having nothing to show: one says that the period holds no payments, the other, next to the
 * button to the plans, is for a customer whose purchases are still to come.
 */
const history = (about: PageContext) => {
  const { say, sayAll } = about;
  // Resolved once into a plain string, since both the page and the component take it as it is. The
  // historyLabel below repeats the five wordings as a list because it passes through sayAll, which
  // does the choosing itself. Whoever rewords one should reword the other.
  const title = say(['Payments', 'Zahlungen', 'Betalingen', 'Paiements', 'Betalinger']);
  // Says that the period is empty, not that nothing was ever bought, which fits a list that can be
  // narrowed by dates. The "as const" keeps it a fixed, read-only list like the other shared
  // wordings.
  const none = [
    'No payments in this period.',
    'Keine Zahlungen in dieser Zeit.',
    'Geen betalingen in deze periode.',
    'Aucun paiement sur cette période.',
    'Ingen betalinger i perioden.',
  ] as const;
  // The labels sit on two levels: three directly on the component, the rest inside frmFields. Each
  // level has its own sayAll call, and a label moved from one to the other would no longer be
  // under the name where it was. The flag and the order icon are added beside the resolved texts,
  // as they are the same in every language.
  return page(title, [
    component('orderpaymenthistory', {
      title,
      ...sayAll({
        numberHeader: words.number,
        allSimsFilterOption: words.allNumbers,
        buttonLabel: words.payNow,
      }),
      frmFields: {
        hidePaymentHistoryLabelForApp: true,
        orderIcon: icon('bill'),
        ...sayAll({
          historyLabel: ['Payments', 'Zahlungen', 'Betalingen', 'Paiements', 'Betalinger'],
          monthLabel: ['By month', 'Nach Monaten', 'Per maand', 'Par mois', 'Efter måned'],
          filterLabel: words.filter,
          topup: ['Top-up', 'Aufladung', 'Opwaardering', 'Recharge', 'Optankning'],
          sepaPaymentsForYourContractLabel: [
            'Your monthly bill',
            'Ihre Monatsrechnung',
            'Je maandfactuur',
            'Votre facture mensuelle',
            'Din månedsregning',
          ],
          simNameWithShippingCost: [
            'SIM card with delivery',
            'SIM-Karte mit Versand',
            'Simkaart met bezorging',
            'Carte SIM avec livraison',
            'SIM-kort med levering',
          ],
          freeSimLabel: ['Free SIM', 'Gratis-SIM', 'Gratis simkaart', 'SIM gratuite', 'Gratis SIM'],
          paymentModeLabel: ['Paid with', 'Bezahlt mit', 'Betaald met', 'Payé avec', 'Betalt med'],
          callCreditLabel: ['Credit', 'Guthaben', 'Beltegoed', 'Crédit', 'Saldo'],
          referenceNoLabel: [
            'Order number',
            'Bestellnummer',
            'Bestelnummer',
            'Numéro de commande',
            'Ordrenummer',
          ],
          orderStatusLabel: ['Payment', 'Zahlung', 'Betaling', 'Paiement', 'Betaling'],
          orderStatusSuccessMsg: ['Went through', 'Erfolgreich', 'Gelukt', 'Réussi', 'Gennemført'],
          orderStatusErrorMsg: ['Failed', 'Fehlgeschlagen', 'Mislukt', 'Échoué', 'Mislykkedes'],
          chargebackLabel: ['Returned', 'Zurückgebucht', 'Teruggeboekt', 'Rejeté', 'Tilbageført'],
          orderInvoiceLabel: ['Invoice', 'Rechnung', 'Factuur', 'Facture', 'Faktura'],
          orderInvoiceDownloadLabel: words.download,
          downloadHistoryErrorMessage: words.tryAgain,
          modalTitle: [
            'What would you like to see?',
            'Was möchten Sie sehen?',
            'Wat wil je zien?',
            'Que souhaitez-vous voir ?',
            'Hvad vil du se?',
          ],
          fromLabel: ['From', 'Von', 'Van', 'Du', 'Fra'],
          toLabel: ['To', 'Bis', 'Tot', 'Au', 'Til'],
          mobileNumberLabel: words.mobile,
          continueCTALabel: words.show,
          cancelCTALabel: words.cancel,
          orderHistoryEmptyLabel: none,
          emptyOrderLabel: [
            'What you buy shows up here, with its invoice.',
            'Was Sie kaufen, steht dann hier, mit Rechnung.',
            'Wat je koopt, komt hier te staan, met factuur.',
            'Vos achats apparaîtront ici, avec leur facture.',
            'Det, du køber, kommer til at stå her med faktura.',
          ],
          shopNowCTA: ['See plans', 'Tarife ansehen', 'Bekijk bundels', 'Voir les forfaits', 'Se pakker'],
        }),
      },
    }),
  ]);
};

/**
 * Goes from the bill that comes next, through the months, to the earlier bills. The first card is
 * the one made for the dashboard, so a change to nextBillCard shows in both places. This page
 * needs no check for a customer without bills, as it hands over emptyBillsLabel for that case.
 */
const bills = (about: PageContext) => {
  const { say, sayAll } = about;
  // The date format comes from dateFormatOf and the context, not from a wording list, so dates
  // follow the configuration's rule. "Excel" and "PDF" are plain strings because they read the
  // same in all five languages. The modal inside the usage button explains why there is nothing to
  // open for a customer who asked for their usage not to be kept, and where to change that.
  return page(say(['Bills', 'Rechnungen', 'Facturen', 'Factures', 'Regninger']), [
    nextBillCard(about),
    component(
      'dashboard/mybills',
      sayAll({
        title: ['Month by month', 'Monat für Monat', 'Maand na maand', 'Mois par mois', 'Måned for måned'],
        emptyBillsLabel: [
          'Your first bill is still to come.',
          'Ihre erste Rechnung kommt noch.',
          'Je eerste factuur komt nog.',
          'Votre première facture reste à venir.',
          'Din første regning er på vej.',
        ],
      }),
    ),
    component('dashboard/previousbills', {
      ...sayAll({
        title: [
          'Earlier bills',
          'Frühere Rechnungen',
          'Eerdere facturen',
          'Factures précédentes',
          'Tidligere regninger',
        ],
        ctaLoadMoreLabel: words.more,
        dateLabel: ['From', 'Vom', 'Van', 'Du', 'Fra'],
        ctaButtonLabel: ['Open', 'Ansehen', 'Bekijken', 'Ouvrir', 'Åbn'],
        goToTop: ['Back to top', 'Nach oben', 'Naar boven', 'Haut de page', 'Til toppen'],
      }),
      dateFormat: dateFormatOf(about),
      goToTopIcon: icon('chevronUp'),
      payByLinkButton: { label: say(words.payNow), styleVariant: 'primary' },
      usageHistoryMenuButton: {
        ...sayAll({
          label: [
            'Calls and data',
            'Einzelnachweis',
            'Gesprekken en data',
            'Appels et données',
            'Opkald og data',
          ],
          subHeading: [
            'Every call and megabyte of the month',
            'Jeder Anruf und jedes Megabyte des Monats',
            'Elk gesprek en elke megabyte van de maand',
            'Chaque appel et chaque mégaoctet du mois',
            'Hvert opkald og hver megabyte i måneden',
          ],
        }),
        downloadItems: { EXCEL: { label: 'Excel' }, PDF: { label: 'PDF' } },
        modal: {
          ...sayAll({
            title: ['Not kept', 'Nicht gespeichert', 'Niet bewaard', 'Non conservé', 'Ikke gemt'],
            description: [
              'You’ve asked us not to keep your usage. You can change that in your profile.',
              'Sie haben uns gebeten, Ihre Nutzung nicht zu speichern. Im Profil können Sie das ändern.',
              'Je hebt ons gevraagd je verbruik niet te bewaren. Wijzig dat in je profiel.',
              'Vous avez demandé à ne pas conserver votre consommation. Modifiez ce choix dans votre profil.',
              'Du har bedt os om ikke at gemme dit forbrug. Ret det i din profil.',
            ],
          }),
          buttons: { close: { label: say(words.close) } },
        },
      },
    }),
  ]);
};

/**
 * Title of both pages for a paid bill. In billPaid it fills the page title, title and
 * orderIdTitle, so the heading is the same whichever of these the component shows.
 */
const paidTitle = ['All paid', 'Alles bezahlt', 'Alles betaald', 'Tout est payé', 'Alt er betalt'] as const;
/**
 * Promises that the number works again, so it fits only a repayment after which a number is
 * restored. Don't reuse it for an ordinary purchase. In billPaid it fills both subtitle fields,
 * for the same reason as the title.
 */
const paidText = [
  'Thank you. Your number works again within the hour.',
  'Danke. Ihre Nummer funktioniert innerhalb einer Stunde wieder.',
  'Bedankt. Je nummer werkt binnen een uur weer.',
  'Merci. Votre numéro fonctionnera de nouveau d’ici une heure.',
  'Tak. Dit nummer virker igen inden for en time.',
] as const;

/** After an open bill was paid. */
const billPaid = (about: PageContext) =>
  page(about.say(paidTitle), [
    component('confirmationmessage', {
      ...about.sayAll({
        title: paidTitle,
        orderIdTitle: paidTitle,
        orderIdSubtitle: paidText,
        planChangeSubtitle: paidText,
        dashboardButtonLabel: words.toDashboard,
      }),
      variant: 'primary',
    }),
  ]);

/**
 * Says the same as billPaid with another component. The good news goes into fields whose names
 * speak of an error, so judge the page by the texts passed in and not by the component's name.
 * Unlike billPaid, it also passes the link to the dashboard and not just the button's label.
 */
const germanBillPaid = (about: PageContext) =>
  page(about.say(paidTitle), [
    component('failedlegalregistration', {
      errorLegalRegistrationMessage: about.say(paidTitle),
      errorLegalRegistrationBody: about.say(paidText),
      dashboardButtonLabel: about.say(words.toDashboard),
      ctaLinkSuccessCard: link(about, 'dashboard'),
    }),
  ]);

/**
 * Careful not to say that the payment failed: all that is known is that no confirmation came. The
 * money may still have been taken, which is why the text sends the customer to their bills before
 * a second attempt. Keep that order in any rewording, or people may pay twice.
 */
const billNotPaid = (about: PageContext) => {
  // Chosen once and used twice, for the page and for the card inside it, so the two can't drift
  // apart.
  const title = about.say([
    'Payment not confirmed',
    'Zahlung nicht bestätigt',
    'Betaling niet bevestigd',
    'Paiement non confirmé',
    'Betaling ikke bekræftet',
  ]);
  // The description is wrapped in a paragraph tag and so is handed over as markup, while the title
  // is plain text. A new wording for the description therefore has to be valid inside HTML.
  return page(title, [
    component('failedorder', {
      cardContent: {
        title,
        description: `<p>${about.say([
          'We have no confirmation of your payment. Please check your bills before you pay again.',
          'Wir haben keine Bestätigung Ihrer Zahlung. Bitte sehen Sie in Ihren Rechnungen nach, bevor Sie noch einmal zahlen.',
          'We hebben geen bevestiging van je betaling. Kijk eerst bij je facturen voordat je opnieuw betaalt.',
          'Nous n’avons pas de confirmation de votre paiement. Vérifiez vos factures avant de payer à nouveau.',
          'Vi har ingen bekræftelse på din betaling. Tjek dine regninger, før du betaler igen.',
        ])}</p>`,
      },
      button: {
        label: about.say(['Try again', 'Erneut versuchen', 'Opnieuw proberen', 'Réessayer', 'Prøv igen']),
      },
    }),
  ]);
};

/** Usage as the Netherlands show it on a page of its own. */
const usage = (about: PageContext) =>
  page(about.say(['Usage', 'Verbrauch', 'Verbruik', 'Consommation', 'Forbrug']), [usageCard(about)]);

/**
 * The keys are paths without the language in front or ".html" behind. Most values are functions
 * that get the context when their page is built. The two outcome pages are made by calling
 * outcomePage once, when the module loads; there is no context yet at that point, so they are
 * given whole wording lists instead of chosen texts. One builder can serve several paths, as
 * billPaid does for two.
 */
export const paymentPages: Feature = {
  pages: {
    'roveriri/usage': usage,
    'roveriri/postpaid-bills': bills,
    'roveriri/payment-method': paymentMethods,
    'roveriri/payment-method/add-ideal': addIdeal,
    'roveriri/payment-method/changed': outcomePage({
      title: words.done,
      text: [
        'We’ll take your next payment from your new account.',
        'Ihre nächste Rechnung buchen wir vom neuen Konto ab.',
        'Je volgende factuur gaat van je nieuwe rekening af.',
        'Votre prochaine facture sera prélevée sur le nouveau compte.',
        'Din næste regning trækkes fra din nye konto.',
      ],
      to: 'paymentMethods',
      button: paymentMethodsTitle,
    }),
    'roveriri/payment-method/not-changed': outcomePage({
      title: ['Not changed', 'Nicht geändert', 'Niet gewijzigd', 'Rien n’a changé', 'Ikke ændret'],
      text: [
        'Your bank didn’t confirm. You keep paying from your old account.',
        'Ihre Bank hat nicht bestätigt. Sie zahlen weiter vom bisherigen Konto.',
        'Je bank heeft niet bevestigd. Je blijft van je oude rekening betalen.',
        'Votre banque n’a pas confirmé. Vous payez toujours depuis l’ancien compte.',
        'Din bank bekræftede ikke. Du betaler fortsat fra din gamle konto.',
      ],
      failed: true,
      to: 'paymentMethods',
      button: paymentMethodsTitle,
    }),
    'roveriri/payment-history': history,
    'roveriri/payment-history/order-submitted': billPaid,
    'roveriri/payment-history/dunning-repay-success': billPaid,
    'cart/dunning/payment-successful': germanBillPaid,
    'cart/dunning/payment-failed': billNotPaid,
  },
};
