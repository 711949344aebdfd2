import { LogsManager } from '@/analytics/LogsManager';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import { logSelectItemExpiredBundleFromAEM } from '@/analytics/productLists';
import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { AnalyticsBackendNames } from '@/common/enums/analytics';
import { ERROR_TYPES } from '@/common/enums/errors';
import { ScreenIdentifierEnum, StartJourneyTouchPoint } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { showToast } from '@/common/errors/toasts';
import { getBottomTabItem, getNavigationData } from '@/common/nav/appNavigation';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch, getState } from '@/common/store/stateAccess';
import { isUserHasMultipleSims, isUserLoggedIn } from '@/common/user/userState';
import {
  cartOperation,
  explainOutage,
  explainQueue,
  isNotEligible,
  isQueueRefusal,
} from '@/components/purchase/cartOperation';
import { fetchAddonContentRequest } from '@/content/aemOffers';
import type { OfferDetail } from '@/content/offerDetails';
import { updateScreenContentRecord } from '@/content/reload';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CartActions } from '@/state/cart/CartActions';
import type { CartPlan } from '@/state/cart/cartPlans';
import { selectIsPrepaidCustomer } from '@/state/purchase/prepaidCustomer';
import { getOffersAndEntryPoint, type UpsellContent, type UpsellTab } from './upsellTabs';

const fromDashboard = {
  screenName: ScreenMap.DashboardScreen,
  isNotification: true,
  isOrderFreeSimFlow: false,
};

/** Reports the press on "details", and opens the offer's page. Answers false for an offer that has none. */
export function openDetailsPage(
  offer: OfferDetail,
  { key, title = '' }: UpsellTab,
  content: UpsellContent,
  navigation: Navigation,
): boolean {
  LogsManager.getInstance().logDashboardPlanView(title, offer.planName);
  if (!offer.detailsLink) return false;
  const { entryPoint } = getOffersAndEntryPoint(key, content);
  const firstEntryPoint = ExcommerceEntryPointsNames.DASHBOARD_SIMO_30DAY_TILE;
  logSelectItemExpiredBundleFromAEM([offer], title, firstEntryPoint, entryPoint);
  moveTo(navigation, 'navigate', ScreenMap.BestSimOnlyDealsDetail, {
    ...fromDashboard,
    OfferUrl: offer.detailsLink,
    analyticsJourneyName: `${AnalyticsBackendNames.homeSimoPlan} (${title})`,
    simoPlanData: {
      startJourneyTouchPoint: StartJourneyTouchPoint.Dashboard,
      selectedPlanId: offer.id,
      firstEntryPoint,
      entryPoint,
    },
  });
  return true;
}

type SetLoading = (isLoading: boolean) => void;

export function buyFromCard(
  offer: OfferDetail,
  content: UpsellContent,
  navigation: Navigation,
  setLoading: SetLoading,
): void {
  if (offer.buyPrepaidLink) {
    moveTo(navigation, 'navigate', ScreenMap.BestSimOnlyDealsDetail, {
      ...fromDashboard,
      OfferUrl: offer.buyPrepaidLink,
    });
  } else {
    void cartOperation(
      offer as CartPlan,
      navigation,
      content,
      ScreenIdentifierEnum.ORDER_DETAILS,
      undefined,
      false,
      undefined,
      false,
      undefined,
      undefined,
      { setLoading },
    );
  }
}

/** Says why the cart didn't take an offer. */
function explainRefusal(offer: CartPlan, message?: string, code?: string, queueAfter?: string): void {
  // The pop-up that explains a blocked customer is on its way already.
  if (isPurchaseBlockedError(message) || explainOutage(message, code)) return;
  const mayQueue =
    getConfigJs().queuingPrepaidProducts?.isQueuingEnabled && offer.offerType === PlanType.PRE_PAID;
  if (Config.countryCode === GB && isNotEligible(message)) {
    dispatch(updateGlobalModal(true));
  } else if (!mayQueue) {
    // A refusal without words gets those of the toast.
    const text = message && JSON.stringify(message);
    showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.CART_ERROR);
  } else if (isQueueRefusal(code)) {
    explainQueue(offer, code, queueAfter);
  } else {
    dispatch(updateGlobalModal(true));
  }
}

/** Unlike a card, the pop-up leads to the checkout whatever the kind of offer. */
export function buyFromPopup(offer: OfferDetail, navigation: Navigation, setLoading: SetLoading): void {
  const plan = offer as CartPlan;
  if (Config.msisdnCount > 1 && isUserHasMultipleSims()) {
    moveTo(navigation, 'navigate', ScreenMap.SimListScreen, { plan, isOrderFreeSimFlow: false });
    return;
  }
  setLoading(true);
  void CartActions.addProductToCart(
    plan,
    () => {
      setLoading(false);
      if (isUserLoggedIn())
        moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, { isOrderFreeSimFlow: false });
      else moveTo(navigation, 'navigate', ScreenMap.SimPortChoiceScreen);
    },
    (...refusal) => {
      setLoading(false);
      explainRefusal(plan, ...refusal);
    },
  );
}

const ADD_ON_LINK = 'add_on';

/** Fetches ahead the page of add-ons that the customer's own tab leads to. */
export function prefetchAddOns(): void {
  const state = getState();
  const menus = getNavigationData(selectIsPrepaidCustomer(state), state.aemUser.appNavigation.dataArray);
  if (!menus) return;
  const url = getBottomTabItem(ADD_ON_LINK, menus)?.url;
  if (url && state.aemMinor.reload.status) dispatch(updateScreenContentRecord({ data: url }));
  dispatch(fetchAddonContentRequest(url));
}
