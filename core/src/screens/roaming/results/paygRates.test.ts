import { inCountry, withConfigJs } from '@/common/config/fixtures';
import { hasBlockedService, priceOf, rateSections, returnBlockedText } from './paygRates';
import type { BlockedServices, PaygRate } from './resultsContent';

test.each<[PaygRate, string, string]>([
  [{ price: 0.25, price_unit: '/min' }, '25p/min', '0.25/min'],
  [{ price: '0.25' }, '25p', '0.25'],
  [{ price: 0, price_unit: '/min' }, '0/min', '0/min'],
  [{ price: 1, price_unit: '/min' }, '£1/min', '1€/min'],
  [{ price: '0,25' }, '£0.25', '0,25€'],
  [{ price: 'FREE', price_unit: '/min' }, 'FREE', 'FREE'],
  [{ price_unit: '/min' }, '£0/min', '0€/min'],
])('%j costs %s, where there is no word for cents %s', (rate, british, german) => {
  inCountry('GB');
  withConfigJs({ currencyDenominationSymbol: 'p' });
  expect(priceOf(rate)).toBe(british);
  inCountry('DE');
  withConfigJs({ currencyDenominationSymbol: '' });
  expect(priceOf(rate)).toBe(german);
});

test.each<[BlockedServices, string[]]>([
  [{ Data_Blocked_Countries: 'yes' }, ['DATA roaming-DATA']],
  [{ OG_Voice_Blocked_Countries: 'YES' }, ['CALLS Outgoing']],
  [{ IC_Voice_Blocked_Countries: 'Yes' }, ['CALLS INCOMING']],
  [{ OG_SMS_Blocked_Countries: 'yes' }, ['TEXT outgoing']],
  [{ Data_Blocked_Countries: 'no', OG_SMS_Blocked_Countries: 'true' }, []],
])('%j bars %p', (services, barred) => {
  const rates = [
    'DATA roaming-DATA',
    'CALLS Outgoing',
    'CALLS INCOMING',
    'TEXT outgoing',
    'TEXT incoming',
    'DATA',
  ];
  const blockedText = (rate: string) => {
    const [PAYG_type, sku] = rate.split(' ');
    return returnBlockedText({ PAYG_type, sku }, services, 'Not available');
  };
  expect(rates.filter(blockedText)).toEqual(barred);
  expect(hasBlockedService(services)).toBe(barred.length > 0);
});

test('rates stand by their rank in data, calls and texts; unknown ones are left out', () => {
  const rates = ['TEXT 1', 'CALLS 9', 'CALLS 2', 'DATA 3', 'data 4', 'CALLS 5'].map((rate) => ({
    PAYG_type: rate.split(' ')[0],
    rank: Number(rate.split(' ')[1]),
  }));
  expect(rateSections(rates).map((section) => section.rates.map(({ rank }) => rank))).toEqual([
    [3],
    [2, 5, 9],
    [1],
  ]);
  expect(rateSections(undefined)).toEqual([]);
});
