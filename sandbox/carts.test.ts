import { signInAs } from '@test/phone';
import { Config } from '@/common/config/config';
import { withConfigJs } from '@/common/config/fixtures';
import { API } from '@/gateway/graphql/API';
import { ADD_TO_CART, GET_CART } from '@/gateway/graphql/documents/cart';
import { GET_DASHBOARD_POSTPAID_BY_MSISDN } from '@/gateway/graphql/documents/dashboard';
import { GET_ORDER_HISTORY } from '@/gateway/graphql/documents/paying';
import { CHANGE_EXTRA_BOLTONS_STATUS } from '@/gateway/graphql/documents/plans';
import { aggregator } from '@/state/requests/gatewayCalls';
import { billAmount } from './core/bills';
import { addToCart, amountDue, cartOf, placeOrder, toCart, vouchers } from './core/carts';
import { firstOfMonth } from './core/dates';
import { EXTRA, lineOf, renewingAddOns } from './core/lines';
import { cents } from './core/money';
import { usageOf } from './core/usage';
import { World } from './core/world';

const add = (sku: string, name = sku) => API.post(ADD_TO_CART, { productInput: { product: { sku, name } } });

async function signIn(name: string) {
  withConfigJs({});
  const { country, numbers } = await signInAs(name);
  Config.countryCode = country;
  return numbers.map(({ msisdn }) => msisdn);
}

function cartFor(name: string, sku: string) {
  const world = new World('test');
  const customer = world.customerByEmail(`${name}@tuvora.example`);
  const cart = cartOf(world, customer, customer?.country ?? 'GB');
  addToCart(world, cart, { product: { sku, name: sku } });
  return { world, customer, cart, line: lineOf(world, customer?.numbers[0]?.msisdn) };
}

describe('a product without a number', () => {
  it('has to queue behind the plan of the selected one', async () => {
    await signIn('paul');
    await expect(add('120030')).rejects.toMatchObject({ code: 'QUEUEABLE', queueAfter: expect.any(String) });
  });

  it('is ordered for the selected one, where it is a duplicate from then on', async () => {
    const [first = '', second = ''] = await signIn('jonas');
    await API.get(GET_CART, { msisdn: second });
    await add('126003');
    await aggregator.post('/payment/pay-with-invoice/submit');
    const { getOrderHistory } = await API.get(GET_ORDER_HISTORY, { msisdn: second });
    expect(getOrderHistory[0]).toMatchObject({ productName: 'Einmalig 3 GB', amount: 3.99 });

    await add('126003');
    const check = (msisdn: string) => aggregator.get('/api/v1/cart/duplicate-purchase', { msisdn });
    expect([await check(second), await check(first)]).toEqual([
      { duplicateFound: true },
      { duplicateFound: false },
    ]);
  });
});

it.each([
  ['a one-off add-on as a renewing one', 'jonas', '126003', '/payment/boltons/recurring/submit'],
  ['a plan on the invoice', 'jonas', '122050', '/payment/pay-with-invoice/submit'],
  ['an invoice that is overdue', 'lukas', '126003', '/payment/pay-with-invoice/submit'],
  ['an invoice without a contract', 'mia', '125003', '/payment/pay-with-invoice/submit'],
  ['what costs something for free', 'jonas', '126003', '/api/v1/payment/submit-order'],
])('refuses %s, and keeps the cart', async (_, name, sku, path) => {
  const [msisdn = ''] = await signIn(name);
  await add(sku);
  await expect(aggregator.post(path)).rejects.toBeDefined();
  expect((await API.get(GET_CART, { msisdn })).getCart.items).toHaveLength(1);
});

it('charges a new contract its activation fee, which a voucher may cut', () => {
  const { world, customer, cart, line } = cartFor('mia', '122010');
  expect(amountDue(cart)).toBe(9.99);
  cart.voucher = vouchers.find(({ code }) => code === 'HALF6');
  expect(toCart(cart).items[0]?.product.ppActivationFeeDiscount).toBe(5);
  expect(placeOrder(world, customer, cart, 'visa').amount).toBe(5);
  expect(line?.comingContract?.id).toBe('122010');
});

it('keeps a renewing add-on until it is ended, and sells it only once', () => {
  const { world, customer, cart, line } = cartFor('jonas', '126300');
  addToCart(world, cart, { product: { sku: '126003', name: 'Once' } });
  placeOrder(world, customer, cart, 'invoice');
  expect(line && renewingAddOns(line).at(-1)).toMatchObject({ offer: { id: '126300' }, used: 0 });
  expect(line?.addOns.map(({ offer }) => offer.id)).toEqual(['126003']);
  expect(() => addToCart(world, cart, { product: { sku: '126300', name: 'Again' } })).toThrow(
    'running already',
  );
});

it('adds what a contract buys to its next bill, and to none before', () => {
  const { world, customer, cart, line } = cartFor('jonas', '126300');
  if (!line) throw new Error('Jonas has a number.');
  const bills = () => [0, 1].map((month) => billAmount(line, firstOfMonth(month)));
  const [last, next = 0] = bills();
  addToCart(world, cart, { product: { sku: '126003', name: 'Once' } });
  const { amount } = placeOrder(world, customer, cart, 'invoice');
  expect(amount).toBeGreaterThan(0);
  expect(bills()).toEqual([last, cents(next + amount)]);
});

it('changes no bill of before when an extra is switched on or off', async () => {
  const [msisdn = ''] = await signIn('sanne');
  const bills = async () => {
    const { getDashboardData } = await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, {
      msisdn,
      forceRefresh: true,
    });
    const { bills: before, currentBill } = getDashboardData ?? {};
    return [before?.map(({ totalBillAmount }) => totalBillAmount), currentBill?.nextBill?.amount];
  };
  const [before, next] = await bills();
  const change = (boltonOfferId: number, statusId: number) =>
    API.post(CHANGE_EXTRA_BOLTONS_STATUS, { msisdn, boltonOfferId, statusId });
  await change(136002, EXTRA.ACTIVE);
  expect(await bills()).toEqual([before, Number(next) + 2]);
  await change(136001, EXTRA.PENDING_END);
  expect(await bills()).toEqual([before, Number(next) - 1]);
});

it('leaves what was used as it was when another plan comes, whose add-ons end with it', () => {
  const { world, customer, cart, line } = cartFor('mia', '120060');
  if (!line) throw new Error('Mia has a number.');
  const usage = usageOf(line, 'de').map(({ usedData }) => usedData);
  placeOrder(world, customer, cart, 'visa');
  expect(usageOf(line, 'de').map(({ usedData }) => usedData)).toEqual(usage);
  // It lasts two days longer than the plan.
  addToCart(world, cart, { product: { sku: '125502', name: 'Travel' } });
  placeOrder(world, customer, cart, 'visa');
  expect(line.addOns.at(-1)).toMatchObject({ used: 0, until: line.plans[0]?.until });
});
