/*
 * Offers a second data line for a trip: the settings and the banner that advertise it, the plans
 * as JSON, and the two pages to which the links lead. The settings hold addresses built from one
 * path, and the feature at the end registers pages and data under that same path. The country
 * travels along in the query, and each request works out its answer from that alone. Both pages
 * end with the shared travel questions.
 */
import type { Feature, PageContext } from '@sandbox/core/feature';
import { component, page } from '@sandbox/core/pages';
import { whiteIcon } from '../pictures/pictures';
import { destinations } from './destinations';
import { travelQuestions } from './travelQuestions';

/**
 * The links put /en/ before it and an ending after it. Pages are registered without the ending,
 * the plans with .json.
 */
const PAGE = 'roaming/travel-esim';

/** A second line for a trip, sold in Britain alone. */
export const travelEsim = {
  showTravelESimFor: ['ios', 'android'],
  apiEndpoint: `/en/${PAGE}.json?country`,
  betaTag: 'New',
  plansTitle: 'Or a travel eSIM',
  plansDescription: 'A second line with data, next to your own number.',
  travelEsimCta: {
    text: 'Take a look',
    ctaLink: `/en/${PAGE}.html?country={0}`,
    appNavigationType: 'webViewInApp',
  },
  backgroundColor: '#e7f9ae',
  textColor: '#24243d',
  buttonSubText: 'Works with any phone that takes eSIMs',
  validityMessage: 'Lasts {0} days',
  buyButtonLink: `/en/${PAGE}-shop.html`,
  comparisonPageHeaderTitle: 'Travel eSIM',
};

/** Stands over the results wherever there are travel eSIMs. */
export const travelSimBanner = component('esim/travel/banner', {
  discountMessage: 'Land with data: travel eSIMs from £3.99',
  iconPath: whiteIcon('roaming'),
  button: { text: 'Show travel eSIMs', bgColor: '#0d1167', textColor: '#ffffff' },
});

/**
 * Costs are in pence: the 399 here is the £3.99 that the banner promises, so the two change
 * together.
 */
const products = [
  { reportingName: 'Weekend', data: 512, dataUnit: 'MB', cost: 399, discountedCost: 0, validity: 7 },
  { reportingName: 'Holiday', data: 5, dataUnit: 'GB', cost: 1299, discountedCost: 999, validity: 30 },
  { reportingName: 'Long trip', data: 10, dataUnit: 'GB', cost: 1800, discountedCost: 0, validity: 30 },
];

/** Britain's plans work in Ireland as at home, so nobody needs a second line there. */
const travelESims = ({ query }: PageContext) => {
  const country = query.get('country');
  // The comparison is exact: only a capital IE empties the list, and any other value, or none,
  // gets all the plans.
  const items = country === 'IE' ? [] : products;
  // The id takes the amount without its unit, as in travel-ES-512 for 512 MB. Two plans with the
  // same number, one in MB and one in GB, would share an id.
  return {
    data: {
      country: {
        items: items.map((product) => ({
          ...product,
          productId: `travel-${country}-${product.data}`,
        })),
      },
    },
  };
};

/** The buttons have the names by which the app knows them. */
const comparison = (about: PageContext) => {
  // Here the value is matched against the slugs of the destinations, while the plans compare
  // theirs with a country code.
  const slug = about.query.get('country');
  // An unknown or absent slug still gives a page, titled “Data for your trip”.
  const country = destinations(about).find((known) => known.slug === slug)?.country ?? 'your trip';
  return page(`Data for ${country}`, [
    component('text', {
      text: [
        '<h2>A travel eSIM</h2>',
        '<p>A second line. Install it at home, land with data, and keep your own number on.</p>',
        '<p><button id="travel-esim-button">Get a travel eSIM</button></p>',
        '<p><a id="travel-learn-more-button" href="#">How it works</a></p>',
        '<h2>An add-on for your plan</h2>',
        '<p>Nothing to install: it’s on your number within minutes.</p>',
        '<p><button id="roveriri-addons">Show add-ons</button></p>',
      ].join(''),
    }),
    travelQuestions(about),
  ]);
};

const shop = (about: PageContext) =>
  page('Travel eSIM', [
    component('text', {
      text: '<h2>A second line for your trip</h2><p>Pick the country, pay, and scan the code that we e-mail you.</p>',
    }),
    travelQuestions(about),
  ]);

export const travelSimPages: Feature = {
  pages: { [PAGE]: comparison, [`${PAGE}-shop`]: shop },
  contentData: { [`${PAGE}.json`]: travelESims },
};
