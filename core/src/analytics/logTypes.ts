/** The names of analytics events. Reports count on them: change none. */
export const LogType = {
  ADD_TO_CART: 'add_to_cart',
  REMOVE_FROM_CART: 'remove_from_cart',
  PURCHASE: 'purchase',
  PAYMENT_ERROR: 'payment_error',
  REGISTER: 'register',
  LOGIN: 'login',
  CHANGE_PLAN_COMPLETE: 'change_plan_complete',
  CHANGE_PASSWORD: 'change_password',
  CHANGE_PERSONAL_INFO: 'change_personal_info',
  RETENTION_START: 'retention_start',
  RETENTION_COMPLETE: 'retention_complete',
  ATTACH_MSISDN: 'attach_msisdn',
  DELINK_MSISDN: 'delink_msisdn',
  PRE_TO_POST_START: 'pre_to_post_start',
  PRE_TO_POST_COMPLETE: 'pre_to_post_complete',
  FAQ_OPEN: 'faq_open',
  FAQ_LINK_CLICK: 'faq_link_click',
  PROOF_OF_OWNERSHIP: 'proof_of_ownership',
  CONTRACT_SUMMARY_PDF: 'contract_summary_pdf',
  NOTIFICATION_POPUP: 'notification_popup',
  USAGES_HISTORY_PDF: 'usages_history_pdf',
  PRODUCT_INFO_PDF: 'product_info_pdf',
  PUK_CODE_RETRIEVAL: 'puk_code_retrieval',
  PUSH_NOTIFICATION: 'push_notification',
  RAF_ENROLL_START: 'raf_enroll_start',
  RAF_ENROLL_COMPLETE: 'raf_enroll_complete',
  RAF_LINK_COPIED: 'raf_link_copied',
  BANNER_CLICK: 'banner_click',
  LINK_CLICK: 'link_click',
  RAF_POPUP: 'raf_popup',
  RAF_LINKSHARE: 'raf_linkshare',
  FORM_EXPAND: 'form_expand',
  FORM_COLLAPSED: 'form_collapsed',
  ERROR_POPUP: 'error_popup',
  CANCELLATION_CONFIRMED: 'cancellation_confirmed',
  BUTTON_ROAMING_ADD_ONS: 'button_roaming_add_ons',
  DEEP_LINK: 'deep_link',
  PUK_VERIFICATION: 'puk_verification',
  DOWNLOAD_PROOF_OF_OWNERSHIP: 'download_proof_of_ownership',
  NICKNAME_DISCOVERY: 'nickname_discovery',
  ADD_NICKNAME_SUBMIT: 'add_nickname_submit',
  EDIT_NICKNAME_SUBMIT: 'edit_nickname_submit',
  ADD_NICKNAME_LIMIT_EXCEEDED: 'add_nickname_limit_exceeded',
  EDIT_NICKNAME_LIMIT_EXCEEDED: 'edit_nickname_limit_exceeded',
  ADD_NICKNAME_CLOSE: 'add_nickname_close',
  EDIT_NICKNAME_CLOSE: 'edit_nickname_close',
  ADD_NICKNAME_OPEN: 'add_nickname_open',
  EDIT_NICKNAME_OPEN: 'edit_nickname_open',
  INBOX_OPEN: 'inbox_open',
  INBOX_MESSAGE_OPEN: 'inbox_message_open',
  INBOX_FILTER_READ: 'inbox_filter_read',
  INBOX_FILTER_UNREAD: 'inbox_filter_unread',
  INBOX_FILTER_MOB: 'inbox_filter_mob',
  INBOX_LOAD_MORE: 'inbox_load_more',
  INBOX_RETENTION_START: 'inbox_retention_start',
  INBOX_RETENTION_PROGRESS: 'inbox_retention_progress',
  INBOX_RETENTION_COMPLETE: 'inbox_retention_complete',
  BACK_BUTTON: 'back_button',
  ADD_MSISDN_DEFAULT: 'add_msisdn_default',
  REMOVE_MSISDN_DEFAULT: 'remove_msisdn_default',
  REWARD_DASHBOARD_COMPONENT: 'reward_dashboard_component',
  RECEIVED_OTAC_MESSAGE: 'received_otac_message',
  AUTOFILLED_OTAC: 'autofilled_otac',
  ADVERT_CLICK: 'advert_click',
  ADVERT_CLOSE: 'advert_close',
  DASHBOARD_VIEW: 'dashboard_view',
  BANNER_ADD_PAYMENT: 'banner_add_payment',
  OVERLAY_ADD_PAYMENT: 'overlay_add_payment',
  CLOSE_BUTTON: 'close_button',
  SET_PAYMENT_DEFAULT: 'set_payment_default',
  REMOVE_PAYMENT_METHOD: 'remove_payment_method',
  CTA_JOIN_COMMUNITY: 'cta_join_community',
  CONTRACT_DOWNLOAD: 'contract_download',
  CONTRACT_RENEW: 'contract_renew',
  REPLACE_SIM_SIMSWAP: 'replace_sim_simswap',
  REPLACEMENT_SIMSWAP_ERROR: 'replacement_simswap_error',
  REPLACEMENT_SIMSWAP_REASON: 'replacement_simswap_reason',
  REPLACEMENT_SIMSWAP_OTP_SEND: 'replacement_simswap_otp_send',
  REPLACEMENT_SIMSWAP_OTP_VERIFY: 'replacement_simswap_otp_verify',
  REPLACEMENT_SIMSWAP_CONFIRMATION: 'replacement_simswap_confirmation',
  REPLACEMENT_SIMSWAP_ADDRESS: 'replacement_simswap_address',
  FREE_TOPUP: 'free_topup',
  PAYMENT_CHANGE: 'payment_change',
  DASHBOARD_PLAN_VIEW: 'dashboard_plan_view',
  DASHBOARD_PLAN_VIEW_ALL: 'dashboard_plan_view_all',
  SHOPNOW_PLAN_VIEW: 'shopnow_plan_view',
  ESIM_CTA_ENGAGE: 'esim_cta_engage',
  ESIM_ORDER_COMPATIBILITY_CHECK: 'esim_order_compatibility_check',
  ESIM_ORDER_SELECT_NUMBER: 'esim_order_select_number',
  ESIM_ORDER_OTP_VERIFY: 'esim_order_otp_verify',
  ESIM_ORDER_MIGRATION_DATE: 'esim_order_migration_date',
  TRAVEL_ESIM_BANNER_IMPRESSION: 'travel_esim_banner_impression',
  TRAVEL_ESIM_BANNER_CLICK: 'travel_esim_banner_click',
  TRAVEL_ESIM_PLAN_VIEW: 'travel_esim_plan_view',
  TRAVEL_ESIM_PURCHASE_START: 'travel_esim_purchase_start',
  PORT_IN_CTA_CLICK: 'port_in_cta_click',
  PORT_IN_TEMPORARY_NUMBER: 'port_in_temporary_number',
  PORT_IN_OTP_VERIFY: 'port_in_otp_verify',
  PORT_IN_TRANSFER_EXISTING_NUMBER: 'port_in_transfer_existing_number',
  NEWS_LETTER_SCREEN: 'news_letter_screen',
  VIEW_ITEM_LIST: 'view_item_list',
  SELECT_ITEM: 'select_item',
  VIEW_ITEM: 'view_item',
  BIOMETRIC_ENROLLMENT: 'biometric_enrollment',
  ORDER_CONFIRMATION_BANNER_CLICK: 'order_confirmation_banner_click',
  SURVEY_STATUS: 'survey_status',
  SURVEY_OPENED: 'survey_opened',
  SURVEY_COMPLETED: 'survey_completed',
  SURVEY_CLOSED: 'survey_closed',
  SURVEY_SKIPPED: 'survey_skipped',
  SURVEY_CLOSED_WITHOUT_FEEDBACK: 'survey_closed_without_feedback',
  SELECT_PROMOTION: 'select_promotion',
  CHANGE_PLAN_ELIGIBILITY_CHECK: 'change_plan_eligibility_check',
  CHANGE_PLAN_SELECT: 'change_plan_select',
  CHANGE_PLAN_CONFIRM: 'change_plan_confirm',
  CHANGE_PLAN_CANCEL: 'change_plan_cancel',
  CHANGE_PLAN_ERROR: 'change_plan_error',
  MSISDN_SWITCH: 'msisdn_switch',
  POSTPAID_BILL_PAY_BY_LINK: 'postpaid_bill_pay_by_link',
  GRACE_PERIOD_NOTIFICATION_VIEWED: 'grace_period_notification_viewed',
  GRACE_PERIOD_REPURCHASE: 'grace_period_repurchase',
  EXPERIMENT_VIEWED: 'experiment_viewed',
  DUPLICATE_PURCHASE_WARNING_POPUP: 'duplicate_purchase_warning_popup',
  SIM_BLOCKED: 'sim_blocked',
  BUTTON_CLICK: 'button_click',
  USAGE_HISTORY_TOGGLE_CLICK: 'usage_history_toggle_click',

  // Names that differ from their keys.
  CHECKOUT: 'begin_checkout',
  CHECKOUT_DETAILS: 'add_shipping_info',
  CHECKOUT_PAYMENT: 'add_payment_info',
  AUTO_RENEW_PLAN: 'autoRenewPlan',
  AUTO_RENEW_ADDON: 'autoRenewAddon',
  AUTO_RENEW_TOPUP: 'autoRenewTopup',
  CHANGE_REGISTER: 'changeAddress',
  CHANGE_EMAIL_INIT: 'changeEmailInitiated',
  USER_AUTO_SCROLL_ON_FORM: 'incomplete_form_scrollup',
  CHANGE_PLAN: 'change_plan_start',
  LEGALREGISTRATION_START: 'legal_registration_start',
  LEGALREGISTRATION_COMPLETE: 'legal_registration_complete',
  POST_PAID_EXTRAS: 'postPaidExtras',
  CHANGE_PAYMENT_METHOD: 'changePaymentMethod',
  PAYMNET_HISTORY_PDF: 'payment_history_pdf',
  DYNAMIC_BANNER: 'dynbanner_click',
  BUTTON_ADD_ONS: 'button_addons_',
  REMOVE_DEFAULT: 'remove_default_payment_method',
  CTA_SIM_SWITCH: 'cta_simswitch',
  CHANGE_SEPA_POSTPAID_ACCOUNT: 'changeBankAccount',
  DASHBOARD_GUIDE_ICON_CTA: 'cta_dashboard_icon',
  DEVIE_ATTESTATION: 'device_attestation',
  BANK_DECLINED_PAYMENT: 'bankDeclinedPayment',
  BANK_DECLINED_PAYMENT_RETRY: 'bankDeclinedPaymentRetry',
  BANK_DECLINED_RETRY_PAYMENT_SUCCESS: 'bankDeclinedRetryPaymentSuccess',
  BANK_DECLINED_RETRY_PAYMENT_FAILURE: 'bankDeclinedRetryPaymentFailure',
} as const;

