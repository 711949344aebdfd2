import { Config } from '@/common/config/config';
import { GB, NL } from '@/common/constants/countries';
import { selectedTab } from '@/common/slots';
import { getDashboard, knownBillingType } from '@/common/store/dashboard';
import { getState } from '@/common/store/stateAccess';
import { isPrepaidType } from '@/common/user/planType';
import { isUserLoggedIn } from '@/common/user/userState';
import type { Navigation } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, TabMapping } from '@/navigation/routes';

/** What each country sells on the second tab to those who have no plan yet. */
const planShop = () => {
  if (Config.countryCode === NL) return ScreenMap.PostPaidScreenNL;
  return Config.countryCode === GB ? ScreenMap.RewardsScreen : ScreenMap.PostPaidScreen;
};

function secondTab() {
  if (!isUserLoggedIn()) return planShop();
  if (isPrepaidType(knownBillingType(getState()))) return ScreenMap.AddOnScreen;
  return getDashboard().plans?.length ? ScreenMap.UsageDetailsScreen : planShop();
}

const firstScreens = [
  () => (isUserLoggedIn() ? ScreenMap.DashboardScreen : ScreenMap.HomeScreen),
  secondTab,
  () => ScreenMap.QuickFloatingMenuScreen,
  () => TabMapping.HelpScreen,
  () => ScreenMap.FloatingMenuScreen,
] as const;

/** The first screen of the selected tab. */
export const getInitialTabScreenName = () => (firstScreens[selectedTab() ?? 0] ?? firstScreens[0])();

type Navigator = Pick<Navigation, 'getState'>;

export const getCurrentScreenName = (navigator: Navigator): string | undefined => {
  const state = navigator.getState();
  return state?.routes[state.index]?.name;
};

/** The screen that the current one was opened from. */
export const getPreviousRouteFromState = (navigator: Navigator) => navigator.getState()?.routes.at(-2);

/** The screen that the customer sees. */
export const getCurrentNavigationRoute = (container = navigationRef): string =>
  container.current?.getCurrentRoute()?.name || 'Unknown';
