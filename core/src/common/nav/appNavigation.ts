import { GET_APP_NAVIGATION } from '@/common/constants/startContentTypes';
import { getAemPageName } from '@/common/links/contentAddress';
import { knownBillingType } from '@/common/store/dashboard';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';

/** A tab, as the content describes it. */
export interface TabEntry {
  appNavigationLink: string;
  label?: string;
  icon?: string;
  url?: string;
}

/** An icon of the header. */
export interface HeaderIcon {
  icon?: string;
  link?: string;
  appNavigationType?: string;
  iconAltText?: string;
  animationIcon?: string;
}

/** The tabs and menus that a customer gets: contract customers have their own, where the content has one. */
export function getNavigationData(preferDefault: boolean, components?: Dynamic[] | null): Dynamic {
  const variants = components?.filter((component) => component?.[':type'] === GET_APP_NAVIGATION) ?? [];
  const variantFor = (audience: string) =>
    variants.find(({ showUserType }) => showUserType?.includes(audience));
  const forContract = !preferDefault && knownBillingType(getState()) && variantFor('postpaid');
  // Where none is for all, one that names nobody serves: else the app would have no menus.
  return forContract || variantFor('') || variants.find(({ showUserType }) => !showUserType?.length);
}

export const getBottomTabItem = (link: string, navigation: Dynamic): TabEntry | null =>
  navigation?.bottomNavigation?.findLast((tab: TabEntry) => tab.appNavigationLink === link) ?? null;

export function checkIfTabExists(link: string): boolean {
  const pages = getState().aemUser?.appNavigation?.data;
  return getBottomTabItem(link, pages?.[GET_APP_NAVIGATION]) !== null;
}

/** The header's icons from the navigation content, else the others given. */
export function mapAppNavHeaderContent<Fallback>(
  entries: Dynamic,
  fallback: Fallback,
): HeaderIcon[] | Fallback {
  if (!Array.isArray(entries) || entries.length === 0) return fallback;
  return entries.map(({ icon, url, appNavigationLink, accessibilityId, animationIcon }) => {
    const fields = {
      icon,
      link: url,
      appNavigationType: appNavigationLink,
      iconAltText: accessibilityId,
      animationIcon,
    };
    return Object.fromEntries(Object.entries(fields).filter(([, value]) => value));
  });
}

/** The link value that the content gives a page, looked for in all its menus. */
export function getAppNavigationLinkByUrl(address: string, content: Dynamic): string | undefined {
  const page = getAemPageName(address);
  const search = (node: Dynamic): string | undefined => {
    if (!node || typeof node !== 'object') return undefined;
    if (node.appNavigationLink && getAemPageName(node.url) === page) return node.appNavigationLink;
    for (const child of Object.values(node)) {
      const found = search(child);
      if (found) return found;
    }
    return undefined;
  };
  return page ? search(content) : undefined;
}
