import type { Fault } from '@sandbox/core/faults';
import { lineOf } from '@sandbox/core/lines';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  openScreen,
  type Store,
  untilAnswered,
} from '@test/openScreen';
import { giveFault, world } from '@test/phone';
import { pressTwice } from '@test/pressTwice';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { ScreenMap } from '@/navigation/routes';
import { analyticsSink } from '@/platform/vendors/analyticsSink';
import { checkPostPaidEligibilityIdle } from '@/state/apiUser';
import { customer } from '@/state/user/customer';

const { PostPaidScreen, FilledPersonalDetailsScreen, PaymentConfirmationScreen } = ScreenMap;
const NOT_ELIGIBLE = 'This plan isn’t available for your number';
const renewal = { isRetentionConfigurator: true };
const failing = (fault: Fault) => ({ before: () => giveFault(fault) });

const control = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name })).at(-1)!;
async function press(name: string | RegExp, role = 'button') {
  await waitFor(async () => expect(await control(name, role)).toBeEnabled());
  await fireEvent.press(await control(name, role));
}
function watchEvents() {
  const sent = jest.spyOn(analyticsSink, 'logEvent').mockClear().mockResolvedValue(undefined);
  return (event: string) => sent.mock.calls.filter(([name]) => name === event).map(([, fields]) => fields);
}
const inCart = (store: Store) => store.getState().apiPurchase.cart.data.offerDetails?.map(({ id }) => id);

describe('a new contract', () => {
  test('goes into the cart once, and on to the filled-in checkout', async () => {
    const events = watchEvents();
    const store = await openScreen('mia', PostPaidScreen);
    await press(/^24 months/, 'radio');
    await press(/^50GB/, 'radio');
    await screen.findByText('Each month 17,99€');
    const order = await control('Order');
    await pressTwice(() => fireEvent.press(order));
    expect(await findScreen(FilledPersonalDetailsScreen)).toMatchObject({
      selectedProduct: { duration: 24, data: 50, mins: 300, nationalMins: 'Unlimited', testID: '122050' },
      selectedSearchedOffer: { offerId: '122050', cost: 1799 },
    });
    await untilAnswered();
    await goBack();
    await giveFault({ match: 'offer.json', kind: 'error' });
    await press('Order');
    await findScreen(FilledPersonalDetailsScreen);
    expect(inCart(store)).toEqual(['122050']);
    expect(events('add_to_cart')).toHaveLength(1);
  });

  test('ordered for one number, and then for another, is for the other', async () => {
    const store = await openScreen('clara', PostPaidScreen);
    await press('Order');
    await findScreen(FilledPersonalDetailsScreen);
    await goBack();
    await act(async () => customer.numberSelected('4915510010082'));
    await press('Order');
    await findScreen(FilledPersonalDetailsScreen);
    expect(store.getState().apiPurchase.cart.data.offerDetails).toMatchObject([{ phone: '4915510010082' }]);
  });

  test('can be tried again after the offers, and then the cart, have failed', async () => {
    const fault: Fault = { match: 'getSimOnlyOffers', kind: 'error', times: 1 };
    await openScreen({ guestIn: 'DE' }, PostPaidScreen, undefined, failing(fault));
    await press('Try again');
    await giveFault({ match: 'addProduct', kind: 'error', times: 1 });
    await press('Order');
    await screen.findByText('Something went wrong. Please try again.');
    await press('Order');
    await findScreen(ScreenMap.SimPortChoiceScreen);
  });

  test('shows before the account has said all that it can', async () => {
    const before = async () => {
      for (const match of ['current-plan', 'getPersonalDetails']) await giveFault({ match, kind: 'silent' });
    };
    await openScreen('mia', PostPaidScreen, undefined, { before });
    await press('Order');
    await findScreen(FilledPersonalDetailsScreen);
  });

  test('can’t be ordered without an offer', async () => {
    const fault: Fault = { match: 'getSimOnlyOffers', kind: 'null', fields: ['categories'] };
    await openScreen('mia', PostPaidScreen, undefined, failing(fault));
    await screen.findByText('There is no plan to choose at the moment.');
    for (const button of screen.getAllByRole('button', { name: 'Order' })) expect(button).toBeDisabled();
  });

  test('is closed to a customer who may buy nothing', async () => {
    const store = await openScreen('mia', PostPaidScreen);
    await control('Order');
    await untilAnswered();
    await act(async () =>
      store.dispatch({ type: 'GET_PURCHASE_ELIGIBILITY_SUCCESS', payload: { data: { eligible: false } } }),
    );
    await waitFor(() => expect(currentScreen().name).not.toBe(PostPaidScreen));
  });
});

