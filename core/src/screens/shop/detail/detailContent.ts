import type { OfferDetail } from '@/content/offerDetails';

export interface VariantTab {
  id?: string;
  ctaLabel?: string;
  /** The address of the variant's page. */
  ctaLink?: string;
  badgeText?: string;
}

/** The block of a detail page that shows and sells the offer. */
export interface OfferBlock {
  offer?: OfferDetail;
  tabList?: VariantTab[];
  variant?: string;
  promotionBgColor?: string;
  /** What the offer costs with the promotion code of that `name`, in major units. */
  promoWithDiscount?: { name?: string; value?: string }[];
  hideValidity?: boolean;
  ctaBuyPlanText?: string;
  ctaBuyPlanBackgroundColor?: string;
  ctaBuyPlanTextColor?: string;
}

export interface TextEntry {
  text?: string;
  textalignment?: string;
  boxBgColor?: string;
  appliedStyles?: string;
  hideUserType?: string[];
}

export interface SellingPointsEntry {
  uspList?: { id?: string; title?: string; description?: string }[];
}

/** What an offer costs on its page, and the regular price where that is another one. */
export function priceOf({ offer, promoWithDiscount }: OfferBlock, promoCode?: string | null) {
  const withCode = promoCode ? promoWithDiscount?.find(({ name }) => name === promoCode)?.value : undefined;
  const reduced = offer?.appPromotionPrice || withCode;
  return reduced ? { price: reduced, regular: offer?.cost } : { price: offer?.cost };
}

/** The countries of an offer. Older content names them by `name`. */
export const countriesOf = (offer: OfferDetail | undefined) =>
  (offer?.planInfo?.countryList ?? []).map((country) => ({
    ...country,
    countryName: country.countryName || country.name,
  }));
