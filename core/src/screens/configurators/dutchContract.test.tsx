import type { Fault } from '@sandbox/core/faults';
import { lineOf } from '@sandbox/core/lines';
import { add, pay } from '@test/checkout';
import { bankPress } from '@test/money/steps';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/common/dates/dayjs';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { customer } from '@/state/user/customer';

const { PostPaidScreenNL, PersonalDetailsScreenNL, PaymentsScreen, PaymentConfirmationScreen } = ScreenMap;
const NOT_ELIGIBLE = 'This plan isn’t available for your number';
const renewal = { isRetentionConfigurator: true, url: '/en/retention/retention-configurator.html' };
const failing = (fault: Fault) => ({ before: () => giveFault(fault) });

const control = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name })).at(-1)!;
async function press(name: string | RegExp, role = 'button') {
  await waitFor(async () => expect(await control(name, role)).toBeEnabled());
  await fireEvent.press(await control(name, role));
}
const tickTerms = async () => fireEvent.press(await screen.findByRole('checkbox'));
async function enter(label: string, text: string) {
  await fireEvent.changeText(await screen.findByLabelText(label), text);
  await fireEvent(screen.getByLabelText(label), 'endEditing');
}
function watchEvents() {
  const sent = jest.spyOn(analyticsSink, 'logEvent').mockResolvedValue(undefined);
  return (event: string) => sent.mock.calls.filter(([name]) => name === event).map(([, fields]) => fields);
}

/** From the personal details to the payment. */
async function goOnToPayment() {
  await press('Continue');
  await screen.findByLabelText('Street');
  await press('Continue');
  expect(await control('Sign and pay')).toBeDisabled();
  await tickTerms();
  await press('Sign and pay');
  return findScreen(PaymentsScreen);
}

/** Ends the payment in the way of its screen: it closes, and then answers. */
async function endPayment(answer: () => void) {
  await goBack();
  await act(async () => answer());
}

describe('the configurator', () => {
  test('orders only on the answer for the selected bundle', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await waitFor(async () => expect(await control('Order')).toBeEnabled());
    await giveFault({ match: 'checkUserEligibility', kind: 'slow', ms: 1500, times: 1 });
    await press(/^64 GB/, 'radio');
    expect(await control('Order')).toBeDisabled();
    await press('Order');
    await screen.findByText(NOT_ELIGIBLE);
    expect(currentScreen().name).toBe(PostPaidScreenNL);
  });

  test('orders nothing after a failed check', async () => {
    await openScreen(
      'lotte',
      PostPaidScreenNL,
      {},
      failing({ match: 'checkUserEligibility', kind: 'error' }),
    );
    await press('Order');
    await screen.findByText(NOT_ELIGIBLE);
  });

  test('sells no second contract to a number that has one', async () => {
    await openScreen('sanne', PostPaidScreenNL);
    await press('Order');
    await screen.findByText(NOT_ELIGIBLE);
  });

  test('can be tried again when the offers fail, and does without add-ons', async () => {
    await openScreen(
      'lotte',
      PostPaidScreenNL,
      {},
      {
        async before() {
          await giveFault({
            match: 'postpaid-products-with-promotions',
            kind: 'error',
            status: 400,
            times: 1,
          });
          await giveFault({ match: 'getAddOns', kind: 'error' });
        },
      },
    );
    await press(/try again/i);
    await press('Order');
    const { cartData } = await findScreen(PersonalDetailsScreenNL);
    expect(cartData.orderItems).toEqual({ bundleId: '134016', addons: [] });
  });

  test.each<[string, string, object, string]>([
    ['postpaid-products-with-promotions', 'lotte', {}, '16 GB'],
    ['getRetentionDetails', 'bram', renewal, '16 GB'],
    ['getSimOnlyOffers', 'sanne', { isChangePlan: true }, '32 GB'],
  ])('takes a hollow answer to %s for a failure', async (match, customer, params, bundle) => {
    const fields = match.startsWith('get') ? [match] : undefined;
    await openScreen(customer, PostPaidScreenNL, params, failing({ match, fields, kind: 'null', times: 1 }));
    await press(/try again/i);
    expect(await control(new RegExp(`^${bundle}`), 'radio')).toBeVisible();
  });

  test('asks again after a check that says nothing', async () => {
    const hollow = failing({ match: 'checkUserEligibility', kind: 'null', times: 1 });
    await openScreen('lotte', PostPaidScreenNL, {}, hollow);
    await press('Order');
    await screen.findByText(NOT_ELIGIBLE);
    await untilAnswered();
    await fireEvent.press(
      screen.getByTestId(TEST_IDS.POSTPAID_NL_BUTTON_ORDERNOW, { includeHiddenElements: true }),
    );
    await findScreen(PersonalDetailsScreenNL);
  });

  test('shows a guest the prices, and no more', async () => {
    await openScreen({ guestIn: 'NL' }, PostPaidScreenNL);
    await screen.findByText('First 6 months');
    await press('Order');
    expect(currentScreen().name).toBe(PostPaidScreenNL);
  });

  test('hands a renewal on with its gift, and tells the promotion that led to it', async () => {
    const events = watchEvents();
    const origin = { isNotification: true, selectedPromotionLog: { promotion_id: 'stay' } };
    await openScreen('bram', PostPaidScreenNL, { ...renewal, ...origin });
    await press('Order');
    expect(await findScreen(ScreenMap.RetentionContractSummaryScreen)).toMatchObject({
      ...origin,
      retentionUserGiftPromo: { label: 'Wireless earbuds' },
      cartData: {
        orderItems: { bundleId: '134032' },
        selectedContractTitle: '2 years',
        retentionDetails: { contractId: expect.any(Number) },
      },
    });
    await waitFor(() => expect(events('retention_start')).toMatchObject([{ retention_item_id: '134032' }]));
    expect(events('inbox_retention_start')).toMatchObject([{ message_source: 'push_notification' }]);
    expect(events('view_item_list').filter((fields) => fields?.promotion_id)).toHaveLength(1);
  });

  test('a renewal keeps an add-on unless it is taken off, also while those on sale can’t be had', async () => {
    await openScreen('bram', PostPaidScreenNL, renewal, failing({ match: 'getAddOns', kind: 'error' }));
    const orderedAddOns = async () => {
      await press('Order');
      return (await findScreen(ScreenMap.RetentionContractSummaryScreen)).cartData.orderItems?.addons;
    };
    expect(await orderedAddOns()).toEqual(['136003']);
    await goBack();
    await fireEvent.press(await screen.findByRole('checkbox', { checked: true }));
    expect(await orderedAddOns()).toEqual([]);
  });

  test('renews nothing for a customer who is offered no bundle', async () => {
    await openScreen('sanne', PostPaidScreenNL, renewal);
    await screen.findByText('There is no plan to choose at the moment.');
    expect(await control('Order')).toBeDisabled();
  });
});

