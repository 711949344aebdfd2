import { EContractDiscountCalculationType } from '@/common/enums/plans';
import { roundNumber } from '@/common/format/numbers';

const { ABSOLUTE, STATIC, DYNAMIC } = EContractDiscountCalculationType;

/**
 * The price that is left after a contract discount: a new price, an amount off, or a percentage off. One that doesn't
 * say how much changes nothing.
 */
export function getDiscountByCalculationType(
  price: number,
  amount: number | null | undefined,
  type: number | null | undefined,
): number {
  if (amount == null) return roundNumber(price);
  const prices: Partial<Record<number, number>> = {
    [ABSOLUTE]: amount,
    [STATIC]: price - amount,
    [DYNAMIC]: price - (price * amount) / 100,
  };
  return roundNumber(prices[type ?? -1] ?? price);
}
