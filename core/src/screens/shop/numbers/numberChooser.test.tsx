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
import { followLink } from '@/common/slots';
import type { Dynamic } from '@/common/types/dynamic';
import { API } from '@/gateway/graphql/API';
import { updateUser } from '@/gateway/store/oldActions';
import { ScreenMap } from '@/navigation/routes';
import { toast } from '@/platform/screen/toast';
import { getMultiMsisdnDetailsIdle } from '@/state/apiUser';
import { selectedOf } from './numberChoices';

const plan = Object.freeze({ id: '110015', planName: 'Monthly 15GB', offerType: 'prepaid', cost: '7' });
const addOn = { id: '126505', planName: 'Extra data', offerType: 'bolton', cost: '5' };
const [PHONE, TABLET] = ['447700900101', '447700900102'];
const NOT_ELIGIBLE = 'You are not eligible to purchase this product';

const row = (name: RegExp) => screen.findByRole('radio', { name });
const continueButton = () => screen.findByRole('button', { name: 'Continue' });
const goOn = async () => {
  await untilAnswered();
  await fireEvent.press(await continueButton());
};
const phoneIn = (store: Store) => store.getState().oldReducer.userDetails?.phone;
const refuse = (message: string) => () =>
  giveFault({ match: 'addProduct', kind: 'error', status: 200, message });

afterEach(() => jest.restoreAllMocks());

test.each([
  ['the tapped one', 'c', 'b', 'c'],
  ['else the current one', undefined, 'c', 'c'],
  ['also where that has an unpaid bill', undefined, 'a', 'a'],
  ['else the first that can be tapped', undefined, 'gone', 'b'],
])('marks %s', (_, tapped, current, marked) => {
  const numbers = [{ msisdn: 'a', isInDunning: true }, { msisdn: 'b' }, { msisdn: 'c' }];
  expect(selectedOf(numbers, tapped, current)?.msisdn).toBe(marked);
});

test('buys once for the tapped number, and leaves the offer of the page as it was', async () => {
  const sent = jest.spyOn(API, 'post');
  const offer = { ...plan };
  const store = await openScreen('emma', ScreenMap.SimListScreen, {
    plan: offer,
    promoCodeFromLink: 'SAVE10',
  });
  expect(await row(/My phone/)).toBeChecked();
  await untilAnswered();
  await fireEvent.press(await row(/Tablet/));
  const button = await continueButton();
  await pressTwice(() => fireEvent.press(button));

  expect(await findScreen(ScreenMap.OrderDetailScreen)).toMatchObject({ msisdn: TABLET });
  const added = sent.mock.calls.flatMap(([, variables]) => (variables as Dynamic)?.productInput ?? []);
  expect(added).toEqual([expect.objectContaining({ msisdn: TABLET })]);
  expect([offer, phoneIn(store)]).toEqual([plan, TABLET]);
});

test('whoever goes back meanwhile may buy the same for another number', async () => {
  const store = await openScreen('emma', ScreenMap.SimListScreen, { plan });
  await giveFault({ match: 'addProduct', kind: 'slow', ms: 1000, times: 1 });
  await fireEvent.press(await continueButton());
  await goBack();
  await goTo(ScreenMap.SimListScreen, { plan });
  await fireEvent.press(await row(/Tablet/));
  await fireEvent.press(await continueButton());

  expect(await findScreen(ScreenMap.OrderDetailScreen)).toMatchObject({ msisdn: TABLET });
  expect(store.getState().apiPurchase.cart.data.offerDetails).toMatchObject([{ id: plan.id, phone: TABLET }]);
});

test('a refusal that comes late neither selects the number nor speaks up on another page', async () => {
  const before = (store: Store) =>
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: TABLET }));
  const store = await openScreen('emma', ScreenMap.SimListScreen, { plan }, { before });
  lineOf(world(), PHONE)?.number.traits.push('plan-queues');
  await giveFault({ match: 'addProduct', kind: 'slow', ms: 500 });
  await fireEvent.press(await row(/My phone/));
  await fireEvent.press(await continueButton());
  await goBack();
  await untilAnswered();
  expect(phoneIn(store)).toBe(TABLET);
  expect(store.getState().oldReducer.queuePlanProductDetails).toBeUndefined();
});

test('a Dutch cart is told the tapped number, whichever page sells the offer', async () => {
  await openScreen('bram', ScreenMap.SimListScreen, { plan: addOn });
  const sent = jest.spyOn(API, 'post');
  await fireEvent.press(await row(/Werk/));
  await goOn();
  const input = { productInput: expect.objectContaining({ msisdn: '31612345005' }) };
  await waitFor(() => expect(sent.mock.calls.map(([, variables]) => variables)).toContainEqual(input));
});

test('a number with an unpaid bill can’t be picked, and nothing is bought while it is marked', async () => {
  const before = (store: Store) =>
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: '4915510010006' }));
  await openScreen('emil', ScreenMap.SimListScreen, { plan: addOn }, { before });
  expect(await row(/Oma/)).toBeDisabled();
  expect(await continueButton()).toBeDisabled();
  await fireEvent.press(await row(/10010005/));
  expect(await continueButton()).toBeEnabled();
});

