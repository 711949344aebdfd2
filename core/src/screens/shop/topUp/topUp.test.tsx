import { findScreen, openScreen, untilAnswered } from '@test/openScreen';
import { giveFault } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { TEST_IDS } from '@/components/testIds';
import { ScreenMap } from '@/navigation/routes';
import { getTopUpDataRequest } from '@/state/apiMinor';
import { tilesOf } from './useTopUpTiles';

const url = '/en/mobile-app/top-up.html';
const amount = (name: RegExp) => screen.findByRole('radio', { name });
const buy = () => fireEvent.press(screen.getByTestId(TEST_IDS.TOPUPCREDIT_BUTTON_BUYNOW));

test.each([
  [
    ['0', '5', '10'],
    [5, 10],
  ],
  [
    [5, 0, 10],
    [5, 0, 10],
  ],
  [[], []],
])('of the amounts %j it offers %j', (amounts, offered) => {
  expect(tilesOf(amounts).map((tile) => tile.amount)).toEqual(offered);
});

test('begins on the second amount, and keeps the customer’s choice when the amounts come again', async () => {
  const store = await openScreen('emma', ScreenMap.TopUpCreditScreen, { url });
  expect(await amount(/^£10$/)).toBeChecked();
  await fireEvent.press(await amount(/^£20$/));
  await act(async () => store.dispatch(getTopUpDataRequest({ channelName: 'App', countryCode: 'GB' })));
  await untilAnswered();
  await buy();
  expect(Number((await findScreen(ScreenMap.SimListScreen)).plan?.cost)).toBe(20);
});

test.each([
  ['a failure', { kind: 'error', status: 500 }],
  ['an empty answer', { kind: 'null' }],
] as const)(
  'a guest gets the amounts too, after %s by trying again, and signs in to buy',
  async (_, fault) => {
    // The home page shows the block too, and is the first to ask.
    await giveFault({ match: 'getTopUps', times: 1, ...fault });
    await openScreen({ guestIn: 'FR' }, ScreenMap.TopUpCreditScreen, undefined);
    await fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    await screen.findByRole('radio', { checked: true });
    await buy();
    await findScreen(ScreenMap.LoginScreen);
  },
);

test('a guest who has changed the country gets its amounts', async () => {
  const before = () => {
    Config.countryCode = 'DK';
  };
  await openScreen({ guestIn: 'FR' }, ScreenMap.TopUpCreditScreen, { url }, { before });
  expect(await amount(/^300/)).toBeEnabled();
});

test('a French SIM whose days to register are over buys nothing', async () => {
  const store = await openScreen('hugo', ScreenMap.TopUpCreditScreen, { url });
  await screen.findByRole('radio', { checked: true });
  await buy();
  await untilAnswered();
  const { aemOffers, apiPurchase } = store.getState();
  const title = aemOffers.configJs.data.legalRegistration?.legalRegistrationPopupHeading ?? '';
  expect(screen.getByText(title)).toBeVisible();
  expect(apiPurchase.cart.data.items ?? []).toEqual([]);
});
