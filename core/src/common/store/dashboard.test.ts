import type { Dynamic } from '@/common/types/dynamic';
import { dashboardSnapshot, isNumberAwaited, knownBillingType } from './dashboard';

const contract = { userBillingType: 'POSTPAID' };

test.each([
  ['its data are here', 'success', '1', contract, { data: contract, isAwaited: false, billing: 'POSTPAID' }],
  [
    '… and asked for anew',
    'loading',
    '1',
    contract,
    { data: contract, isAwaited: false, billing: 'POSTPAID' },
  ],
  [
    'picked after another',
    'loading',
    '2',
    contract,
    { data: undefined, isAwaited: true, billing: 'prepaid' },
  ],
  ['… in vain', 'failure', '2', contract, { data: undefined, isAwaited: false, billing: 'prepaid' }],
  // The record calls a number a contract until its first data say otherwise.
  ['the first one', 'loading', undefined, null, { data: undefined, isAwaited: true, billing: undefined }],
])('what is known of a number: %s', (_, status, owner, getDashboardData, expected) => {
  const state: Dynamic = {
    oldReducer: { userDetails: { phone: '1', planType: 'prepaid' } },
    apiUser: { dashboard: { status, owner, data: { getDashboardData } } },
  };
  expect({
    data: dashboardSnapshot(state),
    isAwaited: isNumberAwaited(state),
    billing: knownBillingType(state),
  }).toEqual(expected);
});