test.each([
  ['a failure', { kind: 'error', status: 500 }],
  ['an empty answer', { kind: 'null' }],
] as const)('after %s it offers to try again; with an earlier list it goes on', async (_, fault) => {
  const fail = () => giveFault({ match: 'getMultiMsisdnDetails', ...fault });
  await openScreen('emma', ScreenMap.SimListScreen, { plan }, { before: fail });
  await untilAnswered();
  expect(await row(/Tablet/)).toBeEnabled();

  const before = (store: Store) => store.dispatch(getMultiMsisdnDetailsIdle());
  await openScreen('emma', ScreenMap.SimListScreen, { plan }, { before });
  await screen.findByRole('button', { name: /try again/i });
});

test('a renewal that gets no list offers to try again', async () => {
  const before = () => giveFault({ match: 'retention-details', kind: 'error', status: 200 });
  await openScreen('bram', ScreenMap.SimListScreen, { isRenewalFlow: true }, { before });
  await screen.findByRole('button', { name: /try again/i });
});

describe('a refused offer', () => {
  test.each([
    ['in its own words', { status: 200, message: 'Out of stock' }, '"Out of stock"'],
    ['without words', { status: 500 }, 'Something went wrong. Please try again.'],
    ['for want of a connection', { status: 503 }, expect.stringContaining('check your internet connection')],
  ])('%s ends in a toast, and can be tried again', async (_, fault, text1) => {
    const said = jest.spyOn(toast, 'show').mockImplementation(() => {});
    const before = () => giveFault({ match: 'addProduct', kind: 'error', ...fault });
    await openScreen('emma', ScreenMap.SimListScreen, { plan }, { before });
    await goOn();
    await waitFor(() => expect(said.mock.calls).toMatchObject([[{ text1 }]]));
    await goOn();
    await waitFor(() => expect(said).toHaveBeenCalledTimes(2));
  });

  test('that the customer may not have ends in the pop-up', async () => {
    const store = await openScreen(
      'emma',
      ScreenMap.SimListScreen,
      { plan },
      { before: refuse(NOT_ELIGIBLE) },
    );
    await goOn();
    await waitFor(() => expect(store.getState().oldReducer.globalModalVisible).toBe(true));
  });

  test('that is in the basket already leads there', async () => {
    const code = 'ALREADY_EXISTS';
    const before = () =>
      giveFault({ match: 'addProduct', kind: 'error', status: 200, message: 'Item already exists', code });
    await openScreen('emil', ScreenMap.SimListScreen, { plan: addOn }, { before });
    await goOn();
    await screen.findByText('Already in your basket');
  });

  test('that has to wait for the running plan is queued for the tapped number', async () => {
    await openScreen('emma', ScreenMap.SimListScreen, { plan });
    await giveFault({ match: 'addProduct', kind: 'error', status: 200, message: 'Wait', code: 'QUEUEABLE' });
    const sent = jest.spyOn(API, 'post');
    await fireEvent.press(await row(/Tablet/));
    await goOn();
    for (const box of await screen.findAllByRole('checkbox')) await fireEvent.press(box);
    await fireEvent.press(screen.getByRole('button', { name: /confirm/i }));
    await waitFor(() => expect(JSON.stringify(sent.mock.calls.at(-1)?.[1])).toContain(TABLET));
    await untilAnswered();
  });

  test('for new French customers points to the other plans', async () => {
    const welcome = { ...plan, id: '140030', isAllowedForNewCustomers: true };
    await openScreen('louis', ScreenMap.SimListScreen, { plan: welcome }, { before: refuse(NOT_ELIGIBLE) });
    await goOn();
    const note = await screen.findByRole('link', { name: /Click here/ });
    expect(await continueButton()).toBeDisabled();
    await fireEvent.press(note);
    expect(await findScreen(ScreenMap.ProductsScreen)).toEqual({ OfferUrl: '/en/prepaid.html' });
  });
});

test('a renewal lists only what can be renewed, and is for that number whichever was selected', async () => {
  const before = (store: Store) =>
    store.dispatch(updateUser({ ...store.getState().oldReducer.userDetails, phone: '31612345005' }));
  const renewalFlowItem = {
    url: '/en/retention/retention-configurator.html',
    appNavigationLink: 'retention',
  };
  const store = await openScreen(
    'bram',
    ScreenMap.SimListScreen,
    { isRenewalFlow: true, renewalFlowItem },
    { before },
  );
  expect(await screen.findByRole('radio')).toBeChecked();
  await goOn();
  expect(await findScreen(ScreenMap.PostPaidScreenNL)).toMatchObject({ isRetentionConfigurator: true });
  expect(phoneIn(store)).toBe('31612345004');
});

test.each([
  ['jonas', 'for which of his two contracts', ScreenMap.SimListScreen],
  ['emil', 'for the selected one, as none of them can be renewed', ScreenMap.PostPaidScreen],
  ['lukas', 'for his only one', ScreenMap.PostPaidScreen],
] as const)('a link from outside asks %s to renew %s', async (customer, _, page) => {
  await openScreen(customer, ScreenMap.UserProfileScreen);
  await act(async () =>
    followLink('/en/retention.html', { appNavigationLink: 'retention', isNotification: true }),
  );
  await untilAnswered();
  expect(currentScreen().name).toBe(page);
  await goBack();
  expect(currentScreen().name).toBe(ScreenMap.UserProfileScreen);
});
