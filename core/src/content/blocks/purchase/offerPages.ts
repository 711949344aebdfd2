import { Config } from '@/common/config/config';
import { GB } from '@/common/constants/countries';
import { FREE_SIM_ERROR_MSG } from '@/common/constants/fallbackTexts';
import { ERROR_TYPES } from '@/common/enums/errors';
import { showToast } from '@/common/errors/toasts';
import { followLink } from '@/common/slots';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { isUserLoggedIn } from '@/common/user/userState';
import type { OfferDetail } from '@/content/offerDetails';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { OfferContext } from '../blockPage';
import { isNewSimOrder } from './buyOffer';

interface DetailsContext extends OfferContext {
  planDetailDataObject?: Dynamic;
}

/** Where the British page of an offer finds it, by the screen that it was pressed on. */
function placeOfOffer(context: DetailsContext, { detailsLink }: OfferDetail, index: number): object {
  const { identifier, plansObject, aemContent, planDetailDataObject } = context;
  // Product cards keep their offers in groups, where the page wouldn't find them: it gets the offer's address.
  if (identifier === ScreenMap.ChangePlanPrepaidScreen || !plansObject?.offers) {
    const page = { OfferUrl: detailsLink, isNotification: true, screenName: identifier };
    return { index, selectedIndex: index, ...page };
  }
  // A plan in the tabs of the offer page has its variants in the other tabs.
  const isInPlanTabs =
    identifier === ScreenMap.ProductsScreen && aemContent?.data?.detailedViewPlans === plansObject;
  if (identifier === ScreenMap.BestSimOnlyDealsDetail || isInPlanTabs) {
    const { selectedIndex, detailedViewPlans, dataObject } = aemContent?.data ?? {};
    return { index, selectedIndex, detailedViewPlans, planDetailDataObject: dataObject };
  }
  if (identifier === ScreenMap.TopUpCreditScreen) {
    const selectedIndex = getState().oldReducer.bestSimOnlyTabIndex;
    return { index, selectedIndex, detailedViewPlans: plansObject, planDetailDataObject };
  }
  const isOrderFreeSimFlow = isNewSimOrder(context);
  return { index, selectedIndex: index, detailedViewPlans: plansObject, isOrderFreeSimFlow };
}

/** Makes the details button of a block's offers. Each is told its place in the block. */
export const onPressDetailsCall =
  (context: DetailsContext) =>
  (offer: OfferDetail, index: number): void => {
    const { navigation, params, userSessionResponse } = context;
    if (Config.countryCode !== GB) {
      followLink(offer.detailsLink, { navigation, isOrderFreeSimFlow: isNewSimOrder(context) });
      return;
    }
    moveTo(navigation, 'navigate', ScreenMap.BestSimOnlyDealsDetail, {
      ...placeOfOffer(context, offer, index),
      userSessionResponse,
      analyticsData: params.analyticsData,
    });
  };

/** Makes the link below a list of offers. */
export const exploreMore =
  ({ navigation, plansObject }: OfferContext) =>
  (): void => {
    if (plansObject?.ctaBottomLink) followLink(plansObject.ctaBottomLink, { navigation });
  };

/** Makes the button of the slides that offer a free SIM, which is for people without an account. */
export const orderFreeSim =
  (navigation: Navigation) =>
  ({ getItNowErrorMessage, isSimChoiceFlow, buttonCTALink }: Dynamic): void => {
    if (isUserLoggedIn()) {
      const { SYSTEM_ERROR, FREE_SIM_BUY_ERROR } = ERROR_TYPES;
      showToast(getItNowErrorMessage || FREE_SIM_ERROR_MSG, undefined, SYSTEM_ERROR, FREE_SIM_BUY_ERROR);
    } else if (isSimChoiceFlow) {
      // Parameters that are no record would get lost on the way.
      const params = typeof isSimChoiceFlow === 'object' ? isSimChoiceFlow : { isSimChoiceFlow };
      moveTo(navigation, 'navigate', ScreenMap.SimPortChoiceScreen, params);
    } else {
      followLink(buttonCTALink, { navigation });
    }
  };
