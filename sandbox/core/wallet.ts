import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { appLanguage } from './appLanguage';
import { billAmount } from './bills';
import { currencyOf, topUpAmounts } from './catalogue';
import type { Country, Customer, Language } from './customers';
import { daysAfter, daysFromNow, firstOfMonth } from './dates';
import { has, IDLE_DAYS, type Line, linesOf } from './lines';
import { reducedBy } from './money';
import { CREDIT, MONTHLY_BILL } from './orderNames';
import type { World } from './world';

/** A payment method that the customer keeps with the company. */
export interface SavedMethod {
  id: string;
  type: 'scheme' | 'paypal' | 'sepadirectdebit';
  brand: string;
  lastFour?: string;
  number?: string;
  expiryMonth?: string;
  expiryYear?: string;
  ownerName: string;
  iban?: string;
  /** Of a PayPal account. */
  shopperEmail?: string;
}

export interface PlacedOrder extends OrderHistoryEntry {
  msisdn: string | null;
  /** `productName` is in the language that the app had when it was ordered. */
  nameIn(language: Language): string;
  /** The number that the buyer brings from another network. */
  portIn?: string;
  /** What lay in the cart, by which a second order of the same is known. */
  products?: string[];
}

export interface Wallet {
  methods: SavedMethod[];
  /** Id of the method that charges go to when nothing else is said. */
  defaultId: string | null;
  /** Newest first. */
  orders: PlacedOrder[];
}

const ibans = {
  DE: 'DE89370400440532013000',
  NL: 'NL91ABNA0417164300',
} as const;

function methodsOf(customer: Customer): SavedMethod[] {
  const ownerName = `${customer.firstName} ${customer.lastName}`;
  if (!customer.numbers.length || customer.withoutPaymentMethod) return [];
  const year = new Date().getFullYear() + (customer.cardExpired ? -1 : 3);
  const card: SavedMethod = {
    id: `${customer.crmId}-card`,
    type: 'scheme',
    brand: 'visa',
    lastFour: '1111',
    expiryMonth: '3',
    expiryYear: String(year),
    ownerName,
  };
  const iban = ibans[customer.country as 'DE'];
  if (!iban || customer.numbers[0]?.billing === 'PREPAID') return [card];
  const account: SavedMethod = {
    id: `${customer.crmId}-sepa`,
    type: 'sepadirectdebit',
    brand: 'sepadirectdebit',
    number: iban.slice(-4),
    iban,
    ownerName,
  };
  return [account, card];
}

interface OrderFacts {
  country: Country;
  msisdn: string | null;
  /** In major units. */
  amount: number;
  /** Offers have a name in each language. */
  productName: string | ((language: Language) => string);
  paymentMethod: string;
  createdOn?: Date;
  succeeded?: boolean;
}

export function newOrder(world: World, facts: OrderFacts): PlacedOrder {
  const { country, msisdn, amount, productName, paymentMethod } = facts;
  const { createdOn = new Date(), succeeded = true } = facts;
  const orderId = world.nextId('TUV').replace('-', '');
  const nameIn = typeof productName === 'string' ? () => productName : productName;
  return {
    orderId,
    msisdn,
    amount,
    productName: nameIn(appLanguage(world, country)),
    nameIn,
    paymentMethod,
    createdOn: createdOn.toISOString(),
    eventCode: 'AUTHORISATION',
    paymentStatus: succeeded ? 'PAID' : 'REPAYMENT_REQUIRED',
    currency: currencyOf[country],
    paymentReference: `PSP${orderId}`,
    success: succeeded,
    isRepayAllowed: !succeeded,
    downloadableVatReport: succeeded && amount > 0,
    merchantReference: orderId,
    invoiceNumber: succeeded ? `INV${orderId}` : null,
    repaymentAttemptSuccess: false,
  };
}

/** What a prepaid number was bought: what it holds, the same plan before that, and credit now and then. */
function purchasesOf(line: Line): Omit<OrderFacts, 'msisdn'>[] {
  const { number, plans, addOns, ended, activatedOn, country } = line;
  // A promotion began with the plan that is held; those before it cost their full price.
  const held = [...plans, ...addOns, ...ended]
    .filter(({ offer }) => offer.cost)
    .map(({ offer, from }) => ({ offer, from, cost: reducedBy(offer.promotion?.percent ?? 0, offer.cost) }));
  const earlier = held
    .filter(({ offer }) => offer.type === 'BUNDLE')
    .flatMap(({ offer, from }) =>
      [1, 2].map((turn) => ({ offer, from: daysAfter(from, -turn * offer.validity), cost: offer.cost })),
    );
  const [, amount] = topUpAmounts[country];
  const lastTopUp = has(number, 'unused') ? IDLE_DAYS : 16;
  return [
    ...[...held, ...earlier].map(({ offer, from, cost }) => ({
      country,
      amount: cost / 100,
      productName: (language: Language) => offer.name[language],
      paymentMethod: 'visa',
      createdOn: from,
    })),
    ...[lastTopUp, lastTopUp + 45].map((days) => ({
      country,
      amount,
      productName: CREDIT,
      paymentMethod: 'paypal',
      createdOn: daysFromNow(-days),
    })),
  ].filter(({ createdOn }) => activatedOn && createdOn >= activatedOn);
}

