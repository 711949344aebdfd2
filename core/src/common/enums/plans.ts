/** What offers, cards, cart lines and products call their kind. */
export const PlanType = {
  OFFER_PLAN: 'offer_plan',
  ADD_ON: 'addOn',
  SIM_ONLY: 'simOnly',
  TOP_UP: 'topUp',
  DATA: 'data',
  FREE_SIM: 'freeSim',
  FREE_SIM_TOP_UP: 'freeSimWithTopUp',
  POST_PAID: 'postpaid',
  DEFAULT: 'default',
  PRE_PAID: 'prepaid',
  BOLT_ON: 'bolton',
  VERTRAG: 'vertrag',
  PAY_AS_YOU_GO: 'PAY_AS_YOU_GO',
  FREE_TOPUP_NAME: 'Top up your credit',
  BUNDLE: 'bundle',
  FREE_BOLTON: 'FREE_BOLTON',
  NL_TopUp_tuvoraone: 'Top_Up_tuvoraone',
  NL_FreeSim_TopUp: 'Free_Sim_Top_Up',
  NL_Free_sim_Topup_Text: 'Free Sim Top Up',
  NL_BUNDLE: 'NL_BUNDLE',
  PROMOTIONAL_DATA: 'DATA',
} as const;

/** Products that the app makes itself. */
export const PlanIds = {
  FREESIM_PLANID: '99999999',
  FREESIMTOPUP_PLANID: '99999998',
} as const;

export const FMVNO_FREE_SIM = {
  FMVNO_Sim: 'FMVNO_Sim',
  FREE_SIM: 'Free Sim',
  FMVNO_FLOW: 'FMVNO_FLOW',
  FREE_SIM_ORDER_FLOW: 'SimPurchaseFree',
  FREE_SIM_CAPS: 'Free SIM',
  FREE_SIM_WITH_SHIPPING_COST: 'SIM, Free SIM',
} as const;

/** Why a plan cannot start while another one runs. */
export const QueueBundle = {
  QUEUEABLE: 'QUEUEABLE',
  CPA_NOT_ENABLED: 'CPA_NOT_ENABLED',
  NOT_QUEUEABLE: 'NOT_QUEUEABLE',
} as const;

export const RecurringEnum = {
  TOPUP_RECURRING: 'topup-renew',
  PLANS_RECURRING: 'plans-renew',
} as const;

/** Extras of a contract that have rules of their own. */
export const EPostpaidAddonType = {
  INTERNATIONAL_MINUTES_AND_TEXTS: 'INTERNATIONAL_MINUTES_AND_TEXTS',
  UNLIMITED_MINUTES_AND_TEXTS: 'UNLIMITED_MINUTES_AND_TEXTS',
  OOB_PROTECTION: 'OOB_PROTECTION',
  INTERNET_SPEED150_MBPS: 'INTERNET_SPEED150_MBPS',
} as const;

export const EExtraBoltonsStatusId = {
  PENDING_ACTIVATION: 0,
  ACTIVE: 1,
  PENDING_END: 2,
  ACTIVATION_FAILED: 6,
} as const;

/** What the amount of a contract discount means: taken off, a percentage, or the new price. */
export const EContractDiscountCalculationType = {
  STATIC: 0,
  DYNAMIC: 1,
  ABSOLUTE: 2,
} as const;

export const RewardType = {
  PPPlanDiscount: 9,
  PPBillsDiscount: 8,
  PPEuroDiscount: 4,
} as const;

export const BundleRewardType = {
  OneTimeOffer: 'ONE_TIME_OFFER',
  PlanDiscount: 'PLAN_DISCOUNT',
  BillsDiscount: 'BILLS_DISCOUNT',
  RecurringOfferReward: 'RECURRING_OFFER_REWARD',
} as const;

export const OfferRewardStatus = {
  alreadyClaimed: 'alreadyClaimed',
  failureWithNoActiveBundle: 'failureWithNoActiveBundle',
  claimedSuccessfully: 'claimedSuccessfully',
} as const;

export const PRESELECTEDTAB = {
  data: 'data',
  addon: 'addon',
} as const;

export const DataValuesType = {
  TB: 'TB',
  GB: 'GB',
  MB: 'MB',
} as const;

export const ChartMeasureType = {
  TB: 'TB',
  GB: 'GB',
  MB: 'MB',
} as const;
