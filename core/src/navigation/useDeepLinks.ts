import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import { ADD_ON_LINK, REWARDS_PAGE } from '@/common/constants/navigationLinks';
import { wait } from '@/common/device/retries';
import { RetentionStatus } from '@/common/enums/users';
import { removeDomainFromUrl } from '@/common/links/contentAddress';
import { withCampaignOnly } from '@/common/links/linkParameters';
import { getContentLanguage } from '@/common/locales/language';
import { extractScreenTypeFromURL } from '@/common/nav/deepLinks';
import { getCurrentNavigationRoute, getCurrentScreenName } from '@/common/nav/routes';
import {
  getIsLastMonthBeforeRetentionPromo,
  getIsRetentionPromoActive,
} from '@/common/purchase/retentionPromo';
import { isDashboardLoaded } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import { useConfigJs } from '@/content/configJs';
import type { RetentionDetails } from '@/gateway/graphql/documents/contracts';
import { setAlreadyOpenedDeeplink, setIsLoadingDeeplink } from '@/gateway/store/oldActions';
import { canOpenLink, onLink } from '@/platform/links';
import { getRententionDetailsRequest } from '@/state/apiUser';
import { dunningGate } from '@/state/purchase/dunningGate';
import { useLastOutcome } from '@/state/requests/useLastOutcome';
import { AEMNavigationManager } from './links/AEMNavigationManager';
import { navigationRef } from './navigationRef';
import { takeOpeningLink } from './openingLink';
import { ScreenMap } from './routes';

/** The dashboard settles before another page opens over it. */
const BEFORE_OPENING = 1000;
/** How long the dashboard hides behind its loader for a link that leads nowhere yet. */
const LONGEST_WAIT = 15_000;

/** The page of an address in the customer's own language, whichever language the address is in. */
const inOwnLanguage = async (address: string): Promise<string> =>
  `/${await getContentLanguage()}/${removeDomainFromUrl(address).slice('/en/'.length)}`;

/** Why the customer can't change plans now, if so: the promotion of a renewed contract runs, or begins soon. */
function planChangeMessage(retention: RetentionDetails | undefined, { aemOffers }: RootState): string {
  const texts = aemOffers.roVeririDashboard.data?.[GET_DASHBOARD_PLANS];
  const { startsOn = '', endsOn = '' } = retention?.retentionPromo ?? {};
  const [start, end, now] = [Date.parse(startsOn), Date.parse(endsOn), Date.now()];
  const isActive = retention?.status === RetentionStatus.active;
  const isLastMonth = getIsLastMonthBeforeRetentionPromo(isActive, start, now);
  if (isLastMonth && texts?.cantChangePlanLastMonthMessage) return texts.cantChangePlanLastMonthMessage;
  return (
    (getIsRetentionPromoActive(isActive, start, end, now) && texts?.cantChangePlanActivePromoMessage) || ''
  );
}

const watchPages = (onChange: () => void) => navigationRef.addListener('state', onChange);
/** Whoever has signed in to buy is in the checkout, and no link leads them away from there. */
const isDashboardOpen = () => getCurrentNavigationRoute() === ScreenMap.DashboardScreen;

/**
 * Follows addresses of the website that open the app, or reach it while it runs, to the pages that the app has for
 * them. An address waits until a customer is signed in, the content says where it leads, and it is known that they
 * owe no bill.
 */
export function useDeepLinks(navigation: NavigationProp<ParamListBase>) {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const [pending, setPending] = useState('');
  const pages = useConfigJs((config) => config.deepLinkAppNavigations);
  const isLoading = useSelector(({ oldReducer }: RootState) => oldReducer.isLoadingDeeplink);
  const isLoggedIn = useSelector(() => isUserLoggedIn());
  const dashboardStatus = useSelector(({ apiUser }: RootState) => apiUser.dashboard.status);
  const gate = useSelector(dunningGate);
  const msisdn = useSelector(({ oldReducer }: RootState) => oldReducer.userDetails?.phone);
  const retention = useLastOutcome(getRententionDetailsRequest, msisdn);
  const hasPages = Boolean(pages && Object.keys(pages).length);
  const isLoaded = useSelector(isDashboardLoaded);
  const isOpen = useSyncExternalStore(watchPages, isDashboardOpen);
  const [hasDashboard, setHasDashboard] = useState(false);
  if (isOpen && isLoaded && !hasDashboard) setHasDashboard(true);

  const stopLoading = () => {
    if (store.getState().oldReducer.isLoadingDeeplink) dispatch(setIsLoadingDeeplink(false));
  };

  useEffect(() => {
    if (!hasDashboard) return;
    takeOpeningLink().then((address) => (address ? setPending(address) : stopLoading()));
  }, [hasDashboard]);

  const take = useEffectEvent(async (address: string) => {
    stopLoading();
    if (await canOpenLink(address)) setPending(address);
  });
  useEffect(() => {
    return onLink((address) => take(address));
  }, []);

  useEffect(() => {
    if (dashboardStatus === 'failure') stopLoading();
  }, [dashboardStatus]);

  useEffect(() => {
    if (!hasDashboard || !isLoading) return;
    const timer = setTimeout(() => {
      setPending('');
      stopLoading();
    }, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, [hasDashboard, isLoading]);

  const follow = useEffectEvent(async (address: string) => {
    LogsManager.getInstance().logDeepLinks(withCampaignOnly(address));
    dispatch(setAlreadyOpenedDeeplink(true));
    const link = await extractScreenTypeFromURL(address, pages);
    const isThere = link === 'dashboard' && getCurrentScreenName(navigation) === ScreenMap.DashboardScreen;
    if (gate === 'blocked' || isThere) return stopLoading();
    const page = await inOwnLanguage(address);
    await wait(BEFORE_OPENING);
    // They may have signed out in the meantime.
    if (isUserLoggedIn()) {
      const details = {
        appNavigationLink: link ?? undefined,
        cantChangePlanMessage: planChangeMessage(retention.data?.getRetentionDetails, store.getState()),
        completeUrl: address,
        isPdpDeepLink: link === 'pdp',
        isAddonDeepLink: link === ADD_ON_LINK,
        isPrepaid12DeepLink: link === 'prepaid12',
        isPrepaidDeepLink: link === 'prepaid',
        isProductsDeepLink: link === 'products',
        isUKRewardsDeepLink: link === REWARDS_PAGE,
      };
      AEMNavigationManager.getInstance().navigate(page, navigation, details, false, true);
    }
    stopLoading();
  });

  useEffect(() => {
    if (!pending || !hasPages || !isLoggedIn || gate === 'wait') return;
    setPending('');
    follow(pending);
  }, [pending, hasPages, isLoggedIn, gate]);
}
