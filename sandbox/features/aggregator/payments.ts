import { cartOf, placeOrder } from '@sandbox/core/carts';
import type { Country } from '@sandbox/core/customers';
import { customerOf, type Env, type Feature } from '@sandbox/core/feature';
import { linesOf } from '@sandbox/core/lines';
import { keepMethod, type PaidWith, type SavedMethod, walletOf } from '@sandbox/core/wallet';
import type { Context } from 'hono';
import { servicePage } from '../servicePage';

/** What people pay with, by country; the first comes first. */
const methods = {
  GB: ['scheme', 'paypal', 'applepay', 'googlepay'],
  DE: ['sepadirectdebit', 'paypal', 'scheme', 'applepay', 'googlepay'],
  NL: ['ideal', 'scheme', 'paypal', 'applepay', 'googlepay'],
  FR: ['scheme', 'paypal', 'applepay', 'googlepay'],
  DK: ['scheme', 'paypal', 'applepay', 'googlepay'],
} as const satisfies Record<Country, readonly string[]>;

const cards = { GB: 'Card', DE: 'Karte', NL: 'Kaart', FR: 'Carte', DK: 'Kort' } as const satisfies Record<
  Country,
  string
>;

const names: Record<string, string> = {
  paypal: 'PayPal',
  ideal: 'iDEAL',
  sepadirectdebit: 'SEPA',
  applepay: 'Apple Pay',
  googlepay: 'Google Pay',
  blik: 'BLIK',
};

const brands = {
  GB: ['visa', 'mc', 'amex'],
  DE: ['visa', 'mc', 'amex'],
  NL: ['mc', 'visa', 'amex', 'maestro'],
  FR: ['cartebancaire', 'visa', 'mc', 'amex'],
  DK: ['mc', 'visa', 'dankort', 'amex', 'maestro'],
} as const satisfies Record<Country, readonly string[]>;

interface PaymentRequest {
  paymentMethod?: PaidWith;
  storePaymentMethod?: boolean;
  returnUrl?: string;
  /** Texts that hold JSON, as the app has always sent them. */
  additional_body_data?: { saveCardForApp?: boolean };
}

/** Payments that wait for the customer's word at the bank. */
const waiting = (context: Context<Env>) =>
  context.get('world').part('waiting payments', () => new Map<string, PaymentRequest>());

const countryOf = (context: Context<Env>) => (context.req.header('country') ?? 'GB') as Country;

function saveMethod(context: Context<Env>, paidWith: PaidWith): SavedMethod | undefined {
  const customer = context.get('customer');
  if (!customer || paidWith.storedPaymentMethodId) return undefined;
  return keepMethod(context.get('world'), customer, paidWith);
}

/** The money has come: the cart becomes an order, or the method is kept. */
function succeed(context: Context<Env>, request: PaymentRequest) {
  const { paymentMethod = { type: 'scheme' }, additional_body_data: more } = request;
  const customer = context.get('customer');
  const cart = cartOf(context.get('world'), customer, countryOf(context));
  const saved = (request.storePaymentMethod || more?.saveCardForApp) && saveMethod(context, paymentMethod);
  const order =
    cart.lines.length && !more?.saveCardForApp
      ? placeOrder(context.get('world'), customer, cart, paymentMethod.brand ?? paymentMethod.type)
      : undefined;
  const reference = order?.paymentReference ?? `PSP${context.get('world').nextId('').replace('-', '')}`;
  return context.json({
    resultCode: 'Authorised',
    pspReference: reference,
    paymentMethod: { type: paymentMethod.type },
    additionalData: {
      orderId: order?.orderId ?? reference,
      crmId: customer?.crmId ?? '',
      analyticsData: { transaction_type: 'purchase', payment_type: paymentMethod.type },
      cardIssuingCountry: countryOf(context),
      ...(saved && { 'recurring.recurringDetailReference': saved.id }),
    },
  });
}

const refuse = (context: Context<Env>) =>
  context.json({
    resultCode: 'Refused',
    pspReference: 'PSP0',
    refusalReason: 'Not enough balance',
    refusalReasonCode: '12',
    bankDecline: true,
    additionalData: { refusalReasonRaw: '51 : Not enough balance' },
  });

/** Sends the customer to the bank, and back to `returnUrl`. */
function askBank(context: Context<Env>, request: PaymentRequest) {
  const reference = crypto.randomUUID();
  waiting(context).set(reference, request);
  const { origin } = new URL(context.req.url);
  const query = new URLSearchParams({ reference, returnUrl: request.returnUrl ?? '' });
  return { type: 'redirect', method: 'GET', url: `${origin}/services/bank?${query}`, reference };
}

async function pay(context: Context<Env>) {
  const request = await context.req.json<PaymentRequest>();
  const { type = 'scheme', number = '', storedPaymentMethodId } = request.paymentMethod ?? {};
  if (number.endsWith('0002')) return refuse(context);
  const needsBank =
    type === 'ideal' || (type === 'paypal' && !storedPaymentMethodId) || number.endsWith('3220');
  return needsBank
    ? context.json({ resultCode: 'RedirectShopper', action: askBank(context, request) })
    : succeed(context, request);
}

