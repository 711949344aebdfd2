import { NO_NUMBER } from '@/common/constants/markers';
import { STORAGE_KEYS } from '@/common/constants/storageKeys';
import { UserTypeIdentifier } from '@/common/enums/users';
import { orderIdOf } from '@/common/purchase/paymentOutcome';
import { clearCartProductFromStorage } from '@/common/storage/cart';
import { setUserEmailInStorage } from '@/common/storage/movedValues';
import { inKeyValueStore } from '@/common/storage/stored';
import type { PaymentResult } from '@/common/types/paymentResult';
import {
  couponRemoved,
  portInDetails,
  updateAddress,
  updateGuestLogin,
  updateTempAddressFmvno,
  updateTempAddressOrderNewSim,
  updateUser,
} from '@/gateway/store/oldActions';
import type { Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { crashReports } from '@/platform/vendors/crashReports';
import { getUserSessionIdle, getUserSessionRequest } from '@/state/apiUser';
import { CartActions } from '@/state/cart/CartActions';
import { updatePaymentSuccess } from '@/state/minor';
import { reportInboxStep, reportNewCustomer, reportPurchase } from '../checkoutEvents';
import { type Checkout, orderOf } from '../checkoutModel';
import type { Order } from '../order/order';
import { answerTo } from './answerTo';
import { openOrderResult, resultOf } from './orderResult';

/** The cart has become an order. Its voucher must not come back with the next one. */
export function closeCart({ store, tell }: Checkout) {
  tell({ type: 'voucherChanged', voucher: undefined });
  store.dispatch(couponRemoved());
  CartActions.clearCart();
}

/** What was entered for this order only, the password above all. */
export function forgetEntries(checkout: Checkout) {
  const { dispatch } = checkout.store;
  const { user, isLoggedIn } = orderOf(checkout);
  if (!isLoggedIn) {
    dispatch(updateUser());
    dispatch(updateAddress());
    dispatch(updateTempAddressOrderNewSim({}, {}, false, false));
  } else if (user.password) dispatch(updateUser({ ...user, password: undefined }));
  dispatch(portInDetails());
  dispatch(updateGuestLogin());
  dispatch(updateTempAddressFmvno({}, {}, false, false));
}

const opensAccount = ({ userDetail, user }: Order) =>
  (userDetail?.type ?? user.type) === 'newUser' && Boolean(userDetail?.password || user.password);

/** The back end has opened an account with the order, and a session for it. */
async function getSessionStatus(checkout: Checkout, crmId?: string) {
  const request = getUserSessionRequest();
  const answer = await answerTo(checkout, ({ apiUser }) => apiUser.userSession, request, getUserSessionIdle);
  const session = answer?.status === 'success' ? answer.data.getSessionStatus : undefined;
  if (!session) return;
  const { user } = orderOf(checkout);
  const customerId = crmId || session.crmId;
  checkout.store.dispatch(
    updateUser({
      type: UserTypeIdentifier.REGISTERED_USER,
      emailId: session.email,
      phone: checkout.route.params?.msisdn || user.phone || session.msisdn?.[0] || NO_NUMBER,
      crmId: customerId || '',
      msisdns: session.msisdn ?? [],
      planType: user.planType,
    }),
  );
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
  clearCartProductFromStorage().catch(crashReports.recordError);
}
