import { ERROR_TYPES } from '@/common/enums/errors';
import type { RecurringEnum } from '@/common/enums/plans';
import { failureText } from '@/common/errors/failureText';
import { showToast } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { getConfigJs } from '@/common/store/configJs';
import type { RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import { dashboardSnapshot } from '@/state/user/selectedNumber';
import type { AutoTopUpSettings } from '../topUp/AutoTopUp';

/*
 * Plans and credit that renew by themselves take a payment method. A customer without one pays, or leaves one,
 * first, and the renewal waits in the temporary memory until the method is the default. Whoever began it sends it.
 */

const memory = TemporaryMemory.getInstance();

type RenewalKind = (typeof RecurringEnum)[keyof typeof RecurringEnum];

/** The renewal that waits for a payment method, or for its answer. */
export const waitingRenewal = () => memory.getRenewalType();

/** Notes the number as well: another may be selected by the time that the renewal is sent. */
export const keepRenewalWaiting = (kind: RenewalKind, item: object, value: boolean, msisdn?: string) =>
  memory.setRenewalType(kind, { ...item, msisdn }, value);

/** What was answered, or not paid for, must not be sent with the next payment method. */
export const endWaitingRenewal = () => memory.setRenewalType('');

interface RenewalPayment {
  /** 0 leaves a payment method without a charge. */
  amount: number;
  /** Of credit that is to be topped up by itself. */
  settings?: AutoTopUpSettings;
  planId?: string;
  onSuccess(result: PaymentResult): void;
  /** It failed, or the customer gave it up. The waiting renewal has ended. */
  onError?(): void;
}

const CANCELLED = 'Incomplete';

/** Opens the payment that a renewal waits for. */
export function showPaymentsDropIn(
  navigation: Navigation,
  state: RootState,
  { amount, settings, planId, onSuccess, onError }: RenewalPayment,
) {
  const { minimumTopupThreshold: threshold, hideBlikForRecurringItems } = getConfigJs();
  const balance = dashboardSnapshot(state)?.mainBalance?.[0]?.currentAmount ?? 0;
  moveTo(navigation, 'navigate', ScreenMap.PaymentsScreen, {
    amount,
    userDetails: state.oldReducer.userDetails,
    showsStorePaymentMethodField: false,
    saveCardForApp: !settings,
    topupRenewObject: { amount: settings?.topUpValue, topUpCap: settings?.topUpCapValue },
    addTopUpProduct: threshold !== undefined && balance < threshold,
    autoRenewProductId: planId,
    shouldHideBlik: hideBlikForRecurringItems ?? false,
    onSuccess,
    onError(message, _method, _hasFailed, detail) {
      endWaitingRenewal();
      onError?.();
      if (message === CANCELLED) return;
      const code = (typeof detail === 'string' && detail) || ERROR_TYPES.PAYMENTS_ERROR;
      const text = `Error: ${failureText(message) || i18n.t('somethingWentWrong')}`;
      showToast(text, undefined, ERROR_TYPES.SYSTEM_ERROR, code);
    },
  });
}