/** "reference.paid" → the payment that waited, when the customer agreed to it. */
function takeResult(context: Context<Env>, result = ''): PaymentRequest | undefined {
  const [reference = '', said] = decodeURIComponent(result).split('.');
  const request = waiting(context).get(reference);
  waiting(context).delete(reference);
  return said === 'paid' ? request : undefined;
}

/** Everything about money: the payment provider, the bank, and the methods that customers keep. */
export const payments: Feature = {
  rest(app) {
    app.post('/payments/adyen/paymentMethods', (context) => {
      const country = countryOf(context);
      const customer = context.get('customer');
      const saved = customer ? walletOf(context.get('world'), customer).methods : [];
      return context.json({
        paymentMethods: methods[country].map((type) => ({
          type,
          name: names[type] ?? cards[country],
          ...(type === 'scheme' && { brands: brands[country] }),
        })),
        storedPaymentMethods: saved.map(({ ownerName, ...method }) => ({
          ...method,
          name: names[method.type] ?? cards[country],
          holderName: ownerName,
          supportedShopperInteractions: ['Ecommerce'],
        })),
      });
    });
    app.post('/payments/adyen/payments', pay);
    app.post('/payments/adyen/payments/details', async (context) => {
      const { details } = await context.req.json<{ details?: { redirectResult?: string } }>();
      const request = takeResult(context, details?.redirectResult);
      return request ? succeed(context, request) : refuse(context);
    });
    /** Pays what is overdue: the open bill, and orders whose payment came back. */
    app.post('/payments/adyen/repayment', async (context) => {
      const customer = customerOf(context);
      const world = context.get('world');
      for (const { contract } of linesOf(world, customer)) if (contract) contract.isBillOverdue = false;
      for (const order of walletOf(world, customer).orders) {
        if (order.success) continue;
        Object.assign(order, { success: true, paymentStatus: 'PAID', isRepayAllowed: false });
        order.repaymentAttemptSuccess = true;
      }
      const reference = `PSP${world.nextId('').replace('-', '')}`;
      return context.json({
        resultCode: 'Authorised',
        pspReference: reference,
        additionalData: { orderId: reference, crmId: customer.crmId },
      });
    });

    app.get('/api/v1/user/payment-methods', (context) => {
      const { methods: saved, defaultId } = walletOf(context.get('world'), customerOf(context));
      return context.json({
        defaultPaymentMethod: saved.find(({ id }) => id === defaultId),
        savedPaymentMethods: saved,
      });
    });
    /** Another account for the monthly bill. Two of the methods ask at the bank first. */
    app.post('/user/postpaid/payment-methods/update', async (context) => {
      const customer = customerOf(context);
      const { paymentDetails, redirects } = await context.req.json<{
        paymentDetails: { paymentMethod: PaidWith };
        redirects?: { returnUrlApp?: string };
      }>();
      const request = { paymentMethod: paymentDetails.paymentMethod, returnUrl: redirects?.returnUrlApp };
      if (redirects) {
        const action = askBank(context, request);
        return context.json({ action, orderRef: action.reference });
      }
      const wallet = walletOf(context.get('world'), customer);
      wallet.defaultId = saveMethod(context, request.paymentMethod)?.id ?? wallet.defaultId;
      return context.json({});
    });
    app.get('/api/v1/shopper-redirect/pm-update', (context) => {
      const request = takeResult(context, context.req.query('redirectResult'));
      const method = request?.paymentMethod && saveMethod(context, request.paymentMethod);
      if (method) walletOf(context.get('world'), customerOf(context)).defaultId = method.id;
      return context.json({ status: method ? 'success' : 'error' });
    });
  },

  services(app) {
    app.get('/bank', (context) => {
      const { reference = '', returnUrl = '' } = context.req.query();
      // A browser can't follow the address of a phone's app: there the customer comes back to a page of ours.
      const base =
        /^https?:/.test(returnUrl) || !returnUrl.includes('://') ? '/services/bank/return' : returnUrl;
      const back = (query: string) => `${base}${base.includes('?') ? '&' : '?'}${query}`;
      const button = (query: string, label: string) =>
        `<p><a href="${back(query)}"><button>${label}</button></a></p>`;
      return servicePage(context, {
        title: 'Sandbox Bank',
        body: `<h1>Sandbox Bank</h1><p>Tuvora asks for a payment.</p>
${button(`redirectResult=${encodeURIComponent(`${reference}.paid`)}`, 'Pay')}
${button(`redirectResult=${encodeURIComponent(`${reference}.refused`)}`, 'Refuse')}
${button('resultCode=cancelled', 'Cancel')}`,
      });
    });
    app.get('/bank/return', (context) =>
      servicePage(context, { title: 'Tuvora', body: '<p>Back to Tuvora…</p>' }),
    );
  },
};
