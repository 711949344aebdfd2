/*
 * Drives the sandbox through the app's own gateway calls and checks that its answers agree with
 * each other, from signing in over cart and orders to the dashboards. The usual path is to sign in
 * as a made-up customer, change something by one call and read it back by another. One cart test
 * works on a World directly instead, without calls. Country and configuration are set anew before
 * each test.
 */
import { Config } from '@/common/config/config';
import { withConfigJs } from '@/common/config/fixtures';
import { API } from '@/gateway/graphql/API';
import { apolloClient } from '@/gateway/graphql/client';
import { REGISTER_USER_SPS } from '@/gateway/graphql/documents/account';
import * as cart from '@/gateway/graphql/documents/cart';
import { sendSMSOTP, VerifyOTPandLinkMsisdn } from '@/gateway/graphql/documents/codes';
import { ACTIVATE_RETENTION } from '@/gateway/graphql/documents/contracts';
import {
  GET_DASHBOARD_POSTPAID_BY_MSISDN,
  GET_DASHBOARD_PREPAID_BY_MSISDN,
} from '@/gateway/graphql/documents/dashboard';
import { GET_MULTI_MSISDN_DETAILS, UPDATE_NICKNAME } from '@/gateway/graphql/documents/numbers';
import { DELETE_PAYMENT_METHOD, GET_ORDER_HISTORY } from '@/gateway/graphql/documents/paying';
import * as plans from '@/gateway/graphql/documents/plans';
import {
  authenticateUserSPS,
  GET_USER_SESSION,
  GETUSERBLOCKSTATUS,
} from '@/gateway/graphql/documents/session';
import { aggregator } from '@/state/requests/gatewayCalls';
import { addToCart, cartOf, placeOrder, toCart } from './core/carts';
import { lineOf } from './core/lines';
import { walletOf } from './core/wallet';
import { World } from './core/world';

const signIn = (name: string, password = 'Sandbox1!', captcha = '') =>
  API.get(authenticateUserSPS, {
    email: `${name}@tuvora.example`,
    password,
    captcha,
    biometricDeviceId: 'test',
  });

beforeEach(() => {
  withConfigJs({});
  Config.countryCode = 'GB';
});

describe('signing in', () => {
  // A wrong password and an unknown name must get the same code, so the refusal doesn't tell
  // whether an account exists. The last two rows are refused for the state of the account, with a
  // password that works for others.
  test.each([
    ['emma', 'wrong', 'INVALID_USERNAME_OR_PASSWORD'],
    ['nobody', 'Sandbox1!', 'INVALID_USERNAME_OR_PASSWORD'],
    ['harry', 'Sandbox1!', 'ACCOUNT_LOCKED'],
    ['oscar', 'Sandbox1!', 'PASSWORD_RESET_REQUIRED'],
  ])('%s with %s is refused', async (name, password, code) => {
    await expect(signIn(name, password)).rejects.toMatchObject({ code });
    // A refused sign-in must leave no session behind.
    await expect(API.get(GET_USER_SESSION)).rejects.toMatchObject({ message: 'User not authorized.' });
  });

  test('a refusal speaks the language of the app', async () => {
    withConfigJs({ locale: 'de-DE' });
    await expect(signIn('jonas', 'wrong')).rejects.toMatchObject({
      message: 'E-Mail-Adresse oder Passwort stimmt nicht.',
    });
  });

  // The status call passes at first, fails once a sign-in without captcha was refused, and passes
  // again after one with a captcha went through; the order of the steps is the test.
  test('a captcha is asked for until it is solved', async () => {
    await API.get(GETUSERBLOCKSTATUS);
    await expect(signIn('grace')).rejects.toMatchObject({ message: 'Empty captcha' });
    await expect(API.get(GETUSERBLOCKSTATUS)).rejects.toMatchObject({ message: 'Empty captcha' });
    await signIn('grace', undefined, 'solved');
    await API.get(GETUSERBLOCKSTATUS);
  });

  test('a new customer attaches a number with the code that was sent to it', async () => {
    const account = {
      email: 'new@tuvora.example',
      password: 'Secret12!',
      captcha: '',
      selectedCountry: 'GB',
    };
    await apolloClient.mutate({ mutation: REGISTER_USER_SPS, variables: account });
    // Given in national form with a leading 0; the session at the end lists it with the country
    // code, as 447700900199.
    const msisdn = '07700900199';
    const verify = (otpCode: string) => API.post(VerifyOTPandLinkMsisdn, { otpCode, msisdn });
    await API.post(sendSMSOTP, { msisdn });
    // A wrong code doesn't use up the one that was sent: 12345 still works after it.
    await expect(verify('00000')).rejects.toMatchObject({ code: 'invalid_otp' });
    await verify('12345');
    const { getSessionStatus } = await API.get(GET_USER_SESSION);
    expect(getSessionStatus.msisdn).toEqual(['447700900199']);
  });
});

