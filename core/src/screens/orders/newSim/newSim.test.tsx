import { add, offers, pay } from '@test/checkout';
import {
  currentScreen,
  findScreen,
  goBack,
  goTo,
  history,
  openScreen,
  type Store,
  untilAnswered,
  type Visitor,
} from '@test/openScreen';
import { giveFault } from '@test/phone';
import { show } from '@test/show';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { dayjs } from '@/common/dates/dayjs';
import { PaymentAPIClient } from '@/gateway/rest/PaymentAPIClient';
import { portInDetails, updateAddress, updateUser } from '@/gateway/store/oldActions';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject, generateFreeSimTopUpPlanObject } from '@/state/cart/cartPlans';
import { checkFreeSimNameAddressDetailsNotAvailable } from '@/state/cart/cartRules';
import { TextBlockPromotionalBanner } from './TextBlockPromotionalBanner';

const guest = { guestIn: 'GB' } as const;
const { SimPortChoiceScreen, SimPortKeepExistingSimChoiceScreen: KeepNumber, OrderDetailScreen } = ScreenMap;
const { PersonalDetailsScreen, FreeSimDetailsScreen, SimPortSimDetailsScreen: PortIn } = ScreenMap;
const home = { address1: 'Stonegate', address2: '3', postcode: 'YO1 8AS', city: 'York' };
const earlierNumber = {
  msisdn: '4915111111111',
  previousProvider: 'EE',
  dob: dayjs('1990-05-01').toISOString(),
};

const prepaidPlan = { id: '120008', planName: 'Prepaid S', offerType: 'prepaid', cost: '7.99' };
const addPlan = () => add(Config.countryCode === 'DE' ? offers.germanPlan : '110015');
const addSim = () => CartActions.addProductToCart(generateFreeSimPlanObject('Free Sim'));

const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.press((await screen.findAllByRole(role, { name }))[0]!);
async function enter(label: string | RegExp, text: string) {
  await fireEvent.changeText(await screen.findByLabelText(label), text);
  await fireEvent(screen.getByLabelText(label), 'endEditing');
}

/** Fills in what the form asks of this buyer, and goes on. */
async function giveDetails() {
  await enter('First name', 'Alex');
  await enter('Last name', 'Morgan');
  const asked = {
    'E-mail address': 'alex@example.org',
    Password: 'Sandbox1!',
    'Confirm Password': 'Sandbox1!',
  };
  for (const [label, text] of Object.entries(asked))
    if (screen.queryByLabelText(label)) await enter(label, text);
  if (!screen.queryByLabelText('Street')) await press('Enter it by hand');
  const address = { Street: 'Stonegate', 'House number': '3', Postcode: 'YO1 8AS', 'Town or city': 'York' };
  for (const [label, text] of Object.entries(address)) await enter(label, text);
  await press(/^continue$/i);
}

async function giveNumber() {
  await press(/^Date of birth/);
  await press('Confirm');
  await enter(/^Your number:/, '4915123456789');
  await press(/^Your network/);
  await press('O2', 'radio');
  await fireEvent.press(screen.getAllByRole('checkbox')[1]!);
  await press('Continue');
}

const stored = (store: Store) => store.getState().oldReducer;
const openChoice = (visitor: Visitor, before: (store: Store) => unknown = addPlan) =>
  openScreen(visitor, SimPortChoiceScreen, undefined, { before });

