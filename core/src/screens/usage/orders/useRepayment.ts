/*
 * Takes an order from the history to the payment screen and deals with what comes back. A press on
 * repay works out the mode and the number that owns the order, then opens the payment screen with
 * two callbacks. A success leads to the confirmation screen. A failure leads to the same screen,
 * to a toast or, for German contracts, to a pop-up whose retry enters repay again. The failed
 * order is the one piece of state kept here, and the pop-up is visible as long as it is set.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { shallowEqual, useSelector } from 'react-redux';
import { Config } from '@/common/config/config';
import { paymentHistoryUrl } from '@/common/constants/contentPaths';
import { GET_FAILED_ORDER_DETAILS } from '@/common/constants/contentTypes';
import { DE, NL } from '@/common/constants/countries';
import { defaultFallbackLanguageCode } from '@/common/constants/languages';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { ErrorPayments } from '@/common/constants/payments';
import { ERROR_TYPES } from '@/common/enums/errors';
import { UserPlanType } from '@/common/enums/users';
import { showToast, tellFailure } from '@/common/errors/toasts';
import { useOnePress } from '@/common/hooks/onePress';
import { openExternal, toContentUrl } from '@/common/links/url';
import { bankDeclineIn } from '@/common/purchase/paymentOutcome';
import { getState, type RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { withoutPassword } from '@/common/user/userState';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { fetchDunningOrderConfirmationContentRequest } from '@/content/aemPurchase';
import { fetchDunningFailedPopUpContentRequest } from '@/content/aemUser';
import { useConfigJs } from '@/content/configJs';
import { useContentPage } from '@/content/useContentPage';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { urlConstants } from '@/gateway/urls';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { getOrderHistoryRequest } from '@/state/apiUser';
import { selectIsPrepaidCustomer } from '@/state/purchase/prepaidCustomer';
import { ask } from '@/state/requests/ask';
import type { FailedOrderBlock } from './orderContent';
import { toVariables } from './orderQuery';
import { isOfPrepaidNumber, type RepaymentMode, repaymentModeOf, repaymentOf } from './repayment';

/**
 * Undefined outside Germany and the Netherlands, which also keeps useRepaymentPages from asking
 * for the page.
 */
function resultPath() {
  if (Config.countryCode === DE) return urlConstants.FETCH_DUNNING_ORDER_SUBMITTED_CONTENT_URL;
  return Config.countryCode === NL ? urlConstants.FETCH_DUNNING_ORDER_SUBMITTED_CONTENT_URL_NL : undefined;
}

/** The texts for both ends of a repayment. The result screen reads those of a success from the store. */
function useRepaymentPages() {
  const failedLink = useConfigJs((config) => config.dunning?.dunningPaymentFailedCTALink);
  const paidPath = useSelector(resultPath);
  const failed = useContentPage(fetchDunningFailedPopUpContentRequest, { input: failedLink });
  const paid = useContentPage(fetchDunningOrderConfirmationContentRequest, {
    input: paidPath,
    when: Boolean(paidPath),
  });
  // Falls back to an empty block, so the pop-up's texts are undefined, and reading them doesn't
  // throw, while the content is missing.
  const failedBlock: FailedOrderBlock = failed.data?.[GET_FAILED_ORDER_DETAILS] ?? {};
  return {
    failedBlock,
    // Asks again only for pages that failed; one that has loaded or is still loading is left
    // alone.
    retryMissing() {
      for (const page of [failed, paid]) if (page.status === 'failure') page.retry();
    },
  };
}

/**
 * The comparison is exact: 'de' opens the German page, and every other language opens the one of
 * the default code.
 */
function openWebsite(language: string) {
  const address = toContentUrl(
    `/${language === 'de' ? 'de' : defaultFallbackLanguageCode}${paymentHistoryUrl}`,
  );
  if (address) void openExternal(address);
}

/**
 * Builds a new object on each run, so it has to be used with shallowEqual; otherwise each change
 * in the store would render the screen again.
 */
const selectAccount = (state: RootState) => ({
  selected: state.oldReducer.userDetails?.phone,
  isSelectedPrepaid: selectIsPrepaidCustomer(state),
  msisdns: state.oldReducer.userDetails?.msisdns,
  contracts: state.apiUser.userPostpaidStatus.data?.contracts,
});

/** The number of an order; nothing where that couldn't be found out. A list of all numbers doesn't say. */
async function numberOf({ orderId }: OrderHistoryEntry, listed: string | undefined) {
  const { phone, msisdns = [] } = getState().oldReducer.userDetails ?? {};
  // No request is needed when the list is of one number, or when the account has fewer than two.
  if (listed || msisdns.length < 2) return listed ?? phone;
  // Asks one number after the other and stops at the first that has the order: if it belongs to
  // the second of three, two requests are sent.
  for (const msisdn of msisdns) {
    const answer = await ask(getOrderHistoryRequest, toVariables({ msisdn }));
    // Ends the search with undefined, so the caller opens no payment. A failure is told to the
    // customer; an answer that is missing altogether ends it silently.
    if (answer?.status !== 'success') return void (answer && tellFailure(answer));
    if (answer.data.getOrderHistory?.some((order) => order.orderId === orderId)) return msisdn;
  }
  // Every number was searched without a match, so the selected one stands in.
  return phone;
}