describe('the cart', () => {
  const msisdn = '447700900101';
  const add = (sku: string, name: string) =>
    API.post(cart.ADD_TO_CART, { productInput: { msisdn, product: { sku, name } } });
  // Number of items, price after discount, discount and voucher, read afresh by a call of its own.
  const sums = async () => {
    const { getCart } = await API.get(cart.GET_CART, { msisdn });
    return [getCart.items.length, getCart.cartPrice, getCart.cartDiscount, getCart.couponCode];
  };

  // The plan counts 7 and the top-up 10, which makes 17; with the voucher, 15.29 and 1.71 add up
  // to 17 again. The code is sent in small letters and comes back in capitals.
  test('adds up, with a voucher and without', async () => {
    await signIn('emma');
    await add('110015', 'Monthly 15GB');
    const { addProduct } = await add('10', 'Top-up10');
    expect(await sums()).toEqual([2, 17, 0, null]);

    const evaluateVoucherCouponInput = {
      channel: 'App',
      country: 'GB',
      couponCode: 'save10',
      service: 'Mobile',
    };
    await API.post(cart.EVALUATE_VOUCHER_CODE, { evaluateVoucherCouponInput });
    expect(await sums()).toEqual([2, 15.29, 1.71, 'SAVE10']);
    await API.post(cart.REMOVE_VOUCHER, { cart_id: addProduct.id, msisdn });
    expect(await sums()).toEqual([2, 17, 0, null]);

    // Takes the plan out, as the 10 that stays is the top-up; hence adding the same top-up again
    // is refused as already there.
    await API.post(cart.REMOVE_PRODUCT, { itemId: addProduct.items[0]?.id ?? '' });
    expect(await sums()).toEqual([1, 10, 0, null]);
    await expect(add('10', 'Top-up10')).rejects.toMatchObject({ code: 'ALREADY_EXISTS' });
    await expect(add('4711', 'Something')).rejects.toMatchObject({ code: 'PRODUCT_NOT_FOUND' });
  });

  // The item is added before anyone is signed in and without a number, yet must be counted in the
  // cart of the number afterwards.
  test('comes along when a guest signs in', async () => {
    await API.post(cart.ADD_TO_CART, { productInput: { product: { sku: '110005', name: 'Monthly 5GB' } } });
    await signIn('emma');
    expect(await sums()).toEqual([1, 5, 0, null]);
  });

  test('free of charge becomes an order at once, and shows in the history', async () => {
    await signIn('emma');
    await add('99999999', 'Free SIM');
    // There is nothing to pay, so checkout alone places the order; its number must come first in
    // the history, and the cart must be empty.
    const { data } = await apolloClient.mutate({ mutation: cart.CHECKOUT_CART });
    const { getOrderHistory } = await API.get(GET_ORDER_HISTORY);
    expect(getOrderHistory[0]).toMatchObject({ orderId: data?.checkoutCart?.order_number, amount: 0 });
    expect(await sums()).toEqual([0, 0, 0, null]);
  });

  test('once paid, tops up the number, starts the plan and leaves an order', () => {
    const world = new World('test');
    const emma = world.customerByEmail('emma@tuvora.example');
    const line = lineOf(world, msisdn);
    // Credit is read before the order, since placing it changes this same line object.
    const { credit = 0, plans: [running] = [] } = line ?? {};
    const own = cartOf(world, emma, 'GB');
    addToCart(world, own, { msisdn, product: { sku: '20', name: 'Top-up20' } });
    addToCart(world, own, { msisdn, product: { sku: '110030', name: 'Monthly 30GB' } });
    // The order comes to 25: 20 for the top-up and 5 for the plan, whose full price is 10.
    const order = placeOrder(world, emma, own, 'visa');
    // The plan starts at half its price.
    expect(order).toMatchObject({ amount: 25, productName: 'Top-up 20, Monthly 30GB', success: true });
    expect(line?.credit).toBe(credit + 20);
    // What was left of the running plan stays until its day.
    expect(line?.plans).toMatchObject([{ used: 0 }, { ...running, renews: false }]);
    expect(emma && walletOf(world, emma).orders[0]).toBe(order);
    expect(toCart(own).items).toEqual([]);
  });
});

