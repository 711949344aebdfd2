/**
 * A number without the traces of binary arithmetic, which would cost a penny where it is cut: 1.13 − 0.50 is
 * 0.6299999999999999.
 */
export const cleanNumber = (value: number): number => Number(value.toFixed(8));

/** Rounds to some decimals, halves upwards. */
export function roundNumber(value: number, decimals = 2): number {
  const factor = 10 ** decimals;
  return cleanNumber(Math.round(cleanNumber(value * factor)) / factor);
}

/** The same as a text with just that many decimals: 5.5 → "5.50". */
export const toDecimals = (value: number, decimals: number): string =>
  roundNumber(value, decimals).toFixed(decimals);

export const toFixedIfNecessary = (value: number | string, decimals = 2): number =>
  roundNumber(Number.parseFloat(String(value)), decimals);

/** Cuts all but some decimals off, without rounding. A whole number comes back as a text. */
export function formatLimitDecimals(value: number, decimals: number): number | string {
  const text = String(cleanNumber(value));
  if (text.includes('e')) throw new Error('invald number');
  const [whole, fraction] = text.split('.');
  return fraction ? Number(`${whole}.${fraction.slice(0, decimals)}`) : text;
}

/** "2", "1.5": no decimal that says nothing. What is no number comes back as it is. */
export function showUpToOneDecimal<Value>(value: Value): Value | string {
  if (typeof value !== 'number' || Number.isNaN(value)) return value;
  return toDecimals(value, Number.isInteger(value) ? 0 : 1);
}

/** Despite its name: whether a number is whole. */
export const isDecimal = (value: number): boolean => Number.isInteger(value);

/** The digits of a value in groups of three: 1234567 → "1.234.567". "none" keeps them together. */
export function formatWithSeparator(value: unknown, separator?: string): string {
  const digits = String(value ?? '').replace(/\D/g, '');
  return !separator || separator === 'none' ? digits : digits.replace(/\B(?=(\d{3})+$)/g, () => separator);
}

/** All digits of a text, read as one number. */
export const extractNumberFromString = (text: string | null | undefined): number =>
  Number((text ?? '').replace(/\D/g, ''));

/** A number as people write it: digits in groups of three, or digits with decimals. */
const writtenNumber = /\d{1,3}(?:[.,]\d{3})+(?!\d)|\d+(?:[.,]\d+)?/;
const isGrouped = (written: string) => /^\d{1,3}([.,]\d{3})+$/.test(written);

function readNumber(written: string): number {
  return Number(isGrouped(written) ? written.replace(/\D/g, '') : written.replace(',', '.'));
}

/** Raises the first number of a text by the first of another: "1.5 GB" and "5" → "6.5 GB". */
export function updateNumberInString(
  text: string | null | undefined,
  extra: string | number | null | undefined,
): string {
  const added = writtenNumber.exec(String(extra ?? ''))?.[0];
  if (!text || !added) return text ?? '';
  return text.replace(writtenNumber, (written) => {
    const sum = cleanNumber(readNumber(written) + readNumber(added));
    const sign = /[.,]/.exec(written)?.[0] ?? /[.,]/.exec(added)?.[0] ?? '.';
    if (Number.isInteger(sum)) return isGrouped(written) ? formatWithSeparator(sum, sign) : String(sum);
    return String(sum).replace('.', sign);
  });
}

/** A product id without what the cart does not know of it. */
export const formateSku = (id: string | number): string => String(id).replace(/\D/g, '');

export const getArrayMax = (list: readonly number[]): number => Math.max(...list);
