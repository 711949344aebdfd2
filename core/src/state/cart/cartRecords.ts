import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { toFixedIfNecessary } from '@/common/format/numbers';
import { addCartProductToStorage, removeCartProductFromStorage, setCartId } from '@/common/storage/cart';
import { getConfigJs } from '@/common/store/configJs';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { API, ApiError, type VariablesOf } from '@/gateway/graphql/API';
import * as documents from '@/gateway/graphql/documents/cart';
import { crashReports } from '@/platform/vendors/crashReports';
import { ifList, unlessHollow } from '../requests/gatewayCalls';
import { Ending, type Fate, row } from '../requests/requestRecords';
import { cartErrorMessage } from './cartErrorMessage';
import { plansFrom, plansOf, updateWithPromotionStrip } from './cartLines';
import type { CartPlan } from './cartPlans';

export interface CartData {
  /** The lines as the gateway gave them last. */
  items: documents.CartItem[];
  /** What the lines are shown as. */
  offerDetails: CartPlan[];
  /** After an addition. */
  cartId?: string;
  /** After a fetch. */
  cartData?: documents.Cart;
}

interface Addition {
  variables: VariablesOf<typeof documents.ADD_TO_CART>;
  plan: CartPlan;
  /** Where the customer came from, for the analytics. */
  simoPlanDataEntryPoints?: { entryPoint?: string; firstEntryPoint?: string };
  onAddProductSuccess?(plan: CartPlan): void;
  onAddProductFailure?(message?: string, code?: Dynamic, queueAfter?: Dynamic): void;
}

interface Removal {
  variables: VariablesOf<typeof documents.REMOVE_PRODUCT>;
  plan: CartPlan;
  /** One of the two is called in any case: an addition may wait for the removal. */
  onSuccessP?(plan: CartPlan): void;
  onFailureP?(message?: string): void;
}

interface Voucher {
  variables: VariablesOf<typeof documents.EVALUATE_VOUCHER_CODE>;
  couponCode: string;
  onAddCouponSuccess?(couponCode: string, result: Dynamic): void;
  onAddCouponFailure?(message?: string): void;
}

interface VoucherRemoval {
  variables: VariablesOf<typeof documents.REMOVE_VOUCHER>;
  couponCode?: string;
  removeCouponSuccess?(couponCode?: string): void;
  removeCouponFailure?(message?: string): void;
}

const NO_CART: CartData = { items: [], offerDetails: [] };
const cart = { record: 'cart', initial: NO_CART } as const;

const cartNow = (): CartData => getState().apiPurchase.cart.data as CartData;

/** Runs what follows an outcome. One step that fails must neither stop the next nor undo the outcome. */
function follow(...steps: (() => unknown)[]) {
  for (const step of steps) {
    try {
      void Promise.resolve(step()).catch(crashReports.recordError);
    } catch (error) {
      crashReports.recordError(error);
    }
  }
}

/** An answer with its plans, or the cart that was stored while they were fetched: it is newer. */
async function withPlans(
  { items }: documents.Cart,
  plans: Promise<CartPlan[]>,
  more?: Partial<CartData>,
): Promise<CartData> {
  const before = cartNow();
  const offerDetails = await plans;
  return cartNow() === before ? { items, offerDetails, ...more } : cartNow();
}

/** Tells the analytics what was put in the cart, and keeps it for the events of the order. */
function reportAddition(
  plan: CartPlan,
  { entryPoint, firstEntryPoint }: Addition['simoPlanDataEntryPoints'] = {},
) {
  const from = entryPoint ? { entry_point: entryPoint } : {};
  const product = { ...plan, ...from, region: Config.countryCode };
  const value = toFixedIfNecessary(String(plan.cost).replace(',', '.'));
  const cost = Number.isNaN(value) ? {} : { value };
  follow(
    () => entryPoint && addCartProductToStorage(product),
    () =>
      LogsManager.getInstance().log([product], LogType.ADD_TO_CART, {
        ...from,
        ...cost,
        ...(firstEntryPoint ? { first_entry_point: firstEntryPoint } : {}),
        currency: Config.countryCurrency,
      }),
  );
}

/** What an outcome leads to, once it is stored; an overtaken request leads to nothing. */
const then =
  (...steps: (() => unknown)[]) =>
  (fate: Fate) =>
    fate === 'stored' && follow(...steps);

/** The gateway's words. What else went wrong, such as an answer with gaps, has none that a customer could read. */
const messageOf = (error: unknown): string => (error instanceof ApiError ? error.message : '');

/** A voucher changes prices, not what is in the cart. */
const withVoucher = ({ items }: documents.Cart): CartData => ({
  items: ifList(items),
  offerDetails: updateWithPromotionStrip(cartNow().offerDetails, items),
});