/** What a contract was charged, a month each. */
const chargesOf = (line: Line): Omit<OrderFacts, 'msisdn'>[] =>
  [0, -1, -2]
    .map(firstOfMonth)
    .filter((month) => line.contract && month >= line.contract.from)
    .map((month, index) => ({
      country: line.country,
      amount: billAmount(line, month),
      productName: MONTHLY_BILL,
      paymentMethod: 'sepadirectdebit',
      createdOn: month,
      succeeded: index > 0 || !line.contract?.isBillOverdue,
    }));

function chargebacksOf(world: World, { number, country }: Line): PlacedOrder[] {
  if (!has(number, 'chargeback')) return [];
  const order = newOrder(world, {
    country,
    msisdn: number.msisdn,
    amount: topUpAmounts[country][1],
    productName: CREDIT,
    paymentMethod: 'visa',
    createdOn: daysFromNow(-2),
    succeeded: false,
  });
  return [{ ...order, eventCode: 'CHARGEBACK', isRepayAllowed: false }];
}

/** What was bought before the story begins. */
const earlierOrders = (world: World, customer: Customer): PlacedOrder[] =>
  linesOf(world, customer)
    .flatMap((line) =>
      (line.contract ? chargesOf(line) : purchasesOf(line)).map((facts) =>
        newOrder(world, { ...facts, msisdn: line.number.msisdn }),
      ),
    )
    .concat(linesOf(world, customer).flatMap((line) => chargebacksOf(world, line)))
    .sort((one, other) => other.createdOn.localeCompare(one.createdOn));

/** Stored payment methods and orders of a customer. */
export function walletOf(world: World, customer: Customer): Wallet {
  const wallets = world.part('wallets', () => new Map<string, Wallet>());
  let wallet = wallets.get(customer.crmId);
  if (!wallet) {
    const methods = methodsOf(customer);
    wallet = { methods, defaultId: methods[0]?.id ?? null, orders: earlierOrders(world, customer) };
    wallets.set(customer.crmId, wallet);
  }
  return wallet;
}

/** The payments that came back, and have not been made again. */
export const unpaidOrders = (world: World, customer: Customer) =>
  walletOf(world, customer).orders.filter(({ success }) => !success);

/** The money for these has come after all. A bill is overdue while one of its number is. */
export function repay(world: World, customer: Customer, orders: PlacedOrder[], paymentMethod: string) {
  for (const order of orders) {
    Object.assign(order, {
      paymentMethod,
      success: true,
      eventCode: 'AUTHORISATION',
      paymentStatus: 'PAID',
      isRepayAllowed: false,
      repaymentAttemptSuccess: true,
      downloadableVatReport: true,
      invoiceNumber: `INV${order.orderId}`,
    } satisfies Partial<PlacedOrder>);
  }
  const open = unpaidOrders(world, customer);
  for (const { contract, number } of linesOf(world, customer)) {
    if (contract) contract.isBillOverdue = open.some(({ msisdn }) => msisdn === number.msisdn);
  }
}

export const defaultMethodOf = ({ methods, defaultId }: Wallet) => methods.find(({ id }) => id === defaultId);

export const hasExpired = ({ expiryYear, expiryMonth }: Partial<SavedMethod> = {}) =>
  Boolean(expiryYear) && new Date(Number(expiryYear), Number(expiryMonth)) < new Date();

/** Those that a payment offers: the one in use comes first, and the others are there until they run out. */
export function offeredMethods(wallet: Wallet): SavedMethod[] {
  const inUse = defaultMethodOf(wallet);
  const others = wallet.methods.filter((method) => method !== inUse && !hasExpired(method));
  return inUse ? [inUse, ...others] : others;
}

/** What the payment provider's form says of a method. */
export interface PaidWith {
  type: string;
  /** Of a card that was typed in. */
  number?: string;
  holderName?: string;
  brand?: string;
  expiryMonth?: string;
  expiryYear?: string;
  ownerName?: string;
  iban?: string;
  storedPaymentMethodId?: string;
}

/** The accounts behind the payments that are made on a bank's own page. */
const ibanAtBank: Partial<Record<string, string>> = {
  ideal: 'NL02ABNA0123456789',
  directEbanking: 'DE12500105170648489890',
};

const brandOfType: Partial<Record<string, string>> = { scheme: 'visa', directEbanking: 'sepadirectdebit' };

const identityOf = ({ type, lastFour, expiryMonth, expiryYear, iban }: SavedMethod) =>
  [type, lastFour, Number(expiryMonth), expiryYear, iban].join();

/** Stores a method for later payments, once. It becomes the default where there is none, or one that has run out. */
export function keepMethod(world: World, customer: Customer, { type, ...paidWith }: PaidWith): SavedMethod {
  const wallet = walletOf(world, customer);
  const iban = ibanAtBank[type] ?? paidWith.iban;
  const entered: SavedMethod = {
    id: world.nextId('method'),
    type: iban ? 'sepadirectdebit' : (type as SavedMethod['type']),
    brand: paidWith.brand ?? brandOfType[type] ?? type,
    lastFour: paidWith.number?.slice(-4),
    number: iban?.slice(-4),
    iban,
    expiryMonth: paidWith.expiryMonth,
    expiryYear: paidWith.expiryYear,
    ownerName: paidWith.holderName || paidWith.ownerName || `${customer.firstName} ${customer.lastName}`,
    shopperEmail: type === 'paypal' ? customer.email : undefined,
  };
  const method = wallet.methods.find((known) => identityOf(known) === identityOf(entered)) ?? entered;
  if (method === entered) wallet.methods.push(method);
  const current = defaultMethodOf(wallet);
  if (!current || hasExpired(current)) wallet.defaultId = method.id;
  return method;
}
