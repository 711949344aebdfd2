import type { EntryPoints } from '@/analytics/cartData';
import { LogsManager } from '@/analytics/LogsManager';
import { ExcommerceEntryPointsNames } from '@/analytics/logTypes';
import {
  entryPointOfTab,
  getExcomEntryPoint,
  logSelectItemExpiredBundleFromAEM,
  logSelectItemFromAEM,
} from '@/analytics/productLists';
import { FloatingMenuType } from '@/common/constants/markers';
import { AnalyticsBackendNames } from '@/common/enums/analytics';
import { JourneyName, StartJourneyTouchPoint } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { getStartJourneyAddonExcomValue } from '@/common/purchase/addOnEntryPoints';
import { isUserLoggedIn } from '@/common/user/userState';
import { buyOffer } from '@/components/purchase/cartOperation';
import type { OfferDetail } from '@/content/offerDetails';
import { goHome, moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { CartPlan } from '@/state/cart/cartPlans';
import type { OfferContext, OnBuyPress } from '../blockPage';

const { MANAGE_CHANGE_PLAN } = ExcommerceEntryPointsNames;

/** Whether an offer is for the free SIM in the basket. */
export const isNewSimOrder = ({ identifier, params }: OfferContext): boolean =>
  identifier === ScreenMap.OrderNewSim || Boolean(params.isOrderFreeSimFlow);

const isPlanChange = ({ identifier, params }: OfferContext) =>
  identifier === ScreenMap.ChangePlanPrepaidScreen &&
  params.startJourneyTouchPoint === StartJourneyTouchPoint.Dashboard;

/** The tab that sells a plan, and what analytics calls it. The name is the only place that tells. */
function termOf({ planName = '' }: OfferDetail) {
  if (planName.includes('Monthly')) return { index: 0, label: '30-Day Plan' };
  return { index: 1, label: planName.includes('12-Month') ? '12-Month Plan' : '' };
}

/** The tab of the shop that the page was opened with; the second one where none is told. */
const firstTab = ({ params }: OfferContext) => params.planState ?? 1;

/** Where the order of a further SIM began; empty for other journeys. */
function newSimEntryPoint(context: OfferContext): string {
  const { startJourneyTouchPoint } = context.params;
  const isFromShop = startJourneyTouchPoint === StartJourneyTouchPoint.ShopNow;
  const journey = isFromShop ? JourneyName.shopNowAddSim : JourneyName.dashboardAddSimBanner;
  return isNewSimOrder(context) ? getExcomEntryPoint(startJourneyTouchPoint, journey) : '';
}

function entryPointsOf(offer: OfferDetail, context: OfferContext): EntryPoints {
  const journey = newSimEntryPoint(context) || (isPlanChange(context) ? MANAGE_CHANGE_PLAN : '');
  if (journey) return { firstEntryPoint: journey, entryPoint: journey };
  return {
    firstEntryPoint: entryPointOfTab(firstTab(context)),
    entryPoint: entryPointOfTab(termOf(offer).index),
  };
}

function reportChoice(offer: OfferDetail, context: OfferContext): void {
  const { floatingMenuType } = context.params;
  const { index, label } = termOf(offer);
  if (label && floatingMenuType === FloatingMenuType.Shop) {
    logSelectItemFromAEM(context.aemContent, floatingMenuType, firstTab(context), index, [offer], label);
    LogsManager.getInstance().logShopNowPlanView(label, offer.planName);
  }
  const newSim = newSimEntryPoint(context);
  if (label && newSim) logSelectItemExpiredBundleFromAEM([offer], label, newSim, newSim);
  if (isPlanChange(context)) {
    logSelectItemExpiredBundleFromAEM([offer], 'Change Plan', MANAGE_CHANGE_PLAN, MANAGE_CHANGE_PLAN);
  }
}

/** Some plans are bought on a page of their own. */
function openPlanPage({ buyPrepaidLink }: OfferDetail, context: OfferContext, more?: object): void {
  const { navigation, identifier, params } = context;
  moveTo(navigation, 'navigate', ScreenMap.BestSimOnlyDealsDetail, {
    OfferUrl: buyPrepaidLink,
    screenName: identifier,
    isNotification: true,
    analyticsData: params.analyticsData,
    isOrderFreeSimFlow: isNewSimOrder(context),
    ...more,
  });
}

/** Puts the offer into the cart. An account without a number gets one first, on the dashboard. */
function putInCart(offer: OfferDetail, context: OfferContext, simoPlanDataEntryPoints?: EntryPoints): void {
  const { navigation, identifier, plansObject, userSessionResponse } = context;
  if (isUserLoggedIn() && userSessionResponse?.data?.getSessionStatus?.msisdn === null) {
    goHome(navigation);
    return;
  }
  void buyOffer({
    plan: offer as CartPlan,
    navigation,
    labels: plansObject,
    screenName: identifier,
    isOrderFreeSimFlow: isNewSimOrder(context),
    simoPlanDataEntryPoints,
  });
}

const isFreeAddOn = ({ offerType, cost }: OfferDetail) => offerType === PlanType.BOLT_ON && cost === '0';

/** Makes the buy button of a block's offers. */
export const onBuyPressCall =
  ({ onBuyPress, ...context }: OfferContext & { onBuyPress?: OnBuyPress }) =>
  (offer: OfferDetail): void => {
    const { tabs, startJourneyTouchPoint, floatingMenuType, planState } = context.params;
    if (offer.buyPrepaidLink) {
      const { index, label } = termOf(offer);
      reportChoice(offer, context);
      openPlanPage(offer, context, {
        analyticsJourneyName:
          label && floatingMenuType === FloatingMenuType.Shop
            ? `${AnalyticsBackendNames.shopNow} (${label})`
            : '',
        simoPlanData: {
          floatingMenuType,
          planState,
          selectedPlanIndexEntry: index,
          selectedPlanId: offer.id,
          ...entryPointsOf(offer, context),
        },
      });
    } else if (onBuyPress && isFreeAddOn(offer)) {
      onBuyPress({ plan: offer, plansObject: context.plansObject });
    } else {
      const entryPoint = getStartJourneyAddonExcomValue(startJourneyTouchPoint);
      const isFromTabs = tabs && startJourneyTouchPoint;
      putInCart(offer, context, isFromTabs ? { firstEntryPoint: entryPoint, entryPoint } : undefined);
    }
  };

/** Makes the buy button of the offer that a hero banner has besides its own. */
export const buyFromHero =
  (context: OfferContext) =>
  (offer: OfferDetail): void =>
    offer.buyPrepaidLink ? openPlanPage(offer, context) : putInCart(offer, context);
