import { useState } from 'react';
import { LogsManager } from '@/analytics/LogsManager';
import { Config } from '@/common/config/config';
import { FR } from '@/common/constants/countries';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { getConfigJs } from '@/common/store/configJs';
import { dispatch } from '@/common/store/stateAccess';
import { addPromoCodeWithUrl } from '@/components/purchase/cartOperation';
import {
  explainAddOn,
  explainQueue,
  isForNewCustomersOnly,
  quote,
} from '@/components/purchase/explainRefusal';
import { putInBasket } from '@/components/purchase/putInBasket';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { checkPersonalDetailsNotAvailable } from '@/state/cart/cartRules';
import { usePostpaidMultiMsisdn } from '@/state/contracts/usePostpaidMultiMsisdn';
import { selectNumber } from '@/state/user/selectedNumber';
import type { SimListParams } from '../simListParams';

/** Puts the offer into the cart for one number and opens the checkout, or says why it can't be had. */
export function useBuyForNumber(
  navigation: ScreenProps<'SimListScreen'>['navigation'],
  params: SimListParams,
) {
  const { plan, isNotification, analyticsData, isOrderFreeSimFlow } = params;
  // By this flag a Dutch cart is told the number, and not every page that sells sets it.
  const { isPostpaidMultiMsisdnEnabled } = usePostpaidMultiMsisdn();
  const { isMultiMsisdnPostpaid = isPostpaidMultiMsisdnEnabled } = params;
  const { promoCodeFromLink, xTraceJourneyId, simoPlanDataEntryPoints } = params;
  const trace = { xTraceJourneyId, xTraceUrl: urlConstants.FETCH_SIM_SELECTION_URL, simoPlanDataEntryPoints };
  const [isAdding, setAdding] = useState(false);
  const [isRefused, setRefused] = useState(false);

  /** @param isKept The customer left the current number marked: the checkout needn't be told. */
  function buy(phone: string, isKept: boolean) {
    if (!plan) return;
    const goOn = () => {
      if (isOrderFreeSimFlow && checkPersonalDetailsNotAvailable()) {
        moveTo(navigation, 'navigate', ScreenMap.FmvnoContactInformationPage, {
          screenIdentifier: ScreenIdentifierEnum.ORDER_DETAILS,
          pageUrl: getConfigJs().fmvnoSimOrderCta?.personalDetailsCtaLink,
          isOrderFreeSimFlow,
        });
        return;
      }
      void selectNumber(phone, 'account');
      addPromoCodeWithUrl(promoCodeFromLink);
      moveTo(navigation, 'navigate', ScreenMap.OrderDetailScreen, {
        msisdn: isKept ? undefined : phone,
        analyticsData,
        isNotification,
        isOrderFreeSimFlow,
        ...trace,
      });
      if (isNotification || analyticsData) {
        LogsManager.getInstance().logInboxRetentionProgress(isNotification, analyticsData, plan.planName);
      }
    };
    // A copy: the page that sells the offer may sell it again, for another number.
    const line = { ...plan, phone, isMultiMsisdnPostpaid };
    void putInBasket(line, {
      ...trace,
      navigation,
      isFreeSimOrder: isOrderFreeSimFlow,
      setLoading: setAdding,
      goOn,
      otherwise: {
        notEligible() {
          const isFrench = Config.countryCode === FR;
          setRefused(isFrench);
          // The French page points to the plans for existing customers itself, so no pop-up is needed.
          if (!(isFrench && isForNewCustomersOnly(plan))) dispatch(updateGlobalModal(true));
        },
        queue(refusal) {
          void selectNumber(phone, 'account');
          explainQueue(refusal, line);
        },
        other(refusal) {
          if (!explainAddOn(refusal, line)) quote(refusal);
        },
      },
    });
  }

  return { buy, isAdding, isRefused, forgetRefusal: () => setRefused(false) };
}
