import { cartOf, placeOrder, productNames, renews, toCart } from '@sandbox/core/carts';
import type { CatalogueOffer } from '@sandbox/core/catalogue';
import type { Country } from '@sandbox/core/customers';
import { customerOf, type Env, type Feature, GatewayError } from '@sandbox/core/feature';
import { ownLine } from '@sandbox/core/lines';
import { selectedLine, selectNumber } from '@sandbox/core/selectedNumber';
import { walletOf } from '@sandbox/core/wallet';
import type { Context } from 'hono';

const HOUR = 3_600_000;

/** Some of these paths are asked without a country. */
function cartOfRequest(context: Context<Env>) {
  const customer = context.get('customer');
  const country = context.req.header('country') || customer?.country || 'GB';
  return cartOf(context.get('world'), customer, country as Country);
}

/** Places what is in the cart, and says which method pays for it. */
function order(context: Context<Env>, paymentMethod: string) {
  const placed = placeOrder(
    context.get('world'),
    context.get('customer'),
    cartOfRequest(context),
    paymentMethod,
  );
  return context.json({ orderId: placed.orderId });
}

/** The customer's number that a request names, else the selected one. */
function lineOfRequest(context: Context<Env>) {
  const [world, customer] = [context.get('world'), context.get('customer')];
  selectNumber(world, customer, context.req.query('msisdn'));
  return selectedLine(world, customer);
}

/** Only a contract has an invoice, and nothing more goes on it while one is overdue. */
function hasOpenInvoice(context: Context<Env>) {
  const msisdn = context.req.query('msisdn');
  const customer = customerOf(context);
  if (msisdn) ownLine({ world: context.get('world'), customer }, msisdn);
  const contract = lineOfRequest(context)?.contract;
  return Boolean(contract && !contract.isBillOverdue);
}

/** Puts the cart on the next invoice, if it holds nothing but add-ons of the kind that the path is for. */
function orderOnInvoice(context: Context<Env>, fits: (offer: CatalogueOffer) => boolean) {
  const isAllowed =
    hasOpenInvoice(context) && cartOfRequest(context).lines.every(({ offer }) => offer && fits(offer));
  if (!isAllowed)
    throw new GatewayError('This order can’t go on the invoice.', { code: 'NOT_ELIGIBLE' }, 400);
  return order(context, 'invoice');
}

/** Orders that need no payment now, and what is asked before one is paid. */
export const orderPaths: Feature = {
  rest(app) {
    app.get('/api/v1/cart/duplicate-purchase', (context) => {
      const { timeWindowHours = '24' } = context.req.query();
      const customer = context.get('customer');
      const number = lineOfRequest(context)?.number.msisdn;
      const names = productNames(cartOfRequest(context));
      const since = new Date(Date.now() - Number(timeWindowHours) * HOUR).toISOString();
      const orders = customer ? walletOf(context.get('world'), customer).orders : [];
      const duplicateFound = orders.some(
        ({ msisdn: buyer, createdOn, productName, products = [productName], success }) =>
          success && buyer === number && createdOn > since && names.some((name) => products.includes(name)),
      );
      return context.json({ duplicateFound });
    });
    /** Nothing to pay: a free SIM, or credit that a promotion covers. */
    app.post('/api/v1/payment/submit-order', (context) => {
      if (toCart(cartOfRequest(context)).cartPrice)
        throw new GatewayError('This order has to be paid.', { code: 'PAYMENT_REQUIRED' }, 400);
      return order(context, 'free');
    });
    app.post('/payment/boltons/recurring/submit', (context) => orderOnInvoice(context, renews));
    app.get('/payment/pay-with-invoice/validate', (context) =>
      context.json({ eligible: hasOpenInvoice(context) }),
    );
    app.post('/payment/pay-with-invoice/submit', (context) =>
      orderOnInvoice(context, ({ type }) => type === 'BOLTON'),
    );

    /** What a customer was about to order, for whoever helps on the phone. */
    app.post('/api/v1/user/save-journey-data', async (context) => {
      context
        .get('world')
        .part<unknown[]>('journeys', () => [])
        .push(await context.req.json());
      return context.json({ saved: true });
    });
  },
};
