import { currencyOf } from '@sandbox/core/catalogue';
import type { Country } from '@sandbox/core/customers';
import type { Feature, PageContext } from '@sandbox/core/feature';
import { priceIn } from '@sandbox/core/money';
import { component, page } from '@sandbox/core/pages';
import { type FlagName, flags } from '../pictures/flags';
import { countryName, farAway } from '../shop/offers/offerDetail';
import { destinations } from './destinations';

const ratesPath = (code: FlagName) => `roaming/call/${code.toLowerCase()}`;

/** Choosing a country to call. */
export const whereToCall = (about: PageContext) =>
  component('wheretocall', {
    title: about.say([
      'Calling another country?',
      'Ins Ausland telefonieren?',
      'Naar het buitenland bellen?',
      'Vous appelez à l’étranger ?',
      'Skal du ringe til udlandet?',
    ]),
    countries: destinations(about).map(({ country, country_code }) => ({
      name: country,
      url: `/${about.language}/${ratesPath(country_code)}.html`,
    })),
  });

/** What calls from home to another country cost a minute, and a text, in major units. */
export function ratesTo(code: FlagName, country: Country) {
  const price = (euros: number) => (country === 'DK' ? euros * 7.5 : euros);
  const factor = farAway.includes(code) ? 2 : 1;
  return { landline: price(0.02 * factor), mobile: price(0.05 * factor), text: price(0.08) };
}

/** What calls from home to another country cost. */
const internationalRates = (code: FlagName) => (about: PageContext) => {
  const { country, language, say, sayAll } = about;
  const price = (amount: number) => priceIn(language, amount, currencyOf[country]);
  const minute = say([' a minute', ' pro Minute', ' per minuut', ' la minute', ' pr. minut']);
  const rates = ratesTo(code, country);
  return page(countryName(language, code), [
    component('internationalrates', {
      ...sayAll({
        selectCountryLabel: [
          'Which country are you calling?',
          'Wohin telefonieren Sie?',
          'Waar bel je heen?',
          'Où appelez-vous ?',
          'Hvor ringer du hen?',
        ],
        description: ['From home', 'Von zu Hause', 'Vanuit Nederland', 'Depuis la France', 'Hjemmefra'],
        landlineLabel: ['Landline', 'Festnetz', 'Vast', 'Fixe', 'Fastnet'],
        mobileLabel: ['Mobile', 'Handy', 'Mobiel', 'Mobile', 'Mobil'],
        smsLabel: ['Text', 'SMS', 'Sms', 'SMS', 'Sms'],
      }),
      landlineCallRate: price(rates.landline) + minute,
      mobileCallRate: price(rates.mobile) + minute,
      smsRate: price(rates.text),
    }),
    component('text', {
      text: `<p>${say(['World minutes make it cheaper.', 'Mit Weltminuten wird es günstiger.', 'Met wereldminuten is het goedkoper.', 'Avec des minutes monde, c’est moins cher.', 'Verdensminutter gør det billigere.'])}</p>`,
    }),
  ]);
};

export const callRatesPages: Feature = {
  pages: Object.fromEntries(
    (Object.keys(flags) as FlagName[]).map((code) => [ratesPath(code), internationalRates(code)]),
  ),
};
