import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { checkAppChannel } from '@/common/config/appChannel';
import { Config } from '@/common/config/config';
import { DK, FR } from '@/common/constants/countries';
import { AEM_VARIANTS } from '@/common/enums/content';
import { PRESELECTEDTAB } from '@/common/enums/plans';
import { removeNullItemsFromArray } from '@/common/format/values';
import type { OfferDetail } from '@/content/offerDetails';

export interface BottomCta {
  text?: string;
  /** "outline" for a frame in place of a filled shape. */
  style?: string;
  link?: string;
  appNavigationType?: string;
}

/** The block that sells add-ons and plans on the dashboard and in the empty basket. */
export interface UpsellContent {
  /** "secondary" is a list, all else a carousel. */
  variant?: string;
  emptyBasketText?: string;
  goBackText?: string;
  shopBuyLabel?: string;
  cartDescription?: string;

  // The tabs
  addOnTabLabel?: string;
  dataTabLabel?: string;
  plansTabLabel?: string;
  customerOffersTabLabel?: string;
  expandableAddOnsCardProps?: OfferDetail[];
  expandableSimPlanCardProps?: OfferDetail[];
  expandablePlanCardProps?: OfferDetail[];
  expandableCustomerOfferProps?: OfferDetail[];

  // The cards
  buyPlanLabel?: string;
  showDetailsLabel?: string;
  addToCartLabel?: string;
  productInformationButtonLabel?: string;
  hidePlanName?: boolean;
  hideAllowanceData?: boolean;
  hideValidity?: boolean;
  promotionBgColor?: string;
  showButtonTextColor?: string;
  buyPlanButtonBackgroundColor?: string;
  costTextColor?: string;
  allowanceTextColor?: string;

  // The list alone
  preSelectedTab?: string;
  hideBuyButton?: boolean;
  backgroundColor?: string;
  addOnTabBadgeText?: string;
  dataTabBadgeText?: string;
  plansTabBadgeText?: string;
  badgeBgColor?: string;
  badgeTextColor?: string;
  bottomCtas?: BottomCta[];
}

export interface UpsellTab {
  key: 'first_addon' | 'second_data' | 'third_plans' | 'four_plans';
  title?: string;
}

export const isListLayout = ({ variant }: UpsellContent) => variant === AEM_VARIANTS.secondary;

export function tabsOf({
  addOnTabLabel,
  dataTabLabel,
  plansTabLabel,
  customerOffersTabLabel,
}: UpsellContent) {
  const tabs: UpsellTab[] = [
    { key: 'second_data', title: dataTabLabel },
    { key: 'third_plans', title: plansTabLabel },
  ];
  if (addOnTabLabel) tabs.unshift({ key: 'first_addon', title: addOnTabLabel });
  if (customerOffersTabLabel && Config.countryCode === FR)
    tabs.push({ key: 'four_plans', title: customerOffersTabLabel });
  return tabs;
}

/** The place of the tab that is open at first. It goes by the number of tabs, not by what they hold. */
export function firstTabOf(content: UpsellContent): number {
  const { preSelectedTab } = content;
  if (!isListLayout(content)) return Config.countryCode === DK ? 1 : 0;
  if (!preSelectedTab) return 0;
  const isData = preSelectedTab === PRESELECTEDTAB.data;
  if (tabsOf(content).length === 2) return isData ? 0 : 1;
  if (isData) return 1;
  return preSelectedTab === PRESELECTEDTAB.addon ? 0 : 2;
}

/** The badges of the list's tabs, by place like the first tab. */
export function badgesOf(content: UpsellContent): (string | undefined)[] {
  const badges = [content.addOnTabBadgeText, content.dataTabBadgeText, content.plansTabBadgeText];
  return badges.slice(tabsOf(content).length > 2 ? 0 : 1).map((text) => text?.toUpperCase());
}

const offerFields = {
  first_addon: 'expandableAddOnsCardProps',
  second_data: 'expandableSimPlanCardProps',
  third_plans: 'expandablePlanCardProps',
  four_plans: 'expandableCustomerOfferProps',
} as const;

/** Offers for customers show whatever their channel; the others only where the app sells them. */
export function offersOfTab(key: UpsellTab['key'], content: UpsellContent): OfferDetail[] {
  const listed = content[offerFields[key]];
  const offers = (Array.isArray(listed) && removeNullItemsFromArray(listed)) || [];
  return key === 'four_plans' ? offers : checkAppChannel(offers);
}

const entryPoints: Partial<Record<UpsellTab['key'], string>> = {
  second_data: ExcommerceEntryPointsNames.DASHBOARD_SIMO_30DAY_TILE,
  third_plans: ExcommerceEntryPointsNames.DASHBOARD_SIMO_12MONTH_TILE,
};

/** What analytics is told of a tab: it follows plans alone. */
export function getOffersAndEntryPoint(key: UpsellTab['key'], content: UpsellContent) {
  const entryPoint = entryPoints[key] ?? '';
  return { offerArray: entryPoint ? offersOfTab(key, content) : [], entryPoint };
}

/** What an offer's validity is when nobody has filled in the number. */
const bareUnits = ['Days', 'Dni', 'Tage', 'Lună'];

export const validityOf = ({ validity = '' }: OfferDetail) =>
  validity && !bareUnits.includes(validity) ? validity : undefined;
