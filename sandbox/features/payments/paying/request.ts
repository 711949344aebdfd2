import { cartOf } from '@sandbox/core/carts';
import type { Country } from '@sandbox/core/customers';
import type { Env } from '@sandbox/core/feature';
import { type PaidWith, walletOf } from '@sandbox/core/wallet';
import type { Context } from 'hono';
import type { PortIn, SelectedAddress, UserDetails } from '@/gateway/store/oldState';

export type Asked = Context<Env>;

export interface PaymentRequest {
  /** In minor units. */
  amount?: { value: number; currency: string };
  /** None where nothing is to be paid. */
  paymentMethod?: PaidWith;
  /** "NOAUTH" for an order that costs nothing. */
  paymentType?: string;
  storePaymentMethod?: boolean;
  returnUrl?: string;
  msisdn?: string | null;
  shopperEmail?: string;
  additional_body_data?: {
    /* Texts that hold JSON, as the app has always sent them. */
    personalDetails?: string;
    addresses?: string;
    portIn?: string;
    password?: string;
    saveCardForApp?: boolean;
  };
  orderItems?: { bundleId?: string | number }[];
  pre2postMsisdn?: string;
  topUpAutoRenewItem?: { amount?: number | string };
  autoRenewProductId?: string;
  /** Of the failed payment that a repayment settles. */
  paymentReference?: string;
  /** SIMs for numbers that move to our own network: one number, or a list. */
  fmvnoSimOrder?: { isFmvno: boolean; migratedSubscriptionId: string | string[] };
}

/** What a request is for. An `order` is for the whole cart, a `migration` for the free SIM in it. */
export type Purpose = 'order' | 'migration' | 'contract' | 'autoTopUp' | 'keepMethod' | 'repayment';

export interface Payment extends PaymentRequest {
  purpose: Purpose;
}

export function purposeOf(request: PaymentRequest): Purpose {
  const { orderItems, topUpAutoRenewItem, autoRenewProductId, additional_body_data: more } = request;
  if (request.fmvnoSimOrder?.isFmvno) return 'migration';
  if (orderItems?.length) return 'contract';
  if (topUpAutoRenewItem?.amount) return 'autoTopUp';
  return topUpAutoRenewItem || autoRenewProductId || more?.saveCardForApp ? 'keepMethod' : 'order';
}

export const countryOf = (context: Asked) => (context.req.header('country') ?? 'GB') as Country;

export const cartOfRequest = (context: Asked) =>
  cartOf(context.get('world'), context.get('customer'), countryOf(context));

export function buyerOf({ additional_body_data: more, shopperEmail }: PaymentRequest) {
  const details: UserDetails = JSON.parse(more?.personalDetails ?? '{}') ?? {};
  const [address]: SelectedAddress[] = JSON.parse(more?.addresses ?? '[]') ?? [];
  const portIn: PortIn = JSON.parse(more?.portIn ?? '{}') ?? {};
  return { details, address, portIn, email: details.emailId || shopperEmail || '', password: more?.password };
}

export function storedMethodOf(context: Asked, { paymentMethod }: PaymentRequest) {
  const customer = context.get('customer');
  const methods = customer ? walletOf(context.get('world'), customer).methods : [];
  return methods.find(({ id }) => id === paymentMethod?.storedPaymentMethodId);
}
