import { ONE_GB_IN_MB } from '@/common/constants/limits';
import {
  DEPostPaidData,
  DEPostPaidIntlMins,
  DEPostPaidNatMins,
  DEPostPaidNatSms,
} from '@/common/constants/products';
import { formatAmount } from '@/common/format/prices';
import type { ProductOffer } from '@/gateway/graphql/documents/offers';
import { getAllowanceValueUtil } from '@/screens/shop/prices/offerRewardUtils';
import type { UserPlan } from '@/state/apiUser/contracts';

/** The plan of a running contract. Price and volume are the customer's own, where a promotion has changed them. */
export function currentPlanOf(offer: ProductOffer, userPlan?: UserPlan | null, unlimitedValue?: string) {
  const { offerId, name, allowances } = offer;
  const amountOf = (account: string, divisor?: number) =>
    getAllowanceValueUtil({ allowances, name: account, divisor, unlimitedValue });
  const [ownData] = (userPlan?.appPromotionData || userPlan?.allowanceData || '').split(' ');
  return {
    offerId,
    name,
    duration: offer.contractDurationInMonths ?? undefined,
    price: formatAmount(userPlan?.appPromotionPrice || Number(userPlan?.cost ?? offer.cost) / 100),
    /** GB. */
    data: ownData?.replace(/[GMT]B/g, '') || amountOf(DEPostPaidData, ONE_GB_IN_MB),
    mins: amountOf(DEPostPaidIntlMins),
    nationalSms: amountOf(DEPostPaidNatSms),
    nationalMins: amountOf(DEPostPaidNatMins),
  };
}

export type CurrentPlanDetails = ReturnType<typeof currentPlanOf>;
