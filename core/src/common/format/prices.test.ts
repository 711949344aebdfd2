import { inCountry, withConfigJs } from '@/common/config/fixtures';
import type { Country } from '@/common/constants/countries';
import {
  type Amount,
  convertPoundToPenceAndAddSymbol,
  formatAmount,
  formatAmountDecimal,
  getActivationFeePrice,
  removeCurrencySymbolInActivationFee,
  replaceComaWithDot,
  showFixedDecimal,
} from './prices';

beforeEach(() => withConfigJs({}));

test.each<[Country, Amount, string | undefined, string]>([
  ['GB', 5.5, undefined, '£5.5'],
  ['GB', '5,50', undefined, '£5.50'],
  ['GB', 0, undefined, '£0'],
  ['GB', '0', undefined, '£0'],
  ['GB', 5.5, 'PLN', 'PLN5.5'],
  ['GB', undefined, 'PLN', 'PLN0'],
  ['GB', 0.1 + 0.2, undefined, '£0.3'],
  ['GB', 0.005, undefined, '£0.005'],
  ['NL', 12.99, undefined, '€12,99'],
  ['DE', 5.5, undefined, '5,5€'],
  ['DE', 5.5, 'PLN', '5,5PLN'],
  ['DE', null, 'PLN', '0€'],
  ['FR', 5.5, undefined, '5.5€'],
  ['FR', '9,99', undefined, '9,99€'],
  ['FR', 5.5, 'PLN', '5,5PLN'],
  ['DK', 99, undefined, '99,-'],
  ['DK', 99.5, undefined, '99,50 kr.'],
  ['DK', 1.005, undefined, '1,01 kr.'],
  ['DK', '99,5', undefined, '99,5 kr.'],
  ['DK', '99.00', undefined, '99,00 kr.'],
  ['DK', 0, undefined, '0,-'],
])('a price in %s: %p %p is %s', (country, amount, currency, price) => {
  inCountry(country);
  expect(formatAmount(amount, currency)).toBe(price);
});

test('minor units become a price with decimals', () => {
  expect([550, 599, 500, 0, undefined, '5.99'].map((amount) => formatAmountDecimal(amount))).toEqual([
    '5,5',
    '5,99',
    '5',
    '0',
    '',
    '5.99',
  ]);
  expect(formatAmountDecimal(15, true)).toBe('15');
});

test('two decimals only where there are any', () => {
  expect([5, '5', 5.5, '5.505'].map((value) => showFixedDecimal(value))).toEqual([5, '5', '5.50', '5.51']);
});

test('a small price is shown in pence', () => {
  expect(convertPoundToPenceAndAddSymbol(0.5)).toBe(0.5);
  withConfigJs({ currencyDenominationSymbol: 'p' });
  expect([0.5, 0.07, 0.25, 0].map((price) => convertPoundToPenceAndAddSymbol(price))).toEqual([
    '50p',
    '7.000000000000001p',
    '25p',
    0,
  ]);
});

test('the activation fee is read out of the content and the cart', () => {
  withConfigJs({ currencySymbol: '€' });
  expect(replaceComaWithDot(removeCurrencySymbolInActivationFee('€9,99'))).toBe('9.99');
  const cart = (...discounts: unknown[]) =>
    discounts.map((ppActivationFeeDiscount) => ({ product: { ppActivationFeeDiscount } }));
  expect(getActivationFeePrice(cart(undefined, 0, 9.999))).toBe('10.00');
  expect(getActivationFeePrice(cart(9.5, 3))).toBe(9.5);
  expect(getActivationFeePrice([])).toBe(0);
});
