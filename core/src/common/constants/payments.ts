import { phoneOS } from '@/platform/device/os';

/* What payments are called: methods, results, and reasons of a failure. */
export const PAYPAL = 'paypal';
export const SEPA = 'sepadirectdebit';
export const refused = 'Refused';
export const CANCELLED = 'cancelled';
export const ERROR = 'error';
export const ErrorPayments = {
  Incomplete: 'Incomplete',
  CanacelledByShopper: 'Payment canceled by shopper',
} as const;
export const ChargeBack = 'chargeback';
export const PAYMENTS_CONTRACT = 'Payments for your contract';
export const AMOUNT_ONE_CENT = '1';
export const EJourneyType = {
  NEW_NUMBER: 'NEW_NUMBER',
  NUMBER_TO_KEEP: 'NUMBER_TO_KEEP',
  PORTIN: 'PORTIN',
} as const;

/** Where a payment page sends the customer back to: the schemes that the payment kit registers. */
export const returnUrls = { ios: 'ruzuvezivid-adyencheckout://', android: 'tuvora-payment://' } as const;
export const returnUrl = returnUrls[phoneOS];
