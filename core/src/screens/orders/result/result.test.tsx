import type { Fault } from '@sandbox/core/faults';
import { phone } from '@test/device/_phone';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  untilAnswered,
  type Visitor,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { inCountry } from '@/common/config/fixtures';
import * as results from '@/common/constants/orderResults';
import type { Dynamic } from '@/common/types/dynamic';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { aemOffersActions } from '@/content/aemOffers';
import { updateAddress, updateIsESIMSelected, updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import type { PaymentConfirmationParams as Params } from '../confirmationParams';
import { findNextBanner } from './nextBanner';
import { resultActions } from './resultActions';
import { caseOf, pageOf } from './resultCases';

const RESULT = ScreenMap.PaymentConfirmationScreen;
const failed = { orderId: results.PAYMENT_UNSUCCESSFUL };
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const cartOf = (...offers: Dynamic[]): Params['cartDetails'] => ({
  items: offers.map(({ id, name }) => ({ product: { sku: id, name } })) as Dynamic,
  offerDetails: offers,
});
const sim = { id: 'sim', name: 'SIM', orderConfirmationPlanName: 'a free SIM' };
const topUp = { id: 'credit', name: 'Top-up', offerType: 'topUp', cost: '5,50', description: '5,50 credit' };
const simWithCredit: Dynamic = {
  items: [{ product: { sku: '10', name: 'Top up your credit' } }, { product: { sku: 'sim', name: 'SIM' } }],
  offerDetails: [{ id: '1', offerType: 'freeSimWithTopUp', cost: 10, description: '10 credit' }, sim],
};
const plans = { newPostpaidPlanName: 'L <b>', prevOfferDetailsAEM: { planName: 'S' } };
const french = (page: string) => ({
  isLegalRegistration: true,
  url: `/en/cart/sim-details/${page}.model.json`,
});

test.each<[string, Visitor, Params, (string | RegExp)[]]>([
  [
    'an order',
    'mia',
    { orderId: 'A17' },
    ['Order confirmed', 'Thank you for your order A17', /Your receipt/],
  ],
  ['a French order', 'louis', { orderId: 'A17' }, ['Thank you for your order A17', 'Count me in']],
  [
    'a British order',
    'emma',
    { orderId: 'A17', cartDetails: cartOf({ id: 'plan', name: 'Big' }, topUp) },
    [/^You’ve chosen Big, £5.50 credit\./, 'Order number: A17', 'Go to My Tuvora'],
  ],
  [
    'a free SIM with a plan',
    { guestIn: 'GB' },
    { orderId: 'A17', isFreeSimFlow: true, cartDetails: cartOf({ id: 'plan', name: '5,00 deal' }, sim) },
    [/^You’ve chosen 5,00 deal and a free SIM\./],
  ],
  [
    'a free SIM with credit',
    { guestIn: 'GB' },
    { orderId: 'A17', isFreeSimFlow: true, cartDetails: simWithCredit },
    [/^You’ve chosen £10 credit and a free SIM\./],
  ],
  [
    'an eSIM',
    'emma',
    { orderId: 'A17', isFreeSimFlow: true, isESIMSelected: true },
    ['Your eSIM is ready', /e-mail that sets it up/, 'Setting up your eSIM'],
  ],
  ['a queued plan', 'ella', { orderId: 'A17', queuePlanFlow: true }, [/^Your next plan is ready/]],
  ['a failed payment', 'freja', failed, ['Not confirmed', 'That didn’t work', 'Try again']],
  [
    'a bank’s decline',
    'emma',
    { ...failed, bankDeclinedPayment: true },
    ['Your bank said no', 'Or pay another way.'],
  ],
  ['a foreign card', 'emma', { ...failed, refused: true }, [/issued in the UK/]],
  [
    'a credit check',
    'jonas',
    { ...failed, error: 'POSTPAID_CREDIT_CHECK_FAIL' },
    [/confirm your bank details/],
  ],
  [
    'a bad e-mail address',
    'mia',
    { ...failed, error: 'email_regex_error' },
    [/address mia@/, 'Change my e-mail'],
  ],
  ['missing details', 'mia', { orderId: results.INCOMPLETE_USER_DETAILS }, ['We need a little more']],
  [
    'too young',
    'mia',
    { orderId: results.POSTPAID_AGE_VALIDATION },
    ['Contracts are for over-18s', /have to be 18/],
  ],
  [
    'a plan change',
    'jonas',
    {
      orderId: results.CHANGEPLANPOSTPAID,
      successCtaLink: '/en/roveriri/tarifwechsel-tuvora/gewechselt.html',
      ...plans,
    },
    ['Your new plan is on its way', /^49\d+ changes from S to L <b> on/],
  ],
  // Britain's page of a failure asks for the secondary design.
  ['a British plan change', 'emma', { orderId: results.CHANGEPLANPOSTPAID }, ['Thank you for your order']],
  [
    'a Dutch plan change',
    'sanne',
    { orderId: results.CHANGEPLANPOSTPAIDNL, oldPostpaidPlanName: 'S', newPostpaidPlanName: 'L' },
    ['Your new plan is on its way', /from S to L/],
  ],
  [
    'a free add-on that failed',
    'lotte',
    { orderId: results.FREEBOLTON, successCtaLink: '/en/cart/free-add-on/not-added.html' },
    [/couldn’t add it/],
  ],
  ['a renewing add-on', 'louis', { orderId: results.RENEWABLE_BOLTON }, [/Your receipt/]],
  ['a British one', 'emma', { orderId: results.RENEWABLE_BOLTON }, ['Thank you for your order!']],
  [
    'a blocked SIM',
    'louis',
    { orderId: results.BLOCKSIM, successCtaLink: '/en/roveriri/manage-sim/blocked.html' },
    ['Your SIM is blocked', 'Back to my SIM', 'Ask our team'],
  ],
  [
    'a port-in',
    'emma',
    {
      orderId: ScreenMap.PortInVerifyPacScreen,
      successCtaLink: '/en/roveriri/port-in/ordered.html',
      portInDataInput: { requestedMsisdn: '<i>07700', requestedDate: '2027-01-08' },
    },
    ['We’ll bring <i>07700 over on 08 Jan 2027.', /off and on again/],
  ],
  [
    'a French registration',
    'louis',
    { orderId: results.LEGALSUCCESSMESSAGE, ...french('success-legal-registration') },
    ['Your SIM is registered', 'Identity'],
  ],
  [
    'one that failed',
    'louis',
    { orderId: results.LEGALFAILEDMESSAGE, ...french('failed-legal-registration') },
    ['Please go back and check your details.'],
  ],
  [
    'a German repayment',
    'lukas',
    { orderId: 'A17', isDunning: true, isDEPostpaidDunning: true },
    [/works again/],
  ],
  ['a British repayment', 'emma', { orderId: 'A17', isDunning: true }, ['Go to My Tuvora']],
])('tells of %s', async (_, visitor, params, texts) => {
  await openScreen(visitor, RESULT, params);
  for (const text of texts) expect(await screen.findAllByText(text)).not.toHaveLength(0);
  await untilAnswered();
  // Neither a gap of a text nor the name of a result shows, and only a failure can be tried again.
  expect(screen.queryByText(/\{\d\}| \.|<p>|[A-Z]{8}|undefined/)).toBeNull();
  if (params.orderId !== failed.orderId) expect(screen.queryByText('Try again')).toBeNull();
  if (!params.isESIMSelected) expect(screen.queryByText('Setting up your eSIM')).toBeNull();
});

test.each<[Params, string]>([
  [{ orderId: 'A17', screenName: ScreenMap.ConfirmOrderScreenNL }, '/cart/order-submitted'],
  [{ orderId: 'A17', queuePlanFlow: true }, '/cart/prepaid-details/order-submitted'],
  [
    { orderId: results.CHANGEPLANPOSTPAID, successCtaLink: '/en/a.html' },
    '/cart/prepaid-details/order-submitted',
  ],
  [{ orderId: results.BLOCKSIM, successCtaLink: '/en/a.html' }, '/a'],
])('the Dutch page of %j is %s', (params, page) => {
  inCountry('NL');
  expect(pageOf(params)).toBe(`/en${page}.model.json`);
});

describe('when its page fails', () => {
  test('a paid order shows its number, and no text of an earlier result', async () => {
    await openScreen('mia', RESULT, { orderId: 'A17' });
    await screen.findByText('Thank you for your order A17');
    await goBack();
    await giveFault({ match: 'order-submitted', kind: 'error' });
    await goTo(RESULT, { orderId: 'B18' });
    expect(await screen.findByText('Order Submitted B18')).toBeOnTheScreen();
    expect(screen.queryByText(/Your receipt/)).toBeNull();
  });

  test('a failed payment says so, and can be tried again', async () => {
    await openScreen('emma', RESULT, failed, {
      before: () => giveFault({ match: '/order-', kind: 'error' }),
    });
    for (const text of ['Order Unsuccessful', 'Order Failed', 'Your payment was unsuccessful', 'Try again'])
      expect(await screen.findByText(text)).toBeOnTheScreen();
  });

  test.each<[string, Params, string, string]>([
    [
      'emma',
      { orderId: results.BLOCKSIM, successCtaLink: '/en/roveriri/manage-sim/blocked.html' },
      'blocked',
      'Your SIM is blocked',
    ],
    [
      'louis',
      { orderId: results.LEGALFAILEDMESSAGE, ...french('failed-legal-registration') },
      'legal-registration',
      'We couldn’t register your SIM',
    ],
    ['daan', { orderId: 'A17', isDunning: true }, 'order-submitted', 'Order Submitted A17'],
  ])('%s still learns how %j went', async (visitor, params, match, text) => {
    await openScreen(visitor, RESULT, params, { before: () => giveFault({ match, kind: 'error' }) });
    expect(await screen.findByText(text)).toBeOnTheScreen();
    expect(screen.queryByText(/success/i)).toBeNull();
  });

  test.each<Fault>([
    { match: 'not-added', kind: 'error', times: 1 },
    { match: 'not-added', kind: 'null', fields: ['title', 'description'], times: 1 },
  ])('a result that only its page knows is no thank-you: %j', async (fault) => {
    const params = { orderId: results.FREEBOLTON, successCtaLink: '/en/cart/free-add-on/not-added.html' };
    await openScreen('mia', RESULT, params, { before: () => giveFault(fault) });
    await untilAnswered();
    expect(screen.queryByText('Order Submitted')).toBeNull();
    await press('Try again');
    expect(await screen.findByText(/couldn’t add it/)).toBeOnTheScreen();
  });
});

describe('trying again', () => {
  test.each([
    {
      below: 'ORDERDETAILS',
      isRetry: true,
      refused: false,
      flag: { _value: true, _retryPayment: true },
      calls: 0,
    },
    {
      below: 'ORDERDETAILS',
      isRetry: false,
      refused: true,
      flag: { _value: true, _retryPayment: false },
      calls: 0,
    },
    { below: 'ORDERDETAILS', isRetry: false, refused: false, flag: {}, calls: 1 },
    { below: 'CONFIRMORDERSCREENNL', isRetry: true, refused: true, flag: {}, calls: 1 },
  ])('does one thing, also for two presses: %j', ({ below, isRetry, refused, flag, calls }) => {
    const memory = TemporaryMemory.getInstance();
    memory.clearAll();
    const routes = [{ name: below }, { name: RESULT }];
    const navigation: Dynamic = {
      getState: () => ({ routes }),
      isFocused: () => routes.length === 2,
      dispatch: () => routes.pop(),
    };
    const params = { ...failed, refused, openPaymentMethod: jest.fn() };
    const { navigateBackToOrder } = resultActions(navigation, caseOf(params), { params } as Dynamic);
    navigateBackToOrder(isRetry);
    navigateBackToOrder(isRetry);
    expect(routes).toEqual([{ name: below }]);
    expect(memory.getPaymentOpeningState()).toEqual(flag);
    expect(params.openPaymentMethod).toHaveBeenCalledTimes(calls);
  });

  test.each<[string, Params, string, number]>([
    ['mia', failed, 'Try again', 1],
    ['emma', { ...failed, bankDeclinedPayment: true }, 'Try again', 1],
    ['mia', { ...failed, error: 'email_regex_error' }, 'CLOSE', 0],
  ])('%s leaves %j by "%s", and keeps the choice of an eSIM', async (visitor, params, button, calls) => {
    const openPaymentMethod = jest.fn();
    const store = await openScreen(
      visitor,
      RESULT,
      { ...params, openPaymentMethod },
      { before: ({ dispatch }) => dispatch(updateIsESIMSelected(true)) },
    );
    await press(button);
    await findScreen(ScreenMap.DashboardScreen);
    expect(openPaymentMethod).toHaveBeenCalledTimes(calls);
    expect(store.getState().oldReducer.eSIMConfigs?.isESIMSelected).toBe(true);
  });
});

test('a bank’s decline can be left where the country gives its advice no button', async () => {
  await openScreen(
    'emma',
    RESULT,
    { ...failed, bankDeclinedPayment: true },
    {
      before({ dispatch, getState }) {
        const paymentMessages: Dynamic = { paymentFail: { bankDecline: { header: 'Your bank said no' } } };
        const data = { ...getState().aemOffers.configJs.data, paymentMessages };
        dispatch(aemOffersActions.fetchConfigContentSuccess({ data }));
      },
    },
  );
  await screen.findByText('Your bank said no');
  expect(screen.queryByText('Try again')).toBeNull();
  await fireEvent.press(screen.getByTestId('modalBackdrop'));
  await findScreen(ScreenMap.DashboardScreen);
});

test.each<[object, string]>([
  [{ guestLogin: true }, ScreenMap.LoginScreen],
  [{}, ScreenMap.PersonalDetailsScreen],
])('a guest with %j corrects their e-mail where they gave it', async (buyer, form) => {
  await openScreen(
    { guestIn: 'GB' },
    RESULT,
    { ...failed, ...buyer, error: 'email_regex_error' },
    {
      before: ({ dispatch }) =>
        dispatch(updateUser({ type: 'newUser', emailId: 'new@tuvora.example', phone: 'NO NUMBER' })),
    },
  );
  await press('Change my e-mail');
  await waitFor(() => expect(currentScreen().name).toBe(form));
  if (form !== ScreenMap.PersonalDetailsScreen) return;
  expect(await screen.findByLabelText('E-mail address')).toHaveDisplayValue('new@tuvora.example');
  expect(screen.getByLabelText('E-mail address')).toBeEnabled();
});

describe('leaving', () => {
  test('a guest goes to the guests’ home, and what they entered is forgotten', async () => {
    const store = await openScreen(
      { guestIn: 'GB' },
      RESULT,
      { orderId: 'A17' },
      {
        before({ dispatch }) {
          dispatch(updateUser({ type: 'newUser', emailId: 'new@tuvora.example' }));
          dispatch(updateAddress({ city: 'London' } as Dynamic));
        },
      },
    );
    await press('Go to My Tuvora');
    await waitFor(() => expect(history()).toEqual([ScreenMap.HomeScreen]));
    const { userDetails, addresses } = store.getState().oldReducer;
    expect([userDetails?.emailId, addresses]).toEqual([undefined, []]);
  });

  test('a customer without a number stays signed in', async () => {
    const store = await openScreen('noah', RESULT, { orderId: 'A17' });
    await press('Go to My Tuvora');
    await waitFor(() => expect(currentScreen().name).not.toBe(RESULT));
    expect(store.getState().oldReducer.userDetails).toMatchObject({
      type: 'registeredUser',
      phone: 'NO NUMBER',
    });
  });

  test('a French registration that failed leads home by its button, and back to the form by the arrow', async () => {
    const params = { orderId: results.LEGALFAILEDMESSAGE, ...french('failed-legal-registration') };
    await openScreen('louis', ScreenMap.legalRegistrationPersonalDetails);
    await goTo(RESULT, params);
    await press('Back');
    await findScreen(ScreenMap.legalRegistrationPersonalDetails);
    await goTo(RESULT, params);
    await press('Go to My Tuvora');
    await waitFor(() => expect(history()).toEqual([ScreenMap.DashboardScreen]));
  });

  test('a linked card leads where its button says, and then tells its caller', async () => {
    const successCallback = jest.fn();
    const successCtaLink = '/en/cart/free-add-on/added.html';
    await openScreen('mia', RESULT, { orderId: results.FREEBOLTON, successCtaLink, successCallback });
    await press('Go to My Tuvora');
    await findScreen(ScreenMap.DashboardScreen);
    expect(successCallback).toHaveBeenCalledTimes(1);
  });
});

test('a customer joins the referral programme from the thank-you, also after a first try has failed', async () => {
  await openScreen('mia', RESULT, { orderId: 'A17' });
  await screen.findByText('Thank you for your order A17');
  await giveFault({ match: 'updateCustomerRAF', kind: 'error', times: 1 });
  await press('Count me in');
  await untilAnswered();
  await press('Count me in');
  expect(await screen.findByRole('button', { name: 'Copy' })).toBeOnTheScreen();
});

describe('banners', () => {
  test('each order shows the next', async () => {
    await openScreen('emma', RESULT, { orderId: 'A17' });
    await screen.findByRole('button', { name: 'Count me in' });
    await goBack();
    await goTo(RESULT, { orderId: 'B18' });
    expect(await screen.findByRole('link', { name: 'Off somewhere?' })).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: 'Count me in' })).toBeNull();
  });

  test.each([
    [undefined, 1],
    [1, 3],
    [3, 1],
    [9, 1],
  ])('after number %s comes %i, among those that are for the customer', async (last, next) => {
    const banner = (appSequence: number, tag = 'prepaid') => ({ appSequence, showUserType: [tag] });
    if (last) phone.keyValues.set('TRANSACTION_BANNER_a@b.c', JSON.stringify({ appSequence: last }));
    const user = { emailId: 'a@b.c', showfor: ['prepaid'] };
    expect(await findNextBanner([banner(3), banner(2, 'other'), banner(1)], user)).toEqual(banner(next));
  });
});
