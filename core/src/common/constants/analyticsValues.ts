/** Values that analytics events carry. */

export const ANALYTICS_YES = 'Yes';
export const ANALYTICS_NO = 'No';
export const ACCORDION = 'accordion';
export const BLOCK_SIM = 'Block SIM';
export const SIM_CHANGE = 'SIM change';
export const API_ERROR = 'api_error';
export const PROCESSING = 'processing';
export const ELIGIBLE = 'eligible';
export const INELIGIBLE = 'ineligible';
export const RetentionItemListId = 'retention_offers';
export const RetentionItemListName = 'Retention Offers';
export const NOTIFICATION_FILTERS = {
  FilterMobileNo: 'inbox_filter_mob',
  FilterRead: 'inbox_filter_read',
  FilterUnread: 'inbox_filter_unread',
  NotificationInboxScreen: 'notification_inbox_screen',
  PushNotification: 'push_notification',
} as const;
export const SAVED_PAYMENT_METHODS = 'saved_payments';
export const ChangePlanViewPlansScreen = 'CHANGEPLANVIEWPLANSSCREEN';
