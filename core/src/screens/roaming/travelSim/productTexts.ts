import { getDataText } from '@/common/format/dataAmounts';
import { toDecimals } from '@/common/format/numbers';
import { formatAmount } from '@/common/format/prices';
import { getCompleteUrl } from '@/common/links/contentAddress';
import { getDynamicValues } from '@/content/contentTexts';
import type { RoamingDestination } from '../results/resultParams';
import type { TravelEsimContent, TravelProduct } from './travelSimContent';

const priceOf = (minorUnits?: number) => formatAmount(toDecimals((Number(minorUnits) || 0) / 100, 2));

/** What a card says of a product: its size, its price and how long it lasts. */
export function productTexts(
  { reportingName, data, dataUnit, cost, discountedCost, validity }: TravelProduct,
  { country }: RoamingDestination,
  { validityMessage }: TravelEsimContent,
) {
  return {
    title: reportingName || country,
    dataText: getDataText(Number(data) || 0, dataUnit ?? ''),
    actualPrice: priceOf(cost),
    promotionPrice: discountedCost ? priceOf(discountedCost) : undefined,
    descriptions: validityMessage ? [getDynamicValues(validityMessage, [validity ?? ''])] : [],
  };
}

/** The page that sells eSIMs for a country. */
export function travelSimPage(
  { slug = '' }: RoamingDestination,
  { travelEsimCta }: TravelEsimContent,
): string {
  const link = travelEsimCta?.destinationLink || travelEsimCta?.ctaLink;
  return getCompleteUrl(getDynamicValues(link, [encodeURIComponent(slug)]));
}
