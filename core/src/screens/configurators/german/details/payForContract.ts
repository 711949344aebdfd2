import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { SEPA } from '@/common/constants/payments';
import { dayjs } from '@/common/dates/dayjs';
import { PaymentError, PaymentMethodType } from '@/common/enums/payments';
import { UserTypeIdentifier } from '@/common/enums/users';
import { orderIdOf } from '@/common/purchase/paymentOutcome';
import { dispatch, getState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { BIRTH_DATE_FORMAT } from '@/components/dates/BirthDateField';
import { portInDetails, updateAddress, updateGlobalModal } from '@/gateway/store/oldActions';
import type { SelectedAddress } from '@/gateway/store/oldState';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { closeOrder, firstMonthOf, reportPaymentStart } from '@/screens/configurators/totals/cartOrder';
import { contractIn, selectCart } from '@/screens/configurators/totals/purchaseSummary';
import { askForCart, doubtBasket } from '@/state/cart/basket';
import { CartActions } from '@/state/cart/CartActions';
import { customer } from '@/state/user/customer';
import type { PersonalData } from './formContent';

interface Order extends PersonalData {
  address: SelectedAddress;
  /** The activation fee, in euros. Without one the first month is paid. */
  fee: number;
  guestLogin?: boolean;
}

/** Finds out whether the contract is still to be paid: a payment whose reply was lost may have gone through. */
export async function askForContract() {
  const { coupon } = getState().oldReducer.cartNew;
  await askForCart();
  // Without a number, asking takes the voucher off.
  if (coupon?.code && contractIn(selectCart(getState()))) await CartActions.applyCouponToCart(coupon.code);
}

/** Keeps who signs, opens the direct debit for the contract in the cart, and shows how that went. */
export function payForContract(
  navigation: Navigation,
  { personalDetailsInfo: info, address, ...order }: Order,
) {
  const cart = selectCart(getState());
  const names = { firstName: info.txtFirstName, lastName: info.txtLastName };
  const buyer = { type: UserTypeIdentifier.GUEST, ...names, emailId: info.txtEmailAddress } as const;
  const dob = dayjs(info.txtDOB, BIRTH_DATE_FORMAT).toISOString();
  const { msisdn, provider: previousProvider } = order.portIn;
  const portIn = msisdn ? { dob, previousProvider, msisdn } : undefined;

  const showResult = (orderId: string, error?: string) =>
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId,
      paymentMethodIdentifier: PaymentMethodType.CARD,
      guestLogin: order.guestLogin,
      cartDetails: cart,
      error,
    });

  customer.buyerEntered(isUserLoggedIn() ? names : buyer);
  dispatch(updateAddress(address));
  dispatch(portInDetails(portIn));
  reportPaymentStart(cart);
  moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
    amount: order.fee || firstMonthOf(cart),
    method: SEPA,
    userDetails: buyer,
    addresses: [address],
    portIn: portIn ?? { dob },
    onSuccess(result) {
      closeOrder(cart, result);
      showResult(orderIdOf(result));
    },
    onError(message, _methodType, hasFailed, detail) {
      if (detail instanceof Error) doubtBasket();
      if (message?.includes('Not eligible')) dispatch(updateGlobalModal(true));
      else if (hasFailed)
        showResult(
          PAYMENT_UNSUCCESSFUL,
          message?.includes(PaymentError.credit_check_error) ? PaymentError.credit_check_error : undefined,
        );
    },
  });
}