/** Pays an order once more, and tells how that went. `msisdn` is the number whose orders are listed. */
export function useRepayment(
  { navigation }: ScreenProps<'OrderHistoryScreen'>,
  msisdn: string | undefined,
  onFailed: () => void,
) {
  const { i18n } = useTranslation();
  const account = useSelector(selectAccount, shallowEqual);
  const enableRepayment = useConfigJs((config) => config.dunning?.enableRepayment);
  const hasPayPal = useConfigJs((config) => config.appFeatureFlags?.enablePaypalForPostpaid);
  const { failedBlock, retryMissing } = useRepaymentPages();
  const { afterClosing, onDismiss } = useAfterClosing();
  const [isBusy, run] = useOnePress();
  /** The order whose repayment failed, while the pop-up says so. */
  const [failed, setFailed] = useState<OrderHistoryEntry>();

  const isPrepaid = (entry: OrderHistoryEntry) => isOfPrepaidNumber(entry, msisdn, account);
  // Goes by the order, not just by the account: in a list of all numbers, two orders can have
  // different modes.
  const modeOf = (entry: OrderHistoryEntry) => repaymentModeOf(isPrepaid(entry), enableRepayment);

  // The Dutch flow knows the payment by its pspReference; the others take the order id from the
  // additional data, which may be missing.
  const onSuccessPayments = (mode: RepaymentMode, { pspReference, additionalData }: PaymentResult) =>
    moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, {
      orderId: mode === 'dutch' ? pspReference : additionalData?.orderId,
      isDunning: true,
      isDEPostpaidDunning: mode === 'germanContract',
    });

  // An incomplete payment ends without a word. A German contract gets the pop-up even when the
  // shopper cancelled, because its mode is checked first. Elsewhere a cancellation is a toast, and
  // any other failure goes to the confirmation screen.
  function onErrorPayments(
    entry: OrderHistoryEntry,
    message: string,
    decline: ReturnType<typeof bankDeclineIn>,
  ) {
    if (message.includes(ErrorPayments.Incomplete)) return;
    if (modeOf(entry) === 'germanContract') {
      // Lets the owner of the list react before the pop-up appears over it.
      onFailed();
      setFailed(entry);
    } else if (message.includes(ErrorPayments.CanacelledByShopper)) {
      showToast(`Error: ${message}`, undefined, ERROR_TYPES.SYSTEM_ERROR, ERROR_TYPES.PAYMENTS_ERROR);
    } else {
      // The marker takes the place of an order id, and the details of the bank's decline go along
      // with it.
      const orderId = PAYMENT_UNSUCCESSFUL;
      moveTo(navigation, 'navigate', ScreenMap.PaymentConfirmationScreen, { orderId, ...decline });
    }
  }

  async function repayApiCall(entry: OrderHistoryEntry) {
    const mode = modeOf(entry);
    // Without PayPal a German contract can't be repaid in the app, so the website takes over
    // before any number is looked up.
    if (mode === 'germanContract' && !hasPayPal) return openWebsite(i18n.language);
    // The texts for both outcomes are needed once the payment ends, so failed ones are fetched
    // again now, without waiting for them.
    retryMissing();
    const owner = await numberOf(entry, msisdn);
    // The search may take several requests. If the customer has left the screen by then, opening
    // the payment would pull them away from where they are.
    if (!owner || !navigation.isFocused()) return;
    // Read after the wait, so the payment gets the user and addresses as they are now, not as they
    // were at the press.
    const { userDetails, addresses } = getState().oldReducer;
    const planType = isPrepaid(entry) ? UserPlanType.PREPAID : UserPlanType.POSTPAID;
    // The user's details are those of the selected number, so phone and planType come after them
    // and replace them with those of the order's number. The password is taken out first.
    moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
      ...repaymentOf(entry, mode),
      screenIdentifier: ScreenMap.OrderHistoryScreen,
      userDetails: { ...withoutPassword(userDetails ?? {}), phone: owner, planType },
      addresses,
      portIn: { msisdn: owner },
      onSuccess: (result) => onSuccessPayments(mode, result),
      onError: (message, _method, _hasFailed, detail) =>
        onErrorPayments(entry, message ?? '', bankDeclineIn(detail)),
    });
  }

  // The lookup of the number runs inside run as well, not just the navigation.
  const repay = (entry: OrderHistoryEntry) => void run(() => repayApiCall(entry));

  function handleRetryPayment() {
    // The callback holds on to the failed order, so clearing the state on the next line, which
    // hides the pop-up, doesn't lose it.
    if (failed) afterClosing(() => repay(failed));
    setFailed(undefined);
  }

  return {
    modeOf,
    repay,
    isBusy,
    failure: {
      isVisible: failed !== undefined,
      headerMessage: failedBlock.cardContent?.title,
      descMessage: failedBlock.cardContent?.description,
      tryAgainCTA: failedBlock.button?.label,
      onRetry: handleRetryPayment,
      // Closing forgets the failed order without paying again.
      onPressClose: () => setFailed(undefined),
      onDismiss,
    },
  };
}
