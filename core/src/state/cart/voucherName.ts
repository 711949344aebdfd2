import { getState } from '@/common/store/stateAccess';

/** What the content calls a voucher's promotion; the code itself where it knows none. */
export function findVoucherName(promotionId: string | null | undefined, code: string): string {
  const { data } = getState().aemOffers.promotions;
  const promotion = Array.isArray(data) ? data.find((entry) => entry.promotionId === promotionId) : undefined;
  return promotion?.promotionName || code;
}
