/* How many, how old, how large. Units stand in the names or beside them. */
export const OTP_LIMIT = 30; // minutes that code entry stays blocked
export const MINIMUM_POSTPAID_USER_AGE = 18; // years
export const NOTIFICATIONS_OLDER_DATE = 60; // days
export const MAX_INBOX_MESSAGE_COUNT = 50;
export const MaxDateForPortinVerify = 30; // days from today
export const usageAnimationDaysOfMonth = 5;
export const TESTIMONIAL_TRUNCATE_COUNT = 415; // characters
export const CONTACT_US_MAX_ATTACHMENT = 3;
export const MAX_ATTACHMENTS = 3;
export const MAX_ATTACHMENT_SIZE_BYTES = 5 * 1024 * 1024;
export const ALLOWED_ATTACHMENT_EXTENSIONS: readonly string[] = ['pdf', 'jpg', 'jpeg', 'png'];
export const DEFAULT_ATTACHMENT_NAME = 'attachment';
export const FILE_PICKER_DESTINATION = 'documentDirectory';

/* Thresholds and plain numbers. */
export const LOG_SCALE_RANGE_THRESHOLD_DATA = 500000;
export const LOG_SCALE_RANGE_THRESHOLD_SMS = 5000;
export const RemainingUsageLevel = { LOW: 'Low', MEDIUM: 'Medium', HIGH: 'High' } as const;
export const ONE_GB_IN_MB = 1024;
export const ONE_HUNDRED = 100;
export const TWENTY_FOUR = 24;
export const Zero = 0;
export const ONE = 1;
export const ZERO = '0';
