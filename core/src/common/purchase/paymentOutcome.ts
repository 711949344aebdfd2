import type { PaymentResult } from '@/common/types/paymentResult';
import { AllowedPaymentCode } from './methodDisplay';

type Reply = PaymentResult | null | undefined;

const UNPAID_CODES = ['REFUSED', 'CANCELLED', 'ERROR'];

const codeOf = (reply: Reply) => String(reply?.resultCode ?? '').toUpperCase();

/**
 * The one rule for "the money has come". An order that the app sends without the payment provider (call credit,
 * a free SIM) is `direct`: its reply may have an order number in place of a code.
 */
export function isPaid(reply: Reply, { direct = false } = {}): boolean {
  if (AllowedPaymentCode.includes(codeOf(reply))) return true;
  return direct && Boolean(reply?.additionalData?.orderId) && !UNPAID_CODES.includes(codeOf(reply));
}

/** "action": the bank wants a word with the customer first. */
export type PaymentResultCode = 'accepted' | 'action' | 'cancelled' | 'failed';

export function readPaymentOutcome(reply: Reply): PaymentResultCode {
  if (reply?.action) return 'action';
  if (isPaid(reply)) return 'accepted';
  return reply?.resultCode === 'Cancelled' ? 'cancelled' : 'failed';
}

/** The number that the result of a paid order shows. */
export const orderIdOf = (reply: Reply): string =>
  reply?.additionalData?.orderId || reply?.pspReference || '';

/** What the result page has to know of a payment that the customer's bank has declined. */
export const bankDeclineIn = (detail?: PaymentResult | Error | string) =>
  typeof detail === 'object' && 'bankDecline' in detail && detail.bankDecline
    ? { bankDeclinedPayment: true, result: detail }
    : undefined;
