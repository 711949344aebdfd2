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
  const plans = say({ en: 'Plans', de: 'Tarife', nl: 'Bundels', fr: 'Forfaits', da: 'Pakker' });
  const prepaid = { type: 'BUNDLE', billing: 'PREPAID' } as const;
  const yearly = country === 'GB' ? offersOf(about, { ...prepaid, months: 12 }) : [];
  return component('emptycart', {
    showUserType: [''],
    hideUserType: ['no_one'],
    ...cardTexts(about),
    variant: 'secondary',
    emptyBasketText: nothing,
    goBackText: lookAround,
    shopBuyLabel: say({
      en: 'Find your plan',
      de: 'Finden Sie Ihren Tarif',
      nl: 'Vind je bundel',
      fr: 'Trouvez votre forfait',
      da: 'Find din pakke',
    }),
    cartDescription: lookAround,
    buyPlanLabel: say({ en: 'Buy', de: 'Kaufen', nl: 'Kopen', fr: 'Acheter', da: 'Køb' }),
    addToCartLabel: say({
      en: 'Add to basket',
      de: 'In den Warenkorb',
      nl: 'In winkelmand',
      fr: 'Ajouter au panier',
      da: 'Læg i kurven',
    }),
    showDetailsLabel: say({ en: 'Details', de: 'Details', nl: 'Details', fr: 'Détails', da: 'Detaljer' }),
    addOnTabLabel: say({ en: 'Add-ons', de: 'Extras', nl: 'Extra’s', fr: 'Options', da: 'Tilvalg' }),
    dataTabLabel: country === 'GB' ? '30 days' : plans,
    plansTabLabel:
      country === 'GB'
        ? '12 months'
        : say({
            en: 'Small plans',
            de: 'Kleine Tarife',
            nl: 'Kleine bundels',
            fr: 'Petits forfaits',
            da: 'Små pakker',
          }),
    preSelectedTab: 'data',
    expandableAddOnsCardProps: offersOf(about, { type: 'BOLTON', billing: 'PREPAID' }),
    expandableSimPlanCardProps: offersOf(about, { ...prepaid, months: undefined }),
    expandablePlanCardProps: yearly.length ? yearly : offersOf(about, prepaid).slice(0, 2),
    bottomCtas: [
      {
        text: say({
          en: 'See everything',
          de: 'Alles ansehen',
          nl: 'Bekijk alles',
          fr: 'Tout voir',
          da: 'Se alt',
        }),
        style: 'outline',
        link: link(about, 'prepaid'),
        appNavigationType: 'products',
      },
    ],
  });
};

export const emptyCart = (about: PageContext) => {
  const { say } = about;
  return page(
    say({ en: 'Your basket', de: 'Ihr Warenkorb', nl: 'Je winkelmand', fr: 'Votre panier', da: 'Din kurv' }),
    [
      component('colortext', {
        text: `<p><img src="${picture('emptyCart')}" alt=""/></p><h2>${say(words.nothing)}</h2><p>${say(words.lookAround)}</p>`,
      }),
      shopCard(about),
      component('button', {
        text: say({
          en: 'Go to the shop',
          de: 'Zum Shop',
          nl: 'Naar de shop',
          fr: 'Aller à la boutique',
          da: 'Gå til butikken',
        }),
        link: link(about, 'prepaid'),
        appNavigationLink: linkValue('prepaid'),
      }),
    ],
  );
};
