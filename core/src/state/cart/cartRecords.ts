import { LogsManager } from '@/analytics/LogsManager';
import { LogType } from '@/analytics/logTypes';
import { Config } from '@/common/config/config';
import { type FailureKind, NO_ANSWER } from '@/common/errors/failureKind';
import { toFixedIfNecessary } from '@/common/format/numbers';
import { inTime } from '@/common/inTime';
import { addCartProductToStorage, removeCartProductFromStorage, setCartId } from '@/common/storage/cart';
import { dispatch, getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { API, ApiError, type VariablesOf } from '@/gateway/graphql/API';
import * as documents from '@/gateway/graphql/documents/cart';
import { couponAdded } from '@/gateway/store/oldActions';
import { crashReports } from '@/platform/vendors/crashReports';
import { Ending, type Fate, type RequestRecord, row, type TaskRun } from '../requests/requestRecords';
import { type AnsweredLine, mergeLines, plansFrom, plansOf } from './cartLines';
import type { CartPlan } from './cartPlans';
import { inOrder, readAtRest } from './cartTurns';
import { isDecided, type Refusal, refusalOf } from './refusal';

export interface CartData {
  /** The lines as the gateway gave them last. */
  items: documents.CartItem[];
  /** What the lines are shown as. */
  offerDetails: CartPlan[];
  /** From the answer to an addition. */
  cartId?: string;
  /** From the answer to a fetch. */
  cartData?: documents.Cart;
  /** An answer was lost or had gaps, so the gateway may hold something else. */
  isUnsure?: boolean;
}

interface Addition {
  variables: VariablesOf<typeof documents.ADD_TO_CART>;
  plan: CartPlan;
  /** Where the customer came from, for the analytics. */
  simoPlanDataEntryPoints?: { entryPoint?: string; firstEntryPoint?: string };
  onAddProductSuccess?(plan: CartPlan): void;
  onAddProductFailure?(refusal: Refusal): void;
}

interface Removal {
  variables: VariablesOf<typeof documents.REMOVE_PRODUCT>;
  plan: CartPlan;
  /** One of the two is called in any case: an addition may wait for the removal. */
  onSuccessP?(plan: CartPlan): void;
  onFailureP?(error?: unknown): void;
}

interface Voucher {
  variables: VariablesOf<typeof documents.EVALUATE_VOUCHER_CODE>;
  couponCode: string;
  onAddCouponSuccess?(couponCode: string, result: Dynamic): void;
  onAddCouponFailure?(message?: string, kind?: FailureKind): void;
}

interface VoucherRemoval {
  variables: VariablesOf<typeof documents.REMOVE_VOUCHER>;
  couponCode?: string;
  removeCouponSuccess?(couponCode?: string): void;
  removeCouponFailure?(message?: string): void;
}

const NO_CART: CartData = { items: [], offerDetails: [] };

/** As the app knows it. */
export const cartNow = (): CartData => getState().apiPurchase.cart.data as CartData;

/** @param tells Whether this failure says that the cart is as it was. */
const writingCart = (tells: (failure: Partial<ApiError>) => boolean) =>
  ({
    record: 'cart',
    isKept: true,
    initial: NO_CART,
    on: {
      FAILURE: ({ data }: RequestRecord<CartData>, failure: Partial<ApiError>) =>
        tells(failure) ? {} : { data: { ...data, isUnsure: true } },
    },
  }) as const;
const cart = writingCart(isDecided);

/** A lost answer must not lock the cart. */
const LONGEST_WAIT = 30_000;

/** Sends a request, unless the customer has left while it waited for its turn. */
async function sendInTime<Answer>(run: TaskRun, send: () => Promise<Answer>): Promise<Answer> {
  if (run.isSignedOut()) throw new Error();
  return inTime(send(), LONGEST_WAIT, () => {
    throw new ApiError(NO_ANSWER, { code: '' });
  });
}

/** The lines of an answer. One that tells none says no more than one that never came. */
function linesOf<Line>(cart: { items: Line[] } | null): Line[] {
  if (Array.isArray(cart?.items)) return cart.items;
  throw new ApiError('', { code: '' });
}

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

/** Whether an answer tells what a line costs, now and each month. */
const tellsPrice = ({ recurring, product }: AnsweredLine) =>
  recurring !== undefined && product.priceAfterDiscount !== undefined;

/** The cart's lines after an answer. One that leaves prices out can't end a doubt about them. */
function linesAfter(answer: { items: AnsweredLine[] } | null): Pick<CartData, 'items' | 'isUnsure'> {
  const before = cartNow();
  const lines = linesOf(answer);
  const items = mergeLines(before.items, lines);
  const isUnsure = !lines.every(tellsPrice) && (before.isUnsure || !items.every(tellsPrice));
  return { items, ...(isUnsure && { isUnsure }) };
}

/** The cart after an answer, with a plan for each line. */
async function cartAfter(
  answer: { items: AnsweredLine[] } | null,
  added: CartPlan[] = [],
): Promise<CartData> {
  const lines = linesAfter(answer);
  return { ...lines, offerDetails: await plansFrom([...cartNow().offerDetails, ...added], lines.items) };
}

/** Keeps the code of a voucher that an earlier visit applied: without a number, only this answer tells of it. */
function keepCode(code: string | null | undefined) {
  if (code && !getState().oldReducer.cartNew.coupon) dispatch(couponAdded({ code, amount: null }));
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

/** The cart lives at the gateway. Six requests change or read it, and all of them write the one record. */
export const cartRecords = {
  addToCart: row(
    'ADD_TO_CART',
    { ...cart, success: 'Successfully added product to the cart.' },
    ({ variables, plan, ...from }: Addition, run) =>
      inOrder(async () => {
        try {
          const { addProduct } = await sendInTime(run, () => API.post(documents.ADD_TO_CART, variables));
          const data: CartData = { ...(await cartAfter(addProduct, [plan])), cartId: addProduct.id };
          return Ending.success(
            { data },
            then(
              () => reportAddition(plan, from.simoPlanDataEntryPoints),
              () => setCartId(addProduct.id),
              () => keepCode(addProduct.couponCode),
              () => from.onAddProductSuccess?.(plan),
            ),
          );
        } catch (error) {
          const refusal = refusalOf(error as ApiError);
          return Ending.failure(
            { ...(error as ApiError), ...refusal, kind: (error as ApiError).kind },
            then(() => from.onAddProductFailure?.(refusal)),
          );
        }
      }),
  ),

  removeFromCart: row(
    'REMOVE_FROM_CART',
    { ...cart, success: 'Successfully removed product from the cart.' },
    ({ variables, plan, onSuccessP, onFailureP }: Removal, run) =>
      inOrder(async () => {
        try {
          const { removeProduct } = await sendInTime(run, () =>
            API.post(documents.REMOVE_PRODUCT, variables),
          );
          const data = await cartAfter(removeProduct);
          return Ending.success({ data }, (fate) =>
            follow(
              // What waits for the removal must not go on for a customer who left.
              () => (fate === 'signedOut' ? onFailureP?.() : onSuccessP?.(plan)),
              () => plan.id && removeCartProductFromStorage(plan.id),
            ),
          );
        } catch (error) {
          return Ending.failure(error, () => follow(() => onFailureP?.(error)));
        }
      }),
  ),

  evaluateCouponOnCart: row(
    'EVALUATE_COUPON_ON_CART',
    { ...cart, success: 'Successfully applied coupon.' },
    ({ variables, couponCode, ...from }: Voucher, run) =>
      inOrder(async () => {
        try {
          const result = await sendInTime(run, () => API.post(documents.EVALUATE_VOUCHER_CODE, variables));
          const data = await cartAfter(result.evaluateVoucherCoupon);
          return Ending.success(
            { data },
            then(() => from.onAddCouponSuccess?.(couponCode, result)),
          );
        } catch (error) {
          if (run.isCurrent())
            follow(() => from.onAddCouponFailure?.(messageOf(error), (error as ApiError).kind));
          return Ending.failure(error);
        }
      }),
  ),

  removeCouponOnCart: row(
    'REMOVE_COUPON_ON_CART',
    { ...cart, success: 'Successfully applied coupon removed.' },
    ({ variables, couponCode, ...from }: VoucherRemoval, run) =>
      inOrder(async () => {
        try {
          const { removeVoucher } = await sendInTime(run, () =>
            API.post(documents.REMOVE_VOUCHER, variables),
          );
          const data = await cartAfter(removeVoucher);
          return Ending.success(
            { data },
            then(() => from.removeCouponSuccess?.(couponCode)),
          );
        } catch (error) {
          if (run.isCurrent()) follow(() => from.removeCouponFailure?.(messageOf(error)));
          return Ending.failure(error);
        }
      }),
  ),

  updateProductRecurring: row(
    'UPDATE_PRODUCT_RECURRING',
    {
      ...cart,
      creator: 'updateProductAsRecurring',
      success: 'Update Product Recurring successfully.',
      failure: 'Update Product Recurring failed.',
    },
    (input: VariablesOf<typeof documents.UPDATE_PRODUCT_AS_RECURRING>, run) =>
      inOrder(async () => {
        try {
          const { setProductAsRecurring } = await sendInTime(run, () =>
            API.post(documents.UPDATE_PRODUCT_AS_RECURRING, input),
          );
          const lines = linesAfter(setProductAsRecurring);
          if (!lines.items.length) return Ending.idle;
          const offerDetails = await plansOf(lines.items, cartNow().offerDetails);
          const data: CartData = { ...lines, offerDetails };
          return Ending.success({ data });
        } catch (error) {
          return Ending.failure(error);
        }
      }),
  ),

  fetchCartItem: row(
    'FETCH_CART_ITEM',
    {
      ...writingCart(() => false),
      creator: 'fetchCartItems',
      success: 'Successfully added product to the cart.',
    },
    async (input: VariablesOf<typeof documents.GET_CART> & { cart_id?: string | null }, run) => {
      const data = await readAtRest(async (): Promise<CartData> => {
        const { getCart } = await sendInTime(run, () => API.get(documents.GET_CART, input));
        const items = linesOf(getCart);
        const offerDetails = items.length ? await plansOf(items, cartNow().offerDetails) : [];
        return { cartData: getCart, items, offerDetails };
      });
      // Emptied in the meantime, by an order or by the customer.
      if (getState().apiPurchase.cart.status === 'idle') return Ending.nothing;
      return data.items.length ? Ending.success({ data }) : Ending.idle;
    },
  ),
};
