import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isPurchaseEligibilityCheckEnabled } from '@/common/remote/contentGates';
import type { RootState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { getPurchaseEligibilityIdle, getPurchaseEligibilityRequest } from '../apiUser';
import { useCustomer } from '../user/useCustomer';

/**
 * Asks whether the selected number may buy: when its screen shows, and again with each change of number. A screen
 * that stays mounted under others gives `fetch` to ask at every return to it.
 */
export function useFetchPurchaseEligibility(fetch = true): void {
  const dispatch = useDispatch();
  const isEnabled = useSelector(isPurchaseEligibilityCheckEnabled);
  const phone = useCustomer(({ number }) => number);
  const planType = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.planType);
  const lastPhone = useRef<{ phone: typeof phone }>(undefined);

  useEffect(() => {
    if (!isEnabled) return;
    // The answer for one number must not bar another.
    if (lastPhone.current && lastPhone.current.phone !== phone) dispatch(getPurchaseEligibilityIdle());
    lastPhone.current = { phone };
    if (fetch && isPrepaidType(planType) && phone) {
      dispatch(getPurchaseEligibilityRequest({ msisdn: phone }));
    }
  }, [isEnabled, phone, planType, fetch]);
}
