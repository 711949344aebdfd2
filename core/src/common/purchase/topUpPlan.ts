import { PlanType } from '@/common/enums/plans';

/** A top-up as the plan that the cart, the shop and analytics know it by. Its amount is its id. */
export const generateTopUpPlanObject = (
  cost: string | number,
  recurring?: boolean | null,
  topUpCap?: number | null,
) => ({
  id: String(cost),
  planId: String(cost),
  sku: String(cost),
  amount: String(cost),
  description: `Top-up${cost}`,
  offerType: PlanType.TOP_UP,
  name: PlanType.TOP_UP,
  planName: PlanType.TOP_UP,
  cost,
  price: cost,
  recurring: recurring ?? undefined,
  topUpCap,
});
