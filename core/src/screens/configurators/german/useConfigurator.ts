import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { LogsManager } from '@/analytics/LogsManager';
import { POSTPAID } from '@/common/constants/contentTypes';
import { CHANGEPLANPOSTPAID } from '@/common/constants/orderResults';
import { PaymentMethodType } from '@/common/enums/payments';
import { isPurchaseBlocked, showPurchaseBlockedModal } from '@/common/purchase/purchaseBlocked';
import { getState } from '@/common/store/stateAccess';
import { fetchNewPostPaidDetailsContentRequest } from '@/content/aemOffers';
import { fetchOfferDetails } from '@/content/offerDetails';
import { useContentPage } from '@/content/useContentPage';
import { updateGlobalModal } from '@/gateway/store/oldActions';
import { moveTo } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getFullUserDetailsRequest } from '@/state/apiUser';
import { useAnswer } from '@/state/requests/useAnswer';
import { ifSoon, useIfSoon } from '../common/answers';
import { planFields } from '../common/planFields';
import { useContractChange } from '../common/useContractChange';
import { type DataChoice, dataChoices, orderRows, selectionOf, shortlist, volumeOf } from './choices';
import type { PostpaidBlock } from './configuratorContent';
import type { GermanProps } from './configuratorParams';
import { useAccount } from './useAccount';
import { useChangeEligibility } from './useChangeEligibility';
import { useMoreDetails } from './useMoreDetails';
import { useNewContract } from './useNewContract';

/** What the customer has pressed. Another length, and a longer or shorter list, start at the smallest volume. */
interface Pressed {
  months?: number;
  isListExpanded: boolean;
  offerId?: string;
}

/** A new contract, or another plan for the running one: all that the screen shows, and what it can do. */
export function useConfigurator(screen: GermanProps) {
  const dispatch = useDispatch();
  const page = useContentPage(fetchNewPostPaidDetailsContentRequest, { always: true });
  const texts: PostpaidBlock = page.data?.[POSTPAID] ?? {};
  const account = useAccount(screen, texts.yourOrderMinutesInGermanyValue);
  const { currentOfferId, currentPlanDetails, isLoggedIn, msisdn } = account;
  const profile = useAnswer(getFullUserDetailsRequest);
  useEffect(() => {
    if (isLoggedIn) profile.retry();
  }, [isLoggedIn]);

  const { wantedOfferId } = screen.route.params ?? {};
  // The short list may lack what was wanted.
  const [pressed, setPressed] = useState<Pressed>({
    offerId: wantedOfferId,
    isListExpanded: Boolean(wantedOfferId),
  });
  const { isListExpanded } = pressed;
  const wanted = account.offers.data?.find(({ offerId }) => offerId === pressed.offerId);
  // A running contract never gets shorter.
  const chosenDuration =
    pressed.months ?? Math.max(currentPlanDetails?.duration ?? 1, wanted?.contractDurationInMonths ?? 1);
  const isOfflineUser = Boolean(profile.data?.getPersonalDetails?.isOffline);
  const { listed, canExpand } = shortlist(
    dataChoices(account.offers.data ?? [], chosenDuration, isOfflineUser),
    texts.recommendedProducts,
    isListExpanded,
  );
  const choice =
    listed.find(({ offerId }) => offerId === pressed.offerId) ??
    listed.find(({ offer }) => wanted && volumeOf(offer) === volumeOf(wanted)) ??
    listed[0];
  const selectedProduct = choice && selectionOf(choice, chosenDuration, texts);

  const details = useMoreDetails(screen, texts.popupCloseLabel, texts.popupDownloadLabel);
  const newContract = useNewContract(screen, msisdn);
  const eligibility = useChangeEligibility(currentOfferId && msisdn);
  const change = useContractChange({
    from: currentPlanDetails ?? (currentOfferId ? { offerId: currentOfferId } : undefined),
    to: choice?.offer,
    months: chosenDuration,
    async showResult(from, to) {
      // One change can wait at a time.
      eligibility.check();
      const prevOfferDetailsAEM = (await ifSoon(fetchOfferDetails(from.offerId)))?.[0];
      moveTo(screen.navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
        orderId: CHANGEPLANPOSTPAID,
        msisdn,
        paymentMethodIdentifier: PaymentMethodType.CARD,
        newPostpaidPlanName: to.name,
        prevOfferDetailsAEM,
        successCtaLink: texts.changePlanSuccessCta,
        cartDetails: getState().apiPurchase.cart.data,
      });
    },
  });
  const helpful = useIfSoon([...account.helpful, ...(isLoggedIn ? [profile] : [])]);
  const isBusy = newContract.isOrdering || change.isChangingPlan;

  return {
    needed: [page, account.offers, ...account.needed, ...helpful],
    title: page.data?.header?.title as string | undefined,
    texts,
    account,
    chosenDuration,
    choices: listed,
    canExpand,
    isListExpanded,
    selectedSearchedOffer: choice?.offer,
    productList: selectedProduct ? orderRows(selectedProduct, texts) : [],
    paysActivationFee: account.isPrepaid || !isLoggedIn,
    details,
    change,
    isBusy,
    canOrder: Boolean(choice) && !isBusy && !eligibility.isAwaited,

    chooseDuration(months: number) {
      if (months !== chosenDuration) setPressed({ months, isListExpanded });
    },
    setListExpanded: (isOpen: boolean) => setPressed({ months: pressed.months, isListExpanded: isOpen }),
    chooseVolume({ offerId, offer }: DataChoice) {
      setPressed({ ...pressed, offerId });
      LogsManager.getInstance().logChangePlanSelect(planFields(currentPlanDetails, offer));
    },
    submitOrder() {
      if (!choice || !selectedProduct) return;
      if (isPurchaseBlocked()) showPurchaseBlockedModal();
      else if (!currentOfferId) void newContract.order(choice.offer, selectedProduct);
      else if (eligibility.isChangePlanEligible) change.ask();
      else {
        dispatch(updateGlobalModal(true));
        // For the next press: the check may have failed, or the waiting change be taken back.
        eligibility.check();
      }
    },
  };
}

export type Configurator = ReturnType<typeof useConfigurator>;
