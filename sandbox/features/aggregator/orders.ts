import { cartOf, placeOrder, toCart } from '@sandbox/core/carts';
import type { Country } from '@sandbox/core/customers';
import { type Env, type Feature, GatewayError } from '@sandbox/core/feature';
import { findNumber, lineOf } from '@sandbox/core/lines';
import { walletOf } from '@sandbox/core/wallet';
import type { Context } from 'hono';

const HOUR = 3_600_000;

const cartOfRequest = (context: Context<Env>) =>
  cartOf(context.get('world'), context.get('customer'), (context.req.header('country') ?? 'GB') as Country);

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

/** Orders that need no payment now, and what is asked before one is paid. */
export const orderPaths: Feature = {
  rest(app) {
    app.get('/api/v1/cart/duplicate-purchase', (context) => {
      const { msisdn, timeWindowHours = '24' } = context.req.query();
      const customer = context.get('customer');
      const number = findNumber(context.get('world'), msisdn)?.number.msisdn;
      const names = toCart(cartOfRequest(context)).items.map(({ product }) => product.name);
      const since = new Date(Date.now() - Number(timeWindowHours) * HOUR).toISOString();
      const orders = customer ? walletOf(context.get('world'), customer).orders : [];
      const duplicateFound = orders.some(
        ({ msisdn: buyer, createdOn, productName }) =>
          buyer === number &&
          createdOn > since &&
          names.some((name) => productName?.split(', ').includes(name)),
      );
      return context.json({ duplicateFound });
    });
    /** Nothing to pay: a free SIM, or credit that a promotion covers. */
    app.post('/api/v1/payment/submit-order', (context) => {
      if (toCart(cartOfRequest(context)).cartPrice)
        throw new GatewayError('This order has to be paid.', { code: 'PAYMENT_REQUIRED' }, 400);
      return order(context, 'free');
    });
    app.post('/payment/boltons/recurring/submit', (context) => order(context, 'invoice'));
    app.get('/payment/pay-with-invoice/validate', (context) => {
      const contract = lineOf(context.get('world'), context.req.query('msisdn'))?.contract;
      return context.json({ eligible: Boolean(contract && !contract.isBillOverdue) });
    });
    app.post('/payment/pay-with-invoice/submit', (context) => order(context, 'invoice'));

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
