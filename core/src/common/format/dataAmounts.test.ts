import {
  getDataBundle,
  getDataText,
  getTitleForBundle,
  mapDataUsage,
  shouldUseLogScale,
} from './dataAmounts';

const plan = (megabytes: number, rewardsList: unknown[] = []) => ({
  allowances: [{ allowanceValue: megabytes, account: { unit: { abbreviation: 'MB' } } }],
  rewardsList,
});
const promotion = { type: 'DATA', value: 1, unit: 'GB' };
const monthly = {
  type: 'RECURRING_OFFER_REWARD',
  offer: { allowances: { nationalData: { value: '512', unit: 'MB' } } },
};

test('a bundle is titled with its data', () => {
  expect(getTitleForBundle(plan(10240))).toBe('10 GB');
  expect(getTitleForBundle(plan(1536))).toBe('1 GB');
  expect(getTitleForBundle(plan(1536), false, true)).toBe('1.5 GB');
  expect(getTitleForBundle(plan(512))).toBe('512 MB');
  expect(getTitleForBundle(plan(1024, [promotion, monthly]), true)).toBe('2 GB');
  expect(getTitleForBundle(plan(1024, [promotion, monthly, monthly]), true, true, true)).toBe('3 GB');
  expect(getTitleForBundle({ allowances: [], rewardsList: [promotion] }, true)).toBeUndefined();
  expect(getDataBundle(plan(10300))).toBe('10');
});

test('data used is shown in a unit that suits it', () => {
  expect([getDataText(1536, 'MB'), getDataText(1023, 'MB'), getDataText(1024, 'MB')]).toEqual([
    '1.5GB',
    '1023MB',
    '1GB',
  ]);
  expect([1024, 1025, 999999, 1000000].map(mapDataUsage)).toEqual([
    { value: 1024, measure: 'MB' },
    { value: 1, measure: 'GB' },
    { value: 999, measure: 'GB' },
    { value: 1, measure: 'TB' },
  ]);
  expect(shouldUseLogScale([{ value: 1 }, { value: 600001 }], 500000)).toBe(true);
});