describe('the first question', () => {
  test.each([
    [guest, 'My Tuvora number', addPlan, ScreenMap.LoginScreen],
    ['noah', 'My Tuvora number', addPlan, ScreenMap.VerifyPhone],
    [{ guestIn: 'DE' }, 'A new number', () => {}, ScreenMap.PostPaidPersonalDetailsScreen],
    [guest, 'A new number', () => {}, KeepNumber],
  ] as const)('%j who answers "%s" goes on', async (visitor, answer, before, next) => {
    await openChoice(visitor, before);
    await press(answer);
    await findScreen(next);
  });

  test.each([guest, { guestIn: 'DE' }, 'noah'] as const)(
    '%j who has turned back comes to the next question again',
    async (visitor) => {
      await openChoice(visitor);
      for (const opensBasket of [false, true, true]) {
        await press('A new number');
        await findScreen(KeepNumber);
        await goBack();
        expect(currentScreen().name).toBe(opensBasket ? OrderDetailScreen : SimPortChoiceScreen);
        if (opensBasket) await pay();
      }
    },
  );

  test('a plan for a number that there is takes no SIM along from an earlier answer', async () => {
    const store = await openChoice(guest, async () => {
      await addPlan();
      await addSim();
    });
    await press('My Tuvora number');
    await findScreen(ScreenMap.LoginScreen);
    await untilAnswered();
    expect(store.getState().apiPurchase.cart.data.offerDetails).toMatchObject([{ offerType: 'prepaid' }]);
  });

  test('a customer with a number gets no free SIM, and is asked nothing more', async () => {
    await openChoice('emma');
    await press('A new number');
    await screen.findByText(/cannot order a free SIM/);
    expect(history()).toEqual([ScreenMap.DashboardScreen]);
  });

  test('a SIM that the cart refuses stops the order', async () => {
    const store = await openChoice(guest);
    await giveFault({ match: 'addProduct', kind: 'error', message: 'Sold out.', code: 'PRODUCT_NOT_FOUND' });
    await press('A new number');
    await waitFor(() => expect(stored(store).globalModalVisible).toBe(true));
    await untilAnswered();
    expect(currentScreen().name).toBe(SimPortChoiceScreen);
  });

  test('a lost connection is not blamed on the plan', async () => {
    const store = await openChoice(guest);
    await screen.findByText('A new number');
    await giveFault({ match: 'addProduct', kind: 'lost', times: 1 });
    await press('A new number');
    await screen.findByText(/check your internet connection/);
    expect(stored(store).globalModalVisible).toBe(false);
  });

  test('a button of the content that leads here says that its plan is not for this buyer', async () => {
    const store = await openScreen(guest, SimPortChoiceScreen, { isSimChoiceFlow: true });
    await waitFor(() => expect(stored(store).globalModalVisible).toBe(true));
  });
});

test.each([
  [{ guestIn: 'DE' }, SimPortChoiceScreen, () => {}, prepaidPlan, 'A new number', KeepNumber],
  [guest, KeepNumber, addPlan, generateFreeSimPlanObject('Free Sim'), 'No, a new one', PersonalDetailsScreen],
] as const)(
  '%j answers %s once the order is in the cart',
  async (visitor, question, before, plan, answer, next) => {
    const store = await openScreen(visitor, question, undefined, { before });
    await screen.findByText(answer);
    await giveFault({ match: 'addProduct', kind: 'slow', ms: 300 });
    await act(async () => void CartActions.addProductToCart(plan));
    await waitFor(() => expect(store.getState().apiPurchase.cart.status).toBe('loading'));
    await press(answer);
    await findScreen(next);
  },
);

test('without any content a guest still gets to the checkout, with a password that only the store knows', async () => {
  const store = await openChoice(guest, async (store) => {
    store.dispatch(portInDetails(earlierNumber));
    await addPlan();
    for (const match of ['sim-choice', 'operator-choice']) await giveFault({ match, kind: 'error' });
  });
  expect(screen.getByText('£7.00')).toBeOnTheScreen();
  await press('NEW NUMBER');
  await press('I want a new phone number');
  await giveDetails();
  await findScreen(OrderDetailScreen);

  expect(history()).toEqual([ScreenMap.HomeScreen, OrderDetailScreen]);
  expect(stored(store)).toMatchObject({
    userDetails: { type: 'newUser', firstName: 'Alex', emailId: 'alex@example.org', password: 'Sandbox1!' },
    addresses: [home],
  });
  expect(stored(store).portIn).toEqual({});
  expect(JSON.stringify(navigationRef.getRootState())).not.toContain('Sandbox1!');
  expect(checkFreeSimNameAddressDetailsNotAvailable()).toBe(false);
});

