import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { dutchSigner } from '../contractPages/dutchPages';
import { orderSteps } from '../journey';
import { icon } from '../pictures/pictures';
import { link, linkValue, sitemap } from '../sitemap';
import { words } from '../words';
import { emptyCart } from './emptyCart';
import { orderDetails } from './orderDetailsPage';
import { personForm } from './personForm';

const orderSubmitted = (about: PageContext) => {
  const { say } = about;
  const thanks = say(words.thanks);
  const number = say([
    'Your order number is {0}.',
    'Ihre Bestellnummer ist {0}.',
    'Je bestelnummer is {0}.',
    'Votre numéro de commande est {0}.',
    'Dit ordrenummer er {0}.',
  ]);
  const toDashboard = say(words.toDashboard);
  return page(thanks, [
    orderSteps(about, 2),
    component('confirmationmessage', {
      title: thanks,
      orderIdTitle: thanks,
      orderIdSubtitle: number,
      planChangeSubtitle: say([
        'Your plan changes from {1} to {2}.',
        'Ihr Tarif wechselt von {1} zu {2}.',
        'Je bundel wijzigt van {1} naar {2}.',
        'Votre forfait passe de {1} à {2}.',
        'Din pakke skifter fra {1} til {2}.',
      ]),
      dashboardButtonLabel: toDashboard,
      eSimConfigs: {
        ...about.sayAll({
          eSimReplacementActivationTitle: [
            '<p>Your eSIM is on</p>',
            '<p>Ihre eSIM ist aktiv</p>',
            '<p>Je eSIM is actief</p>',
            '<p>Votre eSIM est active</p>',
            '<p>Dit eSIM er aktivt</p>',
          ],
          eSimReplacementActivationDesc: [
            '<p>You can throw the old SIM away.</p>',
            '<p>Die alte SIM können Sie wegwerfen.</p>',
            '<p>Je oude simkaart kan weg.</p>',
            '<p>Vous pouvez jeter l’ancienne SIM.</p>',
            '<p>Du kan smide det gamle kort ud.</p>',
          ],
        }),
        eSimJourneyTitle: say([
          'Your eSIM is ready',
          'Ihre eSIM ist bereit',
          'Je eSIM is klaar',
          'Votre eSIM est prête',
          'Dit eSIM er klar',
        ]),
        eSimJourneyDesc: say([
          'We’ve sent you an e-mail that sets it up.',
          'Wir haben Ihnen eine E-Mail geschickt, mit der Sie sie einrichten.',
          'We hebben je een e-mail gestuurd om hem in te stellen.',
          'Un e-mail vous guide pour l’installer.',
          'Vi har sendt dig en e-mail, der sætter det op.',
        ]),
        eSimReplacementDesc: say([
          'It replaces your old SIM within the hour.',
          'Sie ersetzt Ihre alte SIM in einer Stunde.',
          'Hij vervangt je oude simkaart binnen een uur.',
          'Elle remplace votre ancienne SIM d’ici une heure.',
          'Det erstatter dit gamle SIM-kort inden for en time.',
        ]),
      },
      customerServiceCta: {
        label: say(['Any questions?', 'Noch Fragen?', 'Nog vragen?', 'Des questions ?', 'Spørgsmål?']),
        link: link(about, 'contact'),
        appNavigationLink: linkValue('contact'),
      },
      disableAppBottomTabHighlight: false,
    }),
  ]);
};

const personalDetails = (about: PageContext) =>
  page(about.say(['Your details', 'Ihre Daten', 'Jouw gegevens', 'Vos coordonnées', 'Dine oplysninger']), [
    orderSteps(about, 0),
    personForm(about),
    // The Netherlands ask for the signer of a contract here, too.
    ...(about.country === 'NL' ? dutchSigner(about) : []),
  ]);

const planWaits = (about: PageContext) =>
  page(about.say(words.thanks), [
    component(
      'confirmationmessage',
      about.sayAll({
        orderIdTitle: [
          'Your next plan is ready',
          'Ihr nächster Tarif steht bereit',
          'Je volgende bundel staat klaar',
          'Votre prochain forfait est prêt',
          'Din næste pakke er klar',
        ],
        orderIdSubtitle: [
          'It starts when the current one ends.',
          'Er beginnt, wenn der jetzige endet.',
          'Hij begint als de huidige stopt.',
          'Il commence à la fin de l’actuel.',
          'Den starter, når den nuværende slutter.',
        ],
        dashboardButtonLabel: words.toDashboard,
      }),
    ),
  ]);

const orderFailed = (about: PageContext) => {
  const title = about.say([
    'Not ordered',
    'Nicht bestellt',
    'Niet besteld',
    'Commande non passée',
    'Ikke bestilt',
  ]);
  const text = about.say([
    'The payment didn’t go through. Nothing was charged, and your basket is still full.',
    'Die Zahlung hat nicht geklappt. Es wurde nichts abgebucht, und Ihr Warenkorb ist noch voll.',
    'De betaling is niet gelukt. Er is niets afgeschreven en je winkelmand is nog vol.',
    'Le paiement n’a pas abouti. Rien n’a été débité, et votre panier est intact.',
    'Betalingen gik ikke igennem. Intet er trukket, og din kurv er stadig fuld.',
  ]);
  return page(title, [
    component('failedorder', {
      errorMessage: title,
      errorBody: `<p>${text}</p>`,
      dashboardButtonLabel: about.say(words.toDashboard),
      secondary: { icon: icon('alert'), title, subTitle: text },
    }),
  ]);
};

/** From the basket to the thank-you. */
export const checkoutPages: Feature = {
  pages: {
    'cart/empty-cart': emptyCart,
    [sitemap.cart[0]]: orderDetails,
    'cart/personal-details': personalDetails,
    'cart/order-submitted': orderSubmitted,
    'cart/queuedOrderSubmitted': planWaits,
    'roveriri/order-failed': orderFailed,
    // The Dutch site has its own addresses for these.
    'cart/prepaid-order-details': orderDetails,
    'cart/prepaid-details/order-submitted': orderSubmitted,
  },
};
