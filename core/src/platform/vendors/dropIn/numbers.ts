/* How card and account numbers are written, and whether they can be right. */

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The first that fits holds. */
const brands = [
  { brand: 'amex', start: /^3[47]/, lengths: [15], groups: [4, 6, 5], codeLength: 4 },
  { brand: 'visa', start: /^4/, lengths: [13, 16, 19] },
  { brand: 'mc', start: /^(5[1-5]|2[2-7])/, lengths: [16] },
  { brand: 'dankort', start: /^5019/, lengths: [16] },
  { brand: 'maestro', start: /^(50(?!1?$)|5[6-8]|6)/, lengths: [12, 13, 14, 15, 16, 17, 18, 19] },
];

/**
 * What holds where a brand says nothing else: visa brings its own lengths but takes these groups
 * and the code of 3 digits.
 */
const anyCard = { brand: undefined, lengths: [14, 15, 16, 19], groups: [4, 4, 4, 4, 3], codeLength: 3 };

/** What the beginning of a number says about its card. */
export const cardOf = (number: string) => ({
  ...anyCard,
  ...brands.find(({ start }) => start.test(digitsOf(number))),
});

export function groupCardNumber(typed: string): string {
  const { groups, lengths } = cardOf(typed);
  // Digits beyond the brand's longest length are dropped; each group then takes its share off the
  // front of the rest.
  const digits = [...digitsOf(typed).slice(0, Math.max(...lengths))];
  return groups
    .map((size) => digits.splice(0, size).join(''))
    .join(' ')
    .trim();
}

/** Whether length and check digit fit. */
export function isCardNumber(number: string): boolean {
  // Reversed, so that the check digit has place 0 and every second digit from there is doubled; 7
  // gives 14, less 9 is 5.
  const digits = [...digitsOf(number)].map(Number).reverse();
  const doubled = digits.map((digit, place) => (place % 2 ? digit * 2 - (digit > 4 ? 9 : 0) : digit));
  // The length is tested first because `reduce` throws on an empty list.
  return cardOf(number).lengths.includes(digits.length) && doubled.reduce((a, b) => a + b) % 10 === 0;
}

/** "330", "3/30" and a phone's "03/2030" all become "03/30". */
export function groupExpiry(typed: string): string {
  // A lone "1" stays as it is, since 10, 11 or 12 may follow.
  const padded = /^([2-9]|1\/)/.test(typed) ? `0${typed}` : typed;
  const digits = digitsOf(padded).replace(/^(\d\d)20(\d\d)$/, '$1$2');
  // The slash waits for a third digit, so deleting back from "03/3" gives "03" and doesn't get
  // stuck.
  return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2, 4)}` : digits;
}

/**
 * Undefined unless the text is a whole "MM/YY" with a month from 01 to 12. `Date` counts months
 * from 0, so 03/30 yields 1 April 2030, the first moment at which the card is over.
 */
export function readExpiry(text: string, now = new Date()) {
  const [, expiryMonth, year] = /^(0[1-9]|1[0-2])\/(\d\d)$/.exec(text) ?? [];
  if (!expiryMonth) return undefined;
  const expiryYear = `20${year}`;
  // A card is good to the end of its month.
  return { expiryMonth, expiryYear, isOver: new Date(Number(expiryYear), Number(expiryMonth)) <= now };
}

export const compactIban = (typed: string) => typed.replace(/[^a-z\d]/gi, '').toUpperCase();

export const groupIban = (typed: string) =>
  compactIban(typed)
    .slice(0, 34)
    .replace(/.{4}(?=.)/g, '$& ');

export function isIban(typed: string): boolean {
  const iban = compactIban(typed);
  if (!/^[A-Z]{2}\d{2}[A-Z\d]{11,30}$/.test(iban)) return false;
  // The first four signs go to the end and letters count from A = 10 to Z = 35. Taking the
  // remainder at each sign keeps the sum small enough to be exact.
  const rest = [...iban.slice(4), ...iban.slice(0, 4)].reduce(
    (sum, sign) => Number(`${sum}${Number.parseInt(sign, 36)}`) % 97,
    0,
  );
  return rest === 1;
}
