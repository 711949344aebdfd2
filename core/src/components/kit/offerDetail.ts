import { type Amount, formatAmount } from '@/common/format/prices';
import type { OfferDetail } from '@/content/offerDetails';

const holds = (text: string | undefined, word: string) => text?.toLowerCase().includes(word);

function getDataValue({
  allowanceList = [],
  allowanceType,
  isUnlimited,
  unlimitedLabel,
}: OfferDetail): string {
  const main = allowanceList.find(({ name }) => holds(name, 'data')) ?? allowanceList[0];
  const minutes = allowanceList.find(({ unit }) => holds(unit, 'mins'));
  if (allowanceType === 'dataAndMins' && main && minutes) {
    return `${main.formatedValue ?? ''} | ${minutes.formatedValue ?? ''}`;
  }
  return (isUnlimited && unlimitedLabel) || (main?.formatedValue ?? '');
}

/** "30 GB" as amount and unit; an offer whose value has another form goes by its name. */
export function getHeadline(offer: OfferDetail): { amount?: string; unit?: string } {
  const value = /^(\d+(?:\.\d+)?|∞)\s*([a-z]+)$/i.exec(getDataValue(offer).trim());
  return value ? { amount: value[1], unit: value[2] } : { amount: offer.planName };
}

const format = (amount?: Amount) =>
  amount === undefined || amount === '' ? undefined : formatAmount(amount);

export function getOfferPrices(offer: OfferDetail) {
  const { cost, promotionPrice, validity } = offer;
  const hidesValidity =
    offer.offerType === 'BOLTON' || offer.hideValidity || offer.hideValidityInProductCards || !validity;
  return {
    price: format(promotionPrice || cost),
    oldPrice: promotionPrice ? format(cost) : undefined,
    duration: hidesValidity ? undefined : `/ ${validity}`,
  };
}

/** What the strip over the card says; without a promotion there is none. */
export function getPromotion(offer: OfferDetail): string | undefined {
  const message = offer.overridePromotionMessage ? offer.overriddenPromotionMessage : offer.promotionMessage;
  return message ? (offer.promotionalBanner?.message ?? message) : undefined;
}
