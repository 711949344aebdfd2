import { ERROR_TYPES } from '@/common/enums/errors';
import { RecurringEnum } from '@/common/enums/plans';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { toPaymentDetail } from '@/common/purchase/defaultMethod';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import type { Dynamic } from '@/common/types/dynamic';
import type { PaymentResult } from '@/common/types/paymentResult';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { moveTo } from '@/navigation/moveTo';
import { navigationRef } from '@/navigation/navigationRef';
import { ScreenMap } from '@/navigation/routes';
import type { AutoTopUpSettings } from '@/screens/plans/AutoTopUp';
import type { PlanRow } from '@/screens/plans/planCard/planRow';
import { callUpdateRecurringTopupRequest, setAutoPlanRequest } from '@/state/apiMinor';
import { getPaymentMethodsRequest, setPaymentMethodDefaultRequest } from '@/state/apiPurchase';
import type { DashboardModel } from '../model/DashboardModel';

/*
 * Plans and credit that renew by themselves. That takes a payment method: a customer without one pays, or leaves
 * one, first, and the renewal waits in the temporary memory until the method is the default.
 */

const memory = TemporaryMemory.getInstance();

/** The renewal that waits for a payment method, or for its answer. */
const waitingRenewal = () => memory.getRenewalType();

/**
 * Whether a renewal waits for nothing but a default payment method. One that was begun here has to be paid for as
 * well: a customer may leave the payment without a word. The page of all plans sees to its own.
 */
export function isRenewalDue({ latest }: DashboardModel): boolean {
  const { _type, _item } = waitingRenewal();
  return Boolean(_type) && (!_item?.msisdn || latest().renewalPaid);
}

/** Notes the number as well: another may be selected by the time that the renewal is sent. */
function keepWaiting(
  { latest, set }: DashboardModel,
  kind: (typeof RecurringEnum)[keyof typeof RecurringEnum],
  item: Dynamic,
  value: boolean,
) {
  memory.setRenewalType(kind, { ...item, msisdn: latest().phone }, value);
  set({ renewalPaid: false });
}

/** What was answered, or not paid for, must not be sent with the next payment method. */
export function forgetRenewal({ set }: DashboardModel) {
  memory.setRenewalType('');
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

const CANCELLED = 'Incomplete';

function onErrorPayments(model: DashboardModel, message?: string, code?: string) {
  model.set({ paymentStarted: false });
  forgetRenewal(model);
  if (message === CANCELLED) return;
  const text = `Error: ${message || i18n.t('somethingWentWrong')}`;
  showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, code || ERROR_TYPES.PAYMENTS_ERROR);
}

/** Opens the payment. An amount of 0 leaves a payment method without a charge. */
function showPaymentsDropIn(
  model: DashboardModel,
  amount: number,
  { settings, planId }: { settings?: AutoTopUpSettings; planId?: string },
) {
  const { userDetails, dashboardSnapshot, configJs } = model.latest();
  const balance = dashboardSnapshot?.mainBalance?.[0]?.currentAmount ?? 0;
  const threshold = configJs.minimumTopupThreshold;
  model.set({ paymentStarted: true });
  moveTo(model.navigation, 'navigate', ScreenMap.PaymentsScreen, {
    amount,
    userDetails,
    showsStorePaymentMethodField: false,
    saveCardForApp: !settings,
    topupRenewObject: { amount: settings?.topUpValue, topUpCap: settings?.topUpCapValue },
    addTopUpProduct: threshold !== undefined && balance < threshold,
    autoRenewProductId: planId,
    onSuccess: (result) => onSuccessPayments(model, result),
    onError: (message, _method, _hasFailed, detail) =>
      onErrorPayments(model, message, typeof detail === 'string' ? detail : undefined),
    shouldHideBlik: configJs.hideBlikForRecurringItems ?? false,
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
  else showPaymentsDropIn(model, 0, { planId: plan.offerId });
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
  if (isLow) showPaymentsDropIn(model, Number(settings.topUpValue), { settings });
  else if (!cpaFlag && threshold !== undefined) showPaymentsDropIn(model, 0, { settings });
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
