import { useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { GET_APP_NAVIGATION, GET_PREPAID_HEADER_LIST } from '@/common/constants/contentTypes';
import { GB } from '@/common/constants/countries';
import { FMVNO_FREE_SIM, PlanIds } from '@/common/enums/plans';
import { type HeaderIcon, mapAppNavHeaderContent } from '@/common/nav/appNavigation';
import type { RootState } from '@/common/store/stateAccess';
import { useConfigJs } from '@/content/configJs';

/* What the header shows of the app's state. */

/** What the dashboard's content says of the header's search. */
export const selectHeaderBlock = (
  state: RootState,
): { hideSearch?: boolean; search?: { searchPlaceholder?: string } } | undefined =>
  state.aemOffers.roVeririDashboard.data?.[GET_PREPAID_HEADER_LIST];

/** A SIM that is being replaced is an order of its own. */
const selectCartCount = ({ apiMinor, apiPurchase }: RootState): number =>
  apiMinor.addSimSwapProduct.data?.addSimSwapProduct ? 1 : (apiPurchase.cart.data?.offerDetails?.length ?? 0);

/** The free SIM of a migration is ordered in a journey of its own, not from the cart. Credit beside it is. */
const selectIsMigrationAlone = ({ apiPurchase }: RootState): boolean => {
  const items = apiPurchase.cart.data?.items ?? [];
  const isOfMigration = ({ product }: (typeof items)[number]) =>
    product?.sku === PlanIds.FREESIM_PLANID && product?.flow === FMVNO_FREE_SIM.FMVNO_FLOW;
  return items.length > 0 && items.every(isOfMigration);
};

export function useCartFacts() {
  const count = useSelector(selectCartCount);
  const isMigrationAlone = useSelector(selectIsMigrationAlone);
  const isHiddenWhenEmpty = useSelector(() => Config.countryCode === GB);
  return { count, isShown: !isMigrationAlone && (count > 0 || !isHiddenWhenEmpty) };
}

const NO_ICONS: readonly HeaderIcon[] = [];

/** The icons that the content gives the header, by what they are for. */
export function useHeaderIcons() {
  const icons: readonly HeaderIcon[] = useConfigJs((config) => config.appHeader) ?? NO_ICONS;
  const hasList = useConfigJs((config) => Boolean(config.appFeatureFlags?.showAppHeaderFromAppNav));
  const entries = useSelector(
    (state: RootState) => state.aemUser.appNavigation.data?.[GET_APP_NAVIGATION]?.headerNavigation,
  );
  // Bell and cart have buttons of their own.
  const [help, bell, cart, ...more] = icons;
  const ownLinks = (hasList ? [help, ...more] : [help]).filter((link): link is HeaderIcon =>
    Boolean(link?.icon),
  );
  const links = hasList ? mapAppNavHeaderContent(entries, ownLinks) : ownLinks;
  return { links, isList: hasList, bell, cart };
}
