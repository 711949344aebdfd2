import { findScreen, goBack, goTo, history, openScreen, untilAnswered, type Visitor } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import { generateFreeSimPlanObject } from '@/state/cart/cartPlans';

const { EmptyBasketScreen: BASKET, DashboardScreen: DASHBOARD, HomeScreen: HOME } = ScreenMap;
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test.each<[Visitor, string, string]>([
  ['emma', 'Go to the shop', DASHBOARD],
  [{ guestIn: 'GB' }, 'Go to the shop', HOME],
  ['mia', 'Find your plan', DASHBOARD],
  [{ guestIn: 'DE' }, 'Find your plan', HOME],
  ['louis', 'Find your plan', DASHBOARD],
  [{ guestIn: 'FR' }, 'Find your plan', HOME],
])('%j sees "%s", and back leads past the empty checkout to %s', async (visitor, text, home) => {
  await openScreen(visitor, BASKET);
  await act(async () =>
    moveTo(navigationRef, 'reset', [{ name: ScreenMap.OrderDetailScreen }, { name: BASKET }]),
  );
  expect(await screen.findByText(text)).toBeOnTheScreen();
  await press('Back');
  await waitFor(() => expect(history()).toEqual([home]));
});

test.each<[Visitor, string]>([
  ['emma', DASHBOARD],
  [{ guestIn: 'DE' }, HOME],
])('a swipe back leads %j past the empty checkout, too', async (visitor, home) => {
  await openScreen(visitor, ScreenMap.OrderDetailScreen);
  await findScreen(BASKET);
  await goBack();
  await untilAnswered();
  expect(history()).toEqual([home]);
});

test('its button leads a customer into the shop', async () => {
  await openScreen('emma', BASKET);
  await press('Go to the shop');
  await waitFor(() => expect([DASHBOARD, BASKET]).not.toContain(history().at(-1)));
});

test('a page that failed can be asked for again', async () => {
  await openScreen({ guestIn: 'GB' }, BASKET, undefined, {
    before: () => giveFault({ match: 'empty-cart', kind: 'error', times: 1 }),
  });
  await press('Try again');
  expect(await screen.findByText('Nothing in here yet')).toBeOnTheScreen();
});

test('it leaves the back key to a page above it', async () => {
  const listeners = new Set<unknown>();
  await openScreen('emma', BASKET, undefined, {
    before: () =>
      jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
        listeners.add(listener);
        return { remove: () => listeners.delete(listener) };
      }),
  });
  await screen.findByText('Nothing in here yet');
  const whileShown = listeners.size;
  await goTo(ScreenMap.PaymentConfirmationScreen, { orderId: 'A17' });
  await findScreen(ScreenMap.PaymentConfirmationScreen);
  expect(listeners.size).toBe(whileShown - 1);
});

test('whoever comes back with something in the basket passes through it', async () => {
  await openScreen('mia', BASKET);
  await goTo(ScreenMap.OrderNewSim);
  await act(() => CartActions.addProductToCart(generateFreeSimPlanObject('Free Sim')));
  await untilAnswered();
  await goBack();
  await waitFor(() => expect(history()).toEqual([DASHBOARD]));
});
