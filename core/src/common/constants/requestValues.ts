/** Fixed values that requests carry. */

export const trustpilotAPIdefaultValues = { betterThan: 4, language: 'en', page: 1 } as const;
export const Register = 'Register';
export const SIM_SWAP_FLOW = 'simSwap';
export const E_SIM_SWAP_FLOW = 'eSimSwapFlow';
export const IMMEDIATE_CANCELLATION_TYPE = 'IMMEDIATE_CANCELLATION';
export const DESimSwapProductName = 'SIM Replacement';
export const eventSourceConfirmationRafIos = 'confirmation_app_ios';
export const eventSourceConfirmationRafAndroid = 'confirmation_app_android';
export const eventSourceNotificationRafIos = 'notification_app_ios';
export const eventSourceNotificationRafAndroid = 'notification_app_android';
