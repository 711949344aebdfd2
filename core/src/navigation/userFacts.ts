import { useEffect, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { UserTypeIdentifier } from '@/common/enums/users';
import { getNavigationData, type TabEntry } from '@/common/nav/appNavigation';
import { dashboardSnapshot, knownBillingType } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { selectIsPrepaidCustomer } from '@/state/purchase/prepaidCustomer';

/** What tabs and menus depend on. */
export interface UserFacts {
  country: string;
  isLoggedIn: boolean;
  isPrepaid: boolean;
  /** "PREPAID" or "POSTPAID" in any case, once it is known. */
  billingType?: string;
  planCount: number;
}

export function readUserFacts(state: RootState): UserFacts {
  return {
    country: Config.countryCode ?? '',
    isLoggedIn: state.oldReducer.userDetails?.type === UserTypeIdentifier.REGISTERED_USER,
    isPrepaid: selectIsPrepaidCustomer(state),
    billingType: knownBillingType(state),
    planCount: dashboardSnapshot(state)?.plans?.length ?? 0,
  };
}

/** Follows every change of the store, also of the country. */
export const useUserFacts = (): UserFacts => useSelector(readUserFacts, shallowEqual);

/** An account's first data say which menus its customer gets. Entries shown before would move under a finger. */
export const selectIsMenuUndecided = ({ oldReducer, apiUser }: RootState): boolean =>
  oldReducer.userDetails?.type === UserTypeIdentifier.REGISTERED_USER &&
  apiUser.dashboard.status === 'loading' &&
  !apiUser.dashboard.data.getDashboardData;

/** The tabs and menus that the content has for this customer. */
export interface NavigationItem {
  bottomNavigation?: TabEntry[];
  [field: string]: Dynamic;
}

/** @param preferDefault Leaves aside what the content has for contract customers. */
export const useNavigationItem = (preferDefault: boolean): NavigationItem | undefined =>
  useSelector(({ aemUser }: RootState) => getNavigationData(preferDefault, aemUser.appNavigation.dataArray));

/** By then the menus that most customers get are better than none. */
const LONGEST_WAIT = 5000;

/** The same for the menus: nothing while it is open which ones this customer gets. */
export function useMenus(isPrepaid: boolean): NavigationItem | undefined {
  const item = useNavigationItem(isPrepaid);
  const isUndecided = useSelector(selectIsMenuUndecided);
  const [isWaiting, setWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setWaiting(false), LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return isWaiting && isUndecided ? undefined : item;
}
