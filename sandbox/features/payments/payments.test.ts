/*
 * Runs payments from the client's side through the sandbox and checks what they leave behind: the
 * answer, the cart, the credit, the orders and the contracts. A test fills the cart or signs in,
 * pays through the shared client, then reads the result back with the app's own queries. The order
 * of these steps matters, since a cart filled before signing in is a guest's.
 */
import { forgetSession, signInAs } from '@test/phone';
import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { buyerData } from '@/common/purchase/paymentRequest';
import { API } from '@/gateway/graphql/API';
import { apolloClient } from '@/gateway/graphql/client';
import { REGISTER_USER_SPS } from '@/gateway/graphql/documents/account';
import { ADD_TO_CART } from '@/gateway/graphql/documents/cart';
import { sendSMSOTP, VerifyOTPandLinkMsisdn } from '@/gateway/graphql/documents/codes';
import {
  GET_DASHBOARD_POSTPAID_BY_MSISDN,
  GET_DASHBOARD_PREPAID_BY_MSISDN,
} from '@/gateway/graphql/documents/dashboard';
import { GET_ORDER_HISTORY } from '@/gateway/graphql/documents/paying';
import { authenticateUserSPS } from '@/gateway/graphql/documents/session';
import { PaymentAPIClient, type PaymentBody } from '@/gateway/rest/PaymentAPIClient';
import { aggregator } from '@/state/requests/gatewayCalls';

const client = PaymentAPIClient.getInstance();
/**
 * The default ends in 1111, which is not among the failing cards, so the payment goes through.
 * Tests pass another number to get a certain failure.
 */
const card = (number = '4111111111111111') => ({ paymentMethod: { type: 'scheme', number } });

/**
 * Signs in first, because the country to switch to comes from the customer who is returned.
 */
const be = async (name: string) => inCountry((await signInAs(name)).country);
const add = (sku: string, name: string) =>
  API.post(ADD_TO_CART, { productInput: { product: { sku, name } } });
const orders = async () => (await API.get(GET_ORDER_HISTORY, {})).getOrderHistory;

/**
 * Asks for a forced refresh, as one test reads the same number before and after a payment. The
 * result is undefined where there is no balance.
 */
async function creditOf(msisdn: string) {
  const { getDashboardData } = await API.get(GET_DASHBOARD_PREPAID_BY_MSISDN, { msisdn, forceRefresh: true });
  return getDashboardData?.mainBalance?.[0]?.currentAmount;
}

beforeEach(() => {
  withConfigJs({});
  inCountry('GB');
});

// The first four bodies are stopped by faultOf before the provider is asked, the last three by
// failureOf. In the first, a cart of 10 comes to 1000 cents, which 999 doesn't match. The last is
// refused because the customer's credit is below 10.
test.each<[PaymentBody, string]>([
  [{ ...card(), amount: { value: 999, currency: 'EUR' } }, 'The cart costs 10.'],
  [{ paymentType: 'NOAUTH' }, 'This order has to be paid.'],
  [{ ...card(), shopperEmail: 'unreadable@tuvora.example' }, 'email_regex_error'],
  [
    {
      paymentMethod: { type: 'sepadirectdebit', iban: 'DE02120300000000202051' },
      orderItems: [{ bundleId: '122025' }],
    },
    'POSTPAID_CREDIT_CHECK_FAIL',
  ],
  [card('4000000000000069'), 'Refused'],
  [card('4000000000000119'), 'Error'],
  [{ paymentMethod: { type: 'MA' } }, 'Refused'],
])('%j ends in "%s", and the cart can still be paid, once', async (body, end) => {
  await be('mia');
  await add('10', 'Top-up 10');
  // A fault of the back end rejects and yields its message, while a provider's refusal resolves
  // and yields its result code. Both become one string to compare.
  const pay = (one: PaymentBody) =>
    client.fetchPayments(one).then(
      ({ resultCode }) => resultCode,
      ({ message }) => message,
    );
  // The calls run one after another. The middle one proves that the failure left the cart intact,
  // the last that a paid cart is emptied.
  expect([await pay(body), await pay(card()), await pay(card())]).toEqual([
    end,
    'Authorised',
    'Your basket is empty.',
  ]);
});

test('a guest’s top-up reaches the number that they named', async () => {
  await add('10', 'Top-up 10');
  await client.fetchPayments({
    ...card(),
    additional_body_data: buyerData({ portIn: { msisdn: '07700900101' } }),
  });
  await be('emma');
  expect(await creditOf('447700900101')).toBe(22.45);
});

