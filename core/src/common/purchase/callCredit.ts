import { PlanType } from '@/common/enums/plans';
import { cleanNumber } from '@/common/format/numbers';
import type { Dynamic } from '@/common/types/dynamic';

export interface CallCreditCondition {
  isNotEligibleForCallCredit: boolean;
  isLowBalanceForCallCredit: boolean;
  isNotEligibleForCallCreditPostpaid: boolean;
}

const postpaidRoaming = 'DE_Postpaid_Roaming_Data';

/**
 * Whether a cart may be paid with the credit on the SIM: only if none of the three holds. `dashboard` and `isPrepaid`
 * are those of the number that is bought for.
 */
export function checkCallCreditCondition(
  cart: Dynamic,
  dashboard: Dynamic,
  price: number | string,
  isPrepaid: boolean,
): CallCreditCondition {
  const offers: Dynamic[] = cart?.offerDetails ?? [];
  const has = (...types: string[]) => offers.some(({ offerType }) => types.includes(offerType));
  const isAddOn = ({ offerType }: Dynamic) => offerType === PlanType.BOLT_ON || offerType === PlanType.ADD_ON;

  const isContractMatter =
    !isPrepaid ||
    has(PlanType.POST_PAID) ||
    offers.some((offer) => isAddOn(offer) && offer.allowanceList?.[0]?.name === postpaidRoaming);

  const firstProduct = (cart?.items ?? []).find((item: Dynamic) => item?.product)?.product;
  const isDiscounted = Boolean(Number(firstProduct?.discount));
  const isExcluded =
    (isDiscounted && has(PlanType.PRE_PAID, PlanType.BOLT_ON, PlanType.ADD_ON)) ||
    has(PlanType.TOP_UP) ||
    offers.some(({ appPromotionID }) => appPromotionID);

  const balances = dashboard?.mainBalance;
  const balance = Number(balances?.[0]?.currentAmount) || 0;
  return {
    isNotEligibleForCallCredit: isExcluded,
    isLowBalanceForCallCredit: isExcluded || !balances || cleanNumber(Number(price)) > cleanNumber(balance),
    isNotEligibleForCallCreditPostpaid: isContractMatter,
  };
}
