/*
 * Checks the helper that opens a screen for a customer or a guest: country, language and user have
 * to be right, and so does the page below. Another start in the same test has to clear what the
 * first one left in memory.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Config } from '@/common/config/config';
import { i18n } from '@/common/locales/i18n';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { ScreenMap } from '@/navigation/routes';
import { currentScreen, goBack, history, openScreen, type Visitor } from './openScreen';
import { giveFault } from './phone';

const { ContractsInformation, DashboardScreen, FloatingMenuScreen, HomeScreen, NetworkChangeScreen } =
  ScreenMap;

test.each<[Visitor, country: string, user: object | undefined, below: string]>([
  ['emma', 'GB', { phone: '447700900101', planType: 'prepaid', crmId: expect.any(String) }, DashboardScreen],
  ['jonas', 'DE', { phone: '4915510010001', planType: 'postpaid' }, DashboardScreen],
  [{ guestIn: 'FR' }, 'FR', undefined, HomeScreen],
  ['noah', 'GB', { phone: 'NO NUMBER' }, expect.any(String)],
])('%j finds the screen after a start in %s', async (visitor, country, user, below) => {
  const store = await openScreen(visitor, NetworkChangeScreen);
  await screen.findByText('Faster from now on');
  expect([Config.countryCode, i18n.language]).toEqual([country, 'en']);
  // A guest has no user, and `user &&` then compares with undefined itself. For the others the
  // named fields must match, and further ones may be there.
  expect(store.getState().oldReducer.userDetails).toEqual(user && expect.objectContaining(user));
  await goBack();
  expect(currentScreen().name).toEqual(below);
});

test('a screen opens in the tab that has it, and not for somebody without that tab', async () => {
  await openScreen('jonas', ContractsInformation, undefined, { language: 'de' });
  // The menu lies below the contracts, because they open in its tab; Mehr is the name of that tab
  // in German.
  expect(history()).toEqual([FloatingMenuScreen, ContractsInformation]);
  screen.getByRole('tab', { name: 'Mehr', selected: true });
  await expect(openScreen({ guestIn: 'GB' }, ScreenMap.RetentionPromoScreen)).rejects.toThrow('has no tab');
});

test('a start finds nothing of the one before, and leaves a fault to the screen', async () => {
  await openScreen('emma', NetworkChangeScreen);
  await screen.findByText('Faster from now on');
  TemporaryMemory.getInstance().setPaymentOpeningState(true);

  await openScreen('emma', NetworkChangeScreen, undefined, {
    // The fault strikes once, so the first load of the page fails and Try again gets through.
    before: () => giveFault({ match: '.model.json', kind: 'error', status: 500, times: 1 }),
  });
  expect(TemporaryMemory.getInstance().getPaymentOpeningState()).toEqual({});
  await fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Faster from now on');
});
