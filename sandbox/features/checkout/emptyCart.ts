import type { PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { picture } from '../pictures/pictures';
import { paint } from '../pictures/shapes';
import { cardTexts, planTexts } from '../shop/blocks/blocks';
import { offersOf } from '../shop/offers/offerDetail';
import { link, linkValue } from '../site/sitemap';

const words = {
  nothing: [
    'Nothing in here yet',
    'Hier ist noch nichts drin',
    'Hier zit nog niets in',
    'Rien ici pour le moment',
    'Her er ikke noget endnu',
  ],
  waiting: [
    'Plans, add-ons and credit are waiting in the shop.',
    'Tarife, Extras und Guthaben warten im Shop.',
    'Bundels, extra’s en tegoed vind je in de shop.',
    'Forfaits, options et crédit vous attendent en boutique.',
    'Pakker, tilvalg og taletid venter i butikken.',
  ],
  lookAround: [
    'These are the ones our customers like most.',
    'Diese hier mögen unsere Kunden am liebsten.',
    'Deze kiezen onze klanten het liefst.',
    'Voici les offres que nos clients préfèrent.',
    'Dem her er vores kunder gladest for.',
  ],
} as const;

/** Plans and add-ons in tabs, for a basket or a dashboard with nothing in it. */
export const shopCard = (about: PageContext) => {
  const { country, say } = about;
  const nothing = say(words.nothing);
  const plans = say(['Plans', 'Tarife', 'Bundels', 'Forfaits', 'Pakker']);
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  // Without a description a card is headed by the offer's name.
  const cards = (choice: Parameters<typeof offersOf>[1]) =>
    offersOf(about, choice).flatMap(({ description, ...offer }) =>
      offer.isAllowedForExistingCustomers ? [offer] : [],
    );
  const monthly = cards({ ...prepaid, months: undefined });
  const yearly = cards({ ...prepaid, months: 12 });
  return component('emptycart', {
    showUserType: [''],
    hideUserType: ['no_one'],
    ...cardTexts(about),
    variant: country === 'DK' ? 'primary' : 'secondary',
    emptyBasketText: nothing,
    goBackText: say(words.lookAround),
    shopBuyLabel: say([
      'Find your plan',
      'Finden Sie Ihren Tarif',
      'Vind je bundel',
      'Trouvez votre forfait',
      'Find din pakke',
    ]),
    // Britain has plans for a year beside the monthly ones.
    cartDescription:
      yearly.length > 0 ? 'Take 30 days at a time, or save with a year.' : say(planTexts.noContract),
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
      country === 'GB' ? '12 months' : say(['More data', 'Mehr Daten', 'Meer data', 'Maxi', 'Mere data']),
    ...(yearly.length > 0 && { plansTabBadgeText: 'Save more' }),
    badgeBgColor: paint.lime,
    badgeTextColor: paint.ink,
    ...(country === 'FR' && {
      customerOffersTabLabel: say(['For you', 'Pour vous']),
      expandableCustomerOfferProps: monthly.slice(1, 3),
    }),
    preSelectedTab: 'data',
    expandableAddOnsCardProps: cards({ type: 'BOLTON', billing: 'PREPAID' }).slice(0, 3),
    expandableSimPlanCardProps: monthly.slice(0, yearly.length ? 3 : 2),
    expandablePlanCardProps: yearly.length ? yearly : monthly.slice(2),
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
      text: `<p><img src="${picture('emptyCart')}" alt="" style="border-radius:16px;overflow:hidden"/></p><h2>${say(words.nothing)}</h2><p>${say(words.waiting)}</p>`,
    }),
    shopCard(about),
    component('button', {
      text: say(['Go to the shop', 'Zum Shop', 'Naar de shop', 'Aller à la boutique', 'Gå til butikken']),
      link: link(about, 'prepaid'),
      appNavigationLink: linkValue('prepaid'),
    }),
  ]);
};
