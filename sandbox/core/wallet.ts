import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { type CatalogueOffer, currencyOf } from './catalogue';
import { type Country, type Customer, languageOf } from './customers';
import { daysFromNow, firstOfMonth } from './dates';
import { lineOf, monthlyCost } from './lines';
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
}

export interface PlacedOrder extends OrderHistoryEntry {
  msisdn: string | null;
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
  if (!customer.numbers.length) return [];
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
  productName: string;
  paymentMethod: string;
  createdOn?: Date;
  succeeded?: boolean;
}

export function newOrder(world: World, facts: OrderFacts): PlacedOrder {
  const { country, msisdn, amount, productName, paymentMethod } = facts;
  const { createdOn = new Date(), succeeded = true } = facts;
  const orderId = world.nextId('TUV').replace('-', '');
  return {
    orderId,
    msisdn,
    amount,
    productName,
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

/** What was bought before the story begins. */
function earlierOrders(world: World, customer: Customer): PlacedOrder[] {
  const nameOf = (offer: CatalogueOffer) => offer.name[languageOf[customer.country]];
  const orders = customer.numbers.flatMap(({ msisdn, billing }) => {
    const line = lineOf(world, msisdn);
    const plan = line?.plans[0]?.offer ?? line?.ended[0]?.offer;
    if (!line || !plan) return [];
    const shared = { country: customer.country, msisdn, productName: nameOf(plan) };
    if (billing === 'POSTPAID')
      return [1, 2, 3].map((months) =>
        newOrder(world, {
          ...shared,
          amount: monthlyCost(line) / 100,
          paymentMethod: 'sepadirectdebit',
          createdOn: firstOfMonth(1 - months),
          succeeded: months > 1 || !line.contract?.isBillOverdue,
        }),
      );
    const amount = plan.cost / 100;
    return [20, 50, 80].map((days) =>
      newOrder(world, { ...shared, amount, paymentMethod: 'visa', createdOn: daysFromNow(-days) }),
    );
  });
  return orders.sort((one, other) => other.createdOn.localeCompare(one.createdOn));
}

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

export const defaultMethodOf = ({ methods, defaultId }: Wallet) => methods.find(({ id }) => id === defaultId);
