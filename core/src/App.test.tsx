import type { NavigationAction } from '@react-navigation/native';
import { add, offers } from '@test/checkout';
import { currentScreen, findScreen, goBack, goTo, openScreen, startApp } from '@test/openScreen';
import { signInAs } from '@test/phone';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { updateUser } from '@/gateway/store/oldActions';
import { goHome, moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { crashReports } from '@/platform/vendors/crashReports';

const route = () => currentScreen().name;
const tabs = () => screen.getAllByTestId(/^navigationMenuButton/);
const names = () => tabs().map((tab) => tab.props['aria-label'] ?? tab.props.accessibilityLabel);
const selected = () => tabs().find((tab) => tab.props.accessibilityState?.selected)?.props.accessibilityLabel;
const go = (run: () => unknown) => act(async () => run());

test('a customer finds every page, from wherever they are', async () => {
  await signInAs('emma');
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue('http://localhost:4400/gb/en/help.html');
  const store = await startApp();

  // The link that opened the app waits for the dashboard.
  await findScreen(ScreenMap.HelpScreen);
  expect(store.getState().oldReducer.isLoadingDeeplink).toBe(false);
  await goBack();
  expect(route()).toBe(ScreenMap.DashboardScreen);
  expect(names()).toEqual(['My Tuvora', 'Rewards', 'Shop', 'Help', 'More']);

  // In the tab that has it, when the asking one hasn't.
  await goTo(ScreenMap.ContractsInformation);
  expect([selected(), route()]).toEqual(['More', ScreenMap.ContractsInformation]);
  await goBack();
  expect([selected(), route()]).toEqual(['More', ScreenMap.FloatingMenuScreen]);

  // Over the tabs, and back to one of them.
  await goTo(ScreenMap.WebViewScreen, { url: '' });
  await go(() => goHome(navigationRef));
  expect([selected(), route()]).toEqual(['My Tuvora', ScreenMap.DashboardScreen]);

  // A tab that this customer doesn't have is a page of its own.
  await goTo(TabMapping.PhonesScreen);
  expect(route()).toBe(ScreenMap.PhonesScreen);

  // Two quick presses open one page.
  await go(() => goHome(navigationRef));
  const press = () => moveTo(navigationRef, 'push', ScreenMap.ProductsScreen, { OfferUrl: '' });
  await go(() => [press(), press()]);
  await goBack();
  expect(route()).toBe(ScreenMap.DashboardScreen);

  // A pressed tab begins with its first page.
  await fireEvent.press(screen.getByRole('tab', { name: 'My Tuvora' }));
  expect(route()).toBe(ScreenMap.DashboardScreen);
});

test('a covered page that goes back leaves the one that covers it', async () => {
  await openScreen('emma', ScreenMap.WebViewScreen, { url: '' });
  const root = () => navigationRef.getRootState();
  const source = root()?.routes.at(-1)?.key;
  const covered = {
    getState: root,
    dispatch: (action: NavigationAction) => navigationRef.dispatch({ source, ...action }),
    isFocused: () => root()?.routes.at(-1)?.key === source,
  };
  await goTo(ScreenMap.LoginScreen);
  await go(() => moveTo(covered, 'back'));
  expect(route()).toBe(ScreenMap.LoginScreen);
  await goBack();
  expect(route()).toBe(ScreenMap.DashboardScreen);
});

test('a guest who signs in on the way through an order stays on their page', async () => {
  const store = await startApp();
  await fireEvent.press(await screen.findByText('Get started'));
  await findScreen(ScreenMap.WelcomeScreen);
  await go(() => goHome(navigationRef));
  await screen.findByRole('tab', { name: 'My Tuvora' });
  expect(route()).toBe(ScreenMap.HomeScreen);
  await go(() => add(offers.britishPlan));
  await goTo(ScreenMap.OrderDetailScreen);
  await goTo(ScreenMap.LoginScreen);
  await signInAs('emma');
  await go(() => store.dispatch(updateUser({ type: 'registeredUser', phone: '447700900101' })));
  expect(route()).toBe(ScreenMap.LoginScreen);
  await goBack();
  expect(route()).toBe(ScreenMap.OrderDetailScreen);
  await goBack();
  expect(route()).toBe(ScreenMap.DashboardScreen);
});

test.each([
  ['a customer', 'emma'],
  ['a guest', { guestIn: 'GB' } as const],
])(
  'no page fails for %s for want of what its opener usually says',
  async (_, visitor) => {
    await openScreen(visitor, ScreenMap.HomeScreen);
    // Feedback opens outside the app.
    jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    const uncaught = jest.spyOn(crashReports, 'log');
    const failed: string[] = [];
    for (const page of Object.values(ScreenMap)) {
      await goTo(page);
      // Long enough for the first answers.
      await go(() => new Promise((done) => setTimeout(done, 30)));
      if (uncaught.mock.calls.length) failed.push(page);
      uncaught.mockClear();
    }
    expect(failed).toEqual([]);
  },
  400_000,
);