export type LogType = (typeof LogType)[keyof typeof LogType];

/** How a step of a journey went. */
export const ActionStatus = {
  Success: 'Success',
  Fail: 'Fail',
  SubmitRequest: 'submit_request',
  SubmitResendRequest: 'submit_resend_request',
  Sent: 'Sent',
} as const;

/** What became of a renewal, an extra or a payment method. */
export const ActivationStatus = {
  Activate: 'Activate',
  Deactivate: 'Deactivate',
  Add: 'Add',
  Remove: 'Remove',
  Change: 'Change',
  SetDefault: 'set_to_default',
  RemoveDefault: 'remove_from_default',
} as const;

export const LoginStatus = {
  Biometric: 'Biometric',
  FormField: 'Form Field',
  Included: 'included',
  NotIncluded: 'not-included',
} as const;

export const AddressTrigger = {
  Lookup: 'lookup',
  Manually: 'manually',
} as const;

export const CampaignTypes = {
  ContactUs: 'contact-us',
  ContactUsSimSwap: 'contact-us-sim-swap-esim',
} as const;

export const CommunityTouchPointType = {
  bannerCaursol: 'banner_carousel',
  imageBanner: 'image_banner',
  moreOption: 'more_option',
} as const;

/** Where a promotion was shown. */
export const CreativeSlot = {
  dashboardBanner: 'dashboard_banner',
  renewalMenu: 'renewal_menu',
  contractInfo: 'contract_info',
} as const;

