import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { appLanguage } from './appLanguage';
import { billLines } from './bills';
import { currencyOf, topUpAmounts } from './catalogue';
import { type Charge, chargesOf, totalOf } from './charges';
import type { Country, Customer, Language } from './customers';
import { daysAfter, daysFromNow, firstOfMonth } from './dates';
import { has, IDLE_DAYS, type Line, linesOf } from './lines';
import { CREDIT, CREDIT_NAME, MONTHLY_BILL } from './orderNames';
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
  /** What its invoice lists. They add up to `amount`. */
  charges: Charge[];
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
  /** The customer as of then. */
  opened: { on: Date; by: Customer };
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
  charges: Charge[];
  /** Offers have a name in each language. */
  productName: string | ((language: Language) => string);
  paymentMethod: string;
  createdOn?: Date;
  succeeded?: boolean;
  /** The bank took the money back. */
  isChargedBack?: boolean;
}

export function newOrder(world: World, facts: OrderFacts): PlacedOrder {
  const { country, msisdn, charges, productName, paymentMethod } = facts;
  const amount = totalOf(charges);
  const { createdOn = new Date(), isChargedBack = false, succeeded = !isChargedBack } = facts;
  const orderId = world.nextId('TUV').replace('-', '');
  const nameIn = typeof productName === 'string' ? () => productName : productName;
  return {
    orderId,
    msisdn,
    amount,
    charges,
    productName: nameIn(appLanguage(world, country)),
    nameIn,
    paymentMethod,
    createdOn: createdOn.toISOString(),
    eventCode: isChargedBack ? 'CHARGEBACK' : 'AUTHORISATION',
    paymentStatus: succeeded ? 'PAID' : 'REPAYMENT_REQUIRED',
    currency: currencyOf[country],
    paymentReference: `PSP${orderId}`,
    success: succeeded,
    isRepayAllowed: !succeeded && !isChargedBack,
    downloadableVatReport: succeeded && amount > 0,
    merchantReference: orderId,
    invoiceNumber: succeeded ? `INV${orderId}` : null,
    repaymentAttemptSuccess: false,
  };
}

const usualTopUp = (country: Country) => ({
  country,
  charges: [{ name: CREDIT_NAME, amount: topUpAmounts[country][1] * 100 }],
  productName: CREDIT,
});

/** The same day, at another hour for each turn. */
function atSomeHour(date: Date, turn: number) {
  const other = new Date(date);
  other.setHours(8 + ((turn * 5) % 13), (turn * 23 + 7) % 60);
  return other < new Date() ? other : date;
}

/** What a prepaid number was bought: what it holds, the same plan before that, and credit now and then. */
function purchasesOf(line: Line): Omit<OrderFacts, 'msisdn'>[] {
  const { number, plans, addOns, ended, activatedOn, country } = line;
  // A promotion began with the plan that is held; those before it cost their full price.
  const held = [...plans, ...addOns, ...ended]
    .filter(({ offer }) => offer.cost)
    .map(({ offer, from }) => ({ offer, from, charges: chargesOf(offer, offer.promotion?.percent) }));
  const earlier = held
    .filter(({ offer }) => offer.type === 'BUNDLE')
    .flatMap(({ offer, from }) =>
      [1, 2].map((turn) => ({
        offer,
        from: daysAfter(from, -turn * offer.validity),
        charges: chargesOf(offer),
      })),
    );
  const lastTopUp = has(number, 'unused') ? IDLE_DAYS : 16;
  return [
    ...[...held, ...earlier].map(({ offer, from, charges }) => ({
      country,
      charges,
      productName: (language: Language) => offer.name[language],
      paymentMethod: 'visa',
      createdOn: from,
    })),
    ...[lastTopUp, lastTopUp + 45].map((days) => ({
      ...usualTopUp(country),
      paymentMethod: 'paypal',
      createdOn: daysFromNow(-days),
    })),
  ]
    .filter(({ createdOn }) => activatedOn && createdOn >= activatedOn)
    .map((purchase, index) => ({ ...purchase, createdOn: atSomeHour(purchase.createdOn, index) }));
}

/** What a contract was charged, a month each. */
const paidBillsOf = (line: Line): Omit<OrderFacts, 'msisdn'>[] =>
  [0, -1, -2]
    .map(firstOfMonth)
    .filter((month) => line.contract && month >= line.contract.from)
    .map((month, index) => ({
      country: line.country,
      charges: billLines(line, month),
      productName: MONTHLY_BILL,
      paymentMethod: 'sepadirectdebit',
      createdOn: month,
      succeeded: index > 0 || !line.contract?.isBillOverdue,
    }));

const chargebacksOf = ({ number, country }: Line): Omit<OrderFacts, 'msisdn'>[] =>
  has(number, 'chargeback')
    ? [
        {
          ...usualTopUp(country),
          paymentMethod: 'visa',
          createdOn: daysFromNow(-2),
          isChargedBack: true,
        },
      ]
    : [];

/** What was bought before the story begins. Later orders have higher numbers. */
const earlierOrders = (world: World, customer: Customer): PlacedOrder[] =>
  linesOf(world, customer)
    .flatMap((line) =>
      [...(line.contract ? paidBillsOf(line) : purchasesOf(line)), ...chargebacksOf(line)].map((facts) => ({
        ...facts,
        createdOn: facts.createdOn ?? new Date(),
        msisdn: line.number.msisdn,
      })),
    )
    .sort((one, other) => +one.createdOn - +other.createdOn)
    .map((facts) => newOrder(world, facts))
    .sort((one, other) => other.createdOn.localeCompare(one.createdOn));

/** Stored payment methods and orders of a customer. */
export function walletOf(world: World, customer: Customer): Wallet {
  const wallets = world.part('wallets', () => new Map<string, Wallet>());
  let wallet = wallets.get(customer.crmId);
  if (!wallet) {
    const methods = methodsOf(customer);
    wallet = {
      methods,
      defaultId: methods[0]?.id ?? null,
      orders: earlierOrders(world, customer),
      opened: { on: new Date(), by: { ...customer } },
    };
    wallets.set(customer.crmId, wallet);
  }
  return wallet;
}

/** Whom a bill or an invoice is made out to: a new name or address changes none of before. */
export function addresseeOf(world: World, customer: Customer, date: Date): Customer {
  const { opened } = walletOf(world, customer);
  return date < opened.on ? opened.by : customer;
}

/** From where the money for a bill came: the method, and the end of the account's or the card's number. */
export function billPaidWith(world: World, customer: Customer, msisdn: string, month: Date) {
  const order = walletOf(world, customer).orders.find(
    ({ productName, createdOn, ...of }) =>
      of.msisdn === msisdn && productName === MONTHLY_BILL && +new Date(createdOn) === +month,
  );
  const method = order?.paymentMethod ?? 'sepadirectdebit';
  // One that was paid late came from wherever the customer chose.
  const account = order?.repaymentAttemptSuccess
    ? undefined
    : methodsOf(customer).find(({ brand }) => brand === method);
  return { method, number: account?.number ?? account?.lastFour };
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
