import type { Feature, PageContext } from '@sandbox/core/feature';
import { page } from '@sandbox/core/pages';
import { streetsOf } from '@sandbox/core/streets';
import { contractSteps, dutchSigner } from '../contracts/dutchPages';
import { orderSteps } from '../site/journey';
import { sitemap } from '../site/sitemap';
import { emptyCart } from './emptyCart';
import { eSimAlert } from './eSimAlert';
import { orderDetails } from './orderDetailsPage';
import { personForm } from './personForm';

/** In Denmark the town of a typed address is picked from those that the search knows. */
const danishCities = ({ say }: PageContext) => ({
  cityPlaceholder: say(['Choose a town', 'Ort wählen', 'Kies een plaats', 'Choisir une ville', 'Vælg en by']),
  cities: [...new Set(streetsOf.DK.map(({ city }) => city))].map((name, key) => ({ key, name, value: name })),
});

export const personalDetails = (about: PageContext) =>
  page(about.say(['Your order', 'Ihre Bestellung', 'Je bestelling', 'Votre commande', 'Din bestilling']), [
    about.country === 'NL' ? contractSteps(about, 0) : orderSteps(about, 0),
    eSimAlert(about),
    personForm(about, about.country === 'DK' ? danishCities(about) : {}),
    // The Netherlands ask for the signer of a contract here, too.
    ...(about.country === 'NL' ? dutchSigner(about) : []),
  ]);

/** From the basket to the payment. */
export const checkoutPages: Feature = {
  pages: {
    'cart/empty-cart': emptyCart,
    [sitemap.cart[0]]: (about) => orderDetails(about, about.country === 'NL'),
    'cart/personal-details': personalDetails,
    // The Dutch site has its own address for it.
    'cart/prepaid-order-details': (about) => orderDetails(about),
  },
};
