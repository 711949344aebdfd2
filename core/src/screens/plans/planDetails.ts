import { GB } from '@/common/constants/countries';
import { PlanType } from '@/common/enums/plans';
import { formatAmount } from '@/common/format/prices';
import type { Dynamic } from '@/common/types/dynamic';
import type { OfferDetail } from '@/content/offerDetails';
import { offerCardOf } from '@/screens/shop/popups/OfferPopupCard';
import type { PopupCardProps } from '@/screens/shop/popups/PopupCard';

/** The kind by which the shop goes on after a purchase. */
const offerTypeOf = (offer: Dynamic): string | undefined =>
  offer?.type === 'BOLTON' ? PlanType.BOLT_ON : offer?.billingType?.toLowerCase();

/** What the number's own data know of a plan that the content doesn't describe. Of one to come that is its name alone. */
export const describePlan = ({
  offerId,
  name,
  price,
  data,
  offer,
}: Dynamic): (OfferDetail & { data?: string }) | undefined =>
  price || data
    ? {
        id: offerId,
        planName: name,
        offerType: offerTypeOf(offer),
        allowanceList: [],
        cost: price,
        data,
        planInfo: {},
      }
    : undefined;

const isAboveZero = (cost: unknown) => Number.parseFloat(String(cost ?? '').replace(',', '.')) > 0;

function pricesOf({ cost, appPromotionPrice }: OfferDetail) {
  if (appPromotionPrice) {
    return { promotionPrice: formatAmount(cost), amount: formatAmount(appPromotionPrice) };
  }
  return { amount: isAboveZero(cost) ? formatAmount(cost) : undefined };
}

/** British add-ons last as long as their plan. */
export const hidesValidity = ({ offerType }: OfferDetail, country: string | undefined) =>
  offerType === PlanType.BOLT_ON && country === GB;

/** What every pop-up about one of the number's plans shows of its offer. */
export const planCardOf = (offer: OfferDetail): PopupCardProps => ({
  ...offerCardOf(offer),
  ...pricesOf(offer),
});