describe('a change of plan', () => {
  async function confirm() {
    await press('Change');
    expect(await control('Yes, change it')).toBeDisabled();
    await tickTerms();
    await press('Yes, change it');
  }

  test('tells of each refusal, asks for consent anew, and ends on both names', async () => {
    const events = watchEvents();
    await openScreen('sanne', PostPaidScreenNL, { isChangePlan: true });
    await press(/^32 GB/, 'radio');
    await giveFault({ match: 'changePlan', kind: 'error', message: 'Not now', times: 1 });
    await confirm();
    await screen.findByText('"Not now"');
    await confirm();
    expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({
      oldPostpaidPlanName: 'Sim Only 16 GB',
      newPostpaidPlanName: 'Sim Only 32 GB',
    });
    expect(toast.current()).toBeUndefined();
    expect(events('change_plan_complete')).toMatchObject([
      { action_status: 'Fail' },
      { action_status: 'Success' },
    ]);
  });

  test('starts from the contract of the selected number, and without the choice for another', async () => {
    const store = await openScreen('bram', PostPaidScreenNL, { isChangePlan: true });
    await press(/^64 GB/, 'radio');
    await giveFault({ match: 'getDashboardData', kind: 'error' });
    await act(async () => customer.numberSelected('31612345005'));
    await screen.findByRole('button', { name: /try again/i });
    world().faults.length = 0;
    await press(/try again/i);
    expect(await control(/^64 GB/, 'radio')).not.toBeChecked();
    expect(store.getState().apiUser.dashboard.owner).toBe('31612345005');
  });

  test('that is not granted ends on no thanks', async () => {
    await openScreen('joris', PostPaidScreenNL, { isChangePlan: true });
    Object.assign(lineOf(world(), '31612345020')?.contract ?? {}, { isCancelled: true });
    await press('Abroad', 'tab');
    await press(/^8 GB/, 'radio');
    await press('At home', 'tab');
    await confirm();
    await screen.findByText(NOT_ELIGIBLE);
    expect(currentScreen().name).toBe(PostPaidScreenNL);
  });
});

