import { ACTIVATION_FEE } from '@sandbox/core/catalogue';
import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { dutchReview } from '../contractPages/dutchPages';
import { orderSteps } from '../journey';
import { icon } from '../pictures/pictures';
import { link } from '../sitemap';

/** The checkout's texts and switches. */
export const orderDetails = (about: PageContext) => {
  const { country, say } = about;
  const fee = ACTIVATION_FEE[country];
  const pay = say({ en: 'Pay', de: 'Bezahlen', nl: 'Betalen', fr: 'Payer', da: 'Betal' });
  const freeSim = say({
    en: 'Free SIM card',
    de: 'Kostenlose SIM-Karte',
    nl: 'Gratis simkaart',
    fr: 'Carte SIM gratuite',
    da: 'Gratis SIM-kort',
  });
  const yourDetails = say({
    en: 'Your details',
    de: 'Ihre Daten',
    nl: 'Jouw gegevens',
    fr: 'Vos coordonnées',
    da: 'Dine oplysninger',
  });
  const delivery = say({
    en: 'Delivery address',
    de: 'Lieferadresse',
    nl: 'Bezorgadres',
    fr: 'Adresse de livraison',
    da: 'Leveringsadresse',
  });
  return page(
    say({ en: 'Your basket', de: 'Ihr Warenkorb', nl: 'Je winkelmand', fr: 'Votre panier', da: 'Din kurv' }),
    [
      orderSteps(about, 0),
      component('orderdetails', {
        mobileNumberLabel: say({
          en: 'For this number',
          de: 'Für diese Nummer',
          nl: 'Voor dit nummer',
          fr: 'Pour ce numéro',
          da: 'Til dette nummer',
        }),
        selectedProductLabel: say({
          en: 'You’re buying',
          de: 'Sie kaufen',
          nl: 'Je koopt',
          fr: 'Vous achetez',
          da: 'Du køber',
        }),
        personalDetailsLabel: yourDetails,
        nameLabel: say({ en: 'Name', de: 'Name', nl: 'Naam', fr: 'Nom', da: 'Navn' }),
        emailLabel: say({ en: 'E-mail', de: 'E-Mail', nl: 'E-mail', fr: 'E-mail', da: 'E-mail' }),
        shippingAddressLabel: delivery,
        editLabel: say({ en: 'Edit', de: 'Ändern', nl: 'Wijzigen', fr: 'Modifier', da: 'Ret' }),
        esimConfigs: {
          personalDetailsLabel: yourDetails,
          shippingAddressLabel: say({
            en: 'Billing address',
            de: 'Rechnungsadresse',
            nl: 'Factuuradres',
            fr: 'Adresse de facturation',
            da: 'Faktureringsadresse',
          }),
          simOnlyRoamingBlockingDisclaimer: '',
        },
        freeSimLabel: freeSim,
        freeESIMLabel: say({
          en: 'Free eSIM',
          de: 'Kostenlose eSIM',
          nl: 'Gratis eSIM',
          fr: 'eSIM gratuite',
          da: 'Gratis eSIM',
        }),
        overriddenPlanNameForFreeSim: freeSim,
        simSwapLabel: say({
          en: 'Replacement SIM',
          de: 'Ersatz-SIM',
          nl: 'Vervangende simkaart',
          fr: 'Carte SIM de remplacement',
          da: 'Erstatnings-SIM',
        }),
        simTypeLabel: say({
          en: 'Type of SIM',
          de: 'Art der SIM',
          nl: 'Soort simkaart',
          fr: 'Type de SIM',
          da: 'Type SIM-kort',
        }),
        choosePlan: {
          title: say({
            en: 'Your SIM comes alone. Add a plan, and it works at once.',
            de: 'Ihre SIM kommt ohne Tarif. Mit einem Tarif können Sie sofort loslegen.',
            nl: 'Je simkaart komt zonder bundel. Met een bundel kun je meteen beginnen.',
            fr: 'Votre SIM arrive seule. Avec un forfait, elle marche tout de suite.',
            da: 'SIM-kortet kommer alene. Med en pakke virker det med det samme.',
          }),
          esimTitle: say({
            en: 'Add a plan, and your eSIM works at once.',
            de: 'Mit einem Tarif funktioniert Ihre eSIM sofort.',
            nl: 'Met een bundel werkt je eSIM meteen.',
            fr: 'Avec un forfait, votre eSIM marche tout de suite.',
            da: 'Med en pakke virker dit eSIM med det samme.',
          }),
          cta: {
            text: say({
              en: 'Choose a plan',
              de: 'Tarif wählen',
              nl: 'Kies een bundel',
              fr: 'Choisir un forfait',
              da: 'Vælg en pakke',
            }),
            link: link(about, 'prepaid'),
            appNavigationType: 'products',
            bgColor: '#ffffff',
            borderColor: '#242ee0',
            textColor: '#242ee0',
          },
        },

        topUpCreditLabel: say({
          en: 'Add credit',
          de: 'Guthaben dazu',
          nl: 'Beltegoed erbij',
          fr: 'Ajouter du crédit',
          da: 'Tilføj taletid',
        }),
        topUpRecommendedLabel: say({
          en: 'Recommended',
          de: 'Empfohlen',
          nl: 'Aanbevolen',
          fr: 'Conseillé',
          da: 'Anbefalet',
        }),
        topupAutoRenewLabel: say({
          en: 'Top up automatically',
          de: 'Automatisch aufladen',
          nl: 'Automatisch opwaarderen',
          fr: 'Recharge automatique',
          da: 'Automatisk optankning',
        }),
        topupAutoRenewDesc: say({
          en: 'We add it by itself when your credit runs low.',
          de: 'Wir laden von selbst auf, wenn Ihr Guthaben zur Neige geht.',
          nl: 'We waarderen vanzelf op als je tegoed bijna op is.',
          fr: 'Nous rechargeons tout seuls quand votre crédit baisse.',
          da: 'Vi tanker selv op, når din saldo er lav.',
        }),
        topUpCapLabel: say({
          en: 'At most each month',
          de: 'Höchstens im Monat',
          nl: 'Maximaal per maand',
          fr: 'Maximum par mois',
          da: 'Højst pr. måned',
        }),
        topUpCapDesc: say({
          en: 'We never top up more than this.',
          de: 'Mehr laden wir nie auf.',
          nl: 'Meer waarderen we nooit op.',
          fr: 'Nous ne rechargeons jamais plus.',
          da: 'Vi tanker aldrig mere op end det.',
        }),

        addVoucherCodeLabel: say({
          en: 'I have a voucher',
          de: 'Ich habe einen Gutschein',
          nl: 'Ik heb een kortingscode',
          fr: 'J’ai un code promo',
          da: 'Jeg har en rabatkode',
        }),
        voucherCodeLabel: say({
          en: 'Voucher',
          de: 'Gutschein',
          nl: 'Kortingscode',
          fr: 'Code promo',
          da: 'Rabatkode',
        }),
        enterVoucherCodeLabel: say({
          en: 'Enter the code',
          de: 'Code eingeben',
          nl: 'Vul de code in',
          fr: 'Saisissez le code',
          da: 'Indtast koden',
        }),
        applyVoucherLabel: say({ en: 'Apply', de: 'Einlösen', nl: 'Toepassen', fr: 'Appliquer', da: 'Brug' }),
        voucherCodeInvalidMessage: say({
          en: 'This code doesn’t work. Please check it.',
          de: 'Dieser Code gilt nicht. Bitte prüfen Sie ihn.',
          nl: 'Deze code werkt niet. Controleer hem even.',
          fr: 'Ce code ne marche pas. Vérifiez-le.',
          da: 'Koden virker ikke. Tjek den.',
        }),
        showPromotionName: true,
        expiredPromotionLabel: say({
          en: 'This offer has ended',
          de: 'Diese Aktion ist vorbei',
          nl: 'Deze actie is voorbij',
          fr: 'Cette offre est terminée',
          da: 'Tilbuddet er slut',
        }),
        percentageOffForLabel: say({
          en: '% off for',
          de: '% günstiger für',
          nl: '% korting voor',
          fr: '% de remise pendant',
          da: '% rabat i',
        }),
        monthsOnLabel: say({
          en: 'months on',
          de: 'Monate auf',
          nl: 'maanden op',
          fr: 'mois sur',
          da: 'måneder på',
        }),

        showDetailsLabel: say({ en: 'Details', de: 'Details', nl: 'Details', fr: 'Détails', da: 'Detaljer' }),
        removeLabel: say({ en: 'Remove', de: 'Entfernen', nl: 'Verwijderen', fr: 'Retirer', da: 'Fjern' }),
        hideViewDetailsPromoBanner: false,
        missingInfoLabel: say({
          en: 'We need a little more from you',
          de: 'Wir brauchen noch etwas von Ihnen',
          nl: 'We hebben nog iets van je nodig',
          fr: 'Il nous manque une information',
          da: 'Vi mangler lidt mere fra dig',
        }),
        boltonExpiryConfigs: {
          enableBoltonExpiryInfo: true,
          boltonExpiryInfo: say({
            en: 'Ends with your plan',
            de: 'Endet mit Ihrem Tarif',
            nl: 'Stopt met je bundel',
            fr: 'Se termine avec votre forfait',
            da: 'Udløber med din pakke',
          }),
          tooltipText: say({
            en: 'What’s left can’t be carried over.',
            de: 'Was übrig ist, wird nicht mitgenommen.',
            nl: 'Wat over is, neem je niet mee.',
            fr: 'Ce qui reste n’est pas reporté.',
            da: 'Resten kan ikke flyttes med.',
          }),
          tooltipBgColor: '#24243d',
          tooltipTextColor: '#ffffff',
        },
        autoRenewLabel: say({
          en: 'Renew automatically',
          de: 'Automatisch verlängern',
          nl: 'Automatisch verlengen',
          fr: 'Renouveler automatiquement',
          da: 'Forny automatisk',
        }),
        prepaidAutoRenewDesc: say({
          en: 'Your plan starts anew when it ends. Switch this off whenever you like.',
          de: 'Ihr Tarif beginnt von vorn, wenn er endet. Das können Sie jederzeit abschalten.',
          nl: 'Je bundel begint opnieuw als hij afloopt. Zet dit uit wanneer je wilt.',
          fr: 'Votre forfait repart à son terme. Désactivez quand vous voulez.',
          da: 'Din pakke starter forfra, når den slutter. Slå det fra, når du vil.',
        }),
        postpaidAutoRenewDesc: say({
          en: 'Your contract goes on month by month.',
          de: 'Ihr Vertrag läuft Monat für Monat weiter.',
          nl: 'Je abonnement loopt maand na maand door.',
          fr: 'Votre contrat continue de mois en mois.',
          da: 'Din aftale fortsætter måned for måned.',
        }),
        autoRenewBoltonDescription: say({
          en: 'Renews together with your plan.',
          de: 'Verlängert sich zusammen mit Ihrem Tarif.',
          nl: 'Wordt samen met je bundel verlengd.',
          fr: 'Se renouvelle avec votre forfait.',
          da: 'Fornyes sammen med din pakke.',
        }),

        deleteCartItemTitle: say({
          en: 'Remove this?',
          de: 'Das entfernen?',
          nl: 'Dit verwijderen?',
          fr: 'Retirer cet article ?',
          da: 'Fjern denne?',
        }),
        deleteCartItemDesc: say({
          en: 'You can add it again at any time.',
          de: 'Sie können es jederzeit wieder hinzufügen.',
          nl: 'Je kunt het altijd weer toevoegen.',
          fr: 'Vous pourrez l’ajouter à nouveau.',
          da: 'Du kan altid tilføje den igen.',
        }),
        deleteCartItemNoButtonLabel: say({
          en: 'Keep it',
          de: 'Behalten',
          nl: 'Houden',
          fr: 'Garder',
          da: 'Behold',
        }),
        deleteCartItemYesButtonLabel: say({
          en: 'Remove',
          de: 'Entfernen',
          nl: 'Verwijderen',
          fr: 'Retirer',
          da: 'Fjern',
        }),

        grandTotalLabel: say({
          en: 'To pay now',
          de: 'Jetzt zu zahlen',
          nl: 'Nu te betalen',
          fr: 'À payer maintenant',
          da: 'At betale nu',
        }),
        yourOrderOneTimeActivationFeeLabel: say({
          en: 'Activation, once',
          de: 'Anschlusspreis, einmalig',
          nl: 'Aansluitkosten, eenmalig',
          fr: 'Mise en service, une fois',
          da: 'Oprettelse, én gang',
        }),
        yourOrderOneTimeActivationFeeValue: String(fee),
        yourOrderPromotionFeeLabel: say({
          en: 'With your discount',
          de: 'Mit Ihrem Rabatt',
          nl: 'Met je korting',
          fr: 'Avec votre remise',
          da: 'Med din rabat',
        }),
        yourOrderPromotionExpirationLabel: say({
          en: 'After that',
          de: 'Danach',
          nl: 'Daarna',
          fr: 'Ensuite',
          da: 'Derefter',
        }),
        consentLabel: `<p>${say({ en: 'Tell me about offers by e-mail. I can stop this at any time.', de: 'Informieren Sie mich per E-Mail über Angebote. Das kann ich jederzeit beenden.', nl: 'Mail me over aanbiedingen. Ik kan dat altijd stoppen.', fr: 'Informez-moi des offres par e-mail. Je peux arrêter quand je veux.', da: 'Send mig tilbud på e-mail. Jeg kan altid stoppe det.' })}</p>`,
        termsAndConditionsLabel: `<p>${say({
          en: `By paying you agree to our <a href="${link(about, 'terms')}">terms</a>. How we treat your data: <a href="${link(about, 'privacy')}">privacy</a>.`,
          de: `Mit der Zahlung stimmen Sie unseren <a href="${link(about, 'terms')}">AGB</a> zu. So gehen wir mit Ihren Daten um: <a href="${link(about, 'privacy')}">Datenschutz</a>.`,
          nl: `Door te betalen ga je akkoord met onze <a href="${link(about, 'terms')}">voorwaarden</a>. Zo gaan we om met je gegevens: <a href="${link(about, 'privacy')}">privacy</a>.`,
          fr: `En payant, vous acceptez nos <a href="${link(about, 'terms')}">conditions</a>. Vos données : <a href="${link(about, 'privacy')}">confidentialité</a>.`,
          da: `Når du betaler, accepterer du vores <a href="${link(about, 'terms')}">vilkår</a>. Sådan behandler vi dine data: <a href="${link(about, 'privacy')}">privatliv</a>.`,
        })}</p>`,
        freeOrderLabel: say({
          en: 'Order for free',
          de: 'Kostenlos bestellen',
          nl: 'Gratis bestellen',
          fr: 'Commander gratuitement',
          da: 'Bestil gratis',
        }),
        ctaContinueLabel: say({ en: 'Continue', de: 'Weiter', nl: 'Verder', fr: 'Continuer', da: 'Fortsæt' }),
        paymentButtonLabel: pay,
        contractSummary: say({
          en: 'Contract summary',
          de: 'Vertragszusammenfassung',
          nl: 'Contractsamenvatting',
          fr: 'Récapitulatif contractuel',
          da: 'Aftaleresumé',
        }),
        contractSummaryPdfRootPath: `/content/dam/tuvora/markets/${country.toLowerCase()}/legal-files/contract-summary`,

        payWithNextInvoice: {
          enabled: country === 'DE' || country === 'NL',
          button: {
            label: say({
              en: 'Put it on my next bill',
              de: 'Auf die nächste Rechnung',
              nl: 'Zet het op mijn volgende rekening',
              fr: 'Sur ma prochaine facture',
              da: 'Sæt det på næste regning',
            }),
          },
          alert: {
            text: say({
              en: 'You pay it with your next bill.',
              de: 'Sie zahlen es mit der nächsten Rechnung.',
              nl: 'Je betaalt het met je volgende rekening.',
              fr: 'Vous le payez avec votre prochaine facture.',
              da: 'Du betaler det med din næste regning.',
            }),
          },
        },
        duplicatePurchaseWarningModel: {
          enabled: true,
          timeWindowHours: 24,
          title: say({
            en: 'Twice on purpose?',
            de: 'Absichtlich zweimal?',
            nl: 'Bewust twee keer?',
            fr: 'Deux fois, exprès ?',
            da: 'To gange med vilje?',
          }),
          description: say({
            en: 'You bought the same in the last {0} hours.',
            de: 'Dasselbe haben Sie in den letzten {0} Stunden schon gekauft.',
            nl: 'Je hebt dit in de afgelopen {0} uur al gekocht.',
            fr: 'Vous avez acheté la même chose ces {0} dernières heures.',
            da: 'Du har købt det samme inden for de seneste {0} timer.',
          }),
          icon: icon('alert'),
          continueCta: {
            text: say({
              en: 'Yes, buy again',
              de: 'Ja, noch einmal kaufen',
              nl: 'Ja, koop opnieuw',
              fr: 'Oui, acheter encore',
              da: 'Ja, køb igen',
            }),
          },
          cancelCta: {
            text: say({
              en: 'No, go back',
              de: 'Nein, zurück',
              nl: 'Nee, terug',
              fr: 'Non, retour',
              da: 'Nej, tilbage',
            }),
          },
        },
        callCreditFields: {
          CCPaymentButtonLabel: say({
            en: 'Pay with my credit',
            de: 'Mit Guthaben bezahlen',
            nl: 'Betaal met mijn tegoed',
            fr: 'Payer avec mon crédit',
            da: 'Betal med min saldo',
          }),
          CCPopupHeading: say({
            en: 'Your credit can’t pay this',
            de: 'Das geht nicht mit Guthaben',
            nl: 'Dit kan niet met je tegoed',
            fr: 'Votre crédit ne peut pas payer cela',
            da: 'Din saldo kan ikke betale det',
          }),
          CCInsufficientBalancePopupDescription: say({
            en: 'There isn’t enough on your account. Top up, or pay another way.',
            de: 'Ihr Guthaben reicht nicht. Laden Sie auf, oder zahlen Sie anders.',
            nl: 'Je tegoed is te laag. Waardeer op of betaal anders.',
            fr: 'Votre crédit est insuffisant. Rechargez ou payez autrement.',
            da: 'Der er ikke nok på din saldo. Tank op, eller betal på en anden måde.',
          }),
          CCPostpaidBundleExistErrorDescription: say({
            en: 'Contracts can’t be paid from credit.',
            de: 'Verträge können Sie nicht mit Guthaben bezahlen.',
            nl: 'Abonnementen betaal je niet met tegoed.',
            fr: 'Les forfaits avec engagement ne se paient pas avec le crédit.',
            da: 'Abonnementer kan ikke betales med saldoen.',
          }),
          CCPromoAppliedPopupDescription: say({
            en: 'Discounted offers can’t be paid from credit.',
            de: 'Rabattierte Angebote können Sie nicht mit Guthaben bezahlen.',
            nl: 'Aanbiedingen met korting betaal je niet met tegoed.',
            fr: 'Les offres remisées ne se paient pas avec le crédit.',
            da: 'Tilbud med rabat kan ikke betales med saldoen.',
          }),
          CCInsufficientBalancePopupManageButtonLabel: say({
            en: 'Top up',
            de: 'Aufladen',
            nl: 'Opwaarderen',
            fr: 'Recharger',
            da: 'Tank op',
          }),
          CCInsufficientBalancePopupBackButtonLabel: say({
            en: 'Back',
            de: 'Zurück',
            nl: 'Terug',
            fr: 'Retour',
            da: 'Tilbage',
          }),
        },
      }),
      component('alert-banner', {
        icon: icon('esim'),
        title: say({
          en: 'Before you install your eSIM',
          de: 'Bevor Sie Ihre eSIM installieren',
          nl: 'Voor je je eSIM installeert',
          fr: 'Avant d’installer votre eSIM',
          da: 'Før du installerer dit eSIM',
        }),
        warningMessage: say({
          en: 'Your phone has to support eSIM and be free of a network lock.',
          de: 'Ihr Handy muss eSIM unterstützen und darf keine Netzsperre haben.',
          nl: 'Je telefoon moet eSIM ondersteunen en mag geen simlock hebben.',
          fr: 'Votre téléphone doit accepter l’eSIM et ne pas être verrouillé.',
          da: 'Din telefon skal kunne bruge eSIM og må ikke være låst til et netværk.',
        }),
      }),
      // In the Netherlands the same page closes a contract.
      ...(country === 'NL' ? dutchReview(about) : []),
    ],
  );
};
