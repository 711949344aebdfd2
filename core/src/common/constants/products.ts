/** What the back end calls its products, allowances and promotions. */

export const DEPostPaidData = 'DE_Postpaid_Data';
export const DEPostPaidIntlMins = 'DE_Postpaid_Intl_Mins';
export const DEPostPaidNatSms = 'DE_Postpaid_SMS_National';
export const DEPostPaidNatMins = 'DE_Postpaid_Nat_Mins_Unlimited';
export const NL_Postpaid_Credit = 'NL_Postpaid_Credit';
export const DashboardPlanPromotionTypes = {
  DATA_PROMOTION: 'DATA_PROMOTION',
  DISCOUNT_PROMOTION: 'DISCOUNT_PROMOTION',
} as const;
export const MB = 'MB';
export const MONEY = 'Money';
export const CREDIT = 'credit';
export const ADDONS_ACTIVE_STATUSES: readonly number[] = [1, 2];
export const DISCOUNT_TYPE = { PERCENTAGE: 2 } as const;
export const RETENTION_PROMO = 'retention-promo';
