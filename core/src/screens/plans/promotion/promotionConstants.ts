/** What a customer still has to do for the discount: nothing (A), both steps (B), renew (C), store a method (D). */
export const SEGMENT = { A: 'A', B: 'B', C: 'C', D: 'D' } as const;
export type Segment = keyof typeof SEGMENT;

/** By whether the plan renews, and whether a payment method is stored. */
export const SEGMENT_MAP: Partial<Record<string, Segment>> = {
  'true-true': SEGMENT.A,
  'true-false': SEGMENT.D,
  'false-true': SEGMENT.C,
  'false-false': SEGMENT.B,
};

export const PROMOTION_STATUS = { ACTIVE: 'promotionActive', PENDING: 'promotionPending' } as const;
export type PromotionStatus = (typeof PROMOTION_STATUS)[keyof typeof PROMOTION_STATUS];

export const PAYMENT_METHODS = {
  CARD: 'Card',
  PAYPAL: 'PayPal',
  SOFORT: 'Sofort',
  KLARNA: 'Klarna',
} as const;

/** Where the result of a payment names the method that it stored. */
export const CPA_REFERENCE_ID = 'recurring.recurringDetailReference';
