/** What the back end answers to a payment, a repayment, or the details that follow either. */
export interface PaymentResult {
  resultCode?: string;
  /** A step at the bank that comes first. */
  action?: { type?: string; url?: string };
  pspReference?: string;
  paymentMethod?: { type?: string };
  additionalData?: {
    orderId?: string;
    crmId?: string;
    analyticsData?: PaymentKind;
    analyticData?: PaymentKind;
    'recurring.recurringDetailReference'?: string;
    cardIssuingCountry?: string;
    refusalReasonRaw?: string;
  };
  refusalReason?: string;
  refusalReasonCode?: string;
  bankDecline?: boolean;
  /** Added by the app, where the payment was opened as a second try. */
  retryPayment?: boolean;
}

interface PaymentKind {
  transaction_type?: string;
  payment_type?: string;
}
