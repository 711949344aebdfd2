/*
 * Answers three kinds of request from the page context it is given: offers by id, price cuts by id
 * and a search by title. The query names the ids or the words, the country narrows the plans and
 * the language settles the texts. Offers get their page form from offerDetail, while price cuts
 * and search results are small objects built here. Nothing is kept between calls, so each result
 * is worked out anew from the catalogue and the vouchers.
 */
import { vouchers } from '@sandbox/core/carts';
import { catalogue, offerById } from '@sandbox/core/catalogue';
import type { PageContext } from '@sandbox/core/feature';
import { link, type SiteLink } from '../sitemap';
import { offerDetail } from './offerDetail';

/** Offers by the ids of the query, in their order; those that the catalogue doesn't know are missing. */
export const offersById = (about: PageContext) =>
  (about.query.get('offerId') ?? '')
    .split(',')
    .flatMap((id) => offerById(id.trim()) ?? [])
    .map((offer) => offerDetail(offer, about));

/** Promotions by the ids that the lines of a cart carry. */
export const promotions = (about: PageContext) => [
  ...vouchers.map(({ promotionId, name, description }) => ({
    promotionId,
    promotionName: name,
    promotionDetails: description,
  })),
  ...catalogue
    .filter(({ country, promotion }) => promotion && country === about.country)
    .map(({ promotion }) => promotion?.id)
    .filter((id, index, ids) => ids.indexOf(id) === index)
    .map((promotionId) => {
      // Each id arrives here once, and the first offer in the whole catalogue that carries it
      // supplies the numbers, whatever its country. 20 percent for 3 months reads "20% off for 3
      // months" in English.
      const { months = 0, percent = 0 } =
        catalogue.find(({ promotion }) => promotion?.id === promotionId)?.promotion ?? {};
      const details = about.say({
        en: `${percent}% off for ${months} months`,
        de: `${months} Monate ${percent} % günstiger`,
        nl: `${months} maanden ${percent}% korting`,
        fr: `${percent} % de remise pendant ${months} mois`,
        da: `${percent} % rabat i ${months} måneder`,
      });
      return { promotionId, promotionName: details, promotionDetails: details };
    }),
];

/** What the search of the site finds: pages by their title. */
export const search = (about: PageContext) => {
  const wanted = (about.query.get('q') ?? '').trim().toLocaleLowerCase(about.language);
  // A missing or blank query finds nothing. Without the first test it would find all titles, since
  // every string includes the empty one.
  return searchable(about).filter(
    ({ title }) => wanted && title.toLocaleLowerCase(about.language).includes(wanted),
  );
};

const searchable = (about: PageContext) => {
  const { say } = about;
  const entry = (target: SiteLink, title: string) => ({ path: link(about, target), title });
  // Of equal titles just the first stays, so fixed pages win over bundles and two bundles of one
  // name give one result.
  return [
    entry(
      'prepaid',
      say({
        en: 'All plans',
        de: 'Alle Tarife',
        nl: 'Alle bundels',
        fr: 'Tous les forfaits',
        da: 'Alle pakker',
      }),
    ),
    entry(
      'addOns',
      say({
        en: 'Add-ons: data and minutes',
        de: 'Extras: Daten und Minuten',
        nl: 'Extra’s: data en minuten',
        fr: 'Options : données et minutes',
        da: 'Tilvalg: data og minutter',
      }),
    ),
    entry(
      'topUp',
      say({
        en: 'Top up your credit',
        de: 'Guthaben aufladen',
        nl: 'Beltegoed opwaarderen',
        fr: 'Recharger votre crédit',
        da: 'Tank taletid op',
      }),
    ),
    ...catalogue
      .filter(({ country, type }) => country === about.country && type === 'BUNDLE')
      .map(({ name }) => entry('prepaid', name[about.language])),
  ].filter(({ title }, index, all) => all.findIndex((other) => other.title === title) === index);
};