/** The cart lives at the gateway. Six requests change or read it, and all of them write the one record. */
export const cartRecords = {
  addToCart: row(
    'ADD_TO_CART',
    { ...cart, success: 'Successfully added product to the cart.' },
    async ({ variables, plan, ...from }: Addition) => {
      try {
        const { addProduct } = unlessHollow(await API.post(documents.ADD_TO_CART, variables));
        const plans = plansFrom([...cartNow().offerDetails, plan], addProduct.items);
        const data = await withPlans(addProduct, plans, { cartId: addProduct.id });
        return Ending.success(
          { data },
          then(
            () => reportAddition(plan, from.simoPlanDataEntryPoints),
            () => setCartId(addProduct.id),
            () => from.onAddProductSuccess?.(plan),
          ),
        );
      } catch (error) {
        const { code, queueAfter } = error as ApiError;
        const reason = messageOf(error);
        const isRefused = reason.includes(cartErrorMessage.NOT_ELIGIBLE);
        const message = (isRefused && getConfigJs().planNotEligibleErrorTitle) || reason;
        return Ending.failure(
          { message, code, queueAfter },
          then(() => from.onAddProductFailure?.(message, code, queueAfter)),
        );
      }
    },
  ),

  removeFromCart: row(
    'REMOVE_FROM_CART',
    { ...cart, success: 'Successfully removed product from the cart.' },
    async ({ variables, plan, onSuccessP, onFailureP }: Removal) => {
      try {
        const { removeProduct } = unlessHollow(await API.post(documents.REMOVE_PRODUCT, variables));
        const shown = cartNow().offerDetails;
        // Another line may need the plan of the removed one.
        const known = shown.some(({ id }) => id === plan.id) ? shown : [...shown, plan];
        const data = await withPlans(removeProduct, plansFrom(known, removeProduct.items));
        return Ending.success({ data }, (fate) =>
          follow(
            // What waits for the removal must not go on for a customer who left.
            () => (fate === 'signedOut' ? onFailureP?.() : onSuccessP?.(plan)),
            () => plan.id && removeCartProductFromStorage(plan.id),
          ),
        );
      } catch (error) {
        return Ending.failure(error, () => follow(() => onFailureP?.(messageOf(error))));
      }
    },
  ),

  evaluateCouponOnCart: row(
    'EVALUATE_COUPON_ON_CART',
    { ...cart, success: 'Successfully applied coupon.' },
    async ({ variables, couponCode, ...from }: Voucher, run) => {
      try {
        const result = unlessHollow(await API.post(documents.EVALUATE_VOUCHER_CODE, variables));
        const data = withVoucher(result.evaluateVoucherCoupon);
        return Ending.success(
          { data },
          then(() => from.onAddCouponSuccess?.(couponCode, result)),
        );
      } catch (error) {
        if (run.isCurrent()) follow(() => from.onAddCouponFailure?.(messageOf(error)));
        throw error;
      }
    },
  ),

  removeCouponOnCart: row(
    'REMOVE_COUPON_ON_CART',
    { ...cart, success: 'Successfully applied coupon removed.' },
    async ({ variables, couponCode, ...from }: VoucherRemoval, run) => {
      try {
        const { removeVoucher } = unlessHollow(await API.post(documents.REMOVE_VOUCHER, variables));
        const data = withVoucher(removeVoucher);
        return Ending.success(
          { data },
          then(() => from.removeCouponSuccess?.(couponCode)),
        );
      } catch (error) {
        if (run.isCurrent()) follow(() => from.removeCouponFailure?.(messageOf(error)));
        throw error;
      }
    },
  ),

  updateProductRecurring: row(
    'UPDATE_PRODUCT_RECURRING',
    {
      ...cart,
      creator: 'updateProductAsRecurring',
      success: 'Update Product Recurring successfully.',
      failure: 'Update Product Recurring failed.',
    },
    async (input: VariablesOf<typeof documents.UPDATE_PRODUCT_AS_RECURRING>): Promise<CartData | Ending> => {
      const { setProductAsRecurring } = unlessHollow(
        await API.post(documents.UPDATE_PRODUCT_AS_RECURRING, input),
      );
      const { items } = setProductAsRecurring;
      return items.length ? withPlans(setProductAsRecurring, plansOf(items)) : Ending.idle;
    },
  ),

  fetchCartItem: row(
    'FETCH_CART_ITEM',
    { ...cart, creator: 'fetchCartItems', success: 'Successfully added product to the cart.' },
    async (
      input: VariablesOf<typeof documents.GET_CART> & { cart_id?: string | null },
      run,
    ): Promise<CartData | Ending> => {
      while (run.isCurrent()) {
        const before = cartNow();
        const { getCart } = unlessHollow(await API.get(documents.GET_CART, input));
        const { items } = getCart;
        const offerDetails = items.length ? await plansOf(items) : [];
        // Emptied in the meantime, by an order or by the customer.
        if (getState().apiPurchase.cart.status === 'idle') break;
        // A change that came in between is newer than this answer, so ask again.
        if (cartNow() !== before) continue;
        return items.length ? { cartData: getCart, items, offerDetails } : Ending.idle;
      }
      return Ending.nothing;
    },
  ),
};
