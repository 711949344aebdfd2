import { receivePush } from '@test/device/expo-notifications';
import { currentScreen, findScreen, goBack, goTo, logIn, openScreen } from '@test/openScreen';
import { act } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { configureChannelAndToken } from '@/common/push/pushMessages';
import { signOut } from '@/common/slots';
import { goHome } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';

const { DashboardScreen, HelpScreen, OrderHistoryScreen, RetentionPromoScreen } = ScreenMap;

const receive = (type: string, tapped = false) =>
  act(async () => receivePush({ title: 'For you', data: { type } }, { tapped }));
beforeEach(() => {
  AppState.currentState = 'active';
});

/** The dashboard takes a second to open a message. */
const untilRouted = () => act(() => new Promise((resolve) => setTimeout(resolve, 1300)));

test('an offer that nobody has tapped leaves the customer where they are, and opens at the dashboard', async () => {
  await openScreen('emma', HelpScreen);
  await configureChannelAndToken();
  await receive('retention-promo');
  await untilRouted();
  expect(currentScreen().name).toBe(HelpScreen);

  await goTo(DashboardScreen);
  await goTo(HelpScreen);
  await untilRouted();
  expect(currentScreen().name).toBe(HelpScreen);

  await goTo(DashboardScreen);
  await findScreen(RetentionPromoScreen);
  await goBack();
  await untilRouted();
  expect(currentScreen().name).toBe(DashboardScreen);
});

test('a tapped message opens wherever the customer is, and no offer takes its place', async () => {
  await openScreen('emma', HelpScreen);
  await receive('payment_history', true);
  await receive('retention-promo');
  await findScreen(OrderHistoryScreen);
});

test('an offer is not for whoever signs in next', async () => {
  await openScreen('emma', HelpScreen);
  await receive('retention-promo');
  await act(() => signOut());
  await logIn('louis');
  await act(async () => goHome(navigationRef));
  await untilRouted();
  expect(currentScreen().name).toBe(DashboardScreen);
});
