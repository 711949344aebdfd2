import { Config } from '@/common/config/config';
import { GET_TABS } from '@/common/constants/contentTypes';
import { FloatingMenuType } from '@/common/constants/markers';
import { JourneyName, StartJourneyTouchPoint } from '@/common/enums/journeys';
import { isAllowedTouchpointAnalytics } from '@/common/purchase/addOnEntryPoints';
import { generateTopUpPlanObject } from '@/common/purchase/topUpPlan';
import type { Dynamic } from '@/common/types/dynamic';
import { ExcommerceEntryPointsNames } from './logTypes';
import type { Product } from './products';
import { type ItemListContext, shopLoggers } from './shopLoggers';

/* Which products customers saw and chose, and where their journey began. Nothing here fails or makes anyone wait. */

type ListEvent = 'logViewItemList' | 'logSelectItem' | 'logViewItem';

/** Reports a list, each product with its place in it and where it was seen. An empty one is not reported. */
function logMarkedList(event: ListEvent, products: unknown, name: string, first?: string, entry?: string) {
  if (!Array.isArray(products) || !products.length) return;
  const context = {
    first_entry_point: first,
    entry_point: entry,
    item_list_id: name,
    item_list_name: name,
  } satisfies ItemListContext;
  const marked = products.map((product: Product, index) => ({
    ...product,
    region: Config.countryCode ?? '',
    entry_point: entry,
    item_list_id: name,
    index: String(index),
  }));
  shopLoggers[event](context, marked, name);
}

const namedList =
  (event: ListEvent) =>
  (products: unknown, listName = '', firstEntryPoint?: string, entryPoint?: string): void =>
    logMarkedList(event, products, listName, firstEntryPoint, entryPoint);

export const logViewItemListExpiredBundleFromAEM = namedList('logViewItemList');
export const logSelectItemExpiredBundleFromAEM = namedList('logSelectItem');
export const logViewItemBundleFromAEMGeneric = namedList('logViewItem');

/* Pages of the shop: offers in tabs */

const blocksOf = (page: Dynamic): Dynamic[] => (Array.isArray(page?.data?.array) ? page.data.array : []);

const tabsOf = (page: Dynamic): Dynamic => blocksOf(page).find((block) => block?.[':type'] === GET_TABS);

/** A tab's title, and its offers from the first of the blocks that has any. */
function findTabOffers(page: Dynamic, index: unknown, ...blockNames: string[]) {
  const tabs = tabsOf(page);
  const tab = typeof index === 'number' ? tabs?.[':items']?.[tabs[':itemsOrder']?.[index]] : undefined;
  const lists = blockNames.map((name) => tab?.[':items']?.[name]?.offers);
  return { title: tab?.['cq:panelTitle'] ?? '', offers: lists.find(Boolean) };
}

/** The shop's first tab has plans of 30 days, the others longer ones. */
export const entryPointOfTab = (index: number) =>
  index === 0 ? ExcommerceEntryPointsNames.SHOPNOW_30DAY : ExcommerceEntryPointsNames.SHOPNOW_12MONTH;

/** @param firstTabIndex The tab that the page was opened with. */
export function logTabViewItemListFromAEM(
  page: Dynamic,
  floatingMenuType: string | null | undefined,
  firstTabIndex: number | null | undefined,
  tabIndex: number | null | undefined,
  firstEntryPoint?: string,
  entryPoint?: string,
  skip?: boolean,
): void {
  const pageTitle = page?.data?.object?.header?.title;
  const isOtherMenu = floatingMenuType && floatingMenuType !== FloatingMenuType.Shop;
  if (skip || isOtherMenu || !pageTitle) return;
  if (typeof firstTabIndex !== 'number' || typeof tabIndex !== 'number') return;
  const { title, offers } = findTabOffers(page, tabIndex, 'detailedviewplans');
  logMarkedList(
    'logViewItemList',
    offers,
    `${pageTitle} ${title}`,
    firstEntryPoint || entryPointOfTab(firstTabIndex),
    entryPoint || entryPointOfTab(tabIndex),
  );
}

function logShopChoice(
  event: ListEvent,
  floatingMenuType: unknown,
  firstTabIndex: number,
  tabIndex: number,
  products: unknown,
  name: string,
) {
  if (floatingMenuType !== FloatingMenuType.Shop) return;
  logMarkedList(event, products, name, entryPointOfTab(firstTabIndex), entryPointOfTab(tabIndex));
}