// The plan is bought without a number, so the order has to wait for one; linking the new number
// afterwards must put the plan on it, with all 60 left.
test('a new customer finds what was ordered with the SIM when its number is linked', async () => {
  await signIn('noah');
  await API.post(cart.ADD_TO_CART, { productInput: { product: { sku: '110060', name: 'Monthly 60GB' } } });
  const paymentMethod = { type: 'scheme', number: '4111111111111111' };
  await aggregator.post('/payments/adyen/payments', { paymentMethod });
  const msisdn = '447700900198';
  await API.post(sendSMSOTP, { msisdn });
  await API.post(VerifyOTPandLinkMsisdn, { otpCode: '12345', msisdn });
  const { getDashboardData } = await API.get(GET_DASHBOARD_PREPAID_BY_MSISDN, { msisdn, forceRefresh: true });
  expect(getDashboardData?.plans).toMatchObject([{ name: 'Monthly 60GB', data_left: 60 }]);
});

// The number already runs this plan, so the purchase gives it a second one. Switching renewal on
// goes by plan id and must reach both, while the 3 GB of the add-on appear on the first plan only,
// not on each.
test('of the same plan twice both renew, and what an add-on brings counts once', async () => {
  await signIn('emma');
  const msisdn = '447700900101';
  for (const [sku, name] of [
    ['110030', 'Monthly 30GB'],
    ['115003', 'Extra data 3GB'],
  ] as const)
    await API.post(cart.ADD_TO_CART, { productInput: { msisdn, product: { sku, name } } });
  const paymentMethod = { type: 'scheme', number: '4111111111111111' };
  await aggregator.post('/payments/adyen/payments', { paymentMethod });
  await API.post(plans.setPlanAutoRenew, { msisdn, planId: '110030', isAutoRenew: true });
  const { getDashboardData } = await API.get(GET_DASHBOARD_PREPAID_BY_MSISDN, { msisdn, forceRefresh: true });
  expect(getDashboardData?.plans).toMatchObject([
    { addonsData: { total: 3 }, recurring: { isAutoRenew: true } },
    { addonsData: { total: 0 }, recurring: { isAutoRenew: true } },
  ]);
});

