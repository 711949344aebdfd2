import type { Country } from '@sandbox/core/customers';
import type { Feature, PageContext } from '@sandbox/core/feature';
import type { Texts } from '@sandbox/core/texts';
import { farAway } from '../shop/offers/offerDetail';
import { tripBundles, tripPage } from '../shop/offers/tripBundles';
import { destinations } from './destinations';
import { results } from './resultsPage';

/** The British write small amounts in pence, which the app does. Others have a comma in them. */
const amountIn = (country: Country, euros: number) => {
  const amount = country === 'DK' ? euros * 8 : euros;
  return country === 'GB' || Number.isInteger(amount) ? amount : amount.toFixed(2).replace('.', ',');
};

const units = {
  none: ['', '', '', '', ''],
  megabyte: ['/MB', '/MB', '/MB', '/Mo', '/MB'],
  minute: ['/min', '/Min.', '/min', '/min', '/min.'],
} satisfies Record<string, Texts>;

const FREE = 'Free';

/** What is paid without a bundle, in euros: as at home, and in countries far away. */
const services = [
  {
    PAYG_type: 'DATA',
    sku: 'roaming-data',
    title: ['Data', 'Surfen', 'Internetten', 'Vous surfez', 'Internet'],
    prices: [0.05, 0.1],
    unit: units.megabyte,
  },
  {
    PAYG_type: 'CALLS',
    sku: 'roaming-outgoing',
    title: ['You call', 'Sie rufen an', 'Je belt', 'Vous appelez', 'Du ringer'],
    prices: [0.09, 1.25],
    unit: units.minute,
  },
  {
    PAYG_type: 'CALLS',
    sku: 'roaming-incoming',
    title: [
      'You’re called',
      'Sie werden angerufen',
      'Je wordt gebeld',
      'On vous appelle',
      'Du bliver ringet op',
    ],
    prices: [FREE, 0.4],
    unit: units.minute,
  },
  {
    PAYG_type: 'TEXT',
    sku: 'roaming-outgoing-text',
    title: ['You send one', 'Sie senden eine', 'Je verstuurt er een', 'Vous en envoyez un', 'Du sender en'],
    prices: [0.09, 0.3],
    unit: units.none,
  },
] satisfies { PAYG_type: string; sku: string; title: Texts; prices: (number | string)[]; unit: Texts }[];

/** India lets nobody from abroad send texts. */
const barsTexts = 'IN';

/** What a country costs, as the content host tells for the name that was chosen. */
const ratesOf = (about: PageContext) => {
  const { country, language, query, say } = about;
  const known = destinations(about).find((one) => one.country === query.get('country'));
  if (!known) return {};
  const isFar = farAway.includes(known.country_code);
  const isBarred = known.country_code === barsTexts;
  const billing = query.get('offerType') === 'postpaid' ? 'POSTPAID' : 'PREPAID';
  const [short, middle, long] = (isFar ? tripBundles({ country, billing }) : []).map((offer) => ({
    offerId: offer.id,
    BasketURL: `/${language}/${tripPage(offer)}.html`,
  }));
  return {
    bundle_8days: short,
    bundle_15days: middle,
    bundle_30days: long,
    RLH: isFar
      ? ''
      : say([
          'Your plan works here just as it does at home.',
          'Ihr Tarif gilt hier wie zu Hause.',
          'Je bundel werkt hier net als thuis.',
          'Votre forfait y fonctionne comme chez vous.',
          'Din pakke virker her som derhjemme.',
        ]),
    paygRates: services.flatMap(({ title, prices: [atHome = 0, far = 0], unit, ...service }, index) => {
      const price = isFar ? far : atHome;
      // The app knows this word in English alone.
      if (price === FREE && language !== 'en') return [];
      return {
        ...service,
        rank: index + 1,
        title: say(title),
        price: typeof price === 'number' ? amountIn(country, price) : price,
        price_unit: say(unit),
      };
    }),
    Data_Blocked_Countries: 'no',
    IC_Voice_Blocked_Countries: 'no',
    OG_Voice_Blocked_Countries: 'no',
    OG_SMS_Blocked_Countries: isBarred ? 'Yes' : 'no',
    Allowances_Blocked_Countries_Banner_Content: isBarred
      ? say([
          'You can’t send texts from here. Calls and data work.',
          'SMS lassen sich von hier nicht senden. Telefonieren und Surfen geht.',
          'Je kunt hier geen sms’jes versturen. Bellen en internetten kan wel.',
          'Impossible d’envoyer des SMS d’ici. Les appels et internet fonctionnent.',
          'Du kan ikke sende sms’er herfra. Opkald og data virker.',
        ])
      : '',
  };
};

export const ratesPages: Feature = {
  pages: { 'roaming/roaming-rate-finder-results': results },
  contentData: { 'roaming/roaming-rate-finder-results.roamingcountries.countrydata.json': ratesOf },
};
