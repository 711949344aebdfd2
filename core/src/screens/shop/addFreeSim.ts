import { Config } from '@/common/config/config';
import { NL } from '@/common/constants/countries';
import { FMVNO_FREE_SIM } from '@/common/enums/plans';
import {
  isPurchaseBlocked,
  PURCHASE_BLOCKED_LOSS_MAKING,
  showPurchaseBlockedModal,
} from '@/common/purchase/purchaseBlocked';
import { dispatch } from '@/common/store/stateAccess';
import { addToCartRequest } from '@/state/apiPurchase';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';

/** Why a product was refused. */
export interface Refusal {
  message?: string;
  code?: string;
}

/** Puts a free SIM into the cart. Ends with the refusal, or with nothing when it is in. */
export async function addFreeSim(): Promise<Refusal | undefined> {
  if (isPurchaseBlocked()) {
    showPurchaseBlockedModal();
    return { message: PURCHASE_BLOCKED_LOSS_MAKING };
  }
  const plan = generateFreeSimPlanObject(FMVNO_FREE_SIM.FREE_SIM);
  const { countryCode: country } = Config;
  const name = plan.planName ?? '';
  const productInput =
    country === NL
      ? { product: { sku: plan.id, name }, channel: 'App', country }
      : {
          msisdn: plan.phone || undefined,
          product: { sku: plan.id, name, flow: FMVNO_FREE_SIM.FREE_SIM_ORDER_FLOW },
          channel: 'App',
          country,
          recurring: false,
        };
  return new Promise((end) => {
    dispatch(
      addToCartRequest({
        variables: { productInput },
        plan,
        onAddProductSuccess: () => end(undefined),
        onAddProductFailure: (message, code) => end({ message, code }),
      }),
    );
  });
}
