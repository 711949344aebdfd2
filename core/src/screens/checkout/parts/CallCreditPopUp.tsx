import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { LoginFlowIdentifier } from '@/common/enums/journeys';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { useSuccessCardLook } from '@/components/cards/success/successCardLook';
import { InfoIconSVG } from '@/components/icons/signs';
import { Modal } from '@/components/modal/Modal';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { updateCurrentFlow } from '@/gateway/store/oldActions';
import { goHome } from '@/navigation/moveTo';
import { showNumber } from '@/state/user/showNumber';
import type { Order } from '../order/order';
import { callCreditOf } from '../paying/payButton';
import type { CheckoutView } from '../useCheckout';

function reasonOf(order: Order, hasVoucher: boolean, t: TFunction): string {
  const texts = order.texts.callCreditFields ?? {};
  const forContracts = texts.CCPostpaidBundleExistErrorDescription;
  if (!callCreditOf(order).isLowBalanceForCallCredit) {
    return forContracts || t('isNotEligibleForCallCreditPostpaidDesc');
  }
  const isPromoted = order.offers.some((offer) => offer.appPromotionData || offer.appPromotionPrice);
  const atFullPrice = order.hasContract ? forContracts : texts.CCInsufficientBalancePopupDescription;
  const reason = hasVoucher || isPromoted ? texts.CCPromoAppliedPopupDescription : atFullPrice;
  return reason || t('isLowBalanceForCallCreditDesc');
}

/** Says why the credit on the number can't pay for this order. */
export function CallCreditPopUp({ order, state, checkout }: CheckoutView) {
  const { t } = useTranslation();
  const { afterClosing, onDismiss } = useAfterClosing();
  const look = useSuccessCardLook({});
  const texts = order.texts.callCreditFields ?? {};
  const { isLowBalanceForCallCredit, isNotEligibleForCallCredit } = callCreditOf(order);
  const close = () => checkout.tell({ type: 'popUpClosed' });
  const manageBalance = () => {
    afterClosing(() => {
      checkout.store.dispatch(updateCurrentFlow(LoginFlowIdentifier.DASHBOARD));
      goHome(checkout.navigation);
      showNumber(order.user.phone);
    });
    close();
  };
  const title = texts.CCPopupHeading || t('titleOfCallCreditPopup');
  return (
    <Modal name={title} isVisible={state.popUp === 'callCredit'} onClose={close} onDismiss={onDismiss}>
      <SuccessCard
        icon={<InfoIconSVG width={30} height={30} stroke={look.statusIcon} />}
        title={title}
        description={reasonOf(order, Boolean(state.voucher), t)}
        // More credit wouldn't pay for a contract either.
        showNavigationButton={isLowBalanceForCallCredit && !isNotEligibleForCallCredit && !order.hasContract}
        navigationButtonTitle={
          texts.CCInsufficientBalancePopupManageButtonLabel || t('isLowBalanceForCallCreditCTA')
        }
        onPressNavigationButton={manageBalance}
        showCloseButton
        showCloseButtonText={texts.CCInsufficientBalancePopupBackButtonLabel || t('close')}
        onPressCloseButton={close}
      />
    </Modal>
  );
}
