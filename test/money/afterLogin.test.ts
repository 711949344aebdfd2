import type { Country } from '@sandbox/core/customers';
import { add, offers, pay, payButton } from '@test/checkout';
import { currentScreen, findScreen, goBack, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { solveCaptcha } from '@/screens/signIn/fixtures';
import { generateFreeSimPlanObject, generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { changesSince, holdingsOf } from './holdings';
import { fill, payPress, press, sign } from './steps';

/* A guest fills the basket, and logs in: they get what they would have got signed in from the start. */

const { FilledPersonalDetailsScreen, LoginScreen, OrderDetailScreen, PostPaidPersonalDetailsScreen } =
  ScreenMap;
const { PaymentsScreen, PostPaidScreen, SimPortChoiceScreen, VerifyPhone } = ScreenMap;

const NOT_FOR_YOU = 'This plan isn’t available for your number';
const credit = generateTopUpPlanObject(10, false, 0);
const inBaskets = () => holdingsOf(world()).filter((held) => held.startsWith('basket'));

async function logIn(name: string) {
  await findScreen(LoginScreen);
  await untilAnswered();
  await fill({ 'E-mail address': `${name}@tuvora.example`, Password: 'Sandbox1!' });
  await press('Log in');
  await solveCaptcha();
  await waitFor(() => expect(currentScreen().name).not.toBe(LoginScreen));
  await untilAnswered();
}

/** Chooses a plan, and one of the two answers to the question for which number it is. */
async function choose(country: Country, plan: string, answer: string) {
  await openScreen({ guestIn: country }, SimPortChoiceScreen, undefined, { before: () => add(plan) });
  await untilAnswered();
  await press(answer);
}

/** The form for a new number knows the address, and leads to the login. */
async function logInFromForm(name: string) {
  await findScreen(PostPaidPersonalDetailsScreen);
  await untilAnswered();
  const email = await screen.findByLabelText(/^E-mail/);
  await fireEvent.changeText(email, `${name}@tuvora.example`);
  await fireEvent(email, 'endEditing');
  await fireEvent.press(await screen.findByText('Login'));
}

describe('a prepaid plan for “My Tuvora number”', () => {
  test.each<[string, Country, string, string]>([
    ['emma', 'GB', offers.britishPlan, '447700900101 paid 5 for Monthly 5GB'],
    ['mia', 'DE', offers.germanPlan, '4915510010003 paid 7.99 for Prepaid S'],
    ['lotte', 'NL', '130010', '31612345003 paid 10 for Prepaid 10 GB'],
    ['louis', 'FR', '140030', '33639980002 paid 10 for Prepaid 30 GB'],
    ['freja', 'DK', offers.danishPlan, '4520123401 paid 49 for Prepaid 5 GB'],
    // With a contract beside it.
    ['clara', 'DE', offers.germanPlan, '4915510010081 paid 7.99 for Prepaid S'],
    ['thijs', 'NL', '130010', '31612345081 paid 10 for Prepaid 10 GB'],
  ])('reaches the prepaid number of %s', async (name, country, plan, order) => {
    await choose(country, plan, 'My Tuvora number');
    await logIn(name);
    const before = holdingsOf(world());
    await pay();
    await fireEvent.press(await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY));
    await waitFor(() => expect(screen.getByText(/TUV\d/)).toBeOnTheScreen());
    expect(changesSince(before, world())).toContain(order);
  });

  test.each<[string, Country, string]>([
    ['jonas', 'DE', offers.germanPlan],
    ['sanne', 'NL', '130010'],
  ])('isn’t sold to %s, whose number has a contract', async (name, country, plan) => {
    await choose(country, plan, 'My Tuvora number');
    await logIn(name);
    await pay();
    await screen.findByText(NOT_FOR_YOU);
    expect(currentScreen().name).toBe(OrderDetailScreen);
  });

  test.each<[string, Country, string]>([
    ['noah', 'GB', offers.britishPlan],
    ['greta', 'DE', offers.germanPlan],
  ])('waits for a number of %s, who has none yet', async (name, country, plan) => {
    await choose(country, plan, 'My Tuvora number');
    await logIn(name);
    await findScreen(VerifyPhone);
    await press('Look around first');
    await goTo(OrderDetailScreen);
    await pay();
    await findScreen(SimPortChoiceScreen);
    expect(inBaskets()).toEqual([`basket: ${plan}`]);
  });
});

describe('a contract', () => {
  test.each(['My Tuvora number', 'A new number'])(
    'for “%s” becomes a change of plan where there is one, with the choice kept',
    async (answer) => {
      await choose('DE', '121050', answer);
      if (answer === 'A new number') await logInFromForm('jonas');
      await logIn('jonas');
      await findScreen(PostPaidScreen);
      expect(await screen.findByRole('radio', { name: /^50GB/ })).toBeChecked();
      expect(screen.getAllByRole('button', { name: 'Change plan' })).not.toHaveLength(0);
      expect(inBaskets()).toEqual([]);
    },
  );

  test('upgrades the only number of a prepaid customer', async () => {
    await choose('DE', offers.contract, 'A new number');
    await logInFromForm('mia');
    await logIn('mia');
    await findScreen(FilledPersonalDetailsScreen);
  });

  test('with a new number stays one for a customer with several', async () => {
    await choose('DE', offers.contract, 'A new number');
    await logInFromForm('clara');
    await logIn('clara');
    await findScreen(PostPaidPersonalDetailsScreen);
    await sign('Clara', 'Vogt');
    const before = holdingsOf(world());
    await press('Continue');
    await findScreen(PaymentsScreen);
    await press('Direct debit');
    await press('Pay');
    await fill({ 'Account holder': 'Clara Vogt', IBAN: 'DE75512108001245126199' });
    await (await payPress())();
    await waitFor(() => expect(screen.getByText(/TUV\d/)).toBeOnTheScreen());
    expect(changesSince(before, world())).toEqual(['Clara paid 9.99 for Smart 25 GB']);
  });

  test('that was given up at its login isn’t asked for any more', async () => {
    await choose('DE', offers.contract, 'A new number');
    await logInFromForm('mia');
    await findScreen(LoginScreen);
    await goBack();
    await act(() => add(offers.germanPlan));
    await goTo(LoginScreen);
    await logIn('mia');
    await findScreen(OrderDetailScreen);
    expect(await payButton()).toBeEnabled();
  });
});

test.each<[string, Country]>([
  ['emma', 'GB'],
  ['mia', 'DE'],
])('who logs in while topping up means their own number: %s', async (name, country) => {
  await openScreen({ guestIn: country }, LoginScreen, undefined, {
    async before() {
      await add(country === 'GB' ? offers.britishPlan : offers.germanPlan);
      await add(generateFreeSimPlanObject('Free Sim'));
      await add(credit);
    },
  });
  await logIn(name);
  await findScreen(OrderDetailScreen);
  expect(inBaskets()).toEqual(['basket: 10']);
});
