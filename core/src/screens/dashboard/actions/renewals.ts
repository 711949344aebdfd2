import { RecurringEnum } from '@/common/enums/plans';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import type { PlanRow } from '@/screens/plans/planCard/planRow';
import { waitingRenewal } from '@/screens/plans/renewal/renewalPayment';
import * as renewals from '@/screens/plans/renewal/renewals';
import type { AutoTopUpSettings } from '@/screens/plans/topUp/AutoTopUp';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import type { DashboardModel } from '../model/DashboardModel';
import { isDashboardOpen } from './isDashboardOpen';
import { checkAutoRenewExpiredRequest, requestDashboardData } from './requests';

/* The renewals that are switched on the dashboard. */

const pageOf = (model: DashboardModel): renewals.RenewalPage => ({
  store: model.store,
  navigation: model.navigation,
  setBusy: (autoRenewSaving) => model.set({ autoRenewSaving }),
  reload() {
    requestDashboardData(model);
    void checkAutoRenewExpiredRequest(model);
  },
  onSaved(kind) {
    if (!isDashboardOpen()) return;
    if (kind === RecurringEnum.PLANS_RECURRING) model.set({ renewSuccessVisible: true });
    else if (model.latest().paymentFlowOpen) model.set({ autoTopUpSuccessVisible: true });
  },
  onPayment(paymentStarted, result) {
    model.set({ paymentStarted });
    if (result) model.set({ lastOrderId: result.additionalData?.orderId ?? '', paymentFlowOpen: true });
  },
});

/** Fetches the saved payment methods. A renewal that was paid for may have waited for one of them; nobody waits for it. */
export function requestPaymentMethods(model: DashboardModel) {
  if (waitingRenewal()?.payment) void renewals.sendPaidRenewal({ ...pageOf(model), setBusy() {} });
  else model.dispatch(getPaymentMethodsRequest());
}

export const setAutoRenewPlan = (
  model: DashboardModel,
  plan: Pick<PlanRow, 'offerId'>,
  isAutoRenew: boolean,
) => renewals.setAutoRenewPlan(pageOf(model), plan, isAutoRenew);

/** A plan's switch was pressed: switching it off is asked once more. */
export function switchAutoRenew(model: DashboardModel, isOn: boolean, plan: PlanRow) {
  if (isOn) setAutoRenewPlan(model, plan, true);
  else model.set({ autoRenewConfirmPlan: plan, autoRenewConfirmVisible: true });
}

/** Saves by how much credit is topped up by itself. */
export function callUpdateDashboardRecurringTopUp(model: DashboardModel, settings: AutoTopUpSettings) {
  model.set({ autoTopUpModalVisible: false });
  if (!isPurchaseBlocked())
    void renewals.saveTopUpRenewal(pageOf(model), settings, model.latest().phone ?? '');
}

/** Switches automatic top-ups on: with a payment method at once, else after a first payment. */
export function showPayments(model: DashboardModel, settings: AutoTopUpSettings) {
  const { dashboardSnapshot, configJs, cpaFlag, phone: msisdn = '' } = model.latest();
  const balance = dashboardSnapshot?.mainBalance?.[0]?.currentAmount;
  const threshold = configJs.minimumTopupThreshold;
  const isLow = balance === undefined || (threshold !== undefined && balance < threshold);
  const pay = (amount: number) => renewals.payForRenewal(pageOf(model), amount, { settings, msisdn });
  if (isLow) pay(Number(settings.topUpValue));
  else if (!cpaFlag && threshold !== undefined) pay(0);
  else callUpdateDashboardRecurringTopUp(model, settings);
}