export const logSelectItemFromAEM = (
  _page: Dynamic,
  floatingMenuType: string | null | undefined,
  firstTabIndex: number,
  tabIndex: number,
  products: unknown,
  listSuffix?: string | null,
): void => {
  const name = `Best Sim Only Deals ${listSuffix ?? ''}`;
  logShopChoice('logSelectItem', floatingMenuType, firstTabIndex, tabIndex, products, name);
};

export const logViewItemFromAEM = (
  floatingMenuType: string | null | undefined,
  firstTabIndex: number,
  tabIndex: number,
  products: unknown,
  listName = '',
): void => logShopChoice('logViewItem', floatingMenuType, firstTabIndex, tabIndex, products, listName);

/* Add-ons */

export function logTabViewItemAddOnsListFromAEM(
  page: Dynamic,
  touchPoint: string | null | undefined,
  tabIndex: number | null | undefined,
  firstEntryPoint?: string,
  entryPoint?: string,
): void {
  const pageTitle = page?.data?.data?.header?.title;
  if (!isAllowedTouchpointAnalytics(touchPoint) || !pageTitle) return;
  const { offers } = findTabOffers(page, tabIndex, 'detailedviewplans', 'detailedviewplans_co');
  logMarkedList('logViewItemList', offers, pageTitle, firstEntryPoint, entryPoint);
}

const addOnChoice =
  (event: ListEvent) =>
  (
    touchPoint: string | null | undefined,
    firstEntryPoint: string | undefined,
    entryPoint: string | undefined,
    products: unknown,
  ): void => {
    if (isAllowedTouchpointAnalytics(touchPoint))
      logMarkedList(event, products, 'Add Ons', firstEntryPoint, entryPoint);
  };

export const logSelectItemAddOnsFromAEM = addOnChoice('logSelectItem');
export const logViewItemAddOnsFromAEM = addOnChoice('logViewItem');

/** The place of the tab that a link to the add-ons names; null when the page has none of that name. */
export function getAddOnTabIndex(page: Dynamic, identifier: unknown): number | null {
  const { tabTheme, optionalTabConfigs } = tabsOf(page) ?? {};
  if (tabTheme !== 'addOnSelector' || !Array.isArray(optionalTabConfigs)) return null;
  if (typeof identifier !== 'string') return null;
  const index = optionalTabConfigs.findIndex((tab) => tab?.identifier === identifier);
  return index < 0 ? null : index;
}

/* Top-ups */

const TOP_UPS = 'Topups';
const topUpOf = (amount: string | number) => generateTopUpPlanObject(amount, false, 0);

export function logViewItemListGenerateTopUpPlans(
  amounts: (string | number)[] | null | undefined,
  firstEntryPoint?: string,
  entryPoint?: string,
): void {
  if (!Array.isArray(amounts)) return;
  logMarkedList('logViewItemList', amounts.map(topUpOf), TOP_UPS, firstEntryPoint, entryPoint);
}

export function logSelectItemGenerateTopUpPlan(
  amount: string | number | null | undefined,
  firstEntryPoint?: string,
  entryPoint?: string,
): void {
  if (!amount) return;
  logMarkedList('logSelectItem', [topUpOf(amount)], TOP_UPS, firstEntryPoint, entryPoint);
}

/* Entry points */

const { ShopNow, Dashboard } = StartJourneyTouchPoint;

const journeysFrom: Partial<Record<string, Partial<Record<string, string>>>> = {
  [ShopNow]: {
    [JourneyName.topup]: ExcommerceEntryPointsNames.SHOPNOW_TOPUP,
    [JourneyName.shopNowRoaming]: ExcommerceEntryPointsNames.SHOPNOW_ROAMING,
    [JourneyName.shopNowAddSim]: ExcommerceEntryPointsNames.SHOPNOW_ADDSIM,
  },
  [Dashboard]: {
    [JourneyName.dashboardRoamingBanner]: ExcommerceEntryPointsNames.DASHBOARD_ROAMING_BANNER,
    [JourneyName.dashboardRoamingButton]: ExcommerceEntryPointsNames.DASHBOARD_ROAMING_BUTTON,
    [JourneyName.dashboardRoamingTile]: ExcommerceEntryPointsNames.DASHBOARD_ROAMING_TILE,
    [JourneyName.dashboardAddSimBanner]: ExcommerceEntryPointsNames.DASHBOARD_ADDSIM_BANNER,
  },
};

/** Where a purchase began, as analytics calls it; empty when it isn't told apart. */
export const getExcomEntryPoint = (touchPoint?: string | null, journeyName?: string | null): string =>
  journeysFrom[touchPoint ?? '']?.[journeyName ?? ''] ?? '';
