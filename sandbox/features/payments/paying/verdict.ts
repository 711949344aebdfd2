import { amountDue, isMigrationSim, isUnfit } from '@sandbox/core/carts';
import { offerById } from '@sandbox/core/catalogue';
import { lineOf } from '@sandbox/core/lines';
import { selectedLine } from '@sandbox/core/selectedNumber';
import { movingNumbers } from '@sandbox/core/simOrders';
import { hasExpired, unpaidOrders } from '@sandbox/core/wallet';
import type { PaymentResult } from '@/common/types/paymentResult';
import { type Asked, buyerOf, cartOfRequest, type Payment, storedMethodOf } from './request';

/* Why a payment doesn't go through. Each way to fail can be tried in the app. */

const refusal = (code: string, reason: string, raw: string, more?: PaymentResult): PaymentResult => ({
  resultCode: 'Refused',
  pspReference: 'PSP0',
  refusalReason: reason,
  refusalReasonCode: code,
  ...more,
  additionalData: { refusalReasonRaw: `${raw} : ${reason}`, ...more?.additionalData },
});

export const declined = refusal('12', 'Not enough balance', '51', { bankDecline: true });
const expired = refusal('6', 'Expired Card', '54', { bankDecline: true });

/** By the last four digits of a card, typed in or stored. */
const failingCards: Partial<Record<string, PaymentResult>> = {
  // 4000 0000 0000 0002
  '0002': declined,
  // 4000 0000 0000 0069
  '0069': expired,
  // 4000 0035 6000 0008
  '0008': refusal('23', 'Transaction Not Permitted', '93', { additionalData: { cardIssuingCountry: 'IN' } }),
  // 4000 0000 0000 0119
  '0119': { resultCode: 'Error', refusalReason: 'Acquirer Error' },
  // 4000 0000 0000 0127
  '0127': { resultCode: 'Cancelled' },
};

/** 4000 0000 0000 3220 */
const CHECKED_CARD = '3220';
/** A contract is refused to the holder of this account. */
const UNCREDITWORTHY = 'DE02120300000000202051';
/** The provider can't read an e-mail address with this in it. */
const UNREADABLE = 'unreadable';

const lastFourOf = (context: Asked, payment: Payment) =>
  storedMethodOf(context, payment)?.lastFour ?? payment.paymentMethod?.number?.slice(-4) ?? '';

/** The number of the signed-in customer that a payment is for. */
export function lineOfPayment(context: Asked, { pre2postMsisdn, msisdn }: Payment) {
  const [world, customer] = [context.get('world'), context.get('customer')];
  const named = lineOf(world, pre2postMsisdn ?? msisdn);
  return named && customer?.numbers.includes(named.number) ? named : selectedLine(world, customer);
}

/** The number that an order is for: the customer's, or one of ours that a guest buys for. */
function targetOf(context: Asked, payment: Payment) {
  if (context.get('customer')) return lineOfPayment(context, payment);
  const { portIn, password } = buyerOf(payment);
  return password ? undefined : lineOf(context.get('world'), portIn.msisdn);
}

export const contractOf = (context: Asked, { purpose, orderItems }: Payment) =>
  (purpose === 'order'
    ? cartOfRequest(context).lines.map(({ offer }) => offer)
    : [offerById(String(orderItems?.[0]?.bundleId))]
  ).find((offer) => offer?.billing === 'POSTPAID' && offer.type === 'BUNDLE');

/** The unpaid order that a repayment names; all of them where it names none. */
export function repaidBy(context: Asked, { paymentReference: named }: Payment) {
  const customer = context.get('customer');
  const open = customer ? unpaidOrders(context.get('world'), customer) : [];
  return open.filter(
    ({ paymentReference, orderId }) => !named || named === paymentReference || named === orderId,
  );
}

function faultOfOrder(context: Asked, payment: Payment): string | undefined {
  const { amount, paymentMethod, paymentType } = payment;
  const cart = cartOfRequest(context);
  const due = amountDue(cart);
  if (!cart.lines.length) return 'Your basket is empty.';
  if (isUnfit(context.get('world'), cart, targetOf(context, payment))) return 'Not eligible';
  if (due && (paymentType === 'NOAUTH' || !paymentMethod)) return 'This order has to be paid.';
  // What a contract costs at first is the content's to say.
  const isChecked = amount && amount.currency !== 'PLN' && !contractOf(context, payment);
  return isChecked && amount.value !== Math.round(due * 100) ? `The cart costs ${due}.` : undefined;
}

/** A number moves once, and its SIM has to reach somebody. */
function faultOfMigration(context: Asked, payment: Payment): string | undefined {
  const world = context.get('world');
  const { details, address } = buyerOf(payment);
  const numbers = [payment.fmvnoSimOrder?.migratedSubscriptionId ?? []].flat();
  const canMove = (msisdn: string) => {
    const own = context.get('customer')?.numbers.find((number) => number.msisdn === msisdn);
    return own?.traits.includes('other-network') && !movingNumbers(world).has(msisdn);
  };
  if (!numbers.length || !numbers.every(canMove)) return 'Failed to submit order.';
  if (!cartOfRequest(context).lines.some(isMigrationSim)) return 'The SIM is not in the cart.';
  const needed = [details.firstName, details.lastName, address?.address1, address?.city, address?.postcode];
  return needed.every(Boolean) ? undefined : 'The address is incomplete.';
}

/** What the back end has against a payment, before it asks the provider: the `error` of its answer. */
export function faultOf(context: Asked, payment: Payment): string | undefined {
  const { purpose, paymentMethod } = payment;
  const [world, customer] = [context.get('world'), context.get('customer')];
  const { email, password } = buyerOf(payment);
  const contract = contractOf(context, payment);

  if (email.includes(UNREADABLE)) return 'email_regex_error';
  if (!customer && password && world.customerByEmail(email)) return 'Customer already exists';
  if (paymentMethod?.storedPaymentMethodId && !storedMethodOf(context, payment))
    return 'This payment method is not stored.';
  if (contract && lineOfPayment(context, payment)?.comingContract) return 'Not eligible';
  // Only a prepaid number changes to a contract.
  if (contract && lineOf(world, payment.pre2postMsisdn)?.contract) return 'Not eligible';
  if (contract && paymentMethod?.iban === UNCREDITWORTHY) return 'POSTPAID_CREDIT_CHECK_FAIL';

  if (purpose === 'order') return faultOfOrder(context, payment);
  if (purpose === 'migration') return faultOfMigration(context, payment);
  if (purpose === 'contract') return contract ? undefined : 'This product is not available.';
  if (!customer) return 'Unauthorized';
  return purpose === 'repayment' && !repaidBy(context, payment).length ? 'Nothing is owed.' : undefined;
}

/** What the provider answers in place of the money. */
export function failureOf(context: Asked, payment: Payment): PaymentResult | undefined {
  if (payment.paymentMethod?.type === 'MA') {
    const credit = lineOfPayment(context, payment)?.credit ?? 0;
    const isCovered = credit >= amountDue(cartOfRequest(context));
    return isCovered ? undefined : refusal('12', 'Not enough balance', '51');
  }
  if (hasExpired(storedMethodOf(context, payment))) return expired;
  return failingCards[lastFourOf(context, payment)];
}

export function needsBank(context: Asked, payment: Payment): boolean {
  const { type, storedPaymentMethodId } = payment.paymentMethod ?? {};
  const isRedirected = !storedPaymentMethodId && (type === 'ideal' || type === 'paypal');
  return isRedirected || lastFourOf(context, payment) === CHECKED_CARD;
}
