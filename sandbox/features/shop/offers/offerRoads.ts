/*
 * Works out the extra fields that send an offer's buttons somewhere other than the default, and
 * builds the proposal of a larger plan. roadsOf looks the offer's id up in the three tables above
 * it, and pairing writes the texts that compare two plans. The result is a partial node for the
 * caller to merge, and it is empty for an offer that is in none of the tables.
 */
import { type CatalogueOffer, offerById } from '@sandbox/core/catalogue';
import type { ContentNode, PageContext } from '@sandbox/core/feature';
import { priceIn } from '@sandbox/core/money';

/** Offers whose "details" open their own page. */
const withDetailsPage = ['110030', '112020', '112050', '112099'];
/** Offers that are bought on their own page. */
const boughtOnTheirPage = ['112099', '120060', '140150'];
/** Small plans, and the larger one that is proposed to whoever buys them. */
const upsells: Partial<Record<string, string>> = { 110005: '110015', 120008: '120015', 140005: '140030' };

function pairing(offer: CatalogueOffer, larger: CatalogueOffer, { say, language, country }: PageContext) {
  const currency = country === 'GB' ? 'GBP' : 'EUR';
  // Costs are in hundredths, so a step from 1000 to 1500 is shown as 5. The option drops the
  // decimals of whole amounts only; 5.50 keeps both.
  const more = priceIn(language, (larger.cost - offer.cost) / 100, currency, {
    trailingZeroDisplay: 'stripIfInteger',
  });
  // Data is counted in MB: from 10240 to 20480 gives "+10 GB". An offer without data counts as 0.
  const gain = `+${((larger.data ?? 0) - (offer.data ?? 0)) / 1024} ${language === 'fr' ? 'Go' : 'GB'}`;
  const [name, largerName] = [offer.name[language], larger.name[language]];
  return {
    planDescription: `<p>${say([
      'Room for more?',
      'Darf es etwas mehr sein?',
      'Mag het iets meer zijn?',
      'Envie de plus ?',
      'Plads til mere?',
    ])}</p><h3>${gain}</h3><p>${say([
      `for just ${more} more`,
      `für nur ${more} mehr`,
      `voor maar ${more} meer`,
      `pour seulement ${more} de plus`,
      `for kun ${more} mere`,
    ])}</p>`,
    originalPlanCtaLabel: say([
      `Keep ${name}`,
      `Bei ${name} bleiben`,
      `${name} houden`,
      'Garder mon choix',
      `Behold ${name}`,
    ]),
    alternatePlanCtaLabel: say([
      `Take ${largerName}`,
      `${largerName} nehmen`,
      `${largerName} nemen`,
      'Choisir le plus grand',
      `Vælg ${largerName}`,
    ]),
  };
}

/** Where an offer's buttons lead, if not to its pop-up and into the cart. */
export function roadsOf(
  offer: CatalogueOffer,
  about: PageContext,
  describe: (offer: CatalogueOffer, about: PageContext) => ContentNode,
): ContentNode {
  // Has to match the key under which productPages registers the offer's page.
  const ownPage = `/${about.language}/best-sim-only-deals/p/${offer.id}.html`;
  // Most offers have no entry, and then no alternate is added. Spreading a false or undefined
  // value adds no key, so absent links are missing rather than empty.
  const larger = offerById(upsells[offer.id]);
  return {
    ...(withDetailsPage.includes(offer.id) && { detailsLink: ownPage }),
    ...(boughtOnTheirPage.includes(offer.id) && { buyPrepaidLink: ownPage }),
    ...(larger && {
      alternateOfferFragmentBean: {
        ...pairing(offer, larger, about),
        alternateProduct: describe(larger, about),
      },
    }),
  };
}
