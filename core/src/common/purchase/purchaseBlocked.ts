import { FOUR_HUNDRED } from '@/common/constants/timings';
import { isPurchaseEligibilityCheckEnabled } from '@/common/remote/contentGates';
import { dispatch, getState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { updateGlobalModal } from '@/gateway/store/oldActions';

/** The answer to prepaid customers who cost more than they bring. */
export const PURCHASE_BLOCKED_LOSS_MAKING = 'purchase_blocked_loss_making';

export const isPurchaseBlockedError = (code: unknown): boolean => code === PURCHASE_BLOCKED_LOSS_MAKING;

/** Whether the customer may buy nothing at the moment. Without an answer of the back end, buying is allowed. */
export function isPurchaseBlocked(): boolean {
  const { oldReducer, apiUser } = getState();
  return (
    isPurchaseEligibilityCheckEnabled() &&
    isPrepaidType(oldReducer?.userDetails?.planType) &&
    apiUser?.purchaseEligibility?.data?.eligible === false
  );
}

/** Explains it in a pop-up, a moment later, so that the screen that asks can close first. */
export function showPurchaseBlockedModal(): void {
  const error = { message: PURCHASE_BLOCKED_LOSS_MAKING, code: PURCHASE_BLOCKED_LOSS_MAKING };
  setTimeout(() => dispatch(updateGlobalModal(true, error)), FOUR_HUNDRED);
}
