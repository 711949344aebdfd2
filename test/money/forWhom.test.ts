/*
 * Fills baskets with lines for particular numbers, or for a SIM without one, and checks which of
 * the customer's numbers have something new after paying. `heldBy` is read before the basket is
 * filled and again after the confirmation, and the lines that are new must match the expected ones
 * exactly. The last test takes a number away from its customer and expects the basket to be empty
 * afterwards.
 */
import { linesOf } from '@sandbox/core/lines';
import { pay } from '@test/checkout';
import { findScreen, goTo, openScreen, untilAnswered } from '@test/openScreen';
import { world } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { fetchAllOfferDetails } from '@/content/offerDetails';
import { API } from '@/gateway/graphql/API';
import { delinkMSISDN } from '@/gateway/graphql/documents/numbers';
import { ScreenMap } from '@/navigation/routes';
import { addToBasket, type BasketOptions } from '@/state/cart/basket';
import { type CartPlan, generateFreeSimPlanObject } from '@/state/cart/cartPlans';

/* What is bought for one number, or for a SIM that is yet to come, reaches no other. */

const { DashboardScreen, EmptyBasketScreen, OrderDetailScreen } = ScreenMap;

/**
 * Text is taken as an offer's id and looked up; anything else is used as a finished plan. The
 * number is set last and so replaces one in the plan.
 */
async function put(line: string | CartPlan, phone?: string, options?: BasketOptions) {
  const plan = typeof line === 'string' ? ((await fetchAllOfferDetails(line))?.[0] as CartPlan) : line;
  expect(await act(() => addToBasket({ ...plan, phone }, options))).toBeUndefined();
}

/** What the numbers of a customer have, a line for each thing. */
const heldBy = (name: string) =>
  linesOf(world(), world().customerByEmail(`${name}@tuvora.example`)!).flatMap(
    ({ number, plans, addOns, credit }) =>
      [...plans.map(({ offer }) => offer.id), ...addOns.map(({ offer }) => offer.id), `credit ${credit}`].map(
        (held) => `${number.msisdn}: ${held}`,
      ),
  );

/**
 * The two figures have different units: `cost` is a hundred times `amount`, so 2000 goes with 20.
 */
const dutchCredit = {
  id: 'TUVORAONE_20',
  planName: '20',
  offerType: 'PAY_AS_YOU_GO',
  cost: 2000,
  amount: '20',
};

test.each<[what: string, name: string, fill: () => Promise<unknown>, come: string[]]>([
  [
    'a Dutch basket for two numbers',
    'thijs',
    async () => {
      // Filled in the opposite order to the expected result, which follows the order of the
      // customer's numbers and not that of the basket.
      await put('135001', '31612345082');
      await put('130004', '31612345081');
    },
    ['31612345081: 130004', '31612345082: 135001'],
  ],
  [
    'Dutch credit, though the app starts anew',
    'thijs',
    async () => {
      // Credit appears in `heldBy` as one line with its balance, so a top-up shows up as a new
      // line with the new total, here 34.25.
      await put(dutchCredit, '31612345082');
      await openScreen('thijs', DashboardScreen);
    },
    ['31612345082: credit 34.25'],
  ],
  [
    'a plan for a new SIM, while that of a number that moves is in the basket',
    'amelia',
    async () => {
      // One line is for a number that moves, the other for a new SIM. The empty expectation means
      // that neither may reach a number amelia already has.
      await put(generateFreeSimPlanObject('Free Sim'), undefined, { isMigration: true });
      await put('110005', undefined, { isFreeSimOrder: true });
    },
    [],
  ],
])('%s', async (_, name, fill, come) => {
  await openScreen(name, DashboardScreen);
  const before = heldBy(name);
  await fill();
  await untilAnswered();
  await goTo(OrderDetailScreen);
  await pay();
  await fireEvent.press(await screen.findByTestId(TEST_IDS.PAYMENTMODAL_BUTTON_PAY));
  // The confirmation has to be there first; reading the numbers earlier could miss what was just
  // bought.
  await waitFor(() => expect(screen.getByText(/TUV\d/)).toBeOnTheScreen());
  expect(heldBy(name).filter((held) => !before.includes(held))).toEqual(come);
});

test('what waits for a number leaves the basket with it', async () => {
  await openScreen('emma', DashboardScreen);
  await put('110005', '447700900102');
  // Sent straight to the API, so the app has no part in it. Opening the app again makes it start
  // from what the server now knows.
  await API.post(delinkMSISDN, { msisdn: '447700900102', country: 'GB' });
  await openScreen('emma', DashboardScreen);
  await goTo(OrderDetailScreen);
  await findScreen(EmptyBasketScreen);
});
