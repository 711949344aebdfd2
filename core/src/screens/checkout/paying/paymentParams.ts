/*
 * Turns an order into the parameters that the payments screen opens with. `sharedParams` gathers
 * what contracts and other purchases have in common; `contractParams` and `shopParams` spread it
 * first and then add or replace fields, so a later key wins. The functions only read the order and
 * change no state.
 */
import { NL } from '@/common/constants/countries';
import { EJourneyType, SEPA } from '@/common/constants/payments';
import { PlanType } from '@/common/enums/plans';
import { UserTypeIdentifier } from '@/common/enums/users';
import { withoutPassword } from '@/common/user/userState';
import type { SelectedAddress, UserDetails } from '@/gateway/store/oldState';
import { urlConstants } from '@/gateway/urls';
import type { PaymentsScreenParams } from '@/screens/payments/paymentsScreenParams';
import { payerOf } from '../order/buyer';
import type { Order } from '../order/order';

/** Whom a free SIM is posted to. */
export function freeSimBuyer({ user, delivery, country }: Order) {
  const { txtFirstName: firstName, txtLastName: lastName } = delivery.name ?? {};
  // A missing address yields four empty strings instead of undefined fields, while a missing name
  // stays undefined. The country is that of the order, not of the address.
  const { address1 = '', address2 = '', city = '', postcode = '' } = delivery.address ?? {};
  const type = UserTypeIdentifier.REGISTERED_USER;
  const userDetails: UserDetails = { type, emailId: user.emailId, firstName, lastName };
  const addresses: SelectedAddress[] = [{ address1, address2, city, postcode, country }];
  return { userDetails, addresses };
}

/**
 * A guest is known by e-mail alone. The password is left out here; `shopParams` passes it on in a
 * field of its own.
 */
function buyerOf(order: Order) {
  const { guestLogin, addresses, portIn } = order;
  return {
    userDetails: guestLogin ? { emailId: guestLogin.emailId } : withoutPassword(payerOf(order)),
    addresses,
    portIn,
  };
}

/** Only for a buyer whose account opens with this order. */
const passwordOf = ({ user }: Order) =>
  user.type === 'newUser' || user.type === 'Registered' ? user.password || undefined : undefined;

/** What renews has its payment method kept anyway, and a guest has nowhere to keep one. */
function offersToStoreMethod({ guestLogin, country, offers, items }: Order): boolean {
  const plan = offers.find(({ offerType }) => offerType === PlanType.PRE_PAID);
  const topUp = offers.find(({ offerType }) => offerType === PlanType.TOP_UP);
  // Without a plan in the offers no item matches, so nothing counts as renewing. A renewing plan
  // turns the offer off in other countries but not in NL, where a renewing top-up still does.
  const planRenews = country !== NL && items.some((item) => item.product.sku === plan?.id && item.recurring);
  return !guestLogin && !planRenews && !topUp?.recurring;
}

function sharedParams(order: Order): PaymentsScreenParams {
  const isRecurring = order.items.some(({ recurring }) => recurring);
  // Needs the setting and a reason: with the setting on, one renewing item or a contract hides it;
  // with the setting off, neither does.
  const shouldHideBlik =
    Boolean(order.config.hideBlikForRecurringItems) && (isRecurring || order.hasContract);
  return {
    ...buyerOf(order),
    cartItems: order.items,
    isESimSelected: order.isFreeSimFlow && order.isESIMSelected,
    selectedSimType: order.isSimSwap ? order.simSwap.selectedSimType : undefined,
    isRecurring,
    shouldHideBlik,
  };
}

/** A contract is paid by direct debit, and now only its fee. */
export const contractParams = (order: Order): PaymentsScreenParams => ({
  ...sharedParams(order),
  amount: order.fee || order.grandTotal,
  method: SEPA,
  journeyType: order.fee ? EJourneyType.NUMBER_TO_KEEP : null,
});

/**
 * The order of the spreads matters: in the free SIM flow the buyer and address of the delivery
 * replace those from `buyerOf`, and a guest's number replaces the whole `portIn`. Spreading a
 * false condition adds nothing. A total of -2 is sent as 0.
 */
export const shopParams = (order: Order): PaymentsScreenParams => ({
  ...sharedParams(order),
  ...(order.isFreeSimFlow && freeSimBuyer(order)),
  ...(order.guestLogin && { portIn: { msisdn: order.guestLogin.msisdn } }),
  amount: Math.max(order.grandTotal, 0),
  password: passwordOf(order),
  showsStorePaymentMethodField: offersToStoreMethod(order),
  isOrderFreeSimFlow: order.isFreeSimAvailableWithPlan,
  xTraceUrl: urlConstants.FETCH_ORDER_DETAILS_CONTENT_URL,
});
