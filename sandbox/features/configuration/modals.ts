/*
 * Builds the dialogs for refused purchases, failed SIM swaps, ending or keeping an add-on, and a
 * bank account changed too often. Small button sets are made first, then the add-on dialogs and
 * the part shared by failed swaps, and last the tree that the app reads, sorted by flow and then
 * by reason. Each call builds its own objects from the page, but within one result several dialogs
 * refer to the same button or dialog object. Texts are in the order English, German, Dutch,
 * French, Danish that `say` is given elsewhere.
 */
import type { PageContext } from '@sandbox/core/feature';
import type { GlobalConfiguration } from '@/content/configJs';
import { link } from '../site/sitemap';
import { words } from '../site/words';

/** What the app says over a page when a purchase can't go on, or before something is ended. */
export function modals(page: PageContext) {
  // `page` is kept whole beside `say`, because `link` needs the page as well as the target.
  const { say } = page;
  // For dialogs that leave the customer nothing to do elsewhere: the monthly limit, an add-on that
  // is already running, and a contract together with a top-up. All of them hold this same object,
  // so a change to it reaches each one.
  const close = { continue: { label: say(['OK', 'OK', 'Oké', 'OK', 'OK']), link: '' } };
  // Makes a button set with a single `continue` button. The label must already be translated,
  // since it is passed on as it is; the target is turned into an address for this page by `link`.
  // Its type is taken from the second parameter of `link`, so a target that `link` doesn't accept
  // fails to compile here, with no second list of pages to maintain.
  const to = (label: string, target: Parameters<typeof link>[1]) => ({
    continue: { label, link: link(page, target) },
  });
  const toPlans = to(
    say(['See plans', 'Tarife ansehen', 'Bekijk bundels', 'Voir les forfaits', 'Se pakker']),
    // The button hands on no address, so it leads to a page that needs none.
    'shop',
  );
  // Used by the blocked purchase and the unusual usage dialogs as it is, and by the failed SIM
  // swaps through a copy with one more field. A new label or target therefore shows in all of
  // them.
  const toHelp = to(
    say(['Contact us', 'Kontakt', 'Neem contact op', 'Nous contacter', 'Kontakt os']),
    'contact',
  );
  // Only the dialog for an add-on that is already in the basket uses this, where the basket is the
  // place to carry on with the order.
  const toCart = to(
    say(['Go to my basket', 'Zum Warenkorb', 'Naar mijn winkelmand', 'Voir mon panier', 'Gå til kurven']),
    'cart',
  );

  // Kept apart from the tree because two flows need the same dialogs: `unlimitedOnDemandFlow`
  // takes this object itself, and `renewableAddonFlow` spreads it and adds two confirmations of
  // its own. A dialog added here appears in both. The spread is shallow, so the inner dialogs are
  // shared and not copied; to word one differently for a single flow, override its key after the
  // spread instead of changing it in place. Text and button belong together: the one about a
  // missing plan leads to the plans, the one about paused add-ons to the team.
  const addonModals = {
    boltonLimitReachedModal: {
      title: say([
        'That’s all for this month',
        'Mehr geht diesen Monat nicht',
        'Meer kan deze maand niet',
        'C’est le maximum ce mois-ci',
        'Ikke flere i denne måned',
      ]),
      description: say([
        'You’ve had this add-on as often as you can in one month. From the first of next month you can add it again.',
        'Sie haben dieses Extra so oft gebucht, wie es in einem Monat geht. Ab dem nächsten Ersten geht es wieder.',
        'Je hebt deze extra al zo vaak gekocht als in een maand kan. Vanaf de eerste van de volgende maand kan het weer.',
        'Vous avez pris cette option autant de fois que possible en un mois. Vous pourrez la reprendre dès le premier du mois prochain.',
        'Du har købt dette tilvalg så mange gange, som du kan på en måned. Fra den 1. i næste måned kan du købe det igen.',
      ]),
      buttons: close,
    },
    invalidParentProductModal: {
      title: say([
        'First a plan, then the add-on',
        'Erst der Tarif, dann das Extra',
        'Eerst een bundel, dan de extra',
        'D’abord un forfait, puis l’option',
        'Først en pakke, så tilvalget',
      ]),
      description: say([
        'This add-on belongs to a plan that your number doesn’t have.',
        'Dieses Extra gehört zu einem Tarif, den Ihre Nummer nicht hat.',
        'Deze extra hoort bij een bundel die je nummer niet heeft.',
        'Cette option complète un forfait que votre numéro n’a pas.',
        'Det her tilvalg hører til en pakke, som dit nummer ikke har.',
      ]),
      buttons: toPlans,
    },
    suspiciousActivitiesModal: {
      title: say([
        'Let’s have a quick word',
        'Sprechen wir kurz miteinander',
        'Laten we even overleggen',
        'Parlons-en un instant',
        'Lad os lige tale sammen',
      ]),
      description: say([
        'Your number used far more than usual. To protect you from surprises we paused add-ons. Our team can switch them on again.',
        'Ihre Nummer hat viel mehr verbraucht als sonst. Zu Ihrem Schutz sind Extras gerade gesperrt. Unser Team schaltet sie wieder frei.',
        'Je nummer heeft veel meer gebruikt dan normaal. Om je te beschermen staan extra’s even uit. Ons team zet ze weer aan.',
        'Votre numéro a consommé bien plus que d’habitude. Pour vous protéger, les options sont en pause. Notre équipe peut les réactiver.',
        'Dit nummer har brugt langt mere end normalt. For at beskytte dig er tilvalg sat på pause. Vores team kan åbne for dem igen.',
      ]),
      buttons: toHelp,
    },
    addonAlreadyInCartModal: {
      title: say([
        'Already in your basket',
        'Schon im Warenkorb',
        'Zit al in je winkelmand',
        'Déjà dans votre panier',
        'Ligger allerede i kurven',
      ]),
      description: say([
        'You can buy this add-on only once per order.',
        'Dieses Extra können Sie nur einmal je Bestellung kaufen.',
        'Je kunt deze extra maar één keer per bestelling kopen.',
        'Vous ne pouvez prendre cette option qu’une fois par commande.',
        'Du kan kun købe tilvalget én gang pr. ordre.',
      ]),
      buttons: toCart,
    },
    addonAlreadySubscribedModal: {
      title: say([
        'You already have this one',
        'Das haben Sie schon',
        'Deze heb je al',
        'Vous l’avez déjà',
        'Den har du allerede',
      ]),
      description: say([
        'This add-on renews automatically every month. There’s nothing you need to do.',
        'Dieses Extra verlängert sich jeden Monat von selbst. Sie müssen nichts tun.',
        'Deze extra wordt elke maand vanzelf verlengd. Je hoeft niets te doen.',
        'Cette option se renouvelle automatiquement chaque mois. Vous n’avez rien à faire.',
        'Tilvalget fornyes automatisk hver måned. Du skal ikke gøre noget.',
      ]),
      buttons: close,
    },
  };

  // The same words stand on opposite buttons: `cancel` when the customer is asked about ending an
  // add-on, `continue` when asked about keeping it after all. In both dialogs `continue` agrees to
  // the question in the title, so the label moves and the roles stay.
  const keep = say(words.keep);
  // What a failed SIM and a failed eSIM swap have in common; each adds only its title. It is
  // spread after that title, so a `title` put in here would win over both. The contact button is
  // spread into a new object before `appNavigationType` is added, which keeps that field out of
  // `toHelp`, and so out of the other dialogs that use it.
  const swapFailed = {
    description: say([
      'Nothing was ordered. Please try again later, or ask our team.',
      'Es wurde nichts bestellt. Versuchen Sie es später noch einmal, oder fragen Sie unser Team.',
      'Er is niets besteld. Probeer het later opnieuw, of vraag het ons team.',
      'Rien n’a été commandé. Réessayez plus tard ou contactez notre équipe.',
      'Der er ikke bestilt noget. Prøv igen senere, eller spørg vores team.',
    ]),
    buttons: { continue: { ...toHelp.continue, appNavigationType: 'kontakt-kundenservice.html' } },
  };

  // The keys are what the app looks up, first the flow and then the reason, so renaming one here
  // needs the same change in the app's type. {0} in the two add-on confirmations stays in the text
  // as a placeholder for a date: with 31 May the first reads 'You can use it until 31 May.' The
  // button that ends an add-on has a label but no link, unlike those made by `to`. The bank
  // account text is the only description here wrapped in a paragraph tag; the others are plain
  // text.
  return {
    modals: {
      purchaseEligibilityFlow: {
        blocked: {
          title: say([
            'We can’t sell you this right now',
            'Das können wir Ihnen gerade nicht verkaufen',
            'Dit kunnen we je nu niet verkopen',
            'Nous ne pouvons pas vous vendre cela pour le moment',
            'Det kan vi ikke sælge dig lige nu',
          ]),
          description: say([
            'Purchases are paused for your number. Your plan continues, and our team will tell you more.',
            'Für Ihre Nummer sind Käufe gerade gesperrt. Ihr Tarif läuft weiter, und unser Team sagt Ihnen gerne mehr.',
            'Aankopen staan voor je nummer op pauze. Je bundel loopt door, en ons team vertelt je graag meer.',
            'Les achats sont suspendus pour votre numéro. Votre forfait continue et notre équipe vous en dira plus.',
            'Køb er sat på pause for dit nummer. Din pakke kører videre, og vores team fortæller dig gerne mere.',
          ]),
          buttons: toHelp,
        },
      },
      unlimitedOnDemandFlow: addonModals,
      renewableAddonFlow: {
        ...addonModals,
        cancelConfirmationModal: {
          title: say([
            'End this add-on?',
            'Dieses Extra beenden?',
            'Deze extra stopzetten?',
            'Arrêter cette option ?',
            'Stop dette tilvalg?',
          ]),
          description: say([
            'You can use it until {0}. After that it no longer renews.',
            'Sie können es bis zum {0} nutzen. Danach verlängert es sich nicht mehr.',
            'Je kunt hem gebruiken tot {0}. Daarna wordt hij niet meer verlengd.',
            'Vous en profitez jusqu’au {0}. Ensuite, elle ne se renouvelle plus.',
            'Du kan bruge det til {0}. Derefter fornyes det ikke.',
          ]),
          buttons: {
            continue: {
              label: say(['End it', 'Beenden', 'Stoppen', 'Arrêter', 'Stop']),
            },
            cancel: { label: keep },
          },
        },
        undoCancellationConfirmationModal: {
          title: say([
            'Keep this add-on after all?',
            'Dieses Extra doch behalten?',
            'Deze extra toch houden?',
            'Finalement, garder cette option ?',
            'Behold tilvalget alligevel?',
          ]),
          description: say([
            'It will renew on {0}, as before.',
            'Es verlängert sich dann wie bisher am {0}.',
            'Hij wordt dan zoals altijd verlengd op {0}.',
            'Elle se renouvellera le {0}, comme avant.',
            'Så fornyes det den {0} ligesom før.',
          ]),
          buttons: {
            continue: { label: keep },
            cancel: {
              label: say([
                'Let it end',
                'Auslaufen lassen',
                'Laten aflopen',
                'Laisser finir',
                'Lad det stoppe',
              ]),
            },
          },
        },
      },
      genericFailureReasonsFlow: {
        postpaidAndTopupNotAllowed: {
          title: say([
            'One at a time, please.',
            'Bitte eins nach dem anderen.',
            'Een voor een, graag.',
            'Une chose à la fois.',
            'Én ting ad gangen.',
          ]),
          description: say([
            'A contract and a top-up can’t share a basket. Check out with one, then add the other.',
            'Vertrag und Aufladung passen nicht in einen Warenkorb. Schließen Sie eines ab, dann das andere.',
            'Een abonnement en een opwaardering passen niet in één winkelmand. Reken eerst het ene af en dan het andere.',
            'Un forfait avec engagement et une recharge ne vont pas dans le même panier. Réglez l’un, puis ajoutez l’autre.',
            'Et abonnement og en optankning kan ikke ligge i samme kurv. Betal det ene, og tilføj så det andet.',
          ]),
          buttons: close,
        },
        simswapFlowError: {
          title: say([
            'We couldn’t replace your SIM',
            'Wir konnten Ihre SIM-Karte nicht ersetzen',
            'We konden je simkaart niet vervangen',
            'Impossible de remplacer votre carte SIM',
            'Vi kunne ikke erstatte dit SIM-kort',
          ]),
          ...swapFailed,
        },
        esimswapFlowError: {
          title: say([
            'We couldn’t set up your eSIM',
            'Wir konnten Ihre eSIM nicht einrichten',
            'We konden je eSIM niet instellen',
            'Impossible de configurer votre eSIM',
            'Vi kunne ikke oprette dit eSIM',
          ]),
          ...swapFailed,
        },
      },
      paymentMethodsFlow: {
        limitReachedModal: {
          title: say(words.tooMany),
          description: `<p>${say([
            'Your bank account can be changed again tomorrow.',
            'Morgen können Sie Ihr Bankkonto wieder ändern.',
            'Morgen kun je je bankrekening weer wijzigen.',
            'Vous pourrez modifier votre compte bancaire demain.',
            'Du kan skifte bankkonto igen i morgen.',
          ])}</p>`,
          buttons: to(say(words.toDashboard), 'dashboard'),
        },
      },
    },
  } satisfies Partial<GlobalConfiguration>;
}
