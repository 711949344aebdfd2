import { ERROR_TYPES } from '@/common/enums/errors';
import { RecurringEnum } from '@/common/enums/plans';
import { CallError } from '@/common/errors/failureKind';
import { reasonGiven } from '@/common/errors/failureText';
import { tellFailure } from '@/common/errors/toasts';
import { i18n } from '@/common/locales/i18n';
import { getConfigJs } from '@/common/store/configJs';
import { dashboardSnapshot } from '@/common/store/dashboard';
import type { RootState } from '@/common/store/stateAccess';
import type { PaymentResult } from '@/common/types/paymentResult';
import { TemporaryMemory } from '@/common/user/TemporaryMemory';
import { moveTo, type Navigation } from '@/navigation/moveTo';
import { ScreenMap } from '@/navigation/routes';
import type { AutoTopUpSettings } from '../topUp/AutoTopUp';

/*
 * Plans and credit that renew by themselves take a payment method. A customer without one pays, or leaves one,
 * first, and the renewal waits in the temporary memory until the method is the default.
 */

const memory = TemporaryMemory.getInstance();

export type RenewalKind = (typeof RecurringEnum)[keyof typeof RecurringEnum];

/** A renewal that is to be switched on: that of a plan, or of credit. */
export interface WaitingRenewal {
  /** Another number may be selected by the time that it is sent. */
  msisdn: string;
  planId?: string;
  settings?: AutoTopUpSettings;
  /** What it was paid with, while this method isn't the default yet. */
  payment?: PaymentResult;
}

export const waitingRenewal = (): WaitingRenewal | undefined => memory.getRenewalType()._item;

export const keepRenewalWaiting = (renewal: WaitingRenewal) =>
  memory.setRenewalType(
    renewal.settings ? RecurringEnum.TOPUP_RECURRING : RecurringEnum.PLANS_RECURRING,
    renewal,
    true,
  );

/** What was answered, or not paid for, must not be sent with the next payment method. */
export const endWaitingRenewal = () => memory.setRenewalType('');

interface RenewalPayment extends Pick<WaitingRenewal, 'planId' | 'settings'> {
  /** 0 leaves a payment method without a charge. */
  amount: number;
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
      const kind = detail instanceof CallError ? detail.kind : undefined;
      tellFailure({
        kind,
        code,
        message: `Error: ${reasonGiven({ message }) || i18n.t('somethingWentWrong')}`,
      });
    },
  });
}