describe('the stored buyer', () => {
  const withPlan = async () => {
    await addPlan();
    await addSim();
  };
  const alex = { firstName: 'Alex', lastName: 'Morgan' };
  const noah = { ...alex, type: 'registeredUser', phone: 'NO NUMBER', crmId: expect.stringMatching(/./) };
  const emma = { ...alex, type: 'registeredUser', msisdns: expect.arrayContaining(['447700900101']) };

  test.each([
    [guest, 'a plan', true, { ...alex, type: 'newUser', password: 'Sandbox1!', phone: 'NO NUMBER' }],
    [guest, 'a SIM', true, { ...alex, type: 'Registered', password: '', phone: '4915123456789' }],
    [guest, 'a SIM', false, { ...alex, type: 'Registered', emailId: 'alex@example.org' }],
    ['noah', 'a plan', true, noah],
    ['noah', 'a SIM', true, noah],
    ['noah', 'a SIM', false, noah],
    ['emma', 'a plan', true, emma],
    ['emma', 'a SIM', false, emma],
  ])('is right for %j who orders %s (number kept: %s)', async (visitor, order, keepsNumber, buyer) => {
    const store = await openScreen(visitor, KeepNumber, undefined, {
      before: order === 'a plan' ? withPlan : addSim,
    });
    await press(keepsNumber ? 'Yes, I’ll bring it' : 'No, a new one');
    await findScreen(order === 'a plan' ? PersonalDetailsScreen : FreeSimDetailsScreen);
    await giveDetails();
    if (keepsNumber) await giveNumber();
    await findScreen(OrderDetailScreen);
    expect(stored(store).userDetails).toMatchObject(buyer);
    expect(stored(store).tempAddressOrderNewSim).toMatchObject({
      address: home,
      name: { txtFirstName: 'Alex' },
    });
    expect(stored(store).portIn?.msisdn).toBe(keepsNumber ? '4915123456789' : undefined);
  });

  test('a guest is no customer on their second way through, and can correct their e-mail address', async () => {
    const store = await openChoice(guest, (store) => {
      store.dispatch(updateUser({ type: 'newUser', emailId: 'aleks@example.org', phone: 'NO NUMBER' }));
      store.dispatch(updateAddress(home));
    });
    await press('My Tuvora number');
    await findScreen(ScreenMap.LoginScreen);
    await goBack();
    await goTo(PersonalDetailsScreen, { screenIdentifier: 'personal_details_screen' });
    await giveDetails();
    expect(stored(store).userDetails).toMatchObject({
      type: 'newUser',
      emailId: 'alex@example.org',
      password: 'Sandbox1!',
    });
  });
});

test.each([
  ['noah', { type: 'registeredUser', phone: 'NO NUMBER' }, false],
  ['noah', { type: 'registeredUser', phone: 'NO NUMBER' }, true],
  [guest, {}, false],
])(
  '%j orders a free SIM from the basket, and is %j afterwards (number kept: %s)',
  async (visitor, user, keeps) => {
    const sent = jest.spyOn(PaymentAPIClient.getInstance(), 'fetchPayments');
    const store = await openScreen(visitor, OrderDetailScreen, undefined, { before: addSim });
    await press('CONTINUE');
    await press(keeps ? 'Yes, I’ll bring it' : 'No, a new one');
    await giveDetails();
    if (keeps) await giveNumber();
    await findScreen(OrderDetailScreen);
    expect(history().slice(1)).toEqual([OrderDetailScreen]);
    expect(await screen.findByText(/Stonegate.*YO1 8AS/)).toBeVisible();

    await press('PAY');
    expect((await findScreen(ScreenMap.PaymentConfirmationScreen)).orderId).toMatch(/^TUV/);
    expect(JSON.stringify(sent.mock.lastCall).includes('4915123456789')).toBe(keeps);
    const { type, phone } = stored(store).userDetails ?? {};
    expect({ type, phone }).toEqual(user);
  },
);

