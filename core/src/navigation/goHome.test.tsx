import { findScreen, goTo, history, openScreen, type Visitor } from '@test/openScreen';
import { act, waitFor } from '@testing-library/react-native';
import { followLink } from '@/common/slots';
import { goHome, type RouteName } from './moveTo';
import { navigationRef } from './navigationRef';
import { ScreenMap, type ScreenName, TabMapping, type TabName } from './routes';

const { HomeScreen, DashboardScreen, CallSupportScreen } = ScreenMap;

test.each<[Visitor, TabName, first: ScreenName, home: ScreenName]>([
  ['freja', TabMapping.ProfileScreen, ScreenMap.UserProfileScreen, DashboardScreen],
  ['jonas', TabMapping.BILLSSCREEN, ScreenMap.BillDetailsScreen, DashboardScreen],
  ['emma', TabMapping.QuickToolScreen, ScreenMap.QuickFloatingMenuScreen, DashboardScreen],
  [{ guestIn: 'FR' }, TabMapping.Topup, ScreenMap.TopUpCreditScreen, HomeScreen],
])('%j goes home from %s, which is itself again afterwards', async (visitor, tab, first, home) => {
  await openScreen<RouteName>(visitor, tab);
  await findScreen(first);
  await goTo(CallSupportScreen);
  expect(history()).toEqual([first, CallSupportScreen]);
  await act(async () => goHome(navigationRef));
  expect(history()).toEqual([home]);
  await goTo<RouteName>(tab);
  await waitFor(() => expect(history()).toEqual([first]));
});

test.each<[Visitor, ScreenName]>([
  ['emma', DashboardScreen],
  [{ guestIn: 'DE' }, HomeScreen],
])('%j finds their home under a basket that a pop-up has opened', async (visitor, home) => {
  await openScreen(visitor, ScreenMap.WebViewScreen, { url: 'https://www.example.com' });
  await act(async () => followLink('', { appNavigationLink: 'order-details.html', reset: true }));
  // An empty one goes on to what there is to buy.
  await waitFor(() => expect(history().slice(0, 2)).toEqual([home, ScreenMap.OrderDetailScreen]));
});
