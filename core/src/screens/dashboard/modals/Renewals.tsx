import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { GET_DASHBOARD_PLANS } from '@/common/constants/contentTypes';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import { SuccessCard } from '@/components/cards/success/SuccessCard';
import { useAfterClosing } from '@/components/modal/useAfterClosing';
import { PlanPopup } from '@/components/popups/PlanPopup';
import { getDynamicValues } from '@/content/contentTexts';
import { AutoRenewConfirmationModal } from '@/screens/plans/renewal/AutoRenewConfirmationModal';
import { RenewSuccessConfirmationModal } from '@/screens/plans/renewal/RenewSuccessConfirmationModal';
import { AutoTopUpModal } from '@/screens/plans/topUp/AutoTopUpModal';
import { updatePaymentSuccess } from '@/state/minor';
import { isDashboardOpen } from '../actions/isDashboardOpen';
import { callUpdateDashboardRecurringTopUp, setAutoRenewPlan, showPayments } from '../actions/renewals';
import { useDashboard, useDashboardModel } from '../model/DashboardModel';

const useRenewalTexts = (): Dynamic =>
  useSelector(
    ({ aemPurchase }: RootState) => aemPurchase.autoRenewConfirmationContent.data?.[GET_DASHBOARD_PLANS],
  );

/** Only when it has gone may the app ask for a review. */
export function RenewalSaved() {
  const { set, dispatch } = useDashboardModel();
  const isVisible = useDashboard(({ renewSuccessVisible }) => renewSuccessVisible);
  return (
    <RenewSuccessConfirmationModal
      show={isVisible}
      aemContent={useRenewalTexts()}
      onPressClose={() => set({ renewSuccessVisible: false })}
      onDismiss={() => isDashboardOpen() && dispatch(updatePaymentSuccess(true))}
    />
  );
}

/** Asks once more before a renewal is switched off. */
export function RenewalQuestion() {
  const model = useDashboardModel();
  const isVisible = useDashboard(({ autoRenewConfirmVisible }) => autoRenewConfirmVisible);
  const close = () => model.set({ autoRenewConfirmVisible: false });
  return (
    <AutoRenewConfirmationModal
      show={isVisible}
      aemContent={useRenewalTexts()}
      onPressCancel={close}
      onPressConfirm={() => {
        close();
        const plan = model.latest().autoRenewConfirmPlan;
        if (plan) setAutoRenewPlan(model, plan, false);
      }}
    />
  );
}

const inMajorUnits = (amount: number | null | undefined) => (amount ?? 0) / 100;

/** By how much credit is topped up by itself. */
export function AutoTopUpEditor() {
  const model = useDashboardModel();
  const { isVisible, current, texts } = useDashboard(
    ({ autoTopUpModalVisible, dashboardSnapshot, blocks }) => ({
      isVisible: autoTopUpModalVisible,
      current: dashboardSnapshot?.autoTopup?.[0],
      texts: blocks.balanceCard,
    }),
  );
  const { afterClosing, onDismiss } = useAfterClosing();
  return (
    <AutoTopUpModal
      show={isVisible}
      aemContent={texts}
      defaultTopUValue={inMajorUnits(current?.topupAmount)}
      defaultCapValue={inMajorUnits(current?.cap)}
      defaultAutoTopUpFlag={current?.status === 'ON'}
      onPressCancel={(isOpen = false) => model.set({ autoTopUpModalVisible: isOpen })}
      onPressSaveAutoTopUp={(settings) => {
        model.set({ paymentFlowOpen: true });
        callUpdateDashboardRecurringTopUp(model, settings);
      }}
      showPayments={(settings) => {
        model.set({ paymentFlowOpen: true, autoTopUpModalVisible: false });
        afterClosing(() => showPayments(model, settings));
      }}
      onDismiss={onDismiss}
    />
  );
}

export function AutoTopUpSaved() {
  const { t } = useTranslation();
  const { set } = useDashboardModel();
  const { isOn, orderId, texts } = useDashboard(({ dashboardSnapshot, lastOrderId, blocks }) => ({
    isOn: dashboardSnapshot?.autoTopup?.[0]?.status === 'ON',
    orderId: lastOrderId,
    texts: blocks.balanceCard,
  }));
  // A card that was known already is charged later, so there is no order to name.
  const hasGap = !orderId && texts?.successOverlaySubTitle?.includes('{0}');
  const subtitle = hasGap ? '' : getDynamicValues(texts?.successOverlaySubTitle, [orderId]);
  const close = () =>
    set({ autoTopUpSuccessVisible: false, lastOrderId: '', paymentFlowOpen: false, paymentStarted: true });
  const title = texts?.successOverlayTitle || t('renewSuccessDialogTitle');
  return (
    <PlanPopup isVisible content name={title} onClose={close}>
      <SuccessCard
        title={title}
        description={isOn ? subtitle : ''}
        showCloseButton
        showCloseButtonText={texts?.ctaCloseLabel || t('close')}
        onPressCloseButton={close}
        onPressClose={close}
      />
    </PlanPopup>
  );
}