describe('what a customer changes stays:', () => {
  const dashboardOf = async (msisdn: string) =>
    (await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, { msisdn, forceRefresh: true })).getDashboardData;
  const [emma, sanne, bram] = ['447700900101', '31612345001', '31612345004'];

  // Each row has a title, the customer who signs in, the change, a reading of what it touches and
  // the value expected afterwards. The reading must differ before the change. Units may differ
  // between the two: the automatic top-up is set as 20 with a cap of 40 and read as 2000 and 4000.
  test.each<
    [
      string,
      customer: string,
      change: () => Promise<unknown>,
      seen: () => Promise<unknown>,
      expected: unknown,
    ]
  >([
    [
      'a nickname',
      'emma',
      () => API.post(UPDATE_NICKNAME, { msisdn: emma, nickname: 'Work' }),
      async () => (await API.get(GET_MULTI_MSISDN_DETAILS)).getMultiMsisdnDetails.msisdnDetails[0]?.nickname,
      'Work',
    ],
    [
      'the renewal of a plan',
      'emma',
      () => API.post(plans.setPlanAutoRenew, { msisdn: emma, planId: '110030', isAutoRenew: false }),
      async () => (await dashboardOf(emma))?.plans?.[0]?.recurring?.isAutoRenew,
      false,
    ],
    [
      'the end of a payment method, and of what it paid by itself',
      'emma',
      () => API.post(DELETE_PAYMENT_METHOD, { paymentDetailId: 'crm-101-card', keepInSaved: true }),
      async () => {
        // One dashboard answers both: removing the card must stop the plan's renewal and leave no
        // automatic top-up.
        const data = await dashboardOf(emma);
        return [data?.plans?.[0]?.recurring?.isAutoRenew, data?.autoTopup?.length];
      },
      [false, 0],
    ],
    [
      'automatic top-up',
      'emma',
      () =>
        API.post(plans.updateDashboardRecurringTopUp, {
          msisdn: emma,
          isActive: true,
          topupAmount: 20,
          cap: 40,
        }),
      async () => (await dashboardOf(emma))?.autoTopup,
      [{ status: 'ON', topupAmount: 2000, cap: 4000 }],
    ],
    [
      'an extra of a contract',
      'sanne',
      () =>
        API.post(plans.CHANGE_EXTRA_BOLTONS_STATUS, { msisdn: sanne, statusId: 1, boltonOfferId: 136002 }),
      async () =>
        (await dashboardOf(sanne))?.extraBoltons?.find(({ offerId }) => offerId === '136002')?.statusId,
      1,
    ],
    [
      'the renewal of a contract, which is then offered no more',
      'bram',
      () => API.post(ACTIVATE_RETENTION, { contractId: 70_004, offerId: '134032', addons: [] }),
      async () => (await API.get(GET_USER_SESSION, { selectedMsisdn: bram })).getSessionStatus.showfor,
      ['postpaid'],
    ],
  ])('%s', async (_, customer, change, seen, expected) => {
    await signIn(customer);
    const before = await seen();
    await change();
    const after = await seen();
    // Without this a row would pass even if its change did nothing and the value had been there
    // from the start.
    expect(after).not.toEqual(before);
    // Objects are matched by the fields named, and a list must also have the same length; plain
    // values must be identical.
    if (typeof expected === 'object') expect(after).toMatchObject(expected as object);
    else expect(after).toBe(expected);
  });
});

test.each([
  ['emma', 'GB', GET_DASHBOARD_PREPAID_BY_MSISDN, 'PREPAID'],
  ['mia', 'DE', GET_DASHBOARD_PREPAID_BY_MSISDN, 'PREPAID'],
  ['lukas', 'DE', GET_DASHBOARD_POSTPAID_BY_MSISDN, 'POSTPAID'],
  ['sanne', 'NL', GET_DASHBOARD_POSTPAID_BY_MSISDN, 'POSTPAID'],
  ['chloe', 'FR', GET_DASHBOARD_PREPAID_BY_MSISDN, 'PREPAID'],
  ['freja', 'DK', GET_DASHBOARD_PREPAID_BY_MSISDN, 'PREPAID'],
])('the dashboard of %s agrees with itself', async (name, country, document, billing) => {
  // Replaces the GB set before each test, ahead of the sign-in, so that the calls run under the
  // customer's country.
  Config.countryCode = country;
  const { authenticateUserSPS: account } = await signIn(name);
  const { getDashboardData } = await API.get(document, {
    msisdn: account.msisdn?.[0] ?? '',
    forceRefresh: false,
  });
  const [plan] = getDashboardData?.plans ?? [];
  expect(getDashboardData?.userBillingType).toBe(billing);
  // What is left and what is used must make up the whole; toBeCloseTo allows for the rounding of
  // fractions.
  expect((plan?.data_left ?? 0) + (plan?.data_consumed ?? 0)).toBeCloseTo(plan?.total_data ?? 0);
  expect(getDashboardData?.userOffers?.[0]?.offerId).toBe(plan?.offerId);
  // Bills belong to postpaid numbers alone; a missing and an empty list both count as none.
  expect(Boolean(getDashboardData?.bills?.length)).toBe(billing === 'POSTPAID');
  // Without a latest bill the comparison gives false, so dunning must then be false, not
  // undefined.
  expect(getDashboardData?.latestBill?.status === 'OPEN').toBe(getDashboardData?.dunning);
});
