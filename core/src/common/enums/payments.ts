export const PaymentType = {
  CREDIT: 'scheme',
  PAYPAL: 'paypal',
  SOFORT: 'directEbanking',
  SEPA: 'sepadirectdebit',
  PAYSAFECARD: 'paysafecard',
  BANKTRANSFERDE: 'bankTransfer_DE',
  LASTSCHRIFT: 'elv',
  GIROPAY: 'giropay',
  IDEAL: 'ideal',
  BLIK: 'blik',
  ONLINEBANKINGPL: 'onlineBanking_PL',
  CALL_CREDIT: 'MA',
  KLARNA_PAYNOW: 'klarna_paynow',
  APPLE_PAY: 'applepay',
} as const;

/** How the result screen knows what was paid with. */
export const PaymentMethodType = {
  PAYPAL: 'PayWithPaypal',
  IDEAL: 'PayWithiDEAL',
  CARD: 'PayWithCard',
  FREESIM: 'FreeSim',
} as const;

export const CardBrands = {
  VISA: 'visa',
  MC: 'mc',
  AMEX: 'amex',
  DANKORT: 'dankort',
  VISADANKORT: 'visadankort',
} as const;

export const AdyenAddressFormType = {
  lookup: 'lookup',
  none: 'none',
} as const;

export const PaymentError = {
  email_regex_error: 'email_regex_error',
  credit_check_error: 'POSTPAID_CREDIT_CHECK_FAIL',
} as const;
