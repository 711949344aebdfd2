import { findScreen, goBack, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { fireEvent, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject, generateTopUpPlanObject } from '@/state/cart/cartPlans';
import { plansInCart } from '@/state/cart/cartRules';

const before = () => CartActions.addProductToCart(generateFreeSimPlanObject('Free Sim'));
const kindsInCart = () => plansInCart().map(({ offerType }) => offerType);

async function buyPlan(index: number) {
  await screen.findAllByTestId(/^buyPlanButtonBuyNow/);
  await untilAnswered();
  await fireEvent.press(screen.getAllByTestId(/^buyPlanButtonBuyNow/)[index]!);
}

test.each(['emma', 'mia', 'louis', 'ella'])('a plan that %s buys here joins the free SIM', async (name) => {
  await openScreen(name, ScreenMap.OrderNewSim, {}, { before });
  // The smallest plan would propose a larger one first.
  await buyPlan(1);
  await findScreen(ScreenMap.OrderDetailScreen);
  expect(kindsInCart().sort()).toEqual(['freeSim', 'prepaid']);
});

test('a full account reads why no plan can be bought, and keeps its basket', async () => {
  const topUp = generateTopUpPlanObject(10, false, 0);
  await openScreen(
    'olivia',
    ScreenMap.OrderNewSim,
    {},
    { before: () => CartActions.addProductToCart(topUp) },
  );
  await buyPlan(1);
  await screen.findByText('Your account is full');
  await fireEvent.press(screen.getByRole('button', { name: 'Got it' }));
  await waitForElementToBeRemoved(() => screen.queryByText('Your account is full'));
  await findScreen(ScreenMap.OrderNewSim);
  expect(kindsInCart()).toEqual(['topUp']);
});

test('a guest keeps the SIM, and can ask again for a page that failed', async () => {
  await openScreen(
    { guestIn: 'GB' },
    ScreenMap.OrderNewSim,
    {},
    {
      async before() {
        await before();
        await giveFault({ match: 'mobile-app/free-sim', kind: 'error', times: 1 });
      },
    },
  );
  await fireEvent.press(await screen.findByRole('button', { name: /try again/i }));
  await screen.findByText('Free, and with you in two working days');
  await untilAnswered();
  expect(kindsInCart()).toEqual(['freeSim']);
});

test.each([{ guestIn: 'GB' } as const, 'noah'])(
  '%j goes on to the steps of a first SIM, and a second plan takes the place of the first',
  async (visitor) => {
    await openScreen(visitor, ScreenMap.OrderNewSim, {}, { before });
    await buyPlan(1);
    await findScreen(ScreenMap.SimPortKeepExistingSimChoiceScreen);
    await goBack();
    await buyPlan(2);
    await findScreen(ScreenMap.SimPortKeepExistingSimChoiceScreen);
    expect(kindsInCart().sort()).toEqual(['freeSim', 'prepaid']);
    await screen.findByText('Monthly 30GB');
    expect(screen.getByTestId('textBlockPromoLabelSubTitle')).toHaveTextContent('£10.00');
  },
);

test('the basket leads back here for a plan', async () => {
  await openScreen('emma', ScreenMap.OrderDetailScreen, undefined, { before });
  await fireEvent.press(await screen.findByRole('button', { name: 'Choose a plan' }));
  await findScreen(ScreenMap.OrderNewSim);
});