export const DuplicatePurchaseWarningType = {
  ProceedPayment: 'proceedpayment',
  ReviewMyCart: 'reviewmycart',
  Close: 'close',
} as const;

/** Where a purchase began. */
export const ExcommerceEntryPointsNames = {
  DASHBOARD_SIMO_30DAY_TILE: 'dashboard_simo_30day_tile',
  DASHBOARD_SIMO_12MONTH_TILE: 'dashboard_simo_12month_tile',
  DASHBOARD_TOPUP_TILE: 'dashboard_topup_tile',
  DASHBOARD_EXPIRED_PLAN_TILE: 'dashboard_expired_plan_tile',
  DASHBOARD_BASKET_BUTTON: 'dashboard_basket_button',
  DASHBOARD_ROAMING_BANNER: 'dashboard_roaming_banner',
  DASHBOARD_ROAMING_BUTTON: 'dashboard_roaming_button',
  DASHBOARD_ROAMING_TILE: 'dashboard_roaming_tile',
  DASHBOARD_UK_ADDON_TILE: 'dashboard_uk_addon_tile',
  DASHBOARD_ADDSIM_BANNER: 'dashboard_addsim_banner',
  SHOPNOW_30DAY: 'shopnow_30day',
  SHOPNOW_12MONTH: 'shopnow_12month',
  SHOPNOW_TOPUP: 'shopnow_topup',
  SHOPNOW_ADDSIM: 'shopnow_addsim',
  SHOPNOW_UK_ADDON: 'shopnow_uk_addon',
  SHOPNOW_ROAMING: 'shopnow_roaming',
  MANAGE_CHANGE_PLAN: 'manage_change_plan',
} as const;

export const LogTypePortIn = {
  Help: 'help',
} as const;

export const LogTypeValueRafLinkShare = {
  Copy: 'copy',
  Email: 'email',
  Whatsapp: 'whatsapp',
  Facebook: 'facebook',
  NativeShare: 'nativeShare',
} as const;

export const LogTypeValueRafPopup = {
  Close: 'close',
  Continue: 'continue',
} as const;

export const LogUsageDetail = {
  usageDetails: 'USAGEDETAILS',
} as const;

export const NewsLetterAction = {
  Image: 'image',
  Button: 'button',
} as const;

export const NickNameDiscoveryType = {
  Accordian: 'Accordian',
  Add_Nickname: 'Add Nickname',
} as const;
