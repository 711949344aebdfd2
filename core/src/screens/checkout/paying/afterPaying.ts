import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { orderIdOf } from '@/common/purchase/paymentOutcome';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import type { PaymentResult } from '@/common/types/paymentResult';
import { noteCustomer } from '@/common/user/userState';
import { sessionChanged } from '@/gateway/session';
import {
  couponRemoved,
  portInDetails,
  updateGuestLogin,
  updateTempAddressFmvno,
} from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { crashReports } from '@/platform/vendors/crashReports';
import { getUserSessionRequest } from '@/state/apiUser';
import { CartActions } from '@/state/cart/CartActions';
import { updatePaymentSuccess } from '@/state/minor';
import { ask } from '@/state/requests/ask';
import { clearAllTempUserDetails, customer } from '@/state/user/customer';
import { reportInboxStep, reportNewCustomer, reportPurchase } from '../checkoutEvents';
import { type Checkout, orderOf } from '../checkoutModel';
import type { Order } from '../order/order';
import { openOrderResult, resultOf } from './orderResult';

/** The cart has become an order. Its voucher must not come back with the next one. */
export function closeCart({ store, tell }: Checkout) {
  tell({ type: 'voucherChanged', voucher: undefined });
  store.dispatch(couponRemoved());
  CartActions.cartOrdered();
}

/** What was entered for this order only, the password above all. */
export function forgetEntries(checkout: Checkout) {
  const { dispatch } = checkout.store;
  clearAllTempUserDetails();
  dispatch(portInDetails());
  dispatch(updateGuestLogin());
  dispatch(updateTempAddressFmvno({}, {}, false, false));
}

const opensAccount = ({ userDetail, user }: Order) =>
  (userDetail?.type ?? user.type) === 'newUser' && Boolean(userDetail?.password || user.password);

/** The back end has opened an account with the order, and a session for it. */
async function getSessionStatus(checkout: Checkout, crmId?: string) {
  const isStillHere = noteCustomer();
  sessionChanged();
  const answer = await ask(getUserSessionRequest);
  const session = answer?.status === 'success' ? answer.data.getSessionStatus : undefined;
  if (!session || !isStillHere()) return;
  const { user } = orderOf(checkout);
  const customerId = crmId || session.crmId;
  const phone = checkout.route.params?.msisdn || user.phone;
  customer.signedIn({ ...session, crmId: customerId }, { planType: user.planType, ...(phone && { phone }) });
  reportNewCustomer(customerId || undefined);
  // As after a login: only a phone that has noted it signs out when the session ends.
  await inKeyValueStore.write(STORAGE_KEYS.IS_USER_LOGIN, 'true');
  await setUserEmailInStorage(session.email);
}

/** Signing in takes a guest's tab away with its pages, so a new customer's result stands over the tabs. */
const overTabs: Navigation = {
  getState: () => navigationRef.getRootState(),
  dispatch: (action) => navigationRef.dispatch(action),
};

/** The money has come. `order` is what was paid for, whatever the store holds by now. */
export function completeOrder(checkout: Checkout, order: Order, result: PaymentResult) {
  const orderId = orderIdOf(result);
  reportPurchase(checkout, order, result, orderId);
  forgetEntries(checkout);
  closeCart(checkout);
  void CartActions.fetchCartItems(order.user.phone);
  if (opensAccount(order)) {
    openOrderResult({ navigation: overTabs }, resultOf(order, orderId));
    getSessionStatus(checkout, result.additionalData?.crmId).catch(crashReports.recordError);
    return;
  }
  openOrderResult(checkout, resultOf(order, orderId));
  checkout.store.dispatch(updatePaymentSuccess(true));
  reportInboxStep(checkout, order, orderId);
}
