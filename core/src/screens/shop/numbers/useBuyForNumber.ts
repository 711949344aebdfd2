import { useRef, useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { FR, GB } from '@/common/constants/countries';
import { ERROR_TYPES } from '@/common/enums/errors';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { PlanType } from '@/common/enums/plans';
import { showToast } from '@/common/errors/toasts';
import { isPurchaseBlockedError } from '@/common/purchase/purchaseBlocked';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch } from '@/common/store/stateAccess';
import { isUserLoggedIn } from '@/common/user/userState';
import {
  addPromoCodeWithUrl,
  explainAddOn,
  explainOutage,
  explainQueue,
  isNotEligible,
  isQueueRefusal,
} from '@/components/purchase/cartOperation';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { CartActions, cartErrorMessage } from '@/state/cart/CartActions';
import { checkPersonalDetailsNotAvailable } from '@/state/cart/cartRules';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { selectNumber } from '@/state/user/selectNumber';
import type { SimListParams } from '../simListParams';

/** Puts the offer into the cart for one number and opens the checkout, or says why it can't be had. */
export function useBuyForNumber(
  navigation: ScreenProps<'SimListScreen'>['navigation'],
  params: SimListParams,
) {
  const { plan, isNotification, analyticsData, isOrderFreeSimFlow } = params;
  // A Dutch cart is told the number only with this, and not every page that sells knows of it.
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const { isMultiMsisdnPostpaid = isPostpaidMultiMsisdnEnabled } = params;
  const { promoCodeFromLink, xTraceJourneyId, simoPlanDataEntryPoints } = params;
  const trace = { xTraceJourneyId, xTraceUrl: urlConstants.FETCH_SIM_SELECTION_URL, simoPlanDataEntryPoints };
  // A second press can come before the first is drawn, so state would be too late.
  const isRunning = useRef(false);
  const [isAdding, setAdding] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const setRunning = (runs: boolean) => {
    isRunning.current = runs;
    setAdding(runs);
  };

  /** @param isKept The customer left the current number marked: the checkout needn't be told. */
  function buy(phone: string, isKept: boolean) {
    if (!plan || isRunning.current || !navigation.isFocused()) return;

    const openCheckout = (more?: object) => {
      selectNumber(phone);
      addPromoCodeWithUrl(promoCodeFromLink);
      const msisdn = isKept ? undefined : phone;
      moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, {
        msisdn,
        analyticsData,
        isNotification,
        ...more,
      });
    };

    const onAdded = () => {
      setRunning(false);
      if (isOrderFreeSimFlow && checkPersonalDetailsNotAvailable()) {
        moveTo(navigation, 'navigate', ScreenMap.FmvnoContactInformationPage, {
          screenIdentifier: ScreenIdentifierEnum.ORDER_DETAILS,
          pageUrl: getConfigJs().fmvnoSimOrderCta?.personalDetailsCtaLink,
          isOrderFreeSimFlow,
        });
        return;
      }
      openCheckout({ isOrderFreeSimFlow, ...trace });
      if (isNotification || analyticsData) {
        LogsManager.getInstance().logInboxRetentionProgress(isNotification, analyticsData, plan.planName);
      }
    };

    const onRefused = (message = '', code?: string, queueAfter?: string) => {
      setRunning(false);
      // The pop-up that explains a blocked customer is on its way already.
      if (isPurchaseBlockedError(message)) return;
      if (explainOutage(message, code)) return;
      const isAddOnInCart =
        plan.offerType === PlanType.BOLT_ON && message.includes(cartErrorMessage.ALREADY_EXISTS);
      if (isNotEligible(message)) {
        const isFrench = Config.countryCode === FR;
        setRefused(isFrench);
        // There the page itself points to the plans for existing customers.
        if (!(isFrench && isForNewCustomersOnly(plan))) dispatch(updateGlobalModal(true));
      } else if (isAddOnInCart && Config.countryCode === GB && isUserLoggedIn()) {
        openCheckout();
      } else if (isQueueRefusal(code)) {
        selectNumber(phone);
        explainQueue(plan, code, queueAfter);
      } else if (!explainAddOn(plan, { message, code })) {
        // A refusal without words gets those of the toast.
        const text = message && JSON.stringify(message);
        showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.CART_ERROR);
      }
    };

    setRunning(true);
    // A copy: the page that sells the offer may sell it again, for another number.
    const line = { ...plan, phone, isMultiMsisdnPostpaid };
    const screen = ScreenMap.SimListScreen;
    void CartActions.addProductToCart(
      line,
      onAdded,
      onRefused,
      false,
      screen,
      false,
      isOrderFreeSimFlow,
      trace,
    );
  }

  return { buy, isAdding, isRefused, forgetRefusal: () => setRefused(false) };
}

export const isForNewCustomersOnly = (plan: SimListParams['plan']): boolean =>
  Boolean(plan?.isAllowedForNewCustomers && !plan.isAllowedForExistingCustomers);
