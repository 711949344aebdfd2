import {
  extractNumberFromString,
  formatLimitDecimals,
  formatWithSeparator,
  roundNumber,
  showUpToOneDecimal,
  toFixedIfNecessary,
  updateNumberInString,
} from './numbers';

test.each([
  [12.345, 12.34],
  [1.13 - 0.5, 0.63],
  [-2.8e-17, '0'],
  [12, '12'],
])('%p is cut to %p', (value, cut) => {
  expect(formatLimitDecimals(value, 2)).toBe(cut);
});

test('a number too small or too large to write is refused', () => {
  expect(() => formatLimitDecimals(0.0000001, 2)).toThrow('invald number');
  expect(() => formatLimitDecimals(1e21, 2)).toThrow('invald number');
});

test('numbers are rounded, halves upwards', () => {
  expect([roundNumber(1.234), roundNumber(1.005), roundNumber(2.5, 0)]).toEqual([1.23, 1.01, 3]);
  expect([toFixedIfNecessary(1.239), toFixedIfNecessary('2.50')]).toEqual([1.24, 2.5]);
  expect([2, 1.5, 1.26, 'many'].map((value) => showUpToOneDecimal(value))).toEqual([
    '2',
    '1.5',
    '1.3',
    'many',
  ]);
});

test('digits are grouped', () => {
  expect(formatWithSeparator(1234567, '.')).toBe('1.234.567');
  expect(formatWithSeparator('4 821 reviews', 'none')).toBe('4821');
  expect(formatWithSeparator('999', ',')).toBe('999');
  expect(extractNumberFromString('0800 12')).toBe(80012);
});

test.each([
  ['20 GB', '5', '25 GB'],
  ['1.5 GB', '5 GB', '6.5 GB'],
  ['1,5 GB', '2,5 GB', '4 GB'],
  ['300 minutes to 44 countries', '100', '400 minutes to 44 countries'],
  ['1.000 Minuten', '500', '1.500 Minuten'],
  ['Unlimited', '5', 'Unlimited'],
  ['20 GB', undefined, '20 GB'],
  [null, '5', ''],
])('%s and %s more are %s', (text, extra, sum) => {
  expect(updateNumberInString(text, extra)).toBe(sum);
});
