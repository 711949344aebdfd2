import { GB } from '@/common/constants/countries';
import { PHONES_PAGE } from '@/common/constants/navigationLinks';
import { AppNavigationType } from '@/common/enums/content';
import type { TabEntry } from '@/common/nav/appNavigation';
import { ScreenMap, type ScreenName, TabMapping, type TabName } from '@/navigation/routes';
import type { UserFacts } from '@/navigation/userFacts';

/** A tab's name. "HOME" is that of the page which holds the tabs. */
export type Tab = Exclude<TabName, typeof TabMapping.HomeScreen>;

const {
  ActivePlansScreen: activePlans,
  AddOnScreen: addOns,
  BILLSSCREEN: bills,
  INVOICES: invoices,
  ProfileScreen: profile,
  RoamingRateFinderScreen: roaming,
  SimOnlyScreen: simOnly,
  Topup: topUp,
  UsageHistoryScreen: usage,
} = TabMapping;

const hasContract = ({ isLoggedIn, isPrepaid, billingType }: UserFacts) =>
  isLoggedIn && !isPrepaid && !!billingType;
const hasPlans = ({ isLoggedIn, planCount }: UserFacts) => isLoggedIn && planCount > 0;

const secondTabs: Record<string, (customer: UserFacts) => Tab | undefined> = {
  GB: (customer) => (hasContract(customer) && hasPlans(customer) ? usage : undefined),
  FR: () => topUp,
  DK: () => profile,
  DE: (customer) => {
    if (!customer.isLoggedIn) return simOnly;
    return hasContract(customer) ? bills : roaming;
  },
  NL: (customer) => {
    if (hasContract(customer)) return invoices;
    return customer.isPrepaid || !hasPlans(customer) ? simOnly : activePlans;
  },
};

function secondTabElsewhere(customer: UserFacts) {
  if (customer.isLoggedIn && customer.isPrepaid) return addOns;
  if (!hasPlans(customer)) return simOnly;
  return hasContract(customer) ? usage : activePlans;
}

/** The tab beside the first, which shows what this customer needs most. */
export const getSecondaryTab = (customer: UserFacts): Tab | undefined =>
  (secondTabs[customer.country] ?? secondTabElsewhere)(customer);

const FEEDBACK = 'feedback';

/** The tabs of a customer, in their order. The content may choose the second and the fourth. */
export function tabsFor(customer: UserFacts, entries: TabEntry[] = []): Tab[] {
  const linkAt = (index: number) => entries[index]?.appNavigationLink;
  const second = () => {
    if (linkAt(1) === FEEDBACK) return [TabMapping.FeedbackScreen];
    if (linkAt(1) === PHONES_PAGE) return [TabMapping.PhonesScreen];
    return [getSecondaryTab(customer), customer.country === GB ? TabMapping.RewardsScreen : undefined];
  };
  const fourth = () => {
    if (linkAt(3) === FEEDBACK) return TabMapping.FeedbackScreen1;
    const refers = entries.some((entry) => entry.appNavigationLink === AppNavigationType.ReferAndEarn);
    return refers ? TabMapping.REFERANDEARN : TabMapping.HelpScreen;
  };
  const { RoVeririScreen, QuickToolScreen, MoreScreen } = TabMapping;
  return [RoVeririScreen, ...second(), QuickToolScreen, fourth(), MoreScreen].filter(
    (tab) => tab !== undefined,
  );
}

/** The screen that a tab begins with; the first tab has another for guests, and the Netherlands for plans. */
export const screenOfTab = {
  ROVERIRI: ScreenMap.DashboardScreen,
  ACTIVEPLANS: ScreenMap.DashboardScreen,
  ADDONS: ScreenMap.AddOnScreen,
  ROAMINGRATEFINDER: ScreenMap.RoamingRateFinderScreen,
  SIMONLY: ScreenMap.PostPaidScreen,
  USAGEHISTORY: ScreenMap.UsageDetailsScreen,
  HELP: ScreenMap.HelpScreen,
  QUICKTOOL: ScreenMap.QuickFloatingMenuScreen,
  MORE: ScreenMap.FloatingMenuScreen,
  PROFILE: ScreenMap.UserProfileScreen,
  TOPUP: ScreenMap.TopUpCreditScreen,
  INVOICES: ScreenMap.BillDetailsScreen,
  REWARDS: ScreenMap.RewardsScreen,
  FEEDBACK: ScreenMap.FeedbackScreen,
  FEEDBACK1: ScreenMap.FeedbackScreen,
  REFERANDEARN: ScreenMap.ReferAndEarnScreen,
  PHONESSCREEN: ScreenMap.PhonesScreen,
  BILLSSCREEN: ScreenMap.BillDetailsScreen,
} as const satisfies Record<Tab, ScreenName>;

const fixedPlaces: Partial<Record<Tab, number>> = {
  ROVERIRI: 0,
  QUICKTOOL: 2,
  HELP: 3,
  FEEDBACK1: 3,
  REFERANDEARN: 3,
  MORE: 4,
};

/** A tab's place from 0 to 4. Two tabs may share the second one. */
export const positionOf = (tab: Tab): number => fixedPlaces[tab] ?? 1;