test.each<[string, sku: string, PaymentBody]>([
  ['credit', '10', {}],
  ['a prepaid plan', '120015', {}],
  ['another contract', '122050', { pre2postMsisdn: '4915510010001' }],
])('%s is not sold to a contract’s number', async (_, sku, more) => {
  inCountry('DE');
  // A guest's cart names no number.
  await add(sku, 'Top-up 10');
  // Signs in only after the cart is filled, so that eligibility has to be judged when paying.
  await be('jonas');
  await expect(client.fetchPayments({ ...card(), ...more })).rejects.toThrow('Not eligible');
  // A refused payment must not leave an order behind.
  expect(await orders()).not.toContainEqual(expect.objectContaining({ paymentMethod: 'Visa' }));
});

test('a newcomer can sign in after their order, and finds it', async () => {
  await add('110060', 'Monthly 60GB');
  const [email, password] = ['ada@tuvora.example', 'Newcomer1!'];
  const additional_body_data = { ...buyerData({ userDetails: { emailId: email } }), password };
  const { additionalData } = await client.fetchPayments({ ...card(), additional_body_data });
  // Without this the sign-in below would prove little, as a session could still be open from the
  // order.
  forgetSession();
  await API.get(authenticateUserSPS, { email, password, captcha: '', biometricDeviceId: 'test' });
  expect(await orders()).toMatchObject([{ orderId: additionalData?.orderId }]);
});

test('a guest who opens an account with the same e-mail address has their contract, and its order', async () => {
  inCountry('DE');
  withConfigJs({ locale: 'de-DE' });
  await add('122050', 'Smart 50 GB');
  // The capital letter is deliberate: the account is registered in lower case and still has to
  // find this order. No password is sent, so the order itself opens no account.
  const guest = { userDetails: { emailId: 'Ada@tuvora.example' } };
  await client.fetchPayments({
    paymentMethod: { type: 'sepadirectdebit', iban: 'DE75512108001245126199' },
    additional_body_data: buyerData(guest),
  });
  const variables = {
    email: 'ada@tuvora.example',
    password: 'Newcomer1!',
    captcha: '',
    selectedCountry: 'DE',
  };
  await apolloClient.mutate({ mutation: REGISTER_USER_SPS, variables });

  const msisdn = '4915510019999';
  const link = (otpCode: string) => API.post(VerifyOTPandLinkMsisdn, { otpCode, msisdn });
  await API.post(sendSMSOTP, { msisdn });
  // The message is expected in German, in line with the locale set above. The failed code must not
  // prevent the right one from working next.
  await expect(link('88888')).rejects.toMatchObject({
    message: expect.stringMatching(/^Dieser Code ist abgelaufen/),
  });
  await link('12345');
  const { getDashboardData } = await API.get(GET_DASHBOARD_POSTPAID_BY_MSISDN, {
    msisdn,
    forceRefresh: true,
  });
  expect(getDashboardData?.plans).toMatchObject([{ name: 'Smart 50 GB' }]);
  const { getOrderHistory } = await API.get(GET_ORDER_HISTORY, { msisdn });
  expect(getOrderHistory).toMatchObject([{ productName: 'Smart 50 GB', amount: 9.99 }]);
});

test('automatic top-up keeps the card, adds the first credit, and leaves the cart alone', async () => {
  await be('ida');
  await add('100', 'Top-up 100');
  // 5000 is the automatic top-up of 50 in cents. Were this treated as an order, the amount would
  // be held against the cart's price and refused.
  await client.fetchPayments({ ...card(), amount: { value: 5000 }, topUpAutoRenewItem: { amount: 50 } });
  expect(await creditOf('4520123403')).toBe(135);
  expect(await aggregator.get('/api/v1/user/payment-methods')).toMatchObject({
    defaultPaymentMethod: { lastFour: '1111' },
    savedPaymentMethods: [],
  });
  await client.fetchPayments(card());
  // The 100 still in the cart arrives only now: 135 + 100 = 235.
  expect(await creditOf('4520123403')).toBe(235);
});

test('a contract needs no cart, and is sold to a number once', async () => {
  await be('lotte');
  const order = () => client.fetchPayments({ ...card(), orderItems: [{ bundleId: '134016' }] });
  const { additionalData } = await order();
  expect((await orders())?.[0]?.orderId).toBe(additionalData?.orderId);
  // The first order leaves a coming contract on the number, and faultOf turns down a second one.
  await expect(order()).rejects.toThrow('Not eligible');
});
