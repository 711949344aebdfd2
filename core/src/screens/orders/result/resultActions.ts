import { LogsManager } from '@/analytics/LogsManager';
import { PAYMENT_UNSUCCESSFUL } from '@/common/constants/orderResults';
import { ScreenIdentifierEnum } from '@/common/enums/journeys';
import { extractLinkFromurl } from '@/common/links/contentAddress';
import { extractScreenTypeFromURL } from '@/common/nav/deepLinks';
import { getPreviousRouteFromState } from '@/common/nav/routes';
import { followLink } from '@/common/slots';
import { getConfigJs } from '@/common/store/configJs';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { isUserLoggedIn } from '@/common/user/userState';
import { moveTo, type ScreenProps } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { showNumber } from '@/state/user/showNumber';
import { leaveResult } from '../leaveResult';
import type { ResultCase, Way } from './resultCases';
import type { ResultFacts } from './resultContent';

export type ResultNavigation = ScreenProps<'PaymentConfirmationScreen'>['navigation'];

/** The ways out of a result. */
export function resultActions(
  navigation: ResultNavigation,
  result: ResultCase,
  { params, page }: ResultFacts,
) {
  const showBoughtFor = () => result.design !== 'failed' && showNumber(params.boughtFor);
  const navigateToHome = () => {
    leaveResult(navigation);
    showBoughtFor();
  };
  const follow = (target: string | null | undefined) =>
    target ? followLink(target, { navigation, appNavigationLink: target }) : navigateToHome();
  // The second of two quick presses would leave the page below as well.
  const goBack = () => navigation.isFocused() && moveTo(navigation, 'back');

  const ways: Record<Way, () => unknown> = {
    home: navigateToHome,
    previous: goBack,
    repaymentLink: () => follow(extractLinkFromurl(page.message.ctaLinkSuccessCard)),
    async cardLink() {
      const { link } = page.card.buttons?.loggedIn ?? {};
      follow(await extractScreenTypeFromURL(link, getConfigJs().deepLinkAppNavigations));
      showBoughtFor();
      params.successCallback?.();
    },
  };

  return {
    navigateToHome,
    goBack,
    handleHeaderBackPress: () => void ways[result.arrowLeadsTo ?? result.leadsTo](),
    pressCardButton: () => void ways[result.leadsTo](),

    /** A buyer without an account has no profile: theirs stands in the form that asked for it. */
    changeEmail() {
      if (isUserLoggedIn())
        moveTo(navigation, 'navigate', ScreenMap.UserProfileScreen, { isChangeEmail: true });
      else if (params.guestLogin) moveTo(navigation, 'navigate', ScreenMap.LoginScreen);
      else
        moveTo(navigation, 'navigate', ScreenMap.PersonalDetailsScreen, {
          screenIdentifier: ScreenIdentifierEnum.PERSONAL_DETAILS_FORM,
        });
    },

    contactService() {
      const { link, appNavigationLink } = page.message.customerServiceCta ?? {};
      followLink(link, { navigation, appNavigationLink, reset: true });
    },

    /** Opens the payment again in one of two ways, never in both: the checkout finds a flag, or is called. */
    navigateBackToOrder(isRetry = false) {
      if (!navigation.isFocused()) return;
      const isOverCheckout = getPreviousRouteFromState(navigation)?.name === ScreenMap.OrderDetailScreen;
      const leavesFlag = isOverCheckout && (isRetry || params.refused);
      if (leavesFlag) TemporaryMemory.getInstance().setPaymentOpeningState(true, !params.refused);
      goBack();
      if (!leavesFlag && params.orderId === PAYMENT_UNSUCCESSFUL) params.openPaymentMethod?.();
    },

    reportRetry() {
      if (!params.bankDeclinedPayment) return;
      LogsManager.getInstance().logBankDeclinedPaymentRetry(
        params.result?.resultCode,
        params.result?.refusalReasonCode,
        params.result?.refusalReason,
        ScreenMap.OrderDetailScreen,
        params.paymentMethodIdentifier,
      );
    },
  };
}
