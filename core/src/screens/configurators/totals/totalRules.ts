import { GET_ORDER_DETAILS_CONTENT, POSTPAID } from '@/common/constants/contentTypes';
import { PlanType } from '@/common/enums/plans';
import { UserTypeIdentifier } from '@/common/enums/users';
import { activationFee } from '@/common/purchase/activationFee';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { CartItem } from '@/gateway/graphql/documents/cart';
import { contractIn, selectCart } from './purchaseSummary';

/** The lines of the cart and the fee of a new contract, in euros. */
export function calculateTotal(state: RootState): number {
  const { oldReducer, aemOffers, aemPurchase } = state;
  const cart = selectCart(state);
  const sum = cart.items.reduce(
    (total, { product }) =>
      total + Number(product.priceAfterDiscount ?? product.price.regularPrice.amount.value),
    0,
  );
  const isNewToContracts =
    oldReducer.userDetails?.type !== UserTypeIdentifier.REGISTERED_USER ||
    oldReducer.userDetails.planType === PlanType.PRE_PAID ||
    dashboardSnapshot(state)?.plans?.length === 0;
  const contentFee =
    aemOffers.postpaidDetails.data?.[POSTPAID]?.yourOrderOneTimeActivationFeeValue ||
    aemPurchase.orderDetails.data?.[GET_ORDER_DETAILS_CONTENT]?.yourOrderOneTimeActivationFeeValue;
  return sum + activationFee(cart.items, contractIn(cart) && isNewToContracts ? contentFee : undefined);
}

/** Whether a line has a promotion with months to come, which a voucher would replace. */
export const isExpiredBundlePromotionCheck = (items: CartItem[]) =>
  items.some(
    ({ product, recurring, promotionRemainingCyclesValue }) =>
      recurring &&
      [product.discountType, product.discount, promotionRemainingCyclesValue].every(
        (value) => Number(value) > 0,
      ),
  );
