import { addToCart, isMigrationSim, placeOrder } from '@sandbox/core/carts';
import { tell } from '@sandbox/core/codes';
import { type Customer, languageOf } from '@sandbox/core/customers';
import { customerOf, SESSION } from '@sandbox/core/feature';
import { findNumber, toMsisdn } from '@sandbox/core/lines';
import { cents } from '@sandbox/core/money';
import { newCustomer } from '@sandbox/core/newCustomer';
import { movingNumbers } from '@sandbox/core/simOrders';
import { keepMethod, type PlacedOrder, repay } from '@sandbox/core/wallet';
import { setCookie } from 'hono/cookie';
import type { PaymentResult } from '@/common/types/paymentResult';
import {
  type Asked,
  buyerOf,
  cartOfRequest,
  countryOf,
  type Payment,
  type Purpose,
  storedMethodOf,
} from './request';
import { contractOf, lineOfPayment, repaidBy } from './verdict';

type Cart = ReturnType<typeof cartOfRequest>;

/** A newcomer who chose a password gets an account with their order, and is signed in. */
function openAccount(context: Asked, payment: Payment): Customer | undefined {
  const world = context.get('world');
  const { email, password, details, address = {}, portIn } = buyerOf(payment);
  if (!email || !password) return undefined;
  const customer: Customer = {
    ...newCustomer(world, email, countryOf(context)),
    password,
    firstName: details.firstName ?? '',
    lastName: details.lastName ?? '',
    dateOfBirth: (details.dob ?? portIn.dob ?? '').slice(0, 10),
    address: {
      street: address.street ?? address.address1 ?? '',
      houseNumber: address.address2 ?? '',
      city: address.city ?? '',
      postcode: address.postcode ?? '',
    },
    about: 'Came with an order',
  };
  world.customers.push(customer);
  setCookie(context, SESSION, world.openSession(customer), { path: '/', httpOnly: true });
  tell(`${customer.email} has an account now.`);
  return customer;
}

/** Whoever orders without an account may have one, or open it later: the e-mail address tells. */
function guestOf(context: Asked, payment: Payment): Customer | undefined {
  const world = context.get('world');
  const { email } = buyerOf(payment);
  if (!email) return undefined;
  return world.customerByEmail(email) ?? newCustomer(world, email, countryOf(context));
}

const paidBy = ({ paymentMethod }: Payment) => paymentMethod?.brand ?? paymentMethod?.type ?? 'free';

/** The number in `portIn` is either one of ours, which a guest buys for, or one that the buyer brings along. */
function order(context: Asked, payment: Payment, buyer: Customer | undefined, cart: Cart): PlacedOrder {
  const world = context.get('world');
  const { paymentMethod } = payment;
  const named = buyerOf(payment).portIn.msisdn;
  const ours = findNumber(world, named);
  const target = (buyer ? lineOfPayment(context, payment) : ours)?.number.msisdn;
  // Whoever keeps their number with a contract names it.
  const keepsNumber = payment.orderItems || payment.pre2postMsisdn || payment.msisdn;
  const isForNewNumber = Boolean(buyer && contractOf(context, payment) && !keepsNumber);
  for (const line of cart.lines) Object.assign(line, { msisdn: line.msisdn || target, isForNewNumber });

  const placed = placeOrder(
    world,
    buyer ?? ours?.customer ?? guestOf(context, payment),
    cart,
    paidBy(payment),
  );
  if (named && !ours) placed.portIn = toMsisdn(cart.country, named);
  const line = paymentMethod?.type === 'MA' && lineOfPayment(context, payment);
  if (line) line.credit = cents(line.credit - placed.amount);
  return placed;
}

/** Orders one product past the cart, for what was paid. */
function orderAlone(
  context: Asked,
  payment: Payment,
  buyer: Customer | undefined,
  sku: string,
  name: string,
) {
  const world = context.get('world');
  const startFee = (payment.amount?.value ?? 0) / 100;
  const cart: Cart = {
    id: world.nextId('cart'),
    country: countryOf(context),
    lines: [],
    customer: buyer,
    startFee,
  };
  addToCart(world, cart, { product: { sku, name } });
  return order(context, payment, buyer, cart);
}

type Effect = (
  context: Asked,
  payment: Payment,
  buyer: Customer | undefined,
  cart: Cart,
) => PlacedOrder | undefined;

const effects: Record<Purpose, Effect> = {
  order,
  /** What else is in the cart stays there. */
  migration(context, payment, buyer, cart) {
    const sims = { ...cart, lines: cart.lines.filter(isMigrationSim) };
    cart.lines = cart.lines.filter((line) => !isMigrationSim(line));
    for (const msisdn of [payment.fmvnoSimOrder?.migratedSubscriptionId ?? []].flat())
      movingNumbers(context.get('world')).add(msisdn);
    return order(context, payment, buyer, sims);
  },
  contract(context, payment, buyer, cart) {
    const offer = contractOf(context, payment);
    cart.lines = cart.lines.filter((line) => line.offer?.billing !== 'POSTPAID');
    return offer && orderAlone(context, payment, buyer, offer.id, offer.name[languageOf[cart.country]]);
  },
  /** The app switches it on afterwards. Where the credit is low, the first top-up comes at once. */
  autoTopUp(context, payment, buyer) {
    const credit = (payment.amount?.value ?? 0) / 100;
    return credit ? orderAlone(context, payment, buyer, String(credit), `Top-up ${credit}`) : undefined;
  },
  keepMethod: () => undefined,
  repayment(context, payment) {
    const settled = repaidBy(context, payment);
    repay(context.get('world'), customerOf(context), settled, paidBy(payment));
    return settled[0];
  },
};

/** Whatever is charged again later needs its method kept, whether or not the customer asked for that. */
function keepsMethod(context: Asked, payment: Payment, cart: Cart): boolean {
  const { purpose, storePaymentMethod, paymentMethod } = payment;
  if (!paymentMethod || paymentMethod.type === 'MA') return false;
  if (storePaymentMethod || contractOf(context, payment)) return true;
  return purpose === 'order' ? cart.lines.some(({ recurring }) => recurring) : purpose !== 'repayment';
}

/** The money has come. */
export function settle(context: Asked, payment: Payment): PaymentResult {
  const world = context.get('world');
  const { paymentMethod = { type: 'free' } } = payment;
  const cart = cartOfRequest(context);
  const buyer = context.get('customer') ?? openAccount(context, payment);
  // A contract goes on being paid once its guest has opened an account.
  const payer = buyer ?? (contractOf(context, payment) ? guestOf(context, payment) : undefined);
  const kept =
    storedMethodOf(context, payment) ??
    (payer && keepsMethod(context, payment, cart) ? keepMethod(world, payer, paymentMethod) : undefined);
  const placed = effects[payment.purpose](context, payment, buyer, cart);
  const reference = placed?.paymentReference ?? world.nextId('PSP').replace('-', '');
  return {
    resultCode: 'Authorised',
    pspReference: reference,
    paymentMethod: { type: paymentMethod.type },
    additionalData: {
      orderId: placed?.orderId ?? reference,
      crmId: buyer?.crmId ?? '',
      analyticsData: { transaction_type: 'purchase', payment_type: paymentMethod.type },
      cardIssuingCountry: countryOf(context),
      'recurring.recurringDetailReference': kept?.id,
    },
  };
}
