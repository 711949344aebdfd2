import { formatAmount } from '@/common/format/prices';
import type { ConfigJs } from '@/common/types/configJs';
import { getFeatureText } from '@/content/contentTexts';
import type { OfferDetail } from '@/content/offerDetails';

/** How one place of the shop words an offer. Without any of these it shows the regular price and allowance. */
interface Profile {
  /** Shows the promotional price, with the regular one struck through: always, or unless the offer hides it. */
  strikesPrice?: 'always' | 'unlessHidden';
  /** Shows the promotional data, with the regular struck through. To hide that may take the promotion along. */
  promotesData?: 'always' | 'unlessHidden';
  /** Knows the country's own words for unlimited, and shows minutes beside data where the offer wants it. */
  isDetailed?: boolean;
  /** Shows the offer's own word for unlimited. */
  hasUnlimitedLabel?: boolean;
}

const profiles = {
  listCard: {
    strikesPrice: 'unlessHidden',
    promotesData: 'always',
    isDetailed: true,
    hasUnlimitedLabel: true,
  },
  planPopup: { strikesPrice: 'always', promotesData: 'unlessHidden', isDetailed: true },
  upsellCard: { strikesPrice: 'unlessHidden', promotesData: 'always', hasUnlimitedLabel: true },
  upsellPopup: { hasUnlimitedLabel: true },
  hero: { strikesPrice: 'always' },
  currentPlan: { strikesPrice: 'always', hasUnlimitedLabel: true },
  roamingBundle: { strikesPrice: 'always', hasUnlimitedLabel: true },
  cartPopup: {
    strikesPrice: 'unlessHidden',
    promotesData: 'unlessHidden',
    isDetailed: true,
    hasUnlimitedLabel: true,
  },
} satisfies Record<string, Profile>;

export type OfferProfile = keyof typeof profiles;

type UnlimitedLabels = ConfigJs['unlimitedDataMinutesLabels'];

export interface OfferTexts {
  /** None for an offer that names no price: it is not free. */
  price?: string;
  struckPrice?: string;
  data: string;
  struckData?: string;
}

const format = (price: OfferDetail['cost']) =>
  price === undefined || price === '' ? undefined : formatAmount(price);

function pricesOf(
  { cost, appPromotionPrice, hideAppStrikeoutPrice }: OfferDetail,
  { strikesPrice }: Profile,
) {
  if (!strikesPrice || !appPromotionPrice) return { price: format(cost) };
  const isStruck = strikesPrice === 'always' || !hideAppStrikeoutPrice;
  return { price: format(appPromotionPrice), struckPrice: isStruck ? format(cost) : undefined };
}

function dataOf(offer: OfferDetail, profile: Profile, labels: UnlimitedLabels) {
  const { allowanceList, isUnlimited, appPromotionData, hideAppStrikeoutData } = offer;
  const { promotesData, isDetailed, hasUnlimitedLabel } = profile;
  const ofCountry = (offer.isUnlimitedMinutes && labels?.minutes?.app) || (isUnlimited && labels?.data?.app);
  const unlimited = (isDetailed && ofCountry) || (hasUnlimitedLabel && isUnlimited && offer.unlimitedLabel);
  const regular = unlimited || getFeatureText(allowanceList, isDetailed && offer.displayPlanAndMinutes);
  if (!promotesData || !appPromotionData) return { data: regular };
  if (promotesData === 'unlessHidden') {
    return hideAppStrikeoutData ? { data: regular } : { data: appPromotionData, struckData: regular };
  }
  return {
    data: unlimited || appPromotionData,
    struckData: hideAppStrikeoutData ? undefined : getFeatureText(allowanceList),
  };
}

/**
 * What an offer costs and holds, as one place of the shop words it.
 *
 * @param labels `unlimitedDataMinutesLabels` of the configuration, for the list card and the plan pop-up.
 */
export const offerTexts = (
  offer: OfferDetail,
  profile: OfferProfile,
  labels?: UnlimitedLabels,
): OfferTexts => ({
  ...pricesOf(offer, profiles[profile]),
  ...dataOf(offer, profiles[profile], labels),
});

/** The strip over an offer in a list and on its own page. */
export const appPromotionOf = (offer: OfferDetail): string | undefined =>
  (offer.overrideAppPromotionMessage && offer.overriddenAppPromotionMessage) || offer.appPromotionMessage;
