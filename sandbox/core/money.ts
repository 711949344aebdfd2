import type { Language } from './customers';

/** "€14.99", "14,99 €", "99,00 kr."; in Dutch the sign stands close to its amount, as in the app. */
export const priceIn = (
  language: Language,
  amount: number,
  currency: string,
  options: Intl.NumberFormatOptions = {},
) =>
  new Intl.NumberFormat(language, { style: 'currency', currency, ...options })
    .format(amount)
    .replace(/^€\s/, '€');

/** Whether the app writes an amount of hundredths well: it turns 4.50 into "£4.5". */
const isTidy = (hundredths: number) => hundredths % 100 === 0 || hundredths % 10 !== 0;

/** A price less some per cent, in hundredths: a penny less again where that makes both amounts tidy. */
export function reducedBy(percent: number, price: number): number {
  let left = Math.round((price * (100 - percent)) / 100);
  while (left > 0 && !(isTidy(left) && isTidy(price - left))) left -= 1;
  return left;
}

/** An amount without the crumbs that sums of decimals leave. */
export const cents = (amount: number) => Math.round(amount * 100) / 100;
