import { useStore } from 'react-redux';
import { Config } from '@/common/config/config';
import { useOnePress } from '@/common/hooks/onePress';
import type { RootState } from '@/common/store/stateAccess';
import { noteCustomer } from '@/common/user/userState';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { updateTempAddressFmvno } from '@/gateway/store/oldActions';
import { goHome, moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { userAgent } from '@/platform/device/device';
import { doubtBasket } from '@/state/cart/basket';
import { CartActions } from '@/state/cart/CartActions';
import { cartNow } from '@/state/cart/cartRecords';
import { isDeliveryIncomplete } from '@/state/cart/delivery';
import { selectCustomer } from '@/state/user/useCustomer';
import { openDeliveryForm } from './deliveryForm';
import { isPlaced, migrationOrderBody, migrationResultOf } from './migrationOrder';

/** Orders the SIMs of numbers that move, and shows how it went. */
export function useMigrationOrder(navigation: Navigation) {
  const store = useStore<RootState>();
  const [isOrdering, run] = useOnePress();

  async function send(moving: string[]) {
    const isStillHere = noteCustomer();
    const { userDetails, tempAddressFmvno: delivery } = store.getState().oldReducer;
    const { emailId, msisdns } = userDetails ?? {};
    const order = { emailId, msisdn: msisdns?.[0], moving, delivery };
    const body = migrationOrderBody(order, await userAgent().catch(() => ''));
    const reply = await PaymentAPIClient.getInstance()
      .fetchPayments(body)
      .catch((error: Error) => error);
    // The answer must not reach the next customer, or empty their cart.
    if (!isStillHere()) return;
    const result = migrationResultOf(reply, moving.length);
    if (isPlaced(result)) {
      // Whatever else was in the cart is still there, and for the same numbers.
      if (cartNow().items.length > 1) doubtBasket();
      else CartActions.clearCart();
      void CartActions.fetchCartItems(userDetails?.phone);
      store.dispatch(updateTempAddressFmvno({}, {}, false, false));
    }
    // Going back leads to the dashboard, not to a page that would order again.
    goHome(navigation, { name: ScreenMap.FmvnoOrderConfirmationPage, params: result });
  }

  return {
    isOrdering,
    order(moving: string[]) {
      const { isSignedIn, email } = selectCustomer(store.getState());
      if (!isSignedIn) return moveTo(navigation, 'navigate', ScreenMap.UserLogin);
      // Only a number can move.
      if (!moving.length) {
        return moveTo(navigation, 'navigate', ScreenMap.VerifyPhone, {
          email,
          currentCountry: Config.countryCode,
          hideCountryLogout: false,
        });
      }
      if (isDeliveryIncomplete(store.getState().oldReducer.tempAddressFmvno)) {
        openDeliveryForm(navigation);
        return;
      }
      void run(() => send(moving));
    },
  };
}
