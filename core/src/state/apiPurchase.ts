import type { Action } from '@/common/store/stateAccess';
import { payment } from './apiPurchase/payment';
import { plans } from './apiPurchase/plans';
import { cartRecords } from './cart/cartRecords';
import { requestRecords } from './requests/requestRecords';

/** The cart, saved payment methods, and what surrounds an order. */
const slice = requestRecords({ ...cartRecords, ...payment, ...plans }, { clearedAtSignOut: true });

type ApiPurchaseState = typeof slice.start;

declare module '@/common/store/stateAccess' {
  interface RootState {
    apiPurchase: ApiPurchaseState;
  }
}

const CLEAR_CART = 'CLEAR_CART';
/** Empties the cart that the app shows. The gateway keeps its own. */
export const clearCart = (): Action => ({ type: CLEAR_CART });

export const apiPurchaseReducer = (state: ApiPurchaseState | undefined, action: Action): ApiPurchaseState =>
  state && action.type === CLEAR_CART ? { ...state, cart: slice.start.cart } : slice.reducer(state, action);

export const { actions: apiPurchaseActions, types: apiPurchaseActionTypes, tasks: apiPurchaseTasks } = slice;

export const {
  addToCartRequest,
  addToCartSuccess,
  removeFromCartRequest,
  evaluateCouponOnCartRequest,
  removeCouponOnCartRequest,
  updateProductAsRecurringRequest,
  fetchCartItemsRequest,
  fetchCartItemsFailure,
  fetchCartItemsIdle,
  getPaymentMethodsRequest,
  setPaymentMethodDefaultRequest,
  setPaymentMethodDefaultIdle,
  deletePaymentMethodRequest,
  deletePaymentMethodIdle,
  changeDePaymentAccountRequest,
  changeDePaymentAccountIdle,
  fetchPaymentMethodUpdateRequest,
  fetchPaymentMethodUpdateIdle,
  checkPayWithInvoiceRequest,
  checkPayWithInvoiceIdle,
  payWithInvoiceRequest,
  payWithInvoiceIdle,
  getSimsRequest,
  getSimsIdle,
  changePlanRequest,
  changePlanIdle,
  fetchActivateRetentionRequest,
  fetchActivateRetentionIdle,
  setQueuePlanRequest,
  setQueuePlanIdle,
  saveJourneyDataRequest,
  saveJourneyDataIdle,
  checkDuplicatePurchaseRequest,
  checkDuplicatePurchaseIdle,
} = apiPurchaseActions;
