/*
 * Turns catalogue offers and promotions into the JSON records that the content host serves beside
 * its pages. A request for one of the three offer files goes through offersByIds, which picks
 * offers by the ids in the query and shapes each with offerRecord. The promotions file merges the
 * price cuts of the country's plans with the vouchers. Amounts and texts are formatted for the
 * reader's language on the way out, so the records hold display strings.
 */
import { vouchers } from '../core/carts';
import { type CatalogueOffer, catalogue, GB, UNLIMITED } from '../core/catalogue';
import type { ContentNode, Feature, PageContext } from '../core/feature';

const words = {
  data: { en: 'Data', de: 'Datenvolumen', nl: 'Data', fr: 'Internet', da: 'Data' },
  minutes: { en: 'Minutes', de: 'Minuten', nl: 'Minuten', fr: 'Minutes', da: 'Minutter' },
  unlimited: { en: 'Unlimited', de: 'Unbegrenzt', nl: 'Onbeperkt', fr: 'Illimité', da: 'Ubegrænset' },
  days: { en: 'days', de: 'Tage', nl: 'dagen', fr: 'jours', da: 'dage' },
  month: { en: 'a month', de: 'pro Monat', nl: 'per maand', fr: 'par mois', da: 'om måneden' },
  details: {
    en: 'What’s included',
    de: 'Das ist drin',
    nl: 'Dit zit erin',
    fr: 'Ce qui est inclus',
    da: 'Det får du',
  },
  keep: {
    en: 'Keep your number',
    de: 'Rufnummer mitnehmen',
    nl: 'Behoud je nummer',
    fr: 'Gardez votre numéro',
    da: 'Behold dit nummer',
  },
  roaming: {
    en: 'Use it across the EU',
    de: 'In der ganzen EU nutzbar',
    nl: 'Ook te gebruiken in de EU',
    fr: 'Utilisable dans toute l’UE',
    da: 'Brug det i hele EU',
  },
} as const;

/**
 * The type is tested before the billing, so an add-on is a bolton even when it is billed as
 * POSTPAID.
 */
function kindOf({ type, billing }: CatalogueOffer): string {
  if (type === 'BOLTON') return 'bolton';
  if (type === 'PAY_AS_YOU_GO') return 'PAY_AS_YOU_GO';
  return billing === 'POSTPAID' ? 'postpaid' : 'prepaid';
}

/**
 * Costs are whole hundredths: 1250 becomes 12.50 in English and 12,50 in German. No currency sign
 * is added.
 */
const amountOf = (offer: CatalogueOffer, language: PageContext['language']) =>
  (offer.cost / 100).toLocaleString(language === 'en' ? 'en-GB' : language, { minimumFractionDigits: 2 });

/** An offer as the editors describe it: what cards, lists and the cart show. */
export function offerRecord(offer: CatalogueOffer, { say, language }: PageContext): ContentNode {
  const { data = 0, minutes = 0, months, validity, country } = offer;
  // The French unit needs both a French offer and a French reader; the same offer read in English
  // says GB.
  const unit = country === 'FR' && language === 'fr' ? 'Go' : 'GB';
  // Returns a list so that it can be spread: an allowance of zero, or one the offer lacks, adds no
  // row. The unlimited marker is replaced by a word, so the text computed from it is never shown.
  const allowance = (name: string, value: number, text: string, of: string) =>
    value ? [{ name, unit: of, formatedValue: value === UNLIMITED ? say(words.unlimited) : text }] : [];
  return {
    id: offer.id,
    offerType: kindOf(offer),
    planName: offer.name[language],
    cost: amountOf(offer, language),
    validity: months ? say(words.month) : `${validity} ${say(words.days)}`,
    channels: ['app', 'web'],
    isUnlimited: data === UNLIMITED,
    isUnlimitedMinutes: minutes === UNLIMITED,
    unlimitedLabel: say(words.unlimited),
    allowanceList: [
      ...allowance(`data ${say(words.data)}`, data, `${data / GB} ${unit}`, unit),
      ...allowance(say(words.minutes), minutes, `${minutes}`, 'Mins'),
    ],
    detailsTitle: say(words.details),
    additionalOffers:
      offer.type === 'BUNDLE' ? `<p>${say(words.roaming)}</p>\n<p>${say(words.keep)}</p>` : '',
    isAllowedForNewCustomers: true,
    isAllowedForExistingCustomers: true,
    boltonSetting: { renewablePurchaseAllowed: false },
  };
}

/** The offers that a request names, in the order of the catalogue. */
function offersByIds(about: PageContext) {
  // Without an offerId nothing matches. Repeated ids still give one record, and unknown ids give
  // none.
  const ids = about.query.get('offerId')?.split(',') ?? [];
  return catalogue.filter(({ id }) => ids.includes(id)).map((offer) => offerRecord(offer, about));
}

const forMonths = (months: number): Parameters<PageContext['say']>[0] => ({
  en: months > 1 ? `for your first ${months} months` : 'off your first payment',
  de: months > 1 ? `in den ersten ${months} Monaten` : 'auf Ihre erste Zahlung',
  nl: months > 1 ? `de eerste ${months} maanden` : 'op je eerste betaling',
  fr: months > 1 ? `pendant les ${months} premiers mois` : 'sur votre premier paiement',
  da: months > 1 ? `de første ${months} måneder` : 'på din første betaling',
});

/** Every price cut that a cart line may carry, with the words that explain it. */
function promotions({ say, country }: PageContext) {
  const ofPlans = catalogue.flatMap((offer) =>
    offer.promotion && offer.country === country ? [offer.promotion] : [],
  );
  // Keyed by id, so a promotion shared by several plans appears once. Vouchers come last and win
  // over a plan's promotion with the same id. Unlike the plans, they are not filtered by country.
  const known = new Map(
    [...ofPlans, ...vouchers.map(({ promotionId, ...voucher }) => ({ id: promotionId, ...voucher }))].map(
      (promotion) => [promotion.id, promotion],
    ),
  );
  return [...known.values()].map(({ id, months, percent, ...voucher }) => {
    // A percentage goes before a fixed amount. With 20 percent over 3 months, the English details
    // read "20 % for your first 3 months".
    const cut = percent ? `${percent} %` : `${'amount' in voucher ? voucher.amount : ''}`;
    return {
      promotionId: id,
      promotionName: `−${cut}`,
      promotionDetails: `${cut} ${say(forMonths(months))}`,
    };
  });
}

/** What the content host knows of offers and promotions, beside its pages. */
export const offerRecords: Feature = {
  contentData: {
    'home.offer.json': offersByIds,
    'roveriri.offer.json': offersByIds,
    'vertrag.offer.json': offersByIds,
    'home.promotions.json': promotions,
  },
};
