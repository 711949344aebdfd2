/*
 * Builds the payment part of the app's configuration for one page context: texts, links and a few
 * switches, returned as one plain object. Each text is handed to `say` as a list, or as an entry
 * of the shared `words`, and comes back already chosen, so the object holds finished strings and
 * must be built again when the country or language changes. Addresses come from `link`, and their
 * counterparts for navigation inside the app from `linkValue`. Nothing is kept between calls. The
 * few small values made first are shared or reused by the large object that follows.
 */
import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { icon } from '../pictures/pictures';
import { link, linkValue } from '../site/sitemap';
import { words } from '../site/words';

/** Paying, overdue bills, and plans that wait for the running one to end. */
export function payments(page: PageContext) {
  // Country and language are separate choices and mustn't be swapped. The country decides what is
  // on offer, the language only how it reads and which language folder a path starts with. A
  // German page read in English has `enableRepayment` true and finds its contract summaries under
  // `/content/dam/tuvora/markets/de/legal-files/contract-summary`, yet a failed repayment leads to
  // `/en/cart/dunning/payment-failed.html`. `country` is in capitals, hence the `toLowerCase()` in
  // the first path. `say` is taken off the page and called on its own, so it must work without
  // `this`. `page` itself is still needed whole, because `link` takes it.
  const { country, language, say } = page;
  // Goes on the first overdue-bill pop-up only, where the customer can pay in the app. The second
  // pop-up is for bills that can't be paid there, so its label is chosen apart from this one: for
  // NL a list written in place that invites contact, for GB, DE, FR and DK the shared
  // `words.notNow`. The wording here comes from `words` too, so a change there reaches every other
  // place that uses `payNow`. The button for a failed card payment has its own list and isn't
  // affected.
  const pay = say(words.payNow);
  // A function and not a finished link, because the linked words differ by language and sit at a
  // different place in each sentence of `ideal`. All five sentences are built before `say` picks
  // one, so this runs five times per call and must stay free of side effects. The text lands
  // between the tags unchanged, so a `<` or `&` in it would be read as HTML. The result belongs
  // only in fields that hold markup. Those wrap their text in `<p>` outside `say`, which keeps the
  // paragraph tags out of the translations; plain fields such as `sepadirectdebit` have none.
  const terms = (text: string) => `<a href="${link(page, 'terms')}">${text}</a>`;
  // Both reasons for refusing a waiting plan share this title, and only the body and the button
  // tell them apart: `CPA_NOT_ENABLED` sends the customer to add a payment method, `NOT_QUEUEABLE`
  // back to the dashboard. Each names its target twice, as `ctaLink` and as `appNavigationLink`,
  // and the two must keep naming the same page. The order of the texts is fixed in every list
  // here: English, German, Dutch, French, Danish. A new text needs all five in that order, or
  // readers get another language. The curly apostrophe also lets `isn’t` stand in single quotes
  // without an escape.
  const notPossible = say([
    'This change isn’t possible yet',
    'Dieser Wechsel geht noch nicht',
    'Deze wijziging kan nog niet',
    'Ce changement n’est pas encore possible',
    'Skiftet kan ikke lade sig gøre endnu',
  ]);

  // `satisfies` checks the names and types of the settings but keeps the exact type of the result,
  // and `Partial` lets it hold just these three groups. `Partial` reaches only the top level, so
  // inside a group a required setting still can't be left out. `{0}` and `{1}` are not filled here
  // and must survive translation: in the waiting-plan text `{0}` is the day the current plan ends
  // and `{1}` the next plan. In `emailRegexErrorContent`, `{0}` follows the word for address
  // without a space, so an inserted value has to bring its own, and the sentence still reads well
  // with nothing inserted.
  return {
    paymentMessages: {
      INCardError: say([
        'Please use a card that was issued in the UK.',
        'Bitte nutzen Sie eine Karte, die im Vereinigten Königreich ausgestellt wurde.',
        'Gebruik een kaart die in het Verenigd Koninkrijk is uitgegeven.',
        'Utilisez une carte émise au Royaume-Uni.',
        'Brug et kort, der er udstedt i Storbritannien.',
      ]),
      adyenTranslations: {
        idealLabel: say([
          'Choose your bank',
          'Bank auswählen',
          'Kies je bank',
          'Choisissez votre banque',
          'Vælg din bank',
        ]),
      },
      appPaymentButtonLabel: say(['Pay', 'Bezahlen', 'Betalen', 'Payer', 'Betal']),
      applePay: {
        description: say([
          'Payments for your Tuvora number',
          'Zahlungen für Ihre Tuvora-Nummer',
          'Betalingen voor je Tuvora-nummer',
          'Paiements pour votre numéro Tuvora',
          'Betalinger for dit Tuvora-nummer',
        ]),
        isRecurringTopupEnable: true,
        label: say([
          'Monthly payment',
          'Monatliche Zahlung',
          'Maandelijkse betaling',
          'Paiement mensuel',
          'Månedlig betaling',
        ]),
        managementURL: link(page, 'paymentMethods'),
        merchantID: 'merchant.example.tuvora',
        recurringIntervalCount: 30,
        recurringIntervalUnit: 'day',
      },
      card: say([
        'We keep your card safe with our payment partner, not in this app.',
        'Ihre Karte liegt sicher bei unserem Zahlungspartner, nicht in dieser App.',
        'Je kaart staat veilig bij onze betaalpartner, niet in deze app.',
        'Votre carte est conservée en sécurité chez notre partenaire de paiement, pas dans l’application.',
        'Dit kort ligger sikkert hos vores betalingspartner, ikke i appen.',
      ]),
      creditCardName: say([
        'Card',
        'Kredit- oder Debitkarte',
        'Creditcard of betaalpas',
        'Carte bancaire',
        'Betalingskort',
      ]),
      defaultMessage: say([
        'You’ll leave the app for a moment to confirm your payment.',
        'Zum Bestätigen der Zahlung verlassen Sie kurz die App.',
        'Je verlaat de app even om je betaling te bevestigen.',
        'Vous quittez l’application un instant pour confirmer le paiement.',
        'Du forlader appen et øjeblik for at bekræfte betalingen.',
      ]),
      directDebitCheckboxText: say([
        'The amount leaves your account in two to three working days.',
        'Der Betrag wird in zwei bis drei Werktagen abgebucht.',
        'Het bedrag wordt binnen twee tot drie werkdagen afgeschreven.',
        'Le montant est prélevé sous deux à trois jours ouvrés.',
        'Beløbet trækkes inden for to til tre hverdage.',
      ]),
      emailRegexErrorButton: say([
        'Change my e-mail',
        'E-Mail ändern',
        'E-mail wijzigen',
        'Modifier mon e-mail',
        'Ret min e-mail',
      ]),
      emailRegexErrorContent: say([
        'Our payment partner can’t read your address{0}. Please correct it, and pay again.',
        'Unser Zahlungspartner kann Ihre Adresse{0} nicht lesen. Bitte korrigieren Sie sie, und bezahlen Sie noch einmal.',
        'Onze betaalpartner kan je adres{0} niet lezen. Pas het aan en betaal opnieuw.',
        'Notre partenaire de paiement ne peut pas lire votre adresse{0}. Corrigez-la, puis payez à nouveau.',
        'Vores betalingspartner kan ikke læse din adresse{0}. Ret den, og betal igen.',
      ]),
      emailRegexErrorHeader: say([
        'Please check your e-mail address',
        'Bitte prüfen Sie Ihre E-Mail-Adresse',
        'Controleer je e-mailadres',
        'Vérifiez votre adresse e-mail',
        'Tjek din e-mailadresse',
      ]),
      errorMessage: say([
        'We can’t open this document just now. Please try again later.',
        'Das Dokument lässt sich gerade nicht öffnen. Bitte versuchen Sie es später noch einmal.',
        'We kunnen dit document nu niet openen. Probeer het later opnieuw.',
        'Impossible d’ouvrir ce document pour le moment. Réessayez plus tard.',
        'Vi kan ikke åbne dokumentet lige nu. Prøv igen senere.',
      ]),
      giroPayNote: '',
      giroPayRedirectMessage: say([
        'Your bank’s page opens next.',
        'Als Nächstes öffnet sich die Seite Ihrer Bank.',
        'Hierna opent de pagina van je bank.',
        'La page de votre banque va s’ouvrir.',
        'Nu åbner din banks side.',
      ]),
      giropay: 'giropay',
      ideal: `<p>${say([
        `I allow Tuvora to take payment for my bills from this account, and I accept the ${terms('terms and conditions')}.`,
        `Ich erlaube Tuvora, meine Rechnungen von diesem Konto abzubuchen, und akzeptiere die ${terms('AGB')}.`,
        `Ik geef Tuvora toestemming om mijn facturen van deze rekening af te schrijven, en ga akkoord met de ${terms('algemene voorwaarden')}.`,
        `J’autorise Tuvora à prélever mes factures sur ce compte, et j’accepte les ${terms('conditions générales')}.`,
        `Jeg giver Tuvora lov til at trække mine regninger fra denne konto og accepterer ${terms('vilkårene')}.`,
      ])}</p>`,
      klarnaPayNowDisclaimer: say([
        'Klarna takes you to your bank. You pay at once, without fees.',
        'Klarna leitet Sie zu Ihrer Bank. Sie zahlen sofort und ohne Gebühren.',
        'Klarna brengt je naar je bank. Je betaalt meteen, zonder kosten.',
        'Klarna vous dirige vers votre banque. Vous payez tout de suite, sans frais.',
        'Klarna sender dig til din bank. Du betaler med det samme, uden gebyr.',
      ]),
      paymentFail: {
        bankDecline: {
          header: say([
            'Your bank said no',
            'Ihre Bank hat abgelehnt',
            'Je bank heeft geweigerd',
            'Votre banque a refusé',
            'Din bank afviste betalingen',
          ]),
          subHeader: say([
            'Nothing was charged. This often helps:',
            'Es wurde nichts abgebucht. Das hilft oft:',
            'Er is niets afgeschreven. Dit helpt vaak:',
            'Rien n’a été débité. Voici ce qui aide souvent :',
            'Der er ikke trukket noget. Det her hjælper tit:',
          ]),
          description: [
            {
              icon: icon('wallet'),
              text: say([
                'Check that your card hasn’t expired, and that there is enough money in your account.',
                'Prüfen Sie, ob Ihre Karte noch gilt und genug Geld auf dem Konto ist.',
                'Kijk of je kaart nog geldig is en er genoeg geld op je rekening staat.',
                'Vérifiez que votre carte est encore valable et votre compte suffisamment approvisionné.',
                'Tjek, at dit kort ikke er udløbet, og at der er penge nok på kontoen.',
              ]),
            },
            {
              icon: icon('phone'),
              text: say([
                'Confirm the payment in your bank’s app.',
                'Bestätigen Sie die Zahlung in der App Ihrer Bank.',
                'Bevestig de betaling in de app van je bank.',
                'Confirmez le paiement dans l’application de votre banque.',
                'Bekræft betalingen i din banks app.',
              ]),
            },
            {
              icon: icon('card'),
              text: say([
                'Or pay another way.',
                'Oder zahlen Sie auf einem anderen Weg.',
                'Of betaal op een andere manier.',
                'Ou payez autrement.',
                'Eller betal på en anden måde.',
              ]),
            },
          ],
          ctaLabel: say(['Try again', 'Noch einmal versuchen', 'Opnieuw proberen', 'Réessayer', 'Prøv igen']),
        },
      },
      paymentFailButtonText: say([
        'Try again',
        'Noch einmal versuchen',
        'Opnieuw proberen',
        'Réessayer',
        'Prøv igen',
      ]),
      paymentFailHeader: say([
        'The payment didn’t go through',
        'Die Zahlung hat nicht geklappt',
        'De betaling is niet gelukt',
        'Le paiement n’a pas abouti',
        'Betalingen gik ikke igennem',
      ]),
      paymentMethodAppSaveTitle: say([
        'Pay another way',
        'Anders bezahlen',
        'Anders betalen',
        'Payer autrement',
        'Betal på en anden måde',
      ]),
      paymentMethodAppTitle: say([
        'How would you like to pay?',
        'Wie möchten Sie bezahlen?',
        'Hoe wil je betalen?',
        'Comment souhaitez-vous payer ?',
        'Hvordan vil du betale?',
      ]),
      postpaidCreditCheckFail: say([
        'We couldn’t confirm your bank details. Please check the IBAN, or choose a prepaid plan.',
        'Wir konnten Ihre Bankverbindung nicht bestätigen. Bitte prüfen Sie die IBAN, oder wählen Sie einen Prepaid-Tarif.',
        'We konden je bankgegevens niet bevestigen. Controleer het IBAN, of kies een prepaidbundel.',
        'Nous n’avons pas pu confirmer vos coordonnées bancaires. Vérifiez l’IBAN ou choisissez un forfait prépayé.',
        'Vi kunne ikke bekræfte dine bankoplysninger. Tjek IBAN, eller vælg en taletidspakke.',
      ]),
      saveCardErrorMessage: say([
        'This payment method wasn’t saved.',
        'Diese Zahlungsart wurde nicht gespeichert.',
        'Deze betaalmethode is niet bewaard.',
        'Ce moyen de paiement n’a pas été enregistré.',
        'Betalingsmåden blev ikke gemt.',
      ]),
      selectSavedCardDescription: say([
        'Choose a saved card or add a new one.',
        'Wählen Sie eine gespeicherte Karte, oder fügen Sie eine neue hinzu.',
        'Kies een bewaarde kaart of voeg een nieuwe toe.',
        'Choisissez une carte enregistrée ou ajoutez-en une.',
        'Vælg et gemt kort, eller tilføj et nyt.',
      ]),
      selectSavedCardTitle: say(['Your cards', 'Ihre Karten', 'Je kaarten', 'Vos cartes', 'Dine kort']),
      sepaName: say([
        'Direct debit',
        'SEPA-Lastschrift',
        'Automatische incasso',
        'Prélèvement SEPA',
        'SEPA-betaling',
      ]),
      sepadirectdebit: say([
        'I allow Tuvora to collect payments from this account by direct debit.',
        'Ich erlaube Tuvora, Zahlungen von diesem Konto per Lastschrift einzuziehen.',
        'Ik geef Tuvora toestemming om van deze rekening te incasseren.',
        'J’autorise Tuvora à prélever les paiements sur ce compte.',
        'Jeg giver Tuvora lov til at trække betalinger fra denne konto.',
      ]),
    },

    dunning: {
      enableRepayment: country === 'DE' || country === 'NL',
      dunningPrimaryModalHeading: say([
        'You have an unpaid bill',
        'Eine Rechnung ist noch offen',
        'Er staat nog een factuur open',
        'Une facture reste à payer',
        'En regning er ikke betalt',
      ]),
      dunningPrimaryModalDescription: `<p>${say(['Your last payment was returned. Pay it here, and everything works again within the hour.', 'Ihre letzte Zahlung wurde zurückgebucht. Zahlen Sie hier, und innerhalb einer Stunde funktioniert alles wieder.', 'Je laatste betaling is teruggeboekt. Betaal hier alsnog, en binnen een uur werkt alles weer.', 'Votre dernier paiement a été rejeté. Réglez-le ici et tout fonctionnera de nouveau d’ici une heure.', 'Din seneste betaling blev tilbageført. Betal den her, så virker alt igen inden for en time.'])}</p>`,
      dunningPrimaryCTALabel: pay,
      dunningSecondaryModalHeading: say([
        'Let’s sort this out together',
        'Das klären wir zusammen',
        'Dit lossen we samen op',
        'Réglons cela ensemble',
        'Det løser vi sammen',
      ]),
      dunningSecondaryModalDescription: `<p>${say(['You have an unpaid bill that can’t be paid in the app. Our team will find a way with you.', 'Ihre offene Rechnung lässt sich nicht in der App bezahlen. Unser Team findet mit Ihnen einen Weg.', 'Er staat een factuur open die je niet in de app kunt betalen. Ons team zoekt met je naar een oplossing.', 'Une facture en attente ne peut pas être réglée dans l’application. Notre équipe trouvera une solution avec vous.', 'Du har en ubetalt regning, der ikke kan betales i appen. Vores team finder en løsning sammen med dig.'])}</p>`,
      // The Dutch dashboard leads to the team with it. Everywhere else it only labels a button that closes a pop-up.
      dunningSecondaryCTALabel: say(
        country === 'NL'
          ? ['Contact us', 'Kontakt aufnehmen', 'Neem contact op', 'Nous contacter', 'Kontakt os']
          : words.notNow,
      ),
      dunningSecondaryCTALink: link(page, 'contact'),
      dunningSecondaryCTAPhone: '',
      dunningPaymentFailedCTALink: `/${language}/cart/dunning/payment-failed.html`,
      dunningRepaymentSuccessText: say([
        'Paid. It can take a day for your account to show it.',
        'Bezahlt. Bis Ihr Konto es zeigt, kann ein Tag vergehen.',
        'Betaald. Het kan een dag duren voor je dit in je account ziet.',
        'Payé. Votre compte l’affichera d’ici un jour.',
        'Betalt. Der kan gå en dag, før din konto viser det.',
      ]),
    },

    queuingPrepaidProducts: {
      isQueuingEnabled: true,
      heading: say([
        'Your next plan',
        'Ihr nächster Tarif',
        'Je volgende bundel',
        'Votre prochain forfait',
        'Din næste pakke',
      ]),
      description: `<p>${say(['Your current plan runs until {0}. {1} starts right after it.', 'Ihr jetziger Tarif läuft bis zum {0}. Direkt danach beginnt {1}.', 'Je huidige bundel loopt tot {0}. Direct daarna begint {1}.', 'Votre forfait actuel court jusqu’au {0}. {1} commence juste après.', 'Din nuværende pakke løber til {0}. {1} starter lige bagefter.'])}</p>`,
      buttonLabel: say(['Confirm', 'Bestätigen', 'Bevestigen', 'Confirmer', 'Bekræft']),
      contractSummaryPdfRootPath: `/content/dam/tuvora/markets/${country.toLowerCase()}/legal-files/contract-summary`,
      marketingConsent: {
        contractSummaryTncCheckboxPrepaid: say([
          'I agree to the terms and conditions.',
          'Ich stimme den Allgemeinen Geschäftsbedingungen zu.',
          'Ik ga akkoord met de algemene voorwaarden.',
          'J’accepte les conditions générales.',
          'Jeg accepterer vilkårene.',
        ]),
        contractSummaryAcceptedCheckbox: `<p>${say(['I have read the <a href="about:///blank">contract summary</a>.', 'Ich habe die <a href="about:///blank">Vertragszusammenfassung</a> gelesen.', 'Ik heb de <a href="about:///blank">contractsamenvatting</a> gelezen.', 'J’ai lu le <a href="about:///blank">récapitulatif contractuel</a>.', 'Jeg har læst <a href="about:///blank">aftaleresuméet</a>.'])}</p>`,
        contractSummaryDescription: `<p>${say(['We’ll also send you the summary by e-mail.', 'Wir schicken Ihnen die Zusammenfassung auch per E-Mail.', 'We sturen je de samenvatting ook per e-mail.', 'Nous vous envoyons aussi le récapitulatif par e-mail.', 'Vi sender dig også resuméet på e-mail.'])}</p>`,
        privacyPolicyDeclarationText: `<p>${say([`How we use your data: <a href="${link(page, 'privacy')}">privacy policy</a>.`, `So gehen wir mit Ihren Daten um: <a href="${link(page, 'privacy')}">Datenschutz</a>.`, `Zo gaan we om met je gegevens: <a href="${link(page, 'privacy')}">privacybeleid</a>.`, `Ce que nous faisons de vos données : <a href="${link(page, 'privacy')}">confidentialité</a>.`, `Sådan behandler vi dine data: <a href="${link(page, 'privacy')}">privatlivspolitik</a>.`])}</p>`,
        tncPolicyHeading: say([
          'Terms and privacy',
          'Bedingungen und Datenschutz',
          'Voorwaarden en privacy',
          'Conditions et confidentialité',
          'Vilkår og privatliv',
        ]),
      },
      popupErrorMessages: {
        CPA_NOT_ENABLED: {
          title: notPossible,
          body: say([
            'The next plan is paid for when it starts. Save a payment method first, then try again.',
            'Der nächste Tarif wird bei seinem Start bezahlt. Speichern Sie zuerst eine Zahlungsart, dann klappt es.',
            'De volgende bundel betaal je als hij begint. Bewaar eerst een betaalmethode en probeer het opnieuw.',
            'Le prochain forfait se paie à son début. Enregistrez d’abord un moyen de paiement, puis réessayez.',
            'Den næste pakke betales, når den starter. Gem først en betalingsmåde, og prøv igen.',
          ]),
          ctaLabel: say([
            'Add a payment method',
            'Zahlungsart hinzufügen',
            'Betaalmethode toevoegen',
            'Ajouter un moyen de paiement',
            'Tilføj betalingsmåde',
          ]),
          ctaLink: link(page, 'paymentMethods'),
          appNavigationLink: linkValue('paymentMethods'),
        },
        NOT_QUEUEABLE: {
          title: notPossible,
          body: say([
            'Another plan is already waiting for its turn. Only one can wait at a time.',
            'Ein anderer Tarif wartet schon auf seinen Start. Es kann immer nur einer warten.',
            'Er staat al een andere bundel klaar. Er kan er maar één tegelijk klaarstaan.',
            'Un autre forfait attend déjà son tour. Un seul peut attendre à la fois.',
            'En anden pakke venter allerede på at starte. Der kan kun vente én ad gangen.',
          ]),
          ctaLabel: say(words.toDashboard),
          ctaLink: link(page, 'dashboard'),
          appNavigationLink: linkValue('dashboard'),
        },
      },
    },
  } satisfies Partial<GlobalConfiguration>;
}
