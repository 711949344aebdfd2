import { LogsManager } from '@/analytics/LogsManager';
import { RecurringEnum } from '@/common/enums/plans';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import type { PaymentResult } from '@/common/types/paymentResult';
import type { PlanRow } from '@/screens/plans/planCard/planRow';
import { ensureDefaultMethod } from '@/screens/plans/renewal/ensureDefaultMethod';
import {
  endWaitingRenewal,
  keepRenewalWaiting,
  showPaymentsDropIn,
  waitingRenewal,
} from '@/screens/plans/renewal/renewalPayment';
import type { AutoTopUpSettings } from '@/screens/plans/topUp/AutoTopUp';
import {
  callUpdateRecurringTopupIdle,
  callUpdateRecurringTopupRequest,
  setAutoPlanIdle,
  setAutoPlanRequest,
} from '@/state/apiMinor';
import { getPaymentMethodsRequest } from '@/state/apiPurchase';
import type { DashboardModel } from '../model/DashboardModel';
import { isDashboardOpen } from './isDashboardOpen';
import { checkAutoRenewExpiredRequest, requestDashboardData } from './requests';

/* The renewals that are switched on the dashboard. */

/** Makes the method of a payment the default, and sends what has waited for it. */
async function sendPaidRenewal(model: DashboardModel, payment: PaymentResult) {
  const { set, store } = model;
  set({ renewalPayment: undefined, busy: true });
  if (await ensureDefaultMethod(store, payment)) {
    void checkAutoRenewExpiredRequest(model);
    await sendWaitingRenewal(model);
  } else {
    // The method may take a while to be among the saved ones.
    set({ renewalPayment: payment });
  }
  set({ busy: false });
}

/** Fetches the saved payment methods. A renewal that was paid for may have waited for one of them. */
export async function requestPaymentMethods(model: DashboardModel) {
  const { renewalPayment } = model.latest();
  if (renewalPayment) await sendPaidRenewal(model, renewalPayment);
  else model.dispatch(getPaymentMethodsRequest());
}

/** Opens the payment. An amount of 0 leaves a payment method without a charge. */
function pay(
  model: DashboardModel,
  amount: number,
  renewal: { settings?: AutoTopUpSettings; planId?: string },
) {
  model.set({ paymentStarted: true, renewalPayment: undefined });
  showPaymentsDropIn(model.navigation, model.store.getState(), {
    amount,
    ...renewal,
    onSuccess(result) {
      model.set({ lastOrderId: result.additionalData?.orderId ?? '', paymentFlowOpen: true });
      void sendPaidRenewal(model, result);
    },
    onError: () => model.set({ paymentStarted: false }),
  });
}

/** Switches the renewal of a plan at the gateway. */
async function setAutoPlanRenewReq(
  model: DashboardModel,
  { offerId: planId }: Pick<PlanRow, 'offerId'>,
  isAutoRenew: boolean,
  msisdn = model.latest().phone ?? '',
) {
  const { latest, set, dispatch, ask } = model;
  // A second press can come before the loader.
  if (latest().autoRenewSaving) return;
  set({ autoRenewSaving: true });
  const answer = await ask(
    ({ apiMinor }) => apiMinor.autoPlan,
    setAutoPlanRequest({ planId, isAutoRenew, msisdn }),
  );
  endWaitingRenewal();
  requestDashboardData(model);
  set({ autoRenewSaving: false });
  const isRefused = isAutoRenew && answer?.data.setPlanAutoRenew === false;
  if (answer?.status !== 'success' || isRefused || !isDashboardOpen()) return;
  LogsManager.getInstance().logAutoRenewPlan(isAutoRenew);
  dispatch(setAutoPlanIdle());
  set({ renewSuccessVisible: true });
}

export function setAutoRenewPlan(
  model: DashboardModel,
  plan: Pick<PlanRow, 'offerId'>,
  isAutoRenew: boolean,
) {
  if (isPurchaseBlocked()) return;
  const { cpaFlag, phone } = model.latest();
  keepRenewalWaiting(RecurringEnum.PLANS_RECURRING, plan, isAutoRenew, phone);
  if (cpaFlag || !isAutoRenew) void setAutoPlanRenewReq(model, plan, isAutoRenew);
  else pay(model, 0, { planId: plan.offerId });
}

/** A plan's switch was pressed: switching it off is asked once more. */
export function switchAutoRenew(model: DashboardModel, isOn: boolean, plan: PlanRow) {
  if (isOn) setAutoRenewPlan(model, plan, true);
  else model.set({ autoRenewConfirmPlan: plan, autoRenewConfirmVisible: true });
}

const whole = (value: unknown) => Math.trunc(Number(value) || 0);

/** Saves by how much credit is topped up by itself. */
export async function callUpdateDashboardRecurringTopUp(
  model: DashboardModel,
  { autoTopUpFlag: isActive, topUpValue, topUpCapValue }: AutoTopUpSettings,
  msisdn = model.latest().phone ?? '',
) {
  const { latest, set, ask } = model;
  set({ autoTopUpModalVisible: false });
  if (isPurchaseBlocked()) return;
  set({ busy: true });
  const answer = await ask(
    ({ apiMinor }) => apiMinor.callUpdateRecurring,
    callUpdateRecurringTopupRequest({
      isActive,
      topupAmount: whole(topUpValue),
      cap: whole(topUpCapValue),
      msisdn,
    }),
    callUpdateRecurringTopupIdle,
  );
  endWaitingRenewal();
  // Also after a failure: it may have been the answer alone that was lost.
  requestDashboardData(model);
  set({ busy: false });
  if (answer?.status !== 'success') return;
  LogsManager.getInstance().logAutoRenewTopUp(Boolean(isActive));
  if (isDashboardOpen() && latest().paymentFlowOpen) set({ autoTopUpSuccessVisible: true });
}

/** Switches automatic top-ups on: with a payment method at once, else after a first payment. */
export function showPayments(model: DashboardModel, settings: AutoTopUpSettings) {
  const { dashboardSnapshot, configJs, cpaFlag, phone } = model.latest();
  keepRenewalWaiting(RecurringEnum.TOPUP_RECURRING, settings, true, phone);
  const balance = dashboardSnapshot?.mainBalance?.[0]?.currentAmount;
  const threshold = configJs.minimumTopupThreshold;
  const isLow = balance === undefined || (threshold !== undefined && balance < threshold);
  if (isLow) pay(model, Number(settings.topUpValue), { settings });
  else if (!cpaFlag && threshold !== undefined) pay(model, 0, { settings });
  else void callUpdateDashboardRecurringTopUp(model, settings);
}

/** Sends the renewal that waited for a payment method, for the number that it was begun for. */
export async function sendWaitingRenewal(model: DashboardModel) {
  const { _type, _item, _value } = waitingRenewal();
  if (_type === RecurringEnum.TOPUP_RECURRING)
    await callUpdateDashboardRecurringTopUp(model, _item, _item.msisdn);
  if (_type === RecurringEnum.PLANS_RECURRING) await setAutoPlanRenewReq(model, _item, _value, _item.msisdn);
}
