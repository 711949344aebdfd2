import { LogsManager } from '@/analytics/LogsManager';
import { PaymentType } from '@/common/enums/payments';
import { RecurringEnum } from '@/common/enums/plans';
import { isPurchaseBlocked } from '@/common/purchase/purchaseBlocked';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { AppStore } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import type { Navigation } from '@/navigation/moveTo';
import { callUpdateRecurringTopupRequest, setAutoPlanRequest } from '@/state/apiMinor';
import { ask } from '@/state/requests/ask';
import type { AnyRequest } from '@/state/requests/requestRecords';
import type { PlanRow } from '../planCard/planRow';
import type { AutoTopUpSettings } from '../topUp/AutoTopUp';
import { ensureDefaultMethod, onceListed } from './ensureDefaultMethod';
import {
  endWaitingRenewal,
  keepRenewalWaiting,
  type RenewalKind,
  showPaymentsDropIn,
  type WaitingRenewal,
  waitingRenewal,
} from './renewalPayment';

/** A page on which renewals are switched: the dashboard, or that of all plans. */
export interface RenewalPage {
  store: Pick<AppStore, 'getState' | 'dispatch'>;
  navigation: Navigation;
  /** Covers the page while it waits. */
  setBusy(isBusy: boolean): void;
  /** Fetches the number's data anew. */
  reload(): void;
  onSaved(kind: RenewalKind, isOn: boolean): void;
  /** The payment opens, brings its result, or ends without one. */
  onPayment?(isUnderWay: boolean, result?: PaymentResult): void;
}

const { PLANS_RECURRING, TOPUP_RECURRING } = RecurringEnum;

/** Answers whether the gateway has saved the renewal of a plan, or of credit, which has no id. */
async function save<Request extends AnyRequest>(
  page: RenewalPage,
  planId: string | undefined,
  request: Request,
  ...input: Parameters<Request>
): Promise<boolean> {
  // A second press can come before the loader.
  if (request.record(page.store.getState()).status === 'loading') return false;
  page.setBusy(true);
  const answer = await ask(request, ...input);
  // A renewal of another plan may go on waiting for its payment method.
  if (waitingRenewal()?.planId === planId) endWaitingRenewal();
  // Also after a failure: it may have been the answer alone that was lost.
  page.reload();
  page.setBusy(false);
  return answer?.status === 'success';
}

async function setAutoPlanRenewReq(page: RenewalPage, planId: string, isAutoRenew: boolean, msisdn: string) {
  if (!(await save(page, planId, setAutoPlanRequest, { planId, isAutoRenew, msisdn }))) return;
  LogsManager.getInstance().logAutoRenewPlan(isAutoRenew);
  page.onSaved(PLANS_RECURRING, isAutoRenew);
}

const whole = (value: unknown) => Math.trunc(Number(value) || 0);

/** Saves by how much credit is topped up by itself. */
export async function saveTopUpRenewal(
  page: RenewalPage,
  { autoTopUpFlag: isActive, topUpValue, topUpCapValue }: AutoTopUpSettings,
  msisdn: string,
) {
  const change = { isActive, topupAmount: whole(topUpValue), cap: whole(topUpCapValue), msisdn };
  if (!(await save(page, undefined, callUpdateRecurringTopupRequest, change))) return;
  LogsManager.getInstance().logAutoRenewTopUp(isActive);
  page.onSaved(TOPUP_RECURRING, isActive);
}

/** Switches the renewal of a plan of the selected number; where no payment method is known, after one was left. */
export function setAutoRenewPlan(
  page: RenewalPage,
  { offerId: planId }: Pick<PlanRow, 'offerId'>,
  isOn: boolean,
) {
  if (isPurchaseBlocked()) return;
  const state = page.store.getState();
  const msisdn = state.oldReducer.userDetails?.phone ?? '';
  if (!isOn || dashboardSnapshot(state)?.cpaExists) void setAutoPlanRenewReq(page, planId, isOn, msisdn);
  else payForRenewal(page, 0, { planId, msisdn });
}

/** Opens the payment that a renewal waits for. An amount of 0 leaves a payment method without a charge. */
export function payForRenewal(page: RenewalPage, amount: number, renewal: WaitingRenewal) {
  keepRenewalWaiting(renewal);
  page.onPayment?.(true);
  showPaymentsDropIn(page.navigation, page.store.getState(), {
    ...renewal,
    amount,
    onSuccess(payment) {
      renewal.payment = payment;
      page.onPayment?.(true, payment);
      void sendPaidRenewal(page);
    },
    onError: () => page.onPayment?.(false),
  });
}

/**
 * Makes the method of a payment the default, and sends the renewal that has waited for it. When that fails twice, the
 * renewal goes on waiting: the dashboard tries again whenever the customer comes back to it.
 */
export async function sendPaidRenewal(page: RenewalPage) {
  const renewal = waitingRenewal();
  const payment = renewal?.payment;
  if (!payment) return;
  // A page that looks for it meanwhile finds nothing to do.
  renewal.payment = undefined;
  const isWaiting = () => waitingRenewal() === renewal;
  const hasMethod = async () =>
    isWaiting() && (await ensureDefaultMethod(page.store, payment)) && isWaiting();

  // This kind of payment takes longer; nobody waits for it.
  page.setBusy(payment.paymentMethod?.type !== PaymentType.KLARNA_PAYNOW);
  const isReady = await onceListed(hasMethod);
  page.setBusy(false);
  const { planId, settings, msisdn } = renewal;
  if (isReady && settings) await saveTopUpRenewal(page, settings, msisdn);
  else if (isReady && planId) await setAutoPlanRenewReq(page, planId, true, msisdn);
  // The method isn't ready, or another renewal was just being saved.
  if (isWaiting()) renewal.payment = payment;
}
