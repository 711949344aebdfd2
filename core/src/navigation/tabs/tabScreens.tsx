import type { ComponentType } from 'react';
import { NL } from '@/common/constants/countries';
import { ScreenMap, type ScreenName, TabMapping } from '@/navigation/routes';
import {
  CommonStacks,
  DashboardStack1,
  HomeStack1,
  MoreStack1,
  ShopStack1,
  screens,
} from '@/navigation/stacks';
import type { UserFacts } from '@/navigation/userFacts';
import { screenOfTab, type Tab } from './tabRules';

/** Tabs of one page, with no others on top of it. */
const singlePages: readonly Tab[] = [
  TabMapping.HelpScreen,
  TabMapping.RewardsScreen,
  TabMapping.FeedbackScreen,
  TabMapping.FeedbackScreen1,
  TabMapping.REFERANDEARN,
  TabMapping.PhonesScreen,
];

export const isSinglePage = (tab: Tab): boolean => singlePages.includes(tab);

const stackFrom = (name: ScreenName) => () => <CommonStacks name={name} />;

const components = {
  ...(Object.fromEntries(
    Object.entries(screenOfTab).map(([tab, name]): [string, ComponentType] => [
      tab,
      singlePages.includes(tab as Tab) ? screens[name] : stackFrom(name),
    ]),
  ) as Record<Tab, ComponentType>),
  [TabMapping.ActivePlansScreen]: screens[ScreenMap.DashboardScreen],
  [TabMapping.QuickToolScreen]: ShopStack1,
  [TabMapping.MoreScreen]: MoreStack1,
};

const dutchPlans = stackFrom(ScreenMap.PostPaidScreenNL);

/** What a tab shows. */
export function tabScreen(tab: Tab, { isLoggedIn, country }: UserFacts): ComponentType {
  if (tab === TabMapping.RoVeririScreen) return isLoggedIn ? DashboardStack1 : HomeStack1;
  if (tab === TabMapping.SimOnlyScreen && country === NL) return dutchPlans;
  return components[tab];
}
