/** Codes of the back end, and pieces of its messages, that a screen answers in its own way. */

export const ERROR_CODES = {
  TOO_MANY_REQUESTS: 'too_many_requests',
  HAVE_PENDING_CONTRACT: 'have_pending_contract',
  CAPTCHA_REQUIRED: 'captcha_required',
  BIOMETRIC_ATTESTATION_REQUIRED: 'BIOMETRIC_ATTESTATION_REQUIRED',
} as const;
export const INVALID_IDENTITY = 'invalid_identity';
export const PASSWORD_RESET_REQUIRED = 'Password Reset Required';
export const TOO_MANY_REQ_ERROR = 'Too Many Request';
export const CONFLICTING_CUSTOMER_FOUND = 'conflicting_customer_found';
export const INVALID_OTP = 'Invalid OTP';
export const MSISDN_ALREADY_PRESENT = 'Msisdn already present';
export const EXPIRED_ERROR = 'expired';
export const INACTIVE_ERROR = 'inactive';
export const VALID_TUVORA_NUMBER = 'Please enter valid';
export const PORTIN_IN_PROGRESS = 'PORTIN_IN_PROGRESS';
export const FAILED_TO_SUBMIT_ORDER = 'Failed to submit order.';
export const NO_ADDRESS_FOUND = 'no_address_found';
export const SIM_SWAP_MSISDN_VALIDATION_CODE = {
  EXPIRED_MSISDN: 'EXPIRED_MSISDN',
  INACTIVE_MSISDN: 'INACTIVE_MSISDN',
  request_already_exist: 'request_already_exist',
  already_requested_sim: 'already_requested_sim',
} as const;
export const LIMIT_EXCEEDED = 'LIMIT_EXCEEDED';
export const UNLIMITED_LIMIT_EXCEEDED = 'UNLIMITED_LIMIT_EXCEEDED';
export const NO_PARENT_PRODUCT = 'NO_PARENT_PRODUCT';
export const ACTIVE = 'ACTIVE';
export const BLOCKED_FOR_PURCHASE = 'BLOCKED_FOR_PURCHASE';
