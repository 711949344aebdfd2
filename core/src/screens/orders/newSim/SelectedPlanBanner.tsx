import { useSelector } from 'react-redux';
import { GET_TUVORA_SIM_CHOICE_DYNAMIC_CART_CONTENT } from '@/common/constants/contentTypes';
import { PlanType } from '@/common/enums/plans';
import { toDecimals } from '@/common/format/numbers';
import { formatAmount, replaceComaWithDot } from '@/common/format/prices';
import type { RootState } from '@/common/store/stateAccess';
import type { CartPlan } from '@/state/cart/cartPlans';
import { type SelectedPlanTexts, TextBlockPromotionalBanner } from './TextBlockPromotionalBanner';

interface SelectedPlanBannerProps {
  /** The blocks of the content page that has its texts. */
  blocks?: { [GET_TUVORA_SIM_CHOICE_DYNAMIC_CART_CONTENT]?: SelectedPlanTexts };
  /** Without a plan in the cart it names the free SIM. */
  orFreeSim?: boolean;
}

function priceOf({ cost }: CartPlan): string | undefined {
  const amount = Number.parseFloat(replaceComaWithDot(String(cost)));
  return Number.isNaN(amount) ? undefined : formatAmount(toDecimals(amount, 2));
}

const lineOf = ({ apiPurchase }: RootState, type: string): CartPlan | undefined =>
  apiPurchase.cart.data.offerDetails?.find(({ offerType }) => offerType === type);

/** Keeps in sight what is being ordered while the steps ask their questions. */
export function SelectedPlanBanner({ blocks, orFreeSim = false }: SelectedPlanBannerProps) {
  const plan = useSelector(
    (state: RootState) =>
      lineOf(state, PlanType.PRE_PAID) ?? (orFreeSim ? lineOf(state, PlanType.FREE_SIM) : undefined),
  );
  if (!plan?.planName) return null;
  return (
    <TextBlockPromotionalBanner
      title={plan.planName}
      subTitle={priceOf(plan)}
      productInfo={plan.planInfo?.listPlanItem}
      unfolds={Boolean(plan.planInfo?.listPlanItem?.length)}
      aemContent={blocks?.[GET_TUVORA_SIM_CHOICE_DYNAMIC_CART_CONTENT]}
    />
  );
}
