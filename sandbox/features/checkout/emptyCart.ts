import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { picture } from '../pictures/pictures';
import { cardTexts } from '../shop/blocks';
import { offersOf } from '../shop/offerDetail';
import { link, linkValue } from '../sitemap';

const words = {
  nothing: [
    'Nothing in here yet',
    'Hier ist noch nichts drin',
    'Hier zit nog niets in',
    'Rien ici pour le moment',
    'Her er ikke noget endnu',
  ],
  lookAround: [
    'These are the ones our customers like most.',
    'Diese hier mögen unsere Kunden am liebsten.',
    'Deze kiezen onze klanten het liefst.',
    'Voici celles que nos clients préfèrent.',
    'Dem her er vores kunder gladest for.',
  ],
} as const;

/** Plans and add-ons in tabs, for a basket or a dashboard with nothing in it. */
export const shopCard = (about: PageContext) => {
  const { country, say } = about;
  const [nothing, lookAround] = [say(words.nothing), say(words.lookAround)];
  const plans = say(['Plans', 'Tarife', 'Bundels', 'Forfaits', 'Pakker']);
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  const yearly = country === 'GB' ? offersOf(about, { ...prepaid, months: 12 }) : [];
  return component('emptycart', {
    showUserType: [''],
    hideUserType: ['no_one'],
    ...cardTexts(about),
    variant: 'secondary',
    emptyBasketText: nothing,
    goBackText: lookAround,
    shopBuyLabel: say([
      'Find your plan',
      'Finden Sie Ihren Tarif',
      'Vind je bundel',
      'Trouvez votre forfait',
      'Find din pakke',
    ]),
    cartDescription: lookAround,
    buyPlanLabel: say(['Buy', 'Kaufen', 'Kopen', 'Acheter', 'Køb']),
    addToCartLabel: say([
      'Add to basket',
      'In den Warenkorb',
      'In winkelmand',
      'Ajouter au panier',
      'Læg i kurven',
    ]),
    showDetailsLabel: say(['Details', 'Details', 'Details', 'Détails', 'Detaljer']),
    addOnTabLabel: say(['Add-ons', 'Extras', 'Extra’s', 'Options', 'Tilvalg']),
    dataTabLabel: country === 'GB' ? '30 days' : plans,
    plansTabLabel:
      country === 'GB'
        ? '12 months'
        : say(['Small plans', 'Kleine Tarife', 'Kleine bundels', 'Petits forfaits', 'Små pakker']),
    preSelectedTab: 'data',
    expandableAddOnsCardProps: offersOf(about, { type: 'BOLTON', billing: 'PREPAID' }),
    expandableSimPlanCardProps: offersOf(about, { ...prepaid, months: undefined }),
    expandablePlanCardProps: yearly.length ? yearly : offersOf(about, prepaid).slice(0, 2),
    bottomCtas: [
      {
        text: say(['See everything', 'Alles ansehen', 'Bekijk alles', 'Tout voir', 'Se alt']),
        style: 'outline',
        link: link(about, 'prepaid'),
        appNavigationType: 'products',
      },
    ],
  });
};

export const emptyCart = (about: PageContext) => {
  const { say } = about;
  return page(say(['Your basket', 'Ihr Warenkorb', 'Je winkelmand', 'Votre panier', 'Din kurv']), [
    component('colortext', {
      text: `<p><img src="${picture('emptyCart')}" alt=""/></p><h2>${say(words.nothing)}</h2><p>${say(words.lookAround)}</p>`,
    }),
    shopCard(about),
    component('button', {
      text: say(['Go to the shop', 'Zum Shop', 'Naar de shop', 'Aller à la boutique', 'Gå til butikken']),
      link: link(about, 'prepaid'),
      appNavigationLink: linkValue('prepaid'),
    }),
  ]);
};
