import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { picture } from '../pictures/pictures';
import { link } from '../sitemap';

/** What the app says over a page when a purchase can't go on, or before something is ended. */
export function modals(page: PageContext) {
  const { say } = page;
  const close = { continue: { label: say({ en: 'OK', de: 'OK', nl: 'Oké', fr: 'OK', da: 'OK' }), link: '' } };
  const to = (label: string, target: Parameters<typeof link>[1]) => ({
    continue: { label, link: link(page, target) },
  });
  const toPlans = to(
    say({
      en: 'See plans',
      de: 'Tarife ansehen',
      nl: 'Bekijk bundels',
      fr: 'Voir les forfaits',
      da: 'Se pakker',
    }),
    // The button hands on no address, so it leads to a page that needs none.
    'shop',
  );
  const toHelp = to(
    say({ en: 'Contact us', de: 'Kontakt', nl: 'Neem contact op', fr: 'Nous contacter', da: 'Kontakt os' }),
    'contact',
  );
  const toCart = to(
    say({
      en: 'Go to my basket',
      de: 'Zum Warenkorb',
      nl: 'Naar mijn winkelmand',
      fr: 'Voir mon panier',
      da: 'Gå til kurven',
    }),
    'cart',
  );

  const addonModals = {
    boltonLimitReachedModal: {
      title: say({
        en: 'That’s all for this month',
        de: 'Mehr geht diesen Monat nicht',
        nl: 'Meer kan deze maand niet',
        fr: 'C’est le maximum ce mois-ci',
        da: 'Ikke flere i denne måned',
      }),
      description: say({
        en: 'You have this add-on as often as a month allows. From the first of next month you can add it again.',
        de: 'Sie haben dieses Extra so oft gebucht, wie es in einem Monat geht. Ab dem nächsten Ersten geht es wieder.',
        nl: 'Je hebt dit extraatje zo vaak als in een maand mag. Vanaf de eerste van de volgende maand kan het weer.',
        fr: 'Vous avez atteint le nombre d’options possible par mois. Vous pourrez en reprendre dès le premier du mois prochain.',
        da: 'Du har tilkøbt så mange, som en måned tillader. Fra den første i næste måned kan du tilkøbe igen.',
      }),
      buttons: close,
    },
    invalidParentProductModal: {
      title: say({
        en: 'First a plan, then the extra',
        de: 'Erst der Tarif, dann das Extra',
        nl: 'Eerst een bundel, dan het extraatje',
        fr: 'D’abord un forfait, puis l’option',
        da: 'Først en pakke, så det ekstra',
      }),
      description: say({
        en: 'This add-on tops up a plan, and your number has none at the moment.',
        de: 'Dieses Extra ergänzt einen Tarif, und Ihre Nummer hat gerade keinen.',
        nl: 'Dit extraatje hoort bij een bundel, en je nummer heeft er nu geen.',
        fr: 'Cette option complète un forfait, et votre numéro n’en a pas pour le moment.',
        da: 'Det her er et tilvalg til en pakke, og dit nummer har ingen lige nu.',
      }),
      buttons: toPlans,
    },
    suspiciousActivitiesModal: {
      title: say({
        en: 'Let’s have a quick word',
        de: 'Sprechen wir kurz miteinander',
        nl: 'Laten we even overleggen',
        fr: 'Parlons-en un instant',
        da: 'Lad os lige tale sammen',
      }),
      description: say({
        en: 'Your number used far more than usual. To protect you from surprises we paused add-ons. Our team can switch them on again.',
        de: 'Ihre Nummer hat viel mehr verbraucht als sonst. Zu Ihrem Schutz sind Extras gerade gesperrt. Unser Team schaltet sie wieder frei.',
        nl: 'Je nummer heeft veel meer gebruikt dan normaal. Om je te beschermen staan extraatjes even uit. Ons team zet ze weer aan.',
        fr: 'Votre numéro a consommé bien plus que d’habitude. Pour vous protéger, les options sont en pause. Notre équipe peut les réactiver.',
        da: 'Dit nummer har brugt langt mere end normalt. For at beskytte dig er tilvalg sat på pause. Vores team kan åbne for dem igen.',
      }),
      buttons: toHelp,
    },
    addonAlreadyInCartModal: {
      title: say({
        en: 'Already in your basket',
        de: 'Schon im Warenkorb',
        nl: 'Zit al in je winkelmand',
        fr: 'Déjà dans votre panier',
        da: 'Ligger allerede i kurven',
      }),
      description: say({
        en: 'You can buy this add-on once per order.',
        de: 'Dieses Extra können Sie einmal je Bestellung kaufen.',
        nl: 'Je kunt dit extraatje één keer per bestelling kopen.',
        fr: 'Vous pouvez prendre cette option une fois par commande.',
        da: 'Du kan købe tilvalget én gang pr. ordre.',
      }),
      buttons: toCart,
    },
    addonAlreadySubscribedModal: {
      title: say({
        en: 'You already have this one',
        de: 'Das haben Sie schon',
        nl: 'Deze heb je al',
        fr: 'Vous l’avez déjà',
        da: 'Den har du allerede',
      }),
      description: say({
        en: 'This add-on renews by itself every month. There’s nothing you need to do.',
        de: 'Dieses Extra verlängert sich jeden Monat von selbst. Sie müssen nichts tun.',
        nl: 'Dit extraatje wordt elke maand vanzelf verlengd. Je hoeft niets te doen.',
        fr: 'Cette option se renouvelle seule chaque mois. Vous n’avez rien à faire.',
        da: 'Tilvalget fornyes automatisk hver måned. Du skal ikke gøre noget.',
      }),
      buttons: close,
    },
  };

  const keep = say({ en: 'Keep it', de: 'Behalten', nl: 'Houden', fr: 'Garder', da: 'Behold' });
  const swapFailed = {
    description: say({
      en: 'Your number still works as before. Please try again later, or ask our team.',
      de: 'Ihre Nummer funktioniert wie bisher. Versuchen Sie es später noch einmal, oder fragen Sie unser Team.',
      nl: 'Je nummer werkt nog zoals altijd. Probeer het later opnieuw, of vraag het ons team.',
      fr: 'Votre numéro fonctionne comme avant. Réessayez plus tard ou contactez notre équipe.',
      da: 'Dit nummer virker som før. Prøv igen senere, eller spørg vores team.',
    }),
    image: { src: picture('failed') },
    buttons: { continue: { ...toHelp.continue, appNavigationType: 'kontakt-kundenservice.html' } },
  };

  return {
    modals: {
      purchaseEligibilityFlow: {
        blocked: {
          title: say({
            en: 'We can’t sell you this right now',
            de: 'Das können wir Ihnen gerade nicht verkaufen',
            nl: 'Dit kunnen we je nu niet verkopen',
            fr: 'Nous ne pouvons pas vous vendre cela pour le moment',
            da: 'Det kan vi ikke sælge dig lige nu',
          }),
          description: say({
            en: 'Purchases are paused for your number. Your plan runs on, and our team will tell you more.',
            de: 'Für Ihre Nummer sind Käufe gerade gesperrt. Ihr Tarif läuft weiter, und unser Team sagt Ihnen gerne mehr.',
            nl: 'Aankopen staan voor je nummer op pauze. Je bundel loopt door, en ons team vertelt je graag meer.',
            fr: 'Les achats sont suspendus pour votre numéro. Votre forfait continue et notre équipe vous en dira plus.',
            da: 'Køb er sat på pause for dit nummer. Din pakke kører videre, og vores team fortæller dig gerne mere.',
          }),
          buttons: toHelp,
        },
      },
      unlimitedOnDemandFlow: addonModals,
      renewableAddonFlow: {
        ...addonModals,
        cancelConfirmationModal: {
          title: say({
            en: 'End this add-on?',
            de: 'Dieses Extra beenden?',
            nl: 'Dit extraatje stoppen?',
            fr: 'Arrêter cette option ?',
            da: 'Stop dette tilvalg?',
          }),
          description: say({
            en: 'You can use it until {0}. After that it no longer renews.',
            de: 'Sie können es bis zum {0} nutzen. Danach verlängert es sich nicht mehr.',
            nl: 'Je kunt het gebruiken tot {0}. Daarna wordt het niet meer verlengd.',
            fr: 'Vous en profitez jusqu’au {0}. Ensuite, elle ne se renouvelle plus.',
            da: 'Du kan bruge det til {0}. Derefter fornyes det ikke.',
          }),
          buttons: {
            continue: {
              label: say({ en: 'End it', de: 'Beenden', nl: 'Stoppen', fr: 'Arrêter', da: 'Stop' }),
            },
            cancel: { label: keep },
          },
        },
        undoCancellationConfirmationModal: {
          title: say({
            en: 'Keep this add-on after all?',
            de: 'Dieses Extra doch behalten?',
            nl: 'Dit extraatje toch houden?',
            fr: 'Finalement, garder cette option ?',
            da: 'Behold tilvalget alligevel?',
          }),
          description: say({
            en: 'It will renew on {0}, as before.',
            de: 'Es verlängert sich dann wie bisher am {0}.',
            nl: 'Het wordt dan zoals altijd verlengd op {0}.',
            fr: 'Elle se renouvellera le {0}, comme avant.',
            da: 'Det fornyes så som før den {0}.',
          }),
          buttons: {
            continue: { label: keep },
            cancel: {
              label: say({
                en: 'Let it end',
                de: 'Auslaufen lassen',
                nl: 'Laten aflopen',
                fr: 'Laisser finir',
                da: 'Lad det stoppe',
              }),
            },
          },
        },
      },
      genericFailureReasonsFlow: {
        postpaidAndTopupNotAllowed: {
          title: say({
            en: 'One at a time, please.',
            de: 'Bitte eins nach dem anderen.',
            nl: 'Een voor een, graag.',
            fr: 'Une chose à la fois.',
            da: 'Én ting ad gangen.',
          }),
          description: say({
            en: 'A contract and a top-up can’t share a basket. Check out with one, then add the other.',
            de: 'Vertrag und Aufladung passen nicht in einen Warenkorb. Schließen Sie eines ab, dann das andere.',
            nl: 'Een abonnement en een opwaardering passen niet in één winkelmand. Reken eerst het ene af en dan het andere.',
            fr: 'Un forfait avec engagement et une recharge ne vont pas dans le même panier. Réglez l’un, puis ajoutez l’autre.',
            da: 'Et abonnement og en optankning kan ikke ligge i samme kurv. Betal det ene, og tilføj så det andet.',
          }),
          buttons: close,
        },
        simswapFlowError: {
          title: say({
            en: 'We couldn’t replace your SIM',
            de: 'Wir konnten Ihre SIM-Karte nicht ersetzen',
            nl: 'We konden je simkaart niet vervangen',
            fr: 'Impossible de remplacer votre carte SIM',
            da: 'Vi kunne ikke erstatte dit SIM-kort',
          }),
          ...swapFailed,
        },
        esimswapFlowError: {
          title: say({
            en: 'We couldn’t set up your eSIM',
            de: 'Wir konnten Ihre eSIM nicht einrichten',
            nl: 'We konden je eSIM niet instellen',
            fr: 'Impossible de configurer votre eSIM',
            da: 'Vi kunne ikke oprette dit eSIM',
          }),
          ...swapFailed,
        },
      },
      paymentMethodsFlow: {
        limitReachedModal: {
          title: say({
            en: 'Your wallet is full',
            de: 'Ihre Zahlungsarten sind voll',
            nl: 'Je portemonnee is vol',
            fr: 'Votre portefeuille est plein',
            da: 'Din tegnebog er fuld',
          }),
          description: `<p>${say({
            en: 'You can save up to five payment methods. Delete one you no longer use first.',
            de: 'Sie können bis zu fünf Zahlungsarten speichern. Löschen Sie zuerst eine, die Sie nicht mehr nutzen.',
            nl: 'Je kunt tot vijf betaalmethoden bewaren. Verwijder eerst een die je niet meer gebruikt.',
            fr: 'Vous pouvez enregistrer cinq moyens de paiement. Supprimez d’abord celui que vous n’utilisez plus.',
            da: 'Du kan gemme op til fem betalingsmåder. Slet først en, du ikke bruger mere.',
          })}</p>`,
          buttons: close,
        },
      },
    },
  } satisfies Partial<GlobalConfiguration>;
}
