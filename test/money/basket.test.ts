import { currentScreen, openScreen } from '@test/openScreen';
import { fireEvent, screen } from '@testing-library/react-native';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { press, pressOf } from './steps';
import { testMoney, type Way } from './troubles';

/* Into the basket, from where the customer sees an offer. */

const ADD = /addProduct/;

async function buy(offerId: string) {
  const button = await screen.findByTestId(TEST_IDS.BUYPLAN_BUTTON_BUYNOW + offerId);
  return () => fireEvent.press(button);
}

/** Leads on to the basket, also where the app had to find out that the line is there. */
const intoBasket = ({ reachLast, ...way }: Omit<Way, 'request' | 'thanks'>): Way => ({
  ...way,
  reachLast: async (isRetry) =>
    currentScreen().name === ScreenMap.OrderDetailScreen ? undefined : reachLast(isRetry),
  request: ADD,
  thanks: /^Your basket$/,
});

testMoney({
  'a top-up from the dashboard': intoBasket({
    open: () => openScreen('louis', ScreenMap.DashboardScreen),
    async reachLast() {
      await fireEvent.press(await screen.findByTestId(TEST_IDS.DASHBOARD_BALANCE_BUTTON_TOPUP));
      return pressOf('10€');
    },
    order: ['basket: 10'],
  }),
  'a plan that ran out': intoBasket({
    async open() {
      await openScreen('emma', ScreenMap.DashboardScreen);
      await fireEvent.press(await screen.findByText('07700900101'));
      await press(/07700900102/, 'radio');
    },
    reachLast: () => pressOf('Buy again'),
    order: ['basket: 110030'],
  }),
  'a plan from the shop': intoBasket({
    open: () => openScreen('louis', ScreenMap.ProductsScreen, { OfferUrl: '/en/prepaid.html' }),
    reachLast: () => buy('140080'),
    order: ['basket: 140080'],
  }),
  'an add-on from the shop': {
    open: () =>
      openScreen('louis', ScreenMap.AddOnScreen, {
        OfferUrl: '/en/prepaid/datenvolumen-minuten-aufladen.html',
      }),
    reachLast: () => buy('145005'),
    request: ADD,
    order: ['basket: 145005'],
    thanks: /Open basket/,
  },
});
