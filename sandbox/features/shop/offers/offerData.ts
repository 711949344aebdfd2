/*
 * Looks up what the shop shows for a page context: offers by id, the price cuts of cart lines and
 * search results by title. Offers are described by offerDetail, price cuts are merged from the
 * plans on sale and the vouchers, and the search filters a list of fixed pages and prepaid bundles
 * that is built afresh for each query. Country and language come from the context throughout, and
 * no state outlives a call.
 */
import { vouchers } from '@sandbox/core/carts';
import { currencyOf, offerById, onSale } from '@sandbox/core/catalogue';
import type { PageContext } from '@sandbox/core/feature';
import { priceIn } from '@sandbox/core/money';
import type { Texts } from '@sandbox/core/texts';
import { link, type SiteLink } from '@sandbox/features/site/sitemap';
import { simsTitle, type topicPages } from '@sandbox/features/support/help/topicPages';
import { offerDetail } from './offerDetail';

/** Offers by the ids of the query, in their order; those that the catalogue doesn't know are missing. */
export const offersById = (about: PageContext) =>
  (about.query.get('offerId') ?? '')
    .split(',')
    .flatMap((id) => offerById(id.trim()) ?? [])
    .map((offer) => offerDetail(offer, about));

/**
 * These words follow the size of the cut, which promotions puts in front: "20% for your first 3
 * months" or, for a single month, "20% off your first payment". A change here has to keep both
 * sentences whole.
 */
const forMonths = (months: number): Texts => ({
  en: months > 1 ? `for your first ${months} months` : 'off your first payment',
  de: months > 1 ? `in den ersten ${months} Monaten` : 'auf Ihre erste Zahlung',
  nl: months > 1 ? `de eerste ${months} maanden` : 'op je eerste betaling',
  fr: months > 1 ? `pendant les ${months} premiers mois` : 'sur votre premier paiement',
  da: months > 1 ? `de første ${months} måneder` : 'på din første betaling',
});

/** Every price cut that a cart line may carry, with the words that explain it. */
export function promotions({ say, country, language }: PageContext) {
  // Offers without a promotion fall out here, since flatMap drops the empty array.
  const ofPlans = onSale({ country }).flatMap(({ promotion }) => promotion ?? []);
  // One entry is left for each id, though several plans may share a promotion. Later entries
  // replace earlier ones, so a voucher wins over a plan's promotion with the same id, yet keeps
  // its place in the order.
  const known = new Map(
    [...ofPlans, ...vouchers.map(({ promotionId, ...voucher }) => ({ id: promotionId, ...voucher }))].map(
      (promotion) => [promotion.id, promotion],
    ),
  );
  return [...known.values()].map(({ id, months, percent, ...voucher }) => {
    // Promotions of plans may have no amount at all, so the key is tested before it is read; 0
    // stands in for a missing one.
    const amount = 'amount' in voucher ? (voucher.amount ?? 0) : 0;
    // A percentage goes first and the amount counts just when there is none. 20 is divided to 0.2,
    // as the percent style multiplies by 100, and reads "20%" in English. For money,
    // stripIfInteger asks for whole amounts without decimals.
    const cut = percent
      ? (percent / 100).toLocaleString(language, { style: 'percent' })
      : priceIn(language, amount, currencyOf[country], { trailingZeroDisplay: 'stripIfInteger' });
    return {
      promotionId: id,
      promotionName: `−${cut}`,
      promotionDetails: `${cut} ${say(forMonths(months))}`,
    };
  });
}

/** What the search of the site finds: pages by their title. */
export const search = (about: PageContext) => {
  const wanted = (about.query.get('q') ?? '').trim().toLocaleLowerCase(about.language);
  // The query was trimmed and lowered by the rules of the page's language, so titles are lowered
  // the same way: "TOP" finds "Top up your credit". A blank query is falsy and finds nothing.
  return searchable(about).filter(
    ({ title }) => wanted && title.toLocaleLowerCase(about.language).includes(wanted),
  );
};

const searchable = (about: PageContext) => {
  const { say } = about;
  const entry = (target: SiteLink, title: string) => ({ path: link(about, target), title });
  // Help topics get their path by pattern, not through link: help/sims in German is
  // /de/help/sims.html. The key type ties the name to topicPages at compile time, and the import
  // of that table is for its type alone.
  const topic = (page: keyof typeof topicPages, title: string) => ({
    path: `/${about.language}/${page}.html`,
    title,
  });
  // The first of several equal titles stays. The fixed pages stand ahead of the bundles, so a
  // bundle named like one of them gives no second result.
  return [
    entry('prepaid', say(['All plans', 'Alle Tarife', 'Alle bundels', 'Tous les forfaits', 'Alle pakker'])),
    entry(
      'addOns',
      say([
        'Add-ons: data and minutes',
        'Extras: Daten und Minuten',
        'Extra’s: data en minuten',
        'Options : données et minutes',
        'Tilvalg: data og minutter',
      ]),
    ),
    entry(
      'topUp',
      say([
        'Top up your credit',
        'Guthaben aufladen',
        'Beltegoed opwaarderen',
        'Recharger votre crédit',
        'Tank taletid op',
      ]),
    ),
    entry(
      'roaming',
      say([
        'Roaming: your phone abroad',
        'Roaming: im Ausland surfen und telefonieren',
        'Roaming: bellen en internetten in het buitenland',
        'Roaming : téléphoner et surfer à l’étranger',
        'Roaming: brug telefonen i udlandet',
      ]),
    ),
    topic('help/sims', say(simsTitle)),
    topic(
      'help/bills',
      say([
        'Find and pay your bills',
        'Rechnungen finden und bezahlen',
        'Je factuur bekijken en betalen',
        'Consulter et payer vos factures',
        'Sådan finder og betaler du dine regninger',
      ]),
    ),
    entry(
      'help',
      say([
        'Help and answers',
        'Hilfe und Antworten',
        'Hulp en antwoorden',
        'Aide et réponses',
        'Hjælp og svar',
      ]),
    ),
    entry(
      'terms',
      say(['Terms and conditions', 'AGB', 'Algemene voorwaarden', 'Conditions générales', 'Vilkår']),
    ),
    entry('privacy', say(['Privacy', 'Datenschutz', 'Privacy', 'Confidentialité', 'Privatliv'])),
    // The app opens what was found as a plain page, which can't put a contract together.
    ...onSale({ country: about.country, type: 'BUNDLE', billing: 'PREPAID' }).map(({ name }) =>
      entry('prepaid', name[about.language]),
    ),
  ].filter(({ title }, index, all) => all.findIndex((other) => other.title === title) === index);
};
