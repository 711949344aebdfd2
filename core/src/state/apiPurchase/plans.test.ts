import type { Fault } from '@sandbox/core/faults';
import { giveFault, signInAs } from '@test/phone';
import { createAppStore } from '@test/store';
import { API } from '@/gateway/graphql/API';
import { CHANGE_PLAN } from '@/gateway/graphql/documents/plans';
import { changePlanRequest } from '../apiPurchase';
import { ask } from '../requests/ask';

const changeTo = (newPlan: number) => ({ msisdn: '4915510010001', existingPlan: 122025, newPlan });
const QUESTION = 'getPlanChangeRequest';

it.each<[boolean, string, number, ...Fault[]]>([
  [true, 'it waits already, as when the phone has sent it twice', 122050],
  [false, 'another one waits', 122010],
  [false, 'nobody says what waits', 122050, { match: QUESTION, kind: 'error' }],
  [false, 'nothing comes of the question', 122050, { match: QUESTION, kind: 'null' }],
  [
    false,
    'the last one to that plan is long past',
    122050,
    { match: QUESTION, kind: 'changed', values: { effectiveDate: '2026-01-01T00:00:00.000Z' } },
  ],
])('a change of plan that is refused counts as made: %j, where %s', async (isMade, _, newPlan, ...faults) => {
  createAppStore();
  await signInAs('jonas');
  await API.post(CHANGE_PLAN, changeTo(122050));
  for (const fault of faults) await giveFault(fault);
  const answer = await ask(changePlanRequest, changeTo(newPlan));
  expect(answer).toMatchObject({ status: 'success', data: { changePlan: { eligible: isMade } } });
});
