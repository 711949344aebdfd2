import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type NavigationProp, type ParamListBase, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { GB } from '@/common/constants/countries';
import type { RootState } from '@/common/store/stateAccess';
import { noParameters } from '@/navigation/stacks';
import { useDeepLinks } from '@/navigation/useDeepLinks';
import { useNavigationItem, useUserFacts } from '@/navigation/userFacts';
import { TabBar1 } from './TabBar1';
import { type Tab, tabsFor } from './tabRules';
import { isSinglePage, tabScreen } from './tabScreens';
import { useTabContent } from './useTabContent';

const Tabs = createBottomTabNavigator<Record<string, object | undefined>>();

/** Draws a tab's page while the tab is selected: it begins anew each time. */
function WhileSelected({ tab, children }: { tab: string; children: ReactNode }) {
  const selected = useNavigationState(({ routes, index }) => routes[index]?.name);
  return selected === tab ? children : null;
}

/** The tabs of the app, which differ by country, customer and content. */
export function BottomTabRouter({ navigation }: { navigation: NavigationProp<ParamListBase> }) {
  const customer = useUserFacts();
  const aemContent = useNavigationItem(customer.country === GB || customer.isPrepaid);
  const shopModal = useSelector(({ oldReducer }: RootState) => oldReducer.showShopModal);
  const entries = aemContent?.bottomNavigation;
  useTabContent(customer);
  useDeepLinks(navigation);

  const screenOf = (tab: Tab) => (
    <Tabs.Screen
      key={tab}
      name={tab}
      component={tabScreen(tab, customer)}
      initialParams={tab === 'PHONESSCREEN' ? { url: entries?.[1]?.url } : noParameters}
      layout={
        isSinglePage(tab) ? ({ children }) => <WhileSelected tab={tab}>{children}</WhileSelected> : undefined
      }
    />
  );
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(bar) => <TabBar1 {...bar} shopModal={shopModal} aemContent={aemContent} />}
    >
      {tabsFor(customer, entries).map(screenOf)}
    </Tabs.Navigator>
  );
}
