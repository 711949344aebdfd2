import type { NavigationState } from '@react-navigation/native';
import { createAppStore } from '@test/store';
import { inCountry } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import { updateUser } from '@/gateway/store/oldActions';
import { placeOf } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap, TabMapping } from '@/navigation/routes';
import { routesIn } from '@/navigation/stacks';
import { placeInTabs } from '@/navigation/tabs/placeInTabs';
import { tabsFor } from '@/navigation/tabs/tabRules';
import { readUserFacts } from '@/navigation/userFacts';
import { AEMNavigationManager } from './AEMNavigationManager';
import { linkTable, stepFor } from './linkTable';

const navigator = (type: string, routeNames: string[], routes: object[], index = 0) =>
  ({ key: `${type} of ${routeNames[0]}`, type, routeNames, routes, index }) as unknown as NavigationState;

const { RoVeririScreen, MoreScreen, QuickToolScreen } = TabMapping;

/** The app with a tab open, as the navigation library keeps it. */
function stateIn(open: string, tabs: string[], isLoggedIn: boolean) {
  const first = isLoggedIn ? 'D' : 'H';
  const pages = routesIn(open === RoVeririScreen ? first : open === MoreScreen ? 'M' : 'S');
  const stack = navigator('stack', pages, [{ name: pages[0] }]);
  const routes = tabs.map((name) => ({ name, state: name === open ? stack : undefined }));
  const around = navigator('tab', tabs, routes, tabs.indexOf(open));
  const over = [...routesIn('R'), ScreenMap.HomeScreen, ScreenMap.DashboardScreen];
  return navigator('stack', over, [{ name: ScreenMap.DashboardScreen, state: around }]);
}

/** The first tab of a guest lacks this page, and no other navigator has it. */
const forCustomersOnly = ['retention-promo', 'retention_promo'];

test.each<[Country, string | undefined]>([
  ['GB', 'PREPAID'],
  ['DE', 'POSTPAID'],
  ['NL', 'POSTPAID'],
  ['FR', undefined],
  ['DK', 'PREPAID'],
])('in %s every link opens its page from every tab, for a customer (%s) or a guest', (country, billing) => {
  inCountry(country);
  const store = createAppStore();
  if (billing) store.dispatch(updateUser({ type: 'registeredUser', planType: billing.toLowerCase() }));
  placeOf.fill(placeInTabs);
  const tabs = tabsFor(readUserFacts(store.getState()));
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue(undefined);

  const dead: string[] = [];
  for (const open of [RoVeririScreen, QuickToolScreen, MoreScreen]) {
    jest.spyOn(navigationRef, 'getRootState').mockReturnValue(stateIn(open, tabs, Boolean(billing)));
    for (const reset of [false, true]) {
      for (const appNavigationLink of Object.keys(linkTable)) {
        const params = { appNavigationLink };
        const flags = { reset, isNotification: false, isStandaloneEntry: false, isInboxNotification: false };
        const step = stepFor({ offerUrl: '/en/page.html', params, country, ...flags });
        if (!step || 'outside' in step) continue;
        if (!billing && forCustomersOnly.includes(appNavigationLink)) continue;
        dispatch.mockClear();
        AEMNavigationManager.getInstance().navigate('/en/page.html', navigationRef, params, reset);
        jest.runAllTimers();
        if (!dispatch.mock.calls.length) dead.push(`${appNavigationLink} from ${open}`);
      }
    }
  }
  expect(dead).toEqual([]);
  jest.useRealTimers();
  jest.restoreAllMocks();
});
