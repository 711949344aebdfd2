/** Kinds of failure for analytics, and codes that some of them bring along. */
export const ERROR_TYPES = {
  USER_ERROR: 'User Error',
  SYSTEM_ERROR: 'System Error',
  INVALID_CODE: 'Invalid Code',
  EMPTY_CODE: 'Empty Code',
  LOGOUT_ERROR: 'Logout Error',
  SEARCH_RESULTS_ERROR: 'Search Results Error',
  FILE_ERROR: 'File Error',
  LINK_ERROR: 'Open Link Error',
  DETAILS_REQUIRED_ERROR: 'Details Required Error',
  CART_ERROR: 'Add to Cart Error',
  PROOF_OF_OWNERSHIP_ERROR: 'Proof Of Ownership Error',
  PRODUCT_INFO_ERROR: 'Product Info Error',
  USAGES_HISTORY_PDF_ERROR: 'Usages History Error',
  ORDER_HISTORY_PDF_ERROR: 'Order History Error',
  FREE_SIM_BUY_ERROR: 'Get it Now Free Sim Buy Error',
  SIM_STATUS_ERROR: 'Sim Status Error',
  PAYMENTS_ERROR: 'Payments Error',
  INTL_CALL_DATA_ERROR: 'International Call Data Error',
  CHANGE_PWD_ERROR: 'Change Password Error',
  ADD_TOPUP_ERROR: 'Add Topup Error',
  EMAIL_VERIFY_ERROR: 'Email Verification Error',
  CHANGE_EMAIL_ERROR: 'User Email Change Error',
  UPDATE_MARKET_PREF_ERROR: 'Update Marketing Preferences Error',
  BIOMETRIC_ENROLLMENT_ERROR: 'Biometric Enrollment Error',
  NEW_ATTACHMENT_NOT_ALLOWED: 'new_attachments_not_allowed',
  INVALID: 'INVALID_USERNAME_OR_PASSWORD',
  INVALID_OTP: 'invalid_otp',
  USER_CANCELLED_PAYMENT: 'USER CANCELLED PAYMENT',
  DEFAULT_ERROR: 'DEFAULT_ERROR',
  CATCH_ERROR: 'CATCH_ERROR',
} as const;

export const EErrorCodes = {
  PUK_CODE_ALREADY_USED: 'pukCode_already_used',
  ICCID_ALREADY_USED: 'iccid_already_used',
  INVALID_ICCID: 'invalid_iccId',
  INVALID_PUKCODE: 'invalid_pukCode',
  ACTIVATE_IDLE_SIM_REPLACEMENT_DATA_VALIDATION_FAILED:
    'activate_idle_sim_replacement_data_validation_failed',
  PORTIN_ALREADY_REQUESTED_FOR_MSISDN: 'PORTIN_ALREADY_REQUESTED_FOR_MSISDN',
  FORBIDDEN: 'FORBIDDEN',
} as const;

export const EmailChangeCodes = {
  EMAIL_CHANGE_ELIGIBLE: 'email_change_eligible',
  EMAIL_CHANGE_REQUEST_TOO_SOON: 'email_change_request_too_soon',
  EMAIL_REQUEST_ALREADY_IN_QUEUE: 'email_request_already_in_queue',
  OLD_EMAIL_NOT_VERIFIED: 'old_email_not_verified',
} as const;

export const CaptchaError = {
  THRESHOLD_NOT_MET: 'invisible_captcha_threshold_not_met',
} as const;

export const ContractInfoError = {
  contract_termination_eligibility_error: 'contract_termination_eligibility_error',
  too_many_requests: 'too_many_requests',
} as const;

export const BiometricErrorMessagesForLog = {
  CHALLENGE_ERROR: 'CHALLENGE ERROR, Failed to generate challenge',
  USED_ID_NOT_FOUND: 'UserId or Biometric config not found in device.',
  ASSERTION_GENERATE_FAILED: 'Assertion Data not genererated',
} as const;

export const AttestErrorMessagesForLog = {
  ATTEST_DATA_STORE_ERROR: 'Failed to store device attestation in device.',
  ATTESTATION_GENERATE_FAILED: 'Device Attestation failed, Verification failed',
  KEY_ID_NOT_FOUND: 'Attestation succeeded but key ID not found.',
  ASSERTION_GENERATE_FAILED: 'generateAssertionIos returned empty payload',
  PLAY_SERVICE_UNAVAILABLE: 'Google Play Services not available.',
  HARDWARE_ATTESTATION_NOT_SUPPORTED: 'Hardware-backed key generation not supported on this device.',
  NONCE_NOT_GENERATED: 'No nonce in register-device response.',
} as const;
