import { type CatalogueOffer, catalogue, onSale } from '@sandbox/core/catalogue';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { picture } from '../pictures/pictures';
import { link, linkValue } from '../sitemap';
import { words } from '../words';
import { cardTexts, planQuestions, planTexts } from './blocks';
import { offerDetail, offersOf } from './offerDetail';

/** A page for one thing on sale. */
const product = (offer: CatalogueOffer) => (about: PageContext) => {
  const detail = offerDetail(offer, about);
  return page(offer.name[about.language], [
    component('pdpoffers', {
      offer: detail,
      variant: 'primary',
      promotionBgColor: '#49255e',
      promoWithDiscount: [],
      hideValidity: false,
      tabList: [],
      ctaBuyPlanText: about.say(words.buy),
      ctaBuyPlanBackgroundColor: '#24243d',
      ctaBuyPlanTextColor: '#ffffff',
    }),
    component('uspdetailedlist', {
      uspList: [
        {
          id: '1',
          title: about.say([
            'No surprises',
            'Keine Überraschungen',
            'Geen verrassingen',
            'Sans surprise',
            'Ingen overraskelser',
          ]),
          description: `<p>${about.say([
            'You pay what stands here, and nothing else.',
            'Sie zahlen, was hier steht, und sonst nichts.',
            'Je betaalt wat hier staat, en verder niets.',
            'Vous payez le prix affiché, rien de plus.',
            'Du betaler det, der står her, og ikke andet.',
          ])}</p>`,
        },
      ],
    }),
  ]);
};

const ratings = ({ say, sayAll }: PageContext) => ({
  ratingCategory: sayAll({
    excellent: ['Excellent', 'Hervorragend', 'Uitstekend', 'Excellent', 'Fremragende'],
    great: ['Great', 'Sehr gut', 'Heel goed', 'Très bien', 'Rigtig god'],
    average: ['Fair', 'Akzeptabel', 'Gemiddeld', 'Moyen', 'Middel'],
    poor: ['Poor', 'Mangelhaft', 'Matig', 'Médiocre', 'Ringe'],
    bad: ['Bad', 'Ungenügend', 'Slecht', 'Mauvais', 'Dårlig'],
  }),
  reviewLabel: say(['reviews', 'Bewertungen', 'beoordelingen', 'avis', 'anmeldelser']),
  onLabel: say(['on', 'bei', 'op', 'sur', 'på']),
  heading: say([
    'What customers say',
    'Was Kunden sagen',
    'Wat klanten zeggen',
    'Ce que disent nos clients',
    'Det siger kunderne',
  ]),
});

/** A large picture over plans, each in a card that opens. */
const landing = (about: PageContext) => {
  const { say } = about;
  return page(say(planTexts.chooseTitle), [
    component('brand-refresh/banners/text-image-banner', {
      sections: [
        {
          imageSection: {
            image: { mobile: { src: picture('friends'), alt: '' } },
            promoBubble: {
              alignment: 'top-right',
              main: {
                title: say(['From {0}', 'Ab {0}', 'Vanaf {0}', 'Dès {0}', 'Fra {0}']).replace(
                  '{0}',
                  cheapest(about),
                ),
                preTitle: { text: say(words.plans) },
                items: [],
                version: { mobile: 'collapse' },
                styleVariant: 'primary',
              },
            },
          },
          textSection: {
            title: { text: say(planTexts.chooseTitle) },
            description: say(planTexts.noContract),
            ctas: [{ link: link(about, 'prepaid'), appNavigationLink: linkValue('prepaid') }],
          },
        },
      ],
      trustpilot: ratings(about),
    }),
    component('brand-refresh/list/product-list', {
      tabs: {
        dropdownLabel: say([
          'What do you need?',
          'Was brauchen Sie?',
          'Wat heb je nodig?',
          'De quoi avez-vous besoin ?',
          'Hvad har du brug for?',
        ]),
        items: [
          {
            label: say(words.plans),
            offers: offersOf(about, { type: 'BUNDLE', billing: 'PREPAID' }),
            productCardCtas: productButtons(about),
          },
          {
            label: say(['Extras', 'Extras', 'Extra’s', 'Options', 'Tilvalg']),
            offers: offersOf(about, { type: 'BOLTON', billing: 'PREPAID' }),
            productCardCtas: productButtons(about),
          },
        ],
      },
      ...cardTexts(about),
      popUpButtonLabel: cardTexts(about).buttonLabel,
    }),
  ]);
};

const cheapest = ({ country, language }: PageContext) => {
  const plans = onSale({ country, type: 'BUNDLE', billing: 'PREPAID' });
  const currency = { GB: 'GBP', DK: 'DKK' }[country as 'GB' | 'DK'] ?? 'EUR';
  return new Intl.NumberFormat(language, { style: 'currency', currency }).format(
    Math.min(...plans.map(({ cost }) => cost)) / 100,
  );
};

const productButtons = (about: PageContext) => {
  const { buttonLabel, showLabel } = cardTexts(about);
  return [
    { mode: 'popup', button: { label: showLabel, variant: 'secondary', platform: { display: ['app'] } } },
    { mode: 'buy', button: { label: buttonLabel, variant: 'primary', platform: { display: ['app'] } } },
  ];
};

const brand = (about: PageContext) => {
  const trustpilot = ratings(about);
  return page('Tuvora', [
    component('brand-refresh/cards/testimonials', {
      heading: { text: trustpilot.heading },
      title: trustpilot.heading,
    }),
    component('brand-refresh/banners/trustpilot-section', { trustpilot }),
    planQuestions(about),
  ]);
};

export const productPages: NonNullable<Feature['pages']> = {
  ...Object.fromEntries(
    catalogue.flatMap((offer) => [
      [`best-sim-only-deals/p/${offer.id}`, product(offer)],
      [`c/bolton/p/${offer.id}`, product(offer)],
    ]),
  ),
  'brand-refresh-page/productlisting-en': landing,
  'brand-refresh-page/en-home': brand,
};
