import { type Amount, formatAmount } from '@/common/format/prices';

/** An amount that can be topped up, in major units. */
export interface AmountEntry {
  id?: string | number;
  amount: number;
}

/** An entry of a drop-down of amounts or caps. */
export interface AmountChoice {
  id?: string | number;
  value: number;
  name: string;
  text: string;
}

export interface AutoTopUp {
  /** The most in a month; 0 while auto top-up is off, absent while none is chosen. */
  topUpCapValue?: number;
  autoTopUpFlag: boolean;
}

/** What a top-up card hands back. */
export interface TopUpSelection extends AutoTopUp {
  topUpValue: number;
  /** The entry of a drop-down that was chosen. */
  selected?: AmountChoice;
  /** The entry of the button that was pressed. */
  deSelectData?: AmountEntry;
}

/** The cap that is proposed for an amount. */
export const usualCap = (amount: number) => 3 * amount;

export const autoTopUp = (autoTopUpFlag: boolean, cap: number | undefined): AutoTopUp => ({
  autoTopUpFlag,
  topUpCapValue: autoTopUpFlag ? cap : 0,
});

export const amountChoices = (amounts: readonly AmountEntry[]): AmountChoice[] =>
  amounts.map(({ id, amount }) => ({
    id,
    value: amount,
    name: formatAmount(amount),
    text: formatAmount(amount),
  }));

/** Once the amount, twice, three times …: as many caps as there are amounts. */
export function capChoices(
  amount: number,
  amounts: readonly AmountEntry[],
  nameOf: (cap: Amount) => string = formatAmount,
): AmountChoice[] {
  if (!amount) return [];
  return amounts.map(({ id }, index) => {
    const value = amount * (index + 1);
    return { id, value, name: nameOf(value), text: formatAmount(value) };
  });
}