describe('the steps of an order', () => {
  test('a late profile fills only untouched fields, and stays in the store', async () => {
    const store = await openScreen('lotte', PostPaidScreenNL);
    await giveFault({ match: 'getPersonalDetails', kind: 'slow', ms: 1500 });
    await press('Order');
    await enter('First name', 'Charlotte');
    await screen.findByDisplayValue('Visser');
    expect(screen.getByLabelText('First name')).toHaveDisplayValue('Charlotte');
    expect(store.getState().apiUser.fullUserDetails.data?.getPersonalDetails).toBeTruthy();

    await enter('Last name', 'V!sser');
    await screen.findByText('A name can have only letters.');
    expect(await control('Continue')).toBeDisabled();
  });

  test('a minor goes no further, also where the date of birth was filled in for them', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await waitFor(async () => expect(await control('Order')).toBeEnabled());
    const dob = dayjs().subtract(17, 'year').format('DD/MM/YYYY');
    TemporaryMemory.getInstance().setPostpaidNLPersonalData('', '', '', '', '', '', dob);
    await press('Order');
    await screen.findByDisplayValue('Visser');
    expect(screen.getByText(/\b18 (years|or)/)).toBeVisible();
    expect(await control('Continue')).toBeDisabled();
  });

  test('a company signs without hidden add-ons, and the next order is private again', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await press(/^1 month/, 'radio');
    await press(/^512 MB/, 'radio');
    await fireEvent.press(await screen.findByTestId(TEST_IDS.MOREDETAILS_BUTTON_CLOSE));
    await press('For my company', 'checkbox');
    await press('Order');
    await screen.findByDisplayValue('Visser');
    expect(await control('Continue')).toBeDisabled();
    await fireEvent(screen.getByLabelText('Company'), 'endEditing');
    await screen.findByText('Please enter the company’s name.');
    await enter('Company', 'Visser BV');
    expect(await goOnToPayment()).toMatchObject({
      amount: 0,
      initiatePaymentMethod: 'ideal',
      orderItems: [{ bundleId: '131000', addons: [] }],
      addresses: [{ postcode: '3511 AE', address2: '101' }],
      userDetails: {
        salutationText: 'ms',
        dob: expect.stringMatching(/^19\d\d-04-1\dT00:00:00$/),
        companyDetails: { companyName: 'Visser BV' },
      },
    });

    await goBack();
    await act(() => add('135001'));
    await goTo(ScreenMap.OrderDetailScreen);
    await pay();
    expect((await findScreen(PaymentsScreen)).userDetails).not.toHaveProperty('companyDetails');
  });

  test('a contract is for the number that it was put together for, and for whom it names', async () => {
    await openScreen('thijs', PostPaidScreenNL);
    await press('Order');
    await press('Continue');
    await screen.findByLabelText('Street');
    await press('Continue');
    await tickTerms();
    // As under "Orders and payments".
    await act(async () => customer.numberSelected('31612345082', 'account'));
    await press('Sign and pay');
    expect(await findScreen(PaymentsScreen)).toMatchObject({
      pre2postMsisdn: '31612345081',
      userDetails: { phone: '31612345081', firstName: 'Thijs', lastName: 'Bos' },
    });
  });

  test('a contract goes to the address that was entered for it', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await press('Order');
    await press('Continue');
    await enter('Street', 'Lijnmarkt');
    await press('Continue');
    await act(() => add('135001'));
    // The checkout takes the address of the profile.
    await goTo(ScreenMap.OrderDetailScreen);
    await untilAnswered();
    await goBack();
    await fireEvent.press(await screen.findByTestId(TEST_IDS.CONFIRMORDER_TEXTBUTTON_EXPAND));
    expect(screen.getByText('Lijnmarkt 101 3511 AE Utrecht')).toBeVisible();
    await tickTerms();
    await press('Sign and pay');
    expect((await findScreen(PaymentsScreen)).addresses).toMatchObject([{ address1: 'Lijnmarkt' }]);
  });

  test('a contract whose payment got no reply is not signed again', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await press('Order');
    await goOnToPayment();
    await press('Tulpbank', 'radio');
    const agree = await bankPress();
    await giveFault({ match: '/payments/details', kind: 'lost', isDone: true, times: 1 });
    await agree();
    await findScreen(PaymentConfirmationScreen);
    await press(/^try again$/i);
    await screen.findByText('You already have a contract on its way.');
    expect(await screen.findByText('Your contract is being set up')).toBeVisible();
  });

  test('a contract summary that fails without a reason is told of all the same', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await press('Order');
    await press('Continue');
    await screen.findByLabelText('Street');
    await press('Continue');
    await giveFault({ match: 'generateContractSummaryPDF', kind: 'error' });
    await press('Contract summary');
    await screen.findByText('Something went wrong!');
  });

  test('a payment without an order id shows its own reference', async () => {
    await openScreen('lotte', PostPaidScreenNL);
    await press('Order');
    const host = await goOnToPayment();
    await untilAnswered();
    await endPayment(() => host.onSuccess?.({ pspReference: 'P1' }));
    expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({ orderId: 'P1' });
  });

  const unsuccessful = { orderId: 'PAYMENT_UNSUCCESSFUL', paymentMethodIdentifier: 'PayWithiDEAL' };
  test.each<[string, object | undefined]>([
    ['email_regex_error', { ...unsuccessful, error: 'email_regex_error' }],
    ['POSTPAID_CREDIT_CHECK_FAIL', unsuccessful],
    ['Not eligible, email_regex_error', undefined],
  ])('the back end refuses the payment: %s', async (message, result) => {
    await openScreen('lotte', PostPaidScreenNL);
    await press('Order');
    await goOnToPayment();
    await press('Tulpbank', 'radio');
    await giveFault({ match: '/adyen/payments', kind: 'error', status: 400, message });
    await press('Confirm');
    if (result) expect(await findScreen(PaymentConfirmationScreen)).toMatchObject(result);
    else {
      await screen.findByText(NOT_ELIGIBLE);
      expect(currentScreen().name).toBe(ScreenMap.ConfirmOrderScreenNL);
    }
  });
});