test('a free SIM with credit is paid for', async () => {
  await openScreen(guest, OrderDetailScreen, undefined, {
    async before() {
      await CartActions.addProductToCart(generateFreeSimTopUpPlanObject(10, false, 0));
      await addSim();
    },
  });
  await press('CONTINUE');
  await press('No, a new one');
  await giveDetails();
  await press('PAY');
  expect(await findScreen(ScreenMap.PaymentsScreen)).toMatchObject({ amount: 10 });
});

test('a British address that was searched shows again with its house number', async () => {
  const before = (store: Store) => {
    store.dispatch(updateUser({ type: 'newUser', firstName: 'Alex' }));
    store.dispatch(updateAddress({ ...home, address1: '12a Baker Street', address2: undefined }));
  };
  await openScreen(guest, PersonalDetailsScreen, {}, { before });
  expect(await screen.findByLabelText('House number')).toHaveDisplayValue('12a');
  expect(screen.getByLabelText('Street')).toHaveDisplayValue('Baker Street');
});

describe('the number to bring', () => {
  const openWithEarlierNumber = () =>
    openScreen(
      guest,
      PortIn,
      { userDetail: { type: 'newUser' } },
      {
        before(store) {
          store.dispatch(portInDetails(earlierNumber));
          return addPlan();
        },
      },
    );

  test.each(['simPortInDetailsTextButtonDoItLater', 'simPortNumberTextButtonDoItLater'])(
    'is forgotten by %s',
    async (link) => {
      const store = await openWithEarlierNumber();
      await fireEvent.press((await screen.findAllByTestId(link))[0]!);
      await findScreen(OrderDetailScreen);
      expect(stored(store).portIn).toEqual({});
    },
  );

  test('can be asked for again where its page has failed', async () => {
    await openScreen(
      guest,
      PortIn,
      { userDetail: {} },
      {
        before: () => giveFault({ match: 'sim-port-in', kind: 'error', times: 1 }),
      },
    );
    expect(await screen.findByText('I will do it later')).toBeOnTheScreen();
    await press('Try again');
    expect(await screen.findByLabelText(/^Your number:/)).toBeOnTheScreen();
  });

  test('shows again, and waits for its operator, the agreement and a number that can be brought', async () => {
    const store = await openWithEarlierNumber();
    const next = await screen.findByRole('button', { name: 'Continue' });
    await fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    expect(next).toBeDisabled();
    await press('Your network: EE');
    await press('EE', 'radio');
    expect(next).toBeEnabled();
    await fireEvent.press(screen.getAllByRole('checkbox')[1]!);
    expect(next).toBeDisabled();
    await fireEvent.press(screen.getAllByRole('checkbox')[1]!);

    await enter(/^Your number:/, '015123456789');
    expect(screen.getByTestId('inputLabelError')).toHaveTextContent(/4915 and nine digits/);
    expect(next).toBeDisabled();
    await enter(/^Your number:/, '004915123456789');
    await fireEvent.press(next);
    expect(stored(store).portIn).toEqual({ ...earlierNumber, msisdn: '004915123456789' });
  });
});

test('a number is picked, or none, on the way to the details', async () => {
  await openScreen(guest, ScreenMap.PhoneNumberSelectionScreen);
  await press('7700 900203');
  await press(/marketing/, 'checkbox');
  expect(screen.getByTestId('numberSelectionConfirmationChecktrue')).toBeChecked();
  await press('Continue');
  expect(await findScreen(PersonalDetailsScreen)).toEqual({ screenIdentifier: 'personal_details_screen' });
});

test('the banner unfolds to the features of its plan, and tells how it stood', async () => {
  const onPress = jest.fn();
  await show(
    <TextBlockPromotionalBanner title="Plan" productInfo={['5GB']} onPressShowHideButton={onPress} />,
  );
  await press('View Details');
  expect(screen.getByText('5GB')).toBeOnTheScreen();
  await press('Hide Details');
  expect(screen.queryByText('5GB')).toBeNull();
  expect(onPress.mock.calls).toEqual([[false], [true]]);
});
