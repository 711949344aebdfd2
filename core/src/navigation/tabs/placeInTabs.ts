import { GB } from '@/common/constants/countries';
import { getNavigationData } from '@/common/nav/appNavigation';
import { getState } from '@/common/store/stateAccess';
import type { RouteName } from '@/navigation/moveTo';
import { ScreenMap, type ScreenName, TabMapping, type TabName } from '@/navigation/routes';
import { type Place, routeTable } from '@/navigation/routeTable';
import { readUserFacts } from '@/navigation/userFacts';
import { getSecondaryTab, screenOfTab, type Tab, tabsFor } from './tabRules';

const { HomeScreen, DashboardScreen } = ScreenMap;

const placesOf = Object.fromEntries(
  Object.entries(ScreenMap).map(([key, name]) => [name, routeTable[key as keyof typeof ScreenMap].places]),
);

const isTab = (name: RouteName): name is Tab => name in screenOfTab;

/**
 * Where a route is that the asking page can't reach: a tab by itself, or the screen of a tab that this customer
 * doesn't have, or the tab whose pages include a screen. Both names of home lead to the first page of whoever asks.
 */
export function placeInTabs(name: RouteName): { tab?: TabName; screen?: ScreenName } {
  const state = getState();
  const customer = readUserFacts(state);
  const preferDefault = customer.country === GB || customer.isPrepaid;
  const item = getNavigationData(preferDefault, state.aemUser.appNavigation.dataArray);
  const tabs = tabsFor(customer, item?.bottomNavigation);
  if (isTab(name)) return tabs.includes(name) ? { tab: name } : { screen: screenOfTab[name] };
  if (name === HomeScreen || name === DashboardScreen) {
    return { tab: TabMapping.RoVeririScreen, screen: customer.isLoggedIn ? DashboardScreen : HomeScreen };
  }

  const second = getSecondaryTab(customer);
  const stacks: [TabName | undefined, Place][] = [
    [TabMapping.RoVeririScreen, customer.isLoggedIn ? 'D' : 'H'],
    [second && tabs.includes(second) ? second : undefined, 'C'],
    [TabMapping.MoreScreen, 'M'],
    [TabMapping.QuickToolScreen, 'S'],
  ];
  const tab = stacks.find(([tab, place]) => tab && placesOf[name]?.includes(place))?.[0];
  return tab ? { tab, screen: name as ScreenName } : {};
}
