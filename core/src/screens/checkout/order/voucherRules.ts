import { DE, GB, NL } from '@/common/constants/countries';
import { PlanType } from '@/common/enums/plans';
import type { Order } from './order';
import { isExpiredBundlePromotionCheck } from './summary';

/** What the lines say about vouchers; nothing where they leave it as it was. */
export function linesAllowVoucher(order: Order): boolean | undefined {
  const { country, offers, hasContract } = order;
  const isPromoted = offers.some((offer) => offer.appPromotionID && offer.appPromotionPrice);
  if (country === GB && isPromoted) return false;
  if (country === NL && order.has(PlanType.BOLT_ON)) return true;
  if (hasContract && country !== NL && country !== DE) return false;
  return order.isFreeSimFlow ? order.isFreeSimAvailableWithPlan : undefined;
}

/** The code that the gateway's basket carries, as far as it has said so. */
export const heldCodeOf = ({ cart }: Order) => cart.cartData?.couponCode || undefined;

/**
 * Whether a code that was kept may come with these lines. It would take the place of a promotion that is worth more,
 * unless what they show is the work of a voucher already.
 */
export const takesKeptCode = (order: Order): boolean =>
  linesAllowVoucher(order) !== false &&
  Boolean(heldCodeOf(order) || !isExpiredBundlePromotionCheck(order.items));

/** The kept code, where the gateway's basket lacks it. */
export const missingCodeOf = (order: Order) =>
  order.keptCode !== heldCodeOf(order) && takesKeptCode(order) ? order.keptCode : undefined;
