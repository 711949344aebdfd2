/* Names of the "{placeholders}" in labels of the content, in the order of their values. */
export const RECURRING_REWARD_LABEL_KEYS: readonly string[] = ['nationalData', 'cycle'];
export const EXTRA_DATA_BADGE_LABEL_KEYS: readonly string[] = ['nationalData'];
export const PENDING_RETENTION_LABEL_KEYS: readonly string[] = [
  'planDuration',
  'planDataAllowance',
  'extraReward',
  'startsOn',
];

/* Keys of the rows in the Dutch purchase summary. */
export const PostPaidNLKey = {
  activationFeeLabel: 'activationFeeLabel',
  totalLabel: 'totalLabel',
  afterDiscountLabel: 'afterDiscountLabel',
  initialDiscountHeaderLabel: 'initialDiscountHeaderLabel',
  giftPromo: 'giftPromo',
} as const;
export const AFTER_DISCOUNT_LABEL = 'afterDiscountLabel';
export const INITIAL_DISCOUNT_LABEL = 'initialDiscountHeaderLabel';