describe('a change of plan', () => {
  async function confirm() {
    await press('Change plan');
    expect(await control('Yes, change it')).toBeDisabled();
    for (const box of screen.getAllByRole('checkbox')) await fireEvent.press(box);
    await press('Yes, change it');
  }

  test('asks whether it may where nobody has, names the pressed plan, and is taken once', async () => {
    const events = watchEvents();
    const before = async (store: Store) => {
      await untilAnswered();
      store.dispatch(checkPostPaidEligibilityIdle());
    };
    await openScreen('jonas', PostPaidScreen, undefined, { before });
    await press(/^50GB/, 'radio');
    expect(screen.queryByText('For how long?')).toBeNull();
    expect(events('change_plan_select')).toMatchObject([
      { msisdn_index: 0, current_plan_id: '122025', new_plan_id: '122050' },
    ]);
    await confirm();
    expect(await findScreen(PaymentConfirmationScreen)).toMatchObject({
      prevOfferDetailsAEM: { planName: 'Smart 25 GB' },
      newPostpaidPlanName: 'Smart 50 GB',
    });
    await goTo(PostPaidScreen);
    await press('Change plan');
    await screen.findByText(NOT_ELIGIBLE);
  });

  test('is soon told of while the content is silent, with its own number', async () => {
    await openScreen('jonas', PostPaidScreen);
    await giveFault({ match: 'offer.json', kind: 'silent' });
    await confirm();
    await waitFor(() => expect(currentScreen().name).toBe(PaymentConfirmationScreen), { timeout: 15_000 });
    await act(async () => customer.numberSelected('4915510010002'));
    await screen.findByText(/^4915510010001 changes from/);
  });

  test('tells of a failure and of a refusal, and logs both as failed', async () => {
    const events = watchEvents();
    const fault: Fault = { match: 'changePlan', kind: 'error', message: 'Not now', times: 1 };
    await openScreen('finn', PostPaidScreen, { offerId: 121025 }, failing(fault));
    expect(await control(/^1 month/, 'radio')).toBeChecked();
    await confirm();
    await screen.findByText('"Not now"');
    Object.assign(lineOf(world(), '4915510010031')?.contract ?? {}, { isCancelled: true });
    await confirm();
    await screen.findByText(NOT_ELIGIBLE);
    expect(currentScreen().name).toBe(PostPaidScreen);
    expect(events('change_plan_complete')).toMatchObject([
      { action_status: 'Fail' },
      { action_status: 'Fail' },
    ]);
  });

  test('opens the terms outside the app, and the summary of the chosen plan within it', async () => {
    const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined as never);
    await openScreen('finn', PostPaidScreen);
    await press('Change plan');
    await fireEvent.press(await screen.findByText('terms'));
    await waitFor(() => expect(opened).toHaveBeenCalledWith(expect.stringMatching(/^http.+\/en\/.+\.html$/)));
    await press('Change plan');
    await fireEvent.press(await screen.findByText('contract summary'));
    expect(await findScreen(ScreenMap.PDFViewerScreen)).toMatchObject({
      item: expect.stringContaining('/contract-summary/without-sim/121010.pdf'),
    });
  });

  test('is of the selected number’s plan, also when another number’s card led here', async () => {
    await openScreen('jonas', PostPaidScreen, { offerId: '122010' });
    await control(/^10GB.*Your plan/, 'radio');
    await act(async () => customer.numberSelected('4915510010002'));
    await control(/^25GB.*Your plan/, 'radio');
  });

  test('is no new contract because nobody could say what the number has', async () => {
    for (const match of ['getDashboardData', 'current-plan'])
      await giveFault({ match, kind: 'error', times: 1 });
    await openScreen('jonas', PostPaidScreen);
    await press('Try again');
    await control('Change plan');
    expect(screen.queryByRole('button', { name: 'Order' })).toBeNull();
  });

  test('is no new contract because of what was left in the cart', async () => {
    await openScreen('mia', PostPaidScreen);
    await press('Order');
    await findScreen(FilledPersonalDetailsScreen);
    await goTo(PostPaidScreen, { offerId: '121025' });
    await press('Change plan');
    await control('Yes, change it');
  });
});

describe('a renewal', () => {
  test('of a monthly contract lists the chosen length, and hands over what is marked', async () => {
    await openScreen('finn', PostPaidScreen, renewal);
    await screen.findByText('Take 24 months, and pay half for 6');
    expect(await control(/^25 GB.*14,99€/, 'radio')).toBeChecked();
    await press(/^24 months/, 'radio');
    expect(await control(/^50 GB.*\+10GB/, 'radio')).toBeChecked();
    await press(/^25 GB.* 7€/, 'radio');
    await press('All plans');
    await control(/^100 GB/, 'radio');
    await screen.findByText('Your plan: Smart 25 GB');
    await press('Continue');
    expect(await findScreen(ScreenMap.RetentionContractSummaryScreen)).toMatchObject({
      cartData: {
        isDERetention: true,
        selectedDuration: '24 months',
        offerDetails: [{ offerId: '122025' }],
        retentionDetails: { contractId: expect.any(Number) },
      },
    });
  });

  test('follows the selected number, and sells nothing to one without offers', async () => {
    await openScreen('jonas', PostPaidScreen, renewal);
    await screen.findByText('No offer for this number yet');
    expect(screen.getByText('Half price for 6 months')).toBeVisible();
    expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
    await act(async () => customer.numberSelected('4915510010002'));
    expect(await control(/^50 GB/, 'radio')).toBeChecked();
  });

  test('whose offers failed says so, and not that there are none', async () => {
    const fault: Fault = { match: 'getRetentionDetails', kind: 'error', message: 'Not now' };
    await openScreen('finn', PostPaidScreen, renewal, failing(fault));
    await screen.findByText('"Not now"');
    await control('Try again');
    expect(screen.queryByText('No offer for this number yet')).toBeNull();
  });
});
