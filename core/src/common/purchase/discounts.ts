import { EContractDiscountCalculationType } from '@/common/enums/plans';
import { roundNumber } from '@/common/format/numbers';

const { ABSOLUTE, STATIC, DYNAMIC } = EContractDiscountCalculationType;

/** The price that is left after a contract discount: a new price, an amount off, or a percentage off. */
export function getDiscountByCalculationType(
  price: number,
  amount: number,
  type: number | null | undefined,
): number {
  const prices: Partial<Record<number, number>> = {
    [ABSOLUTE]: amount,
    [STATIC]: price - amount,
    [DYNAMIC]: price - (price * amount) / 100,
  };
  return roundNumber(prices[type ?? -1] ?? price);
}
