import { Config } from '@/common/config/config';
import { DE, NL } from '@/common/constants/countries';
import { ChargeBack } from '@/common/constants/payments';
import { PaymentType } from '@/common/enums/payments';
import type { OrderHistoryEntry } from '@/gateway/graphql/documents/paying';
import { isMonthlyBill } from './orderEntries';

/** How a payment that came back is made again. */
export type RepaymentMode = 'germanPrepaid' | 'germanContract' | 'dutch' | 'none';

export function repaymentModeOf(isPrepaid: boolean, enableRepayment: boolean | undefined): RepaymentMode {
  if (Config.countryCode === NL) return 'dutch';
  if (Config.countryCode !== DE) return 'none';
  if (isPrepaid) return 'germanPrepaid';
  return enableRepayment ? 'germanContract' : 'none';
}

interface Account {
  selected?: string;
  isSelectedPrepaid: boolean;
  msisdns?: string[];
  contracts?: { msisdn: string | null }[] | null;
}

/** Whether an order is a prepaid number's. Among those of all numbers, a contract's are known as its monthly bills. */
export function isOfPrepaidNumber(entry: OrderHistoryEntry, listed: string | undefined, account: Account) {
  const { selected, isSelectedPrepaid, msisdns = [], contracts } = account;
  if (!contracts?.length || msisdns.length < 2 || listed === selected) return isSelectedPrepaid;
  if (listed) return !contracts.some(({ msisdn }) => msisdn === listed);
  return contracts.length < msisdns.length && !isMonthlyBill(entry);
}

/** What the card of an order says of its repayment. */
export interface Debt {
  isChargedBack: boolean;
  /** The money is on its way. */
  isRepaid: boolean;
  canRepay: boolean;
}

export function debtOf(entry: OrderHistoryEntry, mode: RepaymentMode): Debt {
  if (mode === 'none') return { isChargedBack: false, isRepaid: false, canRepay: false };
  if (mode === 'germanPrepaid') {
    const isOwed =
      entry.eventCode?.toLowerCase() === ChargeBack || entry.paymentStatus === 'REPAYMENT_REQUIRED';
    return { isChargedBack: isOwed, isRepaid: false, canRepay: isOwed };
  }
  return {
    isChargedBack: Boolean(entry.isRepayAllowed || entry.repaymentAttemptSuccess),
    isRepaid: mode === 'germanContract' && Boolean(entry.repaymentAttemptSuccess),
    canRepay: Boolean(entry.isRepayAllowed),
  };
}

const methods: Partial<Record<RepaymentMode, string>> = {
  dutch: PaymentType.IDEAL,
  germanContract: PaymentType.PAYPAL,
};

/** What the payment screen is told of the order that is to be settled. */
export const repaymentOf = (entry: OrderHistoryEntry, mode: RepaymentMode) => ({
  isRepayment: true,
  paymentReference: (mode === 'germanPrepaid' ? entry.orderId : entry.paymentReference) ?? undefined,
  eventCode: entry.eventCode ?? undefined,
  paymentStatus: entry.paymentStatus ?? undefined,
  amount: entry.amount,
  method: methods[mode],
  showsStorePaymentMethodField: true,
  saveCardForApp: false,
  // Empty as it is, it makes the back end keep what lies in the cart.
  topupRenewObject: {},
});
