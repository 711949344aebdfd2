import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { failureText } from '@/common/errors/failureText';
import { i18n } from '@/common/locales/i18n';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import { buyOffer } from '@/components/purchase/cartOperation';
import { explainRefusal, type Reaction } from '@/components/purchase/explainRefusal';
import type { OnBuyPress } from '@/content/blocks/blockPage';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkUserEligibilityRequest } from '@/state/apiUser';
import type { CartPlan } from '@/state/cart/cartPlans';
import { refusalOf } from '@/state/cart/refusal';
import { useAsk } from '@/state/requests/useAsk';

const refusals = {
  UNLIMITED_LIMIT_EXCEEDED: 'boltonLimitReachedModal',
  NO_PARENT_PRODUCT: 'invalidParentProductModal',
  LIMIT_EXCEEDED: 'suspiciousActivitiesModal',
} as const;

const isKnown = (reason: unknown): reason is keyof typeof refusals => Object.hasOwn(refusals, String(reason));

const textsFor = (reason: keyof typeof refusals) =>
  getConfigJs().modals?.unlimitedOnDemandFlow?.[refusals[reason]];

/** The usual words of the pop-up would say that the customer may not have it. */
const sayOutage: Reaction = ({ failure: kind }) => {
  const text = failureText({ kind }, i18n.t('somethingWentWrongPleaseTryAgain'));
  dispatch(updateGlobalModal(true, { text }));
};

/** An add-on that costs nothing is not for everybody: the gateway is asked before it goes into the cart. */
export function useFreeAddOn(navigation: Navigation) {
  const [pending, setPending] = useState<Parameters<OnBuyPress>[0]>();
  const [refusal, setRefusal] = useState<{ texts?: ReturnType<typeof textsFor>; isVisible: boolean }>({
    isVisible: false,
  });
  const numberNow = () => getState().oldReducer.userDetails?.phone;

  const check = useAsk(checkUserEligibilityRequest, {
    onEnd: () => setPending(undefined),
    onSuccess({ data }) {
      const { eligible, failureReason } = data?.checkUserEligibility ?? {};
      if (eligible && pending) {
        void buyOffer({
          plan: pending.plan as CartPlan,
          navigation,
          labels: pending.plansObject,
          screenName: ScreenMap.ProductsScreen,
        });
        void LogsManager.getInstance().logFreeBolton();
        return;
      }
      if (isKnown(failureReason)) setRefusal({ texts: textsFor(failureReason), isVisible: true });
      else dispatch(updateGlobalModal(true));
    },
    onFailure: (failure) =>
      pending && explainRefusal(refusalOf(failure), pending.plan as CartPlan, { noAnswer: sayOutage }),
  });

  const buy: OnBuyPress = (bought) => {
    if (pending || getState().apiPurchase.cart.status === 'loading') return;
    setPending(bought);
    check({ msisdn: numberNow(), productId: bought.plan.id });
  };

  return {
    buy,
    isChecking: Boolean(pending),
    refusal,
    closeRefusal: () => setRefusal((shown) => ({ ...shown, isVisible: false })),
  };
}
