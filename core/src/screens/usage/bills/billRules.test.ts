import { Config } from '@/common/config/config';
import { monthAddress, newestFirst, processServerData, shareOf } from './billRules';

const bill = (period: string) => ({ period, totalBillAmount: 10 });
const bills = ['2023-12-05', 'soon', '2024-03-05', '2023-11-05', '', '2024-02-05'].map(bill);

beforeEach(() => {
  Config.epcUrl = 'http://localhost:4400/gateway';
});

test.each([
  ['en', 'Mar Feb 2023 Dec Nov'],
  ['de', 'Mär Feb 2023 Dez Nov'],
  ['fr', 'Mar Fév 2023 Déc Nov'],
])('the chart in %s marks where an older year begins, and has no bar without a date', (language, drawn) => {
  const entries = processServerData(bills, language);
  expect(entries.map(({ month, showYearSeparator }) => showYearSeparator ?? month).join(' ')).toBe(drawn);
  expect(new Set(entries.map(({ id }) => id)).size).toBe(entries.length);
});

test('a bill without a date stands last', () => {
  const periods = newestFirst(bills).map(({ period }) => period);
  expect(periods).toEqual(['2024-03-05', '2024-02-05', '2023-12-05', '2023-11-05', 'soon', '']);
});

test.each([
  [5, 20, 0.25],
  [20, 20, 1],
  [0, 0, undefined],
  [-5, 20, undefined],
  [-5, -2, undefined],
])('a bill of %d on a scale of %d has the share %p', (amount, scale, share) => {
  expect(shareOf(amount, scale)).toBe(share);
});

test('the month of a bill of 31 January ends with February', () => {
  expect(monthAddress(bill('2024-01-31'), '49 1&')).toBe(
    'http://localhost:4400/gateway/api/usageHistory?msisdn=49%201%26&startDate=2024-01-31&endDate=2024-02-29',
  );
});
