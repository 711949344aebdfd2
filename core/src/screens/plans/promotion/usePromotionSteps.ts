import { useState } from 'react';
import { useStore } from 'react-redux';
import { tellFailure } from '@/common/errors/toasts';
import { useOnePress } from '@/common/hooks/onePress';
import { useLater } from '@/common/hooks/timers';
import type { RootState } from '@/common/store/stateAccess';
import type { Navigation } from '@/navigation/moveTo';
import { toast } from '@/platform/screen/toast';
import { UNTIL_HOST_HAS_LEFT } from '@/screens/payments/methods/useAddMethod';
import type { AddableType } from '@/screens/payments/methods/wallet';
import {
  checkAutoRenewalAndExpiredCardRequest,
  setPlanAutoRenewalRequest,
} from '@/state/purchase/autoRenewal';
import { onceListed } from '../renewal/ensureDefaultMethod';
import { SEGMENT } from './promotionConstants';
import { asksToRenew, getCTADisabledState } from './promotionRules';
import { actionSetDefault, initiateAddPayment } from './storeMethod';
import type { PendingPromotion } from './usePendingPromotion';

/** Switches the plan's renewal on where it is off. Answers whether it now is. */
async function letPlanRenew({ segment, promotion: { msisdn, productId } }: PendingPromotion) {
  if (!asksToRenew(segment)) return true;
  if (segment === SEGMENT.B) {
    const check = await checkAutoRenewalAndExpiredCardRequest({ msisdn });
    if (!check?.checkAutoRenewAndCardExpired) return false;
  }
  const answer = await setPlanAutoRenewalRequest({ isAutoRenew: true, msisdn, planId: productId });
  return answer?.setPlanAutoRenew !== false;
}

/** What the customer does to keep the discount: switch the renewal on, store a payment method, confirm. */
export function usePromotionSteps(navigation: Navigation, pending: PendingPromotion | undefined) {
  const store = useStore<RootState>();
  const { later } = useLater();
  const [switchToggle, setSwitchToggle] = useState(false);
  const [hasMethod, setHasMethod] = useState(false);
  const [stage, setStage] = useState<'choosing' | 'sending' | 'done'>('choosing');
  const [isFailureShown, setFailureShown] = useState(false);
  const [, run] = useOnePress();

  const handleSubmit = () =>
    run(async () => {
      if (!pending) return;
      setStage('sending');
      const isKept = await letPlanRenew(pending).catch(() => false);
      setStage(isKept ? 'done' : 'choosing');
      // The failure of an earlier try would stand over the thanks.
      if (isKept) toast.hide();
      else tellFailure();
    });

  async function addMethod(type: AddableType) {
    if (!pending) return;
    const result = await initiateAddPayment(navigation, store.getState(), pending, type);
    if (result) setStage('sending');
    const isStored = result !== undefined && (await onceListed(() => actionSetDefault(result)));
    setHasMethod(isStored);
    // A method can only be added once the switch is on, so nothing is left to ask.
    if (isStored) return handleSubmit();
    setStage('choosing');
    later(UNTIL_HOST_HAS_LEFT, () => setFailureShown(true));
  }

  return {
    stage,
    switchToggle,
    setSwitchToggle,
    addMethod: (type: AddableType) => void addMethod(type),
    handleSubmit,
    isConfirmOff: !pending || getCTADisabledState(pending.segment, switchToggle, hasMethod),
    isFailureShown,
    closeFailure: () => setFailureShown(false),
  };
}
