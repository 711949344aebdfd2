import { RecurringEnum } from '@/common/enums/plans';
import { toPaymentDetail } from '@/common/purchase/defaultMethod';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import { getState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { PaymentResult } from '@/common/types/paymentResult';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import type { PlanRow } from '@/screens/plans/planCard/planRow';
import {
  endWaitingRenewal,
  keepRenewalWaiting,
  showPaymentsDropIn,
  waitingRenewal,
} from '@/screens/plans/renewal/renewalPayment';
import type { AutoTopUpSettings } from '@/screens/plans/topUp/AutoTopUp';
import { callUpdateRecurringTopupRequest, setAutoPlanRequest } from '@/state/apiMinor';
import { getPaymentMethodsRequest, setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import type { DashboardModel } from '../model/DashboardModel';

/* The renewals that are switched on the dashboard. */

/** Whether a renewal waits for nothing but a default payment method: it was begun here, and is paid for. */
export const isRenewalDue = ({ latest }: DashboardModel): boolean =>
  Boolean(waitingRenewal()._type) && latest().renewalPaid;

function keepWaiting(
  { latest, set }: DashboardModel,
  kind: (typeof RecurringEnum)[keyof typeof RecurringEnum],
  item: object,
  value: boolean,
) {
  keepRenewalWaiting(kind, item, value, latest().phone);
  set({ renewalPaid: false });
}

export function forgetRenewal({ set }: DashboardModel) {
  endWaitingRenewal();
  set({ renewalPaid: false });
}

/** The payment went through: the saved methods tell when its own can be made the default. */
function onSuccessPayments(
  { set, dispatch }: DashboardModel,
  { paymentMethod, additionalData }: PaymentResult,
) {
  set({
    lastOrderId: additionalData?.orderId ?? '',
    pendingDefaultType: paymentMethod?.type,
    lastRecurringReference: additionalData?.['recurring.recurringDetailReference'] ?? '',
    renewalPaid: true,
    busy: true,
    paymentFlowOpen: true,
  });
  dispatch(getPaymentMethodsRequest());
}

/** Opens the payment. An amount of 0 leaves a payment method without a charge. */
function pay(
  model: DashboardModel,
  amount: number,
  renewal: { settings?: AutoTopUpSettings; planId?: string },
) {
  model.set({ paymentStarted: true });
  showPaymentsDropIn(model.navigation, getState(), {
    amount,
    ...renewal,
    onSuccess: (result) => onSuccessPayments(model, result),
    onError: () => model.set({ paymentStarted: false, renewalPaid: false }),
  });
}

/** Switches the renewal of a plan at the gateway. */
function setAutoPlanRenewReq(
  { latest, set, dispatch }: DashboardModel,
  plan: Pick<PlanRow, 'offerId'>,
  isAutoRenew: boolean,
  msisdn = latest().phone ?? '',
) {
  set({ autoRenewSaving: true, renewalPaid: false });
  dispatch(setAutoPlanRequest({ planId: plan.offerId, isAutoRenew, msisdn }));
}

export function setAutoRenewPlan(
  model: DashboardModel,
  plan: Pick<PlanRow, 'offerId'>,
  isAutoRenew: boolean,
) {
  model.set({ busy: false });
  if (isPurchaseBlocked()) return;
  keepWaiting(model, RecurringEnum.PLANS_RECURRING, plan, isAutoRenew);
  if (model.latest().cpaFlag || !isAutoRenew) setAutoPlanRenewReq(model, plan, isAutoRenew);
  else pay(model, 0, { planId: plan.offerId });
}

/** A plan's switch was pressed: switching it off is asked once more. */
export function switchAutoRenew(model: DashboardModel, isOn: boolean, plan: PlanRow) {
  if (isOn) setAutoRenewPlan(model, plan, true);
  else model.set({ autoRenewConfirmPlan: plan, autoRenewConfirmVisible: true });
}

const whole = (value: unknown) => Math.trunc(Number(value) || 0);

/** Saves by how much credit is topped up by itself. */
export function callUpdateDashboardRecurringTopUp(
  { latest, set, dispatch }: DashboardModel,
  settings: AutoTopUpSettings,
  msisdn = latest().phone ?? '',
) {
  set({ autoTopUpModalVisible: false, busy: false });
  if (isPurchaseBlocked()) return;
  set({ busy: true, renewalPaid: false });
  dispatch(
    callUpdateRecurringTopupRequest({
      isActive: settings.autoTopUpFlag,
      topupAmount: whole(settings.topUpValue),
      cap: whole(settings.topUpCapValue),
      msisdn,
    }),
  );
}

/** Switches automatic top-ups on: with a payment method at once, else after a first payment. */
export function showPayments(model: DashboardModel, settings: AutoTopUpSettings) {
  keepWaiting(model, RecurringEnum.TOPUP_RECURRING, settings, true);
  const { dashboardSnapshot, configJs, cpaFlag } = model.latest();
  const balance = dashboardSnapshot?.mainBalance?.[0]?.currentAmount;
  const threshold = configJs.minimumTopupThreshold;
  const isLow = balance === undefined || (threshold !== undefined && balance < threshold);
  if (isLow) pay(model, Number(settings.topUpValue), { settings });
  else if (!cpaFlag && threshold !== undefined) pay(model, 0, { settings });
  else callUpdateDashboardRecurringTopUp(model, settings);
}

/** Sends the renewal that waited for a payment method. */
export function sendWaitingRenewal(model: DashboardModel) {
  const { _type, _item, _value } = waitingRenewal();
  if (!_item) return;
  const { msisdn } = _item;
  if (_type === RecurringEnum.TOPUP_RECURRING) callUpdateDashboardRecurringTopUp(model, _item, msisdn);
  if (_type === RecurringEnum.PLANS_RECURRING) setAutoPlanRenewReq(model, _item, _value, msisdn);
}

/** Makes a saved method the one that renewals are charged to. The page of the methods does so itself. */
export function actionSetDefault({ set, dispatch }: DashboardModel, method: Dynamic) {
  if (navigationRef.getCurrentRoute()?.name === ScreenMap.UserPaymentMethodScreen) return;
  set({ busy: true });
  dispatch(setPaymentMethodDefaultRequest({ paymentDetail: toPaymentDetail(method) }));
}
