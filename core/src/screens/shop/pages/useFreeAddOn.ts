import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import { cartOperation, explainOutage } from '@/components/purchase/cartOperation';
import type { OnBuyPress } from '@/content/blocks/blockPage';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkUserEligibilityIdle, checkUserEligibilityRequest } from '@/state/apiUser';
import { CartActions } from '@/state/cart/CartActions';
import type { CartPlan } from '@/state/cart/cartPlans';
import { useRequestOutcome } from '@/state/requests/useRequestOutcome';

const refusals = {
  UNLIMITED_LIMIT_EXCEEDED: 'boltonLimitReachedModal',
  NO_PARENT_PRODUCT: 'invalidParentProductModal',
  LIMIT_EXCEEDED: 'suspiciousActivitiesModal',
} as const;

const isKnown = (reason: unknown): reason is keyof typeof refusals => Object.hasOwn(refusals, String(reason));

const textsFor = (reason: keyof typeof refusals) =>
  getConfigJs().modals?.unlimitedOnDemandFlow?.[refusals[reason]];

/** An add-on that costs nothing is not for everybody: the gateway is asked before it goes into the cart. */
export function useFreeAddOn(navigation: Navigation) {
  const [pending, setPending] = useState<Parameters<OnBuyPress>[0]>();
  const [refusal, setRefusal] = useState<{ texts?: ReturnType<typeof textsFor>; isVisible: boolean }>({
    isVisible: false,
  });
  const numberNow = () => getState().oldReducer.userDetails?.phone;

  const fail = () => dispatch(updateGlobalModal(true));
  /** The press emptied the basket that the app shows, but nothing takes the place of what was in it. */
  const restoreBasket = () => void CartActions.fetchCartItems(numberNow());

  const check = useRequestOutcome(({ apiUser }) => apiUser.checkUserEligibility, {
    onEnd: () => setPending(undefined),
    onSuccess({ data }) {
      const { eligible, failureReason } = data?.checkUserEligibility ?? {};
      if (eligible && pending) {
        void cartOperation(
          pending.plan as CartPlan,
          navigation,
          pending.plansObject,
          ScreenMap.ProductsScreen,
        );
        void LogsManager.getInstance().logFreeBolton();
        return;
      }
      restoreBasket();
      if (isKnown(failureReason)) setRefusal({ texts: textsFor(failureReason), isVisible: true });
      else fail();
    },
    onFailure({ message, code }) {
      restoreBasket();
      if (!explainOutage(message, code)) fail();
    },
    idle: checkUserEligibilityIdle,
  });

  const buy: OnBuyPress = (bought) => {
    if (pending || getState().apiPurchase.cart.status === 'loading') return;
    setPending(bought);
    check(checkUserEligibilityRequest({ msisdn: numberNow(), productId: bought.plan.id }));
  };

  return {
    buy,
    isChecking: Boolean(pending),
    refusal,
    closeRefusal: () => setRefusal((shown) => ({ ...shown, isVisible: false })),
  };
}
