import type { EntryPoints } from '@/analytics/cartData';
import { Config } from '@/common/config/config';
import { NO_NUMBER } from '@/common/constants/markers';
import type { FailureKind } from '@/common/errors/failureKind';
import { clearCartProductFromStorage, getCartId } from '@/common/storage/cart';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { isUserLoggedIn } from '@/common/user/userState';
import { crashReports } from '@/platform/vendors/crashReports';
import {
  clearCart,
  evaluateCouponOnCartRequest,
  fetchCartItemsRequest,
  removeCouponOnCartRequest,
} from '../apiPurchase';
import { ask } from '../requests/ask';
import { addToBasket, removeFromBasket, removeSimReplacement } from './basket';
import { cartErrorMessage } from './cartErrorMessage';
import type { CartPlan } from './cartPlans';

export { cartErrorMessage };

interface AddOptions {
  xTraceJourneyId?: string;
  xTraceUrl?: string;
  simoPlanDataEntryPoints?: EntryPoints;
}

type OnAdded = (plan: CartPlan) => void;
type OnRefused = (message?: string, code?: Dynamic, queueAfter?: Dynamic) => void;

/**
 * The one way in which screens change the cart at the gateway. What it holds is in `apiPurchase.cart`. Changes end with
 * the gateway's answer.
 */
export const CartActions = {
  /** `addToBasket` for callers that wait for neither its end nor the kind of a refusal. */
  async addProductToCart(
    plan: CartPlan,
    onSuccess?: OnAdded,
    onFailure?: OnRefused,
    replaceSameType = false,
    _screenName?: string,
    isFmvnoFlow = false,
    isFreeSimOrderFlow = false,
    options: AddOptions = {},
  ): Promise<void> {
    const refusal = await addToBasket(plan, {
      ...options,
      replacesKind: replaceSameType,
      isMigration: isFmvnoFlow,
      isFreeSimOrder: isFreeSimOrderFlow,
    });
    if (refusal) onFailure?.(refusal.message, refusal.code, refusal.queueAfter);
    else onSuccess?.(plan);
  },

  /** Ends with the plan when its line has gone. Fails with the gateway's error, or without one. */
  removeProduct: removeFromBasket,

  removeSimReplacement,

  /** Empties the cart that the app shows; the gateway keeps its own. */
  clearCart: () => {
    dispatch(clearCart());
  },

  /** The cart has become an order, and with it what was kept of its products for the analytics. */
  cartOrdered: () => {
    CartActions.clearCart();
    clearCartProductFromStorage().catch(crashReports.recordError);
  },

  async fetchCartItems(msisdn: string | undefined): Promise<void> {
    if (!isUserLoggedIn() || !msisdn || msisdn === NO_NUMBER) return;
    dispatch(fetchCartItemsRequest({ cart_id: await getCartId(), msisdn }));
  },

  async applyCouponToCart(
    couponCode: string,
    onAddCouponSuccess?: (couponCode: string, result: Dynamic) => void,
    onAddCouponFailure?: (message?: string, kind?: FailureKind) => void,
  ): Promise<void> {
    const evaluateVoucherCouponInput = {
      channel: 'App',
      country: Config.countryCode ?? '',
      couponCode,
      service: 'Mobile',
    };
    await ask(evaluateCouponOnCartRequest, {
      variables: { evaluateVoucherCouponInput },
      couponCode,
      onAddCouponSuccess,
      onAddCouponFailure,
    });
  },

  async removeCouponToCart(
    msisdn: string,
    removeCouponSuccess?: () => void,
    removeCouponFailure?: (message?: string) => void,
  ): Promise<void> {
    // A cart that was filled on another phone has left no id on this one.
    const shown = getState().apiPurchase.cart.data;
    const variables = { cart_id: (await getCartId()) ?? shown.cartId ?? shown.cartData?.id ?? '', msisdn };
    await ask(removeCouponOnCartRequest, { variables, removeCouponSuccess, removeCouponFailure });
  },
};
