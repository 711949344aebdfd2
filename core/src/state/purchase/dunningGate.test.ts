import { createAppStore } from '@test/store';
import { Config } from '@/common/config/config';
import type { RootState } from '@/common/store/stateAccess';
import type { Dynamic } from '@/common/types/dynamic';
import type { RequestStatus } from '../requests/requestRecords';
import { dunningGate } from './dunningGate';

const start = createAppStore().getState();

function stateOf(getDashboardData: Dynamic, status: RequestStatus = 'idle', isDunning = false): RootState {
  const dunningState = {
    ...start.apiMinor.dunningState,
    status,
    data: { isUserInDunningState: { isDunning } },
  };
  return {
    ...start,
    apiUser: { ...start.apiUser, dashboard: { ...start.apiUser.dashboard, data: { getDashboardData } } },
    apiMinor: { ...start.apiMinor, dunningState } as Dynamic,
  };
}

const contract = { userBillingType: 'POSTPAID' };

test.each([
  ['prepaid', 'NL', stateOf({ userBillingType: 'PREPAID' }), 'free'],
  ['a contract where nobody asks', 'GB', stateOf(contract), 'free'],
  ['overdue by the dashboard', 'GB', stateOf({ ...contract, dunning: true }), 'blocked'],
  ['not asked yet', 'NL', stateOf(contract), 'wait'],
  ['asked', 'NL', stateOf(contract, 'loading'), 'wait'],
  ['the question failed', 'NL', stateOf(contract, 'failure'), 'blocked'],
  ['nothing is due', 'NL', stateOf(contract, 'success'), 'free'],
  ['a bill is due', 'NL', stateOf(contract, 'success', true), 'blocked'],
])('links of a customer with %s (%s)', (_, country, state, expected) => {
  Config.countryCode = country;
  expect(dunningGate(state)).toBe(expected);
});
